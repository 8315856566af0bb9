/*
 * Gives every `Word` its text for the skills, star tasks and boss of the army, and joins their
 * three tables into one object. The record is typed by `Word`, so a new key there won't compile
 * without a text here. Placeholders such as {p0} stay in the strings, to be filled in later. Where
 * a text needs several styles, the small helpers below wrap its parts in markup.
 */
import { ActivityWord as Word } from '../../src/declarations/features/army_activities'
import { MoneyID } from '../../src/declarations/money'
import { say, type Words } from '../kit/recipe'
import { styled } from '../kit/rich'
import { army_boss } from './bosses'
import { skillTable } from './skills'
import { taskTable } from './star_tasks'

/**
 * Goes around the plain words of a single language, so it has to be used inside `say` and not
 * around its result.
 */
const span = (style: string, text: string) => `<span style='${style}'>${text}</span>`
/**
 * The label and the number differ in style and size, so {p0} gets a span of its own. The label
 * brings its own colon.
 */
const left = (words: string) => span('c109#22', words) + span('c110#24', '{p0}')

/**
 * The color goes to the price alone: `AskAttempt` passes 110 and `AskDearAttempt` 111, and the
 * words around it keep c108 in both.
 */
function askAttempt(color: number): Words {
  // Each language is cut in two where the price stands, with the tag that holds Gold's id right
  // before {p0}. In English, "Buy an attempt for " comes before it and "?" after, then a line
  // break and {p1}, the purchases left today.
  const ask = (before: string, after: string) =>
    `${span('c108#28', before)}<i${MoneyID.Gold}>${span(`c${color}#28`, '{p0}')}${span('c108#28', after)}`
  return say(
    ask('花费', '购买1次挑战？<br/>今日还可购买{p1}次'),
    ask('花費', '購買1次挑戰？<br/>今日還可購買{p1}次'),
    ask('Buy an attempt for ', '?<br/>{p1} left today'),
  )
}

/** Texts of the skills, the tasks and the boss, by their keys in `words`. */
export const activityWords: Record<Word, Words | string> = {
  [Word.SkillLevel]: say('{p0}级', '{p0}級', 'lvl {p0}'),
  [Word.Increase]: say('属性提升', '屬性提升', 'Attribute Increase'),
  [Word.AttrName]: '{p0}：',
  [Word.FlatGain]: '+{p0}',
  [Word.AllAttrs]: say('总属性', '總屬性', 'Total Attributes'),
  [Word.RateGain]: '+{p0}%',
  [Word.SkillAtTop]: say('技能已满级', '技能已滿級', 'Skill at max lvl'),
  [Word.NoLilian]: say('部落历练不足', '部落歷練不足', 'Insufficient Tribe cultivation.'),
  [Word.WeekStars]: say('本周星数：', '本週星數：', 'Personal rewards:'),
  [Word.TasksLeft]: say(left('今日还可接取：'), left('今日還可接取：'), left('Remaining Daily Tasks: ')),
  [Word.FreeRefresh]: styled(110, 22, say('{p0}后免费刷新', '{p0}後免費刷新', 'free refresh {p0}')),
  [Word.TaskReward]: say('奖励：', '獎勵：', 'Rewards:'),
  [Word.MyTasks]: say('我的任务', '我的任務', 'My task'),
  [Word.NoAttempts]: say('挑战次数不足', '挑戰次數不足', 'Insufficient Challenge Attempts'),
  [Word.NoPurchases]: say('今日购买次数已用完', '今日購買次數已用完', 'Insufficient purchase attempts'),
  [Word.AttemptTooDear]: say(
    '贝壳不足，无法购买挑战次数',
    '貝殼不足，無法購買挑戰次數',
    'Insufficient shells, unable to purchase challenge attempts',
  ),
  [Word.AskAttempt]: askAttempt(110),
  [Word.AskDearAttempt]: askAttempt(111),
  [Word.RefreshTooDear]: say('贝壳不足', '貝殼不足', 'Insufficient shells'),
  [Word.AllAccepted]: say('今日任务已接满，明天再来吧', '今日任務已接滿，明天再來吧', "Today's task has been claimed"),
  [Word.MemberRankTitle]: say('成员排行', '成員排行', 'Member ranking'),
  [Word.Place]: say('排名', '排名', 'Ranking'),
  [Word.Player]: say('玩家', '玩家', 'Player'),
  [Word.Stars]: say('星数', '星數', 'Stars'),
  [Word.Rewards]: say('奖励', '獎勵', 'Rewards'),
  [Word.CrossRankTitle]: say('部落竞赛', '部落競賽', 'Tribe competition.'),
  [Word.Army]: say('部落', '部落', 'Tribe'),
  [Word.Settlement]: say('{p0}后结算奖励', '{p0}後結算獎勵', 'Settlement of rewards after {p0}'),
  [Word.Stage]: say('第{p0}关', '第{p0}關', 'Stage {p0}'),
  [Word.DamagePlace]: say('排名', '排名', 'Ranking'),
  [Word.DamagePlayer]: say('玩家', '玩家', 'Player'),
  [Word.Damage]: say('伤害', '傷害', 'DMG'),
  [Word.ChallengeRewards]: say('挑战奖励', '挑戰獎勵', 'Challenge rewards'),
  [Word.KillRewards]: say('首领奖励', '首領獎勵', 'Boss Rewards'),
  [Word.Attempts]: say('剩余次数', '剩餘次數', 'Residual chances'),
  [Word.DamageTitle]: say('伤害排行', '傷害排行', 'DMG Ranking'),
}

/** The part of the army's table for skills, star tasks and the boss. */
export const activities = { ...skillTable, ...taskTable, army_boss }
