/*
 * Gathers the texts, icon paths and item numbers of the weekly activity into one exported table.
 * Most texts pass through say, which takes them as simplified Chinese, traditional Chinese and
 * English. The task descriptions are built first, because the export uses them twice: once as they
 * are and once as the base of a variant. The weeks themselves come ready-made from livenessWeeks.
 */
import { MoneyID } from '../../src/declarations/money'
import { claimed } from '../kit/left'
import { say, type Words } from '../kit/recipe'
import { livenessWeeks, WEEK_BADGE } from '../weekly/weeks'

/**
 * Keyed by number, so a new text must not shift the others. The placeholder {p0} must stay in all
 * three languages of an entry, or that language would lose the count. Key 12 speaks of golden prey
 * here and is replaced in task_desc_internal.
 */
const task_desc: Record<number, Words> = {
  1: say('在竞技场挑战{p0}次', '在競技場挑戰{p0}次', 'Challenge in the arena {p0} times'),
  2: say('升级翅膀{p0}次', '升級翅膀{p0}次', 'Upgrade Wings {p0} times'),
  3: say('手动刷新竞技场{p0}次', '手動刷新競技場{p0}次', 'Manually refresh the arena {p0} times.'),
  4: say('在竞技场获胜{p0}次', '在競技場獲勝{p0}次', 'Achieve victory in Arena challenge {p0} times'),
  5: say('升级坐骑{p0}次', '升級坐騎{p0}次', 'Upgrade Mount {p0} times'),
  6: say('开启{p0}个宝箱', '開啟{p0}個寶箱', 'Open {p0} chests'),
  7: say('图腾寻宝{p0}次', '圖騰尋寶{p0}次', 'Extract Totem {p0} times'),
  8: say('击败或扫荡首领{p0}次', '擊敗或掃蕩首領{p0}次', 'Defeat or Raid the Boss {p0} times'),
  9: say('合成战宠{p0}次', '合成戰寵{p0}次', 'merge pet {p0} times.'),
  10: say('获得{p0}件神话及以上装备', '獲得{p0}件神話及以上裝備', 'Obtain Mythic or higher quality gears {p0} times'),
  11: say('狩猎{p0}次', '狩獵{p0}次', 'Hunting {p0} times'),
  12: say('捕获{p0}只金色猎物', '捕獲{p0}隻金色獵物', 'Hunted {p0} Gold animals'),
  13: say('完成的订单累计{p0}星', '完成的訂單累計{p0}星', 'Achieve a total of {p0} stars in completed orders'),
  14: say('使用{p0}个奶酪以外的诱饵', '使用{p0}個起司以外的誘餌', 'Consumes {p0} hunting foods that are not cheese.'),
  15: say('刷新狩猎订单{p0}次', '刷新狩獵訂單{p0}次', 'Refresh hunting orders {p0} times.'),
  16: say('在家园采集{p0}次', '在家園採集{p0}次', 'Collect {p0} times in the hut'),
  17: say('在他人家园掠夺{p0}次', '在他人家園掠奪{p0}次', "snatched {p0} times in other's hut"),
  18: say('刷新自己的家园资源{p0}次', '刷新自己的家園資源{p0}次', 'Refresh my hut resources {p0} times.'),
  19: say('采集神秘资源{p0}次', '採集神秘資源{p0}次', 'Collect mysterious resources {p0} times.'),
  20: say('刷新附近的家园{p0}次', '刷新附近的家園{p0}次', "Refresh other player's hut {p0} times."),
}

/**
 * Key order matters in task_desc_internal: the spread comes first so that its own entry 12 wins
 * over the shared one. The icon keys start at one, as place counts from zero: 'hunting' has place
 * 1 and so becomes key 2 with mini_main_icon/icon_week_hunting.png. Reordering those names would
 * therefore change which icon a type gets.
 */
export default {
  words: {
    1: say('当前等级：{p0}', '目前等級：{p0}', 'Current lvl: {p0}'),
    2: say('{p0}后结束', '{p0}後結束', 'Ends after {p0}'),
    3: say('活动已结束', '活動已結束', 'Event ended'),
    4: say('未达成', '未達成', 'Unmet.'),
    5: claimed,
    6: say('等级', '等級', 'lvl'),
    7: say('奖励', '獎勵', 'Rewards'),
    8: say('限购：{p0}/{p1}', '限購：{p0}/{p1}', 'Limit: {p0}/{p1}'),
    10: say('已达上限', '已達上限', 'Reached the max limit'),
  } as Record<number, Words>,
  tab_words: {
    1: say('任务奖励', '任務獎勵', 'Task Rewards'),
    2: say('等级奖励', '等級獎勵', 'lvl rewards'),
    3: say('补给商店', '補給商店', 'Supply Shop'),
  } as Record<number, Words>,
  task_desc,
  task_desc_internal: {
    ...task_desc,
    12: say('捕获{p0}只蓝色及以上猎物', '捕獲{p0}隻藍色及以上獵物', 'Hunted {p0} Blue animals'),
  } as Record<number, Words>,
  level_item_id: WEEK_BADGE,
  gold_item_id: MoneyID.Gold,
  /** By the week's type. */
  icon_config: Object.fromEntries(
    ['challenge', 'hunting', 'home', 'activity', 'stone'].map((name, place) => [
      place + 1,
      `mini_main_icon/icon_week_${name}.png`,
    ]),
  ) as Record<number, string>,
  open_level: 20,
  activity_info: livenessWeeks,
}
