/*
 * Runs the real invite controller and its data against a stubbed web request, socket send, clock
 * and message list. A typical test starts a request through the controller, hands the recorded
 * callback a reply with answer, then looks at what was sent, said or stored; others fill the data
 * directly. Controller, data and role are singletons shared by all tests, so beforeEach sets
 * channel and role again and empties the records.
 */
import { createHash } from 'node:crypto'
import { beforeEach, expect, test, vi } from 'vitest'
import code_scene from '../../../assets/scenes/invite/InviteCodeView'
import { TimeUtil } from '../../core/TimeUtil'
import { assign, page } from '../../engine'
import { ProtocalLogin } from '../../login/session/ProtocalLogin'
import { PhpNet } from '../../net/PhpNet'
import { ProtocalBase } from '../../net/ProtocalBase'
import { hostPage } from '../../platform/host_page'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { UICreater } from '../../ui/base/UICreater'
import { useScreens } from '../../ui/test-screens'
import type { InviteCodeView } from './InviteCodeView'
import { InviteFriendCtrl } from './InviteFriendCtrl'
import { InviteWord } from './InviteFriendData'

const said: string[] = []
useScreens({
  scenes: { InviteCodeView: code_scene },
  tables: { config_invite_friend: { words: InviteWord, invite_level: 20 } },
  classes: { SysInfoCtrl: { GetInstance: () => ({ AppendMsg: (_: number, text: string) => said.push(text) }) } },
})
vi.spyOn(PhpNet, 'GetChannelAccount').mockReturnValue('66_ann')
vi.spyOn(TimeUtil, 'ServerTime').mockReturnValue(500)
const web = vi.spyOn(PhpNet, 'RequestPhp').mockReturnValue()
/**
 * Calls the callback of the latest request with code 1, the only code RequestInvite accepts. The
 * call stays recorded, so one request can be answered several times.
 */
const answer = (reply: object) => web.mock.lastCall![4]!(1, JSON.stringify(reply))
const sent = vi.spyOn(ProtocalBase.prototype, 'Send').mockReturnValue()
const requests = () => sent.mock.calls.map(([id, , value]) => [id, value])

const ctrl = InviteFriendCtrl.GetInstance()
const data = ctrl.GetData()
const role = MainRoleInfo.GetInstance()

/**
 * Php_Key becomes KEY because the signatures expected below end with it.
 */
function playOn(DitchName: string, onMiniGame = false): void {
  assign(PlatformConfig, { DitchName, Php_Key: 'KEY' })
  PlatformSDK.onMiniGame = onMiniGame
}

// clearAllMocks forgets recorded calls but keeps the stubbed return values, so the spies above
// need no new setup.
beforeEach(() => {
  playOn('66')
  role.GetMainRoleId().SetRoleData(3, 4, 1001)
  ctrl.ResetData()
  said.length = 0
  vi.clearAllMocks()
})

// Only the mini-game binds the code from its query, and it does so before asking for its own. The
// last row has no endpoint to ask.
test.each([
  ['66', false, 'wb', ['get_code', 'invite_statis', 'check_bind']],
  ['zadede', false, 'pd', ['invite_statis']],
  ['zirove', true, 'gameapi', ['bind_code', 'get_code']],
  ['zirove', false, '', []],
])('the channel %s (mini-game: %s) asks its own endpoint for a new role', (channel, is_mini, folder, actions) => {
  playOn(channel, is_mini)
  hostPage.WXQuery = { invite_code: '1234' }
  ProtocalLogin.GetInstance().is_create_role = true
  ctrl.OnLoginComplete()
  // The folder is the last but one part of the URL's path, which tells the editions apart.
  const asked = web.mock.calls.map(([url, , params]) => [url.split('/').at(-2), params!.action])
  expect(asked).toEqual(actions.map(action => [folder, action]))
})

// The bars only make the fields readable and are taken out before hashing. A gift of 0 must still
// appear in the signed text, and a code goes in unescaped.
test.each([
  [() => ctrl.GetInviteFriendList(), 'invite_list|66|3|66_ann|1001|4|500|KEY'],
  [() => ctrl.BindInviteFriendCode('a&b'), 'bind_code|a&b|66|3|66_ann|1001|4|500|KEY'],
  [() => ctrl.GetEnInviteFriendReward(0), 'get_gift|66|3|66_ann|1001|4|0|500|KEY'],
])('request %# is signed as the endpoint expects', (request, signed) => {
  request()
  expect(web.mock.lastCall![2]!.sign).toBe(createHash('md5').update(signed.replaceAll('|', '')).digest('hex'))
})

