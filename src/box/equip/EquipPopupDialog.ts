/*
 * Shows one piece of equipment as a stack of sections: base attributes, up to two special
 * attributes, and the soul of the piece's position. SetSubData has to supply the piece first,
 * because AfterLoad closes the view without one and the later drawing methods rely on it.
 * UpdateView redraws everything, and the dialog's height follows from which sections turned out to
 * be visible. For the player's own piece the soul is read from the shared equipment data, while
 * for another piece the values of the request come first. SecUpdate redraws just the soul section
 * while its time runs.
 */
import type { EquipPopupDialogScene } from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { AttributeType } from '../../declarations/attributes'
import { PublicClass } from '../../declarations/PublicClass'
import { GridStyle, inks } from '../../declarations/presentation'
import type { Label } from '../../engine'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import type { MiniEquipInfo } from '../../role/MiniEquipInfo'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { ShowQualityName } from '../../ui/QualityName'
import { Toast } from '../../ui/Toast'
import { UITool } from '../../ui/UITool'
import { OpenFramed } from '../../ui/windows/CommonBGDialog'
import { BaseAttributesOf } from '../compare'
import type { MiniEquipmentCtrl } from '../MiniEquipmentCtrl'
import type { MiniEquipmentdata } from '../MiniEquipmentdata'
import { AddDescription, AttributePair } from './AttributePairs'
import { GetDuration, GetSoulValue } from './soul_texts'

/** The piece, and how to show it: of another player with that player's soul, of a reward with its table's values. */
export type EquipPopupRequest = [
  equip?: MiniEquipInfo | null,
  is_own?: boolean,
  inject_soul_level?: number | null,
  inject_soul_end_time?: number | null,
  dont_show_inject_soul?: boolean,
  show_base_attr_list?: readonly number[],
]

/**
 * Two columns at x 27 and 242 and two rows at y 192 and 229, measured in the dialog itself. Each
 * type is also the index under which its value is looked up.
 */
const BASE_ATTRIBUTES = [
  { type: AttributeType.AT_ATTACK_SPEED, place: [27, 192] },
  { type: AttributeType.AT_HP, place: [242, 192] },
  { type: AttributeType.AT_ATTACK, place: [27, 229] },
  { type: AttributeType.AT_DEFENSE, place: [242, 229] },
] as const
/**
 * The index is the slot of the special attribute. These places are measured inside sp_attr_box,
 * not in the dialog.
 */
const SPECIAL_PLACES = [
  [27, 74],
  [242, 74],
] as const
/**
 * Added to the y of a special attribute to place its description: 74 + 32 = 106.
 */
const DESCRIPTION_BELOW = 32

/**
 * The dialog's height is this plus the height of each optional section shown: 275 alone, 275 + 195
 * + 192 = 662 with both.
 */
const BASE_HEIGHT = 275
const SPECIAL_HEIGHT = 195
const SOUL_HEIGHT = 192
const SOUL_Y = 292
/**
 * The soul box has to start lower when the special attributes stand above it, so a change to that
 * section's layout touches this value as well as SPECIAL_HEIGHT.
 */
const SOUL_Y_BELOW_SPECIALS = 489

/**
 * Index of the word that OnAppearance shows with the opening level filled in.
 */
const WORD_APPEARANCE_LEVEL = 26

export interface EquipPopupDialog extends EquipPopupDialogScene {}

/** One piece of equipment in detail; the player's own leads on to its looks and its soul. */
export class EquipPopupDialog extends H5BaseView {
  private m_item_info: MiniEquipInfo | null = null
  private m_is_self_equip = false
  /**
   * Null means that the request gave no level. A given 0 is a real value and is kept.
   */
  private inject_soul_level: number | null = null
  private inject_soul_end_time: number | null = null
  private dont_show_inject_soul = false
  /**
   * Indexed by attribute type, not by display order; an absent or zero entry leaves the piece's
   * own value in force.
   */
  private show_base_attr_list: readonly number[] = []
  /**
   * Filled at the first update and reused afterwards, so repeated updates don't pile up labels.
   */
  private readonly base_attrs = new Map<AttributeType, AttributePair>()
  /**
   * Indexed by slot and filled when a slot is first needed, so the second entry may be missing.
   */
  private readonly sp_attrs: { pair: AttributePair; desc: Label }[] = []

  constructor(
    private readonly _ctrl: MiniEquipmentCtrl,
    private readonly _data: MiniEquipmentdata,
  ) {
    super('EquipPopupDialog')
  }

  /**
   * Without a piece the whole request is ignored and the fields keep what they had.
   */
  SetSubData(request?: EquipPopupRequest | null): void {
    const [equip, is_own, level, end_time, hide_soul, base_values] = request ?? []
    if (!equip) return
    this.m_item_info = equip.CloneCommonInfo()
    this.m_is_self_equip = !!is_own
    this.inject_soul_level = level ?? null
    this.inject_soul_end_time = end_time ?? null
    this.dont_show_inject_soul = !!hide_soul
    this.show_base_attr_list = base_values ?? []
  }

