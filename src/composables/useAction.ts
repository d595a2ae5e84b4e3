import type { Rule } from '@/utils/rules'
import { getCurrentScope, onScopeDispose, ref } from 'vue'
import { agreed, words } from '@/utils/answer'
import { ask, toast } from '@/utils/feedback'
import { firstBroken } from '@/utils/rules'

interface Options<A extends unknown[], T> {
  /** what is wrong with the form, as a message or as rules in the order they are told */
  check?: (...args: A) => string | Rule[] | undefined
  /** a question before sending; no question when it comes out empty */
  confirm?: string | ((...args: A) => string)
  /** toast after a good answer */
  done?: string | ((answer: T) => string)
  /** toast for a tap while the request is pending; without it the tap does nothing */
  busy?: string
  /** runs after `done`; the button stays busy until it has ended */
  then?: (answer: T, ...args: A) => unknown
  /** runs after a refusal or failure, when its message has been shown */
  failed?: (error: unknown) => void
  /** waits this long before `then`, so that the toast can be read */
  delay?: number
  /** false for answers whose `code` has another meaning */
  refusals?: boolean
}

const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time))

/**
 * A button that sends. One request until its answer, and no second one until `then` has
 * ended, so an order can't be shipped twice while its page is leaving.
 */
export function useAction<A extends unknown[], T>(send: (...args: A) => Promise<T> | T, options: Options<A, T> = {}) {
  const busy = ref(false)
  /** busy, and past the question: for masks and spinners */
  const sending = ref(false)
  let gone = false
  if (getCurrentScope())
    onScopeDispose(() => gone = true)

  async function run(...args: A): Promise<boolean> {
    if (busy.value) {
      toast(options.busy ?? '')
      return false
    }
    busy.value = true
    try {
      const broken = options.check?.(...args) ?? ''
      const message = typeof broken === 'string' ? broken : firstBroken(broken)
      if (message) {
        toast(message)
        return false
      }
      const question = typeof options.confirm === 'function' ? options.confirm(...args) : options.confirm
      if (question && !await ask(question))
        return false
      sending.value = true
      const answer = await send(...args)
      if (options.refusals !== false)
        agreed(answer)
      toast(typeof options.done === 'function' ? options.done(answer) : options.done ?? '')
      if (options.then) {
        if (options.delay)
          await wait(options.delay)
        // the merchant may have gone back by hand during the delay: don't move another page
        if (!gone)
          await options.then(answer, ...args)
      }
      return true
    }
    catch (error) {
      toast(words(error))
      options.failed?.(error)
      return false
    }
    finally {
      busy.value = sending.value = false
    }
  }

  return { run, busy, sending }
}
