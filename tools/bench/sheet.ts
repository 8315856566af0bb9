/*
 * Times the same sheet of cards drawn in two ways, through the engine's nodes and with plain
 * PixiJS objects. Both take their pictures from one atlas, which has to be held before either
 * sheet is built, because they look the pictures up by name. Each sheet gets a renderer of its own
 * and a function that moves some icons. The measure then lets the two take turns, and keeps the
 * lowest average time of a frame for each.
 */
import { Container, ImageSource, NineSliceSprite, Sprite, Text, type Texture, WebGLRenderer } from 'pixi.js'
import { assign } from '../../src/engine'
import { clock } from '../../src/engine/clock'
import { UiNode } from '../../src/engine/nodes/node'
import { Picture } from '../../src/engine/nodes/picture'
import { installBatcher } from '../../src/engine/pixi/batcher'
import { installLooks } from '../../src/engine/pixi/looks'
import { holdSheet, textureOf } from '../../src/engine/pixi/pictures'
import { sharpenFresh } from '../../src/engine/pixi/text-cache'
import { Uploads } from '../../src/engine/pixi/uploads'
import { Label } from '../../src/engine/text/label'

const cards = 100
const columns = 10
/**
 * The first twenty icons move, which are the two top rows; the other cards stand still.
 */
const moving = 20
/**
 * Serves as the corner radius of the drawn frame and as the width of its slices, so that the round
 * corners lie wholly in the parts that aren't stretched.
 */
const edge = 20
const rounds = 25
const framesARound = 40

/**
 * Fills row by row: card 23 stands in column 3 of row 2, at [225, 260].
 */
const placeOf = (i: number): [x: number, y: number] => [(i % columns) * 75, Math.floor(i / columns) * 130]

/** An atlas of a frame and an icon. */
function holdPictures(): void {
  // Two squares of 96 side by side. The green one of 64 starts at 112, 16, which leaves 16 clear
  // pixels around it within the icon's half.
  const canvas = document.createElement('canvas')
  canvas.width = 192
  canvas.height = 96
  const context = canvas.getContext('2d')!
  context.fillStyle = '#cb8a4e'
  context.roundRect(0, 0, 96, 96, edge)
  context.fill()
  context.fillStyle = '#40e56e'
  context.fillRect(112, 16, 64, 64)
  const frames = { 'bench/frame.png': [0, 0, 96, 96], 'bench/icon.png': [96, 0, 96, 96] } as const
  holdSheet('bench', new ImageSource({ resource: canvas }) as never, frames as never)
}

/**
 * What both builders give, so that the measure can treat them alike. The root is a PixiJS
 * container in either case, since that is what the renderer takes.
 */
interface Sheet {
  root: Container
  /** Moves a few of its parts, as a living screen does. */
  move(frame: number): void
}

function drawnByLayer(renderer: WebGLRenderer): Sheet {
  installBatcher(renderer)
  installLooks(renderer)
  const uploads = new Uploads(renderer)
  const root = new UiNode()
  const icons: UiNode[] = []
  for (let i = 0; i < cards; i++) {
    const [x, y] = placeOf(i)
    const frame = new Picture().moveTo(x, y)
    assign(frame, { skin: 'bench/frame.png', slice: `${edge},${edge},${edge},${edge}`, width: 70, height: 120 })
    const icon = new Picture().moveTo(x + 10, y + 10).scaleTo(0.5)
    icon.skin = 'bench/icon.png'
    const label = new Label().moveTo(x + 8, y + 70)
    assign(label, { text: `第${i}格`, size: 18, color: '#ffffff' })
    root.add(frame).add(icon).add(label)
    icons.push(icon)
  }
  // The engine's node isn't a PixiJS container itself, so its inner one is handed out.
  return {
    root: (root as unknown as { view2d: Container }).view2d,
    move(frame) {
      for (let i = 0; i < moving; i++) icons[i]!.x = placeOf(i)[0] + (frame % 20)
      // Time advances by hand, once a frame and before the render, so the engine's work for a
      // frame falls within the measured time.
      clock.step(16)
      sharpenFresh(uploads)
    },
  }
}

function drawnDirectly(): Sheet {
  const root = new Container()
  const icons: Sprite[] = []
  const frameTexture = textureOf('bench/frame.png') as Texture
  const slices = { leftWidth: edge, topHeight: edge, rightWidth: edge, bottomHeight: edge }
  for (let i = 0; i < cards; i++) {
    const [x, y] = placeOf(i)
    const icon = new Sprite({ texture: textureOf('bench/icon.png')!, x: x + 10, y: y + 10, scale: 0.5 })
    root.addChild(
      new NineSliceSprite({ texture: frameTexture, width: 70, height: 120, x, y, ...slices }),
      icon,
      new Text({ text: `第${i}格`, style: { fontSize: 18, fill: '#ffffff' }, x: x + 8, y: y + 70 }),
    )
    icons.push(icon)
  }
  return {
    root,
    move(frame) {
      // Set from the frame's number instead of added up, so that icons don't drift away over the
      // rounds. Icon 3 in frame 25 stands at 225 + 10 + 5 = 240.
      for (let i = 0; i < moving; i++) icons[i]!.x = placeOf(i)[0] + 10 + (frame % 20)
    },
  }
}

/** Milliseconds a frame of a sheet of 300 components: drawn by the layer, and by PixiJS with the same pictures. */
export async function measureSheet(): Promise<{ ours: number; direct: number }> {
  holdPictures()
  // A sheet is built only once its renderer is ready. The results keep the order of the builders,
  // on which the names at the end rely.
  const measured = await Promise.all(
    [drawnByLayer, drawnDirectly].map(async make => {
      const renderer = new WebGLRenderer()
      // So small that the pixels cost next to nothing: only the work of the main thread counts here.
      await renderer.init({ width: 32, height: 32, skipExtensionImports: true })
      return { renderer, sheet: make(renderer), times: [] as number[] }
    }),
  )
  for (let round = 0; round < rounds; round++) {
    // Taking turns within each round spreads a slow spell of the machine over both ways.
    for (const { renderer, sheet, times } of measured) {
      const start = performance.now()
      for (let frame = 0; frame < framesARound; frame++) {
        sheet.move(frame)
        renderer.render(sheet.root)
      }
      // The time is taken before finish, so waiting for the drawing isn't counted. Finish then
      // clears the queue, lest leftover work slow down the other sheet's turn.
      times.push((performance.now() - start) / framesARound)
      renderer.gl.finish()
    }
  }
  const [ours, direct] = measured.map(({ renderer, times }) => {
    renderer.destroy()
    // The best round is the one that nothing else on the machine disturbed.
    return Math.min(...times)
  })
  return { ours: ours!, direct: direct! }
}
