/*
 * Answers what the app asks before anyone signs in: the platform's parameters, the texts of its
 * agreements and a few device calls. Each route is registered with `open`, so its handler works
 * from `input` and `params` alone and leaves `member` untouched. Nothing is stored between calls;
 * the answers are built from constants at each request.
 */
import type { Area } from '../demo'
import { ok } from '../demo'

/**
 * One flag picks the whole set. The caller passes `sp_code === 'vek'`, so a missing or different
 * code gets the second variant.
 */
const parameters = (vek: boolean) => ({
  system_name: vek ? 'Norvik' : 'Tovra',
  system_logo: vek ? '/static/img/logo.png' : '/static/img/logo_zemo.png',
  system_logo_circle: vek ? '/static/img/logo.png' : '/static/img/logo_zemo.png',
  system_seller_home_head_logo: vek ? '/static/img/logo.png' : '/static/img/logo_zemo.png',
  seller_phone: '400-000-0000',
})

/** Articles by their place in the app; HTML as the platform's staff paste it from elsewhere. */
const articles: Record<string, string> = {
  ROZIRAZI_AGREEMENT: '用户隐私政策',
  SOFTWARE_PRIVACY_POLICY: '软件隐私政策',
  ABOUT_FOR_SELLR: '商家注册协议',
  SELLER_REGISTRATION_AGREEMENT: '商家注册协议',
  SETTLED_AGREEMENT: '商家入驻协议',
  REGISTRATION_AGREEMENT: '商家保证金管理规定',
  COOPERATION_AGREEMENT: '平台合作协议',
  WALLET_AGREEMENT: '钱包服务协议',
  AUTH_AGREEMENT: '实名认证授权协议',
  Open_Server_General: '平台服务总则',
  Real_Name_Agreement: '实名认证规则',
  SELLER_OPEN: '店铺开通规则',
  SELLER_EXIT: '店铺退出规则',
  SELLER_RENAME: '店铺更名规则',
  SELLER_CHANGE: '店铺主体变更规则',
  ABOUT_DISPUTE_RULES: '争议处理规则',
}

/**
 * Pairs of title and text. The text goes into the article as HTML, which is why the bold mark in
 * the second clause takes effect.
 */
const clauses = [
  ['协议的接受', '您在注册、登录和使用本平台服务之前，请仔细阅读并充分理解本协议的全部内容，特别是以粗体标注的条款。您勾选同意即表示接受本协议的约束。'],
  ['账号与安全', '账号由您本人使用，不得转让、出借或出租。<b>因您保管不善导致的损失由您自行承担</b>；发现异常请立即联系平台客服。'],
  ['信息的收集与使用', '为向您提供服务，我们会收集您的手机号码、设备标识和操作日志，并仅在实现服务所必需的范围内使用。'],
  ['商家的义务', '您应保证所售商品的信息真实、准确、完整，并按照承诺的时间发货和处理售后申请。'],
  ['协议的变更', '平台可根据法律法规和业务的变化修订本协议，并在生效前七日公示。您继续使用服务即视为接受修订后的协议。'],
]

/**
 * An unknown position yields undefined before any HTML is built. Known ones differ only in their
 * name: the clauses are shared and numbered from 1.
 */
const articleAt = (position: string) => articles[position] && {
  article_name: articles[position],
  content: `<div style="font-size:15px;line-height:1.8"><p>生效日期：2024年1月1日</p>${clauses.map(([title, text], index) => `<h4>${index + 1}. ${title}</h4><p>${text}</p>`).join('')}</div>`,
}

export const system: Area = ({ get, post }) => {
  // Turns the record into rows, for example `system_name` with 'Norvik' becomes a row with that
  // code and that value.
  get('/spConfigParam/querySpConfigParamList', ({ input }) =>
    ok(Object.entries(parameters(input.sp_code === 'vek')).map(([sp_config_param_code, sp_config_param_value]) => ({ sp_config_param_code, sp_config_param_value }))), { open: true })

  // Without the empty object an unknown position would be sent as null.
  get('/seller/pages/{position}/article', ({ params }) => articleAt(params.position) ?? {}, { open: true })

  post('/ip', () => '127.0.0.1', { open: true })
  post('/update/sp/phone/appVersion', () => ({ repCode: '0001', repData: null }), { open: true })
  post('/update/sp/phone/deviceInit', () => ({ repCode: '0000' }), { open: true })
}
