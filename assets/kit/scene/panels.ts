import { inks } from '../../../src/declarations/presentation'
import type { Scene } from '../recipe'
import { dialogCloseButton, helpButton } from './buttons'
import { ground, node, type Place, picture, some, type Text } from './node'
import { type LabelPlace, label, text } from './text'

type Sized = Place & { width: number }

/** The well is darker than the sheet, and so are the words on it. */
function onWell(part: Scene): Scene {
  const is_plain = part.type === 'label' && (part.color === inks.first || part.color === inks.second)
  return {
    ...part,
    ...(is_plain && { color: inks.onWell }),
    ...(part.children && { children: part.children.map(onWell) }),
    ...(part.type === 'list' && part.cell && { cell: onWell(part.cell) }),
  } as Scene
}

/** Carved into the sheet: for a grid, a message. */
export const well = (place: Place, ...children: Scene[]): Scene => ({
  type: 'picture',
  skin: 'rsl_img/jiugong7.png',
  slice: '24,24,24,24',
  ...place,
  children: children.map(onWell),
})

/** Raised from the sheet: for a list row or a chosen thing. Its foot lies below the given height. */
export const card = (place: Place & { width: number; height: number }, ...children: Scene[]): Scene =>
  node(place, picture('rsl_img/card.png', { width: place.width, height: place.height + 4 }, '20,20,24,20'), ...children)

/** A row of a list: picture at the left, words, a button at the right. */
export const listRow = (place: Place, ...children: Scene[]): Scene =>
  card({ width: 658, height: 124, ...place }, ...children)

/** A small wooden sign with a heading, riding on the edge of what it names. */
export const sign = (words: Text, place: Place, width = 212, name = ''): Scene =>
  node(
    { width, height: 50, ...place },
    picture('rsl_img/sign.png', { width, height: 54 }, '0,34,0,34'),
    label('title', words, { ...(name && { var: name }), width, height: 48 }),
  )

/** What an empty list shows: a small drawing and a sentence, in the middle of its well. Code may write `label`. */
export const emptiness = (place: Sized, skin: string, words: Text, label = ''): Scene =>
  node(
    { height: 176, centerY: 0, ...place },
    picture(skin, { width: 112, height: 112, centerX: 0 }),
    text.onWell(words, { ...(label && { var: label }), y: 112, width: place.width, height: 64, size: 24, wrap: true }),
  )

export interface DialogLook {
  title?: Text
  help?: boolean
  /** What code calls the title and the close button. */
  names?: [title: string, close: string]
}

/** Fills its dialog and keeps taps from what lies behind. */
export const dialogGround = (place: Place = {}): Scene => ({
  ...ground('common_bg2/bg.png', '178,128,193,127'),
  ...place,
})

/** The board at a dialog's upper edge with its title. */
export const dialogTitle = (words: Text, title: LabelPlace = {}, board: Place = {}): Scene[] => [
  picture('common_bg2/title_bg.png', { y: 26, centerX: 0, ...board }, '0,60,0,60'),
  label('title', words, { y: 26, width: 240, height: 58, centerX: 0, ...title }),
]

/** The same for a content that writes its own title: the board stands in the head of the frame round it. */
export const framedTitle = (name: string, width = 240): Scene[] =>
  dialogTitle('', { var: name, y: -64, width }, { y: -64, width })

/** A framed dialog of the given size. What stands inside is placed from its upper left corner. */
export const dialog = (
  place: Place & { width: number; height: number },
  look: DialogLook,
  ...children: Scene[]
): Scene => node(place, dialogGround({ var: 'img_bg' }), ...children, ...dialogHead(place.width, look))

/** Title board and close button, for frames that other code lays out. */
export const dialogHead = (
  width: number,
  { title = '', help = false, names: [title_name, close_name] = ['lab_title', 'btn_close'] }: DialogLook = {},
): Scene[] => [
  ...dialogTitle(title, { var: title_name }, { var: 'title_bg' }),
  ...(help ? [helpButton({ var: 'btn_tip', x: width / 2 + 124, y: 28 })] : []),
  dialogCloseButton({ var: close_name, right: -11, top: -9 }),
]

/** The wood and parchment of a window. Like all its parts it is solid: only a tap beside them closes the window. */
export const windowGround = (place: Place): Scene =>
  picture('res/icon/common_bg_view_icon/bg.png', place, '129,267,156,203')

/** A title board or an ornament that reaches over a window's frame. */
export const windowPart = (skin: string, place: Place = {}): Scene => picture(skin, { touch: 'solid', ...place })

/** The tall window round a feature's content: frame, leaves, clasp and title board. */
export const windowFrame = (place: Place & { height: number }): Scene =>
  node(
    { width: 726, ...place },
    windowGround({ left: 0, right: 0, top: 0, bottom: 0 }),
    windowPart('res/icon/common_bg_view_icon/bg_frame_2.png', { x: 248, bottom: -32 }),
    picture('res/icon/common_bg_view_icon/bg_frame_1.png', { x: 83, y: -44 }),
    windowPart('common_bg/title_bg.png', { x: 145, y: -58 }),
  )

/** The wooden plate in a gold rim that names, counters and times stand on in a place; 44 high or more. */
export const pill = (place: Place & { height?: number }, ...children: Scene[]): Scene => ({
  ...picture('rsl_img/pill.png', { height: 44, ...place }, '21,22,21,22'),
  children,
})

/** The plain sheet that dark hints stand on. */
export const hint = (words: Text, place: Place, width = 428): Scene =>
  node(
    { width, height: 44, ...place },
    picture('rsl_img/hint.png', { width, height: 44 }, '0,70,0,70'),
    label('onDark', words, { width, height: 44 }),
  )

/** The line that tells how to close a window. Where no X does, a plate for so many lines stands behind it. */
export const closeHint = (name: string, place: Place, { plate = 0, words = '' as Text } = {}): Scene =>
  node(
    { var: 'box_close_hint', left: 0, right: 0, top: 0, bottom: 0, touch: 'through' },
    ...some(
      plate > 0 && picture('rsl_img/hint_plate.png', { height: 8 + 36 * plate, centerX: 0, ...place }, '21,22,21,22'),
      label('free', words, { var: name, width: 340, height: 44, centerX: 0, ...place }),
    ),
  )
