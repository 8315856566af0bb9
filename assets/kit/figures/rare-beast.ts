import { drawing, fitted, fluent, glowing, sparkle } from '../draw'
import type { Drawing } from '../recipe'

/** A beast in the light of its own color, which sets it apart from the common animals. */
export function rareBeast(
  { picture, hue, aura }: { picture: string; hue: number; aura: string },
  size: number,
): Drawing {
  const star = (x: number, y: number, radius: number) =>
    sparkle(x * size, y * size, radius * size * 1.3, aura) + sparkle(x * size, y * size, radius * size)
  return drawing(
    size,
    size,
    glowing(size / 2, size / 2, size / 2, aura, 0.95),
    fitted(fluent(picture, { size, hue }), size, size / 2, size / 2),
    star(0.86, 0.15, 0.07),
    star(0.11, 0.62, 0.05),
    star(0.9, 0.66, 0.035),
  )
}
