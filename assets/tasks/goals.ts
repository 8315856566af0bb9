/*
 * Builds the goals that tasks ask for, with a text in simplified and traditional Chinese and in
 * English. What comes from operate carries its target both in b and in the text; count and reach
 * differ only in the unit they hand to it, and tried goes through reach with texts that may have a
 * gap for the number. A stage or a quality needs a second number, so win and dress fill in the
 * goal themselves. The deed is kept beside the unit because guides.ts finds the finger's way by
 * it.
 */
import { Deed } from '../../src/declarations/deeds'
import type { IconType } from '../../src/declarations/IconType'
import { UnitType } from '../../src/declarations/tasks'
import { say, type Words } from '../kit/recipe'
import type { Reward } from '../offers/goods'
import { levelOf } from '../tables/config_icons'
import colors from '../tables/preload/config_color'

/** What a task asks for, and how that reads. */
export interface Goal {
  /**
   * Decides how a and b are read. From operate, a repeats the deed and b is the target; from win
   * they are chapter and stage; from dress, the quality and the number of pieces. Check the deed
   * or the unit before taking b for a count.
   */
  unit: UnitType
  a: number
  b: number
  /** What brings it on. */
  deed: Deed
  name: Words
}

/**
 * Read by position in main-line.ts, where the place in its chapter makes the id: the third row of
 * the first chapter becomes 103. A row put in before others moves their ids up by one.
 */
export type TaskRow = [goal: Goal, reward: Reward, hint: Words]

/** How often something is to be done, or how far it is to get. */
const operate =
  (unit: UnitType, deed: Deed, name: (num: number) => Words) =>
  (num: number): Goal => ({ unit, a: deed, b: num, deed, name: name(num) })

/** Counts from the task's beginning. */
const count = (deed: Deed, name: (num: number) => Words) => operate(UnitType.UT_OPERATE_COUNT, deed, name)
/** What a player has done before counts too: nobody is to wait for having been early. */
const reach = (deed: Deed, name: (num: number) => Words) => operate(UnitType.UT_OPERATE, deed, name)

/**
 * guides.ts looks for the first goal of this deed with 30 or more. From that task on, where no
 * deed has a way of its own, the finger points to opening by themselves instead of by hand.
 */
export const open = count(Deed.OpenBox, num =>
  say(`开启${num}个宝箱`, `開啟${num}個寶箱`, num === 1 ? 'Open a chest' : `Open ${num} chests`),
)
export const improve = reach(Deed.BuyBoxStage, num =>
  say(
    `购买宝箱升级进度${num}次`,
    `購買寶箱升級進度${num}次`,
    num === 1 ? 'Buy a chest upgrade step' : `Buy ${num} chest upgrade steps`,
  ),
)
export const sell = count(Deed.SellPiece, num => say(`出售${num}件装备`, `出售${num}件裝備`, `Sell ${num} items`))
export const earn = count(Deed.EarnBySale, num =>
  say(`出售装备赚${num}金币`, `出售裝備賺${num}金幣`, `Earn ${num} coins by selling`),
)
/**
 * The main line needs at least one of these: main-line.ts reads the id of the first one as it
 * loads, and would throw if it found none.
 */
export const haul = reach(Deed.CollectOwnCart, num =>
  say(
    `在家园拉回${num}辆车`,
    `在家園拉回${num}輛車`,
    num === 1 ? 'Bring a cart home to your hut' : `Bring ${num} carts home`,
  ),
)

export const wear = reach(Deed.WearPiece, num =>
  num === 1
    ? say('穿上第一件装备', '穿上第一件裝備', 'Wear your first item')
    : say(`穿戴${num}件装备`, `穿戴${num}件裝備`, `Wear ${num} items`),
)
export const boxLevel = reach(Deed.ReachBoxLevel, num =>
  say(`宝箱升到${num}级`, `寶箱升到${num}級`, `Upgrade the chest to level ${num}`),
)
export const level = reach(Deed.ReachLevel, num => say(`升到${num}级`, `升到${num}級`, `Reach level ${num}`))
export const power = reach(Deed.ReachPower, num => say(`战力达到${num}`, `戰力達到${num}`, `Reach ${num} power`))

/** The level at which a feature opens. */
export const opening = (icon: IconType): Goal => level(levelOf(icon))

/** A goal whose texts have {} for its number. */
const tried = (deed: Deed, zh: string, tw: string, en: string) =>
  reach(deed, num => say(zh.replace('{}', `${num}`), tw.replace('{}', `${num}`), en.replace('{}', `${num}`)))

/**
 * Where a text has no {}, replace leaves it as it is and the number goes only into b. buy(3) would
 * set a target of three and still read 'Buy something in the shop', so such texts suit a target of
 * 1.
 */
