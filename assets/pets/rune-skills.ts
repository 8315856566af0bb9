import { AttributeType as AT } from '../../src/declarations/attributes'
import { say, type Words } from '../kit/recipe'

/** In place of an attribute: the strength of the pet's active skill. */
export const SKILL_POWER = -1

interface RuneSkill {
  name: Words
  desc: Words
  glyph: string
  color: string
  /** At the first level; the others have two and three times as much. */
  percents: number[]
  flat?: number
  /** What its first percentage raises while the pet fights. */
  in_fight?: AT | typeof SKILL_POWER
}

const [RED, GREEN, BLUE, GOLD, VIOLET] = ['#e0503a', '#58bd3a', '#2f93ee', '#e8a020', '#9850e6']

const fighting = (in_fight: RuneSkill['in_fight'], percent: number, glyph: string, color: string) => ({
  in_fight,
  percents: [percent],
  glyph,
  color,
})

/** By their id. What 1, 2, 5, 21 and 28 add to a pet's attributes is among the rules that client and server share. */
export const runeSkills: Record<number, RuneSkill> = {
  1: {
    name: say('疾风', '疾風', 'Gale'),
    desc: say('速度提高{p0}%，再提高{p1}点。', '速度提高{p0}%，再提高{p1}點。', 'Speed +{p0}% and +{p1}'),
    glyph: 'wingfoot',
    color: BLUE,
    percents: [3],
    flat: 8,
  },
  2: {
    name: say('活力', '活力', 'Vitality'),
    desc: say('生命提高{p0}%，再提高{p1}点。', '生命提高{p0}%，再提高{p1}點。', 'Health +{p0}% and +{p1}'),
    glyph: 'heart-plus',
    color: GREEN,
    percents: [4],
    flat: 200,
  },
  3: {
    name: say('会心', '會心', 'True Aim'),
    desc: say('战斗中暴击概率提高{p0}%。', '戰鬥中暴擊機率提高{p0}%。', 'Lands critical hits {p0}% more often.'),
    ...fighting(AT.AT_CRIT, 6, 'bullseye', RED),
  },
  4: {
    name: say('连爪', '連爪', 'Flurry'),
    desc: say('战斗中连击概率提高{p0}%。', '戰鬥中連擊機率提高{p0}%。', 'Strikes again {p0}% more often.'),
    ...fighting(AT.AT_DOUBLE_ATTACK, 6, 'triple-scratches', GOLD),
  },
  5: {
    name: say('利齿', '利齒', 'Sharp Teeth'),
    desc: say(
      '暴击概率提高{p0}%，攻击提高{p1}点。',
      '暴擊機率提高{p0}%，攻擊提高{p1}點。',
      'Lands critical hits {p0}% more often. Attack +{p1}',
    ),
    ...fighting(AT.AT_CRIT, 2, 'fangs', RED),
    flat: 25,
  },
  6: {
    name: say('嗜血', '嗜血', 'Thirst'),
    desc: say(
      '普通攻击伤害的{p0}%转为自身生命。',
      '普通攻擊傷害的{p0}%轉為自身生命。',
      'Heals itself by {p0}% of the damage of its plain attacks.',
    ),
    ...fighting(AT.AT_VAMPIRE, 10, 'drop', VIOLET),
  },
  7: {
    name: say('残影', '殘影', 'Blur'),
    desc: say('战斗中闪避概率提高{p0}%。', '戰鬥中閃避機率提高{p0}%。', 'Dodges {p0}% more often.'),
    ...fighting(AT.AT_SHUN, 5, 'dodging', BLUE),
  },
  8: {
    name: say('震慑', '震懾', 'Daze'),
    desc: say('击晕敌人的概率提高{p0}%。', '擊暈敵人的機率提高{p0}%。', 'Stuns its target {p0}% more often.'),
    ...fighting(AT.AT_XUANYUN, 3, 'knocked-out-stars', GOLD),
  },
  9: {
    name: say('再生', '再生', 'Regrowth'),
    desc: say('每回合恢复{p0}%的生命。', '每回合恢復{p0}%的生命。', 'Regains {p0}% of its health after each round.'),
    ...fighting(AT.AT_RECOVER, 2, 'sprout', GREEN),
  },
  10: {
    name: say('凶猛', '凶猛', 'Savage'),
    desc: say('暴击伤害提高{p0}%。', '暴擊傷害提高{p0}%。', 'Its critical hits deal {p0}% more damage.'),
    ...fighting(AT.AT_TYRANNY, 15, 'wolf-head', RED),
  },
  11: {
    name: say('坚韧', '堅韌', 'Grit'),
    desc: say('受到的暴击伤害降低{p0}%。', '受到的暴擊傷害降低{p0}%。', 'Takes {p0}% less damage from critical hits.'),
    ...fighting(AT.AT_CHARITY, 10, 'checked-shield', BLUE),
  },
  12: {
    name: say('猎手', '獵手', 'Hunter'),
    desc: say('对怪物的伤害提高{p0}%。', '對怪物的傷害提高{p0}%。', 'Deals {p0}% more damage to monsters.'),
    ...fighting(AT.AT_BULLY, 8, 'paw-print', GREEN),
  },
  13: {
    name: say('斗士', '鬥士', 'Duelist'),
    desc: say(
      '对玩家和战宠的伤害提高{p0}%。',
      '對玩家和戰寵的傷害提高{p0}%。',
      'Deals {p0}% more damage to players and pets.',
    ),
    ...fighting(AT.AT_GLADIATOR, 8, 'crossed-swords', GOLD),
  },
  14: {
    name: say('灵性', '靈性', 'Spirit'),
    desc: say('主动技能的效果提高{p0}%。', '主動技能的效果提高{p0}%。', 'Its active skill is {p0}% stronger.'),
    ...fighting(SKILL_POWER, 8, 'magic-swirl', VIOLET),
  },
  21: {
    name: say('磐石', '磐石', 'Boulder'),
    desc: say('速度降低{p0}%，生命提高{p1}%。', '速度降低{p0}%，生命提高{p1}%。', 'Speed -{p0}%, health +{p1}%'),
    glyph: 'rock',
    color: GOLD,
    percents: [2, 10],
  },
  28: {
    name: say('狂怒', '狂怒', 'Fury'),
    desc: say('攻击提高{p0}%。', '攻擊提高{p0}%。', 'Attack +{p0}%'),
    glyph: 'flame',
    color: RED,
    percents: [6],
  },
}
