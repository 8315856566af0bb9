/*
 * Draws the icons of the materials from shapes on one canvas of 86 by 86, each grouped behind a
 * shared contour. Both feathers use the same outline and differ in colours and extras.
 */
import { contour, dot, drawing, glow, gradient, group, line, path, soft, sparkle } from '../kit/draw'

const icon = (...parts: string[]) => drawing(86, 86, group(contour(), ...parts))

/**
 * Extra parts come after the quill, which is how the golden feather gets its two sparkles.
 */
const feather = (light: string, shade: string, quill: string, ...more: string[]) =>
  icon(
    path(
      'M20,66 C12,48 24,32 34,25 L37,34 L41,20 C52,12 66,8 78,8 C78,22 74,34 67,44 L56,46 L62,51 C52,64 36,72 20,66Z',
      gradient([light, shade], [0.2, 0.2, 0.8, 0.9]),
      soft(2, { dark: 0.25 }),
    ),
    line('M11,77 C28,56 46,38 66,20', quill, 3.4),
    ...more,
  )

/** The icons of what wings grow by. */
export const materials = {
  feather: feather('#ffffff', '#cfe2f7', '#8fb0d8'),
  gold_feather: feather('#fff0a0', '#f5a623', '#b8641a', sparkle(20, 20, 10), sparkle(68, 64, 8)),
  wind: icon(
    dot(43, 43, 32, glow(['#e6fff8', '#5fe0c8', '#1f9fb8'], [0.4, 0.34, 0.75]), soft(2)),
    line('M22,37 H50 C61,37 60,23 51,25 M20,47 H58 C70,47 68,63 58,60 M28,57 H42', '#ffffff', 5),
  ),
}
