import { AttributeType as AT } from '../../src/declarations/attributes'
import { MAX_FB_SECTION_NUM, type Position, SUIT_NUM } from '../../src/declarations/features/gemstones'
import { MoneyID } from '../../src/declarations/money'
import { PASSES } from '../adventure/curve'
import { homeland } from '../adventure/homeland'
import { monsterOf } from '../adventure/monsters'
import { say, type Words } from '../kit/recipe'
import { DUST, gemId, PICK, stones, TOKEN, upTo } from './stones'

type Reward = [item_id: number, num: number]

/** The chapters: the color of their crystals, the body that their dwellers have, and their names. */
export const caves: { color: string; body: number; guard: Words; boss: Words }[] = [
  {
    color: '#ffa81e',
    body: 101,
    guard: say('哥布林矿工', '哥布林礦工', 'Goblin Miner'),
    boss: say('哥布林工头', '哥布林工頭', 'Goblin Foreman'),
  },
  {
    color: '#2fc46a',
    body: 104,
    guard: say('洞穴菇', '洞穴菇', 'Cave Shroom'),
    boss: say('洞穴菇王', '洞穴菇王', 'Shroom Elder'),
  },
  {
    color: '#2fd0dc',
    body: 108,
    guard: say('冰晶怪', '冰晶怪', 'Crystal Brute'),
    boss: say('冰晶巨人', '冰晶巨人', 'Crystal Giant'),
  },
  {
    color: '#3c78f0',
    body: 103,
    guard: say('矿石怪', '礦石怪', 'Ore Brute'),
    boss: say('矿脉之主', '礦脈之主', 'Lord of the Lode'),
  },
  {
    color: '#f2415a',
    body: 110,
    guard: say('熔岩怪', '熔岩怪', 'Magma Brute'),
    boss: say('熔岩之心', '熔岩之心', 'Magma Heart'),
  },
  {
    color: '#a65cf0',
    body: 112,
    guard: say('深渊守卫', '深淵守衛', 'Deep Warden'),
    boss: say('宝石之王', '寶石之王', 'Gem King'),
  },
]

const FIRST_MONSTER = 2001
/** The power that wins the first and the last section as often as not. */
const POWER = { first: 12_000, last: 300_000 }
const SPEED = { first: 240, step: 4 }
const BOSS = 1.1
/** A dweller's attributes for each point of that power. */
const BUILD = { hp: 0.6, attack: 0.3, defense: 0.065 }

const sections = caves.flatMap((cave, chapter) =>
  upTo(MAX_FB_SECTION_NUM).map(section => ({
    cave,
    chapter: chapter + 1,
    section,
    isBoss: section === MAX_FB_SECTION_NUM,
  })),
)

/** They dress like their kin in the adventure: the first of a kind, or the last for a boss. */
function avatarOf(body: number, isBoss: boolean): number {
  const bodies = homeland.flat().map(({ kind }): number => kind.body)
  const place = isBoss ? bodies.lastIndexOf(body) : bodies.indexOf(body)
  return monsterOf(Math.floor(place / PASSES), place % PASSES)
}

/** The mine's rows in the table of monsters. */
export const dwellers = Object.fromEntries(
  sections.map(({ cave, isBoss }, index) => {
    const power = POWER.first * (POWER.last / POWER.first) ** (index / (sections.length - 1)) * (isBoss ? BOSS : 1)
    const attr_second: [AT, number][] = [
      [AT.AT_ATTACK_SPEED, SPEED.first + SPEED.step * index],
      [AT.AT_HP, Math.round(power * BUILD.hp)],
      [AT.AT_ATTACK, Math.round(power * BUILD.attack)],
      [AT.AT_DEFENSE, Math.round(power * BUILD.defense)],
    ]
    const name = isBoss ? cave.boss : cave.guard
    return [FIRST_MONSTER + index, { name, avatar: avatarOf(cave.body, isBoss), attr_second }]
  }),
)

/** Six sections in a row bring one whole suit. */
export const pass_info = sections.map(({ chapter, section, isBoss }, index): [number, number, number, Reward[]] => {
  const gem = gemId({
    pos_type: index % stones.length,
    suit_id: (Math.floor(index / stones.length) % SUIT_NUM) + 1,
    star: Math.ceil((chapter * 2) / 3),
    level: isBoss ? 3 : 2 - (section % 2),
  })
  const rewards: Reward[] = [
    [gem, 1],
    [TOKEN, 10 + 10 * chapter],
    [DUST, 10 * chapter],
  ]
  return [chapter, section, FIRST_MONSTER + index, rewards]
})

/** In the middle and at the end of each chapter. */
export const chapter_reward = sections
  .filter(({ section }) => section % (MAX_FB_SECTION_NUM / 2) === 0)
  .map(({ chapter, section, isBoss }): [Position, Reward[]] => [
    [chapter, section],
    [[PICK, isBoss ? 10 : 5], [TOKEN, 50 * chapter], isBoss ? [MoneyID.Gold, 50 + 10 * chapter] : [DUST, 50 * chapter]],
  ])

/** By the chapter that the role has come to, from 0. */
export const dailyReward = (chapter: number): Reward[] => [
  [PICK, 3],
  [TOKEN, 40 + 20 * chapter],
  [DUST, 40 + 20 * chapter],
]
