import { TimeUtil } from '../../../core/TimeUtil'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { Lan } from '../../../core/text/Language'
import { UIFontStyleTemp } from '../../../core/text/UIFontStyle'
import { ItemType } from '../../../declarations/items'
import { PublicClass } from '../../../declarations/PublicClass'
import { GridKeyWordsType, inks, outlines } from '../../../declarations/presentation'
import { assign } from '../../../engine'
import { FitText } from '../../layout/FitText'
import { SetIcon } from '../../resources/Icon'
import { UITool } from '../../UITool'
import { GRID_BTN_WIDTH_HALF, GridObjectBase, LAB_WIDTH } from './GridObjectBase'

const LAB_POS = [10, 69] as const
const LAB_POS2 = [10, 10] as const
const LEFT_TOP_IMAGE_POS = [0, 0] as const
const LEFT_TOP_LAB_POS = [16, 6] as const
/** Beside the mark of a running soul. */
const LEFT_TOP_LAB_X2 = 30
const MID_BTM_IMG_POS = [GRID_BTN_WIDTH_HALF, 60] as const
const RIGHT_TOP_LAB_POS = [15, 10] as const

/** How far the level's plate reaches beyond its text, both sides together. */
const PLATE_MARGIN = 15
const PLATE_HEIGHT = 24
/** Size of the smallest letters, for counts in the millions. */
const SMALLEST = 12

/** Purses: what counts is how much is in them. */
const VALUE_ITEMS = [2207, 2208, 2209, 2210, 2272, 2273, 2274, 2275]

/** Neither an empty text nor 0. */
const IsShown = (value: number | string | null | undefined): value is number | string => !!value

/** With the count or the level in the lower right corner: the common cell. */
export class GridObject1 extends GridObjectBase {
  protected readonly right_btm_lab = this.AddLabel(LAB_POS, { align: 'right', valign: 'bottom' })

  override Reset(): void {
    super.Reset()
    this.ResetLabelPos()
  }

  ResetLabelPos(): void {
    this.right_btm_lab.moveTo(...LAB_POS)
  }

  override UpdateAllComps(): void {
    super.UpdateAllComps()
    this.UpdateLabel(...this.GetNum())
  }

  GetNum(): [visible: boolean, text: string] {
    const config = this.GetConfig()
    if (!config) return [false, '']
    const { item_id, num } = this.m_item_info!
    const { value = 0, level = 0 } = config
    if (VALUE_ITEMS.includes(item_id)) return [true, this.Format(GridKeyWordsType.Num, value)]
    if (level > 0) return [true, this.Format(GridKeyWordsType.Level, level)]
    return num > 0 ? [true, this.Format(GridKeyWordsType.Num, num)] : [false, '']
  }

  override SetNum(value?: number | string | null, consume_num?: number): void {
    if (value != null) this.UpdateLabel(true, value, consume_num)
  }

  /** With a needed count the text is the held one, red where it doesn't reach. */
  override UpdateLabel(visible: boolean, text: number | string, consume_num?: number): void {
    if (!visible || !consume_num) this.Write(this.right_btm_lab, visible ? text : '')
    else {
      const held = Number(text)
      const [color, stroke] = consume_num > held ? ['#EF5541', '#650E0E'] : [inks.onDark, outlines.cell]
      const style = UIFontStyleTemp.SetColorSize(color, 18).SetStroke(stroke)
      SetLabelString(this.right_btm_lab, this.Format(GridKeyWordsType.Consume, held, consume_num), style)
    }
    FitText(this.right_btm_lab, LAB_WIDTH + LAB_POS[0], SMALLEST)
  }

  /** What something costs is never rounded. */
  private Format(type: GridKeyWordsType, num: number, needed?: number): string {
    return Lan(this.GetLableKeyWords(type), UITool.FormatNumWord(num), needed)
  }
}

/** With its number on a plate: equipment beside other equipment. */
export class GridObject2 extends GridObject1 {
  private readonly right_btm_lab_bg = assign(this.AddMark(LAB_POS, 'rsl_frame/level_bg.png'), {
    slice: '0,12,0,12',
    height: PLATE_HEIGHT,
    depth: this.right_btm_lab.depth - 1,
  })

