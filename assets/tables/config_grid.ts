/** How numbers stand on item cells. */
export default {
  GridWords: {
    2: 'Lv.{p0}',
    3: 'Lv.{p0}',
    4: '{p0}',
    /** What the player holds of what is needed. */
    5: '{p0}/{p1}',
  },
}
