import type { PaperPictures, ShopApplication } from '@/models/shopApplication'
import { noCompany } from '@/models/shopApplication'
import { callCloud } from '@/platform/cloud'
import { Refused } from '@/utils/answer'

export type Paper = keyof PaperPictures

type Words = Record<string, { words?: string } | undefined>
interface Recognised { code: number, data?: { image_status?: string, words_result?: Words } }

const repeats = 3

/** What the recognition service reads in a stored picture. */
async function wordsOf(paper: Paper, image: string, failures = 0): Promise<Words> {
  const kind = paper === 'license' ? { type: 'license' } : { type: 'card', card_side: paper }
  let answer: Recognised
  try {
    answer = await callCloud<Recognised>('checkBaidu', { image, ...kind })
  }
  catch {
    if (failures < repeats)
      return wordsOf(paper, image, failures + 1)
    throw new Refused('文件上传超时，请重新上传')
  }
  if (answer?.code !== 1)
    throw new Refused('文件上传超时，请重新上传')
  const { image_status, words_result } = answer.data ?? {}
  if (!words_result || (paper !== 'license' && image_status !== 'normal'))
    throw new Refused('文件类型不匹配，请重新上传')
  return words_result
}

/** "20380312" as a date; a card without a limit says so in words. */
const dateOf = (text: string) => text.replace(/^(\d{4})(\d{2})(\d{2})$/, '$1-$2-$3')

/** Reads a picture into the application's texts, where they can be corrected by hand. */
export async function readPaper({ texts, pictures }: ShopApplication, paper: Paper, image: string) {
  const words = await wordsOf(paper, image)
  // taken away or replaced in the meantime
  if (pictures[paper] !== image)
    return
  const read = (name: string) => words[name]?.words?.replace(/^无$/, '') ?? ''
  if (paper === 'front')
    Object.assign(texts.user, { name: read('姓名'), card: read('公民身份号码') })
  else if (paper === 'back')
    texts.user.time = dateOf(read('失效日期'))
  else texts.company = { name: read('单位名称'), type: read('类型'), addr: read('地址'), code: read('社会信用代码'), time: read('有效期') }
}

/** What was read in a picture goes with it. */
export function forgetPaper({ texts, pictures }: ShopApplication, paper: Paper) {
  pictures[paper] = ''
  if (paper === 'front')
    Object.assign(texts.user, { name: '', card: '' })
  else if (paper === 'back')
    texts.user.time = ''
  else texts.company = noCompany()
}
