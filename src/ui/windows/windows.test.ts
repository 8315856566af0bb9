/*
 * Tries windows and dialogs as a player meets them: how a frame sizes itself around its content,
 * how tabs switch, which taps close a screen, and how titles, help texts, cost strips and
 * backdrops come out. The screens stand on their real scenes, while the content inside frames and
 * tabs is a bare view that records its data. Time runs through `clock` and most touches through
 * `input`, so delays can be tested to the millisecond.
 */
import { afterEach, expect, test } from 'vitest'
import dialogScene from '../../../assets/scenes/common/CommonBGDialog'
import windowScene from '../../../assets/scenes/common/CommonBGView'
import messageScene from '../../../assets/scenes/common/MessageBox'
import questionScene from '../../../assets/scenes/common/QuestionDialog'
import { TipNumShowType } from '../../declarations/dialogs'
import { Global } from '../../declarations/Global'
import {
  assign,
  checkScene,
  clock,
  Handler,
  input,
  Label,
  type NodeEvent,
  type SceneNode,
  stage,
  takesTaps,
  UiNode,
} from '../../engine'
import { H5BaseDialog } from '../base/H5BaseDialog'
import { H5BaseView } from '../base/H5BaseView'
import { UICreater } from '../base/UICreater'
import { GridTipObject } from '../GridTipObject'
import { useScreens } from '../test-screens'
import { CommonBGDialog } from './CommonBGDialog'
import { CommonBGView } from './CommonBGView'
import { MessageBox } from './MessageBox'
import { QuestionDialog } from './QuestionDialog'

const scenes: Record<string, object> = {
  CommonBGDialog: dialogScene,
  CommonBGView: windowScene,
  MessageBox: messageScene,
  QuestionDialog: questionScene,
  Content: { type: 'node' },
}
const tables: Record<string, unknown> = {
  config_words: { 12: '{p0}/{p1}', 7: 'Seven', 99: '0' },
  'minigame/config_question': {
    QT_LONG: { title: 'Help', content: Array(60).fill('a') },
    QT_SHORT: { title: 'Help', content: ['a', 'b'] },
  },
}

useScreens({ scenes, tables })

/**
 * Stands for whatever a frame or tab holds. The one class is registered under two keys, so that
 * tests can tell the tabs apart.
 */
class Content extends H5BaseView {
  data: unknown
  constructor() {
    super('Content')
    this.is_multi_open = true
  }
  SetSubData(data: unknown): void {
    this.data = data
  }
}
UICreater.RegisterView('first', Content)
UICreater.RegisterView('second', Content)

// Closes what a test leaves open, such as the two dialogs of the last one.
afterEach(() => UICreater.CloseOtherView())

test.each(Object.entries(scenes))('the scene %s is sound', (_name, scene) => {
  expect(checkScene(scene as SceneNode)).toEqual([])
})

test('a frame takes the size of its content, and closing either closes both', () => {
  // Key, title, width, height and help key. The title 7 is looked up in the words, and the frame
  // adds 60 to the width and 120 to the height: 560 by 964 becomes 620 by 1084.
  const frame = UICreater.CreateLocalView(CommonBGDialog, ['first', 7, 560, 964, 'QT_SHORT'])
  frame.SetSubData('data')
  frame.OpenView()
  expect([frame.width, frame.height, frame.lab_title.text, frame.btn_tip.visible]).toEqual([620, 1084, 'Seven', true])
  const content = UICreater.GetOpenedView<Content>('first')!
  expect([content.data, content.parent_view, content.parent]).toEqual(['data', frame, frame.box_child])
  // A null leaves the width as it is; the height becomes 500 + 120 = 620.
  frame.UpdateSize(null, 500)
  expect([frame.width, frame.height]).toEqual([620, 620])
  content.CloseView()
  expect([frame.destroyed, content.destroyed]).toEqual([true, true])

  const again = UICreater.CreateLocalView(CommonBGDialog, ['first'])
  again.OpenView()
  expect([again.width, again.height, again.title_bg.visible]).toEqual([560, 420, false])
  again.CloseView()
  expect(UICreater.IsViewOpen('first')).toBe(false)
})

test.each(['', 'QT_SHORT'])('a long title stays clear of the corners of its dialog, with the help "%s"', help => {
  // The frame is 500 + 60 = 560 wide, so the title's board may take at most 440 of it.
  const frame = UICreater.CreateLocalView(CommonBGDialog, ['first', 'a'.repeat(20), 500, 300, help])
  frame.OpenView()
  const { title_bg, lab_title, btn_tip, width } = frame
  expect(title_bg.width).toBeLessThanOrEqual(width - 120)
  const end = btn_tip.visible ? btn_tip.x + 8 + btn_tip.width - 180 : lab_title.textWidth / 2
  expect(end).toBeLessThan(title_bg.width / 2 - 20)
})

