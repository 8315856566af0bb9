import { mkdir } from 'node:fs/promises'
import { parseArgs } from 'node:util'
import type { Page } from 'playwright-core'
import { startServer } from '../server/main'
import { openPage, startBrowser } from './browser'

const { values: options, positionals: wanted } = parseArgs({
  allowPositionals: true,
  options: { all: { type: 'boolean' }, size: { type: 'string', default: '750x1334' }, lang: { type: 'string' } },
})
const [width, height] = options.size.split('x').map(Number)
if (!width || !height || !(wanted.length || options.all)) {
  console.log('npm run shot -- KEY... [--all] [--size 1125x2436] [--lang en]')
  console.log('KEY: a screen by its registered key, or a page by its path, such as /tools/sheet/')
  process.exit(1)
}

const folder = 'shots'
await mkdir(folder, { recursive: true })
const server = await startServer({ log: text => console.error(text) })
const browser = await startBrowser()
let failed = false

async function save(page: Page, faults: string[], name: string, fullPage: boolean): Promise<void> {
  // What arrived in this frame is drawn in the next.
  await page.evaluate(() => new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done))))
  const path = `${folder}/${name}.png`
  await page.screenshot({ path, fullPage })
  console.log(path)
  for (const fault of faults.splice(0)) {
    console.error(`  ${fault}`)
    failed = true
  }
}

const open = (path: string) => openPage(browser, `${server.url}${path}`, { width, height })

for (const path of wanted.filter(key => key.startsWith('/'))) {
  const { page, faults } = await open(options.lang ? `${path}?lang=${options.lang}` : path)
  await page.waitForLoadState('networkidle')
  await page.evaluate(() => document.fonts.ready.then(() => {}))
  await save(page, faults, path.replace(/\W+/g, '-').replace(/^-|-$/g, '') || 'page', true)
}

const keys = wanted.filter(key => !key.startsWith('/'))
if (keys.length || options.all) {
  const language = options.lang ? `&app_id=${options.lang}` : ''
  const { page, faults } = await open(`/?account=rich${language}`)
  await page.waitForFunction(() => window.screens, undefined, { timeout: 60_000 })
  for (const key of options.all ? await page.evaluate(() => window.screens!.keys()) : keys) {
    await page.evaluate(name => window.screens!.open(name), key).catch(error => faults.push(`${key}: ${error.message}`))
    await save(page, faults, key, false)
    await page.evaluate(() => window.screens!.close())
  }
}

await browser.close()
await server.close()
process.exit(failed ? 1 : 0)
