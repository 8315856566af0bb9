/*
 * Settles what happens when an item that opens by itself reaches a role, and keeps the bag itself
 * up to date on the client. The stores for such items are added once, as the module loads, and the
 * ledger names the same ids. A role gets its wallet and bag on entry; later it may ask for a tidy,
 * which is held back by a time kept for each role.
 */
import items from '../../../generated/items'
import { ItemNologicSubType as Kind } from '../../../src/declarations/items'
import { MoneyID } from '../../../src/declarations/money'
import { now } from '../../clock'
import type { Feature } from '../../game'
import { kept } from '../../kept'
import type { Role } from '../../role'
import { dropUnknownGoods, tellBag, tidyBag } from '../../rules/economy/bag'
import { addStore } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { earn, tellWallet } from '../../rules/economy/wallet'
import { gainExperience } from '../../rules/hero/level'
import { Refusal, refuse } from '../../rules/notices'

/** What opens as it comes, because players have no way to open it later. */
const openings: Partial<Record<Kind, (role: Role, amount: number, reason: string, notice: boolean) => void>> = {
  [Kind.NPMIT_COIN]: (role, ...amount) => earn(role, 'coin', ...amount),
  [Kind.NPMIT_GOLD]: (role, ...amount) => earn(role, 'gold', ...amount),
  [Kind.NPMIT_ROLE_ADD_EXP]: gainExperience,
}
/** Money itself is of the same kinds, and lies in the wallet. */
const purses = Object.entries(items).filter(([id, { subtype }]) => subtype in openings && !(id in MoneyID))
// An item without a value of its own counts as 1. Three of an item worth 500 open as 1500.
for (const [id, { subtype, value = 1 }] of purses) {
  const open = openings[subtype]!
  const add = (role: Role, num: number, reason: string, notice: boolean) => open(role, num * value, reason, notice)
  // Nothing ever lies in this store: the count stays 0 and taking does nothing, as the whole
  // amount went to its opening.
  addStore(Number(id), { count: () => 0, add, take() {} })
}

export const ledger: Ledger = { uses: purses.map(([id]) => Number(id)) }

/** A large bag takes a while to sort and to send. */
const TIDY_GAP = 3
const tidied = kept((_: Role) => ({ at: 0 }))

const bag: Feature = game => {
  game.onEnter(role => {
    dropUnknownGoods(role)
    tellWallet(role)
    tellBag(role)
  })
  game.on(1554, (role, message) => {
    const [, check_interval] = message.ReadFMT('hh')
    const state = tidied(role)
    const wait = state.at + TIDY_GAP - now()
    // Only a request with the flag set can be refused. After a tidy at 100, one at 101 is told to
    // wait 2.
    if (check_interval && wait > 0) return refuse(role, [Refusal.Wait, wait])
    state.at = now()
    tidyBag(role)
  })
}
export default bag
