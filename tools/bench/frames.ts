import type { Container, WebGLRenderer } from 'pixi.js'
import { nextFrame, pass } from '../../src/dev/frames'
import { clock, frame } from '../../src/engine/clock'
import { stage } from '../../src/engine/stage'
import { countChanges, DirectCopy } from './direct'

/** Milliseconds of the game in which cells, figures and lights come after their screen. */
const ARRIVAL = 4000
const ROUNDS = 60
const FRAMES_A_ROUND = 40
/** Untimed frames, in which a way catches up with all that happened since it last drew. */
const RUN_UP = 5
export const FRAME_MS = 16
/** Pixels a frame of brisk scrolling. */
export const FLICK = 60

const rendererOf = () => (stage as unknown as { renderer: WebGLRenderer }).renderer

/** So small that the pixels cost next to nothing: only the work of the main thread counts here. */
export async function shrinkCanvas(): Promise<void> {
  while (!rendererOf()) await new Promise(requestAnimationFrame)
  rendererOf().resize(32, 32)
}

/** Only a read waits for the drawing. Its backlog would else hold up whichever frame comes when the queue is full. */
function finishDrawing(): void {
  const { gl } = rendererOf()
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4))
}

/** Lets a screen fill and draws it once, so that no part of its opening falls into the frames timed next. */
export async function settle(): Promise<void> {
  await pass(ARRIVAL)
  stage.render()
}

/** Milliseconds from a change to the end of its frame. */
export function timeFrame(change: () => void): number {
  finishDrawing()
  const start = performance.now()
  change()
  clock.step(FRAME_MS)
  return performance.now() - start
}

/** The time that this share of all is within: 0.5 gives the median. */
export const within = (times: number[], share: number): number =>
  times.toSorted((a, b) => a - b)[Math.floor((times.length - 1) * share)]!

/** The mean of the fastest quarter: it leaves out what else the machine does, and is finer than the browser's clock. */
export function typical(times: number[]): number {
  const fastest = times.toSorted((a, b) => a - b).slice(0, times.length >> 2)
  return fastest.reduce((sum, ms) => sum + ms, 0) / fastest.length
}

/** Or the direct way would pay for the making of its copy. What lives on takes two collections to leave the young. */
function collectYoung(): void {
  const { gc } = globalThis as unknown as { gc(options: { type: string }): void }
  for (let i = 0; i < 2; i++) gc({ type: 'minor' })
}

function timeRound(draw: () => void): number {
  const usual = frame.draw
  frame.draw = draw
  for (let i = 0; i < RUN_UP; i++) clock.step(FRAME_MS)
  collectYoung()
  finishDrawing()
  const start = performance.now()
  for (let i = 0; i < FRAMES_A_ROUND; i++) clock.step(FRAME_MS)
  const ms = performance.now() - start
  frame.draw = usual
  return ms / FRAMES_A_ROUND
}

/** Milliseconds a frame of all that is on the stage, drawn by turns by the layer and by PixiJS with the same pictures. */
export async function measureFrames(): Promise<Record<'ours' | 'direct', number>> {
  const { view2d } = stage as unknown as { view2d: Container }
  const ours: number[] = []
  const direct: number[] = []
  for (let round = 0; round < ROUNDS; round++) {
    await nextFrame()
    const before = countChanges(view2d)
    ours.push(timeRound(() => stage.render()))
    const copy = new DirectCopy(view2d, before)
    direct.push(
      timeRound(() => {
        copy.follow()
        rendererOf().render(copy.root)
      }),
    )
    copy.root.destroy({ children: true })
  }
  return { ours: typical(ours), direct: typical(direct) }
}
