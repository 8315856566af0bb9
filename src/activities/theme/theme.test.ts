/*
 * Runs the theme's client together with the server's rules in one process. The line carries
 * messages between the two, advance moves the server's time and clock.step the client's, and
 * definitions wait in downloads until a test answers them. A usual test logs in, downloads and
 * then opens a tab, in this order, because the theme's icon stays away until its definitions are
 * there. The controllers are shared by all tests and are reset after each one.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import config_activity_theme from '../../../assets/tables/config_activity_theme'
import { draws } from '../../../assets/theme/definitions'
import * as pages from '../../../assets/theme/scenes'
import { CLOVER } from '../../../assets/theme/themes'
import config_items from '../../../generated/items'
import { DAY } from '../../../server/calendar'
import { advance, now } from '../../../server/clock'
import type { Role } from '../../../server/role'
import { countOf, give } from '../../../server/rules/economy/goods'
import { Deed, did } from '../../../server/rules/progress/deeds'
import { game, play } from '../../../server/test-play'
import { TimeUtil } from '../../core/TimeUtil'
import { DailyActivityType } from '../../declarations/features/scheduled'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, type UiNode } from '../../engine'
import { PhpNet } from '../../net/PhpNet'
import { GameUtil } from '../../platform/GameUtil'
import { BagCtrl } from '../../role/BagCtrl'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { UserInfo } from '../../role/UserInfo'
import { useLine } from '../../social/test-line'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import type { Gain } from '../../ui/widgets/items/GetNewItemView'
import { SysInfoCtrl } from '../../ui/widgets/messages/SysInfoCtrl'
import { DailyActivityCtrl } from '../scheduled/DailyActivityCtrl'
import { owners } from '../scheduled/owners'
import { ProtocalDailyActivity } from '../scheduled/ProtocalDailyActivity'
import type { ActivityThemeBGView } from './ActivityThemeBGView'
import { ActivityThemeCtrl } from './ActivityThemeCtrl'
import type { ActivityThemeDrawView } from './ActivityThemeDrawView'
import { ProtocalDailyTheme } from './ProtocalDailyTheme'
import type { ActivityThemeTaskView } from './tab_views'

const { DAT_ACTIVITY_WEEK: WEEK, DAT_ACTIVITY_THEME_TASK: TASKS, DAT_ACTIVITY_THEME_DRAW: DRAW } = DailyActivityType
const one = (fake: object) => ({ GetInstance: () => fake })
const icons = new Set<IconType>()
/**
 * One entry for each time the reward window was opened, with the gains it was given.
 */
const shown: (readonly Gain[])[] = []
const said: string[] = []
/** Definitions that have been asked for and not answered yet. */
let downloads: { path: string; answer(text?: string): void }[] = []
let role: Role

