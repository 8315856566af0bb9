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

const either = (names: object) => Object.keys(names).join('|')
const KNOWN = new RegExp(`\\b(?:(${either(heads)})(${either(tails)})(?=\\d*\\b)|(${either(armies)})\\b)`, 'g')

/** The names of the other players and of their armies, as a player's edition has them. */
export const inLocalNames = (reader: Role, text: string): string =>
  text.replace(KNOWN, (name: string, head: string, tail: string, army: string) => {
    if (text === reader.name) return name
    const chinese = army ? armies[army]! : heads[head]! + tails[tail]!
    return textFor(reader, { zh: chinese, tw: chinese, en: name })
  })

setReword(inLocalNames)

/** The lists' lengths share no divisor, so a name comes again only after all others. */
export const nameAt = (index: number): string => {
  const [first, last] = [Object.keys(heads), Object.keys(tails)]
  return first[index % first.length]! + last[index % last.length]!
}
