import { attributesOf, equipId, pieceOf, qualities, specialsOf, tiers } from '../../../assets/items/equipment'
import { AttributeType } from '../../../src/declarations/attributes'
import type { MINI_EQUIP_TYPE } from '../../../src/declarations/equipment'
import type { Protocal } from '../../../src/net/Protocal'
import type { Random } from '../../random'
import { grown, perRole } from '../../role'
import { complete } from '../../states'
import { type AttributeGain, addAttributeSource } from './attributes'

/** A piece of equipment with what was rolled for it. */
export interface Piece {
  id: number
  appearance: number
  /** Speed, health, attack, defence. */
  base: number[]
  specials: AttributeGain[]
}

const POSITIONS = 12
const WORDS = 10
/** How far a piece may lie from its kind's values. */
const SPREAD = 0.1

const between = (low: number, high: number, random: Random) => low + random() * (high - low)
/** Chances first, then what resists the chances of others. */
const special = (first: AttributeType, quality: number, random: Random): AttributeGain => [
  first + Math.floor(between(0, 6, random)),
  Math.round(between(20, 40, random) * (1 + quality)),
]

/** A new piece for a position: the best level that the wearer has reached. */
export function rollPiece(position: MINI_EQUIP_TYPE, level: number, quality: number, random = Math.random): Piece {
  const roll = (value: number) => Math.round(value * between(1 - SPREAD, 1 + SPREAD, random))
  const tier = Math.max(
    0,
    tiers.findLastIndex(needed => needed <= level),
  )
  const grade = Math.min(quality, qualities - 1)
  const specials = [AttributeType.AT_VAMPIRE, AttributeType.AT_IGNORE_VAMPIRE].map(first =>
    special(first, grade, random),
  )
  return {
    id: equipId(position, tier, grade),
    appearance: pieceOf(position, tier, grade).look,
    base: attributesOf(position, tiers[tier]!, grade).map(roll),
    specials: specials.slice(0, specialsOf(grade)),
  }
}

type Kind = Pick<Piece, 'id'>
export const qualityOf = ({ id }: Kind): number => id % 10
export const positionOf = ({ id }: Kind): MINI_EQUIP_TYPE => Math.floor((id % 50_000) / 1000)
export const tierOf = ({ id }: Kind) => Math.floor((id % 1000) / 10)

/** For pieces that an older version has kept. */
export const completePieces = (pieces: (Piece | null)[]): void =>
  complete(pieces, piece => rollPiece(positionOf(piece), tiers[tierOf(piece)]!, qualityOf(piece)))

/** The record of a piece within a message, or that of an empty place. */
export function writePiece(message: Protocal, piece: Piece | null | undefined): void {
  const words = piece ? [piece.appearance, ...piece.base, ...piece.specials.flat()] : []
  message.WriteFMT('HH', piece ? [piece.id, 1] : [0, 0])
  message.WriteFMT('l'.repeat(WORDS), [...words, ...Array(WORDS - words.length).fill(0)])
}

export const worn = perRole(
  'worn',
  (role, random) => {
    const usual = grown(role, 1, qualities - 1)
    const qualityAt = (position: number) =>
      role.rich ? 4 + (position % 5) : Math.floor(between(usual - 1, usual + 1.5, random))
    const pieceAt = (position: number) =>
      role.isSeasoned ? rollPiece(position, role.level, qualityAt(position), random) : null
    return { pieces: Array.from({ length: POSITIONS }, (_, position) => pieceAt(position)) }
  },
  { regrows: true, renew: ({ pieces }) => completePieces(pieces) },
)

addAttributeSource('equipment', role =>
  worn(role).pieces.flatMap(piece => (piece ? [...piece.base.entries(), ...piece.specials] : [])),
)
