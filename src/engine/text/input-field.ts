import { TextNode } from './label'
import { NativeText } from './native-text'
import type { TextLook } from './text-measure'

/** A text that the player types. Events: focus, blur, input (each typed change), submit (Enter in a single line). */
export class InputField extends TextNode {
  /** In how many the player types: two for a moment, when another takes the focus. */
  static focused = 0
  maxChars = 0
  multiline = false
  /** Phones begin the text with a capital letter. */
  capitalized = true
  private _prompt = ''
  private _promptColor = '#999999'
  private _masked = false
  private forbidden: RegExp | null = null
  private _allow = ''
  private native: NativeText | null = null

  constructor() {
    super()
    this.touch = 'solid'
    this.on('tap', this, this.focus)
  }

  /** Shown while there is no text. */
  get prompt(): string {
    return this._prompt
  }
  set prompt(value: string | number) {
    this._prompt = String(value ?? '')
    this.changed()
  }

  get promptColor(): string {
    return this._promptColor
  }
  set promptColor(value: string) {
    if (value) this._promptColor = value
    this.redraw()
  }

  /** Shows dots in place of the letters. */
  get masked(): boolean {
    return this._masked
  }
  set masked(value: boolean) {
    this._masked = value
    this.changed()
  }

  /** The characters that may be typed, written as in a regular expression's brackets: "0-9a-z". Empty: all. */
  get allow(): string {
    return this._allow
  }
  set allow(value: string) {
    this._allow = value ?? ''
    const characters = this._allow.replace(/^\[(.*)\]$/s, '$1')
    this.forbidden = characters ? new RegExp(`[^${characters}\\n]`, 'g') : null
  }

  focus(): void {
    if (this.native || !this.shown) return
    InputField.focused++
    this.native = new NativeText(this, this.multiline, this.masked)
    this.changed()
    this.emit('focus')
  }

  blur(): void {
    const { native } = this
    if (!native) return
    InputField.focused--
    this.native = null
    native.close()
    this.changed()
    this.emit('blur')
  }

  /** Takes what was typed as far as it is permitted, and gives back what remains. A full field refuses what is new. */
  type(typed: string, afterCaret = 0): string {
    let text = this.multiline ? typed : typed.replace(/[\r\n]+/g, ' ')
    if (this.forbidden) text = text.replace(this.forbidden, '')
    if (this.maxChars > 0 && text.length > this.maxChars) {
      // What is new ends at the caret, unless that was moved while an input method was composing.
      const rest = text.slice(text.length - afterCaret)
      const end = this.text.endsWith(rest) ? rest : ''
      // Half of a pair would be no character.
      text = text.slice(0, Math.max(0, this.maxChars - end.length)).replace(/[\ud800-\udbff]$/, '') + end
    }
    if (text !== this.text) {
      this.text = text
      this.emit('input')
    }
    return text
  }

  protected override get shownText(): string {
    if (!this.text) return this._prompt
    return this._masked ? '•'.repeat(this.text.length) : this.text
  }

  /** The native text box lies above the field and shows by itself what it holds. */
  protected override get covered(): boolean {
    return this.native !== null && !this.native.empty
  }

  override get letters(): TextLook {
    return this.text ? super.letters : { ...super.letters, color: this._promptColor }
  }

  protected override changed(): void {
    super.changed()
    this.native?.write(this.text)
  }

  protected override onDestroy(): void {
    this.blur()
    super.onDestroy()
  }
}
