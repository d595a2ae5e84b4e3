/*
 * Keeps a ref of the connection, first from one query and then from change events until the scope
 * ends.
 */
import { onScopeDispose, ref } from 'vue'

/** Is there a network? `back` runs each time it returns. */
export function useNetwork(back?: () => void) {
  const online = ref(true)
  uni.getNetworkType({ success: ({ networkType }) => online.value = networkType !== 'none' })

  function changed({ isConnected }: { isConnected: boolean }) {
    // Read before the ref is overwritten, so a repeated connected event doesn't run `back`.
    const returned = isConnected && !online.value
    online.value = isConnected
    if (returned)
      back?.()
  }
  uni.onNetworkStatusChange(changed)
  onScopeDispose(() => uni.offNetworkStatusChange(changed))
  return online
}
