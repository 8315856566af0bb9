/*
 * Supplies two texts for the ranking race, a name with its value and the end of the round, beside
 * empty tables.
 */
import { RaceWord } from '../../src/declarations/features/rank_race'
import { say } from '../kit/recipe'

export default {
  words: {
    [RaceWord.OwnValue]: say('{p0}：{p1}', '{p0}：{p1}', '{p0}: {p1}'),
    [RaceWord.IsOver]: say('本轮冲榜已结束', '本輪衝榜已結束', 'This race is over'),
  },
  tab_wors: {},
  draw_words: {},
  rank_name: [],
}
