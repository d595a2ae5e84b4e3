/*
 * Keeps a list of printers in memory and lets the seller list, add, rename, connect and delete
 * them. Every handler works on the list that machines(demo) returns and changes it in place, so
 * the next request sees the result.
 */
import type { Area } from '../demo'
import { ok, pageOfList, part, refuse } from '../demo'

const LinkState = { Connected: 1, Apart: 2 }
/**
 * The id is stored on both levels, and the two must agree.
 */
const printer = (machine_id: number, machine_name: string, machine_code: string, link_state: number) =>
  ({ machine_id, machine_info_vo: { machine_id, machine_name, machine_code, link_state } })

const machines = part(() => [
  printer(1, '呈贡一号仓前台', '922483017', LinkState.Connected),
  printer(2, '昆明呈贡龙城农产品经营中心二号仓发货口打印机', '922483018', LinkState.Apart),
  printer(3, '财务室', '922481120', LinkState.Apart),
])

/** The enterprise's cloud printers. A device number that ends in 0 is never online. */
export const printers: Area = ({ get, post, demo }) => {
  const base = '/seller/scm/enterpriseMachine'
  // Ids are compared as text because those from a path or form may not be numbers.
  const find = (id: string | number) => machines(demo).find(one => String(one.machine_id) === String(id))

  get(`${base}/queryEnterpriseMachineList`, () => ok(machines(demo)))
  get(`${base}/queryEnterpriseMachineListByPage`, ({ input }) => pageOfList(machines(demo), { page: input.page_no, limit: input.page_size }))
  post(`${base}/addEnterpriseMachine`, ({ input }) => {
    if (machines(demo).some(one => one.machine_info_vo.machine_code === input.machine_code))
      return refuse('设备编号已存在')
    // The current time in milliseconds serves as id. A new printer goes to the top of the list and
    // starts disconnected.
    machines(demo).unshift(printer(Date.now(), input.machine_name, input.machine_code, LinkState.Apart))
    return ok()
  })
  post(`${base}/updateEnterpriseMachine`, ({ input }) => {
    const found = find(input.machine_id)
    if (!found)
      return refuse('设备不存在')
    // Only name and code are replaced; id and link state stay.
    Object.assign(found.machine_info_vo, { machine_name: input.machine_name, machine_code: input.machine_code })
    return ok()
  })
  post(`${base}/updateEnterpriseMachineLinkState`, ({ input }) => {
    const found = find(input.machine_id)
    // A code that ends in 0 is refused for disconnecting too, and an unknown printer gets the same
    // message.
    if (!found || found.machine_info_vo.machine_code.endsWith('0'))
      return refuse('设备不在线，请检查电源和网络')
    found.machine_info_vo.link_state = Number(input.link_state)
    return ok()
  })
  post(`${base}/delEnterpriseMachine/{id}`, ({ params }) => {
    const found = find(params.id)
    // Deleting a printer that is already gone still succeeds.
    if (found)
      machines(demo).splice(machines(demo).indexOf(found), 1)
    return ok()
  })
}
