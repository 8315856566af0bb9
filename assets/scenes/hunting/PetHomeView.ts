/*
 * Lays out a 750 by 1334 page in three layers, back to front: the scene with its animals, a
 * header, and the buttons at the foot. The middle is shifted by -167 because its background is
 * 1668 high, so 167 hangs over at both ends; whatever is put in box_animals shares that shift.
 */
import { helpButton, node, picture, pill, text } from '../../kit/scene'
import { placeButton, returnButton } from '../../kit/scene/hunting'

export default node(
  { width: 750, height: 1334 },
  node(
    { var: 'box_middle', y: -167 },
    picture('res/icon/pet/home_bg.png', { var: 'img_bg', width: 750, height: 1668 }),
    node({ var: 'box_animals' }),
    pill({ var: 'img_empty', x: 55, y: 850, width: 640 }, text.free('', { var: 'lbl_empty', width: 640, height: 42 })),
  ),
  node(
    { var: 'box_top' },
    picture('hub/header.png', { var: 'img_header', y: -130 }),
    picture('common_bg/title_bg.png', { x: 157, y: 10 }),
    text.onWood('', { var: 'lbl_title', x: 225, y: 26, width: 300, height: 56, size: 34 }),
    helpButton({ var: 'btn_tip', x: 676, y: 14 }),
  ),
  node(
    { var: 'box_under' },
    returnButton(),
    placeButton('btn_detail', { x: 540, y: 1230 }),
    placeButton('btn_upgrade', { x: 644, y: 1230 }),
  ),
)
