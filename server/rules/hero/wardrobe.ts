import { FIRST_SUIT, partItem, suits } from '../../../assets/items/suits'
import { MINI_EQUIP_TYPE } from '../../../src/declarations/equipment'
import { StructSize } from '../../../src/net/StructSize'
import { HOUR } from '../../calendar'
import { now } from '../../clock'
import { perRole, type Role } from '../../role'
import { addStore } from '../economy/goods'
import { addAttributeSource } from './attributes'
import { type Piece, worn } from './equipment'

const positions = <T>(make: (position: MINI_EQUIP_TYPE) => T): T[] =>
  Array.from({ length: StructSize.MAX_EQUIP_POS }, (_, position) => make(position))

/** For trying things out: some souls at work, one of them fully grown, and suits from complete to missing. */
const richSouls: Partial<Record<MINI_EQUIP_TYPE, [level: number, count: number, seconds: number]>> = {
  [MINI_EQUIP_TYPE.ME_TYPE_WEAPON]: [3, 4, 3 * HOUR],
  [MINI_EQUIP_TYPE.ME_TYPE_SHIELD]: [10, 24, 23 * HOUR],
  [MINI_EQUIP_TYPE.ME_TYPE_HELMET]: [8, 11, HOUR],
  [MINI_EQUIP_TYPE.ME_TYPE_ARMOR]: [5, 2, 0],
}
const [first, second, third] = suits.map((_, place) => FIRST_SUIT + place) as [number, number, number]
const richLooks: Partial<Record<MINI_EQUIP_TYPE, number[]>> = {
  [MINI_EQUIP_TYPE.ME_TYPE_WEAPON]: [1, 3, 7, first, second, third],
  [MINI_EQUIP_TYPE.ME_TYPE_SHIELD]: [1, 2, 5, first, second],
  [MINI_EQUIP_TYPE.ME_TYPE_HELMET]: [1, 4, 6, first, third],
  [MINI_EQUIP_TYPE.ME_TYPE_ARMOR]: [1, 3, 8, first, second],
}

/** How worn pieces look, and the souls injected into their positions. */
export const wardrobe = perRole('wardrobe', role => ({
  /** The outfit in use. */
  outfit: 0,
  /** Outfit, position: the chosen look; -1 is the piece's own. */
  chosen: Array.from({ length: StructSize.MAX_EQUIP_APPEARANCE_PREFAB }, () => positions(() => -1)),
  unlocked: positions(
    position =>
      new Set([0, worn(role).pieces[position]?.appearance ?? 0, ...((role.rich && richLooks[position]) || [])]),
  ),
  /** The end in server seconds, 0: none runs. */
  souls: positions(position => {
    const [level, count, seconds] = (role.rich && richSouls[position]) || [0, 0, 0]
    return { level, count, end: seconds && now() + seconds }
  }),
}))

/** Whoever has worn a piece keeps its look. */
export function unlockLook(role: Role, position: MINI_EQUIP_TYPE, { appearance }: Pick<Piece, 'appearance'>): void {
  const looks = wardrobe(role).unlocked[position]!
  if (looks.has(appearance)) return
  looks.add(appearance)
  role.push(1419, 'ii', position, appearance)
}

/** A part of a suit unlocks its look instead of filling the bag, and every owned part makes stronger. */
for (const [place, { parts }] of suits.entries()) {
  const look = FIRST_SUIT + place
  for (const { position, attributes } of parts) {
    const owns = (role: Role) => wardrobe(role).unlocked[position]!.has(look)
    addStore(partItem(place, position), {
      count: role => Number(owns(role)),
      add: role => unlockLook(role, position, { appearance: look }),
      take: () => {},
    })
    addAttributeSource('suits', role => (owns(role) ? attributes : []))
  }
}
