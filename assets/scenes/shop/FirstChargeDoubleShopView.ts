import { node, picture } from '../../kit/scene'

/** Three lines of packs; a poster takes the two places that the last line leaves. */
export default node(
  { width: 640, height: 861 },
  picture('res/icon/shop/shells.png', { var: 'img_poster', x: 223, y: 579 }),
  { type: 'list', var: 'item_list', x: 14, width: 612, height: 861, columns: 3, direction: 'y' },
)
