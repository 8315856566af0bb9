import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import ArmyApplySettingView from '../../../assets/scenes/army/ArmyApplySettingView'
import ArmyApplyView from '../../../assets/scenes/army/ArmyApplyView'
import ArmyAssistView from '../../../assets/scenes/army/ArmyAssistView'
import ArmyBaseView from '../../../assets/scenes/army/ArmyBaseView'
import ArmyChangeNoticeView from '../../../assets/scenes/army/ArmyChangeNoticeView'
import ArmyCreateView from '../../../assets/scenes/army/ArmyCreateView'
import ArmyListView from '../../../assets/scenes/army/ArmyListView'
import ArmyMemberListView from '../../../assets/scenes/army/ArmyMemberListView'
import CommonBGDialog from '../../../assets/scenes/common/CommonBGDialog'
import MessageBox from '../../../assets/scenes/common/MessageBox'
import config_army from '../../../assets/tables/config_army'
import config_chat from '../../../assets/tables/config_chat'
import config_color from '../../../assets/tables/preload/config_color'
import { DAY, HOUR } from '../../../server/calendar'
import { now } from '../../../server/clock'
import type { Role } from '../../../server/role'
import { type Army, findArmy, foundArmy } from '../../../server/rules/army/armies'
import { tellApplied, tellMembership } from '../../../server/rules/army/messages'
import { boxes } from '../../../server/rules/hero/boxes'
import { idOf } from '../../../server/rules/social/names'
import { game, type Player, play } from '../../../server/test-play'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { TimeUtil } from '../../core/TimeUtil'
import { PlayerRichText } from '../../core/text/TextMarkup'
import { ApplySetType, ArmyPost, ArmyReqType } from '../../declarations/features/army'
import { assign, type Cell, clock, input, type List, type UiNode } from '../../engine'
import { RoleId } from '../../net/RoleId'
import { open_views } from '../../ui/base/LiveViews'
import { UICreater, type View } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import { useLine } from '../test-line'
import { ArmyCtrl } from './ArmyCtrl'
import type { ArmyHelpMsg } from './chat/ArmyHelpMsg'
import type { ArmyBaseView as Home } from './home/ArmyBaseView'
import type { ArmyApplySettingView as Settings } from './joining/ArmyApplySettingView'
import type { ArmyCreateView as Creation } from './joining/ArmyCreateView'
import { GetOutlineTimeDescStr } from './members/ArmyMemberListView'
import { ProtocalArmy } from './ProtocalArmy'
import { ArmyMemberInfo } from './records'

const { AP_LEADER, AP_VICE_LEADER, AP_MEMBER } = ArmyPost
const one = (fake: object) => ({ GetInstance: () => fake })
const said: string[] = []

useScreens({
  scenes: {
    ArmyApplySettingView,
    ArmyApplyView,
    ArmyAssistView,
    ArmyBaseView,
    ArmyChangeNoticeView,
    ArmyCreateView,
    ArmyListView,
    ArmyMemberListView,
    CommonBGDialog,
    MessageBox,
  },
  tables: english({ config_army, config_chat }),
  classes: {
    EffectMgr: one({ CreateSpineEffect() {} }),
    FunctionRemindCtrl: one({ CheckRemind() {} }),
    MainNavigate: one({ UpdateMainIconStatus() {} }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: () => true }),
    SysInfoCtrl: one({ AppendMsg: (_type: number, text: string) => said.push(text) }),
  },
})
vi.spyOn(JsonConfigManager.prototype, 'GetPreLoadConfigJson').mockReturnValue(english(config_color))
vi.spyOn(TimeUtil, 'ServerTime').mockImplementation(now)
const line = useLine()
ProtocalArmy.GetInstance()
const ctrl = ArmyCtrl.GetInstance()
const data = ctrl.GetData()
/** The client plays `me`; the rich role leads. */
let me: Role
let leader: Player
let army: Army

beforeEach(() => {
  leader = play('rich')
  army = findArmy(leader.role)!
  me = play('me', { level: 20 }).role
  line.connect(me)
  ctrl.OnLoginComplete()
  said.length = 0
})
afterEach(() => {
  ctrl.CloseAllView()
  clock.step(1000)
  ctrl.ResetData()
})

const view = <T extends View>(key: string) => UICreater.GetOpenedView<T>(key)!
const shown = () => [...open_views].map(({ scene_name }) => scene_name)
const rowsOf = <T>(key: string) => {
  // However busy the machine is, each frame draws a row.
  for (let frame = 0; frame < 20; frame++) clock.step(25)
  const { box_list } = view<View & { box_list: List }>(key)
  return box_list.items.map((_, index) => box_list.cellAt(index) as Cell<T> & Record<string, UiNode>)
}

