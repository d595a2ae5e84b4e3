import type { Ref } from 'vue'
import { computed, ref, shallowRef } from 'vue'
import { agreed, words } from '@/utils/answer'

/**
 * One record of a page. An answer that a newer call has overtaken is dropped, and a failed
 * reload leaves what is on screen.
 */
export function useLoad<T, A extends unknown[] = []>(fetch: (...args: A) => Promise<T>, { refusals = true } = {}) {
  const value = shallowRef() as Ref<T | undefined>
  const loading = ref(false)
  const failed = ref('')
  let last: A
  let query = 0

  async function load(...args: A): Promise<T | undefined> {
    const mine = ++query
    last = args
    loading.value = true
    failed.value = ''
    try {
      const answer = await fetch(...args)
      if (refusals)
        agreed(answer)
      if (mine === query)
        return value.value = answer
    }
    catch (error) {
      if (mine === query)
        failed.value = words(error) || '加载失败'
    }
    finally {
      if (mine === query)
        loading.value = false
    }
  }

  /** For a page's frame: nothing to show yet, and why. */
  const state = computed(() => value.value !== undefined ? '' : failed.value ? 'failed' : 'loading')
  return { value, loading, failed, state, load, retry: () => load(...last) }
}
