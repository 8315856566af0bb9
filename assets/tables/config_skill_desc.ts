import type { Words } from '../kit/recipe'
import { ACTIVE_LEVELS, actives, strengthOf } from '../pets/skills'

/** The pets' active skills, with the numbers for their text at each level. */
export default Object.fromEntries(
  Object.entries(actives).map(([id, [icon, name, desc]]) => [
    id,
    [icon, name, desc, ACTIVE_LEVELS.map((_, i) => [strengthOf(Number(id), i + 1)])],
  ]),
) as Record<number, [icon: number, name: Words, desc: Words, params: number[][]]>
