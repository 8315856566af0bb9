import { say } from '../../../assets/kit/recipe'
import { GRAIN, STONE, WOOD } from '../../../assets/manor/goods'
import boxTable from '../../../assets/tables/minigame/box/config_box'
import huntTable from '../../../assets/tables/minigame/pet/config_pet'
import { DAWN, HOUR, MINUTE, nextWeek } from '../../../server/calendar'
import { advance, now } from '../../../server/clock'
import { conquests } from '../../../server/features/modes/field-bosses'
import type { Role } from '../../../server/role'
import { raid } from '../../../server/rules/arena/duels'
import { cross, type League, local } from '../../../server/rules/arena/leagues'
import { closeDay } from '../../../server/rules/arena/prizes'
import { botsIn, findArmy } from '../../../server/rules/army/armies'
import { postRequest } from '../../../server/rules/army/help'
import { deliver } from '../../../server/rules/economy/charges'
import { hunter, trap } from '../../../server/rules/hunting/catch'
import { fillPool } from '../../../server/rules/manor/pools'
import { yard } from '../../../server/rules/manor/yard'
import { speak } from '../../../server/rules/social/chat'
import { PLATFORM } from '../../../server/world'
import { CHARGE_PLAN_TYPE as Plan } from '../../declarations/charge'
import { ChatChannelID } from '../../declarations/chat'
import { ApplyStatus, ArmyBossReqType } from '../../declarations/features/army'
import { FieldBossReqType as Boss } from '../../declarations/features/field_boss'
import { HUNTING_OPT_TYPE as Hunt } from '../../declarations/features/hunting'
import { ManorOptType as Manor } from '../../declarations/features/manor'
import { OptType as Race } from '../../declarations/features/race'
import { TrainReqType as Tower } from '../../declarations/features/tower'
import { MoneyID } from '../../declarations/money'
import { assign } from '../../engine'
import { StructSize } from '../../net/StructSize'
import { registry } from '../../registry'
import { openScreen } from '../openings'
import {
  type Act,
  all,
  ask,
  claim,
  type Dot,
  gain,
  habit,
  nextDay,
  PLENTY,
  press,
  type Reason,
  repeat,
  type Story,
  spend,
  times,
  wait,
} from './test-acts'

export const CARTS_TO_FILL_POOL = 8

const manor = (type: Manor, ...values: number[]) => ask(4060, 'iiii', type, ...[...values, 0, 0, 0].slice(0, 3))
const hunt = (type: Hunt, first = 0) => ask(3200, 'iiii', type, first, 0, 0)

function visitNeighbor(): void {
  const manors = registry.ManorCtrl.GetInstance()
  manors.OpenManorMainView(manors.GetData().near_user_list[0]!.user_id)
}

const HUNTING_COIN = huntTable.coin_item_id
/** The second ground asks for forty catches, some of the second one's kind, and a cow. */
const [FIRST_ANIMAL, WANTED_KIND, COW] = [7001, 7003, 7008]
const claimOrders = all(
  ...Array.from({ length: StructSize.MAX_HUNTING_ORDER_TASK_NUM }, (_, order) =>
    hunt(Hunt.OT_ORDER_TASK_GET_REWARD, order),
  ),
)
const catchOne = (id: number): Act => all((_, role) => trap(role, id), hunt(Hunt.OT_SELL_ANIMAL), claimOrders)
const meetGroundTasks = all(times(40, catchOne(WANTED_KIND)), catchOne(COW))
const enterAnimals: Act = (robot, role) => {
  for (const id of hunter(role).records.keys()) hunt(Hunt.OT_ILLUSTRATE_ACTIVE, id)(robot, role)
}
const ROOM: Dot[] = ['HUNTING_HOME_UPGRADE_MAIN_VIEW', 'HUNTING_HOME_UPGRADE_HOME_VIEW']

/** A look into the camp brings an applicant, and a member who asks for help. */
const attract = all(ask(12064), wait(MINUTE))
const companion = (role: Role) => botsIn(role.game, findArmy(role)!)[0]!
const answerApplicants: Act = (robot, role) => {
  for (const id of findArmy(role)!.applications.keys())
    robot.ask(12051, 'hhii', PLATFORM, role.server, id, ApplyStatus.AS_APPLY)
}

const toSundayNight = () => advance(nextWeek(now() + 2 * HOUR) - HOUR - now())
const toMondayMorning = () => advance(nextWeek(now(), DAWN) + MINUTE - now())

