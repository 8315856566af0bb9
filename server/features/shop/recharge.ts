/*
 * Sells the packages of the recharge table, by an order placed over HTTP or for vouchers in a game
 * message. Both ways first match the request against the table with packOf, so key, amount and
 * price have to agree. An order only gets a number here, whereas vouchers and the tester's tool
 * deliver at once. Packs of shells are a charge plan of their own, which remembers for each role
 * the amounts already bought.
 */
import { ShopRefusal } from '../../../assets/errorcodes/shop'
import { packages } from '../../../assets/tables/config_chong_zhi'
import shop from '../../../assets/tables/config_shop'
import { Channel } from '../../../src/declarations/channels'
import { ChargePlanKey } from '../../../src/declarations/charge'
import { GameTestToolType } from '../../../src/declarations/cheats'
import { MoneyID } from '../../../src/declarations/money'
import type { Feature, Game } from '../../game'
import { perRole, type Role } from '../../role'
import { playerOf } from '../../rules/account/tickets'
import { tools } from '../../rules/account/tools'
import { addChargePlan, charges, deliver, mayBuy, type Pack, placeOrder } from '../../rules/economy/charges'
import type { Ledger } from '../../rules/economy/ledger'
import { charge } from '../../rules/economy/mall'
import { earn } from '../../rules/economy/wallet'
import { refuse } from '../../rules/notices'

const SHELLS = 0

/** The packs of shells that have lost their double, by their amounts. */
const firstCharges = perRole('first_charges', () => ({ amounts: new Set<number>() }))

/**
 * The number of amounts goes first, so 60 and 300 are sent as 2, 60, 300.
 */
function tellFirstCharges(role: Role): void {
  const amounts = [...firstCharges(role).amounts]
  role.push(1431, 'i'.repeat(1 + amounts.length), amounts.length, ...amounts)
}

addChargePlan(SHELLS, {
  mayBuy: () => true,
  deliver(role, { gems }) {
    const { amounts } = firstCharges(role)
    // The first purchase of an amount doubles it: 60 brings 60 more. Later ones add what the table
    // lists for it, or nothing. The set has to be read before the amount is added below, or the
    // double would never come.
    const bonus = amounts.has(gems) ? (shop.charge_gold_extr_gold_list[gems] ?? 0) : gems
    amounts.add(gems)
    if (bonus) earn(role, 'gold', bonus, 'Charge')
    role.push(2010, 'll', charges(role).gems, gems + bonus)
    tellFirstCharges(role)
  },
})

/** The package with a key, but only as the player saw it: nobody pays another price than was shown. */
function packOf(key: number, gems: number, price: number): Pack | undefined {
  // A key that is not in the table gives no row, and the comparison of the amounts then fails as
  // well, so one test covers both.
  const row = packages[key]
  if (row?.diamond_num !== gems || row.rmb_num !== price) return undefined
  const plan = row.charge_plan
  // Shells use the key itself as level; other plans count from their own first key. If that were
  // 2000, key 2003 would be level 3.
  return { plan, level: plan === SHELLS ? key : key - ChargePlanKey(plan), gems, price }
}

// A tester gets a package as if it were paid.
tools.set(GameTestToolType.GTTT_CHARGE_PLAN, (role, plan, gems) => {
  // The tester names only plan and amount, so each row is matched with its own price and the first
  // that may be bought is taken.
  const pack = Object.entries(packages)
    .map(([key, { rmb_num }]) => packOf(Number(key), gems, rmb_num))
    .find(pack => pack?.plan === plan && mayBuy(role, pack))
  if (pack) deliver(role, pack)
  else refuse(role, ShopRefusal.PackClosed)
})

/** An empty answer refuses. */
function answerOrder(game: Game, query: URLSearchParams): string {
  const number = (name: string) => Number(query.get(name))
  const [charge_id, gold, money] = [number('charge_id'), number('gold'), number('money')]
  const role = playerOf(game, query)
  const key = Object.keys(packages).find(key => packages[key]!.charge_id === charge_id)
  // For an unknown charge_id the key is undefined, which becomes NaN and finds no row. The order
  // is then never placed.
  const pack = packOf(Number(key), gold, money)
  const paynum = role && pack && placeOrder(role, pack)
  return paynum ? JSON.stringify({ charge_id, gold, money, paynum: String(paynum) }) : ''
}

/** Packs of shells, and the two ways to pay for any package: an order, or vouchers. */
const recharge: Feature = game => {
  game.onEnter(tellFirstCharges)
  for (const channel of Object.values(Channel))
    game.get(`managertool/api/charge/${channel}.php`, query => answerOrder(game, query))
  game.get('managertool/api/sdk_log.php', () => '')
  game.on(2052, (role, message) => {
    const [key, , gems, price] = message.ReadFMT('iihh')
    const pack = packOf(key, gems, price)
    // Whether the pack may be bought is settled before any voucher is charged, and it is delivered
    // only if the charge succeeds.
    if (!pack || !mayBuy(role, pack)) refuse(role, ShopRefusal.PackClosed)
    else if (charge(role, MoneyID.Voucher, price)) deliver(role, pack)
  })
}
export default recharge

export const ledger: Ledger = { sells: [MoneyID.Gold], takes: [MoneyID.Voucher] }
