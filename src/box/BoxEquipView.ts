import type { BoxEquipViewScene } from '../../generated/scenes'
import { LogUtil } from '../core/logs/LogUtil'
import { SoundManager, UISoundType } from '../core/SoundManager'
import { SetLabelString } from '../core/text/LabelStyle'
import { BoxWord } from '../declarations/box'
import { Caption } from '../declarations/captions'
import { ConfigUIDepth } from '../declarations/depths'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { GridStyle } from '../declarations/presentation'
import { assign, clock, Handler, ignoreTaps, tweenFrom, type UiNode } from '../engine'
import { CommonAttrUtil } from '../role/CommonAttrUtil'
import type { MiniEquipInfo } from '../role/MiniEquipInfo'
import { H5BaseView } from '../ui/base/H5BaseView'
import { UICreater } from '../ui/base/UICreater'
import { DOUBLE_TAP, FIRST_GLANCE, IgnoreSecondTap } from '../ui/DoubleTap'
import { AddBackdrop } from '../ui/layout/Backdrop'
import { ScreenAdaptation } from '../ui/layout/ScreenAdaptation'
import { IN_RHYTHM, OneRequest } from '../ui/OneRequest'
import { ShowQualityName } from '../ui/QualityName'
import { SetButtonTextIcon } from '../ui/resources/Icon'
import { MessageBox } from '../ui/windows/MessageBox'
import { BaseAttributesOf, Compare, IsSame } from './compare'

const NAME_SIZE = 30
const CompareUpUrl = 'rsl_img/arrow1-2.png'
const CompareDownUrl = 'rsl_img/arrow1-1.png'
const CompareEqualUrl = ''

const ATTRIBUTES = ['spd', 'life', 'atk', 'def'] as const
const SPECIALS = ['spe_1', 'spe_2'] as const
const SPECIAL_HEIGHT = 34
/** A piece's card with all special attributes, and the gap below it. */
const CARD_HEIGHT = 222
const CARD_GAP = 14
const DROP_END = 552
/** The captions of the main screen end above it. */
const FRAME_END = 731
/** Places of the frame and its parts above the first card. */
const FRAME_Y = -94
const TITLE_Y = -68
const CLOSE_Y = -103
const MARK_GAP = 8
const RISE = 60
const RISE_MS = 120
/** The player sees the replaced piece before it is sold. */
const SELL_DELAY_FRAMES = 5
/** So many better attributes and no worse one make a sale worth a question. */
const PRECIOUS = 2

/** How many lines a piece's special attributes take: the second may be there without the first. */
const CountSpecials = (equip: MiniEquipInfo | null): number =>
  equip ? [equip.GetSPAttr1(), equip.GetSPAttr2()].findLastIndex(([, value]) => value > 0) + 1 : 0
const box = () => PublicClass.Box.GetInstance()
const equipment = () => PublicClass.MiniEquipmentCtrl.GetInstance().GetData()

/** A wear is on its way. Who closes the screen meanwhile and opens it again still sees the pieces from before. */
const change = new OneRequest(IN_RHYTHM)

export interface BoxEquipView extends BoxEquipViewScene {}

/** The drop beside the piece that it would replace: wear it or sell it. */
export class BoxEquipView extends H5BaseView {
  private new_equip: MiniEquipInfo | null = null
  private self_equip: MiniEquipInfo | null = null
  /** The drop that the player asked to wear, until the pieces have changed over and the replaced one may be sold. */
  private just_equip: MiniEquipInfo | null = null
  /** The drop is just like the worn piece: no message can show the change, and either may be sold. */
  private is_twin = false

  constructor() {
    super('BoxEquipView')
    this.is_undisturbed = true
    this.depth = ConfigUIDepth.UI_BOX
    this.is_tap_guarded = !box().is_by_hand
    // Who lets chests open waits for it, and decides at a glance.
    this.first_look = FIRST_GLANCE
  }

