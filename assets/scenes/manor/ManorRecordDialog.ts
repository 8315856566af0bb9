/*
 * Lays out a dialog with the log of raids: a scrolling list of records, and a notice for when
 * there are none. The options passed to the dialog are empty, so no title is set here.
 */
import { inks } from '../../../src/declarations/presentation'
import { framedHead } from '../../kit/manor'
import { say } from '../../kit/recipe'
import { card, dialog, emptiness, smallButton, text, well } from '../../kit/scene'

/**
 * The label settings are spread over the small button's own and win over them. The cast gives the
 * widened object the type that the button builder returns.
 */
const row = card(
  { width: 570, height: 120 },
  ...framedHead({ name: 'head_img' }, 12, 16, 88),
  text.name('', { name: 'name_lab', x: 114, y: 8, width: 276, height: 38, align: 'left' }),
  text.note('', { name: 'des_lab', x: 114, y: 46, width: 316, height: 66, size: 20, align: 'left', wrap: true }),
  text.small('', { name: 'time_lab', x: 396, y: 12, width: 160, height: 30, align: 'right' }),
  {
    ...smallButton({ name: 'go_btn', x: 438, y: 56 }),
    labelSize: 22,
    labelColor: inks.onColor,
    labelStroke: 4,
  } as ReturnType<typeof smallButton>,
)

/**
 * The well is 860 - 102 - 38 = 720 high and the list 700; rows repeat every 132, so five fit and
 * part of a sixth shows.
 */
export default dialog(
  { width: 660, height: 860 },
  {},
  well(
    { x: 35, top: 102, bottom: 38, width: 590 },
    {
      type: 'list',
      var: 'record_list',
      x: 10,
      top: 10,
      bottom: 10,
      width: 570,
      columns: 1,
      direction: 'y',
      spaceY: 12,
      cell: row,
    },
    emptiness(
      { var: 'lbl_empty', width: 590 },
      'manor/home.png',
      say('风平浪静，还没有发生过掠夺', '風平浪靜，還沒有發生過掠奪', 'All is quiet. No raids so far.'),
    ),
  ),
)
