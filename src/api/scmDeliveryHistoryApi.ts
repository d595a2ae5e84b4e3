import type { WarehouseBill } from '@/models/bill'
import type { Id } from '@/models/common'
import type { ApiResult } from '@/utils/answer'
import { path } from '@/utils/path'
import { get } from '@/utils/request'

export { getStockOutBillInfo as getYunStockOutBillSistory, queryStockOutBillListByPage as queryStockOutBillSistoryListByPage } from './scmDeliveryApi'

export const getStockOutBillSistory = (billId: Id) =>
  get<ApiResult<WarehouseBill>>(path`seller/scm/stock/stockOut/stockOutBill/getStockOutInfo/${billId}`, { token: true })
