/*
 * Runs readPaper against a mocked cloud call and looks at what lands in the application's texts.
 * The cases follow an answer through its stages: repeating a call that throws, refusing an
 * unusable answer, dropping one that comes too late, and cleaning the words that are kept.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { newApplication } from '@/models/shopApplication'
import { callCloud } from '@/platform/cloud'
import { readPaper } from './papers'

vi.mock('@/platform/cloud', () => ({ callCloud: vi.fn() }))
const cloud = vi.mocked(callCloud)

/**
 * Wraps plain fields in the shape of a recognition answer: each name leads to an object with
 * `words`.
 */
const printed = (fields: Record<string, string>, image_status = 'normal') =>
  ({ code: 1, data: { image_status, words_result: Object.fromEntries(Object.entries(fields).map(([name, words]) => [name, { words }])) } })

/**
 * The stored picture must equal the image passed to readPaper, or the answer would be dropped as
 * outdated.
 */
function withPicture(paper: 'front' | 'back' | 'license') {
  const application = newApplication()
  application.pictures[paper] = 'a.png'
  return application
}

// `void` keeps the mock from being returned: Vitest would take a returned function for a cleanup
// and call it.
beforeEach(() => void cloud.mockReset())

// Eight digits are split into year, month and day; other text passes unchanged.
it.each([
  ['20380312', '2038-03-12'],
  ['长期', '长期'],
])('reads the expiry "%s" as %s', async (text, date) => {
  cloud.mockResolvedValue(printed({ 失效日期: text }))
  const application = withPicture('back')
  await readPaper(application, 'back', 'a.png')
  expect(application.texts.user.time).toBe(date)
  expect(cloud).toHaveBeenCalledWith('checkBaidu', { type: 'card', card_side: 'back', image: 'a.png' })
})

// "无" and fields absent from the answer both end as empty texts.
it('leaves what a licence doesn\'t tell to the merchant', async () => {
  cloud.mockResolvedValue(printed({ 单位名称: '云岭农业', 类型: '有限责任公司', 有效期: '无' }))
  const application = withPicture('license')
  await readPaper(application, 'license', 'a.png')
  expect(application.texts.company).toEqual({ name: '云岭农业', type: '有限责任公司', addr: '', code: '', time: '' })
})

// Four calls are the first attempt and three repeats. The count starts at zero with each reading,
// so the next one survives a failure again.
it('repeats a failed call three times, for each picture anew', async () => {
  const application = withPicture('front')
  cloud.mockRejectedValue(new Error('timeout'))
  await expect(readPaper(application, 'front', 'a.png')).rejects.toThrow('文件上传超时，请重新上传')
  expect(cloud).toHaveBeenCalledTimes(4)

  cloud.mockRejectedValueOnce(new Error('timeout')).mockResolvedValueOnce(printed({ 姓名: '张桂芳', 公民身份号码: '530121199003120045' }))
  await readPaper(application, 'front', 'a.png')
  expect(application.texts.user).toMatchObject({ name: '张桂芳', card: '530121199003120045' })
})

// Only a call that throws is repeated. These answers did arrive, so they are refused after one
// call: for the image status, for missing words, and for a code other than 1.
it.each([
  ['文件类型不匹配，请重新上传', 'front', printed({}, 'other_type_card')],
  ['文件类型不匹配，请重新上传', 'license', { code: 1, data: {} }],
  ['文件上传超时，请重新上传', 'license', { code: 2 }],
] as const)('says "%s" of a %s', async (message, paper, answer) => {
  cloud.mockResolvedValue(answer)
  await expect(readPaper(withPicture(paper), paper, 'a.png')).rejects.toThrow(message)
  expect(cloud).toHaveBeenCalledTimes(1)
})

it('forgets the answer to a picture that has been replaced', async () => {
  const application = withPicture('front')
  // Replaces the picture while the call is still under way, so "a.png" is no longer current when
  // its words arrive.
  cloud.mockImplementation(async () => {
    application.pictures.front = 'b.png'
    return printed({ 姓名: '张桂芳' })
  })
  await readPaper(application, 'front', 'a.png')
  expect(application.texts.user.name).toBe('')
})
