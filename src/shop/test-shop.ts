/*
 * Sets up the shop's real scenes with fake neighbours for the tests. `useShop` puts spies where
 * messages to the player, gained items and requests to the server would go, and hands them back in
 * a form that is easy to compare. `tap` and `setWallet` then play the player and the server.
 */
import { vi } from 'vitest'
import dialogFrame from '../../assets/scenes/common/CommonBGDialog'
import MessageBox from '../../assets/scenes/common/MessageBox'
import BuyGoldShopView from '../../assets/scenes/shop/BuyGoldShopView'
import DailyHotSellShopView from '../../assets/scenes/shop/DailyHotSellShopView'
import FirstChargeDoubleShopView from '../../assets/scenes/shop/FirstChargeDoubleShopView'
import RechargeGuideDialog from '../../assets/scenes/shop/RechargeGuideDialog'
import ShopBGView from '../../assets/scenes/shop/ShopBGView'
import ShopBuyDialog from '../../assets/scenes/shop/ShopBuyDialog'
import ShopBuyDialog2 from '../../assets/scenes/shop/ShopBuyDialog2'
import { EventSystem } from '../core/EventSystem'
import { clock, type UiNode } from '../engine'
import { ProtocalBase } from '../net/ProtocalBase'
import { MoneyCtrl } from '../role/MoneyCtrl'
import { useScreens } from '../ui/test-screens'

/**
 * Code under test reaches its neighbours through `GetInstance`, so each fake gets one that returns
 * the same object every time.
 */
const one = (fake: object) => ({ GetInstance: () => fake })

/** The shop's screens on the given tables, with all that they tell the player and the server. */
export function useShop(tables: Record<string, unknown>, classes: Record<string, object> = {}) {
  const say = vi.fn((_type: number, _text: string) => {})
  const gained = vi.fn((_items: number[][]) => {})
  // A test's own classes come last and replace a default of the same name.
  const fakes = {
    SysInfoCtrl: { AppendMsg: say, AppendValueChangeMsg() {} },
    GetNewItemCtrl: { OpenView: gained },
    MainNavigate: { UpdateMoney() {} },
    ...classes,
  }
  useScreens({
    scenes: {
      CommonBGDialog: dialogFrame,
      ...{ MessageBox, RechargeGuideDialog, ShopBGView, ShopBuyDialog, ShopBuyDialog2 },
      ...{ BuyGoldShopView, DailyHotSellShopView, FirstChargeDoubleShopView },
    },
    tables,
    classes: Object.fromEntries(Object.entries(fakes).map(([name, fake]) => [name, one(fake)])),
  })
  // Set on the base class, so it catches each protocol that inherits `Send`.
  const sent = vi.spyOn(ProtocalBase.prototype, 'Send').mockReturnValue()
  return {
    gained,
    /** These two forget what they have given. */
    requests: () => sent.mock.calls.splice(0).map(([id, , ...values]) => [id, ...values]),
    // `splice(0)` empties the spy's own list, so a second call gives only what came in between.
    said: () => say.mock.calls.splice(0).map(([, text]) => text),
  }
}

export const tap = (node: UiNode) => node.emit('tap', { stop() {} })

/** The server's word on the wallet, and the frame in which screens hear of it. */
export function setWallet(gold: number, coin = 0, voucher = 0, bind_gold = 0): void {
  // `SetMoney` takes the bound gold second, while it comes last here because few tests need it.
  MoneyCtrl.GetInstance().SetMoney(gold, bind_gold, coin, 0, voucher, '', false)
  // The events go out first; the frame after them lets the screens redraw.
  EventSystem.GetInstance().Update()
  clock.step(16)
}
