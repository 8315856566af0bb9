import type { PetMainViewScene } from '../../../../generated/scenes'
import { SoundManager, UISoundType } from '../../../core/SoundManager'
import { TimeUtil } from '../../../core/TimeUtil'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { ConfigUIDepth } from '../../../declarations/depths'
import { HuntingIntAttrs as Attr, HuntWord } from '../../../declarations/features/hunting'
import { PublicClass } from '../../../declarations/PublicClass'
import { assign, clock, randomInt, stopTweens, tween, type UiNode } from '../../../engine'
import { StructSize } from '../../../net/StructSize'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { SetIcon } from '../../../ui/resources/Icon'
import { ShowDot } from '../../../ui/ShowDot'
import { Toast } from '../../../ui/Toast'
import { UITool } from '../../../ui/UITool'
import { ShowCountdown, StopCountdown } from '../../../ui/widgets/Countdown'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { GetBaitItem } from '../bait'
import type { AttrListData } from '../room/PetAttrListView'
import { cells, ctrl, data, FitPlace, GetSideLand, OpenHelp, OpenItemInfo, Write } from '../screen_parts'
import { GetBasicConfig, GetWords } from '../tables'
import { type HuntingScene, OpenWindow } from '../windows'
import { CatchSequence } from './CatchSequence'
import { ShowDropEffect } from './HuntingDrop'
import { HuntingGround } from './HuntingGround'
import { DescribeHuntingAttr, Drawer, ShowAttrLines, ShowRoom, ShowTaskLines } from './panels'

const TOOLS = [...Array(StructSize.MAX_HUNTING_BUILDING_NUM).keys()]
const COUNTERS = ['energy_item_id', 'coin_item_id', 'rate_item_id'] as const
const UNLISTED = [Attr.ATTR_LUCK, Attr.ATTR_GET_ITEM_SUB, Attr.ATTR_GET_ITEM_ADD]
/** How far the panels slide. */
const [TASKS_AWAY, LOWER_AWAY] = [-208, 378]
/** A turn of each ring of the automatic button, in ms. */
const [OUTER_TURN, INNER_TURN] = [4500, 3000]
const NOTE_MARGIN = 41

const AreBeastsLocked = () => TimeUtil.GetKaifuShowDay() <= GetBasicConfig('rare_beast_open_kaifu_day')

/** Goes on from where the ring stands. */
function Spin(ring: UiNode, full: 360 | -360, duration: number): void {
  const again = () => Spin(assign(ring, { rotation: 0 }), full, duration)
  tween(ring, { rotation: full }, (1 - ring.rotation / full) * duration, { done: again })
}

export interface PetMainView extends PetMainViewScene {}

/** The home of hunting: the ground, and around it the way to all that belongs to the hunt. */
export class PetMainView extends H5BaseView implements HuntingScene {
  private readonly ground = new HuntingGround()
  private readonly sequence = new CatchSequence(this.ground)
  private readonly auto_hunting_effect = new EffectHolder()
  private around: ReturnType<typeof FitPlace> = { sides: [], ends: [] }

  constructor() {
    super('PetMainView')
    this.depth = ConfigUIDepth.UI_PET_BG
    // It goes with the view, also with one that never opens.
    this.add(this.ground)
  }

  override InitUI(): void {
    const { loop, lodge } = ctrl()
    this.btn_gift.visible = lodge.HasGiftPacks()
    this.btn_party.visible = lodge.GetLimitTaskIsOpen()
    this.img_first_hunt.visible = data().illustrate_map.size === 0
    this.around = FitPlace(this, this.hunt_scene)
    this.box_area_eff.add(this.ground)
    const banner = this.lbl_auto_hunting_bg
    banner.add(this.auto_hunting_effect.moveTo(banner.width / 2, banner.height / 2))
    this.auto_hunting_effect.Play('wtslz', effect => effect.play('stat', true))
    Write(this.lbl_task_title, HuntWord.TaskTitle)
    Write(this.lbl_task_desc, HuntWord.TaskCaption)
    Write(this.lbl_title, HuntWord.AttrTitle)
    WriteInRow(this.btn_more, 'text', GetWords(HuntWord.More))
    this.UpdateView(true)
    const is_sold_unseen = loop.is_auto_hunting && !loop.IsWaitingHandleNewPet()
    if (data().ExistNewPet() && !is_sold_unseen) this.ground.ShowWaiting(data().new_pet.ped_id)
  }

