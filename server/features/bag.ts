/*
 * Sends a role its wallet and then its bag on entry, and tidies the bag on request.
 */
import type { Feature } from '../game'
import { tellBag, tidyBag } from '../rules/bag'
import { tellWallet } from '../rules/wallet'

const bag: Feature = game => {
  game.onEnter(role => {
    tellWallet(role)
    tellBag(role)
  })
  game.on(1554, tidyBag)
}
export default bag
