import { expect, test } from 'vitest'
import { escapeMarkup, parseMarkup } from './markup'

const textOf = (markup: string): string =>
  parseMarkup(markup)
    .map(run => run.text)
    .join('')

test('styles pass on to inner elements and end with their own', () => {
  const runs = parseMarkup(
    `<span style='fontSize:22;color:#DDE8F6;strokeColor:#414247;stroke:4'>a<font style="color:#fff;font-weight:bold">b</font>c</span>d`,
  )
  const around = { size: 22, color: '#DDE8F6', strokeColor: '#414247', stroke: 4 }
  expect(runs.map(run => [run.text, run.style])).toEqual([
    ['a', around],
    ['b', { ...around, color: '#fff', bold: true }],
    ['c', around],
    ['d', {}],
  ])
})

test.each([
  ['a<br>b<br/>c', 'a\nb\nc'],
  ['a<div>b</div>c<div></div>', 'a\nb\nc'],
  ['1 &lt; 2 &amp;&nbsp;3', '1 < 2 &\u00a03'],
  ['<b>bold</b> <script>alert(1)</script>', 'bold alert(1)'],
  ['</span>a</a></div>b', 'a\nb'],
  ['1 < 2 <3 <', '1 < 2 <3 <'],
  ['<span <span>a', '<span a'],
  ['<span style="color:red;constructor:1;__proto__:2;fontSize:-5;stroke:x">a</span>', 'a'],
  ['&lt;b&gt; &constructor; &#60;', '<b> &constructor; &#60;'],
  ['\ufffc', ''],
])('shows %j as %j', (markup, text) => {
  expect(textOf(markup)).toBe(text)
})

test('bad values leave the style alone', () => {
  const [run] = parseMarkup('<span style="color:red;constructor:1;__proto__:2;fontSize:-5;stroke:1e99">a</span>')
  expect(run!.style).toEqual({ stroke: 1000 })
})

test.each([
  ['res/icon/item/1001.png', true],
  ['图标/宝箱.png', true],
  ['https://example.com/a.png', false],
  ['//example.com/a.png', false],
  ['/\t/example.com/a.png', false],
  ['\\\\example.com/a.png', false],
  ['res/../../a.png', false],
  ['res/%2e%2e/a.png', false],
  ['data:image/png;base64,AA.png', false],
  ['api/logout?x=.png', false],
  ['', false],
])('img src %j is taken: %s', (src, taken) => {
  expect(parseMarkup(`<img src="${src}" width="10" height="10">`).length).toBe(taken ? 1 : 0)
})

test('text typed by a player stays text, inside attributes too', () => {
  const typed = `<img src="x.png"> & 'c1#18' <a href="y">&lt;</a>`
  expect(parseMarkup(`<a href='${escapeMarkup(typed)}'>${escapeMarkup(typed)}</a>`)).toEqual([
    { text: typed, style: {}, href: typed, image: null },
  ])
  expect(escapeMarkup('c1#18')).not.toContain('#18')
})

// So long that reading it again from each character would never end.
test('endless hostile input is read in one go', () => {
  for (const part of ['<', '<a', '<a "', '<span>', "<a x='", 'a=', '&lt', '<div>']) {
    expect(() => parseMarkup(part.repeat(150_000))).not.toThrow()
  }
  expect(parseMarkup(`<a ${'x'.repeat(150_000)}>`)).toEqual([])
})
