/*
 * Manages the rare beasts a role has tamed: how they are won, deployed, raised and what they give.
 * They join the quarry of ordinary hunts, and a caught one waits as the hunter's pending animal
 * until it is tamed. Chips raise its level up to the cap of its star, and then an item cost breaks
 * through to the next star. Owned beasts all lend attributes, but only those in a hole go along
 * into fights; a hole with 0 is empty.
 */
import { LodgeRefusal } from '../../../assets/errorcodes/lodge'
import { rareBeasts } from '../../../assets/hunting/lodge/beasts'
import animals from '../../../assets/tables/config_huntinganimals'
import table from '../../../assets/tables/minigame/pet/config_pet'
import { AnimalType, HUNTING_CHANGE_TYPE as Change } from '../../../src/declarations/features/hunting'
import { GetBeastAttrs } from '../../../src/declarations/features/lodge'
import { StructSize } from '../../../src/net/StructSize'
import { grown, perRole, type Role } from '../../role'
import { complete } from '../../states'
import { takeAll } from '../economy/goods'
import { padded } from '../economy/offers'
import { addAttributeSource } from '../hero/attributes'
import { addCompany } from '../hero/company'
import { addQuarry, clearPending, hunter } from '../hunting/catch'
import { OPENS_AT, tellChange } from '../hunting/hunter'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { serverDay } from '../schedule/days'
import { fightingBeast } from './beast-skills'

interface Tamed {
  id: number
  level: number
  star: number
  chips: number
}

const { upgrade_star_info, upgrade_info, rare_beast_convert_chip } = table.rare_beast
const HOLES = StructSize.MAX_HUNTING_RARE_BEAST_FIGHT_HOLE_NUM
/**
 * The largest value of 16 bits, as the messages carry the chips in an `H` field.
 */
const MOST_CHIPS = 0xffff
/** By quality: against some 1300 of a ground's own animals. */
const WEIGHTS: Record<number, number> = { 3: 9, 4: 5, 5: 3, 6: 2 }
/** Until the first is tamed they come this much more often. */
const BEGINNERS_LUCK = 3

const qualityOf = (id: number) => animals[id]!.quality
const starsOf = (id: number) => upgrade_star_info[qualityOf(id)]!
/**
 * Levels count from 0, so a star with cap 10 is full at level 9. From there `upgradeBeast` refuses
 * and only `breakBeast` leads on.
 */
const isAtCap = ({ id, level, star }: Tamed) => level + 1 >= starsOf(id)[star]![0]

const cub = (id: number): Tamed => ({ id, level: 0, star: 0, chips: 0 })

export const lair = perRole(
  'lodge.beasts',
  (role, random) => {
    const owned = rareBeasts.slice(0, grown(role, OPENS_AT, rareBeasts.length)).map(({ id }, place): Tamed => {
      // Each further beast is two levels behind the one before: a grown value of 12 gives 10, 8, 6
      // and so on, never below 0.
      const level = Math.max(0, grown(role, OPENS_AT, upgrade_info[qualityOf(id)]!.length) - 2 * place - 2)
      // The star is the first whose cap lies above the level: with caps 10 and 20, level 12 means
      // star 1.
      return { id, level, star: starsOf(id).findIndex(([cap]) => level < cap), chips: Math.floor(30 * random()) }
    })
    const holes = padded(
      owned.map(({ id }) => id),
      HOLES,
    )
    return { owned, holes }
  },
  { regrows: true, renew: ({ owned }) => complete(owned, ({ id }) => cub(id)) },
)

const find = (role: Role, id: number) => lair(role).owned.find(beast => beast.id === id)
/**
 * The order must match `iccH`, which both the full list and the single update use.
 */
const fieldsOf = ({ id, level, star, chips }: Tamed) => [id, level, star, chips]

export function tellBeasts(role: Role): void {
  const { owned, holes } = lair(role)
  role.push(3189, `iiii${'iccH'.repeat(owned.length)}`, ...holes, owned.length, ...owned.flatMap(fieldsOf))
}

