import { dot, drawing, fitted, fluent, glowing, gradient, group, inOneHue, sparkle } from '../draw'
import type { Drawing } from '../recipe'

/** What only this beast has, in parts of its size: behind it, or grown on it. */
const features: Record<string, [behind: string, before: string]> = {
  't-rex': ['', fitted(fluent('fire'), 0.3, 0.34, 0.13)],
  sauropod: ['', fitted(fluent('herb'), 0.26, 0.6, 0.42) + fitted(fluent('shamrock'), 0.2, 0.76, 0.5)],
  octopus: ['', fitted(fluent('lotus'), 0.36, 0.5, 0.13)],
  bat: [dot(0.5, 0.46, 0.4, gradient(['#ffb0a0', '#d8344a'])), ''],
}

/** A beast in the light of its own color, which sets it apart from the common animals. */
export function rareBeast(
  { picture, hue, aura }: { picture: string; hue: number; aura: string },
  size: number,
): Drawing {
  const star = (x: number, y: number, radius: number) =>
    sparkle(x * size, y * size, radius * size * 1.3, aura) + sparkle(x * size, y * size, radius * size)
  const art = hue ? inOneHue(fluent(picture, { size }), hue) : fluent(picture, { size })
  const [behind, before] = (features[picture] ?? ['', '']).map(part => group(`transform="scale(${size})"`, part))
  return drawing(
    size,
    size,
    glowing(size / 2, size / 2, size / 2, aura, 0.95),
    behind!,
    fitted(art, size, size / 2, size / 2),
    before!,
    star(0.86, 0.15, 0.07),
    star(0.11, 0.62, 0.05),
    star(0.9, 0.66, 0.035),
  )
}
