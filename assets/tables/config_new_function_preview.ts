/*
 * Builds the cards that announce features still to open, each with a picture, a short description,
 * its opening level and a gift. A call to row describes one feature, and row hands the texts to
 * described and opening, which wrap them in markup. Levels are not written here but asked from
 * config_icons, both for the text and for the order of the cards. This happens while the module
 * loads, so levelOf has to be ready by then.
 */
import { IconType } from '../../src/declarations/IconType'
import { MoneyID } from '../../src/declarations/money'
import { SOUL_FIRE } from '../items/souls'
import { say, type Words } from '../kit/recipe'
import { FEATHER } from '../wings/kinds'
import { levelOf } from './config_icons'

type Reward = [item_id: number, num: number]
/**
 * These become part of a file name: 'green' leads to new_function/card_green.png, so another color
 * needs a picture of that name.
 */
type Card = 'green' | 'blue' | 'violet' | 'orange'

const BOX = 3001
/** A bait. */
const APPLE = 3502

/** The name above a line about it, in the size that the screen gives. */
const described = (name: Words, line: Words) => {
  // One template for all languages keeps their markup the same. The title has a fixed size of 26,
  // while {p0} stays in the line as a placeholder for the size that is filled in later. Both texts
  // go in as they are, which is why a line may bring its own <br/>.
  const write = (title: string, text: string) =>
    `<span style='fontSize:26;color:#7a4d1c'>${title}</span><br/><span style='fontSize:{p0};color:#745246'>${text}</span>`
  return say(write(name.zh, line.zh), write(name.tw, line.tw), write(name.en, line.en))
}

/**
 * The level is written into the text when the table is built, so {p0} is left for the font size
 * here too. With a level of 12 the English text reads "Opens at level 12".
 */
function opening(icon_id: IconType): Words {
  const level = levelOf(icon_id)
  const write = (text: string) => `<span style='fontSize:{p0};color:#b4650f'>${text}</span>`
  return say(write(`${level}级开放`), write(`${level}級開放`), write(`Opens at level ${level}`))
}

/**
 * Here art is the bare name of the picture, without folder or ending: 'pk' gives
 * new_function/pk.png. The icon_id does double duty, as it goes into the card and also finds the
 * level for open_desc.
 */
const row = (icon_id: IconType, art: string, card: Card, reward: Reward, name: Words, line: Words) => ({
  icon_id,
  reward,
  bg: `new_function/card_${card}.png`,
  icon: `new_function/${art}.png`,
  desc: described(name, line),
  open_desc: opening(icon_id),
})

/**
 * The place in this list becomes the card's reward_index, which is set before the cards are sorted
 * by level. A row put in between or moved would change the index of others, while a change of
 * levels moves the cards and leaves their indexes alone. Cards with equal levels stay in this
 * order, as the sort is stable. It works on the array that map returns, so rows itself is not
 * reordered.
 */
const rows = [
  row(
    IconType.Adventure,
    'adventure',
    'orange',
    [MoneyID.Coin, 1000],
    say('冒险', '冒險', 'Adventure'),
    say('一路闯关<br/>奖励不断', '一路闖關<br/>獎勵不斷', 'Clear stages,<br/>earn rewards'),
  ),
  row(
    IconType.Mount,
    'mount',
    'green',
    [MoneyID.Coin, 3000],
    say('坐骑', '坐騎', 'Mounts'),
    say('骑上伙伴<br/>威风凛凛', '騎上夥伴<br/>威風凜凜', 'Ride into<br/>every fight'),
  ),
  row(
    IconType.Home,
    'home',
    'green',
    [MoneyID.Gold, 50],
    say('家园', '家園', 'Hut'),
    say('派出工人<br/>收获资源', '派出工人<br/>收穫資源', 'Workers bring<br/>you goods'),
  ),
  row(
    IconType.HandBook,
    'handbook',
    'blue',
    [MoneyID.Coin, 5000],
    say('手册', '手冊', 'Handbook'),
    say('收集称号<br/>提升实力', '收集稱號<br/>提升實力', 'Titles make<br/>you stronger'),
  ),
  row(
    IconType.InjectSoul,
    'soul',
    'violet',
    [SOUL_FIRE, 3],
    say('注灵', '注靈', 'Infusion'),
    say('唤醒装备里的灵魂', '喚醒裝備裡的靈魂', 'Wake the souls<br/>in what you wear'),
  ),
  row(
    IconType.Wing,
    'wing',
    'violet',
    [FEATHER, 20],
    say('翅膀', '翅膀', 'Wings'),
    say('展开双翼<br/>自在飞翔', '展開雙翼<br/>自在飛翔', 'Spread them<br/>and fly'),
  ),
  row(
    IconType.Arena1,
    'pk',
    'orange',
    [3004, 3],
    say('竞技场', '競技場', 'Arena'),
    say('与高手一决高下', '與高手一決高下', 'Take on<br/>other heroes'),
  ),
  row(
    IconType.Huntting,
    'hunting',
    'green',
    [APPLE, 10],
    say('狩猎', '狩獵', 'Hunting'),
    say('布下诱饵<br/>静候猎物', '布下誘餌<br/>靜候獵物', 'Set your bait<br/>and wait'),
  ),
  row(
    IconType.Pet,
    'pet',
    'blue',
    [MoneyID.Gold, 80],
    say('战宠', '戰寵', 'Pets'),
    say('可爱伙伴<br/>并肩作战', '可愛夥伴<br/>並肩作戰', 'Friends that<br/>fight for you'),
  ),
  row(
    IconType.Army,
    'army',
    'orange',
    [MoneyID.Gold, 100],
    say('部落', '部落', 'Tribe'),
    say('结识朋友<br/>共战首领', '結識朋友<br/>共戰首領', 'Fight bosses<br/>with friends'),
  ),
  row(
    IconType.Totems,
    'totems',
    'violet',
    [BOX, 80],
    say('图腾', '圖騰', 'Totems'),
    say('唤醒古老的力量', '喚醒古老的力量', 'Wake an<br/>ancient power'),
  ),
  row(
    IconType.StarStone,
    'gem',
    'blue',
    [MoneyID.Gold, 120],
    say('星石', '星石', 'Runestones'),
    say('点亮属于你的星图', '點亮屬於你的星圖', 'Light up<br/>your star map'),
  ),
  row(
    IconType.Gemstone,
    'gemstone',
    'green',
    [MoneyID.Gold, 150],
    say('宝石', '寶石', 'Gems'),
    say('深入矿洞<br/>集齐套装', '深入礦洞<br/>集齊套裝', 'Mine gems,<br/>collect suits'),
  ),
]

/** What is to come, the next first, each with a gift for the day when it opens. */
export default {
  preview_function: rows
    .map((content, reward_index) => ({ ...content, reward_index }))
    .sort((a, b) => levelOf(a.icon_id) - levelOf(b.icon_id)),
  words: { 0: say('已领取', '已領取', 'Claimed') },
}
