/*
 * Builds the codex as a window with a panel that scrolls down through one shelf per quality. Each
 * shelf has a colored heading with a count, and a list of pets in four columns.
 */
import { qualities } from '../../kit/draw'
import type { Scene } from '../../kit/recipe'
import { closeButton, node, picture, text, windowFrame } from '../../kit/scene'

const WIDTH = 648
/**
 * A quarter of 648 is 162, so the holder of 98 starts at 32 and stands in the middle of its
 * column.
 */
const COLUMN = WIDTH / 4

const place = node(
  { width: COLUMN, height: 152 },
  node({ name: 'holder', x: (COLUMN - 98) / 2, y: 12, width: 98, height: 100 }),
  text.small('', { name: 'name', y: 114, width: COLUMN, height: 28 }),
)

/** All pets of a color below its heading. */
const shelf: Scene = {
  type: 'box',
  children: [
    picture('', { name: 'img_quality', width: WIDTH, height: 48 }, '16,16,16,16'),
    text.count('', { name: 'lab_quality', x: 20, width: 300, height: 46, size: 28, align: 'left' }),
    text.count('', { name: 'lab_count', x: WIDTH - 120, width: 100, height: 46, size: 24, align: 'right' }),
    { type: 'list', name: 'pets', y: 48, width: WIDTH, columns: 4, cell: place },
  ],
}

/**
 * Every quality gets the same shelf, so code tells them apart by their order in the vbox. Neither
 * shelf nor list has a fixed height, since the number of pets differs.
 */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node({ x: 12, y: 150, width: 726, height: 1060, touch: 'solid' }, windowFrame({ height: 1060 })),
  picture('res/icon/title_font/pet_codex.png', { x: 245, y: 104 }),
  closeButton({ var: 'btn_close', x: 670, y: 112 }),
  {
    type: 'panel',
    var: 'illustrate_panel',
    x: 51,
    y: 210,
    width: WIDTH,
    height: 950,
    direction: 'y',
    children: [{ type: 'vbox', name: 'shelves', children: qualities.map(() => shelf) }],
  },
)
