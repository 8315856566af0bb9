/*
 * Fills a list with challenge records and gives the lost ones a button for revenge. InitUI sets
 * the row renderer before the first fill, and a change in the ticket count fills the list again.
 * Each row takes its rival part from ArenaView.ShowRival and adds result and age itself. A tap
 * runs through Revenge to ArenaView.Fight, which asks for a ticket before it lets the request go.
 */
import type { ArenaLogViewScene } from '../../../generated/scenes'
import { TimeAgoStrType, TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { PlayerText } from '../../core/text/TextMarkup'
import { Caption } from '../../declarations/captions'
import { ArenaWord } from '../../declarations/features/arena'
import { inks, outlines } from '../../declarations/presentation'
import { assign, type Cell, Handler, type Label } from '../../engine'
import { FitHeight } from '../../ui/layout/FitHeight'
import { WriteWithin } from '../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import type { ArenaCtrl } from './ArenaCtrl'
import type { ArenaData } from './ArenaData'
import { ArenaView, type RivalRow } from './ArenaView'
import { ProtocalArena } from './ProtocalArena'
import type { ArenaChallengeRecord } from './records'
import { LossText } from './screen_parts'

const WORD_JUST_NOW = 158
const WON = { color: inks.goodOnDark, strokeColor: outlines.dark }
const LOST = { color: inks.badOnDark, strokeColor: outlines.dark }

type Row = Cell & RivalRow & { lab_result_title: Label; lab_result: Label; lab_challenge_time: Label }

/**
 * Merges with the class of the same name, so the scene's nodes are typed on `this` without being
 * declared as fields.
 */
export interface ArenaLogView extends ArenaLogViewScene {}
/** Who has attacked the player, with revenge for each defeat. */
export class ArenaLogView extends ArenaView {
  constructor(ctrl: ArenaCtrl, data: ArenaData, is_cross: boolean) {
    super('ArenaLogView', ctrl, data, is_cross)
  }

  override InitUI(): void {
    this.Write(this.lab_title, ArenaWord.LogTitle)
    // The fight buttons depend on the ticket count, so a change in tickets has to draw the rows
    // again.
    this.ShowTickets(this.box_item, this.UpdateRecordList)
    this.box_list.render = new Handler(this, this.UpdateRecordItem)
    this.UpdateRecordList()
  }

  UpdateRecordList(): void {
    this.box_list.items = this.data.GetChallengeRecordList(this.is_cross)
    this.lab_empty.visible = !this.box_list.items.length
    // The height follows from the list's length, so the new items must be in place first.
    FitHeight(this, this.box_list, this.box_list.length)
  }

  private UpdateRecordItem(row: Row): void {
    const record = row.item as ArenaChallengeRecord
    const is_win = record.is_win === 1
    // A won record passes false for may_fight, which keeps the button hidden even after the
    // rival's protection runs out.
    this.ShowRival(row, record, PlayerText(record.user_name), !is_win)
    for (const label of [row.lab_result_title, row.lab_result]) assign(label, is_win ? WON : LOST)
    this.Write(row.lab_result_title, is_win ? ArenaWord.Won : ArenaWord.Lost)
    if (is_win) this.Write(row.lab_result, ArenaWord.Gain, record.score_change)
    else this.Write(row.lab_result, ArenaWord.Loss, LossText(record.score_change))
    // An age of 0 or less, as when the record's time is level with or ahead of ServerTime, reads
    // as "just now" instead of a count.
    const age = TimeUtil.ServerTime() - record.challenge_time
    WriteWithin(
      row.lab_challenge_time,
      age > 0 ? TimeUtil.GetTimeAgoStr(age, TimeAgoStrType.ADAPTER)![0] : Lan(WORD_JUST_NOW),
    )
    SetButtonTextIcon(row.btn_fight, Caption.Revenge)
    // Gray is only the look: the tap is still bound, and Revenge answers it with a message.
    row.btn_fight.gray = record.is_revenge === 1
    this.Tap(row.btn_fight, () => this.Revenge(record))
  }

  /**
   * The used revenge is tested before Fight, so the player isn't sent to get a ticket for a fight
   * that can't take place.
   */
  private Revenge({ is_revenge, user_id }: ArenaChallengeRecord): void {
    if (is_revenge === 1) Toast(this.data.GetArenaWords(ArenaWord.Revenged))
    else this.Fight(() => ProtocalArena.GetInstance().CSChallengeRevenge(user_id, this.is_cross))
  }
}
