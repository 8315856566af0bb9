/*
 * Gives the one inspection refusal its number and its message in three languages.
 */
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'

export enum InspectionRefusal {
  UnknownPlayer = 24101,
}

export default {
  [InspectionRefusal.UnknownPlayer]: refusal(say('找不到这位玩家', '找不到這位玩家', "That player can't be found")),
} satisfies Record<InspectionRefusal, ErrorCode>
