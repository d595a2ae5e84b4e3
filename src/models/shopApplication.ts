import type { Id } from './common'
import type { ResolvedAddress } from './geocode'
import type { CredentialPicture, DowCenterApplyRecord, SaleBusinessType } from './shop'
import type { Rule } from '@/utils/rules'
import { isVek } from '@/config/env'
import { RegExp } from '@/utils/rules'
import { known } from './geocode'

export const ShopKind = { Sole: 1, Enterprise: 2, Person: 3 } as const
export type ShopKind = typeof ShopKind[keyof typeof ShopKind]

/** Who opens the shop, and what the papers of such a shop are called. */
export const shopKinds = {
  [ShopKind.Enterprise]: { name: '企业', card: '法人身份证', holder: '法人姓名', address: '企业地址' },
  [ShopKind.Sole]: { name: '个体户', card: '经营者身份证', holder: '经营者姓名', address: '经营者地址' },
  [ShopKind.Person]: { name: '个人', card: '身份证', holder: '姓名', address: '' },
}

const kindOf = (name?: string) => name === '企业' ? ShopKind.Enterprise : name === '个体户' ? ShopKind.Sole : ShopKind.Person

const Credential = { License: 2, Qualification: 3, IdCard: 4 } as const

export const mostQualifications = 5

/** What is printed on the papers, as read from their pictures or typed. */
export interface PaperTexts {
  user: { name: string, card: string, time: string }
  company: { name: string, type: string, addr: string, code: string, time: string }
}

/** Addresses of the pictures; an empty one is missing. */
export interface PaperPictures { front: string, back: string, license: string }

export const noCompany = () => ({ name: '', type: '', addr: '', code: '', time: '' })
const noTexts = (): PaperTexts => ({ user: { name: '', card: '', time: '' }, company: noCompany() })

/** The part that goes to the back end field by field. */
interface ApplicationForm extends ResolvedAddress {
  shop_name: string
  shop_logo_pic_id: string
  shop_dow_center_type_id: ShopKind
  full_name: string
  mobile: string
  apply_reason: string
  /** the region picker's choice: the last level's id and all names */
  region?: Id
  addrs?: string
}

/** An application to open a shop while it is being written. */
export interface ShopApplication {
  form: ApplicationForm
  texts: PaperTexts
  pictures: PaperPictures
  qualifications: string[]
  category?: SaleBusinessType
  /** the member who files it, when a refused application tells */
  memberId?: Id
  /** the category of a refused application, until the categories on offer have come */
  categoryId?: Id
}

const noForm = (): ApplicationForm => ({
  shop_name: '',
  shop_logo_pic_id: '',
  shop_dow_center_type_id: ShopKind.Enterprise,
  full_name: '',
  mobile: '',
  apply_reason: '',
  showAddr: '',
  address: '',
  province: '',
  province_id: '',
  city: '',
  city_id: '',
  county: '',
  county_id: '',
  town: '',
  town_id: '',
  longitude: '',
  latitude: '',
})

export const newApplication = (mobile = ''): ShopApplication => ({
  form: { ...noForm(), mobile },
  texts: noTexts(),
  pictures: { front: '', back: '', license: '' },
  qualifications: [],
})

function textsOf(json?: string): PaperTexts {
  const { user, company } = noTexts()
  try {
    const read = JSON.parse(json || '{}') as Partial<PaperTexts>
    return { user: { ...user, ...read.user }, company: { ...company, ...read.company } }
  }
  catch {
    return { user, company }
  }
}

/** A refused application to be made again: everything still filled in. */
export function applicationOf(record: DowCenterApplyRecord): ShopApplication {
  const empty = noForm()
  const kept = Object.fromEntries(Object.keys(empty).map(key => [key, known(record[key as keyof DowCenterApplyRecord])])) as unknown as ApplicationForm
  const pictures = (type: number) => (record.enterprise_credentials_vos ?? [])
    .filter(({ credentials_type_id }) => Number(credentials_type_id) === type)
    .map(picture => picture.credentials_pic_ids ?? '')
  const [front = '', back = ''] = pictures(Credential.IdCard)
  return {
    form: {
      ...kept,
      shop_logo_pic_id: record.shop_log ?? '',
      shop_dow_center_type_id: kindOf(record.shop_dow_center_type_name),
      town_id: record.town_id === 'null' ? '' : kept.town_id,
      showAddr: `${kept.province}${kept.city}${kept.county}`,
    },
    texts: textsOf(record.apply_json_str),
    pictures: { front, back, license: pictures(Credential.License).at(-1) ?? '' },
    qualifications: pictures(Credential.Qualification).filter(Boolean).slice(0, mostQualifications),
    memberId: record.member_id,
    categoryId: record.sale_business_type_id,
  }
}

/** What is missing or wrong, by the field it is told at. */
export function applicationRules({ form, texts: { user, company } }: ShopApplication): Record<string, Rule[]> {
  const kind = shopKinds[form.shop_dow_center_type_id]
  return {
    shop_name: [[!form.shop_name.trim(), '请输入店铺名称']],
    full_name: [[!form.full_name.trim(), '请填写你的姓名']],
    mobile: [[!form.mobile, '请输入联系电话'], [!RegExp.mobile.test(form.mobile), '手机号码不正确']],
    showAddr: [[!form.showAddr, '请选择联系地址']],
    address: [[!form.address.trim(), '请输入详细地址']],
    holder: [[!user.name.trim(), '请输入姓名']],
    card: [[!user.card.trim(), '请输入证件号码']],
    expiry: [[!user.time, '请选择证件到期时间']],
    ...(form.shop_dow_center_type_id !== ShopKind.Person && {
      company: [[!company.name.trim(), '请输入企业名称']],
      type: [[!company.type.trim(), '请输入类型']],
      addr: [[!company.addr.trim(), `请输入${kind.address}`]],
      code: [[!company.code.trim(), '请输入统一社会信息代码']],
      validity: [[!company.time.trim(), '请输入证件有效期']],
    }),
  }
}

/** The categories that this edition's shops may choose from. */
export const categoriesOf = (all: SaleBusinessType[] = []) =>
  isVek ? all.filter(({ sale_business_type_id }) => [3, 4, 5].includes(Number(sale_business_type_id))) : all

/** What is filed. Missing pictures of the papers go as empty ones: the reviewers expect all three. */
export function filed({ form, texts, pictures, qualifications, category }: ShopApplication, memberId: Id, invitation?: string): DowCenterApplyRecord {
  const picture = (credentials_type_id: number) => (credentials_pic_ids: string): CredentialPicture => ({ credentials_type_id, credentials_pic_ids })
  return {
    ...form,
    shop_dow_center_type_name: shopKinds[form.shop_dow_center_type_id].name,
    credentials_type_list: [
      ...[pictures.front, pictures.back].map(picture(Credential.IdCard)),
      picture(Credential.License)(pictures.license),
      ...qualifications.map(picture(Credential.Qualification)),
    ],
    apply_json_str: JSON.stringify(texts),
    member_id: memberId,
    sale_business_type_list: category ? [category] : [],
    ...(invitation && { invite_code: invitation }),
  }
}