const [DAILY, WEEKLY] = [0, 1]
function arenaReasons(league: League, side: '' | 'CROSS_'): Reason[] {
  const prize = (period: number) => ask(4623, 'ii', period, league.flag)
  return [
    {
      dots: [`${side}ARENA_NEW_CHALLENGE_LOG_BTN`, `${side}ARENA_NEW_CHALLENGE`],
      come: (_, role) => raid(role, league),
      go: press(`${side.toLowerCase()}arena_challenge_view`, 'btn_log'),
    },
    { dots: [`${side}ARENA_REWARD_DAILY_BTN`], come: nextDay, go: prize(DAILY) },
    {
      dots: [`${side}ARENA_REWARD_DAILY_TAB`, `${side}ARENA_REWARD_STATUS`],
      come: nextDay,
      go: all(prize(DAILY), prize(WEEKLY)),
    },
    { dots: [`${side}ARENA_REWARD_WEEKLY_BTN`], come: toSundayNight, go: prize(WEEKLY) },
    // The same Sunday once more, to spare the test a week.
    { dots: [`${side}ARENA_REWARD_WEEKLY_TAB`], come: (_, { game }) => closeDay(game, league), go: prize(WEEKLY) },
  ]
}

export const hunting: Record<string, Story> = {
  hunting: {
    level: 25,
    icons: ['HUNTING_MAINUI_ICON'],
    reasons: [
      {
        dots: ['HUNTING_DAILY_GIFT_TAB', 'HUNTING_GIFT_ICON'],
        come: nextDay,
        go: hunt(Hunt.OT_DAILY_GIFT_FREE, Plan.CPT_HUNTING_DAILY_GIFT_BENGIN),
      },
      {
        dots: ['HUNTING_MONTH_CARD_TAB', 'HUNTING_GIFT_ICON'],
        come: (_, role) => deliver(role, { plan: Plan.CPT_HUNTING_MONTH_CARD, level: 0, gems: 0, price: 1 }),
        go: hunt(Hunt.OT_GET_MONTH_CARD_DAILY_REWARD),
      },
      { dots: ['HUNTING_HOME_UPGRADE_SUB', ...ROOM], come: gain([HUNTING_COIN, 100]), go: spend(HUNTING_COIN) },
      {
        dots: ['HUNTING_HOME_UPGRADE', ...ROOM],
        come: all(gain([HUNTING_COIN, 100]), times(2, hunt(Hunt.OT_ANIMAL_ROOM_UPGRADE))),
        go: press('PetHomeUpgradeView', 'btn_upgrade'),
      },
      {
        dots: ['HUNTING_HOME_UPGRADE_SPEED_UP', ...ROOM],
        come: gain([huntTable.animal_room.upgrade_speed_up_consume[0], 1]),
        go: press('PetHomeUpgradeView', 'btn_speed_up'),
      },
      { dots: ['HUNTING_ILLUSTARTE'], come: catchOne(FIRST_ANIMAL), go: enterAnimals },
      {
        dots: ['HUNTING_LIMIT_HUNT'],
        come: times(2, catchOne(FIRST_ANIMAL)),
        go: robot => {
          for (const task of huntTable.time_limit_hunt.task_info.keys())
            robot.repeat(3200, 'iiii', Hunt.OT_GET_TIME_LIMIT_HUNT_TASK_REWARD, task, 0, 0)
        },
      },
      {
        dots: ['HUNTING_TOOLS_TASK_FINISH'],
        first: all(gain([huntTable.rate_item_id, PLENTY]), repeat(3200, 'iiii', Hunt.OT_BUILDING_UPGRADE, 0, 0, 0)),
        come: times(20, catchOne(FIRST_ANIMAL)),
        go: hunt(Hunt.OT_BUILDING_UPGRADE),
      },
      {
        dots: ['HUNTING_HUNT_UNLOCK', 'HUNTING_HUNT_UNLOCK_TAB', 'HUNTING_HUNT_UNLOCK_BTN'],
        come: meetGroundTasks,
        go: hunt(Hunt.OT_HUNT_UPGRADE),
      },
    ],
  },
}

