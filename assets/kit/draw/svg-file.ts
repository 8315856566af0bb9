import { readFileSync } from 'node:fs'
import type { Drawing } from '../recipe'

/** Gives all ids a prefix, so that several pictures can stand in one file. */
export const own = (markup: string, prefix: string) =>
  markup
    .replace(/\bid="/g, `id="${prefix}-`)
    .replace(/url\(#/g, `url(#${prefix}-`)
    .replace(/href="#/g, `href="#${prefix}-`)

const files = new Map<string, Drawing>()

/** A drawing from assets/svg. */
export function svgFile(name: string): Drawing {
  let found = files.get(name)
  if (!found) {
    const text = readFileSync(new URL(`../../svg/${name}.svg`, import.meta.url), 'utf8')
    const [, width, height] = text.match(/<svg[^>]*? width="([\d.]+)" height="([\d.]+)"/) ?? []
    const inner = text.slice(text.indexOf('>') + 1, text.lastIndexOf('</svg>'))
    found = { width: Number(width), height: Number(height), svg: own(inner, name) }
    files.set(name, found)
  }
  return found
}
