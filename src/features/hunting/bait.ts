/*
 * Lets the player look through the baits and choose one. The bag window lists ids, padded with
 * empty cells, and a tap on a bait opens the second window with its id. That window takes the id
 * in SetSubData, which must run before InitUI because the texts and the item are drawn from it
 * there. Both windows redraw their counts when the bag changes, and the choice itself goes to the
 * controller.
 */
import type { PetChangeFoodViewScene, PetFoodBagViewListFoodCell, PetFoodBagViewScene } from '../../../generated/scenes'
import { Caption } from '../../declarations/captions'
import { BagEventName } from '../../declarations/events'
import { COMMON_FOOD_ID, HuntWord } from '../../declarations/features/hunting'
import { ItemNologicSubType, ItemType } from '../../declarations/items'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteLines } from '../../ui/layout/FitText'
import { ShowQualityName } from '../../ui/QualityName'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { cells, ctrl, data, Write } from './screen_parts'
import { GetFoodWords, GetWords } from './tables'
import { OpenWindow } from './windows'

/** What the bait that never runs out shows as its count. */
const ENDLESS = 999
/**
 * A shorter list is filled up with empty cells to this number.
 */
const LEAST_CELLS = 16
const NAME_SIZE = 26

const bag = () => PublicClass.BagCtrl.GetInstance()
const IsBait = (item: ItemCommonInfo) =>
  item.type === ItemType.Nologic && item.GetItemConfig()?.subtype === ItemNologicSubType.NPMIT_HUNTING_BAIT

/**
 * The common bait is not looked up in the bag; for another id the count may be 0.
 */
export const GetBaitItem = (food_id: number): ItemCommonInfo =>
  ItemCommonInfo.CreateItemInfo(food_id, food_id === COMMON_FOOD_ID ? ENDLESS : bag().GetBagItemNumById(food_id))

export interface PetFoodBagView extends PetFoodBagViewScene {}

/** The baits that the player has, the common one first. */
export class PetFoodBagView extends H5BaseView {
  constructor() {
    super('PetFoodBagView')
  }

  override InitUI(): void {
    this.list_food.render = new Handler(this, this.ShowBait)
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, this.UpdateView)
    this.UpdateView()
  }

  UpdateView(): void {
    const held = bag().GetItemList().filter(IsBait)
    // The set drops repeats, such as one bait in several stacks or the common one lying in the
    // bag, and keeps the common bait in front.
    const ids = [...new Set([COMMON_FOOD_ID, ...held.map(item => item.item_id)])]
    // 0 stands for an empty cell: 3 baits give 16 cells, 13 of them empty, and 20 baits give 20.
    this.list_food.items = Array.from({ length: Math.max(LEAST_CELLS, ids.length) }, (_, i) => ids[i] ?? 0)
  }

  private ShowBait(cell: PetFoodBagViewListFoodCell<number>): void {
    const food_id = cell.item
    // GetCurFoodID never gives 0, so an empty cell is not ticked, and the common bait is ticked
    // while nothing else is chosen.
    cell.child('img_check').visible = food_id === data().GetCurFoodID()
    cells()
      .ShowItem(this, cell.child('icon'), food_id ? GetBaitItem(food_id) : null)
      ?.bindClickEvent(() => OpenWindow('pet_change_food_view', food_id))
  }
}

export interface PetChangeFoodView extends PetChangeFoodViewScene {}

/** What a bait does, and the button that lays it out. */
export class PetChangeFoodView extends H5BaseView {
  private food_id = COMMON_FOOD_ID

  constructor() {
    super('PetChangeFoodView')
  }

  SetSubData(food_id = COMMON_FOOD_ID): void {
    this.food_id = food_id
  }

  override InitUI(): void {
    const { name = '', desc = '', quality = 0 } = GetBaitItem(this.food_id).GetItemConfig() ?? {}
    // Only the item box depends on the bag, so a change there redraws this part alone.
    const ShowOwned = () => cells().ShowItem(this, this.box_item, GetBaitItem(this.food_id))?.SetDefaultClickEvent()
    ShowOwned()
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, ShowOwned)
    ShowQualityName(this.lbl_name, quality, NAME_SIZE, name)
    WriteLines(this.lbl_desc, desc)
    Write(this.lbl_title, HuntWord.BaitEffect)
    // A bait without words of its own is described as a plain one.
    WriteLines(this.lbl_effect, GetFoodWords(this.food_id) ?? GetWords(HuntWord.PlainBait))
    SetButtonTextIcon(this.btn_change, Caption.Change)
    this.Tap(this.btn_change, () => {
      // The window closes right away and does not wait for the server to confirm.
      ctrl().ChangeBait(this.food_id)
      this.CloseView()
    })
  }
}
