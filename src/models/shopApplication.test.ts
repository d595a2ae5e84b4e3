/*
 * Checks the way of an application from a refused record to the form and back to what is filed,
 * and the messages its rules give on the way. The tests share one record, and applicationOf builds
 * new objects from it, so a test can spoil its application without touching the next one's.
 */
import type { DowCenterApplyRecord } from './shop'
import type { ShopApplication } from './shopApplication'
import { expect, it } from 'vitest'
import { firstBroken } from '@/utils/rules'
import { applicationOf, applicationRules, filed, newApplication, ShopKind } from './shopApplication'

/**
 * The pictures stand out of order and the back of the identity card is missing, so they have to be
 * sorted by type. The kind is given by name alone, and the town is the text 'null', which must
 * open as empty.
 */
const record: DowCenterApplyRecord = {
  shop_name: '滇池农资',
  shop_log: 'logo.png',
  shop_dow_center_type_name: '个体户',
  full_name: '杨春梅',
  mobile: '13800000011',
  province: '云南省',
  province_id: 530000,
  city: '昆明市',
  city_id: 530100,
  county: '呈贡区',
  county_id: 530114,
  town_id: 'null',
  address: '彩云南路1598号',
  apply_json_str: '{"user":{"name":"杨春梅","card":"530121198805200021","time":"2036-05-20"},"company":{"name":"经营部","type":"个体","addr":"呈贡","code":"92530114","time":"长期"}}',
  enterprise_credentials_vos: [
    { credentials_type_id: 3, credentials_pic_ids: 'permit.png' },
    { credentials_type_id: 4, credentials_pic_ids: 'front.png' },
    { credentials_type_id: 2, credentials_pic_ids: 'license.png' },
  ],
  member_id: 11,
  sale_business_type_id: 3,
}

/**
 * The rules are tried in the order in which applicationRules writes its fields, so moving a field
 * there can change the message expected here.
 */
const firstMessage = (application: ShopApplication) => firstBroken(Object.values(applicationRules(application)).flat())

it('fills a refused application in again, and files what it had', () => {
  const application = applicationOf(record)
  expect(application).toMatchObject({
    form: { shop_name: '滇池农资', shop_logo_pic_id: 'logo.png', shop_dow_center_type_id: ShopKind.Sole, showAddr: '云南省昆明市呈贡区', town_id: '', longitude: '' },
    pictures: { front: 'front.png', back: '', license: 'license.png' },
    qualifications: ['permit.png'],
    memberId: 11,
    categoryId: 3,
  })
  expect(firstMessage(application)).toBe('')

  // Opening a record restores just the category's id. The category itself has to be put in before
  // filing, or the list of business types goes out empty.
  const category = { sale_business_type_id: 3, sale_business_type_name: '农机' }
  const again = filed({ ...application, category }, 11, 'YL2024')
  expect(again).toMatchObject({ shop_dow_center_type_id: 1, shop_dow_center_type_name: '个体户', member_id: 11, invite_code: 'YL2024', sale_business_type_list: [category] })
  // Both texts are parsed first, so that spacing does not matter.
  expect(JSON.parse(again.apply_json_str)).toEqual(JSON.parse(record.apply_json_str))
  // The order is front, back, licence, then qualifications; the missing back still takes its place
  // with an empty address.
  expect(again.credentials_type_list).toEqual([
    { credentials_type_id: 4, credentials_pic_ids: 'front.png' },
    { credentials_type_id: 4, credentials_pic_ids: '' },
    { credentials_type_id: 2, credentials_pic_ids: 'license.png' },
    { credentials_type_id: 3, credentials_pic_ids: 'permit.png' },
  ])
})

// A name that is neither enterprise nor sole trader opens as a person. The city '[]' becomes
// empty, so the shown address joins province and county directly. For the last two cases the empty
// expectation merely demands that opening does not throw.
it.each([
  ['no kind', { shop_dow_center_type_name: '' }, { shop_dow_center_type_id: ShopKind.Person }],
  ['a county right below its province', { province: '海南省', city: '[]', county: '文昌市' }, { city: '', showAddr: '海南省文昌市' }],
  ['broken texts', { apply_json_str: '{' }, {}],
  ['no texts', { apply_json_str: '' }, {}],
])('opens a refused record with %s', (_, change, form) => {
  expect(applicationOf({ ...record, ...change }).form).toMatchObject(form)
})

// Each case breaks a valid application and names the message that must come first; an empty
// message means that the rules still pass.
it.each<[string, (application: ShopApplication) => unknown]>([
  ['请输入店铺名称', ({ form }) => form.shop_name = ' '],
  ['手机号码不正确', ({ form }) => form.mobile = '1380000001'],
  ['请选择联系地址', ({ form }) => form.showAddr = ''],
  ['请输入证件号码', ({ texts }) => texts.user.card = ''],
  ['请输入经营者地址', ({ texts }) => texts.company.addr = ''],
  ['请输入企业地址', ({ form, texts }) => {
    // The kind is changed as well because the address message takes its wording from it.
    form.shop_dow_center_type_id = ShopKind.Enterprise
    texts.company.addr = ''
  }],
  // a person has no company, and typed texts do without pictures
  ['', ({ form, texts, pictures }) => {
    // Company rules are left out for a person, and no rule looks at the pictures.
    form.shop_dow_center_type_id = ShopKind.Person
    texts.company.addr = ''
    pictures.front = ''
  }],
])('tells "%s"', (message, spoil) => {
  const application = applicationOf(record)
  spoil(application)
  expect(firstMessage(application)).toBe(message)
})

it('asks for the shop\'s name first', () => {
  expect(firstMessage(newApplication())).toBe('请输入店铺名称')
})
