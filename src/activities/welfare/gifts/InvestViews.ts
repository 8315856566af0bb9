/*
 * Draws the two investment plans, one counted by the role's level and one by the level of the box,
 * with a single view class. InverstView holds all the drawing and claiming, and each subclass
 * passes a PlanKind that says which charge plan, table, progress and request to use. Statuses come
 * from the InvestPlan in GiftPackageData, while the level reached is asked for as each row is
 * drawn. Claims are sent as requests, and the result shows when UpdateView runs on the new plan.
 */
import type { LevelInverstViewListPlanCell, LevelInverstViewScene } from '../../../../generated/scenes'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { Lan } from '../../../core/text/Language'
import { Caption } from '../../../declarations/captions'
import { CHARGE_PLAN_TYPE } from '../../../declarations/charge'
import { NO_ROW } from '../../../declarations/features/welfare'
import { OwnWord } from '../../../declarations/own_words'
import { PublicClass } from '../../../declarations/PublicClass'
import { Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteLines } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowDot } from '../../../ui/ShowDot'
import { Toast } from '../../../ui/Toast'
import type { ItemPair } from '../../../ui/widgets/items/GetNewItemView'
import { ShowLevelTrack, UNREACHED_ALPHA } from '../../../ui/widgets/rewards/LevelTrack'
import { ShowRewardSlot } from '../../../ui/widgets/rewards/RewardCells'
import { ShowReady } from '../../../ui/widgets/ShowReady'
import { Buy, PriceText } from '../offers'
import type { GiftPackageData } from './GiftPackageData'
import type { InvestPlan } from './InvestPlan'
import { ProtocalGiftPackage } from './ProtocalGiftPackage'

/**
 * The view shows the first normal reward and up to two advanced ones.
 */
type PlanRow = [level: number, normal: ItemPair[], advanced: ItemPair[]]

/** All in which the two plans differ. */
interface PlanKind {
  charge_plan: CHARGE_PLAN_TYPE
  table: 'level_inverst_reward_info' | 'box_inverst_reward_info'
  /**
   * A function and not a value, because each message from the server puts a new plan object into
   * the data.
   */
  get_plan(): InvestPlan
  get_level(): number
  /**
   * Takes the index of a row, or NO_ROW to claim from the button for all rows.
   */
  claim(index: number): void
}

const [WORD_LEVEL, WORD_NORMAL, WORD_ADVANCED, WORD_TIPS] = [0, 1, 2, 3]
/** Of the first advanced reward: alone, and beside a second. */
const ADVANCED_X = { one: 440, two: 384 }

/** Both scenes have the same members. */
export interface InverstView extends LevelInverstViewScene {}
/** A free reward for each level reached, and richer ones for who has bought the plan. */
export class InverstView extends H5BaseView {
  constructor(
    scene_name: string,
    private readonly data: GiftPackageData,
    private readonly kind: PlanKind,
  ) {
    super(scene_name)
  }

  override InitUI(): void {
    const { data, kind } = this
    SetLabelString(this.lb_level, data.GetWords(WORD_LEVEL))
    SetLabelString(this.lb_normal, data.GetWords(WORD_NORMAL))
    SetLabelString(this.lb_advance, data.GetWords(WORD_ADVANCED))
    const pack = PublicClass.ChongZhiCtrl.GetInstance().GetChargePlanPackage(kind.charge_plan)
    // The charge plan may be missing; the tip then names 0 diamonds.
    WriteLines(this.lb_tips, data.GetWords(WORD_TIPS, pack?.diamond_num ?? 0))
    SetLabelString(this.lb_price, PriceText(pack?.rmb_num))
    SetButtonTextIcon(this.btn_get, Caption.ClaimAllFunds, 0, -3)
    // The order matters: the renderer must be set before UpdateView fills the list, and the list
    // must be filled before it can scroll.
    this.list_plan.render = new Handler(this, this.UpdateRow)
    this.UpdateView()
    const first_waiting = kind.get_plan().GetFirstClaimable()
    // Row 0 is at the top already, and NO_ROW means that nothing waits, so neither needs
    // scrolling.
    if (first_waiting > 0) this.list_plan.scrollTo(first_waiting)
  }

