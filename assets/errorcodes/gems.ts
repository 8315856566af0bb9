import { SysInfoType } from '../../src/declarations/messages'
import { say } from '../kit/recipe'

export enum GemRefusal {
  BagFull = 20001,
  AtMost = 20002,
  Gone = 20003,
}

const sysinfo_type = SysInfoType.NORMAL

export default {
  [GemRefusal.BagFull]: {
    error_content: say(
      '宝石背包已满，请先分解一些',
      '寶石背包已滿，請先分解一些',
      'Your gem bag is full. Dismantle some first.',
    ),
    sysinfo_type,
  },
  [GemRefusal.AtMost]: {
    error_content: say('锁定的属性都已达到上限', '鎖定的屬性都已達到上限', 'The locked attributes are at their max'),
    sysinfo_type,
  },
  [GemRefusal.Gone]: {
    error_content: say('这颗宝石已经不在那里了', '這顆寶石已經不在那裡了', 'That gem is no longer there'),
    sysinfo_type,
  },
}
