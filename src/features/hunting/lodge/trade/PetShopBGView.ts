import { LodgeWord } from '../../../../declarations/features/lodge'
import { MoneyType } from '../../../../declarations/money'
import { ShopBGView } from '../../../../shop/ShopBGView'
import { Toast } from '../../../../ui/Toast'
import { data } from '../../screen_parts'
import { GetBasicConfig } from '../../tables'
import { Say } from '../parts'

const COIN_TAB = 1

/** The hunters' stall: bait for shells, and from a later ground on, goods for hunting coins. */
export class PetShopBGView extends ShopBGView {
  constructor() {
    super([
      ['PetBaitShopView', Say(LodgeWord.BaitShop), MoneyType.Gold],
      ['PetCoinShopView', Say(LodgeWord.CoinShop), MoneyType.HuntingCoin],
    ])
  }

  override SwitchTab(tab_index: number): void {
    const is_coin_tab = tab_index === COIN_TAB
    if (is_coin_tab && data().grounds.hunt_level < GetBasicConfig('hunting_coin_shop').open_hunt_level) {
      Toast(Say(LodgeWord.CoinShopLocked))
      return
    }
    // Hunting coins cannot be bought.
    this.SubData([!is_coin_tab])
    super.SwitchTab(tab_index)
  }
}
