/*
 * Draws the pictures of the way into the game: login buttons and field, loading spinner and bar,
 * choice of hero, and server list. Small builders make the pictures that come in variants, such as
 * server lights, flags and stages, and the map at the end calls them with their colours and words.
 * The switch button reuses the hero's head from the icon pictures.
 */
import {
  box,
  centred,
  cloud,
  define,
  dot,
  drawing,
  fill,
  fitted,
  fluent,
  gradient,
  group,
  hills,
  island,
  medalIcon,
  path,
  pine,
  place,
  plaque,
  shout,
  sky,
  soft,
  track,
  tree,
  worded,
} from '../../kit/draw'
import { type Drawing, type Pictures, say, type Words } from '../../kit/recipe'
import { hero } from '../icons/faces'

/**
 * Asks for size 96; callers still fit or wrap the result.
 */
const art = (name: string) => fluent(name, { size: 96 })

/** A round mark that tells how full a server is, and a small flag in a corner. */
const light = (colors: [string, string], edge: string) =>
  drawing(
    28,
    28,
    dot(14, 14.6, 13, edge),
    dot(14, 13.6, 12, '#fff6e2'),
    dot(14, 13.6, 9.6, gradient(colors), soft(1.2, { light: 0.7 })),
  )
/**
 * Runs once per language, so the width below is chosen for each text separately.
 */
const flag = (words: Words, colors: [string, string]) =>
  worded(words, text => {
    // Longer words get a wider plaque: "Current" has 7 letters and gets 90, while "New" with 3 and
    // the Chinese texts with 2 get 72. The text is centred on half of whichever width was chosen.
    const width = text.length > 3 ? 90 : 72
    return drawing(
      width,
      31,
      place(plaque(width, 28, colors, 12)),
      centred(text, width / 2, 13.6, { size: 18, fill: '#fffbea', outline: '#4a2410', stroke: 3 }),
    )
  })

/**
 * Ten dots stand 36 degrees apart on a circle of radius 36 round the middle. They grow and
 * brighten along the way, from radius 4 at opacity 0.2 to radius 8.5 at 0.92, which gives a tail.
 * The compass lies outside the rotated groups and stays upright.
 */
const spinner: Drawing = drawing(
  96,
  96,
  ...Array.from({ length: 10 }, (_, i) =>
    group(`transform="rotate(${36 * i} 48 48)" opacity="${0.2 + 0.08 * i}"`, dot(48, 12, 4 + 0.5 * i, '#ffe9a8')),
  ),
  fitted(fluent('compass', { size: 60 }), 52, 48, 48),
)

/** One of the two figures to choose from, on its own small stage. */
const choice = (woman: boolean, color: [string, string], edge: string) =>
  drawing(
    300,
    120,
    `<ellipse cx="150" cy="66" rx="146" ry="50" fill="${edge}"/>`,
    `<ellipse cx="150" cy="58" rx="146" ry="50" fill="${gradient(color)}" ${soft(3, { light: 0.6 })}/>`,
    `<ellipse cx="150" cy="56" rx="118" ry="36" fill="#fff" opacity=".22"/>`,
    fitted(art(woman ? 'female-sign' : 'male-sign'), 44, 150, 92),
  )

/**
 * Clips to a 500 by 190 rectangle with round corners, so it suits only a picture of that size;
 * change both together. The islands' border is drawn outside the clipped group, inset by half its
 * stroke so that its outer edge meets the picture's edge.
 */
const rounded = `clip-path="url(#${define(id => `<clipPath id="${id}"><rect width="500" height="190" rx="20"/></clipPath>`)})"`

/** No way leads from one to the other. */
const strandedIslands = drawing(
  500,
  190,
  group(
    rounded,
    sky(500, 190, ['#6f8fbf', '#a8bcd6', '#ecdcc6']),
    cloud(60, 40, 0.7, 0.6),
    cloud(452, 52, 0.8, 0.6),
    hills('M0,160 C90,128 170,150 250,158 C340,166 420,130 500,150 L500,190 L0,190Z', ['#8fb58a', '#6d9a6c']),
    island(98, 104, 0.72, pine(-34, -10, 0.6), pine(4, -14, 0.8)),
    island(402, 108, 0.72, tree(10, -12, 0.7)),
  ),
  '<rect x="1.5" y="1.5" width="497" height="187" rx="19" fill="none" stroke="#b98f5a" stroke-width="3"/>',
)

