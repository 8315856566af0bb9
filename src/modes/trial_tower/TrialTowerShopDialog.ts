/*
 * Lists the goods sold for trial coins, with what the player has bought of each this week.
 * `InitUI` asks for the current limits, takes the goods from ShopCtrl once and draws them;
 * `UpdateView` redraws the same goods with the coins now owned. `UpdateGoods` works out each
 * cell's count and passes it on to the purchase dialog when the player taps to buy.
 */
import type { TrialTowerShopDialogScene } from '../../../generated/scenes'
import { UISoundType } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { ConfigDialogDepth } from '../../declarations/depths'
import { TowerWord } from '../../declarations/features/tower'
import { PublicClass } from '../../declarations/PublicClass'
import { GetPriceIcon, type ShopGoods, ShopPriceType, ShopType } from '../../declarations/shop'
import { type Cell, Handler } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { GridTipObject } from '../../ui/GridTipObject'
import { GoodsCell } from '../../ui/widgets/GoodsCell'
import { ctrl, Say } from './screen_parts'
import type { TrialTowerData } from './TrialTowerData'
import { GetTowerWord, TowerTable } from './tables'

const WORD_CLOSE_HINT = 40013
/**
 * One currency for all goods here: it picks the price icon and goes along with each purchase.
 */
const price_type = ShopPriceType.SPT_TRAIN_COIN

const shop = () => PublicClass.ShopCtrl.GetInstance()

export interface TrialTowerShopDialog extends TrialTowerShopDialogScene {}
/** Goods for trial coins, so many of each a week. */
export class TrialTowerShopDialog extends H5BaseDialog {
  private goods_list: ShopGoods[] = []
  private trial_coin_obj!: GridTipObject

  constructor(private readonly m_data: TrialTowerData) {
    super('TrialTowerShopDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitUI(): void {
    // The list is drawn without waiting for this answer; an item with no figure yet counts as not
    // bought.
    shop().ReqShopLimitItemInfo(ShopType.ST_TRAIN_SHOP)
    SetLabelString(this.lb_tips, Lan(WORD_CLOSE_HINT))
    this.goods_list = shop().GetData().GetShopItemList(ShopType.ST_TRAIN_SHOP)
    // Must exist before `UpdateView`, which writes the coin count into it.
    this.trial_coin_obj = new GridTipObject(this.box_coin, TowerTable().trial_coin_id)
    this.shop_list.cell = GoodsCell
    this.shop_list.render = new Handler(this, this.UpdateGoods)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
  }

  UpdateView(): void {
    this.shop_list.items = [...this.goods_list]
    this.trial_coin_obj.ChangeGridTipInfo(TowerTable().trial_coin_id, this.m_data.trial_coin)
  }

  private UpdateGoods(cell: GoodsCell & Cell<ShopGoods>): void {
    const { item_id, item_num, price, week_num: limit } = cell.item
    // The shop data holds what is left, so the count is turned round: a limit of 5 with 2 left
    // gives 3 bought and the note 3/5. Without a record the whole limit counts as left, which
    // gives 0.
    const bought =
      limit - (shop().GetData().GetShopItemLimitNum(ShopType.ST_TRAIN_SHOP, item_id)?.week_limit_left ?? limit)
    // Without the test for a limit, unlimited goods would count as sold out, since 0 >= 0.
    const is_sold_out = limit > 0 && bought >= limit
    cell.Show(this, {
      item_id,
      item_num,
      price,
      price_icon: GetPriceIcon(price_type),
      is_short: this.m_data.trial_coin < price,
      note: limit > 0 ? `${GetTowerWord(TowerWord.WeekLimit)}${bought}/${limit}` : '',
      is_sold_out,
      // Uses the count from when the cell was drawn. A lack of coins is not tested here; the
      // purchase dialog does that.
      buy: () => {
        if (is_sold_out) Say(TowerWord.SoldOut)
        else ctrl().OpenTrialTowerShopBuyView({ item: [item_id, item_num], price, price_type, bought, limit })
      },
    })
  }
}
