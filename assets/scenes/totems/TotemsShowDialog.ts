import { say } from '../../kit/recipe'
import { bar, button, card, dialog, mainButton, node, picture, text, well } from '../../kit/scene'

const effect = (title: string, words: string, y: number, color?: string) =>
  well(
    { x: 30, y, width: 540, height: 88 },
    text.note('', { var: title, x: 20, y: 8, height: 30, size: 20 }),
    text.body('', {
      var: words,
      x: 20,
      y: 40,
      width: 504,
      height: 38,
      size: 21,
      align: 'left',
      wrap: true,
      ...(color && { color }),
    }),
  )

export default dialog(
  { width: 600, height: 900 },
  { title: say('图腾', '圖騰', 'Totem') },
  picture('res/icon/totems/bg3.png', { x: 30, y: 98, width: 540, height: 340 }),
  node({ var: 'img_frame', x: 300, y: 386 }),
  card(
    { x: 30, y: 450, width: 540, height: 124 },
    node({ var: 'box_item', x: 14, y: 12 }),
    text.name('', { var: 'lbl_item_name', x: 130, y: 14, width: 390, height: 44, align: 'left' }),
    bar({ var: 'bar_piece', x: 130, y: 72, width: 388 }),
    text.onBar('', { var: 'lbl_piece', x: 130, y: 71, width: 388, height: 24 }),
  ),
  effect('lbl_effect_title', 'lbl_effect_cur', 590),
  effect('lbl_next_title', 'lbl_effect_next', 686, '#2c701a'),
  button({ var: 'btn_put_on', x: 52, y: 790 }, { color: 'blue' }),
  mainButton({ var: 'btn_level_up', x: 320, y: 790 }),
  mainButton({ var: 'btn_active', x: 186, y: 790, visible: false }),
)
