import { BATTLE_OBJ_COUNT, BattleType, BattleZOrder, IsMySide } from '../../declarations/battle'
import { ConfigGlobalDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, clock, loader, Picture, stage, UiNode } from '../../engine'
import { OpenLoading } from '../../ui/base/OpenLoading'
import type { View } from '../../ui/base/UICreater'
import { AddBackdrop } from '../../ui/layout/Backdrop'
import { SetIcon } from '../../ui/resources/Icon'
import type { BattleCtrl } from '../BattleCtrl'
import type { BattleData } from '../BattleData'
import { BeastInfo } from '../battle_contents'
import type { AttackInfo } from '../battle_records'
import { BattleEntity } from '../stage/BattleEntity'
import { BattleHuntObj, HUNT_Y } from '../stage/BattleHuntObj'
import { DARK, GetBackdrop, GetSide } from '../stage/backdrop'
import { StayBack } from '../stage/closeness'
import { BattleBigRound } from './BattleBigRound'
import { SkillMgr } from './SkillMgr'

const STOP_DELAY = 100
/** A fight that needs longer to load shows that it comes. */
const SPINNER_DELAY = 400
/** Seconds of play without a new entry after which a fight counts as stuck. Nothing in a fight takes as long. */
const STUCK_TIME = 20
/** Seconds that one frame counts for at most, however long the page was hidden. */
const LONGEST_FRAME = 0.5

/** Runs the show of one fight after the other: scene, fighters, rounds, end. */
export class BattleMgr {
  private readonly class_name = 'BattleMgr'
  private battle_type = BattleType.None
  is_init_battle = false
  private is_skip_battle = false
  private battle_view: View | null = null
  /** Hides the screens until the scenery does: they know how the fight ends already. */
  private curtain: UiNode | null = null
  private is_spinner_on = false
  private obj_list: BattleEntity[] = []
  private hunt_obj_list: BattleHuntObj[] = []
  private cur_round_index = 0
  private cur_attack_info_index = 0
  private big_round: BattleBigRound | null = null
  private idle_time = 0

  constructor(
    readonly ctrl: BattleCtrl,
    readonly data: BattleData,
  ) {}

  TryStartBattle(): void {
    this.is_init_battle = true
    this.is_skip_battle = false
    this.battle_view = null
    this.battle_type = BattleType.OpenBattleView
    const root = this.ctrl.GetBattleObjRoot()
    // All fighters appear together.
    root.visible = false
    const open = () => {
      if (!root.destroyed) this.battle_view = this.ctrl.OpenBattleView()
    }
    this.curtain = AddBackdrop(stage, { depth: ConfigGlobalDepth.GLOBAL_BATTLE_SCENE, color: DARK, alpha: 1 })
    clock.once(SPINNER_DELAY, this, this.ShowSpinner)
    const backdrop = GetBackdrop(this.data.GetStartInfoFBType())
    loader.load(Global.FIT_HEIGHT ? [backdrop, GetSide(backdrop)] : backdrop, { done: open })
  }

  TryStopBattle(): void {
    this.is_init_battle = false
    this.curtain?.destroy()
    this.big_round?.OnDestory()
    this.big_round = null
    for (const obj of this.obj_list) obj.Destory()
    for (const hunt of this.hunt_obj_list) hunt.Destory()
    this.obj_list = []
    this.hunt_obj_list = []
    clock.clearAll(this)
    this.HideSpinner()
  }

  /** Seconds. */
  Update(elapse_time: number): void {
    if (this.battle_type === BattleType.OpenBattleView) {
      if (this.battle_view?.is_open) this.curtain?.destroy()
      // A scene that can't be had leaves the fight without a backdrop.
      if (this.battle_view?.is_open || this.battle_view?.is_closed) {
        this.battle_type = BattleType.ModelCreate
        this.CreateBattleModel()
      }
    } else if (this.battle_type === BattleType.ModelCreate) {
      if (this.obj_list.every(obj => obj.CheckModelInit())) this.StartBattle()
    }
    if (this.battle_type !== BattleType.InGame) return
    this.big_round?.OnUpdate(elapse_time)
    this.CheckProgress(elapse_time)
    for (const obj of this.obj_list) obj.Update(elapse_time)
  }

  SkipBattle(): void {
    this.ctrl.BattleLog(this.class_name, 'SkipBattle')
    if (this.is_skip_battle) return
    this.is_skip_battle = true
    this.HideSpinner()
    for (const obj of this.obj_list) obj.SkikBattle()
    this.StopBattle()
  }

  /** From then on no step of the rounds does anything. */
  IsSkipBattle(): boolean {
    return this.is_skip_battle
  }

  GetObject(obj_id: number): BattleEntity | null {
    return this.obj_list.find(obj => obj.GetObjID() === obj_id) ?? null
  }

  GetObjectList(): readonly BattleEntity[] {
    return this.obj_list
  }

