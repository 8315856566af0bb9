/*
 * Builds the pieces that the farm's dialogs share: a frame with title and close button, a framed
 * picture, a pair of rewards with price and button, and a button with a caption. Texts start
 * empty, and the var names mark the nodes to be filled later.
 */
import { CAPTION_INK } from '../../src/declarations/presentation'
import type { Scene } from '../kit/recipe'
import {
  type ButtonLook,
  button,
  dialogCloseButton,
  dialogGround,
  dialogTitle,
  node,
  type Place,
  picture,
  text,
  well,
} from '../kit/scene'

/** Parts of the farm's scenes. */

/** A button whose words code writes. */
export function wordedButton(place: Place, look: ButtonLook = {}, ...more: Scene[]): Scene {
  const plain = button(place, look)
  // The caption is measured from the finished button, so the button has to come with both sizes; a
  // height of 60 gives letters of 25.
  const [width, height] = [plain.width!, plain.height!]
  const size = Math.round(height * 0.42)
  const caption = text.onWood('', {
    name: 'lb_caption',
    x: 12,
    width: width - 24,
    height: height - 8,
    size,
    strokeColor: CAPTION_INK,
  })
  // Replaces whatever children the plain button had, with the caption ahead of the extra ones.
  return { ...plain, children: [caption, ...more] }
}

export const farmDialog = (width: number, height: number, title: string, ...children: Scene[]): Scene =>
  node(
    { width, height },
    dialogGround(),
    ...children,
    ...dialogTitle('', { var: title, width: 186 }),
    dialogCloseButton({ var: 'btn_close', right: -11, top: -9 }),
  )

export const showcase = (x: number, y: number): Scene =>
  well({ x, y, width: 250, height: 250 }, picture('', { var: 'icon', x: 15, y: 15, width: 220, height: 220 }))

/** Two rewards at most, and below them the price with its button. */
export const offer = (rewardsY: number, priceY: number): Scene[] => [
  ...[0, 1].map(i => node({ var: `item_wid${i}`, y: rewardsY, width: 98, height: 100 })),
  node({ var: 'consume_item_wid', centerX: 0, y: priceY, width: 176, height: 36 }),
  wordedButton({ var: 'btn_build', centerX: 0, y: priceY + 46, width: 260 }),
]
