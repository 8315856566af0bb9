import type { FightPetHangupViewScene } from '../../../../generated/scenes'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { SetRichLabelStringEx } from '../../../core/text/TextMarkup'
import { Caption } from '../../../declarations/captions'
import { ExploreWord } from '../../../declarations/features/pet_exploration'
import { MoneyID } from '../../../declarations/money'
import { PublicClass } from '../../../declarations/PublicClass'
import { EffectType } from '../../../declarations/presentation'
import { GameUtil } from '../../../platform/GameUtil'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowCost } from '../../../ui/widgets/CostLine'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { ctrl, data, Say, Word } from '../views/screen_parts'
import { ShowIncome } from './income'

const [CHEST, SHOWER] = ['tsbaoxiang01', 'tsbaoxiang02']

const welfare = () => PublicClass.WelfareCtrl.GetInstance()

function GetHaulsLeft(): number {
  const { fast_hang_left_free_count, fast_hang_left_buy_count } = data().GetExploreInfo()
  return fast_hang_left_free_count + fast_hang_left_buy_count
}

/** Of the next haul. */
function GetPrice(): number {
  const { fast_hang_left_free_count, fast_hang_buy_count } = data().GetExploreInfo()
  return fast_hang_left_free_count > 0 ? 0 : data().GetExploreFastHangBuyNeedGold(fast_hang_buy_count)
}

export interface FightPetHangupView extends FightPetHangupViewScene {}
/** The quick haul: some hours of income at once, at first for free and then for shells. */
export class FightPetHangupView extends H5BaseView {
  private readonly chest = new EffectHolder()
  private readonly shower = new EffectHolder()

  constructor() {
    super('FightPetHangupView')
  }

  override InitUI(): void {
    this.box_chest.add(this.chest).add(this.shower)
    this.chest.Play(CHEST, effect => effect.play('stat', true), EffectType.Scene)
    SetLabelString(this.lb_active, Word(ExploreWord.GetCard))
    ShowIncome(this, data().GetExploreHangDropIDList())
    this.ShowRules()
    this.UpdateView()
    this.Tap(this.btn_get, this.OnFastHangup)
    this.Tap(this.lb_active, () => {
      welfare().OpenBenefitCardDialog()
      this.CloseView()
    })
  }

  UpdateView(): void {
    const is_free = data().GetExploreInfo().fast_hang_left_free_count > 0
    const left = GetHaulsLeft()
    SetRichLabelStringEx(this.rlb_times, Word(ExploreWord.FastLeft, left))
    SetButtonTextIcon(this.btn_get, is_free ? Caption.Free : Caption.Claim)
    this.box_cost.visible = !is_free && left > 0
    this.btn_get.gray = left <= 0
    ShowCost(this.box_cost, MoneyID.Gold, GetPrice(), this.btn_get)
  }

  PlayFightPetHangupViewGetEffect(): void {
    this.chest.Play(CHEST, effect => effect.play('open'), EffectType.Scene)
    this.shower.Play(SHOWER, effect => effect.play('open10'), EffectType.Scene)
  }

  /** The numbers are those with a Monthly Card, unless none is held and none can be bought. */
  private ShowRules(): void {
    const table = data().GetFightPetConfig()
    const has_card = welfare().IsMonthCardAlreadyBuy()
    this.lb_active.visible = GameUtil.IsWXSDKShowPay() && !has_card
    const card = Number(has_card || this.lb_active.visible)
    const rules = Word(
      this.lb_active.visible ? ExploreWord.FastRulesWithoutCard : ExploreWord.FastRules,
      table.pet_explore_fast_hang_reward_time / 60,
      table.pet_explore_fast_hang_free_count + card * table.pet_explore_fast_hang_month_card_add_free_count,
      table.pet_explore_fast_hang_buy_count + card * table.pet_explore_fast_hang_month_card_add_buy_count,
    )
    SetRichLabelStringEx(this.rlb_tips, rules)
  }

  private OnFastHangup(): void {
    if (GetHaulsLeft() <= 0) Say(ExploreWord.NoFastLeft)
    else this.SendOnce(() => ctrl().ReqHangReward(true))
  }
}
