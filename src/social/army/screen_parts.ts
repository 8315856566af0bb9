import { PlayerText } from '../../core/TextMarkup'
import type { SysInfoType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import type { Label } from '../../engine'
import { WriteWithin } from '../../ui/FitText'
import { Toast } from '../../ui/Toast'

export const ctrl = () => PublicClass.ArmyCtrl.GetInstance()
export const data = () => ctrl().GetData()

export const Word = (word: number, ...args: unknown[]): string => data().GetWords(word, ...args)

/** Whatever players have typed shows as they typed it. */
export const WritePlain = (label: Label, text: string): void => WriteWithin(label, PlayerText(text))

export const Write = (label: Label, word: number, ...args: unknown[]): void => WritePlain(label, Word(word, ...args))

export const Say = (word: number, type?: SysInfoType, ...args: unknown[]): void => Toast(Word(word, ...args), type)