export const places: Record<string, Story> = {
  'the hut': {
    level: 12,
    icons: ['MANOR_MAINUI_ICON'],
    reasons: [
      {
        dots: ['MANOR_REFRESH_RESOURCE', 'MANOR_FREE_REFRESH_RESOURCE'],
        come: nextDay,
        go: times(3, all(manor(Manor.OT_REFRESH_ALL_RESOURCE, 1, 1, 0), manor(Manor.OT_REFRESH_ALL_RESOURCE, 1, 1, 1))),
      },
      { dots: ['MANOR_BUY_WORKER', 'MANOR_HOME_BTN'], come: gain([GRAIN, 12]), go: manor(Manor.OT_BUY_WORKER) },
      { dots: ['MANOR_UPGRADE_BTN', 'MANOR_HOME_BTN'], come: gain([STONE, 20]), go: manor(Manor.OT_MANOR_UPGRADE) },
      { dots: ['MANOR_BUILDING_BTN'], come: gain([WOOD, 10]), go: spend(WOOD) },
      { dots: ['MANOR_BACK_HOME'], open: visitNeighbor, come: gain([WOOD, 10]), go: manor(Manor.OT_BUILDING_UPGRADE) },
      {
        dots: ['MANOR_TREASUREPOOL_BTN'],
        come: times(CARTS_TO_FILL_POOL, (_, role) => fillPool(role)),
        go: manor(Manor.OT_TREASURE_POOL_FREE, Plan.CPT_MANOR_TREASURE_POOL1),
      },
      {
        dots: ['MANOR_SNATCH_RECORD'],
        first: (_, role) => assign(yard(role), { protection: 0 }),
        come: wait(6 * HOUR),
        go: ask(9584),
      },
    ],
  },
  'the tribe': {
    level: 30,
    icons: ['ARMY_MAIN_NAVIGATE'],
    reasons: [
      {
        dots: ['ARMY_MEMBER_BTN', 'ARMY_APPLY_LIST_BTN'],
        first: all(gain([MoneyID.Gold, PLENTY]), ask(2755, 'is64', 0, 'Dots'), attract, answerApplicants, ask(12064)),
        come: attract,
        go: answerApplicants,
      },
      {
        dots: ['ARMY_ASSIST_BTN'],
        come: (_, role) => postRequest(companion(role), findArmy(role)!),
        go: press('ArmyBaseView', 'btn_help'),
      },
      {
        dots: ['ARMY_MAIN_NAVIGATE'],
        open: () => openScreen('ArmyBaseView'),
        come: (_, role) =>
          speak(companion(role), ChatChannelID.Army + findArmy(role)!.id, say('0|好', '0|好', '0|Hello')),
        go: press('ArmyBaseView', 'btn_up_down'),
      },
      { dots: ['ARMY_BOSS_BTN'], come: nextDay, go: repeat(12085, 'i', ArmyBossReqType.ABRT_CHALLENGE) },
      { dots: ['ARMY_TASK_BTN'], come: nextDay, go: press('ArmyBaseView', 'btn_task') },
      {
        dots: ['ARMY_SKILL_BTN'],
        come: all(gain([MoneyID.ArmyLilian, PLENTY]), nextDay),
        go: press('ArmyBaseView', 'btn_skill'),
      },
    ],
  },
  'the arena': {
    level: 30,
    icons: ['ARENA_MAIN_NAVIGATE', 'ARENA_MAIN_NAVIGATE_1'],
    reasons: [
      {
        dots: ['ARENA_NEW_CHALLENGE'],
        come: gain([local.ticket, boxTable.challenge_info[3]!]),
        go: spend(local.ticket),
      },
      ...arenaReasons(local, ''),
    ],
  },
  'the Honor Arena': {
    level: 60,
    day: 20,
    icons: ['ARENA_MAIN_NAVIGATE', 'ARENA_MAIN_NAVIGATE_2'],
    reasons: arenaReasons(cross, 'CROSS_'),
  },
  'the menu of further games': {
    level: 60,
    icons: ['MAIN_NAVIGATE_ICON_OTHER_ICON'],
    reasons: [
      { dots: ['TRIAL_TOWER_BTN'], come: toMondayMorning, go: ask(1462, 'hhhh', Tower.TRT_START_TRAIN, 0, 0, 0) },
      {
        dots: ['TREASURE_OWN_FREE_COUNT', 'TREASURE_OWN_FREE_COUNT_MAIN_NAVIGATE'],
        come: nextDay,
        go: times(5, habit('treasure island')),
      },
      {
        dots: ['FIELD_BOSS_MOP_UP_COUNT'],
        first: (_, role) => assign(conquests(role), { beaten: 1 }),
        come: nextDay,
        go: repeat(1460, 'i', Boss.MopUp),
      },

      {
        dots: ['RACE_ACTIVITY_ENTER_TAB', 'RACE_ACTIVITY_MAIN_ICON'],
        come: nextDay,
        go: ask(1661, 'ii', Race.OT_GET_DAILY_REWARD, 0),
      },
      {
        dots: ['RACE_ACTIVITY_TASK_TAB', 'RACE_ACTIVITY_MAIN_ICON'],
        come: gain([MoneyID.RaceMedal, PLENTY]),
        go: claim(1661, 'ii', Race.OT_GET_MAIN_TASK_REWARD),
      },
    ],
  },
}
