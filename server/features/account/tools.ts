import { equipId, qualities, tiers } from '../../../assets/items/equipment'
import box from '../../../assets/tables/minigame/box/config_box'
import attributeTable from '../../../assets/tables/minigame/config_attr_common'
import items from '../../../generated/items'
import { CheatMoney, CheatStorage } from '../../../src/declarations/cheats'
import { MoneyID } from '../../../src/declarations/money'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { onCheat, tools } from '../../rules/account/tools'
import { emptyBag } from '../../rules/economy/bag'
import { countOf, give, takeAll } from '../../rules/economy/goods'
import { gainsOf } from '../../rules/hero/attributes'
import { boxes, positionOf, qualityOf, tellHeld, tierOf } from '../../rules/hero/boxes'
import { rollPiece, worn } from '../../rules/hero/equipment'
import { Refusal, refuse } from '../../rules/notices'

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
    tools.get(kind)?.(role, ...params)
  })
  onCheat(game, 1870, (role, message) => {
    if (message.ReadFMT('i')[0] === CheatStorage.Bag) emptyBag(role)
  })
  onCheat(game, 1882, (role, message) => {
    const [kind, amount] = message.ReadFMT('ii')
    const id = MONEY[kind as CheatMoney]
    if (!id || amount < 0) return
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

/** A line for each attribute: `Life steal: 725 = 624 equipment + 101 gems`. */
function explain(role: Role): string {
  const attributes = new Map<number, Map<string, number>>()
  for (const [source, id, value] of gainsOf(role)) {
    const parts = attributes.get(id) ?? new Map<string, number>()
    attributes.set(id, parts.set(source, (parts.get(source) ?? 0) + value))
  }
  const lines = [...attributes]
    .sort(([a], [b]) => a - b)
    .map(([id, parts]) => {
      const sum = [...parts.values()].reduce((sum, value) => sum + value)
      const terms = [...parts].map(([source, value]) => `${value} ${source}`)
      return `${attributeTable.attr_name[id]?.en}: ${sum} = ${terms.join(' + ')}`
    })
  return lines.join('\n')
}

/** Equipment reaches a role through its box, where one piece at a time waits. */
function putInBox(role: Role, id: number): void {
  const [position, tier, quality] = [positionOf({ id }), tierOf({ id }), qualityOf({ id })]
  const exists = position in worn(role).pieces && tier in tiers && quality < qualities
  const state = boxes(role)
  if (!exists || id !== equipId(position, tier, quality) || state.held) {
    refuse(role, Refusal.NotNow)
    return
  }
  state.held = rollPiece(position, tiers[tier]!, quality)
  state.books.opened++
  tellHeld(role)
}
