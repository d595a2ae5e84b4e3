import type { ArticleCategory, ArticleRecord } from '@/models/article'
import type { PageQuery } from '@/models/common'
import type { PageOfRecords } from '@/utils/answer'
import { path } from '@/utils/path'
import { get } from '@/utils/request'

export const getArticleList = (query: PageQuery) =>
  get<PageOfRecords<ArticleRecord>>('/base/seller/pages/articles', { query })

export const getCatArticleList = () =>
  get<ArticleCategory[]>('/base/seller/systems/article-categories/childrens')

/** The one article shown at a place of the app, such as an agreement. */
export const getArticlesByPosition = (position: string) =>
  get<ArticleRecord>(path`/base/seller/pages/${position}/article`)

export { getArticlesByPosition as getArticleByPosition }
