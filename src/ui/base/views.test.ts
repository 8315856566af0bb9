/*
 * Drives real views and dialogs through `UICreater` and `Popups`, with a stubbed server and a
 * clock stepped by hand. Hooks and the opened and closed events write into one shared `log`, whose
 * lines tests compare in order. Before each test everything is closed, the log emptied and the
 * scene 'Held' loaded, so views of 'Held' open within the call. 'Slow' and 'Missing' aren't loaded
 * there, and their tests have to wait.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { EventSystem } from '../../core/EventSystem'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { LogUtil } from '../../core/logs/LogUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { BaseEventType } from '../../declarations/events'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, clock, Handler, type Label, loader, measureWith, stage, takesTaps } from '../../engine'
import { NoteAsked } from '../../net/Asked'
import { registry } from '../../registry'
import { AddBackdrop } from '../layout/Backdrop'
import { UIResourceManager } from '../resources/UIResourceManager'
import { GameUIManager } from './GameUIManager'
import { H5BaseDialog } from './H5BaseDialog'
import { H5BaseView } from './H5BaseView'
import { HasAnyViewOpened } from './LiveViews'
import { Popups } from './Popups'
import { UICreater } from './UICreater'

const parts = ['lab_name', 'btn_close'].map(name => ({ type: 'label', var: name }))
const scene = { type: 'node', width: 400, height: 300, children: parts }
/** The version on the server. */
let newest = 7
// Any address but a version or a 'Missing' one gets the same scene, so a test may make up a scene
// name and still find `lab_name` and `btn_close` in it.
vi.stubGlobal('fetch', async (url: string) => {
  if (url.includes('Missing')) return new Response('', { status: 404 })
  return url.includes('version') ? new Response(String(newest)) : Response.json(scene)
})

const hooks = ['AfterLoad', 'InitUI', 'InitEvent', 'OnDisplay', 'OnNextFrame', 'RemoveFromStage'] as const
type Hook = (typeof hooks)[number]
let log: string[]

/** Notes its hooks, and closes itself in one of them. */
function Noting(Base: typeof H5BaseView | typeof H5BaseDialog) {
  // The cast lets one class body extend either base; without it the union of two constructors
  // couldn't be extended.
  class Noted extends (Base as typeof H5BaseView) {
    closes_in: Hook | null = null
  }
  for (const hook of hooks) {
    Noted.prototype[hook] = function (this: Noted, ...args: unknown[]) {
      // Undefined arguments are dropped, so a plain close logs 'RemoveFromStage' and a dialog
      // closed with a reason logs 'RemoveFromStage bought'.
      log.push([hook, ...args.filter(arg => arg !== undefined)].join(' '))
      if (this.closes_in === hook) this.CloseView()
    }
  }
  return Noted
}
const TestView = Noting(H5BaseView)
const TestDialog = Noting(H5BaseDialog)

const load = (name: string) => new Promise(done => loader.load(`UI/${name}.scene`, { done }))
const uses = (name: string) => UIResourceManager.GetInstance().GetCount(`UI/${name}.scene`)

// The clock steps let dialogs finish shrinking before the log is emptied, or their last lines
// would turn up in the next test. `true` closes the main screen too.
beforeEach(async () => {
  UICreater.CloseOtherView([], true)
  clock.step(16)
  clock.step(200)
  log = []
  await load('Held')
})

// A text is as wide as its number of characters, so no font is needed.
measureWith(text => text.length)
Object.assign(PublicClass, registry)
stage.width = 750
stage.height = 1334
GameUIManager.GetInstance().CreateUIRoot()
for (const event_id of [BaseEventType.VIEW_OPENED, BaseEventType.VIEW_CLOSE] as const) {
  const note = (id: string, [view_key]: unknown[]) => log.push(`${id} ${view_key}`)
  EventSystem.GetInstance().Bind(event_id, new Handler(hooks, note), { event_id })
}
// Two keys share one scene, which lets a test set two registered screens against each other over
// 'Held'.
UICreater.RegisterView('held', TestView, 'Held')
UICreater.RegisterView('other', TestView, 'Held')

