import type { MINI_EQUIP_TYPE } from '../../src/declarations/equipment'
import { attributesOf, equipId, pieceOf, positions, qualities, specialsOf, tiers } from '../items/equipment'
import type { Words } from '../kit/recipe'

/** Short keys, for there are many rows: position, quality, level, name and how many special attributes. */
interface Row {
  st: MINI_EQUIP_TYPE
  qa: number
  lv: number
  cn: Words
  icon: number
  sp_c?: number
  /** By attribute: what the server's roll starts from. */
  base_attr: [number][]
}

const rows: Record<number, Row> = {}
for (const st of positions.keys()) {
  for (const [tier, lv] of tiers.entries()) {
    for (let qa = 0; qa < qualities; qa++) {
      const { name, look } = pieceOf(st, tier, qa)
      const row: Row = { st, qa, lv, cn: name, icon: look, base_attr: attributesOf(st, lv, qa).map(value => [value]) }
      if (specialsOf(qa)) row.sp_c = specialsOf(qa)
      rows[equipId(st, tier, qa)] = row
    }
  }
}
export default rows
