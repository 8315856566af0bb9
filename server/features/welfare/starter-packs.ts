import packages from '../../../assets/charge/welfare'
import { starterPiece } from '../../../assets/items/trophies'
import { offersOf } from '../../../assets/mall/all'
import { shells } from '../../../assets/offers/goods'
import table from '../../../assets/tables/config_welfare'
import { CHARGE_PLAN_TYPE, ChargePlanKey } from '../../../src/declarations/charge'
import { ShopType } from '../../../src/declarations/shop'
import type { Feature } from '../../game'
import { perRole, type Role } from '../../role'
import { addChargePlan } from '../../rules/economy/charges'
import type { Good } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { isOwned } from '../../rules/economy/mall'
import { handOver, plansFrom } from '../../rules/economy/offers'
import { boxes } from '../../rules/hero/boxes'
import { Refusal, refuse } from '../../rules/notices'

const FIRST_PLAN = CHARGE_PLAN_TYPE.CPT_NEW_PLAYER_GIFT_BEGIN
const { gift_bag_info: packs, open_level } = table.new_player_gift

/** The rich role has taken the first pack, which is free. */
const chain = perRole('starterPacks', role => ({ index: Number(role.rich), isPaid: false }))

const packageOf = (index: number) => packages[ChargePlanKey(FIRST_PLAN + index)]

function isClaimable(role: Role): boolean {
  const { index, isPaid } = chain(role)
  return index < packs.length && (isPaid || packageOf(index)?.rmb_num === 0)
}

/** Packs for new players, one after the other. A paid one is claimed like a free one: it may need an empty chest. */
const starterPacks: Feature = game => {
  game.onEnter(tell)
  game.on(1495, role => {
    if (role.level < open_level) return refuse(role, [Refusal.LowLevel, open_level])
    if (!isClaimable(role)) return refuse(role, Refusal.NotNow)
    const state = chain(role)
    const [top, others] = packs[state.index]!
    if (top[0] === starterPiece.id && boxes(role).held) return refuse(role, Refusal.NotNow)
    const gems = packageOf(state.index)?.diamond_num ?? 0
    state.index++
    state.isPaid = false
    const goods = [top, ...others].map(good => refundFor(role, good) ?? good)
    handOver(role, goods, 'NewPlayerGift', { gems })
    tell(role)
  })
}
export default starterPacks

/** Of a part of the suit that the role has already bought: a second one would be worthless. */
function refundFor(role: Role, [id]: Good): Good | undefined {
  const offer = offersOf(ShopType.ST_LIMIT_BUY).find(({ goods }) => goods.item_id === id)
  return offer && isOwned(role, offer) ? shells(offer.goods.price) : undefined
}

/** Only the first pack comes before a paid one. */
const [first, ...later] = packs.map(([top, others]) => [top, ...others])
export const ledger: Ledger = { gives: first, sells: later.flat() }

addChargePlan(plansFrom(FIRST_PLAN, packs), {
  mayBuy: (role, { plan }) => role.level >= open_level && plan === FIRST_PLAN + chain(role).index && !isClaimable(role),
  deliver(role) {
    chain(role).isPaid = true
    tell(role)
  },
})

function tell(role: Role): void {
  role.push(1608, 'ii', chain(role).index, Number(isClaimable(role)))
}
