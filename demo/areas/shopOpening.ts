import type { DowCenterApplyRecord } from '../../src/models/shop'
import type { Area } from '../demo'
import { ok, pageOfRecords, part, refuse } from '../demo'

/**
 * Encoding is needed because a bare # in the colours would end the data address and start a
 * fragment. The content goes in as markup, so a < or & in a title has to be escaped beforehand.
 */
const drawing = (width: number, height: number, content: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="sans-serif">${content}</svg>`)}`

/**
 * The gradient id is the same in each poster without a clash, since every picture is a document of
 * its own.
 */
const poster = (from: string, to: string, title: string, text: string) => drawing(750, 280, `
  <defs><linearGradient id="g"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
  <rect width="750" height="280" fill="url(#g)"/><circle cx="640" cy="60" r="150" fill="#fff" opacity=".14"/><circle cx="560" cy="270" r="90" fill="#fff" opacity=".12"/>
  <text x="56" y="132" font-size="50" font-weight="700" fill="#fff">${title}</text><text x="56" y="188" font-size="28" fill="#fff" opacity=".9">${text}</text>`)

/** What the way to a shop begins with. */
export const openingAdverts = [
  { file_url: poster('#ff8a5c', '#fa3633', '0元开店 轻松起步', '限时免保证金，最快一个工作日审核'), picture_url: '' },
  { file_url: poster('#38c98b', '#1f9e6e', '新商家扶持计划', '流量、培训、物流，一站式支持'), picture_url: 'https://example.com/plan?from=app&id=1' },
]

const paper = (title: string, ground: string) => drawing(640, 400, `<rect width="640" height="400" rx="24" fill="${ground}"/>
  <text x="320" y="216" font-size="44" text-anchor="middle" fill="#4e5969">${title}</text>`)

const cost = (rule: object) => ({ rule_param: JSON.stringify(rule) })
/**
 * Each percentage covers the next band of 100000: commission(5, 4, 3) charges 5 from 0 to 100000,
 * 4 up to 200000 and 3 up to 300000. Neighbouring bands share their limit.
 */
const commission = (...percentages: number[]) => cost({ type: 2, intervalCharge: percentages.map((percentage, index) => ({ min: index * 100000, max: (index + 1) * 100000, percentage })) })

/**
 * The entries cover different shapes of fee: several bands, a single band, a rule of type 1
 * without percentages, and no rule at all.
 */
const categories = [
  { sale_business_type_id: 1, sale_business_type_name: '农资（种子、农药、化肥）', sale_business_type_cost_set_vos: [commission(5, 4, 3)] },
  { sale_business_type_id: 2, sale_business_type_name: '生鲜果蔬', sale_business_type_cost_set_vos: [commission(3, 2)] },
  { sale_business_type_id: 3, sale_business_type_name: '农机服务', sale_business_type_cost_set_vos: [cost({ type: 1 })] },
  { sale_business_type_id: 4, sale_business_type_name: '农业保险', sale_business_type_cost_set_vos: [commission(1)] },
  { sale_business_type_id: 5, sale_business_type_name: '惠农贷款', sale_business_type_cost_set_vos: [] },
]

/**
 * The position is part of the category ids, "20" to "23", and of the article ids, so reordering
 * changes both.
 */
const kinds = ['店铺入驻', '费用与结算', '商品与订单', '其他']
/**
 * The id joins the kind's position plus one, a 0 and the question's position: the third question
 * of the second kind is "202".
 */
const questions = (kind: string) => [
  `${kind}：需要准备哪些资料？`,
  `${kind}：一般多久可以处理完成？`,
  `${kind}：填写的信息有误，提交之后还能修改吗？如果已经进入平台审核流程又该如何处理？`,
].map((article_name, index) => ({ id: `${kinds.indexOf(kind) + 1}0${index}`, article_name, content: `<p>${article_name}</p><p>请在提交前核对资料；如有疑问，请联系平台客服，我们会在一个工作日内回复您。</p>` }))

interface Application extends DowCenterApplyRecord {
  dow_center_apply_record_id: number
  /**
   * The check for duplicates below treats 1 as still under way. The refused sample has 3 along
   * with a reason.
   */
  dow_center_apply_state_id: number
  audit_state_reason?: string
}

/**
 * The second sample application is spread from this one and shares its list of credentials, so
 * changing that list in place would show in both.
 */
const refused: Application = {
  dow_center_apply_record_id: 9011,
  dow_center_apply_state_id: 3,
  audit_state_reason: '营业执照照片不清晰，请重新上传四角完整、无反光的原件照片',
  member_id: 11,
  shop_name: '滇池农资经营部',
  shop_log: paper('滇池农资', '#e8f7ee'),
  shop_dow_center_type_name: '个体户',
  full_name: '杨春梅',
  mobile: '13800000011',
  longitude: '102.801382',
  latitude: '24.889275',
  province_id: 530000,
  province: '云南省',
  city_id: 530100,
  city: '昆明市',
  county_id: 530114,
  county: '呈贡区',
  town_id: 'null',
  address: '龙城街道彩云南路1598号农资市场3栋12号',
  apply_reason: '',
  apply_json_str: JSON.stringify({
    user: { name: '杨春梅', card: '530121198805200021', time: '2036-05-20' },
    company: { name: '呈贡滇池农资经营部', type: '个体工商户', addr: '昆明市呈贡区彩云南路1598号', code: '92530114MA6K0000XX', time: '长期' },
  }),
  enterprise_credentials_vos: [
    { credentials_type_id: 4, credentials_pic_ids: paper('身份证人像面', '#e6f0fb') },
    { credentials_type_id: 4, credentials_pic_ids: paper('身份证国徽面', '#e6f0fb') },
    { credentials_type_id: 2, credentials_pic_ids: paper('营业执照', '#fdf3dc') },
    { credentials_type_id: 3, credentials_pic_ids: paper('农药经营许可证', '#f3e8fb') },
  ],
  sale_business_type_id: 1,
}

/** Applications to open a shop, the newest first. */
export const applications = part<Application[]>(() => [
  refused,
  { ...refused, dow_center_apply_record_id: 9010, dow_center_apply_state_id: 1, audit_state_reason: '', member_id: 10, mobile: '13800000010', shop_name: '斗南鲜花直供' },
])

/** What is printed on the papers that the demo recognises. */
const printed: Record<string, Record<string, string>> = {
  front: { 姓名: '张桂芳', 公民身份号码: '530121199003120045' },
  back: { 签发机关: '昆明市公安局呈贡分局', 签发日期: '20180312', 失效日期: '20380312' },
  license: { 单位名称: '昆明滇南农业科技有限公司', 类型: '有限责任公司（自然人投资或控股）', 地址: '云南省昆明市呈贡区彩云南路1598号', 社会信用代码: '91530114MA6N00XX0X', 有效期: '2015-06-01至长期' },
}

const places = ['呈贡万达广场', '龙城农产品经营中心', '斗南国际花卉产业园', '云南大学呈贡校区（东二门快递服务中心）', '七彩云南第壹城', '呈贡区政务服务中心', '洛龙公园', '昆明南站', '雨花毓秀小区', '大学城南地铁站', '吾悦广场', '白龙潭商业街']
/**
 * The seventh place has an empty list as its address where the others have text, so a reader must
 * cope with both. The location is longitude and latitude in one text.
 */
const pois = places.map((name, index) => ({ id: `B0${index}`, name, address: index === 6 ? [] : `彩云南路${1598 + index * 8}号`, location: `${102.80 + index / 1000},${24.88 + index / 1000}`, pname: '云南省', cityname: '昆明市', adname: '呈贡区' }))

export const shopOpening: Area = ({ get, post, demo }) => {
  get('/seller/member/saleBusinessType/querySaleBusinessTypeList', () => ok({
    saleBusinessTypeVOS: categories,
    service: cost({ type: 2, money: 100, month: 12 }),
    earnest: cost({ type: 1, money: 1000, endTime: '2099-12-31 23:59:59' }),
  }), { open: true })

  post('/seller/member/memberAsk/addMemberAsk', ({ input }) =>
    input.contact_person && input.contact_phone ? ok() : refuse('请填写联系人和电话'), { open: true })

  get('/seller/systems/article-categories/childrens', () => [{ id: '1', name: '平台规则', children: [] }, { id: '2', name: '常见问题', children: kinds.map((name, index) => ({ id: `2${index}`, name, children: [] })) }], { open: true })
  get('/seller/pages/articles', ({ input }) => {
    // Cutting off the leading 2 leaves the position: "21" leads to the second kind. A missing
    // category gives undefined, and like 其他 it is answered with an empty page.
    const kind = kinds[Number(input.category_id?.slice(1))]
    return pageOfRecords(kind && kind !== '其他' ? questions(kind) : [], input)
  }, { open: true })

  get('/seller/member/dowCenterApplyRecord/getDowCenterApplyRecord/{id}', ({ params }) => {
    const found = applications(demo).find(({ dow_center_apply_record_id }) => String(dow_center_apply_record_id) === params.id)
    return found ? ok(found) : refuse('申请记录不存在')
  }, { open: true })
  post('/seller/member/dowCenterApplyRecord/addDowCenterApplyRecord', ({ body }) => {
    const record = body as DowCenterApplyRecord
    const all = applications(demo)
    // Only an application in state 1 blocks another by the same member, so a refused one may be
    // followed by a new attempt. Member ids are compared as text.
    if (all.some(({ member_id, dow_center_apply_state_id }) => dow_center_apply_state_id === 1 && String(member_id) === String(record.member_id)))
      return refuse('您已有正在审核的申请，请勿重复提交')
    // The form and the stored record name the logo and the credentials differently, so both are
    // copied across. Id and state come after the spread and win over values sent along. The length
    // is read before the insertion: with two samples the first new id is 902.
    all.unshift({ ...record, shop_log: record.shop_logo_pic_id, enterprise_credentials_vos: record.credentials_type_list, dow_center_apply_record_id: 900 + all.length, dow_center_apply_state_id: 1 })
    return ok()
  }, { open: true })

  /** Reads the papers of one shop owner; anything called "风景" is no paper. */
  post('/cloud/checkBaidu', ({ input: { type, card_side, image } }) => {
    // A card is looked up by its side, front or back, and other papers by their type, which must
    // be a key of printed. Each value is then wrapped in an object with words.
    const words = Object.fromEntries(Object.entries(printed[type === 'card' ? card_side : type]).map(([name, words]) => [name, { words }]))
    const known = !image.includes('风景')
    // For a card the status alone tells that the picture was not recognised, and the words are
    // still sent. Other papers have no status, so there words_result is undefined.
    return { code: 1, data: type === 'card' ? { image_status: known ? 'normal' : 'other_type_card', words_result: words } : { words_result: known ? words : undefined } }
  }, { open: true })

  // the map vendor's web service
  get('/map/v3/place/around', ({ input: { page = '1', offset = '20' } }) =>
    ({ status: '1', count: String(pois.length), pois: pois.slice((+page - 1) * +offset, +page * +offset) }), { open: true })
  get('/map/v3/assistant/inputtips', ({ input }) => {
    // Tips carry the province, city and district joined into one text in place of the three
    // separate fields. An empty keyword matches every place.
    const tips = pois.filter(({ name }) => name.includes(input.keywords)).map(({ pname, cityname, adname, ...tip }) => ({ ...tip, district: pname + cityname + adname }))
    return { status: '1', count: String(tips.length), tips }
  }, { open: true })
}
