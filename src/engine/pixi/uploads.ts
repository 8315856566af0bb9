import type { ImageSource, WebGLRenderer } from 'pixi.js'

/** A large picture sent in one go stops the frame for a tenth of a second; so it travels in strips, over some frames. */
const rowsAtOnce = 256
/** Small copies fit into memory that the browser has at hand: a third less time. */
const rowsACall = 64
/** Small pictures go with their first drawing. */
const worthSplitting = 512 * 512
/** Time per frame for each waiting picture: a single one never stutters, a whole start-up load goes fast. */
const msPerPicture = 5

interface GlTexture {
  width: number
  height: number
  format: number
  type: number
}
interface TextureSystem {
  initSource(source: ImageSource): void
  bind(source: ImageSource, unit: number): void
  unbind(source: ImageSource): void
  getGlSource(source: ImageSource): GlTexture
  _premultiplyAlpha: boolean
}
interface Part {
  x: number
  y: number
  width: number
  height: number
}
interface Upload {
  source: ImageSource
  row: number
  done: () => void
}

/** Holds what is sent next: Firefox and Safari work through a whole source for each part of it. */
function makePiece(options?: CanvasRenderingContext2DSettings): CanvasRenderingContext2D {
  const canvas = document.createElement('canvas')
  canvas.height = rowsACall
  return canvas.getContext('2d', options)!
}

export class Uploads {
  private readonly waiting: Upload[] = []
  private readonly textures: TextureSystem
  private readonly picturePiece = makePiece({ willReadFrequently: true })
  /** What is drawn on a canvas may lie on the graphics card, and needn't leave it. */
  private readonly canvasPiece = makePiece()
  /** For high changes, in one go. It grows, and with it what each part costs in Firefox. */
  private readonly highPiece = makePiece()

  constructor(private readonly renderer: WebGLRenderer) {
    this.textures = renderer.texture as unknown as TextureSystem
  }

  /** Resolves when the picture can be drawn without a hitch. */
  add(source: ImageSource): Promise<void> {
    const isLarge = source.pixelWidth * source.pixelHeight >= worthSplitting
    // A hidden page draws no frames, but its loads go on.
    if (!isLarge || !this.takesParts || document.hidden) return Promise.resolve()
    return new Promise(done => this.waiting.push({ source, row: 0, done }))
  }

  /** One frame's share of the work, or all of it. */
  run(all = false): void {
    if (this.waiting.length === 0) return
    const end = all ? Number.POSITIVE_INFINITY : performance.now() + msPerPicture * this.waiting.length
    while (this.waiting.length > 0) {
      const upload = this.waiting[0]!
      this.sendStrip(upload)
      if (upload.row >= upload.source.pixelHeight) {
        this.waiting.shift()
        upload.done()
      }
      if (performance.now() >= end) return
    }
  }

  /** Lets all go on without the rest of their strips, which travel with the first drawing. */
  release(): void {
    for (const { source, row, done } of this.waiting.splice(0)) {
      if (row > 0) source.unload()
      done()
    }
  }

  /** Sends the part of a canvas that was drawn on, now. */
  sendChange(source: ImageSource, part: Part, isFirst: boolean): void {
    const piece = part.height > rowsACall ? this.highPiece : this.canvasPiece
    if (this.takesParts) this.sendPart(source, part, isFirst, piece)
    else source.update()
  }

  /** The older WebGL can only take a picture whole. */
  private get takesParts(): boolean {
    return this.renderer.context.webGLVersion > 1
  }

  private sendStrip(upload: Upload): void {
    const { source, row } = upload
    const end = Math.min(row + rowsAtOnce, source.pixelHeight)
    for (let y = row; y < end; y += rowsACall) {
      const part = { x: 0, y, width: source.pixelWidth, height: Math.min(rowsACall, end - y) }
      this.sendPart(source, part, y === 0, this.picturePiece)
    }
    upload.row = end
  }

  /** The first part makes the texture, empty but for that part. */
  private sendPart(
    source: ImageSource,
    { x, y, width, height }: Part,
    isFirst: boolean,
    piece: CanvasRenderingContext2D,
  ): void {
    const { gl } = this.renderer
    const { textures } = this
    if (isFirst) this.reserve(source)
    // Bound anew, or the part lands in whatever texture the active unit holds.
    textures.unbind(source)
    textures.bind(source, 0)
    textures._premultiplyAlpha = true
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true)
    const { format, type } = textures.getGlSource(source)
    const { canvas } = piece
    if (canvas.width < width) canvas.width = width
    if (canvas.height < height) canvas.height = height
    piece.globalCompositeOperation = 'copy'
    piece.drawImage(source.resource as CanvasImageSource, -x, -y)
    gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, width, height, format, type, canvas)
  }

  /** Makes the texture without pixels, so that no whole upload happens on the way. */
  private reserve(source: ImageSource): void {
    const method = source.uploadMethodId
    source.uploadMethodId = 'none'
    this.textures.initSource(source)
    source.uploadMethodId = method
    const texture = this.textures.getGlSource(source)
    texture.width = source.pixelWidth
    texture.height = source.pixelHeight
  }
}
