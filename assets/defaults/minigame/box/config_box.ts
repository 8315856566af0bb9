/**
 * Supplies the chest effect and attribute tables as empty lists.
 */
export default {
  effect_frame_dict: [],
  box_effect_by_quality_dict: [],
  box_stat_effect_by_quality_dict: [],
  condition_baseattr_limit: [],
}
