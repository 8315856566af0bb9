import { TowerWord } from '../../src/declarations/features/tower'
import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'
import words from '../tower/words'

export default {
  26031: refusal(words[TowerWord.Closed]),
  26032: refusal(words[TowerWord.AllCleared]),
  26033: refusal(words[TowerWord.NoChallengeCoin]),
  26034: refusal(words[TowerWord.MarkSlot]),
  26035: refusal(
    say('还没有开始登塔，无需重置', '還沒有開始登塔，無需重置', "You haven't started: there is nothing to reset"),
  ),
  26036: refusal(say('今日购买次数已用完', '今日購買次數已用完', "You can't buy more today")),
}
