/*
 * Lays out a gift dialog in which the model, the top item, the item row and the number on the
 * button are empty boxes to be filled at run time. The sign comes after the well and starts 26
 * above it, so it lies across the well's upper edge. The gain picture starts hidden.
 */
import { say } from '../../kit/recipe'
import { closeButton, dialogGround, node, picture, sign, text, well } from '../../kit/scene'

/**
 * The middle is 350. The sign (224 + 252 / 2) and the button (220 + 260 / 2) are placed by hand to
 * meet it, so a new width means moving both.
 */
const width = 700
const pictures = 'res/icon/new_player_gift'

/** The hero on a stage beside the best thing of the pack; the rest of it lies below. */
export default node(
  { width, height: 940 },
  dialogGround({ var: 'img_bg0' }),
  picture(`${pictures}/stage.png`, { var: 'img_bg1', x: 18, y: 18 }),
  picture(`${pictures}/title.png`, { var: 'img_bg2', y: 36, centerX: 0 }),
  text.onWood(say('新手上路，好礼相伴！', '新手上路，好禮相伴！', 'Gifts for your first steps!'), {
    y: 132,
    width,
    height: 34,
  }),
  node({ var: 'box_model', x: 18, y: 18 }),
  node({ var: 'box_top', x: 432, y: 254, width: 157, height: 160 }),
  picture(`${pictures}/gain.png`, { var: 'img_fight', x: 366, y: 436, visible: false }),
  well(
    { x: 40, y: 620, width: 620, height: 164 },
    node({ var: 'box_item_list', x: 14, y: 42, width: 592, height: 100 }),
  ),
  sign(say('还可获得', '還可獲得', 'Also inside'), { x: 224, y: 594 }, 252),
  {
    type: 'button',
    var: 'btn_get',
    skin: 'rsl_img/btn4-1.png',
    x: 220,
    y: 806,
    children: [node({ var: 'box_num', width: 260, height: 82 })],
  },
  closeButton({ var: 'btn_close', right: -12, top: -16 }),
)
