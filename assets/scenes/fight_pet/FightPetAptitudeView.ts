/*
 * Sets a pet's present talent beside the newly rolled one, with the cost and the buttons below.
 * Both cards come from one helper, so their rows stay level.
 */
import { GAIN_INK, GLADE, glade, rollCost, talentCard } from '../../kit/pets'
import { say, type Words } from '../../kit/recipe'
import { button, mainButton, node, picture, text } from '../../kit/scene'

const [WIDTH, CARD] = [GLADE.width, 319]

/**
 * Only the right card gets the color of a gain and an arrow. The arrow has no x here, so code has
 * to place it beside the value.
 */
const side = (name: 'l' | 'r', x: number, title: Words) =>
  talentCard(
    { var: `talent_${name}`, x, y: 282, width: CARD, height: 392 },
    title,
    picture('rsl_img/jiugong62.png', { x: 14, y: 304, width: CARD - 28, height: 72 }, '16,16,16,16'),
    text.onWell('', { var: `lb_score_${name}`, x: 34, y: 304, width: 100, height: 72, size: 26, align: 'left' }),
    text.onWell('', {
      var: `lb_score_val_${name}`,
      x: 146,
      y: 304,
      width: 130,
      height: 70,
      size: 36,
      ...(name === 'r' && { color: GAIN_INK }),
      align: 'left',
    }),
    ...(name === 'r' ? [picture('rsl_img/arrow1-2.png', { var: 'arrow', y: 325 })] : []),
  )

/**
 * The main button is centered as if alone. When btn_change shows 132 to its left, a balanced pair
 * needs the main button moved as far to the right.
 */
export default node(
  { width: 674, height: 870 },
  node(
    { centerX: 0, width: WIDTH },
    glade(WIDTH, WIDTH / 2),
    side('l', 0, say('当前资质', '目前資質', 'Now')),
    side('r', WIDTH - CARD, say('洗练结果', '洗練結果', 'New roll')),
  ),
  rollCost({ y: 702 }),
  button({ var: 'btn_change', centerX: -132, y: 768 }, { color: 'green' }),
  mainButton({ var: 'btn_aptitude', centerX: 0, y: 768 }),
)
