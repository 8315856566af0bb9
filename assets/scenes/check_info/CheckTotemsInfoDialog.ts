import { featureHead, inspectionDialog, MARGIN, MEADOW, WIDTH } from '../../kit/inspection'
import { say } from '../../kit/recipe'
import { card, text, well } from '../../kit/scene'

const { width } = MEADOW
const heading = (name: string, y: number) => text.note('', { var: name, x: MARGIN, y, width, height: 44 })

export default inspectionDialog(
  { width: WIDTH, height: 680 },
  say('图腾', '圖騰', 'Totem'),
  featureHead(102, ''),
  heading('effect_title_lab', 236),
  well(
    { x: MARGIN, y: 288, width, height: 104 },
    text.body('', { var: 'effect_lab', x: 20, width: width - 40, height: 104, wrap: true }),
  ),
  heading('level_title_lab', 402),
  card(
    { x: MARGIN, y: 454, width, height: 182 },
    ...[0, 1, 2].flatMap(i => [
      text.body('', { var: `level_lab${i}`, x: 36, y: 14 + 50 * i, width: 140, height: 50, align: 'left' }),
      text.body('', { var: `attr_lab${i}`, x: 184, y: 14 + 50 * i, width: 352, height: 50, align: 'right' }),
    ]),
  ),
)
