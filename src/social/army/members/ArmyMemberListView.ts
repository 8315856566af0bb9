/*
 * Lists the members of the role's army and offers what the player may do with them. UpdateView
 * takes the counts and the members from data(), and box_list draws its cells through UpdateRow.
 * There the player's rank and whether the row is the player's own decide which button shows. For
 * managers that button opens ArmyMemberHandleDialog, and the guide's hand leads a leader from here
 * to that dialog.
 */
import type { ArmyMemberListViewBoxListCell, ArmyMemberListViewScene } from '../../../../generated/scenes'
import { TimeUtil } from '../../../core/TimeUtil'
import { Caption } from '../../../declarations/captions'
import { ArmyWord } from '../../../declarations/features/army'
import { inks } from '../../../declarations/presentation'
import { Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { UICreater } from '../../../ui/base/UICreater'
import { FitHeight } from '../../../ui/layout/FitHeight'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import type { ArmyMemberInfo } from '../records'
import { ctrl, data, OpenCard, ShowRole, Word, WritePlain, WriteRich } from '../screen_parts'
import { OpenArmyPopup } from '../screens'
import { GetPostName } from '../tables'
import { ArmyMemberHandleDialog } from './ArmyMemberHandleDialog'
import { GuideStep, ViceLeaderGuide } from './ViceLeaderGuide'

/**
 * Days in a span and the words for it, longest first. The search takes the first span that fits,
 * so with 1 in front even 400 days would be told in days.
 */
const SPANS = [
  [365, ArmyWord.YearsAgo],
  [30, ArmyWord.MonthsAgo],
  [1, ArmyWord.DaysAgo],
] as const

type Row = ArmyMemberListViewBoxListCell<ArmyMemberInfo>

/** By calendar days: who left just before midnight was last seen a day ago just after it. */
export function GetOutlineTimeDescStr(last_time: number): string {
  const days = TimeUtil.GetDifDay(last_time, TimeUtil.ServerTime())
  const span = SPANS.find(([length]) => days >= length)
  // 45 days fit the span of 30 and give 1 month, 364 days still give 12 months, and 400 days give
  // 1 year. With 0 days no span fits, which leaves the word for today.
  return span ? Word(span[1], Math.floor(days / span[0])) : Word(ArmyWord.Today)
}

export interface ArmyMemberListView extends ArmyMemberListViewScene {}
/** The members with their posts. Managers also see when each was last there, and act on them from here. */
export class ArmyMemberListView extends H5BaseView {
  private readonly guide = new ViceLeaderGuide(GuideStep.MemberList)

  constructor() {
    super('ArmyMemberListView')
  }

  override InitUI(): void {
    SetButtonTextIcon(this.btn_apply_list, Caption.Requests)
    this.box_list.render = new Handler(this, this.UpdateRow)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_apply_list, () => UICreater.OpenView('ArmyApplyBGView'))
  }

  override RemoveFromStage(): void {
    this.guide.Clear()
  }

  UpdateView(): void {
    const { cur_member_num, max_member_num } = data().GetArmyVo()
    this.btn_apply_list.visible = data().IsManager()
    WriteRich(this.rlb_member_count, ArmyWord.MemberCount, cur_member_num, max_member_num)
    // A copy, so that the box does not share the array that data() hands out.
    this.box_list.items = [...data().GetMemberList()]
    // Goes by the length of the list, so the items have to be set before.
    FitHeight(this, this.box_list, this.box_list.length)
  }

  private UpdateRow(row: Row): void {
    const member = row.item
    // Exactly one of three buttons shows in a row: btn_exit on the player's own, btn_more on
    // others for a manager, btn_info on others for everybody else.
    const is_self = data().IsMainrole(member.role_id)
    const may_manage = !is_self && data().IsManager()
    ShowRole(row, member.role_id, member)
    WritePlain(row.lab_post, GetPostName(member.position))
    // With a post as argument IsManager judges that post, without one the player, as in the line
    // for may_manage.
    row.lab_post.color = data().IsManager(member.position) ? inks.accent : inks.second
    if (member.online) WriteRich(row.rlb_online_time, ArmyWord.SeenNow)
    else WriteRich(row.rlb_online_time, ArmyWord.LastLogin, GetOutlineTimeDescStr(member.lastTime))
    row.rlb_online_time.visible = row.btn_more.visible = may_manage
    row.btn_exit.visible = is_self
    row.btn_info.visible = !is_self && !may_manage
    SetButtonTextIcon(row.btn_exit, Caption.LeaveTribe)
    SetButtonTextIcon(row.btn_info, Caption.View)
    this.Tap(row.btn_exit, () => ctrl().RequestExitArmy())
    this.Tap(row.btn_info, () => OpenCard(member.role_id))
    this.Tap(row.btn_more, () => {
      // The hand goes before the dialog opens. If it was shown, this stores step 2, which still
      // lets the dialog show its own hand for step 3.
      this.guide.Clear()
      OpenArmyPopup(UICreater.CreateLocalView(ArmyMemberHandleDialog, row.btn_more, member))
    })
    // Without a vice leader the first plain member stands right below the leader.
    this.guide.PointAt(row.btn_more, member === data().GetMemberList()[1])
  }
}
