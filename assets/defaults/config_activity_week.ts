/**
 * Supplies an empty icon table, so looking up an icon gives undefined.
 */
export default {
  icon_config: {},
}
