import type { IncomingMessage, ServerResponse } from 'node:http'
import { pause } from './clock'
import type { Game } from './game'

const backend = /^(managertool|gametool|gameapi|static)\//
const HERE = /^(https?:\/\/)?(localhost|127\.\d+\.\d+\.\d+|\[::1\])(:\d+)?$/i

/** Every page that this machine's browser shows can send requests here. Only those of the machine itself may. */
export function comesFromHere({ headers }: IncomingMessage): boolean {
  const { host = '', origin, 'sec-fetch-site': site } = headers
  return HERE.test(host) && (origin === undefined ? site !== 'cross-site' : HERE.test(origin))
}

/** The request's body, unless it is longer than `most` bytes. */
export async function readBody(request: IncomingMessage, most: number): Promise<Buffer | undefined> {
  const chunks: Buffer[] = []
  let size = 0
  for await (const chunk of request) {
    size += chunk.length
    if (size <= most) chunks.push(chunk)
  }
  return size <= most ? Buffer.concat(chunks) : undefined
}

/** Answers a request of the web backend. False: the address belongs to the page's own files. */
export async function answerWeb(game: Game, request: IncomingMessage, response: ServerResponse): Promise<boolean> {
  const [address = '', query = ''] = (request.url ?? '').split(/\?(.*)/s)
  const path = address.slice(1)
  const handler = game.handlerOf(path)
  if (!handler && !backend.test(path)) return false

  // The page may stand at another name or port of this machine.
  response.setHeader('access-control-allow-origin', '*')
  response.setHeader('cache-control', 'no-store')
  const fault = game.faults.take(path)
  if (fault?.kind === 'drop') {
    request.socket.destroy()
    return true
  }
  if (fault?.kind === 'late') await pause(fault.ms)
  if (!handler) game.log(`Web path without an answer: ${path}`)
  if (!handler || fault?.kind === 'fail') {
    response.writeHead(handler ? 500 : 404).end()
    return true
  }
  try {
    const answer = await handler(new URLSearchParams(query), request)
    game.onChange()
    response.setHeader('content-type', typeof answer === 'string' ? 'text/plain; charset=utf-8' : 'image/jpeg')
    response.end(answer)
  } catch (error) {
    game.fault(`Web path ${path}`, error)
    response.writeHead(500).end()
  }
  return true
}
