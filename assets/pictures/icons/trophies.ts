import items, { trophies } from '../../items/trophies'
import type { Pictures } from '../../kit/recipe'
import equipment from './equip'

/** Items that stand for a piece of equipment show its look. */
export default Object.fromEntries(
  trophies.map(({ id, position }) => {
    const look = items[id]!.icon
    return [`res/icon/item/${look}.png`, equipment[`res/icon/equip/${position}/${look}.png`]!]
  }),
) satisfies Pictures