function tap(part: UiNode | undefined): void {
  part!.emit('tap', { stop() {} })
  line.deliver()
}

function open(...keys: string[]): void {
  for (const key of keys) UICreater.OpenView(key)
  line.deliver()
}

function lead(id: number, value = 0): void {
  leader.send(id, 'hhii', ...idOf(me), value)
  line.deliver()
}

function beMember(post: ArmyPost): void {
  army.members.set(me.id, { post, joined: now() })
  tellMembership(me)
  line.deliver()
}

test('the screens follow from the application to a post and back', () => {
  open('ArmyListBGView')
  const row = () => rowsOf<{ army_id: number }>('ArmyListView').find(({ item }) => item.army_id === army.id)!
  tap(row().btn_join)
  expect(row().btn_join!.gray).toBe(true)

  lead(12051, 1)
  expect(shown()).toEqual(['ArmyBaseView'])
  const home = view<Home>('ArmyBaseView')
  const rights = () => [
    home.btn_setting.visible,
    ctrl.reminds.GetArmyApplyRemind(),
    UICreater.IsViewOpen('ArmyApplyView'),
  ]
  expect([home.rlb_member_num.markup, rights()]).toEqual([
    expect.stringContaining('Member Count: 7/30'),
    [false, false, false],
  ])

  lead(12056, AP_VICE_LEADER)
  open('ArmyApplyBGView')
  expect(rights()).toEqual([true, true, true])
  lead(12056, AP_MEMBER)
  expect(rights()).toEqual([false, false, false])

  lead(12056, AP_LEADER)
  expect([home.btn_rename.visible, said]).toEqual([true, ['Congrats! You have been appointed as the tribe leader.']])
})

test('being removed closes every screen and question, and the settings on show go nowhere', () => {
  beMember(AP_VICE_LEADER)
  open(
    'ArmyBaseView',
    'ArmyMemberListBGView',
    'ArmyApplyBGView',
    'ArmyApplySettingBGView',
    'ArmyChangeNoticeViewBGView',
  )
  open('ArmyAssistView')
  ctrl.RequestExitArmy()
  expect(shown()).toContain('MessageBox')
  line.sent = []
  lead(12055)
  clock.step(1000)
  expect([shown(), line.sent, data.GetArmySettingInfo(), ctrl.reminds.GetArmyRemind()]).toEqual([
    [],
    [],
    undefined,
    false,
  ])
})

test('settings are sent on closing, but only those that this opening was told', () => {
  beMember(AP_VICE_LEADER)
  open('ArmyApplySettingBGView')
  const settings = view<Settings>('ArmyApplySettingView')
  for (const part of [settings.btn_add_agree, settings.btn_add_agree, settings.btn_add_agree, settings.btn_sub_search])
    tap(part)
  settings.CloseView()
  expect([army.policy, army.isSearchable]).toEqual([ApplySetType.AST_ARMY_AGREE, false])
  army.policy = ApplySetType.AST_ARMY_REFUSE
  UICreater.OpenView('ArmyApplySettingBGView')
  view('ArmyApplySettingView').CloseView()
  expect(army.policy).toBe(ApplySetType.AST_ARMY_REFUSE)
})

test('after a reconnect the camp shows the requests again, and no settings of before are left to send', () => {
  beMember(AP_VICE_LEADER)
  open('ArmyBaseView', 'ArmyApplySettingBGView')
  line.sent = []
  ctrl.ResetData(false)
  beMember(AP_VICE_LEADER)
  clock.step(1000)
  expect([shown(), data.help.GetHelpMsgObjList().length]).toEqual([['ArmyBaseView'], 1])
  expect(line.sent).not.toContain(12155)
})

const CAMP = 'ArmyBaseView'

test.each<[string, () => void, string[]]>([
  ['stays with the post', () => {}, [CAMP, 'CommonBGDialog', 'ArmyChangeNoticeView']],
  ['goes with the post', () => army.members.set(me.id, { post: AP_MEMBER, joined: now() }), [CAMP]],
  ['goes with the tribe and its camp', () => army.members.delete(me.id), []],
  [
    'goes when the tribe is another',
    () => {
      army.members.delete(me.id)
      foundArmy(me, 'Larks')
    },
    [CAMP],
  ],
])('a notice that is being written through a reconnect %s', (_, happens, screens) => {
  beMember(AP_VICE_LEADER)
  open(CAMP, 'ArmyChangeNoticeViewBGView')
  ctrl.ResetData(false)
  happens()
  tellMembership(me)
  line.deliver()
  clock.step(1000)
  expect(shown()).toEqual(screens)
})

