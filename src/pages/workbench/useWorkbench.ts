import type { Viewer } from '@/models/workbench'
import { onPullDownRefresh } from '@dcloudio/uni-app'
import { computed } from 'vue'
import { checkLoginApplyStatus } from '@/api/agencySaleApi'
import { getQueryEsMenuListAll } from '@/api/workbenchApi'
import { useLoad } from '@/composables/useLoad'
import { useEachShow } from '@/composables/useTabPage'
import { useWallets } from '@/composables/useWallets'
import { isVek } from '@/config/env'
import { Mode } from '@/models/account'
import { walletToDraw } from '@/models/wallet'
import { openMenu, visibleMenu } from '@/models/workbench'
import { session } from '@/store/session'
import { isServerScm } from '@/utils/filters'
import { handOff } from '@/utils/handOff'
import { is_comment } from '@/utils/openComment'

/** Services that add entries to a founder's menu; staff have theirs whatever is open. */
async function openServices(): Promise<Partial<Viewer>> {
  const { mode, role } = session
  if (Number(role) > 2)
    return { mode }
  if (mode === Mode.Enterprise)
    return { mode, stock: await isServerScm() }
  const { data } = await checkLoginApplyStatus()
  return { mode, agency: Number(data?.approve_state_id) === 2 }
}

/** The merchant's menu. What decides it is asked at each show: a service that has opened since brings its entries. */
export function useWorkbench() {
  const { value: catalogue, load: reload, state: catalogueState, failed } = useLoad(() => getQueryEsMenuListAll())
  const { value: services, load: loadServices, loading: asking } = useLoad(openServices)
  const { value: comments, load: loadComments } = useLoad(async () => Number(await is_comment()) === 1)

  useEachShow(() => {
    void loadServices()
    void loadComments()
    if (handOff('updateMenus').take() || !catalogue.value)
      void reload()
  })
  onPullDownRefresh(() => void reload().finally(uni.stopPullDownRefresh))

  const groups = computed(() => visibleMenu(catalogue.value?.data ?? [], {
    ...services.value,
    role: session.role,
    mode: session.mode,
    codes: session.codes,
    vek: isVek,
    comments: comments.value,
  }))
  /** Entries must not move under the finger: the first menu of a mode waits for its services too. */
  const state = computed(() => catalogueState.value || (asking.value && services.value?.mode !== session.mode ? 'loading' : ''))

  return { groups, state, failed, reload }
}

/** Opens an entry; a withdrawal needs the wallet it takes from. */
export function useMenuOpener() {
  const { account, load } = useWallets()
  useEachShow(() => session.can('withdraw') && load())

  return async (code: string) => {
    if (code !== 'withdraw')
      return openMenu(code)
    const wallets = account.value ?? (await load())?.data
    const wallet = wallets && walletToDraw(wallets.walletList)
    if (wallet)
      return openMenu(code, wallet)
    if (wallets)
      uni.showModal({ title: '提示', content: '您未认证，请先认证！', showCancel: false })
  }
}
