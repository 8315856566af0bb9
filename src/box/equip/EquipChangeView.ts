/*
 * Lets the player try looks on and save them to one of four outfits, with a tab for each position
 * that the figure shows. What is saved and what is being tried are kept apart by tab, and the try
 * wins wherever the current choice is needed: the mark in the list, the hint, the attributes and
 * the figure. Wearing a look or switching the outfit shows at once and is sent afterwards. A
 * refusal or a refill therefore reads the saved state from the data again.
 */
import type { EquipChangeViewListEquipCell, EquipChangeViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { Caption } from '../../declarations/captions'
import { ConfigUIDepth } from '../../declarations/depths'
import { BaseEventType } from '../../declarations/events'
import { PublicClass } from '../../declarations/PublicClass'
import { inks, outlines } from '../../declarations/presentation'
import { assign, Handler, multiply } from '../../engine'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { NO_APPEARANCE, SUIT_APPEARANCE_START_INDEX } from '../MiniEquipmentdata'
import { ProtocalEquipment } from '../ProtocalEquipment'
import { DressingModel, SHOWN_POSITIONS } from './DressingModel'
import { ListLooks, type Look } from './looks'
import { ShowPair } from './ShowPair'

const OUTFITS = [0, 1, 2, 3]
const ATTRIBUTE_LINES = 6
const ATTRIBUTE_WIDTH = 172
const ATTRIBUTE_SIZE = 18
const MODEL_PLACE = [310, 260] as const

/** Entries of the words for this screen. */
enum Word {
  /** The look can be worn. */
  Free = 0,
  /**
   * First of a run with one entry per tab, so 1 to 4; the outfits likewise use 6 to 9, right
   * before the entry at 10.
   */
  FirstTab = 1,
  FirstOutfit = 6,
  ShowsItself = 10,
  InUse = 11,
  Locked = 12,
  Dress = 13,
  NoAttributes = 24,
}

const DEFAULT_ICON = 'equip_change/equip_change_default.png'
const DEFAULT_PLACE = { x: 27, y: 27, width: 56, height: 56 }
const ICON_PLACE = { x: 12, y: 11, width: 86, height: 86 }

/** Of a look that the player doesn't have. */
const SHAPE = multiply(0.3, 0.2, 0.12)
const EMPTY_FRAME = 'rsl_frame/quality_bg.png'

const GetFrame = (quality: number) => PublicClass.GridCtrl.GetInstance().GetIconFrameByQuality(quality)
const controller = () => PublicClass.MiniEquipmentCtrl.GetInstance()
const data = () => controller().GetData()
const main_screen = () => PublicClass.MainNavigate.GetInstance()

export interface EquipChangeView extends EquipChangeViewScene {}

/** Four outfits, each with a look of its own for every piece that the figure shows. */
export class EquipChangeView extends H5BaseView {
  private tab = 0
  private outfit = 0
  /** By tab: what the outfit shows, and what the player is trying on. */
  private saved: number[] = []
  /**
   * Undefined means that nothing is being tried on that tab. Choosing the saved look again still
   * leaves an entry here.
   */
  private pending: (number | undefined)[] = []
  private is_server_change = false
  private model: DressingModel | null = null

  constructor() {
    super('EquipChangeView')
    this.depth = ConfigUIDepth.UI_UP
  }

  /**
   * Picks the first tab by position; an unknown or absent one keeps the tab as it is. It has to be
   * called before InitUI, since nothing is redrawn here.
   */
  SetSubData(sub_data?: { subtype?: number }): void {
    const tab = (SHOWN_POSITIONS as readonly number[]).indexOf(sub_data?.subtype ?? -1)
    if (tab >= 0) this.tab = tab
  }

  /** The server has told of an outfit or a choice. */
  UpdateServerChange(): void {
    this.is_server_change = true
  }

  override InitUI(): void {
    // The scene has a fifth tab, but there are only four positions, on tabs 0 to 3.
    this.tab_btn_4.visible = this.tab_redpoint_4.visible = false
    SetButtonTextIcon(this.btn_equip, Caption.Change)
    SetLabelString(this.text_dress, data().GetEquipChangeWord(Word.Dress))
    this.list_equip.render = new Handler(this, this.UpdateCell)
    // Comes before the view is filled, because cells and hint compare their look with the saved
    // ones.
    this.LoadOutfit(data().GetCurSelectAppearancePrefab())
    this.StyleTabs()
    this.UpdateView()
    this.ScrollToChoice()
    // Without a ready callback the figure starts out as the role looks now, and is dressed from
    // the first try, switch or reload after it has loaded.
    this.model = new DressingModel(...MODEL_PLACE)
    this.top_bg.add(this.model)
    for (const tab of SHOWN_POSITIONS.keys()) this.UpdateTabRedPoint(tab)
  }

  override InitEvent(): void {
    this.Tap(this.btn_equip, this.OnEquip)
    this.Tap(this.btn_shop, () => PublicClass.ShopCtrl.GetInstance().OpenView())
    this.Tap(this.btn_all_attr, () => controller().OpenEquipAppearanceAttrView())
    for (const tab of SHOWN_POSITIONS.keys()) {
      this.Tap(this.Comp(`tab_btn_${tab}`), () => this.SwitchTab(tab))
    }
    for (const outfit of OUTFITS) this.Tap(this.Comp(`btn_prefab_${outfit}`), () => this.SwitchPrefab(outfit))
    this.Listen(BaseEventType.REFILLED, this.ShowSaved)
    this.Listen(BaseEventType.REQUEST_REFUSED, this.ShowSaved)
  }

  override RemoveFromStage(): void {
    // Closing counts as having seen the open tab, just like switching away from it. This goes
    // first, so the main screen's marks are updated after it.
    data().SetAppearanceActiveNewActive(this.pos_type, null, false)
    for (const pos_type of SHOWN_POSITIONS) main_screen().UpdateEquipAppearanceStatus(pos_type)
    if (this.is_server_change) main_screen().TryUpdateMainRoleModel()
  }

  /** All looks of a tab's position; the window calls it without a tab. */
  UpdateView(tab = this.tab): void {
    const pos_type = SHOWN_POSITIONS[tab]
    const looks = pos_type === undefined ? null : ListLooks(data(), pos_type)
    if (!looks) return
    this.list_equip.items = looks
    this.UpdateChoice()
  }

  private get pos_type(): (typeof SHOWN_POSITIONS)[number] {
    return SHOWN_POSITIONS[this.tab]!
  }

  private ChoiceOf(tab: number): number {
    // Falls back only on undefined, so a tried look with index 0 still counts as a choice.
    return this.pending[tab] ?? this.saved[tab]!
  }

  /** Outfit and choice show before the server has them, and a cut line may have swallowed either. */
  private ShowSaved(): void {
    // Kept aside because LoadOutfit empties the tries.
    const { outfit, pending } = this
    this.LoadOutfit(data().GetCurSelectAppearancePrefab())
    // Tries survive only if the outfit is still the same one; those made for another outfit are
    // dropped.
    if (this.outfit === outfit) this.pending = pending
    this.UpdateView()
    this.ChangeRoleSkin()
  }

  /**
   * Makes an outfit the current one on this screen only: reads its four saved looks, forgets the
   * tries and restyles the buttons. List and figure are left to the caller.
   */
  private LoadOutfit(outfit: number): void {
    this.outfit = outfit
    this.saved = SHOWN_POSITIONS.map(pos_type => data().GetSelectAppearanceInPrefab(outfit, pos_type))
    this.pending = []
    for (const index of OUTFITS) {
      const button = this.Comp(`btn_prefab_${index}`)
      const is_current = index === outfit
      button.skin = `rsl_img/btn-${is_current ? 'gold' : 'wood'}_xs.png`
      const style = UIFontStyleTemp.SetColorSize(inks.onColor, 22)
      SetLabelString(
        button,
        data().GetEquipChangeWord(Word.FirstOutfit + index),
        style.SetStroke(is_current ? outlines.gold : outlines.wood),
      )
    }
  }

  private StyleTabs(): void {
    for (const tab of SHOWN_POSITIONS.keys()) {
      const button = this.Comp(`tab_btn_${tab}`)
      const is_current = tab === this.tab
      button.skin = `rsl_img/btn2-${is_current ? 2 : 1}.png`
      const style = is_current
        ? UIFontStyleTemp.SetColorSize(inks.onColor, 24).SetStroke(outlines.gold)
        : UIFontStyleTemp.SetColorSize(inks.second, 24)
      SetLabelString(button, data().GetEquipChangeWord(Word.FirstTab + tab), style)
    }
  }

  private UpdateTabRedPoint(tab: number): void {
    const is_new = data().IsNewAppearanceActiveByPosType(SHOWN_POSITIONS[tab]!)
    this.Comp(`tab_redpoint_${tab}`).visible = is_new
  }

  private UpdateCell(cell: EquipChangeViewListEquipCell<Look>): void {
    const { index, is_active } = cell.item
    // The entry for no look stands for the piece itself: it has its own icon and a smaller place,
    // an empty frame, and is never marked as new.
    const is_itself = index === NO_APPEARANCE
    const icon = cell.cell_img_equip
    assign(icon, is_itself ? DEFAULT_PLACE : ICON_PLACE, { alpha: is_active ? 1 : 0.7 })
    icon.colors = is_active ? null : SHAPE
    SetIcon(icon, is_itself ? DEFAULT_ICON : data().GetEquipIcon(this.pos_type, index))
    cell.cell_bg.skin = is_itself || !is_active ? EMPTY_FRAME : GetFrame(data().GetSuitQuality(index))
    cell.cell_img_select.visible = index === this.ChoiceOf(this.tab)
    cell.cell_gou.visible = index === this.saved[this.tab]
    cell.cell_img_lock.visible = !is_active
    const is_new = !is_itself && data().IsNewAppearanceActiveByIndex(this.pos_type, index)
    cell.cell_img_redpoint.visible = is_new
    this.Tap(cell, () => this.OnLook(index))
  }

  /**
   * Only tries the look on, and nothing is sent. A look marked as new loses its mark with this
   * tap, and the tab's red point is then worked out again from those that remain.
   */
  private OnLook(index: number): void {
    this.pending[this.tab] = index
    if (data().IsNewAppearanceActiveByIndex(this.pos_type, index)) {
      data().SetAppearanceActiveNewActive(this.pos_type, index, false)
      this.UpdateTabRedPoint(this.tab)
    }
    this.list_equip.refresh()
    this.UpdateChoice()
    this.ChangeRoleSkin()
  }

  /** Whether the look that the player is trying on can be worn, and what it gives. */
  private UpdateChoice(): void {
    const choice = this.ChoiceOf(this.tab)
    const look = (this.list_equip.items as Look[]).find(({ index }) => index === choice)
    let tip = Word.Free
    // Locked is tested first, so a look that isn't owned says so even if it is the saved one. The
    // button shows only when neither case holds, that is for an owned look that differs from the
    // saved one.
    if (look && !look.is_active) tip = Word.Locked
    else if (choice === this.saved[this.tab]) tip = choice === NO_APPEARANCE ? Word.ShowsItself : Word.InUse
    this.btn_equip.visible = tip === Word.Free
    SetLabelString(this.text_tips, data().GetEquipChangeWord(tip))
    this.UpdateDressAttr(choice)
  }

  private UpdateDressAttr(choice: number): void {
    // Looks below the start of the suits have no attributes, so the box gives way to a line of
    // text.
    const attrs = choice >= SUIT_APPEARANCE_START_INDEX && data().GetAppearanceAttrList(choice, this.pos_type)
    this.attr_box.visible = !!attrs
    SetLabelString(this.text_dress_attr, attrs ? '' : data().GetEquipChangeWord(Word.NoAttributes))
    for (let line = 1; line <= ATTRIBUTE_LINES; line++) {
      // Lines past the last attribute get no type and therefore an empty title, which clears what
      // the previous look left there.
      const [type, value] = (attrs || [])[line - 1] ?? []
      const words = CommonAttrUtil.GetInstance()
      const title = type === undefined ? '' : `${words.GetAttrName(type)}:`
      const [name, num] = [this.Comp(`lab_attr_name${line}`), this.Comp(`lab_attr_num${line}`)]
      ShowPair(name, num, [title, words.GetAttrValueShowStr(type, value)], ATTRIBUTE_WIDTH, ATTRIBUTE_SIZE)
    }
  }

  /**
   * Relies on UpdateChoice to offer the button only for looks that can be worn; here just a
   * missing or unchanged try is turned away.
   */
  private OnEquip(): void {
    const choice = this.pending[this.tab]
    if (choice === undefined || choice === this.saved[this.tab]) return
    // Saved before the server has agreed, so the tick moves and the button goes at once. If the
    // request is refused, ShowSaved puts the data's state back.
    this.saved[this.tab] = choice
    this.UpdateView()
    ProtocalEquipment.GetInstance().CSSetEquipAppearance(this.outfit, this.pos_type, choice)
  }

  /**
   * The tab stays, but tries made for the previous outfit are lost. The current outfit is left
   * alone, so tapping it keeps the tries and sends nothing.
   */
  private SwitchPrefab(outfit: number): void {
    if (outfit === this.outfit) return
    this.LoadOutfit(outfit)
    this.UpdateView()
    this.ScrollToChoice()
    this.ChangeRoleSkin()
    ProtocalEquipment.GetInstance().CSSetEquipAppearancePrefab(outfit)
  }

  /** Whoever leaves a tab has seen what was new there. */
  private SwitchTab(tab: number): void {
    if (tab === this.tab) return
    // Must run before the tab changes, since the position is derived from it; otherwise the marks
    // of the tab just entered would be wiped.
    data().SetAppearanceActiveNewActive(this.pos_type, null, false)
    this.UpdateTabRedPoint(this.tab)
    this.tab = tab
    this.StyleTabs()
    this.UpdateView()
    this.ScrollToChoice()
  }

  /** Brings the shown look into sight, below the line before it. */
  private ScrollToChoice(): void {
    const place = (this.list_equip.items as Look[]).findIndex(({ index }) => index === this.ChoiceOf(this.tab))
    // Goes one line back from the look: with four columns, place 9 scrolls to 5. Looks in the
    // first line, or one that isn't found at -1, scroll to 0.
    this.list_equip.scrollTo(Math.max(0, place - this.list_equip.columns))
  }

  /**
   * Dresses all four positions and not just the open tab, so tries on other tabs stay visible
   * together.
   */
  private ChangeRoleSkin(): void {
    this.model?.Dress(pos_type => {
      const choice = this.ChoiceOf(SHOWN_POSITIONS.indexOf(pos_type))
      // A negative choice means no look of its own, so the figure gets the position's default one.
      return choice < 0 ? data().GetSelectDefaultAppearance(pos_type) : choice
    })
  }
}
