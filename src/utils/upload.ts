import type { UploadResult } from '@/models/picture'
import { MixinUploadApi } from '@/api/baseApi'
import { Refused } from './answer'
import { parseJson } from './json'
import { withQuery } from './path'

interface Options {
  /** percent */
  progress?: (percent: number) => void
  form?: Record<string, string>
  query?: Record<string, string>
}

function resultOf(statusCode: number, body: string): UploadResult | undefined {
  if (statusCode !== 200)
    return
  try {
    const answer = parseJson(body) as Partial<UploadResult> | null
    const address = answer?.file_url || answer?.url
    return address ? { ...answer, file_url: address, url: answer?.url || address } : undefined
  }
  catch {}
}

/**
 * Stores a file of the phone. The file service takes no token and none of the usual headers.
 * Only an answer with an address is a stored file.
 */
export function upload(filePath: string, { progress, form, query }: Options = {}) {
  let abort = () => {}
  const done = new Promise<UploadResult>((resolve, reject) => {
    const failed = () => reject(new Refused('文件上传失败，请重新上传'))
    const task = uni.uploadFile({
      url: withQuery(MixinUploadApi, query),
      filePath,
      name: 'file',
      formData: form,
      success({ statusCode, data }) {
        const result = resultOf(statusCode, data)
        if (result)
          resolve(result)
        else failed()
      },
      fail: failed,
    })
    task?.onProgressUpdate?.(({ progress: percent }) => progress?.(percent))
    abort = () => task?.abort()
  })
  return { done, abort }
}
