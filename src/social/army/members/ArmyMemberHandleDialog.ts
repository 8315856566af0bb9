/*
 * A small menu of actions on one member, placed by the node it is opened from. InitUI decides from
 * the member's post and the player's own rank which of four buttons to offer, and Offer shows,
 * labels and wires them. A chosen action runs first and then the dialog closes. The appoint button
 * also carries the last step of the vice leader guide.
 */
import type { ArmyMemberHandleDialogScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { ArmyPost } from '../../../declarations/features/army'
import type { Button, UiNode } from '../../../engine'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { AnchoredDialog } from '../AnchoredDialog'
import type { ArmyMemberInfo } from '../records'
import { ctrl, data, OpenCard } from '../screen_parts'
import { GuideStep, ViceLeaderGuide } from './ViceLeaderGuide'

const { AP_LEADER, AP_VICE_LEADER, AP_MEMBER } = ArmyPost
const FOOT = 20

export interface ArmyMemberHandleDialog extends ArmyMemberHandleDialogScene {}
/** What a manager can do with a member. */
export class ArmyMemberHandleDialog extends AnchoredDialog {
  private readonly guide = new ViceLeaderGuide(GuideStep.Actions)

  constructor(
    anchor: UiNode,
    private readonly member: ArmyMemberInfo,
  ) {
    super('ArmyMemberHandleDialog', anchor)
  }

  override InitUI(): void {
    const { role_id, position } = this.member
    const is_leader = data().IsArmyLeader()
    // A vice leader is put back to AP_MEMBER, and any other post is raised to AP_VICE_LEADER, so
    // one button serves both ways.
    const [caption, next_post] =
      position === AP_VICE_LEADER ? [Caption.Dismiss, AP_MEMBER] : [Caption.Appoint, AP_VICE_LEADER]
    this.Offer(this.btn1, true, Caption.View, () => OpenCard(role_id))
    this.Offer(this.btn2, position !== AP_LEADER, Caption.Remove, () => ctrl().RequestDeleteMember(role_id))
    this.Offer(this.btn3, is_leader, Caption.HandOver, () => ctrl().AppointedMember(role_id, AP_LEADER))
    this.Offer(this.btn4, is_leader, caption, () => ctrl().AppointedMember(role_id, next_post))
    // The guide shows its hand to a leader only, and a leader is also who gets btn4, so the hand
    // does not end up on a hidden button.
    this.guide.PointAt(this.btn4)
  }

  override RemoveFromStage(): void {
    this.guide.Clear()
  }

  /** The dialog ends below its last button. */
  private Offer(button: Button, is_offered: boolean, caption: string, act: () => void): void {
    button.visible = is_offered
    if (!is_offered) return
    // Each offered button overwrites the height, so the calls have to run from the top button to
    // the bottom one. A last button at y 150 with height 40 gives 150 + 40 + 20 = 210.
    this.height = button.y + button.height + FOOT
    SetButtonTextIcon(button, caption)
    this.Tap(button, () => {
      act()
      this.CloseView()
    })
  }
}