test('a window keeps one tab alive and gives each its data', () => {
  const refuse = new Handler({}, () => false)
  // The third tab names no view and the fourth has a handler that answers false, so switching to
  // either leaves the first one open.
  const tabs = [['first', 'mount', 7, 894], ['second'], [], ['second', '', '', 0, '', refuse]] as const
  const window = UICreater.CreateLocalView(CommonBGView, tabs as never)
  window.SetSubData(['one', 'two'])
  window.OpenView(0)
  const places = () => [
    window.box_child.y,
    window.all_bg.y,
    window.all_bg.height,
    window.box_tab_btn.y,
    window.lb_tips.y,
  ]
  // The background starts 57 above the content, the tabs 7 above its lower end, and the hint 87
  // below the tabs' top: 190 + 1002 - 7 = 1185 and 1185 + 87 = 1272. The second tab's background
  // is only 440 high but keeps these distances and the same middle at 691.
  expect(places()).toEqual([247, 190, 1002, 1185, 1272])
  expect(window.btn_tab_4.visible).toBe(false)
  expect(window.GetTabButtonByView('second')).toBe(window.btn_tab_1)
  window.SwitchTab(2)
  window.SwitchTab(3)
  expect(UICreater.GetOpenedView<Content>('first')!.data).toBe('one')
  window.SwitchTab(1)
  expect([UICreater.IsViewOpen('first'), UICreater.GetOpenedView<Content>('second')!.data]).toEqual([false, 'two'])
  expect(places()).toEqual([528, 471, 440, 904, 991])
  window.CloseView()
  expect(UICreater.IsViewOpen('second')).toBe(false)
})

test('a window shows its X, its tabs and how to close it only while nothing lies over it', () => {
  const [lower, upper] = ['first', 'second'].map(key => UICreater.CreateLocalView(CommonBGView, [[key]]))
  lower!.OpenView()
  upper!.OpenView()
  // Read anew at each call. A covered window has these parts at alpha 0, whether a window or a
  // framed dialog lies over it.
  const shown = (window = lower!) =>
    [window.btn_close, window.box_tab_btn, window.box_close_hint].map(part => part.alpha)
  expect([shown(), shown(upper)]).toEqual([
    [0, 0, 0],
    [1, 1, 1],
  ])
  upper!.CloseView()
  expect(shown()).toEqual([1, 1, 1])
  const dialog = UICreater.CreateLocalView(CommonBGDialog, ['second'])
  dialog.OpenView()
  expect([...shown(), dialog.btn_close.alpha]).toEqual([0, 0, 0, 1])
  dialog.CloseView()
  expect(shown()).toEqual([1, 1, 1])
  lower!.CloseView()
})

function tap(x: number, y: number): void {
  input.press(1, x, y)
  input.release(1, x, y)
}

/** Nothing but a part that closes it, and no backdrop. */
class Popup extends H5BaseDialog {
  constructor() {
    super('Content')
    this.is_popup = true
  }
  override InitUI(): void {
    // The scene is a bare node, so the popup gets its size and its solid surface here.
    assign<UiNode>(this, { width: 100, height: 100, touch: 'solid' })
    this.on('tap', this, this.CloseView)
  }
}

// The last value is where the closing tap goes: 5, 5 lies beside the screen, null means the
// message box's right button, and 400, 700 lies within the popup's square of 100 in the middle of
// 750 by 1334.
test.each([
  ['window', () => UICreater.CreateLocalView(CommonBGView, [['first']]), [5, 5]],
  ['framed dialog', () => UICreater.CreateLocalView(CommonBGDialog, ['first']), [5, 5]],
  ['message box', () => UICreater.CreateLocalView(MessageBox, 'Pay?'), null],
  ['popup', () => UICreater.CreateLocalView(Popup), [400, 700]],
] as const)(
  'a double tap that closes a %s does nothing behind it, and a tap elsewhere counts at once',
  (_, make, place) => {
    const behind = assign(new UiNode(), { width: 750, height: 1334, touch: 'solid', depth: -1 })
    const taps: number[] = []
    behind.on('tap', taps, ({ x }: NodeEvent) => taps.push(x))
    stage.add(behind)
    const screen = make()
    screen.OpenView()
    // Windows and framed dialogs take no taps in their first 300 ms.
    clock.step(300)
    const button = screen instanceof MessageBox && screen.btn_right
    const { x, y } = button ? button.toStage(button.width / 2, button.height / 2) : { x: place![0], y: place![1] }
    tap(x, y)
    // Taps 50, 150 and 250 ms after the first and 20 beside it are swallowed. One 80 away counts
    // without a wait, and one on the old spot counts again 200 ms later.
    for (const pause of [50, 100, 100]) {
      clock.step(pause)
      tap(x + 20, y)
    }
    expect([screen.destroyed, taps]).toEqual([true, []])
    tap(x + 80, y)
    clock.step(200)
    tap(x, y)
    expect(taps).toEqual([x + 80, x])
    behind.destroy()
  },
)

