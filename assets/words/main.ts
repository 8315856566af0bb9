/*
 * Words of the main screen and its attributes. 10014, 10015 and 10017 pass {p0} on without adding
 * anything.
 */
import { say } from '../kit/recipe'

export default {
  10000: say('未佩戴称号', '未佩戴稱號', 'No title'),
  10001: say('{p0}级', '{p0}級', 'Lv.{p0}'),
  10002: '{p0}/{p1}',
  10003: say('角色属性', '角色屬性', 'Attributes'),
  10004: say('详情', '詳情', 'More'),
  10008: say('属性详情', '屬性詳情', 'Attributes'),
  10014: say('{p0}', '{p0}', '{p0}'),
  10015: '{p0}',
  10016: say('即将开启', '即將開啟', 'Soon'),
  10017: '{p0}',
}
