import { RaceWord } from '../../src/declarations/features/race'
import { say } from '../kit/recipe'

export default {
  words: {
    [RaceWord.Waiting]: say('准备中', '準備中', 'Ready'),
    [RaceWord.Joined]: say('你的比赛正在进行', '你的比賽正在進行', 'Your race is on'),
  },
  tab_btn_words: {},
  events_pool: {},
  racers_pool: [],
  task_description: [],
}
