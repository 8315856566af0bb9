/*
 * Gathers the texts and settings of the ranking races: tabs, general words, the prize draw, the
 * names of the tasks and the themes. Races and themes come from the opening folder and the goals
 * from the declarations; here they are turned into lists that are read by place. The names and
 * titles of the races are therefore sorted by type first, and the task names follow the order of
 * RANK_RACE_GOALS. All of it is built once, when the module loads.
 */
import { RaceWord } from '../../src/declarations/features/rank_race'
import { Goal, RANK_RACE_GOALS } from '../../src/declarations/goals'
import { claimed, notYet } from '../kit/left'
import { say, type Words } from '../kit/recipe'
import { styled } from '../kit/rich'
import { races, themes } from '../opening/races'

/**
 * A plain string stands beside Words for texts that are the same in all languages, such as
 * '({p0}/{p1})'.
 */
type WordList = Record<number, Words | string>

const tab_wors: WordList = {
  0: say('目标', '目標', 'Targets'),
  1: say('奖励', '獎勵', 'Rewards'),
  2: say('排行', '排行', 'Ranking'),
  3: say('抽奖', '抽獎', 'Draw'),
  4: say('礼包', '禮包', 'Packs'),
}

/**
 * Keys are fixed numbers with gaps (3 and 8, for instance), so texts are added under a free key
 * without moving others. RaceWord.IsOver takes its number from the declarations; it must differ
 * from the keys written out here, as a later entry with the same key replaces an earlier one.
 */
const words: WordList = {
  0: claimed,
  1: notYet,
  2: say('剩余 {p0}', '剩餘 {p0}', 'Ends in {p0}'),
  4: say('{p0}级', '{p0}級', 'Lv.{p0}'),
  5: say('未上榜', '未上榜', '-'),
  6: say('已购', '已購', 'Bought'),
  7: say('免费', '免費', 'Free'),
  9: say('超值{p0}%', '超值{p0}%', '{p0}% value'),
  10: '({p0}/{p1})',
  11: say('冲榜任务', '衝榜任務', 'Race Tasks'),
  100: '{p0}-{p1}',
  101: say('剩余 {p0}', '剩餘 {p0}', 'Ends in {p0}'),
  [RaceWord.IsOver]: say(
    '本轮冲榜已结束，奖励已发到邮箱',
    '本輪衝榜已結束，獎勵已發到信箱',
    'This race is over. Rewards come by mail',
  ),
}

/**
 * The wrapper in word 0 uses {p0} and {p3} and leaves out the width and height that it is also
 * given. Words 4 and 5 share a style and differ in the case: 4 counts the draws that remain, and 5
 * is for the last one, where a count would read badly.
 */
const draw_words: WordList = {
  /** Goes around the others, and gets the text, its width, its height and that of a line. */
  0: "<div style='align:center;line-height:{p3}'>{p0}</div>",
  2: styled(1001, 22, say('剩余 {p0}', '剩餘 {p0}', '{p0} left')),
  3: styled(1001, 22, say('已抽完', '已抽完', 'All won')),
  4: styled(115, 28, say('再抽{p0}次内必得大奖', '再抽{p0}次內必得大獎', 'Grand prize within {p0} draws')),
  5: styled(115, 28, say('下一抽必得大奖！', '下一抽必得大獎！', 'Your next draw wins a grand prize!')),
  6: say('抽奖记录', '抽獎紀錄', 'History'),
}

