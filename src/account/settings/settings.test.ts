/*
 * Runs the settings and their views against stubbed tables, with the outgoing protocol messages
 * caught before they leave. The settings and the role are shared objects that outlive a single
 * test, so beforeEach closes the views, returns to role 1 and clears the records of messages and
 * requests. Most checks compare three things: the warnings shown, the requests sent and the state
 * left in the settings or the view.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import exchange from '../../../assets/scenes/settings/ExchangeView'
import sound_tab from '../../../assets/scenes/settings/SettingView'
import head_scene from '../../../assets/scenes/settings/UpdateHeadView'
import rename from '../../../assets/scenes/settings/UpdateRoleNameView'
import { CookieWrapper } from '../../core/CookieWrapper'
import { SoundManager } from '../../core/SoundManager'
import { SystemNoticeSettingType } from '../../declarations/notices'
import { loader, stage } from '../../engine'
import { PhpNet } from '../../net/PhpNet'
import { ProtocalBase } from '../../net/ProtocalBase'
import { hostPage } from '../../platform/host_page'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { PlatformSDK } from '../../platform/platform_sdk'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import type { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { OneRequest } from '../../ui/OneRequest'
import { useScreens } from '../../ui/test-screens'
import type { ExchangeView } from './ExchangeView'
import { UploadHead } from './own_head'
import { SettingCrtl } from './SettingCrtl'
import type { SettingView } from './SettingView'
import type { UpdateHeadView } from './UpdateHeadView'
import type { UpdateRoleNameView } from './UpdateRoleNameView'

const { SNST_MAIN_SWITCH, SNST_BOX, SNST_ROLE } = SystemNoticeSettingType
const said: string[] = []

useScreens({
  scenes: { ExchangeView: exchange, SettingView: sound_tab, UpdateHeadView: head_scene, UpdateRoleNameView: rename },
  tables: {
    config_rolecreate: { default_name: 'Newcomer' },
    config_notice_push: {
      notice_setting: [{}, {}, {}],
      resource_list: [{ max_level: 5 }],
      system_notice_setting: { 1: {}, 2: {} },
    },
    'language/language_mask': { need_filter: 1, MASK: ['Rude'] },
  },
  classes: { SysInfoCtrl: { GetInstance: () => ({ AppendMsg: (_: number, text: string) => said.push(text) }) } },
})
const sent = vi.spyOn(ProtocalBase.prototype, 'Send').mockReturnValue()
/**
 * Splicing empties the record, so each call returns only what was sent since the last one. The
 * second argument of Send is dropped; the message id and its values remain.
 */
const requests = () => sent.mock.calls.splice(0).map(([id, , ...values]) => [id, ...values])
vi.spyOn(PhpNet, 'IsHttps').mockReturnValue(false)

const settings = SettingCrtl.GetInstance().GetSettingData()
const role = MainRoleInfo.GetInstance()

/**
 * The id must be set first, because the role's cookies are then opened for that id. Calling this
 * again with another number switches roles within a test.
 */
function play(role_id: number): void {
  role.GetMainRoleId().SetRoleData(1, 1, role_id)
  CookieWrapper.GetInstance().InitAccountValue('ann')
  CookieWrapper.GetInstance().InitRoleValue(role.GetMainRoleId())
}

function open<View extends H5BaseView>(key: string): View {
  const view = UICreater.CreateView<View>(key)!
  view.OpenView()
  return view
}

beforeEach(() => {
  UICreater.CloseOtherView()
  play(1)
  said.length = 0
  sent.mockClear()
})

