/*
 * Turns a word's number into its text and passes it to the system messages as a warning.
 */
import { Lan } from '../core/text/Language'
import { SysInfoType } from '../declarations/messages'
import { PublicClass } from '../declarations/PublicClass'

export const Warn = (word: number): void =>
  PublicClass.SysInfoCtrl.GetInstance().AppendMsg(SysInfoType.WARNING, Lan(word))
