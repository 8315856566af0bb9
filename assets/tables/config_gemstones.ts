import { ItemType } from '../../src/declarations/items'
import { say } from '../kit/recipe'

const stones = [
  say('红宝石', '紅寶石', 'Ruby'),
  say('琥珀', '琥珀', 'Amber'),
  say('翡翠', '翡翠', 'Emerald'),
  say('海蓝石', '海藍石', 'Aquamarine'),
  say('蓝宝石', '藍寶石', 'Sapphire'),
  say('紫水晶', '紫水晶', 'Amethyst'),
]
const desc = say(
  '镶进装备的宝石，每颗都有自己的属性。',
  '鑲進裝備的寶石，每顆都有自己的屬性。',
  'Set it into equipment. No two are quite alike.',
)

const LEVELS = 3
const STARS = 5
const SUITS = 12

/** Each stone in every level, with every number of stars, of every suit. */
export default Object.fromEntries(
  Array.from({ length: stones.length * LEVELS * STARS * SUITS }, (_, i) => {
    const suit_id = (i % SUITS) + 1
    const star = (Math.floor(i / SUITS) % STARS) + 1
    const level = (Math.floor(i / SUITS / STARS) % LEVELS) + 1
    const pos_type = Math.floor(i / SUITS / STARS / LEVELS)
    const [id, name, icon] = [40_001 + i, stones[pos_type]!, `gem_${pos_type}`]
    const stone = {
      id,
      name,
      type: ItemType.Gemstone,
      subtype: 0,
      pos_type,
      quality: star,
      level,
      star,
      suit_id,
      icon,
      desc,
    }
    return [id, stone]
  }),
)
