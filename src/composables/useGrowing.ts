import type { ComponentPublicInstance } from 'vue'
import { getCurrentInstance, nextTick, onMounted, onUnmounted, ref, watch } from 'vue'

/**
 * Draws a long list as far as it has been scrolled: only so many rows, and more when the
 * element `mark` at their end comes near. Works in a page and in a scroll view.
 */
export function useGrowing(mark: string, step = 50) {
  const count = ref(step)
  const self = getCurrentInstance()?.proxy as ComponentPublicInstance
  let observer: UniApp.IntersectionObserver | undefined

  function look() {
    observer?.disconnect()
    observer = uni.createIntersectionObserver(self)
    observer.relativeToViewport({ bottom: 800 }).observe(mark, ({ intersectionRatio }) => {
      if (intersectionRatio > 0)
        count.value += step
    })
  }
  onMounted(look)
  // the end may still be near: only a new look tells
  watch(count, () => void nextTick(look))
  onUnmounted(() => observer?.disconnect())
  return count
}
