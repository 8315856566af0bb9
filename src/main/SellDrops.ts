import { PublicClass } from '../declarations/PublicClass'
import { Handler, type UiNode } from '../engine'
import { type Hub, HubPart } from './Hub'
import type { RoleSummary } from './RoleSummary'

interface Drop {
  show_num: number
  skin?: string
  get_item_id?: number
}
interface DropPlayer {
  ShowSellEquipResModel(drops: Drop[], finished: Handler): void
  destroy(): void
}
type DropPlayerClass = { Create(parent: UiNode): DropPlayer } | undefined

/** What a sold piece brought in rains over the chest; money and experience grow when it has landed. */
export class SellDrops extends HubPart {
  private player: DropPlayer | null = null

  constructor(
    view: Hub,
    private readonly summary: RoleSummary,
  ) {
    super(view)
  }

  InitSellEquipResModel(): void {
    const { BoxDrop } = PublicClass as { BoxDrop?: DropPlayerClass }
    this.player ??= BoxDrop?.Create(this.view.fly_word_box) ?? null
  }

  SetShowSellEquipResList(coin: number, exp: number, item_id: number, item_num: number): void {
    if (!this.player) return
    const drops: Drop[] = []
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
