/*
 * Checks who hears of a rare find from a chest, with the dice fixed by a mock of `Math.random`.
 * Two players share a server and a third plays on another.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { game, Player, play } from '../test-play'
import { boxes, openBoxes } from './boxes'
import { noteLanguage } from './languages'
import { rename } from './names'

// Gives `Math.random` back, or later tests would roll the fixed number.
afterEach(() => vi.restoreAllMocks())

test('a rare find, and no other, is told to the own server in the language of each reader', () => {
  const [ann, bob] = [play('ann'), play('bob')]
  const far = new Player(game.createRole('far', 'Far', 2))
  noteLanguage(game, 'bob', new URLSearchParams({ ditch_name: 'zadede' }))
  rename(ann.role, 'Anna')
  boxes(ann.role).level = 10
  const heardAfter = (luck: number) => {
    vi.spyOn(Math, 'random').mockReturnValue(luck)
    openBoxes(ann.role, 1)
    return [ann, bob, far].map(player => player.last(701, 'Ihhs200')?.[3])
  }
  // Nothing heard here shows that the texts below come from the second chest.
  expect(heardAfter(0.95)).toEqual([undefined, undefined, undefined])
  expect(heardAfter(0.999)).toEqual([
    expect.stringContaining('从宝箱里'),
    expect.stringMatching(/^1\|\{6,1,1,\d+,Anna,0,0\} found \{10,5\} \{2,\d+\}/),
    undefined,
  ])
})
