/*
 * Checks the adventure in two ways. The first test simulates fights against the foes of each pass,
 * to keep the difficulty within bounds. The others send requests to a game shared by all tests and
 * compare progress, rewards, deeds and refusals. They share role, deeds and refusals, which are
 * renewed before each test.
 */
import { beforeEach, expect, test } from 'vitest'
import { chapters } from '../../../assets/adventure/chapters'
import { powerAt } from '../../../assets/adventure/curve'
import { trophies } from '../../../assets/items/trophies'
import table from '../../../assets/tables/minigame/chance/config_chance'
import { ATTRIBUTE_FIELDS, AttributeType, BASE_ATTRIBUTES } from '../../../src/declarations/attributes'
import { ObjectType } from '../../../src/declarations/battle'
import { Protocal } from '../../../src/net/Protocal'
import adventure from '../../features/modes/adventure'
import { Game } from '../../game'
import type { Line } from '../../line'
import { seeded } from '../../random'
import type { Role } from '../../role'
import { countOf, type Good } from '../economy/goods'
import { addAttributeSource } from '../hero/attributes'
import { boxes } from '../hero/boxes'
import { setLevel } from '../hero/level'
import { Refusal } from '../notices'
import { Deed, onDeed } from '../progress/deeds'
import { foesAt, placeOf } from './adventure'
import { decide, type Fighter } from './combat'

const { pass_info, pass_reward_info } = table.adventure_info
const [FIGHT, CLAIM] = [0, 1]

/** Players at the end of a chapter, measured: power, speed, health, attack, defence and the mean of their chances. */
const players = [
  [1140, 124, 1146, 128, 65, 0],
  [1980, 152, 2075, 229, 119, 90],
  [4070, 183, 4776, 509, 299, 150],
  [7180, 218, 8681, 931, 561, 160],
  [9370, 248, 10_609, 1130, 686, 340],
  [14_340, 286, 16_706, 1750, 1093, 350],
  [45_400, 349, 49_146, 5143, 2847, 710],
  [107_900, 500, 110_161, 11_325, 6487, 930],
  [211_100, 648, 199_802, 21_031, 12_016, 1130],
]

/** Who has a part of the power that is usual somewhere. */
function playerOf(usual: number, part: number): Fighter {
  // Logarithms compare by ratio: 1000 and 4000 are equally far from 2000.
  const distance = ([own]: number[]) => Math.abs(Math.log(own! / usual))
  // What remains in base after the pop is speed, health, attack and defence, in the order of their
  // attribute types.
  const [own, ...base] = players.toSorted((a, b) => distance(a) - distance(b))[0]!
  const chance = base.pop()!
  const attributes = ATTRIBUTE_FIELDS.map((_, type) => {
    // For a usual power of 2000 and a part of 0.8, the nearest row is 1980, so times is about
    // 0.81: health 2075 becomes 1677, while speed 152 drops just to 140.
    const times = (usual * part) / own!
    // Speed grows far more slowly than the rest.
    if (type < BASE_ATTRIBUTES)
      return Math.round(base[type]! * (type === AttributeType.AT_ATTACK_SPEED ? times ** 0.4 : times))
    return type <= AttributeType.AT_IGNORE_XUANYUN ? chance : 0
  })
  return { type: ObjectType.Player, attributes }
}

test('each pass is won with 80 % of the power that is usual there, and lost with 60 %', () => {
  const unfair = chapters.flatMap((foes, chapter) =>
    foes.flatMap((_, pass) => {
      const rate = (part: number) => {
        const mine = { fighters: [playerOf(powerAt(chapter, pass), part)] }
        // The seeds 0 to 59 make the result repeatable. No losses are passed, so the foes have
        // their full strength.
        const fights = Array.from({ length: 60 }, (_, seed) => decide(mine, foesAt(chapter, pass), seeded(seed)))
        return fights.filter(({ won }) => won).length / fights.length
      }
      const [strong, weak] = [rate(0.8), rate(0.6)]
      // Nobody is to fail at the very first one.
      const isFair = strong >= 0.7 && (weak <= 0.45 || chapter + pass === 0)
      // Misfits are collected as text, so one run names every unbalanced pass with both rates. Of
      // 60 fights, the stronger player must win at least 42 and the weaker at most 27.
      return isFair ? [] : [`${chapter + 1}-${pass + 1}: ${strong}, ${weak}`]
    }),
  )
  expect(unfair).toEqual([])
})

