import { boxed, critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'leopard',
  size: 255,
  foot: [16, 30],
  tail: boxed([28, 20, 32, 30], [27.4, 20], 1),
  lying: { turn: 178, height: 122 },
})
