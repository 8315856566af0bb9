import { Texture } from 'pixi.js'
import { cutOf, loader, type PictureUser, sheetOf, textureOf, unwatchPicture, watchPicture } from '../loader'
import { Quad, QuadsView } from '../pixi/quads-view'
import { type Clip, Pose, type Rig, type Shape } from './pose'

/** What a skeleton looks like: its pose, skin and slots as pictures. Nothing is worked out unless it is drawn. */
export class Figure implements PictureUser {
  readonly view = new QuadsView(() => this.draw())
  private readonly pose: Pose
  private readonly sheet: string
  private readonly quads: Quad[]
  /** The piece that each slot is dressed with; undefined where it must be dressed anew. */
  private readonly worn: (string | null | undefined)[]
  private readonly empty: boolean[]
  /** Foreign pictures by slot, null for a slot that was emptied. */
  private readonly foreign = new Map<number, string | null>()
  private skin: Record<string, string> = {}
  private clip: Clip | null = null
  private ms = 0
  private order: readonly number[] | null = null

  constructor(private readonly rig: Rig) {
    this.pose = new Pose(rig)
    this.sheet = sheetOf(rig.file)
    this.quads = rig.slots.map(() => new Quad(this.view))
    this.worn = rig.slots.map(() => undefined)
    this.empty = rig.slots.map(() => true)
    watchPicture(this.sheet, this)
  }

  showAt(clip: Clip | null, ms: number): void {
    this.clip = clip
    this.ms = ms
    this.view.changed()
  }

  showSkin(name: string): void {
    this.skin = this.rig.file.skins?.[name] ?? {}
    this.view.changed()
  }

  setSlot(slot: number, path: string | null | undefined): void {
    const old = this.foreign.get(slot)
    if (slot < 0 || path === old) return
    if (path === undefined) this.foreign.delete(slot)
    else this.foreign.set(slot, path)
    if (path) {
      watchPicture(path, this)
      if (!textureOf(path)) loader.load({ path, kind: 'image' })
    }
    if (old && ![...this.foreign.values()].includes(old)) unwatchPicture(old, this)
    this.worn[slot] = undefined
    this.view.changed()
  }

  pictureChanged(): void {
    this.worn.fill(undefined)
    this.view.changed()
  }

  leavePictures(): void {
    for (const path of [this.sheet, ...this.foreign.values()]) if (path) unwatchPicture(path, this)
  }

  private draw(): void {
    const { pose, rig, quads } = this
    pose.take(this.clip, this.ms)
    for (let slot = 0; slot < quads.length; slot++) {
      const { name, bone, piece } = rig.slots[slot]!
      const played = pose.pieces[slot]!
      const wanted = played === '' ? (this.skin[name] ?? piece) : played
      const shape = wanted === null ? undefined : rig.shapes.get(wanted)
      if (wanted !== this.worn[slot]) {
        this.worn[slot] = wanted
        this.dress(slot, shape)
      }
      const quad = quads[slot]!
      if (!shape || this.empty[slot]) {
        quad.hide()
        continue
      }
      quad.alpha = pose.alphas[slot]!
      quad.tint = pose.colors[slot]!
      quad.place(shape.corners, pose.matrices, bone * 6)
    }
    if (pose.order === this.order) return
    this.order = pose.order
    this.view.setOrder(pose.order.map(slot => quads[slot]!))
  }

  private dress(slot: number, shape?: Shape): void {
    const path = this.foreign.get(slot)
    let texture: Texture | null = null
    if (shape && path) texture = this.partOf(path, shape)
    else if (shape?.cut && path === undefined) texture = cutOf(this.sheet, ...shape.cut)
    this.empty[slot] = texture === null
    // An empty slot names a picture that the batch holds anyway.
    this.quads[slot]!.show(texture ?? textureOf(this.sheet) ?? Texture.EMPTY)
  }

  /** The part of a foreign picture that the piece takes. */
  private partOf(path: string, { swap }: Shape): Texture | null {
    const picture = textureOf(path)
    if (!picture || !swap) return picture
    const [x, y, width, height, wholeWidth, wholeHeight] = swap
    const scaleX = picture.width / wholeWidth
    const scaleY = picture.height / wholeHeight
    return cutOf(path, x * scaleX, y * scaleY, width * scaleX, height * scaleY)
  }
}
