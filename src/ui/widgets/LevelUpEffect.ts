import { SoundManager } from '../../core/SoundManager'
import { ConfigGlobalDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { EffectType } from '../../declarations/presentation'
import { clock, type Skeleton, stage, stopTweens, tween } from '../../engine'
import { live_views } from '../base/LiveViews'
import { Popups } from '../base/Popups'
import { UICreater } from '../base/UICreater'
import { CommonNumView } from './CommonNumView'
import { GetMessageConfig } from './messages/RisingMessages'
import { EffectMgr } from './models/EffectMgr'

/** Milliseconds that a show takes, and that it waits for the effect's file at most. */
const LEVEL_EFFECT_SUM_TIME = 2500
const LEVEL_EFFECT_SHOW_Y = -50
const LEVEL_EFFECT_SCALE = 2
const LEVEL_EFFECT_ALPHA = 0.4
const ABOVE_MIDDLE = 50
/** Where messages would lie on the effect, it stands so many design units above them. */
const ABOVE_MESSAGES = 133
const EFFECT = 'ui_dengjitisheng'
const TASK_REWARD = 'GetTaskItemView'

/** Celebrates a level rise: the old level turns into the new one. Rises during a show are summed up in the next. */
export class LevelUpEffect {
  private static _Instance: LevelUpEffect | null = null
  private pre_show_level = 0
  /** Set while a show runs or waits for its effect. */
  private cur_show_level = 0
  private next_show_level = 0
  private is_loading = false
  /** Made once and kept. */
  private levelup_effect_model: Skeleton | null = null
  private level_effect_num: CommonNumView | null = null

  static Show(level: number, pre_level: number): void {
    LevelUpEffect._Instance ??= new LevelUpEffect()
    LevelUpEffect._Instance.PlayLevelUpEffect(level, pre_level)
  }

  private PlayLevelUpEffect(level: number, pre_level: number): void {
    if (!level || !pre_level) return
    if (this.cur_show_level) {
      this.next_show_level = level
      return
    }
    this.pre_show_level = pre_level
    this.cur_show_level = level
    this.next_show_level = 0
    Popups.Hold(true)
    this.Begin()
  }

  /** The reward of a task stands in the same place. A level that comes with it is celebrated afterwards. */
  private Begin(): void {
    if (live_views.has(TASK_REWARD)) {
      clock.everyFrames(1, this, this.Begin)
      return
    }
    clock.clear(this, this.Begin)
    SoundManager.GetInstance().PlayEffectSound('level_up')
    clock.once(LEVEL_EFFECT_SUM_TIME, this, this.End)
    if (this.levelup_effect_model) this.Play()
    else if (!this.is_loading) {
      this.is_loading = true
      EffectMgr.GetInstance().CreateSpineEffect(EFFECT, EffectType.UI, this, this.OnEffect)
    }
  }

  /** An effect that comes too late for its show is there for the next. */
  private OnEffect(effect: Skeleton): void {
    this.is_loading = false
    this.levelup_effect_model = effect
    effect.name = 'levelup_effect_model'
    const messages = GetMessageConfig().stay_y - Global.UIStandardHeight / 2
    const is_covered = Math.abs(messages + ABOVE_MIDDLE) < ABOVE_MESSAGES
    const from_middle = is_covered ? (messages - ABOVE_MESSAGES) * Global.UI_SCALE : -ABOVE_MIDDLE
    effect.moveTo(stage.width / 2, stage.height / 2 + from_middle).scaleTo(Global.UI_SCALE)
    effect.depth = ConfigGlobalDepth.GLOBAL_LEVELUP
    effect.visible = false
    stage.add(effect)
    const num = CommonNumView.CreateNum(effect, 0, 'rsl_num', 'lv_')
    // It grows and shrinks about its middle.
    num.anchorY = 0.5
    num.y = LEVEL_EFFECT_SHOW_Y + num.height / 2
    this.level_effect_num = num
    if (this.cur_show_level && !live_views.has(TASK_REWARD)) this.Play()
  }

  private Play(): void {
    this.GiveWay()
    clock.everyFrames(1, this, this.GiveWay)
    this.levelup_effect_model!.play(EFFECT)
    clock.once(LEVEL_EFFECT_SUM_TIME, this, this.End)
    this.ShowNum(this.pre_show_level)
    clock.once(500, this, this.FadeOldLevel)
  }

  /** Hides the effect while the reward of a task, which the player may claim meanwhile, stands in its place. */
  private GiveWay(): void {
    this.levelup_effect_model!.visible = !UICreater.IsViewOpen(TASK_REWARD)
  }

  private FadeOldLevel(): void {
    tween(this.level_effect_num!, { alpha: LEVEL_EFFECT_ALPHA }, 400, { done: () => this.ShowNewLevel() })
  }

  private ShowNewLevel(): void {
    const num = this.ShowNum(this.cur_show_level)
    num.scaleTo(LEVEL_EFFECT_SCALE)
    tween(num, { scaleX: 1, scaleY: 1 }, 100)
    clock.once(1000, this, this.FadeNewLevel)
  }

  private FadeNewLevel(): void {
    tween(this.level_effect_num!, { alpha: 0 }, 500)
  }

  private ShowNum(level: number): CommonNumView {
    const num = this.level_effect_num!
    stopTweens(num)
    num.UpdateNumView(level)
    num.scaleTo(1).alpha = 1
    return num
  }

  private End(): void {
    const { cur_show_level, next_show_level, levelup_effect_model: effect } = this
    clock.clear(this, this.GiveWay)
    if (effect) effect.visible = false
    this.pre_show_level = this.cur_show_level = this.next_show_level = 0
    Popups.Hold(false)
    this.PlayLevelUpEffect(next_show_level, cur_show_level)
  }
}
