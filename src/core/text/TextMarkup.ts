import { PublicClass } from '../../declarations/PublicClass'
import { Button, escapeMarkup, type InputField, type RichText } from '../../engine'
import { PlatformSDK } from '../../platform/platform_sdk'
import { LogUtil } from '../logs/LogUtil'
import { GetColorConfig, PutText, SetLabelBold, SetLabelEffect, SetLabelSize, type TextComponent } from './LabelStyle'
import { Lan } from './Language'

type Missing = null | undefined

const COLOR_MARKER = /\{c(\d+)\}/
const SIZE_MARKER = /\{s(\d+)\}/
/** Colour index and font size, as in "c108#22;". */
const STYLE_TOKEN = /c(\d+)#(\d+);?/g
const TAG = /<[^<>]*>/g
/** Item id and, if given, the size of its picture, as in "<i2003#48>". */
const ITEM_IMAGE = /<i(\d+)(?:#(\d+))?>/g
const ITEM_IMAGE_SIZE = 36
const ITEM_IMAGE_WORD = 50
/** An invisible letter. Within a marker it keeps the marker from working. */
const INVISIBLE = '\u2060'

/** For every text that a player typed, before it enters a rich text: it then shows as it was typed. */
export const PlayerRichText = escapeMarkup

/** For every text that a player typed, before it enters a plain label: it then shows as it was typed. */
export const PlayerText = (text: string): string => text.replace(/\{(?=[cs]\d+\})/g, `{${INVISIBLE}`)

/** Takes the first colour marker and the first size marker out of a text. */
export function MatchLabelColorSize(text: string): [rest: string, color: string | null, size: string | null] {
  const color = COLOR_MARKER.exec(text)
  const rest = color ? text.replace(color[0], '') : text
  const size = SIZE_MARKER.exec(rest)
  return [size ? rest.replace(size[0], '') : rest, color?.[1] ?? null, size?.[1] ?? null]
}

function ApplyMarkers(comp: TextComponent, color: string | null, size: string | null, is_prompt: boolean): void {
  if (color) SetLabelEffect(comp, Number(color), is_prompt)
  if (size) SetLabelSize(comp, Number(size))
}

/** Applies the markers of a text and gives what remains of it. */
export function SetLabelColorSize(comp: TextComponent, text: string, is_prompt = false): string {
  const [rest, color, size] = MatchLabelColorSize(text)
  ApplyMarkers(comp, color, size, is_prompt)
  if (PlatformSDK.onMiniGame) SetLabelBold(comp, true)
  return rest
}

export function SetLabelStringEx(comp: TextComponent | Missing, text: string | Missing): number {
  if (!comp || comp.destroyed || text === null || text === undefined) return 0
  const rest = SetLabelColorSize(comp, text)
  return comp instanceof Button ? 0 : PutText(comp, rest)
}

/** Moves the caption up and to the left when asked to. */
export function SetButtonStringEx(comp: Button | Missing, text: string | Missing, up_y = 0, left_x = 0): void {
  if (!comp || comp.destroyed || text === null || text === undefined) return
  comp.label = SetLabelColorSize(comp, text)
  if (left_x) comp.caption.x = -left_x
  if (up_y) comp.caption.y = -up_y
}

export function SetInputStringColorSize(comp: InputField | Missing, text: string): void {
  if (!comp || comp.destroyed) return
  const [rest, color, size] = MatchLabelColorSize(text)
  ApplyMarkers(comp, color, size, false)
  comp.text = rest
}

export function SetInputPromptStringEx(comp: InputField | Missing, prompt: string): void {
  if (comp && !comp.destroyed) comp.prompt = SetLabelColorSize(comp, prompt, true)
}

/** Item images become the element that shows the item's icon, whose name need not be the item's id. */
export function TransformStr(text: string): string {
  const IconOf = (id: string) => PublicClass.BagCtrl.GetInstance().GetItemConfig(Number(id))?.icon ?? id
  return text.replace(ITEM_IMAGE, (_, id, size) => Lan(ITEM_IMAGE_WORD, IconOf(id), size ?? ITEM_IMAGE_SIZE))
}

function Declarations(index: string, size: string): string | null {
  let declarations = size === '0' ? '' : `fontSize:${size};`
  if (index === '0') return declarations
  const entry = GetColorConfig()?.[index]
  if (!entry) return null
  const { color, stroke, shadow } = entry
  if (color) declarations += `color:${color};`
  if (stroke?.length === 2) declarations += `strokeColor:${stroke[0]};stroke:${stroke[1] * 2};`
  if (shadow?.length === 4) declarations += `shadowColor:${shadow[0]};shadow:${shadow[3] * 2};`
  return declarations
}

/** Turns the tables' short styles into the rich text's own. A colour that doesn't exist spoils the whole text. */
export function ResolveRichLabelString(text: string): string | null {
  let missing: string | null = null
  const resolve = (token: string, index: string, size: string) => {
    const declarations = Declarations(index, size)
    if (declarations === null) missing ??= index
    return declarations ?? token
  }
  const resolved = text.replace(TAG, tag => tag.replace(STYLE_TOKEN, resolve))
  if (missing === null) return TransformStr(resolved)
  LogUtil.Error(`color type error no {${missing}}`)
  return null
}

/** Shows a rich text and gives the size of its content. */
export function SetRichLabelStringEx(element: RichText | Missing, text: string, width?: number): [number, number] {
  if (!element || element.destroyed) return [0, 0]
  if (width) element.width = width
  if (PlatformSDK.onMiniGame) element.bold = true
  element.markup = ResolveRichLabelString(text) ?? ''
  return [element.contentWidth, element.contentHeight]
}

/** Shown for a role that the server sends without a name. */
export function GetDefaultName(): string {
  return PublicClass.MainRoleInfo.GetDefaultRoleNickName()
}
