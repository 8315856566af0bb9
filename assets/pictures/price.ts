import { digit, digits, shout, worded } from '../kit/draw'
import { type Pictures, say } from '../kit/recipe'

const HEIGHT = 36

const unit = worded(say('元', '元', '$'), sign =>
  sign === '$' ? digit(sign, 'thump', HEIGHT) : shout(sign, 'thump', 28),
)

/** The signs of prices in real money: "money" stands behind the digits, "money1" before them. */
const pictures: Pictures = {
  ...digits('new_player_gift/', 'thump', HEIGHT),
  'new_player_gift/dot.png': digit('.', 'thump', HEIGHT),
  'new_player_gift/money.png': unit,
  'new_player_gift/money1.png': worded(say('¥', '$', '$'), sign => digit(sign, 'thump', HEIGHT)),
}
export default pictures
