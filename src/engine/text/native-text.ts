import { assign } from '../base'
import { clock } from '../clock'
import type { NodeEvent } from '../input'
import type { UiNode } from '../nodes/node'
import type { stage } from '../stage'
import type { InputField } from './input-field'
import { drawLater } from './text-drawing'
import { baselineOf, cssBaselineOf, fontOf, lineHeightOf, shareOf } from './text-measure'

/** The key code of whatever an input method has taken for itself. */
const COMPOSING = 229
/** Page pixels between a keyboard and the field. */
const aboveKeyboard = 12

/** The browser's own text box, without a look of its own, that lies on a focused field. */
export class NativeText {
  private readonly box: HTMLInputElement | HTMLTextAreaElement
  private readonly root: typeof stage

  constructor(
    private readonly field: InputField,
    multiline: boolean,
    masked: boolean,
  ) {
    let root: UiNode = field
    while (root.parent) root = root.parent
    this.root = root as typeof stage
    this.box = document.createElement(multiline ? 'textarea' : 'input')
    if (masked && this.box instanceof HTMLInputElement) this.box.type = 'password'
    this.box.autocomplete = 'off'
    this.box.spellcheck = false
    if (!field.capitalized) this.box.autocapitalize = 'off'
    this.box.value = field.text
    this.box.style.cssText =
      'position:fixed;left:0;top:0;margin:0;padding:0;border:0;outline:0;resize:none;background:none;transform-origin:0 0'
    this.box.addEventListener('input', this.typed)
    this.box.addEventListener('compositionend', this.typed)
    this.box.addEventListener('keydown', this.key as EventListener)
    this.box.addEventListener('blur', this.left)
    document.body.append(this.box)
    this.follow()
    this.box.focus({ preventScroll: true })
    clock.everyFrames(1, this, this.follow)
    this.root.on('press', this, this.pressed)
  }

  /** Also what an input method is still composing counts. */
  get empty(): boolean {
    return this.box.value === ''
  }

  write(text: string): void {
    if (this.box.value !== text) this.box.value = text
  }

  close(): void {
    clock.clearAll(this)
    this.root.offOwner(this)
    this.box.removeEventListener('blur', this.left)
    // Not every browser tells the page that a field has lost the focus by being removed.
    this.box.blur()
    this.box.remove()
  }

  private readonly typed = (event: Event): void => {
    // The prompt makes room for the first letter, whether or not it is text yet.
    drawLater(this.field)
    // What an input method is still composing is no text yet.
    if ((event as InputEvent).isComposing) return
    const { value, selectionEnd } = this.box
    const afterCaret = value.length - selectionEnd!
    const text = this.field.type(value, afterCaret)
    if (value === text) return
    this.box.value = text
    this.box.setSelectionRange(text.length - afterCaret, text.length - afterCaret)
  }

  private readonly key = (event: KeyboardEvent): void => {
    // Safari ends the composing before it sends the Enter that did so.
    const isComposing = event.isComposing || event.keyCode === COMPOSING
    if (event.key !== 'Enter' || this.field.multiline || isComposing) return
    this.field.blur()
    this.field.emit('submit')
  }

  /** Who looks at another window and comes back types on. Phones put their keyboard away then. */
  private readonly left = (): void => {
    if (document.activeElement !== this.box || matchMedia('(pointer: coarse)').matches) this.field.blur()
  }

  /** Not every phone takes the focus away when the player taps elsewhere. */
  private pressed(event: NodeEvent): void {
    if (event.target !== this.field) this.field.blur()
  }

  private follow(): void {
    const { field, box, root } = this
    if (!field.shown) {
      field.blur()
      return
    }
    const { align, valign, multiline, width, height } = field
    const look = field.letters
    const line = lineHeightOf(look.size)
    // The browser has half of it above the letters and half below. A single line as high as its field cuts off no tails.
    const leading = multiline ? field.leading : height - line
    const top = leading * ((multiline ? 0 : shareOf[valign]) - 0.5)
    // It also puts letters elsewhere in their line than we do.
    const start = field.toStage(0, top + baselineOf(look.size) - cssBaselineOf(look))
    const right = field.toStage(1, 0)
    const down = field.toStage(0, 1)
    const zero = field.toStage(0, 0)
    // Some web views shrink the page for the keyboard: what is typed stays in sight above it.
    document.body.scrollTop += box.getBoundingClientRect().bottom + aboveKeyboard - innerHeight
    const page = root.canvas.getBoundingClientRect()
    const scale = page.height / root.height
    const sides = [right.x - zero.x, right.y - zero.y, down.x - zero.x, down.y - zero.y].map(side => side * scale)
    assign(box.style, {
      transform: `matrix(${sides.join()},${page.left + (start.x - root.beyond) * scale},${page.top + start.y * scale})`,
      width: `${width}px`,
      height: `${height}px`,
      font: fontOf(look, look.size),
      lineHeight: `${line + leading}px`,
      color: field.color,
      caretColor: field.color,
      textAlign: align,
    })
  }
}
