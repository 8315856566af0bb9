import type { ManorFarmViewScene } from '../../../../generated/scenes'
import { UISoundType } from '../../../core/SoundManager'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { ConfigUIDepth } from '../../../declarations/depths'
import { BagEventName } from '../../../declarations/events'
import { FramDefine } from '../../../declarations/features/farm'
import { ManorWord } from '../../../declarations/features/manor'
import { Global } from '../../../declarations/Global'
import { assign, type NodeEvent, type Point, stage, stopTweens, tween } from '../../../engine'
import type { RoleId } from '../../../net/RoleId'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { UICreater } from '../../../ui/base/UICreater'
import { WriteWithin } from '../../../ui/layout/FitText'
import { ScreenAdaptation } from '../../../ui/layout/ScreenAdaptation'
import { SetIcon } from '../../../ui/resources/Icon'
import { ShowDot } from '../../../ui/ShowDot'
import { UITool } from '../../../ui/UITool'
import { GetOwnedNum } from '../../../ui/widgets/CostLine'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { CommonInfoDialog2 } from '../../../ui/windows/CommonInfoDialog2'
import { QuestionDialog } from '../../../ui/windows/QuestionDialog'
import { GetFormatWord } from '../manor_table'
import { SetHeadAvatar } from '../screen_parts'
import { FacadeList } from './FacadeList'
import { HELD_RIM } from './FarmCamera'
import { FarmHand } from './FarmHand'
import { FarmMap } from './FarmMap'
import { GetFarmObjDefaultIndex } from './FramFunc'
import type { FramObj } from './FramObj'
import { GetFarmTable, GetLandDescriptor, GetPartsDescriptor } from './farm_table'
import { LongPress } from './LongPress'
import { CreateUnlockTip, ctrl, data, HasPrice } from './screen_parts'

const LANDS = Array.from({ length: FramDefine.LAND_COUNT }, (_, land) => land)
const LIFE = 'ui_farm_life'
const TOP_GAP = 25
/** A visitor finds the score below the owner's head. */
const HEAD_HEIGHT = 96
const ARROW_GAP = 10
/** Where the list of looks begins, counted from the screen's lower edge. The map shows behind its round corners. */
const LIST = { open: -316, closed: 104, corner: 30, ms: 200 }

type ListState = 'closed' | 'open' | 'folded'

export interface ManorFarmView extends ManorFarmViewScene {}
/** A farm: the player's own to build and arrange, or another's to look at. */
export class ManorFarmView extends H5BaseView {
  map!: FarmMap
  hand!: FarmHand
  private facades!: FacadeList
  private readonly long_press = assign(new LongPress(), { depth: FramDefine.SELECT_ZORDER })
  private other_user_id: RoleId | null = null
  /** The part whose facades are listed. */
  private select_part_index: number | null = null

  constructor() {
    super('ManorFarmView')
    this.depth = ConfigUIDepth.UI_MID_BG
    this.is_use_open_loading = true
  }

  private get is_other_farm(): boolean {
    return !!this.other_user_id
  }

  SetOtherUserFarm(other_user_id: RoleId): void {
    this.other_user_id = other_user_id
  }

  override InitUI(): void {
    this.list_top = LIST.closed
    const land_boxes = LANDS.map(land => this.Comp(`land${land}`).child('land_box'))
    this.map = new FarmMap(this.base_panel, this.img_map, land_boxes, this.is_other_farm)
    this.hand = new FarmHand(this.map)
    this.facades = new FacadeList(this.element_list, facade => this.hand.PreViewSkin(facade))
    const life = new EffectHolder()
    this.box_life.add(life)
    life.Play(LIFE, effect => effect.play(LIFE, true))
    this.img_map.add(this.long_press)
    this.SetListState('closed')
    this.head_box.visible = this.is_other_farm
    if (this.other_user_id) this.InitOtherUserHead(this.other_user_id)
    else this.InitItemUnlock()
    this.InitMoney()
    this.UpdateView()
  }

