/*
 * Shows how far the soul of one position has grown, what the next injection costs and how long the
 * effect lasts, and sends the requests to inject, stop or buy time. SetSubData names the piece,
 * and its position is the key for every lookup. Level and price are getters that read the shared
 * data afresh, so no copy here can go stale. The request methods don't redraw anything themselves:
 * UpdateView has to be called once the data has changed, while bag and money events redraw the
 * price. InitUI draws all but the price, which waits for OnDisplay.
 */
import type { InjectSoulBaseDialogScene } from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { Caption } from '../../declarations/captions'
import { BagEventName, BaseEventType } from '../../declarations/events'
import { MoneyID } from '../../declarations/money'
import { PublicClass } from '../../declarations/PublicClass'
import { GridStyle, inks } from '../../declarations/presentation'
import { Handler } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import type { MiniEquipInfo } from '../../role/MiniEquipInfo'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { IN_RHYTHM, OneRequest } from '../../ui/OneRequest'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import { CheckCost, GetOwnedNum, ShowCost } from '../../ui/widgets/CostLine'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { OpenFramed } from '../../ui/windows/CommonBGDialog'
import { MessageBox } from '../../ui/windows/MessageBox'
import type { ItemCost } from '../InjectSoulData'
import type { MiniEquipmentCtrl } from '../MiniEquipmentCtrl'
import type { MiniEquipmentdata } from '../MiniEquipmentdata'
import { InjectSoulReqType, ProtocalEquipment } from '../ProtocalEquipment'
import { MaterialTips } from './MaterialTips'
import { GetInjectQuestion, GetLackTip, GetTimePrice, GetTimeTip, GetUselessTip } from './soul_rules'
import { GetDuration, GetSoulValue } from './soul_texts'
import { TimePurchase } from './TimePurchase'

/**
 * The scene needs a box_material_ and a lab_material_ component for each number from 0 to 3, as
 * they are looked up by name.
 */
const SLOTS = 4
const CELL_SCALE = 0.65

export interface InjectSoulBaseDialog extends InjectSoulBaseDialogScene {}

/** Lets the soul in one position grow and work. */
export class InjectSoulBaseDialog extends H5BaseView {
  private equip: MiniEquipInfo | null = null
  /**
   * Stays null until OnDisplay, and UpdateView takes that as the sign that the price is not to be
   * drawn yet.
   */
  private materials: MaterialTips | null = null
  private time_purchase: TimePurchase | null = null
  /**
   * Guards injections alone: buying time goes through SendOnce, and stopping is sent directly
   * after its question.
   */
  private readonly injection = new OneRequest(IN_RHYTHM)

  constructor(
    _ctrl: MiniEquipmentCtrl,
    private readonly _data: MiniEquipmentdata,
  ) {
    super('InjectSoulBaseDialog')
  }

  SetSubData(equip: MiniEquipInfo): void {
    // The position is derived from this piece on every read; without a piece it would be 0.
    this.equip = equip
  }

  override AfterLoad(): void {
    if (!this.equip) this.CloseView()
  }

