import { Lan } from '../../../core/text/Language'
import { SetRichLabelStringEx } from '../../../core/text/TextMarkup'
import { assign, Box, Picture, RichText, stopTweens } from '../../../engine'
import { CommonAttrUtil } from '../../../role/CommonAttrUtil'
import { SetIcon } from '../../resources/Icon'

const TEXT_WIDTH = 630
const ATLAS = 'mini_main_ui/'
/** For plain text between and around what has a style of its own. */
const PLAIN = "<span style='c116#24'>{p0}</span>"

/** A text on a background that grows with it. Waits unseen in its pool. */
abstract class MessageObj extends Box {
  declare pool_obj_id: number | null
  protected readonly bg = new Picture()
  protected readonly hde_msg = new RichText()

  /** `edges` are the ends of the background that don't stretch, `text_x` is where the text begins. */
  protected constructor(
    skin: string,
    edges: [left: number, right: number],
    text_x: number,
    private readonly margins: number,
  ) {
    super()
    this.touch = 'through'
    this.bg.skin = ATLAS + skin
    this.bg.slice = `0,${edges[1]},0,${edges[0]}`
    this.hde_msg.x = text_x
    this.hde_msg.centerY = 0
    this.add(this.bg.add(this.hde_msg))
    this.alpha = 0
  }

  Reset(): void {
    stopTweens(this)
    this.alpha = 0
  }

  protected SetText(text: string, height: number): void {
    const [width] = SetRichLabelStringEx(this.hde_msg, text, TEXT_WIDTH)
    this.bg.width = width + this.margins
    this.bg.height = height
  }
}

export class NormalObj extends MessageObj {
  constructor() {
    super('sys_tip_bg.png', [40, 40], 60, 120)
    this.centerX = 0
  }

  Show(text: string, height: number): void {
    this.SetText(text, height)
  }
}

export class SysNoticeObj extends MessageObj {
  constructor() {
    super('sys_notice_bg.png', [89, 62], 95, 120)
  }

  Show(text: string, height: number): void {
    this.SetText(Lan(PLAIN, text), height)
  }
}

/** A change of an attribute: its id and the signed difference. */
export type AttrChange = readonly [attr_index: number, attr_value: number]

export class AttrNoticeObj extends MessageObj {
  private readonly attr_notice_arrow = assign(new Picture(), { x: 10, width: 30, height: 34 })

  constructor() {
    super('attr_notice_bg.png', [20, 32], 42, 74)
    this.bg.add(this.attr_notice_arrow)
  }

  /** `words` has a text for gains and one for losses. */
  Show(
    [index, value]: AttrChange,
    { height, start_x }: { height: number; start_x: number },
    words: { attr_item1: string; attr_item2: string },
  ): void {
    this.x = start_x
    const attributes = CommonAttrUtil.GetInstance()
    const is_gain = value > 0
    const shown = attributes.GetAttrValueShowStr(index, value)
    this.SetText(Lan(is_gain ? words.attr_item1 : words.attr_item2, attributes.GetAttrName(index), shown), height)
    SetIcon(this.attr_notice_arrow, `${ATLAS}attr_notice_arrow${is_gain ? '' : '_2'}.png`)
  }
}

/** One line of the marquee; the window around it clips it. */
export class WorldNoticeObj extends Box {
  declare pool_obj_id: number | null
  private readonly hde_msg = new RichText()
  hde_msg_width = 0

  constructor() {
    super()
    this.touch = 'through'
    this.centerY = 0
    this.add(this.hde_msg)
  }

  Show(text: string, max_width: number): void {
    this.hde_msg_width = SetRichLabelStringEx(this.hde_msg, Lan(PLAIN, text), max_width)[0]
  }
}
