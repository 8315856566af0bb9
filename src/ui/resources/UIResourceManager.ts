import { ObjectPool } from '../../core/ObjectPool'
import { PoolType } from '../../core/PoolType'
import { ConfigResPriority } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { Handler, loader } from '../../engine'

const PINNED = -1
const IN_USE = -1
/** Seconds after which `Global.UIPanelID` counts on, a number that reports of slow openings print. */
const PANEL_STEP = 3

class UIResourceItem {
  declare pool_obj_id: number | null
  /** When the last user left. */
  start_time = IN_USE
  /** Seconds to outlive the last user; 0: the common time. */
  cache_time = 0
  count = 1

  Reset(): void {
    this.start_time = IN_USE
    this.cache_time = 0
    this.count = 1
  }
}

/**
 * Counts who uses each atlas, picture and scene file, and frees what nobody has used for a while. Pictures within texts
 * aren't counted, but whatever is shown stays.
 */
export class UIResourceManager {
  private static _Instance: UIResourceManager | null = null
  private readonly ui_resource_list = new Map<string, UIResourceItem>()
  private readonly ui_pool = new ObjectPool(PoolType.PT_UI_CACHE, UIResourceItem)
  private last_update_time = 0

  static GetInstance(): UIResourceManager {
    UIResourceManager._Instance ??= new UIResourceManager()
    return UIResourceManager._Instance
  }

  /**
   * Takes one use of each path, to be given back once through `ClearAtlas`, and calls back when all that can be had is
   * there: at once when it is held. A special cache time of -1 keeps what this call is the first to use for ever.
   */
  LoadAtlas(
    atlas: string | readonly string[],
    caller: object,
    call_back: () => void,
    progress_handler?: (done: number) => void,
    special_cache_time = 0,
  ): void {
    const paths = [atlas].flat()
    for (const path of paths) this.Take(path, special_cache_time)
    const done = () => new Handler(caller, call_back).run()
    loader.load(paths, { done, progress: progress_handler, priority: ConfigResPriority.PRIORITY_UI_RES })
  }

  ClearAtlas(atlas: string | readonly string[]): void {
    for (const path of [atlas].flat()) {
      const item = this.ui_resource_list.get(path)
      if (!item || item.count === 0) continue
      item.count--
      if (item.count === 0) item.start_time = Global.CurrentFrameTick
    }
  }

  Update(): void {
    const now = Global.CurrentFrameTick
    if (Global.UICacheTime >= 0) {
      this.Free(item => now - item.start_time >= (item.cache_time || Global.UICacheTime))
    }
    if (now - this.last_update_time <= PANEL_STEP) return
    Global.UIPanelID++
    this.last_update_time = now
  }

  QuickFreeResource(): void {
    this.Free(() => true)
  }

  /** How many use a path. */
  GetCount(path: string): number {
    return this.ui_resource_list.get(path)?.count ?? 0
  }

  private Take(path: string, special_cache_time: number): void {
    const held = this.ui_resource_list.get(path)
    if (held) {
      held.count++
      held.start_time = IN_USE
      return
    }
    const item = this.ui_pool.RentObject()!
    if (special_cache_time === PINNED) item.count++
    else if (special_cache_time > 0) item.cache_time = special_cache_time
    this.ui_resource_list.set(path, item)
  }

  private Free(expired: (item: UIResourceItem) => boolean): void {
    for (const [path, item] of this.ui_resource_list) {
      if (item.count > 0 || !expired(item)) continue
      if (loader.isShown(path)) {
        item.start_time = Global.CurrentFrameTick
        continue
      }
      loader.drop(path)
      this.ui_resource_list.delete(path)
      this.ui_pool.GiveBackObject(item.pool_obj_id)
    }
  }
}
