/**
 * Supplies no ranking rewards, and an equipment table without any entries.
 */
export default {
  rank_reward: [],
  equip_info: {},
}
