/** By channel: which icons of the menu there are, named by their numbers. */
export default {
  right_menu_icon_visible: {
    default: { 0: 1, 23: 1, 33: 1, 30: 1, 37: 1, 45: 1, 53: 1 } as Record<number, number>,
  },
}
