import {
  BufferImageSource,
  ColorMatrixFilter,
  Container,
  Graphics,
  ImageSource,
  Matrix,
  NineSliceSprite,
  Rectangle,
  Sprite,
  Texture,
  WebGLRenderer,
} from 'pixi.js'
import { clock } from '../src/engine/clock'
import { brighten, GRAY, multiply, offset } from '../src/engine/colors'
import { installBatcher } from '../src/engine/pixi/batcher'
import { fadeClip, setClip } from '../src/engine/pixi/clip'
import { applyLook, installLooks, lookIndex } from '../src/engine/pixi/looks'
import { NodeContainer } from '../src/engine/pixi/node-container'
import { PanelView } from '../src/engine/pixi/panel-view'
import { PictureView } from '../src/engine/pixi/picture-view'
import { holdSheet, letSleep, wakeDrawn } from '../src/engine/pixi/pictures'
import { Quad, QuadsView } from '../src/engine/pixi/quads-view'
import { sharpenFresh, TextView } from '../src/engine/pixi/text-cache'
import { Uploads } from '../src/engine/pixi/uploads'
import { baselineOf, fontOf } from '../src/engine/text/text-measure'

const width = 400
const height = 300
const edges = { top: 20, right: 24, bottom: 18, left: 22 }
const slices = { topHeight: edges.top, rightWidth: edges.right, bottomHeight: edges.bottom, leftWidth: edges.left }

/** A picture of many colours; with soft edges and half transparent parts, or without. */
function testCanvas(size: number, opaque = false): HTMLCanvasElement {
  const canvas = document.createElement('canvas')
  canvas.width = canvas.height = size
  const context = canvas.getContext('2d')!
  const fill = context.createLinearGradient(0, 0, size, size)
  for (const [i, color] of ['#ff4020', '#40e56e', '#3060ffa0', '#fff6c8'].entries()) fill.addColorStop(i / 3, color)
  if (opaque) {
    context.fillStyle = '#c0a060'
    context.fillRect(0, 0, size, size)
    context.fillStyle = fill
  }
  context.roundRect(2, 2, size - 4, size - 4, size / 4)
  context.fill()
  context.lineWidth = 3
  context.strokeStyle = '#4e2a12'
  context.stroke()
  return canvas
}
const testPicture = (size: number, opaque = false): Texture => Texture.from(testCanvas(size, opaque))

/** A picture whose colours aren't multiplied with their alpha on the way to the graphics card. */
function straightPicture(): Texture {
  const resource = new Uint8Array(20 * 20 * 4).fill(100)
  const source = new BufferImageSource({ resource, width: 20, height: 20, alphaMode: 'no-premultiply-alpha' })
  return new Texture({ source })
}

/** Where the figure's only picture stands, moved to the right by a shift. */
const placeOf = (shift: number) => [1.2, 0.4, -0.4, 1.2, 230 + shift, 120] as const

/** A sprite, a panel and a figure as the game draws them. */
class OurViews {
  private readonly panel = new PanelView()
  private readonly figure = new QuadsView(() => {})
  private readonly quad = new Quad(this.figure)
  readonly all: Container[]

  constructor(texture: Texture) {
    this.all = [new Sprite({ texture, y: 200 }), this.panel, this.figure]
    this.figure.setOrder([this.quad])
    this.quad.tint = 0x80c0ff
    this.show(texture, 0)
  }

  /** Changes the panel and the figure. */
  show(texture: Texture, shift: number): void {
    this.panel.show(texture, 120 + shift, 90, edges)
    this.quad.show(texture)
    this.quad.place([0, 0, 64, 0, 64, 64, 0, 64], new Float32Array(placeOf(shift)), 0)
    this.figure.changed()
  }
}

/** What `OurViews` shows, by PixiJS' own means. */
function theirViews(texture: Texture, changed = texture, shift = 0): Container[] {
  const quad = new Sprite({ texture: changed, tint: 0xffc080 })
  quad.setFromMatrix(new Matrix(...placeOf(shift)))
  const panel = new NineSliceSprite({ texture: changed, width: 120 + shift, height: 90, ...slices })
  return [new Sprite({ texture, y: 200 }), panel, quad]
}

/**
 * Draws the same with our own views and with those of PixiJS, in a renderer that nothing was installed in. Gives the
 * largest difference of a colour, 0 to 255.
 */
