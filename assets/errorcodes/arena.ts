/*
 * Numbers the refusals of the arena and gives each its text. Four of them reuse lines from the
 * arena's own words, so an edit there shows here too; the others are written out in place.
 */
import { ArenaWord } from '../../src/declarations/features/arena'
import { words } from '../arena/words'
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'

/**
 * Each member has its number written out, so adding or moving one doesn't shift the rest.
 */
export enum ArenaRefusal {
  NotOffered = 26001,
  Protected = 26002,
  NoRevenge = 26003,
  NothingToClaim = 26004,
  TicketsFull = 26005,
  NoPurchasesLeft = 26006,
  NoCoins = 26007,
  NoShells = 26008,
}

/**
 * satisfies checks that each refusal has a row and that no other key slips in.
 */
export default {
  [ArenaRefusal.NotOffered]: refusal(
    say('对手已经换了，请重新选择', '對手已經換了，請重新選擇', 'Your opponents have changed. Pick again.'),
  ),
  [ArenaRefusal.Protected]: refusal(
    say('对手正在休整，请稍后再来', '對手正在休整，請稍後再來', 'That opponent is resting after a fight'),
  ),
  [ArenaRefusal.NoRevenge]: refusal(words[ArenaWord.Revenged]),
  [ArenaRefusal.NothingToClaim]: refusal(words[ArenaWord.NothingToClaim]),
  [ArenaRefusal.TicketsFull]: refusal(words[ArenaWord.TicketsFull]),
  [ArenaRefusal.NoPurchasesLeft]: refusal(words[ArenaWord.NoPurchasesLeft]),
  [ArenaRefusal.NoCoins]: refusal(say('金币不足', '金幣不足', "You don't have enough coins")),
  [ArenaRefusal.NoShells]: refusal(say('贝壳不足', '貝殼不足', "You don't have enough shells")),
} satisfies Record<ArenaRefusal, ErrorCode>
