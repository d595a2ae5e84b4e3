/*
 * Plays picking, removing, retrying and reloading against a fake upload that each case answers by
 * path. The form is a plain ref wired both ways, so what `changed` writes comes back through the
 * watcher as it would in a component.
 */
import type { UploadResult } from '@/models/picture'
import { expect, it, vi } from 'vitest'
import { effectScope, nextTick, ref } from 'vue'
import { addressOf } from '@/models/picture'
import { Refused } from '@/utils/answer'
import { useUploads } from './useUploads'

/**
 * Keyed by path, so a retry replaces the settled entry and `store` then answers the new attempt.
 */
const answers = new Map<string, { resolve: (result: UploadResult) => void, reject: (error: Error) => void }>()
vi.mock('@/utils/upload', () => ({
  upload: (path: string) => ({ done: new Promise((resolve, reject) => answers.set(path, { resolve, reject })), abort: () => {} }),
}))
const settle = () => new Promise(resolve => setTimeout(resolve))
const store = (path: string) => answers.get(path)!.resolve({ file_url: `stored/${path}`, url: `stored/${path}` })

function form(start: string[]) {
  const list = ref(start)
  // Stored tiles are reduced to addresses before they enter the list, which lets the cases compare
  // plain strings.
  const uploads = effectScope().run(() => useUploads(() => list.value, next => list.value = next.map(addressOf), { recordOf: result => result.file_url }))!
  return { list, ...uploads }
}

it('keeps the order in which pictures were picked, whatever the order of the answers', async () => {
  const { list, add } = form(['old'])
  add(['a', 'b', 'c'])
  store('c')
  await settle()
  store('a')
  await settle()
  // 'b' is still on its way: it is absent from the form but holds its place between the two.
  expect(list.value).toEqual(['old', 'stored/a', 'stored/c'])
  store('b')
  await settle()
  expect(list.value).toEqual(['old', 'stored/a', 'stored/b', 'stored/c'])
})

it('forgets a picture removed on its way, and stores a failed one at the second try', async () => {
  const { list, tiles, add, remove, retry } = form([])
  add(['a', 'b'])
  remove(tiles.value[0])
  // This answer comes after the removal and must not bring the picture back.
  store('a')
  answers.get('b')!.reject(new Refused('offline'))
  await settle()
  expect(tiles.value).toMatchObject([{ path: 'b', failed: true }])
  expect(list.value).toEqual([])
  void retry(tiles.value[0])
  store('b')
  await settle()
  expect(list.value).toEqual(['stored/b'])
})

it('follows a record that loads while a picture is on its way', async () => {
  const { list, tiles, add } = form([])
  add(['a'])
  list.value = ['loaded']
  await nextTick()
  // The loaded picture comes first and the pending tile is kept behind it.
  expect(tiles.value).toHaveLength(2)
  store('a')
  await settle()
  expect(list.value).toEqual(['loaded', 'stored/a'])
})
