import { ItemType } from '../../declarations/items'
import { PublicClass } from '../../declarations/PublicClass'
import { StructSize } from '../../net/StructSize'
import { MiniItemInfo } from '../../role/MiniItemInfo'

const wing = () => PublicClass.Wing.GetInstance()

/** Anybody's wings, by the id of a skin or of an appearance. */
export class WingItemInfo extends MiniItemInfo {
  override type = ItemType.Wing

  constructor(id: number) {
    super()
    this.item_id = id
  }

  override GetItemConfig() {
    return wing().GetData().GetWingConfig(this.item_id)
  }

  GetWingAvatar(): number {
    return this.item_id + 1
  }

  /** The number of the picture that a figure wears. A player sees no wings before having some. */
  GetAvatar(): number {
    if (!wing().IsWingModelOpen()) return 0
    return this.IsFacade() ? (wing().GetData().GetWingFacadeAvatar(this.item_id) ?? 0) : this.GetWingAvatar()
  }

  GetIcon(): string {
    return this.IsFacade() ? wing().GetData().GetWingFacadeIcon(this.item_id) : wing().GetIcon(this.item_id)
  }

  private IsFacade(): boolean {
    return this.item_id >= StructSize.WING_FACADE_START_INDEX
  }
}
