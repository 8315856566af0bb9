import { critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'dragon',
  size: 265,
  foot: [16, 30],
  head: {
    joint: [11, 16],
    round: 3,
    // Past the mane, which ends beside the back.
    outline: [
      [0, 0],
      [21, 0],
      [21, 14.4],
      [18.4, 14.4],
      [18.4, 17],
      [14.6, 17],
      [14.2, 16],
      [0, 16],
    ],
  },
  lying: { turn: 88, height: 90 },
})
