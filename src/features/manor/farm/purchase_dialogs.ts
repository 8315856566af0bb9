/*
 * Three dialogs through which the player pays for a part of the farm, for a facade of a part, or
 * for a land. Each keeps its subject from a setter and reads it in InitUI, so the setter has to
 * run first. Their common base draws the price, checks the supply on a tap, runs the purchase
 * callback and closes the dialog. A purchase is only a request to the controller; nothing here
 * changes the farm's data. The build dialog can also open the facade dialog, with a flag that
 * makes it speak of building.
 */
import type {
  ManorFarmBuildDialogScene,
  ManorFarmFacadeUnlockDialogScene,
  ManorFarmUnlockLandDialogScene,
} from '../../../../generated/scenes'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { ConfigDialogDepth } from '../../../declarations/depths'
import { type FacadeRow, FarmWord, type LandRow } from '../../../declarations/features/farm'
import type { ManorGood } from '../../../declarations/features/manor'
import type { Button } from '../../../engine'
import { H5BaseDialog } from '../../../ui/base/H5BaseDialog'
import { WriteLines, WriteWithin } from '../../../ui/layout/FitText'
import { SetIcon } from '../../../ui/resources/Icon'
import { CheckSupply, ShowCost } from '../../../ui/widgets/CostLine'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import { GetFarmTable, GetLandDescriptor, GetPartRow, GetPartsDescriptor, GetWords } from './farm_table'
import { ctrl, data, HasPrice, IsTooEarly, ShowUnlockButton } from './screen_parts'

/** Where the rewards stand, by how many there are. */
const REWARD_PLACES = [[], [409], [347, 472]]

/**
 * What the facade dialog shows. Whoever opens it decides the unlocked state; the dialog doesn't
 * look it up again.
 */
export interface FacadeInfo {
  is_unlocked: boolean
  facade_cfg: FacadeRow
}

/**
 * The good is spread into item id and count, followed by the farm's own words for a shortage.
 */
const CheckPrice = (price: ManorGood): boolean => CheckSupply(...price, GetWords(FarmWord.Lacking))

/**
 * The scenes with holders for rewards. A facade brings none, so its scene stays out.
 */
type GainScenes = ManorFarmBuildDialogScene | ManorFarmUnlockLandDialogScene
type Scenes = GainScenes | ManorFarmFacadeUnlockDialogScene

/** Shows something that the farm can get, with its price. */
class FarmPurchaseDialog extends H5BaseDialog {
  /**
   * Type only: a plain field could be reset to undefined once super() returns, wiping a node put
   * there before.
   */
  declare btn_close: Scenes['btn_close']
  declare consume_item_wid: Scenes['consume_item_wid'];
  [name: `item_wid${number}`]: GainScenes[`item_wid${number}`]

  constructor(scene_name: string) {
    super(scene_name)
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = false
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, () => this.CloseDialog())
  }

  /**
   * The supply is checked at the tap and not when the price is drawn, so goods spent meanwhile
   * count. A shortage keeps the dialog open and sends nothing. Without a price there is no cost
   * line and no check, and the tap buys at once.
   */
  protected Offer(button: Button, price: ManorGood, buy: () => void): void {
    if (HasPrice(price)) ShowCost(this.consume_item_wid, ...price, button)
    this.Tap(button, () => {
      if (HasPrice(price) && !CheckPrice(price)) return
      buy()
      this.CloseDialog()
    })
  }

  /**
   * Two rewards put item_wid0 at 347 and item_wid1 at 472; a single one stands at 409. With none,
   * the loop doesn't run and the holders stay as the scene has them.
   */
  protected ShowGains(gains: ManorGood[]): void {
    const rewards = gains.filter(Boolean)
    // More than two rewards fall back to the last entry, so the first two are shown.
    for (const [i, x] of (REWARD_PLACES[rewards.length] ?? REWARD_PLACES.at(-1)!).entries()) {
      const holder = this.Comp(`item_wid${i}`)
      holder.x = x
      ShowRewards(this, holder, [rewards[i]!])
    }
  }
}

export interface ManorFarmFacadeUnlockDialog extends ManorFarmFacadeUnlockDialogScene {}
/** A facade with its description. */
export class ManorFarmFacadeUnlockDialog extends FarmPurchaseDialog {
  private facade_info!: FacadeInfo
  /**
   * True when the build dialog opened this one.
   */
  private bulid_part = false

  constructor() {
    super('ManorFarmFacadeUnlockDialog')
  }

  SetFacadeInfo(facade_info: FacadeInfo, bulid_part: boolean): void {
    this.facade_info = facade_info
    this.bulid_part = bulid_part
  }

