/*
 * Works out which characters each font needs and has it cut down to them. A path that ends in "/"
 * stands for a folder of slices by code point, any other for one font with a file for each
 * language. Both ways go through cut, which reuses cached files, and enter the resulting names in
 * shop.site.names.
 */
import { type Font, type Language, languages } from '../../assets/kit/recipe'
import { type ByLanguage, inLanguage } from './evaluate'
import type { Source } from './sources'
import { hash } from './store'
import type { Loaded, Workshop } from './workshop'

interface Text {
  source: Source
  data: ByLanguage<string>
}

/** Code points in a slice. */
const sliceSize = 256

/** Writes the fonts with the characters of the given texts, and the folders of slices. */
export async function makeFonts(shop: Workshop, all: Loaded<'fonts'>, texts: Text[]) {
  const fonts = all.flatMap(({ source, data }) => Object.entries(data).map(([path, font]) => ({ source, path, font })))

  // Takes the font's own characters and those of all texts whose file starts with one of the given
  // prefixes; the default '' matches every file. Letters that the font named by "beside" already
  // has are left out. That font is worked out the same way, so such references must not form a
  // circle.
  function lettersOf({ characters, texts: starts = [''], beside }: Font, language: Language): Set<string> {
    const counted = texts.filter(({ source }) => starts.some(start => source.file.startsWith(start)))
    const letters = new Set(characters + counted.map(({ data }) => inLanguage(data, language)).join(''))
    const other = fonts.find(({ path }) => path === beside)
    if (other) for (const letter of lettersOf(other.font, language)) letters.delete(letter)
    return letters
  }

  async function cut(path: string, source: string, letters: Iterable<string>): Promise<string> {
    // Sorted and without repeats, so that the same letters in another order give the same key and
    // the same cached file.
    const characters = [...new Set(letters)].sort().join('')
    const key = hash(source, characters)
    const file = await shop.cache.make(`${key}.woff2`, target => shop.pool.run('cutFont', source, characters, target))
    return shop.site.place(path, file, '', '.woff2')
  }

  async function whole(path: string, font: Font): Promise<void> {
    const [zh, tw, en] = await Promise.all(
      languages.map(language => cut(path, font.package, lettersOf(font, language))),
    )
    shop.site.names[path] = { zh: zh!, tw: tw!, en: en! }
  }

  async function sliced(folder: string, { package: source, characters }: Font): Promise<void> {
    const slices = new Map<string, string>()
    for (const letter of characters) {
      // Rounds down to a multiple of 256: 关 is 5173 in hexadecimal, so it goes into 5100-51ff.
      // Slices without a character get no file.
      const first = Math.floor(letter.codePointAt(0)! / sliceSize) * sliceSize
      const path = `${folder}${first.toString(16)}-${(first + sliceSize - 1).toString(16)}.woff2`
      slices.set(path, (slices.get(path) ?? '') + letter)
    }
    await Promise.all([...slices].map(async ([path, own]) => (shop.site.names[path] = await cut(path, source, own))))
  }

  await Promise.all(
    fonts.map(({ source, path, font }) =>
      shop.attempt(source.file, () => (path.endsWith('/') ? sliced : whole)(path, font)),
    ),
  )
}
