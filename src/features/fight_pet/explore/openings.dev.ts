import { byTap, type Openings, openScreen, until } from '../../../dev/openings'
import { registry } from '../../../registry'

const SCENE = 'FightPetExploreBaseView'

export default {
  FightPetExploreShopView: byTap(SCENE, 'btn_shop'),
  FightPetExploreRewardView: byTap(SCENE, 'btn_fb_reward'),
  FightPetHangupView: byTap(SCENE, 'btn_auto'),
  FightPetHangupRewardResultView: async () => {
    await openScreen(SCENE)
    const ctrl = registry.FightPetCtrl.GetInstance()
    ctrl.ReqHangReward(ctrl.GetData().GetHangRewardCount() === 0)
  },
  FightPetExploreFBResultView: async () => {
    await byTap(SCENE, 'btn_challenge')()
    const battle = registry.BattleCtrl.GetInstance()
    await until(
      () => battle.battle_manager.is_init_battle,
      () => 'The floor is not fought',
    )
    battle.SkipBattle()
  },
} satisfies Openings