  override InitUI(): void {
    const tap = new Handler(this, this.CloseSelf)
    AddBackdrop(this, { depth: -1, color: Global.DialogBgColor, alpha: Global.DialogBgAlpha, tap })
    this.AdaptationToScreen()
    tweenFrom(this.box_under, { y: this.box_under.y + RISE, alpha: 0 }, RISE_MS)
  }

  override InitEvent(): void {
    this.close_btn.on('tap', this, this.CloseSelf)
    this.sale_btn.on('tap', this, () => change.is_waiting || this.ClickSaleBtn())
    this.equip_btn.on('tap', this, this.ClickEquipBtn)
    this.equip_1_btn.on('tap', this, this.ClickEquipBtn)
    this.box_sell_after_change.on('tap', this, () => box().SwitchSellAfterSwitch())
  }

  override OnDisplay(): void {
    this.new_equip = equipment().GetTreasureEquipInfoClone()
    if (!this.new_equip) {
      LogUtil.Info('[BoxEquipView] new equip is null')
      this.CloseView()
      return
    }
    this.self_equip = equipment().GetListEquipInfoClone(this.new_equip.GetPosType())
    this.UpdateBasicView()
    this.UpdateEquipView()
    this.UpdateNewEquipView()
    this.UpdateEquipCompareView()
    this.FinishChange()
  }

  UpdateView(): void {
    if (this.is_open) this.OnDisplay()
  }

  /** The worn piece may be told after the replaced one: then the change is only complete now. */
  UpdateWornPiece(): void {
    if (this.IsChanged()) this.UpdateView()
  }

  GetEquipCompareRes(worn: number, drop: number): string {
    if (worn === drop) return CompareEqualUrl
    return worn > drop ? CompareDownUrl : CompareUpUrl
  }

  SetCheck(node: UiNode | null, is_on: boolean): void {
    const check = node?.find('img_check')
    if (check) check.visible = is_on
  }

  /** Its buttons lie over those of the main screen. The next drop may be decided on at once. */
  override RemoveFromStage(): void {
    IgnoreSecondTap()
  }

