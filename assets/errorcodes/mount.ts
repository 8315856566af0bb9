import { SysInfoType } from '../../src/declarations/messages'
import { say, type Words } from '../kit/recipe'
import words from '../mounts/words'

const told = (error_content: Words) => ({ error_content, sysinfo_type: SysInfoType.NORMAL })

export default {
  14001: told(
    say(
      '坐骑栏位已满，请放生坐骑或增加栏位',
      '坐騎欄位已滿，請放生坐騎或增加欄位',
      'Your stable is full. Release a mount or add a stall.',
    ),
  ),
  14002: told(say('这只坐骑正在骑乘或觅食', '這隻坐騎正在騎乘或覓食', 'That mount is ridden or foraging')),
  14003: told(words.too_young),
}
