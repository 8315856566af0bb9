/*
 * Supplies the animal room, order tasks, rare beasts and timed hunt with empty lists and costs of
 * nothing. The nested objects are present, so reading a field inside them doesn't fail.
 */
import type { Pair } from '../../../hunting/lodge/goods'

/** Item 0 is none. */
const NOTHING: Pair = [0, 0]

/**
 * NOTHING is one array shared by three costs; changing it in place would change all of them.
 */
export default {
  animal_room: { upgrade_info: [], upgrade_speed_up_consume: NOTHING, upgrade_speed_up_free: [0, 0, 0] },
  order_task: { refresh_single_task_item: NOTHING, refresh_all_task_item: NOTHING },
  rare_beast: {
    upgrade_star_info: [],
    upgrade_info: [],
    skill_res: {},
    skill_info: [],
    rare_beast_model_fix: {},
    rare_beast_convert_chip: [],
  },
  /** On no day. */
  time_limit_hunt: { open_server_day: [1, 0], task_info: [], task_description: {}, task_status_description: {} },
  GrassEffConfig: [],
  PetFightEffName: {},
  advatar_info: {},
  animal_type: [],
}
