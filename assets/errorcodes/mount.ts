import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'
import words from '../mounts/words'

export default {
  14001: refusal(
    say(
      '坐骑栏位已满，请放生坐骑或增加栏位',
      '坐騎欄位已滿，請放生坐騎或增加欄位',
      'Your stable is full. Release a mount or add a stall.',
    ),
  ),
  14002: refusal(say('这只坐骑正在骑乘或觅食', '這隻坐騎正在騎乘或覓食', 'That mount is ridden or foraging')),
  14003: refusal(words.too_young),
}
