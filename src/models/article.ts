/*
 * Shapes of articles and their categories, which nest through `children`, possibly null.
 */
import type { Id } from './common'

/** `content` is HTML. */
export interface ArticleRecord { id?: Id, article_name: string, content: string, show_position?: string }
export interface ArticleCategory { id: Id, name: string, children?: ArticleCategory[] | null }
