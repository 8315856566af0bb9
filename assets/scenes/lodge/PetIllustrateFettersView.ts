/*
 * Lays out a scrolling list of animal sets, each a card with a name, a tick, its animals and its
 * attributes. Just under three cards of 290 with gaps of 16 fit in view.
 */
import { times } from '../../kit/recipe'
import { attrRows, card, node, picture, text } from '../../kit/scene'

/** Our sets have four at most; those of other tables stand closer. */
const MOST_ANIMALS = 8

/**
 * Parts go by name because eight copies share one card. No x is set, so the copies lie on top of
 * each other until code spreads them; four take 536 of the 575 width. unknown and holder share one
 * spot.
 */
const animal = () =>
  node(
    { width: 134, height: 140 },
    node(
      { name: 'unknown', x: 18 },
      picture('', { name: 'frame' }),
      picture('', { name: 'shape', x: 6, y: 5, width: 86, height: 86 }),
    ),
    node({ name: 'holder', x: 18, width: 98, height: 100 }),
    text.body('', { name: 'name', y: 104, width: 134, height: 28 }),
  )

const set = card(
  { width: 575, height: 290 },
  picture('poster/row_head.png', { x: 2, y: 2, width: 571, height: 46 }, '0,24,0,24'),
  text.name('', { var: 'lbl_name', x: 20, y: 4, width: 480, height: 42, align: 'left' }),
  picture('rsl_img/gou1.png', { var: 'img_complete', x: 520, y: 4 }),
  node({ var: 'box_animals', y: 64, width: 575 }, ...times(MOST_ANIMALS, animal)),
  picture('rsl_img/fenge3.png', { x: 20, y: 204, width: 535 }, '0,1,0,1'),
  attrRows({ var: 'box_attrs', centerX: 0, y: 212, width: 355 }, 1, 3),
)

export default node(
  { width: 575, height: 922 },
  { type: 'list', var: 'list_sets', y: 6, width: 575, height: 916, columns: 1, direction: 'y', spaceY: 16, cell: set },
)
