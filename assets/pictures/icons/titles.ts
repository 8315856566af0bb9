/*
 * Makes the window titles and the two result banners in every language that `say` holds. Window
 * titles share the `windowTitle` style, while success and defeat are drawn by `result` with
 * colours of their own. All of them land under `res/icon/title_font`.
 */
import { centred, drawing, TITLE_FONTS, worded } from '../../kit/draw'
import { windowTitle } from '../../kit/draw/window-title'
import { type Pictures, say, type Words } from '../../kit/recipe'
import { themes } from '../../theme/themes'

/**
 * The keys become file names. The first two titles borrow their words from `themes` by position,
 * so that list needs at least two entries, and reordering it changes these titles.
 */
const titles: Record<string, Words> = {
  activity_theme_1: themes[0]!.name,
  activity_theme_2: themes[1]!.name,
  arena: say('竞技场', '競技場', 'Arena'),
  bag: say('背包', '背包', 'Bag'),
  chance: say('冒险', '冒險', 'Adventure'),
  chat: say('聊天', '聊天', 'Chat'),
  equip_change: say('幻化', '幻化', 'Outfits'),
  gem_codex: say('宝石图鉴', '寶石圖鑑', 'Gem Codex'),
  gemstone: say('宝石', '寶石', 'Gems'),
  honour_arena: say('荣耀竞技场', '榮耀競技場', 'Honor Arena'),
  hunt: say('猎场', '獵場', 'Grounds'),
  hunt_codex: say('狩猎图鉴', '狩獵圖鑑', 'Codex'),
  limit_hunt: say('限时狩猎', '限時狩獵', 'Timed Hunt'),
  manor_build: say('建筑', '建築', 'Buildings'),
  manor_home: say('家园', '家園', 'Hut'),
  mount: say('坐骑', '坐騎', 'Mounts'),
  mystery_shop: say('神秘商店', '神秘商店', 'Odd Shop'),
  notice: say('通知', '通知', 'Notices'),
  pet: say('战宠', '戰寵', 'Pets'),
  pet_codex: say('战宠图鉴', '戰寵圖鑑', 'Pet Codex'),
  pet_tools: say('狩猎工具', '狩獵工具', 'Tools'),
  question_activity: say('答题闯关', '答題闖關', 'Quiz Run'),
  race: say('蜗牛快跑', '蝸牛快跑', 'Snail Race'),
  rank: say('排行榜', '排行榜', 'Ranking'),
  rare_beast: say('珍兽', '珍獸', 'Rare Beasts'),
  rob: say('掠夺', '掠奪', 'Raids'),
  role: say('角色', '角色', 'Hero'),
  role_title: say('手册', '手冊', 'Handbook'),
  setting: say('设置', '設定', 'Settings'),
  shop: say('商店', '商店', 'Shop'),
  star_stone: say('星石', '星石', 'Runestones'),
  totems: say('图腾', '圖騰', 'Totems'),
  trade: say('贸易', '貿易', 'Trade'),
  wing: say('翅膀', '翅膀', 'Wings'),
}

/**
 * The callback takes the language besides the text, because the font is chosen by language. The
 * canvas stays 260 by 60 whatever the text, so a longer wording must still fit at size 48.
 */
const result = (words: Words, fill: string[], outline: string) =>
  worded(words, (text, language) =>
    drawing(
      260,
      60,
      centred(text, 130, 29, { font: TITLE_FONTS[language], size: 48, fill, outline, stroke: 8, shadow: 2 }),
    ),
  )

/**
 * Written before the loop below, so a title keyed `win` or `fail` would replace these.
 */
const pictures: Pictures = {
  'res/icon/title_font/win.png': result(
    say('挑战成功', '挑戰成功', 'Success'),
    ['#fffbe0', '#ffe06a', '#ffab2e'],
    '#7a3208',
  ),
  'res/icon/title_font/fail.png': result(
    say('挑战失败', '挑戰失敗', 'Defeat'),
    ['#ffffff', '#dfe4ec', '#a9b4c4'],
    '#3a4456',
  ),
}
for (const [name, words] of Object.entries(titles))
  pictures[`res/icon/title_font/${name}.png`] = worded(words, windowTitle)
export default pictures
