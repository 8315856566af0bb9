import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'

export default {
  19001: refusal(
    say('星石太多了，请先合成一些', '星石太多了，請先合成一些', 'No room for more runestones. Combine some first.'),
  ),
  19002: refusal(say('这颗星石正在使用中', '這顆星石正在使用中', 'That runestone is in one of your sets')),
  19003: refusal(say('这颗星石不能镶在这里', '這顆星石不能鑲在這裡', 'That runestone does not fit there')),
}
