/*
 * Holds the farm's texts in simplified Chinese, traditional Chinese and English. Fixed labels are
 * looked up by FarmWord, while describe puts together the text for a part from its name, its look
 * and a saying. Such a saying belongs to the part itself where there is one, and otherwise to its
 * kind.
 */
import { FarmWord } from '../../src/declarations/features/farm'
import { lacking } from '../kit/left'
import { say, type Words } from '../kit/recipe'
import type { Kind } from './parts'

/**
 * The Record type demands an entry for every FarmWord. {p0} marks where a value goes, and a plain
 * string serves all languages alike.
 */
export const words: Record<FarmWord, Words | string> = {
  [FarmWord.InUse]: say('使用中', '使用中', 'In use'),
  [FarmWord.NeedsLevel]: say('建筑{p0}级', '建築{p0}級', 'Building Lv.{p0}'),
  [FarmWord.Count]: '×{p0}',
  [FarmWord.Lacking]: lacking(),
  [FarmWord.Unlock]: say('解锁', '解鎖', 'Unlock'),
  [FarmWord.Unlocked]: say('已解锁', '已解鎖', 'Unlocked'),
  [FarmWord.Build]: say('建造', '建造', 'Build'),
  [FarmWord.Details]: say('外观详情', '外觀詳情', 'Details'),
  [FarmWord.PartName]: say('建造{p0}可得', '建造{p0}可得', 'You get'),
  [FarmWord.LandTitle]: say('开垦土地', '開墾土地', 'New Land'),
  [FarmWord.Progress]: say('这块地的建造进度', '這塊地的建造進度', 'Built on this land'),
}

const home = say('窗里总亮着一盏灯。', '窗裡總亮著一盞燈。', 'A lamp always burns in its window.')

/**
 * Has to cover every kind, as describe falls back on it without a further check.
 */
const kinds: Record<Kind, Words> = {
  house: home,
  hall: home,
  tower: say('从顶上能望见整座农场。', '從頂上能望見整座農場。', 'The whole farm can be seen from its top.'),
  mill: say('有风的日子就有面粉。', '有風的日子就有麵粉。', 'A windy day means flour.'),
  field: say('一垄一垄，长势喜人。', '一壟一壟，長得真好。', 'Row upon row, and all of it thriving.'),
  pen: say('住在里面的都吃得很好。', '住在裡面的都吃得很好。', 'Everyone in there is well fed.'),
  grove: say('午睡的好地方。', '午睡的好地方。', 'The best place for a nap.'),
  pond: say('水清得能看见底。', '水清得能看見底。', 'So clear that you can see the bottom.'),
  stall: say('每天早上都是新鲜的。', '每天早上都是新鮮的。', 'Fresh every morning.'),
  sight: say('邻居们大老远跑来看。', '鄰居們大老遠跑來看。', 'Neighbors come a long way to see it.'),
  balloon: say('拴得很牢，放心吧。', '拴得很牢，放心吧。', "Don't worry, it is tied down."),
}

/** What some parts say in place of their kind, by their English names. */
const sayings: Record<string, Words | undefined> = {
  Barn: say('粮食堆得比窗台还高。', '糧食堆得比窗台還高。', 'The grain is piled higher than the windowsills.'),
  Smithy: say('叮叮当当，从早响到晚。', '叮叮噹噹，從早響到晚。', 'Clang, clang, from dawn till dusk.'),
  Bakery: say('天还没亮，香味先醒了。', '天還沒亮，香味先醒了。', 'The smell of bread is up before the sun.'),
  Inn: say('来时是客人，走时是朋友。', '來時是客人，走時是朋友。', 'Come as a guest, leave as a friend.'),
  "Fisher's cabin": say('门口永远晾着一张网。', '門口永遠晾著一張網。', 'A net always hangs at its door to dry.'),
  Stable: say('干草管够，悄悄话也管够。', '乾草吃不完，悄悄話說不完。', 'Plenty of hay, and plenty of whispers.'),
  School: say('下课铃一响，全村都知道。', '下課鐘一響，全村都知道。', 'The whole village hears the last bell.'),
  Teahouse: say('新鲜事都从这里传开。', '新鮮事都從這裡傳開。', 'All news sets out from here.'),
  'Flower bed': say('蜜蜂每天准时来上班。', '蜜蜂每天準時來上班。', 'The bees are never late for work.'),
  'Riding ring': say('跑完一圈，还想再来一圈。', '跑完一圈，還想再來一圈。', 'One lap is never enough.'),
}

/**
 * In the order of the look numbers, 0 to 2.
 */
const looks = [say('田园', '田園', 'country'), say('花园', '花園', 'garden'), say('节庆', '節慶', 'festival')]

/**
 * Sayings are found by the English name, so renaming a part in parts.ts silently drops its own
 * line for that of its kind. The Barn at look 0 reads "Barn, country style" and below it the line
 * about the grain; the Silo has no saying and gets the one for towers.
 */
export function describe(name: Words, kind: Kind, look: number): Words {
  const [style, line] = [looks[look]!, sayings[name.en] ?? kinds[kind]]
  return say(
    `${name.zh}·${style.zh}风\n${line.zh}`,
    `${name.tw}·${style.tw}風\n${line.tw}`,
    `${name.en}, ${style.en} style\n${line.en}`,
  )
}
