import { loader, Skeleton, type SkeletonFile } from '../../../engine'
import { BattleResMgr } from './BattleResMgr'
import type { SlotPictures } from './Dressing'
import { ModelPathHelper } from './ModelPathHelper'

let dressings = 0

/** A skeleton that goes back to the pool of its file when it is destroyed. Its holder destroys it once and lets go. */
export class SpineModel extends Skeleton {
  /** The latest dressing of each slot: pictures that arrive late don't replace newer ones. */
  private readonly dressed = new Map<string, number>()
  /** The first dressing that its present user may have asked for. */
  private lent_at = 0

  /**
   * Without a file it is an empty stand-in whose animations end at once, so that nobody waits for a missing file. One
   * that the line has lost may still come.
   */
  constructor(
    readonly url: string,
    private file: SkeletonFile | null,
  ) {
    super(file)
    if (file) return
    loader.on('retry', this, this.Retry)
    this.Retry()
  }

  /** Numbers a dressing at the moment when it is asked for. */
  static NextDressing(): number {
    return ++dressings
  }

  /** Whether the user who asked for a dressing still has the skeleton. */
  IsDressable(dressing: number): boolean {
    return !this.destroyed && dressing > this.lent_at
  }

  Dress(dressing: number, pictures: SlotPictures, skin?: string): void {
    for (const [slot, path] of Object.entries(pictures)) {
      if (dressing < (this.dressed.get(slot) ?? 0)) continue
      this.dressed.set(slot, dressing)
      this.setSlot(slot, path === ModelPathHelper.GetDefaultPath() ? null : path)
    }
    if (skin) this.showSkin(skin)
  }

  override destroy(): void {
    if (this.file && !this.destroyed) BattleResMgr.GetInstance().GiveBackSpineObj(this.url, this)
    else this.Release()
  }

  /** As new for the next user. Pictures and skin stay until they are changed. */
  override reset(): void {
    super.reset()
    this.rate = 1
    this.lent_at = dressings
  }

  /** Destroys it for good, in place of giving it back to the pool. */
  Release(): void {
    super.destroy()
  }

  private Retry(): void {
    const done = () => {
      if (this.file || this.destroyed) return
      this.file = loader.get(this.url)
      if (!this.file) return
      loader.off('retry', this)
      this.take(this.file)
    }
    loader.load(this.url, { done })
  }
}
