/*
 * Maps tower refusal numbers to messages, mostly shared with the tower words, with the reset and
 * purchase refusals written here.
 */
import { TowerWord } from '../../src/declarations/features/tower'
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'
import words from '../tower/words'

export enum TowerRefusal {
  Closed = 26031,
  AtTheTop = 26032,
  NoHeart = 26033,
  SlotsFull = 26034,
  NotStarted = 26035,
  NoMoreHearts = 26036,
}

/**
 * Match rows by meaning, since the names differ: AtTheTop takes AllCleared, NoHeart takes
 * NoChallengeCoin and SlotsFull takes MarkSlot.
 */
export default {
  [TowerRefusal.Closed]: refusal(words[TowerWord.Closed]),
  [TowerRefusal.AtTheTop]: refusal(words[TowerWord.AllCleared]),
  [TowerRefusal.NoHeart]: refusal(words[TowerWord.NoChallengeCoin]),
  [TowerRefusal.SlotsFull]: refusal(words[TowerWord.MarkSlot]),
  [TowerRefusal.NotStarted]: refusal(
    say('还没有开始登塔，无需重置', '還沒有開始登塔，無需重置', "You haven't started: there is nothing to reset"),
  ),
  [TowerRefusal.NoMoreHearts]: refusal(say('今日购买次数已用完', '今日購買次數已用完', "You can't buy more today")),
} satisfies Record<TowerRefusal, ErrorCode>
