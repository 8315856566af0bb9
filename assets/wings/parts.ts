import type { Scene } from '../kit/recipe'
import { type LabelPlace, node, type Place, picture, text } from '../kit/scene'
import { darkPlate } from '../kit/stable'

/** The parts that the screens of the wings share. */

export const SKY_WIDTH = 654
/** Each tab's sky: its height, and where the wings hover in it. */
export const SKIES = {
  day: { height: 330, x: 327, y: 150 },
  dawn: { height: 400, x: 327, y: 190 },
  night: { height: 684, x: 327, y: 370 },
  dusk: { height: 400, x: 204, y: 204 },
}
export const SLOT = { width: 198, height: 116 }

/** The sky at the top of a tab, with the place for the wings' model. */
export function skyStage(name: keyof typeof SKIES, model: string, scale: number, ...parts: Scene[]): Scene {
  const { height, x, y } = SKIES[name]
  const size = { width: SKY_WIDTH, height }
  return node(
    { x: 10, ...size },
    picture(`res/icon/wing/sky_${name}.png`, size),
    node({ var: model, x, y, scaleX: scale, scaleY: scale }),
    ...parts,
  )
}

/** Words on a dark plate. */
export function plated(name: string, place: Place & { width: number }, look: LabelPlace = {}): Scene {
  const { width, height = 40 } = place
  return node(
    { height, ...place },
    darkPlate({ width, height }),
    text.onDark('', { var: name, x: 10, width: width - 20, height, size: 22, ...look }),
  )
}

/** What the player holds of two things, at the upper right of a sky. */
export const stocks: Scene[] = [node({ var: 'box_item_1', x: 372, y: 20 }), node({ var: 'box_item_2', x: 508, y: 20 })]

export const costHolder = (name: string, x: number, y: number): Scene =>
  node({ var: name, x, y, width: 176, height: 36 })

/** The marks of a cell that is chosen, worn or not owned, under the names that its view knows them by. */
export const cellMarks = ([chosen, worn, locked]: [string, string, string], width: number, height: number): Scene[] => [
  picture('rsl_img/lock.png', { name: locked, x: width - 48, y: 14, width: 32, height: 32 }),
  picture('rsl_img/gou1.png', { name: worn, x: 10, y: 10 }),
  picture('rsl_img/select_frame.png', { name: chosen, width, height }, '30,30,30,30'),
]
