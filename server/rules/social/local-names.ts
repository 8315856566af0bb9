import { say } from '../../../assets/kit/recipe'
import { setReword } from '../../line'
import type { Role } from '../../role'
import { textFor } from '../account/languages'

/** In Chinese the names are written alike in both scripts. */
const heads: Record<string, string> = {
  Mossy: '冒泡的',
  Sunny: '早起的',
  Brave: '勇敢的',
  Tiny: '害羞的',
  Lucky: '走神的',
  Sleepy: '打盹的',
  Wild: '爬山的',
  Jolly: '好奇的',
  Misty: '看海的',
  Rusty: '怕冷的',
  Swift: '迷路的',
}
const tails: Record<string, string> = {
  Otter: '小熊',
  Acorn: '松果',
  Fox: '小狐',
  Pebble: '布丁',
  Yak: '山羊',
  Wren: '奶茶',
  Bean: '芋泥',
  Badger: '阿柴',
  Fig: '河豚',
  Newt: '年糕',
  Moth: '月牙',
  Mango: '芒果',
  Toad: '小呆',
}
const armies: Record<string, string> = {
  'Ember Circle': '赤焰之心',
  'River Folk': '山洞人家',
  'Warm Hearth': '火把手',
  'Night Owls': '月光林地',
  'Flint Clan': '火石山',
  'Tall Ferns': '青草坡',
  'Home Fires': '篝火小屋',
  'Hill People': '山上的人',
  'Stone Soup': '石子布',
  'Mammoth Crew': '冰原行者',
  Sabertooth: '白牙山',
  'Big Clubs': '大木棒',
  'Old Bones': '老朋友',
  'Quiet Cave': '安心洞',
  'Three Stones': '三石洞',
  'Golden Tusk': '金牙',
}

const inChinese = new Map(Object.entries(armies))
for (const [head, first] of Object.entries(heads)) {
  for (const [tail, last] of Object.entries(tails)) inChinese.set(head + tail, first + last)
}

/** Players can't take these names: they change with the reader. */
export const isLocalName = (name: string): boolean => inChinese.has(name)

/** The name of another player or an army, as a player's edition has it. What players have typed stays as it is. */
export function inLocalNames(reader: Role, name: string): string {
  const chinese = name === reader.name ? undefined : inChinese.get(name)
  return chinese ? textFor(reader, say(chinese, chinese, name)) : name
}

setReword(inLocalNames)

/** The lists' lengths share no divisor, so a name comes again only after all others. */
export const nameAt = (index: number): string => {
  const [first, last] = [Object.keys(heads), Object.keys(tails)]
  return first[index % first.length]! + last[index % last.length]!
}
