import { UNKNOWN_PET } from '../../src/declarations/features/pets'
import { say } from '../kit/recipe'
import { FANG, GOLDEN_EGG, MORPH_POTION, PAW_CHARM, SPECKLED_EGG, STAR_FRUIT } from '../pets/goods'
import { type Items, item } from './item'

/**
 * Icons are mostly names, but the speckled egg uses its own id. UNKNOWN_PET comes from the shared
 * declarations instead of the pet goods, and its quality of 0 lies below that of all the others
 * here.
 */
export default {
  [SPECKLED_EGG]: item(
    SPECKLED_EGG,
    2,
    say('斑点蛋', '斑點蛋', 'Speckled egg'),
    say(
      '里面有什么在动！孵出优良至史诗的战宠。',
      '裡面有什麼在動！孵出優良至史詩的戰寵。',
      'Something moves inside! Hatches a Good to Epic pet.',
    ),
  ),
  [GOLDEN_EGG]: item(
    'egg_golden',
    5,
    say('黄金蛋', '黃金蛋', 'Golden egg'),
    say(
      '暖暖的，闪着光。孵出精良至传说的战宠。',
      '暖暖的，閃著光。孵出精良至傳說的戰寵。',
      'Warm and gleaming. Hatches an Excellent to Legendary pet.',
    ),
  ),
  [STAR_FRUIT]: item(
    'star_fruit',
    3,
    say('天赋果', '天賦果', 'Talent fruit'),
    say('用来洗练战宠的资质和成长。', '用來洗練戰寵的資質和成長。', "Rerolls a pet's aptitude and growth."),
  ),
  [FANG]: item(
    'fang',
    4,
    say('兽王之牙', '獸王之牙', 'Alpha fang'),
    say('战宠突破等级上限时需要它。', '戰寵突破等級上限時需要它。', 'A pet needs it to break through its level cap.'),
  ),
  [MORPH_POTION]: item(
    'morph_potion',
    5,
    say('变形药水', '變形藥水', 'Morph potion'),
    say(
      '把战宠转换成同品质的另一种。',
      '把戰寵轉換成同品質的另一種。',
      'Converts a pet into another of the same quality.',
    ),
  ),
  [PAW_CHARM]: item(
    'paw_charm',
    4,
    say('爪印徽章', '爪印徽章', 'Paw charm'),
    say(
      '合成失败时获得，可以兑换指定的战宠。',
      '合成失敗時獲得，可以兌換指定的戰寵。',
      'Left behind when a merge fails. Exchange them for a pet of your choice.',
    ),
  ),
  [UNKNOWN_PET]: item(
    'unknown',
    0,
    say('神秘战宠', '神秘戰寵', 'Mystery pet'),
    say('会是哪一只呢？', '會是哪一隻呢？', 'Which one will it be?'),
  ),
} satisfies Items
