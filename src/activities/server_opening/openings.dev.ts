import type { Openings } from '../../dev/openings'
import { registry } from '../../registry'

const tab = (index: number) => () => registry.KaifuActivityCtrl.GetInstance().OpenView(index)

export default {
  KaifuSevenDaySignupView: tab(0),
  KaifuBoxOpenRewardView: tab(1),
  KaifuGiftView: tab(2),
  KaifuDiscountShopView: tab(3),
} satisfies Openings
