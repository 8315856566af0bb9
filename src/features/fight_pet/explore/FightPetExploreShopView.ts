import type { FightPetExploreShopViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { BagEventName } from '../../../declarations/events'
import { ExploreWord } from '../../../declarations/features/pet_exploration'
import { GetRefreshCost } from '../../../declarations/features/pet_rules'
import { PetReqType } from '../../../declarations/features/pets'
import { Global } from '../../../declarations/Global'
import { type Cell, Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { GetOwnedNum, ShowCost } from '../../../ui/widgets/CostLine'
import { ShowCountdown } from '../../../ui/widgets/Countdown'
import { GoodsCell } from '../../../ui/widgets/GoodsCell'
import type { ExploreGoods } from '../FightPetData'
import { CanPay, ctrl, data, Say, Word } from '../views/screen_parts'

const TIME_FORMAT = 24

const shop = () => data().GetFightPetConfig().pet_explore_shop
const refreshes = () => data().GetExploreShopInfo().manual_refresh_count
const CanRefresh = () => refreshes() < shop().daily_refresh_count

export interface FightPetExploreShopView extends FightPetExploreShopViewScene {}
/** Goods for pets that change with the day, and for a price at once. */
export class FightPetExploreShopView extends H5BaseView {
  constructor() {
    super('FightPetExploreShopView')
  }

  override InitUI(): void {
    this.goods_list.cell = GoodsCell
    this.goods_list.render = new Handler(this, this.UpdateItem)
    SetButtonTextIcon(this.btn_refresh, Caption.RefreshLarge)
    this.Tap(this.btn_refresh, this.Refresh)
    this.Listen(BagEventName.MONEY_CHANGE, () => this.goods_list.refresh())
    this.UpdateView()
  }

  UpdateView(): void {
    const words = Word(ExploreWord.RestockIn, '{p0}')
    ShowCountdown(this.lab_refresh_time, data().GetExploreShopInfo().next_auto_refresh_time, {
      format: TIME_FORMAT,
      words,
    })
    this.goods_list.items = data().GetExploreShopGoods()
    ShowCost(this.grid_box, ...GetRefreshCost(shop().refresh_consume, refreshes()), this.btn_refresh)
    this.btn_refresh.gray = !CanRefresh()
  }

  private UpdateItem(cell: Cell & GoodsCell): void {
    const goods = cell.item as ExploreGoods
    const { item_id, item_num, discount, had_buy_count, limit_buy_count } = goods
    const [money_id, price] = goods.price
    const is_sold_out = had_buy_count >= limit_buy_count
    cell.Show(this, {
      item_id,
      item_num,
      price,
      price_icon: `${Global.UIIconDirPath}item/${money_id}.png`,
      is_short: !is_sold_out && GetOwnedNum(money_id) < price,
      note: `${Word(ExploreWord.Bought)} ${had_buy_count}/${limit_buy_count}`,
      badge: discount > 0 ? Word(ExploreWord.Discount, discount, 100 - 10 * discount) : '',
      is_sold_out,
      buy: () => this.Buy(goods),
    })
    cell.btn_buy.disabled = is_sold_out
  }

  private Buy({ price, goods_buy_index }: ExploreGoods): void {
    if (price[1] > 0 && CanPay(price, ExploreWord.CannotPayGoods))
      this.SendOnce(() => ctrl().CSPetReq(PetReqType.PRT_EXPLORE_SHOP_BUY, goods_buy_index))
  }

  private Refresh(): void {
    if (!CanRefresh()) Say(ExploreWord.NoRefreshLeft)
    else if (CanPay(GetRefreshCost(shop().refresh_consume, refreshes()), ExploreWord.CannotPayRefresh))
      this.SendOnce(() => ctrl().CSPetReq(PetReqType.PRT_EXPLORE_SHOP_REFRESH))
  }
}
