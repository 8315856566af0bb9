import type { Page } from 'playwright-core'
import { startServer } from '../../server/main'
import { goToDay, serverDay } from '../../server/rules/schedule/days'
import { openPage, slowDown, startBrowser } from '../browser'
import { byDay } from '../screens'
import { measureCodec } from './codec'
import { measureDownload } from './download'
import { measureRounds } from './rounds'
import { measureWeek } from './week'

type Figures = Record<string, unknown>

const slowdown = 4
const SLOWEST_NAMED = 15
/** Milliseconds: all screens shall open within the first, half of them within the second. */
const [OPENING_LIMIT, QUICK_OPENING] = [50, 15]
/** Places run on to both sides of a wide window, and have more to draw there. */
const WINDOWS = { 'on a phone': { width: 750, height: 1334 }, 'in a wide window': { width: 1440, height: 900 } }

/** What runs in a page: a module beside this one, and its function that gives figures by name. */
type Measure = [title: string, file: string, run: string]

const withoutGame: Measure[] = [
  ['Component sheet, ms a frame (best rounds, which escape the slowdown: compare the ratio)', 'sheet', 'measureSheet'],
]

/** Each sets its own stage, and so has its own page. */
const inGame: Measure[] = [
  [`A screen of 200 nodes, processor slowed ${slowdown} times: ms, MB, textures`, 'screens', 'measureScreens'],
  ['A bag of 500 gems, ms', 'gems', 'measureGemBag'],
  ['Levels of the Battle Pass scrolled, ms a frame', 'war-order', 'measureLevels'],
  ['The fullest chat scrolled, ms a frame', 'chat', 'measureChat'],
]

const names = new Set<string>()
/** `npm run bench -- download` takes only some of the measures: codec, week, places, download, or a module's name. */
const wanted = (name: string) => names.add(name) && (process.argv.length === 2 || process.argv.includes(name))

function print(title: string, figures: Figures): void {
  console.log(`\n${title}`)
  const { ours, direct } = figures
  const rows = Object.entries(ours && direct ? { ...figures, 'ours / direct': Number(ours) / Number(direct) } : figures)
  const width = Math.max(...rows.map(([name]) => name.length))
  for (const [name, value] of rows) {
    console.log(
      `  ${name.padEnd(width)}  ${typeof value === 'number' && !Number.isInteger(value) ? Number(value.toPrecision(3)) : value}`,
    )
  }
}

const call = <T = Figures>(page: Page, file: string, run: string, argument?: string) =>
  page.evaluate(
    async ([module, name, value]) => (await import(module!))[name!](value) as Promise<T>,
    [`/tools/bench/${file}.ts`, run, argument],
  )

/** A measure that fails says so, and the others are still taken. */
async function inPage(path: string, measure: (page: Page) => Promise<void>, size = {}): Promise<void> {
  const { page, faults } = await openPage(browser, `${server.url}${path}`, { ...size, frames: 60, drawing: true })
  await measure(page).catch(error => {
    faults.push(String(error))
    process.exitCode = 1
  })
  for (const fault of new Set(faults)) console.error(`  ${fault}`)
  await page.close()
}

/** On the rich role. The way into the game isn't measured here, so it goes at full speed. */
const playing = (measure: (page: Page) => Promise<void>, rate = slowdown, size = {}) =>
  inPage(
    '/?account=rich',
    async page => {
      await call(page, 'frames', 'shrinkCanvas')
      await page.waitForFunction(() => window.screens)
      await slowDown(page, rate)
      await measure(page)
    },
    size,
  )

/** Comes after the others, since it moves the world on to the days of all activities. */
async function measureOpenings(): Promise<Figures> {
  const times: [key: string, ms: number][] = []
  let days: [day: number, keys: string[]][] = []
  await playing(async page => {
    days = await byDay(page, await page.evaluate(() => window.screens!.keys()))
  })
  for (const [day, keys] of days) {
    if (day > serverDay(server.game)) goToDay(server.game, day)
    await playing(async page => {
      for (const key of keys.filter(key => key !== 'main_navigate'))
        times.push([key, await call<number>(page, 'opening', 'measureOpening', key).catch(() => Number.NaN)])
    })
  }
  const timed = times.filter(([, ms]) => ms >= 0).sort(([, a], [, b]) => b - a)
  return {
    screens: timed.length,
    [`under ${OPENING_LIMIT} ms`]: timed.filter(([, ms]) => ms < OPENING_LIMIT).length,
    [`under ${QUICK_OPENING} ms`]: timed.filter(([, ms]) => ms < QUICK_OPENING).length,
    median: timed[timed.length >> 1]?.[1],
    ...Object.fromEntries(timed.slice(0, SLOWEST_NAMED).map(([key, ms]) => [`  ${key}`, ms])),
    'not timed': times.flatMap(([key, ms]) => (ms >= 0 ? [] : key)).join(' ') || 'none',
  }
}

if (wanted('codec')) {
  print(
    'Messages, time against the fastest general format (below 1: faster)',
    Object.fromEntries(measureCodec().map(({ name, ours, general }) => [name, ours / general])),
  )
}
if (wanted('week')) for (const figures of Object.entries(await measureWeek())) print(...figures)
const browser = await startBrowser()
const server = await startServer({ log: () => {} })
for (const [title, file, run] of withoutGame.filter(([, file]) => wanted(file))) {
  await inPage('/tools/bench/', async page => {
    await slowDown(page, slowdown)
    print(title, await call(page, file, run))
  })
}
for (const [title, file, run] of inGame.filter(([, file]) => wanted(file)))
  await playing(async page => print(title, await call(page, file, run)))
if (wanted('places')) {
  await playing(async page =>
    print('Without timers and drawing, ms a frame', await call(page, 'places/index', 'measureControllers')),
  )
  for (const [window, size] of Object.entries(WINDOWS)) {
    const measure = async (page: Page) => {
      for (const title of await call<string[]>(page, 'places/index', 'listPlaces'))
        print(`${title}, ${window}: ms a frame`, await call(page, 'places/index', 'measurePlace', title))
    }
    await playing(measure, slowdown, size)
  }
}
if (wanted('rounds')) {
  const title = 'All screens opened and closed, round after round: what is held after each'
  await playing(async page => print(title, await measureRounds(page, () => call(page, 'round', 'playRound'))), 1)
}
if (wanted('opening'))
  print(`Opening a screen whose files are held, processor slowed ${slowdown} times: ms`, await measureOpenings())
await server.close()
if (wanted('download'))
  for (const figures of Object.entries(await measureDownload(browser, slowdown))) print(...figures)
await browser.close()
const unknown = process.argv.slice(2).filter(name => !names.has(name))
if (unknown.length) console.error(`No measure is called ${unknown.join(' or ')}. There are: ${[...names].join(', ')}.`)
process.exit(unknown.length ? 1 : process.exitCode)
