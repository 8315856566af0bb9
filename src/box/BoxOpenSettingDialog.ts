/*
 * Shows the rules for automatic opening and passes the player's changes to the box controller.
 * Three tables, CHOICES, SWITCHES and WORDS, tie the scene's widgets to the controller's getters
 * and setters, so InitEvent and UpdateView can simply walk through them. One list widget serves
 * all the choices, and open_choice says which of them it belongs to at the moment. The dialog
 * keeps no copy of the settings: UpdateView reads them from the controller each time it draws.
 */
import type { BoxOpenSettingDialogListItemsCell, BoxOpenSettingDialogScene } from '../../generated/scenes'
import { SoundManager, UISoundType } from '../core/SoundManager'
import { SetLabelString, SetLabelStyle } from '../core/text/LabelStyle'
import { UIFontStyleTemp } from '../core/text/UIFontStyle'
import { BoxWord } from '../declarations/box'
import { Caption } from '../declarations/captions'
import { ConfigDialogDepth } from '../declarations/depths'
import { FunctionRemindType } from '../declarations/FunctionRemindType'
import { PublicClass } from '../declarations/PublicClass'
import { inks } from '../declarations/presentation'
import { assign, Handler, type Label } from '../engine'
import { GameUtil } from '../platform/GameUtil'
import { CommonAttrUtil } from '../role/CommonAttrUtil'
import { H5BaseDialog } from '../ui/base/H5BaseDialog'
import { ShowQualityName } from '../ui/QualityName'
import { SetButtonTextIcon } from '../ui/resources/Icon'
import { SetDialogTitle } from '../ui/windows/DialogTitle'
import type { Box } from './Box'

/**
 * Size of the texts in the list and, outside the English platform, on the openers.
 */
const SIZE = 24
const SIZE_ENGLISH = 20
const CELL_HEIGHT = 46
const LIST_MARGIN = 6
/** The lower area's place and the frame's height on the half and on the full page. */
const HALF = { lower_y: 300, height: 556 }
const FULL = { lower_y: 702, height: 958 }

/**
 * Picks the scene's member names that fit a pattern, so a misspelt or missing widget in the tables
 * below fails to compile.
 */
type Member<Pattern = string> = Extract<keyof BoxOpenSettingDialogScene, Pattern>

/** What opens a list: its widgets, the texts, which of them is chosen, and what a choice does. */
interface Choice {
  opener: Member<`btn_${string}` | `${string}_btn`>
  label: Member<`${string}_label`>
  arrow: Member<`${string}_img`>
  texts(box: Box): string[]
  chosen(box: Box): number
  /**
   * Gets the index into texts(), not the place in the list, which may be drawn in reverse.
   */
  choose(box: Box, index: number): void
  is_quality?: boolean
}

/**
 * The two special conditions offer the same pair of lists, so each of these functions serves two
 * openers.
 */
const first = (box: Box) => box.GetBoxBasicConfig('condition_00_desc')
const second = (box: Box) => box.GetBoxBasicConfig('condition_01_desc')

const CHOICES: Choice[] = [
  {
    opener: 'btn_quality_selector',
    label: 'equip_quality_desc_label',
    arrow: 'arrow_1_img',
    // The first entry is left out, so index 0 means the second text. Write adds the 1 back to find
    // the quality: index 2 shows entry 3 of the config in the style of quality 3.
    texts: box => box.GetBoxBasicConfig('condition_quality_desc').slice(1),
    chosen: box => box.GetEquipQualitySelectedIndex(),
    choose: (box, index) => box.UpdateEquipQualitySelected(index),
    is_quality: true,
  },
  {
    opener: 'btn_baseattr_selector',
    label: 'baseattr_desc_label',
    arrow: 'baseattr_arrow_img',
    texts: box => box.GetBoxBasicConfig('condition_baseattr_desc'),
    chosen: box => box.GetBaseAttrSelectedIndex(),
    choose: (box, index) => box.UpdateBaseAttrSelected(index),
  },
  {
    opener: 'cd_0_0_btn',
    label: 'cd_desc_0_0_label',
    arrow: 'cd_arrow_0_0_img',
    texts: first,
    chosen: box => box.GetCD00SelectedIndex(),
    choose: (box, index) => box.UpdateCD00Selected(index),
  },
  {
    opener: 'cd_0_1_btn',
    label: 'cd_desc_0_1_label',
    arrow: 'cd_arrow_0_1_img',
    texts: second,
    chosen: box => box.GetCD01SelectedIndex(),
    choose: (box, index) => box.UpdateCD01Selected(index),
  },
  {
    opener: 'cd_1_0_btn',
    label: 'cd_desc_1_0_label',
    arrow: 'cd_arrow_1_0_img',
    texts: first,
    chosen: box => box.GetCD10SelectedIndex(),
    choose: (box, index) => box.UpdateCD10Selected(index),
  },
  {
    opener: 'cd_1_1_btn',
    label: 'cd_desc_1_1_label',
    arrow: 'cd_arrow_1_1_img',
    texts: second,
    chosen: box => box.GetCD11SelectedIndex(),
    choose: (box, index) => box.UpdateCD11Selected(index),
  },
  {
    opener: 'op_sel_btn',
    label: 'op_desc_label',
    arrow: 'op_arrow_img',
    texts: box => box.GetBoxBasicConfig('condition_num_desc'),
    chosen: box => box.GetOpenCountSelectedIndex(),
    choose: (box, index) => box.UpdateOpenCountSelected(index),
  },
]

