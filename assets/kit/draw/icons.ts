import fluentSet from '@iconify-json/fluent-emoji/icons.json'
import glyphSet from '@iconify-json/game-icons/icons.json'
import type { Drawing } from '../recipe'
import { contour, gradient, silhouette, soft, turnHue } from './defs'
import { box, dot, drawing, fitted, group, scaled } from './drawing'
import { wood } from './palette'
import { shell } from './shell'
import { own } from './svg-file'

interface IconSet {
  icons: Record<string, { body: string; width?: number; height?: number }>
  aliases?: Record<string, { parent: string }>
}

function find(set: IconSet, name: string): string {
  const icon = set.icons[name] ?? set.icons[set.aliases?.[name]?.parent ?? '']
  if (!icon) throw new Error(`There is no icon "${name}"`)
  return icon.body
}

export interface IconLook {
  size?: number
  /** Turns all colours, in degrees. */
  hue?: number
  /** A flat dark shape, for what the player doesn't own yet. */
  unknown?: boolean
  plain?: boolean
}

/** A coloured icon with contour and shadow. */
export function fluent(name: string, { size = 86, hue = 0, unknown = false, plain = false }: IconLook = {}): Drawing {
  // The set's own shell is too dull to be money.
  if (name === 'spiral-shell') return shell(size)
  const art = own(find(fluentSet, name), name)
  const scale = (size * 0.84) / 32
  const margin = size * 0.08
  const body = group(plain ? '' : contour(1 / scale), group(unknown ? silhouette('#5c4a3b', 0.8) : turnHue(hue), art))
  return drawing(size, size, group(`transform="translate(${margin} ${margin}) scale(${scale})"`, body))
}

/** The same as a part of a larger drawing, around a spot. */
export const fluentAt = (name: string, size: number, x: number, y: number) => fitted(fluent(name), size, x, y)

/** The tribe's sign: a flame on two crossed logs. */
export function campfire(size = 86): Drawing {
  const log = (side: number) =>
    group(
      `transform="translate(43 67) scale(${side} 1) rotate(15)"`,
      group(contour(), box(-35, -7, 70, 14, 7, gradient([...wood]), soft(1.4)), dot(28, 0, 5, '#f6d9ac')),
    )
  return scaled(drawing(86, 86, fitted(fluent('fire'), 72, 43, 35), log(1), log(-1)), size / 86)
}

/** A one-colour sign, for buttons and marks only. */
export const glyph = (name: string, color: string, size = 24): Drawing =>
  drawing(size, size, group(`transform="scale(${size / 512})" color="${color}"`, find(glyphSet, name)))

/** An item's two pictures: for its cell, and small for a line of text. */
export const itemIcons = (name: string | number, icon: Drawing): Record<string, Drawing> => ({
  [`res/icon/item/${name}.png`]: icon,
  [`res/icon/item_36/${name}.png`]: scaled(icon, 36 / 86),
})
