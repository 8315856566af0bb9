import { ItemType } from '../../../declarations/items'
import { PublicClass } from '../../../declarations/PublicClass'
import { GetEquipIcon, GetEquipQualityFrame } from '../../../role/EquipConfig'
import type { ItemConfig } from '../../../role/ItemConfig'
import { GridCtrl } from './GridCtrl'

type Config = Partial<ItemConfig>
type Path = string | null | undefined

/** What cells need of an item's record, whatever its kind. */
export interface GridItem {
  item_id: number
  num: number
  type: ItemType | undefined
  GetItemConfig(): Config | undefined
  /** Only equipment and finds of the treasure hunt have it. */
  GetIcon?(): string
  GetQualitySkin?(): string
  /** The animal that a hunting record is about. */
  item_info?: { item_id: number }
}

interface Look {
  frame?(item: GridItem, config: Config): Path
  icon?(item: GridItem, config: Config): Path
}

/** Kinds with pictures of their own. Where the feature gives none, the item looks as its configuration says. */
const LOOKS: Partial<Record<ItemType, Look>> = {
  [ItemType.Equipment]: {
    frame: item => GetEquipQualityFrame(item.item_id),
    icon: (item, { subtype = 0, icon }) => item.GetIcon?.() ?? GetEquipIcon(subtype, Number(icon ?? 0)),
  },
  [ItemType.Wing]: {
    frame: () => PublicClass.Wing.GetInstance().GetUnderIcon(),
    icon: item => PublicClass.Wing.GetInstance().GetIcon(item.item_id),
  },
  [ItemType.Pet]: {
    frame: (_, { quality = 0 }) => PublicClass.PetCtrl.GetInstance().GetFrame(quality),
    icon: item => PublicClass.PetCtrl.GetInstance().GetIcon((item.item_info ?? item).item_id),
  },
  [ItemType.PetRune]: {
    frame: (_, { quality }) => PublicClass.FightPetCtrl.GetInstance().GetIconFrameByQuality(quality),
  },
  [ItemType.FightPet]: { icon: (_, { icon }) => PublicClass.FightPetCtrl.GetInstance().GetIconPath(icon) },
  [ItemType.TreasureEvent]: { frame: item => item.GetQualitySkin?.(), icon: item => item.GetIcon?.() },
}

const LookOf = ({ type }: GridItem): Look => LOOKS[type!] ?? {}

export function GetItemFrame(item: GridItem, config: Config): string {
  const { quality, color } = config
  return LookOf(item).frame?.(item, config) ?? GridCtrl.GetInstance().GetIconFrameByQuality(quality ?? color ?? 0)
}

/** An empty path: the item has no icon. */
export function GetItemIcon(item: GridItem, config: Config): string {
  const { icon = '' } = config
  return LookOf(item).icon?.(item, config) ?? (icon === '' ? '' : GridCtrl.GetInstance().GetIconResByIconID(icon))
}
