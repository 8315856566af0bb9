/*
 * Supplies the tower's texts in simplified Chinese, traditional Chinese and English, keyed by
 * TowerWord. Plain entries go through say, lacking() makes the texts for two currencies that have
 * run out, and the jump offer passes through rich to become coloured markup. Placeholders such as
 * {0} and {p0} stay in the texts as they are and must be filled in later, so every language of an
 * entry has to keep the same ones.
 */
import { TowerWord as W } from '../../src/declarations/features/tower'
import { lacking } from '../kit/left'
import { say, type Words } from '../kit/recipe'
import { rich } from './rich'

/**
 * Layer and RankLayer share this one value, so a change here shows under both words.
 */
const floor = say('第{0}层', '第{0}層', 'Floor {0}')

/**
 * Satisfies makes the compiler demand an entry for every TowerWord, so a new word without a text
 * fails the type check. Blanks at the edges count as text: "Bought " ends with one and " left"
 * begins with one, and trimming them changes what is shown. In JumpOffer the square brackets split
 * the English into three spans, brown, green and brown, with "floor {p0}" as the green one.
 */
export default {
  [W.Best]: say('本周最高', '本週最高', "Week's best"),
  [W.Layer]: floor,
  [W.Reset]: say('重置', '重置', 'Reset'),
  [W.ResetsLeft]: say('今日剩余', '今日剩餘', 'Today'),
  [W.EndsIn]: say('结算倒计时', '結算倒數', 'Ends in'),
  [W.OpensIn]: say('开启倒计时', '開啟倒數', 'Opens in'),
  [W.Carried]: say('我的秘宝', '我的秘寶', 'My Relics'),
  [W.Offered]: say('本层战利品', '本層戰利品', 'Spoils'),
  [W.ChooseOne]: say('请选择一件秘宝', '請選擇一件秘寶', 'Choose one of the three relics'),
  [W.WeekLimit]: say('本周已购 ', '本週已購 ', 'Bought '),
  [W.SoldOut]: say('本周已售罄，周一补货', '本週已售完，週一補貨', 'Sold out for this week. More on Monday'),
  [W.NoTrialCoins]: lacking(),
  [W.NoChallengeCoin]: say('再次挑战需要1颗勇气之心', '再次挑戰需要1顆勇氣之心', 'Another try takes 1 brave heart'),
  [W.RankLayer]: floor,
  [W.NotRanked]: say('未上榜', '未上榜', '–'),
  [W.Rank]: say('排名', '排名', 'Ranking'),
  [W.Reward]: say('奖励', '獎勵', 'Rewards'),
  [W.RankTitle]: say('试炼排行', '試煉排行', 'Ranking'),
  [W.Closed]: say('试炼塔将于周一5:00开启', '試煉塔將於週一5:00開啟', 'The Tower opens on Monday at 5:00'),
  [W.DayLimit]: say('今日已购 ', '今日已購 ', 'Bought today '),
  [W.AllCleared]: say('你已登上塔顶！', '你已登上塔頂！', 'You have reached the top!'),
  [W.AskReset]: say(
    '回到第1层重新开始？本轮的秘宝和已解锁的栏位将会消失，本周最高层数保留。',
    '回到第1層重新開始？本輪的秘寶和已解鎖的欄位將會消失，本週最高層數保留。',
    "Start again from floor 1? You lose this run's relics and extra slots. Your week's best stays.",
  ),
  [W.NoResets]: say('今日重置次数已用完', '今日重置次數已用完', 'No resets left today'),
  [W.AskSlot]: say(
    '花费{0}把试炼钥匙，为本轮解锁一个栏位？',
    '花費{0}把試煉鑰匙，為本輪解鎖一個欄位？',
    'Spend {0} trial keys on one more slot for this run?',
  ),
  [W.MarkSlot]: say('请先点选要替换的秘宝', '請先點選要替換的秘寶', 'First tap the relic that you want to replace'),
  [W.SlotsFull]: say(
    '栏位已满，新秘宝将替换你点选的一件',
    '欄位已滿，新秘寶將替換你點選的一件',
    'Slots are full: a new relic replaces the one you tap',
  ),
  [W.EmptySlot]: say('空', '空', 'Empty'),
  [W.Cleared]: say('已通关', '已通關', 'Cleared'),
  [W.Times]: say('次', '次', ' left'),
  [W.GoOn]: say('准备好了就继续向上吧', '準備好了就繼續向上吧', 'Climb on when you are ready'),
  [W.NoGold]: lacking(),
  [W.EquipTitle]: say('选择秘宝', '選擇秘寶', 'Choose a Relic'),
  [W.JumpOffer]: rich(
    24,
    say(
      '直接通关至[第{p0}层]，沿途奖励和秘宝照拿。',
      '直接通關至[第{p0}層]，沿途獎勵和秘寶照拿。',
      'Clear everything up to [floor {p0}] at once, with all rewards and relics on the way.',
    ),
  ),
  [W.JumpTitle]: say('快速登塔', '快速登塔', 'Jump'),
  [W.GiveUp]: say('跳过选择，自动选取', '跳過選擇，自動選取', 'Skip choosing and pick for me'),
} satisfies Record<W, Words>