  override InitUI(): void {
    SetLabelString(this.lab_material_title, this._data.GetInjectSoulWords(1))
    SetButtonTextIcon(this.btn_inject_soul, Caption.Infuse)
    SetButtonTextIcon(this.btn_cancle, Caption.StopInfusion)
    SetLabelString(this.lab_desc, this._data.GetInjectSoulAttrDesc(this.pos_type))
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_inject_soul, this.OnInjectSoul)
    this.Tap(this.btn_cancle, this.OnCancle)
    this.Tap(this.btn_add_time, this.OnAddInjectSoulTime)
    this.Tap(this.btn_trans, () => OpenFramed('InjectSoulTrans'))
    // Only the fourth argument, the item's id, matters here.
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, (_slot, _index, _item, item_id) => this.OnBagChange(item_id))
    this.Listen(BagEventName.MONEY_CHANGE, this.ShowPrice)
    this.Listen(BaseEventType.REFILLED, this.UpdateView)
  }

  override OnDisplay(): void {
    const cells = PublicClass.GridPoolManager.GetInstance()
    const cell = cells.ShowItem(this, this.box_equip, this.equip, GridStyle.GridStyle2)
    if (cell) cell.touch = 'none'
    PublicClass.MainNavigate.GetInstance().TryUpdateMainRoleModel()
    this.materials = new MaterialTips(this.box_material_list, this._data.GetInjectSoulTransMaterialShowId() ?? [])
    // The first drawing of the price, since UpdateView skipped it during InitUI while materials
    // was still null.
    this.ShowPrice()
  }

  /** The soul has changed. */
  UpdateView(): void {
    const { pos_type, _data: data, level } = this
    const max_level = data.GetInjectSoulMaxLevel(pos_type)
    const count = data.GetInjectSoulCount(pos_type) ?? 0
    const max_count = data.GetInjectSoulMaxCount(pos_type, level) ?? 0
    this.btn_cancle.visible = !!data.IsInjectSoulActive(pos_type)
    // A missing maximum gives an empty bar instead of a division by zero, and a surplus is capped:
    // 3 of 12 gives 0.25, 15 of 12 gives 1.
    this.progress_count.value = max_count ? Math.min(1, count / max_count) : 0
    SetLabelString(this.lab_progress, Lan(data.GetInjectSoulWords(2), count, max_count))
    SetLabelString(this.lab_level, Lan(data.GetInjectSoulWords(3), level, max_level))
    this.btn_add_time.visible = data.IsAddInjectSoulDurationOpen(level)
    SetLabelString(this.lab_attr_name, data.GetInjectSoulAttrName(pos_type))
    SetLabelString(this.lab_attr_pre, GetSoulValue(data, pos_type, level))
    this.sp_arrow.visible = level < max_level
    // At level 4 of 10 this shows the value of level 5. At the maximum there is no next level to
    // look up, so the label is emptied and the arrow hidden.
    SetLabelString(this.lab_attr_next, level < max_level ? GetSoulValue(data, pos_type, level + 1) : '')
    const places = Lan(data.GetInjectSoulWords(4), data.GetInjectSoulPosCount(), data.GetMaxInjectSoulPosCount())
    SetLabelString(this.lab_pos_count, places)
    this.UpdateTime()
    if (this.materials) this.ShowPrice()
  }

  SecUpdate(): void {
    // The display moves only while the soul is active; the change to inactive is drawn by
    // UpdateView.
    if (this._data.IsInjectSoulActive(this.pos_type)) this.UpdateTime()
  }

  private get pos_type(): number {
    return this.equip?.GetPosType() ?? 0
  }

  private get level(): number {
    return this._data.GetInjectSoulLevel(this.pos_type) ?? 0
  }

  /**
   * An empty list stands for a missing price, so callers can search and filter it without a check.
   */
  private get price(): ItemCost[] {
    return this._data.GetInjectSoulInjectSoulNeedItem(this.pos_type, this.level) ?? []
  }

  /** What the price lacks first. */
  private get lack_tip(): number | undefined {
    return GetLackTip(this._data, this.pos_type, GetOwnedNum)
  }

  /**
   * The title asks whether there is an end time at all, the text whether it still lies ahead. An
   * end time of 0 gives words 6 and 7, one that has passed gives 5 and 7, and one to come gives 5
   * and the duration.
   */
  private UpdateTime(): void {
    const { _data: data, pos_type } = this
    const end_time = data.GetInjectSoulEndTime(pos_type) ?? 0
    const remaining = end_time - TimeUtil.ServerTime()
    SetLabelString(this.lab_injectsoul_time_title, data.GetInjectSoulWords(end_time > 0 ? 5 : 6))
    SetLabelString(this.lab_injectsoul_time, remaining > 0 ? GetDuration(remaining) : data.GetInjectSoulWords(7))
  }

  private ShowPrice(): void {
    this.ShowItemCosts()
    // If the price names coins more than once, the last entry counts; with none the amount is 0.
    const coins = this.price.findLast(([item_id]) => item_id === MoneyID.Coin)?.[1] ?? 0
    ShowCost(this.box_need_item, MoneyID.Coin, coins)
    // Compared with undefined because the tip is an index, and index 0 would be a tip too.
    ShowReady(this.btn_inject_soul, this.lack_tip === undefined)
  }

  /** Currencies aside: coins have a place of their own. */
  private ShowItemCosts(): void {
    const wallet = PublicClass.MoneyCtrl.GetInstance()
    // Entries with id 0 are dropped, and so are those the wallet knows as money. The rest move up,
    // so slot numbers follow this list and not the price's own order.
    const costs = this.price.filter(([item_id]) => item_id && wallet.GetMoneyBuyTypeByItemID(item_id) === undefined)
    for (let slot = 0; slot < SLOTS; slot++) {
      const [box, label] = [this.Comp(`box_material_${slot}`), this.Comp(`lab_material_${slot}`)]
      const cost = costs[slot]
      // Every slot is set on each pass, because the next level's price may have fewer items than
      // the one drawn before.
      box.visible = label.visible = !!cost
      if (!cost) continue
      const [item_id, needed] = cost
      const held = GetOwnedNum(item_id)
      const item = ItemCommonInfo.CreateItemInfo(item_id, 1)
      const cell = PublicClass.GridPoolManager.GetInstance().ShowItem(this, box, item, GridStyle.Base)
      cell?.SetScale(CELL_SCALE, CELL_SCALE)
      cell?.SetDefaultClickEvent()
      // Holding 3 of 5 needed turns the text to the bad ink; holding exactly 5 does not.
      const style = UIFontStyleTemp.SetColorSize(held < needed ? inks.bad : inks.second, 22)
      SetLabelString(label, Lan(this._data.GetInjectSoulWords(2), held, needed), style)
    }
  }

  /**
   * The material list hears of every change, but the price is redrawn only when the item is part
   * of it.
   */
  private OnBagChange(item_id: number): void {
    this.materials?.Update(item_id)
    if (this.price.some(([needed_id]) => needed_id === item_id)) this.ShowPrice()
  }

  /**
   * Three steps in order: a reason why injecting is useless ends it with a tip, a question needs a
   * confirmation first, and otherwise the injection goes ahead at once. Both results are word
   * indexes, with undefined for none.
   */
  private OnInjectSoul(): void {
    const useless = GetUselessTip(this._data, this.pos_type)
    if (useless !== undefined) {
      this.Tip(useless)
      return
    }
    const question = GetInjectQuestion(this._data, this.pos_type)
    if (question === undefined) this.Inject()
    else this.Ask(question, this.Inject)
  }

  private Inject(): void {
    const refusal = this._data.GetInjectSoulTipWord(this.lack_tip)
    // Stops at the first item that CheckCost turns down, so later ones aren't checked. Entries
    // with id 0 pass, and an empty price passes as a whole.
    if (this.price.every(([item_id, num]) => !item_id || CheckCost(item_id, num, refusal)))
      this.injection.Send(() => this.Request(InjectSoulReqType.Inject))
  }

  /**
   * Stopping needs a running soul and the confirmation of question 1; without a running soul only
   * tip 3 appears.
   */
  private OnCancle(): void {
    if (this._data.IsInjectSoulActive(this.pos_type)) this.Ask(1, () => this.Request(InjectSoulReqType.Cancel))
    else this.Tip(3)
  }

  /**
   * Does nothing when there is no price for time. After that a refusal comes first, then an open
   * purchase is refreshed in place, and a new one is made only if none is open.
   */
  private OnAddInjectSoulTime(): void {
    const { _data: data, pos_type } = this
    if (!GetTimePrice(data, pos_type)) return
    const refused = GetTimeTip(data, pos_type)
    if (refused !== undefined) this.Tip(refused)
    else if (this.time_purchase?.is_open) this.time_purchase.Refresh()
    else {
      // The purchase receives this as a callback, so the request itself stays with the dialog and
      // its position.
      const buy = () => this.SendOnce(() => this.Request(InjectSoulReqType.BuyTime))
      this.time_purchase = new TimePurchase(data, pos_type, buy)
    }
  }

  private Request(type: InjectSoulReqType): void {
    ProtocalEquipment.GetInstance().CSInjectSoulReq(this.pos_type, type)
  }

  private Tip(index: number): void {
    Toast(this._data.GetInjectSoulTipWord(index) ?? '')
  }

  /**
   * Only the right button gets a handler, so confirmed runs on no other answer. The Handler
   * carries this dialog as its context, which is why Inject can be passed unbound.
   */
  private Ask(index: number, confirmed: () => void): void {
    UICreater.CreateLocalView(MessageBox, this._data.GetInjectSoulConfirmWord(index) ?? '', 'center')
      .BindRightEvent(new Handler(this, confirmed))
      .OpenView()
  }
}
