/*
 * Lists the stalls, shows one mount in full and sends the requests to ride, upgrade, sell or
 * advance it. InitUI builds the parts that last, and UpdateView then redraws from MountData
 * whenever the choice or the data change. GetChosen decides for the drawing and for the buttons
 * alike which mount is meant, so a tap acts on the mount in view. The buttons check their
 * conditions first and answer a refusal with a message or another tab.
 */
import type { MountBaseViewMountListCell, MountBaseViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { type MountInfo, MountReqType, MountTab, MountWord, NONE } from '../../declarations/features/mounts'
import { Handler } from '../../engine'
import { StructSize } from '../../net/StructSize'
import { GetItemConfig } from '../../role/ItemConfig'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { GridTipObject } from '../../ui/GridTipObject'
import { IN_RHYTHM, OneRequest } from '../../ui/OneRequest'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { CheckSupply } from '../../ui/widgets/CostLine'
import { Glow } from '../../ui/widgets/Glow'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { ShowReady } from '../../ui/widgets/ShowReady'
import type { MountCtrl } from './MountCtrl'
import type { MountData } from './MountData'
import { GetScore, Hundredths, MountLines } from './mount_attrs'
import {
  AddStock,
  CanPay,
  Confirm,
  MountModel,
  OfferSlot,
  Say,
  ShowAttrLines,
  ShowMountName,
  ShowStall,
} from './screen_parts'

const DOT = [210, 18] as const

export interface MountBaseView extends MountBaseViewScene {}
/** The stable: all owned mounts, the chosen one with what it gives, and all that can be done with it. */
export class MountBaseView extends H5BaseView {
  /** Its server index, which outlasts changes of the list. */
  private chosen_index = NONE
  /**
   * The level at the last redraw. UpdateView lets the attributes glow when the data has gone above
   * it.
   */
  private shown_level = 0
  private readonly glow = new Glow()
  private readonly growth = new OneRequest(IN_RHYTHM)
  private readonly ride = new OneRequest()
  private mount_model!: MountModel
  private food_cost!: GridTipObject
  private food_stock!: GridTipObject

  constructor(
    private readonly ctrl: MountCtrl,
    private readonly data: MountData,
  ) {
    super('MountBaseView')
  }

  override InitUI(): void {
    const { ctrl, data } = this
    SetLabelString(this.lb_mount_list_title, data.GetWords('lb_mount_list_title'))
    SetLabelString(this.lb_score_title, data.GetWords('lb_score_title'))
    SetLabelString(this.lb_free, data.GetWords('btn_free'))
    SetButtonTextIcon(this.btn_upgrade, Caption.Upgrade)
    SetButtonTextIcon(this.btn_ride, Caption.Ride)
    this.mount_model = new MountModel(this.mount_wid, 0.78)

    this.food_cost = new GridTipObject(this.cost_wid, data.GetFoodItemID())
    this.food_stock = AddStock(this.food_wid, data.GetFoodItemID(), () => ctrl.SwitchTabView(MountTab.Explore))
    const [draw_item_id] = data.GetMountDrawItemInfoConfig()
    AddStock(this.draw_item_wid, draw_item_id, () => ctrl.SwitchTabView(MountTab.Draw))
    // Set before the first UpdateView, or opening the tab would glow as if the level had just
    // risen.
    this.shown_level = data.GetMountLevel()
    this.mount_list.render = new Handler(this, this.UpdateMountCell)
    // There is a cell for each stall that can exist, locked ones included. The items are bare
    // indices, and a cell looks up its mount when it is drawn, so a refresh is enough when the
    // herd changes.
    this.mount_list.items = Array.from({ length: StructSize.MAX_MOUNT_NUM }, (_, i) => i)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_ride, this.OnRide)
    this.Tap(this.btn_upgrade, this.OnUpgrade)
    this.Tap(this.btn_buy_pos, () => OfferSlot(CheckSupply))
    this.Tap(this.btn_free, this.OnFree)
    this.Tap(this.btn_advance, this.OnAdvance)
  }

  UpdateView(): void {
    const { data } = this
    this.ShowChosen()
    this.mount_list.refresh()
    SetLabelString(this.lb_pos_info, `${data.GetMountList().length}/${data.GetMountListPostNum()}`)
    const [food_id, cost] = [data.GetFoodItemID(), data.GetUpgradeCost()]
    // Hidden when there is no cost, as at the top level, where it is undefined.
    this.food_cost.visible = !!cost
    this.food_cost.ChangeGridTipInfo(food_id, data.GetFood(), cost)
    this.food_stock.ChangeGridTipInfo(food_id, data.GetFood())
    ShowReady(this.btn_upgrade, data.CanUpgrade())
    ShowDot(this.btn_upgrade, this.ctrl.GetMountBaseRemind(), DOT)
    if (data.GetMountLevel() > this.shown_level) this.glow.OverAll(this.attr_list)
    this.shown_level = data.GetMountLevel()
  }

  /** Until the player chooses another, and when that one has gone, it is the ridden one. */
  private GetChosen(): MountInfo | null {
    // NONE finds no mount, nor does the index of one that is gone, and both fall through to the
    // ridden mount. The result is null when there is none of either.
    return this.data.GetMountInfoByMountIndex(this.chosen_index) ?? this.data.GetCurRideMountInfo()
  }

  private ShowChosen(): void {
    const { data } = this
    const mount = this.GetChosen()
    const config = mount && data.GetMountInfoConfig(mount.mount_id)
    this.mount_model.Show(config)
    // Without a mount this panel is hidden and the button made unready before the return, so the
    // old texts below needn't be cleared.
    this.info_wid.visible = !!config
    ShowReady(this.btn_ride, !!mount && mount.index !== data.GetMountRideIndex())
    if (!mount || !config) return
    ShowMountName(this.lb_mount_name, mount.mount_id, 28)
    SetLabelString(this.lb_mount_level, data.GetWords('lb_level', data.GetMountLevel()))
    SetLabelString(this.lb_score, GetScore(mount, data.GetScoreConfig()))
    ShowAttrLines(this.attr_list, MountLines(mount, config, data.GetMountLevel()))
    // At the top level the list is empty, which wipes the gains left from the level before.
    const gains = data.GetUpgradeCost() ? config.upgrade_attr : []
    for (const [i, row] of this.attr_list.children.entries()) {
      // Gains belong to rows by position: with three values in upgrade_attr, rows 0 to 2 get a
      // text such as "+" and the value, and a fourth row gets an empty one. A gain of 0 is left
      // empty too.
      WriteInRow(row, 'gain', gains[i] ? `+${Hundredths(gains[i])}` : '')
    }
    SetLabelString(
      this.lb_advance,
      data.GetWords(data.MountCanSwallow(mount.mount_id) ? MountWord.Swallow : MountWord.Advance),
    )
  }

  private UpdateMountCell(cell: MountBaseViewMountListCell, index: number): void {
    const mount = this.data.GetMountInfoByIndex(index)
    ShowStall(cell, mount, {
      sp_lock: index >= this.data.GetMountListPostNum(),
      sp_tick: !!mount && mount === this.data.GetCurRideMountInfo(),
      sp_explore: !!mount && this.data.IsExploring(mount.index),
      sp_select: !!mount && mount === this.GetChosen(),
    })
    this.Tap(cell, () => this.OnSelectCell(index))
  }

  private OnSelectCell(index: number): void {
    const mount = this.data.GetMountInfoByIndex(index)
    // A locked stall offers to open a place. An empty one that is open does nothing.
    if (index >= this.data.GetMountListPostNum()) OfferSlot(CheckSupply)
    else if (mount) {
      this.chosen_index = mount.index
      this.UpdateView()
    }
  }

  private OnRide(): void {
    const mount = this.GetChosen()
    if (!mount) this.ctrl.SwitchTabView(MountTab.Draw)
    else if (mount.index === this.data.GetMountRideIndex()) Say(MountWord.Ridden)
    else this.ride.Send(() => this.ctrl.CSMountReq(MountReqType.MRT_RIDE, mount.index))
  }

  private OnUpgrade(): void {
    const { data } = this
    const cost = data.GetUpgradeCost()
    // The order matters: a player without a mount is led to the draw tab before level or food are
    // looked at, and food is checked just when there is a next level.
    if (!data.HasMount()) this.ctrl.SwitchTabView(MountTab.Draw)
    else if (cost === undefined) Say(MountWord.TopLevel)
    else if (CanPay('food_not_enought', data.GetFoodItemID(), cost, CheckSupply))
      this.growth.Send(() => this.ctrl.CSMountReq(MountReqType.MRT_UPGRADE))
  }

  private OnFree(): void {
    const { data } = this
    const mount = this.GetChosen()
    if (!mount) return
    // Colors count from 1 and the rows from 0, while the level is used as it is: color 3 at level
    // 10 reads row 2, entry 10. A missing row or entry gives undefined, which is answered below as
    // too young.
    const food = data.GetSellConfig()[data.GetMountColorByMountID(mount.mount_id) - 1]?.[data.GetMountLevel()]
    // The ridden and the exploring mount are refused first, whatever they would bring.
    if (mount.index === data.GetMountRideIndex()) Say('cant_sell_ride_mount')
    else if (data.IsExploring(mount.index)) Say('cant_sell_explore_mount')
    else if (food === undefined) Say(MountWord.TooYoung)
    else {
      const text = data.GetWords('sell_mount_msg', GetItemConfig(data.GetFoodItemID())?.name ?? '', food)
      // Nothing is sent until the player confirms.
      Confirm('sell_mount_title', text, () => {
        this.ctrl.CSMountReq(MountReqType.MRT_SELL, mount.index)
        // Another mount may get its index.
        this.chosen_index = NONE
        this.UpdateView()
      })
    }
  }

  private OnAdvance(): void {
    const mount = this.GetChosen()
    if (!mount) return
    // Swallowing goes before advancing, the same choice that ShowChosen makes for the label, so
    // that the text and the window agree. An empty config means that the mount has no further
    // form.
    if (this.data.MountCanSwallow(mount.mount_id)) this.ctrl.OpenMountSwallowView(mount.index)
    else if (this.data.GetMountAdvanceConfig(mount.mount_id).length) this.ctrl.OpenMountAdvanceView(mount.index)
    else Say(MountWord.NoAdvance)
  }
}
