/*
 * Follows red dots from a change in the game's data to the picture on a widget. The real
 * controllers and the real table do the work, while screens are plain maps of widgets that are
 * made when asked for. A test changes the data, lets frames pass with `pass`, and then looks for
 * the dot. The controllers are shared by all the tests and keep their data, so each case has to
 * leave its dot unlit for those that follow.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import icons from '../../../assets/tables/config_icons'
import previews from '../../../assets/tables/config_new_function_preview'
import tasks from '../../../assets/tables/config_tasks'
import boxes from '../../../assets/tables/minigame/box/config_box'
import adventure from '../../../assets/tables/minigame/chance/config_chance'
import { EventSystem } from '../../core/EventSystem'
import { TimeUtil } from '../../core/TimeUtil'
import { BaseEventType, TaskEventName } from '../../declarations/events'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, type Label, type Picture, UiNode } from '../../engine'
import { ChapterRewardStatus, SCChanceInfo } from '../../modes/adventure/SCChanceInfo'
import { registry } from '../../registry'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { UICreater } from '../../ui/base/UICreater'
import { useScreens } from '../../ui/test-screens'
import { RecordItem } from '../task/RecordDataCtrl'
import { FunctionRemindCtrl } from './FunctionRemindCtrl'

/** Screens that are open, each with any widget that it is asked for. */
const views = new Map<string, Map<string, UiNode>>()
/**
 * Makes a widget on the first request and returns the same one afterwards, so the test looks at
 * the very node on which the dot was drawn. A view that isn't open has no widgets and gives null.
 */
const GetComp = (view_key: string, name: string) => {
  const widgets = views.get(view_key)
  if (widgets && !widgets.has(name)) widgets.set(name, new UiNode())
  return widgets?.get(name) ?? null
}
const HUB = 'main_navigate'
/**
 * Any member other than the two known ones is a function that does nothing, so controllers may
 * call the main screen freely.
 */
const hub = new Proxy(
  { IsMainUIOpened: () => true, GetComp: (name: string) => GetComp(HUB, name) },
  { get: (known, name) => known[name as keyof typeof known] ?? (() => {}) },
)
const tables: Record<string, unknown> = {
  config_icons: icons,
  config_new_function_preview: previews,
  config_tasks: tasks,
  'minigame/box/config_box': boxes,
  'minigame/chance/config_chance': adventure,
}

useScreens({ tables, classes: { MainNavigate: { GetInstance: () => hub } } })
vi.spyOn(TimeUtil, 'GetKaifuShowDay').mockReturnValue(1)
// The box case below counts on this: 1060 lies 60 ahead of it.
vi.spyOn(TimeUtil, 'ServerTime').mockReturnValue(1000)
vi.spyOn(UICreater, 'GetOpenedView').mockImplementation(
  key => (views.has(key!) ? { GetComp: (name: string) => GetComp(key!, name) } : null) as never,
)
// A visit to the adventure opens a view, and this stub keeps it from building a real one.
vi.spyOn(UICreater, 'CreateView').mockReturnValue({ OpenView() {} } as never)

const reminds = FunctionRemindCtrl.GetInstance()
const { Box, ChanceCtrl, CookieWrapper, MoneyCtrl, NewFunctionNoticeCtrl, RecordDataCtrl } = registry
const box = Box.GetInstance()
const gate = NewFunctionNoticeCtrl.GetInstance()
// The visit to the adventure is remembered in a cookie of the role, so account and role are set
// before any test runs.
CookieWrapper.GetInstance().InitAccountValue('hedgehog')
CookieWrapper.GetInstance().InitRoleValue(MainRoleInfo.GetInstance().GetMainRoleId())

/** Long enough for every dot that waits. */
function pass(): void {
  // Only one waiting dot is drawn a frame, and the table has fewer than 50 dots on the main
  // screen.
  for (let frame = 0; frame < 50; frame++) {
    // Events come first, since they put dots in the queue that the next line draws from.
    EventSystem.GetInstance().Update()
    reminds.Update()
  }
}
const dotOf = (widget: UiNode) => widget.find('remind_image') as Picture | null
/**
 * A dot that was never lit has no picture at all, which counts as unlit just like a hidden one.
 */
const isLit = (view_key: string, name: string) => !!dotOf(GetComp(view_key, name)!)?.visible

const money = (coin: number) => MoneyCtrl.GetInstance().SetMoney(0, 0, coin, 0, 0, '', false)
/**
 * The level is set before the event goes out, and the event waits for the next frame, so nothing
 * is redrawn until `pass` runs.
 */
function rise(level: number): void {
  MainRoleInfo.GetInstance().SetMainRoleLevel(level)
  EventSystem.GetInstance().FireNextFrame(BaseEventType.MAINROLE_LEVEL_UP, level, level - 1)
}
function finish(task_id: number): void {
  // The record is stored before the event, so a check that the event sets off already finds the
  // task done.
  const record = assign(new RecordItem(), { record_id: task_id, day_num: 1, total_num: 1 })
  RecordDataCtrl.GetInstance().UpdateRecordData(record)
  EventSystem.GetInstance().FireNextFrame(TaskEventName.TASK_COMPLETE, task_id)
}
const chapter = (status: ChapterRewardStatus) =>
  ChanceCtrl.GetInstance().SetChanceInfo(assign(new SCChanceInfo(), { chapter_reward_status: [status] }))
