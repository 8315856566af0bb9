import { AttributeType as AT } from '../../src/declarations/attributes'
import { MoneyID } from '../../src/declarations/money'
import { say, type Words } from '../kit/recipe'
import { attributesFor, powerCurve } from '../tower/build'

type Reward = [item_id: number, num: number]

const FIRST_MONSTER = 1801
const STAGES = 100
const BOX = 3001
const HOURGLASS = 3002
const MOUNT_FEED = 2006

/** They take turns; the pictures that dress each begin at 101. */
const names: Words[] = [
  say('劫营大盗', '劫營大盜', 'Camp Raider'),
  say('腐林巨菇', '腐林巨菇', 'Rotwood Giant'),
  say('碎岩魔像', '碎岩魔像', 'Rockbreaker'),
  say('瘴气巫后', '瘴氣巫后', 'Marsh Witch'),
  say('荒漠枭雄', '荒漠梟雄', 'Desert Warlord'),
  say('荆棘暴君', '荊棘暴君', 'Thorn Tyrant'),
  say('雪崩巨怪', '雪崩巨怪', 'Avalanche Giant'),
  say('寒冬使者', '寒冬使者', "Winter's Herald"),
  say('灰烬领主', '灰燼領主', 'Lord of Ashes'),
  say('熔核巨人', '熔核巨人', 'Magma Titan'),
]
/** Its blows grow far less than its health, so that the weaker members last some rounds too. */
const powers = powerCurve(3000, 120_000, STAGES)
const healths = powerCurve(20_000, 30_000_000, STAGES)

/** Their rows in the table of monsters, and in that of looks: all ride. */
export const armyBossMonsters = Object.fromEntries(
  powers.map((power, stage) => {
    const attr_second = attributesFor(power).map(([type, value]): [AT, number] => [
      type,
      type === AT.AT_HP ? Math.round(healths[stage]!) : value,
    ])
    const kind = stage % names.length
    return [FIRST_MONSTER + stage, { name: names[kind]!, avatar: FIRST_MONSTER + kind, attr_second }]
  }),
)
export const armyBossLooks = Object.fromEntries(
  names.map((_, kind) => {
    const arms = { weapon: 8 - (kind % 8), shield: 1 + ((kind + 5) % 8) }
    const mount = { mount: 4 - (kind % 4), mount_res: 1 + ((kind + 1) % 3) }
    return [FIRST_MONSTER + kind, { armor: 101 + kind, helmet: 101 + kind, ...arms, ...mount, wing: 1 + (kind % 8) }]
  }),
)

/** `army_boss` of config_army. */
export const army_boss = {
  /** Shells for the day's further attempts. */
  buy_info: [50, 100, 200],
  free_count: 2,
  max_round: 10,
  boss_info: powers.map((_, i): [monster_id: number, challenge: Reward[], kill: Reward[]] => [
    FIRST_MONSTER + i,
    [
      [MoneyID.ArmyLilian, 100 + 5 * i],
      [MoneyID.Coin, 1000 + 50 * i],
    ],
    [
      [MoneyID.Gold, 40 + 2 * i],
      [BOX, 40 + 4 * i],
      [MOUNT_FEED, 10 + Math.floor(i / 2)],
      [HOURGLASS, 10 + Math.floor(i / 2)],
    ],
  ]),
}
