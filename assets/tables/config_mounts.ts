import { AttributeType } from '../../src/declarations/attributes'
import type { MountConfig } from '../../src/declarations/features/mounts'
import type { Authored } from '../kit/recipe'
import { type Breed, herd, tempers } from '../mounts/herd'

/** By color, in ten-thousandths: the bonus of a new mount and what each level adds. */
const BONUS = [150, 220, 320, 450, 620, 820]
const GROWTH = [80, 84, 88, 92, 96, 100]
/** A talent begins alike in all colors, so that it stays within its range when the mount advances. */
const TALENT = { base: 100, least: 3, most: [4, 5, 6, 8, 10, 13] }
const RED = 5
/** What only swallowing raises: where it starts, what a fed mount of each color adds, and its cap. */
const FEROCITY = [AttributeType.AT_DAMAGE_ADD, 100, 0, 0, 10, 25, 60, 150, 1000]

function row({ name, color, res_id, avatar }: Breed): Authored<MountConfig> {
  const { shares, talents } = tempers[res_id]
  return {
    name,
    color,
    res_id,
    avatar,
    original_attr: shares.map(share => Math.round(share * BONUS[color]!)),
    upgrade_attr: shares.map(share => Math.round(share * GROWTH[color]!)),
    sp_attr: talents.map(type => [type, TALENT.base, TALENT.least, TALENT.most[color]!]),
    ...(color === RED && { swallow_attr: FEROCITY }),
  }
}

const mounts: Record<number, Authored<MountConfig>> = Object.fromEntries(
  Object.entries(herd).map(([id, breed]) => [id, row(breed)]),
)
export default mounts
