/*
 * Lets a role fight the field bosses in their fixed order and sweep the last one it has beaten for
 * a price that depends on the day's earlier sweeps. Message 1460 picks one of the two requests by
 * number. Progress is a single count per role, which both requests use as an index into the boss
 * tables, and the number of sweeps starts anew each day. After a fight or a paid sweep the client
 * is told both numbers again.
 */
import { say } from '../../../assets/kit/recipe'
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/minigame/field_boss/config_field_boss'
import { bosses } from '../../../assets/tower/bosses'
import { FBType } from '../../../src/declarations/battle'
import { NAME_INDEX } from '../../../src/declarations/chat'
import { FieldBossReqType } from '../../../src/declarations/features/field_boss'
import { IconType } from '../../../src/declarations/IconType'
import { SystemNoticeSettingType } from '../../../src/declarations/notices'
import type { Feature } from '../../game'
import { grown, perRole, type Role } from '../../role'
import { give } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { charge } from '../../rules/economy/mall'
import { handOver } from '../../rules/economy/offers'
import { fight, monster } from '../../rules/fights/fight'
import { answerRequest, Refusal, type Request, refuse } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { perDay } from '../../rules/schedule/days'
import { announce, roleToken, token } from '../../rules/social/announcements'

const { boss_info } = table.field_boss
const level = levelOf(IconType.EliteBoss)
/** The longest that a round of a fight takes to watch, in seconds. */
const ROUND_TIME = 6

/**
 * The count of beaten bosses is also the index of the next one to fight, and beaten - 1 is the
 * index of the last one beaten.
 */
export const conquests = perRole('bosses', role => ({ beaten: grown(role, level, bosses.length / 2) }), {
  regrows: true,
})
const today = perDay('bosses.day', () => ({ sweeps: 0 }))

/**
 * The client is told an index and not a count: -1 before the first win, 0 after it.
 */
const tell = (role: Role) => role.push(1430, 'ii', conquests(role).beaten - 1, today(role).sweeps)

/** The marquee runs over the fight too, so the news waits until the winner has seen the end. */
function announceWin(role: Role, bossId: number, rounds: number): void {
  const [who, boss] = [roleToken(role), token(NAME_INDEX.NI_MONSTER, bossId)]
  const news = say(`${who}击败了首领${boss}！`, `${who}擊敗了首領${boss}！`, `${who} has beaten the boss ${boss}!`)
  // After 3 rounds the news waits (3 + 1) * 6 = 24 seconds.
  role.game.agenda.after((rounds + 1) * ROUND_TIME, () => announce(role, SystemNoticeSettingType.SNST_FIELD_BOSS, news))
}

const challenge: Request = role => {
  const state = conquests(role)
  // Copied before the fight, because a win raises state.beaten while the reward below must still
  // be looked up for the boss just fought. For the first boss that is index 0 throughout, and the
  // result message names -1.
  const { beaten } = state
  const boss = bosses[beaten]
  // Past the last boss the lookup gives undefined, and there is nobody left to fight.
  if (!boss) return Refusal.NotNow
  // Refuses by itself and returns undefined, because this refusal carries the level needed.
  if (role.level < boss.level) return void refuse(role, [Refusal.LowLevel, boss.level])
  const { won, rounds } = fight(
    role,
    { fighters: [monster(boss.id, 1, { skill: boss.skill })] },
    // The result names the best boss before this fight.
    { type: FBType.FT_FIELD_BOSS, result: report => ['hh', beaten - 1, Number(report.won)] },
  )
  // Counts lost fights too; the deed for winning is separate.
  did(role, Deed.ChallengeBoss)
  if (won) {
    state.beaten++
    give(role, boss_info[beaten]![1], 'OnFieldBoss', false)
    did(role, Deed.BeatBoss)
    announceWin(role, boss.id, rounds.length)
  }
  tell(role)
}

const sweep: Request = role => {
  // With nothing beaten the index is -1, the row falls back to an empty list and rewards stays
  // undefined.
  const [, , rewards, prices = []] = boss_info[conquests(role).beaten - 1] ?? []
  // The sweeps made so far pick the price. With prices 0, 0, 20 and 50, the fifth sweep finds none
  // and is refused.
  const price = prices[today(role).sweeps]
  if (!rewards) return Refusal.NotNow
  // Compared with undefined because 0 is a valid price, for a free sweep.
  if (price === undefined) return Refusal.NoAttempts
  // A failed charge ends here, before the sweep is counted or the rewards are handed over.
  if (!charge(role, table.gem_id, price)) return
  today(role).sweeps++
  handOver(role, rewards, 'OnFieldBossSweep')
  did(role, Deed.SweepBoss)
  tell(role)
}

const requests: Partial<Record<number, Request>> = {
  [FieldBossReqType.Challenge]: challenge,
  [FieldBossReqType.MopUp]: sweep,
}

const fieldBosses: Feature = game => {
  game.onEnterAndNewDay(tell)
  game.on(1460, (role, message) => {
    const [request] = message.ReadFMT('i')
    answerRequest(role, level, requests[request])
  })
}
export default fieldBosses

/**
 * Rows hold the rewards for winning at index 1 and those for a sweep at index 2, and both are
 * given out.
 */
export const ledger: Ledger = {
  gives: boss_info.flatMap(([, rewards, swept]) => [...rewards, ...swept]),
  takes: [table.gem_id],
}
