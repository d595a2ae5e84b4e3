/*
 * Keeps uploaded files in memory, one list for each demo, and serves them back by number. The
 * upload answers with an address that leads to the second route.
 */
import type { Area } from '../demo'
import { part, Refusal } from '../demo'

const stored = part(() => [] as File[])

const poster = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 180"><rect width="320" height="180" fill="#3b4a3f"/><path d="M0 150 90 70l60 50 60-80 110 110v30H0z" fill="#6d9a6f"/><circle cx="260" cy="40" r="18" fill="#ffd76a"/></svg>`

export const uploads: Area = ({ post, get, demo }) => {
  post('/uploaders', ({ body }) => {
    const { file } = body as { file?: File }
    if (!(file instanceof File))
      throw new Refusal(400, '请选择文件')
    // `push` returns the new length, so the first file gets 1 and reading subtracts 1 again.
    // Removing a file would shift the later ids.
    const file_id = stored(demo).push(file)
    const url = `/demo/files/${file_id}`
    return { file_id, file_url: url, url }
  }, { open: true })

  get('/files/{id}', ({ params, input }) => {
    // An id that is no number becomes NaN, finds nothing and ends in the 404.
    const file = stored(demo)[Number(params.id) - 1]
    if (!file)
      throw new Refusal(404, '文件不存在')
    // the storage service makes a picture of a video's frame
    return input['x-oss-process']
      ? new Response(poster, { headers: { 'content-type': 'image/svg+xml' } })
      : new Response(file, { headers: { 'content-type': file.type } })
  }, { open: true })
}
