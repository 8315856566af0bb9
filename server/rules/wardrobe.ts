import type { MINI_EQUIP_TYPE } from '../../src/declarations/equipment'
import { StructSize } from '../../src/net/StructSize'
import { perRole, type Role } from '../role'
import { type Piece, worn } from './equipment'

const positions = <T>(make: (position: MINI_EQUIP_TYPE) => T): T[] =>
  Array.from({ length: StructSize.MAX_EQUIP_POS }, (_, position) => make(position))

/** How worn pieces look, and the souls injected into their positions. */
export const wardrobe = perRole(role => ({
  /** The outfit in use. */
  outfit: 0,
  /** Outfit, position: the chosen look; -1 is the piece's own. */
  chosen: Array.from({ length: StructSize.MAX_EQUIP_APPEARANCE_PREFAB }, () => positions(() => -1)),
  unlocked: positions(position => new Set([0, worn(role).pieces[position]?.appearance ?? 0])),
  /** The end in server seconds, 0: none runs. */
  souls: positions(() => ({ level: 0, count: 0, end: 0 })),
}))

/** Whoever has worn a piece keeps its look. */
export function unlockLook(role: Role, position: MINI_EQUIP_TYPE, { appearance }: Piece): void {
  const looks = wardrobe(role).unlocked[position]!
  if (looks.has(appearance)) return
  looks.add(appearance)
  role.push(1419, 'ii', position, appearance)
}
