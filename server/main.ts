import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { pathToFileURL } from 'node:url'
import { openControl } from './faults'
import { loadFeatures } from './features'
import { Game } from './game'
import { openPages, type PageOptions } from './pages'
import { openSocket } from './socket'
import { answerWeb } from './web'

export interface ServerOptions extends PageOptions {
  /** 0 takes any free port. */
  port?: number
  /** Opens the addresses through which a test orders faults. */
  test?: boolean
  log?: (text: string) => void
}

export interface RunningServer {
  url: string
  game: Game
  close(): Promise<void>
}

/** The page, the web backend and the players' socket, on one port that only this machine reaches. */
export async function startServer(options: ServerOptions = {}): Promise<RunningServer> {
  const http = createServer()
  const port = await listen(http, options.port ?? 0)
  const game = new Game(options.log ?? console.log, port)
  game.open(await loadFeatures())
  if (options.test) openControl(game)
  const sockets = openSocket(game, http)
  const pages = await openPages(http, options)
  http.on('request', async (request, response) => {
    if (!(await answerWeb(game, request, response))) pages.answer(request, response)
  })
  return {
    url: `http://127.0.0.1:${port}`,
    game,
    async close() {
      for (const socket of sockets.clients) socket.terminate()
      game.close()
      await pages.close()
      http.closeAllConnections()
      await new Promise(done => http.close(done))
    },
  }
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
  const built = process.argv.includes('--built')
  const test = process.argv.includes('--test')
  const start = (port: number) => startServer({ port, built, test, watch: !built && !test })
  const wanted = process.env.PORT || undefined
  const server = await start(Number(wanted ?? 8066)).catch(error => {
    if (wanted || error.code !== 'EADDRINUSE') throw error
    return start(0)
  })
  console.log(`\nThe game is ready: ${server.url}/\n`)
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => server.close().finally(() => process.exit()))
  }
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) await main()
