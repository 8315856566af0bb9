/*
 * Draws the icons of the main screen, each from a picture and a caption in three languages. Tables
 * list the icons by where they appear, and one loop for each table turns its rows into files with
 * the frame and size of that place. All loops write into one record, so the prefixes in the file
 * names keep equal names from different tables apart.
 */
import {
  campfire,
  contour,
  drawing,
  fluent,
  group,
  medalIcon,
  numberDot,
  plainIcon,
  redDot,
  scaled,
  smallMedalIcon,
  svgFile,
} from '../kit/draw'
import { type Drawing, type Pictures, say, type Words } from '../kit/recipe'

/**
 * Every emoji in the tables starts at the same size of 96; the icon functions below bring it to
 * its place. A hue of 0 is the default, and the gem alone passes another one, 135.
 */
const art = (name: string, hue = 0) => fluent(name, { size: 96, hue })
/** Drawings that are no icons have no contour yet. */
const outlined = ({ width, height, svg }: Drawing) =>
  drawing(width, height, group(contour(width / 60, { width: 1.5, dark: 0.75 }), svg))
/**
 * The name is the middle of the file name and not a caption, so changing it changes the path under
 * which the picture is found. The drawing is made as soon as the table is evaluated.
 */
type Entry = [name: string, art: Drawing, words: Words]

/** Round icons at both sides of the main screen. */
const round: Entry[] = [
  ['gemstone', art('gem-stone', 135), say('宝石', '寶石', 'Gems')],
  ['gem', art('glowing-star'), say('星石', '星石', 'Stars')],
  ['handbook', art('open-book'), say('手册', '手冊', 'Handbook')],
  ['pet', art('hatching-chick'), say('战宠', '戰寵', 'Pets')],
  ['mount', art('carousel-horse'), say('坐骑', '坐騎', 'Mounts')],
  ['wing', outlined(svgFile('role-wing')), say('翅膀', '翅膀', 'Wings')],
  ['totems', art('moai'), say('图腾', '圖騰', 'Totems')],
  ['benefit_card', art('credit-card'), say('福利卡', '福利卡', 'Cards')],
  ['war_order', art('military-medal'), say('战令', '戰令', 'Pass')],
  ['new_function_preview', art('telescope'), say('预告', '預告', 'Soon')],
  ['add_qq_group', art('busts-in-silhouette'), say('玩家群', '玩家群', 'Group')],
  ['other', art('game-die'), say('玩法', '玩法', 'Games')],
  ['chat', art('speech-balloon'), say('聊天', '聊天', 'Chat')],
]

/** Smaller ones in the menus. */
const small: Entry[] = [
  ['mail', art('envelope'), say('邮件', '郵件', 'Mail')],
  ['notice', art('megaphone'), say('公告', '公告', 'News')],
  ['exchange', art('key'), say('兑换', '兌換', 'Redeem')],
  ['customer_service', art('headphone'), say('客服', '客服', 'Help')],
  ['setting', art('gear'), say('设置', '設定', 'Settings')],
  ['share_activity', art('link'), say('分享', '分享', 'Share')],
  ['invite_gift', art('love-letter'), say('邀请', '邀請', 'Invite')],
  ['facebook', art('thumbs-up'), say('关注', '粉絲團', 'Follow')],
  ['wenjuan', art('clipboard'), say('问卷', '問卷', 'Survey')],
  ['discord', art('people-hugging'), say('社区', '社群', 'Club')],
  ['elite_boss', art('ogre'), say('首领', '首領', 'Boss')],
  ['trial_tower', art('classical-building'), say('试炼塔', '試煉塔', 'Tower')],
  ['roll', art('ferris-wheel'), say('夺宝', '奪寶', 'Treasure')],
  ['trade', art('balance-scale'), say('贸易', '貿易', 'Trade')],
  ['race_activity', art('snail'), say('赛跑', '賽跑', 'Race')],
  ['question_activity', art('light-bulb'), say('答题', '答題', 'Quiz')],
  ['arena', art('stadium'), say('竞技场', '競技場', 'Arena')],
  ['arena_cross', art('globe-showing-europe-africa'), say('荣耀', '榮耀', 'Honor')],
]

