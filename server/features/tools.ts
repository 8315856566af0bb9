import type { Feature, RoleHandler } from '../game'
import { emptyBag } from '../rules/bag'
import { give } from '../rules/goods'
import { tools } from '../rules/tools'
import { type Money, tellWallet, wallet } from '../rules/wallet'

const MONEY: Record<number, Money> = { 0: 'gold', 2: 'coin' }

/** Orders of the developer tool. Only the account for trying things out may give itself goods. */
const developer: Feature = game => {
  const on = (id: number, handler: RoleHandler) =>
    game.on(id, (role, message) => {
      if (role.rich) handler(role, message)
      else game.log(`Message ${id} refused: ${role.account} is no developer`)
    })

  on(1795, (role, message) => {
    const [kind, ...params] = message.ReadFMT('iiii')
    tools.get(kind)?.(role, ...params)
  })
  on(1870, emptyBag)
  on(1882, (role, message) => {
    const [kind, amount] = message.ReadFMT('ii')
    const money = MONEY[kind]
    if (!money || amount < 0) return
    wallet(role)[money] = amount
    tellWallet(role)
  })
  on(1885, (role, message) => {
    const [id, num] = message.ReadFMT('ii')
    if (id > 0 && num > 0) give(role, [[id, num]])
  })
}
export default developer
