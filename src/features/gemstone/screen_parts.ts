import type { GemWord } from '../../declarations/gemstones'
import { SysInfoType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'

export const Word = (key: GemWord, ...args: (string | number)[]): string =>
  PublicClass.GemstoneCtrl.GetInstance()
    .GetData()
    .GetWordByKey(key, ...args)

export const Toast = (text: string): void =>
  void PublicClass.SysInfoCtrl.GetInstance().AppendMsg(SysInfoType.NORMAL, text)
export const Say = (...word: Parameters<typeof Word>): void => Toast(Word(...word))
