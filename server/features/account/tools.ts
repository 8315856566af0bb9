/*
 * Carries out developer orders on a role: running a tool, emptying the bag, setting money, giving
 * items and filling the equipment box. The orders are registered through onCheat and act through
 * the rules for goods, bag and boxes. Apart from them, a web page breaks each attribute down into
 * the sources it comes from.
 */
import { equipId, qualities, tiers } from '../../../assets/items/equipment'
import box from '../../../assets/tables/minigame/box/config_box'
import attributeTable from '../../../assets/tables/minigame/config_attr_common'
import items from '../../../generated/items'
import { SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../../src/declarations/attributes'
import { CheatMoney, CheatStorage } from '../../../src/declarations/cheats'
import { MoneyID } from '../../../src/declarations/money'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { onCheat, tools } from '../../rules/account/tools'
import { emptyBag } from '../../rules/economy/bag'
import { countOf, give, takeAll } from '../../rules/economy/goods'
import { attributesOf, gainsOf } from '../../rules/hero/attributes'
import { boxes, tellHeld } from '../../rules/hero/boxes'
import { positionOf, qualityOf, rollPiece, tierOf, worn } from '../../rules/hero/equipment'
import { Refusal, refuse } from '../../rules/notices'

/**
 * Partial, because a kind without an entry is possible; the order for it is then ignored.
 */
const MONEY: Partial<Record<CheatMoney, number>> = {
  [CheatMoney.Gold]: MoneyID.Gold,
  [CheatMoney.Coin]: MoneyID.Coin,
  [CheatMoney.Box]: box.box_id,
}

/** Orders of the developer tool, and a page that tells why a role's attributes are what they are. */
const developer: Feature = game => {
  game.get('attributes', query => {
    const role = game.role(query.get('account') ?? 'rich')
    return role ? explain(role) : 'This account has no role.'
  })
  onCheat(game, 1795, (role, message) => {
    const [kind, ...params] = message.ReadFMT('iiii')
    // The first number picks the tool and the other three are its parameters. An unknown kind does
    // nothing.
    tools.get(kind)?.(role, ...params)
  })
  onCheat(game, 1870, (role, message) => {
    if (message.ReadFMT('i')[0] === CheatStorage.Bag) emptyBag(role)
  })
  onCheat(game, 1882, (role, message) => {
    const [kind, amount] = message.ReadFMT('ii')
    const id = MONEY[kind as CheatMoney]
    if (!id || amount < 0) return
    // The amount is a target, not an addition: with 300 held, an order for 500 gives 200 and one
    // for 100 takes 200.
    const lacking = amount - countOf(role, id)
    if (lacking > 0) give(role, [[id, lacking]])
    else takeAll(role, [[id, -lacking]])
  })
  onCheat(game, 1885, (role, message) => {
    const [id, num] = message.ReadFMT('ii')
    if (id in items && num > 0) give(role, [[id, num]])
  })
  onCheat(game, 1886, (role, message) => putInBox(role, message.ReadFMT('i')[0]))
}
export default developer

/** A line for each attribute, as the player reads it: `Attack: 28246 = 9184 equipment + 951 level + 5.04% star map`. */
function explain(role: Role): string {
  const gains = [...gainsOf(role)]
  // Percentages are held in hundredths: 504 reads as 5.04%.
  const write = (id: number, value: number) => (id in attributeTable.percent_attr_effect ? `${value / 100}%` : value)
  const termsOf = (id: number) => {
    const sums = new Map<string, number>()
    // Gains from one source become one term, so 300 and 200 from equipment read as 500 equipment.
    for (const [source, gain, value] of gains) if (gain === id) sums.set(source, (sums.get(source) ?? 0) + value)
    return [...sums].map(([source, sum]) => `${write(id, sum)} ${source}`)
  }
  const lines = attributesOf(role).flatMap((value, type) => {
    // The percentage bonus of an attribute has an id of its own, BONUS above the plain one. An
    // attribute without terms gets no line.
    const terms = [...termsOf(type), ...termsOf(BONUS + type)].join(' + ')
    return terms ? `${attributeTable.attr_name[type]?.en}: ${write(type, value)} = ${terms}` : []
  })
  return lines.join('\n')
}

/** Equipment reaches a role through its box, where one piece at a time waits. */
function putInBox(role: Role, id: number): void {
  const [position, tier, quality] = [positionOf({ id }), tierOf({ id }), qualityOf({ id })]
  const exists = position in worn(role).pieces && tier in tiers && quality < qualities
  const state = boxes(role)
  // The id is rebuilt from its three parts, and one that does not come out the same is refused. So
  // is an order while a piece waits, which would otherwise be overwritten.
  if (!exists || id !== equipId(position, tier, quality) || state.held) {
    refuse(role, Refusal.NotNow)
    return
  }
  state.held = rollPiece(position, tiers[tier]!, quality)
  // Counts as an opened box, as the piece arrives the way an opened one would. The client is told
  // last, when the state is complete.
  state.books.opened++
  tellHeld(role)
}
