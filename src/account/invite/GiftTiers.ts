/*
 * Draws a row for each gift tier of the configuration and claims the gift when its button is
 * tapped. The constructor hands the list its renderer and the tiers, or no rows if there is no
 * configuration. ShowTier takes the count and status from the edition's rules where they exist,
 * otherwise from InviteFriendData. Nothing here draws a row again after a claim.
 */
import type { InvitationGiftViewListGiftCell } from '../../../generated/scenes'
import { Caption } from '../../declarations/captions'
import { InviteRewardStatus } from '../../declarations/features/invites'
import { Handler, type List } from '../../engine'
import type { Openable } from '../../ui/base/Openable'
import { WriteWithin } from '../../ui/layout/FitText'
import { OneRequest } from '../../ui/OneRequest'
import { OnTap } from '../../ui/OnTap'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { type InviteFriendData, InviteWord } from './InviteFriendData'
import { ProtocalInviteFriend } from './ProtocalInviteFriend'

type Tier = readonly [needed: number, reward: ItemPair]

/** What an edition does in a way of its own. */
export interface TierRules {
  /**
   * Stands in for the effective number of invited friends, both in the text and in the bar.
   */
  count?(): number
  status?(index: number, needed: number): InviteRewardStatus
  /**
   * Replaces the standard request; it isn't called in addition to it.
   */
  claim?(index: number): void
  /** With it, a gift that isn't reached has a button to invite somebody. */
  invite?(): void
}

const { RS_CAN_GET, RS_ALREADY_GET } = InviteRewardStatus

/** The list of gifts in every edition's window: a row for each number of friends. */
export class GiftTiers {
  /**
   * One for the whole list, so claims from different rows go through the same object.
   */
  private readonly request = new OneRequest()

  constructor(
    private readonly view: Openable,
    list: List,
    private readonly data: InviteFriendData,
    private readonly rules: TierRules = {},
  ) {
    list.render = new Handler(this, this.ShowTier)
    list.items = data.GetConfig()?.invitation_gift.reward_info ?? []
  }

  /**
   * The index is the tier's place in reward_info. Status and claim both go by it, so the rows must
   * keep the order of the configuration.
   */
  private ShowTier(cell: InvitationGiftViewListGiftCell<Tier>, index: number): void {
    const { data, rules } = this
    const [needed, reward] = cell.item
    const count = rules.count?.() ?? data.GetEffectiveInviteNum()
    const status = rules.status?.(index, needed) ?? data.GetInvitationGiftStatus(index)
    ShowRewards(this.view, cell.img_item, [reward])
    cell.lbl_desc.text = data.GetWords(InviteWord.TierNeeds, needed, needed > 1 ? 's' : '')
    cell.lbl_pro.text = `${count}/${needed}`
    // The bar stops at full while the text goes on: 2 of 5 friends fill 0.4 of it, and 7 of 5 fill
    // it once beside the text 7/5.
    cell.img_pro.value = Math.min(count / needed, 1)

    // Whatever status is neither of the two counts as unreached. So exactly one of the four shows:
    // the claim button, the claimed picture, the invite button or, without an invite rule, the
    // picture in its place.
    const is_unreached = status !== RS_CAN_GET && status !== RS_ALREADY_GET
    cell.btn_get.visible = status === RS_CAN_GET
    cell.img_claimed.visible = status === RS_ALREADY_GET
    WriteWithin(cell.lab_claimed, data.GetWords(InviteWord.TierClaimed, needed))
    cell.btn_invita.visible = is_unreached && !!rules.invite
    cell.img_got.visible = is_unreached && !rules.invite
    cell.lbl_got.text = data.GetWords(InviteWord.TierUnreached, needed)
    SetButtonTextIcon(cell.btn_get, Caption.ClaimSmall)
    SetButtonTextIcon(cell.btn_invita, Caption.InviteSmall)
    // Bound at each drawing, because the handler holds the index of the row that the cell shows
    // now.
    OnTap(cell.btn_get, () => this.OnClaim(index))
    OnTap(cell.btn_invita, () => rules.invite?.())
  }

  private OnClaim(index: number): void {
    this.request.Send(() => {
      if (this.rules.claim) this.rules.claim(index)
      else ProtocalInviteFriend.GetInstance().CSGetInvitationGiftReq(index)
    })
  }
}
