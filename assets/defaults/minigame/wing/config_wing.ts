/**
 * Supplies the four wing tables as empty lists to loop over.
 */
export default {
  wing_facade_info: [],
  wing_avatar_desc: [],
  wing_quality_info: [],
  wing_enable_info: [],
}
