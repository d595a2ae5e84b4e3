import type { OrderRow } from '@/models/order'
import { ref } from 'vue'
import { getServiceOrdersStatus } from '@/api/order'
import { useAction } from '@/composables/useAction'
import { OrderState } from '@/models/order'
import { accepted } from '@/models/serviceOrder'

interface List {
  refresh: () => unknown
  openPage: (route: string, query: Record<string, unknown>) => unknown
}

/** Buttons of insurance and loan orders, which a shop accepts instead of shipping them. */
export function useServiceActions(list: List) {
  /** the order for which a reason is being typed */
  const refusing = ref<OrderRow>()

  const outcome = (type: '1' | '2') => ({ sn, order_status }: OrderRow) =>
    list.openPage('order-module/order-details/acceptedSuccessfully', { data: sn, type, order_status })

  const { run: accept, busy } = useAction(
    async ({ order_id }: OrderRow) => accepted(await getServiceOrdersStatus({ order_id, order_status: OrderState.Accepting })),
    { confirm: '确认受理吗？', refusals: false, then: list.refresh },
  )
  const { run: refuse } = useAction(
    async (cause: string) => accepted(await getServiceOrdersStatus({ order_id: refusing.value!.order_id, cause, order_status: OrderState.Refused })),
    { check: cause => cause ? '' : '请输入拒绝原因', refusals: false, then: list.refresh },
  )

  const details = { name: '查看详情', run: ({ sn }: OrderRow) => list.openPage('order-module/order-details/order_details_vek', { data: sn }) }
  /** by the list's tab, whose orders are all in one state */
  const byTab = [
    [details, { name: '拒绝受理', run: (row: OrderRow) => refusing.value = row }, { name: '确认受理', run: accept }],
    [details, { name: '受理失败', run: outcome('1') }, { name: '受理成功', run: outcome('2') }],
  ]
  return { busy, refusing, refuse, actionsAt: (tab: number) => byTab[tab] ?? [details] }
}
