import { clock, loader, type Panel } from '../../engine'
import type { ChatMsgObj } from './ChatMsgBase'
import { ChatMsgVBox } from './ChatMsgVBox'

/** Who has scrolled up by less is still reading the newest message. */
const END_RANGE = 10
/** Enough to fill the window; older ones follow in the next frames. */
const CELLS_A_FRAME = 7
/** How far a cell may draw beyond its own box. */
const OVERHANG = 40

/** A chat in a scrolling panel. It follows the newest message, unless the player has scrolled up to read. */
export class ChatLog {
  readonly msg_vbox = new ChatMsgVBox()
  private msg_objs: readonly ChatMsgObj[] = []
  private is_end_wanted = false

  constructor(private readonly panel: Panel) {
    panel.add(this.msg_vbox)
    panel.scrollY.elastic = true
    loader.on('letters', panel, () => this.Update(true))
    panel.scrollY.on('scroll', panel, this.CullLater)
    panel.on('resize', panel, this.CullLater)
    this.msg_vbox.on('resize', panel, this.CullLater)
  }

  /** The next list shows its end wherever the player stands: after the player's own words, or in another channel. */
  WantEnd(): void {
    this.is_end_wanted = true
  }

  Show(msg_objs: readonly ChatMsgObj[]): void {
    this.msg_objs = msg_objs
    this.Update()
    this.is_end_wanted = false
  }

  private readonly CullLater = (): void => clock.later(this.panel, this.Cull)

  /** A new message moves all others: a hundred drawn cells would make that frame a long one. */
  private readonly Cull = (): void => {
    const { height, scrollY } = this.panel
    for (const cell of this.msg_vbox.children)
      cell.culled = cell.y + cell.height < scrollY.value - OVERHANG || cell.y > scrollY.value + height + OVERHANG
  }

  /** Bubbles are measured anew when letters have come that the font lacked. */
  private readonly Update = (is_anew = false): void => {
    const { msg_vbox, panel } = this
    const { scrollY } = panel
    const { value } = scrollY
    const follows = this.is_end_wanted || value >= scrollY.max - END_RANGE
    const in_sight = msg_vbox.children.filter(cell => cell.y + cell.height > value)
    const places = in_sight.map(cell => cell.y)
    if (is_anew) msg_vbox.Clear()
    const is_whole = msg_vbox.ShowMsgs(this.msg_objs, is_anew && !follows ? undefined : CELLS_A_FRAME)
    if (!is_whole) clock.frames(1, panel, this.Update)
    this.CullLater()
    if (follows) {
      scrollY.value = scrollY.max
      return
    }
    // What the player reads stays in its place when older messages come or go.
    const anchor = in_sight.findIndex(cell => !cell.destroyed)
    const place = anchor < 0 ? value : value + in_sight[anchor]!.y - places[anchor]!
    if (place !== scrollY.value) scrollY.shift(place - scrollY.value)
  }
}
