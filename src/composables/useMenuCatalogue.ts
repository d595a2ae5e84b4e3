import type { WorkbenchMenuGroup } from '@/models/staff'
import type { ApiResult } from '@/utils/answer'
import { getQueryEsMenuListAll } from '@/api/workbenchApi'
import { agreed } from '@/utils/answer'
import { getItem, setItem } from '@/utils/cache'
import { useLoad } from './useLoad'

const kept = 'menuCatalogue'

/** The back end's menu catalogue. The last one read on this phone is there at once: a menu that is known waits for no network. */
export function useMenuCatalogue() {
  const catalogue = useLoad(async () => {
    const answer = agreed(await getQueryEsMenuListAll())
    if (answer.data?.length)
      setItem(kept, answer)
    return answer
  })
  catalogue.value.value = getItem<ApiResult<WorkbenchMenuGroup[]>>(kept) || undefined
  return catalogue
}
