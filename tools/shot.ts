/*
 * Takes pictures of game screens and of plain pages into one folder, with a server and a browser
 * that it starts itself once the arguments are checked. For each language it shoots the pages,
 * then the screens whose day has come. Screens of later days wait until all languages are through,
 * and then the server's day is moved on for them. Every picture goes through one function, which
 * also collects the files for the sheets and the faults that decide the exit code.
 */
import { statSync } from 'node:fs'
import { mkdir } from 'node:fs/promises'
import { parseArgs } from 'node:util'
import type { Page } from 'playwright-core'
import { openPage, startBrowser } from './browser'
import { changedTables } from './changed-tables'
import { layOnSheets } from './contact-sheet'
import { byDay, isFolder, screenKeys } from './screens'

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    all: { type: 'boolean' },
    sheet: { type: 'boolean' },
    size: { type: 'string', default: '750x1334' },
    day: { type: 'string' },
    lang: { type: 'string', default: '' },
    other: { type: 'boolean' },
  },
})
const wanted = options.all ? [...positionals, 'src'] : positionals
/**
 * Without the option this is [''], one empty entry, so the loops below still run once and no
 * language is put into the address.
 */
const languages = options.lang.split(',')
const [width, height] = options.size.split('x').map(Number)
const isMissing = (name: string) => isFolder(name) && !statSync(name, { throwIfNoEntry: false })?.isDirectory()
if (!width || !height || !wanted.length || wanted.some(isMissing)) {
  console.log('npm run shot -- NAME... [--all] [--sheet] [--size 1125x2436] [--lang en,zh] [--day 6] [--other]')
  console.log('NAME: a screen by its key, all screens of a folder such as src/box, or a page such as /tools/sheet/')
  process.exit(1)
}

// Before the server reads its tables.
if (options.other) await import('../tests/another_installation')
/**
 * Imported here and not at the top, because static imports would run before the line above.
 */
const { startServer } = await import('../server/main')
const { goToDay, serverDay } = await import('../server/rules/schedule/days')

const pages = wanted.filter(name => name.startsWith('/'))
const screens = wanted.filter(name => !pages.includes(name))
const folder = 'shots'
await mkdir(folder, { recursive: true })
const server = await startServer({
  joined: !pages.length,
  files: options.other ? await changedTables() : undefined,
  day: Number(options.day ?? 1),
  log: text => console.error(text),
})
const browser = await startBrowser()
const saved: string[] = []
let failed = false
/** Screens whose activity runs on a later day, by that day. They wait, since the world never goes back. */
const later = new Map<number, string[]>()

const open = (path: string) => openPage(browser, `${server.url}${path}`, { width, height })
const fileOf = (name: string, language: string) => `${folder}/${name}${languages.length > 1 ? `-${language}` : ''}.png`

async function save(page: Page, faults: string[], path: string, fullPage: boolean): Promise<void> {
  await page.screenshot({ path, fullPage })
  saved.push(path)
  console.log(path)
  // Emptying the list here keeps a fault from being told again under the next picture of the same
  // page.
  for (const fault of faults.splice(0)) {
    console.error(`  ${fault}`)
    failed = true
  }
}

async function shootPage(path: string, language: string): Promise<void> {
  const { page, faults } = await open(language ? `${path}?lang=${language}` : path)
  await page.waitForLoadState('networkidle')
  await page.evaluate(() => document.fonts.ready.then(() => {}))
  // "/tools/sheet/" becomes "-tools-sheet-" and then "tools-sheet"; "/" leaves nothing and is
  // saved as "page".
  await save(page, faults, fileOf(path.replace(/\W+/g, '-').replace(/^-|-$/g, '') || 'page', language), true)
  await page.close()
}

async function shootScreens(names: string[], language: string): Promise<void> {
  // The game's own language has no settings file.
  const { page, faults } = await open(`/?account=rich${language && language !== 'zh' ? `&app_id=${language}` : ''}`)
  const wantedKeys = await screenKeys(page, names)
  const unknown = await page.evaluate(keys => keys.flatMap(key => window.screens!.unknownKey(key) ?? []), wantedKeys)
  if (unknown.length) {
    console.error(unknown.join('\n'))
    process.exit(1)
  }
  for (const [day, keys] of await byDay(page, wantedKeys)) {
    // On day 1 a screen of day 6 is put off. When the last loop has moved the server to day 6, the
    // same test lets it through. With --day nothing waits.
    if (!options.day && day > serverDay(server.game)) {
      later.set(day, keys)
      continue
    }
    // A screen that fails to open adds a fault and is still photographed, so the others get their
    // turn.
    for (const key of keys) {
      await page
        .evaluate(name => window.screens!.open(name), key)
        .catch(error => faults.push(`${key}: ${error.message}`))
      await save(page, faults, fileOf(key, language), false)
    }
  }
  await page.close()
}

for (const language of languages) {
  for (const path of pages) await shootPage(path, language)
  if (screens.length) await shootScreens(screens, language)
}
// The days come in rising order, since byDay sorts them and a Map keeps the order in which keys
// were added.
for (const [day, keys] of later) {
  goToDay(server.game, day)
  for (const language of languages) await shootScreens(keys, language)
}
await browser.close()
await server.close()
if (options.sheet) console.log((await layOnSheets(saved, width / height, folder)).join('\n'))
process.exit(failed ? 1 : 0)
