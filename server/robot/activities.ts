/*
 * Each entry pairs icons with a visit, a play function that sends numbered requests through the
 * robot it is given. The plainer visits ask for row after row of rewards and let the answers show
 * what was due. The quiz, the snail race and the trade also read the state of the rules, to wait
 * for others and to choose a move: they join, play until the run, race or team is over, then claim
 * rewards and spend in the shop. Nothing is remembered here between visits; progress is looked up
 * by role each time.
 */
import welfare from '../../assets/tables/config_welfare'
import { CHARGE_PLAN_TYPE } from '../../src/declarations/charge'
import { PlayMode, OptType as Quiz } from '../../src/declarations/features/quiz'
import { OptType as Race } from '../../src/declarations/features/race'
import { DrawStep } from '../../src/declarations/features/rank_race'
import { ActivityThemeGetRewardType as Theme } from '../../src/declarations/features/theme'
import { CrossOptType as Deal, OptType as Trade } from '../../src/declarations/features/trade'
import { ALL_LEVELS, OptType as Pass } from '../../src/declarations/features/war_order'
import { ViewType as Camp } from '../../src/declarations/features/weekend'
import { RewardType as Weekly } from '../../src/declarations/features/weekly'
import { NO_ROW } from '../../src/declarations/features/welfare'
import { IconType } from '../../src/declarations/IconType'
import { ShopType } from '../../src/declarations/shop'
import { HOUR, MINUTE } from '../calendar'
import { now } from '../clock'
import { matching as traders } from '../features/activities/trade'
import { matching as runners } from '../rules/quiz/teams'
import { endPhase, roadOf, runOf } from '../rules/quiz/test-run'
import { fan, isTrackOpen, raceOf } from '../rules/race/races'
import { roundOf } from '../rules/trade/messages'
import { bargains, mostOf } from '../rules/trade/rivals'
import { MAIN, WEEKLY } from '../rules/war-order/tasks'
import { shopAt } from './main-road'
import type { Habit } from './robot'

/**
 * Two hours short of a day: a pause counted from 20:00 is over at 18:00 on the next day.
 */
const DAILY = 22 * HOUR
const NOW_AND_THEN = 30 * MINUTE
/** More rows than any list of tasks or rewards has. */
const ROWS = 24
const VIDEO = 5
/** The part of the questions that the robot knows. */
const WIT = 0.85

