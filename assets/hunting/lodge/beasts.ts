/*
 * Turns eight compact rows into the rare beasts, and these into the tables under `beasts`. Texts,
 * skill strengths and model scale are made beast by beast, whereas the costs of stars and levels
 * and the chips for a conversion are listed by quality. Beast ids and skill ids both come from the
 * place of a row, so a new beast belongs at the end; anywhere else it would renumber those behind
 * it.
 */
import { AttributeType as AT, SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../../src/declarations/attributes'
import type { Words } from '../../kit/recipe'
import { Skill } from '../../skills'
import { told } from '../animals'
import { type Pair, WILD_HEART } from './goods'

/** The last has no price for the next. */
type Star = [cap: number, skill_level: number, cost?: Pair]

/** In a fight it is `effect`, with `percent` at the middle level. */
type Talent = [effect: Skill, percent: number, picture: string, name: string, desc: string]
/**
 * The first of `attrs` is shifted by `BONUS` when the beast is built, and the second is used as it
 * stands.
 */
type Row = [
  picture: string,
  hue: number,
  aura: string,
  quality: number,
  ground: number,
  size: number,
  attrs: [bonus: AT, talent: AT],
  name: string,
  desc: string,
  skill: Talent,
]

// biome-ignore format: a beast, then its skill
const rows: Row[] = [
  ['parrot', 0, '#8ff6f2', 3, 0, 95, [AT.AT_ATTACK, AT.AT_DOUBLE_ATTACK], '疾风鹦鹉|疾風鸚鵡|Gale Macaw', '话音未落，它已飞回来了。|話音未落，牠已飛回來了。|It is back before its own echo.',
    [Skill.Haste, 30, 'dashing-away', '顺风|順風|Tailwind', '你的速度提高{p0}%|你的速度提高{p0}%|your speed rises by {p0}%']],
  ['sauropod', 110, '#c4f58e', 3, 0, 900, [AT.AT_DEFENSE, AT.AT_IGNORE_CRIT], '苔背龙|苔背龍|Mossback', '打个盹，背上就长出一片草原。|打個盹，背上就長出一片草原。|One nap, and a meadow grows on its back.',
    [Skill.Armor, 30, 'shield', '苔甲|苔甲|Moss Armor', '你的防御提高{p0}%|你的防禦提高{p0}%|your defense rises by {p0}%']],
  ['t-rex', 14, '#ffb060', 4, 0, 700, [AT.AT_ATTACK, AT.AT_CRIT], '赤焰暴龙|赤焰暴龍|Ember Rex', '手很短，脾气更短。|手很短，脾氣更短。|Short arms, shorter temper.',
    [Skill.Strength, 20, 'collision', '战吼|戰吼|War Roar', '你的攻击提高{p0}%|你的攻擊提高{p0}%|your attack rises by {p0}%']],
  ['octopus', 275, '#c9a0ff', 4, 1, 420, [AT.AT_HP, AT.AT_IGNORE_SHUN], '墨沼海妖|墨沼海妖|Bog Kraken', '八只手，全都不肯松开。|八隻手，全都不肯鬆開。|Eight arms, and none of them lets go.',
    [Skill.Mud, 30, 'spider-web', '缠绕|纏繞|Entangle', '对手的速度降低{p0}%|對手的速度降低{p0}%|your foe is {p0}% slower']],
  ['bat', 350, '#ff8f9c', 4, 2, 160, [AT.AT_HP, AT.AT_VAMPIRE], '红月蝠|紅月蝠|Redmoon Bat', '倒着看世界，看得更清楚。|倒著看世界，看得更清楚。|Finds that the world makes more sense upside down.',
    [Skill.Thirst, 8, 'drop-of-blood', '月下之吻|月下之吻|Moon Bite', '你的吸血提高{p0}%|你的吸血提高{p0}%|you gain {p0}% life steal']],
  ['poodle', 0, '#bfe4ff', 5, 3, 180, [AT.AT_DEFENSE, AT.AT_SHUN], '踏云犬|踏雲犬|Cloud Hound', '没人分得清哪里是毛，哪里是云。|沒人分得清哪裡是毛，哪裡是雲。|Nobody knows where the fur ends and the cloud begins.',
    [Skill.Nimbleness, 8, 'cloud', '云隐|雲隱|Cloud Veil', '你的闪避提高{p0}%|你的閃避提高{p0}%|you gain {p0}% dodge']],
  ['phoenix-bird', 0, '#ffd23e', 5, 2, 320, [AT.AT_HP, AT.AT_CRIT], '朝阳凤凰|朝陽鳳凰|Dawn Phoenix', '每天早上都是新的自己。|每天早上都是新的自己。|Wakes up as good as new, every morning.',
    [Skill.Glare, 10, 'sun', '耀目|耀目|Dazzle', '对手被暴击的概率提高{p0}%|對手被暴擊的機率提高{p0}%|your foe takes {p0}% more critical hits']],
  ['dragon', 0, '#ffe76a', 6, 4, 1200, [AT.AT_ATTACK, AT.AT_ANTI_ATTACK], '碧玉神龙|碧玉神龍|Jade Dragon', '它来吃诱饵，只是给你面子。|牠來吃誘餌，只是給你面子。|Takes the bait purely out of politeness.',
    [Skill.Fear, 30, 'high-voltage', '龙威|龍威|Dragon Awe', '对手的防御降低{p0}%|對手的防禦降低{p0}%|your foe has {p0}% less defense']],
]

/**
 * The parrot becomes 7101 with skill 1, the dragon 7108 with skill 8.
 */
const FIRST_ID = 7101
/**
 * Serves both as the stars of a beast and as the levels of its skill, so the two have the same
 * count.
 */
const STARS = [0, 1, 2, 3, 4]
const LEVELS_A_STAR = 5
/**
 * The rows begin at quality 3, but the tables are read by position, so the lower qualities need
 * their entries too.
 */
const QUALITIES = [0, 1, 2, 3, 4, 5, 6]
/** The level at which a skill has the power that its row names. */
export const MIDDLE_SKILL_LEVEL = 2

/**
 * Splits the piped text first, because each language needs its own sentence around it, then joins
 * the results with bars for `told` to split again. A row therefore gives only a clause, without a
 * capital or a full stop. `{p0}` has no dollar sign and passes through as plain text.
 */
function opening(desc: string): Words {
  const { zh, tw, en } = told(desc)
  return told(`战斗前3回合，${zh}。|戰鬥前3回合，${tw}。|For the first 3 rounds of a fight, ${en}.`)
}

/** Each lives on its `ground` and on all further ones. */
export const rareBeasts = rows.map(([picture, hue, aura, quality, ground, size, attrs, name, desc, skill], place) => {
  const [effect, percent, sign, skill_name, skill_desc] = skill
  // Gifts grow with quality: at 3 the values are 60 and 15, at 6 they are 120 and 30, and each
  // upgrade value is a fifth of its base. The skill percentages run evenly through the named one
  // at level 2: a 30 becomes 15, 22.5, 30, 37.5, 45.
  return {
    id: FIRST_ID + place,
    picture,
    hue,
    aura,
    quality,
    ground,
    size,
    name: told(name),
    desc: told(desc),
    gifts: {
      skill_id: place + 1,
      rba_id1: BONUS + attrs[0],
      rba_value1: 20 * quality,
      rba_upgrade1: 4 * quality,
      rba_id2: attrs[1] as number,
      rba_value2: 5 * quality,
      rba_upgrade2: quality,
    },
    skill: {
      effect,
      sign,
      name: told(skill_name),
      desc: opening(skill_desc),
      percents: STARS.map(level => (percent * (level + 2)) / (MIDDLE_SKILL_LEVEL + 2)),
    },
  }
})

/**
 * Entries with the same key would overwrite each other, so the key must be unique to a beast, as
 * its id and its skill id are.
 */
const byBeast = <T>(entry: (beast: (typeof rareBeasts)[number]) => [number, T]): Record<number, T> =>
  Object.fromEntries(rareBeasts.map(entry))

/**
 * `upgrade_info` has 5 * 5 - 1 = 24 steps, one fewer than the levels, and they cost 4 to 27 chips
 * at every quality. `skill_info` is a plain list in row order, so skill 1 stands at index 0.
 */
export const beasts = {
  rare_beast_open_kaifu_day: 0,
  rare_beast: {
    upgrade_star_info: QUALITIES.map(quality =>
      STARS.map((star): Star => {
        // Each star allows five more levels, and its price rises with star and quality: a dragon
        // of quality 6 pays 6, 12, 18 and 24.
        const [cap, cost]: [number, Pair] = [LEVELS_A_STAR * (star + 1), [WILD_HEART, quality * (star + 1)]]
        // The last star, with its cap of 25, leaves the price out altogether, since no star
        // follows it.
        return star < STARS.length - 1 ? [cap, star, cost] : [cap, star]
      }),
    ),
    upgrade_info: QUALITIES.map(() =>
      Array.from({ length: STARS.length * LEVELS_A_STAR - 1 }, (_, level): [chips: number] => [4 + level]),
    ),
    skill_res: byBeast(({ gifts: { skill_id }, skill: { name, desc } }) => [
      skill_id,
      { name, desc, icon: `res/icon/lodge/skill${skill_id}.png` },
    ]),
    skill_info: rareBeasts.map(({ skill }): [effect: number, params: number[][]] => [
      skill.effect,
      skill.percents.map(percent => [percent]),
    ]),
    rare_beast_model_fix: byBeast<{ scale?: number; pos_x?: number; pos_y?: number }>(({ id }) => [
      id,
      { scale: 0.86 },
    ]),
    /** The rarer, the more: they come so much less often. */
    rare_beast_convert_chip: [10, 10, 10, 10, 12, 16, 24],
  },
}
