import { JsonConfigManager } from '../core/JsonConfigManager'
import { Lan } from '../core/text/Language'
import type { UiNode } from '../engine'

type ColorList = 'ItemQualityColor' | 'ItemQualityColor2' | 'HtmlItemQualityColor' | 'HtmlItemQualityColor2'

const DIGIT_WORDS = 99
/** Ten, hundred, thousand. */
const UNIT_WORDS = [109, 110, 111]
const WAN = 112
const YI = 113
const LAST_WORD = YI - DIGIT_WORDS

/** Mounts have no epic purple of their own: their colours jump over one entry. */
const MOUNT_COLORS = [0, 1, 2, 3, 5, 6]

const GetColors = () => JsonConfigManager.GetInstance().GetPreLoadConfigJson('config_color')

function Colored(list: ColorList, quality: number, size: number, str: string): string {
  const formats = GetColors()?.[list]
  return Lan(formats?.[quality] ?? formats?.[0] ?? '{p1}', size, str)
}

const zero = () => Lan(DIGIT_WORDS)
/** Whether large numbers are told in thousands: in such languages the word for a digit is the digit itself. */
const CountsInThousands = () => zero() === '0'

const exact = new Intl.NumberFormat('en')
const compact = new Intl.NumberFormat('en', { notation: 'compact', maximumSignificantDigits: 3 })
/** Never more than there is: the last digit isn't rounded up. */
const Compact = (num: number) => compact.format(num - (num % 10 ** (Math.floor(num).toString().length - 3)))

const IsContainer = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !(value instanceof Map || value instanceof Date)

/** Names in their colours, numbers in words and helpers for data. */
export const UITool = {
  GetQualityName(quality: number): string {
    const names = GetColors()?.ItemQualityName
    return names?.[quality] ?? names?.[0] ?? ''
  },

  /** For `SetLabelStringEx`. The second set of colours is white, with outlines of the first. */
  GetLabelColorByQuality(quality: number, size: number, str: string, is_type2 = false): string {
    return Colored(is_type2 ? 'ItemQualityColor2' : 'ItemQualityColor', quality, size, str)
  },

  /** For rich texts. */
  GetHtmlColorByQuality(quality: number, size: number, str: string, is_type2 = false): string {
    return Colored(is_type2 ? 'HtmlItemQualityColor2' : 'HtmlItemQualityColor', quality, size, str)
  },

  /** The quality in whose colour the name of a mount stands. */
  GetMountNameColor: (quality: number): number => MOUNT_COLORS[quality] ?? 0,

  GetMountNameLabelColorByQuality(
    quality: number,
    size: number,
    str: string,
    is_type2 = false,
    is_richlab = false,
  ): string {
    const write = is_richlab ? UITool.GetHtmlColorByQuality : UITool.GetLabelColorByQuality
    return write(UITool.GetMountNameColor(quality), size, str, is_type2)
  },

  GetMonsterNameByID(monster_id: number): string | undefined {
    const monsters = JsonConfigManager.GetInstance().GetJson('config_monsters')
    return (monsters as Record<string, { name: string }> | undefined)?.[monster_id]?.name
  },

  GetCompCenterPoint(comp: UiNode | null): [number, number] | undefined {
    return comp ? [Math.floor(comp.displayWidth / 2), Math.floor(comp.displayHeight / 2)] : undefined
  },

  /** Sub-features behind tabs have no gate of their own and count as closed. */
  CheckSystemIsOpen(_tab_name: string): boolean {
    return false
  },

  /** Large counts, shortened with the words for ten thousand and a hundred million, or as in "93,000" and "1.67M". */
  FormatNumWord(num: number): string | number {
    if (CountsInThousands()) return num < 1e5 ? exact.format(num) : Compact(num)
    if (num < 1e5) return num
    if (num < 1e8) return Math.floor(num / 1e4) + Lan(WAN)
    const high = Math.floor(num / 1e8) + Lan(YI)
    const rest = Math.floor((num % 1e8) / 1e4)
    return num < 1e9 && rest > 0 ? high + rest + Lan(WAN) : high
  },

  /** In full, for prices. */
  FormatNum(num: number): string | number {
    return CountsInThousands() ? exact.format(num) : num
  },

  /** The word for a digit, or with 10 to 14 for ten, a hundred, a thousand, ten thousand and a hundred million. */
  NumToWord(num: number): string | undefined {
    return num >= 0 && num <= LAST_WORD ? Lan(DIGIT_WORDS + num) : undefined
  },

  /** A whole number as it is read out, such as a chapter's. Languages whose digit words are digits keep the digits. */
  AnyNumToWord(num: number): string {
    const [zero, ten] = [Lan(DIGIT_WORDS), Lan(UNIT_WORDS[0]!)]
    if (num === 0 || CountsInThousands()) return String(num || zero)
    const groups = ['', Lan(WAN), Lan(YI), Lan(WAN), Lan(YI)]
    const digits = String(num)
    let words = ''
    let is_empty_group = true
    for (const [i, digit] of [...digits].entries()) {
      const place = digits.length - 1 - i
      const unit = place % 4
      if (digit !== '0') {
        words += Lan(DIGIT_WORDS + Number(digit)) + (unit ? Lan(UNIT_WORDS[unit - 1]!) : '')
        is_empty_group = false
      } else if (!words.endsWith(zero)) words += zero
      if (unit > 0) continue
      if (words.endsWith(zero)) words = words.slice(0, -zero.length)
      // A hundred million is named also where its own group is empty but a higher one isn't.
      if (!is_empty_group || place === 8) words += groups[place / 4]
      is_empty_group = true
    }
    const one_ten = Lan(DIGIT_WORDS + 1) + ten
    return words.startsWith(one_ten) ? words.slice(one_ten.length - ten.length) : words
  },

  /** Empties a record, and a list of records, with all that they hold. Only for data that the caller owns. */
  ResetDeeply(obj: unknown): void {
    if (!IsContainer(obj)) return
    if (Array.isArray(obj)) {
      if (!IsContainer(obj[0])) return
      for (const element of obj) UITool.ResetDeeply(element)
      obj.length = 0
      return
    }
    const record = obj as Record<string, unknown>
    for (const key of Object.keys(record)) {
      UITool.ResetDeeply(record[key])
      delete record[key]
    }
  },

  /** Copies lists and records of any class; all else is taken over as it is. */
  DeepCopy<T>(source: T): T {
    if (!IsContainer(source)) return source
    if (Array.isArray(source)) return source.map(element => UITool.DeepCopy(element ?? null)) as T
    const copy = Object.create(Object.getPrototypeOf(source))
    for (const [key, value] of Object.entries(source)) copy[key] = UITool.DeepCopy(value ?? null)
    return copy
  },
}