// The same callback is answered three times. Channel 66 reports the 5 of over_20, the mini-game
// the 12 of invite_count, and the third reply is dropped because role 1002 now plays, so the total
// stays 0 after the reset.
test('a count is reported as its edition counts, and never for the next role', () => {
  const counts = { msg: 'success', data: { invite_count: 12, invite_level_info: { over_20: 5 } } }
  ctrl.GetInviteFriendCountInfo()
  answer(counts)
  playOn('zirove', true)
  answer(counts)
  ctrl.ResetData()
  role.GetMainRoleId().SetRoleData(3, 4, 1002)
  answer(counts)
  expect([requests().flat(), data.GetInviteFriendTotalNum()]).toEqual([[1657, 5, 1657, 12], 0])
})

// A reply without a known message falls back to BindFailed.
test('a failed bond says why, and no answer takes a bond back', () => {
  ctrl.BindInviteFriendCode('1')
  answer({ msg: 'alread_bind' })
  answer({})
  expect([said, data.IsBindFriend()]).toEqual([['AlreadyBound', 'BindFailed'], false])
  answer({ msg: 'success', data: { code_role_id: 7, code_role_name: 'Tom & Jo' } })
  // Logging in on channel 66 asks check_bind last, so the next answer goes to that request, and
  // its is_bind of false must not undo the bond.
  ctrl.OnLoginComplete()
  answer({ msg: 'success', data: { is_bind: false } })
  expect(data.IsBindFriend()).toBe(true)
})

// With 3 friends counted, tier 0 is claimed by the web list and tier 1 by the server's 2. Tier 2
// needs 3 and is claimable, tier 3 needs 4 and isn't, and tier 4 has enough friends but no server
// entry.
test('overseas a gift is claimed when either side says so, and claimable when both do', () => {
  data.SetInvitationGiftInfo([1, 2, 1, 1])
  data.SetInviteFriendCountInfo({ invite_level_info: { over_20: 3 }, get_gift_info: [0] })
  expect([1, 2, 3, 4, 1].map((needed, tier) => data.GetEnInvitationGiftStatus(tier, needed))).toEqual([2, 2, 1, 0, 0])
})

// The table's invite_level is 20, so level 20 is already too high and 19 still passes.
test.each([
  ['123', 19, InviteWord.WrongLength],
  ['1234', 19, InviteWord.OwnCode],
  ['4321', 20, InviteWord.InputHint],
  ['4321', 19, undefined],
])('the code %s at level %i is refused with %s', (code, level, refusal) => {
  data.SetMyInviteCode('1234')
  role.SetMainRoleLevel(level)
  expect(data.GetCodeRefusal(code)).toBe(refusal)
})

// Of 25 friends the first 5 drop out, leaving levels 5 to 24; 3 friends are padded with null up to
// 20.
test.each([
  [3, 0, null],
  [25, 5, { level: 24 }],
])('of %i friends the latest fill twenty places', (length, first, last) => {
  data.SetInviteFriendList(
    {},
    Array.from({ length }, (_, level) => ({ level })),
  )
  const shown = data.GetShownFriends()
  expect([shown.length, shown[0], shown[19]]).toEqual([20, { level: first }, last])
})

test('a mini-game asks for the reward of a share only with a card, which carries the code', () => {
  // ShareCard resolves its image against page.url, so it needs an absolute address here.
  vi.spyOn(page, 'url', 'get').mockReturnValue('https://game.example/')
  const share = vi.spyOn(PlatformAdapter, 'WXShareAppMessage').mockReturnValue()
  playOn('zirove', true)
  // The reset left no code, so this first call must neither share nor send 1654.
  ctrl.ShareDaily()
  data.SetMyInviteCode('1234')
  ctrl.ShareDaily()
  expect([share.mock.calls.map(([, , query]) => query), requests()]).toEqual([['invite_code=1234'], [[1654, 0]]])
})

test.each([true, false])('"copied" follows only a copy that worked: %s', is_copied => {
  vi.spyOn(page, 'copy').mockImplementation((_, done) => done(is_copied))
  data.SetMyInviteCode('1234')
  const view = UICreater.CreateView<InviteCodeView>('InviteCodeView')!
  view.OpenView()
  view.btn_copy.emit('tap')
  view.CloseView()
  expect(said).toEqual(is_copied ? ['Copied'] : [])
})