// Scenes are there for looks 1 and 2, which the tests move between. Of the classes, MainNavigate
// and GetNewItemCtrl write down what they are told, in icons and shown; the others do nothing when
// called.
useScreens({
  scenes: {
    ActivityThemeBGView: pages.themeWindow(1),
    ActivityThemeTaskView: pages.taskPage(1),
    ActivityThemeDrawView: pages.drawPage(1),
    ActivityThemeBGView2: pages.themeWindow(2),
    ActivityThemeTaskView2: pages.taskPage(2),
  },
  tables: english({ config_items, config_activity_theme }),
  classes: {
    MainNavigate: one({
      AddIcon: (icon: IconType) => icons.add(icon),
      RemoveIcon: (icon: IconType) => icons.delete(icon),
      GetActivityIcon() {},
    }),
    GetNewItemCtrl: one({ OpenView: (gains: Gain[]) => shown.push(gains) }),
    ModelResMgr: one({ CreateRole() {} }),
    EffectMgr: one({ CreateSpineEffect() {} }),
    FunctionRemindCtrl: one({ ShowRemind() {} }),
  },
})
// Gives the weekly activity an owner whose callbacks do nothing, so the timetable can start and
// end it here.
owners.set(WEEK, () => ({ BaseStartCallback() {}, BaseEndCallback() {} }))
// Ties the client's idea of server time to the server's own clock, so that advance moves both.
vi.spyOn(TimeUtil, 'ServerTime').mockImplementation(now)
// Counts come straight from the server's role, whichever one is logged in at the time of the call.
vi.spyOn(BagCtrl.prototype, 'GetBagItemNumById').mockImplementation(id => countOf(role, id!))
vi.spyOn(BagCtrl.prototype, 'GetItemInfoById').mockImplementation(id => ItemCommonInfo.CreateItemInfo(id, 1))
vi.spyOn(SysInfoCtrl.prototype, 'AppendMsg').mockImplementation((_, text) => void said.push(text ?? ''))
vi.spyOn(PhpNet, 'RequestPhp').mockImplementation((url, _post, _params, _caller, done) => {
  const path = url.slice(PhpNet.GetBaseUrl().length)
  // Without an argument, the answer is what the server's own handler gives for the path, worked
  // out when answer is called. A test may pass another text instead.
  downloads.push({ path, answer: (text = String(game.handlerOf(path)!(null!, null!))) => done!(1, text) })
})
const shows_pay = vi.spyOn(GameUtil, 'IsWXSDKShowPay')
const line = useLine()
// The theme's messages are registered in the constructor, so the instances are made before the
// first login sends any.
for (const messages of [ProtocalDailyActivity, ProtocalDailyTheme]) messages.GetInstance()
const schedule = DailyActivityCtrl.GetInstance()
const ctrl = ActivityThemeCtrl.GetInstance()

beforeEach(() => {
  downloads = []
  // Emptied in place, as the recorders above hold on to these very arrays.
  shown.length = said.length = 0
  shows_pay.mockReturnValue(true)
})
afterEach(() => {
  schedule.ResetData()
  ctrl.ResetData()
})

/**
 * Level 13 is enough for the theme to open; the tests about levels log in at 12 to stay just below
 * it.
 */
function logIn(level = 13): void {
  role = play('ann', { level }).role
  // The line is connected before the role enters, so that what the server sends on entering can be
  // delivered afterwards.
  line.connect(role)
  game.enter(role)
  line.deliver()
}

/** Takes one definition out of those that wait for their answer. */
const take = (name: string) =>
  downloads.splice(
    downloads.findIndex(({ path }) => path.includes(name)),
    1,
  )[0]!

function download(): void {
  // The list is emptied before the first answer runs, so a request made by an answer waits for the
  // next download.
  for (const { answer } of downloads.splice(0)) answer()
}

/** Seconds of the server pass at once; the client lives through the last moment of them. */
function wait(seconds: number, ms = 1100): void {
  advance(seconds)
  // The default of 1100 ms makes 22 steps of 50 ms, a little over one second, with the timetable
  // updated after every step.
  for (let time = 0; time < ms; time += 50) {
    clock.step(50)
    schedule.Update(0.05, clock.now / 1000)
  }
}

function open(kind: DailyActivityType): void {
  ctrl.OpenActivityThemeView(kind)
  // Eight steps of client time let the window open; the server's time stands still.
  wait(0, 400)
}

const tap = (node: UiNode) => node.emit('tap', { stop() {} })
const hasIcon = () => icons.has(IconType.ThemeActivity)

/** Announces the running run of every theme kind again, with other times. */
function reschedule(times: { start_time?: number; end_time?: number }): void {
  // Needs a login first, since the new times are laid over the information that the timetable
  // already has.
  for (const kind of owners.keys()) schedule.SetActivityInfo(kind, { ...schedule.GetActivityInfo(kind)!, ...times })
}

