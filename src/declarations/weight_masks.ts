export type WeightMask = readonly (readonly [pattern: RegExp, weight: number])[]

/** Two parts in this order, whatever stands between them. */
const apart = (first: string, second: string) => new RegExp(`${first}.*${second}`, 's')
const words = (weight: number, ...list: string[]): WeightMask => list.map(word => [apart(word[0]!, word[1]!), weight])

/** The talk of traders and advertisers. One such word is harmless; together they weigh too much. */
export const ChatWeightMask: WeightMask = [
  ...words(0.5, '招人', '礼包', '加群', '微信', '元宝', '钻石', '金币', '金铢', '出售'),
  ...words(0.5, '商人', '信誉', '购买', '联系', '热线', '特价', '认准'),
  ...words(0.8, '诚信', '代理', '货到', '付款'),
  ...words(1, '销售', '经销'),
  [/安全交易/, 0.5],
  [/交易安全/, 0.5],
  ...['RMB', '元', '￥', '人民币'].flatMap(
    (money): WeightMask => [
      [apart('=', money), 0.8],
      [apart(money, '='), 0.8],
    ],
  ),
]

/** Names that pass for the game's staff, also with digits in between. */
export const NameWeightMask: WeightMask = [
  [/系\d{0,9}统/, 1],
  [/G\d{0,13}M/, 1],
  [/客\d{0,9}服/, 1],
  [/官\d{0,9}方/, 1],
  [/管\d{0,6}理\d{0,6}员/, 1],
]

/** Signs and pictographs that no name may hold. */
export const NameInputWeightMask = /['"<>\n,;/|&\u{1F300}-\u{1F64F}]|%./u

/** A text of this weight is refused. */
export const WEIGHT_LIMIT = 1

/** What the patterns that a text holds weigh together. */
export const WeightOf = (text: string, masks: readonly WeightMask[]): number =>
  masks.flat().reduce((sum, [pattern, weight]) => sum + (pattern.test(text) ? weight : 0), 0)
