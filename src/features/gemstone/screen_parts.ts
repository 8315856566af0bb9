import type { AttrPair, GemWord } from '../../declarations/features/gemstones'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, type Button, type Label, type UiNode, type With } from '../../engine'
import { Toast } from '../../ui/Toast'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'

/** What several screens of the gems show or do. */

const DOT_MARGIN = [-4, -4] as const

export const Word = (key: GemWord, ...args: (string | number)[]): string =>
  PublicClass.GemstoneCtrl.GetInstance()
    .GetData()
    .GetWordByKey(key, ...args)

export const Say = (...word: Parameters<typeof Word>): void => Toast(Word(...word))

/** Name and value as they are shown; both empty without an attribute. */
export function AttrTexts([attr_id, value]: AttrPair | readonly []): [name: string, value: string] {
  const attrs = PublicClass.CommonAttrUtil.GetInstance()
  const name = attrs.GetAttrName(attr_id)
  return [name, name && attrs.GetAttrValueShowStr(attr_id, value)]
}

/** A red dot on the upper right corner, with a count if given one. */
export const ShowDot = (part: UiNode | null, state: boolean | number): void =>
  PublicClass.FunctionRemindCtrl.GetInstance().ShowRemind(part, state, null, DOT_MARGIN)

/** Writes a `switchButton` of the scenes, and lights the chosen one. */
export function ShowSwitch(button: With<{ text: Label }, Button>, text: string, is_chosen: boolean): void {
  button.skin = `gemstone/btn${is_chosen ? 1 : 2}.png`
  WriteInRow(button, 'text', text)
}

/** Plays one of the gems' lights round the origin of a node. */
export function AddLight(parent: UiNode, name: 'glints' | 'lit' | 'flare'): void {
  const holder = (parent.find(name) as EffectHolder | null) ?? assign(new EffectHolder(), { name })
  parent.add(holder)
  holder.Play('ui_baoshi', effect => effect.play(name, name !== 'flare'))
}