  CloseSelf(): void {
    this.CloseView()
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_COMMON_VIEW)
  }

  private AdaptationToScreen(): void {
    const [, corner] = ScreenAdaptation.GetScreenDesignPoints(this)
    this.box_under.y = corner!.y - this.box_under.height
  }

  private UpdateBasicView(): void {
    const has_worn = this.self_equip !== null
    this.StackCards()
    SetLabelString(this.lbl_topic, box().GetWorld(BoxWord.Comparison))
    this.img_old_equip_under.visible = this.box_sell_after_change.visible = has_worn
    this.sale_btn.visible = this.equip_btn.visible = has_worn
    this.equip_1_btn.visible = !has_worn
    SetButtonTextIcon(this.sale_btn, Caption.Sell)
    SetButtonTextIcon(this.equip_btn, Caption.Wear)
    SetButtonTextIcon(this.equip_1_btn, Caption.Wear)
    this.SetCheck(this.check_selector_0, box().NeedSellAfterSwitch())
    SetLabelString(this.lbl_condition_desc_0, box().GetWorld(BoxWord.SellsReplaced))
    SetLabelString(this.lbl_own_equip, box().GetWorld(BoxWord.Worn))
  }

  /** From the buttons upwards, so that these stay where the player's finger is. */
  private StackCards(): void {
    const specials = Math.max(CountSpecials(this.self_equip), CountSpecials(this.new_equip))
    const height = CARD_HEIGHT - SPECIAL_HEIGHT * (SPECIALS.length - specials)
    const drop_y = DROP_END - height
    const worn_y = drop_y - CARD_GAP - height
    assign(this.img_new_equip_under, { y: drop_y, height })
    assign(this.img_old_equip_under, { y: worn_y, height })
    const top = this.self_equip ? worn_y : drop_y
    assign(this.img_dialog_under, { y: top + FRAME_Y, height: FRAME_END - top - FRAME_Y })
    this.img_title_under.y = this.lbl_topic.y = top + TITLE_Y
    this.close_btn.y = top + CLOSE_Y
  }

  private UpdateEquipView(): void {
    this.ShowCell(this.equip_img, this.self_equip)
    this.ShowPiece('', this.self_equip)
  }

  private UpdateNewEquipView(): void {
    this.ShowCell(this.new_equip_img, this.new_equip)
    this.ShowPiece('new_', this.new_equip)
  }

  private ShowCell(holder: UiNode, equip: MiniEquipInfo | null): void {
    const cell = PublicClass.GridPoolManager.GetInstance().ShowItem(this, holder, equip, GridStyle.GridStyle2)
    if (cell) cell.touch = 'none'
  }

  private ShowPiece(prefix: '' | 'new_', equip: MiniEquipInfo | null): void {
    const info = box().GetEquipInfo(equip)
    ShowQualityName(this.Comp(`${prefix}equip_name_label`), info.quality, NAME_SIZE, info.equip_name)
    for (const [place, name] of ATTRIBUTES.entries()) {
      SetLabelString(this.Comp(`${prefix}${name}_label`), box().GetWorld(place))
      SetLabelString(this.Comp(`${prefix}${name}_val_label`), info[`${name}_val`])
    }
    for (const name of SPECIALS) {
      const value = info[`${name}_val`]
      const texts = [
        ['label', info[name]],
        ['val_label', CommonAttrUtil.GetInstance().GetNumPercentageDesc(value)],
        ['desc_label', info[`${name}_desc`]],
      ] as const
      for (const [part, text] of texts) {
        const label = this.Comp(`${prefix}${name}_${part}`)
        label.visible = value > 0
        SetLabelString(label, text)
      }
    }
  }

  private UpdateEquipCompareView(): void {
    const worn = BaseAttributesOf(this.self_equip)
    const drop = BaseAttributesOf(this.new_equip)
    for (const [place, name] of ATTRIBUTES.entries()) {
      const mark = this.Comp(`${name}_comp_img`)
      const value = this.Comp(`new_${name}_val_label`)
      mark.skin = this.GetEquipCompareRes(worn[place]!, drop[place]!)
      mark.x = value.x + value.textWidth + MARK_GAP
    }
  }

  /** The asked-for piece is worn, and another one lies in its place. */
  private IsChanged(): boolean {
    const { just_equip } = this
    if (!just_equip) return false
    const data = equipment()
    const is_worn = IsSame(just_equip, data.GetListEquipInfoClone(just_equip.GetPosType()))
    return is_worn && (this.is_twin || !IsSame(just_equip, data.GetTreasureEquipInfoClone()))
  }

  private FinishChange(): void {
    if (this.IsChanged()) clock.frames(SELL_DELAY_FRAMES, this, this.SellReplaced)
  }

  /** The same button would now put the replaced piece back on, so a second tap on it mustn't count. */
  private SellReplaced(): void {
    this.just_equip = null
    for (const button of [this.equip_btn, this.equip_1_btn]) ignoreTaps(button, DOUBLE_TAP)
    if (box().NeedSellAfterSwitch()) this.ClickSaleBtn()
  }

  /** While a wear is on its way, the player can't see which piece would go. */
  private ClickSaleBtn(): void {
    if (this.just_equip) return
    SoundManager.GetInstance().PlayUISound()
    const { better, worse } = Compare(this.self_equip, this.new_equip)
    if (!this.self_equip || worse > 0 || better < PRECIOUS) {
      this.Sell()
      return
    }
    UICreater.CreateLocalView(MessageBox, box().GetWorld(BoxWord.AskSellBetter), 'center')
      .BindRightEvent(new Handler(this, this.Sell))
      .OpenView()
  }

  private Sell(): void {
    box().HandleSaleEquipment(0)
    this.CloseView()
  }

  /** A second tap would change the pieces back, and the sale would then take the better one. */
  private ClickEquipBtn(): void {
    if (this.just_equip || change.is_waiting) return
    SoundManager.GetInstance().PlayUISound()
    this.just_equip = this.new_equip
    change.Send(
      () => box().HandlePutOnEquipment(0),
      () => (this.just_equip = null),
    )
    this.is_twin = IsSame(this.new_equip, this.self_equip)
    if (!this.self_equip) this.CloseView()
  }
}
