import { PublicClass } from '../../declarations/PublicClass'

const recharge = () => PublicClass.ChongZhiCtrl.GetInstance()

/** Nothing where this channel doesn't sell the plan. */
export const PriceOf = (plan: number, level = 0): number | undefined =>
  recharge().GetChargePlanPackage(plan, level)?.rmb_num

/** In the channel's currency. */
export const PriceText = (price: number | string | undefined): string => recharge().GetDitchUseUnit(price ?? 0)

/** What it brings comes with the server's next push. */
export const Buy = (plan: number, level = 0): void => recharge().DoChargePlan(plan, level)
