/*
 * Loads compiled source modules and turns their default exports into plain JSON files, one reader
 * for each kind of source. Whatever can depend on the language is made once for each of them and
 * folded back into a single value when all three agree, so consumers must go through isByLanguage
 * or inLanguage.
 */
import { pathToFileURL } from 'node:url'
import {
  type Drawing,
  type Fonts,
  type Language,
  languages,
  type Pictures,
  type Rig,
  type Words,
} from '../../assets/kit/recipe'
import type { Sound } from '../../assets/kit/sound'
import { writeWhole } from './store'

export type ByLanguage<T> = T | Record<Language, T>
/**
 * The key "tw" alone decides, so a value that is common to all languages must not have such a key
 * itself.
 */
export const isByLanguage = <T>(value: ByLanguage<T>): value is Record<Language, T> =>
  typeof value === 'object' && value !== null && 'tw' in value
export const inLanguage = <T>(value: ByLanguage<T>, language: Language): T =>
  isByLanguage(value) ? value[language] : value

export type Kind = keyof Evaluated

/** What a source module holds, as plain data. Scenes and tables come as JSON. */
export interface Evaluated {
  scenes: ByLanguage<string>
  tables: ByLanguage<string>
  words: ByLanguage<string>
  defaults: ByLanguage<string>
  items: ByLanguage<string>
  errorcodes: ByLanguage<string>
  help: ByLanguage<string>
  pictures: Record<string, ByLanguage<Drawing>>
  skeletons: Rig | Record<string, Rig>
  fonts: Fonts
  sounds: Sound
}

/**
 * The mapped type demands a reader for each kind in Evaluated, and the kinds exported below are
 * taken from these keys.
 */
const read: { [K in Kind]: (value: any) => Evaluated[K] } = {
  scenes: toJson,
  tables: toJson,
  words: toJson,
  defaults: toJson,
  items: toJson,
  errorcodes: toJson,
  help: toJson,
  pictures: (value: Pictures) =>
    Object.fromEntries(Object.entries(value).map(([path, drawing]) => [path, drawingsOf(drawing)])),
  skeletons: value => value,
  fonts: value => value,
  sounds: value => value,
}

export const kinds = Object.keys(read) as Kind[]

/**
 * The replacer swaps each set of words for its text in one language. A table { 70: 'Sold' } gives
 * the same string three times and stays one string, while a label say('关闭', '關閉', 'Close') gives
 * three.
 */
export function toJson(value: unknown): ByLanguage<string> {
  return byLanguage(language => JSON.stringify(value, (_, part) => (isWords(part) ? part[language] : part)))
}

/** Not by class: a module kept from an earlier build brings its own along. */
const isWords = (value: unknown): value is Words =>
  typeof value === 'object' && value !== null && languages.every(language => language in value)

function drawingsOf(value: Pictures[string]): ByLanguage<Drawing> {
  if (typeof value !== 'function') return value
  // Each call returns a new object, so drawings are compared by their JSON and not by identity.
  return byLanguage(value, drawing => JSON.stringify(drawing))
}

function byLanguage<T>(make: (language: Language) => T, key: (value: T) => unknown = value => value): ByLanguage<T> {
  const [zh, tw, en] = languages.map(make) as [T, T, T]
  return key(zh) === key(tw) && key(zh) === key(en) ? zh : { zh, tw, en }
}

/** Loads a compiled module and keeps its default export as plain data. Throws a fault of one line. */
export async function evaluate(kind: Kind, module: string, file: string): Promise<void> {
  try {
    // Beside the items stand modules that only help to make them.
    const { default: value = kind === 'items' ? {} : undefined } = await import(pathToFileURL(module).href)
    if (value === undefined) throw new Error('has no default export')
    await writeWhole(file, JSON.stringify(read[kind](value)))
  } catch (error) {
    const { message, stack = '' } = error as Error
    // Searches the stack only after the message, so that a path within the message isn't taken for
    // the place. The first line of the stack that names a file below assets/ wins.
    const place = /.*\b(assets\/[\w/.-]+\.ts:\d+:\d+)/.exec(stack.slice(stack.indexOf(message) + message.length))?.[1]
    // A syntax error already carries its line and column, as in ":1:20: ", and gets no second
    // place.
    throw new Error(place && !/:\d+:\d+: /.test(message) ? `${message} (${place})` : message)
  }
}
