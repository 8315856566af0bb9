import type { Page, Route } from 'playwright-core'
import sharp from 'sharp'
import { expect, onTestFinished, test } from 'vitest'
import { platformCalls } from '../server/features/account/platform'
import type { Channel, UiNode } from '../src/engine'
import { newPage } from '../tools/browser'
import { browser, open, SMALL, server } from './fixture'
import { runIn } from './player'

const TO_LOGIN = [
  ...['platform_config', 'start_js_sucess', 'version_sucess', 'fileconfig_sucess'],
  ...['arouse_sdk', 'sdk_success', 'enter_login', 'init_account'],
]

/** Starts the game for a player who was here before, and gives its steps up to the login in their order. */
async function boot(address: string, prepare?: (page: Page) => Promise<unknown>): Promise<string[]> {
  const page = await newPage(browser, SMALL)
  const account = JSON.stringify({ login_data: { last_account: 'rich' } })
  await page.addInitScript(text => localStorage.setItem('common_cookie', text), account)
  await prepare?.(page)
  const steps: string[] = []
  const at_login = new Promise<string[]>(done => {
    page.on('request', request => {
      const step = new URL(request.url()).searchParams.get('ac')
      if (step && step !== 'get_server_info') steps.push(step)
      if (step === 'init_account') done([...steps])
    })
  })
  onTestFinished(() => page.close())
  await page.goto(`${server.url}/${address}`)
  return at_login
}

test('the start leads to the login, step by step', async () => {
  expect(await boot('')).toEqual(TO_LOGIN)
})

test.each([
  ['the settings of an unknown app', '?app_id=none', 'platform/platform_none.json'],
  ['broken settings', '?app_id=en', 'platform/platform_en.json'],
])('without %s the defaults count', async (_, address, file) => {
  const steps = await boot(address, page => page.route(`**/${file}`, route => route.fulfill({ body: '{"DitchName":' })))
  expect(steps).toEqual(['platform_config_fail', ...TO_LOGIN.slice(1)])
})

test('a channel needs no list of masked words, no logo and no version, and can be tried in test mode', async () => {
  let tried: Page
  const steps = await boot('?app_id=new&testmode=2', async page => {
    tried = page
    await page.route('**/platform_new.json', route => route.fulfill({ json: { DitchName: 'new', has_mask: 1 } }))
    await page.route('**/version.txt', route => route.fulfill({ status: 404 }))
  })
  expect(steps).toEqual(TO_LOGIN)
  const reports = () => platformCalls(server.game).map(({ fields }) => fields.msg)
  await expect.poll(reports).toContainEqual(expect.stringContaining('ResVersion error'))
  expect(reports()).not.toContainEqual(expect.stringContaining('loading_logo'))
  const rights = await runIn(tried!, async load => {
    const { Global } = await load('declarations/Global')
    return [Global.IsTestPlatform, Global.CanUploadLog]
  })
  expect(rights).toEqual([true, false])
})

test.each(['version.json', 'fileconfig.json'])('%s is asked for until it arrives', async file => {
  let failures = 1
  const steps = await boot('', page =>
    page.route(`**/${file}`, route => (failures-- > 0 ? route.fulfill({ body: '{"' }) : route.continue())),
  )
  expect(steps).toEqual(TO_LOGIN)
})

test.each([
  ['fonts that never come', 'font/*', (route: Route) => route.abort()],
  ['tables that the server lacks', 'config/**', (route: Route) => route.fulfill({ status: 404 })],
  ['atlases that never come', 'res/atlas/l*', (route: Route) => route.abort()],
])('the start goes on without %s', async (_, files, answer) => {
  expect(await boot('', page => page.route(`**/${files}`, answer))).toEqual(TO_LOGIN)
})

test("the start's font comes once the line is back", async () => {
  let tried: Page
  let is_cut = true
  await boot('', page => {
    tried = page
    return page.route('**/font/*', route => (is_cut ? route.abort() : route.continue()))
  })
  is_cut = false
  const countFonts = () => [...document.fonts].filter(({ family }) => family === 'ResourceHanRoundedCN').length
  await expect.poll(() => tried.evaluate(countFonts)).toBe(2)
})

test.each([
  ['asks again', false],
  ['remembers the failure', true],
])("the game's code comes once the line is back, in a browser that %s", async (_, remembers) => {
  let [starts, has_failed, is_cut] = [0, false, false]
  const steps = await boot('', async page => {
    page.on('framenavigated', () => starts++)
    await page.route('**/core/LogicManager.ts', route => {
      if (starts > 1 || (has_failed && !remembers)) return route.continue()
      is_cut = !has_failed
      has_failed = true
      return route.abort()
    })
    await page.route('**/version.json', route => {
      if (!is_cut) return route.continue()
      is_cut = false
      return route.abort()
    })
  })
  const anew = [...TO_LOGIN.slice(0, TO_LOGIN.indexOf('enter_login')), ...TO_LOGIN]
  // Whoever tests with an older browser has one that remembers.
  expect(remembers ? [anew] : [TO_LOGIN, anew]).toContainEqual(steps)
})

