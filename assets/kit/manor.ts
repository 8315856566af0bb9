import type { Scene, Words } from './recipe'
import { say } from './recipe'
import { button, node, type Place, picture, text } from './scene'

/** Parts of the manor's scenes. */

/** A cart with its level, as a square. */
export function loadedCart(place: Place, size: number, ...more: Scene[]): Scene {
  return node(
    { width: size, height: size, ...place },
    picture('', { name: 'img_item', width: size, height: size }),
    text.count('', {
      name: 'lbl_item_level',
      y: size * 0.6,
      width: size,
      height: size * 0.26,
      size: size > 100 ? 22 : 17,
      color: '#FEF26F',
    }),
    ...more,
  )
}

/** Whose workers, how many, and an arrow while they have the upper hand. */
export const crewBadge = (place: Place, way: 'up' | 'down', ...more: Scene[]): Scene =>
  node(
    { width: 88, height: 44, ...place },
    picture('manor/crew_self.png', { name: 'img_under_self' }),
    picture('manor/crew_other.png', { name: 'img_under_other' }),
    picture('', { name: 'img_user', x: 7, y: 4, width: 36, height: 36 }),
    text.count('', { name: 'lbl_army_count', x: 42, width: 36, height: 42, size: 24 }),
    picture(`manor/pull_${way}.png`, { name: 'img_arrow', x: 74, y: way === 'up' ? -12 : 26 }),
    ...more,
  )

const contestSide = (name: string, x: number, y: number, way: 'up' | 'down', heading: Words) =>
  node(
    { name, x, y, width: 88, height: 92 },
    text.small(heading, { x: -6, width: 100, height: 24 }),
    picture('manor/nobody.png', { name: 'img_no_army', y: 26 }),
    crewBadge({ name: 'box_has_army', y: 26 }, way),
    text.enough('', { name: 'lbl_self_tag', y: 70, width: 88, height: 24, size: 18 }),
  )

/** The owner's side and the raider's, at these two places of a line. */
export const contestSides = (owner_x: number, raider_x: number, y: number): Scene[] => [
  contestSide('box_owner_army', owner_x, y, 'down', say('主人', '主人', 'Owner')),
  contestSide('box_attacker_army', raider_x, y, 'up', say('掠夺者', '掠奪者', 'Raider')),
]

/** A head in its golden frame. */
export const framedHead = (name: Place, x: number, y: number, size = 94): Scene[] => [
  picture('rsl_img/head_frame.png', { x, y, width: size, height: size }),
  picture('', { ...name, x: x + size * 0.085, y: y + size * 0.085, width: size * 0.83, height: size * 0.83 }),
]

/** A price above its button, and what stands in their place when nothing is left to buy. */
export const stepOffer = (
  [holder, own, mark]: [holder: Place, own: Place, mark: Place],
  y: number,
  color: 'gold' | 'green',
): Scene[] => [
  node({ ...holder, x: 464, y, width: 176, height: 36 }),
  button({ ...own, x: 472, y: y + 44 }, { size: 'medium', color }),
  text.enough(say('已达上限', '已達上限', 'Maxed out'), { ...mark, x: 472, y, width: 160, height: 106 }),
]
