import { Container, Matrix, NineSliceSprite, Sprite, type Texture, type WebGLRenderer } from 'pixi.js'
import { clock } from '../../src/engine/clock'
import { PanelView } from '../../src/engine/pixi/panel-view'
import { type Quad, QuadsView } from '../../src/engine/pixi/quads-view'
import { stage } from '../../src/engine/stage'
import { UICreater } from '../../src/ui/UICreater'

const rounds = 20
const framesARound = 50
const frameMs = 16

/** Where a moving picture was in each frame. */
interface Track {
  sprite: Sprite
  frames: { texture: Texture; matrix: Matrix }[]
}

const isShown = (node: Container) => node.visible && node.renderable

function* leavesBelow(node: Container): Generator<Container> {
  if (!isShown(node)) return
  if (node instanceof Sprite || node instanceof PanelView || node instanceof QuadsView) yield node
  for (const child of node.children) yield* leavesBelow(child as Container)
}

/** The corners of a quad tell how its picture lies. */
function matrixOf({ positions, texture }: Quad, world: Matrix): Matrix {
  const [x0, y0, x1, y1, , , x3, y3] = positions as unknown as number[]
  const { width, height } = texture
  const own = new Matrix((x1! - x0!) / width, (y1! - y0!) / width, (x3! - x0!) / height, (y3! - y0!) / height, x0!, y0!)
  return own.prepend(world)
}

/** The same pictures as plain objects of PixiJS in one container, and the ways of those that move. */
function copyOf(root: Container): { copy: Container; tracks: Map<Quad, Track> } {
  const copy = new Container()
  const tracks = new Map<Quad, Track>()
  for (const leaf of leavesBelow(root)) {
    const world = leaf.getGlobalTransform(new Matrix(), false)
    if (leaf instanceof QuadsView) {
      for (const quad of leaf.quads) {
        const sprite = new Sprite(quad.texture)
        tracks.set(quad, { sprite, frames: [] })
        copy.addChild(sprite)
      }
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
    picture.setFromMatrix(world)
    picture.alpha = leaf.getGlobalAlpha(false)
    copy.addChild(picture)
  }
  return { copy, tracks }
}

/** Lets the screen live for a while and notes where its moving pictures are. */
function follow(root: Container, tracks: Map<Quad, Track>): void {
  for (let frame = 0; frame < framesARound; frame++) {
    clock.step(frameMs)
    for (const leaf of leavesBelow(root)) {
      if (!(leaf instanceof QuadsView)) continue
      const world = leaf.getGlobalTransform(new Matrix(), false)
      for (const quad of leaf.quads) {
        tracks.get(quad)?.frames.push({ texture: quad.texture, matrix: matrixOf(quad, world) })
      }
    }
  }
}

/**
 * Milliseconds a frame of the living main screen, with all that its timers and figures reckon, and of PixiJS moving and
 * drawing the same pictures.
 */
export async function measureHub(): Promise<{ ours: number; direct: number }> {
  while (!UICreater.IsViewOpen('main_navigate')) await new Promise(done => setTimeout(done, 100))
  // Late pictures and the first effects.
  await new Promise(done => setTimeout(done, 4000))
  UICreater.CloseOtherView()
  clock.step(frameMs)
  const hub = (UICreater.GetOpenedView('main_navigate') as unknown as { view2d: Container }).view2d
  const { renderer } = stage as unknown as { renderer: WebGLRenderer }
  // So small that the pixels cost next to nothing: only the work of the main thread counts here.
  renderer.resize(32, 32)
  const { copy, tracks } = copyOf(hub)
  follow(hub, tracks)
  const moving = [...tracks.values()].filter(({ frames }) => frames.length === framesARound)

  console.log('MOVING', moving.length, tracks.size, copy.children.length)
  const best = { ours: Number.POSITIVE_INFINITY, direct: Number.POSITIVE_INFINITY }
  const time = (name: keyof typeof best, draw: (frame: number) => void) => {
    const start = performance.now()
    for (let frame = 0; frame < framesARound; frame++) draw(frame)
    best[name] = Math.min(best[name], (performance.now() - start) / framesARound)
    renderer.gl.finish()
  }
  for (let round = 0; round < rounds; round++) {
    time('ours', () => clock.step(frameMs))
    time('direct', frame => {
      for (const { sprite, frames } of moving) {
        const { texture, matrix } = frames[frame]!
        sprite.texture = texture
        sprite.setFromMatrix(matrix)
      }
      renderer.render(copy)
    })
  }
  return best
}
