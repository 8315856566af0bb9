/*
 * Supplies the texts of the pet screens, one for each PetWord. An entry is a set of three
 * languages made by say, or a plain string where the languages need no difference. The markup
 * helpers run once, when the module loads, and leave placeholders such as {p0} in the text for
 * values that come later. The check at the end makes a PetWord without an entry a compile error.
 */
import { PetWord as W } from '../../src/declarations/features/pets'
import { lacking } from '../kit/left'
import { say, type Words } from '../kit/recipe'

/** A rich text on parchment. */
export const rich = (zh: string, tw: string, en: string, size = 26) => {
  // Square brackets mark what stands out: they are dropped, and their content gets style c115
  // inside the c108 of the rest. The lazy +? ends each match at the nearest closing bracket. In
  // "Buy [Talent fruit ×{p0}] for [{p1} shells]" it finds two pieces, where a greedy match would
  // also swallow the "for" between them.
  const styled = (text: string) =>
    `<span style='c108#${size}'>${text.replace(/\[(.+?)\]/g, `<span style='c115#${size}'>$1</span>`)}</span>`
  // Each language is styled by itself, because its brackets sit in other places: the Chinese of
  // BuyForReroll names the price first, the English the fruit. The numbers in the placeholders
  // keep the values right in either order.
  return say(styled(zh), styled(tw), styled(en))
}

/**
 * Makes the frame of a guide page: the title is fixed here, and {p0} keeps the place of the body.
 * The long texts are entries of their own, GuideText1 and GuideText2, which bring their line
 * breaks but no style.
 */
const guidePage = ({ zh, tw, en }: Words) => {
  // The title is centred at size 30, and the body starts on a new line, left-aligned at size 24.
  const page = (title: string) =>
    `<span style='c108#30;align:center'>${title}</span><br><span style='c108#24;align:left'>{p0}</span>`
  // The markup is written once and applied to three titles, so the languages cannot drift apart in
  // layout.
  return say(page(zh), page(tw), page(en))
}

/**
 * Shared by Resistance, AllResistances and GrowthResistance, so a change of wording here reaches
 * all three.
 */
const resistance = say('全抗性', '全抗性', 'Resistance')

/**
 * Wraps one language at a time, before say joins them. Unlike rich it gives brackets no meaning,
 * so they would show up as typed.
 */
const onDark = (text: string) => `<span style='c116#24'>${text}</span>`

/**
 * The placeholder numbers follow the order in which a caller passes its values, and a text may
 * skip one: NameLine uses {p1} and {p2} but not {p0}. Renumbering a text therefore means changing
 * its callers too. Some sentences also state rules as fixed words, such as the active skill that
 * comes every other round in GuideText2; nothing here computes them, so they must be edited by
 * hand when such a rule changes.
 */
