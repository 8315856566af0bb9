/*
 * Holds the settings of the race: who runs, what may happen on the way, the limits on tickets, and
 * the tasks with their rewards. Racers and events come from the race's own modules and are
 * numbered by their place there, so a new order in either list changes the ids.
 */
import { RaceTabWord, TaskType } from '../../src/declarations/features/race'
import { MoneyID } from '../../src/declarations/money'
import { taskChain } from '../kit/cross'
import { say } from '../kit/recipe'
import { events } from '../race/events'
import { SKINS } from '../race/racers'
import words from '../race/words'

/**
 * What the task chains pay in. Tickets are also what the activity names as `ticket_item_id`, so
 * the first chain feeds further races.
 */
const { Gold, RaceMedal, RaceTicket } = MoneyID

/**
 * Racers count from 0 and events from 1, because only the events add 1 to their place. The two
 * ticket chains share one task type and differ in the second argument, 20 and 50. A step such as
 * `[1000, Gold, 50]` is a target, an item and its count.
 */
export default {
  words,
  tab_btn_words: {
    [RaceTabWord.Shop]: say('商店', '商店', 'Shop'),
    [RaceTabWord.Tasks]: say('任务', '任務', 'Tasks'),
    [RaceTabWord.Race]: say('赛跑', '賽跑', 'Race'),
  },
  ticket_item_id: RaceTicket,
  min_level_require: 20,
  open_kaifu_day: 0,
  max_daily_join_count: 5,
  /** Seconds from a race's opening: the first ones of the run are among them. */
  join_time_out: 28,
  max_support_ticket_num: 10,
  max_support_racer_num: 2,
  total_race_distance: 5600,
  audience_stat_refresh_interval: 2500,
  racers_pool: SKINS.map((skin, id): [id: number, skin: string, head: string] => [
    id,
    skin,
    `raceactivity/head_${skin}.png`,
  ]),
  events_pool: Object.fromEntries(
    events.map(({ title, msg, ani_name }, place) => [place + 1, { title, msg, ani_name, is_loop: 1 }]),
  ),
  main_task_info: [
    taskChain(
      TaskType.TT_JOIN_ACTIVITY_COUNT,
      0,
      [1, RaceTicket, 5],
      [5, RaceTicket, 10],
      [15, RaceTicket, 20],
      [40, RaceTicket, 30],
      [100, RaceTicket, 50],
    ),
    taskChain(
      TaskType.TT_SUPPORT_WINNER_COUNT,
      0,
      [1, RaceMedal, 50],
      [3, RaceMedal, 100],
      [10, RaceMedal, 200],
      [25, RaceMedal, 400],
      [60, RaceMedal, 800],
    ),
    taskChain(
      TaskType.TT_GET_RACE_MEDAL_RECORD,
      0,
      [200, Gold, 20],
      [1000, Gold, 50],
      [3000, Gold, 100],
      [10_000, Gold, 200],
    ),
    taskChain(TaskType.TT_GET_RACE_TICKET_COUNT, 20, [1, RaceMedal, 100], [5, RaceMedal, 250], [20, RaceMedal, 600]),
    taskChain(TaskType.TT_GET_RACE_TICKET_COUNT, 50, [1, Gold, 60], [3, Gold, 120], [10, Gold, 300]),
  ],
  /** By `TaskType`. */
  task_description: [
    say('参加{p0}场比赛', '參加{p0}場比賽', 'Join a race'),
    say('累计获得{p0}个赛跑奖杯', '累計獲得{p0}個賽跑獎盃', 'Earn {p0} race cups'),
    say('猜中冠军{p0}次', '猜中冠軍{p0}次', 'Back the winning snail'),
    say('单场赢得{p1}张门票{p0}次', '單場贏得{p1}張門票{p0}次', 'Win {p1}+ tickets in one race'),
  ],
}
