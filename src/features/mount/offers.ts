import { type MountDrawInfo, RED_DRAW_COLOR } from '../../declarations/features/mounts'
import { PublicClass } from '../../declarations/PublicClass'
import { GetItemConfig, type ItemConfig } from '../../role/ItemConfig'
import type { MountData } from './MountData'

/** The color of a card by the quality of its item. */
const ITEM_COLORS = [0, 1, 2, 3, 5, 5, 5]
const RARE_COLOR = 4

/** What a card offers: an item, or else a mount. */
export interface Offer {
  mount: MountDrawInfo
  item?: ItemConfig & { quality: number; picture: string }
  color: number
  price: number
  is_free: boolean
  is_bought: boolean
}

/** Nothing for an empty card. */
export function GetOffer(data: MountData, index: number): Offer | undefined {
  const [mount, item_id] = [data.GetDrawInfoList()[index], data.GetMountDrawItemList()[index] ?? 0]
  if (!mount) return undefined
  const is_bought = !!data.GetDrawBuyList()[index]
  const config = item_id > 0 && GetItemConfig(item_id)
  if (config) {
    const item = { quality: 0, ...config, picture: PublicClass.GridCtrl.GetInstance().GetIconResByIconID(config.icon) }
    const price = data.GetDrawBuyPriceByQuality(RED_DRAW_COLOR)
    return { mount, item, color: ITEM_COLORS[item.quality] ?? RED_DRAW_COLOR, price, is_free: false, is_bought }
  }
  const color = data.GetMountColorByMountID(mount.mount_id)
  if (color <= 0) return undefined
  const is_free = data.IsFirstDraw()
  return { mount, color, price: is_free ? 0 : data.GetDrawBuyPriceByQuality(color), is_free, is_bought }
}

/** New cards would take something rare away. */
export const IsRareOnOffer = (data: MountData): boolean =>
  data.GetDrawInfoList().some((_, index) => {
    const offer = GetOffer(data, index)
    return !!offer && !offer.is_bought && offer.color >= RARE_COLOR
  })
