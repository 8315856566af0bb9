/*
 * Closes and reopens worlds on a file in a temporary folder, to check what is kept, what is caught
 * up on and what happens to damaged files. The tests share `path` and `world`: `restart` closes
 * the open world, moves the time and opens the next one from the same path. Roles and games from
 * before a restart belong to the closed world, so the tests fetch them again by account.
 */
import { copyFileSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { A_MONDAY, DAY, HOUR } from './calendar'
import { now, setTime } from './clock'
import type { Feature, Game } from './game'
import { startServer } from './main'
import { perRole, type Role } from './role'
import { armiesOn } from './rules/army/armies'
import { bag } from './rules/economy/bag'
import { wallet } from './rules/economy/wallet'
import { gems } from './rules/gems/gems'
import { capacityOf } from './rules/hero/attributes'
import { boxes } from './rules/hero/boxes'
import { worn } from './rules/hero/equipment'
import { room } from './rules/hunting/room'
import { lair } from './rules/lodge/beasts'
import { yard } from './rules/manor/yard'
import { stable } from './rules/mounts/stable'
import { den } from './rules/pets/den'
import { Deed, onDeed } from './rules/progress/deeds'
import { goToDay, serverDay } from './rules/schedule/days'
import { mailsOf, sendMail } from './rules/social/mail'
import { addRows } from './states'
import { features, game, log, Player } from './test-play'
import { contentOf, fileOf, WorldFile } from './world-file'

let folder: string
let path: string
let world: WorldFile | undefined

/** Stops the server, lets time pass, and starts it again. */
function restart(seconds = 0, ...more: Feature[]) {
  // Closing comes first because it leaves the current state in the file that the new world reads.
  world?.close()
  vi.setSystemTime(Date.now() + seconds * 1000)
  world = new WorldFile(path, [...features, ...more], text => log.push(text), 0)
  return world.game
}

/**
 * Plain values can be compared between two worlds, unlike roles, which refer to their game. The
 * capacity is computed, so it also shows whether what it is derived from came back.
 */
const rolesOf = (game: Game) =>
  [...game.everyRole()].map(role => [role.id, role.name, role.server, role.level, role.profession, capacityOf(role)])

beforeEach(() => {
  // The world that the shared set-up has opened isn't kept in a file; these tests open their own.
  game.close()
  // Only Date is faked, so real timers go on and waiting still works. The calendar counts seconds,
  // Date milliseconds.
  vi.useFakeTimers({ now: A_MONDAY * 1000, toFake: ['Date'] })
  setTime(A_MONDAY)
  folder = mkdtempSync(join(tmpdir(), 'world-'))
  path = join(folder, 'world.bin')
})
afterEach(() => {
  // The world is closed while its folder still exists, since closing writes the file.
  world?.close()
  world = undefined
  vi.useRealTimers()
  rmSync(folder, { recursive: true })
})

test('after a restart a player is told the same as before, on the day that the world was moved to', () => {
  const first = restart()
  const ann = new Player(first.createRole('ann', 'Ann'))
  ann.send(1451, 'i', 1).send(1496, 'ii', 0, 0).send(1860, 'i', 101).send(1451, 'i', 1)
  goToDay(first, 3)
  // Entering again gives the role a new line, so just the messages of a login are compared, byte
  // by byte.
  const told = ({ role }: Player) => new Player(role).messages().map(message => message.byte.bytes)
  const before = told(ann)

  const second = restart()
  expect(told(new Player(second.role('ann')!))).toEqual(before)
  expect(rolesOf(second)).toEqual(rolesOf(first))
  expect(serverDay(second)).toBe(3)
})

test('what came due while the server was stopped is done once, each at its own time', () => {
  const times: number[] = []
  // The handler belongs to no single game and stays for later tests, so it listens to one account
  // only.
  onDeed((role, deed) => role.account === 'builder' && deed === Deed.ReachBoxLevel && times.push(now() - A_MONDAY))
  const midnights: Feature = game => game.agenda.eachDay(() => times.push(now() - A_MONDAY))
  boxes(restart().createRole('builder', 'Builder')).upgradeEnd = now() + DAY
  restart(2 * DAY, midnights)
  expect(boxes(restart(HOUR, midnights).role('builder')!).level).toBe(1)
  // The clock starts at ten, so midnight comes after 14 hours, the box is due after 24 and the
  // next midnight after 38. The last restart, one hour later, must add nothing.
  expect(times).toEqual([14 * HOUR, DAY, DAY + 14 * HOUR])
})

test('a world that was closed for years opens with its roles, and plays only its last days', () => {
  restart().createRole('ann', 'Ann')
  world!.close()
  vi.setSystemTime(Date.now() + 5000 * DAY * 1000)
  const days: number[] = []
  const midnights: Feature = game => game.agenda.eachDay(() => days.push(serverDay(game)))
  world = new WorldFile(path, [midnights], text => log.push(text), 0)
  // Of 5000 midnights only the last 400 are played. The first day is number 1, so the last is
  // 5001.
  expect([world.game.role('ann')?.name, days.length, days.at(-1)]).toEqual(['Ann', 400, 5001])
})

test('a change is written without a stop, and a write that was cut off harms nothing', async () => {
  const rich = new Player(restart().role('rich')!)
  rich.send(1882, 'ii', 0, 77)
  const copy = join(folder, 'copy.bin')
  // Copying throws until the running server has written the file, and waitFor tries again. The
  // copy thus holds the 77, while the next request changes only the world at the first path.
  await vi.waitFor(() => copyFileSync(path, copy), { timeout: 25_000 })
  rich.send(1882, 'ii', 0, 1)
  path = copy
  // Stands for a write that stopped halfway; the complete file beside it must still be the one
  // that is read.
  writeFileSync(`${path}.new`, 'half a wor')
  expect(wallet(restart().role('rich')!).gold).toBe(77)
})

test('what a newer version adds to a state gets its first value', () => {
  // The function given to perRole reads this variable at each call, so assigning to it between
  // restarts acts as a newer version.
  let first = { levels: [0], nest: {}, places: [{}, {}] }
  const state = perRole('growing', () => structuredClone(first), { renew: addRows('levels') })
  Object.assign(state(restart().role('rich')!), { levels: [5], nest: { eggs: 2 }, places: [{ size: 4 }] })
  restart()
  first = { levels: [0, 0], nest: { eggs: 0, age: 3 }, places: [{ size: 1, color: 1 }, {}] }
  // The new row is appended to `levels`, and `nest` keeps its 2 eggs but gains `age`. In `places`
  // the kept list decides the length: its one entry gains `color`, and no second one appears.
  const grown = { levels: [5, 0], nest: { eggs: 2, age: 3 }, places: [{ size: 4, color: 1 }] }
  expect(state(restart().role('rich')!)).toEqual(grown)
})

test.each<[string, (role: Role) => Iterable<object | null>]>([
  ['equipment', role => worn(role).pieces],
  ['pets', role => den(role).pets.values()],
  ['mounts', role => stable(role).mounts.values()],
  ['gems', role => [...gems(role).worn.flat(), ...gems(role).bag.values()]],
  ['animals', role => room(role).kept.flat()],
  ['rare beasts', role => lair(role).owned],
  ['carts', role => yard(role).carts],
  ['mails', mailsOf],
  ['armies', ({ game }) => armiesOn(game, 1)],
])('%s that were kept without a field get it', (_, thingsOf) => {
  const { role: rich } = new Player(restart().role('rich')!)
  sendMail(rich, { title: 'Hello', text: '' })
  const things = [...thingsOf(rich)].filter(thing => thing !== null)
  const fields = things.map(thing => Object.keys(thing))
  // The last field is the one removed because a field that is added again goes to the end, and the
  // names are compared in order.
  for (const thing of things) Reflect.deleteProperty(thing, Object.keys(thing).at(-1)!)
  // Others begin without any, so no first value helps out.
  Object.assign(rich, { account: 'ann' })
  const kept = [...thingsOf(restart().role('ann')!)].filter(thing => thing !== null)
  expect(kept.map(thing => Object.keys(thing))).toEqual(fields)
  // Two empty lists would pass the comparison above without testing anything.
  expect(kept).not.toEqual([])
})

test.each<[string, (bytes: Buffer) => Buffer]>([
  ['empty', bytes => bytes.subarray(0, 0)],
  ['cut', bytes => bytes.subarray(0, -100)],
  ['changed in one letter', bytes => bytes.fill('b', bytes.indexOf('Ann'), bytes.indexOf('Ann') + 1)],
  ['no world', () => fileOf({ ...contentOf(game), time: now(), roles: [{ account: 'ann' }] })],
])('a file that is %s is set aside, and a new world begins', (_, damage) => {
  restart().createRole('ann', 'Ann')
  world!.close()
  // Otherwise `restart` would close this world a second time.
  world = undefined
  const damaged = damage(readFileSync(path))
  writeFileSync(path, damaged)
  expect(restart().role('ann')).toBeUndefined()
  // The new world must open without complaint, so the log still holds a single entry, about the
  // file set aside.
  restart()
  const aside = readdirSync(folder).find(name => name.includes('unreadable'))!
  expect(readFileSync(join(folder, aside)).equals(damaged)).toBe(true)
  expect(log).toEqual([expect.stringContaining(aside)])
})

test('a second server leaves the file to the first, and gets it when that has stopped', async () => {
  const start = () => startServer({ file: path })
  const first = await start()
  // The refusal names the address of the server that holds the file.
  await expect(start()).rejects.toThrow(first.url)
  await first.close()
  await (await start()).close()
})

test('goods that the tables no longer know leave the bag at the next login', () => {
  const feed = { id: 2006, num: 3, bound: false }
  bag(restart().createRole('ann', 'Ann')).slots = [{ ...feed, id: 65_000 }, feed]
  // Entering the game is what removes the unknown goods. Their slot becomes null, so the feed
  // stays in the second one.
  const { role } = new Player(restart().role('ann')!)
  expect(bag(role).slots).toEqual([null, feed])
})
