/*
 * Checks how tables are merged from the two loaded files and the defaults, and how words are
 * filled with arguments. The loader is replaced by a lookup in a fixed record, so CacheConfig and
 * GetJson run their real code on known text.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { PublicClass } from '../declarations/PublicClass'
import { loader } from '../engine'
import { registry } from '../registry'
import { JsonConfigManager } from './JsonConfigManager'
import { LogUtil } from './logs/LogUtil'
import { Lan } from './text/Language'

const files: Record<string, Record<string, unknown>> = {
  'config/zh/jsonconfig.json': { config_words: '{"7":"{p0} hits {p0} and {p2}"}', both: '{"part":1}' },
  'defaults.json': { both: { part: 3, words: { [-9001]: 'Go' } } },
  'config/zh/constant_jsonconfig.json': { both: '{"part":2}', rest: '[null,[7,1]]' },
}

beforeEach(() => {
  Object.assign(PublicClass, registry)
  // Any path that the record lacks reads as null, like a file that isn't loaded.
  vi.spyOn(loader, 'get').mockImplementation(path => files[path] ?? null)
})

test('a table is parsed once, from the first part that holds it, with what only the client has', () => {
  const tables = new JsonConfigManager()
  const report = vi.spyOn(LogUtil, 'LogUpLoadNew').mockImplementation(() => {})
  expect(tables.GetJson('both')).toBeUndefined()
  expect(report).not.toHaveBeenCalled()
  tables.CacheConfig('jsonconfig.json')
  tables.CacheConfig('constant_jsonconfig.json')
  // The first file's part 1 beats both the second file's 2 and the default's 3; the defaults add
  // just the missing words.
  expect(tables.GetJson('both')).toEqual({ part: 1, words: { [-9001]: 'Go' } })
  expect(tables.GetJson('both')).toBe(tables.GetJson('both'))
  const rest = tables.GetJson('rest') as [id: number, value: number][]
  // The null at index 0 becomes a gap. A plain array's findIndex would visit it and fail on taking
  // undefined apart.
  expect([rest.findIndex(([id]) => id === 7), rest.findLast(([id]) => id === 8)]).toEqual([1, undefined])
  expect([tables.GetJson('config_node_view'), tables.GetJson('toString')]).toEqual([undefined, undefined])
  // The one report is for toString, which is inherited and so no table; config_node_view may be
  // missing without a report.
  expect(report).toHaveBeenCalledTimes(1)
})

test.each([
  [7, ['a {p2}', 1, 2.5], 'a {p2} hits a {p2} and 2.5'],
  [7, [], '{p0} hits {p0} and {p2}'],
  [7, [1], '1 hits 1 and '],
  [30502, ['unused'], '30502'],
  ['3002', [], '3002'],
  [null, [], 'null'],
])('word %s with %j reads %s', (key, args, text) => {
  JsonConfigManager.GetInstance().CacheConfig('jsonconfig.json')
  expect(Lan(key, ...args)).toBe(text)
})
