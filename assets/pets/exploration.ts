import type { PetCost } from '../../src/declarations/pets'

/** The floors, and what a pet gathers on them. Times are seconds. */
export default {
  pet_explore_hang_reward_interval: 60,
  hangup_remind_time: 3600,
  /** By ascending floor. */
  pet_explore_fb_reward: [] as [floor: number, rewards: PetCost[]][],
}
