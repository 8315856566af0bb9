/**
 * Supplies an empty IconsTips, so a lookup by icon finds nothing.
 */
export default {
  IconsTips: {},
}
