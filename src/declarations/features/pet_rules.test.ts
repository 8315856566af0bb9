/*
 * Checks the sums of a pet's attributes against a small rule table that can be worked out by hand.
 * One test varies the pet and its bonus, the other feeds the gains of two runes into the same sum.
 */
import { expect, test } from 'vitest'
import { AttributeType as AT } from '../attributes'
import { GetPetAttributes, GetRuneGains, type PetRules } from './pet_rules'
import type { PetGain } from './pets'

/**
 * An aptitude of 1000 times a factor of 10 is 1 in ten-thousandths, so it leaves level gains as
 * they are.
 */
const rules: PetRules = {
  upgrade_info: [],
  break_info: [],
  upgrade_attr_fator: [10, 10, 10, 10],
  passive_skill_level: [],
  passive_skill_info: [],
  rune_attr_pool: { 7: [0, 0, [0, 0, 5, 0, 0, 0, 0, 0, 30, 0, 0]] },
  rune_skill_param: [
    [
      2,
      [
        [100, 1],
        [200, 2],
        [1000, 48],
      ],
    ],
  ],
}
const kind = {
  pet_id: 601,
  original_attr: [10, 100, 20, 5],
  upgrade_attr: [
    [1, [1, 10, 2, 1]],
    [11, [2, 20, 4, 2]],
  ] as [number, number[]][],
  growth: [150],
  ignore_growth: [],
}
const pet = {
  level: 12,
  break_level: 0,
  growth_color: 0,
  ignore_growth_color: 0,
  aptitude_list: [1000, 1200, 800, 1000],
}
const TENTH_MORE_HP: PetGain = [1000 + AT.AT_HP, 1000]

// Health in the first case: 10 × 10 + 2 × 20 = 140, by growth 210, by aptitude 252, plus the
// original 100 is 352, and a tenth more rounds down to 387.
test.each([
  ['levels, growth, aptitudes and a bonus', {}, [TENTH_MORE_HP], [31, 387, 53, 26]],
  ['the first stretch of levels alone', { level: 5 }, [], [17, 190, 32, 12]],
  ['no level yet', { level: 0 }, [], [10, 100, 20, 5]],
  ['an aptitude of 0', { aptitude_list: [0, 1200, 800, 1000] }, [], [10, 352, 53, 26]],
])('attributes from %s', (_, change, worn, expected) => {
  expect(GetPetAttributes(rules, kind, { ...pet, ...change }, worn).slice(0, 4)).toEqual(expected)
})

// Only level 2 of the shared skill counts: (352 + 48) health plus 10% is 440.
test('runes add all their values, and a skill that both have counts once at its best', () => {
  const rune = (attr_id: number, skill_level: number) => [attr_id, 0, 0, 0, 0, 2, 0, 0, skill_level]
  const values = GetPetAttributes(rules, kind, pet, GetRuneGains(rules, [rune(7, 2), rune(0, 1)]))
  const types = [AT.AT_HP, AT.AT_ATTACK, AT.AT_IGNORE_VAMPIRE, AT.AT_IGNORE_XUANYUN]
  expect(types.map(type => values[type])).toEqual([440, 58, 30, 30])
})