/** The count follows the name, so an English name that may be about one thing leaves it out. */
const taskNames: Partial<Record<Goal, Words>> = {
  [Goal.SpendShells]: say('消费{p0}贝壳', '消費{p0}貝殼', 'Spend {p0} Shells'),
  [Goal.UseItem]: say('使用{p1}个{p0}', '使用{p1}個{p0}', 'Use {p1} × {p0}'),
  [Goal.CollectCart]: say('家园采集{p0}次', '家園採集{p0}次', 'Bring {p0} carts home'),
  [Goal.CollectCartOf]: say('采集{p1}车{p0}', '採集{p1}車{p0}', 'Bring home {p1} carts of {p0}'),
  [Goal.CatchAnimal]: say('捕获{p0}只猎物', '捕獲{p0}隻獵物', 'Catch {p0} animals'),
  [Goal.FinishOrder]: say('完成{p0}个狩猎订单', '完成{p0}個狩獵訂單', 'Finish hunting orders'),
  [Goal.OpenBox]: say('开启{p0}个宝箱', '開啟{p0}個寶箱', 'Open {p0} chests'),
  [Goal.BuyBoxStage]: say('购买宝箱升级进度{p0}次', '購買寶箱升級進度{p0}次', 'Buy {p0} chest upgrade steps'),
  [Goal.GainBox]: say('获得{p0}个宝箱', '獲得{p0}個寶箱', 'Get {p0} chests'),
  [Goal.FightInArena]: say('竞技场挑战{p0}次', '競技場挑戰{p0}次', 'Fight {p0} times in the Arena'),
  [Goal.WinInArena]: say('竞技场获胜{p0}次', '競技場獲勝{p0}次', 'Win {p0} Arena fights'),
  [Goal.BuyStone]: say('购买{p0}颗星石', '購買{p0}顆星石', 'Buy {p0} runestones'),
  [Goal.CombineStones]: say('合成星石{p0}次', '合成星石{p0}次', 'Combine runestones'),
  [Goal.FightPass]: say('挑战冒险{p0}次', '挑戰冒險{p0}次', 'Fight {p0} times in Adventure'),
  [Goal.WinPass]: say('通关{p0}个冒险关卡', '通關{p0}個冒險關卡', 'Clear {p0} Adventure stages'),
  [Goal.UpgradeWings]: say('升级翅膀{p0}次', '升級翅膀{p0}次', 'Upgrade your wings {p0} times'),
  [Goal.AdvanceWings]: say('翅膀突破{p0}次', '翅膀突破{p0}次', 'Raise your wings a rank'),
  [Goal.SweepBoss]: say('扫荡首领{p0}次', '掃蕩首領{p0}次', 'Sweep {p0} bosses'),
  [Goal.ChallengeBoss]: say('挑战首领{p0}次', '挑戰首領{p0}次', 'Challenge bosses'),
  [Goal.DrawTotems]: say('图腾寻宝{p0}次', '圖騰尋寶{p0}次', 'Draw {p0} times for totems'),
  [Goal.RollForTreasure]: say('夺宝{p0}次', '奪寶{p0}次', 'Roll {p0} times for treasure'),
  [Goal.InjectSoul]: say('装备注灵{p0}次', '裝備注靈{p0}次', 'Infuse equipment'),
  [Goal.GainMountFood]: say('获得{p0}份坐骑口粮', '獲得{p0}份坐騎口糧', 'Get {p0} mount feed'),
  [Goal.LogIn]: say('登录{p0}天', '登入{p0}天', 'Days logged in'),
  [Goal.DrawInRankRace]: say('冲榜抽奖{p0}次', '衝榜抽獎{p0}次', 'Draw {p0} times in this race'),
  [Goal.HatchPet]: say('孵化{p0}只战宠', '孵化{p0}隻戰寵', 'Hatch {p0} pets'),
  [Goal.RerollPet]: say('洗练战宠{p0}次', '洗練戰寵{p0}次', 'Reroll pets'),
  [Goal.MergePets]: say('合成战宠{p0}次', '合成戰寵{p0}次', 'Merge pets'),
  [Goal.ClearTrailFloor]: say('探险通关{p0}层', '探險通關{p0}層', 'Clear floors in Explore'),
  [Goal.HaulFast]: say('快速收获{p0}次', '快速收穫{p0}次', 'Make quick hauls in Explore'),
  [Goal.DrawMounts]: say('刷新坐骑{p0}次', '刷新坐騎{p0}次', 'Refresh mounts'),
  [Goal.BuyMount]: say('驯服{p0}只坐骑', '馴服{p0}隻坐騎', 'Buy mounts'),
}

/** In the order of the themes. */
const byType = races.toSorted((a, b) => a.type - b.type)

/**
 * Two lists here depend on place. rank_name and rank_title both come from byType, so the same
 * index means the same race in both; toSorted copies, which leaves the imported races in their own
 * order. template_task_name keeps one entry for each goal, even one without a text, because
 * dropping it would shift the names after it. In a few tasks {p0} is the thing and {p1} the count,
 * as in 'Use {p1} × {p0}'. The time 2 ** 32 is one more than an unsigned 32-bit number can hold.
 */
export default {
  tab_wors,
  words,
  draw_words,
  rank_show_num: 100,
  /** Servers that open later run `rank_info1`. No switch is planned. */
  switch_config_time: 2 ** 32,
  rank_info: themes,
  rank_info1: [] as typeof themes,
  rank_name: byType.map(({ name }) => name),
  rank_title: byType.map(({ key }) => `rank_race_${key}`),
  template_task_name: RANK_RACE_GOALS.map(goal => taskNames[goal] ?? ''),
}
