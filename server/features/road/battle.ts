/*
 * Turns the numbers of one cheat message into a fight. The two attribute lists come first, then
 * four numbers of which two are skills, then an id for every slot of both sides, and the reads
 * have to keep that order. All fighters of a side share its attributes, and the result reports
 * whether the role won.
 */
import { ATTRIBUTE_FIELDS } from '../../../src/declarations/attributes'
import { BATTLE_OBJ_COUNT, BATTLE_SIDE_COUNT, FBType, ObjectType } from '../../../src/declarations/battle'
import type { Feature } from '../../game'
import { onCheat } from '../../rules/account/tools'
import type { Fighter } from '../../rules/fights/combat'
import { fight, monster } from '../../rules/fights/fight'
import { Refusal, refuse } from '../../rules/notices'

/** Pets are numbered from here on, monsters below. */
const FIRST_PET = 600
const ROLE_SLOT = 2
const ATTRIBUTES = 'l'.repeat(ATTRIBUTE_FIELDS.length)

/** The developers' trial of made-up fighters. The role always fights; any other taken slot names a monster or a pet. */
const battle: Feature = game => {
  onCheat(game, 1350, (role, message) => {
    const [mine, theirs] = [message.ReadFMT(ATTRIBUTES), message.ReadFMT(ATTRIBUTES)]
    const [mySkill, , enemySkill] = message.ReadFMT('iiii')
    const ids: number[] = message.ReadFMT('i'.repeat(BATTLE_OBJ_COUNT))
    const me = { type: ObjectType.Player, profession: role.profession, attributes: mine, skill: mySkill }
    // The role's own slot is cut out before empty ones are dropped, as slots are counted by place.
    // Ids 5, 0, 9, 601 leave 5, 0, 601, which become monster 5 and pet 601.
    const helpers = fightersOf(ids.slice(0, BATTLE_SIDE_COUNT).toSpliced(ROLE_SLOT, 1), mine)
    // The first taken slot becomes the boss, who alone gets the enemy skill.
    const [boss, ...guards] = fightersOf(ids.slice(BATTLE_SIDE_COUNT), theirs)
    if (!boss) return refuse(role, Refusal.NotNow)
    fight(
      role,
      { fighters: [{ ...boss, skill: enemySkill }, ...guards] },
      {
        type: FBType.FT_FIELD_BOSS,
        result: ({ won }) => ['hh', 0, Number(won)],
        mine: { fighters: [me, ...helpers] },
      },
    )
  })
}
export default battle

const fightersOf = (ids: number[], attributes: number[]): Fighter[] =>
  ids
    .filter(id => id > 0)
    .map(id => (id < FIRST_PET ? monster(id, 1, { attributes }) : { type: ObjectType.Pet, id, attributes }))