  /** Nothing shows without a piece that the tables know. */
  override AfterLoad(): void {
    if (!this.m_item_info?.GetItemConfig()) this.CloseView()
  }

  override InitUI(): void {
    this.btn_inject_soul.visible = this.m_is_self_equip
    this.UpdateAppearanceButton()
    SetLabelString(this.lab_base_title, Lan(10011))
    SetLabelString(this.lab_sp_title, Lan(10012))
    SetLabelString(this.lab_inject_soul_title, Lan(10013))
  }

  override InitEvent(): void {
    this.Tap(this.btn_appearance, this.OnAppearance)
    // Another player's soul leads nowhere.
    if (!this.m_is_self_equip) return
    // The button lies in the box, and takes its own taps since the guide's hand keeps them from the box.
    for (const part of [this.btn_inject_soul, this.inject_soul_box]) {
      this.Tap(part, event => {
        // Button and box share this handler and one lies in the other, so a tap that went on from
        // the button to the box would open the window twice.
        event.stop()
        OpenFramed('InjectSoulBase', this.m_item_info)
      })
    }
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    this.UpdateIcon()
    this.UpdateTitle()
    this.UpdateAllAttr()
  }

  /** The worn piece of a position has changed. */
  FlushSelfInfo(pos_type: number): void {
    if (!this.m_is_self_equip || this.m_item_info?.GetPosType() !== pos_type) return
    // When the data has no piece for the position, the one already shown stays.
    this.m_item_info = this._data.GetListEquipInfoClone(pos_type) ?? this.m_item_info
    this.UpdateView()
  }

  SecUpdate(): void {
    if (!this.is_open || !this.m_item_info) return
    const end_time = this.GetInjectSoulEndTime()
    // The equal case matters: with an end time of 500, the tick at 500 still redraws and replaces
    // the last duration with the expired text. No y is passed, so the box stays where
    // UpdateAllAttr put it.
    if (end_time > 0 && end_time >= TimeUtil.ServerTime()) this.UpdateAllInjectSoulAttr()
  }

  private get pos_type(): number {
    return this.m_item_info?.GetPosType() ?? 0
  }

  /**
   * For the player's own piece the request's level is ignored. Otherwise a given level wins, even
   * 0, and a missing one falls back to the data for the position and then to 0.
   */
  private GetInjectSoulLevel(): number {
    const given = this.m_is_self_equip ? null : this.inject_soul_level
    return given ?? this._data.GetInjectSoulLevel(this.pos_type) ?? 0
  }

  private GetInjectSoulEndTime(): number {
    const given = this.m_is_self_equip ? null : this.inject_soul_end_time
    return given ?? this._data.GetInjectSoulEndTime(this.pos_type) ?? 0
  }

  private UpdateAppearanceButton(): void {
    const is_shown =
      this.m_is_self_equip &&
      MainRoleInfo.GetInstance().GetLevel() >= this._data.GetEquipChangeOpenLevel() &&
      this._data.IsHasEquipAppearance(this.pos_type)
    this.btn_appearance.visible = is_shown
    // Tied to is_shown so that the red point can't remain without its button.
    this.img_equip_change_redpoint.visible = is_shown && this._data.IsNewAppearanceActiveByPosType(this.pos_type)
  }

  private UpdateIcon(): void {
    const cells = PublicClass.GridPoolManager.GetInstance()
    const cell = cells.ShowItem(this, this.box_icon, this.m_item_info, GridStyle.GridStyle2)
    if (cell) cell.touch = 'none'
  }

  private UpdateTitle(): void {
    // The assertion holds only once SetSubData has supplied a piece.
    const equip = this.m_item_info!
    const name = `${UITool.GetQualityName(equip.GetQuality())} ${equip.GetName()}`
    ShowQualityName(this.lab_quality, equip.GetQuality(), 28, name)
    SetLabelString(this.lab_title, equip.GetPosName())
  }

  /**
   * The special attributes must be updated before the soul, because their visibility decides the
   * soul box's y. With a soul but no specials the box sits at 292 and the height is 275 + 192 =
   * 467.
   */
  private UpdateAllAttr(): void {
    this.UpdateBaseAttr()
    const has_specials = this.UpdateSpecialAttr()
    const has_soul = this.UpdateAllInjectSoulAttr(has_specials ? SOUL_Y_BELOW_SPECIALS : SOUL_Y)
    this.height = BASE_HEIGHT + (has_specials ? SPECIAL_HEIGHT : 0) + (has_soul ? SOUL_HEIGHT : 0)
    this.parent_view?.UpdateSize?.(null, this.height)
  }

