import { Global } from '../declarations/Global'
import { assign, clock, loader, stage } from '../engine'
import { GameNet } from '../net/GameNet'
import { Protocal } from '../net/Protocal'

const FRAME = 50
/** Frames after which something counts as never coming: half a minute of the game. */
const MOST_FRAMES = 600
/** Real milliseconds that it gets all the same, since the server's clock doesn't hurry. */
const LEAST_WAIT = 5000
const PING = 1053
const PONG = 1054

let fetches = 0
/** Something was sent since the last ping. */
let is_asking = false
/** Pings without an answer, and the connection that they went on. */
const pings = { open: 0, net_id: 0 }

/** Keeps count of what is on its way to the server. */
export function watchRequests(): void {
  const { fetch } = window
  window.fetch = (...args) => {
    fetches++
    return fetch(...args).finally(() => fetches--)
  }
  const net = GameNet.GetInstance()
  const [send, take] = [net.Send.bind(net), net.OnRecvMsg.bind(net)]
  net.Send = (message, net_id) => {
    if (net_id !== pings.net_id) assign(pings, { open: 0, net_id })
    is_asking = message.GetMsgType() !== PING
    if (!is_asking) pings.open++
    send(message, net_id)
  }
  net.OnRecvMsg = message => {
    if (message.GetMsgType() === PONG) pings.open--
    take(message)
  }
}

/** The server answers a ping after all that was sent before it. */
function isAnswered(): boolean {
  const net = GameNet.GetInstance()
  // The game ends its line when it shows that it is offline.
  if (!net.IsGameServerConnect() || Global.IsOffline) return true
  if (is_asking) {
    const ping = Protocal.GetWriter()
    ping.WriteBegin(PING)
    net.Send(ping, net.GetGameNetID())
  }
  return pings.open <= 0 || pings.net_id !== net.GetGameNetID()
}

/** One frame of the game, at once and without drawing. */
export function skipFrame(): void {
  const { render } = stage
  stage.render = () => {}
  clock.step(FRAME)
  stage.render = render
}

/** The next frame, as soon as all files and answers are there: neither waiting nor the machine's speed play a part. */
export async function nextFrame(): Promise<void> {
  await Promise.resolve()
  while (fetches > 0 || !loader.idle || !isAnswered()) {
    // Large pictures would wait for drawn frames, in which they go to the graphics card strip by strip.
    ;(stage as unknown as { uploads: { release(): void } | null }).uploads?.release()
    await new Promise(done => setTimeout(done))
  }
  skipFrame()
}

/** Lets all arrive that the server has sent so far, asked for or not. */
export function catchUp(): Promise<void> {
  is_asking = true
  return nextFrame()
}

/** Lets so many milliseconds of the game pass. */
export async function pass(ms: number): Promise<void> {
  for (let time = 0; time < ms; time += FRAME) await nextFrame()
}

/** Asks once a frame. */
export async function until(holds: () => unknown, complaint: () => string): Promise<void> {
  const end = performance.now() + LEAST_WAIT
  for (let frames = 0; !holds(); frames++) {
    if (frames < MOST_FRAMES) await nextFrame()
    else if (performance.now() < end) await new Promise(requestAnimationFrame)
    else throw new Error(complaint())
  }
}