  override InitEvent(): void {
    const { loop, lodge, room } = ctrl()
    const tasks = this.MakeTaskDrawer()
    const lower = this.MakeLowerDrawer()
    this.Tap(this.btn_click_hunting, () => loop.ClickHunting(this.sequence.is_playing))
    this.Tap(this.btn_auto, () => loop.ClickAutoSetting(this.sequence.is_playing))
    this.Tap(this.btn_hide_task, () => tasks.Toggle())
    this.Tap(this.btn_hide_down, () => lower.Toggle())
    this.Tap(this.task_bg, () => lodge.OpenOrderTaskView())
    this.Tap(this.btn_more, () => this.OpenAttrList())
    this.Tap(this.btn_place, () => OpenWindow('PetHuntUnlockViewBG'))
    this.Tap(this.btn_book, () => lodge.OpenIllustrateView())
    this.Tap(this.btn_shop, () => lodge.OpenShopView())
    this.Tap(this.btn_gift, () => lodge.OpenGiftPacksView())
    this.Tap(this.btn_party, () => lodge.OpenTimeLimitHuntView())
    this.Tap(this.btn_rare_beast, () =>
      AreBeastsLocked() ? Toast(GetWords(HuntWord.BeastsLocked)) : lodge.OpenRareBeastFightView(),
    )
    for (const tool of TOOLS) this.Tap(this.Comp(`img_grid_${tool}`), () => lodge.OpenPetToolsTabView(tool))
    this.Tap(this.img_grid_5, () => room.OpenPetHomeView())
    for (const [i, key] of COUNTERS.entries()) {
      this.Tap(this.Comp(`btn_item_${i}`), () => OpenItemInfo(GetBasicConfig(key)))
    }
    this.Tap(this.img_tanhao, () => OpenHelp('QT_PET_MAIN_VIEW'))
    this.Tap(this.btn_return, this.CloseView, UISoundType.UI_COMMON_VIEW)
  }

  override OnDisplay(): void {
    PublicClass.LoadingCtrl.GetInstance().CloseLoadingCloudView()
  }

  /** Also when its files can't be had: the leaves would stay for ever. */
  override RemoveFromStage(): void {
    PublicClass.LoadingCtrl.GetInstance().CloseLoadingCloudView()
    const { is_playing } = this.sequence
    this.sequence.Stop()
    ctrl().loop.NotifyPetMainViewClose(is_playing)
  }

  UpdateView(force = false): void {
    if (force) this.UpdateHuntScene()
    this.UpdateHeadArea(force)
    this.UpdateTaskArea()
    this.UpdateDownArea()
    ShowRoom(this.lbl_room_level, this.rlbl_room_desc)
    this.UpdateToolsInfo()
    cells()
      .ShowItem(this, this.img_grid_4, GetBaitItem(data().GetCurFoodID()))
      ?.bindClickEvent(() => OpenWindow('pet_food_bag_view'))
    this.UpdateAutoHuntingStatus()
    clock.loop(GetBasicConfig('hunting_sound_play_interval') * 1000, this, this.PlayAmbientSound)
  }

  UpdateHuntScene(): void {
    const picture = GetBasicConfig('hunt_info').hunt_name[data().grounds.cur_hunt_index]?.[4]
    if (picture) {
      SetIcon(this.hunt_scene, picture)
      for (const side of this.around.sides) SetIcon(side, GetSideLand(picture))
      for (const end of this.around.ends) SetIcon(end, picture)
    }
    this.ground.UpdateGround(this.is_displayed && (this.sequence.is_playing || data().ExistNewPet()))
  }

  UpdateTaskArea(): void {
    ShowTaskLines(this)
  }

  UpdateDownArea(): void {
    ShowAttrLines(this)
    this.btn_rare_beast.gray = AreBeastsLocked()
    ShowDot(this.btn_rare_beast, ctrl().lodge.GetRareBeastRemind())
  }

  UpdateToolsInfo(): void {
    for (const tool of TOOLS) {
      const cell = this.Comp(`img_grid_${tool}` as 'img_grid_0')
      const [stage = 0, level = 1] = data().GetToolsLevelConfig(tool) ?? []
      SetIcon(cell.child('frame'), ctrl().GetFrame(stage))
      WriteInRow(cell, 'level', PublicClass.CommonAttrUtil.GetInstance().GetLvDesc(level))
      ShowDot(cell, ctrl().lodge.GetToolsRemind(tool))
    }
  }

