import { ChargeStatus, NO_ROW, RewardStatus } from '../../../declarations/features/welfare'

/** How far a role is with one of the two investment plans. */
export class InvestPlan {
  constructor(
    readonly charge_status = ChargeStatus.CS_CAN_BUY,
    readonly reward_status: readonly RewardStatus[] = [],
  ) {}

  get is_bought(): boolean {
    return this.charge_status !== ChargeStatus.CS_CAN_BUY
  }

  CanClaimNormal(row: number): boolean {
    return this.reward_status[row] === RewardStatus.RS_CAN_GET
  }

  /** Also of rows whose free reward was claimed before the purchase. */
  CanClaimAdvanced(row: number): boolean {
    return this.is_bought && (this.CanClaimNormal(row) || this.reward_status[row] === RewardStatus.RS_ALREADY_GET)
  }

  IsNormalClaimed(row: number): boolean {
    return this.reward_status[row] === RewardStatus.RS_ALREADY_GET || this.IsAdvancedClaimed(row)
  }

  IsAdvancedClaimed(row: number): boolean {
    return this.reward_status[row] === RewardStatus.RS_GET_ALL_REWARD
  }

  /** `NO_ROW` when there is none. */
  GetFirstClaimable(): number {
    return this.reward_status.findIndex((_, row) => this.CanClaimNormal(row) || this.CanClaimAdvanced(row))
  }

  CanClaimAny(): boolean {
    return this.GetFirstClaimable() !== NO_ROW
  }
}
