import { assign, call, type Handler } from '../base'
import { SceneView } from '../scenes/scene'
import { isInside, type Rect, UiNode } from './node'

/** A window that lives in the dialog layer. */
export class DialogView extends SceneView {
  /** Run with the dialog; they end by calling `finishOpen` and `finishClose` of the layer. */
  openEffect: Handler | null = null
  closeEffect: Handler | null = null
  /** In the dialog's own space: a press inside drags the whole dialog. */
  dragArea: Rect | null = null

  onClosed(_reason: unknown): void {}
}

interface Showing {
  state: 'opening' | 'open' | 'closing'
  withEffect: boolean
  touch: DialogView['touch']
  reason: unknown
}
const showings = new WeakMap<DialogView, Showing>()

function startDrag(this: DialogView, { x, y }: { x: number; y: number }): void {
  const area = this.dragArea
  // While it pops in, the effect moves it.
  if (!area || showings.get(this)?.state !== 'open') return
  const at = this.toLocal(x, y)
  if (isInside(area, at.x, at.y)) this.startDrag()
}

/** Opens and closes dialogs. It centres nothing and darkens nothing: backdrops are children of the layer too. */
export const dialogs = {
  layer: assign(new UiNode(), { name: 'dialogs', touch: 'through' as const }),

  open(dialog: DialogView, withEffect: boolean): void {
    if (dialog.destroyed || showings.has(dialog)) return
    showings.set(dialog, { state: 'opening', withEffect, touch: dialog.touch, reason: undefined })
    dialog.on('press', dialog, startDrag)
    dialogs.layer.add(dialog)
    if (withEffect && dialog.openEffect) dialog.openEffect.run(dialog)
    else dialogs.finishOpen(dialog)
  },

  finishOpen(dialog: DialogView): void {
    const showing = showings.get(dialog)
    if (showing?.state === 'opening') showing.state = 'open'
  },

  /** The dialog takes no more taps, and goes when its effect is through. */
  close(dialog: DialogView, reason: unknown): void {
    const showing = showings.get(dialog)
    if (dialog.destroyed || !showing || showing.state === 'closing') return
    showing.state = 'closing'
    showing.reason = reason
    showing.touch = dialog.touch
    dialog.touch = 'none'
    if (showing.withEffect && dialog.closeEffect) dialog.closeEffect.run(dialog)
    else dialogs.finishClose(dialog)
  },

  finishClose(dialog: DialogView): void {
    const showing = showings.get(dialog)
    if (dialog.destroyed || showing?.state !== 'closing') return
    showings.delete(dialog)
    dialog.removeSelf()
    dialog.touch = showing.touch
    call(dialog, dialog.onClosed, [showing.reason])
  },
}
