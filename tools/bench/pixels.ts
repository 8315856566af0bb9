/*
 * Renders pairs of views, ours and a PixiJS counterpart, and records for each named case the
 * largest difference between the two pictures. Both pictures of a pair go through the same
 * renderer, with our batcher and looks installed, so a difference comes from how the views are
 * built. Views are made by small factories because drawing a view also destroys it. The cases
 * share the renderer and the looks in use, so their order counts: the crowd of looks has to exist
 * before the case that exceeds it, and PixiJS' canvases are changed just before the last case.
 */
import {
  CanvasPool,
  CanvasTextMetrics,
  ColorMatrixFilter,
  Container,
  fontStringFromTextStyle,
  Graphics,
  NineSliceSprite,
  Rectangle,
  Sprite,
  Text,
  TextStyle,
  Texture,
  WebGLRenderer,
} from 'pixi.js'
import { brighten, GRAY, multiply, offset } from '../../src/engine/colors'
import { installBatcher } from '../../src/engine/pixi/batcher'
import { setClip } from '../../src/engine/pixi/clip'
import { applyLook, installLooks, lookIndex } from '../../src/engine/pixi/looks'
import { PanelView } from '../../src/engine/pixi/panel-view'
import { sharpenFresh, TextView } from '../../src/engine/pixi/text-cache'
import { Uploads } from '../../src/engine/pixi/uploads'
import { baselineOf } from '../../src/engine/text/text-measure'

const width = 400
const height = 300

/** A picture of many colours; with soft edges and half transparent parts, or without. */
function testPicture(size: number, opaque = false): Texture {
  const canvas = document.createElement('canvas')
  canvas.width = canvas.height = size
  const context = canvas.getContext('2d')!
  const fill = context.createLinearGradient(0, 0, size, size)
  for (const [i, color] of ['#ff4020', '#40e56e', '#3060ffa0', '#fff6c8'].entries()) fill.addColorStop(i / 3, color)
  if (opaque) {
    // This base covers the whole square, so every pixel stays fully opaque whatever is drawn over
    // it.
    context.fillStyle = '#c0a060'
    context.fillRect(0, 0, size, size)
    context.fillStyle = fill
  }
  context.roundRect(2, 2, size - 4, size - 4, size / 4)
  context.fill()
  context.lineWidth = 3
  context.strokeStyle = '#4e2a12'
  context.stroke()
  return Texture.from(canvas)
}

