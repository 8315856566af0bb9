/*
 * Makes three pictures for each boss: a portrait, the land behind it and a pennant with its
 * number. Portrait and land share SIZE, so one can be laid exactly over the other. The boss's
 * color tints the land and the pennant, while body picks the head.
 */
import {
  box,
  centred,
  cloud,
  dot,
  drawing,
  glowing,
  gradient,
  hills,
  mix,
  path,
  place,
  rays,
  soft,
} from '../../kit/draw'
import { framedLand, within } from '../../kit/draw/framed-land'
import type { Pictures } from '../../kit/recipe'
import { bosses } from '../../tower/bosses'
import { headOf } from '../../tower/heads'

const SIZE = { width: 220, height: 152 }
/**
 * part is the share of the dark tone, so 0.6 is darker than 0.35.
 */
const dark = (color: string, part: number) => mix(color, '#2a1430', part)

const land = (color: string) =>
  framedLand(
    SIZE,
    box(0, 0, 220, 152, 0, gradient([dark(color, 0.35), color, mix(color, '#fff3c8', 0.6)])),
    rays(110, 100, 170, 14),
    glowing(110, 90, 90, '#fff3c8', 0.6),
    cloud(26, 44, 0.3, 0.6),
    hills(
      'M-10,112 L24,78 L56,112 L110,96 L160,114 L196,70 L230,108 V160 H-10Z',
      [dark(color, 0.3), dark(color, 0.6)],
      2,
      '#2a1430',
    ),
  )

/**
 * The clip leaves a margin of 7 on all sides, 220 - 14 by 152 - 14, and cuts off what the head
 * would push beyond it.
 */
const portrait = (body: number) =>
  drawing(
    SIZE.width,
    SIZE.height,
    within(
      7,
      7,
      206,
      138,
      15,
      `<ellipse cx="112" cy="140" rx="62" ry="10" fill="#2a1430" opacity=".35"/>`,
      place(headOf(body), 26, -14, 0.75),
    ),
  )

/** A pennant for the name, with the boss's place in the line. */
const flag = (color: string, number: number) =>
  drawing(
    330,
    46,
    path('M0,2 H326 L306,23 L326,44 H0Z', gradient([color, dark(color, 0.35)]), soft(2, { light: 0.5 })),
    dot(28, 23, 17, dark(color, 0.6), 'stroke="#ffd97a" stroke-width="2.4"'),
    centred(String(number), 28, 23, { size: 20, fill: '#ffe9a8' }),
  )

/**
 * The files are named by id, but the number on the pennant is the position in the list, so
 * reordering the bosses renumbers them.
 */
export default Object.fromEntries(
  bosses.flatMap(({ id, body, color }, index) => [
    [`res/icon/field_boss/boss_${id}.png`, portrait(body)],
    [`res/icon/field_boss/base_${id}.png`, land(color)],
    [`res/icon/field_boss/flag_${id}.png`, flag(color, index + 1)],
  ]),
) as Pictures
