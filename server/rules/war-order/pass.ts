import { say } from '../../../assets/kit/recipe'
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/config_warorder'
import {
  ALL_LEVELS,
  ChangeType,
  ChargeType,
  FindSeason,
  type LevelEntry,
  RewardStatus,
} from '../../../src/declarations/features/war_order'
import { IconType } from '../../../src/declarations/IconType'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import type { Game } from '../../game'
import type { Role } from '../../role'
import { addStore, type Good, sumsOf } from '../economy/goods'
import { charge } from '../economy/mall'
import { handOver, padded } from '../economy/offers'
import { Refusal } from '../notices'
import { perPeriod, serverDay } from '../schedule/days'
import { sendMail } from '../social/mail'

const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET, RS_GET_ALL_REWARD } = RewardStatus
export const OPEN_LEVEL = levelOf(IconType.WarOrder)

interface Pass {
  /** The day of the server on which its season began. */
  firstDay: number
  level: number
  exp: number
  tier: ChargeType
  /** The status of each level that something was claimed of. */
  claimed: Map<number, RewardStatus>
}

const LEFT_OVER = {
  title: say('战令赛季奖励', '戰令賽季獎勵', 'Your Battle Pass rewards'),
  text: say(
    '本赛季已结束，这些是你还没有领取的等级奖励。',
    '本賽季已結束，這些是你還沒有領取的等級獎勵。',
    "The season is over. Here are the level rewards that you hadn't claimed.",
  ),
}

/** The seasons leave no day out. */
export const firstDayOf = (game: Game): number => FindSeason(table, serverDay(game))![0][0]
export const weekOf = (game: Game): number => Math.floor((serverDay(game) - firstDayOf(game)) / 7)
const levelsOf = ({ firstDay }: Pass): LevelEntry[] => FindSeason(table, firstDay)![1]

export const pass = perPeriod(
  'warOrder',
  role => firstDayOf(role.game),
  (role): Pass => ({
    firstDay: firstDayOf(role.game),
    tier: ChargeType.CT_INVALID,
    ...(role.rich ? { level: 11, exp: 40 } : { level: 0, exp: 0 }),
    claimed: new Map(role.rich ? [...Array(9).keys()].map(index => [index, RS_ALREADY_GET]) : []),
  }),
  (role, old) => {
    const goods = takeRewards(old, ALL_LEVELS)
    if (role.level >= OPEN_LEVEL && goods.length) sendMail(role, { ...LEFT_OVER, goods })
  },
)

export function tellChange(role: Role, change: ChangeType, first: number, second = 0, third = 0): void {
  role.push(1621, 'iiii', change, first, second, third)
}

export function tellPass(role: Role): void {
  const own = pass(role)
  const season = table.activity_info.findIndex(([, levels]) => levels === levelsOf(own))
  role.push(1622, 'cchhh', season, weekOf(role.game), own.level, own.exp, own.tier)
  tellLevels(role)
}

function tellLevels(role: Role): void {
  const size = StructSize.MAX_WAR_ORDER_LEVEL_REWARD_NUM
  const own = pass(role)
  role.push(
    1623,
    'c'.repeat(size),
    ...padded(
      levelsOf(own).map((_, index) => statusOf(own, index)),
      size,
    ),
  )
}

const statusOf = ({ claimed, level }: Pass, index: number) =>
  claimed.get(index) ?? (index <= level ? RS_CAN_GET : RS_UNREACH)

/** Marks what is due of a level, or of all, as claimed, and tells what that is. */
function takeRewards(own: Pass, wanted: number): Good[] {
  const hasTier = own.tier !== ChargeType.CT_INVALID
  const goods = levelsOf(own).flatMap(([, free, paid], index) => {
    const status = statusOf(own, index)
    if (![ALL_LEVELS, index].includes(wanted) || status === RS_UNREACH || status === RS_GET_ALL_REWARD) return []
    own.claimed.set(index, hasTier ? RS_GET_ALL_REWARD : RS_ALREADY_GET)
    return [...(status === RS_CAN_GET ? free : []), ...(hasTier ? paid : [])]
  })
  return [...sumsOf(goods)]
}

export function claimLevel(role: Role, index: number): Refusal | undefined {
  const goods = takeRewards(pass(role), index)
  if (!goods.length) return Refusal.NotNow
  handOver(role, goods, 'WarOrder')
  tellLevels(role)
  return undefined
}

/** The last level keeps what fills its bar. Gives how many of the levels the season no longer had. */
export function raise(role: Role, byLevels: number, byExp = 0): number {
  const own = pass(role)
  const levels = levelsOf(own)
  const before = own.level
  own.level = Math.min(levels.length - 1, own.level + byLevels)
  own.exp += byExp
  while (own.level < levels.length - 1 && own.exp >= levels[own.level]![0]) own.exp -= levels[own.level++]![0]
  own.exp = Math.min(own.exp, levels[own.level]![0])
  tellChange(role, ChangeType.CT_LEVEL_EXP, own.level, own.exp)
  if (own.level > before) tellLevels(role)
  return Math.max(0, before + byLevels - (levels.length - 1))
}

export function buyLevels(role: Role, count: number): Refusal | undefined {
  const own = pass(role)
  if (count < 1 || own.level + count >= levelsOf(own).length) return Refusal.NotNow
  if (charge(role, MoneyID.Gold, count * table.buy_level_consume_gold)) raise(role, count)
  return undefined
}

addStore(table.item_exp, { count: () => 0, add: (role, num) => raise(role, 0, num), take() {} })