test('a view goes through its hooks, is found by its key and gives everything back', () => {
  const view = UICreater.CreateView('held')!
  expect(UICreater.GetOpenedView('held')).toBe(null)
  view.OpenView()
  expect(UICreater.GetOpenedView('held')).toBe(view)
  expect([view.GetComp('lab_name')?.name, uses('Held')]).toEqual(['lab_name', 1])
  clock.step(16)
  view.CloseView()
  // The second call must change nothing: the expected log has a single 'view_close held'.
  view.CloseView()
  expect(log).toEqual([
    ...['AfterLoad', 'InitUI', 'InitEvent', 'OnDisplay', 'view_opened held', 'OnNextFrame'],
    ...['view_close held', 'RemoveFromStage'],
  ])
  expect([view.destroyed, uses('Held'), HasAnyViewOpened('Held')]).toEqual([true, 0, false])
  // A closed object isn't used again; its key makes a new one from the registration.
  expect(UICreater.CreateView('held')).not.toBe(view)
})

// The slice leaves out 'RemoveFromStage', which belongs to closing itself.
test.each(hooks.slice(0, 5))('a screen that closes itself in %s runs no further hook', hook => {
  for (const TestClass of [TestView, TestDialog]) {
    log = []
    const view = UICreater.CreateLocalView(TestClass, 'Held')
    view.closes_in = hook
    view.OpenView()
    clock.step(16)
    clock.step(200)
    // For 'InitUI', at index 1, this gives 'AfterLoad' and 'InitUI', and the close then adds
    // 'RemoveFromStage'.
    const expected = hooks.slice(0, hooks.indexOf(hook) + 1)
    expect(log.filter(line => !line.startsWith('view_'))).toEqual([...expected, 'RemoveFromStage'])
    // The opened event comes after 'OnDisplay', so a screen that closes in any hook up to that one
    // must not be announced as open.
    expect(log.some(line => line.startsWith('view_opened'))).toBe(hook === 'OnNextFrame')
    expect([view.destroyed, uses('Held'), HasAnyViewOpened('Held')]).toEqual([true, 0, false])
  }
})

test('a view destroyed while it loads never shows', async () => {
  const view = UICreater.CreateLocalView(TestView, 'Slow')
  view.OpenView()
  // The scene counts as used from the request on, not from the moment it shows, so destroying the
  // view must give it back before the file has come.
  expect([view.is_loading, uses('Slow')]).toEqual([true, 1])
  UICreater.DestroyView(view.view_key)
  await load('Slow')
  expect([log, view.destroyed, uses('Slow')]).toEqual([[], true, 0])
})

test.each([
  [7, 'tells so'],
  [6, 'starts anew'],
  [8, 'starts anew'],
])('a view without a scene file closes; where the server has version %i, the page %s', async (version, outcome) => {
  // With 7 on the page, a server that also has 7 means the file is really absent, and the player
  // gets a message. Both 6 and 8 restart the page: what counts is the difference, not which is
  // newer.
  assign(Global, { ResVersion: 7 })
  newest = version
  const outcomes: string[] = []
  const report = vi.spyOn(LogUtil, 'LogUpLoadNew').mockReturnValue()
  vi.spyOn(PublicClass.PlatformAdapter, 'RebootApp').mockImplementation(() => void outcomes.push('starts anew'))
  vi.spyOn(PublicClass.SysInfoCtrl.GetInstance(), 'AppendMsg').mockImplementation(() => void outcomes.push('tells so'))
  const view = UICreater.CreateLocalView(TestView, 'Missing')
  view.OpenView()
  await vi.waitFor(() => expect(outcomes).toEqual([outcome]))
  expect(report).toHaveBeenCalledWith(false, 'Missing files', ['UI/Missing.scene'])
  expect(view.destroyed).toBe(true)
  // A view whose scene never came still announces its close and runs 'RemoveFromStage', but none
  // of the hooks before it.
  expect(log).toEqual([`view_close ${view.view_key}`, 'RemoveFromStage'])
})

test('a scene opens once, unless its views allow more', () => {
  const first = UICreater.CreateView('held')!
  first.OpenView()
  const second = UICreater.CreateView('other')!
  second.OpenView()
  // The refused view is left unopened rather than destroyed, so the same object can open once it
  // allows more.
  expect(second.is_open).toBe(false)
  second.is_multi_open = true
  second.OpenView()
  expect(second.is_open).toBe(true)
  second.CloseView()
  // Closing the second must not clear the scene's mark while the first is still open.
  expect(HasAnyViewOpened('Held')).toBe(true)
})

