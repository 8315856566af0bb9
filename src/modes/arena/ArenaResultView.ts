/*
 * Shows the outcome of an arena fight: both fighters, the rewards, and either a shorter window or
 * advice on getting stronger. OnDisplay reads one result object and passes it to ShowMyHead and
 * ShowOtherHead. Those two bring their different sources into the common Fighter shape, and
 * ShowFighter draws either side from it. The score then counts up or down in a tween that writes
 * the label at each step.
 */
import type { ArenaResultViewScene } from '../../../generated/scenes'
import type { BattleCtrl } from '../../battle/BattleCtrl'
import type { BattleData } from '../../battle/BattleData'
import type { FBResult } from '../../battle/CompleteFBResultInfo'
import { FightResultPopup } from '../../battle/FightResultPopup'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { GetDefaultName, PlayerText, SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { PublicClass } from '../../declarations/PublicClass'
import { tweenFrom } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { WriteWithin } from '../../ui/layout/FitText'
import { type Face, ShowPortrait } from '../../ui/widgets/RankRow'
import { LossText } from './screen_parts'

/**
 * Text ids for Lan; the two score texts also take the points and the change.
 */
enum Word {
  WinReward = 40015,
  LossReward = 40016,
  Level = 40017,
  WinnerScore = 40018,
  LoserScore = 40019,
}

/** Milliseconds in which the points count from the old score to the new. */
const COUNTING = 900
/** The room of the ways to more strength, which a winner doesn't need. */
const STRONG_HEIGHT = 160

interface Fighter extends Face {
  role_id: RoleId
  name: string
  /**
   * The score after the fight, with the change already in it.
   */
  score: number
  change: number
  is_winner: boolean
}

export interface ArenaResultView extends ArenaResultViewScene {}
/** The two sides of an arena fight face to face, with what each has gained or lost. */
export class ArenaResultView extends FightResultPopup {
  constructor(ctrl: BattleCtrl, data: BattleData) {
    super('ArenaResultView', ctrl, data)
  }

  override OnDisplay(): void {
    const result = this.data.GetCompleteFBResultInfo().fb_result as FBResult
    const is_victory = this.ctrl.IsMyVictory()
    this.ShowMyHead(result)
    this.ShowOtherHead(result)
    SetLabelString(this.lab_reward_title, Lan(is_victory ? Word.WinReward : Word.LossReward))
    const rewards = PublicClass.ArenaCtrl.GetInstance().GetArenaReward(result)
    this.ShowRewards(rewards)
    // The note explains an empty reward list only for a revenge that wasn't won; other empty
    // results show no note.
    this.lab_no_reward.visible = !rewards.length && result.is_revenge === 1 && result.is_win !== 1
    // The height is cut relative to its present value, so this relies on running once for a loaded
    // scene.
    if (is_victory) this.base_box.height -= STRONG_HEIGHT
    else this.ShowWaysToStrength(this.lab_strong, this.strong_box)
  }

  protected override End(): void {
    this.ctrl.ExitBattle()
  }

  /**
   * The player's own identity comes from MainRoleInfo, and only the score, its change and the
   * outcome come from the result.
   */
  private ShowMyHead(result: FBResult): void {
    const me = PublicClass.MainRoleInfo.GetInstance()
    this.ShowFighter(1, {
      role_id: me.GetMainRoleId(),
      name: me.GetMainRoleNickName(),
      level: me.GetLevel(),
      avatar: me.GetMainRoleAvatar(),
      professional: me.GetMainRoleProfessional(),
      score: result.my_arena_score,
      change: result.my_score_change,
      is_winner: result.is_win === 1,
    })
  }

  private ShowOtherHead(result: FBResult): void {
    // May be undefined, so it stands second in the choice of name: the rival's own name first,
    // then this one, then the default. An empty name also falls through to the next.
    const robot_name = PublicClass.ArenaCtrl.GetInstance().GetArenaData().GetArenaRobotName(result.robot_name_index)
    // The rival's is_winner is the exact opposite of the player's, so one side and only one gets
    // the crown.
    this.ShowFighter(2, {
      role_id: result.challenge_user_id,
      name: result.challenge_name || robot_name || GetDefaultName(),
      level: result.challenge_level,
      avatar: result.challenge_avatar,
      professional: result.challenge_profressional,
      score: result.challenge_arena_score,
      change: result.challenge_score_change,
      is_winner: result.is_win !== 1,
    })
    // The card opens below the battle, so the battle makes way.
    if (!result.challenge_user_id.IsPserverIdInvalid()) this.img_head_2.on('tap', this, () => this.End())
  }

  private ShowFighter(side: 1 | 2, fighter: Fighter): void {
    const { role_id, name, level, score, change, is_winner } = fighter
    // The side is typed as 1 or 2, so these built names are checked against the scene: side 2
    // gives `img_head_2` and `lab_role_level_2`.
    const portrait = { img_head: this[`img_head_${side}`], lab_role_level: this[`lab_role_level_${side}`] }
    ShowPortrait(portrait, role_id, fighter, Lan(Word.Level, level))
    WriteWithin(this[`lab_name_${side}`], PlayerText(name))
    this[`img_crown_${side}`].visible = is_winner
    const line = this[`html_score_${side}`]
    // The text and the form of the change are chosen together, since the loser's change has to go
    // through LossText.
    const [word, change_text] = is_winner ? [Word.WinnerScore, change] : [Word.LoserScore, LossText(change)]
    const counter = {
      // Reports the final score throughout, which gives the tween its end value.
      get points() {
        return score
      },
      set points(points: number) {
        // The window may close before the tween ends, so a destroyed label is left alone. Rounding
        // keeps fractions of the steps out of the text.
        if (!line.destroyed) SetRichLabelStringEx(line, Lan(word, Math.round(points), change_text))
      },
    }
    // The start is the score before the fight: a score of 1200 with a change of 20 counts from
    // 1180 to 1200.
    tweenFrom(counter, { points: score - change }, COUNTING)
  }
}
