import { SetLabelString } from '../../../core/text/LabelStyle'
import { Lan } from '../../../core/text/Language'
import { UIFontStyleTemp } from '../../../core/text/UIFontStyle'
import { Caption } from '../../../declarations/captions'
import { OwnWord } from '../../../declarations/own_words'
import { inks, outlines } from '../../../declarations/presentation'
import { assign, type Button, type Label, type Picture, type RichText, type UiNode } from '../../../engine'
import type { Openable } from '../../base/Openable'
import { FitLines, WriteFitted, WriteRich, WriteWithin } from '../../layout/FitText'
import { type OneRequest, RequestOf } from '../../OneRequest'
import { OnTap } from '../../OnTap'
import { SetButtonTextIcon } from '../../resources/Icon'
import { ShowDot } from '../../ShowDot'
import type { ItemPair } from '../items/GetNewItemView'
import { ShowRewards } from './RewardCells'

/** The members of a `rowAction` of the scene kit. */
export interface ActionPlace {
  btn_action: Button
  img_claimed: Picture
  lab_claimed: Label
}

/** The members of a `rewardRow` of the scene kit. */
export interface RewardRow extends ActionPlace {
  rlb_title: RichText
  box_rewards: UiNode
  lab_note: Label
}

const SKINS = {
  gold: 'rsl_img/btn1-4_s.png',
  green: 'rsl_img/btn1-1_s.png',
  blue: 'rsl_img/btn1-2_s.png',
  wood: 'rsl_img/btn1-3_s.png',
}
/** Carved into the row, where others have their button. */
const PLATE = 'rsl_img/plate.png'

/** Gold buys, green claims, blue leads somewhere. What waits for another day is wooden. */
export interface RowButton {
  color: keyof typeof SKINS
  /** Words such as a price, or the name of a caption picture. */
  text?: string
  caption?: string
  /** Gray, and still takes the tap to say why not. */
  is_gray?: boolean
  has_remind?: boolean
  /** Without it the button is disabled. */
  tap?: () => void
}

/** Words where others have their button. A tap may tell more. */
interface RowPlate {
  state: string
  tap?: () => void
}

/** Words such as "Claimed", stamped where others have their button. */
interface RowStamp {
  stamp: string
}

export type RowAction = RowButton | RowStamp | RowPlate | null

/** Words from the feature's table; where it has none, the client's own show. */
export interface ClaimWords {
  claimed?: string
  unreached?: string
}

export interface RewardOffer {
  /** Rich text; what names no style is brown. */
  title: string
  rewards: readonly ItemPair[]
  /** Below the button, such as a limit. */
  note?: string
  action: RowAction
}

/** As nearly every feature's messages count them. What is above `Claimed` is claimed too. */
export enum ClaimState {
  Unreached = 0,
  Claimable = 1,
  Claimed = 2,
}

const NOTHING: RewardOffer = { title: '', rewards: [], action: null }
const CELL_SCALE = 0.96
const NOTE_SIZE = 20
const BUTTON_Y = { alone: 74, above_note: 62 }
const STAMP_Y = { alone: 66, above_note: 50 }
/** Words stand on the face of a button, above its foot. */
const FOOT = 4

/** For what isn't reached, and has no screen that leads there. */
export const NotYet = (explain?: () => void, text = ''): RowAction => ({
  state: text || Lan(OwnWord.NotYet),
  tap: explain,
})

export const Claimed = (text = ''): RowAction => ({ stamp: text || Lan(OwnWord.Claimed) })

/** The action of a row that is claimed once. Until it is reached, `go` leads to where that is done. */
export function ClaimAction(
  state: number,
  claim: () => void,
  { claimed, unreached }: ClaimWords = {},
  go?: () => void,
): RowAction {
  if (state >= ClaimState.Claimed) return Claimed(claimed)
  if (state === ClaimState.Claimable)
    return { color: 'green', caption: Caption.ClaimSmall, has_remind: true, tap: claim }
  return go ? { color: 'blue', caption: Caption.Go, tap: go } : NotYet(undefined, unreached)
}

/** Draws the whole row, so that a reused one keeps nothing of its last offer. */
export function ShowRewardRow(view: Openable, row: RewardRow, offer: RewardOffer | null | undefined): void {
  const { title, rewards, note = '', action } = offer ?? NOTHING
  WriteRich(row.rlb_title, `<span style='c108#24'>${title}</span>`)
  ShowRewards(view, row.box_rewards, rewards, { scale: CELL_SCALE })
  WriteFitted(row.lab_note, note, NOTE_SIZE)
  const place = note ? 'above_note' : 'alone'
  row.btn_action.y = BUTTON_Y[place]
  row.img_claimed.y = STAMP_Y[place]
  ShowRowAction(row, action)
}

/** Fills a `rowAction` of the scene kit. */
export function ShowRowAction({ btn_action, img_claimed, lab_claimed }: ActionPlace, action: RowAction): void {
  const stamp = action && 'stamp' in action ? action.stamp : ''
  img_claimed.visible = !!stamp
  WriteWithin(lab_claimed, stamp)
  ShowButton(btn_action, action && 'stamp' in action ? null : action)
}

/** A claim waits for its answer, with which the row is drawn again. */
const claims = new WeakMap<Button, OneRequest>()

function ShowButton(btn: Button, action: RowButton | RowPlate | null): void {
  const claim = RequestOf(claims, btn)
  btn.off('tap')
  btn.visible = !!action
  if (!action) return
  if ('state' in action) {
    ShowPlate(btn, action)
    return
  }
  const { color, text = '', caption = '', is_gray = false, has_remind = false, tap } = action
  assign(btn, { skin: SKINS[color], disabled: !tap, gray: is_gray || !tap })
  SetLabelString(btn, text, UIFontStyleTemp.SetColorSize(inks.onColor, 26).SetStroke(outlines.gold))
  assign(btn.caption, { y: -FOOT, wrap: false })
  SetButtonTextIcon(btn, caption, 0, -FOOT)
  ShowDot(btn, has_remind, null, [-6, -6])
  if (!tap) return
  OnTap(btn, () => (has_remind ? claim.Send(tap) : tap()))
}

function ShowPlate(btn: Button, { state, tap }: RowPlate): void {
  assign(btn, { skin: PLATE, disabled: !tap, gray: false })
  if (tap) btn.on('tap', btn, tap)
  SetLabelString(btn, state, UIFontStyleTemp.SetColorSize(inks.onWell, 22))
  FitLines(assign(btn.caption, { y: 0, wrap: true }))
  SetButtonTextIcon(btn, '')
  ShowDot(btn, false)
}
