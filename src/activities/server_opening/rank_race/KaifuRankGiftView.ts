/*
 * Lists the gifts of the theme with the number bought and a button to take or buy them. The index
 * of a row ties together the table's gift, the server's count and the charge plan. The list is cut
 * to the length of the server's counts, so it stays empty until they have arrived. Free gifts are
 * requested through the protocol, paid ones go through Buy.
 */
import type { KaifuRankGiftViewScene } from '../../../../generated/scenes'
import { Lan } from '../../../core/text/Language'
import { CHARGE_PLAN_TYPE } from '../../../declarations/charge'
import { type RaceGift, RaceWord } from '../../../declarations/features/rank_race'
import { type Cell, Handler } from '../../../engine'
import { Claimed, type RewardRow, type RowButton, ShowRewardRow } from '../../../ui/widgets/rewards/RewardRow'
import { Buy, PriceOf, PriceText } from '../../welfare/offers'
import type { KaifuRankData } from './KaifuRankData'
import { RaceTab, server } from './RaceTab'

const SHOWN_REWARDS = 4

export interface KaifuRankGiftView extends KaifuRankGiftViewScene {}
/** The packs of a race, free or for money. */
export class KaifuRankGiftView extends RaceTab {
  constructor(data: KaifuRankData) {
    super('KaifuRankGiftView', data)
  }

  override InitUI(): void {
    this.gift_list.render = new Handler(this, this.UpdateCell)
  }

  UpdateView(): void {
    this.UpdateBanner(this)
    this.gift_list.items = this.data.GetGifts().slice(0, this.data.gift_buy_count_list.length)
  }

  private UpdateCell(row: RewardRow & Cell<RaceGift>, index: number): void {
    const { data } = this
    const [name, price, limit, rewards, discount] = row.item
    // Capped for the note: a count of 3 with a limit of 2 reads 2/2.
    const bought = Math.min(data.gift_buy_count_list[index] ?? 0, limit)
    // The plans follow the order of the gifts in the table: the third gift, index 2, has the first
    // plan plus 2. ProtocalKaifuRank subtracts the same start to get back to the index.
    const plan = CHARGE_PLAN_TYPE.CPT_KAIFU_RANK_GIFT + index
    const worth = discount ? `  <span style='c115#24'>${Lan(data.GetWords(RaceWord.Discount), discount)}</span>` : ''
    ShowRewardRow(this, row, {
      title: name + worth,
      rewards: rewards.slice(0, SHOWN_REWARDS),
      note: `${data.GetWords(RaceWord.Limit)} ${bought}/${limit}`,
      action: bought < limit ? this.GetButton(plan, price === 0) : Claimed(data.GetWords(RaceWord.Claimed)),
    })
  }

  private GetButton(plan: number, is_free: boolean): RowButton {
    const price = PriceOf(plan)
    const take = () => this.SendOnce(() => server().CSKaifuRankGiftFreeReward(plan))
    if (is_free) return { color: 'green', text: this.data.GetWords(RaceWord.Free), has_remind: true, tap: take }
    // Without a known price the button has neither text nor a tap, so nothing can be bought.
    return price === undefined ? { color: 'gold' } : { color: 'gold', text: PriceText(price), tap: () => Buy(plan) }
  }
}
