/*
 * Offers to shorten a wait by a fixed time, either for an item or for free. What the two ways do
 * is up to the opener, which hands in the texts, the price and two functions as AdSpeedUpData
 * through SetSubData. That has to happen before the view is drawn, and AfterLoad closes a view
 * that got no data. Both buttons and the link to the benefit card go through CloseWith, so the
 * view closes after one choice.
 */
import type { CommonAdSpeedUpViewScene } from '../../generated/scenes'
import { SoundManager } from '../core/SoundManager'
import { SetLabelString } from '../core/text/LabelStyle'
import { Lan } from '../core/text/Language'
import { Caption } from '../declarations/captions'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { GameUtil } from '../platform/GameUtil'
import { CommonAttrUtil } from '../role/CommonAttrUtil'
import { H5BaseView } from '../ui/base/H5BaseView'
import { SetButtonTextIcon, SetIcon } from '../ui/resources/Icon'
import { ShowCost } from '../ui/widgets/CostLine'

export interface AdSpeedUpData {
  /** {0}: the minutes saved. */
  format_desc: string
  /** What pays. */
  item_id: number
  need_num: number
  /** Seconds. */
  reduce_time: number
  /**
   * Called without a check of the stock, so the opener has to test whether the player can pay.
   */
  direct_func(): void
  free_func(): void
}

const WORD_TIP = 39000
const WORD_CARD_TIP = 39001
const WORD_JUMP = 39002
/** Where the free button stands alone. */
const FREE_PLACE = [131, 223] as const

export interface CommonAdSpeedUpView extends CommonAdSpeedUpViewScene {}

/** One fixed part of a wait less: paid at once, or free after an ad, which the benefit card skips. */
export class CommonAdSpeedUpView extends H5BaseView {
  /**
   * Declared without creating a field, so a value that is already there is not overwritten during
   * construction.
   */
  declare private data: AdSpeedUpData

  constructor() {
    super('CommonAdSpeedUpView')
  }

  SetSubData(data: AdSpeedUpData): void {
    this.data = data
  }

  override AfterLoad(): void {
    if (!this.data) this.CloseView()
  }

  override InitEvent(): void {
    this.dirc_btn.on('tap', this, this.ClickDirectBtn)
    this.free_btn.on('tap', this, this.ClickFreeBtn)
    // The function after CloseWith is passed to it as the action to run.
    this.btn_jump.on('tap', this, this.CloseWith, () => PublicClass.WelfareCtrl.GetInstance().OpenBenefitCardDialog())
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    const { format_desc, item_id, need_num, reduce_time } = this.data
    const has_card = PublicClass.WelfareCtrl.GetInstance().HasBenefitCard()
    SetButtonTextIcon(this.dirc_btn, Caption.SpeedUp)
    SetIcon(this.img_text, `${Global.UIIconDirPath}title_btn/${Caption.FreeForVideo}.png`)
    // Rounded up to whole minutes: 1800 seconds give 30, and 90 give 2.
    const minutes = Math.ceil(reduce_time / 60)
    SetLabelString(this.desc_label, CommonAttrUtil.GetInstance().FormatStringDesc(format_desc, [minutes]))
    ShowCost(this.box_item, item_id, need_num, this.dirc_btn)
    SetLabelString(this.lbl_tips, Lan(has_card ? WORD_CARD_TIP : WORD_TIP))
    SetLabelString(this.btn_jump, Lan(WORD_JUMP))
    // The link to the card shows where the platform allows payment and the player has no card yet.
    this.btn_jump.visible = GameUtil.IsWXSDKShowPay() && !has_card
    this.dirc_btn.visible = this.box_item.visible = !has_card
    this.img_video.visible = !has_card
    // The rest is for card holders: with the paid button hidden, the free one moves to its own
    // place and its text is centered, as the video icon beside it is gone.
    if (!has_card) return
    this.free_btn.moveTo(...FREE_PLACE)
    this.img_text.centerX = 0
  }

  ClickDirectBtn(): void {
    this.CloseWith(() => this.data.direct_func())
  }

  ClickFreeBtn(): void {
    this.CloseWith(() => this.data.free_func())
  }

  /**
   * Runs the action before closing, so whatever it opens is requested while this view is still
   * there. If the action throws, the view stays open.
   */
  private CloseWith(action: () => void): void {
    SoundManager.GetInstance().PlayUISound()
    action()
    this.CloseView()
  }
}
