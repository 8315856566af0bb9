import type { Panel } from '../../engine'
import type { ChatMsgObj } from './ChatMsgBase'
import { ChatMsgVBox } from './ChatMsgVBox'

/** Who has scrolled up by less is still reading the newest message. */
const END_RANGE = 10

/** A chat in a scrolling panel. It follows the newest message, unless the player has scrolled up to read. */
export class ChatLog {
  readonly msg_vbox = new ChatMsgVBox()
  private is_end_wanted = false

  constructor(private readonly panel: Panel) {
    panel.add(this.msg_vbox)
    panel.scrollY.elastic = true
  }

  /** The next list shows its end wherever the player stands: after the player's own words, or in another channel. */
  WantEnd(): void {
    this.is_end_wanted = true
  }

  Show(msg_objs: readonly ChatMsgObj[]): void {
    const { scrollY } = this.panel
    const { value } = scrollY
    const follows = this.is_end_wanted || value >= scrollY.max - END_RANGE
    const in_sight = this.msg_vbox.children.filter(cell => cell.y + cell.height > value)
    const places = in_sight.map(cell => cell.y)
    this.is_end_wanted = false
    this.msg_vbox.ShowMsgs(msg_objs)
    if (follows) {
      scrollY.stop()
      scrollY.value = scrollY.max
      return
    }
    // What the player reads stays in its place when older messages go.
    const anchor = in_sight.findIndex(cell => !cell.destroyed)
    const place = anchor < 0 ? value : value + in_sight[anchor]!.y - places[anchor]!
    if (place !== scrollY.value) scrollY.value = place
  }
}
