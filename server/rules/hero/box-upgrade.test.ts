/*
 * Checks that finishing a box upgrade raises the at-once setting only for a player who had it at
 * the old maximum.
 */
import { expect, test } from 'vitest'
import { play } from '../../test-play'
import { finishUpgrade } from './box-upgrade'
import { AT_ONCE, boxes } from './boxes'

test.each([
  ['as many at once as the box allowed opens more', 4, 0, 1],
  ['fewer keeps to that', 8, 0, 0],
  ['the most keeps to that while no more are allowed', 5, 1, 1],
])('who opened %s', (_, level, chosen, then) => {
  const ann = play('ann')
  const state = boxes(ann.role)
  // The table names the level reached, and finishUpgrade adds one.
  Object.assign(state, { level: level - 1 })
  state.settings[AT_ONCE] = chosen
  finishUpgrade(ann.role)
  expect(state.settings[AT_ONCE]).toBe(then)
})
