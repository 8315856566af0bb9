/*
 * Supplies the message for a reached exchange limit, with an empty farewell and no banners or
 * buffs.
 */
import { WeekendWord } from '../../../src/declarations/features/weekend'
import { say } from '../../kit/recipe'

export default {
  banner_words: [],
  farewell: '',
  words: { [WeekendWord.LimitReached]: say('已达兑换上限', '已達兌換上限', 'You have reached the limit') },
  buff_info: {},
}