test('push switches go to the server by their slots, and levels stay on the device', () => {
  // Slot 0 belongs to nothing, so rows 0 to 2 read 1, 2 and 1. Only 1 means on, which leaves the
  // middle row off.
  settings.SetNoticeSettingList([0, 1, 2, 1])
  settings.SeNoticeInfoSwitch(2, false)
  settings.SeResourcesNoticeSwitch(0, true)
  settings.SeResourcesNoticeLevel(0, 3)
  // Row 2 of the push notices is slot 1 + 2 = 3, and resource row 0 is slot 20 + 0 = 20. The level
  // adds no request, since it goes into a cookie.
  expect(requests()).toEqual([
    [9585, 3, 0],
    [9585, 20, 1],
  ])
  expect(settings.GetNoticeInfoList().map(row => row.notice_switch)).toEqual([true, false, false])
  expect(settings.GetResourcesNoticeInfoList()).toMatchObject([{ level: 3, notice_switch: true }])
})

test("the main switch of the marquee hides every kind and changes none; no role gets another's switches", () => {
  const shown = () => [SNST_BOX, SNST_ROLE].map(kind => settings.GetSystemNoticeSwitch(kind))
  // Role 1 gets its slots here, so the undefined switch and the empty list seen later under role 2
  // show that slots are kept per role.
  settings.SetNoticeSettingList([0, 1])
  settings.SetSystemNoticeSwitch(SNST_BOX, false)
  settings.SetSystemNoticeSwitch(SNST_MAIN_SWITCH, false)
  expect(shown()).toEqual([false, false])
  // The list gives each kind's own switch: the first was turned off itself, while the second stays
  // on although the main switch is off.
  expect(settings.GetSystemNoticeInfoList().slice(0, 2)).toMatchObject([
    { notice_switch: false },
    { notice_switch: true },
  ])
  play(2)
  expect([shown(), settings.GetNoticeSwitch(), settings.GetNoticeInfoList()]).toEqual([[true, true], undefined, []])
  play(1)
  // Turning the main switch on again brings back the second kind only, as the first keeps its own
  // off.
  settings.SetSystemNoticeSwitch(SNST_MAIN_SWITCH, true)
  expect(shown()).toEqual([false, true])
})

test('a drag is heard at once and kept at its end, which a closed tab is too', () => {
  const volume = vi.spyOn(SoundManager.prototype, 'SetMusicVolume').mockReturnValue()
  const view = open<SettingView>('SettingView')
  const track = view.hslider_music
  // Turns a share of the track's width into a stage position; shares below 0 or above 1 lie
  // outside the track.
  const at = (part: number) => track.toStage(part * track.width, 0)
  track.find('bar')!.emit('press', at(1))
  for (const event of [at(2), at(-1), at(0.25)]) stage.emit('move', event)
  // The press and the move to 2 both give 100, the value already there, so no call is made. The
  // move to -1 is held at 0 and the one to 0.25 gives 25. The stored value is still 100, because
  // the drag has not ended.
  expect([volume.mock.calls, settings.GetMusicValue()]).toEqual([[[0], [25]], 100])
  // Worked out before closing, while the track still has its place on the stage.
  const later = at(0.9)
  view.CloseView()
  stage.emit('move', later)
  // Closing stored 25, and the move after it neither changed the volume nor the setting.
  expect([volume.mock.calls.length, settings.GetMusicValue()]).toEqual([2, 25])
})

// Words show up as their numbers because their texts are not among the tables. Seven Chinese
// characters or thirteen Latin letters are too long, while three Chinese characters with six Latin
// letters still pass.
test.each([
  ['   ', '40037'],
  ['c999#1', "A name can't contain special signs"],
  ['Rude', '40038'],
  ['一二三四五六七', '40043'],
  ['abcdefghijklm', '40043'],
  ['Newcomer', '40040'],
  ['一二三abcdef', undefined],
])('the name "%s" gets the warning %s', (name, warning) => {
  const view = open<UpdateRoleNameView>('UpdateRoleNameView')
  view.input_name.text = name
  view.btn_update.emit('tap')
  // A refused name sends nothing and leaves the view open; an accepted one sends a single request
  // and closes it.
  expect([said, requests(), view.is_open]).toEqual(warning ? [[warning], [], true] : [[], [[1469, name]], false])
})

