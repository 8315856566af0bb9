import { expect, test } from 'vitest'
import { platformCalls } from '../server/features/account/platform'
import { open, server } from './fixture'

/** Runs in a page of the server where no game has started; as text, so that the test runner leaves the imports alone. */
async function inPage(code: string): Promise<unknown> {
  const page = await open('/version.json')
  return page.evaluate(`(async () => {${code}})()`)
}

test.each([
  ['tw', 'config/tw'],
  ['en', 'config/en'],
])('the app id "%s" plays from %s', async (app_id, folder) => {
  const used = await inPage(`
    const { InitPlatformConfig } = await import('/src/platform/platform_config.ts')
    const { PlatformAdapter } = await import('/src/platform/PlatformAdapter.ts')
    globalThis.LoginInfo = { app_id: '${app_id}' }
    await new Promise(done => InitPlatformConfig(done))
    return PlatformAdapter.getGameLanguage()`)
  expect(used).toBe(folder)
})

test('the log tells the records of earlier runs from those of this one', async () => {
  const found = await inPage(`
    const { logStore } = await import('/src/engine/index.ts')
    const store = logStore('trial')
    for (const time of [1000, 2000]) {
      Date.now = () => time
      store.add('info', 'time', time)
    }
    const read = time => new Promise(done => store.readBefore(time, records => done(records.map(({ data }) => data))))
    const earlier = await read(2000)
    store.removeBefore(2000)
    return [earlier, await read(3000)]`)
  expect(found).toEqual([[1000], [2000]])
})

test('a browser grants the reward of an ad at once, and the backend hears of both its ends', async () => {
  const order = await inPage(`
    const { registry } = await import('/src/registry.ts')
    const { PublicClass } = await import('/src/declarations/PublicClass.ts')
    const { ADCtrl, ADFromType } = await import('/src/platform/ADCtrl.ts')
    const { Handler } = await import('/src/engine/index.ts')
    const LoginHelper = { GetLoginDitchName: () => '66', GetInstance: () => ({ GetAccountName: () => 'a&b' }) }
    const MainRoleInfo = { GetInstance: () => ({ GetMainRoleId: () => ({ role_id: 345 }) }) }
    Object.assign(PublicClass, registry, { LoginHelper, MainRoleInfo })

    const ads = ADCtrl.GetInstance()
    const ad_type = ADFromType.ADFT_DailyWelfare
    const order = []
    const reward = () => {
      order.push('reward')
      ads.ADPlayCompleteLog(ad_type)
    }
    ads.ADPlayStartLog(ad_type)
    ads.PlayAD({ ad_type }, new Handler(order, reward))
    order.push('after')
    return order`)
  expect(order).toEqual(['reward', 'after'])
  const reports = () => platformCalls(server.game).map(({ fields }) => [fields.is_complete, fields.plat_user_name])
  await expect
    .poll(() => reports().sort())
    .toEqual([
      ['0', '66_a&b'],
      ['1', '66_a&b'],
    ])
})
