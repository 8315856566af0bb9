/*
 * Moves one line at a time leftwards through a clipped window. Each Update first returns a line
 * that has run out, then starts the next waiting one, and then moves whichever is there, so no
 * call is lost between two lines. The background is made with the first text and hidden when
 * nothing runs.
 */
import { ObjectPool } from '../../../core/ObjectPool'
import { PoolType } from '../../../core/PoolType'
import { assign, Box, clock, Picture } from '../../../engine'
import { WorldNoticeObj } from './MessageObjects'

interface MarqueeConfig {
  bg_width: number
  bg_height: number
  bg_x: number
  bg_y: number
  text_width: number
  text_x: number
  text_start_x: number
  max_content_length: number
  /** Design units in a sixtieth of a second, however often the screen draws. */
  move_speed: number
}

const FRAMES = 60 / 1000

/** Lines that run through a window near the top, one after another. */
export class WorldMarquee {
  readonly waiting: string[] = []
  private readonly pool = new ObjectPool(PoolType.PT_SYS_INFO, WorldNoticeObj)
  private notice_bg: Picture | null = null
  private readonly notice_scrollRect = assign(new Box(), { touch: 'through', clip: true })
  private shown: WorldNoticeObj | null = null

  constructor(private readonly root: Box) {}

  Update(config: MarqueeConfig): void {
    // A line is done after the window's width plus its own: 450 and 30 make 480 units, four
    // seconds at a speed of 2.
    if (this.shown && this.shown.x < config.text_start_x - config.text_width - this.shown.hde_msg_width) this.Leave()
    if (!this.shown && this.waiting.length > 0) this.Start(this.waiting.shift()!, config)
    if (this.shown) this.shown.x -= config.move_speed * clock.delta * FRAMES
    else if (this.notice_bg) this.notice_bg.visible = false
  }

  Close(): void {
    this.waiting.length = 0
    this.Leave()
    if (this.notice_bg) this.notice_bg.visible = false
  }

  private Start(text: string, config: MarqueeConfig): void {
    // Later texts reuse the frame, with the sizes of the first config.
    this.notice_bg ??= this.CreateFrame(config)
    this.notice_bg.visible = true
    this.shown = this.pool.RentObject()!
    this.shown.Show(text, config.max_content_length)
    this.shown.x = config.text_start_x
    this.notice_scrollRect.add(this.shown)
  }

  private Leave(): void {
    this.pool.GiveBackObject(this.shown?.pool_obj_id)
    this.shown = null
  }

  private CreateFrame(config: MarqueeConfig): Picture {
    const { bg_width, bg_height, bg_x, bg_y, text_width, text_x } = config
    const bg = assign(new Picture(), { skin: 'mini_main_ui/world_tip_bg.png', slice: '0,70,0,70' })
    assign(bg, { x: bg_x, y: bg_y, width: bg_width, height: bg_height })
    assign(this.notice_scrollRect, { x: text_x, y: bg_y, width: text_width, height: bg_height })
    // Both become children of the root, so the window's place is counted from the root and not
    // from the background.
    this.root.add(bg).add(this.notice_scrollRect)
    return bg
  }
}
