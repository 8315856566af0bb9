/*
 * Maps each window of the exploration to a function that brings it up. A tap in the base view is
 * enough for some; the haul window is fed a reward record directly, and the result window needs a
 * battle that is started and then skipped.
 */
import { MoneyID } from '../../../declarations/money'
import { byTap, type Openings, over, until } from '../../../dev/openings'
import { assign } from '../../../engine'
import { registry } from '../../../registry'
import { FastHangupRewardInfo } from '../records'

const SCENE = 'FightPetExploreBaseView'

export default {
  FightPetExploreShopView: byTap(SCENE, 'btn_shop'),
  FightPetExploreRewardView: byTap(SCENE, 'btn_fb_reward'),
  FightPetHangupView: byTap(SCENE, 'btn_auto'),
  // The server pays a haul only so often, so the window is shown a made-up one.
  FightPetHangupRewardResultView: over(SCENE, () => {
    const item_list = [MoneyID.FightPetFood, MoneyID.FightPetCoid].map(item_id => ({ item_id, item_num: 240 }))
    registry.FightPetCtrl.GetInstance().SCPetExploreHangRewardList(assign(new FastHangupRewardInfo(), { item_list }))
  }),
  FightPetExploreFBResultView: async () => {
    await byTap(SCENE, 'btn_challenge')()
    const battle = registry.BattleCtrl.GetInstance()
    // The tap only sets the battle going, so the skip waits until the battle manager reports it
    // set up.
    await until(
      () => battle.battle_manager.is_init_battle,
      () => 'The floor is not fought',
    )
    battle.SkipBattle()
  },
} satisfies Openings
