import type { Ref } from 'vue'
import type { Period } from '@/models/home'
import { ref } from 'vue'
import { presets, today } from '@/models/home'
import { getItem, setItem } from '@/utils/cache'

type Choice = Partial<typeof presets[number]>[]

function lastPreset(key?: string): Period | undefined {
  try {
    const [{ label }] = JSON.parse(key ? getItem<string>(key) : '') as Choice
    return presets.find(preset => preset.label === label && preset.stat_time !== 'TODAY')
  }
  catch {}
}

/**
 * The period of one panel's figures. The last preset comes back at the next show, days chosen
 * by hand don't. `kept.step` is the panel's number in what is stored.
 */
export function usePeriod(kept?: { key: 'marketTwo' | 'marketThree', step: number }) {
  const period = ref(today())

  return {
    period,
    reset: () => void (period.value = lastPreset(kept?.key) ?? today()),
    choose(chosen: Period) {
      period.value = chosen
      const preset = presets.find(({ stat_time }) => stat_time === chosen.stat_time)
      if (kept && preset)
        setItem(kept.key, JSON.stringify([{ value: preset.value, label: preset.label, step: kept.step }]))
    },
  }
}

interface Figures<A extends unknown[]> { value: Ref<unknown>, loading: Ref<boolean>, failed: Ref<string>, load: (...args: A) => Promise<unknown> }

/** For another period: the figures of the one before must not stand under its name when it is slow to come or can't be had. */
export async function loadAnew<A extends unknown[]>({ value, loading, failed, load }: Figures<A>, ...args: A) {
  setTimeout(() => loading.value && (value.value = undefined), 400)
  await load(...args)
  if (failed.value)
    value.value = undefined
}
