/*
 * Draws one row for each boss of the table, with the state from GetBossState deciding which button
 * or sign it shows. The dialog keeps no progress of its own: it asks FieldBoss at each drawing,
 * and its buttons call FieldBoss, which sends the request or opens the mop-up view. UpdateView,
 * which FieldBoss triggers after news from the server, fills the list again.
 */
import type { FieldBossListDialogListItemsCell, FieldBossListDialogScene } from '../../../generated/scenes'
import { UISoundType } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { Caption } from '../../declarations/captions'
import { ConfigDialogDepth } from '../../declarations/depths'
import { BossWord } from '../../declarations/features/field_boss'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, Handler, type UiNode } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { WriteFitted } from '../../ui/layout/FitText'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import type { FieldBoss } from './FieldBoss'
import { BossState, BossTable, GetBossState, GetBossWord } from './tables'

const WORD_CLOSE_HINT = 40013
const PICTURES = 'res/icon/field_boss/'
const REWARD_SCALE = 0.82
const SHOWN_REWARDS = 2

/**
 * Merged with the class of the same name, which gives it the typed nodes of the scene without
 * declaring them as fields.
 */
export interface FieldBossListDialog extends FieldBossListDialogScene {}
/** All bosses in their order, each with what can be done about it. */
export class FieldBossListDialog extends H5BaseDialog {
  constructor(private readonly bosses: FieldBoss) {
    super('FieldBossListDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  /** For the guide: the boss whose turn it is. */
  get next_btn(): UiNode | undefined {
    // With none beaten, -1 + 1 is the first row. There is no button when the list has no cell for
    // that row, as after the last boss.
    return this.list_items.cellAt(this.bosses.GetFieldBossPassMaxIndex() + 1)?.btn_challenge
  }

  override InitUI(): void {
    SetLabelString(this.lb_tips, Lan(WORD_CLOSE_HINT))
    // The renderer has to be set before UpdateView fills the list, and the rows must be there
    // before the list can scroll.
    this.list_items.render = new Handler(this, this.UpdateRow)
    this.UpdateView()
    // Leaves one beaten boss above the highest: with 5 as the highest it scrolls to row 4. For -1
    // and 0 the result would be negative, so it is held at 0.
    this.list_items.scrollTo(Math.max(0, this.bosses.GetFieldBossPassMaxIndex() - 1))
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
  }

  UpdateView(): void {
    // A copy, so that the list never holds the array of the table itself.
    this.list_items.items = BossTable().field_boss.boss_info.slice()
  }

  private UpdateRow(row: FieldBossListDialogListItemsCell, index: number): void {
    const { bosses } = this
    const [boss_id, rewards, mop_up_rewards] = BossTable().field_boss.boss_info[index]!
    const level = PublicClass.MainRoleInfo.GetInstance().GetLevel()
    // With 1 as the highest and a sufficient level, rows 0 to 3 are Beaten, Highest, Next and
    // Locked. If the level is too low for row 2, it is LevelTooLow.
    const state = GetBossState(index, bosses.GetFieldBossPassMaxIndex(), level)
    const is_beaten = state === BossState.Beaten || state === BossState.Highest
    ShowBoss(row, boss_id)
    // A beaten boss can't be fought again for its first rewards, so its row shows those of the
    // mop-up.
    const shown = (is_beaten ? mop_up_rewards : rewards).slice(0, SHOWN_REWARDS)
    ShowRewards(this, row.box_rewards, shown, { scale: REWARD_SCALE })
    // Every part is set for every state, both on and off, so a row drawn again keeps nothing from
    // its last state.
    row.img_finished_challenge.visible = state === BossState.Beaten
    row.btn_mop_up.visible = state === BossState.Highest
    row.btn_challenge.visible = state === BossState.Next
    row.img_locked_status.visible = state === BossState.Locked
    row.img_level_status.visible = state === BossState.LevelTooLow
    SetLabelString(row.lbl_finished_desc, GetBossWord(BossWord.Beaten))
    // The levels are listed by the id of the boss and not by its row.
    SetLabelString(row.lbl_level_desc, GetBossWord(BossWord.NeedLevel, BossTable().field_boss_unlock_level[boss_id]))
    SetButtonTextIcon(row.btn_mop_up, Caption.SweepSmall)
    SetButtonTextIcon(row.btn_challenge, Caption.FightSmall)
    // Set on each row, but seen only on that of the highest boss, where the button is visible.
    ShowDot(row.btn_mop_up, bosses.GetRemind())
    this.Tap(row.btn_mop_up, () => bosses.OpenFieldBossMopUpDialog())
    this.Tap(row.btn_challenge, () => this.SendOnce(() => bosses.ClickAttackFieldBoss()))
  }
}

function ShowBoss(row: FieldBossListDialogListItemsCell, boss_id: number): void {
  // The id finds the pictures and the style of the name, and is also the number of the word for
  // the name itself.
  const [avatar, base, flag, color, size, strokeColor, stroke] = BossTable().field_boss_avatar[boss_id]!
  SetIcon(row.img_avatar, PICTURES + avatar)
  SetIcon(row.img_level_under, PICTURES + base)
  SetIcon(row.img_level_flag, PICTURES + flag)
  WriteFitted(row.lbl_boss_name, GetBossWord(boss_id), size)
  assign(row.lbl_boss_name, { color, strokeColor, stroke })
}
