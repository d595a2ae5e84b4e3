import { FilterXSS, getDefaultWhiteList, safeAttrValue } from 'xss'

const allowed = getDefaultWhiteList()
for (const tag of Object.keys(allowed))
  allowed[tag] = [...new Set([...allowed[tag] ?? [], 'style', 'class'])]
for (const tag of ['video', 'audio', 'source'])
  delete allowed[tag]

const filter = new FilterXSS({
  whiteList: allowed,
  stripIgnoreTag: true,
  stripIgnoreTagBody: ['script', 'style', 'iframe', 'object'],
  safeAttrValue: (tag, name, value, css) => safeAttrValue(tag, name, value, css),
})

/** HTML from outside with known tags and attributes only, to be edited and stored again. */
export const cleanHtml = (html?: string | null) => filter.process(html ?? '')

/** The same to look at: no picture is wider than the screen. */
export const safeHtml = (html?: string | null) => cleanHtml(html).replace(/<img /g, '<img style="max-width:100%" ')

/** An address that a page of the app may show; nothing for any other kind, such as `javascript:`. */
export const webAddress = (text = '') => /^https?:\/\/[^\s/]/i.test(text) ? text : ''
