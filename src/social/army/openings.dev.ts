/*
 * Tells the development tools how to bring up the army's screens, by view key. Some are reached by
 * a tap on another screen's button, some are opened over ArmyBaseView, and two dialogs that need a
 * member or a chat card have functions of their own.
 */
import { byTap, type Openings, openScreen, over, until } from '../../dev/openings'
import { shownBelow } from '../../dev/shown'
import { registry } from '../../registry'
import { UICreater } from '../../ui/base/UICreater'
import { ArmyHelpMsg } from './chat/ArmyHelpMsg'
import { ArmyMemberHandleDialog } from './members/ArmyMemberHandleDialog'
import type { ArmyMemberListView } from './members/ArmyMemberListView'
import { OpenArmyPopup } from './screens'

const data = () => registry.ArmyCtrl.GetInstance().GetData()
const inCamp = (view_key: string) => over('ArmyBaseView', () => UICreater.OpenView(view_key))

/**
 * Opens the list first, because the dialog needs a node on the stage as its anchor. It acts on the
 * last member, so the member list must not be empty.
 */
async function openActions(): Promise<void> {
  await openScreen('ArmyMemberListView')
  const { btn_apply_list } = UICreater.GetOpenedView<ArmyMemberListView>('ArmyMemberListView')!
  OpenArmyPopup(UICreater.CreateLocalView(ArmyMemberHandleDialog, btn_apply_list, data().GetMemberList().at(-1)!))
}

async function openHelpers(): Promise<void> {
  await openScreen('ArmyAssistView')
  const findCard = () =>
    [...shownBelow(UICreater.GetOpenedView('ArmyAssistView')!)].find(node => node instanceof ArmyHelpMsg)
  // The card may appear some time after the screen has opened, so it is looked for until it is
  // there.
  await until(findCard, () => 'Nobody asks for help')
  // The tap is emitted by hand, with an event that has nothing but the stop method.
  findCard()!.btn_detail.emit('tap', { stop() {} })
}

export default {
  // Opens the framed window, which has ArmyListView as its content.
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
