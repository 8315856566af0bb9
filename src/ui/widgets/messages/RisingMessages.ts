import { JsonConfigManager } from '../../../core/JsonConfigManager'
import type { ObjectPool } from '../../../core/ObjectPool'
import { type Box, clock, tween } from '../../../engine'

/** Places in design units, times in milliseconds. */
export interface RisingConfig {
  max_show_num: number
  height: number
  msg_space: number
  /** Where the first line rests, and where all of them go. */
  stay_y: number
  end_y: number
  /** How far below its place a line starts. */
  in_distance: number
  move_ms: number
  stay_second: number
  /** What each further line takes longer to come and stays longer. */
  in_gap_second: number
  stay_gap_second: number
}

/** Where the common messages rest, for screens that have to stay clear of them. */
export const GetMessageConfig = (): RisingConfig =>
  JsonConfigManager.GetInstance().GetPreLoadConfigJson('config_sysinfo')!.normal_config_2

type Line = Box & { pool_obj_id: number | null }

/** Lines that rise, stay and fade in batches. What comes meanwhile waits for the next batch. */
export class RisingMessages<Message, Obj extends Line> {
  readonly waiting: Message[] = []
  private shown_num = 0

  constructor(
    private readonly root: Box,
    private readonly pool: ObjectPool<Obj>,
    private readonly show: (obj: Obj, message: Message) => void,
  ) {}

  Update(config: RisingConfig): void {
    if (this.shown_num > 0 || this.waiting.length === 0) return
    const batch = this.waiting.splice(0, config.max_show_num).map(message => {
      const obj = this.pool.RentObject()!
      this.show(obj, message)
      return obj
    })
    this.shown_num = batch.length
    // Where one line would be cut at the right, all move to the left.
    const excess = Math.max(...batch.map(obj => obj.x + obj.width)) - this.root.width
    for (const [i, obj] of batch.entries()) {
      if (excess > 0) obj.x -= excess
      this.Rise(obj, i, config)
    }
  }

  private Rise(obj: Obj, i: number, config: RisingConfig): void {
    const y = config.stay_y + i * (config.height + config.msg_space)
    obj.y = y + config.in_distance
    this.root.add(obj)
    const fade = () => tween(obj, { alpha: 0, y: config.end_y }, config.move_ms, { ease: 'circIn', done: leave })
    const leave = () => {
      this.shown_num--
      this.pool.GiveBackObject(obj.pool_obj_id)
    }
    const stay = () => clock.once(config.stay_second + i * config.stay_gap_second, obj, fade)
    tween(obj, { alpha: 1, y }, config.move_ms + i * config.in_gap_second, { ease: 'circOut', done: stay })
  }
}
