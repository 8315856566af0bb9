import { EventSystem } from '../core/EventSystem'
import { BagEventName } from '../declarations/events'
import { Global } from '../declarations/Global'
import { ItemChangeType } from '../declarations/items'
import { PublicClass } from '../declarations/PublicClass'
import { BagStructSize, ItemStorageType } from '../declarations/storages'
import type { ItemCommonInfo } from './ItemCommonInfo'
import type { ItemStorageDataBase } from './ItemStorageDataBase'

interface Storage {
  type: ItemStorageType
  begin: number
  end: number
  /** Only the bag is kept here; what happens in other storages is no concern of the client. */
  data?: () => ItemStorageDataBase
}

const STORAGES: Storage[] = [
  {
    type: ItemStorageType.Bag,
    begin: BagStructSize.BAG_INDEX_BEGIN,
    end: BagStructSize.BAG_INDEX_END,
    data: () => PublicClass.BagCtrl.GetInstance().GetData(),
  },
  {
    type: ItemStorageType.EquipStorage,
    begin: BagStructSize.EQUIP_STORAGE_INDEX_BEGIN,
    end: BagStructSize.EQUIP_STORAGE_INDEX_END,
  },
  {
    type: ItemStorageType.ShopStorage,
    begin: BagStructSize.SHOP_STORAGE_INDEX_BEGIN,
    end: BagStructSize.SHOP_STORAGE_INDEX_END,
  },
  {
    type: ItemStorageType.MythicalBeastEquipment,
    begin: BagStructSize.MYTHICAL_BEAST_EQUIPMENT_STORAGE_BEGIN,
    end: BagStructSize.MYTHICAL_BEAST_EQUIPMENT_STORAGE_END,
  },
]

const StorageOf = (server_index: number | undefined) =>
  STORAGES.find(({ begin, end }) => server_index !== undefined && begin <= server_index && server_index < end)

/** Leads the server's slots to the storages that the client keeps. */
export class ItemStorageCtrl {
  private static _Instance: ItemStorageCtrl | null = null

  static GetInstance(): ItemStorageCtrl {
    ItemStorageCtrl._Instance ??= new ItemStorageCtrl()
    return ItemStorageCtrl._Instance
  }

  ConvertClientIndex(server_index: number): [client_index: number, type: ItemStorageType] | undefined {
    const storage = StorageOf(server_index)
    return storage && [server_index - storage.begin, storage.type]
  }

  ClearData(): void {
    for (const { begin, end, data } of STORAGES) {
      data?.().ClearData()
      data?.().SetMaxCapacity(end - begin)
    }
  }

  SetItemData(item: ItemCommonInfo): void {
    const storage = StorageOf(item.index)
    storage?.data?.().SetItemData(item.index! - storage.begin, item)
  }

  /** Applies a change of one slot and announces it once the role is in the game. */
  ChangeData(change_type: ItemChangeType, server_index: number, item?: ItemCommonInfo): void {
    const storage = StorageOf(server_index)
    const data = storage?.data?.()
    if (!data) return
    const client_index = server_index - storage!.begin
    const held_id = data.GetItemId(client_index) || data.GetAssumeUseItemId(server_index)
    data.ChangeData(client_index, server_index, item, change_type)
    if (change_type === ItemChangeType.CT_AssumeUse || !Global.IsRoleLoginComplete) return
    const left = data.GetItem(client_index)
    const item_id = left ? left.item_id : held_id
    EventSystem.GetInstance().FireNextFrame(
      BagEventName.CHANGE_WITH_PARAMS,
      server_index,
      client_index,
      left,
      item_id,
      change_type,
      storage!.type,
    )
  }
}
