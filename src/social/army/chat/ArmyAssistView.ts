/*
 * Lists the requests for help as chat cards in a panel that grows with them. InitUI draws what is
 * already stored and then asks the server for the current requests; UpdateView redraws from the
 * stored data and can be called again whenever that changes.
 */
import type { ArmyAssistViewScene } from '../../../../generated/scenes'
import { UISoundType } from '../../../core/SoundManager'
import { ConfigDialogDepth } from '../../../declarations/depths'
import { ArmyWord } from '../../../declarations/features/army'
import { H5BaseDialog } from '../../../ui/base/H5BaseDialog'
import { FitHeight } from '../../../ui/layout/FitHeight'
import { ChatLog } from '../../chat/ChatLog'
import { ctrl, data, Write } from '../screen_parts'

export interface ArmyAssistView extends ArmyAssistViewScene {}
/** The members' requests that still lack helpers. */
export class ArmyAssistView extends H5BaseDialog {
  private log!: ChatLog

  constructor() {
    super('ArmyAssistView')
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = false
  }

  override InitUI(): void {
    this.log = new ChatLog(this.panel_msg)
    const { msg_vbox } = this.log
    // Bound before UpdateView fills the log, so that the resize caused by the first cards is
    // caught too. The call with 0 sets the size for an empty list.
    msg_vbox.on('resize', this, () => FitHeight(this, this.panel_msg, msg_vbox.height))
    FitHeight(this, this.panel_msg, 0)
    Write(this.lab_no_msg, ArmyWord.NoRequests)
    this.UpdateView()
    // Tasks lead here without the camp, which asks otherwise.
    ctrl().channel.CSGetArmyAssistInfo()
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
  }

  UpdateView(): void {
    const cards = data().help.GetHelpMsgObjList()
    this.log.Show(cards)
    this.box_no_msg.visible = cards.length === 0
    // Each redraw counts as having seen the requests, so the reminder for new ones goes out here.
    ctrl().reminds.SetNewArmyAssistStatus(false)
  }
}
