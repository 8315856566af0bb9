/*
 * Lets one player look at another: a full card, one area in detail, or a brief line. Both messages
 * are decoded by the same reader, which finds the role; the details table then picks the reply's
 * message id and the function that writes its body. Bodies are written field by field without
 * names, so the order of the writes is the format itself and must match what the client reads.
 */
import { InspectionRefusal } from '../../../assets/errorcodes/inspection'
import {
  ATTRIBUTE_FIELDS,
  BASE_ATTRIBUTES,
  SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS,
} from '../../../src/declarations/attributes'
import { RoleSpecialInfoType, RoleInfoFunctionType as Type } from '../../../src/declarations/features/inspection'
import type { Protocal } from '../../../src/net/Protocal'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { isOpenTo, local } from '../../rules/arena/leagues'
import { type AttributeGain, attributesOf } from '../../rules/hero/attributes'
import { companyOf } from '../../rules/hero/company'
import { worn, writePiece } from '../../rules/hero/equipment'
import { totems } from '../../rules/hero/totems'
import { wardrobe } from '../../rules/hero/wardrobe'
import { wingGains } from '../../rules/hero/wings'
import { OPENS_AT as HUNTING_OPENS_AT } from '../../rules/hunting/hunter'
import { room, roomGains } from '../../rules/hunting/room'
import { codexGains } from '../../rules/lodge/codex'
import { writeVisitedFarm } from '../../rules/manor/farm'
import { mountGains } from '../../rules/mounts/stable'
import { Refusal, refuse } from '../../rules/notices'
import { writeShownPet } from '../../rules/pets/messages'
import { armyOf } from '../../rules/social/membership'
import { idOf, publicName } from '../../rules/social/names'
import { OPENS_AT as STARS_OPEN_AT, schemeOf, starGains } from '../../rules/stars/sky'

/**
 * Sent where a feature isn't open to the role yet, which keeps it apart from a real value of 0.
 */
const NONE = -1
/** The attributes, then the bonuses of the first four. */
const GAIN_IDS = [...ATTRIBUTE_FIELDS.keys(), ...Array.from({ length: BASE_ATTRIBUTES }, (_, type) => BONUS + type)]

type Writer = (message: Protocal, role: Role) => void

/**
 * Repeats one format letter for each value, so three values with 'h' are written as 'hhh'. The
 * spread turns the readonly list into the mutable array that is passed on.
 */
const writeEach = (message: Protocal, letter: string, values: readonly number[]) =>
  message.WriteFMT(letter.repeat(values.length), [...values])

/**
 * Each source gets its own full run of attributes, in argument order. Hunting therefore sends the
 * room's gains first and the codex's second, never their sum.
 */
const gainsOf =
  (...sources: ((role: Role) => readonly AttributeGain[])[]): Writer =>
  (message, role) => {
    for (const gains of sources.map(source => source(role))) {
      // Several gains with the same id are added up, so 5 and 3 are sent as 8, and an id without a
      // gain is sent as 0. Ids outside GAIN_IDS are dropped.
      const sumOf = (wanted: number) => gains.reduce((sum, [id, value]) => sum + (id === wanted ? value : 0), 0)
      writeEach(message, 'l', GAIN_IDS.map(sumOf))
    }
  }

/**
 * Several kinds share message 1616; the kind written ahead of the body tells them apart. A kind
 * missing here is refused.
 */
const details: Partial<Record<number, [id: number, write: Writer]>> = {
  [Type.RIFT_HUNTING]: [1617, gainsOf(roomGains, codexGains)],
  [Type.RIFT_PET]: [1636, writeShownPet],
  [Type.RIFT_MOUNT]: [1616, gainsOf(mountGains)],
  [Type.RIFT_WING]: [1616, gainsOf(wingGains)],
  [Type.RIFT_STAR_STONE]: [1616, gainsOf(starGains)],
  [Type.RIFT_TOTEMS]: [1618, (message, role) => writeEach(message, 'i', totems(role).levels)],
  [Type.RIFT_MANOR_FARM]: [3800, writeVisitedFarm],
}

const inspection: Feature = game => {
  const read = (request: Protocal) => {
    const [, server, id, type] = request.ReadFMT('hhih')
    const role = game.roleById(id)
    // A role found by id but on another server than the one named counts as not found.
    return { role: role?.server === server ? role : undefined, type }
  }

  game.on(9350, (viewer, request) => {
    const { role, type } = read(request)
    const detail = details[type]
    // An unknown player is reported before the kind is looked at, so a bad kind matters only for a
    // role that exists.
    if (!role) refuse(viewer, InspectionRefusal.UnknownPlayer)
    else if (type === Type.RIFT_INVALID) viewer.push(1415, message => writeCard(message, role))
    else if (!detail) refuse(viewer, Refusal.NotNow)
    else
      viewer.push(detail[0], message => {
        // This header precedes every detail body, so the writers in the table must not write it
        // themselves.
        message.WriteFMT('hhii', [...idOf(role), type])
        detail[1](message, role)
      })
  })

  game.on(9352, (viewer, request) => {
    const { role, type } = read(request)
    // An unknown player or another kind gets no reply here, not even a refusal.
    if (role && type === RoleSpecialInfoType.RSIT_BRIEF)
      viewer.push(1416, 'hhihcc', ...idOf(role), role.level, role.avatar, role.profession)
  })
}
export default inspection

function writeCard(message: Protocal, role: Role): void {
  const { looks } = companyOf(role)
  const { souls } = wardrobe(role)
  const army = armyOf(role)
  // The entrant is looked up only if the league is open to the role; otherwise the score is 0. The
  // two lines below guard the star map and the room in the same way.
  const score = isOpenTo(role, local) ? local.entrant(role).score : 0
  const starMap = role.level >= STARS_OPEN_AT ? schemeOf(role).mapId : NONE
  const roomLevel = role.level >= HUNTING_OPENS_AT ? room(role).level : NONE
  message.WriteFMT('ihhihhis64ii', [0, ...idOf(role), ...idOf(role), publicName(role), role.level, role.avatar])
  message.WriteFMT('ccccc', [0, role.profession, looks.titleType, looks.title, looks.titleLevel])
  message.WriteFMT('chs64i', [army?.post ?? 0, army?.id ?? 0, army?.name, score])
  // The closing 0 fills a seventh slot that has no value from the role's looks.
  writeEach(message, 'h', [looks.helmet, looks.armor, looks.weapon, looks.shield, looks.hair, looks.wing, 0])
  writeEach(message, 'h', [looks.mount, looks.mountLevel, looks.mountSkin, looks.pet, looks.petLevel])
  writeEach(message, 'c', [looks.totem, looks.totemLevel, starMap, roomLevel])
  writeEach(message, 'l', attributesOf(role))
  for (const piece of worn(role).pieces) writePiece(message, piece)
  // All levels go out before the first end time, so these two loops can't be merged without
  // changing the format.
  for (const { level } of souls) message.WriteFMT('H', [level])
  for (const { end } of souls) message.WriteFMT('I', [end])
}
