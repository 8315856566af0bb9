/*
 * Lets a role claim a reward once for each previewed feature that its level has reached. The
 * states are kept for each role and sent whole, on entry and after every claim.
 */
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/config_new_function_preview'
import { StructSize } from '../../../src/net/StructSize'
import type { Feature } from '../../game'
import { perRole, type Role } from '../../role'
import { give, showRewards } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'

const CLAIMED = 1
const claims = perRole('preview', () => ({
  states: new Array<number>(StructSize.MAX_NEW_FUNCTION_PREVIEW_NUM).fill(0),
}))

/** A gift for every feature that a role has reached. */
const preview: Feature = game => {
  game.onEnter(tell)
  game.on(1659, (role, message) => {
    const [index] = message.ReadFMT('i')
    const { states } = claims(role)
    // States are kept by the reward's own index, not by the place of its row in the table.
    const row = table.preview_function.find(({ reward_index }) => reward_index === index)
    if (!row || states[index] === CLAIMED || role.level < levelOf(row.icon_id)) return
    // Marked before anything is given, so a second request for the same index stops at the check
    // above.
    states[index] = CLAIMED
    give(role, [row.reward])
    showRewards(role, [row.reward])
    tell(role)
  })
}
export default preview

export const ledger: Ledger = { gives: table.preview_function.map(({ reward }) => reward) }

function tell(role: Role): void {
  const { states } = claims(role)
  role.push(1630, 'c'.repeat(states.length), ...states)
}
