import type { BoxDrop, SellResult } from '../box/BoxDrop'
import { PublicClass } from '../declarations/PublicClass'
import { Handler } from '../engine'
import { type Hub, HubPart } from './Hub'
import type { RoleSummary } from './RoleSummary'

/** What a sold piece brought in rains over the chest; money and experience grow when it has landed. */
export class SellDrops extends HubPart {
  private player: BoxDrop | null = null

  constructor(
    view: Hub,
    private readonly summary: RoleSummary,
  ) {
    super(view)
  }

  InitSellEquipResModel(): void {
    this.player ??= PublicClass.BoxDrop.Create(this.view.fly_word_box)
  }

  SetShowSellEquipResList(coin: number, exp: number, item_id: number, item_num: number): void {
    if (!this.player) return
    const drops: SellResult[] = []
    if (coin > 0) drops.push({ show_num: coin, skin: 'jb' })
    if (exp > 0) drops.push({ show_num: exp, skin: 'exp' })
    if (item_id > 0) drops.push({ show_num: item_num, get_item_id: item_id })
    this.summary.is_frozen = true
    this.player.ShowSellEquipResModel(drops, new Handler(this, this.Finish))
  }

  override Clear(): void {
    super.Clear()
    this.player?.destroy()
    this.player = null
  }

  private Finish(): void {
    this.summary.is_frozen = false
    this.summary.UpdateMoney()
    this.summary.UpdateUserExp()
  }
}
