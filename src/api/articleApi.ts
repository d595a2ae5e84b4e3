import type { PageOfRecords } from '@/utils/answer'
import { path } from '@/utils/path'
import { get } from '@/utils/request'

export const getArticleList = (query?: object) =>
  get<PageOfRecords<unknown>>('/base/seller/pages/articles', { query })

export const getCatArticleList = () =>
  get('/base/seller/systems/article-categories/childrens')

/** The one article shown at a place of the app, such as an agreement. */
export const getArticlesByPosition = (position: string) =>
  get(path`/base/seller/pages/${position}/article`)

export { getArticlesByPosition as getArticleByPosition }
