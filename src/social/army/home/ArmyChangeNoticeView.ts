/*
 * Lets the leader write a new notice for the camp's board. InitUI limits the input and states the
 * limit; Confirm checks rank and length again, has the text filtered, and only then sends it
 * through ChangeNotice.
 */
import type { ArmyChangeNoticeViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { ArmyWord, MAX_NOTICE_LENGTH, OwnArmyWord } from '../../../declarations/features/army'
import { SysInfoType } from '../../../declarations/messages'
import { ArmyTextView } from '../ArmyTextView'
import { ProtocalArmy } from '../ProtocalArmy'
import { data, Say, Write } from '../screen_parts'

export interface ArmyChangeNoticeView extends ArmyChangeNoticeViewScene {}
/** The leader writes what stands on the camp's board. */
export class ArmyChangeNoticeView extends ArmyTextView {
  constructor() {
    super('ArmyChangeNoticeView', Caption.Ok)
  }

  override InitUI(): void {
    this.txt_input.maxChars = MAX_NOTICE_LENGTH
    Write(this.lb_tips, ArmyWord.NoticeTooLong, MAX_NOTICE_LENGTH)
  }

  protected override Confirm(notice: string): void {
    // An empty notice falls through all branches: nothing is sent or said and the view stays open.
    if (!data().IsArmyLeader()) Say(OwnArmyWord.OnlyLeader)
    else if (notice.length > MAX_NOTICE_LENGTH) Say(ArmyWord.NoticeTooLong, SysInfoType.NORMAL, MAX_NOTICE_LENGTH)
    else if (notice) this.Filter(notice, () => this.ChangeNotice(notice))
  }

  private ChangeNotice(notice: string): void {
    // Closes right after sending, without waiting for the server's answer.
    ProtocalArmy.GetInstance().CSArmyChangeNotice(notice)
    this.CloseView()
  }
}
