/*
 * Gives the title and handbook screens their fixed texts in simplified Chinese, traditional
 * Chinese and English, looked up by `TitleWord`. The marks {0} and {1} in some of them are places
 * for numbers that are filled in later.
 */
import { TitleWord as Word } from '../../src/declarations/features/titles'
import { say, type Words } from '../kit/recipe'

/**
 * `satisfies` makes the compiler refuse a missing or unknown key, while the table keeps its own
 * exact type. A mark must mean the same in all three languages: in `SaleBonus`, {0} is the
 * percentage for coins and {1} the one for silver.
 */
export default {
  [Word.Attrs]: say('拥有即生效', '擁有即生效', 'Bonus while owned'),
  [Word.AllAttrs]: say('称号总加成', '稱號總加成', 'Bonus of all your titles'),
  [Word.Owned]: say('已拥有', '已擁有', 'Owned'),
  [Word.NotOwned]: say('未拥有', '未擁有', 'Not owned'),
  [Word.NoTotal]: say(
    '完成手册任务来获得称号',
    '完成手冊任務來獲得稱號',
    'Finish tasks in the handbook to earn titles',
  ),
  [Word.Wear]: say('佩戴', '佩戴', 'Wear'),
  [Word.Claim]: say('晋升', '晉升', 'Claim'),
  [Word.TierOpen]: say('完成三项任务，赢得称号', '完成三項任務，贏得稱號', 'Finish three tasks to earn this title'),
  [Word.TierDone]: say('任务全部完成，领取奖励吧！', '任務全部完成，領取獎勵吧！', 'All done. Claim your reward!'),
  [Word.HandbookAttrs]: say('手册总加成', '手冊總加成', 'Bonus of finished tasks'),
  [Word.ToTitles]: say('查看称号', '查看稱號', 'My titles'),
  [Word.SaleBonus]: say(
    '出售加成：金币+{0}%，银币+{1}%',
    '出售加成：金幣+{0}%，銀幣+{1}%',
    'Sale bonus: Coins +{0}%, Silver +{1}%',
  ),
  [Word.NextCoinBonus]: say(
    '晋升后，出售装备多得{0}%金币',
    '晉升後，出售裝備多得{0}%金幣',
    'With this title, equipment sells for {0}% more',
  ),
  [Word.Colon]: say('+', '+', ' +'),
  [Word.NextHuntingBonus]: say(
    '晋升后，出售猎物多得{0}%银币',
    '晉升後，出售獵物多得{0}%銀幣',
    'With this title, animals sell for {0}% more',
  ),
  [Word.NoTitle]: say('未佩戴称号', '未佩戴稱號', 'No title worn'),
  [Word.HandbookTab]: say('手册', '手冊', 'Handbook'),
  [Word.TitlesTab]: say('称号', '稱號', 'Titles'),
  [Word.Worn]: say('正在佩戴', '正在佩戴', 'You are wearing this title'),
  [Word.Tip]: say('每项任务都会永久提升属性', '每項任務都會永久提升屬性', 'Every task makes you stronger for good'),
  [Word.NoAttrs]: say('没有属性加成', '沒有屬性加成', 'No attributes'),
  [Word.Obtained]: say('已获得', '已獲得', 'Earned'),
  [Word.Collection]: say('称号收集', '稱號收集', 'Title Collection'),
} satisfies Record<Word, Words>
