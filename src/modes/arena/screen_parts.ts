import { PublicClass } from '../../declarations/PublicClass'

/** Milliseconds after which a list that hasn't come counts as empty. */
export const LONGEST_WAIT = 5000

const data = () => PublicClass.ArenaCtrl.GetInstance().GetArenaData()

export const GetTicketNum = (is_cross: boolean): number =>
  PublicClass.BagCtrl.GetInstance().GetBagItemNumById(data().GetChallengeItemID(is_cross)) || 0

export const GetTicketCap = (is_cross: boolean): number =>
  is_cross ? data().GetDailyMaxCrossChallengeItem() : PublicClass.Box.GetInstance().GetCouponMaxOwnNum()

/** A loss has its sign, also where it cost nothing. */
export const LossText = (change: number): string => (change ? String(change) : '-0')
