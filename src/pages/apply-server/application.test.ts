/*
 * Checks the life of an application draft from opening to filing, with the server calls mocked and
 * the real session deciding who applies. The draft outlives single calls in the module under test,
 * so each test starts by ending the one before. The cases cover a change of applicant, a refused
 * application that is read once, and one that can't be read at first.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { addDowCenterApplyRecord, getDowCenterApplyRecord } from '@/api/serviceApplyApi'
import { session } from '@/store/session'
import { currentApplication, endApplication, fileApplication, openApplication } from './application'

vi.mock('@/api/serviceApplyApi', () => ({ addDowCenterApplyRecord: vi.fn(), getDowCenterApplyRecord: vi.fn() }))
const readRefused = vi.mocked(getDowCenterApplyRecord)

/**
 * Its member 11 differs from the applicant 9 set below, so a filing shows whose id was used.
 */
const refused = { shop_name: '滇池农资', shop_dow_center_type_name: '个人', full_name: '杨春梅', mobile: '13800000011', apply_json_str: '', member_id: 11 }
const sent = () => vi.mocked(addDowCenterApplyRecord).mock.lastCall?.[0]

// The applicant is set last, because ending an application also tells the session that applying is
// done.
beforeEach(() => {
  session.read()
  endApplication()
  vi.resetAllMocks()
  session.applyAs(9, '13800000009')
})

it('keeps an application for its applicant, and shows it to nobody else', async () => {
  await openApplication()
  currentApplication()!.texts.user.card = '530121199003120045'
  await openApplication()
  expect(currentApplication()).toMatchObject({ form: { mobile: '13800000009' }, texts: { user: { card: '530121199003120045' } } })

  // Another member makes another owner key, so the draft is replaced and the typed card number
  // goes with it.
  session.applyAs(12, '13800000012')
  await openApplication()
  expect(currentApplication()).toMatchObject({ form: { mobile: '13800000012' }, texts: { user: { card: '' } } })
})

it('reads a refused application once, and files it for its own member', async () => {
  readRefused.mockResolvedValue({ code: 0, data: refused })
  await openApplication('9011')
  currentApplication()!.form.shop_name = '滇池农资二店'
  // The draft is complete after the first reading, so this opening returns early and the new shop
  // name stays.
  await openApplication('9011')
  expect(readRefused).toHaveBeenCalledTimes(1)
  await fileApplication()
  expect(sent()).toMatchObject({ shop_name: '滇池农资二店', member_id: 11 })
})

it('never files again in another member\'s name when the refused application could not be read', async () => {
  readRefused.mockRejectedValueOnce(new Error('offline'))
  await expect(openApplication('9011')).rejects.toThrow()
  // The draft is created before the reading starts, so a failure leaves a blank form with the
  // applicant's own number.
  expect(currentApplication()?.form.mobile).toBe('13800000009')
  currentApplication()!.form.shop_name = '手填的店名'
  // Same owner, still incomplete: the second opening reads again but keeps what was typed.
  readRefused.mockRejectedValueOnce(new Error('offline'))
  await expect(openApplication('9011')).rejects.toThrow()
  // Now filing can look up the member itself. It takes only the id 11 from the answer, not the
  // shop name.
  readRefused.mockResolvedValue({ code: 0, data: refused })
  await fileApplication()
  expect(sent()).toMatchObject({ member_id: 11, shop_name: '手填的店名' })
})
