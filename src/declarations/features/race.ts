/**
 * Names the fixed numbers of a race event, from its status and requests to its tasks and text
 * keys; nothing is computed here.
 */
export enum CrossRaceStatus {
  AS_CLOSE = 0,
  /** Players join and back racers. */
  AS_READY = 1,
  AS_OPEN = 2,
}

/**
 * These numbers belong to the race alone: the quiz's enum of the same name has
 * OT_ACTIVITY_CLEAR_INFO_ACK as 1, not 3.
 */
export enum OptType {
  OT_JOIN_ACTIVITY = 0,
  OT_GET_DAILY_REWARD = 1,
  OT_GET_MAIN_TASK_REWARD = 2,
  OT_ACTIVITY_CLEAR_INFO_ACK = 3,
}

export enum TaskType {
  TT_JOIN_ACTIVITY_COUNT = 0,
  TT_GET_RACE_MEDAL_RECORD = 1,
  TT_SUPPORT_WINNER_COUNT = 2,
  /** Races that brought at least the parameter's tickets. */
  TT_GET_RACE_TICKET_COUNT = 3,
}

/**
 * Numbered apart from RaceWord: 7 is Race here but OpensIn there.
 */
export enum RaceTabWord {
  Shop = 0,
  Tasks = 6,
  Race = 7,
}

/**
 * Give each new key its number, since one without it after Closed would become 12, the same as
 * NoJoinsLeft.
 */
export enum RaceWord {
  Order = 2,
  About = 3,
  Hours = 4,
  EnterHint = 5,
  OpensIn = 7,
  EntriesOpen = 9,
  JoinsLeft = 10,
  Closed = 11,
  NoJoinsLeft = 12,
  Racer = 14,
  Proficiency = 15,
  Luck = 16,
  Odds = 17,
  Backing = 18,
  Running = 19,
  Finished = 20,
  OwnTickets = 21,
  EntriesClosed = 22,
  TicketsLeft = 23,
  TicketLimit = 24,
  RacerLimit = 25,
  BackingEndsIn = 26,
  StartsIn = 27,
  Racing = 28,
  Decided = 29,
  BackingClosed = 30,
  NoTicket = 31,
  TaskOpen = 50,
  TaskClaimed = 51,
  DailyClaimed = 54,
  RankHint = 100,
  Level = 102,
  Score = 103,
  OwnBacking = 104,
  OwnWinnings = 105,
  Winner = 106,
  SeeRanking = 107,
  CloseHint = 108,
  NothingWon = 109,
  Locked = 110,
  NoBacking = 111,
}
