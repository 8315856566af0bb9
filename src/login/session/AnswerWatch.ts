import { Lan } from '../../core/text/Language'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'

/** Seconds. */
const ANSWER_LIMIT = 30
/** A frame after a hidden page counts all the time since: answers that came meanwhile are still on their way. */
const LONGEST_FRAME = 1
const WORD_LOST = 8

/** No answer has a time-out of its own, and a connection is tried many times: this ends the player's wait. */
export class AnswerWatch {
  private waited = 0
  /** The player goes on from there, and may take a while. */
  private is_told = false

  Start(): void {
    this.waited = 0
    this.is_told = false
  }

  Update(elapse_time: number, is_connected: boolean): void {
    this.waited += Math.min(elapse_time, LONGEST_FRAME)
    if (this.is_told || (is_connected && this.waited < ANSWER_LIMIT)) return
    this.is_told = true
    PublicClass.OfflineCtrl.GetInstance().OpenView(Lan(is_connected ? OwnWord.NoAnswer : WORD_LOST))
  }
}
