/*
 * Describes the festival's scenes as plain data: two frames, themeWindow and themeScreen, and the
 * four pages for tasks, gifts, logins and draws. A look picks the pictures through pictureOf and
 * the measures through pageOf, so a page is laid out from its banner, stage or foot and fits both
 * heights. In a node, later children lie over earlier ones. The var and name of a part are what
 * other code can find it by, so they need to stay when the layout changes.
 */
import { Caption } from '../../src/declarations/captions'
import { type Scene, say, type Words } from '../kit/recipe'
import {
  backButton,
  bar,
  button,
  closeButton,
  ground,
  helpButton,
  label,
  node,
  type Place,
  picture,
  pill,
  posterTime,
  posterWords,
  redDot,
  rewardList,
  rewardSlot,
  text,
  windowGround,
  windowPart,
} from '../kit/scene'
import { DAY_CARD, hasWindow, pageOf, pictureOf, type Tab, WIDTH } from './layout'

/** The number of a look is that of the theme whose pictures its scenes name. */
type Look = 1 | 2 | 3

const CARD_SLICE = '20,20,24,20'
const MARGIN = 8

/**
 * Place is spread after the margins, so a caller gives only y and height but may override x and
 * width.
 */
const card = (look: Look, place: Place, ...children: Scene[]): Scene =>
  node({ x: MARGIN, width: WIDTH - 2 * MARGIN, ...place }, ground(pictureOf(look, 'kuang1'), CARD_SLICE), ...children)

const tabList = (place: Place, cell: Scene): Scene =>
  ({ type: 'list', var: 'list_tab_btn', direction: 'x', rows: 1, cell, ...place }) as Scene

/**
 * The width is required because the red dot sits 26 from the right edge: at 126 on a tab 152 wide,
 * at 114 on one of 140.
 */
const tabButton = (skin: string, place: Place & { width: number }, face: Scene): Scene => ({
  type: 'button',
  var: 'btn_tab',
  skin,
  ...place,
  children: [face, redDot(place.width, { var: 'img_tip', x: place.width - 26, y: 8 })],
})

/** The page of a tab, and over its head the counter, the time left and the help. */
const pageBox = (look: Look, y: number, head: number): Scene =>
  node(
    { x: 38, y, width: WIDTH, height: pageOf(look).height, touch: 'solid' },
    node({ var: 'box_child' }),
    node({ var: 'box_item', x: 18, y: head + 2 }),
    posterTime('lab_time', 290, { x: 206, y: head - 2 }),
    helpButton({ var: 'btn_tip', x: 596, y: head - 8 }),
  )

/** The first two looks: a window over the main screen, with its tabs hanging below. */
export function themeWindow(look: 1 | 2): Scene {
  // Both looks put their ground at this same place under the same var, and it stops touches, while
  // the root around it lets them through.
  const place = { var: 'img_bg', x: 12, y: 130, width: 726, height: 1050, touch: 'solid' as const }
  const name = label('onWood', '', {
    var: 'lab_name',
    x: 14,
    y: 16,
    width: 124,
    height: 56,
    wrap: true,
    leading: -2,
  })
  // The tabs come before the ground, which ends at 1180 and so covers the top 14 of the tabs that
  // start at 1166; this makes them hang from the window. The title, the ornament and the close
  // button follow so that they lie on top.
  return node(
    { width: 750, height: 1334, touch: 'through' },
    tabList(
      { x: 108, y: 1166, width: 632, height: 90 },
      node({ width: 158, height: 90 }, tabButton('activity_theme/btn_2.png', { width: 152, height: 88 }, name)),
    ),
    look === 1 ? windowGround(place) : picture(pictureOf(look, 'img_bg'), place, '60,60,60,60'),
    pageBox(look, 156, 16),
    windowPart(pictureOf(look, 'title_bg'), { x: 115, y: 50 }),
    picture('', { var: 'img_title', x: 245, y: 82 }),
    windowPart(pictureOf(look, 'ornament'), { x: 0, y: 1146 }),
    closeButton({ var: 'btn_close', x: 674, y: 104 }),
  )
}

/** The third look: the theme's land in place of the main screen, with its tabs on a shelf. */
export const themeScreen = (): Scene =>
  node(
    { width: 750, height: 1334, touch: 'through' },
    picture(pictureOf(3, 'backdrop'), { var: 'img_bg', width: 750, height: 1668, touch: 'solid' }),
    pageBox(3, 66, 56),
    picture(pictureOf(3, 'name'), { x: 115, y: 24 }),
    picture('', { var: 'img_title' }),
    picture('activity_theme_bg/shelf.png', { y: 1196, width: 750, height: 132, touch: 'solid' }, '0,40,0,40'),
    tabList(
      { x: 146, y: 1202, width: 604, height: 120 },
      node(
        { width: 151, height: 120 },
        tabButton(
          'activity_theme_bg/jiugong_63.png',
          { width: 140, height: 116 },
          picture('', { var: 'img_tab', x: 4, y: -2 }),
        ),
      ),
    ),
    backButton({ var: 'btn_close', x: 36, y: 1222 }),
  )

