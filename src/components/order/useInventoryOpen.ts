import { ref } from 'vue'
import { isServerScm } from '@/utils/filters'

/** Shops with the inventory service ship from there. Until it is known, nobody is offered to ship twice. */
export function useInventoryOpen() {
  const open = ref(true)
  isServerScm().then(answer => open.value = answer, () => {})
  return open
}
