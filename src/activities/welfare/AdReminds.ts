import { FunctionRemindType as Remind } from '../../declarations/FunctionRemindType'
import { PublicClass } from '../../declarations/PublicClass'
import { clock } from '../../engine'
import { ADFromType } from '../../platform/ADCtrl'
import type { WelfareData } from './WelfareData'

/** Where each kind of reward is offered: how that screen redraws, and the red dots that lead to it. */
const PLACES = new Map<ADFromType, [redraw: () => void, ...reminds: Remind[]]>([
  [
    ADFromType.ADFT_GoldShopFree,
    [
      () => PublicClass.ShopCtrl.GetInstance().UpdateFristChargeDoubleView(),
      Remind.SHOP_AD_GOLD,
      Remind.MAIN_NAVIGATE_SHOP,
    ],
  ],
  [
    ADFromType.ADFT_CoinShopFree,
    [() => PublicClass.ShopCtrl.GetInstance().UpdateBuyGoldShopView(), Remind.SHOP_AD_COIN, Remind.MAIN_NAVIGATE_SHOP],
  ],
  [
    ADFromType.ADFT_FightPetFree,
    [
      () => PublicClass.FightPetCtrl.GetInstance().UpdateBaseViewAD(),
      Remind.FIGHT_PET_BASE,
      Remind.MAIN_NAVIGATE_ICON_PET,
    ],
  ],
  [
    ADFromType.ADFT_StarStoneFree,
    [
      () => PublicClass.StarStoneCtrl.GetInstance().UpdateBuyStoneView(),
      Remind.STAR_STONE_BY_STONE_TAB,
      Remind.MAIN_NAVIGATE_ICON_STONE,
    ],
  ],
])

/** Keeps the red dots of the rewards for videos right, also when a wait ends. */
export class AdReminds {
  constructor(private readonly data: WelfareData) {}

  Check(kind: ADFromType, is_check_cool_time: boolean): boolean {
    const wait = this.data.GetAdWait(kind)
    const [used, allowed] = this.data.GetAdCount(kind)
    const [has_level] = this.data.CheckADLevel(kind)
    return wait !== undefined && has_level && used !== allowed && !(is_check_cool_time && wait > 0)
  }

  /** Looks at these kinds now, and at those whose wait ends first when it does. */
  Update(...kinds: ADFromType[]): void {
    for (const kind of kinds) this.UpdateRedpoint(kind)
    const wait_of = (each: ADFromType) => this.data.GetAdWait(each) ?? 0
    const waiting = [...PLACES.keys()].filter(each => this.Check(each, false) && wait_of(each) > 0)
    const wait = Math.min(...waiting.map(wait_of))
    if (waiting.length) clock.once(wait * 1000, this, this.Update, ...waiting.filter(each => wait_of(each) === wait))
  }

  UpdateAll(): void {
    this.Update(...PLACES.keys())
  }

  Clear(): void {
    clock.clearAll(this)
  }

  private UpdateRedpoint(kind: ADFromType): void {
    const [redraw, ...reminds] = PLACES.get(kind) ?? []
    redraw?.()
    for (const remind of reminds) PublicClass.FunctionRemindCtrl.GetInstance().CheckRemind(remind)
  }
}
