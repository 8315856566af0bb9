/**
 * Supplies chat words and channels as empty containers, ready for lookups and loops.
 */
export default {
  Words: {},
  ChatChannelInfo: [],
}
