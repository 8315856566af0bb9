import { deserialize, serialize } from 'node:v8'
import { expect, test } from 'vitest'
import { ArmyNews } from '../assets/errorcodes/army'
import { MailRefusal } from '../assets/errorcodes/mail'
import { packages } from '../assets/tables/config_chong_zhi'
import items from '../generated/items'
import { MoneyID } from '../src/declarations/money'
import { Protocal, type Values } from '../src/net/Protocal'
import { DAY } from './calendar'
import { advance } from './clock'
import { Game } from './game'
import { luck, pick, type Random } from './random'
import type { Role } from './role'
import { bag } from './rules/economy/bag'
import { countOf, type Good, sumsOf } from './rules/economy/goods'
import { stores } from './rules/economy/stores'
import { Refusal } from './rules/notices'
import { goToDay } from './rules/schedule/days'
import { itemsIn } from './test-ledgers'
import { features, game, type Player, play } from './test-play'
import { type Fields, type Honest, honestRequests } from './test-requests'
import { contentOf } from './world-file'

/** For each request and player. */
const TRIES = 2000
const LATER_TRIES = 400
/** Requests with few fields are done when so many in a row were sent before. */
const STALE = 500
/** A request without fields has nothing hostile to bring: after so many times it is sent only now and then. */
const BARE = { times: 200, share: 0.1 }
const REFUSAL = 700
/** Goods move only without a refusal, or with one for a part: what finds no room, or one mail of a list. */
const PARTLY_REFUSED = [undefined, Refusal.BagFull, MailRefusal.Gone]
/** Of the requests that moved goods, so many are sent again with each field in turn gone wild. */
const VARIED = 10
/** No honest gift is there so often in a row. */
const ENDLESS = 300
/** No honest gift is a multiple of a number so large that stands in its request. */
const HUGE = 2 ** 15 - 1
const PLENTY = 500
const MOST_FIELDS = 1000
/** A Saturday on which all runs that doesn't on the first day: the weekend, weekly liveness, the Honor Arena. */
const LATER_DAY = 20
/** With these the rich role may help itself. */
const CHEATS = [1795, 1870, 1882, 1885, 1886]

const ids = Object.keys(items).map(Number)
const [given, taken] = [itemsIn('gives', 'sells'), itemsIn('takes')]
const small = Array.from({ length: 24 }, (_, value) => value)
const wild = [-1, -1, -2, -100, 127, 255, 999, 1001, 2 ** 15 - 1, -(2 ** 15), 2 ** 16 - 1, 2 ** 31 - 1, -(2 ** 31)]
/** Small numbers reach every kind of request, and every slot. */
const firstPools = [small, small.slice(0, 6), wild, ids]
const laterPools = [[0], [0, 1], [1, 2], small, wild, ids]
const texts = ['', ' ', 'Ann', '-1', '__proto__', '<b>%{p0}|', '名'.repeat(300)]
const fieldOf: Record<string, { from(values: number[]): ArrayLike<number> }> = {
  c: Int8Array,
  C: Uint8Array,
  h: Int16Array,
  H: Uint16Array,
  i: Int32Array,
  I: Uint32Array,
}

/** Holds whatever its reader asks for, so that the test needs no layouts: the given fields first, then made-up ones. */
class HostileRequest extends Protocal {
  private place = 0

  constructor(
    readonly fields: Fields,
    private readonly random: Random,
  ) {
    super()
  }

  override BytesLeft(): number {
    return Math.max(0, 4 * (MOST_FIELDS - this.place))
  }

  override ReadFMT<const F extends string>(format: F): Values<F> {
    const values = (format.match(/s\d+|./g) ?? []).map(field => {
      const isText = field.startsWith('s')
      const pool = pick(this.place ? laterPools : firstPools, this.random)!
      const value = (this.fields[this.place++] ??= pick<number | string>(isText ? texts : pool, this.random)!)
      if (isText) return `${value}`.slice(0, Number(field.slice(1)))
      return fieldOf[field]?.from([Number(value)])[0] ?? value
    })
    return values as Values<F>
  }
}

