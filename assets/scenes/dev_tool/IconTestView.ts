/*
 * Lays out a dialog for trying out an icon by its path: an input, buttons to load and clear, and a
 * picture that starts with no source. The well clips its content, so an image larger than 572 by
 * 380 is cut at the edges.
 */
import { say } from '../../kit/recipe'
import { button, dialog, input, node, picture, well } from '../../kit/scene'

const prompt = say(
  '输入icon路径( res/icon/xxxxx.png )',
  '輸入icon路徑( res/icon/xxxxx.png )',
  'Path, such as res/icon/item/2003.png',
)

export default node(
  { width: 750, height: 1334, touch: 'through' },
  dialog(
    { x: 55, y: 330, width: 640, height: 670 },
    { title: say('图标内存', '圖示記憶體', 'Icons') },
    well(
      { x: 34, y: 100, width: 572, height: 380, clip: true },
      picture('', { var: 'img_test', centerX: 0, centerY: 0 }),
    ),
    input({ var: 'input_0', x: 34, y: 496, width: 572 }, prompt),
    button(
      { var: 'btn_clear', x: 140, y: 570 },
      { color: 'blue', size: 'medium', label: say('清理', '清理', 'Clear') },
    ),
    button({ var: 'btn_create', x: 340, y: 570 }, { size: 'medium', label: say('创建', '建立', 'Load') }),
  ),
)
