/*
 * Sets what infusing a soul into each equipment position gives and costs, together with the texts
 * of that screen. One soul is written per position, and the export spreads it into a row for each
 * level, with the value growing evenly and the costs coming from costOf. The descriptions are
 * taken from the same list, so bonuses and texts stay matched by index. A soul's place in the list
 * is its position, so reordering the list would move bonuses to other equipment.
 */
import type { ItemCost } from '../../../../src/box/InjectSoulData'
import { AttributeType as Type } from '../../../../src/declarations/attributes'
import { MoneyID } from '../../../../src/declarations/money'
import { ATTACK_FIRE, DEFENCE_FIRE, LUCK_FIRE, SOUL, SOUL_FIRE } from '../../../items/souls'
import { lacking } from '../../../kit/left'
import { say, type Words } from '../../../kit/recipe'

/**
 * Levels 0 to 10. The last one has costs too, because costOf runs for every row.
 */
const LEVELS = 11
/**
 * In seconds, so an infusion of two hours is 7200 and the limit of 24 hours is 86400. The texts 6,
 * 7 and 11 of confirm_word spell out these 2 and 24 hours, so they must change along with the
 * durations.
 */
const HOUR = 3600

/** Adds a plain value to one attribute, or raises attributes by a share. */
enum Kind {
  /**
   * The number itself is written as the first entry of each level's row, so renumbering the kinds
   * changes the table.
   */
  Plain = 0,
  Share = 1,
}

interface Soul {
  kind: Kind
  /**
   * Several types share one value: the armor's soul lists four, and its 100 at level 0 holds for
   * all of them. The array is not copied, so all the rows of a soul hold the same one.
   */
  types: Type[]
  /** At level 0, and what each level adds. */
  value: [first: number, growth: number]
  /**
   * The fire that costOf asks for beside SOUL_FIRE from level 2 on.
   */
  fire: number
  desc: Words
}
/**
 * The numbers and the texts go by order alone, and the compiler can't notice two of them swapped:
 * first before growth, then simplified, traditional and English text.
 */
const soul = (
  kind: Kind,
  types: Type[],
  first: number,
  growth: number,
  fire: number,
  zh: string,
  tw: string,
  en: string,
): Soul => ({ kind, types, value: [first, growth], fire, desc: say(zh, tw, en) })

