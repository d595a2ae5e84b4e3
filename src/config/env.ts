import type { Edition } from './edition'
import { appNameOf, brands } from './edition'

const settings = import.meta.env

/** In the browser an address that begins with "/" is on the host that serves the pages. */
function address(value = '') {
  return value.startsWith('/') && typeof location !== 'undefined' ? location.origin + value : value
}

const api = {
  base: address(settings.VITE_API_BASE),
  activeUrl: address(settings.VITE_API_ACTIVE),
  buyer: address(settings.VITE_API_BUYER),
  updateAPP: address(settings.VITE_API_UPDATE),
  imServer: settings.VITE_IM_SERVER ?? '',
  imToken: settings.VITE_IM_SECRET ?? '',
}

export const sp_code: Edition = settings.VITE_EDITION === 'vek' ? 'vek' : 'zemo'
export const isVek = sp_code === 'vek'

/** The platform that accounts of both editions belong to. */
export const platformName = appNameOf('zemo')

export const appName = appNameOf(sp_code)

/** What the merchant reads as the product's name. */
export const productName = isVek ? brands.vek : appName

export const envConfig = {
  env: settings.VITE_ENV ?? 'pro',
  api,
  qrCode: address(settings.VITE_QRCODE_SITE),
  buyerUrl: address(settings.VITE_BUYER_SITE),
  obsUrl: address(settings.VITE_OBS_URL),
  mockApi: address(settings.VITE_MOCK_API),
  /** the platform's service number */
  hotline: (isVek ? settings.VITE_HOTLINE_VEK : settings.VITE_HOTLINE) ?? '',
  appKey: settings.VITE_APP_KEY ?? '',
  iosAppId: settings.VITE_IOS_APP_ID ?? '',
  cloudUrl: address(settings.VITE_CLOUD),
  mapUrl: address(settings.VITE_MAP_API),
  amapApi: settings.VITE_AMAP_KEY ?? '',
  baiduApiData: {
    plugin: settings.VITE_OCR_PLUGIN ?? '',
    apiKey: settings.VITE_OCR_API_KEY ?? '',
    secretKey: settings.VITE_OCR_SECRET_KEY ?? '',
  },
  update: {
    sign: settings.VITE_UPDATE_SIGN ?? '',
    ipLookup: address(settings.VITE_IP_LOOKUP),
    fallbackIp: settings.VITE_FALLBACK_IP ?? '',
  },
}
