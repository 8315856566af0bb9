import { LogUtil } from '../core/logs/LogUtil'
import { FBType } from '../declarations/battle'
import { ConfigGlobalDepth } from '../declarations/depths'
import { Global } from '../declarations/Global'
import { clock, stage, UiNode } from '../engine'
import { UICreater, type View } from '../ui/base/UICreater'
import { AddOverlayRoot } from '../ui/widgets/OverlayRoot'
import { BattleData } from './BattleData'
import { BattleResultView } from './BattleResultView'
import { BattleView } from './BattleView'
import type { BattleRoundBriefInfo, BattleRoundInfo, BattleStartInfo } from './battle_records'
import type { CompleteFBResultInfo } from './CompleteFBResultInfo'
import { BattleMgr } from './playback/BattleMgr'
import { StepCloser } from './stage/closeness'

/**
 * Takes the reports of fights, lets them be played and shows how they ended. From the report until the result screen
 * closes the game is in battle, and further reports are dropped.
 */
export class BattleCtrl {
  private static _Instance: BattleCtrl | null = null
  private readonly _tag = 'BattleCtrl'
  readonly battle_view_name = 'BattleView'
  readonly battle_result_view_name = 'BattleResultView'
  /** These two are registered by the features that they belong to. */
  readonly arena_result_view_name = 'ArenaResultView'
  readonly fight_pet_explore_fb_result_view_name = 'FightPetExploreFBResultView'
  private readonly battle_data = new BattleData()
  readonly battle_manager: BattleMgr
  private battle_obj_root = new UiNode()
  private result_view: View | null = null
  private is_in_fight = false
  /** The client was reset: the fight ends without a result screen. */
  private is_reset_data = false

  static GetInstance(): BattleCtrl {
    BattleCtrl._Instance ??= new BattleCtrl()
    return BattleCtrl._Instance
  }

  private constructor() {
    UICreater.RegisterView(this.battle_view_name, BattleView, this, this.battle_data)
    UICreater.RegisterView(this.battle_result_view_name, BattleResultView, this, this.battle_data)
    this.battle_manager = new BattleMgr(this, this.battle_data)
  }

  IsInBattle(): boolean {
    return this.is_in_fight
  }

  /** Seconds. */
  Update(elapse_time: number): void {
    if (this.battle_manager.is_init_battle) this.battle_manager.Update(elapse_time)
    // A result screen that couldn't open, or that something else closed, must not keep the game in battle.
    if (this.result_view?.is_closed) this.ExitBattle()
  }

  ResetData(): void {
    this.is_reset_data = true
    if (!this.is_in_fight) return
    this.SkipBattle()
    this.battle_manager.StopBattle()
  }

  GetBattleData(): BattleData {
    return this.battle_data
  }

  SetBattleStartInfo(info: BattleStartInfo): void {
    this.battle_data.SetBattleStartInfo(info)
  }

  SetBattleRoundBriefInfo(info: BattleRoundBriefInfo): void {
    this.battle_data.SetBattleRoundBriefInfo(info)
  }

  SetBattleRoundInfo(info: BattleRoundInfo): void {
    this.battle_data.SetBattleRoundInfo(info)
  }

  SetCompleteFBResultInfo(info: CompleteFBResultInfo): void {
    this.battle_data.SetCompleteFBResultInfo(info)
  }

  IsMyVictory(): boolean {
    return this.battle_data.IsMyVictory()
  }

  EnterBattle(): void {
    this.BattleLog(this._tag, 'EnterBattle')
    this.is_reset_data = false
    this.is_in_fight = true
    this.battle_obj_root = AddOverlayRoot(new UiNode(), 'BattleObjRoot', ConfigGlobalDepth.GLOBAL_BATTLE_OBJ)
    StepCloser(this.battle_obj_root)
    this.battle_manager.TryStartBattle()
  }

  /** The show is over. */
  StopBattle(): void {
    this.BattleLog(this._tag, `StopBattle ${this.IsMyVictory() ? 'won' : 'lost'}`)
    this.GetBattleView()?.EndShow()
    const { fb_type, fb_result } = this.battle_data.GetCompleteFBResultInfo()
    if (this.is_reset_data) this.ExitBattle()
    else if (fb_type === FBType.FT_ARENA) this.OpenArenaResultView()
    else if (fb_type === FBType.FT_PET_EXPLORE_FB && fb_result.is_win === 1) this.OpenFightPetExploreFBResultView()
    else this.OpenBattleResultView()
  }

  /** Every result screen calls this when it closes. */
  ExitBattle(): void {
    if (!this.is_in_fight) return
    this.BattleLog(this._tag, 'ExitBattle')
    this.is_in_fight = false
    this.is_reset_data = false
    this.result_view = null
    this.battle_manager.TryStopBattle()
    this.battle_obj_root.emit('fight_end')
    this.battle_obj_root.destroy()
    this.battle_data.EndFight()
    // The closing screen still reads the result after this call.
    clock.later(this.battle_data, this.battle_data.ForgetResult, this.battle_data.GetCompleteFBResultInfo())
    UICreater.DestroyView(this.battle_view_name)
    UICreater.DestroyView(this.battle_result_view_name)
    UICreater.DestroyView(this.arena_result_view_name)
    UICreater.DestroyView(this.fight_pet_explore_fb_result_view_name)
  }

  SkipBattle(): void {
    if (this.battle_manager.is_init_battle) this.battle_manager.SkipBattle()
  }

  ShockScreen(type: 'crit' | 'normal'): void {
    this.GetBattleView()?.ShockScreen(type)
  }

  /** Holds all that belongs to the present fight, and ends with it. */
  GetBattleObjRoot(): UiNode {
    return this.battle_obj_root
  }

  OpenBattleView(): View | null {
    return this.OpenOnStage(this.battle_view_name)
  }

  OpenBattleResultView(): void {
    this.result_view = this.OpenOnStage(this.battle_result_view_name)
  }

  OpenArenaResultView(): void {
    this.OpenResultView(this.arena_result_view_name)
  }

  OpenFightPetExploreFBResultView(): void {
    this.OpenResultView(this.fight_pet_explore_fb_result_view_name)
  }

  GetBattleView(): BattleView | null {
    return UICreater.GetOpenedView<BattleView>(this.battle_view_name)
  }

  IsBattleViewOpen(): boolean {
    return this.GetBattleView() !== null
  }

  /** Records are put into words only where somebody reads them. */
  BattleLog(class_name: string, log_msg: string | object): void {
    if (!Global.IsTestPlatform) return
    const text = typeof log_msg === 'string' ? log_msg : JSON.stringify(log_msg)
    LogUtil.Info(this._tag, `[${class_name}] ${text}`)
  }

  /** Where a feature has no result screen, the common one serves. */
  private OpenResultView(view_key: string): void {
    this.result_view = this.OpenOnStage(view_key)
    if (!this.result_view) this.OpenBattleResultView()
  }

  private OpenOnStage(view_key: string): View | null {
    const view = UICreater.CreateView(view_key)
    if (view && !view.is_open) view.OpenView(stage)
    return view
  }
}
