/*
 * Joins a sending action to a countdown, and derives the button's text from both.
 */
import { computed, ref } from 'vue'
import { useCountdown } from './timers'
import { useAction } from './useAction'

/** The button beside an SMS code's input: one code a minute. */
export function useSmsCode(send: () => Promise<unknown>, check?: () => string) {
  const { left, start } = useCountdown()
  const sent = ref(false)
  const { run } = useAction(send, {
    check: () => check?.() || (left.value ? '倒计时结束后再发送' : ''),
    done: '验证码已发送',
    // Runs only after a good answer, so a refused or failed send starts no countdown and can be
    // repeated at once.
    then() {
      sent.value = true
      start()
    },
  })
  const text = computed(() => left.value ? `${left.value}秒后重新获取` : sent.value ? '重新获取' : '获取验证码')
  return { text, left, ask: run }
}