const page = (look: Look, ...children: Scene[]): Scene =>
  node({ width: WIDTH, height: pageOf(look).height }, ...children)

function banner(look: Look, tab: Tab, words: Words): Scene[] {
  // Both lines are measured up from the banner's foot, so they keep their distance to it: the
  // sloganed picture starts at 70 in a banner of 250 and at 170 in one of 350.
  const foot = pageOf(look).banner
  return [
    picture(pictureOf(look, `bg_${tab}`)),
    picture(pictureOf(look, `banner_text_${tab}`), { x: 16, y: foot - 180 }),
    { ...posterWords({ y: foot - 88, width: 370 }), text: words } as Scene,
  ]
}

/** A part of the kit with other pictures. */
function reskinned(part: Scene, skins: Record<string, string>): Scene {
  // A part without a skin, or with one that the map doesn't name, gives a falsy value and keeps
  // what it has. The walk goes through children and the cell of a list, and it builds copies, so
  // the part passed in stays as it was.
  const skin = 'skin' in part && skins[String(part.skin)]
  return {
    ...part,
    ...(skin && { skin }),
    ...(part.children && { children: part.children.map(child => reskinned(child, skins)) }),
    ...(part.type === 'list' && part.cell && { cell: reskinned(part.cell, skins) }),
  } as Scene
}

/**
 * The keys must match the kit's picture paths letter for letter; one that doesn't match is passed
 * over silently and the kit's picture stays.
 */
const rows = (look: Look, name: string): Scene[] => [
  reskinned(rewardList(name, pageOf(look).banner + 12), {
    'rsl_img/card.png': pictureOf(look, 'kuang1'),
    'poster/row_head.png': pictureOf(look, 'row_head'),
  }),
  text.onWood(say('这里暂时没有内容', '這裡暫時沒有內容', 'Nothing on offer at this festival'), {
    var: 'lab_empty',
    y: 560,
    width: WIDTH,
    height: 40,
  }),
]

export const taskPage = (look: Look): Scene =>
  page(
    look,
    ...banner(
      look,
      'task',
      say('完成任务，赢取庆典好礼！', '完成任務，贏取慶典好禮！', 'Finish tasks and earn gifts!'),
    ),
    ...rows(look, 'list'),
  )

export const giftPage = (look: Look): Scene =>
  page(
    look,
    ...banner(look, 'gift', say('庆典礼包，限时登场！', '慶典禮包，限時登場！', 'Here for the festival only!')),
    ...rows(look, 'gift_packs_list'),
  )

function dayCard(look: Look): Scene {
  const { width, height } = DAY_CARD
  // The waiting plate and the signed pill share this strip, and the sign button lies over it from
  // 8 higher, so the three have to be moved together.
  const state = { x: 12, y: 438, width: width - 24, height: 44 }
  // Sits 6 inside the strip at both sides: 176 - 36 is 140, and the strip is 152 wide. The waiting
  // text overrides the size with 20.
  const words = { x: 6, width: width - 36, height: 40, size: 24 }
  return node(
    DAY_CARD,
    picture(pictureOf(look, 'list_frame_1')),
    text.onWood('', { var: 'lab_day_1', y: 4, width, height: 32 }),
    node({ var: 'box_num_day', x: width / 2, y: 40 }),
    text.onWood('', { var: 'lab_day_2', y: 94, width, height: 32, size: 22 }),
    picture('activity_theme/veil.png', { var: 'img_alpha', width, height }, '20,20,20,20'),
    rewardSlot({ var: 'reward_item_1', x: 39 }),
    rewardSlot({ var: 'reward_item_2', x: 39, y: 290 }),
    {
      ...picture('rsl_img/plate.png', { var: 'img_wait_bg', ...state }, '20,20,24,20'),
      children: [text.onWell('', { var: 'lab_wait', ...words, size: 20 })],
    },
    pill({ var: 'img_already_bg', ...state }, text.onDark('', { var: 'lab_already', ...words, color: '#a8ff81' })),
    {
      ...button({ var: 'btn_sign', x: 12, y: 430, width: width - 24 }, { color: 'green', size: 'medium' }),
      children: [picture(`res/icon/title_btn/${Caption.SignIn}.png`, { centerX: 0, centerY: -4 }), redDot(width - 24)],
    },
  )
}

