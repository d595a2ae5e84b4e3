export interface Question {
  id: number
  title: string
  /** the answer that the asker accepted; else one that the platform recommends */
  accepted: boolean
  content: string
  time: string
}

/** What new merchants ask most. The app carries the answers with it. */
export const questions: Question[] = [
  {
    id: 1,
    title: '已有店铺或店铺正在审核中，还可以再开新的店铺吗？',
    accepted: true,
    content: '可以。一个企业可以开设多家店铺。\n店铺正在审核中时，请等待当前申请审核完成后再提交新的申请。\n店铺已经开通时，请联系官方客服提交新店铺的资料，审核通过后即可在首页切换店铺。',
    time: '2022年10月21日',
  },
  {
    id: 2,
    title: '商家入驻需要经过哪些步骤？',
    accepted: false,
    content: '1. 使用手机号注册账号。\n2. 填写入驻申请，上传营业执照和法人身份证。\n3. 等待平台审核，一般需要 1 至 3 个工作日。\n4. 审核通过后缴纳保证金和服务费。\n5. 完善店铺信息，上架商品，开始营业。',
    time: '2022年10月21日',
  },
]

export const answerKind = ({ accepted }: Question) => accepted ? '采纳答案' : '推荐答案'
