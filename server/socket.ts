import type { Server } from 'node:http'
import { type WebSocket, WebSocketServer } from 'ws'
import { pause } from './clock'
import type { Game } from './game'
import { Line } from './line'
import { comesFromHere } from './web'

/** The longest request of the game is far below this. */
const maxPayload = 64 * 1024

/** Takes the players' connections on the server's port. */
export function openSocket(game: Game, http: Server): WebSocketServer {
  const sockets = new WebSocketServer({ noServer: true, maxPayload })
  http.on('upgrade', (request, socket, head) => {
    if (!comesFromHere(request)) return void socket.destroy()
    const isTool = request.headers['sec-websocket-protocol']?.startsWith('vite-')
    if (!isTool) sockets.handleUpgrade(request, socket, head, connection => join(game, connection))
    // The page's development tools answer their own. One left waiting would hold back all others of its browser.
    else if (http.listenerCount('upgrade') === 1) socket.destroy()
  })
  return sockets
}

function join(game: Game, socket: WebSocket): void {
  const line = new Line(socket)
  socket.on('error', error => game.log(`Connection of ${line.name} broken: ${error.message}`))
  socket.on('close', () => {
    if (line.role?.line === line) game.leave(line.role)
  })
  socket.on('message', (data: Buffer, isBinary) => {
    if (!isBinary || data.length < 4) {
      game.log(`Damaged message of ${data.length} bytes from ${line.name}`)
      return
    }
    const fault = game.faults.take(data.readInt32LE())
    if (fault?.kind === 'drop') line.drop()
    else if (fault?.kind === 'late') pause(fault.ms).then(() => game.answer(line, data))
    else if (!fault) game.answer(line, data)
  })
}
