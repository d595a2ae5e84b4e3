import type { AfterSaleAuditForm, AfterSaleService, Decision, StockIn } from '@/models/afterSale'
import type { Rule } from '@/utils/rules'
import { auditAfterSaleService, getServiceDetail, goodsPutInStock, sellerOnlineRefund } from '@/api/order'
import { useAction } from '@/composables/useAction'
import { useLoad } from '@/composables/useLoad'
import { Refused } from '@/utils/answer'
import { readRecord } from '@/utils/routes'

interface Step {
  send: (sn: string) => Promise<unknown>
  rules?: Rule[]
  question?: string
  then: () => unknown
}

const questions: Record<Decision, string> = {
  PASS: '此操作将通过用户的售后服务申请，是否继续？',
  REFUSE: '此操作将拒绝用户的售后服务申请，是否继续？',
}

/** One request with everything a merchant can do about it, one thing at a time. */
export function useAfterSale() {
  const { value: service, state, failed, load, retry } = useLoad((sn?: string) => sn ? getServiceDetail(sn) : Promise.reject(new Refused('没有找到这个售后服务')))

  const { run, sending } = useAction((step: Step) => step.send(service.value!.sn), {
    check: step => step.rules,
    confirm: step => step.question ?? '',
    busy: '请不要连续点击',
    done: '操作成功',
    then: (_, step) => step.then(),
    // a lost answer or a colleague may have moved the request on: what is done must not be offered again
    failed: () => void load(service.value!.sn),
  })

  /** What has just been done must not be offered again, even when the new state can't be read. */
  async function reload() {
    if (!await load(service.value!.sn))
      service.value = undefined
  }

  return {
    service,
    state,
    failed,
    busy: sending,
    load,
    /** for pages that are opened with a row of a list */
    loadRow: (row?: string) => load(readRecord<Partial<AfterSaleService>>(row)?.service_sn),
    retry,
    reload,
    audit: (decision: Decision, form: Omit<AfterSaleAuditForm, 'audit_status'>, { rules, then }: Pick<Step, 'rules' | 'then'>) =>
      run({ send: sn => auditAfterSaleService(sn, { ...form, audit_status: decision }), rules, question: questions[decision], then }),
    stockIn: (form: StockIn, question?: string) =>
      run({ send: service_sn => goodsPutInStock({ ...form, service_sn }), question, then: reload }),
    refund: (then: Step['then'], question?: string) =>
      run({ send: sellerOnlineRefund, question, then }),
  }
}

/** Some pages want a reason for either decision. */
export const remarkRule = (remark: string): Rule => [remark.trim().length < 5, '原因不能少于5个字']
