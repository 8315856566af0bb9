import { expect, test } from 'vitest'
import { wallet } from '../server/rules/economy/wallet'
import { boxes } from '../server/rules/hero/boxes'
import { experienceOf } from '../server/rules/hero/level'
import { open, server } from './fixture'
import { playerOn } from './player'

const PATIENCE = 300_000

/** Runs the clock between the page's own frames too, and decides about each piece for which the run stops. */
const HURRY = `
  const { clock, stage } = await import('/src/engine/index.ts')
  const { Compare } = await import('/src/box/compare.ts')
  window.hurry = setInterval(() => {
    stage.render = () => {}
    clock.step(200)
    delete stage.render
    // A drop waits its turn behind the news and offers, so the player closes those.
    UICreater.CloseOtherView(['BoxEquipView'])
    const view = UICreater.GetOpenedView('BoxEquipView')
    // The end of the run may leave a piece in the box: the player looks at it.
    const box = registry.Box.GetInstance()
    if (!view) return box.IsAutoOpen() || box.OpenBoxEquipDialog()
    const { better, worse } = Compare(view.self_equip, view.new_equip)
    view[better > 1 && !worse ? 'equip_btn' : 'sale_btn'].emit('tap')
  })
  registry.Box.GetInstance().StartAutoOpenBox()`

const HELD =
  'return registry.MiniEquipmentCtrl.GetInstance().GetData().GetTreasureEquipInfoClone()?.GetItemID() ?? null'

const END = `
  clearInterval(window.hurry)
  const { MoneyCtrl, MainRoleInfo, Box } = registry
  return {
    coin: MoneyCtrl.GetInstance().GetCoin(),
    exp: MainRoleInfo.GetInstance().GetMainRoleExp(),
    count: Box.GetInstance().GetBoxCount(),
  }`

test(
  'a thousand boxes open by themselves, and the page shows what the server has in its books',
  async () => {
    const player = playerOn(await open('/?account=rich'))
    const isAtHome = () => player.look('return registry.MainNavigate.GetInstance().IsMainUIOpened()')
    await expect.poll(isAtHome, { timeout: PATIENCE }).toBe(true)
    const role = server.game.role('rich')!
    const state = boxes(role)
    const { coin } = wallet(role)
    await player.look('registry.Box.GetInstance().UpdateOpenCountSelected(4)')
    await expect.poll(() => player.look('return registry.Box.GetInstance().GetOpenCountValue()')).toBe(5)
    await player.look(HURRY)
    await expect.poll(() => state.books.opened, { timeout: PATIENCE }).toBeGreaterThanOrEqual(1000)
    await player.look('registry.Box.GetInstance().CancelAutoOpen()')
    // The last piece may still be on its way to the page, or its sale on the way back.
    await expect.poll(async () => [await player.look(HELD), state.held]).toEqual([null, null])

    const { count, aside, books } = state
    expect(await player.look(END)).toEqual({ coin: coin + books.coin, exp: experienceOf(role), count })
    expect(wallet(role).coin).toBe(coin + books.coin)
    expect(books.opened).toBe(books.sold + aside.length)
  },
  PATIENCE,
)
