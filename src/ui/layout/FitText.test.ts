import { afterAll, expect, test } from 'vitest'
import { assign, Label, measureWith, RichText } from '../../engine'
import { WriteLines, WriteRich } from './FitText'

measureWith((text, { size }) => (text.length * size) / 2)
afterAll(() => measureWith(null))

test('a rich text gets smaller until its place is high enough, and a short one after it is as large as ever', () => {
  const element = assign(new RichText(), { width: 240, height: 30 })
  const sizes = ['Open 9 chests', 'Open 9 chests in a day', 'Open 9 chests'].map(text => {
    WriteRich(element, `<span style='fontSize:24'>${text}</span>`)
    expect(element.contentHeight).toBeLessThanOrEqual(element.height)
    return [element.scaleX, element.displayWidth, element.displayHeight].map(size => Number(size.toFixed(2)))
  })
  expect(sizes).toEqual([
    [1, 240, 30],
    [0.9, 240, 30],
    [1, 240, 30],
  ])
})

test('a text of one line keeps its size in a label that is lower than the line, a longer one gets smaller', () => {
  const label = assign(new Label(), { width: 240, height: 26, size: 26, wrap: true })
  const sizes = ['Entries are open', 'Entries are open for all'].map(text => {
    WriteLines(label, text)
    return label.size
  })
  expect(sizes).toEqual([26, 20])
})
