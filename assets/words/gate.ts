export default {
  /** The count on a red dot. */
  11: '{c116}{s19}{p0}',
}
