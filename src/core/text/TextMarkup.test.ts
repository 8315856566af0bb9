/*
 * Checks how colour and size markers in plain labels, and short styles and item images in rich
 * texts, are resolved. Stubs for the colour, word and item lookups are set up before each case,
 * since the code makes those lookups when called. Plain texts are applied to a label and read
 * back, while rich texts are compared as resolved strings.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { PublicClass } from '../../declarations/PublicClass'
import { Label, measureWith } from '../../engine'
import { JsonConfigManager } from '../JsonConfigManager'
import { LogUtil } from '../logs/LogUtil'
import { PlayerRichText, PlayerText, ResolveRichLabelString, SetLabelStringEx } from './TextMarkup'

beforeEach(() => {
  measureWith(text => text.length * 10)
  const colors = {
    2: { color: '#40E56E', stroke: ['#154D0F', 2] },
    15: { color: '#FFFFFF', stroke: ['#61190B', 2] },
    // An outline without a width is none.
    108: { color: '#745246', stroke: ['#154D0F'] },
  }
  const tables = JsonConfigManager.GetInstance()
  vi.spyOn(tables, 'GetPreLoadConfigJson').mockImplementation(() => colors)
  vi.spyOn(tables, 'GetJson').mockImplementation(() => ({ 50: "<img src='{p0}' width='{p1}'/>" }))
  // Item 1002 has an icon unlike its id, which shows that the picture comes from the item's entry.
  const GetItemConfig = (id: number) => ({ icon: id === 1002 ? 'candle' : id })
  Object.assign(PublicClass, { BagCtrl: { GetInstance: () => ({ GetItemConfig }) } })
  vi.spyOn(LogUtil, 'Error').mockImplementation(() => {})
})

// Only the first marker of each kind is taken out, in either order, so {c108} stays as text. Index
// 0 is taken out too but leaves the colour alone.
test.each([
  ['{c2}{s24}word', 'word', '#40E56E', 24],
  ['{s24}{c2}word{c108}', 'word{c108}', '#40E56E', 24],
  ['{c0}word', 'word', '#123456', 20],
])('plain markup %s', (text, shown, color, size) => {
  const label = new Label()
  label.color = '#123456'
  label.size = 20
  SetLabelStringEx(label, text)
  expect([label.text, label.color, label.size]).toEqual([shown, color, size])
})

// Colour 15 has an outline of 2, doubled to a stroke of 4. An image without a size gets 36.
test.each([
  ["<span style='c108#22'>a</span>", "<span style='fontSize:22;color:#745246;'>a</span>"],
  [
    "<font style='c15#28;font-weight:bold'>a</font>",
    "<font style='fontSize:28;color:#FFFFFF;strokeColor:#61190B;stroke:4;font-weight:bold'>a</font>",
  ],
  ['gain <i1001> <i1002#48>', "gain <img src='1001' width='36'/> <img src='candle' width='48'/>"],
  ['outside a tag c999#12 is text', 'outside a tag c999#12 is text'],
  ["<span style='c999#12'>a</span>", null],
])('rich markup %s', (text, resolved) => {
  expect(ResolveRichLabelString(text)).toBe(resolved)
})

test('what a player typed shows as it was typed', () => {
  const typed = "{s200}<i2003><span style='c999#12'>"
  const label = new Label()
  label.size = 20
  SetLabelStringEx(label, `{c2}${PlayerText(typed)}`)
  // The typed {s200} holds one invisible letter after its brace, so the size stays 20; that letter
  // is removed before comparing.
  expect([label.size, String(label.text).replace('\u2060', '')]).toEqual([20, typed])
  expect(ResolveRichLabelString(PlayerRichText(typed))).not.toMatch(/<|c999#/)
})
