import { MoneyID } from '../src/declarations/money'
import rolecreate from './tables/config_rolecreate'
import box from './tables/minigame/box/config_box'

type Gift = [id: number, num: number][]

/** Each role may redeem each of them once. The news tell them. */
export const giftCodes: Record<string, Gift> = {
  WELCOME: [
    [MoneyID.Gold, 100],
    [box.speed_up_info[0]!, 10],
  ],
  TREASURE: [
    [rolecreate.rename_item_id, 1],
    [MoneyID.Coin, 5000],
    [MoneyID.Voucher, 6],
  ],
}
