/*
 * Takes dialogs through opening, closing and dragging in the one shared layer, with `clock.step`
 * running their effects. `PopUp` logs each stage of its life, so a doubled effect or a second
 * closing would show up as an extra entry. Its effects last 100 ms and must report back to the
 * layer, or the dialog would stay in its state.
 */
import '../test-setup'
import { beforeEach, expect, test } from 'vitest'
import { assign, Handler } from '../base'
import { clock } from '../clock'
import { input } from '../input'
import { tween, tweenFrom } from '../tween'
import { DialogView, dialogs } from './dialog-layer'
import { UiNode } from './node'

const stage = assign(new UiNode(), { width: 500, height: 500 })
stage.add(dialogs.layer)
let log: unknown[]

class PopUp extends DialogView {
  constructor() {
    super()
    assign<UiNode>(this, { width: 100, height: 100 })
    this.openEffect = new Handler(this, (dialog: this) => {
      log.push('opens')
      tweenFrom(this, { scaleX: 0.8 }, 100, { done: () => dialogs.finishOpen(dialog) })
    })
    this.closeEffect = new Handler(this, (dialog: this) => {
      log.push('closes')
      tween(this, { scaleX: 0.8 }, 100, { done: () => dialogs.finishClose(dialog) })
    })
  }
  override onClosed(reason: unknown): void {
    log.push(reason)
    // The dialog has already left `showings` here, so this second closing is ignored and 'again'
    // never reaches the log.
    dialogs.close(this, 'again')
  }
}

beforeEach(() => {
  input.stage = stage
  log = []
})

test('a dialog opens once and closes once, with its effects', () => {
  const dialog = new PopUp()
  dialogs.open(dialog, true)
  dialogs.open(dialog, true)
  clock.step(200)
  expect([dialog.parent, dialog.scaleX, log]).toEqual([dialogs.layer, 1, ['opens']])
  dialogs.close(dialog, 7)
  dialogs.close(dialog, 8)
  // While the closing effect runs, the dialog is still in the layer, but its touch is 'none' and
  // hits pass it by.
  expect([dialog.parent, stage.hit(50, 50)]).toEqual([dialogs.layer, null])
  clock.step(200)
  expect([dialog.parent, log]).toEqual([null, ['opens', 'closes', 7]])
  dialogs.close(dialog, 9)
  expect(log).toHaveLength(3)
})

test('closed while it opens, it goes all the same; without effect at once', () => {
  const dialog = new PopUp()
  dialogs.open(dialog, true)
  clock.step(50)
  // Sets the state to 'closing' in mid-effect; a late `finishOpen` can't turn it back, as that
  // only accepts 'opening'.
  dialogs.close(dialog, 1)
  clock.step(200)
  expect([dialog.parent, log]).toEqual([null, ['opens', 'closes', 1]])

  const plain = new PopUp()
  dialogs.open(plain, false)
  dialogs.close(plain, 2)
  expect([plain.parent, log.at(-1)]).toEqual([null, 2])
})

test('its drag area moves the whole dialog', () => {
  const dialog = assign(new PopUp(), { dragArea: { x: 0, y: 0, width: 100, height: 30 } })
  dialogs.open(dialog, false)
  // The area ends at y = 30: a press at 50 moves nothing, one at 10 carries the dialog from 50 to
  // 90, so x becomes 40. Opened without effect, it is 'open' at once, which dragging requires.
  for (const [y, x] of [
    [50, 0],
    [10, 40],
  ] as const) {
    input.press(1, 50, y)
    input.move(1, 90, y)
    input.release(1, 90, y)
    expect(dialog.x).toBe(x)
  }
  dialog.destroy()
})