  private UpdateBaseAttr(): void {
    const own_values = BaseAttributesOf(this.m_item_info)
    for (const { type, place } of BASE_ATTRIBUTES) {
      const pair = this.base_attrs.get(type) ?? new AttributePair(this, place)
      this.base_attrs.set(type, pair)
      // A zero falls through to the next source because of the ||: a listed 0 with an own value of
      // 35.8 shows 35. Fractions are cut off, not rounded.
      pair.Show(TitleOf(type), Math.floor(this.show_base_attr_list[type] || own_values[type] || 0))
    }
  }

  private UpdateSpecialAttr(): boolean {
    const equip = this.m_item_info!
    // A piece that is still to be won has none yet.
    const count = equip.GetSPAttr1()[1] > 0 ? equip.GetSPAttrCount() : 0
    this.sp_attr_box.visible = count > 0
    const specials = [equip.GetSPAttr1(), equip.GetSPAttr2()] as const
    for (const [slot, [type, value]] of specials.entries()) {
      const is_shown = slot === 0 ? count > 0 : count === 2
      // A slot that was never needed gets no labels. One that already has them must go on, so that
      // labels left from an earlier piece are hidden.
      if (!is_shown && !this.sp_attrs[slot]) continue
      const { pair, desc } = (this.sp_attrs[slot] ??= this.AddSpecial(slot))
      pair.visible = desc.visible = is_shown
      if (!is_shown) continue
      pair.Show(TitleOf(type), CommonAttrUtil.GetInstance().GetNumPercentageDesc(value))
      SetLabelString(desc, CommonAttrUtil.GetInstance().GetAttrEffectName(type))
    }
    return count > 0
  }

  private AddSpecial(slot: number): { pair: AttributePair; desc: Label } {
    const [x, y] = SPECIAL_PLACES[slot]!
    const pair = new AttributePair(this.sp_attr_box, [x, y])
    return { pair, desc: AddDescription(this.sp_attr_box, [x, y + DESCRIPTION_BELOW]) }
  }

  /**
   * The level and task conditions apply to the player's own piece only; any other piece shows its
   * soul unless the request hides it. An opening task of 0 or less counts as no task condition.
   */
  private IsInjectSoulShown(): boolean {
    if (this.dont_show_inject_soul) return false
    if (!this.m_is_self_equip) return true
    const open_task = this._data.GetInjectSoulOpenTask() ?? 0
    return (
      MainRoleInfo.GetInstance().GetLevel() >= (this._data.GetInjectSoulOpenLevel() ?? 0) &&
      (open_task <= 0 || PublicClass.TaskCtrl.GetInstance().HaveDoneTask(open_task))
    )
  }

  /**
   * Returns whether the section is shown, which UpdateAllAttr needs for the height. Leaving out
   * next_y keeps the box's current y.
   */
  private UpdateAllInjectSoulAttr(next_y?: number): boolean {
    const is_shown = this.IsInjectSoulShown()
    this.inject_soul_box.visible = is_shown
    if (!is_shown) return false
    if (next_y !== undefined) this.inject_soul_box.y = next_y
    const { pos_type, _data: data } = this
    const value = GetSoulValue(data, pos_type, this.GetInjectSoulLevel())
    SetLabelString(this.lab_inject_soul_attr, Lan(10005, data.GetInjectSoulAttrName(pos_type), value))
    SetLabelString(this.lab_inject_soul_attr_desc, data.GetInjectSoulAttrDesc(pos_type))
    const remaining = this.GetInjectSoulEndTime() - TimeUtil.ServerTime()
    const text = remaining > 0 ? GetDuration(remaining) : Lan(10007)
    const style = UIFontStyleTemp.SetColorSize(remaining > 0 ? inks.good : inks.onWell, 22)
    SetLabelString(this.lab_inject_soul_attr_status, text, style)
    return true
  }

  private OnAppearance(): void {
    const open_level = this._data.GetEquipChangeOpenLevel()
    // The button's visibility is set just once, in InitUI, so the level is tested again at the
    // tap.
    if (MainRoleInfo.GetInstance().GetLevel() < open_level) {
      const text = Lan(this._data.GetEquipChangeWord(WORD_APPEARANCE_LEVEL), open_level)
      Toast(text)
      return
    }
    // Taken before closing, so that opening the next view doesn't depend on the state of a closed
    // dialog.
    const { pos_type } = this
    this.CloseView()
    this._ctrl.OpenEquipChangeView(pos_type)
  }
}

/**
 * Declared after the class that uses it, which works because it is called only from instance
 * methods, after the module has been evaluated.
 */
const TitleOf = (type: AttributeType) => `${CommonAttrUtil.GetInstance().GetAttrName(type)}：`
