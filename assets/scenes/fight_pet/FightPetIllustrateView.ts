import { closeButton, node, picture, text, windowFrame } from '../../kit/scene'

const WIDTH = 648
const COLUMN = WIDTH / 4

const place = (i: number) =>
  node(
    { x: COLUMN * i },
    node({ name: 'holder', x: (COLUMN - 98) / 2, width: 98, height: 100 }),
    text.small('', { name: 'name', y: 102, width: COLUMN, height: 28 }),
  )

const shelf = node(
  { width: WIDTH, height: 200 },
  picture('', { name: 'img_quality', width: WIDTH, height: 48 }, '16,16,16,16'),
  text.count('', { name: 'lab_quality', x: 20, width: 300, height: 46, size: 28, align: 'left' }),
  text.count('', { name: 'lab_count', x: WIDTH - 120, width: 100, height: 46, size: 24, align: 'right' }),
  node({ name: 'pets', y: 60 }, ...[0, 1, 2, 3].map(place)),
)

export default node(
  { width: 750, height: 1334, touch: 'through' },
  node({ x: 12, y: 150, width: 726, height: 1060, touch: 'solid' }, windowFrame({ height: 1060 })),
  picture('res/icon/title_font/pet_codex.png', { x: 245, y: 104 }),
  closeButton({ var: 'btn_close', x: 670, y: 112 }),
  {
    type: 'list',
    var: 'illustrate_list',
    x: 51,
    y: 210,
    width: WIDTH,
    height: 950,
    direction: 'y',
    columns: 1,
    cell: shelf,
  },
)
