import { say } from '../../../assets/kit/recipe'
import type { Role } from '../../role'
import { Refusal, refuse } from '../notices'
import { Deed, did } from '../progress/deeds'
import { sendMail } from '../social/mail'
import { countInBag, fitsInBag, putInBag, takeFromBag } from './bag'
import { type Store, stores } from './stores'
import { isMoney } from './wallet'

export type Good = readonly [id: number, num: number]

/** A feature that counts a currency of its own enters it here; rewards and prices then reach it by the item's id. */
export function addStore(id: number, store: Store): void {
  stores.set(id, store)
}

export const countOf = (role: Role, id: number): number => stores.get(id)?.count(role) ?? countInBag(role, id)

const NO_ROOM = {
  title: say('放不下的物品', '放不下的物品', 'Goods that did not fit'),
  text: say(
    '这些物品暂时放不下，腾出位置后再来领取吧。',
    '這些物品暫時放不下，騰出位置後再來領取吧。',
    'There was no room for these. Make some, then come and claim them.',
  ),
}

export function sumsOf(goods: Iterable<Good>): Map<number, number> {
  const sums = new Map<number, number>()
  for (const [id, num] of goods) sums.set(id, (sums.get(id) ?? 0) + num)
  return sums
}

/** Whether `give` would hand over all of them at once. */
export function hasRoom(role: Role, goods: Iterable<Good>): boolean {
  return fitsInBag(role, sumsOf([...goods].filter(([id]) => !stores.has(id))))
}

/** Hands out goods of any kind, without a notice when a screen of their own shows them. What finds no room is mailed. */
export function give(role: Role, goods: Iterable<Good>, reason = '', notice = true): void {
  const left: Good[] = []
  for (const [id, num] of goods) {
    if (!(num > 0)) continue
    const store = stores.get(id)
    store?.add(role, num, reason, notice)
    const rest = store ? 0 : putInBag(role, id, num, { notice })
    if (rest) left.push([id, rest])
  }
  if (!left.length) return
  sendMail(role, { ...NO_ROOM, goods: left })
  refuse(role, Refusal.BagFull)
}

/** Takes the whole price or nothing. */
export function takeAll(role: Role, price: readonly Good[], reason = ''): boolean {
  const sums = sumsOf(price)
  for (const [id, num] of sums) if (!(num >= 0) || countOf(role, id) < num) return false
  for (const [id, num] of sums) {
    const store = stores.get(id)
    if (store) store.take(role, num, reason)
    else takeFromBag(role, id, num)
    // The wallet reports its own.
    if (!isMoney(id)) did(role, Deed.Spend, num, id)
  }
  return true
}

/** What the 16 bits of a shown count hold. The window joins a full one with the next. */
const MOST_IN_CELL = 32_767

const cellsOf = ([id, num]: Good): Good[] =>
  num > MOST_IN_CELL ? [[id, MOST_IN_CELL], ...cellsOf([id, num - MOST_IN_CELL])] : [[id, num]]

/** Shows the player a window with what came. */
export function showRewards(role: Role, goods: readonly Good[]): void {
  const cells = [...sumsOf(goods)].flatMap(cellsOf)
  role.push(1539, message => {
    message.WriteFMT('i', [cells.length])
    for (const cell of cells) message.WriteFMT('Hh', cell)
  })
}