/** Draws what our own views draw beside what PixiJS' own draw; gives the largest difference of a channel, 0 to 255. */
export async function comparePixels(): Promise<Record<string, number>> {
  const renderer = new WebGLRenderer()
  await renderer.init({ width, height, backgroundColor: '#7a5c3c', skipExtensionImports: true })
  installBatcher(renderer)
  installLooks(renderer)
  const picture = testPicture(64)

  // The pixels are read in the same task as the rendering, since the browser may clear the drawing
  // buffer once the task ends. The view is destroyed with its root, so it can be drawn only once;
  // its texture survives, because only children are asked to go.
  const draw = (view: Container): Uint8Array => {
    const root = new Container({ children: [view] })
    renderer.render(root)
    const { gl } = renderer
    const pixels = new Uint8Array(width * height * 4)
    gl.readPixels(0, 0, width, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels)
    root.destroy({ children: true })
    return pixels
  }
  // One pixel that is off decides the result: nothing is averaged, and 0 means that the two
  // pictures are identical.
  const difference = (ours: Container, theirs: Container): number => {
    const a = draw(ours)
    const b = draw(theirs)
    let most = 0
    for (let i = 0; i < a.length; i++) most = Math.max(most, Math.abs(a[i]! - b[i]!))
    return most
  }
  const sprite = (): Sprite => new Sprite({ texture: picture, x: 40, y: 30, scale: 2.5 })
  const text = (): Text => new Text({ text: '宝箱 Lv.12', style: { fill: '#40e56e', fontSize: 40 }, x: 30, y: 200 })

  const result: Record<string, number> = {}
  const edges = { top: 20, right: 24, bottom: 18, left: 22 }
  // The small panel is narrower than its left and right edges together, 31 against 22 + 24 = 46,
  // so it tests edges that don't fit.
  for (const [name, w, h] of [
    ['panel', 317, 203],
    ['small panel', 31, 203],
  ] as const) {
    const panel = new PanelView()
    panel.show(picture, w, h, edges)
    const { top: topHeight, right: rightWidth, bottom: bottomHeight, left: leftWidth } = edges
    const slices = { topHeight, rightWidth, bottomHeight, leftWidth }
    result[name] = difference(panel, new NineSliceSprite({ texture: picture, width: w, height: h, ...slices }))
  }

  // PixiJS' filter lets an offset shine too bright on half transparent pixels; there the two differ on purpose.
  const solid = (): Sprite => new Sprite({ texture: testPicture(64, true), x: 40, y: 30 })
  // The views come from a function, as each look needs two equal sets: one for our look and one
  // for the filter.
  const looks: [string, number[], () => Container[]][] = [
    ['gray', [...GRAY], () => [sprite(), text()]],
    ['darker', brighten(-40), () => [sprite(), text()]],
    ['fewer', multiply(0.4, 1, 0.7, 0.6), () => [sprite(), text()]],
    ['offset', offset(40, -30, 20), () => [solid()]],
    ['lighter', brighten(40), () => [solid()]],
  ]
  const compareLook = (matrix: number[], make: () => Container[]): number => {
    const ours = new Container({ children: make() })
    for (const view of ours.children) applyLook(view, lookIndex(matrix))
    const filter = new ColorMatrixFilter()
    // Each row has five numbers, the last being the offset. Ours counts it in 0 to 255 and PixiJS
    // in 0 to 1, so an offset of 51 becomes 0.2; the factors stay as they are.
    filter.matrix = matrix.map((value, i) => (i % 5 === 4 ? value / 255 : value)) as ColorMatrixFilter['matrix']
    const theirs = new Container({ children: make() })
    for (const view of theirs.children) view.filters = [filter]
    return difference(ours, theirs)
  }
  for (const [name, matrix, make] of looks) result[`look: ${name}`] = compareLook(matrix, make)
  // These sprites are never drawn. They hold 40 different looks, with first factors from 0 to
  // 0.39, while the next case asks for one more. They are destroyed only after it, so that the
  // last look is asked for once they are gone.
  const crowd = Array.from({ length: 40 }, (_, i) => {
    const view = sprite()
    applyLook(view, lookIndex(multiply(i / 100, 1, 1)))
    return view
  })
  result['look: more than the table holds'] = compareLook(multiply(1, 0.5, 1), () => [sprite()])
  for (const view of crowd) view.destroy()
  result['look: after the crowd'] = compareLook(multiply(1, 1, 0.5), () => [sprite()])

  // Two clips, one within the other. In the outer container's coordinates the inner clip spans 72
  // to 182 across and 49 to 119 down, the outer one 20 to 130 and 24 to 94; what remains is 72 to
  // 130 by 49 to 94.
  const clipped = (turn: number, clip: (container: Container, rect: Rectangle) => void): Container => {
    const inner = new Container({ children: [sprite()], x: 12, y: 9 })
    const outer = new Container({ children: [inner], x: 60, y: 20, scale: 1.5, angle: turn })
    clip(outer, new Rectangle(20, 24, 110, 70))
    clip(inner, new Rectangle(60, 40, 110, 70))
    return outer
  }
  // The mask is a child of what it masks, so it moves, scales and turns along with it, as the clip
  // has to.
  const mask = (container: Container, rect: Rectangle): void => {
    const graphics = new Graphics().rect(rect.x, rect.y, rect.width, rect.height).fill(0xffffff)
    container.addChild(graphics)
    container.mask = graphics
  }
  result.clip = difference(clipped(0, setClip), clipped(0, mask))
  // Turned by 20 degrees, the clip no longer lies along the rows of pixels, so a scissor rectangle
  // alone can't express it.
  result['turned clip'] = difference(clipped(20, setClip), clipped(20, mask))
  // More pictures than a batch takes; clips begin and end in batches, between them and around nothing.
  const crowded = (clip: typeof mask): Container => {
    // Ten cells to a row. Every seventh has no picture and every third no clip: cell 7 clips
    // nothing, cell 3 shows its picture whole, cell 1 has both. The pictures are wider and higher
    // than the clips, so a missing clip would show.
    const children = Array.from({ length: 90 }, (_, i) => {
      const cell = new Container({ x: (i % 10) * 38, y: Math.floor(i / 10) * 32 })
      if (i % 7) cell.addChild(new Sprite(testPicture(40 + (i % 9))))
      if (i % 3) clip(cell, new Rectangle(4, 6, 25, 20))
      return cell
    })
    return new Container({ children })
  }
  result['many clips'] = difference(crowded(setClip), crowded(mask))
  // Here the clips are drawn into a texture first and not straight to the screen.
  const cached = (clip: typeof mask): Container => {
    const view = clipped(0, clip)
    view.cacheAsTexture(true)
    return view
  }
  result['cached clip'] = difference(cached(setClip), cached(mask))

  const letters = new TextView()
  const parent = new Container({ children: [letters] })
  const font = { font: 'Arial', size: 40, bold: true, italic: false }
  const look = { ...font, color: '#ffe06a', stroke: 6, strokeColor: '#3b1d08', shadow: null }
  letters.show('1,234.50 宝箱', look, { x: 30, y: 100, width: 0 }, 'left', 0)
  renderer.render(parent)
  // The text has been drawn once by now. The drawing that is compared comes after this step and so
  // shows its result.
  sharpenFresh(new Uploads(renderer))
  const style = new TextStyle({
    fontFamily: ['Arial', 'sans-serif'],
    fontSize: 40,
    fontWeight: 'bold',
    fill: '#ffe06a',
    stroke: { color: '#3b1d08', width: 6, join: 'round' },
    padding: 8,
  })
  const { ascent } = CanvasTextMetrics.measureFont(fontStringFromTextStyle(style))
  // PixiJS sets its letters half the stroke, 6 / 2 = 3, in from the corner of the text. Hence x is
  // 30 - 3 = 27, and the top is the rounded baseline less the ascent and the same 3.
  const top = Math.round(100 + baselineOf(40)) - ascent - 3
  const theirs = new Text({ text: '1,234.50 宝箱', style, x: 27, y: top })
  // Our letters keep their exact widths. PixiJS has no setting for that, so its canvas is told.
  const canvases = CanvasPool.getOptimalCanvasAndContext
  // PixiJS paints a text when it is first rendered, so this must be in place before the comparison
  // below.
  CanvasPool.getOptimalCanvasAndContext = (...size) => {
    const taken = canvases.apply(CanvasPool, size)
    Object.assign(taken.context, { textRendering: 'geometricPrecision' })
    return taken
  }
  result.text = difference(parent, theirs)
  renderer.destroy()
  return result
}
