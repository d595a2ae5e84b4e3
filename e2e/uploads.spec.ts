/*
 * Tries the upload controls of a gallery page, sorting by finger, and an editor for descriptions
 * with pictures. Files are built in memory and handed to the browser's file chooser, mostly
 * through `choose`, and the demo numbers what it receives, which gives paths such as
 * /demo/files/1. Touches are sent step by step by `drag`, which leaves the finger down so that a
 * test can look at the page before letting go. `beforeEach` opens the page with the uploads, and
 * the editor's test moves on to its own page.
 */
import type { Page } from '@playwright/test'
import { Buffer } from 'node:buffer'
import { expect, test } from './app'

test.beforeEach(async ({ app }) => {
  await app.signIn()
  await app.open('gallery/uploads')
})

/**
 * A square in one colour as an SVG file. `size` adds that many blanks after the markup, so the
 * file grows while the picture stays the same: 200_000 makes more than 195 kb, above the limit of
 * 100.
 */
const image = (name: string, fill: string, size = 0) => ({ name, mimeType: 'image/svg+xml', buffer: Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="9" height="9" fill="${fill}"/></svg>${' '.repeat(size)}`) })

async function choose(page: Page, block: string, files: ReturnType<typeof image>[]) {
  // The wait is set up before the click and awaited after it, as the chooser opens with the click.
  const chooser = page.waitForEvent('filechooser')
  await page.locator(block).getByRole('button', { name: /选择|上传/ }).click()
  await (await chooser).setFiles(files)
}

test('pictures go up at once, can be tried again and removed @both', async ({ app, page }) => {
  const tiles = page.locator('.pictures .tile .picture')
  const release = app.demo.hold('uploaders')
  await choose(page, '.card.pictures', [image('a.svg', 'tomato'), image('b.svg', 'gold'), image('big.svg', 'navy', 200_000)])
  await app.toast('请上传小于100kb的图片')
  // One picture, no_data.png, is there from the start. With a.svg and b.svg that makes 3, and
  // big.svg must not add a tile.
  await expect(tiles).toHaveCount(3)
  await expect(page.getByText('凭证（上传中）')).toBeVisible()
  await app.shot('uploads-on-their-way')
  release()
  await expect(page.getByText('/demo/files/')).toBeVisible()

  const undo = app.demo.fail('uploaders')
  await choose(page, '.card.pictures', [image('c.svg', 'teal')])
  await app.toast('文件上传失败，请重新上传')
  await app.shot('uploads-failed')
  undo()
  await page.getByText('点击重试').click()
  // The first two pictures took the numbers 1 and 2. The failed attempt used none, so the repeated
  // one gets 3.
  await expect(page.getByText('/demo/files/3')).toBeVisible()

  await page.locator('.pictures').getByLabel('删除').first().click()
  await page.getByText('确定', { exact: true }).click()
  // After the retry there were 4 tiles, and removing the first, no_data.png, leaves 3.
  await expect(tiles).toHaveCount(3)
  await expect(page.getByText('no_data.png')).toHaveCount(0)

  await choose(page, '.card.face', [image('face.svg', 'orchid')])
  // This block has room for one picture, so its button disappears once that is in.
  await expect(page.locator('.card.face').getByRole('button')).toHaveCount(0)
})

test('a video shows a frame of itself, and one above the limit stays on the phone', async ({ app, page }) => {
  const add = page.getByText('上传视频', { exact: true })
  const video = (size: number) => ({ name: 'a.mp4', mimeType: 'video/mp4', buffer: Buffer.alloc(size) })
  // The limit itself is allowed: 1024 * 1024 bytes go through below, and one byte more is refused
  // here.
  await choose(page, '.card.video', [video(1024 * 1024 + 1)])
  await app.toast('视频不能大于1M!')
  await choose(page, '.card.video', [video(1024 * 1024)])
  await expect(page.getByLabel('播放')).toBeVisible()
  expect(app.demo.calls.find(call => call.path.startsWith('files/'))?.input['x-oss-process']).toContain('video/snapshot,t_0')
  expect(app.demo.calls.find(call => call.path === 'uploaders')?.input.user).toBe('shop')
  await page.getByLabel('播放').scrollIntoViewIfNeeded()
  await app.shot('video')
  // Moments of the frames asked for so far, taken from the `t_` part of the request. Calls without
  // that parameter add nothing, thanks to the empty array.
  const frames = () => app.demo.calls.flatMap(call => call.input['x-oss-process'] ?? []).map(frame => /t_(\d+)/.exec(String(frame))![1])
  // The file is nothing but zero bytes and can't play, so `currentTime` is replaced by a variable
  // that the loop sets. Its setter ignores what the page writes. Only the pause may ask for a new
  // frame: the list ends as 0 and 3200, that is 3.2 seconds in milliseconds, with nothing for 1
  // and 2.
  await page.locator('video').evaluate((player: HTMLVideoElement) => {
    let time = 0
    Object.defineProperty(player, 'currentTime', { get: () => time, set: () => {} })
    for (time of [1, 2, 3.2])
      player.dispatchEvent(new Event('timeupdate'))
    player.dispatchEvent(new Event('pause'))
  })
  await expect.poll(frames).toEqual(['0', '3200'])
  await page.getByText('删除', { exact: true }).click()
  await expect(add).toBeVisible()
})

test('a photographed card fills the form', async ({ page }) => {
  const cameras = page.getByLabel('拍照识别')
  await cameras.nth(0).click()
  await cameras.nth(1).click()
  await expect(page.getByText('林晓云 530102199001011234')).toBeVisible()
  await expect(page.getByText('6222000000000000000')).toBeVisible()
})

/** A finger that rests, moves and lets go. */
async function drag(page: Page, from: { x: number, y: number }, to: { x: number, y: number }, rest = 500) {
  // Touches are sent through the DevTools protocol, which Playwright offers only for Chromium.
  const device = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', point?: { x: number, y: number }) => device.send('Input.dispatchTouchEvent', { type, touchPoints: point ? [point] : [] })
  await touch('touchStart', from)
  // The default rest of 500 ms makes a long press; a rest of 0 makes a swipe.
  await page.waitForTimeout(rest)
  // Five equal steps in a straight line, so a way of 200 pixels is covered 40 at a time.
  for (let step = 1; step <= 5; step++)
    await touch('touchMove', { x: from.x + (to.x - from.x) * step / 5, y: from.y + (to.y - from.y) * step / 5 })
  // The finger stays down until the caller runs this function.
  return () => touch('touchEnd')
}

test('a long press lifts a row; a quick swipe scrolls the page', async ({ app, page }) => {
  const row = page.locator('.rows .cell').filter({ hasText: '红色_箱' })
  await row.scrollIntoViewIfNeeded()
  const middle = async () => {
    const box = (await row.boundingBox())!
    return { x: box.x + 100, y: box.y + box.height / 2, height: box.height }
  }
  const scrolled = () => page.evaluate(() => scrollY)
  const start = await middle()
  const before = await scrolled()
  // A little more than two row heights, so the row passes two others and lands in third place.
  const drop = await drag(page, start, { x: start.x, y: start.y + 2.2 * start.height })
  await app.shot('dragging')
  await drop()
  await expect(page.getByText('规格排序（红色_件 蓝色_箱 红色_箱 蓝色_件）')).toBeVisible()
  expect(await scrolled()).toBe(before)

  // The list gets time to settle, and the row is measured again because it now lies elsewhere.
  await page.waitForTimeout(400)
  const again = await middle()
  // The finger moves down without resting first, so the page follows it: `scrollY` falls below
  // `before`, and the order of the rows stays as it was.
  await (await drag(page, again, { x: again.x, y: again.y + 200 }, 0))()
  await expect.poll(scrolled).toBeLessThan(before)
  await expect(page.getByText('规格排序（红色_件 蓝色_箱 红色_箱 蓝色_件）')).toBeVisible()
})

test('the first picture of a gallery can be another one', async ({ app, page }) => {
  await choose(page, '.card.gallery', [image('a.svg', 'tomato'), image('b.svg', 'gold'), image('c.svg', 'teal')])
  const gallery = page.getByText('商品展示图')
  await expect(gallery).toContainText(/（\d,\d,\d）/) // numbered as they arrive, shown as they were picked
  // The numbers depend on which upload arrives first, so they are read from the page. If it shows
  // 2,1,3, moving the third picture to the front must give 3,2,1.
  const [a, b, c] = (await gallery.textContent())!.match(/\d/g)!
  const [first, third] = await Promise.all([0, 2].map(async index => (await page.locator('.gallery .cell').nth(index).boundingBox())!))
  await (await drag(page, { x: third.x + 40, y: third.y + 50 }, { x: first.x + 40, y: first.y + 50 }))()
  await expect(gallery).toContainText(`（${c},${a},${b}）`)
  await app.shot('gallery')
})

test('a description is loaded without its scripts, formatted and illustrated @both', async ({ app, page }) => {
  await app.open('gallery/editor')
  await page.reload()
  const area = page.locator('.ql-editor')
  const html = page.locator('.html')
  await page.getByText('载入商品描述').click()
  await expect(area.locator('strong')).toHaveText('昭通')
  // Code inside the description would set this global if it ran while being loaded.
  expect(await page.evaluate(() => 'hacked' in window)).toBe(false)

  // Everything is selected first, so the alignment applies to the whole text.
  await area.press('ControlOrMeta+A')
  await page.getByLabel('右对齐').click()
  await expect(html).toContainText('text-align: right')
  await expect(html).not.toContainText('onerror')

  const chooser = page.waitForEvent('filechooser')
  await page.getByLabel('图片').click()
  await (await chooser).setFiles([image('a.svg', 'tomato')])
  await expect(html).toContainText('src="/demo/files/1"')
  await app.shot('editor')

  app.demo.fail('uploaders')
  const again = page.waitForEvent('filechooser')
  await page.getByLabel('图片').click()
  await (await again).setFiles([image('b.svg', 'gold')])
  await app.toast('图片上传失败，请联系管理员！')
})
