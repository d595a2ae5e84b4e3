import type { Rule } from '@/utils/rules'
import { computed, reactive, ref } from 'vue'
import { firstBroken } from '@/utils/rules'

/** Tells what is wrong at the field itself: once the merchant has left it, or has tried to go on. */
export function useFieldChecks(rules: () => Record<string, Rule[]>) {
  const current = computed(rules)
  const tried = ref(false)
  const left = reactive(new Set<string>())

  /** The first message of all; its field comes into view. */
  function check() {
    tried.value = true
    const name = Object.keys(current.value).find(name => firstBroken(current.value[name]))
    if (!name)
      return ''
    uni.pageScrollTo({ selector: `#field-${name}`, fail: () => {} })
    return firstBroken(current.value[name])
  }

  return {
    wrong: (name: string) => tried.value || left.has(name) ? firstBroken(current.value[name] ?? []) : '',
    leave: (name: string) => void left.add(name),
    check,
  }
}

export type FieldChecks = ReturnType<typeof useFieldChecks>
