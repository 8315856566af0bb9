import { inspectionDialog, MARGIN, MEADOW, WIDTH } from '../../kit/inspection'
import { card, node, picture, text } from '../../kit/scene'

const { width } = MEADOW
const height = 38
const own = { x: 16, width: 120 }
const other = { x: width - 156, width: 140 }

export default inspectionDialog(
  { width: WIDTH, height: 920 },
  '',
  text.name('', { var: 'left_lab', x: MARGIN + own.x, y: 98, width: own.width, height: 44 }),
  text.name('', { var: 'right_lab', x: MARGIN + other.x, y: 98, width: other.width, height: 44 }),
  card(
    { x: MARGIN, y: 146, width, height: 726 },
    {
      type: 'list',
      var: 'attr_list',
      ...{ y: 10, width, height: 706, direction: 'y', columns: 1 },
      cell: node(
        { width, height },
        picture('check_info/line.png', { var: 'line_img', x: 24, y: 18, width: width - 48, height: 3 }, '0,4,0,4'),
        text.body('', { var: 'left_attr_lab', ...own, height }),
        picture('rsl_img/arrow1-1.png', { var: 'compare_img', x: 136, y: 6, width: 26, height: 26 }),
        text.body('', { var: 'attr_name_lab', x: 166, width: width - 332, height }),
        text.body('', { var: 'right_attr_lab', ...other, height }),
      ),
    },
  ),
)
