import { Matrix, WebGLRenderer } from 'pixi.js'
import 'pixi.js/graphics'
// A page whose policy forbids `eval` gets written-out functions in place of those that PixiJS would compile.
import 'pixi.js/unsafe-eval'
import { assign, call } from './base'
import { clock, frame } from './clock'
import { page } from './device/page'
import { input } from './input'
import { loader, uploadWith } from './loader'
import { UiNode } from './nodes/node'
import { installBatcher } from './pixi/batcher'
import { installLooks } from './pixi/looks'
import { letSleep, wakeDrawn } from './pixi/pictures'
import { refreshTexts, setDensity, sharpenAll, sharpenFresh } from './pixi/text-cache'
import { Uploads } from './pixi/uploads'
import { Statistics } from './statistics'

export interface StageOptions {
  /** Device pixels. */
  width: number
  height: number
  /** So much of the width, in the middle, shows on every page; the rest may lie beyond its sides. */
  middle?: number
  /** The colour of the canvas and of the page around it. */
  background?: string
}

const framesPerSharpening = 20
/** Milliseconds from one look for unused pictures to the next. */
const PICTURE_ROUND = 10_000
/** Milliseconds in which a phone's keyboard goes away after the last letter. */
const keyboardLeaves = 500

/** Width, height and pixel ratio of the page as they are now. */
export function pageSize(): { width: number; height: number; ratio: number } {
  return { width: innerWidth, height: innerHeight, ratio: devicePixelRatio }
}

/** What the device's own bars cover of the page, in page pixels. */
export function pageBorders(): [top: number, bottom: number] {
  const style = getComputedStyle(document.documentElement)
  const read = (name: string) => Number.parseFloat(style.getPropertyValue(name)) || 0
  return [read('--top-border'), read('--bottom-border')]
}

/** The root of all that is shown, as large as the page at first. Events: visibility (visible), resize (the page's). */
class Stage extends UiNode {
  declare canvas: HTMLCanvasElement
  pageVisible = true
  private renderer: WebGLRenderer | null = null
  private uploads: Uploads | null = null
  private drawn = 0
  private middle = 0
  private pageWidth = 0
  private pageRatio = 0
  /** So much of the stage lies beyond each side of the page. */
  beyond = 0
  /** Moves what lies beyond the left side off the canvas. */
  private readonly sight = new Matrix()
  private statistics: Statistics | null = null

  override get onStage(): boolean {
    return true
  }

  /** Returns at once; what is made before the renderer is ready shows in its first frame. */
  open({ width, height, middle = width, background = '#000000' }: StageOptions): void {
    this.width = width
    this.height = height
    this.middle = middle
    this.canvas = document.createElement('canvas')
    this.canvas.style.cssText = 'display:block;flex:none;margin:auto 0;touch-action:none'
    document.body.style.background = background
    input.connect(this, this.canvas)
    this.fit()
    addEventListener('resize', () => this.fit())
    addEventListener('focusout', () => setTimeout(() => this.fit(), keyboardLeaves))
    void this.start(width, height, background)
  }

  /** The layout never changes: a page of another size shows the same picture smaller or larger, and less of its sides. */
  private fit(): void {
    const { width, height, ratio } = pageSize()
    // Some web views shrink the page for the keyboard, but never its width. A frame that is folded away has none.
    const isTyping = document.activeElement?.matches('input,textarea') && width === this.pageWidth
    if (!width || (isTyping && height < this.canvas.offsetHeight)) return
    this.pageWidth = width
    this.pageRatio = ratio
    const scale = Math.min(width / this.middle, height / this.height)
    this.beyond = Math.max(0, this.width - width / scale) / 2
    this.sight.tx = -this.beyond
    input.pagePixel = 1 / scale
    const seen = this.width - 2 * this.beyond
    assign(this.canvas.style, { width: `${seen * scale}px`, height: `${this.height * scale}px` })
    // Where the page has grown since the start, more than one pixel is drawn for one of the stage.
    const density = Math.max(1, scale * ratio)
    setDensity(density)
    loader.density = density
    this.renderer?.resize(seen, this.height, density)
    // Safari may leave the page where it was moved for the keyboard.
    scrollTo(0, 0)
    this.emit('resize')
  }

  /** Frame rate and draw calls, at a place on the stage; `counts` are shown below them, live. */
  showStats(x: number, y: number, counts: Record<string, number> = {}): void {
    const { ratio } = pageSize()
    if (!this.statistics) {
      this.statistics = new Statistics(counts)
      if (this.renderer) this.statistics.watch(this.renderer)
    }
    this.statistics.moveTo(x / ratio, y / ratio)
  }

  private async start(width: number, height: number, background: string): Promise<void> {
    const renderer = new WebGLRenderer()
    const { canvas } = this
    const options = { canvas, width, height, background, antialias: false, skipExtensionImports: true }
    await renderer.init(options).catch(error => {
      page.notice.fail()
      throw error
    })
    installBatcher(renderer)
    installLooks(renderer)
    // Canvases lose their letters with the graphics card, and can be drawn on again before it is back.
    renderer.runners.contextChange!.add({ contextChange: refreshTexts })
    this.renderer = renderer
    this.fit()
    this.uploads = new Uploads(renderer)
    uploadWith(source => this.uploads!.add(source))
    this.statistics?.watch(renderer)
    clock.loop(PICTURE_ROUND, this, () => letSleep(this.view2d))
  }

  /** The last step of each frame. */
  render(): void {
    // PixiJS keeps what it makes in a lost context, such as an empty shader.
    if (!this.renderer || this.renderer.context.isLost) return
    // Before the first screen nothing can stutter, and there is nothing to draw again.
    const { blank } = this
    this.uploads!.run(blank)
    if (blank) return
    // A window that is moved to another display may keep its size: the page then hears of no resize.
    if (devicePixelRatio !== this.pageRatio) this.fit()
    sharpenFresh(this.uploads!)
    if (++this.drawn % framesPerSharpening === 0) sharpenAll()
    this.renderer.render({ container: this.view2d, transform: this.sight })
    wakeDrawn()
    if (!this.canvas.isConnected && !this.blank) page.notice.giveWay(this.canvas)
  }

  /** The last frame showed nothing, and nothing has come since. */
  private get blank(): boolean {
    const group = this.view2d.renderGroup
    return !!group && !group.structureDidChange && group.instructionSet.instructionSize === 0
  }

  onVisibility(): void {
    this.pageVisible = !document.hidden
    if (!this.pageVisible) this.uploads?.release()
    this.emit('visibility', this.pageVisible)
  }
}

export const stage = new Stage()
input.stage = stage

frame.draw = () => stage.render()

/** The clock runs from the first moment, also with an empty stage. In Node, tests call `clock.step` themselves. */
if (typeof requestAnimationFrame === 'function') {
  let last = performance.now()
  frame.age = () => performance.now() - last
  // The browser's own time of the frame is even; the moment at which we get to run isn't.
  const run = (now: number): void => {
    requestAnimationFrame(run)
    const ms = Math.max(now - last, 0)
    last = now
    clock.inFrame = true
    call(clock, clock.step, [ms])
    // Its errors come in tasks that are queued by now.
    queueMicrotask(() => {
      clock.inFrame = false
    })
  }
  requestAnimationFrame(run)
  stage.pageVisible = !document.hidden
  document.addEventListener('visibilitychange', () => stage.onVisibility())
}