export async function comparePixels(): Promise<Record<string, number>> {
  window.drawsCanvas = true
  const [renderer, untouched] = [new WebGLRenderer(), new WebGLRenderer()]
  for (const one of [renderer, untouched])
    await one.init({ width, height, backgroundColor: '#7a5c3c', skipExtensionImports: true })
  installBatcher(renderer)
  installLooks(renderer)
  const uploads = new Uploads(renderer)
  const picture = testPicture(64)
  const solid = testPicture(64, true)
  const stage = new Container()

  /** What has been drawn stays on the stage, so that its changes take their own way to the graphics card. */
  const draw = (view: Container): void => {
    if (!view.parent) stage.addChild(view)
    renderer.render(stage)
  }
  const read = ({ gl }: WebGLRenderer): Uint8Array => {
    const pixels = new Uint8Array(width * height * 4)
    gl.readPixels(0, 0, width, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels)
    if (!pixels[0]) throw new Error('Not even the background was drawn. Has the page lost its WebGL context?')
    return pixels
  }
  const difference = (ours: Container, theirs: Container): number => {
    draw(ours)
    const a = read(renderer)
    ours.destroy({ children: true })
    untouched.render(new Container({ children: [theirs] }))
    const b = read(untouched)
    let most = 0
    for (let i = 0; i < a.length; i++) most = Math.max(most, Math.abs(a[i]! - b[i]!))
    return most
  }
  const sprite = (): Sprite => new Sprite({ texture: picture, x: 40, y: 30, scale: 2.5 })

  const result: Record<string, number> = {}
  for (const [name, w, h] of [
    ['panel', 317, 203],
    ['small panel', 31, 203],
  ] as const) {
    const panel = new PanelView()
    panel.show(picture, w, h, edges)
    result[name] = difference(panel, new NineSliceSprite({ texture: picture, width: w, height: h, ...slices }))
  }

  const changing = new OurViews(picture)
  const holdsBoth = new Container({ children: [...changing.all, new Sprite(solid)] })
  draw(holdsBoth)
  changing.show(solid, 30)
  const changed = [...theirViews(picture, solid, 30), new Sprite(solid)]
  result['changed views'] = difference(holdsBoth, new Container({ children: changed }))

  const above = { alpha: 0.6, tint: 0xffb060 }
  const node = new NodeContainer(matrix => matrix.set(1, 0, 0, 1, 15, 25))
  node.addChild(...new OurViews(picture).all)
  const parent = new Container({ children: [node], ...above })
  for (const isGroup of [true, false]) {
    node.setGroup(isGroup)
    draw(parent)
  }
  const plain = new Container({ children: theirViews(picture), x: 15, y: 25 })
  result['node that was a group'] = difference(parent, new Container({ children: [plain], ...above }))

  // PixiJS' filter lets an offset shine too bright on half transparent pixels; there the two differ on purpose.
  const looks: [string, number[], Texture][] = [
    ['gray', [...GRAY], picture],
    ['darker', brighten(-40), picture],
    ['fewer', multiply(0.4, 1, 0.7, 0.6), picture],
    ['offset', offset(40, -30, 20), solid],
    ['lighter', brighten(40), solid],
  ]
  const compareLook = (matrix: number[], texture = picture, isDrawn = false): number => {
    const ours = new Container({ children: new OurViews(texture).all })
    if (isDrawn) draw(ours)
    for (const view of ours.children) applyLook(view, lookIndex(matrix))
    const filter = new ColorMatrixFilter()
    filter.matrix = matrix.map((value, i) => (i % 5 === 4 ? value / 255 : value)) as ColorMatrixFilter['matrix']
    const theirs = new Container({ children: theirViews(texture) })
    for (const view of theirs.children) view.filters = [filter]
    return difference(ours, theirs)
  }
  for (const [name, matrix, texture] of looks) result[`look: ${name}`] = compareLook(matrix, texture)
  result['look: on drawn views'] = compareLook([...GRAY], picture, true)
  const crowd = Array.from({ length: 40 }, (_, i) => {
    const view = sprite()
    applyLook(view, lookIndex(multiply(i / 100, 1, 1)))
    return view
  })
  result['look: more than the table holds'] = compareLook(multiply(1, 0.5, 1))
  for (const view of crowd) view.destroy()
  result['look: after the crowd'] = compareLook(multiply(1, 1, 0.5))

  const clipped = (turn: number, clip: (container: Container, rect: Rectangle) => void): Container => {
    const inner = new Container({ children: [sprite()], x: 12, y: 9 })
    const outer = new Container({ children: [inner], x: 60, y: 20, scale: 1.5, angle: turn })
    clip(outer, new Rectangle(20, 24, 110, 70))
    clip(inner, new Rectangle(60, 40, 110, 70))
    return outer
  }
  const mask = (container: Container, rect: Rectangle): void => {
    const graphics = new Graphics().rect(rect.x, rect.y, rect.width, rect.height).fill(0xffffff)
    container.addChild(graphics)
    container.mask = graphics
  }
  result.clip = difference(clipped(0, setClip), clipped(0, mask))
  const turning = clipped(0, setClip)
  draw(turning)
  turning.angle = 20
  // The clip finds out in this frame that it stands turned, and is right from the next on.
  draw(turning)
  result['turned clip'] = difference(turning, clipped(20, mask))
  // More pictures than a batch takes; clips begin and end in batches, between them and around nothing.
  const crowded = (clip: typeof mask): Container => {
    const children = Array.from({ length: 90 }, (_, i) => {
      const cell = new Container({ x: (i % 10) * 38, y: Math.floor(i / 10) * 32 })
      if (i % 7) cell.addChild(new Sprite(testPicture(40 + (i % 9))))
      if (i % 3) clip(cell, new Rectangle(4, 6, 25, 20))
      return cell
    })
    return new Container({ children })
  }
  result['many clips'] = difference(crowded(setClip), crowded(mask))
  const cached = (clip: typeof mask): Container => {
    const view = clipped(0, clip)
    view.cacheAsTexture(true)
    return view
  }
  result['cached clip'] = difference(cached(setClip), cached(mask))
  // So long a fade that the whole picture lies in its middle, and shows by half.
  const fading = new Container({ children: [sprite()] })
  setClip(fading, new Rectangle(-1e5, 0, 2e5, height))
  fadeClip(fading, { axis: 'x', start: 2e5, end: 0 })
  result['fading clip'] = difference(fading, new Container({ children: [sprite()], alpha: 0.5 }))

  const letters = new TextView()
  const words = new Container<Sprite>({ children: [letters] })
  const font = { font: 'Arial', size: 40, bold: true, italic: false }
  const look = { ...font, color: '#ffe06a', stroke: 6, strokeColor: '#3b1d08', shadow: null }
  // Only the first text is sent with its whole canvas. After a straight picture PixiJS doesn't multiply colours with alpha.
  for (const [i, text] of ['Lv.12', '1,234.50 宝箱'].entries()) {
    letters.show(text, look, { x: 30, y: 100, width: 0 }, 'left', 0)
    draw(words)
    sharpenFresh(uploads)
    words.addChild(new Sprite({ texture: straightPicture(), x: i * 30 }))
    draw(words)
  }
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  const context = canvas.getContext('2d')!
  Object.assign(context, { font: fontOf(look, 40), textRendering: 'geometricPrecision' })
  Object.assign(context, { fillStyle: '#ffe06a', strokeStyle: '#3b1d08', lineWidth: 6, lineJoin: 'round' })
  const baseline = Math.round(100 + baselineOf(40))
  context.strokeText('1,234.50 宝箱', 30, baseline)
  context.fillText('1,234.50 宝箱', 30, baseline)
  const straight = [0, 30].map(x => new Sprite({ texture: straightPicture(), x }))
  result.text = difference(words, new Container({ children: [new Sprite(Texture.from(canvas)), ...straight] }))

  // So large that it sleeps while nobody shows it, and travels in strips.
  const large = testCanvas(600)
  const send = async (): Promise<ImageSource> => {
    const source = new ImageSource({ resource: large })
    const sent = uploads.add(source)
    uploads.run(true)
    await sent
    return source
  }
  holdSheet('large', await send(), undefined, send)
  const holder = new Container()
  const view = new PictureView(holder, () => {})
  view.path = 'large'
  view.place(10, 10, 300, 280)
  clock.step(60_000)
  letSleep(stage)
  draw(holder)
  wakeDrawn()
  await new Promise(done => setTimeout(done))
  const awake = new Sprite({ texture: Texture.from(large), x: 10, y: 10, width: 300, height: 280 })
  result['woken picture'] = difference(holder, awake)
  return result
}
