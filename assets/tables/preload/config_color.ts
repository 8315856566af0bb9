import { inks } from '../../../src/declarations/presentation'
import { say } from '../../kit/recipe'

interface Color {
  color: string
  /** Outline colour and width. */
  stroke?: [string, number]
  /** Colour, blur, x offset, y offset. */
  shadow?: [string, number, number, number]
}

const white = '#FFFFFF'
/** Letters and outline of each quality, from common to ultimate. */
const qualities: [color: string, outline: string][] = [
  ['#DDE8F6', '#414247'],
  ['#40E56E', '#154D0F'],
  ['#96D6FF', '#123E73'],
  ['#CF9BFF', '#43176F'],
  ['#FF9AD2', '#74154A'],
  ['#FFB14F', '#61190B'],
  ['#FF8F80', '#650E0E'],
  ['#FFE04A', '#6B4300'],
  ['#7FF3EE', '#0C4F5C'],
]
/** Where a colour has an outline in the table, a shadow below it makes the outline rounder. */
const raised = (color: string, edge: string): Color => ({ color, stroke: [edge, 1], shadow: [edge, 0, 0, 1] })
const outlined = (color: string, edge: string, width = 2): Color => ({ color, stroke: [edge, width] })

/** The first of the qualities' colours in either set. */
const COLORED = 1
const WHITE = 10

const numbered: Record<number, Color> = {
  18: outlined(white, '#323232'),
  101: raised(white, '#684747'),
  102: raised('#FFE9B0', '#6B4300'),
  103: raised('#A8FF81', '#336125'),
  104: raised('#FB5252', '#612525'),
  105: raised('#7CC8FF', '#1D4F86'),
  106: raised('#FFF494', '#86360F'),
  107: raised('#D3A2FF', '#4B2384'),
  108: { color: '#745246' },
  109: { color: inks.second },
  110: { color: '#3C8F24' },
  111: { color: '#EF5541' },
  112: { color: '#1C6FC4' },
  113: { color: '#3C8F24' },
  114: { color: '#EF5541' },
  115: { color: '#CC5F08' },
  116: { color: '#FCF5E3' },
  117: { color: '#40E56E' },
  118: { color: '#BD2020' },
  119: { color: '#A87400' },
  120: { color: '#FFE06A' },
  121: { color: '#0D8D9C' },
  1000: { color: '#FCF5E3' },
  1001: outlined(white, '#54300F'),
  1002: outlined('#FFE06A', '#3B1D08'),
  1003: outlined('#A8FF81', '#2F4D12'),
  1004: { color: '#745246' },
  1005: outlined('#FB5252', '#612525'),
  1006: { color: '#3C8F24' },
  1007: outlined('#7CC8FF', '#173F86'),
  1008: outlined('#FFB84A', '#6A300C'),
  1009: { color: '#EF5541' },
  1010: { color: inks.second },
  10000: outlined(white, '#4E3B28'),
  10001: outlined('#FFF6C8', '#86360F'),
  10002: outlined('#A8FF81', '#336125', 1),
  10003: outlined('#FB5252', '#612525', 1),
}
for (const [quality, [color, outline]] of qualities.entries()) {
  numbered[COLORED + quality] = outlined(color, outline)
  numbered[WHITE + quality] ??= outlined(white, outline)
  numbered[20001 + quality] = outlined(white, outline, 1)
}

const formats = (write: (index: number) => string, first: number) => qualities.map((_, i) => write(first + i))
const plain = (index: number) => `{c${index}}{s{p0}}{p1}`
const rich = (index: number) => `<span style='c${index}#{p0}'>{p1}</span>`

/** Colours that texts name by number, and how the name of a thing is written in each quality. */
export default {
  ...numbered,
  ItemQualityName: [
    say('[普通]', '[普通]', '[Common]'),
    say('[优良]', '[優良]', '[Good]'),
    say('[精良]', '[精良]', '[Excellent]'),
    say('[史诗]', '[史詩]', '[Epic]'),
    say('[奇珍]', '[奇珍]', '[Exotic]'),
    say('[传说]', '[傳說]', '[Legendary]'),
    say('[神话]', '[神話]', '[Mythic]'),
    say('[飞升]', '[飛升]', '[Ascended]'),
    say('[至尊]', '[至尊]', '[Ultimate]'),
  ],
  ItemQualityColor: formats(plain, COLORED),
  ItemQualityColor2: formats(plain, WHITE),
  HtmlItemQualityColor: formats(rich, COLORED),
  HtmlItemQualityColor2: formats(rich, WHITE),
}