test("without the game's code the page starts anew once and says so, and its music goes on", async () => {
  const page = await newPage(browser, SMALL)
  onTestFinished(() => page.close())
  let starts = 0
  await page.route('**/core/LogicManager.ts', route => route.fulfill({ status: 404 }))
  await page.route('**/version.txt', route => {
    starts++
    return route.continue()
  })
  await page.goto(server.url)
  const texts = () =>
    runIn(page, async load => {
      const { RichText, stage } = await load('engine/index')
      const textsOf = (node: UiNode): string[] => [
        node instanceof RichText ? node.markup : '',
        ...node.children.flatMap(textsOf),
      ]
      return textsOf(stage).join('')
    })
  await expect.poll(texts).toContain('加载失败')
  expect(starts).toBe(2)
  const is_silent = await runIn(page, async load => {
    const { stage } = await load('engine/index')
    const { SoundManager } = await load('core/SoundManager')
    for (const visible of [false, true]) stage.emit('visibility', visible)
    const music: Channel = Reflect.get(SoundManager.GetInstance(), 'bgm_channel')
    return music.stopped
  })
  expect(is_silent).toBe(false)
})

test('the page starts anew when a frame runs out of memory, but not when anything else does', async () => {
  let tried: Page
  await boot('', async page => void (tried = page))
  const starts = await runIn(tried!, async load => {
    const { clock, page } = await load('engine/index')
    let starts = 0
    page.reload = () => void starts++
    const fail = () => {
      // Some browsers leave out of the stack what happened.
      throw Object.assign(new RangeError('Array buffer allocation failed'), { stack: 'fail@page' })
    }
    setTimeout(fail)
    await new Promise(done => setTimeout(done))
    const others = starts
    clock.frames(1, {}, fail)
    await new Promise<void>(done => clock.frames(2, {}, done))
    return [others, starts]
  })
  expect(starts).toEqual([0, 1])
})

test('after a lost graphics context the hub looks as before', async () => {
  const page = await open('/?account=rich')
  await page.waitForFunction(() => window.screens)
  await page.evaluate(() => window.screens!.open('main_navigate'))
  await runIn(page, async load => (await load('engine/index')).clock.pause())
  const look = async () =>
    sharp(await page.screenshot())
      .raw()
      .toBuffer()
  let before: Buffer = Buffer.alloc(0)
  const isStill = async () => {
    // Late pictures come, and letters that stood still for forty frames grow sharp.
    await page.evaluate(async () => {
      for (let frame = 0; frame < 50; frame++) await new Promise(requestAnimationFrame)
    })
    return before.equals((before = await look()))
  }
  await expect.poll(isStill).toBe(true)
  await runIn(page, async load => {
    const { stage } = await load('engine/index')
    const { canvas } = stage
    const card = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!
    const until = (event: string) => new Promise(done => canvas.addEventListener(event, () => setTimeout(done)))
    card.loseContext()
    await until('webglcontextlost')
    // The extension leaves other canvases as they are, while a real loss empties them.
    for (const source of Reflect.get(stage, 'renderer').texture.managedTextures)
      if (source?.resource instanceof HTMLCanvasElement) source.resource.getContext('2d')!.reset()
    card.restoreContext()
    await until('webglcontextrestored')
  })
  const after = await look()
  // A letter elsewhere on its canvas may be rounded otherwise.
  expect(before.filter((value, i) => Math.abs(value - after[i]!) > 2).length).toBe(0)
})

const withoutContext = (name: string) => `
  const { getContext } = HTMLCanvasElement.prototype
  HTMLCanvasElement.prototype.getContext = function (type, options) {
    return type.startsWith('${name}') ? null : getContext.call(this, type, options)
  }`

test('the older WebGL is enough', async () => {
  expect(await boot('', page => page.addInitScript(withoutContext('webgl2')))).toEqual(TO_LOGIN)
})

test.each([
  ['cannot draw the game', withoutContext('webgl'), /^这个浏览器.*\nThis browser lacks WebGL.*$/],
  ['is too old for the game', 'delete Array.prototype.findLast', /\n这个.*太旧了。\n這個.*太舊了。\nThis.*too old\.$/],
])('a browser that %s says so', async (_, prepare, text) => {
  const page = await newPage(browser, SMALL)
  await page.addInitScript(prepare)
  await page.goto(server.url)
  await expect.poll(() => page.innerText('body')).toMatch(text)
  await page.close()
})