test('a scene that is asked for twice while it loads opens once', async () => {
  const views = [0, 1].map(() => UICreater.CreateLocalView(TestView, 'Slow'))
  for (const view of views) view.OpenView()
  await vi.waitFor(() => expect(views.some(view => view.is_loading)).toBe(false))
  // Neither was open when the other asked, so the test for an open scene has to hold at the end of
  // the load too. The one that asked first wins.
  expect(views.map(view => view.is_open)).toEqual([true, false])
})

test('views that nobody opened go with the next sweep', () => {
  const view = UICreater.CreateView('held')!
  const opened = UICreater.CreateView('other')!
  opened.OpenView()
  // At most 10 seconds are left until a sweep, so 11 set one off whatever earlier updates counted
  // down.
  UICreater.GetInstance().Update(11)
  expect([view.destroyed, opened.destroyed]).toEqual([true, false])
})

test('a dialog shrinks before it is gone and tells why it closed', () => {
  const dialog = UICreater.CreateLocalView(TestDialog, 'Held') as unknown as H5BaseDialog
  dialog.OpenView()
  // Centred on the stage: (750 - 400) / 2 = 175 and (1334 - 300) / 2 = 517.
  expect([dialog.x, dialog.y]).toEqual([175, 517])
  clock.step(16)
  expect(dialog.scaleX).toBeLessThan(1)
  clock.step(200)
  dialog.CloseDialog('bought')
  dialog.CloseDialog('again')
  // The dialog still counts as open while it shrinks. The second reason is ignored, so 'bought' is
  // the one that reaches the hook.
  expect(dialog.is_open).toBe(true)
  clock.step(200)
  expect([dialog.destroyed, log.at(-1)]).toEqual([true, 'RemoveFromStage bought'])
})

test('a tap meant for what lay there does nothing in a window that opens by itself, which can soon be closed', () => {
  const open = () => UICreater.OpenView('held')
  const takesTapsAfter = (ms: number) => {
    clock.step(ms)
    return ['lab_name', 'btn_close'].map(name => takesTaps(UICreater.GetOpenedView('held')!.GetComp(name)))
  }
  open()
  // The steps add up: a window the player opened takes no taps at 200 ms and all of them at 400.
  expect([200, 200].map(takesTapsAfter)).toEqual([
    [false, false],
    [true, true],
  ])
  UICreater.DestroyView('held')
  Popups.Show('held', open)
  // Opened by itself, the window is checked at 500, 700 and 1100 ms: its way out works by the
  // second check, the rest by the third.
  expect([500, 200, 400].map(takesTapsAfter)).toEqual([
    [false, false],
    [false, true],
    [true, true],
  ])
})

test('a tap too late for a window that has closed by itself does nothing below, and rhythm soon goes on where players tap in one', () => {
  // All three are open at once; `quick` stands for a screen where players tap in a rhythm, and so
  // has no guard.
  const [quick, below, over] = [false, true, true].map(is_tap_guarded => {
    const view = UICreater.CreateLocalView(TestView, 'Held')
    assign(view, { is_need_black_bg: true, is_multi_open: true, is_tap_guarded }).OpenView()
    return view
  })
  clock.step(2000)
  over!.CloseView()
  const takes = [200, 500, 400].map(ms => {
    clock.step(ms)
    return [quick, below].map(view => takesTaps(view!.GetComp('lab_name')))
  })
  // Counted from the close of `over`: at 200 ms neither takes taps, at 700 the unguarded one does,
  // at 1100 both do.
  expect(takes).toEqual([
    [false, false],
    [true, false],
    [true, true],
  ])
})

