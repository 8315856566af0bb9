/*
 * Lists the players who want to join and lets managers admit or refuse them. UpdateView copies the
 * stored applications into the list, and UpdateRow fills a row and binds its two buttons. Both
 * answers go through Decide to the controller, which sends the decision on. Ignoring all of them
 * merely puts out the reminder and closes the view.
 */
import type { ArmyApplyViewBoxListCell, ArmyApplyViewScene } from '../../../../generated/scenes'
import { TimeAgoStrType, TimeUtil } from '../../../core/TimeUtil'
import { Lan } from '../../../core/text/Language'
import { Caption } from '../../../declarations/captions'
import { ApplyStatus } from '../../../declarations/features/army'
import { inks } from '../../../declarations/presentation'
import { Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { IgnoreSecondTap } from '../../../ui/DoubleTap'
import { FitHeight } from '../../../ui/layout/FitHeight'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import type { ArmyMemberApplyInfo } from '../records'
import { ctrl, data, ShowRole, WritePlain } from '../screen_parts'

const WORD_JUST_NOW = 158
const WORD_ONLINE = 159

type Row = ArmyApplyViewBoxListCell<ArmyMemberApplyInfo>

/**
 * Online comes first, whatever the login time says. An age of 0 or less, as when the login time is
 * slightly ahead of this clock, reads as just now instead of a negative time.
 */
function GetLastSeen({ online, last_login_time }: ArmyMemberApplyInfo): string {
  if (online) return Lan(WORD_ONLINE)
  const age = TimeUtil.ServerTime() - last_login_time
  return age > 0 ? TimeUtil.GetTimeAgoStr(age, TimeAgoStrType.ADAPTER)![0] : Lan(WORD_JUST_NOW)
}

export interface ArmyApplyView extends ArmyApplyViewScene {}
/** Who wants to join, for the managers to decide. */
export class ArmyApplyView extends H5BaseView {
  constructor() {
    super('ArmyApplyView')
  }

  override InitUI(): void {
    SetButtonTextIcon(this.btn_ignore, Caption.IgnoreAll)
    // Set before UpdateView hands over the items, so the rows have their drawing method from the
    // start.
    this.box_list.render = new Handler(this, this.UpdateRow)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_ignore, () => {
      // Decide is not called here, so nobody is refused by this button.
      ctrl().reminds.SetArmyApplyStatus(false)
      this.CloseView()
    })
  }

  UpdateView(): void {
    // A copy, so that the list widget does not share its array with the stored applications.
    this.box_list.items = [...data().GetMemberApplyList()]
    this.lab_empty.visible = this.box_list.items.length === 0
    FitHeight(this, this.box_list, this.box_list.length)
  }

  private UpdateRow(row: Row): void {
    const applicant = row.item
    ShowRole(row, applicant.user_id, applicant)
    WritePlain(row.lab_seen, GetLastSeen(applicant))
    row.lab_seen.color = applicant.online ? inks.good : inks.second
    SetButtonTextIcon(row.btn_agree, Caption.Admit)
    SetButtonTextIcon(row.btn_refuse, Caption.Refuse)
    // The handlers hold the applicant drawn here and not the row's place, which another applicant
    // may take over.
    this.Tap(row.btn_agree, () => this.Decide(applicant, ApplyStatus.AS_APPLY))
    this.Tap(row.btn_refuse, () => this.Decide(applicant, ApplyStatus.AS_REFUSE))
  }

  /** The next applicant moves up at once, under the second half of a double tap. */
  private Decide({ user_id }: ArmyMemberApplyInfo, answer: ApplyStatus): void {
    // Has to come before the answer: once that has moved the list, the second tap would decide
    // about somebody else.
    IgnoreSecondTap()
    ctrl().ApprovalApply(user_id, answer)
  }
}
