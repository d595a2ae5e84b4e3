/*
 * Lint rules for the whole project: a base preset for Vue and TypeScript, followed by blocks that
 * narrow or relax it for certain folders. Order matters, because for a file that matches several
 * blocks the later setting of a rule replaces the earlier one, options included. That is why the
 * block for `.vue` files names `request` again beside the storage calls: without it, pages could
 * call `uni.request` directly.
 */
import antfu from '@antfu/eslint-config'

export default antfu({
  vue: true,
  typescript: true,
  markdown: false,
  ignores: ['dist', 'src/static', 'src/pages.json', 'src/manifest.json', 'src/androidPrivacy.json', 'src/config/routes.json'],
}, {
  rules: {
    'no-console': ['error', { allow: ['warn', 'error'] }],
    'ts/no-explicit-any': 'error',
    'ts/ban-ts-comment': 'error',
    'ts/no-use-before-define': 'off',
    'ts/no-redeclare': 'off', // a table of codes and the type of its values share a name
    'antfu/top-level-function': 'off',
    'vue/custom-event-name-casing': 'off', // pages register components by names and events that older screens share
    'vue/component-name-in-template-casing': 'off',
    'unicorn/throw-new-error': 'off',
    'node/prefer-global/process': 'off',
    'node/prefer-global/buffer': 'off',
  },
}, {
  files: ['src/**/*.{ts,vue}'],
  ignores: ['src/utils/request.ts', '**/*.test.ts'],
  rules: {
    'no-restricted-properties': ['error', { object: 'uni', property: 'request', message: 'Every call goes through utils/request.' }],
  },
}, {
  files: ['src/**/*.vue'],
  rules: {
    'no-restricted-properties': ['error', ...['request', 'getStorageSync', 'setStorageSync', 'removeStorageSync', 'getStorage', 'setStorage'].map(property => ({ object: 'uni', property, message: 'Pages use the session, a hand-off or an API module.' }))],
  },
}, {
  files: ['scripts/**', 'demo/**', 'e2e/**'],
  rules: { 'no-console': 'off' },
})
