/*
 * Lays out a screen of 674 by 900 where a wing skin is picked. A sky stage shows the chosen skin
 * with its name, level and one attribute line. The well below holds the scrolling list, which
 * stamps the same cell template for its entries, and the bottom row holds a cost and the buttons.
 * The two buttons share one spot, so code that drives the screen must show just one of them at a
 * time.
 */
import { inks } from '../../../src/declarations/presentation'
import { mainButton, node, picture, text, well } from '../../kit/scene'
import { darkPlate } from '../../kit/stable'
import { cellMarks, costHolder, plated, skyStage, stocks } from '../../wings/parts'

/**
 * Four columns of 156 fill the list's width of 624 exactly; a wider cell needs a wider list or
 * fewer columns.
 */
const CELL = { width: 156, height: 158 }
const skin = node(
  CELL,
  picture('', { name: 'img_quality', x: 7, y: 7, width: 142, height: 145 }),
  picture('', { name: 'img_wing', x: 20, y: 20, width: 116, height: 116 }),
  ...cellMarks(['img_selected', 'img_using', 'img_locked'], CELL.width, CELL.height),
)

/**
 * Base style of the attribute line, spread into its labels so that both label and value pairs keep
 * one height and size.
 */
const line = { height: 44, size: 22 }
const gain = { ...line, width: 90, align: 'left', color: inks.goodOnDark } as const

/** The chosen skin in its sky, all skins below, and the button that buys or wears it. */
export default node(
  { width: 674, height: 900 },
  skyStage(
    'dawn',
    'img_equip_wing',
    1.1,
    plated('lbl_wing_name', { x: 16, y: 16, width: 270, height: 44 }),
    ...stocks,
    plated('lbl_wing_level_desc', { x: 16, y: 292, width: 190 }),
    plated('lbl_put_on_desc', { var: 'imp_put_on', x: 518, y: 292, width: 120 }, { color: inks.goodOnDark }),
    node(
      { var: 'img_attr_1', x: 16, y: 340 },
      darkPlate({ width: 622, height: 44 }),
      text.onDark('', { ...line, var: 'lbl_attr_desc', width: 180, align: 'right' }),
      text.onDark('', { ...gain, var: 'lbl_attr_value', x: 192 }),
      text.onDark('', { ...line, var: 'lbl_attr_add_desc', x: 290, width: 200, align: 'right' }),
      text.onDark('', { ...gain, var: 'lbl_attr_add_value', x: 502 }),
    ),
  ),
  well(
    { x: 10, y: 412, width: 654, height: 380 },
    text.note('', { var: 'lbl_handle_type_desc', y: 8, width: 654, height: 38 }),
    {
      type: 'list',
      var: 'list_wing_list',
      x: 15,
      y: 48,
      width: 624,
      height: 320,
      direction: 'y',
      columns: 4,
      cell: skin,
    },
  ),
  costHolder('box_item_3', 34, 830),
  mainButton({ var: 'btn_change', x: 223, y: 812 }),
  mainButton({ var: 'btn_buy', x: 223, y: 812 }),
)
