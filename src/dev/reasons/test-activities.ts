import { STONE, WOOD } from '../../../assets/manor/goods'
import weekTable from '../../../assets/tables/config_activity_week'
import { levelOf } from '../../../assets/tables/config_icons'
import { now } from '../../../server/clock'
import { matching as traders } from '../../../server/features/activities/trade'
import { give } from '../../../server/rules/economy/goods'
import { Deed } from '../../../server/rules/progress/deeds'
import { themeOf } from '../../../server/rules/rank-race/race'
import { goToDay } from '../../../server/rules/schedule/days'
import { CHARGE_PLAN_TYPE as Plan } from '../../declarations/charge'
import { DrawStep } from '../../declarations/features/rank_race'
import { OptType as Trade } from '../../declarations/features/trade'
import { FREE_PACK, OptType as Liveness, RewardType as Weekly } from '../../declarations/features/weekly'
import { IconType } from '../../declarations/IconType'
import { registry } from '../../registry'
import { openScreen } from '../openings'
import {
  type Act,
  all,
  ask,
  claim,
  clearChapter,
  deed,
  gain,
  habit,
  nextDay,
  PLENTY,
  reach,
  type Story,
  times,
} from './test-acts'

const toDay =
  (day: number): Act =>
  (_, { game }) =>
    goToDay(game, day)
const playAllDay = all(
  ...[
    Deed.OpenBox,
    Deed.SellPiece,
    Deed.WinPass,
    Deed.FightInArena,
    Deed.CollectCart,
    Deed.Hunt,
    Deed.UpgradeMount,
  ].map(kind => deed(kind, PLENTY)),
)
const drawTicket: Act = (_, role) => give(role, [themeOf(role.game)![6]![1]])
const drawAll: Act = robot => {
  while (robot.ask(6376, 'i', DrawStep.Draw)) robot.ask(6376, 'i', DrawStep.Collect)
}
const trade: Act = (robot, role) => {
  while (robot.ask(1658, 'ii', Trade.OT_JOIN_ACTIVITY, 0)) {
    while (traders.waitingSince(role)) robot.wait(1)
    for (let team = traders.teamOf(role); team; team = traders.teamOf(role)) robot.wait(team.dueAt - now())
  }
}
const claimTradeTasks = claim(1658, 'ii', Trade.OT_GET_MAIN_TASK_REWARD)

/** These run on certain days of a new server, and stand in their order. */
export const firstDays: Record<string, Story> = {
  'the opening days': {
    level: 10,
    reasons: [
      { dots: ['KAIFU_ACTIVITY_BOX_OPEN_REWARD'], come: deed(Deed.OpenBox, 500), go: claim(6371, 'i') },
      { dots: ['KAIFU_SEVEN_DAY_SIGN'], come: nextDay, go: ask(6370) },
    ],
  },
  'the rank race': {
    level: 40,
    reasons: [
      {
        dots: ['KAIFU_RANK_TARGET_WITH_GIFT'],
        come: clearChapter,
        go: claim(6374, 'i'),
      },
      {
        dots: ['KAIFU_RANK_DRAW_TASK_BTN', 'KAIFU_RANK_DRAW'],
        come: deed(Deed.OpenBox, 100),
        go: all(claim(6377, 'i'), drawAll),
      },
      { dots: ['KAIFU_RANK_DRAW'], come: drawTicket, go: drawAll },
      { dots: ['KAIFU_RANK_GIFT'], come: toDay(4), go: ask(6375, 'i', Plan.CPT_KAIFU_RANK_GIFT) },
    ],
  },
  'the weekly activity': {
    level: levelOf(IconType.WeeklyActivity) - 1,
    reasons: [
      // The free pack comes with its week, before which there is no window.
      {
        dots: ['ACTIVITY_WEEK_SHOP_TAB'],
        open: all(),
        come: all(reach(levelOf(IconType.WeeklyActivity)), () => openScreen('ActivityWeekTabView')),
        go: ask(4860, 'ii', Weekly.RT_SHOP, FREE_PACK),
      },
      { dots: ['ACTIVITY_WEEK_TASK_TAB'], come: deed(Deed.OpenBox, 500), go: claim(4860, 'ii', Weekly.RT_TASK) },
      {
        dots: ['ACTIVITY_WEEK_LEVEL_TAB'],
        come: all(playAllDay, claim(4860, 'ii', Weekly.RT_TASK)),
        go: claim(4860, 'ii', Weekly.RT_LEVEL),
      },
    ],
  },
  'a rank race without gifts': {
    level: 30,
    day: 10,
    reasons: [
      {
        dots: ['KAIFU_RANK_TARGET'],
        open: () => registry.KaifuRankCtrl.GetInstance().OpenView(),
        come: all(gain([STONE, PLENTY], [WOOD, PLENTY]), habit('hut')),
        go: claim(6374, 'i'),
      },
    ],
  },
  'weekly liveness': {
    level: 30,
    day: 10,
    reasons: [
      { dots: ['WEEKLY_LIVENESS_TASK_TAB'], come: playAllDay, go: claim(1660, 'ii', Liveness.OT_GET_TASK_REWARD) },
      {
        dots: ['WEEKLY_LIVENESS_LEVEL_TAB'],
        come: gain([weekTable.level_item_id, 5]),
        go: claim(1660, 'ii', Liveness.OT_GET_LEVEL_REWARD),
      },
      {
        dots: ['WEEKLY_LIVENESS_SHOP_TAB'],
        come: toDay(16),
        go: ask(1660, 'ii', Liveness.OT_CHARGE_FREE, Plan.CPT_ACTIVITY_WEEK_SHOP + FREE_PACK),
      },
    ],
  },
}

export const laterDays: Record<string, Story> = {
  'the battle pass': {
    level: 30,
    reasons: [{ dots: ['MAIN_NAVIGATE_ICON_WAR_ORDER'], come: playAllDay, go: habit('battle pass') }],
  },
  trade: {
    level: 30,
    reasons: [
      { dots: ['TRADE_TASK_TAB'], come: times(2, all(nextDay, trade)), go: claimTradeTasks },
      { dots: ['MAIN_NAVIGATE_ICON_TRADE'], come: nextDay, go: all(trade, claimTradeTasks) },
    ],
  },
}
