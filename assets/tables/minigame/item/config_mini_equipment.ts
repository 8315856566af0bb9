/*
 * Describes how equipment looks on the figure: which positions show, how many looks each has, and
 * what the parts of a suit cost and give. The suits come from the shared item list, and a suit's
 * place there yields both its id and the ids of its part items. New suits therefore belong at the
 * end, since one put in between would shift the ids of those after it.
 */
import type { SuitAppearance } from '../../../../src/box/MiniEquipmentdata'
import { MINI_EQUIP_TYPE } from '../../../../src/declarations/equipment'
import { MoneyID } from '../../../../src/declarations/money'
import { positions } from '../../../items/equipment'
import { FIRST_SUIT, partItem, suits } from '../../../items/suits'
import { type Authored, say, type Words } from '../../../kit/recipe'

/** Looks 0 to 12, where the figure shows the piece. */
const looks = 13
/**
 * These enum values also serve as indexes into positions, so the two must keep the same order.
 */
const shown = [
  MINI_EQUIP_TYPE.ME_TYPE_WEAPON,
  MINI_EQUIP_TYPE.ME_TYPE_SHIELD,
  MINI_EQUIP_TYPE.ME_TYPE_HELMET,
  MINI_EQUIP_TYPE.ME_TYPE_ARMOR,
]
/**
 * One number per position: whereShown(looks) gives 13 for weapon, shield, helmet and armor, and 0
 * for the rest.
 */
const whereShown = (count: number) => positions.map((_, position) => (shown.includes(position) ? count : 0))
/**
 * Both Chinese scripts write the numeral alike, so one string serves for both.
 */
const outfit = (number: string, en: number) => say(`方案${number}`, `方案${number}`, `Outfit ${en}`)

/**
 * A part costs gold by its suit's quality: at quality 5 each part is 500. The suit at index 2 has
 * the id FIRST_SUIT + 2, which is its icon as well.
 */
export default {
  equip_pos_name: positions,
  equip_change_tab_word: {
    0: '',
    1: positions[MINI_EQUIP_TYPE.ME_TYPE_WEAPON]!,
    2: positions[MINI_EQUIP_TYPE.ME_TYPE_SHIELD]!,
    3: positions[MINI_EQUIP_TYPE.ME_TYPE_HELMET]!,
    4: positions[MINI_EQUIP_TYPE.ME_TYPE_ARMOR]!,
    6: outfit('一', 1),
    7: outfit('二', 2),
    8: outfit('三', 3),
    9: outfit('四', 4),
    10: say('未选外观：显示装备原貌', '未選外觀：顯示裝備原貌', 'No look chosen: others see your real equipment'),
    11: say('正在使用', '正在使用', 'In use'),
    12: say('尚未解锁', '尚未解鎖', 'Locked'),
    13: say('外观属性', '外觀屬性', 'Look bonus'),
    24: say('套装外观带有属性', '套裝外觀帶有屬性', 'Looks that belong to a suit give a bonus'),
    25: say('外观', '外觀', 'Looks'),
    26: say('{p0}级开启外观', '{p0}級開啟外觀', 'Looks open at level {p0}'),
    27: say('套装', '套裝', 'Suits'),
    30: say('套装属性', '套裝屬性', 'Full suit bonus'),
    33: say('外观总属性', '外觀總屬性', 'Look Bonus'),
    34: say('解锁套装外观后获得属性', '解鎖套裝外觀後獲得屬性', 'Unlock suit looks to gain bonuses'),
    50: say('未拥有', '未擁有', 'Locked'),
    51: say('穿戴', '穿戴', 'Wear'),
    52: say('使用中', '使用中', 'Worn'),
  } as Record<number, Words | string>,
  has_equip_appearance: shown,
  equip_change_open_level: 10,
  max_equip_appearance: whereShown(looks),
  max_suit_appearance: whereShown(suits.length),
  buy_appearance_info: suits.map(
    ({ name, quality, parts }, place): Authored<SuitAppearance> => [
      FIRST_SUIT + place,
      parts.map(({ position, attributes }) => [
        position,
        [MoneyID.Gold, 100 * quality],
        attributes,
        partItem(place, position),
      ]),
      { name, quality, icon: FIRST_SUIT + place },
    ],
  ),
  buy_appearance_consume_id: MoneyID.Gold,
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
