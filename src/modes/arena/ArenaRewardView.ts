/*
 * Shows the rewards by place on a daily and a weekly page, the player's present and last place,
 * and the button that claims a reward. The entries of PAGES hold what differs between the pages,
 * and cur_tab_index selects one of them. UpdateView redraws everything that depends on that choice
 * from data already held, while AskServer requests fresh ranks for both pages. When the countdown
 * ends, OnRanksClosed does both after a short wait, and the redraw starts the next countdown.
 */
import type { ArenaRewardViewScene } from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { Caption } from '../../declarations/captions'
import {
  ArenaRewardViewType,
  ArenaWord,
  RankRewardState,
  RankRewardType,
  type RankTier,
} from '../../declarations/features/arena'
import { PublicClass } from '../../declarations/PublicClass'
import { inks, outlines } from '../../declarations/presentation'
import { CROSS_RANK_AREA_TYPE, PersonalRankType } from '../../declarations/ranks'
import { type Cell, clock, Handler } from '../../engine'
import { FitText } from '../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import { ShowCountdown } from '../../ui/widgets/Countdown'
import { type RankTierCell, ShowRankTier } from '../../ui/widgets/RankRow'
import type { ArenaCtrl } from './ArenaCtrl'
import type { ArenaData } from './ArenaData'
import { ArenaView, TIME_FORMAT } from './ArenaView'
import { ProtocalArena } from './ProtocalArena'

/** By `ArenaRewardViewType`. */
const PAGES = [
  {
    button: 'btn_tab0',
    type: RankRewardType.RRT_DAILY,
    format: TIME_FORMAT,
    words: { name: ArenaWord.DailyPage, running: ArenaWord.Today, last: ArenaWord.Yesterday },
    cross_unranked: ArenaWord.NoLastPlace,
    last_rank: PersonalRankType.PERSONAL_CHALLENGE_RANK_LAST_DAY,
    last_cross_rank: CROSS_RANK_AREA_TYPE.CRAT_CHALLENGE_RANK_LAST_DAY,
  },
  {
    button: 'btn_tab1',
    type: RankRewardType.RRT_WEEKLY,
    format: 23,
    words: { name: ArenaWord.WeeklyPage, running: ArenaWord.ThisWeek, last: ArenaWord.LastWeek },
    cross_unranked: ArenaWord.NoLastSeason,
    last_rank: PersonalRankType.PERSONAL_CHALLENGE_RANK_LAST_WEEK,
    last_cross_rank: CROSS_RANK_AREA_TYPE.CRAT_CHALLENGE_RANK_LAST_WEEK,
  },
] as const

/**
 * Rewards beyond the fifth of a tier aren't drawn.
 */
const MAX_GRID_NUM = 5
const CAPTION_WIDTH = 134
/** Milliseconds that the server gets to close the ranks. */
const SETTLING = 2000

const ranks = () => PublicClass.RankCtrl.GetInstance()

/** The last tier is open-ended. */
export function GetTierPlaces(tiers: readonly RankTier[], index: number): number | string {
  // A tier stores only its first place; its end comes from the tier after it. The tiers must
  // therefore be in ascending order without gaps in the array.
  const [first] = tiers[index]!
  const next = tiers[index + 1]?.[0]
  if (next === undefined) return `${first}+`
  // With tiers starting at 1, 2 and 4, index 0 gives 1, index 1 gives "2-3" and index 2, having no
  // successor, gives "4+".
  return next - first === 1 ? first : `${first}-${next - 1}`
}

export interface ArenaRewardView extends ArenaRewardViewScene {}
/** What each place gets for a day and for a week, and the claim of the last one's. */
export class ArenaRewardView extends ArenaView {
  private cur_tab_index = ArenaRewardViewType.ARVT_DAILY

  constructor(ctrl: ArenaCtrl, data: ArenaData, is_cross: boolean) {
    super('ArenaRewardView', ctrl, data, is_cross)
  }

  /**
   * Read anew at each use, so a changed cur_tab_index takes effect without further steps.
   */
  private get page() {
    return PAGES[this.cur_tab_index]
  }

  /**
   * Only stores the page and draws nothing, so it has to come before InitUI or be followed by
   * UpdateView.
   */
  SetSubData(page: ArenaRewardViewType): void {
    this.cur_tab_index = page
  }

  override InitUI(): void {
    this.Write(this.lab_rank_title, ArenaWord.RankColumn)
    this.Write(this.lab_reward_title, ArenaWord.RewardColumn)
    this.Write(this.lab_get, ArenaWord.Claimed)
    SetButtonTextIcon(this.btn_get, Caption.ClaimSmall)
    // The renderer must be set before UpdateView hands the list its items.
    this.box_list.render = new Handler(this, this.UpdateRewardItem)
    this.UpdateView()
    this.AskServer()
  }

