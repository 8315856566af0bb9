/**
 * Supplies the land and building tables empty: lists, two objects and a path that is an empty
 * string.
 */
export default {
  words: {},
  land_parts_info: [],
  land_descriptor: [],
  building_upgraded_op: [],
  parts_descriptor: [],
  parts_facade_anchor: [],
  parts_facade_skin: [],
  parts_facade_skin_data: {},
  parts_facade_path: '',
  land_info: [],
  moneys_id: [],
  parts_facade_info: [],
}