/** In the order of the positions. */
const souls = [
  soul(
    Kind.Share,
    [Type.AT_ATTACK],
    200,
    80,
    ATTACK_FIRE,
    '好战的灵魂住进武器，让攻击更上一层。',
    '好戰的靈魂住進武器，讓攻擊更上一層。',
    'A soul that loves to fight moves in and raises your attack.',
  ),
  soul(
    Kind.Share,
    [Type.AT_DEFENSE],
    200,
    80,
    DEFENCE_FIRE,
    '稳重的灵魂守着盾牌，让防御更上一层。',
    '穩重的靈魂守著盾牌，讓防禦更上一層。',
    'A calm soul keeps the shield and raises your defense.',
  ),
  soul(
    Kind.Plain,
    [Type.AT_CRIT],
    100,
    50,
    LUCK_FIRE,
    '项链里的灵魂总能看见破绽。',
    '項鍊裡的靈魂總能看見破綻。',
    'The soul in your necklace sees every weak spot.',
  ),
  soul(
    Kind.Plain,
    [Type.AT_IGNORE_CRIT],
    100,
    50,
    DEFENCE_FIRE,
    '护腕里的灵魂替你挡开要害一击。',
    '護腕裡的靈魂替你擋開要害一擊。',
    'The soul in your bracer turns the worst blows aside.',
  ),
  soul(
    Kind.Plain,
    [Type.AT_DOUBLE_ATTACK],
    100,
    50,
    LUCK_FIRE,
    '戒指里的灵魂性子很急，总想再来一下。',
    '戒指裡的靈魂性子很急，總想再來一下。',
    'The soul in your ring is impatient: it wants to strike again.',
  ),
  soul(
    Kind.Plain,
    [Type.AT_SHUN],
    100,
    50,
    LUCK_FIRE,
    '披风里的灵魂喜欢和敌人捉迷藏。',
    '披風裡的靈魂喜歡和敵人捉迷藏。',
    'The soul in your cloak plays hide and seek with enemies.',
  ),
  soul(
    Kind.Share,
    [Type.AT_HP],
    200,
    80,
    DEFENCE_FIRE,
    '温暖的灵魂住进头盔，让生命更加旺盛。',
    '溫暖的靈魂住進頭盔，讓生命更加旺盛。',
    'A warm soul moves into your helmet and raises your health.',
  ),
  soul(
    Kind.Share,
    [Type.AT_ATTACK_SPEED, Type.AT_HP, Type.AT_ATTACK, Type.AT_DEFENSE],
    100,
    40,
    DEFENCE_FIRE,
    '古老的灵魂与铠甲合而为一，各方面都更出色。',
    '古老的靈魂與鎧甲合而為一，各方面都更出色。',
    'An ancient soul joins your armor, and all your stats rise.',
  ),
  soul(
    Kind.Plain,
    [Type.AT_ATTACK],
    100,
    150,
    ATTACK_FIRE,
    '手套里的灵魂帮你把剑握得更紧。',
    '手套裡的靈魂幫你把劍握得更緊。',
    'The soul in your gloves tightens your grip.',
  ),
  soul(
    Kind.Plain,
    [Type.AT_HP],
    800,
    1200,
    DEFENCE_FIRE,
    '腰带里的灵魂胃口很好，身体也好。',
    '腰帶裡的靈魂胃口很好，身體也好。',
    'The soul in your belt eats well, and so you are well.',
  ),
  soul(
    Kind.Plain,
    [Type.AT_DEFENSE],
    80,
    120,
    DEFENCE_FIRE,
    '护腿里的灵魂站得稳，不怕推。',
    '護腿裡的靈魂站得穩，不怕推。',
    'The soul in your greaves stands firm.',
  ),
  soul(
    Kind.Plain,
    [Type.AT_ATTACK_SPEED],
    20,
    15,
    ATTACK_FIRE,
    '鞋子里的灵魂总想跑在最前面。',
    '鞋子裡的靈魂總想跑在最前面。',
    'The soul in your boots always runs ahead.',
  ),
]

/**
 * The costs of one infusion at a level; each item appears only from the level that needs it, as an
 * empty spread leaves no entry. Level 0 takes 1 SOUL_FIRE and 500 coins. Level 2 takes 2
 * SOUL_FIRE, 1 of the soul's own fire and 1500 coins. Level 8 takes 5 SOUL_FIRE, 3 of its own
 * fire, 4 SOUL and 4500 coins.
 */
function costOf(fire: number, level: number): ItemCost[] {
  // Goes up at levels 3, 6 and 9, and raises the soul's own fire and SOUL together.
  const more = Math.floor(level / 3)
  return [
    [SOUL_FIRE, 1 + Math.floor(level / 2)],
    ...(level >= 2 ? ([[fire, 1 + more]] as ItemCost[]) : []),
    ...(level >= 8 ? ([[SOUL, 2 * more]] as ItemCost[]) : []),
    [MoneyID.Coin, 500 * (level + 1)],
  ]
}

/**
 * A value is first + growth * level, so the weapon's soul goes from 200 to 1000 at level 10, and
 * the belt's from 800 to 12800. The last entry of a row rises from 4 to 24. The four fires stand
 * both in inject_soul_material_trans and in material_trans_show_id, so a new one has to be added
 * to both.
 */
