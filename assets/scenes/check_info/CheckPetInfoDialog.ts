import { attrWell, inspectionDialog, MARGIN, MEADOW, meadow, WIDTH } from '../../kit/inspection'
import { say } from '../../kit/recipe'
import { node, picture, text } from '../../kit/scene'

const { width } = MEADOW
const SLOT = { width: 93, height: 95 }
const slotAt = (i: number) => ({ x: MARGIN + [36, 144, 335, 443][i]!, y: 508, ...SLOT })
const caption = { y: 468, width: 273, height: 36 }

export default inspectionDialog(
  { width: WIDTH, height: 864 },
  say('战宠', '戰寵', 'Pet'),
  text.name('', { var: 'name_lab', x: MARGIN + 12, y: 98, width: 360, height: 44, align: 'left' }),
  text.name('', { var: 'level_lab', x: MARGIN + width - 132, y: 98, width: 120, height: 44, align: 'right' }),
  meadow(148, { x: width / 2 - 120, y: MEADOW.feet - 200 }),
  text.note(say('技能', '技能', 'Skills'), { x: MARGIN, ...caption }),
  text.note(say('铭文', '銘文', 'Runes'), { x: MARGIN + 299, ...caption }),
  ...[0, 1].flatMap(i => [
    picture('', { var: `skill_icon${i}`, ...slotAt(i) }),
    picture('rsl_frame/quality_bg.png', slotAt(2 + i)),
    node({ var: `rune_bg${i}`, ...slotAt(2 + i) }),
  ]),
  attrWell(618, 5),
)