test.each([
  [{ code: 0 }, '15188'],
  [{ code: '44' }, '15183'],
  [{ code: 45 }, '15186'],
  [{ code: 47 }, '15187'],
  [{}, '15187'],
  [undefined, '15182'],
])('the answer %j to a gift code reads as the word %s', (answer, word) => {
  // The fifth argument of RequestPhp is the callback. An undefined answer is reported with -1, as
  // a request that brought nothing back.
  vi.spyOn(PhpNet, 'RequestPhp').mockImplementationOnce((...[, , , , done]) => done?.(answer ? 1 : -1, '0', answer))
  const view = open<ExchangeView>('ExchangeView')
  view.input_name.text = ' '
  view.btn_update.emit('tap')
  expect(said).toEqual([word])
})

// Heads 1 and 120 lie outside the range of uploaded pictures, so the next one starts at its lowest
// number, 10; 57 lies inside and moves on by one.
test.each([
  [1, 10],
  [57, 58],
  [120, 10],
])('after the head %i a photo becomes the head %i, once it has arrived', (old_avatar, avatar) => {
  vi.spyOn(PlatformAdapter, 'ResizeJpegImage').mockReturnValue()
  const upload = vi.spyOn(PlatformAdapter, 'UploadImage').mockReturnValue()
  const failed = vi.fn()
  role.GetMainRoleInfo().avatar = old_avatar
  // The folders are cut off, then the space and the quotes go, which leaves mycat.jpg behind the
  // fixed prefix.
  UploadHead('../../my "cat".jpg', failed)
  const [order, , report] = upload.mock.lastCall!
  report(false)
  expect([order.filename, requests(), failed.mock.calls.length]).toEqual(['xxx_mycat.jpg', [], 1])
  report(true)
  // The upload remembers the role that started it, so a success reported under role 2 is ignored
  // and only the earlier one sends a request.
  play(2)
  report(true)
  expect(requests()).toEqual([[1468, avatar]])
})

test('a photo shows at once as the head, and so does the default; both go again when they fail', () => {
  vi.spyOn(PlatformAdapter, 'ResizeJpegImage').mockReturnValue()
  vi.spyOn(PlatformAdapter, 'OpenPhotoLibrary').mockImplementation((view, picked) => picked.call(view))
  const upload = vi.spyOn(PlatformAdapter, 'UploadImage').mockReturnValue()
  const change = vi.spyOn(OneRequest.prototype, 'Send').mockReturnValue()
  hostPage.OpenPhotoLibrary = { isSucceed: true, tmp_file_name: 'cat.jpg' }
  // This flag makes the view show the resized copy at once instead of waiting for the server.
  PlatformSDK.onWKWebView = true
  const address = vi.spyOn(PhpNet, 'RequestPhp')
  address.mockImplementation((...[, , , , done]) => done?.(1, '0', { is_check: 1, avatar_url: '//own' }))
  const load = vi.spyOn(loader, 'load').mockImplementation((_, options) => options?.done?.(true))
  role.GetMainRoleInfo().avatar = 15
  const { btn_upload, btn_resume, img_head } = open<UpdateHeadView>('UpdateHeadView')
  const pick = () => btn_upload.emit('tap')
  const fail = () => upload.mock.lastCall![2](false)
  const refuse = () => change.mock.lastCall![1]!()
  // Each step builds on the one before, so the order matters; the picture is read right after
  // every act.
  const shown = [pick, fail, () => btn_resume.emit('tap'), refuse].map(act => {
    act()
    return img_head.skin
  })
  // The failed upload and the refused default both lead back to the address the server gives for
  // head 15.
  expect(shown).toEqual(['custom_image_head/xxx_cat.jpg', '//own', 'res/icon/setting/head_0.png', '//own'])
  // The flag sits on a shared object, so it is put back by hand.
  PlatformSDK.onWKWebView = false
  for (const fake of [address, load, change]) fake.mockRestore()
})
