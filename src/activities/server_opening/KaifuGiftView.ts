import type { KaifuGiftViewListGiftCell, KaifuGiftViewScene } from '../../../generated/scenes'
import { Lan } from '../../core/text/Language'
import { CHARGE_PLAN_TYPE } from '../../declarations/charge'
import { Handler } from '../../engine'
import { ShowRewardRow } from '../../ui/widgets/rewards/RewardRow'
import { Buy, PriceOf, PriceText } from '../welfare/offers'
import { GiftWord, type KaifuActivityData } from './KaifuActivityData'
import { OpeningTab } from './OpeningTab'

type Gift = ReturnType<KaifuActivityData['GetAllGiftConfig']>[number]

const SHOWN_REWARDS = 3

export interface KaifuGiftView extends KaifuGiftViewScene {}
/** The packs of the opening days. */
export class KaifuGiftView extends OpeningTab {
  constructor(data: KaifuActivityData) {
    super('KaifuGiftView', data)
  }

  override InitUI(): void {
    this.list_gift.render = new Handler(this, this.UpdateCell)
  }

  UpdateView(): void {
    this.list_gift.items = this.data.GetAllGiftConfig().slice()
  }

  private UpdateCell(row: KaifuGiftViewListGiftCell<Gift>, index: number): void {
    const { data } = this
    const [, limit, rewards] = row.item
    const [title = '', picture = 1] = data.GetGiftCleintConfigByIndex(index) ?? []
    const plan = CHARGE_PLAN_TYPE.CPT_KAIFU_GIFT_BEGIN + index
    const bought = Math.min(data.GetGiftBuyCountByIndex(index), limit)
    row.cell_img_gift.skin = `kaifu_activity/package${picture}.png`
    ShowRewardRow(this, row, {
      title,
      rewards: rewards.slice(0, SHOWN_REWARDS),
      note: Lan(data.GetGiftWord(GiftWord.Limit), bought, limit),
      action:
        bought < limit
          ? { color: 'gold', text: PriceText(PriceOf(plan)), tap: () => Buy(plan) }
          : { color: 'gold', text: data.GetGiftWord(GiftWord.SoldOut) },
    })
  }
}
