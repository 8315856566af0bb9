/**
 * Supplies totems and their skills as empty lists to loop over.
 */
export default {
  totems_info: [],
  totems_skill_info: [],
}
