import type { SceneNode } from '../../src/engine/scenes/scene-format'
import type { Piece, SkeletonFile } from '../../src/engine/skeletons/skeleton-format'

export const languages = ['zh', 'tw', 'en'] as const
export type Language = (typeof languages)[number]

/** A text as authored: once, in the three languages that the game speaks. The builder picks one for each. */
export class Words {
  constructor(
    readonly zh: string,
    readonly tw: string,
    readonly en: string,
  ) {}
}
/** `assets/words/**\/*.ts` export records of word number to text, which become the table "config_words" together. */
export const say = (zh: string, tw: string, en: string): Words => new Words(zh, tw, en)

/** Data as authored: wherever the client reads a text, `say(...)` may stand. */
export type Authored<T> = T extends string
  ? string extends T
    ? T | Words
    : T
  : T extends object
    ? { [K in keyof T]: Authored<T[K]> }
    : T

/** The same data as the client reads it, in one language. */
export type Localized<T> = T extends Words ? string : T extends object ? { [K in keyof T]: Localized<T[K]> } : T

/**
 * `assets/defaults/NAME.ts` exports what comes with the client for the table NAME, in the table's own shape: keys and
 * words that only this client knows, and an answer for keys that an installation may lack.
 */
export type WithDefaults<Table, Defaults> = Omit<Defaults, keyof Table> & {
  [K in keyof Table]: K extends keyof Defaults
    ? Table[K] extends unknown[] | string | number
      ? Table[K]
      : Table[K] & Defaults[K]
    : Table[K]
}

/** A screen: `assets/scenes/**\/X.ts` exports one as default and becomes "UI/X.json". */
export type Scene = Authored<SceneNode>

/** A picture drawn in SVG, in design units. `svg` is what stands inside the root element. */
export interface Drawing {
  width: number
  height: number
  svg: string
  /** Pixels per design unit: 2 unless the picture is large and soft, such as a backdrop. In an atlas it costs a sheet. */
  scale?: 1 | 2
}

/**
 * `assets/pictures/**\/*.ts` export such a record as default. A path such as "rsl_img/btn1-1.png" goes into the
 * atlas "rsl_img"; one with more folders, such as "res/icon/item/2003.png", becomes a file of its own. A function
 * draws one picture a language.
 */
export type Pictures = Record<string, Drawing | ((language: Language) => Drawing)>

/**
 * A skeleton with its drawings: `assets/skeletons/model/role/N.ts` exports one as default and becomes
 * "res/spine/model/role/N/N.sk" with its sheet. The builder packs the drawings and fills in `sheet` and every `cut`.
 * A whole family may stand in one file, as a record from each rig's name to the rig.
 */
export interface Rig extends Omit<SkeletonFile, 'sheet' | 'pieces'> {
  pieces: Record<string, Omit<Piece, 'cut'> & { drawing?: Drawing }>
}

/**
 * `assets/fonts/*.ts` export such a record as default. A font is cut down to the characters named here and those that
 * scenes and tables use in the player's language. A path that ends in "/" becomes a folder of slices with just the named
 * characters, for what players type: a file for each 256 code points, named after the first and the last.
 */
export type Fonts = Record<string, Font>
export interface Font {
  package: string
  characters: string
  /** How the paths of the sources begin whose texts count; without it, all do. */
  texts?: string[]
  /** The path of a font that is there already, and whose characters it needs not have. */
  beside?: string
}

/** A list of so many rows, nodes or shapes, each made from its place. */
export const times = <T>(length: number, make: (i: number) => T): T[] => Array.from({ length }, (_, i) => make(i))
