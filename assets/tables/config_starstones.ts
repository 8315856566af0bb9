/*
 * Builds one item row for each shape and level, keyed by the id that `stoneId` makes of the two.
 */
import { TOP_STONE_LEVEL } from '../../src/declarations/features/star_stones'
import { ItemType } from '../../src/declarations/items'
import { say } from '../kit/recipe'
import { shapes, stoneIcon, stoneId, stoneQuality } from '../stars/stones'

const desc = say(
  '镶进星图上形状相同的星位，点亮整片夜空。',
  '鑲進星圖上形狀相同的星位，點亮整片夜空。',
  'Set it into a socket of its shape and light up the sky.',
)

/** Four shapes in nine levels. */
export default Object.fromEntries(
  shapes.flatMap(({ sign }, index) =>
    Array.from({ length: TOP_STONE_LEVEL }, (_, i) => {
      // Places count from 0, subtypes and levels from 1: the first shape at `i` 0 is subtype 1,
      // level 1.
      const [subtype, level, quality] = [index + 1, i + 1, stoneQuality(i + 1)]
      const name = say(`${sign.zh}石`, `${sign.tw}石`, `${sign.en} Runestone`)
      // The icon follows quality, not level, so levels of one quality share it.
      const stone = { name, type: ItemType.Nologic, subtype, level, quality, icon: stoneIcon(subtype, quality), desc }
      return [stoneId(subtype, level), stone]
    }),
  ),
)
