import items from '../../../generated/items'
import { UNKNOWN_PET } from '../../../src/declarations/features/pets'
import { ItemChangeType } from '../../../src/declarations/items'
import { MoneyID } from '../../../src/declarations/money'
import type { Protocal } from '../../../src/net/Protocal'
import { perRole, type Role } from '../../role'
import { stores } from './stores'

export interface Stack {
  id: number
  num: number
  bound: boolean
}

/** Room for every kind of goods at once: a player can't throw any away. */
const CAPACITY = 300
/** The count is 16-bit. */
const MAX_STACK = 9999
const RICH_NUM = 999

/** Some of everything that belongs into a bag. */
const richBag = (): (Stack | null)[] =>
  Object.keys(items)
    .map(Number)
    .filter(id => !stores.has(id) && !(id in MoneyID) && id !== UNKNOWN_PET)
    .map(id => ({ id, num: RICH_NUM, bound: false }))

/** What lies in each slot. */
export const bag = perRole('bag', role => ({ slots: role.rich ? richBag() : ([] as (Stack | null)[]) }))

/** Nothing but the item: the bag's goods have no attributes of their own. */
const noAttributes = (message: Protocal) => message.WriteFMT('ii', [0, 0])

/** A kept world may be older than the tables. */
export function dropUnknownGoods(role: Role): void {
  bag(role).slots = bag(role).slots.map(stack => (stack && stack.id in items ? stack : null))
}

export function tellBag(role: Role): void {
  const { slots } = bag(role)
  role.push(1500, message => {
    message.WriteFMT('hhi', [CAPACITY, 0, slots.filter(Boolean).length])
    for (const [index, stack] of slots.entries()) {
      if (!stack) continue
      message.WriteFMT('hHhhl', [index, stack.id, stack.num, Number(stack.bound), 0])
      noAttributes(message)
    }
  })
}

function tellSlot(role: Role, change: ItemChangeType, index: number): void {
  const stack = bag(role).slots[index]
  role.push(1501, message => {
    message.WriteFMT('hhI', [change, index, stack?.id ?? 0])
    if (!stack) return
    message.WriteFMT('hhI', [stack.num, Number(stack.bound), 0])
    noAttributes(message)
  })
}

export const countInBag = (role: Role, id: number): number =>
  bag(role).slots.reduce((sum, stack) => sum + (stack?.id === id ? stack.num : 0), 0)

/** Whether all of these goods would find a place. */
export function fitsInBag(role: Role, goods: ReadonlyMap<number, number>): boolean {
  const stacks = bag(role).slots.filter(stack => stack !== null)
  let needed = stacks.length
  for (const [id, num] of goods) {
    const room = stacks.reduce((sum, stack) => sum + (stack.id === id && !stack.bound ? MAX_STACK - stack.num : 0), 0)
    needed += Math.ceil(Math.max(0, num - room) / MAX_STACK)
  }
  return needed <= CAPACITY
}

/** Fills stacks of the same kind first. Gives what found no room. */
export function putInBag(role: Role, id: number, num: number, { bound = false, notice = true } = {}): number {
  const { slots } = bag(role)
  const change = notice ? ItemChangeType.CT_MoveIntoBag : ItemChangeType.CT_MoveIntoBag_Not_Fly_Word
  const places = [...Array(CAPACITY).keys()]
  const started = places.filter(index => slots[index]?.id === id && slots[index].bound === bound)
  const free = places.filter(index => !slots[index])
  let left = num
  for (const index of [...started, ...free]) {
    const held = slots[index]?.num ?? 0
    const part = Math.min(left, MAX_STACK - held)
    if (part <= 0) continue
    slots[index] = { id, num: held + part, bound }
    left -= part
    tellSlot(role, change, index)
  }
  return left
}

/** Takes all of it or nothing, bound goods first. */
export function takeFromBag(role: Role, id: number, num: number): boolean {
  if (!(num >= 0) || countInBag(role, id) < num) return false
  const { slots } = bag(role)
  const stacks = [...slots.entries()].filter(([, stack]) => stack?.id === id)
  stacks.sort(([, a], [, b]) => Number(b!.bound) - Number(a!.bound) || a!.num - b!.num)
  let left = num
  for (const [index, stack] of stacks) {
    if (left === 0) break
    const part = Math.min(left, stack!.num)
    slots[index] = part < stack!.num ? { ...stack!, num: stack!.num - part } : null
    left -= part
    tellSlot(role, ItemChangeType.CT_Use, index)
  }
  return true
}

/** Joins stacks and closes gaps, in the order of the goods. */
export function tidyBag(role: Role): void {
  const sums = new Map<string, Stack>()
  for (const stack of bag(role).slots) {
    if (!stack) continue
    const key = `${stack.id} ${stack.bound}`
    const sum = sums.get(key)
    if (sum) sum.num += stack.num
    else sums.set(key, { ...stack })
  }
  bag(role).slots = [...sums.values()]
    .sort((a, b) => a.id - b.id || Number(b.bound) - Number(a.bound))
    .flatMap(({ id, num, bound }) =>
      Array.from({ length: Math.ceil(num / MAX_STACK) }, (_, i) => ({
        id,
        num: Math.min(MAX_STACK, num - i * MAX_STACK),
        bound,
      })),
    )
  tellBag(role)
}

export function emptyBag(role: Role): void {
  bag(role).slots = []
  tellBag(role)
}