  UpdateAutoHuntingStatus(): void {
    const is_on = ctrl().loop.is_auto_hunting
    if (is_on === this.lbl_auto_hunting_bg.visible) return
    this.lbl_auto_hunting_bg.visible = is_on
    for (const ring of [this.auto1, this.auto2]) stopTweens(ring)
    if (!is_on) return
    Spin(this.auto1, 360, OUTER_TURN)
    Spin(this.auto2, -360, INNER_TURN)
  }

  HasCatch(): boolean {
    return this.sequence.is_playing || this.ground.has_catch
  }

  NotifyGetNewPet(pet_id: number): void {
    this.img_first_hunt.visible = false
    this.sequence.Play('catch', pet_id)
  }

  NotifyNewPetBreak(pet_id: number): void {
    this.sequence.Play('break', pet_id)
  }

  NotifyNewPetEscape(pet_id: number): void {
    this.sequence.Play('escape', pet_id)
  }

  NotifyHandlePetEnd(last_pet_id: number, is_sold: boolean): void {
    this.sequence.Stop()
    this.ground.Clear()
    const landed = () => {
      ctrl().loop.ResetNeedShowDrop()
      this.UpdateHeadArea()
    }
    const [item_id] = (is_sold && data().GetSale(last_pet_id)) || []
    const counter = item_id === GetBasicConfig('coin_item_id') ? this.item_1 : this.item_2
    if (item_id) ShowDropEffect(this.box_effect, counter, item_id, landed)
    else landed()
  }

  ShowCatch(is_shown: boolean): void {
    this.ground.ShowCatch(is_shown)
  }

  /** The chests that opened by themselves behind this screen have stopped. */
  NoticeOnCloseBtn(desc: string): void {
    SetLabelString(this.lbl_note_tips, desc)
    assign(this.img_note_tips, { width: this.lbl_note_tips.textWidth + NOTE_MARGIN, visible: true })
  }

  private UpdateHeadArea(force = false): void {
    const { power, coin, pearls, refresh_end_time } = data().value
    const most = GetBasicConfig('max_hunting_power')
    if (force || !ctrl().loop.IsNeedShowDrop()) {
      Write(this.lbl_item_0, HuntWord.Power, power, most)
      SetLabelString(this.lbl_item_1, UITool.FormatNumWord(coin))
      SetLabelString(this.lbl_item_2, UITool.FormatNumWord(pearls))
    }
    this.img_progress.value = Math.min(power / most, 1)
    this.lbl_item_cd.visible = power < most && refresh_end_time > TimeUtil.ServerTime()
    if (this.lbl_item_cd.visible) ShowCountdown(this.lbl_item_cd, refresh_end_time)
    else StopCountdown(this.lbl_item_cd)
  }

  private PlayAmbientSound(): void {
    const names = GetBasicConfig('hunting_animal_sound')
    SoundManager.GetInstance().PlayEffectSound(names[randomInt(0, names.length)]!)
  }

  private OpenAttrList(): void {
    const attrs = [...Array(Attr.ATTR_COUNT).keys()].filter(attr => !UNLISTED.includes(attr))
    OpenWindow('pet_attr_list_view', attrs.map(DescribeHuntingAttr) satisfies AttrListData)
  }

  private MakeTaskDrawer(): Drawer {
    return new Drawer(
      this.box_task,
      [
        [this.box_task, { x: 0, alpha: 1 }, { x: TASKS_AWAY, alpha: 0 }],
        [this.box_task_title, { x: 0 }, { x: TASKS_AWAY }],
      ],
      is_shown => this.btn_hide_task.scaleTo(is_shown ? -1 : 1, 1),
    )
  }

  private MakeLowerDrawer(): Drawer {
    const followers = [this.btn_hide_down, this.box_area_task, this.lbl_auto_hunting_bg]
    return new Drawer(
      this.box_area_down,
      [
        [this.box_area_down, { y: 0, alpha: 1 }, { y: LOWER_AWAY, alpha: 0 }],
        ...followers.map((part): [UiNode, { y: number }, { y: number }] => [
          part,
          { y: part.y },
          { y: part.y + LOWER_AWAY },
        ]),
      ],
      is_shown => SetIcon(this.img_hide_down, `rsl_img/arrow_${is_shown ? 'down' : 'up'}.png`),
    )
  }
}