const heroes = new WeakSet<Role>()
// The source is registered once but looks at the set when asked, so a test makes its role strong
// by adding it to heroes.
addAttributeSource('test', role => (heroes.has(role) ? [0, 1, 2, 3].map(type => [type, 10_000_000] as const) : []))

const game = new Game(() => {}, 0)
adventure(game)
let role: Role
let deeds: [Deed, number][]
let refusals: Refusal[]
// Reads the current role at each deed, so one listener serves all tests. Other deeds, such as
// FightPass, are left out.
onDeed((who, deed, num) => {
  if (who === role && (deed === Deed.WinPass || deed === Deed.ReachPass)) deeds.push([deed, num])
})

function ask(request: number, chapter = 0): void {
  const message = new Protocal()
  message.WriteBegin(1457)
  message.WriteFMT('hh', [request, chapter])
  // The handler reads from the same buffer that was just written, so the position has to go back
  // first.
  message.byte.pos = 4
  game.messages.get(1457)!({ role } as Line, message)
}
/**
 * Returns pairs in the shape and order of goods, so the gain can be compared directly with a
 * reward table.
 */
const gainOf = (goods: readonly Good[], act: () => void) => {
  const before = goods.map(([id]) => countOf(role, id))
  act()
  return goods.map(([id], place) => [id, countOf(role, id) - before[place]!])
}

beforeEach(() => {
  deeds = []
  refusals = []
  role = game.createRole(`player ${Math.random()}`, 'player')
  // Replaces sending: of all messages to the role, just the first value of message 700 is kept, as
  // the refusal.
  role.push = (id, _format, ...values) => {
    if (id === 700) refusals.push(values[0] as Refusal)
  }
})

test('who is strong enough wins every pass once, with its rewards, and claims each chapter once', () => {
  ask(FIGHT)
  expect([refusals, placeOf(role)]).toEqual([[Refusal.LowLevel], [0, 0]])
  setLevel(role, 2)
  heroes.add(role)
  for (const [chapter, passes] of pass_info.entries()) {
    for (const [pass, [, rewards]] of passes.entries()) {
      expect(placeOf(role)).toEqual([chapter, pass])
      expect(gainOf(rewards, () => ask(FIGHT))).toEqual(rewards)
      // Both parts count from 1: the third pass of the second chapter is 2003. After a chapter's
      // last pass the progress already points to the next chapter, but the deed must still name
      // the pass just won.
      const place = 1000 * (chapter + 1) + pass + 1
      // splice empties the list, so each pass is compared with its own deeds alone.
      expect(deeds.splice(0)).toEqual([
        [Deed.WinPass, 1],
        [Deed.ReachPass, place],
      ])
    }
    // Trophies have a store whose count is 0, so gainOf can't see them arrive. The box is checked
    // for the piece instead.
    const goods = pass_reward_info[chapter]!.filter(([id]) => !trophies.some(trophy => trophy.id === id))
    refusals = []
    // The next chapter isn't done yet, or doesn't exist after the last one, so this gives the
    // first of the two refusals. The second comes from claiming the same chapter again.
    ask(CLAIM, chapter + 1)
    expect(gainOf(goods, () => ask(CLAIM, chapter))).toEqual(goods)
    expect(boxes(role).held).toBeTruthy()
    ask(CLAIM, chapter)
    expect(refusals).toEqual([Refusal.NotNow, Refusal.NotNow])
    // Makes room, or the piece of the next chapter would be refused.
    boxes(role).held = null
  }
  // After the last pass the progress lies beyond the table, so another fight must bring nothing.
  expect(gainOf(pass_info.at(-1)!.at(-1)![1], () => ask(FIGHT)).every(([, num]) => num === 0)).toBe(true)
})

test('a piece that waits in the box keeps the reward of a chapter from being claimed, not from waiting', () => {
  setLevel(role, 2)
  heroes.add(role)
  for (const _ of pass_info[0]!) ask(FIGHT)
  const piece = { id: 50_000, appearance: 1, base: [], specials: [] }
  boxes(role).held = piece
  ask(CLAIM, 0)
  expect([refusals, boxes(role).held]).toEqual([[Refusal.NotNow], piece])
  boxes(role).held = null
  // The refusal came before the reward was marked as claimed, so the same claim works once the box
  // is empty.
  ask(CLAIM, 0)
  expect(boxes(role).held).toBeTruthy()
})