describe('the timetable', () => {
  test('a theme ends with its window open, and the next one comes in its own look', () => {
    logIn()
    expect(hasIcon()).toBe(false)
    download()
    open(TASKS)
    expect([hasIcon(), UICreater.IsViewOpen('ActivityThemeTaskView')]).toEqual([true, true])

    // The first theme's week passes, and the client takes down icon and window before any message
    // about the next run is delivered.
    wait(7 * DAY)
    expect([hasIcon(), UICreater.IsViewOpen('ActivityThemeBGView')]).toEqual([false, false])
    line.deliver()
    // The new run has been announced, but the icon waits for its definition.
    expect([hasIcon(), schedule.GetConfigData(TASKS)]).toEqual([false, undefined])
    download()
    open(TASKS)
    expect([hasIcon(), UICreater.IsViewOpen('ActivityThemeTaskView2')]).toEqual([true, true])
  })

  // In turn: no text, JSON that breaks off, null, data that is no list, and an empty list.
  test.each(['', '{"data": [', 'null', '{"data": 5}', '{"data": []}'])('the definition %j opens nothing', text => {
    logIn()
    take('draw').answer(text)
    download()
    wait(1)
    // A draw without a usable definition holds back the icon that the theme's activities share,
    // while the tasks and the weekly activity open by themselves.
    expect([hasIcon(), ...[DRAW, TASKS, WEEK].map(kind => schedule.GetOpenState(kind))]).toEqual([
      false,
      false,
      true,
      true,
    ])

    // Announcing the draw again makes the client ask for its definition once more, and this time
    // the proper one arrives.
    role.push(12202, 'i', DRAW)
    line.deliver()
    download()
    expect(hasIcon()).toBe(true)
  })

  test('a late definition holds back its own activity alone', () => {
    logIn()
    const late = take('week')
    download()
    expect([hasIcon(), schedule.GetOpenState(WEEK)]).toEqual([true, false])
    late.answer()
    expect(schedule.GetOpenState(WEEK)).toBe(true)
  })

  test('a definition with broken lists shows an empty tab', () => {
    logIn()
    // Neither 7 nor null is a row, so the list comes out empty while the theme still opens.
    take('task').answer(JSON.stringify({ data: [{ theme_type: 1, task_list: [7, null] }] }))
    download()
    expect([hasIcon(), ctrl.tasks.GetTaskConfigList()]).toEqual([true, []])
  })

  test('an answer for an older run is dropped', () => {
    logIn()
    // Sets the first week's requests aside, to be answered after the second week's definitions are
    // in.
    const late = downloads.splice(0)
    wait(7 * DAY)
    line.deliver()
    download()
    for (const { answer } of late) answer()
    // An old answer that was accepted would bring back the run that has ended, with no time
    // remaining.
    expect(schedule.GetActivityRemainTime(TASKS)).toBeGreaterThan(6 * DAY)
  })

  test('a prolonged run lasts to its new end, whether its definition comes again or not', () => {
    logIn()
    download()
    reschedule({ end_time: now() + 10 })
    reschedule({ end_time: now() + 100 })
    // At exactly the new end the icon is still there, and one second later it is gone. The earlier
    // end, after 10 seconds, no longer counts.
    wait(100)
    expect(hasIcon()).toBe(true)
    wait(1)
    expect(hasIcon()).toBe(false)
  })

  test.each([
    ['before the start', 0],
    ['after the start', 60],
  ])('it opens for a role that reaches its level %s', (_, before) => {
    logIn(12)
    reschedule({ start_time: now() + 50 })
    download()
    wait(before)
    expect(hasIcon()).toBe(false)
    PublicClass.MainRoleInfo.GetInstance().SetMainRoleLevel(13)
    // Both cases stop 60 seconds in, 10 after the start. In the first the level comes before the
    // start; in the second the start has passed and the level alone opens the theme.
    wait(60 - before)
    expect(hasIcon()).toBe(true)
  })

  test("records reach their kind's owner: a whole list once, new ones one by one", () => {
    const [own, all] = [vi.fn(), vi.fn()]
    Object.assign(ctrl, { MyRecordCallback: own, GlobalRecordCallback: all })
    logIn()
    // The second field tells a whole list, 0, from new records, 1, and the fourth gives their
    // number.
    role.push(4552, 'ccccHhi', DRAW, 0, 0, 1, 3001, 1, 0)
    role.push(4552, 'ccccHhiHhi', DRAW, 1, 0, 2, 3002, 2, 0, 3004, 3, 7)
    role.push(12951, 'hhs64Hhi', DRAW, 1, 'Bob', 3001, 1, 0)
    role.push(12952, 'is64Hhi', DRAW, 'Eve', 3002, 2, 0)
    line.deliver()
    const names = schedule
      .GetData()
      .GetDailyActivityRecordInfo(DRAW)!
      .map(({ user_name }) => user_name)
    // The whole list calls the owner once without a record; the two new records call it once each,
    // the last with its param0 of 7.
    expect(own.mock.calls).toEqual([[], [{ item_id: 3002, num: 2, param0: 0 }], [{ item_id: 3004, num: 3, param0: 7 }]])
    expect([all.mock.calls.length, names]).toEqual([2, ['Bob', 'Eve']])
  })

  test("the platform's name stays one part of the path", () => {
    const { plat_name } = UserInfo
    UserInfo.plat_name = '../a?b'
    logIn()
    // Put back before the expectation, so that a failure here can't carry the odd name into later
    // tests.
    UserInfo.plat_name = plat_name
    // The slash and the question mark of the name are encoded, so it can neither add a part to the
    // path nor begin a query.
    expect(take('task').path).toBe('static/..%2Fa%3Fb/0/web/out/activity/1_activity_theme_task_tova.json')
  })
})

