import { cut, drawing, equipment, fitted, group, headIn, sets, slots, svgFile } from '../../kit/draw'
import type { Drawing, Pictures } from '../../kit/recipe'
import armors from '../model/armor'
import helmets from '../model/helmet'
import shields from '../model/shield'
import weapons from '../model/weapon'

const icon = (...parts: string[]) => drawing(86, 86, ...parts)

/** What the figure wears is also what its icon shows: the pictures of its looks, by their number. */
function looksOf(pictures: Pictures, make: (look: Drawing, id: string) => Drawing): [id: string, icon: Drawing][] {
  return Object.entries(pictures).flatMap(([path, look]) => {
    const id = path.match(/\/(\d+(?:_\d+)?)\.png$/)?.[1]
    return id && Number.parseInt(id, 10) < 100 && typeof look !== 'function' ? [[id, make(look, id)]] : []
  })
}

const worn: Record<number, [id: string, icon: Drawing][]> = {
  0: looksOf(weapons, look => icon(group('transform="rotate(45 43 43)"', fitted(look, 100, 43, 43)))),
  1: looksOf(shields, look => icon(fitted(look, 78, 43, 43))),
  6: looksOf(helmets, look => icon(fitted(cut(look, [0, 20, 220, 190]), 88, 43, 45))),
  7: looksOf(armors, look => icon(fitted(cut(look, [0, 0, 128, 144]), 84, 43, 43))),
}

const pictures: Pictures = {}
slots.forEach((slot, position) => {
  sets.forEach((_, set) => {
    pictures[`res/icon/equip/${position}/${set}.png`] = equipment(slot, set)
  })
  for (const [id, picture] of worn[position] ?? []) {
    // The first look is the bare hand or head; effects of weapons have a name of two numbers.
    if (id !== '0' && !id.includes('_')) pictures[`res/icon/equip/${position}/${id}.png`] = picture
  }
})

/** A head without helmet shows its hair. */
pictures['res/icon/equip/6/0_0.png'] = icon(fitted(svgFile('role-hair-front'), 120, 43, 38))
pictures['res/icon/equip/6/0_1.png'] = icon(fitted(svgFile('role-hair-front-nv'), 120, 43, 38))

/** A whole suit at a glance. */
for (const [id, armor] of worn[7]!) {
  const helmet = (helmets as Pictures)[`res/spine/model/change/helmet/${id}.png`]
  if (helmet && typeof helmet !== 'function')
    pictures[`res/icon/equip/suit/${id}.png`] = icon(fitted(armor, 56, 43, 60), fitted(headIn(helmet), 70, 45, 30))
}

export default pictures
