/*
 * Shows one gem's fixed and random attributes and sends the request that rerolls the random ones.
 * SetSubData has to come first, since InitUI reads the config that it looks up; UpdateView then
 * draws from the live data and can run again at each change. The chosen locks stay in this screen
 * until a tap on the reset button turns them into one lock type, and their number also decides the
 * cost that is shown and checked.
 */
import type { GemstoneResetViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { GemWord, LockIndexType } from '../../declarations/features/gemstones'
import { PublicClass } from '../../declarations/PublicClass'
import type { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteWithin } from '../../ui/layout/FitText'
import { ShowQualityName } from '../../ui/QualityName'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { CheckCost, ShowCost } from '../../ui/widgets/CostLine'
import { Glow } from '../../ui/widgets/Glow'
import type { GemstoneCtrl } from './GemstoneCtrl'
import type { GemstoneData } from './GemstoneData'
import { type GemstoneConfig, GemstoneItemInfo, type GemstonePlace, GetGemConfig } from './records'
import { AttrTexts, Word } from './screen_parts'

/**
 * A slot number is the place among the children of `box_attrs`, the ending of the scene's part
 * names and, when it alone is locked, the lock type that is sent.
 */
const SLOTS = [0, 1]

export interface GemstoneResetView extends GemstoneResetViewScene {}
/** Rerolls the random attributes of one gem, and of no other, whatever else the server tells meanwhile. */
export class GemstoneResetView extends H5BaseView {
  private place!: GemstonePlace
  private config!: GemstoneConfig
  private wash_count = 0
  private readonly locks = new Set<number>()
  private readonly glow = new Glow()

  constructor(
    private readonly ctrl: GemstoneCtrl,
    private readonly data: GemstoneData,
  ) {
    super('GemstoneResetView')
  }

  /**
   * The place holds the owner, the hole, the gem's record and its bag key; a negative key means
   * that the gem is worn. Taking the wash count here keeps the first drawing from glowing for
   * washes made earlier.
   */
  SetSubData(place: GemstonePlace): void {
    this.place = place
    this.config = GetGemConfig(place[2])!
    this.wash_count = GemstoneItemInfo.GetGemstoneWashCount(place[2])
  }

  override InitUI(): void {
    const { config } = this
    WriteWithin(this.lab_bg_tip1, Word(GemWord.WashBase))
    WriteWithin(this.lab_bg_tip2, Word(GemWord.WashRand))
    WriteWithin(this.lab_bottom_tip1, Word(GemWord.LockRule))
    WriteWithin(this.lab_bottom_tip2, Word(GemWord.LockCost))
    WriteWithin(this.lab_not_attr1, config.level < 2 ? Word(GemWord.NothingToWash) : '')
    for (const label of [this.lab_lock0, this.lab_lock1]) WriteWithin(label, Word(GemWord.Lock))
    ShowQualityName(this.lab_name, config.star - 1, 28, config.name)
    const [name, value] = AttrTexts(this.data.GetGemstoneBaseAttr(config.pos_type, config.star - 1))
    SetLabelString(this.lab_basic_attr_name, name && Word(GemWord.BaseAttrName, name))
    SetLabelString(this.lab_basic_attr_value, value)
    SetButtonTextIcon(this.btn_reset, Caption.Reroll)
    this.UpdateView()
  }

  override InitEvent(): void {
    for (const slot of SLOTS) this.Tap(this.Comp(`btn_lock${slot}`), () => this.ToggleLock(slot))
    this.Tap(this.btn_reset, this.OnResetClick)
  }

  /** Closes when the gem has left its place. */
  UpdateView(): void {
    const [obj_type, hole, { item_id }, key] = this.place
    // Looks the gem up anew and compares item ids, not records, so a fresh record of the washed
    // gem keeps the screen open. An empty hole or a key that has left the bag gives undefined,
    // which also differs.
    const gem = key < 0 ? this.data.GetObjGemstoneList(obj_type)[hole] : this.data.GetBagGemstone(key)?.item_info
    if (gem?.item_id !== item_id) {
      this.CloseView()
      return
    }
    PublicClass.GridPoolManager.GetInstance().ShowItem(this, this.box_item, gem)?.SetDefaultClickEvent()
    for (const slot of SLOTS) this.ShowAttr(slot, gem)
    for (const [place, cost] of this.GetCosts().entries())
      ShowCost(this.box_costs.children[place]!, ...cost, this.btn_reset)
    // The count tells of a wash even if the reroll lands on the same values. A toggled lock
    // redraws too, but leaves the count as it was, so nothing glows.
    const wash_count = GemstoneItemInfo.GetGemstoneWashCount(gem)
    if (wash_count > this.wash_count) this.glow.OverAll(this.box_attrs)
    this.wash_count = wash_count
  }

  private ShowAttr(slot: number, gem: ItemCommonInfo): void {
    const [attr_id, value] = GemstoneItemInfo.GetGemStoneRandAttr(slot, gem)
    // An attribute without a row in the table gets its own value as the maximum.
    const [, max = value] = this.data.GetRandAttrConfig(attr_id, this.config.star - 1)
    const [name, shown] = AttrTexts([attr_id, value])
    this.box_attrs.children[slot]!.visible = attr_id >= 0
    WriteWithin(this.Comp(`lab_attr_name${slot}`), Word(GemWord.RandAttrName, name))
    WriteWithin(this.Comp(`lab_progress${slot}`), `${shown}/${AttrTexts([attr_id, max])[1]}`)
    // A value of 30 with a maximum of 120 fills 0.25 of the bar; a maximum of 0 would otherwise
    // divide by zero.
    this.Comp(`progress_bar${slot}`).value = max > 0 ? value / max : 0
    this.Comp(`sp_check${slot}`).visible = this.locks.has(slot)
  }

  private GetCosts() {
    return this.data.GetWashCost(this.config.star, this.locks.size)
  }

  private ToggleLock(slot: number): void {
    // `delete` returns false for a slot that was not locked, and just then it is added.
    if (!this.locks.delete(slot)) this.locks.add(slot)
    this.UpdateView()
  }

  private OnResetClick(): void {
    // Stops at the first cost that is not covered, so the player hears of one shortage at a time.
    if (!this.GetCosts().every(cost => CheckCost(...cost, Word(GemWord.WashShort)))) return
    // With no lock the default applies, with slot 1 alone locked the type is 1, and with both
    // locked the first slot is passed over for LIT_LOCK_ALL.
    const [only_lock = LockIndexType.LIT_UNLOCK] = this.locks
    const lock_type = this.locks.size === SLOTS.length ? LockIndexType.LIT_LOCK_ALL : only_lock
    const [obj_type, hole, , key] = this.place
    if (key < 0) this.ctrl.OnWashWearGemstone(obj_type, hole, lock_type)
    else this.ctrl.OnWashGemstone(key, lock_type)
  }
}
