/*
 * Opens message boxes on their real scene and checks their size, their place and what they report
 * on closing. The helper `open` binds a remove handler before it opens a box; that handler gathers
 * its arguments in `closed`, which is emptied before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import scene from '../../../assets/scenes/common/MessageBox'
import { MessageBoxCloseType, MessageBoxType } from '../../declarations/dialogs'
import { checkScene, Handler, type SceneNode } from '../../engine'
import { UICreater } from '../base/UICreater'
import { useScreens } from '../test-screens'
import { MessageBox, MessageBoxHtml } from './MessageBox'

useScreens({ scenes: { MessageBox: scene }, tables: { config_words: { 12: '{p0}/{p1}', 42: 'Notice' } } })

let closed: unknown[][]
const open = (box: MessageBox) => {
  box.BindRemoveEvent(new Handler(closed, (...args: unknown[]) => closed.push(args))).OpenView()
  return box
}
const tap = (node: { emit(type: string, event: object): void }) => node.emit('tap', { stop: () => {} })

beforeEach(() => {
  closed = []
})

test('the scene is sound', () => expect(checkScene(scene as SceneNode)).toEqual([]))

// The heights add up from the least text height: 60 + 315 = 375 with buttons, 38 more for a tick,
// 36 more for a cost and another 10 where both meet, which makes 459. Without buttons it is 60 +
// 222 = 282. A null means the value comes from the label's own text height.
test.each([
  ['a short text', {}, 60, 375],
  ['a tick', { tick: true }, 60, 413],
  ['a cost', { money: true }, 60, 411],
  ['both', { tick: true, money: true }, 60, 459],
  ['no buttons', { type: MessageBoxType.NO_BTN }, 60, 282],
  ['three lines', { text: 'a\nb\nc' }, null, null],
])('the box is as high as %s asks for', (_name, options: Record<string, unknown>, text_height, height) => {
  const {
    text = 'a',
    type = MessageBoxType.OK_CANCEL,
    tick,
    money,
  } = options as { text?: string; type?: MessageBoxType; tick?: boolean; money?: boolean }
  const box = UICreater.CreateLocalView(MessageBox, text, 'center', type)
  // Set before opening, since the box is measured while it opens.
  if (tick) box.SetNoTipText('Not again')
  if (money) box.SetRightMoneyInfo(0, 1, 2)
  open(box)
  expect([box.lab_msg.height, box.height, box.width]).toEqual([
    text_height ?? box.lab_msg.textHeight,
    height ?? box.lab_msg.textHeight + 315,
    560,
  ])
  expect(box.y + box.height / 2).toBe(667)
  box.CloseView()
})

test('a rich text makes the box as wide as it needs', () => {
  const width_of = (text: string) => {
    const box = open(UICreater.CreateLocalView(MessageBoxHtml, text, '', MessageBoxType.OK_CANCEL, 'Notice', 700))
    const { width } = box
    box.CloseView()
    return width
  }
  // Two letters are narrower than 460, so the box is 460 + 128 = 588 wide. Thirty letters of size
  // 20 take 600, still under the limit of 700, and give 728.
  expect(width_of('<span style="fontSize:20">ab</span>')).toBe(588)
  expect(width_of(`<span style="fontSize:20">${'a'.repeat(30)}</span>`)).toBe(728)
})

test('the box tells how it was closed, and stays open for another try', () => {
  const buy = vi.fn()
  const box = open(UICreater.CreateLocalView(MessageBox, 'Buy?').SetNoTipText('Not again'))
  // Bound after opening and still counts, because the tap reads the button's style only when it
  // comes.
  box.BindRightEvent(new Handler(box, buy), false)
  tap(box.btn_right)
  tap(box.btn_right)
  expect([buy.mock.calls.length, box.is_open]).toEqual([2, true])
  tap(box.img_gou_bg)
  tap(box.btn_close)
  const other = open(UICreater.CreateLocalView(MessageBox, 'Buy?'))
  tap(other.btn_right)
  open(UICreater.CreateLocalView(MessageBox, 'Buy?')).CloseView()
  expect(closed).toEqual([
    [true, MessageBoxCloseType.CLICK_CLOSE],
    [false, MessageBoxCloseType.CLICK_RIGHT],
    [false, undefined],
  ])
})
