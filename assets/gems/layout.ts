import type { Scene } from '../kit/recipe'
import { node, type Place, picture, type Text, text } from '../kit/scene'

/** What the scenes of the gems and their pictures agree on. */

export const CAVE = { width: 654, height: 680 }
export const TABLET = { width: 654, height: 644, x: 327, y: 322, sockets: 142, signs: 254 }

/** Where gems are ground: the places in a row on its board, and the tray under the wheels. */
export const MILL = { width: 654, height: 440, places: 8, x: 18, y: 66, pitch: 78, scale: 0.73, tray: 312 }

/** Clockwise from the top of the tablet; a `turn` of 1 is once round. */
export const onTablet = (radius: number, turn: number): [x: number, y: number] => [
  Math.round(TABLET.x + radius * Math.sin(2 * Math.PI * turn)),
  Math.round(TABLET.y - radius * Math.cos(2 * Math.PI * turn)),
]

/** Where the ten stops of a chapter stand, up from the entrance. */
export const STOPS: [x: number, y: number][] = [
  [112, 606],
  [276, 622],
  [444, 606],
  [556, 506],
  [402, 476],
  [244, 488],
  [98, 420],
  [206, 322],
  [366, 340],
  [530, 310],
]

/** A medal to tap, with its name on a ribbon. */
export const medalButton = (place: Place, icon: string, name: Text): Scene => ({
  type: 'button',
  skin: 'rsl_img/medal.png',
  hitRect: [0, 0, 88, 95],
  ...place,
  children: [
    picture(`gemstone/${icon}.png`, { x: 15, y: 12, width: 58, height: 58 }),
    picture('rsl_img/ribbon.png', { x: 4, y: 70 }),
    text.onWood(name, { x: 4, y: 69, width: 80, height: 25, size: 18 }),
  ],
})

/** One of a few choices side by side; `ShowSwitch` writes and lights it. */
export const switchButton = (place: Place & { width: number }, ...children: Scene[]): Scene => ({
  type: 'button',
  skin: 'gemstone/btn2.png',
  slice: '0,28,0,28',
  height: 56,
  ...place,
  children: [text.onWood('', { name: 'text', x: 8, width: place.width - 16, height: 52, size: 26 }), ...children],
})

/** The head of a card. */
export const heading = (name: string, y: number, width: number): Scene =>
  node(
    { y, width, height: 40 },
    picture('poster/row_head.png', { width, height: 40 }, '0,24,0,24'),
    text.name('', { var: name, x: 18, width: width - 36, height: 40, size: 24, align: 'left' }),
  )