describe('the window', () => {
  test('without paid content the gifts have no tab and hold nothing back', () => {
    shows_pay.mockReturnValue(false)
    logIn()
    // The gift definition is thrown away unanswered, so the window opening at all shows that
    // nothing waits for it.
    downloads = downloads.filter(({ path }) => !path.includes('gift'))
    download()
    open(TASKS)
    const tabs = UICreater.GetOpenedView<ActivityThemeBGView>('ActivityThemeBGView')!.list_tab_btn
    expect([tabs.items.length, tabs.x]).toEqual([3, 266])
  })

  // The two flags tell whether the window is open with its remaining time unchanged before the
  // definitions arrive, and whether it is open after them.
  test.each([
    ['goes on while its definitions are on their way', () => {}, [true, true]],
    ['closes once it knows of another theme', () => advance(7 * DAY), [true, false]],
    ['closes if none runs', () => reschedule({ end_time: now() - 1 }), [false, false]],
  ])('after a reconnect it %s', (_, happens, is_open) => {
    logIn()
    download()
    open(TASKS)
    const window = UICreater.GetOpenedView<ActivityThemeBGView>('ActivityThemeBGView')!
    const time_left = window.lab_time.text
    schedule.ResetData()
    // Passing false resets the data while the window is meant to stay, unlike the full reset after
    // each test.
    ctrl.ResetData(false)
    game.enter(role)
    line.deliver()
    // Falls between the messages of the login and those that follow, so a change of theme reaches
    // the client before the login is complete.
    happens()
    line.deliver()
    ctrl.OnLoginComplete()
    const seen = [window.is_open && window.lab_time.text === time_left]
    download()
    expect([...seen, window.is_open]).toEqual(is_open)
  })

  test('a double tap claims one task, which then goes to the end of the list', () => {
    logIn()
    download()
    did(role, Deed.LogIn)
    // Together the two deeds leave more than one task to claim, so a second claim would have
    // something to take.
    did(role, Deed.SellPiece, 500)
    line.deliver()
    open(TASKS)
    const { list } = UICreater.GetOpenedView<ActivityThemeTaskView>('ActivityThemeTaskView')!
    for (const _ of [1, 2]) {
      tap(list.cellAt(0)!.btn_action)
      line.deliver()
      wait(0, 100)
    }
    const order = ctrl.tasks.GetTaskConfigList().map(({ index }) => index)
    // Task 0 was claimed and is now last, task 2 heads the list, and the single clover shows that
    // the second tap claimed nothing.
    expect([order[0], order.at(-1), countOf(role, CLOVER)]).toEqual([2, 0, 1])
  })

  // Here 2 is a claimed day, 1 one that can be claimed and 0 one still to come.
  test.each([
    [[2, 2, 1], 2],
    [[2, 2, 0], 1],
    [[2, 2, 2, 2, 2, 2, 2], undefined],
  ])('with the days %j the strip begins at card %s', (states, target) => {
    logIn()
    download()
    ctrl.SCActivityThemeLoginRewardInfo(3, states)
    expect(ctrl.logins.GetScrollTarget()).toBe(target)
  })
})