/** Tap target, tick, whether it shows, what a tap does. */
const SWITCHES: [
  target: Member,
  tick: Member<`check_${string}`>,
  is_on: (box: Box) => boolean,
  turn: (box: Box) => void,
][] = [
  ['img_selector_0', 'check_selector_0', box => box.IsEnableCondition0(), box => box.SwitchCondition0()],
  ['img_selector_1', 'check_selector_1', box => box.IsEnableCondition1(), box => box.SwitchCondition1()],
  ['img_selector_2', 'check_selector_2', box => box.IsEnableCondition2(), box => box.SwitchCondition2()],
  [
    'btn_stop_when_coupon_max',
    'check_stop_when_coupon_max',
    box => box.IsStopAtCouponMax(),
    box => box.SwitchStopAtCouponMax(),
  ],
]

/** Labels with fixed words. */
const WORDS = [
  ['lbl_handel_desc', BoxWord.TheRest],
  ['lbl_quality_desc', BoxWord.LowestQuality],
  ['lbl_baseattr_desc', BoxWord.BetterAttributes],
  ['lbl_condition_desc_0', BoxWord.FirstSpecials],
  ['lbl_condition_desc_1', BoxWord.SecondSpecials],
  ['lbl_condition_desc_2', BoxWord.KeepsMythic],
  ['lbl_condition_desc_3', BoxWord.OneSetIsEnough],
  ['lbl_condition_desc_4', BoxWord.AtATime],
  ['lbl_full_page', BoxWord.MoreRules],
] as const

export interface BoxOpenSettingDialog extends BoxOpenSettingDialogScene {}

/** What automatic opening keeps for the player, and its start. Settings change when the server has answered. */
export class BoxOpenSettingDialog extends H5BaseDialog {
  /**
   * Read here but not changed: a tap on the switch passes the wanted state to the controller.
   * UpdateView must run after a change for the new layout to show.
   */
  is_full_page = false
  private readonly mgr = PublicClass.Box.GetInstance()
  /**
   * The choice whose list is open, or null. UpdateView derives the list and the direction of the
   * arrows from it.
   */
  private open_choice: Choice | null = null

