import { gzipSync } from 'node:zlib'
import type { Browser, Page } from 'playwright-core'
import { build } from 'vite'
import { startServer } from '../../server/main'
import { openPage, slowDown, startBrowser } from '../browser'
import { measureCodec } from './codec'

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
    console.log(`  ${name.padEnd(width)}  ${typeof value === 'number' ? Number(value.toPrecision(3)) : value}`)
  }
}

async function measureInPage(browser: Browser): Promise<void> {
  const server = await startServer()
  for (const { title, file, run, path } of inPage) {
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

/** All that a new player's browser fetches until the page is quiet, as small as a web server sends it. */
async function measureDownload(browser: Browser): Promise<void> {
  await build({ logLevel: 'error' })
  const server = await startServer({ built: true })
  const page = await browser.newPage({ viewport: { width: 750, height: 1334 } })
  const sizes: Record<string, number> = {}
  page.on('response', async response => {
    const body = await response.body().catch(() => Buffer.alloc(0))
    const kind = response.request().resourceType()
    sizes[kind] = (sizes[kind] ?? 0) + Math.min(body.length, gzipSync(body).length) / 1024
  })
  await page.goto(server.url, { waitUntil: 'networkidle' })
  const total = Object.values(sizes).reduce((sum, size) => sum + size, 0)
  print('First download, compressed, KB', { ...sizes, total })
  print(
    `From the address on, with a warm cache, processor slowed ${slowdown} times: s`,
    await timeStart(page, server.url),
  )
  await server.close()
}

/** Once a screen stands, the page asks for what comes next. */
async function timeStart(page: Page, url: string): Promise<Record<string, number>> {
  await slowDown(page, slowdown)
  const start = performance.now()
  const until = async (next: string) => {
    await page.waitForRequest(request => request.url().includes(next))
    return (performance.now() - start) / 1000
  }
  const [loading, login] = await Promise.all([until('/res/atlas/login-'), until('ac=sdk_success'), page.goto(url)])
  return { 'loading screen': loading, 'login screen': login }
}

print(
  'Messages, time against the fastest general format (below 1: faster)',
  Object.fromEntries(measureCodec().map(({ name, ours, general }) => [name, ours / general])),
)
const browser = await startBrowser()
await measureInPage(browser)
await measureDownload(browser)
await browser.close()
process.exit()
