/*
 * Tells the development tools how to reach screens that need steps before them: the two logs by a
 * tap on a button, the result by a real fight that is skipped.
 */
import { byTap, type Openings, openScreen, until } from '../../dev/openings'
import { registry } from '../../registry'
import { ProtocalArena } from './ProtocalArena'

async function endFight(): Promise<void> {
  const battle = registry.BattleCtrl.GetInstance()
  const data = registry.ArenaCtrl.GetInstance().GetArenaData()
  // Searched anew for the request, after until() has seen that there is one. A protect_time of 0
  // means that the rival came without protection.
  const findOpponent = () => data.GetChallengeList(false).find(({ protect_time }) => !protect_time)
  await openScreen('arena_challenge_view')
  await until(findOpponent, () => 'No opponent is free')
  ProtocalArena.GetInstance().CSChallengeUser(findOpponent()!.index, false)
  await until(
    () => battle.battle_manager.is_init_battle,
    () => "The fight doesn't begin",
  )
  // Skipped only once the battle has been set up, which the wait above makes sure of.
  battle.SkipBattle()
}

export default {
  arena_log_view: byTap('arena_challenge_view', 'btn_log'),
  cross_arena_log_view: byTap('cross_arena_challenge_view', 'btn_log'),
  ArenaResultView: endFight,
} satisfies Openings
