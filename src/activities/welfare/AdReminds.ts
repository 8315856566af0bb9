import { FunctionRemindType as Remind } from '../../declarations/FunctionRemindType'
import { PublicClass } from '../../declarations/PublicClass'
import { clock } from '../../engine'
import { ADFromType } from '../../platform/ADCtrl'
import { CheckDots } from '../../ui/ShowDot'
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

  /** Looks at these kinds now, and at all when the first wait ends: a timer that comes late finds more of them over. */
  Update(...kinds: ADFromType[]): void {
    for (const kind of kinds) this.UpdateRedpoint(kind)
    const waits = [...PLACES.keys()].flatMap(each => (this.Check(each, false) && this.data.GetAdWait(each)) || [])
    if (waits.length) clock.once(Math.min(...waits) * 1000, this, this.UpdateAll)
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
    CheckDots(...reminds)
  }
}
