import { boxLevels, rates } from '../../../assets/items/box-levels'
import { tiers } from '../../../assets/items/equipment'
import { SOUL, SOUL_FIRE } from '../../../assets/items/souls'
import { say } from '../../../assets/kit/recipe'
import table from '../../../assets/tables/minigame/box/config_box'
import { NAME_INDEX } from '../../../src/declarations/chat'
import type { MINI_EQUIP_TYPE } from '../../../src/declarations/equipment'
import { SystemNoticeSettingType } from '../../../src/declarations/notices'
import { StructSize } from '../../../src/net/StructSize'
import { grown, perRole, type Role } from '../../role'
import { addStore, countOf, type Good, give } from '../economy/goods'
import { Deed, did, onDeed } from '../progress/deeds'
import { announce, roleToken, token } from '../social/announcements'
import { completePieces, type Piece, positionOf, qualityOf, rollPiece, tierOf, worn, writePiece } from './equipment'
import { saleBonus } from './titles'

const POSITIONS = 12
/** What a new player finds at hand. */
const FIRST_BOXES = 20
/** One sale in so many also leaves a soul or a soul fire. */
const SOUL_CHANCE = 0.05
const SOUL_FIRE_CHANCE = 0.01
/** Of each box. */
const TICKET_CHANCE = 0.03
/** The whole server hears of a find whose chance is no higher. */
const RARE_CHANCE = 0.02
const EPIC = 3

/** Slots of the settings that start otherwise than with 0. */
const DEFAULTS: Record<number, number> = { 10: 1, 11: 2 }

export const boxes = perRole(
  'boxes',
  role => ({
    count: role.rich ? table.max_box_num : FIRST_BOXES,
    /** From 0. */
    level: role.rich ? 17 : grown(role, 1, boxLevels - 1),
    /** Bought towards the next level. */
    stages: 0,
    /** Server seconds, 0: none. */
    upgradeEnd: 0,
    freeAgain: 0,
    settings: Array.from({ length: StructSize.MAX_OPEN_SETTING_NUM }, (_, slot) => DEFAULTS[slot] ?? 0),
    /** The piece that the player decides about, and others that came out of the same opening: they go when it goes. */
    held: null as Piece | null,
    aside: [] as Piece[],
    /** Every piece that ever came out is worn, held or sold. */
    books: { opened: 0, sold: 0, coin: 0, exp: 0 },
  }),
  { regrows: true, renew: ({ held, aside }) => completePieces([held, ...aside]) },
)

export const tellBoxes = (role: Role): void => role.push(1420, 'ii', boxes(role).count, 0)

export function tellHeld(role: Role): void {
  role.push(1422, message => {
    message.WriteFMT('i', [0])
    writePiece(message, boxes(role).held)
  })
}

addStore(table.box_id, {
  count: role => boxes(role).count,
  add: (role, num) => {
    // A full store only stops the workers: a reward goes on top.
    boxes(role).count += num
    tellBoxes(role)
    did(role, Deed.GainBox, num)
  },
  take: (role, num) => {
    boxes(role).count -= num
    tellBoxes(role)
  },
})

/** At first a new level brings about half of the boxes that the next one takes, later the first few. The rest are earned. */
export const boxesFor = (level: number): number => Math.min(5 + Math.floor(level ** 2 / 5), 60)

onDeed((role, deed, level) => {
  if (deed !== Deed.ReachLevel) return
  const num = boxesFor(level)
  give(role, [[table.box_id, num]])
  role.push(1512, 'ii', table.box_id, num)
})

function rollQuality(level: number): number {
  const chances = rates[Math.min(level, boxLevels - 1)]!
  let left = Math.random() * chances.reduce((sum, chance) => sum + chance)
  return Math.max(
    0,
    chances.findIndex(chance => (left -= chance) < 0),
  )
}

/** Every other box helps to dress who has nothing on somewhere. */
function rollPosition(role: Role): MINI_EQUIP_TYPE {
  const bare = [...worn(role).pieces.keys()].filter(position => !worn(role).pieces[position])
  const wanted = bare.length && Math.random() < 0.5 ? bare : [...Array(POSITIONS).keys()]
  return wanted[Math.floor(Math.random() * wanted.length)]!
}

