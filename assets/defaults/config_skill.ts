export default {
  weapon_ballistic_res: {},
}
