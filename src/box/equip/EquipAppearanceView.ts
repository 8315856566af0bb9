/*
 * Shows one suit at a time, with its parts, its summed attributes and the player's figure dressed
 * in it, above a list of all suits. The selected index is the hub: arrows and list cells change it
 * through Select, which redraws the screen and dresses the figure. Wearing only sends requests and
 * leaves the screen as it is; it is drawn anew when UpdateView is called again. The main screen's
 * figure is brought up to date when this screen goes, and only if the server reported a change.
 */
import type { EquipAppearanceViewAppearanceListCell, EquipAppearanceViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { Caption } from '../../declarations/captions'
import { ConfigUIDepth } from '../../declarations/depths'
import { BaseEventType } from '../../declarations/events'
import { PublicClass } from '../../declarations/PublicClass'
import { inks, outlines } from '../../declarations/presentation'
import { Handler, type Label } from '../../engine'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { ShowQualityName } from '../../ui/QualityName'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { ShowStock } from '../../ui/widgets/CostLine'
import { CommonInfoDialog3 } from '../../ui/widgets/items/CommonInfoDialog3'
import type { SuitAppearance } from '../MiniEquipmentdata'
import { ProtocalEquipment } from '../ProtocalEquipment'
import { DressingModel } from './DressingModel'
import { GetPartState, GetPartsToWear, PartState, SumSuit } from './looks'
import { ShowPair } from './ShowPair'

/**
 * Counted from 1 because the numbers are part of the node names, so the entry in a suit's part
 * list is one lower.
 */
const PARTS = [1, 2, 3, 4]
/** Suits that stay in sight before the one that the arrows have reached. */
const BEFORE_SELECTED = 2
const ATTRIBUTE_LINES = 9
const ATTRIBUTE_WIDTH = 184
const ATTRIBUTE_SIZE = 20
const MODEL_PLACE = [315, 280] as const
const VIEW_PLACE = [-15, -15] as const

/** Entries of the words for this screen. */
enum Word {
  Attributes = 30,
  NotOwned = 50,
  Wear = 51,
  Worn = 52,
}

const data = () => PublicClass.MiniEquipmentCtrl.GetInstance().GetData()
const GetFrame = (quality: number) => PublicClass.GridCtrl.GetInstance().GetIconFrameByQuality(quality)
/**
 * Gaps in the table are bridged here: a suit without a quality counts as 1, one without a name
 * shows as None.
 */
const ShowName = (label: Label, { name, quality }: Partial<SuitAppearance[2]>, size: number) =>
  ShowQualityName(label, quality ?? 1, size, name ?? 'None')

export interface EquipAppearanceView extends EquipAppearanceViewScene {}

/** Leafs through the suits and wears what the player owns of them. */
export class EquipAppearanceView extends H5BaseView {
  private suits: readonly SuitAppearance[] = []
  private selected = 0
  private model: DressingModel | null = null
  /**
   * Once set it stays set for the life of the screen, and is read when the screen leaves the
   * stage.
   */
  private is_server_change = false

  constructor() {
    super('EquipAppearanceView')
    this.depth = ConfigUIDepth.UI_UP
  }

  UpdateServerChange(): void {
    this.is_server_change = true
  }

  override AfterLoad(): void {
    this.moveTo(...VIEW_PLACE)
  }

  override InitUI(): void {
    // Drops empty entries, so an index into this list is a place on screen and not the suit's own
    // index, which is the first field of each entry. Without a table the list is empty.
    this.suits = data().GetMiniEquipmentConfig()?.buy_appearance_info?.filter(Boolean) ?? []
    this.money_box.visible = false
    const on_green = UIFontStyleTemp.SetColorSize(inks.onColor, 20).SetStroke(outlines.green)
    for (const place of PARTS) {
      SetLabelString(this.Comp(`btn_equip_buy_${place}`), data().GetEquipChangeWord(Word.Wear), on_green)
    }
    SetLabelString(this.lab_all_attr, data().GetEquipChangeWord(Word.Attributes))
    SetButtonTextIcon(this.btn_buy, Caption.WearAll)
    this.appearance_list.render = new Handler(this, this.UpdateCell)
    // The callback uses the figure handed to it, because the field is not assigned yet if loading
    // finishes while the constructor is still running.
    this.model = new DressingModel(...MODEL_PLACE, model => this.ChangeRoleSkin(model))
    this.top_bg.add(this.model)
  }

  override InitEvent(): void {
    this.Tap(this.btn_last, () => this.Turn(-1))
    this.Tap(this.btn_next, () => this.Turn(1))
    this.Tap(this.btn_buy, this.WearAll)
    this.Listen(BaseEventType.REFILLED, this.UpdateView)
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  override RemoveFromStage(): void {
    if (this.is_server_change) PublicClass.MainNavigate.GetInstance().TryUpdateMainRoleModel()
  }

  UpdateView(): void {
    const item_id = data().GetMiniEquipmentConfig()?.buy_appearance_consume_id
    if (item_id) ShowStock(this.item_consume, item_id)
    const suit = this.suits[this.selected]
    // With no suits only the stock line is updated, and the rest stays as it was.
    if (!suit) return
    ShowName(this.lab_name, suit[2], 26)
    for (const place of PARTS) this.UpdatePart(place, suit)
    this.btn_buy.disabled = GetPartsToWear(data(), suit).length === 0
    // Gray is only a look here. A tap at either end is still handled, and Select turns it down.
    this.btn_last.gray = this.selected === 0
    this.btn_next.gray = this.selected === this.suits.length - 1
    this.appearance_list.items = [...this.suits]
    this.UpdateAttributes(suit)
  }

  /**
   * A suit may have fewer than four parts, in which case the spare places are hidden. The button
   * appears only for a part that is owned but not worn; for the two other states a label says worn
   * or not owned.
   */
  private UpdatePart(place: number, [suit_index, parts, { quality }]: SuitAppearance): void {
    const part = parts[place - 1]
    this.Comp(`equip${place}`).visible = !!part
    if (!part) return
    const [pos_type, , , info_item_id] = part
    const state = GetPartState(data(), suit_index, pos_type)
    const wear = this.Comp(`btn_equip_buy_${place}`)
    wear.visible = state === PartState.Owned
    // Bound at each update, since the suit and position it sends change with the selection.
    this.Tap(wear, () => this.Wear(suit_index, pos_type))
    this.Comp(`img_had_${place}`).visible = state !== PartState.Owned
    const word = state === PartState.Worn ? Word.Worn : Word.NotOwned
    SetLabelString(this.Comp(`lab_had_${place}`), data().GetEquipChangeWord(word))
    this.Comp(`cell_bg${place}`).skin = GetFrame(quality ?? 1)
    const icon = this.Comp(`cell_img_equip${place}`)
    SetIcon(icon, data().GetEquipIcon(pos_type, suit_index))
    icon.alpha = state === PartState.Missing ? 0.7 : 1
    this.Tap(icon, () => UICreater.CreateLocalView(CommonInfoDialog3, info_item_id).OpenView())
  }

  private UpdateCell(cell: EquipAppearanceViewAppearanceListCell<SuitAppearance>, index: number): void {
    const [, , show] = cell.item
    cell.cell_bg.skin = GetFrame(show.quality ?? 1)
    SetIcon(cell.cell_img_equip, data().GetEquipAppearanceSuitIcon(show.icon))
    ShowName(cell.cell_name, show, 20)
    cell.cell_img_select.visible = index === this.selected
    this.Tap(cell, () => this.Select(index))
  }

  private UpdateAttributes(suit: SuitAppearance): void {
    const sums = SumSuit(suit)
    const words = CommonAttrUtil.GetInstance()
    // Sums fill the lines from the top, and lines without one are hidden: a suit with three
    // attributes leaves 4 to 9 empty.
    for (let line = 1; line <= ATTRIBUTE_LINES; line++) {
      const sum = sums[line - 1]
      this.Comp(`attr_box_${line}`).visible = !!sum
      if (!sum) continue
      const [name, num] = [this.Comp(`lab_attr_name${line}`), this.Comp(`lab_attr_num${line}`)]
      const texts: [string, string] = [`${words.GetAttrName2(sum[0])}:`, words.GetAttrValueShowStr(...sum)]
      ShowPair(name, num, texts, ATTRIBUTE_WIDTH, ATTRIBUTE_SIZE)
    }
  }

  /**
   * Keeps two suits in sight before the selected one: reaching place 5 scrolls to 3, while places
   * 0 to 2 all scroll to 0. A tap in the list goes straight to Select and doesn't scroll.
   */
  private Turn(step: number): void {
    this.Select(this.selected + step)
    this.appearance_list.scrollTo(Math.max(0, this.selected - BEFORE_SELECTED))
  }

  private Select(index: number): void {
    // Covers both ends of the list, as places -1 and length hold no suit.
    if (index === this.selected || !this.suits[index]) return
    this.selected = index
    this.UpdateView()
    // If the figure is still loading this has no effect, and the ready callback later dresses it
    // in whichever suit is selected by then.
    if (this.model) this.ChangeRoleSkin(this.model)
  }

  private ChangeRoleSkin(model: DressingModel): void {
    const suit = this.suits[this.selected]
    // A suit's index serves as the look for all four positions, so the figure wears it whole,
    // whether or not the player owns the parts.
    if (suit) model.Dress(() => suit[0])
  }

  private Wear(suit_index: number, pos_type: number): void {
    const outfit = data().GetCurSelectAppearancePrefab()
    ProtocalEquipment.GetInstance().CSSetEquipAppearance(outfit, pos_type, suit_index)
  }

  /**
   * Sends one request for each part that is still to be put on, all for the outfit in use at that
   * moment.
   */
  private WearAll(): void {
    const suit = this.suits[this.selected]
    if (!suit) return
    const outfit = data().GetCurSelectAppearancePrefab()
    for (const pos_type of GetPartsToWear(data(), suit)) {
      ProtocalEquipment.GetInstance().CSSetEquipAppearance(outfit, pos_type, suit[0])
    }
  }
}
