/*
 * Drives the paged list against an in-memory server whose answers wait until a case releases them.
 * Each fetch lands in `pending` with its page number and a function that resolves or rejects it,
 * so a case chooses the order of the answers. `fire` sets off the page hooks, and the row ids and
 * the list's state are then compared.
 */
import { describe, expect, it } from 'vitest'
import { ApiError } from '@/utils/answer'
import { fire } from '../../test/lifecycle'
import { usePagedList } from './usePagedList'

interface Row { id: number }

/** A server with so many rows, whose answers come when the test says so. */
function listOf(count: number, options: { clear?: boolean } = {}) {
  const server = Array.from({ length: count }, (_, id): Row => ({ id }))
  const pending: { page: number, answer: (error?: Error) => Promise<void> }[] = []
  const list = usePagedList<Row, Row[]>({
    size: 3,
    fetch: (page, size) => new Promise((resolve, reject) => pending.push({
      page,
      async answer(error) {
        if (error)
          reject(error)
        else resolve(server.slice((page - 1) * size, page * size))
        // A turn of the timer queue lets `load` finish its own awaits before the case looks at the
        // list.
        await new Promise(done => setTimeout(done))
      },
    })),
    rows: rows => ({ rows }),
    ...options,
  })
  const ids = () => list.rows.value.map(row => row.id)
  const turn = async (start: () => unknown) => {
    // Not awaited: the started call can't end before the next line answers it.
    void start()
    await pending.at(-1)!.answer()
  }
  return { server, pending, list, ids, turn }
}

describe('usePagedList', () => {
  it('drops an answer that a newer query has overtaken', async () => {
    const { pending, list, ids } = listOf(5)
    void list.reload()
    void list.reload()
    await pending[1].answer()
    expect(list.state.value).toBe('more')
    // The overtaken query fails after the newer one has answered, and must not turn the state to
    // failed.
    await pending[0].answer(new ApiError(0, undefined, 'list'))
    expect([ids(), list.state.value]).toEqual([[0, 1, 2], 'more'])
  })

  it('keeps the rows when page 2 fails, and asks for page 2 again', async () => {
    const { pending, list, ids, turn } = listOf(5)
    await turn(list.reload)
    void fire('reachBottom')
    void fire('reachBottom')
    // One request for the reload and one for page 2; the second event is ignored because the list
    // is loading.
    expect(pending).toHaveLength(2)
    await pending[1].answer(new ApiError(0, undefined, 'list'))
    expect([ids(), list.state.value]).toEqual([[0, 1, 2], 'failed'])
    await turn(list.next)
    expect([pending[2].page, ids(), list.state.value]).toEqual([2, [0, 1, 2, 3, 4], 'end'])
  })

  it('tells a failed list, an empty one and exactly one full page apart', async () => {
    const failed = listOf(0)
    void failed.list.reload()
    await failed.pending[0].answer(new ApiError(0, undefined, 'list'))
    expect(failed.list.state.value).toBe('failed')

    const empty = listOf(0)
    await empty.turn(empty.list.reload)
    expect(empty.list.state.value).toBe('empty')

    const full = listOf(3)
    // Three rows fill a page of three, so the end is unknown until page 2 comes back empty. The
    // further `next` then sends nothing.
    await full.turn(full.list.reload)
    await full.turn(full.list.next)
    expect([full.ids(), full.list.state.value]).toEqual([[0, 1, 2], 'end'])
    await full.list.next()
    expect(full.pending).toHaveLength(2)
  })

  it('skips no row after some were removed in place', async () => {
    const { server, list, ids, turn } = listOf(8)
    await turn(list.reload)
    server.splice(1, 1)
    // Two rows are left, so the next load starts at 2: page 1 is read again, giving 0, 2, 3, and
    // only its third row is appended.
    list.remove(list.rows.value[1])
    await turn(list.next)
    expect(ids()).toEqual([0, 2, 3])
    await turn(list.next)
    await turn(list.next)
    expect(ids()).toEqual([0, 2, 3, 4, 5, 6, 7])
  })

  it('ends the pull-down whatever happens, and keeps the place in the list', async () => {
    const { pending, list, ids, turn } = listOf(8)
    await turn(list.reload)
    await turn(list.next)
    const pulled = fire('pullDownRefresh')
    // Six rows were read, so the refresh asks for one page of six and the list keeps its length.
    await pending.at(-1)!.answer()
    await pulled
    expect(ids()).toEqual([0, 1, 2, 3, 4, 5])
    void fire('pullDownRefresh')
    await pending.at(-1)!.answer(new ApiError(0, undefined, 'list'))
    expect([ids().length, list.state.value]).toEqual([6, 'failed'])
  })
})
