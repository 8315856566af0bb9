/*
 * Builds two cards from one table of sides, then a buy button for each. The buttons are siblings
 * of base_box and come after it, so they are drawn above the cards and don't change with that box.
 */
import type { Scene } from '../../kit/recipe'
import { button, closeHint, node, picture, text } from '../../kit/scene'

const card = { width: 348, height: 1000 }
/**
 * The second card starts at 360, which leaves a gap of 12 after the first, 348 wide.
 */
const sides = [
  { side: 'left', x: 0, name: 'month', color: '#1c6fc4' },
  { side: 'right', x: 360, name: 'forever', color: '#b4520a' },
]
type Side = (typeof sides)[number]

/**
 * A heading with a box 40 below it; 'daily' gives lbl_daily and box_daily. These names occur on
 * both cards, so they have to be looked up inside box_left or box_right.
 */
const rewards = (name: string, y: number, color: string): Scene[] => [
  text.body('', { name: `lbl_${name}`, y, width: card.width, height: 34, color }),
  node({ name: `box_${name}`, x: 18, y: y + 40, width: card.width - 36, height: 86 }),
]

const face = ({ side, x, name, color }: Side): Scene =>
  node(
    { var: `box_${side}`, x, ...card },
    picture(`res/icon/benefitcard/${name}.png`),
    picture(`res/icon/benefitcard/title_${name}.png`, { y: 166, centerX: 0 }),
    ...rewards('buy_item', 276, color),
    ...rewards('daily', 422, color),
    { type: 'panel', name: 'box_desc', x: 24, y: 580, width: 302, height: 264, direction: 'y' },
  )

/**
 * An inset of 60 centres a button 228 wide on its card: 60 + 228 + 60 = 348.
 */
const buyButton = ({ side, x }: Side): Scene => ({
  ...button({ var: `btn_${side}`, x: x + 60, y: 888 }),
  children: [node({ var: `box_num_${side}`, width: 228, height: 70 })],
})

/** Two tall cards: emblem, what comes at once, what comes daily, privileges, button. */
export default node(
  { width: 708, height: card.height },
  node({ var: 'base_box' }, ...sides.map(face)),
  ...sides.map(buyButton),
  text.enough('', { var: 'lbl_count_down', y: 852, width: card.width, height: 32, size: 22 }),
  closeHint('lbl_close', { y: card.height + 24 }, { plate: 1 }),
)