/**
 * One flag for each preview: 1 when its gift is claimed, 0 when it isn't.
 */
const gifts = (is_claimed: boolean) =>
  gate.SCNewFunctionPreviewReward(previews.preview_function.map(() => Number(is_claimed)))

// Without coins the first case starts with its dot unlit.
money(0)

/**
 * The third item of this row lists the prices of the steps. `prices[0]` pays for the first one,
 * and one coin less doesn't; a status with `prices.length` steps has them all.
 */
const [, , prices] = boxes.box_upgrade_info[1]!
const visit = () => registry.IconOpenFunc.OpenByIconType(IconType.Adventure)

beforeEach(() => {
  views.clear()
  // A new map drops the widgets and the dots drawn on them in the test before.
  views.set(HUB, new Map())
  // Must come before the next line, because `OnMainUIOpened` does nothing while the controller is
  // still enabled.
  reminds.ResetData()
  reminds.OnMainUIOpened()
})

test.each<[string, [view_key: string, name: string], on: () => void, off: () => void]>([
  ['coins for a better box', [HUB, 'btn_level_bg'], () => money(prices[0]!), () => money(prices[0]! - 1)],
  ['the same within its window', ['BoxRewardView', 'buy_btn'], () => money(prices[0]!), () => money(0)],
  [
    'a box that is ready to grow, until it grows',
    [HUB, 'btn_level_bg'],
    () => box.BoxStatusUpdate(0, prices.length, 0, 0),
    () => box.BoxStatusUpdate(0, prices.length, 1060, 0),
  ],
  [
    'boxes that open by themselves, until they are looked at',
    [HUB, 'btn_box_setting'],
    () => rise(boxes.auto_open_box_unlock_level),
    () => box.NotifyAutoOpenSettingViewOpen(),
  ],
  [
    'the gift for a feature that has opened',
    [HUB, 'icon_new_function_preview'],
    () => {
      gifts(false)
      rise(2)
    },
    () => gifts(true),
  ],
  [
    'the adventure once its task is done, until a visit',
    [HUB, 'icon_adventure'],
    () => finish(adventure.open_prepose_task_id),
    visit,
  ],
  [
    "a chapter's reward",
    [HUB, 'icon_adventure'],
    () => chapter(ChapterRewardStatus.CanReceive),
    () => chapter(ChapterRewardStatus.Received),
  ],
])('a dot comes and goes with %s', (_what, place, on, off) => {
  // Opens the window of the case if it isn't there, and keeps the main screen's map where that is
  // the place.
  views.set(place[0], views.get(place[0]) ?? new Map())
  pass()
  expect(isLit(...place)).toBe(false)
  on()
  pass()
  expect(isLit(...place)).toBe(true)
  off()
  pass()
  expect(isLit(...place)).toBe(false)
})

test('one waiting dot a frame, each once, and none for a window that is closed', () => {
  const asked: string[] = []
  // `push` returns the new length, so the answer is true and the call is noted at the same time.
  const answer = (name: string) => () => ({
    GetRemind: () => asked.push(name) > 0,
    GetTaskRemind: () => asked.push(name) > 0,
  })
  Object.assign(PublicClass, {
    MailCtrl: { GetInstance: answer('mail') },
    TradeCtrl: { GetInstance: answer('trade') },
    ShopCtrl: { GetInstance: answer('shop') },
  })
  const { ICON_MAIL, TRADE_TASK_TAB, MAIN_NAVIGATE_SHOP } = FunctionRemindType
  // The trade window is closed and mail is named twice, so of four requests only mail and shop
  // should be asked.
  for (const kind of [TRADE_TASK_TAB, ICON_MAIL, MAIN_NAVIGATE_SHOP, ICON_MAIL]) reminds.CheckRemind(kind)
  expect(asked).toEqual([])
  // Trade is first in the queue but has no place to draw, so the same frame goes on to mail.
  reminds.Update()
  expect(asked).toEqual(['mail'])
  reminds.Update()
  reminds.Update()
  expect(asked).toEqual(['mail', 'shop'])

  reminds.CheckRemind(ICON_MAIL)
  reminds.ResetData()
  // The reset has emptied the queue and disabled the controller, so this request is dropped as
  // well.
  reminds.CheckRemind(ICON_MAIL)
  reminds.Update()
  expect(asked).toEqual(['mail', 'shop'])
})

test('a dot keeps its place and picture, and shows a count', () => {
  const widget = new UiNode()
  // Nothing to show and no picture yet, so none is made.
  reminds.ShowRemind(widget, 0)
  expect(dotOf(widget)).toBe(null)
  // Both kinds of place are given, and the position wins: the dot sits at 20, 30.
  reminds.ShowRemind(widget, 3, [20, 30], [5, 5])
  const dot = dotOf(widget)!
  const label = dot.find('remind_count_lab') as Label
  expect([dot.skin, dot.x, dot.y, label.visible]).toEqual(['rsl_img/tip2.png', 20, 30, true])
  // The picture with room for a count stays, as does the place; only the label is hidden.
  reminds.ShowRemind(widget, true)
  expect([dot.skin, dot.x, dot.visible, label.visible]).toEqual(['rsl_img/tip2.png', 20, true, false])
  reminds.ShowRemind(widget, false)
  expect([dotOf(widget), dot.visible]).toEqual([dot, false])
})
