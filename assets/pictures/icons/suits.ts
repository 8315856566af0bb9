import { cut, drawing, fitted, fluent, group, headIn, itemIcons, stack } from '../../kit/draw'
import type { Drawing, Pictures } from '../../kit/recipe'
import { armor } from '../model/armor'
import { suits } from '../model/suits'

const icon = (...parts: string[]) => drawing(86, 86, ...parts)
const pictures: Pictures = {}
const addItem = (name: string, drawing: Drawing) => {
  Object.assign(pictures, itemIcons(name, drawing))
}

/** Each part of a suit as a look of its position, as the item that unlocks it, and all together. */
for (const [id, suit] of Object.entries(suits)) {
  const torso = cut(armor(suit.armor), [0, 0, 128, 144])
  const icons = {
    0: icon(group('transform="rotate(45 43 43)"', fitted(suit.weapon, 100, 43, 43))),
    1: icon(fitted(suit.shield, 78, 43, 43)),
    6: icon(fitted(suit.helmet, 84, 45, 45)),
    7: icon(fitted(torso, 84, 43, 43)),
  }
  for (const [position, drawing] of Object.entries(icons)) {
    pictures[`res/icon/equip/${position}/${id}.png`] = drawing
    addItem(`look_${position}_${id}`, drawing)
  }
  pictures[`res/icon/equip/suit/${id}.png`] = icon(fitted(torso, 54, 43, 62), fitted(headIn(suit.helmet), 74, 46, 32))
}

/** The flames of other souls, beside the blue one. */
const flame = (hue: number, sign: string) => stack(fluent('fire', { hue }), fitted(fluent(sign), 34, 24, 64))
addItem('soul_fire_red', flame(330, 'crossed-swords'))
addItem('soul_fire_green', flame(80, 'shield'))
addItem('soul_fire_violet', flame(250, 'glowing-star'))
export default pictures