/** The requests of each feature, which are sent mixed. One feature alone: `npx vitest run server/hostile -t 1451`. */
function requestsByFeature(): number[][] {
  const probe = new Game(() => {}, 0)
  const lists = features.map(feature => {
    const known = probe.messages.size
    feature(probe)
    return [...probe.messages.keys()].slice(known)
  })
  probe.close()
  return lists.filter(list => list.length)
}

/** By the place of each item's id. The bag is searched once, not for each. */
function holdings(role: Role): number[] {
  const inBag = sumsOf(bag(role).slots.flatMap((stack): Good[] => (stack ? [[stack.id, stack.num]] : [])))
  return ids.map(id => stores.get(id)?.count(role) ?? inBag.get(id) ?? 0)
}

const isCount = (count: number) => Number.isInteger(count) && count >= 0
const isGift = (changes: Map<number, number>) => changes.size > 0 && [...changes.values()].every(change => change > 0)

/** Paths to what an unchecked number leaves behind: no number at all, or a place outside of its list. */
function damageIn(value: unknown, path: string): string[] {
  if (typeof value === 'number') return Number.isFinite(value) ? [] : [path]
  if (typeof value !== 'object' || !value) return []
  const parts = value instanceof Map || value instanceof Set ? [...value.entries()] : Object.entries(value)
  const isStray = (key: unknown) => Array.isArray(value) && !(Number(key) >= 0 && Number(key) < parts.length + 200)
  return parts.flatMap(([key, part]) => (isStray(key) ? [`${path}.${key}`] : damageIn(part, `${path}.${key}`)))
}

/** Sends requests for a player and holds each to the rules. Nothing else may move the role's goods meanwhile. */
function inspector(player: Player, random: Random) {
  const { role } = player
  /** Answered with a refusal; with anything else; without a refusal. */
  const [refused, accepted, granted] = [new Set<number>(), new Set<number>(), new Set<number>()]
  let counts = holdings(role)

  /** Gives by how much the request changed the count of each item that it touched. */
  function send(id: number, fields: Fields): Map<number, number> {
    player.forget()
    game.messages.get(id)!(player.line, new HostileRequest(fields, random))
    const { heard } = player
    if (heard.includes(REFUSAL)) refused.add(id)
    if (!player.refusal || player.refusal in ArmyNews) granted.add(id)
    if (heard.every(answer => answer === REFUSAL)) return new Map()
    accepted.add(id)
    const before = counts
    counts = holdings(role)
    return new Map(ids.flatMap((item, at) => (counts[at] === before[at] ? [] : [[item, counts[at]! - before[at]!]])))
  }

  /** True when goods moved. */
  function check(id: number, fields: Fields): boolean {
    const changes = send(id, fields)
    if (!changes.size || (role.rich && CHEATS.includes(id))) return false
    const what = `${role.name} sends ${id}: ${fields.slice(0, 8).join(' ')}`
    expect(PARTLY_REFUSED, `refused, yet goods moved: ${what}`).toContain(player.refusal)
    expect(counts.every(isCount), `a count below zero or broken: ${what}`).toBe(true)
    const unlisted = [...changes].filter(([item, change]) => !(change > 0 ? given : taken).has(item))
    expect(unlisted, `goods that no ledger names: ${what}`).toEqual([])
    const huge = fields.map(field => Math.abs(Number(field))).filter(field => field >= HUGE)
    const isAsAsked = [...changes.values()].some(change => huge.some(field => change % field === 0))
    expect(isGift(changes) && isAsAsked, `as many for free as were asked for: ${what}`).toBe(false)
    let gifts = 0
    for (let last = changes; gifts < ENDLESS && isGift(last); last = send(id, fields)) gifts++
    expect(gifts, `gifts without end: ${what}`).toBeLessThan(ENDLESS)
    return true
  }
  return { check, refused, accepted, granted }
}

