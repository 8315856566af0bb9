/*
 * Plays the infusion of souls on a role made for each test: one soul grows to its last level, time
 * runs out, and requests that cannot be met are tried. `wearer` sets up known goods and a known
 * attack, the requests change the souls, and `advance` moves the clock so that their time ends.
 * The results are read from the wardrobe, the attributes, the mails and the messages that a player
 * received.
 */
import { expect, test } from 'vitest'
import { ATTACK_FIRE, DEFENCE_FIRE, SOUL, SOUL_FIRE } from '../../../assets/items/souls'
import table from '../../../assets/tables/minigame/item/config_miniequip_injectsoul'
import { AttributeType } from '../../../src/declarations/attributes'
import { MoneyID } from '../../../src/declarations/money'
import { DAY, HOUR } from '../../calendar'
import { advance, now } from '../../clock'
import type { Role } from '../../role'
import { game, Player } from '../../test-play'
import { countOf, type Good, give } from '../economy/goods'
import { wallet } from '../economy/wallet'
import { Refusal } from '../notices'
import { mailsOf } from '../social/mail'
import { attributesOf, capacityOf } from './attributes'
import { worn } from './equipment'
import { buySoulTime, cancelSoul, convertSouls, injectSoul } from './souls'
import { wardrobe } from './wardrobe'

const SWORD = 0
const goods = [SOUL_FIRE, ATTACK_FIRE, SOUL, MoneyID.Coin, MoneyID.Gold]

/** With a sword that brings its attack to 1000. */
function wearer(...held: Good[]): Role {
  const role = game.createRole('wearer', 'wearer')
  // At level 1 a role has 60 attack of its own, and the third place of `base` adds 940. The round
  // 1000 makes a bonus easy to read off.
  worn(role).pieces[SWORD] = { id: 50_000, appearance: 1, base: [0, 0, 940, 0], specials: [] }
  // Coins from the start would spoil the case that has to fail for want of coins.
  wallet(role).coin = 0
  give(role, held)
  return role
}
const attack = (role: Role) => attributesOf(role)[AttributeType.AT_ATTACK]
/**
 * Souls change in place. Without the clone, the state before a request would be the same objects
 * as the state after it, and the comparison would prove nothing.
 */
const possessions = (role: Role) => [goods.map(id => countOf(role, id)), structuredClone(wardrobe(role).souls)]

test('a soul grows to its last level, works for its time and strengthens as the table says', () => {
  const levels = table.inject_soul[SWORD]!
  // The last level's steps count too, though they lead to no further level.
  const steps = levels.reduce((sum, [, , , , count]) => sum + count, 0)
  const role = wearer([SOUL_FIRE, 2000], [ATTACK_FIRE, 2000], [SOUL, 2000], [MoneyID.Coin, 1e7])
  for (let step = 0; step < steps; step++) {
    expect(injectSoul(role, SWORD)).toBeUndefined()
    // The value is in ten-thousandths: of 1000 attack, 500 would bring 50, hence the division by
    // 10.
    expect(attack(role)).toBe(1000 + levels[wardrobe(role).souls[SWORD]!.level]![2] / 10)
  }
  // On the last level the count stays full instead of returning to 0, and the time stops at its
  // limit however many infusions went in.
  expect(wardrobe(role).souls[SWORD]).toEqual({ level: 10, count: 24, end: now() + 24 * HOUR })
  advance(24 * HOUR)
  // The very second of the end is already over.
  expect([wardrobe(role).souls[SWORD]!.end, attack(role)]).toEqual([0, 1000])
})

test('the player hears of its power when a soul begins to work, and when its time is over', () => {
  const role = wearer([SOUL_FIRE, 99], [ATTACK_FIRE, 99], [MoneyID.Coin, 1e6])
  role.level = table.open_level
  wardrobe(role).souls[SWORD]!.level = 3
  const player = new Player(role)
  // Taken after the level is set, and a soul at rest adds nothing, so this is the power to which
  // the role must return.
  const idle = capacityOf(role)
  const working = player.send(1463, 'HH', SWORD, 1).last(1442, 'I')
  advance(DAY)
  expect([working![0] > idle, player.last(1442, 'I')]).toEqual([true, [idle]])
})

test('who returns finds one mail about all that burnt out meanwhile', () => {
  const role = wearer([SOUL_FIRE, 99], [ATTACK_FIRE, 99], [DEFENCE_FIRE, 99], [MoneyID.Coin, 1e6])
  for (const position of [SWORD, SWORD + 1]) {
    injectSoul(role, position)
    advance(HOUR)
  }
  // The souls started an hour apart and so end an hour apart: here the first is over and the
  // second still works.
  expect([wardrobe(role).souls.filter(({ end }) => end).length, mailsOf(role).length]).toEqual([1, 1])
  advance(HOUR)
  expect([wardrobe(role).souls.filter(({ end }) => end).length, mailsOf(role).length]).toEqual([0, 1])
})

// Position 12 shows the order of the checks: the role has no coins either, yet the answer is
// `NotNow`, as the price is not looked at before the place.
test.each<[string, Refusal, (role: Role) => Refusal | undefined, Good[]]>([
  ['an infusion without fire', Refusal.NoItems, role => injectSoul(role, SWORD), [[MoneyID.Coin, 1e6]]],
  ['an infusion without coins', Refusal.NoItems, role => injectSoul(role, SWORD), [[SOUL_FIRE, 9]]],
  ['an infusion nowhere', Refusal.NotNow, role => injectSoul(role, 12), [[SOUL_FIRE, 9]]],
  ['time for a soul of level 0', Refusal.NotNow, role => buySoulTime(role, SWORD), [[MoneyID.Gold, 99]]],
  ['the end of a soul at rest', Refusal.NotNow, role => cancelSoul(role, SWORD), []],
  ['more flames than souls pay', Refusal.NoItems, role => convertSouls(role, ATTACK_FIRE, 65_535), [[SOUL, 999]]],
  ['flames of something else', Refusal.NotNow, role => convertSouls(role, SOUL, 1), [[SOUL, 999]]],
])('%s is refused and costs nothing', (_, reason, request, held) => {
  const role = wearer(...held)
  const before = possessions(role)
  expect(request(role)).toBe(reason)
  // Fire without coins must stay in the bag: a price of several goods is taken whole or not at
  // all.
  expect(possessions(role)).toEqual(before)
})
