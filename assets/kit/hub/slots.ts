/*
 * Lays out one slot for a worn piece: the empty look, the piece itself, its level and its marks
 * lie on top of one another. Most layers start hidden, and code reaches them by the slot number in
 * their names.
 */
import type { Scene } from '../recipe'
import { node, picture, some, text } from '../scene'

const columns = [39, 153, 268, 382, 497, 612]
const rows = [659, 770]
/** Weapon, shield, helmet and armour show on the figure. */
const dressed = [1, 2, 7, 8]

/** The place of one worn piece; all within is named by its number from 1 to 12. */
export function equipmentSlot(n: number): Scene {
  // Just these four slots get a red dot; for the others the entry is false, which some leaves out.
  const marked = dressed.includes(n)
  // Shared by three layers; the count sets visible again after the spread, so it alone starts
  // shown.
  const soul = { x: 1, y: marked ? 30 : 1, width: 26, height: 26, visible: false }
  // Six to a row: n 8 gives column 1 and row 1, so x 153, y 770. Numbers outside 1 to 12 have no
  // place.
  return node(
    { x: columns[(n - 1) % 6]!, y: rows[Math.floor((n - 1) / 6)]!, width: 98, height: 100 },
    ...some(
      picture('rsl_frame/quality_bg.png', { y: 1 }),
      picture(`hub/empty_${n}.png`, { x: 17, y: 9 }),
      text.body('', { var: `lab_equip_${n}`, x: 6, y: 70, width: 86, height: 24, size: 17, color: '#7a5228' }),
      picture('', { var: `img_qa_${n}`, visible: false }),
      picture('', { var: `img_equip_${n}`, x: 6, y: 5, width: 86, height: 86, visible: false }),
      picture(
        'rsl_img/level.png',
        { var: `img_equip_lv_bg_${n}`, x: 91, y: 70, width: 72, height: 24, anchorX: 1, visible: false },
        '0,12,0,12',
      ),
      text.count('', { var: `text_equip_lv_${n}`, x: 6, y: 70, width: 78, height: 24, size: 17, align: 'right' }),
      picture('hub/look.png', { var: `img_appearance_${n}`, x: 1, y: 2, visible: false }),
      picture('hub/soul.png', { var: `img_inject_soul_${n}`, ...soul }),
      picture('hub/soul.png', { var: `img_soul_asleep_${n}`, ...soul, gray: true }),
      text.count('', { var: `lab_inject_soul_count_${n}`, ...soul, visible: true, size: 18, color: '#ffffff' }),
      marked && picture('rsl_img/tip1.png', { var: `img_equip_redpoint_${n}`, x: 75, y: -3, visible: false }),
    ),
  )
}
