/**
 * Supplies an empty list of names for the equipment places.
 */
export default {
  equip_pos_name: [],
}