export default {
  [W.Score]: say('评分', '評分', 'Score'),
  [W.AutoBuy]: say('材料不足时自动购买', '材料不足時自動購買', 'Auto-buy materials'),
  [W.Aptitude]: '{p0}',
  [W.Growth]: say('属性成长', '屬性成長', 'Growth'),
  [W.IgnoreGrowth]: say('抗性成长', '抗性成長', 'Resist growth'),
  [W.NotRolled]: '???',
  [W.Graded]: '{p0} ({p1})',
  [W.DragHint]: say(
    '把战宠拖到同品质的战宠上即可合成',
    '把戰寵拖到同品質的戰寵上即可合成',
    'Drag one pet onto another of the same quality to merge them',
  ),
  [W.Level]: say('{p0}级', '{p0}級', 'Lv.{p0}'),
  [W.NameLine]: "<img src='{p1}' width='30' height='30'>&nbsp;{p2}",
  [W.CannotPayRoll]: lacking(),
  [W.CannotReroll]: say('这只战宠不能洗练', '這隻戰寵不能洗練', 'This pet cannot be rerolled'),
  [W.BuyForReroll]: rich(
    '花费[{p1}贝壳]购买[天赋果×{p0}]并洗练？',
    '花費[{p1}貝殼]購買[天賦果×{p0}]並洗練？',
    'Buy [Talent fruit ×{p0}] for [{p1} shells] and reroll?',
  ),
  [W.NotSold]: say('商店里没有这种材料', '商店裡沒有這種材料', 'The shop does not sell this'),
  [W.DoNotAsk]: say('本次登录不再提示', '本次登入不再提示', 'Do not ask again for now'),
  [W.Details]: say('详情', '詳情', 'Details'),
  [W.Position]: '',
  [W.Resistance]: resistance,
  [W.ExchangeTitle]: say('战宠兑换', '戰寵兌換', 'Pet Exchange'),
  [W.CodexAttribute]: '{p0}',
  [W.CodexPosition]: '',
  [W.AllResistances]: resistance,
  [W.Range]: '{p0} - {p1}',
  [W.CodexTitle]: say('战宠图鉴', '戰寵圖鑑', 'Pet Codex'),
  [W.InfoTitle]: say('战宠详情', '戰寵詳情', 'Pet Details'),
  [W.InfoPosition]: '',
  [W.InfoAttribute]: '{p0}',
  [W.CannotPayExchange]: lacking(),
  [W.OutOf]: '{p0}/{p1}',
  [W.NoFighter]: say('拖到这里出战', '拖到這裡出戰', 'Drag a pet here'),
  [W.SkillLevel]: say('技能等级 {p0}', '技能等級 {p0}', 'Skill level {p0}'),
  [W.SkillOpensAt]: say('战宠{p0}级时学会', '戰寵{p0}級時學會', 'Learned at pet level {p0}'),
  [W.SkillGrowsAt]: say('战宠{p0}级时提升', '戰寵{p0}級時提升', 'Improves at pet level {p0}'),
  [W.SkillUnlearned]: say('尚未学会', '尚未學會', 'Not learned yet'),
  [W.SkillEffect]: '',
  [W.UpgradeTitle]: say('战宠升级', '戰寵升級', 'Upgrade'),
  [W.BreakTitle]: say('战宠突破', '戰寵突破', 'Break Through'),
  [W.LevelCap]: say('等级上限', '等級上限', 'Level cap'),
  [W.LevelValue]: '{p0}',
  [W.GrowthResistance]: resistance,
  [W.CannotPayGrowth]: lacking(),
  [W.LevelCaption]: say('等级', '等級', 'Level'),
  [W.FullyGrown]: say('战宠已经满级', '戰寵已經滿級', 'This pet is fully grown'),
  [W.AheadOfRole]: say(
    '战宠最多比角色高{p0}级',
    '戰寵最多比角色高{p0}級',
    'A pet can be at most {p0} levels above you',
  ),
  [W.MergeTitle]: say('合成返还', '合成返還', 'Merge Pets'),
  [W.MergeRefund]: rich(
    '合成后保留较高的等级，另一只战宠的培养材料[全部返还]：',
    '合成後保留較高的等級，另一隻戰寵的培養材料[全部返還]：',
    'The higher level is kept. All you spent on the other pet [is refunded]:',
  ),
  [W.LevelBackTitle]: say('等级重置', '等級重置', 'Reset Level'),
  [W.LevelBackRefund]: rich(
    '[{p0}]将从{p1}级回到1级，并返还：',
    '[{p0}]將從{p1}級回到1級，並返還：',
    '[{p0}] goes from level {p1} back to level 1, and you get back:',
  ),
  [W.LevelBack]: say('重置', '重置', 'Reset'),
  [W.Exchanged]: say(onDark('获得了{p0}！'), onDark('獲得了{p0}！'), onDark('{p0} has joined you!')),
  [W.BagFull]: say(
    '窝都住满了，请先合成战宠或解锁新窝',
    '窩都住滿了，請先合成戰寵或解鎖新窩',
    'All nests are taken. Merge pets or unlock a nest.',
  ),
  [W.BuyEgg]: rich(
    '[{p0}]不足，花费[{p1}贝壳]孵化一次？',
    '[{p0}]不足，花費[{p1}貝殼]孵化一次？',
    'You have no [{p0}]. Hatch one for [{p1} shells]?',
  ),
  [W.BuySlot]: rich(
    '花费[{p0}贝壳]解锁一个新窝？',
    '花費[{p0}貝殼]解鎖一個新窩？',
    'Unlock another nest for [{p0} shells]?',
  ),
  [W.OtherColor]: say(
    '只有同品质的战宠才能合成',
    '只有同品質的戰寵才能合成',
    'Only pets of the same quality can merge',
  ),
  [W.NeedsFighter]: say(
    '请先把一只战宠拖到石台上出战',
    '請先把一隻戰寵拖到石台上出戰',
    'Drag a pet onto the stone dais first',
  ),
  [W.HoleLocked]: say('战宠{p0}级时开放', '戰寵{p0}級時開放', 'Opens at pet level {p0}'),
  [W.ConvertTitle]: say('战宠转换', '戰寵轉換', 'Convert Pet'),
  [W.BuyForConvert]: rich(
    '花费[{p2}贝壳]购买[{p0}×{p1}]并转换？',
    '花費[{p2}貝殼]購買[{p0}×{p1}]並轉換？',
    'Buy [{p0} ×{p1}] for [{p2} shells] and convert?',
  ),
  [W.HowToFight]: say(
    '把窝里的战宠拖到这里，它就会与你并肩作战',
    '把窩裡的戰寵拖到這裡，牠就會與你並肩作戰',
    'Drag a pet here from its nest, and it will fight beside you',
  ),
  [W.GuideTitle]: say('战宠指南', '戰寵指南', 'Pet Guide'),
  [W.GuidePage1]: guidePage(say('孵化与合成', '孵化與合成', 'Hatch and merge')),
  [W.GuidePage2]: guidePage(say('出战与培养', '出戰與培養', 'Fight and grow')),
  [W.GuideText1]: say(
    '点击战宠蛋孵出战宠。把它拖到同品质的战宠上，就有机会合成更高品质的战宠，并保留较高的等级。<br>合成失败时会留下一只战宠和爪印徽章，徽章可以兑换指定的战宠。',
    '點擊戰寵蛋孵出戰寵。把牠拖到同品質的戰寵上，就有機會合成更高品質的戰寵，並保留較高的等級。<br>合成失敗時會留下一隻戰寵和爪印徽章，徽章可以兌換指定的戰寵。',
    'Tap an egg to hatch a pet. Drag it onto one of the same quality for a chance at a better pet, which keeps the higher level.<br>If the merge fails, one pet stays and you get paw charms to exchange for a pet of your choice.',
  ),
  [W.GuideText2]: say(
    '把战宠拖到石台上，它就会在每场战斗中与你并肩作战，每两回合施放一次主动技能。<br>升级、突破、洗练和铭文都能让它更强。想换一只培养？重置等级会返还全部材料。',
    '把戰寵拖到石台上，牠就會在每場戰鬥中與你並肩作戰，每兩回合施放一次主動技能。<br>升級、突破、洗練和銘文都能讓牠更強。想換一隻培養？重置等級會返還全部材料。',
    'Drag a pet onto the stone dais, and it fights beside you. Its active skill comes every other round.<br>Upgrades, rerolls and runes make it stronger. Want to raise another? A reset gives back all that its levels have cost.',
  ),
  [W.HoleLevel]: say('{p0}级', '{p0}級', 'Lv.{p0}'),
} satisfies Record<W, Words | string>