  override InitEvent(): void {
    stage.on('resize', this, this.AdaptationToScreen)
    this.Tap(this.btn_back, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.Tap(this.btn_upgrade, () => ctrl().OpenManorTrainView())
    this.Tap(this.btn_question, () => UICreater.CreateLocalView(QuestionDialog, 'QT_QUESTION_MANOR_FARM').OpenView())
    this.Tap(this.btn_hide_bottom_wid, () => this.SetListState('folded'))
    this.Tap(this.btn_reshow_bottom_wid, () => {
      this.SetListState('open')
      this.map.camera.Reveal(this.hand, HELD_RIM)
    })
    this.hand.on('done', this, this.HideElementList)
    this.Listen(BagEventName.MONEY_CHANGE, this.UpdateStatusBar)
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, this.UpdateStatusBar)
  }

  override RemoveFromStage(): void {
    data().ClearOtherUserFarmInfo()
  }

  UpdateView(): void {
    for (const part of this.map.parts.values()) this.PlacePart(part)
    this.UpdateLands()
    this.UpdateStatusBar()
    this.element_list.refresh()
  }

  UpdateLands(): void {
    for (const land of LANDS) {
      const is_unlocked = data().IsLandUnlocked(land, this.is_other_farm)
      this.Comp(`land${land}`).visible = is_unlocked
      for (const lock of [this.GetComp(`unlock_land${land}`), this.GetComp(`unlock_tip${land}`)])
        if (lock) lock.visible = !is_unlocked
    }
    for (const part of this.map.AddParts()) {
      if (this.is_other_farm) continue
      part.real_img.on('press', this, this.OnStartPress, part).on('leave', this, () => this.long_press.RealeaseHold())
    }
  }

  UpdateStatusBar(): void {
    const score = data().GetManorFarmInfo(this.is_other_farm)?.fashion_value ?? 0
    WriteWithin(this.lb_total_score, UITool.FormatNum(score))
    if (this.is_other_farm) return
    for (const [slot, item_id] of GetFarmTable().moneys_id.entries())
      WriteWithin(this.Comp(`lb_money${slot}`), UITool.FormatNum(GetOwnedNum(item_id)))
    ShowDot(this.btn_upgrade, ctrl().GetManorBuildingUpgradeRemind())
  }

  OnPartInfoChange(parts_index: number): void {
    const part = this.map.parts.get(parts_index)
    if (!part || this.is_other_farm) return
    this.PlacePart(part)
    this.map.RaiseDust(part)
  }

  UpdatePartStatus(parts_index: number): void {
    this.map.parts.get(parts_index)?.UpdateStatus()
    this.hand.UpdateMenu()
    this.element_list.refresh()
  }

  /** Brings a part of the own farm into sight, and selects it if it is built; on a locked land, the land's price. */
  ShowElementList(part_index: number): void {
    if (this.is_other_farm) return
    const part = this.map.parts.get(part_index)
    if (!part) {
      const price = this.GetComp(`unlock_tip${GetFarmObjDefaultIndex(part_index)[0]}`)
      if (price) this.map.camera.Reveal(price.toNode(price.width / 2, price.height / 2, this.img_map))
      return
    }
    if (part.IsPartUnlocked()) this.Select(part)
    this.map.camera.Reveal(part)
  }

  private Select(part: FramObj): void {
    const { part_index } = part
    this.SetListState('open')
    if (part === this.hand.handle_obj) return
    this.select_part_index = part_index
    this.hand.SetHandleObj(part)
    this.facades.Show(part_index, part.GetFacade())
    const { lb_part_name: name, small_part_icon: icon } = this
    WriteWithin(name, GetPartsDescriptor(part_index, 0)?.part_name ?? '')
    SetIcon(icon, GetLandDescriptor(GetFarmObjDefaultIndex(part_index)[0])?.icon)
    icon.x = name.x + (name.width - name.textWidth) / 2 - icon.width
  }

  /** What was new in the list has been seen by now. */
  private HideElementList(): void {
    const part_index = this.select_part_index
    this.select_part_index = null
    this.hand.SetHandleObj(null)
    this.SetListState('closed')
    if (part_index === null) return
    for (const facade of data().GetNewFacades(part_index)) ctrl().OnFarmPartsFacadeCheckReq(part_index, facade)
  }

