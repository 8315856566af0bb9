import { MINI_EQUIP_TYPE } from '../../../../src/declarations/equipment'
import { positions } from '../../../items/equipment'

/** Looks 0 to 12, where the figure shows the piece. */
const looks = 13
const shown = [
  MINI_EQUIP_TYPE.ME_TYPE_WEAPON,
  MINI_EQUIP_TYPE.ME_TYPE_SHIELD,
  MINI_EQUIP_TYPE.ME_TYPE_HELMET,
  MINI_EQUIP_TYPE.ME_TYPE_ARMOR,
]

export default {
  equip_pos_name: positions,
  has_equip_appearance: shown,
  equip_change_open_level: 10,
  max_equip_appearance: positions.map((_, position) => (shown.includes(position) ? looks : 0)),
  quality_effect_duration: 10_000,
  quality_effect_name: 'ui_djpingzhi',
  quality_effect_ani_name: {
    3: 'quality3',
    4: 'quality4',
    5: 'quality5',
    6: 'quality6',
    7: 'quality7',
    8: 'quality8',
  } as Record<number, string>,
}
