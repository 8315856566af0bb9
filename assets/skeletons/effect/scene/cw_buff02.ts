/*
 * Makes one film for each numbered status picture. A loop over the pictures fills two tables, the
 * pieces and the films, and only then are both handed to the effect. Each film pops the picture up
 * while two pairs of arrows pass it, upwards or downwards.
 */
import { scaled } from '../../../kit/draw/drawing'
import { chevron } from '../../../kit/draw/marks'
import { effect, type Film, type Sprite } from '../../../kit/effects/effect'
import { flash } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import type { Drawing, Rig } from '../../../kit/recipe'
import statuses from '../../../pictures/buff'

/** The sign of a status pops up over the head; arrows tell whether it helps. */
function notice(piece: string, helps: boolean): Film {
  // Flips the path of the arrows. With -1 they go from y 22 over 2 to -30, upwards; with 1 from
  // -30 over -10 to 22, downwards.
  const way = helps ? -1 : 1
  // Starts are 90 ms apart, so the last arrow ends at 110 + 270 + 330 = 710, inside the 800 of the
  // film.
  const arrows = [-38, 38, -30, 30].map(
    (x, i): Sprite => ({
      piece: helps ? 'up' : 'down',
      at: 110 + 90 * i,
      steps: [
        [0, { x, y: -4 - 26 * way, size: 0.6, alpha: 0 }],
        [110, { y: -4 - 6 * way, size: 1, alpha: 1 }],
        [330, { y: -4 + 26 * way, alpha: 0 }],
      ],
    }),
  )
  return {
    length: 800,
    sprites: [
      flash({ y: -4, tint: helps ? '#bfe9ff' : '#ffb09a' }, 1, 360, 0.9),
      ...arrows,
      {
        piece,
        steps: [
          [0, { y: 10, size: 0.2 }],
          [150, { y: -4, size: 1.25 }, 'circOut'],
          [230, { size: 1 }],
          [600, { y: -8 }],
          [800, { y: -20, size: 0.8, alpha: 0 }],
        ],
      },
    ],
  }
}

/**
 * Left open for the loop below, which adds a piece for each status.
 */
const pieces: Rig['pieces'] = {
  ...take('glow'),
  up: { drawing: chevron('up', '#c9ff9e', 30, '#1f6a1c') },
  down: { drawing: chevron('down', '#ffc3a8', 30, '#8f231e') },
}
const films: Record<string, Film> = {}
for (const [path, drawing] of Object.entries(statuses)) {
  // Takes the digits of a file name, so a path ending in /12.png gives "12". Pictures named
  // otherwise give no id and are skipped.
  const id = path.match(/\/(\d+)\.png$/)?.[1]
  if (!id) continue
  pieces[id] = { drawing: scaled(drawing as Drawing, 1.55) }
  // Numbers below 50 count as helpful: 49 gets arrows up, 50 gets arrows down.
  films[`buff${id}`] = notice(id, Number(id) < 50)
}

/** "buff" and the number of the status. */
export default effect({ pieces, films })
