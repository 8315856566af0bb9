/**
 * Supplies empty skill tables, so a lookup by key gives undefined.
 */
export default {
  weapon_ballistic_res: {},
  skill_list: {},
}
