/*
 * Keeps one palette for each edition and answers style values by key for the edition the build
 * settings select. Both palettes are built once at load; `themeColor` then reads the one that
 * `sp_code` names, so a view asks for a key without branching on the edition.
 */
import { envConfig, sp_code } from './env'

/**
 * Stays '' while no storage address is set, because `&&` stops there; without it the result would
 * be the bare path `/zemo/head.png`.
 */
const headPicture = envConfig.obsUrl && `${envConfig.obsUrl}/zemo/head.png`

/** The palettes that views compute styles from; theme classes take theirs from theme.scss. */
export const $theme = {
  zemo: {
    color: '#FA3633',
    customerColor: '#fff',
    rgbaColor: '255,53,52',
    bdColor: '#FA3633',
    bgColor: '#FFF0EF',
    linearApplyGradient: 'linear-gradient(to right,#FF5F62, #FF070A)',
    cancelColor: '#757575',
    bgImg: headPicture,
    linearGradient: 'linear-gradient(to bottom,#FA6262,#F9F4F8)',
    btnLinearGradient: 'linear-gradient(-90deg, #FA2E1C 0%, #FF5640 100%)',
    loginBg: '',
    tabColor1: '#e86f5a',
    assistColor: '#FA3633',
    myImgBg: headPicture,
    myColor: 'rgba(0,0,0,0)',
    openAcc: '#b73d27',
    openBg: '#FFF0F3',
    checkdColor: '#2979ff',
    walletBg: 'linear-gradient(to bottom, #FA6262, #F9F4F8)',
  },
  vek: {
    color: '#52CA60',
    customerColor: '#52CA60',
    rgbaColor: '82,202,96',
    bdColor: '#52CA60',
    bgColor: '#DCF3DF',
    linearApplyGradient: 'linear-gradient(to bottom, #3bf3c8, #4ed171)',
    cancelColor: '#757575',
    bgImg: '',
    linearGradient: 'linear-gradient(to bottom,#52CA60,#F9F4F8)',
    btnLinearGradient: 'linear-gradient(-90deg, #52CA60 0%, #44c58b 100%)',
    loginBg: envConfig.obsUrl && `${envConfig.obsUrl}/vek/login.png`,
    tabColor1: '#52CA60',
    assistColor: '#FE7B29',
    myImgBg: '/static/img/heardImg2vek.png',
    myColor: '#43ea85',
    openAcc: '#52CA60',
    openBg: '#dbf9de',
    checkdColor: '#52CA60',
    walletBg: 'linear-gradient(to bottom, #43EA85, #F9F4F8)',
  },
}

/**
 * Keys are typed from the zemo palette, so vek needs the same ones: `assistColor` gives '#FA3633'
 * in zemo and '#FE7B29' in vek.
 */
export const themeColor = (key: keyof typeof $theme.zemo) => $theme[sp_code][key]
