/*
 * Turns drawings into atlas sheets and single pictures by way of the shop's cache, thread pool and
 * site. makeAll sorts the drawings by path. An atlas then goes through sheets, which draws its
 * pictures to pixel files, packs them and composes the images, while a single picture is drawn
 * straight to its file. Both enter the names of the placed files in site.names, which other makers
 * fill too.
 */
import { basename, join } from 'node:path'
import { type Drawing, type Language, languages } from '../../assets/kit/recipe'
import { bleed, type Part, pixelSize } from './draw'
import { type ByLanguage, inLanguage, isByLanguage } from './evaluate'
import { pack } from './pack'
import { hash, writeIfChanged } from './store'
import type { Loaded, Workshop } from './workshop'

const sheetLimit = 2048
type Frame = [x: number, y: number, width: number, height: number]
type Drawings = Map<string, ByLanguage<Drawing>>

/** Part of an atlas file. The usual atlas has one; what doesn't fit stands on further sheets under `more`. */
interface AtlasSheet {
  image: string
  frames: Record<string, Frame>
}

/**
 * Size and frames are in units, which are pixels divided by scale, so that they mean the same
 * however finely a sheet is drawn.
 */
interface DrawnSheet {
  file: string
  scale: number
  size: [width: number, height: number]
  frames: Record<string, Frame>
}

export class PictureMaker {
  constructor(private readonly shop: Workshop) {}

  /** Makes all atlases and single pictures and returns the paths of all pictures. */
  async makeAll(all: Loaded<'pictures'>): Promise<Set<string>> {
    const { faults, site } = this.shop
    const origins = new Map<string, string>()
    const singles: Drawings = new Map()
    const atlases = new Map<string, Drawings>()
    for (const { source, data } of all) {
      for (const [path, drawing] of Object.entries(data)) {
        const other = origins.get(path)
        if (other) faults.push(`${source.file}: "${path}" is drawn in ${other} too`)
        // The later drawing takes the place of the earlier one; the fault names both files.
        origins.set(path, source.file)
        // "ui/button.png" goes to the atlas "ui", while "button.png" and "ui/icons/button.png"
        // become files of their own.
        const [atlas = '', name, deeper] = path.split('/')
        if (!name || deeper) singles.set(path, drawing)
        else atlases.set(atlas, (atlases.get(atlas) ?? new Map()).set(name, drawing))
      }
    }
    await Promise.all([
      ...[...atlases].map(([name, drawings]) => this.shop.attempt(`atlas "${name}"`, () => this.atlas(name, drawings))),
      ...[...singles].map(([path, drawing]) =>
        this.shop.attempt(`${origins.get(path)}: "${path}"`, () => this.single(path, drawing)),
      ),
    ])
    // Pairs of picture path and atlas name. Single pictures are left out.
    const atlasOf = [...atlases].flatMap(([atlas, drawings]) =>
      [...drawings.keys()].map(name => [`${atlas}/${name}`, atlas]),
    )
    await writeIfChanged(join(site.folder, 'fileconfig.json'), JSON.stringify(Object.fromEntries(atlasOf)))
    return new Set(origins.keys())
  }

  /** A picture in a file of its own. */
  private async single(path: string, drawing: ByLanguage<Drawing>): Promise<void> {
    const make = async (one: Drawing): Promise<string> => {
      const file = await this.shop.cache.make(`${keyOf(one)}.webp`, target =>
        this.shop.pool.run('drawToWebp', one, target),
      )
      return this.placeSheet(path, { file, scale: one.scale ?? 2 })
    }
    // A picture that is the same in all languages gets one name, one that differs gets a name for
    // each.
    this.shop.site.names[path] = isByLanguage(drawing)
      ? { zh: await make(drawing.zh), tw: await make(drawing.tw), en: await make(drawing.en) }
      : await make(drawing)
  }

  private async atlas(name: string, drawings: Drawings): Promise<void> {
    // One drawing that differs by language is enough to make the whole atlas once per language,
    // since its sheets and frames change with it. Otherwise one variant is made and read as zh
    // below, so zh must stay first in the list of languages.
    const differs = [...drawings.values()].some(isByLanguage)
    const variants = {} as Record<Language, Record<string, string>>
    for (const language of differs ? languages : languages.slice(0, 1)) {
      const chosen = Object.fromEntries([...drawings].map(([path, one]) => [path, inLanguage(one, language)]))
      variants[language] = await this.atlasFiles(name, chosen)
    }
    const { zh, tw, en } = variants
    for (const path of new Set(Object.values(variants).flatMap(names => Object.keys(names)))) {
      this.shop.site.names[path] = differs ? { zh: zh[path]!, tw: tw[path]!, en: en[path]! } : zh[path]!
    }
  }

