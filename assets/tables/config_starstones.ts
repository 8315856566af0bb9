import { ItemType } from '../../src/declarations/items'
import { say } from '../kit/recipe'

const kinds = [
  { icon: 'star_stone', name: say('星辰石', '星辰石', 'Runestone') },
  { icon: 'moon_stone', name: say('新月石', '新月石', 'Moon stone') },
  { icon: 'sun_stone', name: say('暖阳石', '暖陽石', 'Sun stone') },
  { icon: 'comet_stone', name: say('流星石', '流星石', 'Comet stone') },
]
const desc = say(
  '镶进星图，点亮整片夜空。',
  '鑲進星圖，點亮整片夜空。',
  'Set it into the star map and light up the sky.',
)

/** Four kinds in nine levels. */
export default Object.fromEntries(
  kinds.flatMap(({ icon, name }, kind) =>
    Array.from({ length: 9 }, (_, i) => {
      const stone = { name, type: ItemType.Nologic, subtype: kind + 1, level: i + 1, quality: 1 + (i >> 1), icon, desc }
      return [6001 + kind * 10 + i, stone]
    }),
  ),
)
