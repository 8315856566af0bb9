import type { Page, Route } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
import { platformCalls } from '../server/features/account/platform'
import { newPage } from '../tools/browser'
import { browser, SMALL, server } from './fixture'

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

test('a missing list of masked words and a missing version hold up nothing', async () => {
  const steps = await boot('?app_id=masked', async page => {
    await page.route('**/platform_masked.json', route => route.fulfill({ json: { DitchName: '66', has_mask: 1 } }))
    await page.route('**/version.txt', route => route.fulfill({ status: 404 }))
  })
  expect(steps).toEqual(TO_LOGIN)
  const reports = () => platformCalls(server.game).map(({ fields }) => fields.msg)
  await expect.poll(reports).toContainEqual(expect.stringContaining('ResVersion error'))
})

test.each(['version.json', 'fileconfig.json'])('%s is asked for until it arrives', async file => {
  let failures = 1
  const steps = await boot('', page =>
    page.route(`**/${file}`, route => (failures-- > 0 ? route.fulfill({ body: '{"' }) : route.continue())),
  )
  expect(steps).toEqual(TO_LOGIN)
})

test.each(['font/*', 'config/**', 'res/atlas/l*'])('the start goes on without %s', async files => {
  expect(await boot('', page => page.route(`**/${files}`, route => route.abort()))).toEqual(TO_LOGIN)
})

test("the game's code is asked for again once the line is back", async () => {
  let is_cut = false
  const steps = await boot('', async page => {
    const cut = (route: Route) => {
      is_cut = true
      return route.abort()
    }
    await page.route('**/core/LogicManager.ts', cut, { times: 1 })
    await page.route('**/version.json', route => {
      if (!is_cut) return route.continue()
      is_cut = false
      return route.abort()
    })
  })
  // Older browsers remember the failure, and the page starts anew.
  const again = [...TO_LOGIN.slice(0, TO_LOGIN.indexOf('enter_login')), ...TO_LOGIN]
  expect([TO_LOGIN, again]).toContainEqual(steps)
})

test("without the game's code the page starts anew once, then says so", async () => {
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
    page.evaluate(`(async () => {
      const { stage } = await import('/src/engine/index.ts')
      const textsOf = node => [node.markup, ...node.children.flatMap(textsOf)]
      return textsOf(stage).join()
    })()`)
  await expect.poll(texts).toContain('加载失败')
  expect(starts).toBe(2)
})

test('a browser that cannot draw the game says so', async () => {
  const page = await newPage(browser, SMALL)
  await page.addInitScript(`
    const { getContext } = HTMLCanvasElement.prototype
    HTMLCanvasElement.prototype.getContext = function (type) {
      return type.startsWith('webgl') ? null : getContext.call(this, type)
    }`)
  await page.goto(server.url)
  await expect.poll(() => page.innerText('body')).toMatch(/^这个浏览器.*\nThis browser lacks WebGL/)
  await page.close()
})