  private async atlasFiles(name: string, drawings: Record<string, Drawing>): Promise<Record<string, string>> {
    const names: Record<string, string> = {}
    const parts: AtlasSheet[] = []
    for (const sheet of await this.sheets(drawings)) {
      // The images of an atlas "ui" are called ui.png, ui1.png, ui2.png and so on.
      const image = `${name}${parts.length || ''}.png`
      names[`res/atlas/${image}`] = await this.placeSheet(`res/atlas/${image}`, sheet)
      parts.push({ image, frames: sheet.frames })
    }
    // Further sheets hang under the first; with a single sheet the field is left out.
    const [first, ...more] = parts
    const text = JSON.stringify(more.length ? { ...first, more } : first)
    const path = `res/atlas/${name}.atlas`
    names[path] = await this.shop.site.place(path, { text })
    return names
  }

  placeSheet(path: string, { file, scale }: Pick<DrawnSheet, 'file' | 'scale'>): Promise<string> {
    return this.shop.site.place(path, file, scale === 2 ? '@2x' : '', '.webp')
  }

  /** Draws pictures and packs them. Those with fewer pixels per unit get sheets of their own. */
  async sheets(drawings: Record<string, Drawing>): Promise<DrawnSheet[]> {
    const sheets: DrawnSheet[] = []
    // Scale 2 goes first, so the head of an atlas is one of its finer sheets if it has any.
    for (const scale of [2, 1]) {
      const chosen = Object.entries(drawings).filter(([, one]) => (one.scale ?? 2) === scale)
      if (chosen.length) sheets.push(...(await this.sheetsOfScale(chosen, scale)))
    }
    return sheets
  }

  private async sheetsOfScale(chosen: [name: string, drawing: Drawing][], scale: number): Promise<DrawnSheet[]> {
    // The lists chosen, sizes, files and packing.places share one order, and the index ties each
    // place to its picture.
    const sizes = chosen.map(([, one]) => pixelSize(one))
    const packing = pack(sizes, sheetLimit, bleed, 2)
    const files = await Promise.all(chosen.map(([, one]) => this.drawn(one)))
    const make = async ({ width, height }: { width: number; height: number }, sheet: number): Promise<DrawnSheet> => {
      const parts: Part[] = []
      const frames: DrawnSheet['frames'] = {}
      for (const [index, { x, y, sheet: own }] of packing.places.entries()) {
        if (own !== sheet) continue
        const size = sizes[index]!
        parts.push({ file: files[index]!, x, y, ...size })
        // On a sheet of scale 2, a picture 40 pixels wide at x 10 gets x 5 and width 20.
        frames[chosen[index]![0]] = [x / scale, y / scale, size.width / scale, size.height / scale]
      }
      // Without the folder, which is another on each machine.
      const named = parts.map(part => ({ ...part, file: basename(part.file) }))
      // The key covers the extent of the sheet and the file name, place and size of each picture;
      // the thread still gets the full paths.
      const key = hash(JSON.stringify([width, height, named]))
      const file = await this.shop.cache.make(`${key}.webp`, target =>
        this.shop.pool.run('composeSheet', width, height, parts, target),
      )
      return { file, scale, size: [width / scale, height / scale], frames }
    }
    return Promise.all(packing.sheets.map(make))
  }

  /**
   * Keyed by the drawing alone, so the pixels serve again when only the arrangement of a sheet
   * changes or another language uses the same drawing.
   */
  private drawn(drawing: Drawing): Promise<string> {
    return this.shop.cache.make(`${keyOf(drawing)}.pixels`, target => this.shop.pool.run('drawToFile', drawing, target))
  }
}

/**
 * A missing scale counts as 2, so both spellings share a key: 10 by 20 gives "10 20 2". Any
 * further property of a drawing that alters its pixels must enter here, or a file made without it
 * would be reused.
 */
const keyOf = ({ width, height, svg, scale = 2 }: Drawing) => hash(`${width} ${height} ${scale}`, svg)
