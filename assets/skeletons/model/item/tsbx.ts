/*
 * Makes the films of a treasure chest for each level of filling: a loop for the state, and from
 * level 1 on a film in which coins fly in and the hoard grows. Both take the visible parts from
 * shown and the pose from filled, so the film that fills a level ends in the pose with which its
 * loop begins.
 */
import { DROP_BOX_LEVELS } from '../../../../src/declarations/features/pet_exploration'
import { fluent } from '../../../kit/draw'
import { bones, order, pieces } from '../../../kit/effects/chest'
import { effect, type Film } from '../../../kit/effects/effect'
import { flash, toss, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { act, type Pose, show, together } from '../../../kit/rig'

/** What pets bring home besides coins, and from which level on it sticks out. */
const FINDS = [
  { name: 'bone', art: 'bone', level: 2, x: -72 },
  { name: 'meat', art: 'meat-on-bone', level: 5, x: 70 },
  { name: 'egg', art: 'egg', level: 8, x: -4 },
]

/**
 * Sets the slots once, at 0. Null leaves a slot empty: the lid is off, and level 0 has no hoard.
 */
const shown = (level: number) =>
  together(
    show('back', [0, 'back']),
    show('lid', [0, null]),
    show('hoard', [0, level ? 'hoard' : null]),
    ...FINDS.map(({ name, level: from }) => show(name, [0, level >= from ? name : null])),
  )

function filled(level: number, tall = 1): Pose {
  const part = level / DROP_BOX_LEVELS
  // The hoard rises from y 26 when empty to -4 when full, and its height grows from 0.8 to 1.3.
  // Width makes up for height in the chest: 1.06 tall gives 0.94 wide.
  return { chest: { wide: 2 - tall, tall }, lock: { y: 32 }, hoard: { y: 26 - 30 * part, tall: 0.8 + 0.5 * part } }
}

/**
 * One twinkle for every three levels begun: none at 0, one up to 3, two up to 6. The four x values
 * reach as far as level 12.
 */
const stat = (level: number): Film => ({
  length: 2400,
  loop: true,
  move: together(
    shown(level),
    act([
      [0, filled(level)],
      [1200, filled(level, 1 + 0.003 * level)],
      [2400, filled(level)],
    ]),
  ),
  sprites: Array.from({ length: Math.ceil(level / 3) }, (_, i) =>
    twinkle({ at: 560 * i, x: [-60, 80, 10, -100][i], y: -170 - 14 * i }, 1.4, 600),
  ),
})

/**
 * The hoard keeps the height of the level before until 450, while the coins, thrown at 0, 70 and
 * 140, fly for 420 ms and land from 420 to 560. So this needs a level of at least 1.
 */
const open = (level: number): Film => ({
  length: 900,
  move: together(
    shown(level),
    act([
      [0, filled(level - 1)],
      [450, filled(level - 1)],
      [560, filled(level, 0.92)],
      [720, filled(level, 1.06)],
      [900, filled(level)],
    ]),
  ),
  sprites: [
    flash({ at: 450, y: -150, tint: '#ffe9a0' }, 3, 400),
    ...[0, 1, 2].map(i =>
      toss({ at: 70 * i, x: 200, y: -330, to: [50 * (i - 1), -140], height: 60, ms: 420, flips: 2, size: 1.2 }),
    ),
  ],
})

const levels = Array.from({ length: DROP_BOX_LEVELS }, (_, i) => i + 1)

/** The chest of the exploration: it stands open, and fills level by level. */
export default effect({
  pieces: {
    ...pieces,
    ...take('glow', 'star', 'coin'),
    ...Object.fromEntries(FINDS.map(({ name, art }) => [name, { drawing: fluent(art, { size: 104 }) }])),
  },
  bones: [...bones, ...FINDS.map(({ name, x }) => ({ name, parent: 'chest', x, y: -158 }))],
  order: order.flatMap((item): typeof order =>
    item === 'inside' ? FINDS.map(({ name }) => ({ name, bone: name })) : [item],
  ),
  films: {
    stat: stat(0),
    ...Object.fromEntries(
      levels.flatMap(level => [
        [`stat${level}`, stat(level)],
        [`open${level}`, open(level)],
      ]),
    ),
  },
})
