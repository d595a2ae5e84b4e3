/*
 * Keeps a row of tiles in step with a form's list while files upload. A change in `stored`
 * rebuilds the tiles through a watcher; a finished upload, the removal of a stored tile or a
 * reorder hands the stored pictures back through `changed`. `running` holds the abort function of
 * each pending upload, and an upload missing from it has lost its say.
 */
import type { Picture, UploadResult } from '@/models/picture'
import { onScopeDispose, ref, watch } from 'vue'
import { addressOf } from '@/models/picture'
import { words } from '@/utils/answer'
import { toast } from '@/utils/feedback'
import { upload } from '@/utils/upload'

export interface Tile {
  key: number
  /** stored; otherwise on its way, or failed */
  picture?: string | Picture
  /** the phone's own copy */
  path: string
  percent: number
  failed?: boolean
}

type List = (string | Picture)[]

interface Options {
  /** what the form keeps of an answer */
  recordOf?: (result: UploadResult) => string | Picture
  /** sent along with each file */
  form?: Record<string, string>
  query?: Record<string, string>
}

/**
 * Shared by all uses in the app, so a key is never given twice.
 */
let keys = 0

/**
 * Files on their way to a form's list. They keep the place in which they were picked, whatever
 * the order of the answers; the form learns of stored ones only.
 */
export function useUploads(stored: () => List, changed: (list: List) => void, { recordOf = result => result, ...sending }: Options = {}) {
  const tiles = ref<Tile[]>([])
  const running = new Map<number, () => void>()
  onScopeDispose(() => {
    // Emptied before aborting, so an upload that rejects because of it shows no toast.
    const aborts = [...running.values()]
    running.clear()
    aborts.forEach(abort => abort())
  })

  const done = () => tiles.value.flatMap(tile => tile.picture ?? [])
  const same = (one: List, other: List) => one.length === other.length && one.every((picture, index) => addressOf(picture) === addressOf(other[index]))

  watch(stored, (list) => {
    // Ends the echo of the form's own update. With 'a', 'b' and 'c' picked and 'c' stored first, a
    // rebuild here would move the pending 'a' and 'b' behind it.
    if (same(list, done()))
      return
    const known = tiles.value.filter(tile => tile.picture)
    const tileOf = (picture: string | Picture) => known.find(tile => addressOf(tile.picture!) === addressOf(picture)) ?? { key: ++keys, path: '', percent: 100 }
    // Known pictures keep their key and local path; unfinished tiles go to the end.
    tiles.value = [...list.map(picture => ({ ...tileOf(picture), picture })), ...tiles.value.filter(tile => !tile.picture)]
  }, { immediate: true, deep: true })

  async function send(key: number) {
    // Looked up in the ref, so that later changes to the tile are reactive.
    const tile = tiles.value.find(one => one.key === key)!
    Object.assign(tile, { percent: 0, failed: false })
    const { done: answer, abort } = upload(tile.path, { ...sending, progress: percent => tile.percent = percent })
    running.set(key, abort)
    try {
      const result = await answer
      // False after a removal or the end of the scope: the late result is dropped.
      if (running.has(key)) {
        tile.picture = recordOf(result)
        changed(done())
      }
    }
    catch (error) {
      if (running.has(key)) {
        tile.failed = true
        toast(words(error))
      }
    }
    finally {
      running.delete(key)
    }
  }

  function add(paths: string[]) {
    const fresh = paths.map(path => ({ key: ++keys, path, percent: 0 }))
    tiles.value.push(...fresh)
    for (const { key } of fresh)
      void send(key)
  }

  function remove({ key, picture }: Tile) {
    const abort = running.get(key)
    // Deleted first, so that `send` stays silent when the abort rejects.
    running.delete(key)
    abort?.()
    tiles.value = tiles.value.filter(tile => tile.key !== key)
    if (picture)
      changed(done())
  }

  function reorder(list: Tile[]) {
    tiles.value = list
    changed(done())
  }

  return { tiles, add, retry: ({ key }: Tile) => send(key), remove, reorder }
}