describe('the lucky draw', () => {
  const pool = draws[0]!.reward_pool
  // Places in the pool: the first entry is a big reward, the last an ordinary one.
  const [BIG, SMALL] = [0, pool.length - 1]
  const gainOf = (index: number) => [pool[index]![1], pool[index]![2], index === BIG]
  const drawn = (...indexes: number[]) => ctrl.SCActivityThemeDrawInfo(indexes, [], [0, 0])
  // Looked up on each use, because a test may close the window and open it again.
  const view = () => UICreater.GetOpenedView<ActivityThemeDrawView>('ActivityThemeDrawView')!

  beforeEach(() => {
    logIn()
    download()
    open(DRAW)
  })

  test('too few clovers draw nothing; with enough a double tap draws ten, and ten are shown', () => {
    give(role, [[CLOVER, 9]])
    tap(view().btn_draw_ten)
    expect(said).toEqual(['Insufficient draw items!'])
    give(role, [[CLOVER, 11]])
    // Lets 1100 ms pass, so the lock of 1000 ms set by the refused tap is over before the next
    // one.
    wait(0)
    for (const _ of [1, 2]) tap(view().btn_draw_ten)
    line.deliver()
    wait(0, 1500)
    // Of 9 and 11 clovers, 20 in all, one draw of ten leaves 10; a second would have left none.
    expect([countOf(role, CLOVER), shown.map(({ length }) => length)]).toEqual([10, [10]])
  })

  test('draws that come during a celebration follow it, each once and in order', () => {
    // The -1 brings no gain, nor does 999 below, which lies outside the pool. The big reward comes
    // first in the window although it was drawn last.
    drawn(SMALL, -1, BIG)
    // A further update during the effect must not start it again or show the batch early.
    view().UpdateView()
    drawn(999)
    drawn(SMALL)
    expect(shown).toEqual([])
    wait(0, 3000)
    // Empty openings are left out, so the test settles the order and content of the gains alone.
    expect(shown.filter(({ length }) => length)).toEqual([[gainOf(BIG), gainOf(SMALL)], [gainOf(SMALL)]])
  })

  test('results outlast a window that closes during their celebration', () => {
    drawn(BIG)
    ctrl.CloseActivityThemeView()
    wait(0, 2000)
    // The effect's time is long over, but with the window closed the results are still waiting in
    // the data.
    expect(shown).toEqual([])
    open(DRAW)
    wait(0, 1500)
    expect(shown).toEqual([[gainOf(BIG)]])
  })

  test.each([
    [[0, 50], [3, 20], '20/50', 0.4, ''],
    [[30, 0], [20, 0], '20/30', 2 / 3, 'Grand prize within 10 draws'],
    [[30, 0], [45, 0], '45/30', 1, 'Your next draw wins a grand prize!'],
    [[0], [3, 0], '0/0', 0, ''],
  ])('guarantees %j with counts %j read %s', (needs, counts, text, fill, promise) => {
    ctrl.draw.GetActivityIndexData()!.special_reward_pool = needs.map(need => [need, []])
    // The needs are changed in the definition first, so the update that these counts set off
    // already reads them.
    ctrl.SCActivityThemeDrawInfo([], [], counts)
    expect([view().lbl_pro.text, view().pro_di.value, view().lbl_guarantee.text]).toEqual([text, fill, promise])
  })
})
