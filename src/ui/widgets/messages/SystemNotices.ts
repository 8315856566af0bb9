/*
 * Shows one notice at a time, in steps spread over calls of Update. One call prepares a line at
 * its start place, the next one sets it sliding, and from there tweens and a timer carry it in,
 * let it rest and take it out. While it slides Update does nothing; when it has left, the line
 * goes back to its pool and the next text may come.
 */
import { ObjectPool } from '../../../core/ObjectPool'
import { PoolType } from '../../../core/PoolType'
import { type Box, clock, tween } from '../../../engine'
import { SysNoticeObj } from './MessageObjects'

interface NoticeConfig {
  height: number
  start_x: number
  start_y: number
  move_ms: number
  stay_second: number
}

/** Lines that slide in from the right edge and out again, one after another. */
export class SystemNotices {
  readonly waiting: string[] = []
  private readonly pool = new ObjectPool(PoolType.PT_SYS_INFO, SysNoticeObj)
  private shown: SysNoticeObj | null = null
  private is_sliding = false

  constructor(private readonly root: Box) {}

  Update(config: NoticeConfig): void {
    if (this.is_sliding) return
    if (this.shown) this.Slide(this.shown, config)
    else if (this.waiting.length > 0) this.Prepare(this.waiting.shift()!, config)
  }

  /** A frame ahead, so that a new text costs the movement nothing. */
  private Prepare(text: string, config: NoticeConfig): void {
    const obj = this.pool.RentObject()!
    obj.Show(text, config.height)
    this.root.add(obj.moveTo(config.start_x, config.start_y))
    this.shown = obj
  }

  private Slide(obj: SysNoticeObj, { start_x, move_ms, stay_second }: NoticeConfig): void {
    this.is_sliding = true
    const slide_out = () => tween(obj, { alpha: 0, x: start_x }, move_ms, { done: leave })
    const leave = () => {
      // Both fields have to be reset, or Update would never take the next text.
      this.is_sliding = false
      this.shown = null
      this.pool.GiveBackObject(obj.pool_obj_id)
    }
    // The value goes to the clock as milliseconds, whatever its name says.
    const stay = () => clock.once(stay_second, obj, slide_out)
    // It rests with its right edge on that of the root: 200 wide in a root of 750, it stops at
    // 550.
    tween(obj, { alpha: 1, x: this.root.width - obj.width }, move_ms, { done: stay })
  }
}
