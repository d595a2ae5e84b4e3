import type { Area } from '../demo'
import { ok } from '../demo'

const parameters = (vek: boolean) => ({
  system_name: vek ? 'Norvik' : 'Tovra',
  system_logo: vek ? '/static/img/logo.png' : '/static/img/logo_zemo.png',
  system_logo_circle: vek ? '/static/img/logo.png' : '/static/img/logo_zemo.png',
  system_seller_home_head_logo: vek ? '/static/img/logo.png' : '/static/img/logo_zemo.png',
  seller_phone: '400-000-0000',
})

const articles: Record<string, string> = {
  ROZIRAZI_AGREEMENT: '用户隐私政策',
  SETTLED_AGREEMENT: '商家入驻协议',
  REGISTRATION_AGREEMENT: '用户注册协议',
  COOPERATION_AGREEMENT: '平台合作协议',
}

export const system: Area = ({ get, post }) => {
  get('/spConfigParam/querySpConfigParamList', ({ input }) =>
    ok(Object.entries(parameters(input.sp_code === 'vek')).map(([sp_config_param_code, sp_config_param_value]) => ({ sp_config_param_code, sp_config_param_value }))), { open: true })

  get('/articles/position/{code}', ({ params }) => ({
    article_name: articles[params.code] ?? '平台规则',
    content: `<h3>${articles[params.code] ?? '平台规则'}</h3>${'<p>为保障交易双方的权益，请您仔细阅读并充分理解以下各项条款。您使用本平台即视为同意本协议的全部内容。</p>'.repeat(12)}`,
  }), { open: true })

  post('/ip', () => '127.0.0.1', { open: true })
  post('/update/sp/phone/appVersion', () => ({ repCode: '0001', repData: null }), { open: true })
  post('/update/sp/phone/deviceInit', () => ({ repCode: '0000' }), { open: true })
}
