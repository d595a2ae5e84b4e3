import { computed } from 'vue'
import { getMyAccountInfo } from '@/api/walletApi'
import { session } from '@/store/session'
import { useLoad } from './useLoad'

/** The wallets of the shop in force. After a switch those of the shop before are neither shown nor drawn from. */
export function useWallets() {
  const { value, load } = useLoad(async () => {
    const shop = session.shopId
    return { ...await getMyAccountInfo(), shop }
  })
  const account = computed(() => String(value.value?.shop) === String(session.shopId) ? value.value?.data : undefined)
  return { account, load }
}
