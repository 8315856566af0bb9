import { afterEach, beforeEach, expect } from 'vitest'
import { A_MONDAY } from './calendar'
import { holdTime } from './clock'
import { loadFeatures } from './features'
import { Game } from './game'
import { type Good, give } from './rules/economy/goods'
import { Player } from './test-player'

export { Player }

export const features = await loadFeatures()

/** A new world with every feature for each test. Its clock stands at ten on its first day, a Monday, until advanced. */
export let game: Game
/** What the server has logged. A handler that threw fails the test. */
export const log: string[] = []

beforeEach(() => {
  holdTime(A_MONDAY)
  log.length = 0
  game = new Game(text => log.push(text), 0)
  game.open(features)
})
afterEach(() => {
  game.close()
  expect(log.filter(text => text.includes(' failed: '))).toEqual([])
})

/** Enters the game: `play('rich')`, or with a new role, `play('ann', { level: 20, goods: [[3001, 5]] })`. */
export function play(account = 'player', { level = 0, goods = [] as readonly Good[] } = {}): Player {
  const role = game.role(account) ?? game.createRole(account, account)
  if (level) role.level = level
  give(role, goods)
  return new Player(role)
}
