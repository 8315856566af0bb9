/*
 * Explains the infusion of equipment slots in one help page. Level and active time belong to the
 * slot and not to the item worn in it.
 */
import { say } from '../kit/recipe'

/**
 * At 2 hours each, twelve infusions fill an empty slot to the limit of 24 hours.
 */
export default {
  QT_INJECT_SOUL: {
    title: say('注灵说明', '注靈說明', 'About Infusion'),
    content: [
      say(
        '1. 消耗魂火和金币为装备部位注灵，积满次数即可升级。',
        '1. 消耗魂火和金幣為裝備部位注靈，積滿次數即可升級。',
        '1. Spend soul fire and coins to infuse an equipment slot. Enough infusions raise its level.',
      ),
      say(
        '2. 每次注灵增加2小时生效时间，最多累积24小时。',
        '2. 每次注靈增加2小時生效時間，最多累積24小時。',
        '2. Each infusion keeps the slot active for 2 more hours, up to 24.',
      ),
      say(
        '3. 只有生效中的注灵才提供属性，最多6个部位同时生效。',
        '3. 只有生效中的注靈才提供屬性，最多6個部位同時生效。',
        '3. Only active slots give their bonus. Up to six can be active at once.',
      ),
      say(
        '4. 更换装备不会影响该部位的注灵。',
        '4. 更換裝備不會影響該部位的注靈。',
        '4. The infusion stays in its slot when you change equipment.',
      ),
    ],
  },
}
