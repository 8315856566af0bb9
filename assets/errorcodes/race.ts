/*
 * Maps race refusal numbers to messages. Nearly all come from the race words, so a change of
 * wording there shows up in these refusals as well.
 */
import { RaceWord } from '../../src/declarations/features/race'
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'
import words from '../race/words'

export enum RaceRefusal {
  NoJoinsLeft = 31101,
  BackingClosed = 31102,
  TicketLimit = 31103,
  RacerLimit = 31104,
  NoTicket = 31105,
  DailyClaimed = 31106,
  Closed = 31107,
}

/**
 * RacerLimit is the one text written here: it concerns backing a different snail, whereas
 * TicketLimit has a word of its own.
 */
export default {
  [RaceRefusal.NoJoinsLeft]: refusal(words[RaceWord.NoJoinsLeft]),
  [RaceRefusal.BackingClosed]: refusal(words[RaceWord.BackingClosed]),
  [RaceRefusal.TicketLimit]: refusal(words[RaceWord.TicketLimit]),
  [RaceRefusal.RacerLimit]: refusal(
    say('本场不能再支持别的蜗牛了', '本場不能再支持別的蝸牛了', "You can't back another snail in this race"),
  ),
  [RaceRefusal.NoTicket]: refusal(words[RaceWord.NoTicket]),
  [RaceRefusal.DailyClaimed]: refusal(words[RaceWord.DailyClaimed]),
  [RaceRefusal.Closed]: refusal(words[RaceWord.Closed]),
} satisfies Record<RaceRefusal, ErrorCode>
