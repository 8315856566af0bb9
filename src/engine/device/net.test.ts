import { afterEach, expect, test, vi } from 'vitest'
import { clock } from '../clock'
import { type RequestResult, request, Socket } from './net'

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
  clock.resume()
})

test('a request times out in real time, also while the clock is paused', async () => {
  vi.useFakeTimers()
  vi.stubGlobal('fetch', (_url: string, { signal }: RequestInit) => {
    return new Promise((_, reject) => signal!.addEventListener('abort', () => reject(signal!.reason)))
  })
  const done = vi.fn()
  clock.pause()
  request('/never', { timeout: 1000, done })
  await vi.advanceTimersByTimeAsync(999)
  expect(done).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(10_000)
  expect(done.mock.calls).toEqual([['timeout', '', 0]])
})

test.each<[number, RequestResult]>([
  [204, 'ok'],
  [404, 'error'],
  [500, 'error'],
])('status %i counts as %s', async (status, result) => {
  vi.stubGlobal('fetch', async () => new Response(status === 204 ? null : 'why', { status }))
  const answer = await new Promise(done => request('/', { timeout: 1000, done: (...values) => done(values) }))
  expect(answer).toEqual([result, status === 204 ? '' : 'why', status])
})

test('a socket tells a refused address later, and nothing after its own close', async () => {
  const lines: { onclose(): void; onopen(): void; close(): void }[] = []
  class FakeLine {
    constructor(url: string) {
      if (!url.startsWith('ws')) throw new SyntaxError('refused')
      lines.push(this as never)
    }
    close(): void {}
  }
  vi.stubGlobal('WebSocket', FakeLine)
  const socket = new Socket()
  const heard: string[] = []
  for (const type of ['open', 'error', 'close'] as const) socket.on(type, heard, () => heard.push(type))
  socket.connect('odd://host')
  expect(heard).toEqual([])
  await vi.waitFor(() => expect(heard).toEqual(['error']))

  socket.connect('ws://host:1')
  lines[0]!.onopen()
  socket.connect('ws://host:2')
  lines[0]!.onclose()
  socket.close()
  lines[1]!.onopen()
  expect(heard).toEqual(['error', 'open'])
})
