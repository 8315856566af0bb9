/*
 * Opens the battle screens for development: a fight is begun from ChanceView, and the result
 * screen is reached by skipping that fight.
 */
import { type Openings, openScreen, until } from '../dev/openings'
import { registry } from '../registry'

async function startFight(): Promise<void> {
  const battle = registry.BattleCtrl.GetInstance()
  await openScreen('ChanceView')
  registry.ChanceCtrl.GetInstance().OnContinueChallenge()
  const fighters = () => battle.battle_manager.GetObjectList()
  // The length is tested first because every() is true for an empty list.
  await until(
    () => fighters().length && fighters().every(fighter => fighter.CheckModelInit()),
    () => 'The fight has no fighters',
  )
}

export default {
  BattleResultView: async () => {
    await startFight()
    registry.BattleCtrl.GetInstance().SkipBattle()
  },
  BattleView: startFight,
} satisfies Openings
