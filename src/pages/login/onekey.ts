/*
 * Gets the phone number of the device through the carrier's one-click view, for signing in or
 * registering. pre_login prepares that view; the other two exports open it with their own wording
 * and pass the token it yields to a cloud function, which answers with the number. Failures part
 * ways: carrier errors are thrown to the caller, others become an answer without a `result`.
 */
import { envConfig, isVek, platformName, sp_code } from '@/config/env'
import { callCloud } from '@/platform/cloud'
import { CarrierError, closedByUser, closeOneClickLogin, oneClickLogin, prepareOneClickLogin } from '@/platform/oneClickLogin'
import { appId, quitApp } from '@/platform/runtime'
import { session } from '@/store/session'
import { toast } from '@/utils/feedback'

/** The cloud function's answer; without a `result` it has failed. */
export interface CarrierNumber { result?: { code: number, phoneNumber?: string, msg?: string } }

const texts = {
  login: { confirm: '本机号码一键登录', other: '其他方式登录', suffix: `并使用本机号码登录,未注册的手机号验证后将自动创建${platformName}登录账号` },
  register: { confirm: '本机号码一键注册', other: '其他手机号注册', suffix: '并使用本机号码登录' },
}

const colour = isVek ? '#52CA60' : '#FF333D'

/**
 * Built anew for each opening, so the privacy title has the system name the session holds at that
 * moment.
 */
function carrierView({ confirm, other, suffix }: typeof texts.login) {
  return {
    fullScreen: true,
    backgroundColor: '#FFFFFF',
    icon: { path: isVek ? 'static/img/logo.png' : 'static/img/logo_zemo.png' },
    phoneNum: { color: '#333333' },
    authButton: { normalColor: colour, highlightColor: colour, disabledColor: colour, textColor: '#FFFFFF', title: confirm },
    otherLoginButton: { visible: true, textColor: '#9B9B9B', borderRadius: '0px', title: other },
    privacyTerms: {
      defaultCheckBoxState: false,
      uncheckedImage: 'static/img/unticked.png',
      checkedImage: `static/img/ticked_${sp_code}.png`,
      checkBoxSize: 24,
      textColor: '#BBBBBB',
      termsColor: isVek ? '#52CA60' : '#E7161A',
      prefix: '我已阅读并同意',
      suffix,
      privacyItems: [{ title: `${session.system.system_name ?? ''}隐私政策`, url: `${envConfig.qrCode}pages/login/onekeyAgree` }],
    },
  }
}

async function carrierNumber(purpose: keyof typeof texts): Promise<CarrierNumber> {
  try {
    const { access_token, openid } = await oneClickLogin(carrierView(texts[purpose]))
    // The token and openid go straight to the cloud function; the number comes back only in its
    // answer.
    return { result: await callCloud('loginByUniverify', { access_token, openid, appid: appId() }) }
  }
  catch (error) {
    // Closes the view on failure only. After an answer it stays open, even if that answer's code
    // reports a problem.
    closeOneClickLogin()
    // Carrier errors keep their code for the caller, and fast_login depends on it to recognise a
    // closed view.
    if (error instanceof CarrierError)
      throw error
    console.warn('the carrier login gave no number', error)
    // Same shape as an answer, so callers test `result` instead of catching this case.
    return {}
  }
}

/** Is the carrier's view ready to open? */
export async function pre_login() {
  try {
    await prepareOneClickLogin()
    return true
  }
  catch (error) {
    closeOneClickLogin()
    // An error without a code gives an empty text here.
    toast(String((error as CarrierError).code ?? ''))
    return false
  }
}

/** The number of this phone's SIM, to register with. The carrier's view stays open over a good answer: the caller closes it. */
export const fast_rigester = () => carrierNumber('register')

/** The same to sign in with; who closes the view leaves the app. */
export async function fast_login() {
  try {
    return await carrierNumber('login')
  }
  catch (error) {
    // Only carrier errors get this far, as carrierNumber has turned the others into an empty
    // answer.
    if ((error as CarrierError).code === closedByUser)
      quitApp()
    // Thrown after quitting too, so the caller never goes on as if it had a number.
    throw error
  }
}