  constructor() {
    super('BoxOpenSettingDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
    this.click_bg_handel = new Handler(this, this.CloseSelf)
  }

  override InitUI(): void {
    for (const [name, word] of WORDS) SetLabelString(this.Comp(name), this.mgr.GetWorld(word))
    SetDialogTitle(this.lab_title, this.title_bg, this.mgr.GetWorld(BoxWord.AutoOpening))
    SetButtonTextIcon(this.btn_handle, Caption.SellSmall)
    SetButtonTextIcon(this.btn_start, Caption.Start)
  }

  override InitEvent(): void {
    this.btn_close.on('tap', this, this.CloseSelf)
    this.Tap(this.btn_start, this.ClickStartBtn)
    this.img_full_page.on('tap', this, () => this.mgr.ChangeAutoOpenSettingViewToFull(!this.is_full_page))
    this.btn_close_list.on('tap', this, this.CloseList)
    // A tap does not touch the tick itself. The tick follows is_on at the next UpdateView, so it
    // shows what the controller holds.
    for (const [target, , , turn] of SWITCHES) this.Tap(this.Comp(target), () => turn(this.mgr))
    for (const choice of CHOICES) this.Tap(this.Comp(choice.opener), () => this.OpenList(choice))
    this.list_items.selectable = true
    this.list_items.render = new Handler(this, this.UpdateListItem)
    this.list_items.select = new Handler(this, this.Choose)
  }

  override OnDisplay(): void {
    this.UpdateView()
    this.mgr.NotifyAutoOpenSettingViewOpen()
    PublicClass.FunctionRemindCtrl.GetInstance().CheckRemindForce(FunctionRemindType.BOX_AUTO_OPEN_SETTING_VIEW)
  }

  /**
   * Redraws everything from the controller's state and may be called at any time; while the dialog
   * is closed it does nothing.
   */
  UpdateView(): void {
    if (!this.is_open) return
    const { lower_y, height } = this.is_full_page ? FULL : HALF
    this.box_area_m.visible = this.is_full_page
    this.box_area_u.y = lower_y
    // Centering is needed again just when the height changes, as between 556 and 958; other
    // redraws leave the dialog where it is.
    if (this.height !== height) {
      this.height = height
      this.CenterDialog()
    }
    this.img_arrow_full_page.rotation = this.is_full_page ? 0 : 180
    const coupon = CommonAttrUtil.GetInstance().FormatStringDesc(this.mgr.GetWorld(BoxWord.StopWhenFull), [
      this.mgr.GetChallengeCouponName(),
    ])
    SetLabelString(this.lbl_stop_at_coupon_max_desc, coupon)
    for (const [, tick, is_on] of SWITCHES) this.Comp(tick).child('img_check').visible = is_on(this.mgr)
    for (const choice of CHOICES) this.UpdateChoice(choice)
    this.UpdateList()
  }

  private UpdateChoice(choice: Choice): void {
    const index = choice.chosen(this.mgr)
    // The English platform gets smaller letters on the openers. The list's cells keep the normal
    // size.
    const size = GameUtil.IsENPlatform() ? SIZE_ENGLISH : SIZE
    this.Write(this.Comp(choice.label), choice, index, size)
    this.Comp(choice.arrow).rotation = this.open_choice === choice ? 180 : 0
  }

  private Write(label: Label, choice: Choice, index: number, size: number): void {
    // An index without a text leaves the label empty instead of failing.
    const text = choice.texts(this.mgr)[index] ?? ''
    // Quality numbers are one ahead of the indexes, because the texts start at the second entry of
    // the config.
    if (choice.is_quality) ShowQualityName(label, index + 1, size, text)
    else SetLabelString(label, text)
  }

  private OpenList(choice: Choice): void {
    this.open_choice = choice
    this.UpdateView()
  }

  /** The list rises from its opener, or hangs from it where the screen ends; the first text lies next to it. */
  private UpdateList(): void {
    const { open_choice: choice, list_items: list, img_list_bg: bg } = this
    this.box_list.visible = choice !== null
    if (!choice) return
    const opener = this.Comp(choice.opener)
    // The opener's upper left corner in the dialog's own coordinates, in which the list is placed
    // too.
    const corner = opener.toNode(0, 0, this)
    // The items are indexes into the texts, so an item still names its text after the order has
    // been turned round.
    const places = choice.texts(this.mgr).map((_, index) => index)
    const height = places.length * CELL_HEIGHT
    // Five texts make a height of 230. With the opener at 300 the list starts at 64 and its
    // background at 58; the background is 242 high and so ends at 300, right at the opener's edge.
    const top = corner.y - LIST_MARGIN - height
    // Measured on the stage and not in the dialog, since it is the screen's upper edge that the
    // background must not cross.
    const rises = this.toStage(0, top - LIST_MARGIN).y >= 0
    assign(list, { rows: places.length, width: opener.width, height, selected: -1 })
    list.moveTo(corner.x, rises ? top : corner.y + opener.height + LIST_MARGIN)
    assign(bg, { width: opener.width + 2 * LIST_MARGIN, height: height + 2 * LIST_MARGIN })
    // Uses the list's position, so the list has to be moved first.
    bg.moveTo(list.x - LIST_MARGIN, list.y - LIST_MARGIN)
    // Reversed when rising: five texts become 4, 3, 2, 1, 0, which puts the first text at the
    // bottom, beside the opener.
    list.items = rises ? places.reverse() : places
  }

  private UpdateListItem(cell: BoxOpenSettingDialogListItemsCell<number>): void {
    // The list takes the width of its opener, so cells and labels have to follow it at each
    // drawing.
    cell.width = cell.label.width = this.list_items.width
    // Only the qualities have colors of their own.
    SetLabelStyle(cell.label, UIFontStyleTemp.SetColorSize(inks.onDark, SIZE))
    // A choice closes the list before its cells are drawn anew.
    if (this.open_choice) this.Write(cell.label, this.open_choice, cell.item, SIZE)
  }

  private Choose(place: number): void {
    const choice = this.open_choice
    // Turns the place into the index of the text. In a rising list of five, place 4 gives index 0.
    // A place outside the items, such as the -1 set by UpdateList, gives undefined and is ignored
    // below.
    const index = this.list_items.items[place] as number
    if (!choice || index === undefined) return
    SoundManager.GetInstance().PlayUISound()
    choice.choose(this.mgr, index)
    // Closing redraws the openers too, so a setting that the controller has already changed shows
    // at once.
    this.CloseList()
  }

  /**
   * Also runs when no list is open; the redraw then changes nothing about the list.
   */
  private CloseList(): void {
    this.open_choice = null
    this.UpdateView()
  }

  private ClickStartBtn(): void {
    // Without boxes the dialog stays open and a note tells why. The controller hears of the tap in
    // both cases.
    if (this.mgr.GetBoxCount() > 0) {
      this.mgr.StartAutoOpenBox()
      this.CloseDialog()
    } else this.mgr.CommonNote(this.mgr.GetBoxBasicConfig('note_box_lack'))
    this.mgr.NotifyClickAutoOpen()
  }

  /**
   * For the player's own closing, by the button or the background, which has a sound. Starting the
   * automatic opening calls CloseDialog directly and skips it.
   */
  private CloseSelf(): void {
    this.CloseDialog()
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_COMMON_VIEW)
  }
}
