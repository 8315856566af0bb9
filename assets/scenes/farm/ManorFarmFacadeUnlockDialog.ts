/*
 * Shows one look in a well with its description, then either the price with an unlock button or
 * the mark of a look already unlocked.
 */
import { outlines } from '../../../src/declarations/presentation'
import { farmDialog, wordedButton } from '../../farm/scenes'
import { node, picture, text, well } from '../../kit/scene'

/**
 * The button and the unlocked mark with its text lie in the same place, so code must show one or
 * the other.
 */
export default farmDialog(
  576,
  570,
  'lb_title',
  well({ x: 38, y: 100, width: 500, height: 210 }, picture('', { var: 'icon', x: 150, y: 5, width: 200, height: 200 })),
  text.body('', { var: 'lb_desc', x: 38, y: 316, width: 500, height: 76, size: 22, wrap: true, leading: 6 }),
  node({ var: 'consume_item_wid', x: 224, y: 400, width: 128, height: 36 }),
  wordedButton({ var: 'btn_unlock', centerX: 0, y: 448, width: 260 }),
  picture('manor_farm/used.png', { var: 'bg_unlocked', centerX: 0, y: 436, width: 196, height: 56 }),
  text.onWood('', {
    var: 'lb_unlocked',
    centerX: 0,
    y: 436,
    width: 196,
    height: 52,
    size: 28,
    strokeColor: outlines.green,
  }),
)
