/*
 * Looks up the reward items of a finished fight by its kind, asking the controller that looks
 * after that kind. The lookups are wrapped in functions, so only the one for the given kind runs.
 */
import { FBType } from '../declarations/battle'
import { PublicClass } from '../declarations/PublicClass'
import type { ItemPair } from '../ui/widgets/items/GetNewItemView'
import type { CompleteFBResultInfo } from './CompleteFBResultInfo'

/** What a won fight gives, as the feature that it belongs to knows. */
export function GetFightRewards({ fb_type, fb_result }: CompleteFBResultInfo): readonly ItemPair[] {
  const { is_win, chapter_index, pass_index, field_boss_index = 0, layer, boss_layer, fb_index = 0 } = fb_result
  const rewards: Partial<Record<FBType, () => readonly ItemPair[] | undefined>> = {
    [FBType.FT_ADVENTURE]: () => PublicClass.ChanceCtrl.GetInstance().GetRewardByID(chapter_index, pass_index),
    // The lookup gets a number one higher than the index: an index of 0, or none at all, asks for
    // 1.
    [FBType.FT_FIELD_BOSS]: () => PublicClass.FieldBoss.GetInstance().GetFieldBossRewardList(field_boss_index + 1),
    [FBType.FT_TRAIN_TOWER]: () => PublicClass.TrialTowerCtrl.GetInstance().GetLayerRewardList(layer),
    [FBType.FT_ARMY_BOSS]: () => PublicClass.ArmyCtrl.GetInstance().activities.GetArmyBossRewardList(fb_result),
    // A lost fight gives an empty list here without asking the controller.
    [FBType.FT_MANOR_BOSS]: () => (is_win ? PublicClass.ManorCtrl.GetInstance().GetManorBossReward(boss_layer) : []),
    [FBType.FT_GEMSTONE_FB]: () =>
      is_win ? PublicClass.GemstoneCtrl.GetInstance().GetData().GetFbPassRewardList(fb_index) : [],
  }
  // A kind without a row and a lookup that finds nothing both end as an empty list.
  return rewards[fb_type]?.() ?? []
}
