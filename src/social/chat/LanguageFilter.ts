import { JsonConfigManager } from '../../core/JsonConfigManager'
import { LogUtil } from '../../core/logs/LogUtil'
import { Lan } from '../../core/text/Language'
import { Global } from '../../declarations/Global'
import { SysInfoType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import {
  ChatWeightMask,
  NameInputWeightMask,
  NameWeightMask,
  WEIGHT_LIMIT,
  type WeightMask,
  WeightOf,
} from '../../declarations/weight_masks'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { PlatformSDK } from '../../platform/platform_sdk'

export type Filtered = [text: string, passed: boolean]

const WORD_NAME_REFUSED = 40038
const STAR = '*'

const GetMaskConfig = () => JsonConfigManager.GetInstance().GetJson('language/language_mask')
const GetNameConfig = () => JsonConfigManager.GetInstance().GetJson('language/language_name_mask')

/** Decides which of the texts and names that players type may be used. Without its tables it lets all pass. */
export class LanguageFilter {
  static NeedLanguageFilter(): boolean {
    return GetMaskConfig()?.need_filter === 1
  }

  static NeedCheckMaskWeight(): boolean {
    return GetMaskConfig()?.check_mask_weight === 1
  }

  /** Refuses traders' talk and puts a star for each banned word. */
  static ChatFilter(text: string): Filtered {
    if (!LanguageFilter.NeedLanguageFilter()) return [text, true]
    if (!text || !LanguageFilter.CheckMaskWeightInMessage(text, WEIGHT_LIMIT, [ChatWeightMask])) return ['', false]
    return [LanguageFilter.FilterMsg(text)[0], true]
  }

  static CommonChatFilter<T>(text: string, caller: T, callback: (this: T, ...result: Filtered) => void): void {
    AskHost(text, passed => {
      const result: Filtered = passed === undefined ? LanguageFilter.ChatFilter(text) : [passed ? text : '', passed]
      callback.apply(caller, result)
    })
  }

  static NameInputFilter(name: string): boolean {
    if (!LanguageFilter.NeedLanguageFilter()) return true
    const digits = name.replace(/\D/g, '').length
    if (!name || digits >= (GetNameConfig()?.NumInNameTimes ?? Number.POSITIVE_INFINITY)) return false
    if (NameInputWeightMask.test(name)) return false
    if (!LanguageFilter.CheckMaskWeightInMessage(name, WEIGHT_LIMIT, [NameWeightMask, ChatWeightMask])) return false
    return LanguageFilter.FilterMsg(name, true, 1)[1] === 0
  }

  /** Calls back with a name that may be used, and tells the player of one that may not. */
  static CommonNameInputFilter<T>(name: string, caller: T, callback: (this: T, name: string) => void): void {
    AskHost(name, passed => {
      if (passed ?? LanguageFilter.NameInputFilter(name)) callback.call(caller, name)
      else PublicClass.SysInfoCtrl.GetInstance().AppendMsg(SysInfoType.WARNING, Lan(WORD_NAME_REFUSED))
    })
  }

  /** Whether the patterns that the text holds weigh less than the limit together. */
  static CheckMaskWeightInMessage(text: string, limit: number, masks: readonly WeightMask[]): boolean {
    if (!LanguageFilter.NeedCheckMaskWeight()) return true
    return WeightOf(text, masks) < limit
  }

  /** Ends with the pattern that uses the budget of replacements up; a budget of 0 is the text's length. */
  static FilterMsg(text: string, use_name_mask = false, budget = 0): [masked: string, count: number] {
    if (!LanguageFilter.NeedLanguageFilter()) return [text, 0]
    const masks = Global.LanguageMask?.Mask ?? GetMaskConfig()?.MASK ?? []
    const name_masks = (use_name_mask && GetNameConfig()?.NameMask) || []
    let masked = text
    let count = 0
    for (const source of [...masks, ...name_masks]) {
      const pattern = Compile(source)
      while (pattern && IsWord(pattern.exec(masked)?.[0])) {
        masked = masked.replace(pattern, STAR)
        count++
      }
      if (count >= (budget || text.length)) break
    }
    return [masked, count]
  }
}

/** Putting a star for nothing, or for a star, would never end. */
const IsWord = (match: string | undefined): boolean => !!match && match !== STAR

/** Masks come from the channel's own file too: one that is broken or matches anything is left out. */
function Compile(source: string): RegExp | null {
  try {
    const pattern = new RegExp(source)
    return pattern.test('') || pattern.test(STAR) ? null : pattern
  } catch {
    return null
  }
}

/** Gives the verdict of a host that checks texts itself, and none where the game has to. */
function AskHost(text: string, answered: (passed?: boolean) => void): void {
  if (!PlatformSDK.onQQMiniGame) {
    answered()
    return
  }
  const checked = (passed: boolean, has_checked: boolean) => {
    LogUtil.Info('onQQMiniGame callback', passed, has_checked)
    answered(has_checked ? passed : undefined)
  }
  PlatformAdapter.QQMsgSecCheck(text, LanguageFilter, checked, () => {
    LogUtil.Info('onQQMiniGame Reject')
    answered()
  })
}
