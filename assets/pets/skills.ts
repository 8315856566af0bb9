/*
 * Holds the pets' active and passive skills as rows of icon, texts and numbers. The sentence
 * templates come first because the rows of the actives share them: two attacks can have the same
 * sentence and differ in name, icon and figures. Their {p0} stays in the text as the place of a
 * percentage, and strengthOf works out such a percentage from the last two numbers of a row and a
 * level. Passive rows carry no figures, just the two attributes they act on.
 */
import { AttributeType as AT } from '../../src/declarations/attributes'
import { say, type Words } from '../kit/recipe'

const atOne = say(
  '对一名敌人造成相当于攻击{p0}%的伤害。',
  '對一名敵人造成相當於攻擊{p0}%的傷害。',
  'Hits one enemy with {p0}% of its attack.',
)
const atAll = say(
  '对所有敌人造成相当于攻击{p0}%的伤害。',
  '對所有敵人造成相當於攻擊{p0}%的傷害。',
  'Hits every enemy with {p0}% of its attack.',
)
const shield = say(
  '为主人套上护盾，最多吸收其{p0}%生命的伤害，持续3回合。',
  '為主人套上護盾，最多吸收其{p0}%生命的傷害，持續3回合。',
  'Shields you for 3 rounds against up to {p0}% of your health in damage.',
)
/**
 * Builds a whole sentence per language from the name of an attribute. The name is put in at once,
 * while {p0} has no dollar sign before it and so stays in the text as a placeholder.
 */
const raises = ({ zh, tw, en }: Words) =>
  say(
    `主人的${zh}提高{p0}%，持续3回合。`,
    `主人的${tw}提高{p0}%，持續3回合。`,
    `Raises your ${en} by {p0}% for 3 rounds.`,
  )
const lowers = ({ zh, tw, en }: Words) =>
  say(
    `最前面的敌人${zh}降低{p0}%，持续3回合。`,
    `最前面的敵人${tw}降低{p0}%，持續3回合。`,
    `Lowers the leading enemy's ${en} by {p0}% for 3 rounds.`,
  )
/**
 * The English names are in lower case because raises and lowers set them in mid-sentence, as in
 * "Raises your attack by {p0}%".
 */
const [attack, defense, speed] = [
  say('攻击', '攻擊', 'attack'),
  say('防御', '防禦', 'defense'),
  say('速度', '速度', 'speed'),
]

/** Its strength at its first level, and what each further one adds, are percents. */
type Active = [icon: number, name: Words, desc: Words, first: number, step: number]

/** By the id under which config_skill shows them. */
export const actives: Record<number, Active> = {
  1: [2, say('火球', '火球', 'Fireball'), atOne, 170, 25],
  2: [3, say('冰锥', '冰錐', 'Icicle'), atOne, 160, 25],
  3: [4, say('落雷', '落雷', 'Thunderbolt'), atOne, 200, 30],
  4: [8, say('飞叶', '飛葉', 'Razor Leaf'), atOne, 140, 20],
  5: [9, say('投石', '投石', 'Stone Throw'), atOne, 150, 20],
  11: [2, say('烈焰风暴', '烈焰風暴', 'Firestorm'), atAll, 130, 20],
  12: [3, say('暴风雪', '暴風雪', 'Blizzard'), atAll, 90, 15],
  13: [4, say('雷云', '雷雲', 'Thunderstorm'), atAll, 130, 20],
  14: [10, say('毒雾', '毒霧', 'Stink Cloud'), atAll, 85, 15],
  15: [9, say('地震', '地震', 'Earthquake'), atAll, 110, 15],
  21: [7, say('利爪', '利爪', 'Rending Claws'), atOne, 160, 25],
  22: [1, say('猛撞', '猛撞', 'Charge'), atOne, 150, 25],
  31: [
    5,
    say('治愈之歌', '治癒之歌', 'Healing Song'),
    say('为我方全体恢复{p0}%的生命。', '為我方全體恢復{p0}%的生命。', 'Heals your whole side by {p0}% of its health.'),
    3,
    1,
  ],
  32: [6, say('泡泡盾', '泡泡盾', 'Bubble'), shield, 4, 1],
  33: [6, say('黄金盾', '黃金盾', 'Golden Bubble'), shield, 6, 1],
  41: [12, say('战吼', '戰吼', 'War Cry'), raises(attack), 6, 1],
  42: [6, say('硬皮', '硬皮', 'Thick Skin'), raises(defense), 12, 3],
  43: [11, say('顺风', '順風', 'Tailwind'), raises(speed), 12, 3],
  51: [10, say('破甲', '破甲', 'Armor Crack'), lowers(defense), 14, 3],
  52: [10, say('墨汁', '墨汁', 'Ink Splash'), lowers(speed), 16, 3],
}

/** The shown pet levels that bring each level of a skill. */
export const ACTIVE_LEVELS = [1, 20, 40, 60, 80]
/**
 * Takes turns with ACTIVE_LEVELS: the active skill comes at 1, the passive at 10, the next step of
 * the active at 20, and so on up to 90.
 */
export const PASSIVE_LEVELS = [10, 30, 50, 70, 90]

/** In percent, at a skill level from 1. */
export function strengthOf(skill_id: number, level: number): number {
  // An id that actives lacks throws here, since undefined cannot be destructured.
  const [, , , first, step] = actives[skill_id]!
  // Level 1 gives the first strength unchanged. Skill 1 starts at 170 and has 170 + 25 * 4 = 270
  // at level 5.
  return first + step * (level - 1)
}

/** Each level raises a base attribute by a percentage, and adds to a second attribute. */
type Passive = [icon: number, name: Words, raised: AT, second: AT]

/**
 * The check at the end tests each row against Passive but keeps the exact keys in the type, so a
 * misspelt key elsewhere fails to compile.
 */
export const passives = {
  fierce: [13, say('野性', '野性', 'Wild Side'), AT.AT_ATTACK, AT.AT_DAMAGE_ADD],
  hardy: [14, say('生机', '生機', 'Vigor'), AT.AT_HP, AT.AT_DAMAGE_SUB],
  armored: [15, say('坚甲', '堅甲', 'Hard Shell'), AT.AT_DEFENSE, AT.AT_DAMAGE_SUB],
  swift: [16, say('轻盈', '輕盈', 'Light Feet'), AT.AT_ATTACK_SPEED, AT.AT_SHUN],
  keen: [17, say('锐眼', '銳眼', 'Keen Eye'), AT.AT_ATTACK, AT.AT_CRIT],
  mighty: [18, say('巨力', '巨力', 'Heavyweight'), AT.AT_HP, AT.AT_XUANYUN],
} satisfies Record<string, Passive>
