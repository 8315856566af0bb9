import { MountWord } from '../../src/declarations/features/mounts'
import own from '../defaults/config_mount_view'
import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'

export default {
  14001: refusal(
    say(
      '坐骑栏位已满，请放生坐骑或增加栏位',
      '坐騎欄位已滿，請放生坐騎或增加欄位',
      'Your stable is full. Release a mount or add a stall.',
    ),
  ),
  14002: refusal(
    say('骑乘中或觅食中的坐骑不能这样做', '騎乘中或覓食中的坐騎不能這樣做', 'That mount is ridden or foraging'),
  ),
  14003: refusal(own.words[MountWord.TooYoung]),
}
