/*
 * Supplies the texts and icon names for the themed activities as one plain object of lookup
 * tables. The entries in `theme_info` are derived from the shared list of themes, while the other
 * tables are written out by hand and keyed by number. These numbers are what a lookup goes by, so
 * renumbering an entry changes which text is found, whereas the order of the lines does not
 * matter.
 */
import { say, type Words } from '../kit/recipe'
import { themes } from '../theme/themes'

/**
 * Lets a table be read with any number, though only some are filled in. The casts to it below drop
 * the exact keys from the type, so the compiler won't point out a number without a text, and such
 * a lookup gives undefined at run time.
 */
type Texts = Record<number, Words>

/** The themes with a window of their own have a title on it. */
const TITLED = 2

/**
 * A theme of type 2 gets the title icon `activity_theme_2`, while one of type 3 gets only its
 * `icon_theme_3`; two themes of one type would leave just the later. `tab_name` and `tab_res_name`
 * share the keys 13 to 16, so a new kind of tab needs an entry in both. Placeholders go by number
 * and not by place: in task 8 the English text puts {p1} before {p0}, the Chinese the other way
 * round. Where a task has both, as 8, 29 and 30 do, {p0} is what it names and {p1} the target;
 * elsewhere {p0} is the target itself.
 */
export default {
  theme_info: Object.fromEntries(
    themes.map(({ theme_type, name }) => [
      theme_type,
      {
        name_str: name,
        title_icon: theme_type <= TITLED ? `activity_theme_${theme_type}` : '',
        main_ui_icon: `icon_theme_${theme_type}`,
      },
    ]),
  ),
  /** By the kind of activity. */
  tab_name: {
    13: say('任务', '任務', 'task'),
    14: say('礼包', '禮包', 'Pack'),
    15: say('登录奖励', '登入獎勵', 'Login rewards'),
    16: say('幸运抽奖', '幸運抽獎', 'Lucky draw'),
  } as Texts,
  tab_res_name: { 13: 'btn_task', 14: 'btn_gift', 15: 'btn_login', 16: 'btn_draw' } as Record<number, string>,
  words: {
    1: say('活动已结束', '活動已結束', 'Event ended'),
    2: say('{p0}后结束', '{p0}後結束', 'End after {p0}'),
    3: say('第', '第', 'Day'),
    4: say('天', '天', ''),
    5: say('待签到', '待簽到', 'Awaiting sign-in'),
    6: say('已签到', '已簽到', 'signed-in'),
    7: say('已领取', '已領取', 'Claimed'),
    51: say('剩余：', '剩餘：', 'Remain:'),
    52: say('抽奖道具不足！', '抽獎道具不足！', 'Insufficient draw items!'),
    53: say('抽奖道具不足！', '抽獎道具不足！', 'Insufficient draw items!'),
    102: say('免费', '免費', 'Free'),
    103: say('已购买', '已購買', 'Purchased'),
    104: say('限购 {p0}/{p1}', '限購 {p0}/{p1}', 'Limit {p0}/{p1}'),
    105: say('已达购买上限！', '已達購買上限！', 'Max purchase limit！'),
  } as Texts,
  tip_words: { 1: say('活动已结束', '活動已結束', 'Event ended') },
  /** By the task's type: its target, or what it names and its target. */
  template_task_name: {
    0: say('家园采集{p0}次', '家園採集{p0}次', 'Collect {p0} times in the hut'),
    1: say('竞技场获胜{p0}次', '競技場獲勝{p0}次', 'Achieve victory in Arena challenge {p0} times'),
    2: say('出售装备{p0}次', '出售裝備{p0}次', 'Sell Equipment {p0} times'),
    3: say('合成战宠{p0}次', '合成戰寵{p0}次', 'merge pet {p0} times.'),
    4: say('击败或扫荡首领{p0}次', '擊敗或掃蕩首領{p0}次', 'Defeat or Raid the Boss {p0} times'),
    5: say('购买星石{p0}次', '購買星石{p0}次', 'Buy Runestone {p0} times'),
    6: say('图腾寻宝{p0}次', '圖騰尋寶{p0}次', 'Extract Totem {p0} times'),
    7: say('刷新坐骑{p0}次', '刷新坐騎{p0}次', 'Refresh mount {p0} times.'),
    8: say('在家园采集{p0}{p1}次', '在家園採集{p0}{p1}次', 'Collect {p1} {p0} resources in the hut'),
    9: say('竞技场挑战{p0}次', '競技場挑戰{p0}次', 'Challenge in the Arena {p0} times'),
    10: say('竞技场复仇{p0}次', '競技場復仇{p0}次', 'Revenge in Arena {p0} times'),
    11: say('开启{p0}个宝箱', '開啟{p0}個寶箱', 'Open {p0} chest'),
    12: say('获得{p0}个宝箱', '獲得{p0}個寶箱', 'Obtain {p0} chests'),
    13: say('升级战宠{p0}次', '升級戰寵{p0}次', 'Upgrade Pet {p0} times'),
    14: say('洗练战宠{p0}次', '洗練戰寵{p0}次', 'Refine pet {p0} times.'),
    15: say('获得{p0}个铭文', '獲得{p0}個銘文', 'Obtain {p0} pet marks'),
    16: say('合成铭文{p0}次', '合成銘文{p0}次', 'Pet mark merge {p0} times.'),
    17: say('挑战首领{p0}次', '挑戰首領{p0}次', 'Challenge Elite Boss {p0} times'),
    18: say('扫荡首领{p0}次', '掃蕩首領{p0}次', 'Raid Elite Boss {p0} times'),
    19: say('合成星石{p0}次', '合成星石{p0}次', 'merge runestone {p0} times.'),
    20: say('升级坐骑{p0}次', '升級坐騎{p0}次', 'Upgrade mount {p0} times'),
    21: say('领取坐骑觅食奖励{p0}次', '領取坐騎覓食獎勵{p0}次', 'Claim Mount Hunting Rewards {p0} times'),
    22: say('升级翅膀{p0}次', '升級翅膀{p0}次', 'Upgrade Wings {p0} times'),
    23: say('翅膀充能{p0}次', '翅膀充能{p0}次', 'Cultivate Wings {p0} times'),
    24: say('夺宝掷骰{p0}次', '奪寶擲骰{p0}次', 'Play Dice Fun {p0} times'),
    25: say('探险挑战{p0}次', '探險挑戰{p0}次', 'Explore challenge {p0} times'),
    26: say('领取探险收益{p0}次', '領取探險收益{p0}次', 'Claim Explore AFK Rewards {p0} times'),
    27: say('快速收获{p0}次', '快速收穫{p0}次', 'Claim rewards of Quick AFK {p0} times'),
    28: say('狩猎捕获{p0}次', '狩獵捕獲{p0}次', 'Captured {p0} times in Hunting.'),
    29: say('完成{p1}个{p0}星狩猎订单', '完成{p1}個{p0}星狩獵訂單', 'Complete {p1} {p0}-star hunting orders'),
    30: say('使用{p1}个{p0}', '使用{p1}個{p0}', 'Use {p1} {p0}'),
    31: say('消耗{p0}贝壳', '消耗{p0}貝殼', 'Cost: {p0} Shells'),
    32: say('消耗{p0}金币', '消耗{p0}金幣', 'Cost: {p0} Coins'),
    33: say('挑战冒险{p0}次', '挑戰冒險{p0}次', 'Complete Quest Challenge {p0} times'),
    34: say('注灵{p0}次', '注靈{p0}次', 'Infuse {p0} times.'),
    35: say('活动期间登录{p0}天', '活動期間登入{p0}天', 'Login {p0} times during the event'),
  } as Texts,
  /** The free gifts, which light the red dot. */
  gift_buy_limit: [[0, 1]] as [gift_id: number, limit: number][],
}
