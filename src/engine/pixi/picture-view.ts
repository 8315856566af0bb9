import { Sprite, Texture } from 'pixi.js'
import { loader } from '../loader'
import { applyLook } from './looks'
import { PanelView } from './panel-view'
import { sizeOf, textureOf, unwatchPicture, wake, watchPicture } from './pictures'

type Edges = PanelView['edges']
type View = Sprite | PanelView

function edgesOf(slice: string | null): Edges | null {
  if (!slice) return null
  const [top = 0, right = 0, bottom = 0, left = 0] = slice.split(',').map(Number)
  return { top, right, bottom, left }
}

/** Draws a picture of the loader in a rectangle: whole, or with corners that keep their size. */
export class PictureView {
  view: View | null = null
  private _path = ''
  private _slice: string | null = null
  private edges: Edges | null = null
  private rect = { x: 0, y: 0, width: 0, height: 0 }
  private look = 0

  /** `arrived` is called when there is another picture to show, or none, and with it another size. */
  constructor(
    private readonly parent: { addChild(view: View): unknown },
    private readonly arrived: () => void,
  ) {}

  get path(): string {
    return this._path
  }
  set path(path: string) {
    if (path === this._path) return
    this.end()
    this._path = path
    if (path) {
      watchPicture(path, this)
      if (!textureOf(path)) loader.load({ path, kind: 'image' })
      else void wake(path)
    }
    this.pictureChanged()
  }

  get slice(): string | null {
    return this._slice
  }
  set slice(slice: string | null) {
    this._slice = slice
    this.edges = edgesOf(slice)
    this.draw()
  }

  /** The size of the picture; 0 while it isn't held. */
  get width(): number {
    return sizeOf(this._path)?.width ?? 0
  }
  get height(): number {
    return sizeOf(this._path)?.height ?? 0
  }

  place(x: number, y: number, width: number, height: number): void {
    this.rect = { x, y, width, height }
    this.draw()
  }

  applyLook(look: number): void {
    this.look = look
    if (this.view) applyLook(this.view, look)
  }

  pictureChanged(): void {
    this.arrived()
    this.draw()
  }

  /** Stops following the picture. */
  end(): void {
    if (this._path) unwatchPicture(this._path, this)
  }

  destroy(): void {
    this.end()
    this.view?.destroy()
  }

  private draw(): void {
    const { edges, rect } = this
    const texture = textureOf(this._path)
    if (!texture && !this.view) return
    const view = this.viewFor(edges)
    view.visible = texture !== null && rect.width > 0 && rect.height > 0
    view.position.set(rect.x, rect.y)
    // A view lets go of a dropped picture at once, even a hidden one.
    if (view instanceof PanelView) view.show(texture ?? Texture.EMPTY, rect.width, rect.height, edges!)
    else {
      view.texture = texture ?? Texture.EMPTY
      if (texture) view.scale.set(rect.width / texture.width, rect.height / texture.height)
    }
  }

  private viewFor(edges: Edges | null): View {
    if (this.view && this.view instanceof PanelView === (edges !== null)) return this.view
    this.view?.destroy()
    this.view = edges ? new PanelView() : new Sprite()
    applyLook(this.view, this.look)
    this.parent.addChild(this.view)
    return this.view
  }
}
