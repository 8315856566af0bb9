import { GameUtil } from '../../platform/GameUtil'
import { type PosterTab, PosterWindow } from '../../ui/widgets/poster/PosterWindow'
import type { KaifuActivityData } from './KaifuActivityData'

/** In the order of the tabs' words. */
export enum TabKey {
  Sign = 'KaifuSevenDaySignupView',
  Tasks = 'KaifuBoxOpenRewardView',
  Gifts = 'KaifuGiftView',
  Shop = 'KaifuDiscountShopView',
}

const PICTURES = 'res/icon/kaifu_activity'

function GetTabs(data: KaifuActivityData): PosterTab[] {
  const tabs = Object.values(TabKey).map((view_key, word, keys): PosterTab => {
    const picture = keys.length - word
    return [view_key, data.GetTabBtnWord(word), `${PICTURES}/gizmo${picture}.png`, `${PICTURES}/title${picture}.png`]
  })
  return tabs.filter(([view_key]) => view_key !== TabKey.Gifts || GameUtil.IsWXSDKShowPay())
}

export class KaifuActivityBGView extends PosterWindow {
  constructor(data: KaifuActivityData) {
    super('KaifuActivityBGView', GetTabs(data))
  }
}
