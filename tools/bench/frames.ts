import { Container, Matrix, NineSliceSprite, Sprite, type WebGLRenderer } from 'pixi.js'
import { clock, frame } from '../../src/engine/clock'
import type { UiNode } from '../../src/engine/nodes/node'
import { PanelView } from '../../src/engine/pixi/panel-view'
import { type Quad, QuadsView } from '../../src/engine/pixi/quads-view'
import { stage } from '../../src/engine/stage'

const rounds = 200
const framesARound = 20
export const frameMs = 16

/** A figure and the plain pictures that stand for its own. */
interface Actor {
  figure: QuadsView
  sprites: Map<Quad, Sprite>
}

/** Moves the plain pictures, for a screen that moves as a whole. */
type Follow = (copy: Container) => void

const rendererOf = () => (stage as unknown as { renderer: WebGLRenderer }).renderer

const isShown = (node: Container) => node.visible && node.renderable

function* leavesBelow(node: Container): Generator<Container> {
  if (!isShown(node)) return
  if (node instanceof Sprite || node instanceof PanelView || node instanceof QuadsView) yield node
  for (const child of node.children) yield* leavesBelow(child as Container)
}

const world = new Matrix()
const own = new Matrix()

/** Puts each picture where the corners of its quad lie. */
function move({ figure, sprites }: Actor): void {
  figure.refresh()
  figure.getGlobalTransform(world, false)
  for (const [{ positions, texture }, sprite] of sprites) {
    const { width, height } = texture
    const [x, y] = positions as unknown as [number, number]
    own.set(
      (positions[2]! - x) / width,
      (positions[3]! - y) / width,
      (positions[6]! - x) / height,
      (positions[7]! - y) / height,
      x,
      y,
    )
    sprite.texture = texture
    sprite.setFromMatrix(own.prepend(world))
  }
}

/** The same pictures as plain objects of PixiJS in one container. */
function copyOf(root: Container): { copy: Container; actors: Actor[] } {
  const copy = new Container()
  const actors: Actor[] = []
  for (const leaf of leavesBelow(root)) {
    if (leaf instanceof QuadsView) {
      const sprites = new Map(leaf.quads.map(quad => [quad, new Sprite(quad.texture)]))
      if (sprites.size) copy.addChild(...sprites.values())
      actors.push({ figure: leaf, sprites })
      continue
    }
    let picture: Container
    if (leaf instanceof PanelView) {
      const { top, right, bottom, left } = leaf.edges
      const edges = { topHeight: top, rightWidth: right, bottomHeight: bottom, leftWidth: left }
      picture = new NineSliceSprite({
        texture: leaf.texture,
        width: leaf.panelWidth,
        height: leaf.panelHeight,
        ...edges,
      })
    } else picture = new Sprite((leaf as Sprite).texture)
    picture.setFromMatrix(leaf.getGlobalTransform(new Matrix(), false))
    picture.alpha = leaf.getGlobalAlpha(false)
    copy.addChild(picture)
  }
  return { copy, actors }
}

/** So small that the pixels cost next to nothing: only the work of the main thread counts here. */
export async function shrinkCanvas(): Promise<void> {
  while (!rendererOf()) await new Promise(requestAnimationFrame)
  rendererOf().resize(32, 32)
}

/** The two ways to draw a living screen, the only one on show: by the layer, and by PixiJS with the same pictures. */
function waysToDraw(root: UiNode, follow?: Follow): Record<'ours' | 'direct', () => void> {
  const renderer = rendererOf()
  const { copy, actors } = copyOf((root as unknown as { view2d: Container }).view2d)
  return {
    ours: () => stage.render(),
    direct: () => {
      for (const actor of actors) move(actor)
      follow?.(copy)
      renderer.render(copy)
    },
  }
}

/** The mean of the fastest quarter: it leaves out what else the machine does, and is finer than the browser's clock. */
export function typical(times: number[]): number {
  const fastest = times.sort((a, b) => a - b).slice(0, times.length >> 2)
  return fastest.reduce((sum, ms) => sum + ms, 0) / fastest.length
}

/** Milliseconds a frame of a living screen, drawn in both ways by turns. */
export function measureFrames(root: UiNode, follow?: Follow): Record<'ours' | 'direct', number> {
  const { gl } = rendererOf()
  const ways = waysToDraw(root, follow)
  const times: Record<'ours' | 'direct', number[]> = { ours: [], direct: [] }
  const usual = frame.draw
  for (let round = 0; round < 2 * rounds; round++) {
    const name = round % 2 ? 'ours' : 'direct'
    frame.draw = ways[name]
    const start = performance.now()
    for (let i = 0; i < framesARound; i++) clock.step(frameMs)
    times[name].push((performance.now() - start) / framesARound)
    // Only a read waits for the drawing; else its backlog would hold up the other way's round.
    gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4))
  }
  frame.draw = usual
  return { ours: typical(times.ours), direct: typical(times.direct) }
}
