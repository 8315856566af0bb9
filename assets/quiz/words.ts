/*
 * Holds the texts of the quiz, keyed by the members of `QuizWord`. Each is given in simplified
 * Chinese, traditional Chinese and English, in that order, or comes ready-made from the kit where
 * the wording is shared. Nothing is filled in here: `{p0}` stays in the text as the mark for a
 * value.
 */
import { QuizWord } from '../../src/declarations/features/quiz'
import { claimed, leftToday, notYet } from '../kit/left'
import { say } from '../kit/recipe'

/**
 * Stands under three keys, for plain meters, for the record and for the run, so a change shows in
 * all of them. The goal has a text of its own because of its slash.
 */
const meters = say('{p0}米', '{p0}公尺', '{p0} m')

/**
 * The traditional texts are written by hand and not converted sign by sign: 米 becomes 公尺, and 倒计时
 * becomes 倒數. What `{p0}` means depends on the entry: meters, seconds, a server's number or a span
 * of time. Keep it in all three languages when rewording, or the value is lost in one of them. The
 * object has no declared type, so a member of `QuizWord` without an entry raises no error here.
 */
export default {
  [QuizWord.Challenge]: say('挑战模式', '挑戰模式', 'Challenge'),
  [QuizWord.Endless]: say('无尽模式', '無盡模式', 'Endless'),
  [QuizWord.About]: say(
    '两条路，一个正确答案。跳对了就继续跑，跳错了就撞上巨石！',
    '兩條路，一個正確答案。跳對了就繼續跑，跳錯了就撞上巨石！',
    'Two roads, one right answer. Leap to it, or meet the boulder!',
  ),
  [QuizWord.AboutChallenge]: say(
    '一路答对，冲到终点。今天跑得越远，奖励越多。',
    '一路答對，衝到終點。今天跑得越遠，獎勵越多。',
    'Answer your way to the finish. Each flag you reach today holds a reward.',
  ),
  [QuizWord.Locked]: say('尚未解锁', '尚未解鎖', 'Still locked'),
  [QuizWord.HowToUnlock]: say(
    '在挑战模式中跑到终点即可解锁。',
    '在挑戰模式中跑到終點即可解鎖。',
    'Finish a Challenge once to unlock Endless.',
  ),
  [QuizWord.AboutEndless]: say(
    '不限次数，越跑越快。你能打破全服纪录吗？',
    '不限次數，越跑越快。你能打破全服紀錄嗎？',
    'Run as often as you like, ever faster. Can you beat the best of all servers?',
  ),
  [QuizWord.Meters]: meters,
  [QuizWord.Finish]: say('终点', '終點', 'Finish'),
  [QuizWord.EndsIn]: say('今日剩余 {p0}', '今日剩餘 {p0}', 'Ends in {p0}'),
  [QuizWord.NoRunsLeft]: say('今日挑战次数已用完', '今日挑戰次數已用完', 'No Challenge runs left today'),
  [QuizWord.Cleared]: say('你已冲过终点！', '你已衝過終點！', 'You have made it to the finish!'),
  [QuizWord.NotCleared]: say('被巨石撞飞了，再接再厉！', '被巨石撞飛了，再接再厲！', 'The boulder got you this time!'),
  [QuizWord.EndlessOver]: say('跑得漂亮，歇口气吧！', '跑得漂亮，喘口氣吧！', 'Catch your breath, then run again!'),
  [QuizWord.YourRecord]: say('我的纪录', '我的紀錄', 'Your record'),
  [QuizWord.Matching]: say('正在寻找跑友…… {p0}秒', '正在尋找跑友…… {p0}秒', 'Finding runners… {p0} s'),
  [QuizWord.Champion]: say('全服最远', '全服最遠', 'Record holder'),
  [QuizWord.Nobody]: say('虚位以待', '虛位以待', 'Nobody yet'),
  [QuizWord.From]: say('来自', '來自', 'From'),
  [QuizWord.Server]: say('{p0}服', '{p0}服', 'server {p0}'),
  [QuizWord.InChallenge]: say('你还在挑战模式中奔跑', '你還在挑戰模式中奔跑', 'You are still in a Challenge run'),
  [QuizWord.InEndless]: say('你还在无尽模式中奔跑', '你還在無盡模式中奔跑', 'You are still in an Endless run'),
  [QuizWord.RunsLeft]: leftToday('p0'),
  [QuizWord.NoShopWhileMatching]: say(
    '马上就要开跑，稍后再逛吧',
    '馬上就要開跑，稍後再逛吧',
    'Your run is about to start. Shop later',
  ),
  [QuizWord.Closed]: say('答题今天不开放', '答題今天不開放', 'The quiz is closed today'),
  [QuizWord.OpensIn]: say('{p0}后开放', '{p0}後開放', 'Opens in {p0}'),
  [QuizWord.Record]: meters,
  [QuizWord.Unreached]: notYet,
  [QuizWord.Claimed]: claimed,
  [QuizWord.Distance]: say('已跑', '已跑', 'Run'),
  [QuizWord.RunMeters]: meters,
  [QuizWord.TimeLeft]: say('倒计时', '倒數', 'Time'),
  [QuizWord.Question]: say('题目', '題目', 'Question'),
  [QuizWord.Best]: say('最远', '最遠', 'Best'),
  [QuizWord.BetweenQuestions]: say(
    '别停下！题目马上就来……',
    '別停下！題目馬上就來……',
    'Keep running! A question is coming…',
  ),
  [QuizWord.Goal]: say('/{p0}米', '/{p0}公尺', '/{p0} m'),
}
