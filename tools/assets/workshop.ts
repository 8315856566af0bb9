import { type ByLanguage, type Evaluated, isByLanguage, type Kind } from './evaluate'
import type { Pool } from './pool'
import type { Source } from './sources'
import type { Cache, Site } from './store'

/** What the source modules of one kind hold. */
export type Loaded<K extends Kind> = { source: Source; data: Evaluated[K] }[]

/** What all steps of a build share. */
export class Workshop {
  readonly faults: string[] = []

  constructor(
    readonly root: string,
    readonly site: Site,
    readonly cache: Cache,
    readonly pool: Pool,
  ) {}

  /** A step that fails is a fault, and the others go on. */
  readonly attempt = async (place: string, task: () => Promise<unknown>): Promise<void> => {
    try {
      await task()
    } catch (error) {
      this.faults.push(`${place}: ${(error as Error).message}`)
    }
  }

  async placeText(path: string, text: ByLanguage<string>): Promise<void> {
    const place = (one: string) => this.site.place(path, { text: one })
    this.site.names[path] = isByLanguage(text)
      ? { zh: await place(text.zh), tw: await place(text.tw), en: await place(text.en) }
      : await place(text)
  }
}
