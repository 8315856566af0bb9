import { once } from 'node:events'
import { readFile } from 'node:fs/promises'
import { setImmediate as nextTurn } from 'node:timers/promises'
import { vi } from 'vitest'
import { WebSocket } from 'ws'

const sockets = new Set<TestSocket>()
const fetches = new Set<Promise<unknown>>()
let held: { path: string; released: Promise<void> } | null = null
/** Counts all that is begun, to tell whether an answer has led to another request. */
let begun = 0

export class TestSocket extends WebSocket {
  private readonly closed = new Promise(done => this.once('close', done)).then(() => sockets.delete(this))

  constructor(url: string) {
    super(url)
    sockets.add(this)
    begun++
  }

  override send(data: Uint8Array): void {
    begun++
    super.send(data)
  }

  /** The server answers a ping after all that was sent before it. */
  async answered(): Promise<void> {
    const next = (event: string) => Promise.race([once(this, event).catch(() => {}), this.closed])
    if (this.readyState === WebSocket.CONNECTING) await next('open')
    if (this.readyState === WebSocket.OPEN) this.ping()
    await next('pong')
  }
}

/** Gives the game sockets and web requests in Node, and its own files from public/. */
export function useWire(): void {
  const { fetch } = globalThis
  const fetchWhole = async (url: string, options?: RequestInit) => {
    if (!url.startsWith('http')) return new Response(await readFile(`public/${url}`))
    const response = await fetch(url, options)
    return new Response(await response.arrayBuffer(), response)
  }
  vi.stubGlobal('WebSocket', TestSocket)
  vi.stubGlobal('fetch', async (url: string, options?: RequestInit) => {
    if (held && url.includes(held.path)) await held.released
    const answer = fetchWhole(url, options)
    begun++
    fetches.add(answer)
    return answer.finally(() => fetches.delete(answer))
  })
}

/** Keeps web requests for a path back until the returned function is called. */
export function holdRequests(path: string): () => void {
  let release = () => {}
  held = { path, released: new Promise(done => (release = done)) }
  return () => {
    held = null
    release()
  }
}

/** Waits until all that was asked is answered. Called between frames, it keeps the machine's speed out of a test. */
export async function untilAnswered(): Promise<void> {
  for (let before = -1; before !== begun; ) {
    await nextTurn()
    before = begun
    await Promise.allSettled([...fetches, ...[...sockets].map(socket => socket.answered())])
    await nextTurn()
  }
}
