import type { Pictures, Words } from '../recipe'
import { captionStyle, textPicture, worded } from '.'

/** Captions stand on buttons of several sizes, so they come in the size of the button that usually bears them. */
const sizes = { large: 34, common: 30, small: 26 }
type Caption = [name: string, words: Words, size?: keyof typeof sizes]

/** The pictures "res/icon/title_btn/NAME.png", for any file below assets/pictures/ to export. */
export function captions(list: Caption[]): Pictures {
  const pictures: Pictures = {}
  for (const [name, words, size = 'common'] of list) {
    const path = `res/icon/title_btn/${name}.png`
    if (path in pictures) throw new Error(`the caption "${name}" stands twice`)
    pictures[path] = worded(words, (text, language) => {
      const letters = sizes[size] - (language === 'en' ? 4 : 0)
      return textPicture(text, captionStyle(letters))
    })
  }
  return pictures
}
