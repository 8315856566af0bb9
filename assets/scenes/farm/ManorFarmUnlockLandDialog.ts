/*
 * Shows the land about to be opened: a showcase on the left, fixed words about the reward beside
 * it, and the offer to pay below.
 */
import { farmDialog, offer, showcase } from '../../farm/scenes'
import { say } from '../../kit/recipe'
import { text } from '../../kit/scene'

export default farmDialog(
  640,
  550,
  'lb_building_name',
  showcase(40, 104),
  text.name(say('开垦奖励', '開墾獎勵', 'Rewards'), { x: 310, y: 110, width: 296, height: 40 }),
  text.note(say('雾散后就能建造新建筑。', '霧散後就能建造新建築。', 'Once the mist lifts, there is more to build.'), {
    x: 320,
    y: 276,
    width: 276,
    height: 72,
    wrap: true,
  }),
  ...offer(160, 378),
)
