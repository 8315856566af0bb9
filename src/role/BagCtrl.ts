/*
 * Answers questions about items and how many the player owns, and opens the bag and smelting
 * windows. Static facts such as name, quality and icon come from the item config. Amounts come
 * either from one shared `BagData` or, for a few special ids, from counters outside it. The
 * controller is made on the first `GetInstance` call, which also registers the bag window with
 * that same storage, so window and controller read the same records.
 */
import { JsonConfigManager } from '../core/JsonConfigManager'
import { Global } from '../declarations/Global'
import { ItemNologicSubType } from '../declarations/items'
import { MoneyID } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import { ItemStorageType } from '../declarations/storages'
import { Handler } from '../engine'
import { UICreater } from '../ui/base/UICreater'
import { MessageBoxHtml } from '../ui/windows/MessageBox'
import { BagView } from './BagView'
import { goods } from './goods'
import { ItemCommonInfo } from './ItemCommonInfo'
import { GetItemConfig, type ItemConfig } from './ItemConfig'
import { ItemStorageDataBase } from './ItemStorageDataBase'

const BAG_VIEW = 'BagView'
const SMELT_VIEW = 'smelt_main_view'
const WORD_SMELT = '40'

/** Plain items whose information shows a live figure. */
const MODEL_ITEMS = [
  ItemNologicSubType.NPMIT_MOUNT,
  ItemNologicSubType.NPMIT_PET,
  ItemNologicSubType.NPMIT_EQUIP_APPEARANCE,
  ItemNologicSubType.NPMIT_WING_FACADE,
  ItemNologicSubType.NPMIT_MOUNT_FACADE,
]

interface BagWords {
  BagWords?: Record<string, string>
  BagSmeltWords?: Record<string, string>
}
const words = () => JsonConfigManager.GetInstance().GetJson('config_bag') as BagWords | undefined

/** Counted outside the bag, even where some lie in it. */
const SPECIAL_ITEMS: Record<number, (() => number) | undefined> = {
  [MoneyID.FightPetCoid]: goods.FightPetCoid,
  [MoneyID.FightPetFood]: goods.FightPetFood,
  // Looked up only when a count is asked for, so loading this module doesn't need `MoneyCtrl` to
  // be there yet.
  [MoneyID.Coin]: () => PublicClass.MoneyCtrl.GetInstance().GetCoin(),
  [MoneyID.Gold]: () => PublicClass.MoneyCtrl.GetInstance().GetGold(),
}

export class BagData extends ItemStorageDataBase {
  constructor() {
    super(ItemStorageType.Bag)
  }
}

/** The bag, what is known of every item, and how much of it the player owns. */
export class BagCtrl {
  private static _Instance: BagCtrl | null = null
  static readonly PET_COIN = MoneyID.FightPetCoid
  static readonly PET_FOOD = MoneyID.FightPetFood
  static readonly COIN = MoneyID.Coin
  static readonly GOLD = MoneyID.Gold

  private readonly bag_data = new BagData()

  constructor() {
    // The two values after the class stand in the order of the parameters of `BagView`'s
    // constructor.
    UICreater.RegisterView(BAG_VIEW, BagView, this, this.bag_data)
  }

  static GetInstance(): BagCtrl {
    BagCtrl._Instance ??= new BagCtrl()
    return BagCtrl._Instance
  }

  /**
   * Empties the storage in place. The registered window holds this very object, so putting a new
   * `BagData` here would leave the window on the old one.
   */
  ResetData(): void {
    this.bag_data.ResetData()
  }

  GetData(): BagData {
    return this.bag_data
  }

  GetItemConfig(item_id: number | null | undefined): ItemConfig | undefined {
    return GetItemConfig(item_id)
  }

  GetItemsConfig(item_id: number | null | undefined): ItemConfig | undefined {
    return GetItemConfig(item_id)
  }

  GetItemNameById(item_id: number): string | undefined {
    return GetItemConfig(item_id)?.name
  }

  GetItemQualityById(item_id: number): number | undefined {
    return GetItemConfig(item_id)?.quality
  }

