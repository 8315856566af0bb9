/*
 * Names the attributes in three languages and says how each is shown and how much it adds to
 * fighting capacity. An attribute's place in the list is its number, and its bonus has that number
 * plus a fixed offset. The names, the percent flags and the capacity factors all rest on this
 * numbering, so a new attribute must stand at the place its enum number gives it. Other tables,
 * such as the one for chests, take their names from here.
 */
import {
  ATTRIBUTE_FIELDS,
  type AttributeField,
  AttributeType,
  BASE_ATTRIBUTES,
  SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS,
  CAPACITY_ATTR_INDEX,
} from '../../../src/declarations/attributes'
import { say, type Words } from '../../kit/recipe'

/** In the order of `AttributeType`. */
const attributes = [
  say('速度', '速度', 'Speed'),
  say('生命', '生命', 'Health'),
  say('攻击', '攻擊', 'Attack'),
  say('防御', '防禦', 'Defense'),
  say('吸血', '吸血', 'Life steal'),
  say('反击', '反擊', 'Counter'),
  say('连击', '連擊', 'Combo'),
  say('闪避', '閃避', 'Dodge'),
  say('暴击', '暴擊', 'Critical'),
  say('击晕', '擊暈', 'Stun'),
  say('抗吸血', '抗吸血', 'Anti-steal'),
  say('抗反击', '抗反擊', 'Anti-counter'),
  say('抗连击', '抗連擊', 'Anti-combo'),
  say('抗闪避', '抗閃避', 'Accuracy'),
  say('抗暴击', '抗暴擊', 'Anti-crit'),
  say('抗击晕', '抗擊暈', 'Anti-stun'),
  say('暴伤', '暴傷', 'Crit damage'),
  say('韧性', '韌性', 'Toughness'),
  say('增伤', '增傷', 'Damage up'),
  say('减伤', '減傷', 'Damage cut'),
  say('迟缓', '遲緩', 'Slow'),
  say('重伤', '重傷', 'Anti-heal'),
  say('恢复', '恢復', 'Healing'),
  say('猎魔', '獵魔', 'Vs. monsters'),
  say('掠夺', '掠奪', 'Plunder'),
  say('斗技', '鬥技', 'Duel damage'),
  say('疾行', '疾行', 'Haste'),
]

/** What the special attributes of equipment do. */
const effects: Record<number, Words> = {
  [AttributeType.AT_VAMPIRE]: say('造成伤害时回复生命', '造成傷害時回復生命', 'Heals you for part of your damage'),
  [AttributeType.AT_ANTI_ATTACK]: say('受到攻击时有概率还击', '受到攻擊時有機率還擊', 'May strike back when hit'),
  [AttributeType.AT_DOUBLE_ATTACK]: say('攻击后有概率再攻击一次', '攻擊後有機率再攻擊一次', 'May strike once more'),
  [AttributeType.AT_SHUN]: say('有概率躲开敌人的攻击', '有機率躲開敵人的攻擊', 'May dodge an attack'),
  [AttributeType.AT_CRIT]: say('有概率造成更高伤害', '有機率造成更高傷害', 'May hit much harder'),
  [AttributeType.AT_XUANYUN]: say('有概率让敌人停手一回合', '有機率讓敵人停手一回合', 'May stun the enemy for a turn'),
  [AttributeType.AT_IGNORE_VAMPIRE]: say('敌人更难吸血', '敵人更難吸血', 'The enemy steals less life'),
  [AttributeType.AT_IGNORE_ANTI_ATTACK]: say('敌人更难反击', '敵人更難反擊', 'The enemy counters less'),
  [AttributeType.AT_IGNORE_DOUBLE_ATTACK]: say('敌人更难连击', '敵人更難連擊', 'The enemy combos less'),
  [AttributeType.AT_IGNORE_SHUN]: say('敌人更难闪避', '敵人更難閃避', 'The enemy dodges less'),
  [AttributeType.AT_IGNORE_CRIT]: say('敌人更难暴击', '敵人更難暴擊', 'The enemy crits less'),
  [AttributeType.AT_IGNORE_XUANYUN]: say('自己更难被击晕', '自己更難被擊暈', 'You are harder to stun'),
}

/**
 * Derives the bonus name in each language, so a renamed attribute needs no second edit.
 */
const bonus = ({ zh, tw, en }: Words) => say(`${zh}加成`, `${tw}加成`, `${en} bonus`)

/** Each attribute's name, that of its bonus, and the fighting capacity's. */
const names: Record<number, Words> = {
  ...Object.fromEntries(
    attributes.flatMap((name, type) => [
      [type, name],
      [BONUS + type, bonus(name)],
    ]),
  ),
  [CAPACITY_ATTR_INDEX]: say('战力', '戰力', 'Power'),
}

/** Base attributes count by themselves, the others by how much more they make of all. */
const flat = { attack_speed: 3, hp: 0.25, attack: 2.5, defense: 2.5 } as Partial<Record<AttributeField, number>>
/**
 * The index in ATTRIBUTE_FIELDS serves as the attribute's number here. Health, a base attribute,
 * gets [0.25, 0], and each one past the base attributes gets [0.05, 0.00004]. A new base attribute
 * needs its own entry in flat, or its first factor is undefined.
 */
const factors = Object.fromEntries(
  ATTRIBUTE_FIELDS.map((field, type) => [field, type < BASE_ATTRIBUTES ? [flat[field]!, 0] : [0.05, 0.00004]]),
) as Record<AttributeField, [flat: number, percent: number]>

/**
 * The three name tables are one and the same object, while attr_effect_name is a copy in which
 * twelve special attributes have a description instead of their name. In percent_attr_effect,
 * speed is listed only through its bonus, but life steal both by itself and through its bonus. As
 * these values are ten-thousandths, 2500 means 25%.
 */
export default {
  attr_name: names,
  attr_name_2: names,
  attr_name_3: names,
  attr_effect_name: { ...names, ...effects },
  /** Chances and strengths are ten-thousandths, and so is every bonus. */
  percent_attr_effect: Object.fromEntries(
    attributes.flatMap((_, type) => [...(type < AttributeType.AT_VAMPIRE ? [] : [[type, 1]]), [BONUS + type, 1]]),
  ) as Record<number, 1>,
  fighting_capacity_factor: factors,
  /** Seconds: how long the main screen rests on a page of attributes, and how long it turns. */
  attr_box_tween_loop_time: 5,
  attr_box_tween_time: 0.3,
}
