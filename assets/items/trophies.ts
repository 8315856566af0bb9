/*
 * Lists the equipment that players can win and turns each piece into an item that is claimed. The
 * list is built first, with ids counted up from FIRST, and is exported so that others can use the
 * same ids, positions and levels; the item table is then derived from it.
 */
import { MINI_EQUIP_TYPE as Position } from '../../src/declarations/equipment'
import { ItemNologicSubType } from '../../src/declarations/items'
import { say } from '../kit/recipe'
import { equipId, pieceOf, tiers } from './equipment'
import { type Items, item } from './item'

/**
 * Ids follow the order of the rows: the first is 4501, the twelfth 4512. Add new rows at the end,
 * because a row put in between shifts the ids of all that follow. They must stay below 4599, which
 * the starter piece has.
 */
const FIRST = 4501

/** Pieces that a player wins: position, tier and quality. A look's number is its icon, so no two positions share one. */
const ofChapters = (
  [
    [Position.ME_TYPE_WEAPON, 1, 4],
    [Position.ME_TYPE_SHIELD, 1, 5],
    [Position.ME_TYPE_ARMOR, 2, 5],
    [Position.ME_TYPE_WEAPON, 3, 6],
    [Position.ME_TYPE_HELMET, 3, 6],
    [Position.ME_TYPE_ARMOR, 4, 8],
    [Position.ME_TYPE_NECKLACE, 5, 7],
    [Position.ME_TYPE_ORNAMENTS, 5, 8],
    [Position.ME_TYPE_ARMOR, 6, 7],
    [Position.ME_TYPE_NECKLACE, 7, 6],
    [Position.ME_TYPE_ORNAMENTS, 8, 7],
    [Position.ME_TYPE_ARMOR, 9, 7],
  ] as const
).map(([position, tier, quality], place) => ({ id: FIRST + place, position, level: tiers[tier]!, tier, quality }))

/** The sword in the new players' packs. */
export const starterPiece = { id: 4599, position: Position.ME_TYPE_WEAPON, level: tiers[1]!, tier: 1, quality: 6 }

export const trophies = [...ofChapters, starterPiece]

const items: Items = Object.fromEntries(
  trophies.map(({ id, position, tier, quality }) => {
    // The key of the entry is the trophy's own id, while its picture comes from `look` and the
    // piece it stands for from `equipId`.
    const { name, look } = pieceOf(position, tier, quality)
    const desc = say(
      '领取后就在宝箱里，快穿上它！',
      '領取後就在寶箱裡，快穿上它！',
      'Once claimed, it waits in your chest. Put it on!',
    )
    return [
      id,
      item(look, quality, name, desc, ItemNologicSubType.NPMIT_ACTIVE_MINI_EQUIP, equipId(position, tier, quality)),
    ]
  }),
)
export default items