/** What is given away, and the games between servers. */
export const activities: Habit[] = [
  {
    name: 'free packs',
    icons: [IconType.NewPlayer, IconType.Giftpackage],
    play(robot) {
      robot.ask(1495)
      // Twelve plans in a row, from 0 to 11 above the first one, are asked for without checking
      // which exist.
      for (let pack = 0; pack < ROWS / 2; pack++) robot.ask(6059, 'i', CHARGE_PLAN_TYPE.CPT_DAILY_GIFT_BEGIN + pack)
      for (const plan of [1650, 1651]) robot.ask(plan, 'i', NO_ROW)
      for (const video of welfare.ad_info.keys()) {
        robot.look(3850, 'hh', video, 1)
        robot.askWithin(VIDEO, 3850, 'hh', video, 0)
      }
    },
  },
  {
    name: 'opening days',
    icons: [IconType.KaifuActivity],
    pause: NOW_AND_THEN,
    play(robot) {
      robot.ask(6370)
      // The format has room for one value and none is given, so the row is left for claimAny to
      // fill in. The longer formats below likewise leave out their last value.
      robot.claimAny(ROWS, 6371, 'i')
    },
  },
  {
    name: 'rank race',
    icons: [IconType.KaifuRankAdventure],
    pause: NOW_AND_THEN,
    play(robot) {
      for (const request of [6374, 6377]) robot.claimAny(ROWS, request, 'i')
      for (let gift = 0; gift < ROWS; gift++) robot.ask(6375, 'i', CHARGE_PLAN_TYPE.CPT_KAIFU_RANK_GIFT + gift)
      // A draw that goes through is collected before the next one, and the first refused draw ends
      // the loop.
      while (robot.ask(6376, 'i', DrawStep.Draw)) robot.ask(6376, 'i', DrawStep.Collect)
    },
  },
  {
    name: 'weekend',
    icons: [IconType.WeekendActivity],
    pause: NOW_AND_THEN,
    play(robot) {
      for (const type of [Camp.Sign, Camp.Consume, Camp.Exchange]) robot.claimAny(ROWS, 5490, 'ii', type)
    },
  },
  {
    name: 'battle pass',
    icons: [IconType.WarOrder],
    pause: NOW_AND_THEN,
    play(robot) {
      // "as const" keeps each pair a tuple, so that type stays a request type and groups can be
      // taken from the second half. Without it both would have the union of the two types.
      for (const [type, { groups }] of [
        [Pass.OT_GET_MAIN_TASK_REWARD, MAIN],
        [Pass.OT_GET_WEEK_TASK_REWARD, WEEKLY],
      ] as const) {
        for (const [group, tasks] of groups.entries()) robot.claimAny(tasks.length, 1656, 'iii', type, group)
      }
      robot.ask(1656, 'iii', Pass.OT_GET_LEVEL_REWARD, ALL_LEVELS, 0)
    },
  },
  {
    name: 'weekly',
    icons: [IconType.WeeklyActivity],
    pause: NOW_AND_THEN,
    play(robot) {
      for (const type of [Weekly.RT_TASK, Weekly.RT_LEVEL, Weekly.RT_SHOP]) robot.claimAny(ROWS, 4860, 'ii', type)
    },
  },
  {
    name: 'festival',
    icons: [IconType.ThemeActivity],
    pause: NOW_AND_THEN,
    play(robot) {
      for (const type of [Theme.ATGRT_TASK, Theme.ATGRT_LOGIN_REWARD]) robot.claimAny(ROWS, 4861, 'ii', type)
      robot.ask(4861, 'ii', Theme.ATGRT_FREE_GIFT, 0)
      robot.repeat(4861, 'ii', Theme.ATGRT_DRAW, 1)
    },
  },
  {
    name: 'quiz',
    icons: [IconType.QuestionActivity],
    pause: DAILY,
    isPastime: true,
    play(robot, role) {
      robot.ask(1662, 'ii', Quiz.OT_JOIN_ACTIVITY, PlayMode.PM_CHALLENGE)
      // Nothing in this loop changes the queue, so the matching has to come to its end while the
      // robot waits.
      while (runners.waitingSince(role)) robot.wait(1)
      while (runOf(role)) {
        // The run is looked up anew each time, because ending a phase can change or remove it. A
        // phase that isn't open gets no answer but is still ended below, or the loop would stay on
        // it. A draw of 0.6 is under WIT and passes true to roadOf, one of 0.9 passes false.
        if (runOf(role)!.isOpen)
          robot.askWithin(0, 1662, 'ii', Quiz.OT_QUESTION_ANSWER, roadOf(role, Math.random() < WIT))
        endPhase(role)
      }
      for (const type of [Quiz.OT_GET_DAILY_REWARD, Quiz.OT_GET_MAIN_TASK_REWARD])
        robot.claimAny(ROWS, 1662, 'ii', type)
      shopAt(robot, ShopType.ST_CROSS_QUSTION_SHOP)
    },
  },
  {
    name: 'snail race',
    icons: [IconType.RaceActivity],
    isOpen: isTrackOpen,
    pause: DAILY,
    play(robot, role) {
      for (const type of [Race.OT_GET_DAILY_REWARD, Race.OT_JOIN_ACTIVITY]) robot.ask(1661, 'ii', type, 0)
      robot.ask(15300, 'ii', 0, 1)
      // Ends when the race is gone or has a result. The clearing request comes after it, so it
      // isn't sent while a race is still undecided.
      while (raceOf(role) && !fan(role).result) robot.wait(5)
      robot.look(1661, 'ii', Race.OT_ACTIVITY_CLEAR_INFO_ACK, 0)
      robot.claimAny(ROWS, 1661, 'ii', Race.OT_GET_MAIN_TASK_REWARD)
      shopAt(robot, ShopType.ST_RACE_SHOP)
    },
  },
  {
    name: 'trade',
    icons: [IconType.Trade],
    pause: DAILY,
    isPastime: true,
    play(robot, role) {
      robot.ask(1658, 'ii', Trade.OT_JOIN_ACTIVITY, 0)
      while (traders.waitingSince(role)) robot.wait(1)
      // One pass is one round. The team is looked up again after the wait, and the loop ends once
      // the role has none.
      for (let team = traders.teamOf(role); team; team = traders.teamOf(role)) {
        const [trader, round] = [team.play.traders.find(({ id }) => id === role.id)!, roundOf(team.play)]
        // The copy fixes what is sold to the goods held at the start of the round, whatever the
        // sales do to the stock.
        for (const { num } of [...trader.stock.values()]) robot.ask(15280, 'iii', Deal.COT_SELL_GOODS, 0, num)
        // Worked out after the sales, so it sees the trader as they left him. There must be at
        // least one bargain, since the first is taken unchecked.
        const [item, price] = bargains(trader, round)[0]!
        // The item is sent as its place among the round's prices, not as its key: with the keys 7,
        // 9 and 12, item 9 goes out as 1.
        robot.ask(15280, 'iii', Deal.COT_BUY_GOODS, [...round.prices.keys()].indexOf(item), mostOf(trader, price))
        // Without this wait the next pass could fall in the same round and sell what was just
        // bought.
        robot.wait(team.dueAt - now())
      }
      robot.claimAny(ROWS, 1658, 'ii', Trade.OT_GET_MAIN_TASK_REWARD)
      shopAt(robot, ShopType.ST_TRADE_SHOP)
    },
  },
]
