import { beforeEach, vi } from 'vitest'
import { AddDefaults, JsonConfigManager, type Members } from '../core/JsonConfigManager'
import { SoundManager } from '../core/SoundManager'
import { PublicClass } from '../declarations/PublicClass'
import { assign, loader, measureWith, stage } from '../engine'
import { registry } from '../registry'
import { GameUIManager } from './base/GameUIManager'

export interface TestScreens {
  /** By the name of the file: `{ MessageBox: scene }`, imported from assets/scenes. */
  scenes?: Record<string, object>
  /** By the name that `GetJson` is asked for. */
  tables?: Record<string, unknown>
  /** What stands in `PublicClass` in place of the game's own classes. */
  classes?: object
}

const inEnglish = (_key: string, value: { en?: string } | null) => value?.en ?? value
/** A table from its source, as the English edition loads it. */
export const english = <T>(data: T): T => JSON.parse(JSON.stringify(data, inEnglish))

/** Without a type argument: the test runner knows by "glob(" that it mustn't keep this file's compiled form. */
const defaults = import.meta.glob('/assets/defaults/**/*.ts', { eager: true, import: 'default' }) as Record<
  string,
  Members
>

/** Lets the tests of a file open screens without a browser. They show no pictures, and each letter is a square. */
export function useScreens({ scenes = {}, tables = {}, classes = {} }: TestScreens): void {
  tables.config_words ??= {}
  Object.assign(PublicClass, registry, classes)
  for (const [name, table] of Object.entries(tables)) {
    AddDefaults(table as Members, english(defaults[`/assets/defaults/${name}.ts`] ?? {}))
  }
  vi.spyOn(JsonConfigManager.prototype, 'GetJson').mockImplementation((name: string) => tables[name])
  vi.spyOn(SoundManager.prototype, 'PlayUISound').mockReturnValue()
  // Controllers ask the web backend by themselves, for instance at a new level. Here nobody answers.
  vi.stubGlobal('location', new URL('http://localhost/'))
  vi.stubGlobal('fetch', (url: string) => {
    const scene = scenes[/UI\/(\w+)/.exec(url)?.[1] ?? '']
    return scene ? Promise.resolve(new Response(JSON.stringify(scene, inEnglish))) : new Promise(() => {})
  })
  measureWith((text, { size }) => text.length * size)
  assign(stage, { width: 750, height: 1334 })
  GameUIManager.GetInstance().CreateUIRoot()
  const paths = Object.keys(scenes).map(name => `UI/${name}.scene`)
  // A screen that closes lets its scene go. With the scene held it opens at once.
  if (paths.length) beforeEach(() => new Promise<void>(done => loader.load(paths, { done: () => done() })))
}
