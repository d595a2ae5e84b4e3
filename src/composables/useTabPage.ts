import { onHide, onPullDownRefresh, onShow } from '@dcloudio/uni-app'
import { computed, nextTick, ref, watch } from 'vue'
import { queryUnreadAll } from '@/api/shopHomeApi'
import { session } from '@/store/session'
import { chatReady, onUnreadChats, unreadChats } from '@/utils/chat'
import { changeAppBottomMenu, setEditionTabs, setTabBadge, setTabColors } from '@/utils/tabBar'
import { usePoll } from './timers'

/** Notices of the shop that nobody has read. */
const notices = ref(0)
let asked = 0

/** The unread chats and notices on the message tab. False while the chats can't be counted yet. */
function drawBadge() {
  if (!chatReady())
    return false
  const unread = notices.value + unreadChats()
  setTabBadge(1, session.inShop && unread > 0 ? unread > 99 ? '99+' : String(unread) : '')
  return true
}
onUnreadChats(drawBadge)

async function readNotices() {
  const mine = ++asked
  try {
    const { data } = await queryUnreadAll()
    if (mine !== asked)
      return
    notices.value = Number(data) || 0
    drawBadge()
  }
  catch {
    if (mine === asked)
      notices.value = 0
  }
}

/** On screen with somebody signed in: the first page shows while the launch still reads who. */
function useShown() {
  const visible = ref(false)
  onShow(() => visible.value = true)
  onHide(() => visible.value = false)
  // a pull counts as a new show
  onPullDownRefresh(async () => {
    visible.value = false
    await nextTick()
    visible.value = true
  })
  return computed(() => visible.value && session.signedIn)
}

/** Runs at each show of the page and when it is pulled down. Components of a page may use it too. */
export function useEachShow(work: () => unknown) {
  watch(useShown(), shown => shown && work(), { immediate: true })
}

/** The number of unread notices, for a page that shows it without being a tab. */
export function useNotices() {
  useEachShow(readNotices)
  return notices
}

/** What every page of the tab bar does when it shows: the tabs of the working mode, their colours and badge. */
export function useTabPage() {
  const shown = useShown()
  const badge = usePoll(drawBadge)

  watch(() => shown.value && session.mode, (mode) => {
    if (!mode)
      return
    setTabColors()
    setEditionTabs()
    changeAppBottomMenu(mode)
    badge.start()
    void readNotices()
  }, { immediate: true })
  return { notices }
}
