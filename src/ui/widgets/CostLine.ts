import { EventSystem } from '../../core/EventSystem'
import { Lan } from '../../core/text/Language'
import { type UIFontStyle, UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { ConfigGlobalDepth } from '../../declarations/depths'
import { TipNumShowType } from '../../declarations/dialogs'
import { BagEventName } from '../../declarations/events'
import { MoneyID } from '../../declarations/money'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'
import { CAPTION_INK, inks } from '../../declarations/presentation'
import { assign, type Button, Handler, type UiNode } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { UICreater } from '../base/UICreater'
import { GridTipObject } from '../GridTipObject'
import { Toast } from '../Toast'
import { UITool } from '../UITool'
import { CommonInfoDialog2 } from '../windows/CommonInfoDialog2'
import { ShowReady } from './ShowReady'

const WIDTH = 176
const CHANGES = [BagEventName.MONEY_CHANGE, BagEventName.CHANGE_WITH_PARAMS, BagEventName.BAG_TOTAL_UPDATE] as const

/** How many the player has, be it in the wallet, the bag or a feature's own count. */
export function GetOwnedNum(item_id: number): number {
  const wallet = PublicClass.MoneyCtrl.GetInstance()
  if (item_id === MoneyID.Voucher) return wallet.GetVoucher()
  const type = wallet.GetMoneyBuyTypeByItemID(item_id)
  return type === undefined ? ItemCommonInfo.TryGetItemInfo(item_id, true).num : (wallet.GetMoneyByType(type) ?? 0)
}

/** For a price on a button's face. */
export const PriceStyle = (size: number, is_short: boolean): UIFontStyle =>
  is_short
    ? UIFontStyleTemp.SetColorSize('#e02f1c', size).SetStroke('#fff6e0')
    : UIFontStyleTemp.SetColorSize(inks.onColor, size).SetStroke(CAPTION_INK)

/** General words that tell what is lacking. */
export enum LackWord {
  Any = 0,
  Gold = 1,
  Item = 2,
  NamedItem = 7,
}

/** They take the place of {0} and {1} in a table's template, for `CheckCost` to fill them. */
export const LACK_PLACES = ['{p0}', '{p1}'] as const

/** Whether the player can pay. If not, says what is lacking ({p0}) and how many ({p1}), in the given words if any. */
export function CheckCost(
  item_id: number,
  need_num: number,
  refusal: string | number = item_id === MoneyID.Gold ? LackWord.Gold : OwnWord.Lacking,
): boolean {
  const lacking = Math.ceil(need_num - GetOwnedNum(item_id))
  if (lacking <= 0) return true
  Toast(Lan(refusal, ItemCommonInfo.GetItemNameById(item_id), UITool.FormatNum(lacking)))
  return false
}

/** As `CheckCost`, and shows where to get what is lacking. */
export function CheckSupply(item_id: number, need_num: number, refusal?: string | number): boolean {
  if (CheckCost(item_id, need_num, refusal)) return true
  ShowSources(item_id)
  return false
}

/** Says that an item is lacking, and shows where to get it. */
export function ShowLack(item_id: number, text: string): void {
  Toast(text)
  ShowSources(item_id)
}

function ShowSources(item_id: number): void {
  const sources = UICreater.CreateLocalView(CommonInfoDialog2, item_id)
  // At its own depth it would hide the message.
  sources.depth = ConfigGlobalDepth.GLOBAL_SYS_INFO - 1
  sources.OpenView()
}

const IsMoney = (item_id: number) => PublicClass.MoneyCtrl.GetInstance().GetMoneyBuyTypeByItemID(item_id) !== undefined

/** The costs that a button pays. */
const costs = new WeakMap<Button, Set<CostLine>>()

/** Follows wallet and bag by itself. */
abstract class GoodsLine extends GridTipObject {
  private readonly bindings = CHANGES.map(event_id =>
    EventSystem.GetInstance().Bind(event_id, new Handler(this, () => this.Update()), this),
  )

  /** Call it for goods that a feature counts by itself: no event tells of them. */
  abstract Update(): void

  override destroy(children = true): void {
    for (const binding of this.bindings.splice(0)) EventSystem.GetInstance().UnBind(binding)
    super.destroy(children)
  }
}

/**
 * What something costs, in the middle of its parent, red while it doesn't reach: a price in money, or "owned/needed" of
 * a material.
 */
export class CostLine extends GoodsLine {
  private cost = 0
  private button: Button | null = null
  /** Whether a tap on the button buys so many that are lacking. */
  CanBuy = (_lacking: number): boolean => false

  constructor(parent: UiNode, item_id: number, need_num: number, width = WIDTH) {
    super(parent, item_id, undefined, need_num)
    assign<UiNode>(this, { width, centerX: 0, centerY: 0 })
    this.SetCost(item_id, need_num)
  }

  SetCost(item_id: number, need_num: number, show_type = this.show_type): void {
    this.cost = need_num
    this.show_type = show_type
    this.ChangeGridTipInfo(item_id, GetOwnedNum(item_id), need_num)
    if (this.button)
      ShowReady(
        this.button,
        [...costs.get(this.button)!].every(line => line.is_enough),
      )
  }

  get is_enough(): boolean {
    const lacking = this.cost - GetOwnedNum(this.item_id)
    return lacking <= 0 || this.CanBuy(lacking)
  }

  /** The button is wooden until all that it costs is there. */
  PaidBy(button: Button): void {
    if (this.button) costs.get(this.button)?.delete(this)
    this.button = button
    costs.set(button, (costs.get(button) ?? new Set()).add(this))
  }

  Update(): void {
    this.SetCost(this.item_id, this.cost)
  }

  override destroy(children = true): void {
    if (this.button) costs.get(this.button)?.delete(this)
    super.destroy(children)
  }
}

/**
 * Shows a cost in a holder, in the line that stands there already if there is one, and on the button that pays it. How
 * much money there is stands elsewhere on most screens; the others ask for "owned/needed".
 */
export function ShowCost(
  holder: UiNode,
  item_id: number,
  need_num: number,
  button?: Button,
  show_type = IsMoney(item_id) ? TipNumShowType.TNST_NEED : TipNumShowType.CUR_NEED,
): CostLine {
  const line = holder.children.find(child => child instanceof CostLine) ?? new CostLine(holder, item_id, need_num)
  if (button) line.PaidBy(button)
  line.SetCost(item_id, need_num, show_type)
  return line
}

class StockLine extends GoodsLine {
  Update(item_id = this.item_id): void {
    this.ChangeGridTipInfo(item_id, GetOwnedNum(item_id))
  }
}

/** How many of an item the player has, in the strip that stands in the holder already if there is one. */
export function ShowStock(holder: UiNode, item_id: number): GridTipObject {
  const strip = holder.children.find(child => child instanceof StockLine) ?? new StockLine(holder, item_id)
  strip.Update(item_id)
  return strip
}