export default {
  inject_soul: souls.map(({ kind, types, value: [first, growth], fire }) =>
    Array.from({ length: LEVELS }, (_, level): [number, number[], number, ItemCost[], number] => [
      kind,
      types,
      first + growth * level,
      costOf(fire, level),
      4 + 2 * level,
    ]),
  ),
  inject_soul_name: [
    '{p0}',
    say('{p0}加成', '{p0}加成', '{p0} bonus'),
    say('全基础加成', '全基礎加成', 'All base stats'),
  ],
  inject_soul_desc: souls.map(({ desc }) => desc),
  open_level: 12,
  open_task: 0,
  max_inject_soul_count: 6,
  inject_soul_duration: 2 * HOUR,
  max_inject_soul_duration: 24 * HOUR,
  add_duration_level_gold_map: [
    [1, 10],
    [4, 20],
    [8, 40],
  ] as [level: number, gold: number][],
  trans_material_id: SOUL,
  inject_soul_material_trans: [
    [SOUL_FIRE, [[SOUL, 3]]],
    [ATTACK_FIRE, [[SOUL, 4]]],
    [DEFENCE_FIRE, [[SOUL, 4]]],
    [LUCK_FIRE, [[SOUL, 4]]],
  ] as [item_id: number, materials: ItemCost[]][],
  material_trans_show_id: [SOUL_FIRE, ATTACK_FIRE, DEFENCE_FIRE, LUCK_FIRE],

  words: {
    1: say('注灵消耗', '注靈消耗', 'Cost per infusion'),
    2: '{p0}/{p1}',
    3: say('注灵等级 {p0}/{p1}', '注靈等級 {p0}/{p1}', 'Level {p0}/{p1}'),
    4: say('注灵部位 {p0}/{p1}', '注靈部位 {p0}/{p1}', 'Active {p0}/{p1}'),
    5: say('生效中，剩余', '生效中，剩餘', 'Active for'),
    6: say('当前状态', '目前狀態', 'Status'),
    7: say('未生效', '未生效', 'Inactive'),
    8: say('需要', '需要', 'Needs'),
    9: say('装备注灵', '裝備注靈', 'Infusion'),
    10: say('材料转换', '材料轉換', 'Convert Soul Fire'),
  } as Record<number, Words | string>,
  tip_word: {
    1: lacking(),
    2: lacking(),
    3: say('该部位没有注灵', '該部位沒有注靈', 'This slot has no active infusion'),
    4: say(
      '该部位已满级，且同时注灵的部位已达上限',
      '該部位已滿級，且同時注靈的部位已達上限',
      'This infusion is at its top level, and no more slots can be active',
    ),
    5: say(
      '注灵等级和时间都已达上限',
      '注靈等級和時間都已達上限',
      'This infusion is at its top level and its time limit',
    ),
    6: say('同时注灵的部位已达上限', '同時注靈的部位已達上限', 'No more slots can be active at once'),
    7: say('注灵时间已达上限', '注靈時間已達上限', 'This infusion is at its time limit'),
    8: say('请输入数字', '請輸入數字', 'Enter a number'),
  } as Record<number, Words>,
  confirm_word: {
    1: say(
      '停止后剩余时间清零，等级保留。确定停止吗？',
      '停止後剩餘時間歸零，等級保留。確定停止嗎？',
      'The infusion keeps its level, but the time left is lost. Stop it anyway?',
    ),
    2: say(
      '同时注灵的部位已达上限，本次只提升等级，不会生效。继续吗？',
      '同時注靈的部位已達上限，本次只提升等級，不會生效。繼續嗎？',
      'No more slots can be active, so this infusion will only gain progress. Continue?',
    ),
    3: say(
      '注灵时间将达到上限，超出的部分不保留。继续吗？',
      '注靈時間將達到上限，超出的部分不保留。繼續嗎？',
      'This reaches the time limit, and the extra time is lost. Continue?',
    ),
    4: say('确定转换吗？', '確定轉換嗎？', 'Convert them?'),
    5: say(
      "<span style='c108#28'>花费{p0}贝壳，{p1}</span><br><span style='c109#24'>{p2}{p3}</span>",
      "<span style='c108#28'>花費{p0}貝殼，{p1}</span><br><span style='c109#24'>{p2}{p3}</span>",
      "<span style='c108#26'>Spend {p0} shells to {p1}</span><br><span style='c109#22'>{p2}{p3}</span>",
    ),
    6: say('延长注灵2小时', '延長注靈2小時', 'stay active for 2 more hours'),
    7: say('立即生效2小时', '立即生效2小時', 'become active for 2 hours'),
    8: say('剩余时间：', '剩餘時間：', 'Time left: '),
    9: say('未生效，剩余时间：', '未生效，剩餘時間：', 'Inactive, time left: '),
    10: say('增加时间', '增加時間', 'More Time'),
    11: say(
      "<span style='c108#28'>时间将补满至24小时，超出不保留</span><br><span style='c109#24'>{p0}{p1}</span>",
      "<span style='c108#28'>時間將補滿至24小時，超出不保留</span><br><span style='c109#24'>{p0}{p1}</span>",
      "<span style='c108#26'>Filled up to 24 hours; what goes beyond is lost</span><br><span style='c109#22'>{p0}{p1}</span>",
    ),
  } as Record<number, Words | string>,
}