test('while the answer to a paying button is out, only the ways out of its screen work, also once it is open anew', () => {
  const [answer, buy, turn] = [7, vi.fn(), vi.fn()]
  class Shop extends H5BaseView {
    override InitEvent(): void {
      const ask = () => this.SendOnce(() => NoteAsked(() => ({ IsAnswer: id => id === answer })))
      this.Tap(this.GetComp('lab_name')!, () => {
        buy()
        ask()
      })
      this.Tap(this.GetComp('btn_close')!, () => this.CloseView())
      this.Tap(this, turn)
    }
  }
  const tap = (view: H5BaseView) => {
    // Long enough for the guard against early taps to have run out, so a tap that fails here was
    // stopped by the pending answer.
    clock.step(2000)
    view.GetComp('lab_name')!.emit('tap')
    view.emit('tap')
    // `splice(0)` counts the calls and empties the list, so each round starts from zero.
    return [buy, turn].map(({ mock }) => mock.calls.splice(0).length)
  }
  const open = () => {
    const view = UICreater.CreateLocalView(Shop, 'Held')
    view.OpenView()
    return view
  }
  const first = open()
  const before = [tap(first), tap(first)]
  first.GetComp('btn_close')!.emit('tap')
  const anew = open()
  const meanwhile = tap(anew)
  assign(Global, { IsRoleLoginComplete: true })
  EventSystem.GetInstance().Fire(BaseEventType.MESSAGE_TAKEN, answer)
  // Pairs are [buy, turn]. In the first round `buy` runs and its request already stops `turn`.
  // Then both are stopped, also in the new object, until answer 7 comes and `buy` works again.
  expect([first.destroyed, ...before, meanwhile, tap(anew)]).toEqual([true, [1, 0], [0, 0], [0, 0], [1, 0]])
})

test('a tap on the backdrop closes a view that allows it', () => {
  const view = UICreater.CreateLocalView(TestView, 'Held')
  view.is_need_black_bg = true
  view.OpenView()
  // The point lies outside a 400 by 300 scene, be it in the corner or centred, so the backdrop is
  // hit.
  const tap = () => stage.hit(10, 1000)!.emit('tap', { stop: () => {} })
  tap()
  expect(view.is_open).toBe(true)
  view.CloseView()
  const closable = UICreater.CreateLocalView(TestView, 'Held')
  closable.is_need_black_bg = closable.is_need_close_bg = true
  closable.OpenView()
  tap()
  expect(closable.destroyed).toBe(true)
})

test('a view that comes up below a dialog leaves the dialog its way out', () => {
  const [dialog, late] = [TestDialog, TestView].map(type => UICreater.CreateLocalView(type, 'Held'))
  for (const view of [dialog!, late!]) assign(view, { is_need_black_bg: true, is_multi_open: true }).OpenView()
  const exitOf = (view = late!) => view.GetComp('btn_close')!.alpha
  // The view opened later still lies below the dialog, so it is the view's exit that hides. It
  // comes back when the dialog goes.
  expect([exitOf(dialog), exitOf()]).toEqual([1, 0])
  dialog!.destroy()
  expect(exitOf()).toBe(1)
})

test('a view with a backdrop of its own hides the ways out below it', () => {
  class Overlay extends H5BaseView {
    override InitUI(): void {
      // `is_need_black_bg` stays unset here, so the hiding has to follow from the backdrop itself.
      AddBackdrop(this, { depth: -1, color: '#000000', alpha: 0.7 })
    }
  }
  const [below, overlay] = [TestView, Overlay].map(type => UICreater.CreateLocalView(type, 'Held'))
  for (const view of [below!, overlay!]) assign(view, { is_multi_open: true }).OpenView()
  expect(below!.GetComp('btn_close')!.alpha).toBe(0)
})

test("a language's fix of a label outlives later texts", () => {
  // `lab_gone` is not in the scene, and a fix for such a label must do no harm.
  const fixes = { Held: { lab_gone: {}, lab_name: { x: 7, y: 8, w: 100, h: 30, s: 13 } } }
  vi.spyOn(JsonConfigManager.prototype, 'GetPreLoadConfigJson').mockImplementation((name: string) =>
    name === 'config_label_adapter' ? fixes : undefined,
  )
  const view = UICreater.CreateLocalView(TestView, 'Held')
  view.OpenView()
  const label = view.GetComp('lab_name') as Label
  SetLabelString(label, 'Name', UIFontStyleTemp.SetColorSize('#ffffff', 30))
  // The fix's size 13 wins over the 30 that the later style asks for.
  expect([label.x, label.y, label.width, label.size]).toEqual([7, 8, 100, 13])
})