test('who looks for a tribe, or names a new one, goes on after a reconnect', () => {
  open('ArmyListBGView', 'ArmyCreateBGView')
  const form = view<Creation>('ArmyCreateView')
  const rows = rowsOf('ArmyListView').length
  ctrl.ResetData(false)
  tellMembership(me)
  tellApplied(me)
  line.deliver()
  clock.step(1000)
  expect([form.is_open, rowsOf('ArmyListView').length]).toEqual([true, rows])
})

test('a double tap on an applicant decides on that one alone', () => {
  beMember(AP_VICE_LEADER)
  ctrl.RequestMemberApplyList()
  open('ArmyApplyBGView')
  const { btn_agree } = rowsOf('ArmyApplyView')[0]!
  const { x, y } = btn_agree!.toStage(btn_agree!.width / 2, btn_agree!.height / 2)
  for (let taps = 0; taps < 2; taps++) {
    input.press(1, x, y)
    input.release(1, x, y)
    line.deliver()
    clock.step(100)
  }
  expect([army.applications.size, data.GetMemberNum()]).toEqual([1, 8])
})

test('a request for help shows as a card, and its button shortens the wait once', () => {
  beMember(AP_MEMBER)
  open('ArmyBaseView')
  const home = view<Home>('ArmyBaseView')
  const card = () => home.box_chat_1.children[0]!.children[0] as ArmyHelpMsg
  boxes(leader.role).upgradeEnd = now() + HOUR
  leader.send(2798, 'iii', ArmyReqType.ART_BOX_ASSIST, 0, 0)
  line.deliver()
  expect([card().dataSource!.user_name, home.img_chat_tip.visible]).toEqual(['Rich', true])
  tap(card().btn_help)
  expect([boxes(leader.role).upgradeEnd - now(), card().btn_help.disabled]).toEqual([HOUR - 600, true])

  // The whole list tells the same as the changes did.
  ctrl.channel.CSGetArmyAssistInfo()
  line.deliver()
  expect([card().dataSource!.assist_num, card().btn_help.disabled]).toEqual([1, true])
  tap(home.btn_up_down)
  ctrl.channel.OnAddNewArmyMsg(false)
  expect([home.img_chat_tip.visible, ctrl.reminds.GetArmyChatRemind()]).toEqual([false, false])
})

test('names and notices show as they were typed', () => {
  const notice = '<a href="x">{c1}</a>'
  assign(army, { name: '<i2003>{p1}', notice })
  beMember(AP_MEMBER)
  open('ArmyBaseView')
  const { lb_army_name, rlb_welcome } = view<Home>('ArmyBaseView')
  expect([lb_army_name.text, rlb_welcome.markup]).toEqual([army.name, expect.stringContaining(PlayerRichText(notice))])
})

test.each([
  ['  ', 'Enter the tribe name'],
  ['一二三四五六七', 'Tribe name has exceeded the max length'],
  ['Twelve chars', 'Insufficient shells, unable to create a tribe'],
])('the name "%s" is answered with "%s", and the form stays', (name, answer) => {
  open('ArmyCreateBGView')
  const form = view<Creation>('ArmyCreateView')
  form.txt_input.text = name
  tap(form.btn_ok)
  expect([said, form.is_open, findArmy(me)]).toEqual([[answer], true, undefined])
})

test('members stand by post, then presence, then the time they left, then name', () => {
  const member = (role_name: string, position: ArmyPost, lastTime: number) =>
    assign(new ArmyMemberInfo(), { role_name, position, lastTime, online: !lastTime, role_id: new RoleId() })
  const plain = Object.entries({ C: 500, Ann: 0, D: 900, Bob: 0 }).map(([name, left]) => member(name, AP_MEMBER, left))
  data.SetArmyMemberList([
    member('V1', AP_VICE_LEADER, 5),
    ...plain,
    member('V2', AP_VICE_LEADER, 0),
    member('L', AP_LEADER, 1),
  ])
  expect(data.GetMemberList().map(({ role_name }) => role_name)).toEqual(['L', 'V1', 'V2', 'Bob', 'Ann', 'D', 'C'])
})

test('a member who goes is marked, and the time since counts in calendar days', () => {
  beMember(AP_MEMBER)
  game.leave(leader.role)
  line.deliver()
  expect(data.GetMemberList()[0]).toMatchObject({ online: false, lastTime: now() })
  const since = [0, DAY, 45 * DAY, 400 * DAY].map(age => GetOutlineTimeDescStr(now() - age))
  expect(since).toEqual(['the day', '1 day ago', '1 month ago', '1 year ago'])
})
