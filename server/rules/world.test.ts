import { expect, test } from 'vitest'
import { FBType } from '../../src/declarations/battle'
import { MoneyID } from '../../src/declarations/money'
import { MAX_NAME_LENGTH, NameLength } from '../../src/declarations/names'
import { PersonalRankType } from '../../src/declarations/ranks'
import { advance } from '../clock'
import { perRole } from '../role'
import { game, play } from '../test-play'
import { bag } from './economy/bag'
import { addChargePlan, charges, placeOrder } from './economy/charges'
import { countOf, give, hasRoom, showRewards } from './economy/goods'
import { fight } from './fights/fight'
import { capacityOf } from './hero/attributes'
import { addCompany, companyOf, sideOf } from './hero/company'
import { worn } from './hero/equipment'
import { goToDay } from './schedule/days'
import { botsOf } from './social/bots'
import { mailsOf } from './social/mail'
import { addCrossRank, addRank, closeRank, findRank, placeIn, standings } from './social/ranks'

const BOX = 3001
const HOURGLASS = 3002

test('other players have names of their own and grow with the days, some always within reach', () => {
  const names = [...game.everyRole()].map(({ name }) => name)
  expect(new Set(names).size).toBe(names.length)
  expect(names.filter(name => NameLength(name) > MAX_NAME_LENGTH)).toEqual([])
  const bots = botsOf(game)
  const [lowest, middle, highest] = [bots[0]!, bots[30]!, bots.at(-1)!]
  expect([lowest.level, highest.level]).toEqual([5, 35])
  expect(standings(lowest, findRank(PersonalRankType.PERSONAL_LEVEL)!)[0]!.role).toBe(highest)
  const [level, power, piece] = [middle.level, capacityOf(middle), worn(middle).pieces[0]!.id]
  goToDay(game, 14)
  expect([lowest.level, middle.level > level, capacityOf(middle) > power]).toEqual([5, true, true])
  expect(worn(middle).pieces[0]!.id).not.toBe(piece)
  play('ann', { level: 130 })
  expect([lowest.level, highest.level]).toEqual([5, 130])
})

const pack = { plan: 999, level: 0, gems: 60, price: 6 }
const bought = perRole('test.bought', () => ({ count: 0 }))
addChargePlan(pack.plan, { mayBuy: role => bought(role).count < 2, deliver: role => bought(role).count++ })

test('an order is paid once however often it is sent, and never beyond the limit of its plan', () => {
  const player = play()
  const gemsFor = (...packs: (typeof pack)[]) =>
    player.gain([MoneyID.Gold], () => {
      for (const one of packs) placeOrder(player.role, one)
      advance(60)
    })[0]
  expect(gemsFor({ ...pack, plan: 998 }, { ...pack, price: 0 })).toBe(0)
  expect(gemsFor(pack, pack)).toBe(60)
  expect(gemsFor(pack, { ...pack, level: 1 })).toBe(60)
  expect(placeOrder(player.role, pack)).toBeUndefined()
  expect(charges(player.role)).toEqual({ gems: 120, money: 12, orders: [] })
})

const points = perRole('test.points', () => ({ score: undefined as [number, number] | undefined }))
const today = addRank(900, role => points(role).score)
const yesterday = addRank(901)
const everywhere = addCrossRank(900, role => points(role).score)

test('a rank has a list on each server, pays its places by mail and stays as it was closed', () => {
  const [ann, bob, cat] = [play('ann').role, play('bob').role, play('cat').role]
  const far = game.createRole('far', 'far', 2)
  points(ann).score = [5, 1]
  points(bob).score = [5, 2]
  points(far).score = [9, 0]
  expect([ann, bob, cat, far].map(role => placeIn(role, today))).toEqual([2, 1, 0, 1])
  expect([ann, bob, cat, far].map(role => placeIn(role, everywhere))).toEqual([3, 2, 0, 1])
  closeRank(game, today, { keepAs: yesterday, reward: place => ({ title: `Place ${place}`, text: '' }) })
  points(ann).score = [8, 0]
  expect(standings(cat, yesterday).map(({ role, value }) => `${role.name} ${value}`)).toEqual(['bob 5', 'ann 5'])
  const titles = [ann, bob, cat, far].map(
    role => mailsOf(role).find(({ title }) => `${title}`.startsWith('Place'))?.title,
  )
  expect(titles).toEqual(['Place 2', 'Place 1', undefined, 'Place 1'])
})

test('no reward is lost: chests go above a full store, and what the bag cannot hold comes by mail', () => {
  const { role } = play('rich')
  bag(role).slots = []
  const chests = countOf(role, BOX)
  const plenty = 100_000_000
  expect([hasRoom(role, [[HOURGLASS, 5]]), hasRoom(role, [[HOURGLASS, plenty]])]).toEqual([true, false])
  give(role, [
    [BOX, 20_000],
    [HOURGLASS, plenty],
  ])
  expect(countOf(role, BOX)).toBe(chests + 20_000)
  expect(mailsOf(role)[0]!.goods).toEqual([[HOURGLASS, plenty - countOf(role, HOURGLASS)]])
})

test('an enemy player appears in the fight with all that features have added to it', () => {
  const enemy = botsOf(game).at(-1)!
  addCompany((role, { looks }) => {
    if (role === enemy) looks.totemColor = 7
  })
  const player = play()
  fight(player.role, sideOf(enemy), { type: FBType.FT_ADVENTURE, result: () => ['i', 0] })
  const [, , , , , , , , , , , , , ...shown] = player.last(1301, 'ccHHhHhHhiiiihhhhhhhhccc')!
  const { helmet, armor, weapon, shield } = companyOf(enemy).looks
  expect([shown.slice(0, 4), shown.at(-1)]).toEqual([[helmet, armor, weapon, shield], 7])
  expect(weapon).toBe(worn(enemy).pieces[0]!.appearance)
})

test('a reward too large for one cell of its window is shown in several', () => {
  const ann = play('ann')
  showRewards(ann.role, [[2012, 65_000]])
  expect(ann.last(1539, 'iHhHh')).toEqual([2, 2012, 32_767, 2012, 32_233])
})
