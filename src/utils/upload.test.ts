/*
 * Feeds `upload` made-up answers of the file service through the fake shell and checks which ones
 * count as a stored file. The 19-digit id must come out as text, since a number would lose its
 * last digits.
 */
import { expect, it } from 'vitest'
import { shell } from '../../test/shell'
import { upload } from './upload'

it.each([
  ['both addresses', 200, '{"file_id":1234567890123456789,"file_url":"a.png","url":"b.png"}', { file_id: '1234567890123456789', file_url: 'a.png', url: 'b.png' }],
  ['one address', 200, '{"url":"b.png"}', { file_url: 'b.png', url: 'b.png' }],
])('takes an answer with %s', async (_, statusCode, data, result) => {
  shell.answers.uploadFile = { statusCode, data }
  expect(await upload('photo').done).toEqual(result)
})

it.each([
  ['an error body with an address', 500, '{"file_url":"a.png"}'],
  ['a refusal', 200, '{"code":500,"message":"文件过大"}'],
  ['a page of a proxy', 200, '<html>'],
  ['nothing', 200, 'null'],
])('takes %s for a failure', async (_, statusCode, data) => {
  // Each of these reaches `success` of the shell, so the refusal must come from reading status and
  // body.
  shell.answers.uploadFile = { statusCode, data }
  await expect(upload('photo').done).rejects.toThrow('文件上传失败，请重新上传')
})
