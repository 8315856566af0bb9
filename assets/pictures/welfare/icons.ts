import { fluent, plainIcon } from '../../kit/draw'
import { type Pictures, say, type Words } from '../../kit/recipe'

const icon = (art: string, name: Words) => plainIcon(fluent(art, { size: 96 }), name, [84, 84], 68, 19)

/** On the activity bar of the main screen. */
const pictures: Pictures = {
  /** The time left takes the place of its name. */
  'mini_main_icon/icon_activity_deal.png': icon('money-bag', say('', '', '')),
  'mini_main_icon/icon_activity_flash_sale.png': icon('alarm-clock', say('限时', '限時', 'Sale')),
  'mini_main_icon/icon_activity_streak.png': icon('spiral-calendar', say('连充', '連續禮', 'Streak')),
}
export default pictures
