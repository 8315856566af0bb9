const FULL_WIDTH = [
  ['<', '＜'],
  ['>', '＞'],
  ['%[', '［'],
  ['%]', '］'],
] as const

export const StringUtil = {
  /** The bytes of a text, counted by 16-bit unit: an emoji takes 6, more than it needs on the wire. */
  GetUtfStrLen(text: string): number {
    let bytes = 0
    for (let i = 0; i < text.length; i++) {
      const unit = text.charCodeAt(i)
      bytes += unit < 0x80 ? 1 : unit < 0x800 ? 2 : 3
    }
    return bytes
  },

  /** Servers expect the first of each of these signs in its full-width form. */
  ChatParseEnChar(text: string): string {
    return FULL_WIDTH.reduce((result, [sign, wide]) => result.replace(sign, wide), text)
  },

  /** Gives the angle brackets their usual form again. Wide square brackets stay: players type those themselves. */
  RestoreEnChar(text: string): string {
    return text.replace('＜', '<').replace('＞', '>')
  },
}
