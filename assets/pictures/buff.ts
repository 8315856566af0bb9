/*
 * Makes round status badges and two soft ground shadows, keyed by file path. The table gives each
 * status number its glyph; a loop at the end turns every entry into a badge, blue for helpful and
 * red for harmful ones.
 */
import { dot, drawing, glow, glyph, gradient, place, soft } from '../kit/draw'
import type { Pictures } from '../kit/recipe'

/** What a status does, from its number. Numbers below 50 and above 10000 help their owner. */
const signs: Record<number, string> = {
  1: 'biceps',
  2: 'checked-shield',
  3: 'crossed-swords',
  4: 'shield',
  5: 'heart-plus',
  6: 'running-shoe',
  7: 'sword-clash',
  8: 'dodging',
  9: 'vampire-dracula',
  10: 'bullseye',
  11: 'shield-reflect',
  12: 'angel-wings',
  51: 'knocked-out-stars',
  52: 'broken-shield',
  53: 'broken-heart',
  54: 'snail',
  55: 'poison-bottle',
  56: 'flame',
  57: 'snowflake-1',
  58: 'silenced',
  59: 'bleeding-wound',
  60: 'cracked-mask',
}

/**
 * Stacks three discs: the dark one sits 0.9 lower and shows as a lower edge, and the cream one
 * leaves a ring 2 wide round the face. The glyph is painted twice, first dark and 1 lower, as its
 * shade.
 */
function badge(sign: string, helps: boolean) {
  const colors = helps ? ['#bfe6ff', '#4aa6ee', '#1f6fc0'] : ['#ffc3a8', '#f0664a', '#b8321f']
  return drawing(
    34,
    34,
    dot(17, 17.5, 16, helps ? '#123f78' : '#6e1a12'),
    dot(17, 16.6, 15, '#fff6e2'),
    dot(17, 16.6, 13, gradient(colors), soft(1.2, { dark: 0.3, light: 0.6 })),
    place(glyph(sign, helps ? '#0f3c74' : '#6a150e', 20), 7, 7.6),
    place(glyph(sign, '#fffbea', 20), 7, 6.6),
  )
}

const shadow = (w: number, h: number) =>
  drawing(
    w,
    h,
    `<ellipse cx="${w / 2}" cy="${h / 2}" rx="${w / 2}" ry="${h / 2}" fill="${glow(
      [
        [0, '#1e140880'],
        [0.6, '#1e140866'],
        [1, '#1e140800'],
      ],
      [0.5, 0.5, 0.5],
    )}"/>`,
  )

const pictures: Pictures = { 'buff/shadow_1.png': shadow(120, 34), 'buff/shadow_2.png': shadow(200, 46) }
// Keys arrive as strings, hence the conversion. Number 12 turns out blue and 51 red.
for (const [id, sign] of Object.entries(signs)) pictures[`buff/${id}.png`] = badge(sign, Number(id) < 50)
export default pictures
