/*
 * Lays out a screen for browsing looks. The sky stage shows one look between two arrows, with a
 * dark plate of its bonuses at the right; a single row of looks runs sideways below, and a card
 * sums up what the owned ones give. Both bonus areas hold an attribute list and a hint in the same
 * place, so the driving code has to show one and hide the other.
 */
import { type Scene, say } from '../../kit/recipe'
import { attrList, card, mainButton, node, picture, text } from '../../kit/scene'
import { darkPlate } from '../../kit/stable'
import { cellMarks, plated, skyStage } from '../../wings/parts'

/**
 * Template of a cell in the row. Its height of 162 equals the list's, and at a width of 130 five
 * cells fill the list's 650.
 */
const look = node(
  { width: 130, height: 162 },
  picture('', { name: 'cell_bg', x: 5, y: 6, width: 120, height: 150 }),
  picture('', { name: 'cell_img_equip', x: 15, y: 18, width: 100, height: 100 }),
  text.small('', { name: 'cell_name', x: 10, y: 116, width: 110, height: 30 }),
  ...cellMarks(['cell_img_select', 'cell_img_gou', 'cell_img_lock'], 130, 162),
)

/**
 * Both arrows share the height 324 on the stage; just the name, the skin and x differ.
 */
const arrow = (name: string, skin: string, x: number): Scene => ({ type: 'button', var: name, skin, x, y: 324 })

/** The chosen look in its sky, the row of all looks, and what the owned ones give together. */
export default node(
  { width: 674, height: 900 },
  skyStage(
    'dusk',
    'image_wing_model',
    1.05,
    plated('lab_name', { x: 69, y: 16, width: 270, height: 44 }),
    node({ var: 'item_consume', x: 508, y: 20 }),
    arrow('btn_last', 'wing/last.png', 20),
    arrow('btn_next', 'wing/next.png', 332),
    node(
      { x: 404, y: 72 },
      darkPlate({ width: 234, height: 312 }),
      text.onDark('', { var: 'text_dress', x: 14, y: 8, width: 206, height: 40 }),
      picture('rsl_img/fenge3.png', { x: 14, y: 52, width: 206 }),
      attrList({ var: 'box_top_attrs', x: 14, y: 62, width: 206 }, 1, 6, true),
      text.onDark(say('选择外观查看加成', '選擇外觀查看加成', 'Choose a look below to see its bonus'), {
        var: 'lab_no_attr',
        x: 14,
        y: 62,
        width: 206,
        wrap: true,
        height: 216,
        size: 22,
      }),
    ),
  ),
  { type: 'list', var: 'appearance_list', x: 12, y: 416, width: 650, height: 162, direction: 'x', rows: 1, cell: look },
  card(
    { x: 10, y: 596, width: 654, height: 192 },
    text.name('', { var: 'lab_all_attr', y: 12, width: 654, height: 44 }),
    attrList({ var: 'box_all_attrs', x: 24, y: 64, width: 606 }, 3, 3),
    text.note(say('还没有外观，商店里有售', '還沒有外觀，商店裡有售', 'You have no looks yet. The shop sells them.'), {
      var: 'lab_no_all_attr',
      y: 64,
      width: 654,
      height: 100,
    }),
  ),
  mainButton({ var: 'btn_buy', x: 223, y: 812 }),
)
