import type { Scene } from '../recipe'
import { button, closeButton } from './buttons'
import { node, type Place, picture, type Text } from './node'
import { card, pill, windowGround } from './panels'
import { stamp } from './tasks'
import { type LabelPlace, label } from './text'

/** What a poster holds: a banner and, below it, rows. */
export const POSTER = { width: 674, height: 1030, banner: 260 }
const FRAME = { x: 12, y: 64, ring: 26 }
const ROW = { width: 658, height: 164, space: 14 }

/** The head of a poster; `banner` of the drawing kit draws its picture. */
export const posterBanner = (skin: string, ...children: Scene[]): Scene =>
  node({ width: POSTER.width, height: POSTER.banner }, picture(skin), ...children)

/** Words on a banner, below its title. */
export const posterWords = (place: LabelPlace, words: Text = ''): Scene =>
  label('onWood', words, { x: 28, y: 108, width: 320, align: 'left', wrap: true, size: 22, leading: 4, ...place })

const timePlate = (width: number, place: Place, line: (place: Place) => Scene): Scene =>
  pill(
    { x: 22, y: 200, width, ...place },
    picture('poster/clock.png', { x: 6, y: 3 }),
    line({ x: 44, y: 2, width: width - 56, height: 38 }),
  )

/** The time that an offer has left, at the foot of its banner. */
export const posterTime = (name: string, width = 350, place: Place = {}): Scene =>
  timePlate(width, place, line => label('onDark', '', { var: name, ...line, size: 20, align: 'left' }))

/** The same for a rich text. */
export const posterRichTime = (name: string): Scene =>
  timePlate(350, {}, line => ({ type: 'richText', var: name, valign: 'middle', ...line }))

/** The frame of a poster with its title and close button. The content begins at the banner's upper left corner. */
export const posterFrame = (title: string, place: Place, ...content: Scene[]): Scene =>
  node(
    { x: FRAME.x, y: FRAME.y, width: 726, height: POSTER.height + 2 * FRAME.ring + 4, ...place },
    windowGround({ left: 0, right: 0, top: 0, bottom: 0 }),
    node({ var: 'main_box', left: FRAME.ring, right: FRAME.ring, top: FRAME.ring, bottom: FRAME.ring + 4 }, ...content),
    picture(title, { var: 'img_title', x: FRAME.ring + 16, y: FRAME.ring + 14 }),
    closeButton({ var: 'btn_close', right: -8, top: -22 }),
  )

/** Behind a poster that takes the place of the main screen; `SpreadBackdrop` fits it to the window. */
export const posterBackdrop = (place: Place = {}): Scene[] => [
  picture('res/icon/poster/backdrop.png', { var: 'img_backdrop', width: 750, height: 1668, ...place }),
  picture('res/icon/poster/bunting.png', { var: 'img_bunting', width: 750, height: 84, touch: 'none' }),
]

/** The scene of a `PosterWindow`: a poster for each tab, and the tabs below. Extras lie above it all. */
export const posterWindow = (title: string, ...extras: Scene[]): Scene => headedPosterWindow(title, [], ...extras)

/** The same with a head that all its tabs share. They leave room for it and let taps through. */
export const headedPosterWindow = (title: string, head: Scene[], ...extras: Scene[]): Scene =>
  node(
    { width: 750, height: 1334, touch: 'through' },
    ...posterBackdrop(),
    posterFrame(title, {}, ...head),
    {
      type: 'list',
      var: 'tab_btn_list',
      y: 1164,
      width: 750,
      height: 150,
      direction: 'x',
      rows: 1,
      cell: node(
        { width: 170, height: 150 },
        {
          type: 'button',
          var: 'btn',
          skin: 'poster/tab.png',
          x: 7,
          y: 84,
          hitRect: [0, -84, 156, 144],
          children: [
            picture('', { var: 'img_gizmo', x: 30, y: -82, width: 96, height: 96 }),
            label('onWood', '', { var: 'lab_name', x: 12, y: 7, width: 132, height: 46 }),
          ],
        },
      ),
    },
    ...extras,
  )

/** The place of one reward that may be locked, claimable or claimed; `ShowRewardSlot` fills it. */
export const rewardSlot = (place: Place): Scene =>
  node(
    { width: 98, height: 100, ...place },
    picture('poster/claimed.png', { name: 'claimed', depth: 2, touch: 'none', visible: false }),
    picture('rsl_img/lock.png', { name: 'lock', x: 66, y: -8, depth: 2, touch: 'none', visible: false }),
  )

/** A heading, rewards, and a button or the stamp that they are claimed; `ShowRewardRow` fills it. */
export function rewardRow(width = ROW.width): Scene {
  const right = width - 184
  return node(
    { width, height: ROW.height + 4 },
    card(
      { width, height: ROW.height },
      picture('poster/row_head.png', { x: 2, y: 2, width: width - 4, height: 46 }, '0,24,0,24'),
      { type: 'richText', var: 'rlb_title', x: 20, y: 4, width: width - 40, height: 42, valign: 'middle' },
      node({ var: 'box_rewards', x: 18, y: 58, width: right - 26, height: 100 }),
      label('note', '', { var: 'lab_note', x: right - 10, y: 126, width: 184, height: 30, size: 20 }),
      button({ var: 'btn_action', x: right, y: 62, width: 164 }, { size: 'medium' }),
      stamp({ x: right + 4, y: 66 }),
    ),
  )
}

/** Reward rows that scroll, from `top` to the foot of a poster. */
export const rewardList = (name: string, top = POSTER.banner + 14, place: Place & { cell?: Scene } = {}): Scene => ({
  type: 'list',
  var: name,
  x: (POSTER.width - ROW.width) / 2,
  width: ROW.width,
  top,
  bottom: 8,
  direction: 'y',
  columns: 1,
  spaceY: ROW.space - 4,
  sliced: true,
  cell: rewardRow(),
  ...place,
})
