import { Container, Matrix, NineSliceSprite, Sprite, type WebGLRenderer } from 'pixi.js'
import { LogicManager } from '../../src/core/LogicManager'
import { clock, frame } from '../../src/engine/clock'
import type { UiNode } from '../../src/engine/nodes/node'
import { PanelView } from '../../src/engine/pixi/panel-view'
import { type Quad, QuadsView } from '../../src/engine/pixi/quads-view'
import { stage } from '../../src/engine/stage'
import { UICreater } from '../../src/ui/UICreater'

const rounds = 200
const framesARound = 20
const frameMs = 16

/** A figure and the plain pictures that stand for its own. */
interface Actor {
  figure: QuadsView
  sprites: Map<Quad, Sprite>
}

/** Moves the plain pictures, for a screen that moves as a whole. */
type Follow = (copy: Container) => void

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

/** The two ways to draw a living screen, the only one on show: by the layer, and by PixiJS with the same pictures. */
export function waysToDraw(root: UiNode, follow?: Follow): Record<'ours' | 'direct', () => void> {
  const { renderer } = stage as unknown as { renderer: WebGLRenderer }
  // So small that the pixels cost next to nothing: only the work of the main thread counts here.
  renderer.resize(32, 32)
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
function typical(times: number[]): number {
  const fastest = times.sort((a, b) => a - b).slice(0, times.length >> 2)
  return fastest.reduce((sum, ms) => sum + ms, 0) / fastest.length
}

/** Milliseconds a frame of a living screen, drawn in both ways by turns. */
export function measureFrames(root: UiNode, follow?: Follow): Record<'ours' | 'direct', number> {
  const { renderer } = stage as unknown as { renderer: WebGLRenderer }
  const ways = waysToDraw(root, follow)
  const times: Record<'ours' | 'direct', number[]> = { ours: [], direct: [] }
  const usual = frame.draw
  for (let round = 0; round < 2 * rounds; round++) {
    const name = round % 2 ? 'ours' : 'direct'
    frame.draw = ways[name]
    const start = performance.now()
    for (let i = 0; i < framesARound; i++) clock.step(frameMs)
    times[name].push((performance.now() - start) / framesARound)
    renderer.gl.finish()
  }
  frame.draw = usual
  return { ours: typical(times.ours), direct: typical(times.direct) }
}

/** What all controllers take of a frame, without timers and drawing. */
function measureControllers(): number {
  const calls = 1000
  const times = Array.from({ length: 20 }, () => {
    const start = performance.now()
    for (let i = 0; i < calls; i++) LogicManager.GetInstance().Update(frameMs / 1000, clock.now / 1000)
    return (performance.now() - start) / calls
  })
  return typical(times)
}

/** The main screen with all that its timers and figures reckon. */
export async function measureHub(): Promise<Record<'ours' | 'direct' | 'controllers', number>> {
  while (!UICreater.IsViewOpen('main_navigate')) await new Promise(done => setTimeout(done, 100))
  // Late pictures and the first effects.
  await new Promise(done => setTimeout(done, 4000))
  UICreater.CloseOtherView()
  clock.step(frameMs)
  return { ...measureFrames(UICreater.GetOpenedView('main_navigate')!), controllers: measureControllers() }
}
