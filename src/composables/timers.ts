import { onHide, onShow } from '@dcloudio/uni-app'
import { getCurrentScope, onScopeDispose, ref } from 'vue'

const disposed = (stop: () => void) => getCurrentScope() && onScopeDispose(stop)

/** Seconds left until the next code may be asked for. Runs on by the clock while the app is hidden. */
export function useCountdown(seconds = 60) {
  const left = ref(0)
  let timer: ReturnType<typeof setInterval> | undefined
  const stop = () => clearInterval(timer)
  disposed(stop)

  function start() {
    const end = Date.now() + seconds * 1000
    const tick = () => {
      left.value = Math.max(0, Math.ceil((end - Date.now()) / 1000))
      if (!left.value)
        stop()
    }
    stop()
    tick()
    timer = setInterval(tick, 500)
  }
  return { left, start }
}

/**
 * Repeats `work` until it gives true; the next turn waits for the last one to end. Stops
 * while the page is hidden and for good when it leaves.
 */
export function usePoll(work: () => unknown, interval = 1000) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let running = false
  let hidden = false
  let turn = 0

  async function step(mine: number) {
    const done = await Promise.resolve(work()).catch(() => false)
    if (mine !== turn)
      return
    if (done === true)
      return stop()
    timer = setTimeout(() => void step(mine), interval)
  }
  function pause() {
    turn++
    clearTimeout(timer)
  }
  function start() {
    pause()
    running = true
    if (!hidden)
      void step(turn)
  }
  function stop() {
    running = false
    pause()
  }
  onHide(() => {
    hidden = true
    pause()
  })
  onShow(() => {
    if (hidden && running)
      void step(turn)
    hidden = false
  })
  disposed(stop)
  return { start, stop }
}

/** Search as you type: one call for a pause in the typing. */
export function usePause<A extends unknown[]>(work: (...args: A) => unknown, pause = 400) {
  let timer: ReturnType<typeof setTimeout> | undefined
  disposed(() => clearTimeout(timer))
  return (...args: A) => {
    clearTimeout(timer)
    timer = setTimeout(() => work(...args), pause)
  }
}
