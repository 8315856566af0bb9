import type { Server } from 'node:http'
import { type WebSocket, WebSocketServer } from 'ws'
import { Protocal } from '../src/net/Protocal'
import type { Game } from './game'
import { Line } from './line'

/** The longest request of the game is far below this. */
const maxPayload = 64 * 1024

/** Takes the players' connections on the server's port. */
export function openSocket(game: Game, http: Server): WebSocketServer {
  const sockets = new WebSocketServer({ noServer: true, maxPayload })
  http.on('upgrade', (request, socket, head) => {
    // The page's development tools have a connection of their own.
    if (request.headers['sec-websocket-protocol']?.startsWith('vite-')) return
    sockets.handleUpgrade(request, socket, head, connection => join(game, connection))
  })
  return sockets
}

function join(game: Game, socket: WebSocket): void {
  const line = new Line(socket)
  const name = () => line.account ?? 'a player without login'
  socket.on('error', error => game.log(`Connection of ${name()} broken: ${error.message}`))
  socket.on('close', () => {
    if (line.role?.line === line) line.role.line = null
  })
  socket.on('message', (data: Buffer, isBinary) => {
    if (!isBinary || data.length < 4) {
      game.log(`Damaged message of ${data.length} bytes from ${name()}`)
      return
    }
    const id = data.readInt32LE()
    const fault = game.faults.take(id)
    if (fault?.kind === 'drop') line.drop()
    else if (fault?.kind === 'late') setTimeout(() => handle(game, line, id, data), fault.ms)
    else if (!fault) handle(game, line, id, data)
  })
}

function handle(game: Game, line: Line, id: number, data: Buffer): void {
  const handler = game.messages.get(id)
  if (!handler) {
    game.log(`Unknown message ${id} of ${data.length} bytes from ${line.account ?? 'a player without login'}`)
    return
  }
  const message = Protocal.GetReader()
  message.SetMsgData(data)
  try {
    handler(line, message)
  } catch (error) {
    game.fault(`Message ${id}`, error)
  }
}
