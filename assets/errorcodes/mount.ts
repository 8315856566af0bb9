/*
 * Maps mount refusal numbers to messages, two written here and one taken from the mount view
 * defaults.
 */
import { MountWord } from '../../src/declarations/features/mounts'
import own from '../defaults/config_mount_view'
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'

export enum MountRefusal {
  StableFull = 14001,
  Busy = 14002,
  TooYoung = 14003,
}

/**
 * TooYoung has no ! because its lookup is typed as present, so the compiler vouches for that word
 * but not for its content.
 */
export default {
  [MountRefusal.StableFull]: refusal(
    say(
      '坐骑栏位已满，请放生坐骑或增加栏位',
      '坐騎欄位已滿，請放生坐騎或增加欄位',
      'Your stable is full. Release a mount or add a stall.',
    ),
  ),
  [MountRefusal.Busy]: refusal(
    say(
      '骑乘中或觅食中的坐骑不能这样做',
      '騎乘中或覓食中的坐騎不能這樣做',
      'That mount is being ridden or is foraging',
    ),
  ),
  [MountRefusal.TooYoung]: refusal(own.words[MountWord.TooYoung]),
} satisfies Record<MountRefusal, ErrorCode>
