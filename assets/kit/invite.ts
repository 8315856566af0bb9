/*
 * Lays out the invitation poster and the pieces an edition can add to it: a scrolling list of
 * reward rows, a framed head with its level, and a grid of places for friends. The scenes hold
 * empty texts and pictures with a `var` name, to be filled at run time. Sizes build on each other,
 * so the gift list takes its width from the row and its height from what the banner and `foot`
 * leave over.
 */
import { type Scene, say } from './recipe'
import { bar, button, card, closeHint, node, type Place, picture, stamp, text, well } from './scene'
import { POSTER, posterBanner, posterFrame } from './scene/poster'

/**
 * Size of a cell and also the width of the list, which is centred on the poster by it.
 */
const ROW = { width: 658, height: 124 }
/**
 * Both buttons and the well for `lbl_got` share this corner, so they cover each other and just one
 * can be read at a time.
 */
const ACTION = { x: 478, y: 31 }

const tier = card(
  ROW,
  node({ var: 'img_item', x: 14, y: 12, width: 98, height: 100 }),
  text.name('', { var: 'lbl_desc', x: 130, y: 18, width: 330, height: 40, align: 'left' }),
  bar({ var: 'img_pro', x: 130, y: 72, width: 320 }),
  text.onBar('', { var: 'lbl_pro', x: 130, y: 72, width: 320, height: 23, size: 20 }),
  button({ var: 'btn_get', ...ACTION }, { color: 'green', size: 'medium' }),
  button({ var: 'btn_invita', ...ACTION }, { color: 'blue', size: 'medium' }),
  stamp({ x: ACTION.x + 2, y: 22 }),
  well(
    { var: 'img_got', ...ACTION, width: 160, height: 60 },
    text.note('', { var: 'lbl_got', width: 160, height: 60 }),
  ),
)

/**
 * The line breaks are part of the words, as the slogan is placed without a width to wrap at.
 */
const slogan = say(
  '和好友一起冒险，\n邀请越多，奖励越多！',
  '和好友一起冒險，\n邀請越多，獎勵越多！',
  'Adventures are better together.\nMore friends, more gifts!',
)

/** The poster of the gifts for invitations. Its list leaves `foot` free for what an edition puts below. */
export const giftPoster = (place: Place, foot: number, ...more: Scene[]): Scene =>
  posterFrame(
    'res/icon/invite/title.png',
    place,
    posterBanner('res/icon/invite/banner.png', text.onWood(slogan, { x: 28, y: 112, size: 22, leading: 4 })),
    {
      type: 'list',
      var: 'list_gift',
      x: (POSTER.width - ROW.width) / 2,
      y: POSTER.banner + 14,
      width: ROW.width,
      height: POSTER.height - POSTER.banner - 14 - foot,
      columns: 1,
      direction: 'y',
      spaceY: 14,
      cell: tier,
    },
    ...more,
    closeHint('lbl_close_tips', { y: POSTER.height + 46 }),
  )

/** A player's head with the level below. */
export const friendHead = (place: Place, ...more: Scene[]): Scene =>
  node(
    { width: 94, height: 94, ...place },
    picture('rsl_img/head_frame.png'),
    picture('', { var: 'img_face', x: 8, y: 8, width: 78, height: 78 }),
    picture('setting/level.png', { x: 11, y: 76, width: 72 }, '0,12,0,12'),
    text.onDark('', { var: 'lbl_level', x: 11, y: 76, width: 72, height: 24, size: 18 }),
    ...more,
  )

/**
 * Width of the well alone. The list inside has its own numbers: 14 in from the left, then four
 * cells of 140 make 560, which leaves 15 at the right.
 */
export const FRIENDS_WIDTH = 589

/** The places for invited friends, four in a row. */
export const friendList = (y: number, height: number): Scene[] => [
  well({ y, width: FRIENDS_WIDTH, height }),
  {
    type: 'list',
    var: 'list_friend',
    x: 14,
    y: y + 8,
    width: 560,
    height: height - 16,
    columns: 4,
    direction: 'y',
    cell: node(
      { width: 140, height: 146 },
      picture('invite/place.png', { var: 'img_empty', x: 23, y: 10 }),
      { type: 'button', var: 'img_add', skin: 'rsl_img/+.png', x: 52, y: 38, hitRect: [-29, -28, 94, 94] },
      friendHead(
        { var: 'img_head', x: 23, y: 10 },
        picture('invite/reached.png', { var: 'img_reach', x: 70, y: -8 }),
        text.onWell('', { var: 'lbl_name', x: -20, y: 104, width: 134, height: 28, size: 20 }),
      ),
    ),
  },
]
