/*
 * Stages a fight from numbers the client sends: two sets of attributes, the skills and the ids of
 * all slots. One side is led by the role itself, the other by the fighter in its first slot, and
 * helpers share the attributes of their side.
 */
import { ATTRIBUTE_FIELDS } from '../../src/declarations/attributes'
import { BATTLE_OBJ_COUNT, BATTLE_SIDE_COUNT, FBType, ObjectType } from '../../src/declarations/battle'
import type { Feature } from '../game'
import type { Fighter } from '../rules/combat'
import { fight, monster } from '../rules/fight'

/** Pets are numbered from here on, monsters below. */
const FIRST_PET = 600
const ATTRIBUTES = 'l'.repeat(ATTRIBUTE_FIELDS.length)

/** The developers' trial of made-up fighters; each slot but the first names a monster or a pet. */
const battle: Feature = game => {
  game.on(1350, (role, message) => {
    // Other roles get no answer, not even a refusal.
    if (!role.rich) return
    // Each read goes on where the last one stopped, so these reads have to keep the order of the
    // message.
    const [mine, theirs] = [message.ReadFMT(ATTRIBUTES), message.ReadFMT(ATTRIBUTES)]
    const [mySkill, , enemySkill] = message.ReadFMT('iiii')
    const ids: number[] = message.ReadFMT('i'.repeat(BATTLE_OBJ_COUNT))
    const me = { type: ObjectType.Player, profession: role.profession, attributes: mine, skill: mySkill }
    const helper = (id: number, attributes: number[]): Fighter =>
      id < FIRST_PET ? monster(id, 1, { attributes }) : { type: ObjectType.Pet, id, attributes }
    // Skips the first slot of a side, which is its leader, and leaves out slots whose id is 0 or
    // less.
    const rest = (from: number, attributes: number[]) =>
      ids.slice(from + 1, from + BATTLE_SIDE_COUNT).flatMap(id => (id > 0 ? [helper(id, attributes)] : []))
    // An empty leading slot falls back to monster 1, so there is someone to fight.
    const boss = helper(ids[BATTLE_SIDE_COUNT] || 1, theirs)
    fight(
      role,
      { fighters: [{ ...boss, skill: enemySkill }, ...rest(BATTLE_SIDE_COUNT, theirs)] },
      {
        type: FBType.FT_FIELD_BOSS,
        result: ({ won }) => ['hh', 0, Number(won)],
        mine: { fighters: [me, ...rest(0, mine)] },
      },
    )
  })
}
export default battle
