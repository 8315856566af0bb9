import { expect, test, vi } from 'vitest'
import { Global } from '../../declarations/Global'
import { assign, dialogs, InputField, stage, UiNode } from '../../engine'
import { GameUIManager } from '../base/GameUIManager'
import { ScreenAdaptation } from './ScreenAdaptation'

type Screen = { page: [width: number, height: number, ratio: number]; borders: [top: number, bottom: number] }
const phone: Screen = { page: [750, 1334, 1], borders: [0, 0] }
const notch: Screen = { page: [375, 812, 3], borders: [44, 24] }
const desktop: Screen = { page: [1920, 1080, 1], borders: [0, 0] }

function showOn({ page: [width, height, ratio], borders }: Screen): void {
  ScreenAdaptation.Fit({ width, height, ratio }, ...borders)
  stage.width = width * ratio
  stage.height = height * ratio
  GameUIManager.GetInstance().CreateUIRoot()
}
const rounded = (points: { x: number; y: number }[]) => points.map(({ x, y }) => [Math.round(x), Math.round(y)])

test.each([
  [
    phone,
    {
      scale: 1,
      root: [0, 0],
      extra: [0, 0],
      usable: [
        [0, 0],
        [750, 1334],
      ],
    },
  ],
  [
    notch,
    {
      scale: 1.5,
      root: [0, 217.5],
      extra: [0, 154],
      usable: [
        [0, -57],
        [750, 1431],
      ],
    },
  ],
  [
    desktop,
    {
      scale: 0.8096,
      root: [656.4, 0],
      extra: [1621.6, 0],
      usable: [
        [-811, 0],
        [1561, 1334],
      ],
    },
  ],
])('the canvas fits the screen', (screen, { scale, root, extra, usable }) => {
  showOn(screen)
  const ui_root = Global.UI_ROOT!
  expect(Global.UI_SCALE).toBeCloseTo(scale, 3)
  expect([ui_root.x, ui_root.y].map(place => Number(place.toFixed(1)))).toEqual(root)
  expect(ScreenAdaptation.GetUISizeDetal().map(size => Number(size.toFixed(1)))).toEqual(extra)
  expect(rounded(ScreenAdaptation.GetScreenDesignPoints(ui_root))).toEqual(usable)
})

test('a full window shrinks below the notch, a backdrop covers the stage', () => {
  showOn(notch)
  const window = assign(new UiNode(), { width: 750, height: 1334 })
  ScreenAdaptation.ToBeCenter(window)
  expect([window.scaleX.toFixed(3), window.x.toFixed(2)]).toEqual(['0.934', '24.74'])
  const picture = assign(new UiNode(), { width: 100, height: 100, pivotX: 50 })
  Global.UI_ROOT!.add(picture)
  ScreenAdaptation.ToBeBackground(picture)
  const [from, to] = [picture.toStage(0, 0), picture.toStage(100, 100)]
  expect([from.y, to.y].map(Math.round)).toEqual([0, 2436])
  expect((from.x + to.x) / 2).toBeCloseTo(562.5)
})

test('the screens rise above the keyboard, also when it grows', () => {
  showOn(phone)
  const ui = GameUIManager.GetInstance()
  const input = assign(new InputField(), { y: 1000, width: 100, height: 60 })
  Global.UI_ROOT!.add(input)
  const lift = (height: number) => {
    ui.SetKeyboardHeight(height)
    ui.Update()
    return Math.abs(dialogs.layer.y)
  }
  expect(lift(500)).toBe(0)
  ui.SetFocusTextInput(input)
  expect([lift(500), lift(550), lift(200), lift(0)]).toEqual([232, 282, 0, 0])
  lift(500)
  const reset = vi.spyOn(ui, 'UpdateViewDepth')
  ui.ClearFocusTextInput(new InputField())
  expect(dialogs.layer.y).toBe(-232)
  ui.ClearFocusTextInput(input)
  expect([Math.abs(dialogs.layer.y), Global.UI_ROOT!.y, reset.mock.calls.length]).toEqual([0, 0, 1])
})