  override UpdateLabel(visible: boolean, text: number | string): void {
    super.UpdateLabel(visible, text)
    const { right_btm_lab: label, right_btm_lab_bg: plate } = this
    plate.visible = label.textWidth > 0
    plate.width = label.textWidth + PLATE_MARGIN
    plate.x = LAB_POS[0] + LAB_WIDTH + PLATE_MARGIN / 2 - plate.width
  }
}

/** With free texts in two corners. */
export class GridObject3 extends GridObject1 {
  private readonly left_top_lab = this.AddLabel(LAB_POS2, { align: 'left', valign: 'top' })

  override Reset(): void {
    super.Reset()
    this.SetLeftTopNum('')
    this.SetRightBottomNum('')
  }

  override UpdateLabel(): void {}

  SetLeftTopNum(text: number | string): void {
    this.Write(this.left_top_lab, text)
  }

  SetRightBottomNum(text: number | string): void {
    this.Write(this.right_btm_lab, text)
  }
}

/** With a text of the screen's own in the middle of the lower edge. */
export class GridObject4 extends GridObjectBase {
  private readonly middle_btm_lab = this.AddLabel(LAB_POS, { align: 'center', valign: 'bottom' })

  override Reset(): void {
    super.Reset()
    this.ResetLabelPos()
    this.UpdateLabel(false, '')
  }

  ResetLabelPos(): void {
    this.middle_btm_lab.moveTo(...LAB_POS)
  }

  override SetNum(value?: number | string | null): void {
    if (IsShown(value)) this.UpdateLabel(true, value)
  }

  override UpdateLabel(visible: boolean, text: number | string): void {
    this.Write(this.middle_btm_lab, visible ? text : '')
  }
}

/** A piece that somebody wears, with the soul in it. */
export class GridObjectEquip extends GridObject2 {
  private readonly left_top_image = this.AddMark(LEFT_TOP_IMAGE_POS, 'mini_main_ui/zhuling.png')
  private readonly left_top_lab = this.AddLabel(LEFT_TOP_LAB_POS, { align: 'left', valign: 'top' })

  override Reset(): void {
    super.Reset()
    this.SetInjectSoulLevel(0)
    this.SetInjectSoulEndTime(0)
  }

  SetInjectSoulLevel(level?: number | null): void {
    SetLabelString(this.left_top_lab, level || '', UIFontStyleTemp.SetColorSize('#9EF769', 20).SetStroke('#12781B'))
  }

  /** In seconds of the server's clock. The mark stays until the screen asks again. */
  SetInjectSoulEndTime(end_time?: number | null): void {
    const is_running = !!end_time && TimeUtil.ServerTime() < end_time
    this.left_top_image.visible = is_running
    this.left_top_lab.x = is_running ? LEFT_TOP_LAB_X2 : LEFT_TOP_LAB_POS[0]
  }
}

/** A gemstone with its stars and level. */
export class GridObjGemstone extends GridObjectBase {
  private readonly mid_btm_image = assign(this.AddMark(MID_BTM_IMG_POS), { anchorX: 0.5 })
  private readonly right_top_lab = this.AddLabel(RIGHT_TOP_LAB_POS, { align: 'right', valign: 'top' })

  override UpdateAllComps(): void {
    super.UpdateAllComps()
    const { type, star = 0, level = 0 } = this.GetConfig() ?? {}
    const is_gemstone = type === ItemType.Gemstone
    this.mid_btm_image.visible = is_gemstone
    if (is_gemstone) SetIcon(this.mid_btm_image, `res/icon/gemstone/star${star}.png`)
    this.Write(this.right_top_lab, is_gemstone ? this.GetLevelName(level) : '', '#414247')
  }

  override SetNum(value?: number | string | null): void {
    if (IsShown(value)) this.UpdateLabel(true, value)
  }

  override UpdateLabel(visible: boolean, text: number | string): void {
    this.Write(this.right_top_lab, visible ? text : '')
  }

  private GetLevelName(level: number): string {
    return PublicClass.GemstoneCtrl.GetInstance().GetGemstoneLevelName(level)
  }
}