/** How much better a piece is than the worn one. */
const gainOf = (role: Role, piece: Piece) => {
  const values = worn(role).pieces[positionOf(piece)]?.base ?? []
  return piece.base.reduce((sum, value, place) => sum + value / (values[place] || 1), 0)
}

/** Epic or better, and more than a box of that level is known for. */
function isRare(quality: number, level: number): boolean {
  const sum = (chances: number[]) => chances.reduce((total, chance) => total + chance, 0)
  const chances = rates[Math.min(level, boxLevels - 1)]!
  return quality >= EPIC && sum(chances.slice(quality)) <= RARE_CHANCE * sum(chances)
}

function announceFind(role: Role, piece: Piece): void {
  const who = roleToken(role)
  const what = `${token(NAME_INDEX.NI_EQUIPMENT_QUALITY, qualityOf(piece))} ${token(NAME_INDEX.NI_ITEM, piece.id)}`
  const text = say(`${who}从宝箱里开出了${what}！`, `${who}從寶箱裡開出了${what}！`, `${who} found ${what} in a chest!`)
  announce(role, SystemNoticeSettingType.SNST_BOX, text)
}

/** Several boxes at once show the best of their pieces. */
export function openBoxes(role: Role, num: number): Piece {
  const state = boxes(role)
  const pieces = Array.from({ length: num }, () => rollPiece(rollPosition(role), role.level, rollQuality(state.level)))
  pieces.sort((a, b) => qualityOf(b) - qualityOf(a) || gainOf(role, b) - gainOf(role, a))
  const [best, ...others] = pieces
  state.held = best!
  state.aside = others
  state.books.opened += num
  if (isRare(qualityOf(best!), state.level)) announceFind(role, best!)
  for (const piece of pieces) did(role, Deed.FindPiece, 1, qualityOf(piece))
  return best!
}

/** What a piece brings when it is sold. */
export function worthOf(role: Role, piece: Piece): { coin: number; exp: number } {
  const better = 1 + 0.35 * qualityOf(piece)
  return {
    coin: Math.round((10 + 3 * tiers[tierOf(piece)]!) * better * (1 + saleBonus(role).coin / 10_000)),
    exp: Math.round((14 + 2.2 * role.level) * (1 + 0.1 * qualityOf(piece))),
  }
}

/** Empties the box: the piece decided about and all that lay aside. */
export function sellAll(role: Role): { num: number; coin: number; exp: number } {
  const state = boxes(role)
  const pieces = [...(state.held ? [state.held] : []), ...state.aside]
  const sum = { num: pieces.length, coin: 0, exp: 0 }
  for (const piece of pieces) {
    const { coin, exp } = worthOf(role, piece)
    sum.coin += coin
    sum.exp += exp
  }
  state.held = null
  state.aside = []
  state.books.sold += sum.num
  state.books.coin += sum.coin
  state.books.exp += sum.exp
  return sum
}

export function rollSoul(): Good | null {
  const luck = Math.random()
  if (luck < SOUL_FIRE_CHANCE) return [SOUL_FIRE, 1]
  return luck < SOUL_FIRE_CHANCE + SOUL_CHANCE ? [SOUL, 1] : null
}

const [, ticket, , mostTickets] = table.challenge_info as [number, number, number, number]
export const rollTicket = (role: Role, opened: number): Good | null =>
  Math.random() < opened * TICKET_CHANCE && countOf(role, ticket) < mostTickets ? [ticket, 1] : null

/** Of each setting: how many choices there are. */
const choices = [
  table.condition_quality_desc.length - 1,
  2,
  table.condition_00_desc.length,
  table.condition_01_desc.length,
  2,
  table.condition_00_desc.length,
  table.condition_01_desc.length,
  2,
  table.open_count.length,
  2,
  2,
  table.condition_baseattr_desc.length,
]
export const isSetting = (slot: number, value: number): boolean => value >= 0 && value < (choices[slot] ?? 0)

/** The setting for how many open at once. Like the box's levels it counts from 0. */
export const AT_ONCE = 8

/** The box's level decides how many open at once. */
export const mayOpen = (role: Role, num: number): boolean => {
  const needed = table.open_count[num - 1]?.[1]
  return needed !== undefined && boxes(role).level + 1 >= needed
}

/** The highest choice of that setting. */
export const mostAtOnce = (role: Role): number => table.open_count.findLastIndex((_, place) => mayOpen(role, place + 1))