  protected override AskServer(): void {
    // The last ranks of both pages are requested together, which is why a change of tab only
    // redraws and sends nothing.
    for (const { last_rank, last_cross_rank } of PAGES) {
      if (this.is_cross) ranks().CSCrossAreaRankInfoReq(this.data.GetRankShowNum(), last_cross_rank)
      else ranks().CSRankInfoReq(this.data.GetRankShowNum(), last_rank)
    }
    ProtocalArena.GetInstance().CSGetMyChallengeRankInfo(this.is_cross)
  }

  override InitEvent(): void {
    this.Tap(this.btn_get, this.Claim)
    for (const [index, { button }] of PAGES.entries()) {
      this.TapAnytime(this[button], () => {
        // A tap on the open tab would redraw the same page and restart its countdown for nothing.
        if (index === this.cur_tab_index) return
        this.cur_tab_index = index
        this.UpdateView()
      })
    }
  }

  UpdateView(): void {
    this.UpdateTabBtnStatus()
    this.UpdateRank()
    this.UpdateRewardStatus()
    this.InitCountDown()
    // Empty entries of the table are dropped here, so that GetTierPlaces finds the real next tier
    // beside each one. The filter also makes a new array and leaves the table's own untouched.
    this.box_list.items = this.data.GetRankReward(this.page.type, this.is_cross).filter(Boolean)
  }

  UpdateRank(): void {
    const { words, last_rank, last_cross_rank, cross_unranked } = this.page
    this.Write(this.lab_today_title, words.running)
    this.Write(this.lab_yesterday_title, words.last)
    this.WritePlace(this.lab_today, this.data.GetMyRankInfo(this.is_cross))
    // The two arenas keep the last place in different rank data. For the local arena the text for
    // no place is the same on both pages, while the cross arena has one for each.
    const [place, unranked] = this.is_cross
      ? [ranks().GetData().GetOwnCrossAreaRankIndex(last_cross_rank), cross_unranked]
      : [ranks().GetOwnRankIndex(last_rank), ArenaWord.NoLastPlace]
    this.WritePlace(this.lab_yesterday, place, unranked)
  }

  UpdateRewardStatus(): void {
    const state = this.GetState()
    this.lab_get.visible = state === RankRewardState.RRS_HAS_GET
    this.img_tip.visible = state === RankRewardState.RRS_CAN_GET
    // The button is gray in all states but the claimable one, yet it still takes taps, and Claim
    // then says why nothing happens.
    this.btn_get.gray = !this.img_tip.visible
  }

  private GetState(): RankRewardState {
    return this.page.type === RankRewardType.RRT_DAILY
      ? this.data.GetDayRewardState(this.is_cross)
      : this.data.GetWeekRewardState(this.is_cross)
  }

  private UpdateTabBtnStatus(): void {
    for (const page of PAGES) {
      // Comparing the objects themselves works because the getter returns an entry of PAGES, not a
      // copy.
      const is_current = page === this.page
      const style = is_current
        ? UIFontStyleTemp.SetColorSize(inks.onDark, 24).SetStroke(outlines.wood)
        : UIFontStyleTemp.SetColorSize(inks.first, 24)
      this[page.button].skin = `rsl_img/btn2-${is_current ? 2 : 1}.png`
      SetLabelString(this[page.button], this.data.GetArenaWords(page.words.name), style)
      // Fitting comes last, as it depends on the text and the font size just set.
      FitText(this[page.button].caption, CAPTION_WIDTH)
    }
  }

  private InitCountDown(): void {
    const { type, format } = this.page
    // The interval is a duration, but the countdown wants a moment: at server time 1000 with 600
    // seconds left it ends at 1600.
    const left = this.data.GetRewardInterval(type, this.is_cross)
    const words = this.data.GetArenaWords(ArenaWord.ClosesIn)
    // The refresh waits out SETTLING, because asking at the very moment of closing could still
    // bring the old ranks.
    const done = () => clock.once(SETTLING, this, this.OnRanksClosed)
    ShowCountdown(this.lab_countdown, TimeUtil.ServerTime() + left, { format, words, done })
  }

  /** Today's place has become yesterday's, and the next period counts down. */
  private OnRanksClosed(): void {
    // Leads back to InitCountDown, so a window left open goes on refreshing from one period to the
    // next.
    this.UpdateView()
    this.AskServer()
  }

  private UpdateRewardItem(row: Cell & RankTierCell, index: number): void {
    // The places are worked out from the list's own filtered items, as the index belongs to those
    // and not to the table.
    const tiers = this.box_list.items as RankTier[]
    ShowRankTier(this, row, GetTierPlaces(tiers, index), tiers[index]![1].slice(0, MAX_GRID_NUM))
  }

  private Claim(): void {
    // The state is read again at the tap instead of being taken from the look of the button.
    const state = this.GetState()
    if (state === RankRewardState.RRS_CAN_GET) {
      this.SendOnce(() => ProtocalArena.GetInstance().CSChallengeGetRankReward(this.page.type, this.is_cross))
      return
    }
    // Whatever is neither claimable nor claimed counts as nothing to claim.
    const is_claimed = state === RankRewardState.RRS_HAS_GET
    Toast(this.data.GetArenaWords(is_claimed ? ArenaWord.AlreadyClaimed : ArenaWord.NothingToClaim))
  }
}
