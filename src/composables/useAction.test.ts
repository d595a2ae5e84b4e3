/*
 * Covers the guard around a sending button: repeated taps, refusals, failed calls, checks, a
 * denied question and a page that goes away. The cases build an action around a fake sender, then
 * look at the calls made or at the toasts recorded by the shared shell. Delays are short real
 * timers, so the expectations rest on their order.
 */
import { describe, expect, it, vi } from 'vitest'
import { effectScope } from 'vue'
import { shell } from '../../test/shell'
import { useAction } from './useAction'

const slow = <T>(answer: T, time = 20) => new Promise<T>(resolve => setTimeout(resolve, time, answer))

describe('useAction', () => {
  it('sends once for five taps, and not again until what follows has ended', async () => {
    const send = vi.fn(() => slow({ code: 0 }))
    const leave = vi.fn(() => slow(undefined))
    const { run, busy } = useAction(send, { busy: '请不要连续点击', done: '成功', then: leave, delay: 20 })
    const first = run()
    const rest = await Promise.all([run(), run(), run(), run()])
    // The answer comes at about 20 ms and the delay ends near 40, so this tap at 30 falls after
    // the success toast but before `leave` starts.
    await slow(0, 30)
    await run()
    expect(await first).toBe(true)
    expect([send.mock.calls.length, leave.mock.calls.length, rest.includes(true), busy.value]).toEqual([1, 1, false, false])
    expect(shell.toasts).toEqual([...Array.from({ length: 4 }).fill('请不要连续点击'), '成功', '请不要连续点击'])
  })

  it.each([
    ['a refusal', async () => ({ code: 7, msg: '库存不足' }), '库存不足'],
    ['a broken call', async () => { throw new Error('x') }, '操作失败，请稍后重试'],
  ])('shows %s, stays, and works again', async (_, answer, message) => {
    const leave = vi.fn()
    vi.spyOn(console, 'error').mockImplementation(() => {})
    const { run, busy } = useAction<[], unknown>(answer, { then: leave })
    expect(await run()).toBe(false)
    expect([shell.toasts, busy.value, leave.mock.calls.length]).toEqual([[message], false, 0])
    await run()
    expect(shell.toasts).toHaveLength(2)
  })

  it('sends nothing while a rule is broken or the question is denied', async () => {
    const send = vi.fn(async () => ({}))
    // The pair with false is passed over and the first with true gives the message, so neither 'a'
    // nor 'c' is shown.
    await useAction(send, { check: () => [[false, 'a'], [true, '请输入物流单号'], [true, 'c']] }).run()
    shell.answers.showModal = { confirm: false }
    await useAction(send, { confirm: '确定发货吗?' }).run()
    expect([send.mock.calls.length, shell.toasts]).toEqual([0, ['请输入物流单号']])
  })

  it('moves no page after its own has gone', async () => {
    const leave = vi.fn()
    const scope = effectScope()
    const { run } = scope.run(() => useAction(async () => ({}), { then: leave, delay: 10 }))!
    const running = run()
    // Stopped while the request is pending; `gone` is read only after the delay.
    scope.stop()
    await running
    expect(leave).not.toHaveBeenCalled()
  })
})
