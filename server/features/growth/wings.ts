/*
 * Handles all that a role does with its wings: levels within a step, steps, skins, charges and
 * appearances. Message 1459 names one request; each checks that the action is possible, then takes
 * the price, changes the shared wings state and tells the changed part. A role that reaches the
 * opening level gets a gift of materials for the start.
 */
import table from '../../../assets/tables/minigame/wing/config_wing'
import { FEATHER, facades, GOLD_FEATHER, WIND } from '../../../assets/wings/kinds'
import {
  NO_FACADE,
  WingEnergyResult as Result,
  WingOperateType as Type,
} from '../../../src/declarations/features/wings'
import { MoneyID } from '../../../src/declarations/money'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { type Good, give, takeAll } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { charge as payInShop } from '../../rules/economy/mall'
import { OPENS_AT, tellEnergy, tellFacade, tellFacades, tellGrowth, tellSkins, wings } from '../../rules/hero/wings'
import { answerRequest, Refusal, type Request } from '../../rules/notices'
import { Deed, did, hasMet, onDeed } from '../../rules/progress/deeds'

const REASON = 'Wing'
/** What an upgrade brings, and how often it brings twice that. */
const EXPERIENCE = 10
/**
 * With this chance of a double, an upgrade brings 11.5 experience on average.
 */
const LUCKY = 0.15
/** Enough for the first step and some charges. */
const WELCOME: Good[] = [
  [FEATHER, 30],
  [GOLD_FEATHER, 2],
  [WIND, 6],
  [MoneyID.Coin, 4600],
]

/**
 * The tables' rows put coins before the material. Longer rows, such as those for charges, are
 * accepted and their other numbers ignored.
 */
function pay(role: Role, material: number, [coins, num]: readonly [number, number, ...number[]]): boolean {
  const price: Good[] = [
    [material, num],
    [MoneyID.Coin, coins],
  ]
  return takeAll(role, price, REASON)
}

const upgrade: Request = role => {
  const own = wings(role)
  // The row of the level to be reached holds both its price and the experience it needs; without
  // one the step is complete.
  const next = table.wing_upgrade_info[own.step]![own.level + 1]
  if (!next) return Refusal.NotNow
  const [cost, [needed]] = next
  if (!pay(role, FEATHER, cost)) return Refusal.NoItems
  own.exp += Math.random() < LUCKY ? 2 * EXPERIENCE : EXPERIENCE
  // Only one level at a time, and the surplus is kept: with 100 needed, 95 + 10 gives the level
  // and leaves 5.
  if (own.exp >= needed) {
    own.exp -= needed
    own.level++
  }
  tellGrowth(role)
  did(role, Deed.UpgradeWings)
}

const advance: Request = role => {
  const own = wings(role)
  const next = table.wing_advance_info[own.step + 1]
  // Refused at the last step, and also while the present step still has a level to gain.
  if (!next || table.wing_upgrade_info[own.step]![own.level + 1]) return Refusal.NotNow
  if (!pay(role, GOLD_FEATHER, next[0])) return Refusal.NoItems
  own.step++
  // Levels start anew in each step, while experience is left as it is.
  own.level = 0
  tellGrowth(role)
  did(role, Deed.ReachWingStep, own.step)
}

const buySkin: Request = (role, id) => {
  const skin = table.wing_avatar_info[id]
  if (!skin || wings(role).skins.has(id)) return Refusal.NotNow
  // The client asks at any price, so the answer tells how many shells are lacking.
  if (!payInShop(role, MoneyID.Gold, skin[1])) return
  wings(role).skins.add(id)
  tellSkins(role)
}

const wearSkin: Request = (role, id) => {
  if (!wings(role).skins.has(id)) return Refusal.NotNow
  wings(role).skin = id
  tellSkins(role)
}

const charge: Request = (role, slot) => {
  const { energy } = wings(role)
  // An unknown slot looks up row -1 and a full one the row past the end; neither exists, so both
  // are refused before paying.
  const next = table.wing_enable_info[energy[slot] ?? -1]
  if (!next) return Refusal.NotNow
  if (!pay(role, WIND, next)) return Refusal.NoItems
  // The fourth number is the chance in ten-thousandths: 2500 works one time in four. The price is
  // already paid by then, so a failure costs the same.
  const works = Math.random() * 10_000 < next[3]
  if (works) energy[slot]!++
  tellEnergy(role, works ? Result.Success : Result.Failure)
  did(role, Deed.ChargeWings)
}

const wearFacade: Request = (role, index) => {
  // Taking the appearance off needs no ownership, unlike putting one on.
  if (index !== NO_FACADE && !wings(role).facades.has(index)) return Refusal.NotNow
  wings(role).facade = index
  tellFacade(role)
}

const requests: Record<Type, Request> = {
  [Type.WOT_UPGRADE]: upgrade,
  [Type.WOT_ADVANCE]: advance,
  [Type.WOT_AVATAR]: buySkin,
  [Type.WOT_CHANGE_AVATAR]: wearSkin,
  [Type.WOT_ENABLE]: charge,
  [Type.WOT_CHANGE_FACADE]: wearFacade,
}

onDeed((role, deed, level, skipped) => {
  // hasMet also gets the skipped levels, so a jump past the opening level still brings the gift; a
  // role with isSeasoned set gets none.
  if (deed === Deed.ReachLevel && hasMet(OPENS_AT, level, skipped) && !role.isSeasoned) give(role, WELCOME, REASON)
})

const wingFeature: Feature = game => {
  // Also below the opening level: the main screen draws no role before it knows the wings.
  game.onEnter(role => {
    for (const tell of [tellGrowth, tellFacades, tellFacade, tellSkins, tellEnergy]) tell(role)
  })
  game.on(1459, (role, message) => {
    const [type, param] = message.ReadFMT('hh')
    // Each request gets the one number as its own id, slot or index, and those that need none
    // ignore it.
    answerRequest(role, OPENS_AT, requests[type as Type], param)
  })
}
export default wingFeature

export const ledger: Ledger = {
  gives: WELCOME,
  takes: [FEATHER, GOLD_FEATHER, WIND, MoneyID.Coin, MoneyID.Gold],
  uses: facades.map(({ item_id }) => item_id),
}