function tellBeast(role: Role, beast: Tamed): undefined {
  role.push(3190, 'iccH', ...fieldsOf(beast))
}

function putInHole(role: Role, hole: number, id: number): undefined {
  lair(role).holes[hole] = id
  tellChange(role, Change.CT_RARE_BEAST_FIGHT_HOLE, hole, id)
}

export const isBeastWaiting = (role: Role): boolean =>
  animals[hunter(role).pending?.id ?? 0]?.subtype === AnimalType.RareBeast

/** A new kind takes a free hole at once; a second of a kind turns into chips. */
export const tame: Request = role => {
  if (!isBeastWaiting(role)) return Refusal.NotNow
  const { id } = hunter(role).pending!
  const { owned, holes } = lair(role)
  // Looked up before the push, so it stays undefined for a new kind and can still decide about the
  // hole further down.
  const known = find(role, id)
  if (known) known.chips = Math.min(MOST_CHIPS, known.chips + rare_beast_convert_chip[qualityOf(id)]!)
  else owned.push(cub(id))
  tellBeast(role, find(role, id)!)
  if (!known && holes.includes(0)) putInHole(role, holes.indexOf(0), id)
  // Empties the pending place without a sale, so a tamed beast brings no coins.
  clearPending(role)
  did(role, Deed.TameBeast)
  return undefined
}

/** Named with its own hole, a beast leaves it. */
export const deploy: Request = (role, hole, id) => {
  const { holes } = lair(role)
  // An id of 0 is refused too, since no owned beast has it; holes are emptied by naming the beast
  // inside.
  if (!find(role, id) || !(hole in holes)) return Refusal.NotNow
  if (holes[hole] === id) return putInHole(role, hole, 0)
  // A beast stands in one hole at most. To move, it must first leave the old one.
  return holes.includes(id) ? Refusal.NotNow : putInHole(role, hole, id)
}

export const upgradeBeast: Request = (role, id) => {
  const beast = find(role, id)
  if (!beast || isAtCap(beast)) return Refusal.NotNow
  // The row is that of the current level, so row 0 holds the price of going from level 0 to 1.
  const [chips] = upgrade_info[qualityOf(id)]![beast.level]!
  if (beast.chips < chips) return Refusal.NoItems
  beast.chips -= chips
  beast.level++
  did(role, Deed.UpgradeBeast)
  return tellBeast(role, beast)
}

/** The new star comes with its first level. */
export const breakBeast: Request = (role, id) => {
  const beast = find(role, id)
  if (!beast || !isAtCap(beast)) return Refusal.NotNow
  const [, , cost] = starsOf(id)[beast.star]!
  // A star without a cost has no next one, so this check must come before the payment.
  if (!cost) return LodgeRefusal.AtTop
  if (!takeAll(role, [cost], 'OnBeastBreak')) return Refusal.NoItems
  beast.star++
  beast.level++
  did(role, Deed.UpgradeBeast)
  return tellBeast(role, beast)
}

addQuarry((role, ground) => {
  // With an opening day of 3, rare beasts first appear on day 4.
  if (serverDay(role.game) <= table.rare_beast_open_kaifu_day) return []
  const luck = lair(role).owned.length ? 1 : BEGINNERS_LUCK
  // Beasts of earlier grounds also come on later ones. For a beginner, weight 9 counts as 27.
  return rareBeasts.filter(beast => beast.ground <= ground).map(({ id, quality }) => [id, WEIGHTS[quality]! * luck])
})

// Beasts count here whether deployed or not, and by level alone; the star matters only through the
// levels it permits.
addAttributeSource('rare beasts', role =>
  lair(role).owned.flatMap(({ id, level }) => GetBeastAttrs(animals[id]!, level)),
)

addCompany((role, company) => {
  // Keeps the order of the holes, with null for an empty one. The skill's level comes from the
  // star's row, not from the beast's own level.
  company.beasts = lair(role).holes.map(id => {
    const beast = find(role, id)
    return beast ? fightingBeast(id, starsOf(id)[beast.star]![1]) : null
  })
})