export const buy = tried(Deed.BuyInShop, '在商店买一样东西', '在商店買一樣東西', 'Buy something in the shop')
export const adopt = tried(Deed.BuyMount, '挑选你的坐骑', '挑選你的坐騎', 'Choose your mount')
export const drawMounts = tried(Deed.DrawMounts, '刷新一次坐骑', '刷新一次坐騎', 'Refresh the mount cards')
export const mountLevel = tried(Deed.ReachMountLevel, '坐骑升到{}级', '坐騎升到{}級', 'Raise your mount to level {}')
export const workers = tried(Deed.ReachWorkers, '拥有{}名工人', '擁有{}名工人', 'Have {} workers')
export const defend = tried(Deed.DefendManor, '挑战家园首领', '挑戰家園首領', 'Defend your hut')
export const build = tried(
  Deed.UpgradeBuilding,
  '升级农场建筑{}次',
  '升級農場建築{}次',
  'Upgrade farm buildings {} times',
)
export const hutLevel = tried(Deed.ReachManorLevel, '家园升到{}级', '家園升到{}級', 'Raise your hut to level {}')
export const infuse = tried(Deed.InjectSoul, '为装备注灵', '為裝備注靈', 'Infuse an item')
export const flap = tried(Deed.UpgradeWings, '升级翅膀{}次', '升級翅膀{}次', 'Upgrade your wings {} times')
export const wingRank = tried(Deed.ReachWingStep, '翅膀升到{}阶', '翅膀升到{}階', 'Raise your wings to rank {}')
export const join = tried(Deed.JoinArmy, '加入一个部落', '加入一個部落', 'Join a tribe')
export const raid = tried(Deed.FightArmyBoss, '挑战部落首领', '挑戰部落首領', 'Fight the tribe boss')
export const duel = tried(Deed.FightInArena, '在竞技场挑战{}次', '在競技場挑戰{}次', 'Fight {} times in the Arena')
export const triumph = tried(Deed.WinInArena, '在竞技场获胜{}次', '在競技場獲勝{}次', 'Win {} fights in the Arena')
export const quiz = tried(Deed.JoinQuiz, '参加一次答题', '參加一次答題', 'Enter the quiz')
export const race = tried(Deed.JoinRace, '参加一场蜗牛快跑', '參加一場蝸牛快跑', 'Join a snail race')
export const trade = tried(Deed.JoinTrade, '参加一局贸易', '參加一局貿易', 'Play a game of trade')
export const trap = tried(Deed.CatchAnimal, '捕获{}只猎物', '捕獲{}隻獵物', 'Catch {} animals')
export const hatch = tried(Deed.HatchPet, '孵化{}颗战宠蛋', '孵化{}顆戰寵蛋', 'Hatch {} eggs')
export const petLevel = tried(Deed.ReachPetLevel, '战宠升到{}级', '戰寵升到{}級', 'Raise a pet to level {}')
export const handbook = tried(Deed.ReachHandbookTier, '完成手册第{}阶', '完成手冊第{}階', 'Finish handbook tier {}')
export const explore = tried(Deed.ReachExploreFloor, '通关探险第{}层', '通關探險第{}層', 'Clear floor {} in Explore')
export const drawTotems = tried(Deed.DrawTotems, '图腾寻宝{}次', '圖騰尋寶{}次', 'Draw {} times for totems')
export const climb = tried(Deed.ReachTowerFloor, '通关试炼塔第{}层', '通關試煉塔第{}層', 'Clear floor {} of the Tower')
export const buyStones = tried(Deed.BuyStone, '购买{}颗星石', '購買{}顆星石', 'Buy {} runestones')
export const setStones = tried(Deed.SetStone, '镶嵌{}颗星石', '鑲嵌{}顆星石', 'Set {} runestones')
export const roll = tried(Deed.RollForTreasure, '夺宝掷骰{}次', '奪寶擲骰{}次', 'Roll {} times for treasure')
export const fell = tried(Deed.BeatBoss, '击败一名首领', '擊敗一名首領', 'Beat a boss')
export const dig = tried(Deed.WinGemSection, '通关宝石矿洞{}关', '通關寶石礦洞{}關', 'Clear {} stages of the mine')
export const setGems = tried(Deed.WearGem, '镶嵌{}颗宝石', '鑲嵌{}顆寶石', 'Wear {} gems')

/**
 * Has its own unit because a stage is named by two numbers: win(2, 5) gives a 2, b 5 and 'Clear
 * stage 2-5'. firstWin borrows only the name from here and counts under another deed.
 */
export const win = (chapter: number, pass: number): Goal => ({
  unit: UnitType.UT_PASS_BASE_FB,
  a: chapter,
  b: pass,
  deed: Deed.ReachPass,
  name: say(`通关冒险${chapter}-${pass}`, `通關冒險${chapter}-${pass}`, `Clear stage ${chapter}-${pass}`),
})

/** Counted, since before it there is no stage that the bar could show as the last one cleared. */
export const firstWin: Goal = reach(Deed.WinPass, () => win(1, 1).name)(1)

/** Pieces of a quality or a better one. */
export function dress(quality: number, num: number): Goal {
  // A quality that the table doesn't have gives undefined here, and reading its zh below throws.
  const name = colors.ItemQualityName[quality]!
  // Drops the first and the last character, which relies on names wrapped in one sign at each
  // side: '[Rare]' gives 'Rare', and the English text then makes it 'rare'.
  const bare = (text: string) => text.slice(1, -1)
  return {
    unit: UnitType.UT_ROLE_EQUIPS_QUALITY,
    a: quality,
    b: num,
    deed: Deed.WearPiece,
    name: say(
      `穿戴${num}件${bare(name.zh)}装备`,
      `穿戴${num}件${bare(name.tw)}裝備`,
      `Wear ${num} ${bare(name.en).toLowerCase()} items`,
    ),
  }
}
