/*
 * Keeps, per player, the set of caught species entered in the book and derives from it which rows
 * of table.illustrate_info are complete. Catch counts stay with the hunter's records; the state
 * here holds ids alone. Completeness is worked out afresh on each call instead of being stored,
 * and the same result feeds the messages to the player and the attribute source.
 */
import table from '../../../assets/tables/minigame/pet/config_pet'
import { HUNTING_CHANGE_TYPE as Change } from '../../../src/declarations/features/hunting'
import { perRole, type Role } from '../../role'
import { addAttributeSource } from '../hero/attributes'
import { hunter } from '../hunting/catch'
import { onHuntEvent } from '../hunting/goals'
import { tellChange } from '../hunting/hunter'
import { Refusal, type Request } from '../notices'

const sets = table.illustrate_info

/** Of the species caught, those that the player has entered in the book. */
export const codex = perRole('lodge.codex', (role, random) => ({
  entered: new Set(role.isSeasoned ? [...hunter(role).records.keys()].filter(() => random() < 0.9) : []),
}))

/**
 * A set is known by its row index. Column 1 lists the species it needs, and an empty list would
 * count as complete.
 */
const completeSets = (role: Role): number[] =>
  [...sets.keys()].filter(set => sets[set]![1].every(id => codex(role).entered.has(id)))

const entryOf = (role: Role, id: number) =>
  [id, hunter(role).records.get(id) ?? 0, Number(codex(role).entered.has(id))] as const

export function tellCodex(role: Role): void {
  const caught = [...hunter(role).records.keys()]
  role.push(3186, message => {
    message.WriteFMT('i', [caught.length])
    for (const id of caught) message.WriteFMT('iii', entryOf(role, id))
  })
  const complete = completeSets(role)
  role.push(3187, 'i'.repeat(1 + complete.length), complete.length, ...complete)
}

export const enterAnimal: Request = (role, id) => {
  if (!hunter(role).records.has(id)) return Refusal.NotNow
  codex(role).entered.add(id)
  tellChange(role, Change.CT_ILLUSTRA_INFO, ...entryOf(role, id))
  // Runs after the species has been added, so a set that this very animal completes is found. The
  // includes test leaves out complete sets that it does not belong to.
  for (const set of completeSets(role)) if (sets[set]![1].includes(id)) tellChange(role, Change.CT_ILLUSTRA_ACTIVE, set)
  return undefined
}

export const codexGains = (role: Role) => completeSets(role).flatMap(set => sets[set]![2])
addAttributeSource('codex', codexGains)

onHuntEvent((role, { caught }) => {
  if (caught?.isRecord) tellChange(role, Change.CT_ILLUSTRA_INFO, ...entryOf(role, caught.id))
})
