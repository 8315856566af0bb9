import { inks } from '../../../src/declarations/presentation'
import type { TextProps } from '../../../src/engine/scenes/scene-format'
import { type Quality, qualities } from '../draw/palette'
import type { Scene } from '../recipe'
import type { Place, Text } from './node'

type Look = Omit<TextProps, 'text'>
export type LabelPlace = Place & Look

const outlined = (color: string, size: number, strokeColor: string): Look => ({
  color,
  size,
  strokeColor,
  stroke: Math.max(4, Math.round(size * 0.2)),
})

/** Every way in which words are written. On parchment unless the name says otherwise. */
export const looks = {
  large: { size: 30, color: inks.first },
  name: { size: 26, color: inks.first },
  body: { size: 24, color: inks.first },
  note: { size: 22, color: inks.second },
  small: { size: 18, color: inks.first },
  /** For words that lie over a well without being its children; `well` darkens its own. */
  onWell: { size: 22, color: inks.onWell },
  enough: { size: 24, color: '#3c8f24' },
  short: { size: 24, color: '#EF5541' },
  /** The title of a dialog, on its board. */
  title: { size: 30, color: '#FCE8D5', shadow: { color: '#743411', blur: 0, x: 0, y: 2 } },
  onWood: outlined('#fcf5e3', 24, '#54300f'),
  onDark: { size: 24, color: '#fcf5e3' },
  gain: { size: 24, color: '#40E56E' },
  loss: { size: 24, color: '#EF5541' },
  /** Counts in the corner of a cell. */
  count: outlined('#ffffff', 20, '#4E3B28'),
  /** Its outline is darker and wider than others, since it must hold on a full gold bar. */
  onBar: { ...outlined('#ffffff', 20, '#3d2311'), stroke: 6 },
  /** Words straight on the game's picture. */
  free: outlined('#ffffff', 24, '#323232'),
  tabOn: outlined('#fcf5e3', 28, '#885c3e'),
  tabOff: { ...outlined('#a48368', 28, '#654932'), stroke: 2 },
} satisfies Record<string, Look>
export type LookName = keyof typeof looks

/** Words in one of the looks. With a width or height they stand in its middle unless told otherwise. */
export function label(look: LookName, text: Text, place: LabelPlace = {}): Scene {
  const boxed = place.width !== undefined || (place.left !== undefined && place.right !== undefined)
  return {
    type: 'label',
    ...looks[look],
    ...(boxed && { align: 'center' as const }),
    ...(place.height !== undefined && { valign: 'middle' as const }),
    ...(text !== '' && { text }),
    ...place,
  }
}

type Writer = (text: Text, place?: LabelPlace) => Scene
/** `text.body(say(...), { x, y })` and so on for every look. */
export const text = Object.fromEntries(
  Object.keys(looks).map(look => [look, (words: Text, place?: LabelPlace) => label(look as LookName, words, place)]),
) as Record<LookName, Writer>

/** The name of a thing in the colour of its quality. */
export const qualityName = (quality: Quality, words: Text, place: LabelPlace = {}, dark = false): Scene =>
  label('name', words, { color: qualities[quality]![dark ? 'onDark' : 'onParchment'], ...place })
