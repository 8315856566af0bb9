/*
 * Shows the login days as a strip of cards and sends the claim for a day whose reward is ready.
 * UpdateView fills the head of the tab and the list, then scrolls to the day that matters next;
 * the list calls UpdateListCell for its cards. A card's looks follow from the day's state alone,
 * so a new state from the server needs no more than another UpdateView.
 */
import type {
  ActivityThemeLoginRewardViewListDaysCell,
  ActivityThemeLoginRewardViewScene,
} from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { ActivityThemeGetRewardType, ActivityThemeRewardState, ThemeWord } from '../../declarations/features/theme'
import { WriteWithin } from '../../ui/layout/FitText'
import { CommonNumView } from '../../ui/widgets/CommonNumView'
import { ShowRewardSlot, ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { GetWord } from './ActivityThemeData'
import type { ActivityThemeLoginReward, ThemeDay } from './sub_activities'
import { ThemeTabView } from './tab_views'

const { ATRS_CAN_GET, ATRS_HAS_GOT } = ActivityThemeRewardState

/** Where a day's first reward stands. */
const REWARD_Y = { alone: 224, above_second: 154 }
const SCROLL_TIME = 200
const DIGIT_SPACE = -10

/**
 * The number view is kept on the card itself, so that rendering the card again can reuse it.
 */
type DayCard = ActivityThemeLoginRewardViewListDaysCell<ThemeDay> & { number?: CommonNumView }

export interface ActivityThemeLoginRewardView extends ActivityThemeLoginRewardViewScene {}

/** A strip of days, each signed in once the server has counted it. */
export class ActivityThemeLoginRewardView extends ThemeTabView<ActivityThemeLoginReward> {
  override InitUI(): void {
    this.RenderWith(this.list_days, this.UpdateListCell)
  }

  UpdateView(): void {
    const days = this.self_data.GetLoginRewardList()
    SetLabelString(this.lab_desc_num, days.length)
    const featured = this.self_data.GetShowItem()
    this.lab_days_and_get.visible = featured.length > 0
    // The two labels exclude each other: one goes with a featured reward, the other is for a
    // definition without one.
    this.lab_days.visible = !featured.length
    ShowRewards(this, this.box_item_top, featured)
    this.list_days.items = days
    const target = this.self_data.GetScrollTarget()
    // Compared with undefined because 0 is a real target, the first card. The items are set before
    // this, so that the strip scrolls over the new days.
    if (target !== undefined) this.list_days.scrollTo(target, SCROLL_TIME)
  }

  private UpdateListCell(card: DayCard): void {
    const { day, state, rewards } = card.item
    const [is_claimable, is_claimed] = [state === ATRS_CAN_GET, state === ATRS_HAS_GOT]
    SetLabelString(card.lab_day_1, GetWord(ThemeWord.BeforeDay))
    SetLabelString(card.lab_day_2, GetWord(ThemeWord.AfterDay))
    card.number ??= CommonNumView.CreateNum(card.box_num_day, day, 'rsl_num', 'theme1_', DIGIT_SPACE)
    // Needed besides the creation above, since a card made for one day may be rendered for
    // another.
    card.number.UpdateNumView(day)

    // Both slots are drawn even on a day with one reward; the second then receives undefined.
    for (const [i, slot] of [card.reward_item_1, card.reward_item_2].entries()) {
      ShowRewardSlot(this, slot, rewards[i], { is_claimed, is_glowing: is_claimable })
    }
    card.reward_item_1.y = rewards.length > 1 ? REWARD_Y.above_second : REWARD_Y.alone

    card.img_alpha.visible = card.img_already_bg.visible = is_claimed
    // What is neither claimed nor claimable is waiting, so a card shows one of the three states at
    // a time.
    card.img_wait_bg.visible = !is_claimed && !is_claimable
    card.btn_sign.visible = is_claimable
    WriteWithin(card.lab_wait, GetWord(ThemeWord.Awaiting))
    WriteWithin(card.lab_already, GetWord(ThemeWord.SignedIn))
    // Days count from 1 but are claimed by an index from 0: day 3 is sent as 2. GetLoginRewardList
    // looks up its states in the same way.
    this.Tap(card.btn_sign, () => this.ctrl.Claim(ActivityThemeGetRewardType.ATGRT_LOGIN_REWARD, day - 1))
  }
}