/** The lower bar. */
const bar: Entry[] = [
  ['home', art('house-with-garden'), say('家园', '家園', 'Hut')],
  ['hunting', art('bow-and-arrow'), say('狩猎', '狩獵', 'Hunting')],
  ['explore', art('world-map'), say('探险', '探險', 'Explore')],
  ['pk', art('crossed-swords'), say('竞技', '競技', 'Arena')],
  ['army', campfire(96), say('部落', '部落', 'Tribe')],
  ['shop', art('shopping-bags'), say('商店', '商店', 'Shop')],
]

/** The activity bar at the top, 84 x 84. */
const activities: Entry[] = [
  ['beginner', art('hatching-chick'), say('新手', '新手', 'Starter')],
  ['opening', art('party-popper'), say('开服', '開服', 'Opening')],
  ['rank', art('trophy'), say('冲榜', '衝榜', 'Ranking')],
  ['gift', art('wrapped-gift'), say('礼包', '禮包', 'Packs')],
  ['weekly', art('bullseye'), say('周活跃', '週活躍', 'Weekly')],
  ['weekend', art('tent'), say('周末', '週末', 'Weekend')],
  ['draw', art('slot-machine'), say('抽奖', '抽獎', 'Draw')],
  ['theme_1', art('sunflower'), say('劳动节', '勞動節', 'Labor')],
  ['theme_2', art('crystal-ball'), say('祭典', '祭典', 'Ritual')],
  ['theme_3', art('circus-tent'), say('剧场', '劇場', 'Theater')],
  ['theme_4', art('dragon-face'), say('端午', '端午', 'Dragon')],
]

/** The weekly icon shows the kind of the week. */
const weeks = {
  challenge: 'bullseye',
  hunting: 'bow-and-arrow',
  home: 'house-with-garden',
  activity: 'confetti-ball',
  stone: 'glowing-star',
}

/**
 * These few have no caption and no table. The small gem repeats the art and hue of the `gemstone`
 * row, so a new colour has to be set in both places.
 */
const pictures: Pictures = {
  'mini_main_icon/tip1.png': redDot(),
  'mini_main_icon/tip2.png': numberDot(),
  'mini_main_icon/icon_gem_s.png': scaled(art('gem-stone', 135), 0.75),
  'mini_main_icon/icon_role_title.png': art('military-medal'),
}
// The loops for the round, small and bar icons share the plain prefix `icon_`, so a name may occur
// just once across these three tables. A second one would silently replace the first.
for (const [name, picture, words] of round) pictures[`mini_main_icon/icon_${name}.png`] = medalIcon(picture, words)
// Same naming as above, but with the smaller medal.
for (const [name, picture, words] of small) pictures[`mini_main_icon/icon_${name}.png`] = smallMedalIcon(picture, words)
// The bar has no medal behind its art, and its icons are higher than wide, 102 by 118.
for (const [name, picture, words] of bar)
  pictures[`mini_main_icon/icon_${name}.png`] = plainIcon(picture, words, [102, 118], 98, 25)
// Names that start with `theme` are used as they are, the others get `activity_` in front:
// `theme_1` becomes icon_theme_1.png and `rank` becomes icon_activity_rank.png. A new row whose
// name merely begins with those letters would lose the prefix too.
for (const [name, picture, words] of activities)
  pictures[`mini_main_icon/icon_${name.startsWith('theme') ? name : `activity_${name}`}.png`] = plainIcon(
    picture,
    words,
    [84, 84],
    68,
    19,
  )
// The values of this table are emoji names, so the art is made here. All five share one caption
// and differ in the picture alone. The sizes repeat those of the activity bar and should change
// together with them. The prefix `icon_week_` keeps `home` and `hunting` from overwriting the
// icons of the lower bar.
for (const [name, picture] of Object.entries(weeks))
  pictures[`mini_main_icon/icon_week_${name}.png`] = plainIcon(
    art(picture),
    say('周活动', '週活動', 'Weekly'),
    [84, 84],
    68,
    19,
  )
export default pictures
