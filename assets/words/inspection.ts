/*
 * Words for comparing two players. 1003 and 1004 are the same, while 1005 has {c110} for {c108}.
 */
import { say } from '../kit/recipe'

export default {
  5: say('这位对手没有名片可以查看', '這位對手沒有名片可以查看', 'This opponent has no card to show'),
  1000: say('属性对比', '屬性比較', 'Compare'),
  1001: say('{c108}{s26}我', '{c108}{s26}我', '{c108}{s26}You'),
  1002: say('{c108}{s26}对方', '{c108}{s26}對方', '{c108}{s26}Them'),
  1003: '{c108}{s22}{p0}',
  1004: '{c108}{s22}{p0}',
  1005: '{c110}{s22}{p0}',
}
