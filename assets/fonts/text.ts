/*
 * Settles which characters go into which font file. A small set serves the screens up to the
 * login, and the rest is split into common letters, rare Chinese ones and emoji. The common
 * Chinese letters come from decoding two older encodings, and the rare ones are what remains of
 * the block.
 */
import type { Fonts } from '../kit/recipe'

const noto = '@expo-google-fonts/noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf'
const notoEmoji = '@expo-google-fonts/noto-emoji/600SemiBold/NotoEmoji_600SemiBold.ttf'

/**
 * Both ends are included. fromCodePoint is needed because the emoji lie above 0xffff.
 */
const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, i) => String.fromCodePoint(first + i))
const isChinese = (letter: string) => letter >= '\u4e00' && letter <= '\u9fff'

/** The characters of some rows of a national standard, which has the most common ones first. */
function rows(standard: string, first: number, last: number, firstCell: number): string[] {
  // Each pair of bytes is decoded by itself, so one without a letter can't spoil the next; what it
  // yields is dropped by the filter at the end.
  const decoder = new TextDecoder(standard)
  const letters: string[] = []
  for (let row = first; row <= last; row++) {
    for (let cell = firstCell; cell <= 0xfe; cell++) letters.push(...decoder.decode(new Uint8Array([row, cell])))
  }
  return letters.filter(isChinese)
}

/** Marks that code writes into texts. */
const marks = '–—‘’“”…→、。（），：！？'
/** What stands on screen up to the login. */
const first = {
  package: noto,
  characters: range(0x20, 0xff).join('') + marks,
  texts: ['assets/scenes/login/', 'assets/tables/preload/', 'assets/words/login'],
}

/**
 * The set keeps a letter once even if both encodings have it.
 */
const common = new Set([...rows('gbk', 0xb0, 0xd7, 0xa1), ...rows('big5', 0xa4, 0xc6, 0x40)])
const latinGreekCyrillic = [...range(0x100, 0x1ff), ...range(0x300, 0x4ff), ...range(0x1e00, 0x1eff)]
const signsAndKana = [...range(0x2000, 0x27ff), ...range(0x3000, 0x33ff), ...range(0xff00, 0xffef)]
/**
 * Leaves out what is common, so that no Chinese letter is in both sets.
 */
const rare = range(0x4e00, 0x9fff).filter(letter => !common.has(letter))
const emoji = [...range(0x2300, 0x2bff), ...range(0x1f000, 0x1faff)].filter(letter => /\p{Emoji}/u.test(letter))

export default {
  'font/ResourceHanRoundedCN.ttf': first,
  'font/ResourceHanRoundedEN.ttf': first,
  'font/game/ResourceHanRoundedCN.ttf': { package: noto, characters: '', beside: 'font/ResourceHanRoundedCN.ttf' },
  'font/game/ResourceHanRoundedEN.ttf': { package: noto, characters: '', beside: 'font/ResourceHanRoundedEN.ttf' },
  'font/common/': { package: noto, characters: [...latinGreekCyrillic, ...signsAndKana, ...common].join('') },
  'font/rare/': { package: noto, characters: rare.join('') },
  'font/emoji/': { package: notoEmoji, characters: emoji.join('') },
} satisfies Fonts
