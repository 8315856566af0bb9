import { expect, test } from 'vitest'
import { platformCalls } from '../server/features/account/platform'
import { open, server } from './fixture'
import { type Load, runIn } from './player'

/** A page of the server where no game has started. */
const emptyPage = () => open('/version.json')

test.each([
  ['tw', 'config/tw'],
  ['en', 'config/en'],
])('the app id "%s" plays from %s', async (app_id, folder) => {
  const readFolder = async (load: Load, app_id: string) => {
    const { InitPlatformConfig } = await load('platform/platform_config')
    const { PlatformAdapter } = await load('platform/PlatformAdapter')
    Object.assign(globalThis, { LoginInfo: { app_id } })
    await new Promise<unknown>(done => InitPlatformConfig(done))
    return PlatformAdapter.getGameLanguage()
  }
  const used = await runIn(await emptyPage(), readFolder, app_id)
  expect(used).toBe(folder)
})

test('the log tells the records of earlier runs from those of this one', async () => {
  const found = await runIn(await emptyPage(), async load => {
    const { logStore } = await load('engine/index')
    const store = logStore('trial')
    for (const time of [1000, 2000]) {
      Date.now = () => time
      store.add('info', 'time', time)
    }
    const read = (time: number) =>
      new Promise<unknown[]>(done => store.readBefore(time, records => done(records.map(({ data }) => data))))
    const earlier = await read(2000)
    store.removeBefore(2000)
    return [earlier, await read(3000)]
  })
  expect(found).toEqual([[1000], [2000]])
})

test('a browser grants the reward of an ad at once, and the backend hears of both its ends', async () => {
  const order = await runIn(await emptyPage(), async load => {
    const { registry } = await load('registry')
    const { PublicClass } = await load('declarations/PublicClass')
    const { ADCtrl, ADFromType } = await load('platform/ADCtrl')
    const { Handler } = await load('engine/index')
    const LoginHelper = { GetLoginDitchName: () => '66', GetInstance: () => ({ GetAccountName: () => 'a&b' }) }
    const MainRoleInfo = { GetInstance: () => ({ GetMainRoleId: () => ({ role_id: 345 }) }) }
    Object.assign(PublicClass, registry, { LoginHelper, MainRoleInfo })

    const ads = ADCtrl.GetInstance()
    const ad_type = ADFromType.ADFT_DailyWelfare
    const order: string[] = []
    const reward = () => {
      order.push('reward')
      ads.ADPlayCompleteLog(ad_type)
    }
    ads.ADPlayStartLog(ad_type)
    ads.PlayAD({ ad_type }, new Handler(order, reward))
    order.push('after')
    return order
  })
  expect(order).toEqual(['reward', 'after'])
  const reports = () => platformCalls(server.game).map(({ fields }) => [fields.is_complete, fields.plat_user_name])
  await expect
    .poll(() => reports().sort())
    .toEqual([
      ['0', '66_a&b'],
      ['1', '66_a&b'],
    ])
})