  override InitEvent(): void {
    this.Tap(this.btn_recharge, () => Buy(this.kind.charge_plan))
    this.Tap(this.btn_get, () => {
      // Checked at the moment of the tap, so that no request goes out when there is nothing to
      // claim.
      if (this.kind.get_plan().CanClaimAny()) this.Claim(NO_ROW)
      else Toast(Lan(OwnWord.NothingToClaim))
    })
  }

  UpdateView(): void {
    const plan = this.kind.get_plan()
    this.list_plan.items = this.rows
    // The purchase is offered only until the plan is bought.
    this.btn_recharge.visible = !plan.is_bought
    ShowReady(this.btn_get, plan.CanClaimAny())
    ShowDot(this.btn_get, plan.CanClaimAny())
  }

  private get rows(): PlanRow[] {
    return this.data.GetConfig(this.kind.table) ?? []
  }

  private Claim(index: number): void {
    this.SendOnce(() => this.kind.claim(index))
  }

  private UpdateRow(cell: LevelInverstViewListPlanCell<PlanRow>, index: number): void {
    const [needed_level, [normal], advanced] = cell.item
    const level = this.kind.get_level()
    const is_reached = level >= needed_level
    cell.img_bg.alpha = is_reached ? 1 : UNREACHED_ALPHA
    // The track gets the level of the row before, of this row and of the next. With levels 10, 20
    // and 30, row 1 gets all three, while row 0 gets undefined, 10 and 20.
    ShowLevelTrack(cell, [this.rows[index - 1]?.[0], needed_level, this.rows[index + 1]?.[0]], level)

    const plan = this.kind.get_plan()
    // What a slot looks like and does. At level 25, a row for level 20 with an unclaimed reward
    // and no purchase has a glowing normal slot that can be tapped, while its advanced slots are
    // locked, don't glow and have no claim.
    const state = (can_claim: boolean, is_claimed: boolean, is_unlocked: boolean) => ({
      is_claimed,
      is_dim: !is_reached,
      is_locked: !is_reached || !is_unlocked,
      is_glowing: is_reached && can_claim,
      claim: can_claim ? () => this.Claim(index) : undefined,
    })
    const advanced_state = state(plan.CanClaimAdvanced(index), plan.IsAdvancedClaimed(index), plan.is_bought)
    // The normal reward needs no purchase, so it passes true for unlocked and is locked by the
    // level alone.
    ShowRewardSlot(this, cell.box_normal, normal, state(plan.CanClaimNormal(index), plan.IsNormalClaimed(index), true))
    // Both advanced slots share one state, since one status covers them and they are claimed
    // together.
    ShowRewardSlot(this, cell.box_advanced0, advanced[0], advanced_state)
    ShowRewardSlot(this, cell.box_advanced1, advanced[1], advanced_state)
    // A single advanced reward stands at 440; with two, the first moves to 384 to make room. It is
    // set on each draw because a cell may be used again for another row.
    cell.box_advanced0.x = advanced.length > 1 ? ADVANCED_X.two : ADVANCED_X.one
  }
}

export class LevelInverstView extends InverstView {
  constructor(data: GiftPackageData) {
    super('LevelInverstView', data, {
      charge_plan: CHARGE_PLAN_TYPE.CPT_LEVEL_INVEST,
      table: 'level_inverst_reward_info',
      // Reads the field at each call, so a plan replaced by SCLevelInvestInfo is seen without
      // registering the view again.
      get_plan: () => data.level_plan,
      get_level: () => PublicClass.MainRoleInfo.GetInstance().GetLevel(),
      claim: index => ProtocalGiftPackage.GetInstance().CSLevelInvestGetRewardReq(index),
    })
  }
}

/**
 * Differs from the level plan in its charge plan, table, progress and request; progress here is
 * the level of the box and not of the role.
 */
export class BoxInverstView extends InverstView {
  constructor(data: GiftPackageData) {
    super('BoxInverstView', data, {
      charge_plan: CHARGE_PLAN_TYPE.CPT_BOX_INVEST,
      table: 'box_inverst_reward_info',
      get_plan: () => data.box_plan,
      get_level: () => PublicClass.Box.GetInstance().GetBoxLevel(),
      claim: index => ProtocalGiftPackage.GetInstance().CSBoxInvestGetRewardReq(index),
    })
  }
}
