import table from '../../../assets/tables/config_welfare'
import { now } from '../../clock'
import type { Feature } from '../../game'
import { adStep } from '../../rules/economy/ads'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver } from '../../rules/economy/offers'
import { Refusal, refuse } from '../../rules/notices'
import { perDay } from '../../rules/schedule/days'

const today = perDay('adRewards.day', () => ({ kinds: table.ad_info.map(() => ({ views: 0, nextAt: 0 })) }))

/** Small rewards for videos in four shops: a few a day, with a wait between two. */
const adRewards: Feature = game => {
  game.onEnterAndNewDay(role => {
    const { kinds } = today(role)
    role.push(3801, 'iI'.repeat(kinds.length), ...kinds.flatMap(({ views, nextAt }) => [views, nextAt]))
  })

  game.on(3850, (role, message) => {
    const [index, isStart] = message.ReadFMT('hh')
    const row = table.ad_info[index]
    const state = today(role).kinds[index]
    if (!row || !state) return refuse(role, Refusal.NotNow)
    const [kind, level, wait, most, rewards] = row
    if (role.level < level) return refuse(role, [Refusal.LowLevel, level])
    if (state.views >= most) return refuse(role, Refusal.NoAttempts)
    if (state.nextAt > now()) return refuse(role, [Refusal.Wait, state.nextAt - now()])
    if (!adStep(role, kind, isStart !== 0)) return
    state.views++
    state.nextAt = now() + wait
    handOver(role, rewards, 'AdReward')
    role.push(3802, 'iiI', index, state.views, state.nextAt)
  })
}
export default adRewards

export const ledger: Ledger = {
  gives: table.ad_info.flatMap(([, , , , rewards]) => rewards),
}
