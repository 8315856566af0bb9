import { ObjectType } from '../../../src/declarations/battle'
import { MINI_EQUIP_TYPE } from '../../../src/declarations/equipment'
import type { Role } from '../../role'
import type { Beast, Fighter, Looks, Side } from '../fights/combat'
import { attributesOf } from './attributes'
import { worn } from './equipment'
import { wardrobe } from './wardrobe'

/** How a role looks and who fights beside it, for battle reports and player cards alike. */
export interface Company {
  looks: Required<Looks>
  pets: Fighter[]
  /** By their hole. */
  beasts: (Beast | null)[]
}

type Source = (role: Role, company: Company) => void
const sources = new Set<Source>()

/** A feature adds its part: `addCompany((role, { looks }) => { looks.wing = wings(role).skin })`. */
export function addCompany(source: Source): void {
  sources.add(source)
}

export const NO_LOOKS: Readonly<Required<Looks>> = {
  helmet: -1,
  armor: -1,
  weapon: -1,
  shield: -1,
  hair: 1,
  wing: -1,
  mount: 0,
  mountLevel: 0,
  mountSkin: -1,
  pet: 0,
  petLevel: 0,
  totem: -1,
  totemColor: 0,
  totemLevel: 0,
  titleType: -1,
  title: -1,
  titleLevel: 0,
}

export function companyOf(role: Role): Company {
  const company: Company = { looks: { ...NO_LOOKS }, pets: [], beasts: [] }
  for (const source of sources) source(role, company)
  return company
}

/** A role with all its company, on either side of a fight. */
export function sideOf(role: Role): Side {
  const { looks, pets, beasts } = companyOf(role)
  const own = { type: ObjectType.Player, profession: role.profession, attributes: attributesOf(role), looks }
  return { fighters: [own, ...pets], beasts }
}

/** The look chosen for a position, or that of the piece worn there. */
function lookAt(role: Role, position: MINI_EQUIP_TYPE): number {
  const { outfit, chosen } = wardrobe(role)
  const look = chosen[outfit]![position]!
  return look >= 0 ? look : (worn(role).pieces[position]?.appearance ?? -1)
}

addCompany((role, { looks }) => {
  looks.helmet = lookAt(role, MINI_EQUIP_TYPE.ME_TYPE_HELMET)
  looks.armor = lookAt(role, MINI_EQUIP_TYPE.ME_TYPE_ARMOR)
  looks.weapon = lookAt(role, MINI_EQUIP_TYPE.ME_TYPE_WEAPON)
  looks.shield = lookAt(role, MINI_EQUIP_TYPE.ME_TYPE_SHIELD)
})
