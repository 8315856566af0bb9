/*
 * Lays out the dialog for helping tribe members: a note, a scrolling panel of messages, and a
 * picture with text for when there are none.
 */
import { say } from '../../kit/recipe'
import { dialog, node, picture, text, well } from '../../kit/scene'

/**
 * The panel is inset by 14 from these edges. The well's middle lies at 470, 52 below the dialog's
 * 418; the empty notice's centerY repeats that 52 and must follow a change here.
 */
const cards = { x: 28, top: 140, bottom: 36, width: 670 }

export default dialog(
  { width: 726, height: 836 },
  { title: say('部落互助', '部落互助', 'Tribe Help') },
  text.note(
    say(
      '每次帮助都能缩短伙伴的宝箱升级时间',
      '每次幫助都能縮短夥伴的寶箱升級時間',
      "Every assist shortens a member's chest upgrade",
    ),
    { x: cards.x, y: 94, width: cards.width, height: 38 },
  ),
  well(cards),
  {
    type: 'panel',
    var: 'panel_msg',
    x: 39,
    top: cards.top + 14,
    bottom: cards.bottom + 14,
    width: 648,
    direction: 'y',
  },
  node(
    { var: 'box_no_msg', x: cards.x, centerY: 52, width: cards.width, height: 214 },
    picture('army/help.png', { centerX: 0 }),
    text.onWell('', { var: 'lab_no_msg', y: 170, width: cards.width, height: 44, size: 28 }),
  ),
)
