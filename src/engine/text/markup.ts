import { assign } from '../base'
import type { Align } from '../scenes/scene-format'

/** What the `style` of an element may say; what it leaves out comes from the element around it. */
export interface MarkupStyle {
  size?: number
  color?: string
  strokeColor?: string
  stroke?: number
  shadowColor?: string
  shadow?: number
  bold?: boolean
  align?: Align
  lineHeight?: number
}

/** A stretch of text of one style, or a picture. Lines end at "\n". */
export interface MarkupRun {
  text: string
  style: MarkupStyle
  href: string | null
  image: { src: string; width: number; height: number } | null
}

interface Open {
  name: string
  style: MarkupStyle
  href: string | null
}

/** What stands in the text for a picture. */
const imageMark = '\ufffc'

const tag = /<(\/?)([a-z]+)([^<>]*)>/giy
const attribute = /([\w-]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+)))?/g
const hexColor = /^#(?:[\da-f]{3}|[\da-f]{6})$/i
/** A path below the game's own folder: no address, no way up, nothing that a browser would read as either. */
const picturePath = /^(?!.*\.\.)[\p{L}\p{N}_][\p{L}\p{N}_\-./@]*\.(?:png|jpg|webp)$/u
const largest = 1000

const entities: Record<string, string> = {
  lt: '<',
  gt: '>',
  amp: '&',
  quot: '"',
  nbsp: '\u00a0',
  '#39': "'",
  '#35': '#',
}
const escapes: Record<string, string> = {
  '<': '&lt;',
  '>': '&gt;',
  '&': '&amp;',
  '"': '&quot;',
  "'": '&#39;',
  '#': '&#35;',
}

/**
 * Makes a text that a player typed safe to stand in markup, in attributes too. "#" goes with the rest, because games
 * put colour marks of their own into markup.
 */
export const escapeMarkup = (text: string): string => text.replace(/[<>&"'#]/g, mark => escapes[mark]!)

const plain = (text: string): string => text.replace(/&(lt|gt|amp|quot|nbsp|#39|#35);/g, (_, name) => entities[name]!)

const amount = (value: string): number | undefined => {
  const number = Number.parseFloat(value)
  return number >= 0 ? Math.min(number, largest) : undefined
}
const colorOf = (value: string): string | undefined => (hexColor.test(value) ? value : undefined)

const declarations: Record<string, (value: string) => MarkupStyle> = {
  fontSize: value => ({ size: amount(value) }),
  color: value => ({ color: colorOf(value) }),
  strokeColor: value => ({ strokeColor: colorOf(value) }),
  stroke: value => ({ stroke: amount(value) }),
  shadowColor: value => ({ shadowColor: colorOf(value) }),
  shadow: value => ({ shadow: amount(value) }),
  'font-weight': value => ({ bold: value === 'bold' }),
  align: value => ({ align: value === 'center' || value === 'right' ? value : 'left' }),
  'line-height': value => ({ lineHeight: amount(value) }),
}

function styleOf(text: string, around: MarkupStyle): MarkupStyle {
  const style = { ...around }
  for (const declaration of text.split(';')) {
    const [name = '', value = ''] = declaration.split(':', 2).map(part => part.trim())
    if (!Object.hasOwn(declarations, name)) continue
    for (const [key, said] of Object.entries(declarations[name]!(value))) {
      if (said !== undefined) assign(style, { [key]: said })
    }
  }
  return style
}

function attributesOf(text: string): Map<string, string> {
  const found = new Map<string, string>()
  for (const [, name, double, single, bare] of text.matchAll(attribute)) {
    found.set(name!.toLowerCase(), plain(double ?? single ?? bare ?? ''))
  }
  return found
}

/** Reads the few elements that rich texts know. Of anything else only the text stays; no input fails. */
export function parseMarkup(markup: string): MarkupRun[] {
  const runs: MarkupRun[] = []
  const open: Open[] = [{ name: '', style: {}, href: null }]
  /** A block has begun or ended: what follows starts a line of its own. */
  let apart = false

  const add = (text: string, image: MarkupRun['image'] = null): void => {
    if (!text) return
    const { style, href } = open.at(-1)!
    const last = runs.at(-1)
    const broken = apart && last && !last.text.endsWith('\n') ? `\n${text}` : text
    apart = false
    if (!image && last && !last.image && last.style === style && last.href === href) last.text += broken
    else {
      if (image && broken !== text) runs.push({ text: '\n', style, href, image: null })
      runs.push({ text: image ? text : broken, style, href, image })
    }
  }

  const element = (name: string, closes: boolean, rest: string): void => {
    if (name === 'div') apart = true
    if (name === 'br') add('\n')
    else if (name === 'img') {
      const attributes = attributesOf(rest)
      const src = attributes.get('src') ?? ''
      const width = amount(attributes.get('width') ?? '') ?? 0
      const height = amount(attributes.get('height') ?? '') ?? 0
      if (picturePath.test(src)) add(imageMark, { src, width, height })
    } else if (!['span', 'font', 'div', 'a'].includes(name)) return
    else if (closes) {
      const place = open.findLastIndex(other => other.name === name)
      if (place > 0) open.length = place
    } else {
      const attributes = attributesOf(rest)
      const around = open.at(-1)!
      const style = attributes.has('style') ? styleOf(attributes.get('style')!, around.style) : around.style
      open.push({ name, style, href: name === 'a' ? (attributes.get('href') ?? '') : around.href })
    }
  }

  let at = 0
  while (at < markup.length) {
    tag.lastIndex = at
    const found = markup[at] === '<' ? tag.exec(markup) : null
    if (found) {
      element(found[2]!.toLowerCase(), found[1] === '/', found[3]!)
      at = tag.lastIndex
      continue
    }
    const next = markup.indexOf('<', at + 1)
    const end = next < 0 ? markup.length : next
    add(plain(markup.slice(at, end)).replace(/\r\n?/g, '\n').replaceAll(imageMark, ''))
    at = end
  }
  return runs
}