export function loginPage(look: Look): Scene {
  const { banner: top, height } = pageOf(look)
  // Worked out from the foot upwards: the day cards stand 16 above it, and the card with the count
  // fills what is left below the banner. For the first look that is 994 - 520 - 16 = 458, so the
  // upper card runs from 262 to 446, with 12 free on either side.
  const strip = height - DAY_CARD.height - 2 * MARGIN
  // Slightly above half the card's height, 90 of 184 in the first look; the texts are centred on
  // it by subtracting half their own height.
  const middle = (strip - top - 28) / 2
  // Two texts use this same spot, so they would overprint if both were visible. The const
  // assertion keeps 'left' a literal type instead of a plain string.
  const afterNumber = { x: 290, y: middle - 30, width: 210, height: 60, align: 'left' } as const
  return page(
    look,
    ...banner(
      look,
      'login',
      say('每天都来看看，天天有礼！', '每天都來看看，天天有禮！', 'Come by each day. A gift waits every time!'),
    ),
    card(
      look,
      { y: top + 12, height: strip - top - 24 },
      text.large(say('累计签到', '累計簽到', 'Sign in on'), {
        x: 16,
        y: middle - 30,
        width: 170,
        height: 60,
        align: 'right',
      }),
      text.onWood('', {
        var: 'lab_desc_num',
        x: 190,
        y: middle - 56,
        width: 96,
        height: 104,
        size: 80,
        color: '#FFF494',
        stroke: 12,
        strokeColor: '#86360F',
      }),
      text.large(say('天，即可领取', '天，即可領取', 'days and get'), { var: 'lab_days_and_get', ...afterNumber }),
      text.large(say('天', '天', 'days'), { var: 'lab_days', ...afterNumber }),
      node({ var: 'box_item_top', x: 510, y: middle - 50 }),
    ),
    {
      type: 'list',
      var: 'list_days',
      x: MARGIN,
      y: strip,
      width: WIDTH - 2 * MARGIN,
      height: DAY_CARD.height,
      direction: 'x',
      rows: 1,
      spaceX: 12,
      cell: dayCard(look),
    },
  )
}

/** How far the three prizes at each side of the role stand from the edge: in line, in an arc, in steps. */
const SHOWCASE: Record<Look, number[]> = { 1: [16, 16, 16], 2: [70, 16, 16], 3: [84, 34, 0] }
const SHOWPIECE = { width: 118, height: 136 }

/**
 * The node has a var of its own, but its parts have only a name, because they repeat in all six
 * pieces.
 */
const showpiece = (name: string, x: number, y: number): Scene =>
  node(
    { var: name, x, y, ...SHOWPIECE },
    rewardSlot({ name: 'item_box', x: 10 }),
    picture('rsl_img/money.png', { y: 102, width: SHOWPIECE.width, height: 34 }, '0,18,0,18'),
    text.onDark('', { name: 'lbl_surplus', x: 6, y: 102, width: SHOWPIECE.width - 12, height: 30, size: 20 }),
  )

export function drawPage(look: Look): Scene {
  // Stage and page grow by the same 126 from window to full screen, so the card below is 284 high
  // in both, and the fixed offsets inside it fit either way.
  const { stage, feet, height } = pageOf(look)
  // Numbered row by row, left before right. In the second look, row 1 has an inset of 16, which
  // puts item2 at x 16 and item3 at 674 - 16 - 118 = 540, both at y 560 - 474 + 152 = 238.
  const pieces = SHOWCASE[look].flatMap((inset, row) =>
    [inset, WIDTH - inset - SHOWPIECE.width].map((x, side) =>
      showpiece(`item${2 * row + side}`, x, feet - 474 + 152 * row),
    ),
  )
  const medal = (name: string, skin: string, x: number): Scene => ({
    type: 'button',
    var: name,
    skin,
    x,
    y: stage - 112,
  })
  // The role stands before the background and behind the prizes, and box_effect comes last so that
  // it lies over everything. The negative scaleX mirrors the role.
  return page(
    look,
    picture(pictureOf(look, 'bg2'), { width: WIDTH, height: stage }),
    node({
      var: 'box_model',
      x: WIDTH / 2,
      y: feet,
      scaleX: hasWindow(look) ? -0.8 : -0.9,
      scaleY: hasWindow(look) ? 0.8 : 0.9,
    }),
    ...pieces,
    medal('btn_pool', 'activity_theme/icon_draw_pool.png', 24),
    medal('btn_record', 'activity_theme/icon_draw_record.png', WIDTH - 112),
    card(
      look,
      { y: stage + 12, height: height - stage - 20 },
      text.name('', { var: 'lbl_guarantee', x: 29, y: 18, width: 600, height: 40 }),
      bar({ var: 'pro_di', x: 138, y: 66, width: 382 }),
      text.onBar('', { var: 'lbl_pro', x: 138, y: 66, width: 382, height: 23, size: 20 }),
      button({ var: 'btn_draw_one', x: 66, y: 124 }, { color: 'blue', label: say('抽1次', '抽1次', 'Draw 1') }),
      button({ var: 'btn_draw_ten', x: 364, y: 124 }, { label: say('抽10次', '抽10次', 'Draw 10') }),
      node({ var: 'box_grid_one', x: 116, y: 214 }),
      node({ var: 'box_grid_ten', x: 414, y: 214 }),
    ),
    node({ var: 'box_effect', x: WIDTH / 2, y: feet - 170 }),
  )
}
