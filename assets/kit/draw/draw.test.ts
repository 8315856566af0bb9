/*
 * Checks two promises of the drawing helpers: definitions shared on one sheet neither clash nor go
 * missing, and long captions shrink to the width they are given.
 */
import { expect, test } from 'vitest'
import { say } from '../recipe'
import { stack } from './drawing'
import { equipment } from './equipment'
import { textPicture, textWidth, worded } from './text'

test('drawings keep their own colours when they stand on one sheet', () => {
  const { svg } = stack(equipment('sword', 3), equipment('sword', 7), equipment('shield', 7))
  const known = new Map<string, string>()
  // An id seen for the first time is compared with itself and passes; a repeated id must carry
  // exactly the same markup.
  for (const [markup, , id] of svg.matchAll(/<(linearGradient|radialGradient|filter) id="([^"]+)".*?<\/\1>/gs)) {
    expect(known.get(id!) ?? markup).toBe(markup)
    known.set(id!, markup)
  }
  for (const [, id] of svg.matchAll(/url\(#([^)]+)\)/g)) expect(known.has(id!)).toBe(true)
})

test('words that are too long for their picture get smaller letters', () => {
  const style = { size: 40, fill: '#ffffff' }
  const caption = worded(say('确定', '確定', 'Confirm everything'), text => textPicture(text, style, 120, 50))
  // Makes sure that the words really are too wide at size 40, or the checks below would prove
  // nothing about shrinking.
  expect(textWidth('Confirm everything', style)).toBeGreaterThan(120)
  // Reads only the x of move and line commands, not the points of curves.
  const xs = [...caption('en').svg.matchAll(/[ML](-?[\d.]+)/g)].map(match => Number(match[1]))
  expect(Math.min(...xs)).toBeGreaterThanOrEqual(0)
  expect(Math.max(...xs)).toBeLessThanOrEqual(120)
})
