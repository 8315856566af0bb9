import { deserialize, serialize } from 'node:v8'
import { expect, test } from 'vitest'
import items from '../generated/items'
import { Protocal, type Values } from '../src/net/Protocal'
import { DAY } from './calendar'
import { advance } from './clock'
import { Game } from './game'
import { luck, pick, type Random } from './random'
import type { Role } from './role'
import { countOf, give } from './rules/goods'
import { Refusal } from './rules/notices'
import { itemsIn } from './test-ledgers'
import { features, game, type Player, play } from './test-play'
import { contentOf } from './world-file'

const REQUESTS = 400
/** No honest gift is there so often in a row. */
const ENDLESS = 300
const PLENTY = 500

const ids = Object.keys(items).map(Number)
const [given, taken] = [itemsIn('gives', 'sells'), itemsIn('takes')]
const small = Array.from({ length: 24 }, (_, value) => value)
const wild = [-1, -1, -2, -100, 127, 255, 999, 1001, 2 ** 15 - 1, -(2 ** 15), 2 ** 16 - 1, 2 ** 31 - 1, -(2 ** 31)]
const texts = ['', ' ', 'Ann', '-1', '__proto__', '<b>%{p0}|', '名'.repeat(300)]
const fieldOf: Record<string, { from(values: number[]): ArrayLike<number> }> = {
  c: Int8Array,
  C: Uint8Array,
  h: Int16Array,
  H: Uint16Array,
  i: Int32Array,
  I: Uint32Array,
}

/** Holds whatever its reader asks for, so that the test needs no layouts. Small numbers reach every kind of request. */
class HostileRequest extends Protocal {
  private left = 4096
  private readonly random: Random

  constructor(...occasion: number[]) {
    super()
    this.random = luck(...occasion)
  }

  override BytesLeft(): number {
    return this.left
  }

  override ReadFMT<const F extends string>(format: F): Values<F> {
    const values = (format.match(/s\d+|./g) ?? []).map(field => {
      const isFirst = this.left === 4096
      this.left = Math.max(0, this.left - 4)
      if (field.startsWith('s')) return pick(texts, this.random)!.slice(0, Number(field.slice(1)))
      const pools = isFirst ? [small, small, small.slice(0, 6), wild, ids] : [[0, 1], [0, 1, 2], small, wild, wild, ids]
      const value = pick(pick(pools, this.random)!, this.random)!
      return fieldOf[field]?.from([value])[0] ?? value
    })
    return values as Values<F>
  }
}

/** Every request that any feature answers. One alone: `npx vitest run server/hostile -t 1451`. */
function everyRequest(): number[] {
  const probe = new Game(() => {}, 0)
  probe.open(features)
  probe.close()
  return [...probe.messages.keys()].sort((a, b) => a - b)
}

const holdings = (role: Role) => ids.map(id => countOf(role, id))

/** Sends one request, and gives by how much it changed the count of each item that it touched. */
function changesBy(player: Player, id: number, turn: number, counts: number[]): Map<number, number> {
  player.forget()
  game.messages.get(id)!(player.line, new HostileRequest(id, turn))
  const changes = new Map<number, number>()
  for (const [place, count] of holdings(player.role).entries()) {
    if (count !== counts[place]) changes.set(ids[place]!, count - counts[place]!)
    counts[place] = count
  }
  return changes
}

const isGift = (changes: Map<number, number>) => changes.size > 0 && [...changes.values()].every(change => change > 0)

/** Paths to what an unchecked number leaves behind: no number at all, or a place outside of its list. */
function damageIn(value: unknown, path: string): string[] {
  if (typeof value === 'number') return Number.isFinite(value) ? [] : [path]
  if (typeof value !== 'object' || !value) return []
  const parts = value instanceof Map || value instanceof Set ? [...value.entries()] : Object.entries(value)
  const isStray = (key: unknown) => Array.isArray(value) && !(Number(key) >= 0 && Number(key) < parts.length + 200)
  return parts.flatMap(([key, part]) => (isStray(key) ? [`${path}.${key}`] : damageIn(part, `${path}.${key}`)))
}

test.each(everyRequest())('request %i with hostile values breaks nothing and gains nothing for free', id => {
  const players = [play('newcomer'), play('poor', { level: 100 }), play('wealthy', { level: 100 }), play('rich')]
  give(
    players[2]!.role,
    [...taken].map(item => [item, Math.max(countOf(players[3]!.role, item), PLENTY)]),
  )
  for (const player of players) {
    const { role } = player
    const counts = holdings(role)
    for (let turn = 0; turn < REQUESTS; turn++) {
      const changes = changesBy(player, id, turn, counts)
      const what = `${role.name}, turn ${turn}`
      if (player.refusal && player.refusal !== Refusal.BagFull) expect(changes, `refused: ${what}`).toEqual(new Map())
      // The rich role may help itself with the testers' cheats.
      if (role.rich) continue
      const unlisted = [...changes].filter(([item, change]) => !(change > 0 ? given : taken).has(item))
      expect(unlisted, `goods that no ledger names: ${what}`).toEqual([])
      if (!isGift(changes)) continue
      let gifts = 1
      while (gifts < ENDLESS && isGift(changesBy(player, id, turn, counts))) gifts++
      expect(gifts, `gifts without end: ${what}`).toBeLessThan(ENDLESS)
    }
    expect(ids.filter((_, place) => !(Number.isInteger(counts[place]) && counts[place]! >= 0))).toEqual([])
  }

  advance(DAY)
  for (const { role } of players) game.enter(role)
  const world = contentOf(game)
  expect(damageIn(world, 'world')).toEqual([])
  const own = [world.states, world.roles.filter(({ name }) => players.some(({ role }) => role.name === name))]
  expect(deserialize(serialize(own)), 'state is plain data').toEqual(own)
})
