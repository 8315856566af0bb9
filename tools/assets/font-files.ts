import { type Language, languages } from '../../assets/kit/recipe'
import { type ByLanguage, inLanguage } from './evaluate'
import { hash } from './store'
import type { Loaded, Workshop } from './workshop'

/** Code points in a slice. */
const sliceSize = 256

/** Writes the fonts with the characters of the given texts, and the folders of slices. */
export async function makeFonts(shop: Workshop, all: Loaded<'fonts'>, texts: { data: ByLanguage<string> }[]) {
  const fonts = all.flatMap(({ source, data }) => Object.entries(data).map(([path, font]) => ({ source, path, font })))
  const usedIn = (language: Language) => [...new Set(texts.map(({ data }) => inLanguage(data, language)).join(''))]
  const used = languages.map(language => usedIn(language).join(''))

  async function cut(path: string, source: string, letters: string): Promise<string> {
    const characters = [...new Set(letters)].sort().join('')
    const key = hash(source, characters)
    const file = await shop.cache.make(`${key}.woff2`, target => shop.pool.run('cutFont', source, characters, target))
    return shop.site.place(path, key, file, '', '.woff2')
  }

  async function whole(path: string, source: string, characters: string): Promise<void> {
    const [zh, tw, en] = await Promise.all(used.map(letters => cut(path, source, letters + characters)))
    shop.site.names[path] = { zh: zh!, tw: tw!, en: en! }
  }

  async function sliced(folder: string, source: string, characters: string): Promise<void> {
    const slices = new Map<string, string>()
    for (const letter of characters) {
      const first = Math.floor(letter.codePointAt(0)! / sliceSize) * sliceSize
      const path = `${folder}${first.toString(16)}-${(first + sliceSize - 1).toString(16)}.woff2`
      slices.set(path, (slices.get(path) ?? '') + letter)
    }
    await Promise.all([...slices].map(async ([path, own]) => (shop.site.names[path] = await cut(path, source, own))))
  }

  await Promise.all(
    fonts.map(({ source, path, font }) =>
      shop.attempt(source.file, () => (path.endsWith('/') ? sliced : whole)(path, font.package, font.characters)),
    ),
  )
}