/** Gives the requests that were refused and never once taken. */
function assail(player: Player, requests: number[], tries = TRIES): number[] {
  const { role } = player
  const random = luck(...requests, role.id)
  const { check, refused, accepted } = inspector(player, random)
  const seen = new Set<string>()
  const [varied, bare] = [new Map<number, number>(), new Map<number, number>()]
  for (let turn = 0, stale = 0; turn < tries * requests.length && stale < STALE; turn++) {
    const id = pick(requests, random)!
    const repeats = bare.get(id) ?? 0
    if (repeats >= BARE.times && random() > BARE.share) continue
    const fields: Fields = []
    const hasMoved = check(id, fields)
    if (!fields.length) bare.set(id, repeats + 1)
    stale = seen.has(`${id} ${fields}`) ? stale + 1 : 0
    seen.add(`${id} ${fields}`)
    const times = varied.get(id) ?? 0
    if (!hasMoved || times >= VARIED) continue
    varied.set(id, times + 1)
    for (const place of [...fields.keys()].slice(0, 8)) for (const value of wild) check(id, fields.with(place, value))
  }
  expect(holdings(role).every(isCount)).toBe(true)
  return [...refused].filter(id => !accepted.has(id))
}

/** What a field of an honest request may be changed to: a wild value, a neighbor, or another of its fields. */
function twistsOf(fields: Fields, place: number): Fields {
  const value = fields[place]!
  return typeof value === 'string'
    ? texts.flatMap(text => [text, value + text])
    : [...wild, 0, value - 1, value + 1, ...fields]
}

/** Sends an honest request with each field in turn gone wrong, then as it is. */
function twist(player: Player, [id, setUp]: Honest): void {
  const random = luck(id)
  const prepared = () => ({ fields: setUp(player.role, player), ...inspector(player, random) })
  const sample = prepared().fields
  for (const place of sample.keys()) {
    for (const turn of twistsOf(sample, place).keys()) {
      const { fields, check, granted } = prepared()
      const twisted = fields.with(place, twistsOf(fields, place)[turn]!)
      check(id, twisted)
      // At once: the next set-up may wipe it out.
      if (granted.size) expect(damageIn(player.role.states.all(), `${id}: ${twisted.join(' ')}`)).toEqual([])
    }
  }
  const { fields, check, granted } = prepared()
  check(id, fields)
  expect(granted, `the set-up doesn't get ${id} through: ${fields.join(' ')}`).toContain(id)
}

test.for(requestsByFeature().map(requests => [requests.join(' '), requests] as const))(
  'hostile values in %s break nothing and gain nothing for free',
  ([, requests]) => {
    const players = [play('newcomer'), play('poor', { level: 100 }), play('rich')]
    const plenty = [...taken].map((item): Good => [item, Math.max(countOf(game.role('rich')!, item), PLENTY)])
    players.push(play('wealthy', { level: 100, goods: plenty }))
    const honest = honestRequests.filter(([id]) => requests.includes(id))
    for (const request of honest) twist(players[2]!, request)
    const refusals = players.map(player => assail(player, requests))
    // What is refused to all may belong to an activity that doesn't run today.
    const closed = requests.filter(
      id => refusals.every(refused => refused.includes(id)) && honest.every(([own]) => own !== id),
    )
    if (closed.length) {
      goToDay(game, LATER_DAY)
      for (const player of players) assail(player, closed, LATER_TRIES)
    }

    advance(DAY)
    for (const { role } of players) game.enter(role)
    const world = contentOf(game)
    expect(damageIn(world, 'world')).toEqual([])
    const own = [world.states, world.roles.filter(({ name }) => players.some(({ role }) => role.name === name))]
    expect(deserialize(serialize(own)), 'state is plain data').toEqual(own)
  },
)

test('every package bought with vouchers brings what a ledger names, and only shells are sold without end', () => {
  const player = play('wealthy', { level: 100, goods: [[MoneyID.Voucher, 1e8]] })
  const { check } = inspector(player, luck('packages'))
  const endless = Object.entries(packages).filter(([key, { charge_plan, diamond_num, rmb_num }]) => {
    let bought = 0
    while (bought < ENDLESS && check(2052, [Number(key), charge_plan, diamond_num, rmb_num])) bought++
    return bought === ENDLESS
  })
  expect(new Set(endless.map(([, { charge_plan }]) => charge_plan))).toEqual(new Set([0]))
})
