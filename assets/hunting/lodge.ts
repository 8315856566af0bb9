/*
 * Gives the shapes and starting values of the tables for tools, orders, the picture book and rare
 * beasts. The lists and records start empty and are cast to their row types, since an empty
 * literal tells the compiler nothing about its rows. Only the days of the timed hunt, 1 to 14, and
 * an opening day of 0 are filled in.
 */
import type { HuntingGoal } from '../../src/declarations/hunting'
import type { Words } from '../kit/recipe'

type Pair = [id: number, value: number]
type ToolLevel = [stage: number, shown_level: number, cost: number, attrs: Pair[]]
/**
 * Read by position: `unused` has to stay so that the name remains fifth.
 */
type Order = [id: number, weight: number, goal: HuntingGoal, unused: number, name: Words]
type Star = [cap: number, skill_level: number, cost: Pair]

/** The tables of the long goals around the hunt. */
export const lodge = {
  building: { upgrade_info: [] as ToolLevel[][] },
  order_task: { task_pool: {} as Record<number, Order[]> },
  illustrate_info: [] as [type: number, animals: number[], attrs: Pair[], name: Words][],
  time_limit_hunt: { open_server_day: [1, 14] as [first: number, last: number] },
  rare_beast_open_kaifu_day: 0,
  rare_beast: {
    upgrade_star_info: {} as Record<number, Star[]>,
    upgrade_info: {} as Record<number, [chips: number][]>,
    skill_res: {} as Record<number, { name: Words; desc: Words; icon: string }>,
    skill_info: [] as [id: number, params: number[][]][],
    rare_beast_model_fix: {} as Record<number, { scale?: number; pos_x?: number; pos_y?: number }>,
    rare_beast_convert_chip: [] as number[],
  },
}
