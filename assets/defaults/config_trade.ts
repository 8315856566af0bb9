/*
 * Supplies the message for a market that is about to close, and empty tables for its tabs, tasks
 * and ranking rewards.
 */
import { TradeWord as Word } from '../../src/declarations/features/trade'
import { say } from '../kit/recipe'

export default {
  words: {
    [Word.AboutToClose]: say(
      '集市即将收市，请稍后再来',
      '市集即將收市，請稍後再來',
      'The market is about to close. Try again later.',
    ),
  },
  tab_btn_words: {},
  task_description: {},
  rank_reward: [],
}
