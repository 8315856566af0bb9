/*
 * Supplies three messages about merging pets and claiming their rewards, beside empty tables for
 * the other pet data.
 */
import { type PetCost, OwnPetWord as W } from '../../../../src/declarations/features/pets'
import { say, type Words } from '../../../kit/recipe'

/**
 * Typed apart from the export so that each OwnPetWord must have a text. The casts further down
 * give the exchange lists their element types while they are empty.
 */
const FightPetWords: Record<W, Words> = {
  [W.MergeFailed]: say('合成失败', '合成失敗', 'The merge failed'),
  [W.NotCollected]: say('获得这只战宠后即可领取', '獲得這隻戰寵後即可領取', 'Get this pet first'),
  [W.Claimed]: say('奖励已经领取过了', '獎勵已經領取過了', 'You have claimed this already'),
}

export default {
  FightPetWords,
  QualityName: {},
  battle_pos_word: {},
  exchange_info: [] as [PetCost][],
  exchange_get_item_id: [] as number[],
  advatar_info: {},
  aptitude_word: [],
  aptitude_score_info: {},
  upgrade_attr_fator: [],
  upgrade_info: [],
  break_info: [],
  illustrate_reward: {},
  rune_hole_unlock_level: [],
  rune_attr_name: [],
  rune_attr_name2: [],
  rune_attr_value_type: [],
  rune_skill_desc: {},
  rune_skill_info: [],
  rune_skill_param: [],
  rune_skill_quality: [],
  rune_compose_info: [],
  recast_info: [],
}