  /** A selected part must be confirmed or put back before the farm is left. */
  private SetListState(state: ListState): void {
    this.btn_back.visible = state === 'closed'
    this.btn_upgrade.visible = this.img_hold_hint.visible = state === 'closed' && !this.is_other_farm
    this.btn_hide_bottom_wid.visible = state === 'open'
    this.btn_reshow_bottom_wid.visible = state === 'folded'
    stopTweens(this)
    if (state === 'open') this.list_top = LIST.open
    else tween(this, { list_top: LIST.closed }, LIST.ms)
  }

  /** The map ends where the list begins, so that no part has to lie under it, and goes down with it. */
  private get list_top(): number {
    return this.element_list_bg.y
  }
  private set list_top(y: number) {
    assign(this.element_list_bg, { y, visible: y < LIST.closed })
    this.AdaptationToScreen()
  }

  private PlacePart(part: FramObj): void {
    this.map.Place(part)
    if (part === this.hand.handle_obj) this.hand.ResetPos()
  }

  /** The selected part is dragged at once, any other must be held first. */
  private OnStartPress(part: FramObj, press: NodeEvent): void {
    const drag = () => {
      // In the hand it has its true size again.
      part.real_img.emit('leave', press)
      this.hand.DoStartDrag()
    }
    if (part === this.hand.handle_obj) drag()
    else if (part.IsPartUnlocked()) {
      const top = part.toNode(part.width / 2, -ARROW_GAP, this.img_map)
      this.long_press.moveTo(top.x, top.y).Start(press, () => {
        this.Select(part)
        drag()
      })
    }
  }

  private AdaptationToScreen(): void {
    const [from, to] = ScreenAdaptation.GetScreenSpecialPoints(this) as [Point, Point]
    const [top, bottom] = ScreenAdaptation.GetScreenDesignPoints(this) as [Point, Point]
    const { base_panel } = this
    const beyond = stage.beyond / Global.UI_SCALE
    const x = from.x + beyond
    const moved = x - base_panel.x
    const width = to.x - beyond - x
    assign(this.element_list_bg, { x, width })
    const end = Math.min(to.y, bottom.y + this.list_top + LIST.corner)
    assign(base_panel, { x, y: from.y, width, height: end - from.y })
    // The map stays where it is.
    base_panel.scrollX.shift(moved)
    this.ui_top_wid.y = top.y + TOP_GAP
    this.ui_bottom_wid.y = bottom.y
  }

  private InitItemUnlock(): void {
    for (const land of LANDS) {
      const price = GetFarmTable().land_info[land]?.[1]
      const holder = this.GetComp(`unlock_tip${land}`)
      if (!holder || !HasPrice(price)) continue
      this.Tap(holder.add(CreateUnlockTip(price)), () => ctrl().OpenManorFarmUnlockLandDialog(land))
    }
  }

  private InitMoney(): void {
    for (const [slot, item_id] of GetFarmTable().moneys_id.entries()) {
      SetIcon(this.Comp(`img_money${slot}`), `${Global.UIIconDirPath}item_36/${item_id}.png`)
      for (const name of [`img_money${slot}_bg`, `img_money${slot}`, `lb_money${slot}`] as const) {
        this.Comp(name).visible = !this.is_other_farm
        this.Tap(this.Comp(name), () => UICreater.CreateLocalView(CommonInfoDialog2, item_id).OpenView())
      }
    }
  }

  private InitOtherUserHead(user_id: RoleId): void {
    const owner = data().GetUserInfo(user_id)
    const level = data().GetUserResourceData(user_id)?.manor_level ?? 0
    SetHeadAvatar(this.img_user_img, owner)
    WriteWithin(this.lb_user_name, owner.user_name)
    SetLabelString(this.lb_home_level, GetFormatWord(ManorWord.Level, level + 1))
    this.box_score.y += HEAD_HEIGHT
  }
}
