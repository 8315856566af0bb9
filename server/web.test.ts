/*
 * Runs one server for all tests and asks it over real connections, to see which host, origin and
 * sec-fetch-site headers it accepts and that an upload has a limit. Each set of headers is tried
 * on a backend path and on a WebSocket upgrade, and a refused one also on the editor path of the
 * development tools. A refusal is status 403, except for the upgrade, whose line is cut without a
 * status.
 */
import { once } from 'node:events'
import { get, type OutgoingHttpHeaders } from 'node:http'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type RunningServer, startServer } from './main'

const log: string[] = []
let server: RunningServer
beforeAll(async () => {
  server = await startServer({ log: text => log.push(text) })
})
afterAll(() => server.close())

/** The status of the answer; none when the line is cut. */
async function ask(path: string, headers: OutgoingHttpHeaders): Promise<number | undefined> {
  const request = get(server.url + path, { headers })
  // A plain answer arrives as 'response', an accepted upgrade as 'upgrade' with status 101. A cut
  // line raises 'error', on which `once` rejects, and that becomes undefined.
  const answer = await Promise.race(
    ['response', 'upgrade'].map(type => once(request, type).then(([response]) => response.resume().statusCode)),
  ).catch(() => undefined)
  request.destroy()
  return answer
}

const upgrade = { connection: 'upgrade', upgrade: 'websocket', 'sec-websocket-version': '13' }
const socket = { ...upgrade, 'sec-websocket-key': 'AAAAAAAAAAAAAAAAAAAAAA==' }

test.each<[string, boolean, OutgoingHttpHeaders]>([
  ['a program', true, {}],
  ['the page itself', true, { 'sec-fetch-site': 'same-origin' }],
  ['a typed address', true, { host: 'localhost:8066', 'sec-fetch-site': 'none' }],
  ['a page at another port', true, { origin: 'http://localhost:5173', 'sec-fetch-site': 'cross-site' }],
  ['a page at the other loopback', true, { host: '[::1]:8066', origin: 'http://[::1]:8066' }],
  ['a foreign page', false, { origin: 'https://foreign.example' }],
  ['a link or picture of a foreign page', false, { 'sec-fetch-site': 'cross-site' }],
  ['a page without an origin of its own', false, { origin: 'null' }],
  ['a foreign name for this machine', false, { host: 'foreign.example:8066' }],
  ['a foreign name that looks like an address', false, { host: '127.0.0.1.foreign.example' }],
])('%s is answered: %s', async (_, isAnswered, headers) => {
  const backend = '/managertool/api/game_error.php?msg=%1b%5d0;title%07'
  log.length = 0
  expect(await ask(backend, headers)).toBe(isAnswered ? 200 : 403)
  // The codes %1b and %07 stand for control characters, which the log must show as replacement
  // characters; %5d is an ordinary bracket and stays.
  expect(log).toEqual(isAnswered ? ['A client reports: \ufffd]0;title\ufffd'] : [])
  expect(await ask('/', { ...socket, ...headers })).toBe(isAnswered ? 101 : undefined)
  if (!isAnswered) expect(await ask('/__open-in-editor?file=package.json', headers)).toBe(403)
})

test('a log that is too long is refused', async () => {
  const upload = (length: number) => {
    const body = new FormData()
    body.set('log', 'x'.repeat(length))
    return fetch(`${server.url}/report_tovagame.php`, { method: 'POST', body })
  }
  expect((await upload(1000)).status).toBe(200)
  // The limit lies between the two lengths, and exceeding it ends in 500, as when a handler
  // throws.
  expect((await upload(5_000_000)).status).toBe(500)
})
