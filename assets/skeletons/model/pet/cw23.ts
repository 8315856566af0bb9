import { boxed, critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'dragon',
  size: 265,
  foot: [16, 30],
  head: boxed([0, 0, 20, 16], [11, 16], 3),
  lying: { turn: 88, height: 90 },
})
