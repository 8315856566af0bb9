/*
 * Turns one chosen stone into another shape for a cost that depends on its level. The choice is
 * kept as a key, and UpdateView derives the list, the cost, the button and the first slot from it.
 * Transform sends the request, and OnStoneCame puts the stone that comes back into the second
 * slot. Stones used in a scheme can't be chosen until they are taken off.
 */
import type {
  StarStoneTransformViewScene,
  StarStoneTransformViewStarstonewarehouseListCell as StoneCell,
} from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { BaseEventType } from '../../../declarations/events'
import { StarWord } from '../../../declarations/features/star_stones'
import { PublicClass } from '../../../declarations/PublicClass'
import { Handler, type UiNode } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { UICreater } from '../../../ui/base/UICreater'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowCost, ShowStock } from '../../../ui/widgets/CostLine'
import { ShowReady } from '../../../ui/widgets/ShowReady'
import type { Sifts } from '../../../ui/widgets/SiftBar'
import { CommonInfoDialog2 } from '../../../ui/windows/CommonInfoDialog2'
import type { StarStoneItemInfo } from '../records'
import type { StarStoneCtrl } from '../StarStoneCtrl'
import { SchemeUse, type StarStoneData } from '../StarStoneData'
import { CanPay, MakeSifts, OfferTakeOff, Say, ShowStoneCell, Word } from '../widgets/screen_parts'

const NONE = -1

export interface StarStoneTransformView extends StarStoneTransformViewScene {}

/** Pays to give one stone another shape. */
export class StarStoneTransformView extends H5BaseView {
  private choose_stone_key = NONE
  private sifts!: Sifts

  constructor(
    private readonly ctrl: StarStoneCtrl,
    private readonly data: StarStoneData,
  ) {
    super('StarStoneTransformView')
  }

  override InitUI(): void {
    // Level 0 is asked for just to learn which item pays, since no stone is chosen yet; the amount
    // is ignored.
    const [item_id] = this.data.GetTransformCost(0)
    this.lab_tip.text = Word(StarWord.TipTransform)
    SetButtonTextIcon(this.btn_transform, Caption.Transform)
    this.sifts = MakeSifts(this, () => this.UpdateView(), 'never')
    this.starstonewarehouse_list.render = new Handler(this, this.ShowCell)
    const purse = ShowStock(this.item_possess, item_id)
    purse.ShowAddBtn()
    purse.BindAddBtnClickEvent(() => UICreater.CreateLocalView(CommonInfoDialog2, item_id).OpenView())
  }

  override InitEvent(): void {
    this.Tap(this.btn_transform, this.Transform)
    this.Listen(BaseEventType.REFILLED, this.UpdateView)
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  /** A stone is new or has changed. The first one after a request is its result, and shows until the next redraw. */
  OnStoneCame(key: number): void {
    // Outside a pending request the result stays null, so an unrelated change of a stone only
    // redraws the view. When a result does come, the choice is dropped.
    const result = this.is_waiting ? this.data.GetStarStoneInfoByKey(key) : null
    if (result) this.choose_stone_key = NONE
    this.UpdateView()
    // Has to come after UpdateView, which empties the second slot on each redraw.
    this.ShowSlot(this.item_box2, this.use_item2, result)
  }

  UpdateView(): void {
    const { data } = this
    // With || a configured 0 counts as missing too. The limit is then infinite, no level reaches
    // it and the list stays empty. With a limit of 3, stones of level 3 and up are listed.
    const min_level = data.GetBasicConfig('star_stone_transform_min_level') || Number.POSITIVE_INFINITY
    const stones = data.SiftStones(...this.sifts.values).filter(stone => stone.level >= min_level)
    // Looked up by key and not in the sifted list, so the choice survives a change of the sifts.
    // NONE, or the key of a stone that has left the bag, is expected to find nothing, which hides
    // the cost and makes the button not ready.
    const chosen = data.GetStarStoneInfoByKey(this.choose_stone_key)
    this.starstonewarehouse_list.items = stones
    this.lab_no_stones.visible = stones.length === 0
    this.item_consume.visible = !!chosen
    const cost = chosen && ShowCost(this.item_consume, ...data.GetTransformCost(chosen.level))
    ShowReady(this.btn_transform, !!cost?.is_enough)
    this.ShowSlot(this.item_box1, this.use_item1, chosen)
    this.ShowSlot(this.item_box2, this.use_item2, null)
  }

  private ShowSlot(holder: UiNode, placeholder: UiNode, stone: StarStoneItemInfo | null): void {
    placeholder.visible = !stone
    PublicClass.GridPoolManager.GetInstance().ShowItem(this, holder, stone?.item_info)?.SetDefaultClickEvent()
  }

  private ShowCell(cell: StoneCell<StarStoneItemInfo>): void {
    const stone = cell.item
    const marks = { use: this.data.GetIsUsedInScheme(stone.item_key), is_selected: this.IsChosen(stone) }
    ShowStoneCell(cell.child('stone'), stone, marks)
    this.Tap(cell, () => this.Choose(stone))
  }

  private IsChosen(stone: StarStoneItemInfo): boolean {
    return stone.item_key === this.choose_stone_key
  }

  private Choose(stone: StarStoneItemInfo): void {
    // The offer to take the stone off ends the tap here; the stone isn't chosen along with it.
    if (this.data.GetIsUsedInScheme(stone.item_key) !== SchemeUse.None) {
      OfferTakeOff(this, stone)
      return
    }
    // A second tap on the chosen stone clears the choice. A tap on another stone replaces it, as
    // only one key is held.
    this.choose_stone_key = this.IsChosen(stone) ? NONE : stone.item_key
    this.UpdateView()
  }

  /**
   * Checks the choice and the funds itself, whatever state ShowReady gave the button. The stone is
   * looked up afresh, so the cost is that of its present level.
   */
  private Transform(): void {
    const chosen = this.data.GetStarStoneInfoByKey(this.choose_stone_key)
    if (!chosen) Say(StarWord.ChooseFirst)
    else if (CanPay(StarWord.CannotPayTransform, ...this.data.GetTransformCost(chosen.level), false))
      this.SendOnce(() => this.ctrl.OnStarStoneTransformReq(chosen.item_key))
  }
}
