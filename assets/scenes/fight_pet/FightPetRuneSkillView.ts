/*
 * Lays out three level tabs above a scrolling list of rune skills, one card to a row.
 */
import { runeSkill } from '../../kit/exploration'
import type { Scene } from '../../kit/recipe'
import { card, node, well } from '../../kit/scene'

const WIDTH = 535
const ROW = WIDTH - 20

/**
 * Levels count from 0, as do the names. Tabs start at x 0, 181 and 362, and the last ends at 535,
 * exactly the view's width.
 */
const tab = (level: number): Scene => ({
  type: 'button',
  var: `btn_tab${level}`,
  skin: 'rsl_img/btn2-1.png',
  slice: '20,24,20,24',
  x: 181 * level,
  y: 8,
  width: 173,
  height: 56,
})

export default node(
  { width: WIDTH, height: 810 },
  ...[0, 1, 2].map(tab),
  well(
    { y: 76, width: WIDTH, height: 728 },
    {
      type: 'list',
      var: 'list_skill',
      x: 10,
      y: 10,
      width: ROW,
      height: 708,
      direction: 'y',
      columns: 1,
      spaceY: 12,
      cell: card({ width: ROW, height: 104 }, runeSkill({ name: 'skill', x: 16, y: 12, width: ROW - 32, height: 88 })),
    },
  ),
)
