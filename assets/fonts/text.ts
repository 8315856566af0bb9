import type { Fonts } from '../kit/recipe'

const decoder = new TextDecoder('gbk')

/** The characters of some rows of the national standard, which has the most common ones first. */
function rows(first: number, last: number): string {
  let text = ''
  for (let row = first; row <= last; row++) {
    for (let cell = 0xa1; cell <= 0xfe; cell++) text += decoder.decode(new Uint8Array([row, cell]))
  }
  return text.replace(/[\ufffd\ue000-\uf8ff]/g, '')
}

const latin = String.fromCharCode(...Array.from({ length: 0xff - 0x20 }, (_, i) => i + 0x20))
const text = {
  package: '@expo-google-fonts/noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf',
  characters: latin + rows(0xa1, 0xa3) + rows(0xb0, 0xd7),
}

// English words stand beside the Chinese names of players, so both languages get the same characters.
export default {
  'font/ResourceHanRoundedCN.ttf': text,
  'font/ResourceHanRoundedEN.ttf': text,
} satisfies Fonts
