import { setTimeout as wait } from 'node:timers/promises'
import { isDeepStrictEqual } from 'node:util'
import type { Page } from 'playwright-core'
import { afterEach, expect, test, vi } from 'vitest'
import type { RunningServer } from '../server/main'
import { bag } from '../server/rules/economy/bag'
import { wallet } from '../server/rules/economy/wallet'
import type { Round } from '../src/dev/tapping'
import { openPage } from '../tools/browser'
import { byDay, screenKeys, sourcesOf } from '../tools/screens'
import { browser } from './fixture'

// Every feature takes part in these checks without a line of its own. `npm test -- src/box` runs them for one alone.
const folders = (process.env.FOLDERS ?? 'src').split(',')
const seed = Number(process.env.SEED ?? 1)
/** A whole run is shared out among several browsers. */
const [share = 0, shares = 1] = process.env.SHARE?.split('/').map(Number) ?? []
const ownShare = <T>(all: T[]) => all.filter((_, place) => place % shares === share)

const PATIENCE = 3_600_000
/** Milliseconds after which a page counts as frozen, however busy the machine is. */
const FROZEN = 120_000
const SERVER_FAULT = /^Unknown message|^Web path without|^Damaged message| failed: /

let server: RunningServer | undefined
let page: Page
let errors: string[]
/** The page's tables, where they aren't our own. */
let files: Map<string, string> | undefined
/** The day of the server on which new worlds are entered. */
let today = 1

async function leave(): Promise<void> {
  await page?.close()
  await server?.close()
  server = undefined
}
afterEach(() => {
  today = 1
  return leave()
})

/** The rich role in a new world. */
async function enter(query = '&app_id=en'): Promise<void> {
  await leave()
  const { startServer } = await import('../server/main')
  const log = (text: string) => SERVER_FAULT.test(text) && errors.push(text)
  server = await startServer({ joined: true, day: today, files, log })
  ;({ page, faults: errors } = await openPage(browser, `${server.url}/?account=rich${query}`, { frames: 5, old: true }))
  await page.waitForFunction(() => window.screens)
}

/** Gives the screens one by one, each in a world in which its activity runs. */
async function* eachOnItsDay(keys: string[], query?: string): AsyncGenerator<string> {
  for (const [day, own] of await byDay(page, keys)) {
    if (day !== today) {
      today = day
      await enter(query)
    }
    yield* own
  }
}

const firstLines = (text: string) =>
  text
    .split('\n')
    .slice(0, 4)
    .join(' ')
    .replace(/ \(?http\S+|\s+(?=\s)/g, '')
const takeErrors = (place: string) => [...new Set(errors.splice(0).map(error => `${place}: ${firstLines(error)}`))]
const isPlaying = () => page.evaluate(() => window.screens!.isPlaying())

/** Undefined when the page has frozen or crashed over it. */
function unlessFrozen<T>(work: Promise<T>): Promise<T | undefined> {
  const frozen = wait(FROZEN, undefined, { ref: false })
  return Promise.race([work.catch(error => void console.error(error.message)), frozen])
}

function serversBelongings() {
  const role = server!.game.role('rich')!
  const { gold, coin, voucher } = wallet(role)
  const items: Record<number, number> = {}
  for (const stack of bag(role).slots) if (stack) items[stack.id] = (items[stack.id] ?? 0) + stack.num
  return { gold, coin, voucher, items }
}

/** At one moment. The server's clock goes on meanwhile, and may bring a paid order or a cart. */
async function bothBelongings(): Promise<[clients: unknown, servers: unknown]> {
  const servers = serversBelongings()
  const clients = await page.evaluate(() => window.screens!.belongings())
  return isDeepStrictEqual(servers, serversBelongings()) ? [clients, servers] : bothBelongings()
}

async function openAll(query: string): Promise<void> {
  await enter(query)
  const faults: string[] = []
  for await (const key of eachOnItsDay(ownShare(await screenKeys(page, folders)), query)) {
    const fault = await page.evaluate(name => window.screens!.open(name).catch(error => error.message), key)
    if (fault) faults.push(fault)
    faults.push(...takeErrors(key))
  }
  expect(faults).toEqual([])
}

test(
  'every screen opens in English with all its pictures, words and tables, and its texts fit',
  () => openAll('&app_id=en'),
  PATIENCE,
)

/** Taps all on a screen, and opens it again whenever a tap has led elsewhere. */
async function tapAll(key: string): Promise<string[]> {
  const faults: string[] = []
  let round: Round = { key, seed, tapped: [], has_way_back: false }
  for (let is_through = false, is_new_world = false; !is_through; ) {
    const result = await unlessFrozen(page.evaluate(begun => window.screens!.tap(begun), round))
    if (result === undefined) {
      await enter()
      return [...faults, `${key} freezes the game`]
    }
    const { tapped } = result?.round ?? round
    faults.push(...takeErrors(`${key}, tapping ${tapped.slice(round.tapped.length).join(', ')}`))
    if (!result && is_new_world) return [...faults, `${key} doesn't open`]
    if (result) ({ round, is_through } = result)
    // Taps use up what a screen needs to open, and some end the session.
    is_new_world = !result || !(await isPlaying())
    if (is_new_world) await enter()
  }
  const [clients, servers] = await bothBelongings()
  expect.soft(clients, `wallet and bag after ${key}`).toEqual(servers)
  if (!isDeepStrictEqual(clients, servers)) await enter()
  return round.has_way_back ? faults : [...faults, `${key} has no way back`]
}

test(
  'every tap on every screen is taken without a fault, and leaves wallet and bag as the server has them',
  async () => {
    await enter()
    const faults: string[] = []
    const inGame = await page.evaluate(() => window.screens!.tappable())
    const keys = (await screenKeys(page, folders)).filter(key => inGame.includes(key))
    for await (const key of eachOnItsDay(ownShare(keys))) faults.push(...(await tapAll(key)))
    expect(faults).toEqual([])
  },
  PATIENCE,
)

test(
  'no message freezes the game or throws, however it is cut and whatever its numbers are',
  async () => {
    await enter()
    // The server's own messages are the best to start from.
    for (const key of await screenKeys(page, folders)) await page.evaluate(name => window.screens!.show(name), key)
    const classes = (await Promise.all(folders.map(sourcesOf))).flatMap(sources => sources.classes)
    const faults: string[] = []
    for (const id of ownShare(await page.evaluate(names => window.screens!.messagesAmong(names), classes))) {
      const found = await unlessFrozen(page.evaluate(message => window.screens!.feedBadly(message), id))
      faults.push(...(found ?? [`message ${id} freezes the game`]))
      if (!found || !(await isPlaying())) await enter()
    }
    expect(faults).toEqual([])
  },
  PATIENCE,
)

// The last one, because the other tests need the server with our own tables.
test(
  'every screen opens in Chinese with the tables of another installation, and its texts fit',
  async () => {
    vi.resetModules()
    await import('./another_installation')
    const { changedTables } = await import('../tools/changed-tables')
    files = await changedTables()
    await openAll('')
  },
  PATIENCE,
)