  GetItemIconById(item_id: number): string {
    return this.IconPath('item', item_id)
  }

  GetItemIcon36ById(item_id: number): string {
    return this.IconPath('item_36', item_id)
  }

  /**
   * Checks the config first, so an id without one gives undefined instead of a record. The amount
   * is 0 unless the caller passes one.
   */
  GetCommonItemInfoById(item_id: number, num = 0): ItemCommonInfo | undefined {
    return GetItemConfig(item_id) && ItemCommonInfo.CreateItemInfo(item_id, num)
  }

  IsModelItem(subtype: number | undefined): boolean {
    return MODEL_ITEMS.includes(subtype!)
  }

  IsSpecialItem(item_id: number): boolean {
    return item_id in SPECIAL_ITEMS
  }

  /** How many of any item the player owns. */
  GetBagItemNumById(item_id: number | null | undefined): number {
    // The loose comparison catches both null and undefined, while an id of 0 goes on to the
    // lookup.
    if (item_id == null) return 0
    return this.IsSpecialItem(item_id) ? this.GetSpecialItemNum(item_id) : this.bag_data.GetItemNum(item_id)
  }

  GetSpecialItemNum(item_id: number): number {
    return SPECIAL_ITEMS[item_id]?.() ?? 0
  }

  /** The bag's records, without its empty slots. */
  GetItemList(): ItemCommonInfo[] {
    // Filtering makes a new array: callers may sort it without moving the bag's slots, but an
    // index in it is no longer a slot number.
    return this.bag_data.GetItemList().filter(item => item !== undefined)
  }

  /** Which stack of an item to use: the smallest one, the first of those. */
  GetItemInfoById(item_id: number): ItemCommonInfo | undefined {
    const stacks = this.GetItemList().filter(item => item.item_id === item_id)
    // The sort is stable, so equal stacks keep their bag order: amounts 30, 5, 5 give the first 5.
    // With no stack the result is undefined.
    return stacks.sort((a, b) => a.num - b.num)[0]
  }

  IsFull(): boolean {
    return this.bag_data.IsFull()
  }

  SetMaxCapacity(value: number): void {
    this.bag_data.SetMaxCapacity(value)
  }

  GetMaxCapacity(): number {
    return this.bag_data.GetMaxCapacity()
  }

  GetUseCapacity(): number {
    return this.bag_data.GetUseCapacity()
  }

  GetBagWordsConfig(): Record<string, string> | undefined {
    return words()?.BagWords
  }

  GetSmeltWordsConfig(): Record<string, string> | undefined {
    return words()?.BagSmeltWords
  }

  OpenBagView(): void {
    // An open bag ends the call here, so `TestToolDialog` is closed only when the bag is newly
    // opened.
    if (UICreater.IsViewOpen(BAG_VIEW)) return
    UICreater.OpenView(BAG_VIEW)
    UICreater.DestroyView('TestToolDialog')
  }

  CloseBagView(): void {
    UICreater.DestroyView(BAG_VIEW)
  }

  /** The bag is full: shall the player melt equipment down? */
  OpenSmeltTipsView(): void {
    const config = this.GetSmeltWordsConfig()
    // Without the configured words there is no text to show, so no dialog appears.
    if (!config) return
    UICreater.CreateLocalView(MessageBoxHtml, config[WORD_SMELT]!)
      .BindRightEvent(new Handler(this, () => this.OpenSmeltView()))
      .OpenDialog()
  }

  OpenSmeltView(index = 0): void {
    // A window that is already open stays as it is, and `index` is then ignored.
    if (!UICreater.IsViewOpen(SMELT_VIEW)) UICreater.OpenView(SMELT_VIEW, index)
  }

  private IconPath(folder: string, item_id: number): string {
    const config = GetItemConfig(item_id)
    // The file is named by the config's `icon`, not by the item id: folder `item_36` and icon 12
    // end in `item_36/12.png`. An unknown item gives an empty path.
    return config ? `${Global.UIIconDirPath}${folder}/${config.icon}.png` : ''
  }
}
