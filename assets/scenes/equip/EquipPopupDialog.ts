/*
 * Lays out the details of one piece as a header card and three titled sections. The base height of
 * 275 covers only the card and the basics; sp_attr_box at y 286 and inject_soul_box at y 292 start
 * below it and overlap each other. Code that shows either box therefore has to set the height, and
 * move one box if both are visible.
 */
import { type Scene, say } from '../../kit/recipe'
import { button, card, node, picture, redDot, text, well } from '../../kit/scene'

const width = 465
/**
 * Returns a title and the well below it as siblings, so the caller spreads them into its own node.
 * The well starts 42 below the title: for lab_base_title that is 136 + 42 = 178, and with a height
 * of 88 it ends at 266, within the base height.
 */
const titled = (name: string, y: number, height: number): Scene[] => [
  text.name('', { var: name, x: 20, y, width: 300, height: 32, align: 'left' }),
  well({ x: 6, y: y + 42, width: width - 12, height }),
]

/** One piece: its basics, its specials, and the soul in its position. Code adds the attributes and fits the height. */
export default node(
  { width, height: 275 },
  card(
    { x: 6, width: width - 12, height: 122 },
    node({ var: 'box_icon', x: 16, y: 11, width: 98, height: 100 }),
    text.large('', { var: 'lab_quality', x: 128, y: 14, width: 310, height: 38, align: 'left' }),
    text.note('', { var: 'lab_title', x: 128, y: 64, width: 130, height: 36, align: 'left' }),
    button(
      { var: 'btn_appearance', x: 300, y: 62, width: 136, height: 50 },
      { color: 'blue', size: 'small', label: say('外观', '外觀', 'Looks') },
    ),
  ),
  redDot(0, { var: 'img_equip_change_redpoint', x: 424, y: 56, touch: 'none' }),
  ...titled('lab_base_title', 136, 88),
  node({ var: 'sp_attr_box', y: 286, width, height: 168 }, ...titled('lab_sp_title', 14, 112)),
  node(
    { var: 'inject_soul_box', y: 292, width, height: 172 },
    ...titled('lab_inject_soul_title', -16, 138),
    picture('mini_main_ui/zhuling.png', { x: 410, y: -14, width: 30, height: 30 }),
    text.body('', { var: 'lab_inject_soul_attr', x: 27, y: 36, width: 404, height: 30, align: 'left' }),
    text.small('', {
      var: 'lab_inject_soul_attr_desc',
      x: 27,
      y: 70,
      width: 404,
      height: 44,
      align: 'left',
      valign: 'top',
      wrap: true,
      color: '#5f4032',
    }),
    text.note('', { var: 'lab_inject_soul_attr_status', x: 27, y: 120, width: 260, height: 32, align: 'left' }),
    button(
      { var: 'btn_inject_soul', x: 322, y: 110, width: 116, height: 46 },
      { color: 'gold', size: 'small', label: say('注灵', '注靈', 'Infuse') },
    ),
  ),
)
