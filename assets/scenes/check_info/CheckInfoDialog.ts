import { attrWell, board, inspectionDialog, MARGIN, STAGE } from '../../kit/inspection'
import { type Scene, say, times } from '../../kit/recipe'
import { button, node, picture, text } from '../../kit/scene'

const { width } = STAGE
const CELL = { width: 84, height: 86 }
const FEATURE = { width: 74, height: 76 }

/** Three on either side of the figure. */
const featureSlot = (i: number): Scene =>
  node(
    { x: i < 3 ? 28 : width - 28 - FEATURE.width, y: 18 + 114 * (i % 3), ...FEATURE },
    picture('check_info/hollow.png', FEATURE),
    {
      type: 'button',
      var: `function_btn${i}`,
      skin: 'rsl_frame/quality2.png',
      ...FEATURE,
      children: [
        picture('', { var: `function_icon${i}`, x: 7, y: 5, width: 60, height: 60 }),
        node(
          { var: `func_level_bg${i}`, x: -6, y: -8, width: 86, height: 24 },
          text.count('', { var: `func_level_lab${i}`, width: 86, height: 24, align: 'center' }),
        ),
      ],
    },
    picture('rsl_img/ribbon.png', { x: -14, y: 61, width: 102, height: 26 }, '0,14,0,14'),
    text.onDark('', { var: `function_lab${i}`, x: -10, y: 61, width: 94, height: 24 }),
  )

const equipSlot = (i: number): Scene =>
  node(
    { x: 18 + 100 * (i % 6), y: 14 + 96 * Math.floor(i / 6), ...CELL },
    picture('check_info/hollow.png'),
    text.onDark('', { var: `equip_lab${i}`, x: 2, width: 80, height: CELL.height }),
    node({ var: `equip_bg${i}`, ...CELL }),
  )

const line = { x: 146, height: 32, align: 'left' } as const

export default inspectionDialog(
  { width: width + 2 * MARGIN, height: 1118 },
  say('玩家名片', '玩家名片', 'Player Card'),
  picture('arena/head_frame.png', { x: 48, y: 102 }),
  picture('', { var: 'role_head_img', x: 56, y: 110, width: 68, height: 68 }),
  picture('rsl_img/ribbon.png', { x: 48, y: 171, width: 84, height: 26 }, '0,14,0,14'),
  text.count('', { var: 'role_level_lab', x: 48, y: 170, width: 84, height: 26 }),
  text.body('', { var: 'role_name_lab', ...line, x: 151, y: 100, width: 500 }),
  text.body('', { var: 'army_name_lab', ...line, y: 133, width: 500 }),
  text.note('', { var: 'arena_lab', ...line, y: 166, width: 200 }),
  text.body('', { var: 'arena_score_lab', ...line, y: 166, width: 140 }),
  node(
    { x: MARGIN, y: 210, width, height: STAGE.height },
    picture('res/icon/check_info/stage.png'),
    node({ var: 'model_bg', x: width / 2 - 115, y: STAGE.feet - 270 }),
    node({ var: 'title_box', x: width / 2 - 102, y: 14, width: 190, height: 48 }),
    ...times(6, featureSlot),
  ),
  board({ y: 586, width, height: 214 }, ...times(12, equipSlot)),
  text.note('', { var: 'attr_lab', x: MARGIN + 6, y: 810, width: 240, height: 52, align: 'left' }),
  button({ var: 'comp_btn', x: MARGIN + width - 270, y: 812, width: 270 }, { color: 'wood', size: 'small' }),
  attrWell(870, 5, { width }),
)
