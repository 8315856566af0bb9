/*
 * Supplies the figures and lists behind the mount screens: prices, costs by level, draws,
 * advancing and looks. Much of it is derived at load time from the herd and the skins, so a new
 * breed or skin shows up here by itself. Most lists are read by index, which is why several carry
 * an entry for 0.
 */
import { AttributeType } from '../../src/declarations/attributes'
import type { AdvanceConfig, DrawConfig, FacadeConfig, FacadeModelConfig } from '../../src/declarations/features/mounts'
import { StructSize } from '../../src/net/StructSize'
import { say } from '../kit/recipe'
import { FIRST_STALLS, herd, skins } from '../mounts/herd'
import words from '../mounts/words'

const [FOOD, SADDLE, HORSESHOE] = [2006, 3012, 3013]
/**
 * Sets the length of upgrade_info and of each row in sell_info: 61 entries, for the levels 0 to
 * 60.
 */
const TOP_LEVEL = 60

/**
 * Counts from 0 to last, both included, so upTo(5) has six entries and an index equals its level,
 * slot or color.
 */
const upTo = (last: number) => Array.from({ length: last + 1 }, (_, i) => i)
/**
 * Rounds to the nearest ten. An upgrade from the formula costs 19 at level 1, which becomes 20,
 * and 36 at level 2, which becomes 40.
 */
const tens = (num: number) => 10 * Math.round(num / 10)

/** By the color that is left behind. */
const advanceCosts: [item_id: number, count: number][] = [
  [SADDLE, 3],
  [SADDLE, 12],
  [SADDLE, 30],
  [SADDLE, 70],
  [HORSESHOE, 1],
]
/**
 * AT_VAMPIRE and AT_XUANYUN serve as the two ends of a range: score_config covers all numbers from
 * one to the other, including types that are not named here.
 */
const { AT_HP, AT_ATTACK, AT_DEFENSE, AT_VAMPIRE, AT_XUANYUN } = AttributeType

/**
 * Stall prices are 0 below FIRST_STALLS, then 10, 20 and so on. Index 0 of drawn_mounts is empty,
 * as color 0 fails the filter. A breed without a next one gets no advance row, and one with a next
 * needs a color from 0 to 4 to find its cost. Looks are numbered from 1 by their place in skins,
 * alike in both facade tables.
 */
export default {
  words,
  tab_btn_words: [
    say('坐骑', '坐騎', 'Mounts'),
    say('觅食', '覓食', 'Forage'),
    say('驯服', '馴服', 'Tame'),
    say('外观', '外觀', 'Looks'),
  ],
  warehouse_buy_info: upTo(StructSize.MAX_MOUNT_NUM).map(slot => 10 * Math.max(0, slot - FIRST_STALLS + 1)),
  /** The mount level at which each explore slot opens. */
  explore_levels: [0, 5, 15, 30],
  explore_speed: [60, 75, 90, 110, 140],
  max_explore_food: 1500,
  food_item_id: FOOD,
  upgrade_info: upTo(TOP_LEVEL).map(level => level && tens(10 + 5 * level + 4 * level ** 2)),
  score_config: Object.fromEntries([
    ...[AT_HP, AT_ATTACK, AT_DEFENSE].map(type => [type, [100, 100]]),
    ...upTo(AT_XUANYUN - AT_VAMPIRE).map(i => [AT_VAMPIRE + i, [100, 150]]),
  ]) as Record<string, [number, number]>,
  mount_buy_item_id: SADDLE,
  mount_price: [5, 15, 40, 100, 240],
  mount_draw: [
    [2000, 0, 1, 10, [58, 30, 9.5, 2.2, 0.3]],
    [0, 20, 5, 30, [0, 55, 32, 10, 3]],
  ] as DrawConfig[],
  /** By color. */
  drawn_mounts: upTo(5).map(color =>
    Object.keys(herd)
      .map(Number)
      .filter(id => color && herd[id]!.color === color),
  ),
  mount_draw_item_info: [HORSESHOE, 100] as [item_id: number, full_score: number],
  sell_info: [40, 130, 360, 950, 2400].map(food => upTo(TOP_LEVEL).map(level => tens(food * (1 + level / 30)))),
  mount_advance: Object.entries(herd).flatMap(([id, { color, next }]): AdvanceConfig[] =>
    next ? [[Number(id), next, advanceCosts[color]!]] : [],
  ),
  mount_swallow: { swallow_open_quality: [5], swallow_quality: [2, 3, 4, 5] },
  mount_facade_info: skins.map(({ item_id, attrs }, index): FacadeConfig => [index + 1, item_id, attrs]),
  mount_facade_model_info: Object.fromEntries(
    skins.map(({ res_id, avatar }, index) => [index + 1, { res_id, avatar, idle_anim: 'stat3' }]),
  ) as Record<number, FacadeModelConfig>,
}
