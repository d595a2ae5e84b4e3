/*
 * Generates the JSON files that the uni-app build reads from `src`: the page list, the manifest
 * and the Android privacy prompt. Pages come from the route table joined with the window settings,
 * and identity and links come from the edition and the environment. The build and start scripts
 * call `writePages` and `writeManifest` before they launch `uni`, since it reads the results. The
 * route table is read once, when the module loads.
 */
import type { Edition } from '../src/config/edition'
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import process from 'node:process'
import { fileURLToPath } from 'node:url'
import { loadEnv } from 'vite'
import { appNameOf } from '../src/config/edition'
import windows from '../src/config/windows.json' with { type: 'json' }

/**
 * An empty `package` means that the page belongs to the main bundle; otherwise it is the
 * sub-package's root folder and the first part of `path`.
 */
interface Route { path: string, title: string, package: string, pullDownRefresh: boolean, tabItem: number | null }

const root = fileURLToPath(new URL('..', import.meta.url))
const inSource = (name: string) => `${root}src/${name}`
const routes: Route[] = JSON.parse(readFileSync(inSource('config/routes.json'), 'utf8'))

/**
 * Leaves the file alone when the text would be the same, so its modification time does not change
 * and watchers have nothing to react to.
 */
function write(name: string, value: unknown) {
  const text = `${JSON.stringify(value, null, 2)}\n`
  if (!existsSync(inSource(name)) || readFileSync(inSource(name), 'utf8') !== text)
    writeFileSync(inSource(name), text)
}

/**
 * Expects a path with forward slashes that contains `/src/`. It goes by the route table and does
 * not look whether the file exists.
 */
export const isPageFile = (file: string) => file.includes('/src/gallery/') || routes.some(route => file.endsWith(`/src/${route.path}.vue`))

/**
 * Pages of a sub-package are listed relative to its root: `gallery/Card` in package `gallery`
 * loses 8 characters and becomes `Card`. The `root` here is that package name and hides the
 * module's folder constant.
 */
function pageEntry({ path, title, pullDownRefresh, package: root }: Route) {
  // A route's own window settings replace the usual ones as a whole instead of adding to them.
  // Those under `more` are spread last, so they win over both, and over the title and pull-down
  // setting.
  const own = (windows.routes as Record<string, object>)[path]
  return {
    path: root ? path.slice(root.length + 1) : path,
    style: { navigationBarTitleText: title, enablePullDownRefresh: pullDownRefresh, ...(own ?? windows.usual), ...windows.more[path as keyof typeof windows.more] },
  }
}

/** Each shared view on a page of its own, to look at and to test; never in a merchant's build. */
function gallery(): Route[] {
  // `Card.vue` becomes the path `gallery/Card` with the title `Card`.
  return readdirSync(inSource('gallery')).filter(file => file.endsWith('.vue')).map(file => ({ path: `gallery/${file.slice(0, -4)}`, title: file.slice(0, -4), package: 'gallery', pullDownRefresh: false, tabItem: null }))
}

/** The page list: every route of the table whose page exists. */
export function writePages(mode = 'demo') {
  // Routes without a `.vue` file are dropped here, and all the lists below are derived from this
  // one, so they agree with each other.
  const built = [...routes.filter(route => existsSync(inSource(`${route.path}.vue`))), ...mode === 'demo' ? gallery() : []]
  // `filter(Boolean)` removes the empty name of the main bundle, which must not become a
  // sub-package.
  const roots = [...new Set(built.map(route => route.package))].filter(Boolean)
  // A tab whose page is not built is left out, as the tab bar may only point to listed pages.
  const tabs = windows.tabs.filter(tab => built.some(route => route.path === tab.pagePath))
  write('pages.json', {
    easycom: { autoscan: false, custom: { '^sar-(.*)': 'sard-uniapp/components/$1/$1.vue' } },
    pages: built.filter(route => !route.package).map(pageEntry),
    subPackages: roots.map(root => ({ root, pages: built.filter(route => route.package === root).map(pageEntry) })),
    tabBar: { ...windows.tabBar, list: tabs },
  })
}

/** What the device's shell is told about the app: identity, modules, privacy prompt. */
export function writeManifest(edition: Edition, mode: string) {
  // Variables of the running process win over those in the `.env` files. A setting missing from
  // both ends up as an empty string in the manifest, not as an error.
  const env = { ...loadEnv(mode, root, 'VITE_'), ...process.env }
  const name = appNameOf(edition)
  write('manifest.json', {
    name,
    'appid': env.VITE_UNI_APP_ID ?? '',
    'description': `${name}管理系统`,
    'versionName': '2.2.47',
    'versionCode': '139',
    'transformPx': false,
    'vueVersion': '3',
    'networkTimeout': { request: 60000, connectSocket: 60000, uploadFile: 60000, downloadFile: 60000 },
    'uniStatistics': { enable: Boolean(env.VITE_STAT_SPACE_ID), version: '2', uniCloud: { provider: 'aliyun', spaceId: env.VITE_STAT_SPACE_ID ?? '', clientSecret: env.VITE_STAT_SECRET ?? '' } },
    'h5': { title: name, router: { mode: 'hash' }, darkmode: false },
    'app-plus': {
      splashscreen: { alwaysShowBeforeRender: true, waiting: true, autoclose: false, delay: 0 },
      darkmode: false,
      statusbar: { immersed: true },
      compilerVersion: 3,
      optimization: { subPackages: true, codeSplitting: true },
      modules: { Payment: {}, Maps: {}, Geolocation: {}, Push: {}, VideoPlayer: {}, Camera: {}, OAuth: {}, UIWebview: {} },
    },
  })
  // Used in both the first and the second privacy message, so the two show the same links.
  const links = `<a href="${env.VITE_SERVICE_AGREEMENT_URL ?? ''}">《服务协议》</a>和<a href="${env.VITE_PRIVACY_POLICY_URL ?? ''}">《隐私政策》</a>`
  write('androidPrivacy.json', {
    version: '1',
    prompt: 'template',
    title: `感谢使用${name}`,
    message: `\u3000\u3000请你务必审慎阅读、充分理解“服务协议”和“隐私政策”各条款，包括但不限于：为了更好的向你提供服务，我们需要收集你的设备标识、操作日志等信息用于分析、优化应用性能。<br/>\u3000\u3000你可阅读${links}了解详细信息。如果你同意，请点击下面按钮开始接受我们的服务。`,
    buttonAccept: '同意并接受',
    buttonRefuse: '暂不同意',
    hrefLoader: 'system',
    second: {
      title: `感谢使用${name}`,
      message: `进入应用前，你需先同意${links}，否则将退出应用。`,
      buttonAccept: '同意并继续',
      buttonRefuse: '退出应用',
    },
    disagreeMode: { support: false, loadNativePlugins: false, visitorEntry: false, showAlways: true },
    styles: { backgroundColor: '#FFFFFF', borderRadius: '5px', title: { color: '#000000' }, buttonAccept: { color: '#000000' }, buttonRefuse: { color: '#000000' } },
  })
}