  override InitUI(): void {
    const { is_unlocked, facade_cfg } = this.facade_info
    const [part, facade, , , price] = facade_cfg
    const descriptor = GetPartsDescriptor(part, facade)
    const action = GetWords(this.bulid_part ? FarmWord.Build : FarmWord.Unlock)
    SetIcon(this.icon, descriptor?.icon)
    WriteLines(this.lb_desc, descriptor?.text_desc ?? '')
    WriteWithin(this.lb_title, is_unlocked ? GetWords(FarmWord.Details) : action)
    SetLabelString(this.lb_unlocked, GetWords(FarmWord.Unlocked))
    this.bg_unlocked.visible = this.lb_unlocked.visible = is_unlocked
    this.btn_unlock.visible = !is_unlocked
    // An unlocked facade is only described: it gets no caption, price or tap.
    if (is_unlocked) return
    // Of the level the build dialog has told.
    if (this.bulid_part) WriteInRow(this.btn_unlock, 'lb_caption', action)
    else ShowUnlockButton(this.btn_unlock, facade_cfg)
    // A facade without a price gets no tap while its building is too low. A priced one goes on, so
    // that its cost can be read in advance.
    if (!HasPrice(price) && IsTooEarly(facade_cfg)) return
    this.Offer(this.btn_unlock, price, () => {
      ctrl().OnFarmPartsFacadeUnlockReq(part, facade)
      // Only a priced build also closes the build dialog beneath.
      if (this.bulid_part && HasPrice(price)) ctrl().CloseManorFarmBuildDialog()
    })
  }
}

export interface ManorFarmBuildDialog extends ManorFarmBuildDialogScene {}
/** A part that isn't built yet, and how far its land has come. */
export class ManorFarmBuildDialog extends FarmPurchaseDialog {
  private part_config!: FacadeRow

  constructor() {
    super('ManorFarmBuildDialog')
  }

  /**
   * The index must have a row in the table, as InitUI takes the row apart unchecked.
   */
  SetPartInfo(part_index: number): void {
    this.part_config = GetPartRow(part_index)!
  }

  override InitUI(): void {
    const { part_config: facade_cfg } = this
    const [part, , , , price, rewards, , fashion, [land]] = facade_cfg
    const descriptor = GetPartsDescriptor(part, 0)
    const { icon, part_name = '' } = descriptor ?? {}
    // A land without a row counts as this part alone, which keeps the total at 1 instead of 0.
    const parts = GetFarmTable().land_parts_info[land]?.[1] ?? [part]
    // With 1 of 4 parts built, the bar stands at 0.25 and the label reads 1/4.
    const built = parts.filter(index => data().IsPartUnlocked(index)).length
    WriteWithin(this.lb_prog_title, GetWords(FarmWord.Progress))
    this.progress.value = built / parts.length
    SetLabelString(this.lb_progress, `${built}/${parts.length}`)
    SetIcon(this.icon, icon)
    WriteWithin(this.lb_building_name, part_name)
    WriteWithin(this.lb_part_name, GetWords(FarmWord.PartName, part_name))
    SetLabelString(this.lb_score, `+${fashion}`)
    this.ShowGains(rewards)
    ShowUnlockButton(this.btn_build, facade_cfg)
    // Facade 0 is the part itself, so unlocking it means building.
    this.Offer(this.btn_build, price, () => ctrl().OnFarmPartsFacadeUnlockReq(part, 0))
    this.img_tip.visible = !!descriptor
    // Hands over the same row, so both dialogs offer the same purchase.
    this.Tap(this.img_tip, () => ctrl().OpenManorFarmFacadeUnlickDialog({ is_unlocked: false, facade_cfg }, true))
  }
}

export interface ManorFarmUnlockLandDialog extends ManorFarmUnlockLandDialogScene {}
/** A land that still lies in mist. */
export class ManorFarmUnlockLandDialog extends FarmPurchaseDialog {
  private land_info!: LandRow

  constructor() {
    super('ManorFarmUnlockLandDialog')
  }

  SetLandInfo(land_index: number): void {
    this.land_info = GetFarmTable().land_info[land_index]!
  }

  /**
   * Unlike a part, a land waits for no building level here, so the caption is plain and only the
   * price can hold the tap back.
   */
  override InitUI(): void {
    const [land, price, rewards] = this.land_info
    WriteWithin(this.lb_building_name, GetWords(FarmWord.LandTitle))
    WriteInRow(this.btn_build, 'lb_caption', GetWords(FarmWord.Unlock))
    SetIcon(this.icon, GetLandDescriptor(land)?.icon)
    this.ShowGains(rewards)
    this.Offer(this.btn_build, price, () => ctrl().OnFarmLandUnlockReq(land))
  }
}
