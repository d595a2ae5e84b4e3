import { envConfig } from '@/config/env'
import { Refused } from '@/utils/answer'

export type CardKind = 'idCardFront' | 'idCardBack' | 'businessLicense' | 'bankCard'

/** What the recognition service read: fields by their printed names, or a bank card. */
export interface CardText {
  words_result?: Record<string, { words: string }>
  result?: { bank_card_number?: string }
}

interface Answer { ocrResult?: string | CardText }

const { plugin, apiKey, secretKey } = envConfig.baiduApiData

/** Photographs a card and reads it. Nothing when the merchant gave up or the card can't be read. */
export async function recognise(kind: CardKind, hintText = ''): Promise<CardText | undefined> {
  if (!plugin || !apiKey || !secretKey)
    throw new Refused('证件识别暂不可用，请手动填写')
  const { ocrResult } = await photograph({
    apiKey,
    secretKey,
    ocr: true,
    ocrType: kind,
    hintText,
    hintTextEnable: true,
    hintTextColor: '#FF0000',
    hintTextBackgroundColor: '#FFFFFF',
    backgroundColor: '#000000',
    autoScanIdCard: 0,
    templateId: '',
    albumEnable: 0,
    scaleWidth: 0.2,
    scaleHeight: 0.2,
  })
  try {
    const card = typeof ocrResult === 'string' ? JSON.parse(ocrResult) as CardText : ocrResult
    return card?.words_result || card?.result ? card : undefined
  }
  catch {}
}

function photograph(request: { ocrType: CardKind, [setting: string]: unknown }): Promise<Answer> {
  // #ifdef APP-PLUS
  return new Promise((resolve) => {
    const camera = uni.requireNativePlugin(plugin) as { ocr: (request: object, done: (answer: Answer) => void) => void } | undefined
    if (!camera)
      throw new Refused('证件识别暂不可用，请手动填写')
    camera.ocr(request, resolve)
  })
  // #endif
  // #ifndef APP-PLUS
  // a browser can't read cards; the demo shows what a phone would
  if (envConfig.env !== 'demo')
    throw new Refused('证件识别暂不可用，请手动填写')
  return Promise.resolve({ ocrResult: JSON.stringify(demoCards[request.ocrType]) })
  // #endif
}

// #ifndef APP-PLUS
const words = (fields: Record<string, string>) => ({ words_result: Object.fromEntries(Object.entries(fields).map(([name, text]) => [name, { words: text }])) })
const demoCards: Record<CardKind, CardText> = {
  idCardFront: words({ 姓名: '林 晓云', 公民身份号码: '530102199001011234' }),
  idCardBack: words({ 签发日期: '20200101', 失效日期: '20400101', 签发机关: '昆明市公安局' }),
  businessLicense: words({ 单位名称: '云岭供应链管理有限公司', 社会信用代码: '91530100MA6K000000', 地址: '云南省昆明市呈贡区', 类型: '有限责任公司', 有效期: '无' }),
  bankCard: { result: { bank_card_number: '6222 0000 0000 0000 000' } },
}
// #endif
