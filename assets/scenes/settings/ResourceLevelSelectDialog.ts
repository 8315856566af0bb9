import { ground, node, picture, text } from '../../kit/scene'

/**
 * A full height of 400 shows seven rows of 56 and a sliver of the next. The dividing line lies
 * within the last 2 of its row.
 */
const [width, height, row] = [176, 400, 56]

/** Code shortens it to its levels. */
export default node({ width, height }, ground('rsl_img/jiugong25.png', '12,12,12,12'), {
  type: 'list',
  var: 'list_level',
  width,
  height,
  columns: 1,
  direction: 'y',
  cell: node(
    { width, height: row },
    text.onDark('', { var: 'lab_level', width, height: row }),
    picture('rsl_img/fenge3.png', { var: 'img_line', x: 16, y: row - 2, width: width - 32 }, '0,1,0,1'),
  ),
})
