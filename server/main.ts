import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { parseArgs } from 'node:util'
import { A_MONDAY } from './calendar'
import { claim, ownerOf } from './claim'
import { setTime } from './clock'
import { openControl } from './faults'
import { loadFeatures } from './features'
import { type Feature, Game } from './game'
import { openPages, type PageOptions } from './pages'
import { goToDay, serverDay } from './rules/schedule/days'
import { openSocket } from './socket'
import { answerWeb, comesFromHere } from './web'
import { WorldFile } from './world-file'

const USUAL_PORT = 8066
/** A terminal obeys them, and clients have a say in what is logged. */
const CONTROL = /(?!\n)\p{Cc}/gu
const WORLD_FILE = fileURLToPath(new URL('../.world/world.bin', import.meta.url))

export interface ServerOptions extends PageOptions {
  /** 0 takes any free port. */
  port?: number
  /** Opens the addresses through which a test orders faults. */
  test?: boolean
  /** Keeps the world there. Without it the world begins from nothing, on a Monday at ten. */
  file?: string
  /** Moves the world forward to this day of the server; 1 is its first. */
  day?: number
  log?: (text: string) => void
}

export interface RunningServer {
  url: string
  game: Game
  close(): Promise<void>
}

/** The page, the web backend and the players' socket, on one port that only this machine reaches. */
export async function startServer(options: ServerOptions = {}): Promise<RunningServer> {
  const { file, log: print = console.log } = options
  const log = (text: string) => print(text.replace(CONTROL, '\ufffd'))
  const owner = file && (await ownerOf(file))
  if (owner) throw new Error(`The game is running already: http://127.0.0.1:${owner}/`)
  const http = createServer()
  const features = await loadFeatures()
  const port = await listen(http, options.port ?? 0)
  // Nothing is awaited from here on: a request that came before its listener would never be answered.
  if (file) claim(file, port)
  const world = file ? new WorldFile(file, features, log, port) : passingWorld(features, log, port)
  const { game } = world
  if (options.day) goToDay(game, options.day)
  if (options.test) openControl(game)
  const sockets = openSocket(game, http)
  const pages = openPages(http, options)
  if (options.watch) pages.prepare?.()
  http.on('request', async (request, response) => {
    if (!comesFromHere(request)) response.writeHead(403).end('To play, type this address into the browser yourself.')
    else if (!(await answerWeb(game, request, response))) pages.answer(request, response)
  })
  return {
    url: `http://127.0.0.1:${port}`,
    game,
    async close() {
      for (const socket of sockets.clients) socket.terminate()
      world.close()
      await pages.close()
      http.closeAllConnections()
      await new Promise(done => http.close(done))
    },
  }
}

function passingWorld(features: Feature[], log: Game['log'], port: number) {
  setTime(A_MONDAY)
  const game = new Game(log, port)
  game.open(features)
  return { game, close: () => game.close() }
}

function listen(http: Server, port: number): Promise<number> {
  return new Promise((done, failed) => {
    http.once('error', failed)
    http.listen(port, '127.0.0.1', () => {
      http.off('error', failed)
      done((http.address() as AddressInfo).port)
    })
  })
}

async function main(): Promise<void> {
  const flag = { type: 'boolean' } as const
  const { built, test, ...values } = parseArgs({ options: { built: flag, test: flag, day: { type: 'string' } } }).values
  if (values.day !== undefined && !/^[1-9]\d{0,3}$/.test(values.day))
    throw new Error('--day takes a day from 1 to 9999.')
  const day = Number(values.day ?? 0)
  const file = test ? undefined : process.env.WORLD || WORLD_FILE
  const start = (port: number) => startServer({ port, built, test, file, day, watch: !built && !test })
  const wanted = process.env.PORT || undefined
  const server = await start(Number(wanted ?? USUAL_PORT)).catch(error => {
    if (error.code === 'ERR_SOCKET_BAD_PORT') throw new Error('PORT takes a number from 0 to 65535.')
    if (wanted || error.code !== 'EADDRINUSE') throw error
    return start(0)
  })
  const today = serverDay(server.game)
  if (day && day < today) console.log(`The world doesn't go back to day ${day}. Delete ${file} to begin anew.`)
  console.log(`\nThe game is ready, on day ${today} of its world: ${server.url}/\n`)
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
    process.once(signal, () => server.close().finally(() => process.exit()))
  }
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  await main().catch(error => {
    // A plain error is a message for whoever typed the command; any other needs its stack.
    console.error(error.name === 'Error' ? error.message : error)
    process.exit(1)
  })
}
