import { byTap, type Openings, openScreen, over, until } from '../../dev/openings'
import { registry } from '../../registry'
import { UICreater } from '../../ui/base/UICreater'
import { ArmyAssistListDialog } from './chat/ArmyAssistListDialog'
import type { ArmyBaseView } from './home/ArmyBaseView'
import { ArmyMemberHandleDialog } from './members/ArmyMemberHandleDialog'
import type { ArmyMemberListView } from './members/ArmyMemberListView'
import { OpenArmyPopup } from './screens'

const data = () => registry.ArmyCtrl.GetInstance().GetData()
const inCamp = (view_key: string) => over('ArmyBaseView', () => UICreater.OpenView(view_key))

async function openActions(): Promise<void> {
  await openScreen('ArmyMemberListView')
  const { btn_apply_list } = UICreater.GetOpenedView<ArmyMemberListView>('ArmyMemberListView')!
  OpenArmyPopup(UICreater.CreateLocalView(ArmyMemberHandleDialog, btn_apply_list, data().GetMemberList().at(-1)!))
}

async function openHelpers(): Promise<void> {
  await openScreen('ArmyBaseView')
  const findRequest = () => data().help.GetHelpMsgObjList()[0]
  await until(findRequest, () => 'Nobody asks for help')
  const { btn_help } = UICreater.GetOpenedView<ArmyBaseView>('ArmyBaseView')!
  const helpers = data().help.GetArmyUserBeAssistList(findRequest()!.user_id)
  OpenArmyPopup(UICreater.CreateLocalView(ArmyAssistListDialog, btn_help, helpers))
}

export default {
  ArmyListView: () => UICreater.OpenView('ArmyListBGView'),
  ArmyCreateView: byTap('ArmyListView', 'btn_create'),
  ArmyMemberListView: byTap('ArmyBaseView', 'btn_member'),
  ArmyApplyView: byTap('ArmyMemberListView', 'btn_apply_list'),
  ArmyApplySettingView: inCamp('ArmyApplySettingBGView'),
  ArmyChangeNoticeView: inCamp('ArmyChangeNoticeViewBGView'),
  ArmyRenameView: inCamp('ArmyRenameViewBGView'),
  ArmyMemberHandleDialog: openActions,
  ArmyAssistListDialog: openHelpers,
} satisfies Openings
