/*
 * Names the ids of what gives equipment a soul and describes the three special flames, one each
 * for attack, defense and jewelry with cloaks.
 */
import { say } from '../kit/recipe'
import { type Items, item } from './item'

/**
 * This and SOUL_FIRE have their entries in goods.ts, under the same numbers written out. The table
 * below covers only the flames from 4101 on.
 */
export const SOUL = 3009
export const SOUL_FIRE = 3008
export const ATTACK_FIRE = 4101
export const DEFENCE_FIRE = 4102
export const LUCK_FIRE = 4103

/** What gives equipment a soul, beside the common soul fire. */
const souls: Items = {
  [ATTACK_FIRE]: item(
    'soul_fire_red',
    5,
    say('战魂火', '戰魂火', 'Battle flame'),
    say(
      '为进攻装备注灵的赤色火焰。',
      '為進攻裝備注靈的赤色火焰。',
      'The red flame that infuses weapons and other gear for attack.',
    ),
  ),
  [DEFENCE_FIRE]: item(
    'soul_fire_green',
    5,
    say('守魂火', '守魂火', 'Guardian flame'),
    say('为防护装备注灵的翠色火焰。', '為防護裝備注靈的翠色火焰。', 'The green flame that infuses gear for defense.'),
  ),
  [LUCK_FIRE]: item(
    'soul_fire_violet',
    5,
    say('灵魂火', '靈魂火', 'Spirit flame'),
    say(
      '为饰品和披风注灵的紫色火焰。',
      '為飾品和披風注靈的紫色火焰。',
      'The violet flame that infuses jewelry and cloaks.',
    ),
  ),
}
export default souls
