/*
 * Lays out one gem from top to bottom: its icon, name and suit, then three cards for its basic
 * attribute, its random attributes and its suit's effects, then three action buttons. Most texts
 * start empty and are named by var for code to fill. The buttons are 164 wide with gaps of 15,
 * which fills the width but for 4 at either side.
 */
import { heading } from '../../gems/layout'
import type { Scene } from '../../kit/recipe'
import { button, card, node, picture, text } from '../../kit/scene'

const width = 530
/**
 * Placement shared by full-width lines, spread into their options. The const assertion keeps the
 * alignment as the literal 'left'; otherwise it would widen to string and may not fit the option's
 * type.
 */
const row = (y: number) => ({ x: 18, y, width: width - 36, height: 36, align: 'left' as const })

/**
 * Lines start at y 88, 126 and 164, and the last ends at 200, clear of the skill's frame at 212.
 * The width of 350 must follow the spread, or the full row width would win and run under the
 * status text at 372.
 */
const effect = (i: number): Scene =>
  node(
    { y: 88 + 38 * i },
    text.body('', { name: 'effect', ...row(0), width: 350 }),
    text.body('', { name: 'status', x: 372, width: 140, height: 36, size: 22, align: 'right' }),
  )

/** One gem: what it gives, what its suit gives, and what can be done with it. */
export default node(
  { width, height: 815 },
  node({ var: 'box_item', x: 14, y: 6, scaleX: 1.2, scaleY: 1.2 }),
  text.name('', { var: 'lbl_gemstone_name', x: 152, y: 18, width: 370, height: 44, align: 'left' }),
  picture('', { var: 'img_suit', x: 152, y: 68, width: 44, height: 44 }),
  text.body('', { var: 'lbl_suit_type', x: 204, y: 70, width: 310, height: 40, align: 'left' }),
  card({ y: 142, width, height: 98 }, heading('lbl_title1', 0, width), {
    type: 'hbox',
    x: 18,
    y: 50,
    height: 36,
    space: 8,
    align: 'middle',
    children: [text.body('', { var: 'attr_name0' }), text.enough('', { var: 'attr_value0' })],
  }),
  card(
    { y: 256, width, height: 136 },
    heading('lbl_title2', 0, width),
    ...[0, 1].map(i => text.body('', { var: `rand_attr${i}`, ...row(50 + 38 * i) })),
  ),
  card(
    { y: 408, width, height: 302 },
    heading('lbl_title3', 0, width),
    text.note('', { var: 'lbl_suit_num', ...row(48) }),
    node({ var: 'box_effects' }, ...[0, 1, 2].map(effect)),
    picture('rsl_img/jiugong7.png', { x: 14, y: 212, width: width - 28, height: 76 }, '24,24,24,24'),
    text.onWell('', { var: 'lbl_skill_info', x: 28, y: 216, width: width - 56, height: 68, wrap: true }),
  ),
  node(
    { var: 'box_btn', y: 738, width, height: 62 },
    button({ var: 'btn_put_or_off', x: 4, width: 164 }, { color: 'wood', size: 'medium', label: '', labelSize: 26 }),
    button({ var: 'btn_wash', x: 183, width: 164 }, { color: 'gold', size: 'medium', label: '', labelSize: 26 }),
    button({ var: 'btn_replace', x: 362, width: 164 }, { color: 'blue', size: 'medium', label: '', labelSize: 26 }),
  ),
)