test('a dialog that gets its rows while it grows comes to rest in the middle', () => {
  const dialog = UICreater.CreateLocalView(Popup)
  dialog.OpenView()
  // The height changes at 50 and at 100 ms, while the dialog still grows. The last one decides
  // where it rests: (1334 - 500) / 2 = 417.
  for (const height of [300, 500]) {
    clock.step(50)
    dialog.height = height
    dialog.CenterDialog()
  }
  clock.step(300)
  expect([dialog.y, dialog.scaleY]).toEqual([(1334 - 500) / 2, 1])
  dialog.CloseView()
  clock.step(300)
})

test('a window takes no taps at first, and then closes only on one beside it', () => {
  const dialog = UICreater.CreateLocalView(CommonBGDialog, ['first'])
  const window = UICreater.CreateLocalView(CommonBGView, [['first'], ['second']])
  for (const screen of [dialog, window]) {
    screen.OpenView()
    // One millisecond short of the wait, so the tap beside the screen does nothing yet.
    clock.step(299)
    tap(5, 5)
    expect(screen.is_open).toBe(true)
    clock.step(1)
    // Switched only after the wait: the new tab's content has to take taps at once, without a wait
    // of its own.
    if (screen === window) window.SwitchTab(1)
    expect(takesTaps(screen.box_child.children[0]!)).toBe(true)
    tap(screen === window ? 20 : 100, 600)
    expect(screen.is_open).toBe(true)
    tap(5, 5)
    expect(screen.is_open).toBe(false)
  }
})

test('a long help text is dragged, a short one makes the dialog lower', () => {
  const dialog = UICreater.CreateLocalView(QuestionDialog, 'QT_LONG')
  dialog.OpenView()
  const { height } = dialog
  // The pointer goes up by 50, so the text scrolls by 50. The move to 100 comes after the release
  // and must add nothing.
  dialog.lbl_desc.emit('press', { x: 300, y: 600 })
  stage.emit('move', { x: 310, y: 550 })
  stage.emit('release', { x: 310, y: 550 })
  stage.emit('move', { x: 310, y: 100 })
  expect(dialog.lbl_desc.scrollY).toBeCloseTo(50)
  dialog.CloseView()
  const short = UICreater.CreateLocalView(QuestionDialog, 'QT_SHORT')
  short.OpenView()
  expect(short.lbl_desc.text).toBe('a\nb')
  expect(short.height).toBeLessThan(height)
  expect(QuestionDialog.CheckQuestionType('QT_NONE')).toBe(false)
})

const { TNST_CUR, NEED_CUR, CUR_NEED } = TipNumShowType
const [white, red] = ['#ffffff', '#fb5252']
// Cur, need, max and type. Without a type the strip shows the need, or what is there when no need
// is given, and turns red when there is too little. The types choose the pair and its order, so 8
// there and 7 needed reads 7/8 with the need first.
test.each([
  [[5, 10], '10', red],
  [[10, 10], '10', white],
  [[5], '5', white],
  [[5, 123_456_789], '123M', red],
  [[3, undefined, 5, TNST_CUR], '3/5', white],
  [[3, 7, undefined, CUR_NEED], '3/7', red],
  [[8, 7, undefined, NEED_CUR], '7/8', white],
] as const)('a strip for %j shows %s', ([cur, need, max, type], text, color) => {
  const strip = new GridTipObject(new UiNode(), 0, cur, need, max, type)
  const label = strip.children.find(child => child instanceof Label) as Label
  expect([label.text, label.color, label.textWidth <= label.width]).toEqual([text, color, true])
})

test('a backdrop over another one is as dark as when it is the only one', () => {
  const dialogs = ['first', 'second'].map(key => UICreater.CreateLocalView(CommonBGDialog, [key]))
  for (const dialog of dialogs) dialog.OpenView()
  expect(dialogs.map(dialog => dialog.black_bg!.alpha)).toEqual([Global.DialogBgAlpha, Global.DialogBgAlpha])
})
