import type { Drawing } from '../recipe'

/** Hue in degrees, saturation and lightness from 0 to 1. */
export type Hsl = [h: number, s: number, l: number]

function toHsl(color: string): Hsl {
  const [r, g, b] = [1, 3, 5].map(i => Number.parseInt(color.slice(i, i + 2), 16) / 255) as Hsl
  const max = Math.max(r, g, b)
  const spread = max - Math.min(r, g, b)
  const l = max - spread / 2
  if (!spread) return [0, 0, l]
  const h = max === r ? (g - b) / spread : max === g ? (b - r) / spread + 2 : (r - g) / spread + 4
  return [(h * 60 + 360) % 360, spread / (1 - Math.abs(2 * l - 1)), l]
}

function fromHsl([h, s, l]: Hsl): string {
  const part = (n: number) => {
    const k = (n + h / 30) % 12
    const value = l - s * Math.min(l, 1 - l) * Math.max(-1, Math.min(k - 3, 9 - k, 1))
    return Math.round(Math.min(1, Math.max(0, value)) * 255)
      .toString(16)
      .padStart(2, '0')
  }
  return `#${part(0)}${part(8)}${part(4)}`
}

const families = {
  /** Steel and cloth. */
  blue: { hues: [185, 250], base: toHsl('#5fa6f2') },
  /** Gems and the second cloth. */
  red: { hues: [350, 372], base: toHsl('#f4594a') },
  /** Trim. */
  gold: { hues: [30, 52], base: toHsl('#ffd05a') },
} as const
export type Dyes = Partial<Record<keyof typeof families, string>>

/** Another dye is another drawing, so its definitions need names of their own. */
const renamed = (svg: string, mark: string) =>
  svg.replace(/\bid="([^"]+)"/g, `id="$1${mark}"`).replace(/(url\(#|href="#)([^)"]+)/g, `$1$2${mark}`)

/** All parts in shades of one hue; what is gray stays. */
export function inOneHue(part: Drawing, hue: number): Drawing {
  const svg = part.svg.replace(/#[0-9a-f]{6}\b/gi, found => {
    const [h, s, l] = toHsl(found)
    return s < 0.12 ? found : fromHsl([(hue + 16 * Math.sin((h * Math.PI) / 180) + 360) % 360, Math.max(s, 0.5), l])
  })
  return { ...part, svg: renamed(svg, `-hue${hue}`) }
}

/** Dyes the blue, red and golden parts of a drawing of ours; light and shade stay. */
export function recolor(part: Drawing, dyes: Dyes): Drawing {
  const tones = Object.entries(dyes).map(([name, color]) => ({ ...families[name as keyof Dyes], to: toHsl(color) }))
  // Reds lie on both ends of the circle: count on past its end.
  const turn = (h: number, hues: readonly number[]) => (hues[1]! > 360 && h < 180 ? h + 360 : h)
  const svg = part.svg.replace(/#[0-9a-f]{6}\b/g, found => {
    const [h, s, l] = toHsl(found)
    if (s < 0.3) return found
    for (const { hues, base, to } of tones) {
      const turned = turn(h, hues)
      if (turned < hues[0] || turned > hues[1]) continue
      const light = l + (to[2] - base[2]) * (l < 0.85 ? 1 : 0.35)
      return fromHsl([
        (to[0] + (turned - turn(base[0], hues)) * 0.3 + 720) % 360,
        Math.min(1, (s * to[1]) / base[1]),
        light,
      ])
    }
    return found
  })
  return { ...part, svg: renamed(svg, `-${Object.values(dyes).join('').replaceAll('#', '')}`) }
}