/**
 * Some sizes belong together. The progress fill of 540 by 22 is smaller than its 546 by 30 track,
 * leaving 3 at each end and 4 above and below when centred. The light round a chosen stage has
 * radii of 158 and 62 against the stage's 146 and 50, so a rim of 12 shows when both are centred.
 */
const pictures: Pictures = {
  'login/zhuxiao.png': medalIcon(hero(false), say('切换', '切換', 'Switch')),
  'login/gonggao.png': medalIcon(art('megaphone'), say('公告', '公告', 'News')),
  'login/kefu.png': medalIcon(art('headphone'), say('客服', '客服', 'Help')),
  'login/offline.png': drawing(
    150,
    130,
    path('M84,62 L52,96 L72,96 L60,126 L100,86 L79,86 L98,62Z', gradient(['#fff2a0', '#ffc12e']), soft(2)),
    cloud(76, 52, 0.68, 1, ['#a9b8cf', '#7f90ae', '#66779a']),
  ),
  'login/field.png': drawing(
    460,
    76,
    box(0, 0, 460, 76, 26, '#4e2a12'),
    group(soft(2.6, { light: 0.4 }), box(2.5, 2.5, 455, 69, 24, gradient(['#c27c42', '#8f5228']))),
    box(123, 10, 324, 56, 20, '#6a3a18'),
    box(125, 12, 320, 52, 18, gradient(['#f6ead0', '#fffaf0'])),
  ),
  'res/icon/login/12+.png': worded(say('适龄', '適齡', 'Ages'), text =>
    drawing(
      68,
      84,
      box(0, 2, 68, 82, 16, '#1d5797'),
      box(0, 0, 68, 81, 16, '#ffffff'),
      box(5, 5, 58, 71, 12, gradient(['#7ccbfa', '#2f88dd']), soft(1.6, { light: 0.4 })),
      centred('12+', 34, 31, { font: 'digits', size: 29, fill: '#ffffff' }),
      centred(text, 34, 58, { size: 18, fill: '#ffffff' }),
    ),
  ),
  'res/icon/login/progressbg.png': track(546, 30),
  'res/icon/login/progress.png': fill('gold', 540, 22),
  'res/icon/login/offline_bg.png': strandedIslands,

  'loading/load.png': spinner,

  'create_role/title.png': worded(say('选择你的冒险者', '選擇你的冒險者', 'Choose Your Hero'), text =>
    shout(text, 'fight', 58, 560),
  ),
  'create_role/nan.png': choice(false, ['#9fdcff', '#3f97e4'], '#1f5ea6'),
  'create_role/nv.png': choice(true, ['#ffc4e2', '#ee6fb2'], '#a33573'),
  /** Light round the chosen stage. */
  'create_role/select.png': drawing(
    340,
    156,
    '<ellipse cx="170" cy="80" rx="168" ry="72" fill="#fff7c0" opacity=".45"/>',
    `<ellipse cx="170" cy="80" rx="158" ry="62" fill="${gradient(['#fffbd6', '#ffe36a', '#f0a52e'])}"/>`,
  ),

  'select_server/changtong.png': light(['#c8f78a', '#4fae28'], '#2c701a'),
  'select_server/baoman.png': light(['#ff9d8a', '#dc3422'], '#7c1610'),
  'select_server/weihu.png': light(['#d8d2c6', '#8f867a'], '#5c5349'),
  'select_server/dangqian.png': flag(say('当前', '目前', 'Current'), ['#ffb84a', '#e0761a']),
  'select_server/xinfu.png': flag(say('新服', '新服', 'New'), ['#f9786a', '#cf3226']),
}
export default pictures
