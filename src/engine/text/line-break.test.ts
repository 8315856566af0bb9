import { expect, test } from 'vitest'
import { breakLines } from './line-break'

/** Chinese 10 wide, all else 5; joiners take no room. */
function width(text: string): number {
  let sum = 0
  for (const character of text.replace(/\u200d/g, '')) sum += character > '\u2000' ? 10 : 5
  return sum
}

test.each([
  ['宝箱里有金币', 30, '宝箱里|有金币'],
  ['宝箱里，有金币', 30, '宝箱|里，有|金币'],
  ['打开“宝箱”吧', 35, '打开|“宝|箱”吧'],
  ['open the chest', 40, 'open the|chest'],
  ['open   it', 20, 'open|it'],
  ['获得Lv.12宝箱', 45, '获得Lv.12|宝箱'],
  ['unbreakable', 25, 'unbre|akabl|e'],
  ['a unbreakable', 25, 'a|unbre|akabl|e'],
  ['one\n\ntwo', 100, 'one||two'],
  ['trailing ', 40, 'trailing'],
  ['宝', 5, '宝'],
  ['宝箱', 5, '宝|箱'],
  ['👨‍👩‍👧😀😀', 30, '👨‍👩‍👧|😀😀'],
  ['', 10, ''],
])('%j in %i px', (text, limit, lines) => {
  const found = breakLines(text, limit, (from, to) => width(text.slice(from, to)))
  expect(found.map(([from, to]) => text.slice(from, to)).join('|')).toBe(lines)
})
