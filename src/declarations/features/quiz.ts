export enum PlayMode {
  PM_CHALLENGE = 0,
  PM_ENDLESS = 1,
}

/** The phase of a team: between two questions, or with one open. */
export enum QuestionStatus {
  QS_READY = 0,
  QS_ANSWER = 1,
}

export enum AnswerType {
  AT_INVALID = -1,
  AT_CHOICE = 0,
  AT_TRUE_OR_FALSE = 1,
  AT_RANDOM = 2,
  AT_COUNT = 3,
}

/** The libraries of `config_questions`. */
export enum QuestionType {
  QT_INVALID = -1,
  QT_CROSS_QUESTION = 0,
  QT_COUNT = 1,
}

export enum OptType {
  OT_JOIN_ACTIVITY = 0,
  OT_ACTIVITY_CLEAR_INFO_ACK = 1,
  OT_GET_DAILY_REWARD = 2,
  OT_GET_MAIN_TASK_REWARD = 3,
  OT_QUESTION_ANSWER = 4,
}

export enum CrossOptType {
  COT_CANCEL_MATCH = 0,
}

export enum TaskType {
  TT_JOIN_ACTIVITY_COUNT = 0,
  TT_CHALLENGE_MODE_CLEAR = 1,
  TT_QUESTION_RIGHT_COUNT = 2,
  TT_ENDLESS_MODE_DISTANCE = 3,
  TT_QUESTION_TYPE_RIGHT_COUNT = 4,
}

export enum Road {
  Left = 0,
  Right = 1,
}

export const RoadOf = (answer_index: number): Road => (answer_index === 0 ? Road.Left : Road.Right)
export const OtherRoad = (road: Road): Road => 1 - road

/** A new team stands half on each road, by the places in its list. */
export const StartRoadOf = (place: number): Road => (place < 10 ? Road.Left : Road.Right)

/** The other runners come in so many colors. */
export const RUNNER_COATS = 6

/** From so many questions on, a row's value holds. The rows rise. */
export const RowAt = <Row extends readonly [number, ...unknown[]]>(rows: readonly Row[], question_num: number) =>
  rows.findLast(([from]) => from <= question_num)

export enum QuizTab {
  Tasks = 0,
  Entry = 1,
  Shop = 5,
}

export enum QuizWord {
  Challenge = 1,
  Endless = 2,
  About = 3,
  AboutChallenge = 4,
  Locked = 5,
  HowToUnlock = 6,
  AboutEndless = 7,
  Meters = 8,
  Finish = 9,
  EndsIn = 10,
  NoRunsLeft = 11,
  Cleared = 12,
  NotCleared = 13,
  EndlessOver = 14,
  YourRecord = 15,
  Matching = 16,
  Champion = 17,
  Nobody = 19,
  From = 20,
  Server = 21,
  InChallenge = 22,
  InEndless = 23,
  RunsLeft = 24,
  NoShopWhileMatching = 25,
  Closed = 26,
  OpensIn = 27,
  Record = 28,
  Unreached = 50,
  Claimed = 51,
  Distance = 80,
  RunMeters = 81,
  TimeLeft = 82,
  Question = 83,
  Best = 84,
  BetweenQuestions = 85,
  Goal = 86,
}
