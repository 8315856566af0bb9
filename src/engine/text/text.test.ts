import '../test-setup'
import { ImageSource } from 'pixi.js'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { clock } from '../clock'
import { UiNode } from '../nodes/node'
import { holdSheet } from '../pixi/pictures'
import { InputField } from './input-field'
import { Label, measureWith } from './label'
import { narrowMarks } from './narrow-marks'
import { escapeMarkup, RichText } from './rich-text'

beforeAll(() => {
  measureWith((text, { size }) => [...text].length * size)
  holdSheet('a.png', new ImageSource({ resource: { width: 9, height: 9 } as ImageBitmap }))
})
afterAll(() => measureWith(null))

function make<T extends UiNode>(node: T, props: Partial<T>): T {
  return Object.assign(node, props)
}

test.each([
  [{ text: '' }, 0, 0],
  [{ text: '宝箱' }, 40, 24],
  [{ text: 1250 }, 80, 24],
  [{ text: '宝箱\n金', leading: 6 }, 40, 54],
  [{ width: 60, wrap: true, text: '宝箱里有金币吗' }, 60, 72],
  [{ text: '宝箱里有金币吗', wrap: true, width: 60, stroke: 8, strokeColor: '#000000' }, 60, 72],
  [{ text: '宝箱里有金币吗', width: 60 }, 140, 24],
  [{ text: null as unknown as string }, 0, 0],
])('label %j measures %i × %i at once', (props, width, height) => {
  const label = make(new Label(), { size: 20, ...(props as Partial<Label>) })
  expect([label.textWidth, label.textHeight]).toEqual([width, height])
  expect(label.width).toBe('width' in props ? props.width : width)
  expect(label.height).toBe(height)
})

test('a scrolled text is held within its own height', () => {
  const label = make(new Label(), { size: 20, height: 48, overflow: 'scroll', text: '1\n2\n3\n4' })
  label.scrollY = 1000
  expect(label.scrollY).toBe(48)
  label.text = '1'
  expect(label.scrollY).toBe(0)
})

test('a destroyed label ignores calls and measures nothing', () => {
  const label = make(new Label(), { size: 20, text: '宝箱' })
  label.destroy()
  label.text = '金币'
  expect([label.textWidth, label.textHeight, label.width]).toEqual([0, 0, 0])
})

test('rich text has its size at once: wrapped letters, the tallest part of each line, pictures', () => {
  const text = make(new RichText(), { width: 100 })
  text.markup = "<span style='fontSize:20'>宝箱里</span><span style='fontSize:40'>有金</span>币"
  expect([text.contentWidth, text.contentHeight]).toEqual([100, 48 + 48])
  text.markup = "<span style='fontSize:20'>宝<img src='a.png' width='30' height='50'></span>"
  expect([text.contentWidth, text.contentHeight, text.height]).toEqual([50, 50, 50])
})

test('markup typed by a player shows as text, a web picture not at all', () => {
  const text = new RichText()
  text.markup = `<span style='fontSize:10'>${escapeMarkup('<b>')}<img src='https://example.com/a.png' width='99'></span>`
  expect(text.contentWidth).toBe(30)
})

test('a link takes taps on its letters, the text beside it does not', () => {
  const parent = new UiNode()
  const text = make(new RichText(), { width: 100 })
  parent.add(text)
  text.markup = "<span style='fontSize:20'>去<a href='shop'>商店</a>看看吧</span>"
  clock.step(16)
  const followed: string[] = []
  text.on('link', followed, href => followed.push(href))
  expect(parent.hit(10, 10)).toBe(null)
  parent.hit(30, 10)!.emit('tap')
  expect(followed).toEqual(['shop'])
})

test('an input field takes what is permitted and tells only what was typed', () => {
  const field = make(new InputField(), { maxChars: 5, allow: '0-9a-z😀' })
  const told: string[] = []
  field.on('input', told, () => told.push(field.text))
  field.text = 'code'
  expect(told).toEqual([])
  expect(field.type('Ab-1\n2')).toBe('b12')
  expect(field.type('abcd😀')).toBe('abcd')
  expect(field.type('ab😀cd', 2)).toBe('abcd')
  expect(field.type('abcd12', 5)).toBe('abcd1')
  expect(told).toEqual(['b12', 'abcd', 'abcd1'])
})

test.each([
  ['Level：5（【1】！）', 'Level:5([1] !)'],
  ['等级：5（【1】！）', '等级：5（【1】！）'],
])('the marks of %s are shown as in %s', (text, shown) => {
  expect(narrowMarks(text)).toBe(shown)
})
