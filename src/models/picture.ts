import type { Id } from './common'

/** What the file service answers: both addresses are the stored file's. */
export interface UploadResult { file_id?: Id, file_url: string, url: string }

/** A picture as records keep it; older ones name its address `original` or `img`. */
export type Picture = Partial<UploadResult> & { img?: string, original?: string }

export const addressOf = (picture: string | Picture) =>
  typeof picture === 'string' ? picture : picture.file_url || picture.url || picture.original || picture.img || ''

/** A form keeps one address, a list of addresses or a list of records. */
export type Pictures = string | string[] | Picture[]

export const listOf = (value?: Pictures | null): (string | Picture)[] => typeof value === 'string' ? value ? [value] : [] : value ?? []

/** A frame of a stored video, `time` milliseconds into it. */
export const snapshot = (video: string, time = 5000) => video && `${video}?x-oss-process=video/snapshot,t_${Math.floor(time)},f_jpg,w_0,h_0,ar_auto`
