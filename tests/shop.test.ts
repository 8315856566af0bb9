import { expect, test } from 'vitest'
import { wallet } from '../server/rules/economy/wallet'
import { setLevel } from '../server/rules/hero/level'
import { open, server } from './fixture'
import { type Game, playerOn } from './player'

const PACKS = 'FirstChargeDoubleShopView'

declare global {
  interface Window {
    told: unknown[]
  }
}

/** Messages and rewards go by themselves, on a slow machine before they are seen: they are noted instead. */
function listen({ registry }: Game): void {
  window.told = []
  registry.SysInfoCtrl.GetInstance().AppendMsg = (_, text) => window.told.push(text)
  registry.GetNewItemCtrl.GetInstance().OpenView = items => window.told.push(items)
}

test('a player tops up, is told of an order that failed, and spends the shells on hourglasses and coins', async () => {
  const { game } = server
  const role = game.createRole('buyer', 'Buyer')
  const player = playerOn(await open('/?account=buyer'))
  await player.untilPlaying()
  setLevel(role, 4)
  const { gold, coin } = wallet(role)
  const gains = () => [wallet(role).gold - gold, wallet(role).coin - coin]
  const untilTold = (news: unknown) => expect.poll(() => player.look(() => window.told)).toContainEqual(news)
  await player.look(listen)
  await player.tap('main_navigate', 'icon_shop')
  await player.tap('ShopBaseView', 'btn_tab_2')

  game.faults.order('managertool/api/charge/66.php', 'drop', { times: 9 })
  await player.tap(PACKS, 'item_list.cellAt(1)?.btn_buy')
  await untilTold('下单失败，未扣除任何费用')
  game.faults.clear()
  await player.tap(PACKS, 'item_list.cellAt(1)?.btn_buy')
  await untilTold([[2003, 120]])
  expect(gains()).toEqual([120, 0])

  await player.tap('ShopBaseView', 'btn_tab_0')
  await player.open('ShopBuyDialog2', 'DailyHotSellShopView', 'cells.keys().next().value?.btn_buy')
  await player.tap('ShopBuyDialog2', 'btn_add')
  await player.tap('ShopBuyDialog2', 'btn_buy')
  await untilTold([[3002, 2]])
  expect(gains()).toEqual([100, 0])

  await player.tap('ShopBaseView', 'btn_tab_1')
  await player.open('ShopBuyDialog', 'BuyGoldShopView', 'list_wid.cellAt(1)?.btn_buy')
  await player.tap('ShopBuyDialog', 'btn_buy')
  await untilTold([[15002, 3000]])
  expect(gains()).toEqual([80, 3000])
})
