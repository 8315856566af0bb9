/*
 * Short helpers that the army's screens share: access to the controller and its data, words from
 * the army's table, and writing them into labels. Texts written through WritePlain, Write and
 * WriteRich have their player-typed parts treated so that these do not act as markup, and are
 * fitted to the width of their line.
 */
import { PlayerRichText, PlayerText, SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { ArmyWord } from '../../declarations/features/army'
import type { SysInfoType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import type { Label, RichText } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { WriteWithin } from '../../ui/layout/FitText'
import { Toast } from '../../ui/Toast'
import { type Face, type Portrait, ShowPortrait } from '../../ui/widgets/RankRow'
import { GetWords } from './tables'

/**
 * A function and not a constant, so that the controller is fetched at the call and not while the
 * modules are still loading.
 */
export const ctrl = () => PublicClass.ArmyCtrl.GetInstance()
export const data = () => ctrl().GetData()

export const Word = (word: number, ...args: unknown[]): string => GetWords(word, ...args)

/** Whatever players have typed shows as they typed it. */
export const WritePlain = (label: Label, text: string): void => WriteWithin(label, PlayerText(text))

export const Write = (label: Label, word: number, ...args: unknown[]): void => WritePlain(label, Word(word, ...args))

/** For words of several looks. Names in them show as their players typed them; a line too long gets smaller. */
export function WriteRich(line: RichText, word: number | undefined, ...args: unknown[]): void {
  // Just the arguments are treated as player text. The word itself keeps its markup, which gives
  // the line its looks.
  const text = word === undefined ? '' : Word(word, ...args.map(arg => PlayerRichText(String(arg))))
  // The room is the width as seen on the screen, with the scale of an earlier call counted in.
  // Cells are written again and again, and the line would shrink further each time if the bare
  // width were taken.
  const room = line.width * line.scaleX
  const [width] = SetRichLabelStringEx(line, text)
  line.scaleTo(Math.min(1, room / width)).width = room / line.scaleX
}

export const Say = (word: number, type?: SysInfoType, ...args: unknown[]): void => Toast(Word(word, ...args), type)

export const GetRoleLevel = (): number => PublicClass.MainRoleInfo.GetInstance().GetLevel()

export const OpenCard = (role_id: RoleId): void => PublicClass.CheckInfoCtrl.GetInstance().CheckRoleInfoReq(role_id)

/** The members of a `roleRow` of the scenes. */
interface RoleRow extends Portrait {
  lab_name: Label
}

export function ShowRole(row: RoleRow, role_id: RoleId, role: Face & { role_name: string }): void {
  ShowPortrait(row, role_id, role, Word(ArmyWord.Level, role.level))
  WritePlain(row.lab_name, role.role_name)
}
