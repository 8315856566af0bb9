import { expect, test, vi } from 'vitest'
import words from '../../assets/words/common'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { UITool } from './UITool'

let language: 'zh' | 'en' = 'zh'
vi.spyOn(JsonConfigManager.prototype, 'GetJson').mockImplementation(() =>
  Object.fromEntries(
    Object.entries(words).map(([key, word]) => [key, typeof word === 'string' ? word : word[language]]),
  ),
)

test('large counts are shortened', () => {
  const numbers = [99999, 100000, 123456, 99999999, 100000000, 100009999, 123456789, 999999999, 1234567890]
  language = 'zh'
  expect(numbers.map(UITool.FormatNumWord)).toEqual([
    99999,
    '10万',
    '12万',
    '9999万',
    '1亿',
    '1亿',
    '1亿2345万',
    '9亿9999万',
    '12亿',
  ])
  language = 'en'
  expect(numbers.map(UITool.FormatNumWord)).toEqual([
    '99,999',
    '100K',
    '123K',
    '99.9M',
    '100M',
    '100M',
    '123M',
    '999M',
    '1.23B',
  ])
})

test.each([
  [0, '零'],
  [10, '十'],
  [12, '十二'],
  [20, '二十'],
  [105, '一百零五'],
  [110, '一百一十'],
  [1010, '一千零一十'],
  [10000, '一万'],
  [100203, '十万零二百零三'],
  [100000001, '一亿零一'],
  [1000000000000, '一万亿'],
])('%i reads %s', (number, text) => {
  language = 'zh'
  expect(UITool.AnyNumToWord(number)).toBe(text)
  language = 'en'
  expect(UITool.AnyNumToWord(number)).toBe(String(number))
})

test('a reset empties what a record holds, a copy shares nothing', () => {
  class Slot {
    constructor(readonly tags: string[]) {}
  }
  const source = { level: 3, ids: [1, 2], slots: [new Slot(['a'])] }
  const copy = UITool.DeepCopy(source)
  expect(copy).toEqual(source)
  expect(copy.slots[0]).toBeInstanceOf(Slot)
  const { ids, slots } = source
  UITool.ResetDeeply(source)
  expect([source, ids, slots]).toEqual([{}, [1, 2], []])
  expect(copy.slots[0]!.tags).toEqual(['a'])
})
