/*
 * Lays out a dialog with a scrolling list of bosses, one row each. A row holds three outcomes in
 * the same corner: a fight button, a beaten mark and a lock. Code picks the one that fits.
 */
import { say } from '../../kit/recipe'
import { button, closeHint, dialog, node, picture, text, well } from '../../kit/scene'

/**
 * The beaten mark is as wide as the button it replaces: 46 + 102 = 148.
 */
const row = node(
  { width: 570, height: 146 },
  picture('', { name: 'boss_bg' }),
  picture('', { name: 'head_bg', x: 12, y: 13 }),
  text.name('', { name: 'name_lab', x: 142, y: 8, width: 410, height: 40, align: 'left' }),
  node({ name: 'item_box', x: 140, y: 52 }),
  button({ name: 'challenge_btn', x: 408, y: 60, width: 148 }, { size: 'medium', label: say('挑战', '挑戰', 'Fight') }),
  node(
    { name: 'clear_img', x: 408, y: 60 },
    picture('rsl_img/gou1.png', { y: 10 }),
    text.enough(say('已击败', '已擊敗', 'Beaten'), { x: 46, width: 102, height: 62, align: 'left' }),
  ),
  picture('rsl_img/lock.png', { name: 'lock_img', x: 462, y: 70 }),
)

/**
 * Rows repeat every 146 + 8 = 154, so five fit in the list's 780 and a strip of the sixth shows
 * that it scrolls.
 */
export default dialog(
  { width: 660, height: 940 },
  { title: say('家园首领', '家園首領', 'Hut Bosses') },
  well(
    { x: 35, y: 102, width: 590, height: 800 },
    {
      type: 'list',
      var: 'boss_list',
      x: 10,
      y: 10,
      width: 570,
      height: 780,
      columns: 1,
      direction: 'y',
      spaceY: 8,
      cell: row,
    },
  ),
  closeHint('close_tips_lab', { y: 956 }),
)
