/*
 * Derives an item for each totem from the list of spirits and adds the candle that pays for a
 * draw.
 */
import { ItemNologicSubType as Kind } from '../../src/declarations/items'
import { say } from '../kit/recipe'
import attributes from '../tables/minigame/config_attr_common'
import { CANDLE, spirits } from '../totems/spirits'
import { type Items, item } from './item'

const totems = spirits.map(({ item_id, icon, quality, name, base, special }, id) => {
  const [first, second] = [attributes.attr_name[base]!, attributes.attr_name[special]!]
  // Only the attribute names are filled in here; {p0} and {p1} stay in the text as placeholders
  // for the two percentages.
  const effect = say(
    `佩戴时：${first.zh} +{p0}%，${second.zh} +{p1}%`,
    `佩戴時：${first.tw} +{p0}%，${second.tw} +{p1}%`,
    `While worn: ${first.en} +{p0}%, ${second.en} +{p1}%`,
  )
  const title = say(`${name.zh}图腾`, `${name.tw}圖騰`, `${name.en} Totem`)
  // The value is the place in spirits, so reordering that list changes which totem an item stands
  // for.
  return [item_id, item(icon, quality, title, effect, Kind.NPMIT_TOTEMS, id)]
})

export default {
  ...Object.fromEntries(totems),
  [CANDLE]: item(
    'spirit_candle',
    3,
    say('祈愿烛', '祈願燭', 'Spirit candle'),
    say(
      '在图腾石阵寻宝一次。可在商店和夺宝中获得。',
      '在圖騰石陣尋寶一次。可在商店和奪寶中獲得。',
      'Pays for one draw at the totem ring. Found in the shop and on the treasure island.',
    ),
  ),
} as Items
