/*
 * Rewards watched videos, with a count of views and a time for the next one per row of the table,
 * kept for a day. A request has to pass the checks for level, number and wait before the ad step
 * is taken, and only a finished step counts the view, pays and tells the client.
 */
import table from '../../assets/tables/config_welfare'
import { now } from '../clock'
import type { Feature } from '../game'
import type { Role } from '../role'
import { adStep } from '../rules/ads'
import { perDay } from '../rules/days'
import type { Ledger } from '../rules/ledger'
import { Refusal, refuse } from '../rules/notices'
import { handOver } from '../rules/offers'

/**
 * A new day clears the waiting time along with the views.
 */
const today = perDay('adRewards.day', () => ({ kinds: table.ad_info.map(() => ({ views: 0, nextAt: 0 })) }))

/** Small rewards for videos in four shops: a few a day, with a wait between two. */
const adRewards: Feature = game => {
  game.onEnter(role => {
    const { kinds } = today(role)
    role.push(3801, 'iI'.repeat(kinds.length), ...kinds.flatMap(({ views, nextAt }) => [views, nextAt]))
  })
  // Only a change makes the client look at its red dots.
  game.agenda.eachDay(() => {
    for (const role of game.online()) for (const index of table.ad_info.keys()) tellChange(role, index)
  })

  game.on(3850, (role, message) => {
    const [index, isStart] = message.ReadFMT('hh')
    const row = table.ad_info[index]
    // `kinds` has one entry for each row of the table, in the same order, so one index serves
    // both.
    const state = today(role).kinds[index]
    if (!row || !state) return refuse(role, Refusal.NotNow)
    const [kind, level, wait, most, rewards] = row
    if (role.level < level) return refuse(role, Refusal.LowLevel, level)
    if (state.views >= most) return refuse(role, Refusal.NoAttempts)
    if (state.nextAt > now()) return refuse(role, Refusal.Wait, state.nextAt - now())
    // Start and end of a video come with the same message. Unless `adStep` answers true, no view
    // is counted and nothing is paid.
    if (!adStep(role, kind, isStart !== 0)) return
    state.views++
    // The wait runs from the reward, not from the start of the video.
    state.nextAt = now() + wait
    handOver(role, rewards, 'AdReward')
    tellChange(role, index)
  })
}
export default adRewards

export const ledger: Ledger = {
  gives: table.ad_info.flatMap(([, , , , rewards]) => rewards),
}

function tellChange(role: Role, index: number): void {
  const { views, nextAt } = today(role).kinds[index]!
  role.push(3802, 'iiI', index, views, nextAt)
}
