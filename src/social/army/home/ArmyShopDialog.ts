/*
 * Sells goods for the contribution a member has earned. The goods, limits and purchases belong to
 * the shared shop controller; this dialog asks for the limits, draws a cell for each of the goods
 * and shows the balance. UpdateView redraws both from stored data. Buying goes through a separate
 * dialog, whose confirmation ends in Buy.
 */
import type { ArmyShopDialogScene } from '../../../../generated/scenes'
import { UISoundType } from '../../../core/SoundManager'
import { Lan } from '../../../core/text/Language'
import { SetRichLabelStringEx } from '../../../core/text/TextMarkup'
import { ConfigDialogDepth } from '../../../declarations/depths'
import { ArmyWord, OwnArmyWord } from '../../../declarations/features/army'
import { SysInfoType } from '../../../declarations/messages'
import { MoneyID } from '../../../declarations/money'
import { PublicClass } from '../../../declarations/PublicClass'
import { GetGoodsPrice, GetNeededLevel, GetPriceIcon, type ShopGoods, ShopType } from '../../../declarations/shop'
import { type Cell, Handler } from '../../../engine'
import { H5BaseDialog } from '../../../ui/base/H5BaseDialog'
import { UICreater } from '../../../ui/base/UICreater'
import { GridTipObject } from '../../../ui/GridTipObject'
import { CheckSupply } from '../../../ui/widgets/CostLine'
import { LimitedGoodsCell } from '../../../ui/widgets/GoodsCell'
import { data, GetRoleLevel, Say, Word } from '../screen_parts'

const { ST_ARMY_SHOP } = ShopType
const WORD_CLOSE_HINT = 40013
const BUY_DIALOG = 'ShopBuyBGDialog'

const shop = () => PublicClass.ShopCtrl.GetInstance()
/**
 * Goods without a limit give nothing here, so callers must tell that apart from a limit with 0
 * left.
 */
const GetLimit = (goods: ShopGoods) => shop().GetData().GetShownLimit(ST_ARMY_SHOP, goods)
const IsLocked = (goods: ShopGoods) => GetRoleLevel() < GetNeededLevel(goods)

/**
 * Checks level, then what is left, then the balance, and reports just the first obstacle. A
 * purchase is for one at a time.
 */
function Buy(goods: ShopGoods): void {
  if (IsLocked(goods)) Say(ArmyWord.GoodsLevel, SysInfoType.NORMAL, GetNeededLevel(goods))
  else if (GetLimit(goods)?.left === 0) Say(ArmyWord.SoldOut)
  else if (CheckSupply(MoneyID.ArmyContribute, GetGoodsPrice(goods), Word(ArmyWord.NoContribution))) {
    shop().CSShopBuyReq(goods.item_id, 1, ST_ARMY_SHOP)
  }
}

export interface ArmyShopDialog extends ArmyShopDialogScene {}
/** Goods for what a member has contributed. */
export class ArmyShopDialog extends H5BaseDialog {
  private contribution!: GridTipObject

  constructor() {
    super('ArmyShopDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitUI(): void {
    // Limits arrive later; the first drawing below uses those already stored.
    shop().ReqShopLimitItemInfo(ST_ARMY_SHOP)
    this.lb_tips.text = Lan(WORD_CLOSE_HINT)
    this.contribution = new GridTipObject(this.box_coin, MoneyID.ArmyContribute)
    this.shop_list.cell = LimitedGoodsCell
    this.shop_list.render = new Handler(this, this.UpdateCell)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
  }

  override RemoveFromStage(): void {
    // The buy dialog is a view of its own and would otherwise stay on screen after the shop has
    // closed.
    UICreater.DestroyView(BUY_DIALOG)
  }

  UpdateView(): void {
    this.shop_list.items = [...shop().GetData().GetShopItemList(ST_ARMY_SHOP)]
    this.contribution.ChangeGridTipInfo(MoneyID.ArmyContribute, data().GetContribute())
  }

  private UpdateCell(cell: LimitedGoodsCell & Cell<ShopGoods>): void {
    const goods = cell.item
    const price = GetGoodsPrice(goods)
    const limit = GetLimit(goods)
    // Locked goods are also passed as sold out, with the needed level as the note.
    cell.Show(this, {
      item_id: goods.item_id,
      item_num: goods.item_num,
      price,
      price_icon: GetPriceIcon(goods.price_type),
      is_short: data().GetContribute() < price,
      note: IsLocked(goods) ? Word(ArmyWord.GoodsLevel, GetNeededLevel(goods)) : '',
      is_sold_out: limit?.left === 0 || IsLocked(goods),
      // Buy repeats the checks when the player confirms, because level, limit or balance may have
      // changed since the cell was drawn.
      buy: () => shop().OpenBuyView(goods, () => Buy(goods)),
    })
    // Set on every drawing, before the early return, so that a cell does not keep the limit line
    // of goods it showed earlier.
    cell.rlb_limit.visible = !!limit && !IsLocked(goods)
    if (!limit) return
    const period = Word(limit.is_weekly ? OwnArmyWord.WeekLimit : OwnArmyWord.DayLimit)
    const word = limit.left ? ArmyWord.Limit : ArmyWord.LimitReached
    // Shows what has been bought, not what is left: with 5 at most and 2 left, the line says 3 of
    // 5 and names the day or the week.
    SetRichLabelStringEx(cell.rlb_limit, Word(word, limit.most - limit.left, limit.most, period))
  }
}
