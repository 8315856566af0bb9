/*
 * Spells out the item rows of the gemstones and keys them by gemId, building what levels and stars
 * share once per stone and suit.
 */
import { ItemType } from '../../src/declarations/items'
import { gemId, LEVELS, STARS, stones, suits } from '../gems/stones'
import { say } from '../kit/recipe'

const desc = say('可以镶嵌给角色或战宠。', '可以鑲嵌給角色或戰寵。', 'For you or your pet to wear.')

/** Each stone of every suit, in every level, with every number of stars. */
export default Object.fromEntries(
  stones.flatMap(({ name: stone }, pos_type) =>
    suits.flatMap(({ name: suit }, index) => {
      // Counted from one, unlike pos_type, which starts at zero.
      const suit_id = index + 1
      const name = say(suit.zh + stone.zh, suit.tw + stone.tw, `${suit.en} ${stone.en}`)
      const shared = { name, type: ItemType.Gemstone, subtype: 0, icon: `gem_${pos_type}_${suit_id}`, desc }
      return LEVELS.flatMap(level =>
        STARS.map(star => {
          const kind = { pos_type, level, star, suit_id }
          // If gemId gave two kinds the same number, the later row would replace the earlier.
          return [gemId(kind), { id: gemId(kind), ...shared, ...kind, quality: star }] as const
        }),
      )
    }),
  ),
)
