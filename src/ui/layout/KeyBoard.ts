import { clock, type InputField, input, pageSize, stage } from '../../engine'
import { PlatformSDK } from '../../platform/platform_sdk'
import { GameUIManager } from '../base/GameUIManager'

type Missing = null | undefined

/** Milliseconds after which the keyboard has its full height. */
const KEYBOARD_TIME = 400

/** On hosts where a keyboard covers the screen, the screens rise above it while the input has the focus. */
export function BindKeyBoard(owner: object, input: InputField | Missing): void {
  if (PlatformSDK.onPC || !input || input.destroyed) return
  input.on('focus', owner, OnTextInputFocus, input)
  input.on('blur', owner, OnTextInputBlur, input)
}

/** Views call it when they close. */
export function UnBindKeyBoard(owner: object, input: InputField | Missing): void {
  if (PlatformSDK.onPC || !input) return
  OnTextInputBlur(input)
  input.off('focus', owner, OnTextInputFocus)
  input.off('blur', owner, OnTextInputBlur)
}

export function OnTextInputFocus(input: InputField | Missing): void {
  if (PlatformSDK.onPC || !input || input.destroyed) return
  GameUIManager.GetInstance().SetFocusTextInput(input)
  if (PlatformSDK.onNativeEngineiOS || PlatformSDK.onWKWebView)
    clock.once(KEYBOARD_TIME, GameUIManager, MeasureKeyboard)
}

export function OnTextInputBlur(input: InputField | Missing): void {
  if (!PlatformSDK.onPC && input) GameUIManager.GetInstance().ClearFocusTextInput(input)
}

/** For hosts that shrink the page by the keyboard's height. */
function MeasureKeyboard(): void {
  GameUIManager.GetInstance().SetKeyboardHeight(stage.height - pageSize().height * input.pagePixel)
}
