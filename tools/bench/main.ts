import type { Browser } from 'playwright-core'
import { startServer } from '../../server/main'
import { openPage, startBrowser } from '../browser'
import { measureCodec } from './codec'
import { measureDownload } from './download'
import { measureWeek } from './week'

const slowdown = 4

/** What runs in the page: a module beside this one and its function, which gives figures by name. */
const inPage = [
  {
    title: 'Own drawing against PixiJS: largest difference of a colour, 0 to 255',
    file: 'pixels',
    run: 'comparePixels',
  },
  {
    title: 'Component sheet, ms a frame (best rounds, which escape the slowdown: compare the ratio)',
    file: 'sheet',
    run: 'measureSheet',
  },
  {
    title: `Screens, processor slowed ${slowdown} times: ms, MB, textures`,
    file: 'screens',
    run: 'measureScreens',
    path: '/?account=rich',
  },
  {
    title: 'All screens of the game opened and closed, round after round: what is held after each',
    file: 'rounds',
    run: 'measureRounds',
    path: '/?account=rich',
  },
  {
    title: 'Main screen alive, ms a frame',
    file: 'hub',
    run: 'measureHub',
    path: '/?account=rich',
  },
  { title: 'Collection of pets, ms a frame', file: 'pets', run: 'measurePets', path: '/?account=rich' },
  { title: 'Quiz run, ms a frame', file: 'quiz', run: 'measureQuiz', path: '/?account=rich' },
  { title: 'Exploration, ms a frame', file: 'pets', run: 'measureExploration', path: '/?account=rich' },
  { title: 'The fullest yard, ms a frame', file: 'farm', run: 'measureYard', path: '/?account=rich' },
  { title: 'A full farm panned and zoomed, ms a frame', file: 'farm', run: 'measureFarm', path: '/?account=rich' },
  { title: 'The trading floor, ms a frame', file: 'trade', run: 'measureTradingFloor', path: '/?account=rich' },
  { title: 'The fullest paddock, ms a frame', file: 'hunting', run: 'measurePaddock', path: '/?account=rich' },
  { title: 'The snail race at its busiest, ms a frame', file: 'race', run: 'measureRace', path: '/?account=rich' },
  { title: 'Star map, ms a frame', file: 'stones', run: 'measureStarMap', path: '/?account=rich' },
  { title: 'Gem board, ms a frame', file: 'stones', run: 'measureGemBoard', path: '/?account=rich' },
  { title: 'Totem ring, ms a frame', file: 'stones', run: 'measureRing', path: '/?account=rich' },
  { title: 'Treasure island, ms a frame', file: 'stones', run: 'measureIsland', path: '/?account=rich' },
  { title: 'A bag of 500 gems, ms', file: 'stones', run: 'measureGemBag', path: '/?account=rich' },
  { title: 'Levels of the Battle Pass, ms', file: 'war-order', run: 'measureLevels', path: '/?account=rich' },
  { title: 'The fullest chat scrolled, ms a frame', file: 'chat', run: 'measureChat', path: '/?account=rich' },
  {
    title: 'Twelve fighters, ms a frame',
    file: 'battle',
    run: 'measureBattle',
    path: '/?account=rich',
  },
]

function print(title: string, figures: Record<string, unknown>): void {
  console.log(`\n${title}`)
  const width = Math.max(...Object.keys(figures).map(name => name.length))
  for (const [name, value] of Object.entries(figures)) {
    console.log(
      `  ${name.padEnd(width)}  ${typeof value === 'number' && !Number.isInteger(value) ? Number(value.toPrecision(3)) : value}`,
    )
  }
}

async function measureInPage(browser: Browser): Promise<void> {
  const server = await startServer()
  for (const { title, file, run, path } of inPage.filter(({ file }) => wanted(file))) {
    const { page, faults } = await openPage(browser, `${server.url}${path ?? '/tools/bench/'}`, {
      slowdown,
      frames: 60,
      drawing: true,
    })
    const figures = await page.evaluate(
      async ([module, name]) => (await import(module!))[name!]() as Promise<Record<string, unknown>>,
      [`/tools/bench/${file}.ts`, run],
    )
    const { ours, direct } = figures
    print(title, ours && direct ? { ...figures, 'ours / direct': Number(ours) / Number(direct) } : figures)
    for (const fault of faults) console.error(`  ${fault}`)
    await page.close()
  }
  await server.close()
}

/** `npm run bench -- download` takes only some of the measures: codec, week, download, or a module's name. */
const wanted = (name: string) => process.argv.length === 2 || process.argv.includes(name)

if (wanted('codec')) {
  print(
    'Messages, time against the fastest general format (below 1: faster)',
    Object.fromEntries(measureCodec().map(({ name, ours, general }) => [name, ours / general])),
  )
}
if (wanted('week')) for (const figures of Object.entries(await measureWeek())) print(...figures)
const browser = await startBrowser()
await measureInPage(browser)
if (wanted('download'))
  for (const figures of Object.entries(await measureDownload(browser, slowdown))) print(...figures)
await browser.close()
process.exit()
