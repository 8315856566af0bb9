import { AttributeType } from '../../../../src/declarations/attributes'
import { WingEnableType } from '../../../../src/declarations/features/wings'
import { MoneyID } from '../../../../src/declarations/money'
import { say, times, type Words } from '../../../kit/recipe'
import { FEATHER, facades, GOLD_FEATHER, skins, WIND } from '../../../wings/kinds'
import words from '../../../wings/words'
import attributes from '../config_attr_common'

type Cost = [coins: number, materials: number]
/** The cost is that of one upgrade towards the level; the attributes are the totals at it. */
type Level = [cost: Cost, experience: [number], totals: [hp: number, attack: number, defense: number]]
type Step = [cost: Cost, by_slot: number[]]
type Energy = [coins: number, materials: number, bonus: number, chance: number]
type Skin = [id: number, price: number, attr: [type: number, base: number, each_step: number]]
type Facade = [
  id: number,
  attrs: [type: number, value: number][],
  look: { name: Words; quality: number; avatar: number; icon: number },
]

const STEPS = 16
/** From 0 to 10. */
const LEVELS = 11
const ENERGY_LEVELS = 20

const tens = (value: number) => Math.round(value / 10) * 10

function levelAt(step: number, level: number): Level {
  const reached = LEVELS * step + level
  const strength = (reached + 4) * (1 + reached / 40)
  // The bar of a step's last level is that of the next step's first: it keeps its length, so the last gain reads right.
  const experience = 30 + 10 * (level ? step : Math.max(0, step - 1))
  return [
    [tens(80 * (step + 1) ** 1.7), step + 1],
    [experience],
    [Math.round(40 * strength), Math.round(4 * strength), Math.round(2 * strength)],
  ]
}

/** Chances and bonuses are in ten-thousandths. */
export default {
  wing_avatar_info: skins.map(([, quality, price, type], id): Skin => [id, price, [type, 100 * quality, 20 * quality]]),
  wing_avatar_desc: skins.map(([name]) => name),
  wing_quality_info: skins.map(([, quality]) => quality),
  wing_upgrade_info: times(STEPS, step => times(LEVELS, level => levelAt(step, level))),
  wing_advance_info: times(
    STEPS,
    (step): Step => [[1000 * step ** 2, 2 * step], times(WingEnableType.WET_COUNT, () => 50 * step)],
  ),
  /** From level 1 on. */
  wing_enable_info: times(
    ENERGY_LEVELS,
    (i): Energy => [tens(200 * (i + 1) ** 1.4), 1 + Math.floor(i / 2), 30 * (i + 1), 10_000 - 400 * i],
  ),
  wing_upgrade_item_id: FEATHER,
  wing_advance_item_id: GOLD_FEATHER,
  wing_enable_item_id: WIND,
  gold_id: MoneyID.Coin as number,
  gem_id: MoneyID.Gold as number,
  wing_facade_info: facades.map(
    ({ id, attrs, name, quality, avatar }): Facade => [id, attrs, { name, quality, avatar, icon: avatar }],
  ),
  wing_words: words,
  wing_energy_words: {
    ...times(WingEnableType.WET_COUNT, slot => attributes.attr_name[AttributeType.AT_IGNORE_VAMPIRE + slot]!),
    '-2': say('等级', '等級', 'Lv.'),
  } as object as Record<string, Words>,
  /** Where gained experience sets out on the screen, and how it flies. */
  wing_exp_fly_word_pos: [350, 900] as [x: number, y: number],
  wing_label_list: [
    { duration: 0, props: { alpha: 1, scaleX: 0.6, scaleY: 0.6 } },
    { duration: 140, props: { y: -24, scaleX: 1.3, scaleY: 1.3 } },
    { duration: 360, props: { y: -56 } },
    { duration: 200, props: { y: -72, alpha: 0 } },
  ],
  /** By the number of the picture: 0 or absent is a pair of wings, 1 one piece such as a cape. */
  wing_type: { 3: 1, 6: 1 } as Record<string, number>,
}