  /** The rare beast in a hole of the side of `obj_id`. */
  GetHuntObj(obj_id: number, index: number): BattleHuntObj | null {
    return this.hunt_obj_list.find(hunt => hunt.is_my === IsMySide(obj_id) && hunt.hunt_index === index) ?? null
  }

  GetNextAttackInfo(): AttackInfo | null {
    const info = this.GetCurAttackInfo()
    this.AddAttackInfo(1)
    return info
  }

  GetCurAttackInfo(): AttackInfo | null {
    return this.data.GetAttackInfo(this.cur_attack_info_index)
  }

  AddAttackInfo(add: number): void {
    this.cur_attack_info_index += add
    this.idle_time = 0
  }

  EndOneBigRound(): void {
    const hp_list = this.obj_list.map(obj => `${obj.GetObjID()}: ${obj.GetCurHP()}`).join(', ')
    this.ctrl.BattleLog(this.class_name, `round ${this.cur_round_index} HP ${hp_list}`)
    this.big_round?.OnDestory()
    this.big_round = null
    this.StartOneBigRound()
  }

  /** The controller hears of the end a little later. */
  StopBattle(): void {
    this.ctrl.BattleLog(this.class_name, 'StopBattle')
    clock.once(STOP_DELAY, this, this.TellEnd)
  }

  private TellEnd(): void {
    this.ctrl.StopBattle()
  }

  private StartBattle(): void {
    this.battle_type = BattleType.InGame
    this.ctrl.GetBattleObjRoot().visible = true
    this.HideSpinner()
    for (const obj of this.obj_list) {
      obj.DoStand()
      obj.UpdateHP()
    }
    this.cur_round_index = 0
    this.cur_attack_info_index = 0
    this.idle_time = 0
    this.StartOneBigRound()
  }

  private ShowSpinner(): void {
    this.is_spinner_on = true
    OpenLoading.Show()
  }

  private HideSpinner(): void {
    clock.clear(this, this.ShowSpinner)
    if (this.is_spinner_on) OpenLoading.Remove()
    this.is_spinner_on = false
  }

  /** Ends the show after the last round, and when a damaged report has no entries for the next. */
  private StartOneBigRound(): void {
    if (this.is_skip_battle) return
    if (this.cur_round_index >= this.data.GetRoundCount() || !this.GetCurAttackInfo()) {
      this.StopBattle()
      return
    }
    this.cur_round_index++
    this.big_round = new BattleBigRound(this, this.cur_round_index)
    this.big_round.OnStart()
  }

  /** A report that can't go on ends with its result in place of a frozen game. */
  private CheckProgress(elapse_time: number): void {
    if (!this.big_round || this.is_skip_battle) return
    this.idle_time += Math.min(elapse_time, LONGEST_FRAME)
    if (this.idle_time > STUCK_TIME) this.SkipBattle()
  }

  private CreateBattleModel(): void {
    SkillMgr.GetInstance().LoadEffects()
    const root = this.ctrl.GetBattleObjRoot()
    for (let obj_id = 0; obj_id < BATTLE_OBJ_COUNT; obj_id++) {
      const info = this.data.GetBattleObjInfo(obj_id)
      if (info) this.obj_list.push(new BattleEntity(info, root))
    }
    const my_beasts = PublicClass.PetCtrl.GetInstance().GetData().GetRareBeastHoleList()
    const my_hunt_list = my_beasts.map(beast_id => new BeastInfo(beast_id, 1))
    const edge = assign(new UiNode(), { depth: BattleZOrder.Skill })
    root.add(edge)
    StayBack(edge)
    this.CreateHunt(edge, true, my_hunt_list)
    this.CreateHunt(edge, false, this.data.GetEnemyHuntList())
  }

  /** One side's rare beasts on their plank, which is as long as there are beasts. */
  private CreateHunt(root: UiNode, is_my: boolean, beasts: readonly BeastInfo[]): void {
    let count = 0
    for (const [hole, { beast_id, beast_skill_level }] of beasts.entries()) {
      if (beast_id <= 0) continue
      count++
      this.hunt_obj_list.push(new BattleHuntObj(root, beast_id, hole, is_my, beast_skill_level))
    }
    if (!count) return
    const add = (name: string, x: number, is_mirrored = !is_my) => {
      const plank = assign(new Picture(), { anchorY: 0.5, depth: BattleZOrder.Skill })
      SetIcon(plank, `${Global.UIIconDirPath}battle/${name}.png`)
      if (is_mirrored) plank.skewY = 180
      root.add(plank.moveTo(is_my ? x : Global.UIStandardWidth - x, HUNT_Y))
    }
    // A wide window shows where it begins.
    if (Global.FIT_HEIGHT) add('huawen3', 0, is_my)
    add('huawen1', 0)
    for (let i = 1; i <= count; i++) add(i < count ? 'huawen2' : 'huawen3', 110 + 120 * (i - 1))
  }
}
