/** A role's post in its army. */
export enum ArmyPost {
  AP_INVALID = 0,
  AP_LEADER = 1,
  AP_VICE_LEADER = 2,
  AP_ELITE = 3,
  AP_MEMBER = 4,
  AP_COUNT = 5,
}

export const IsManagingPost = (post: ArmyPost | undefined): boolean =>
  post === ArmyPost.AP_LEADER || post === ArmyPost.AP_VICE_LEADER

/** Told with `ARMY_CHANGE`. */
export enum ArmyState {
  AS_NORMAL = 0,
  AS_JOIN = 1,
  AS_EXIT = 2,
}

/** What was changed about the army, as the server confirms it. */
export enum ArmyInfoOpr {
  AIO_CHANGE_BADGE = 0,
  AIO_CHANGE_NOTICE = 1,
  AIO_CHANGE_DESCRIBE = 9,
  AIO_CHANGE_NOTICE_TYPE = 11,
}

/** What was done with a member, as the server confirms it. */
export enum ArmyMemberOpr {
  AMO_KICK_USER = 0,
  AMO_ALLOW_JOIN = 1,
  AMO_APPOINT = 2,
}

/** The answer to an application. */
export enum ApplyStatus {
  AS_REFUSE = 0,
  AS_APPLY = 1,
}

/** What becomes of applications: a manager decides, all are refused, all are accepted. */
export enum ApplySetType {
  AST_ARMY_AUTHORIZE = 0,
  AST_ARMY_REFUSE = 1,
  AST_ARMY_AGREE = 2,
}

/** What members are told to ask for anew. */
export enum ArmyInfoChangeType {
  AICT_ARMY_DETAIL_INFO = 0,
  AICT_ARMY_MEMBER_INFO = 1,
  AICT_ARMY_ENEMY_INFO = 2,
  AICT_ARMY_CHANGE_NOTICE = 3,
  AICT_ARMY_DETAIL_AND_MEMBER = 4,
  AICT_ARMY_INHERIT_INFO = 5,
}

/** Kinds of the general request. */
export enum ArmyReqType {
  /** With the skill's index. */
  ART_UPGRADE_SKILL = 0,
  ART_BUY_BOSS_COUNT = 1,
  /** With 0 for the free refresh, 1 for a paid one. */
  ART_FLUSH_TASK = 2,
  /** With the slot of the offer. */
  ART_ACCPET_TASK = 3,
  /** With the slot of the accepted task. */
  ART_FINISH_TASK = 4,
  ART_BOX_ASSIST = 5,
}

export enum ArmyBossReqType {
  ABRT_CHALLENGE = 0,
  ABRT_GET_DAMAGE_INFO = 1,
}

export enum ArmyTaskState {
  ATS_NOT_FINISH = 0,
  ATS_CAN_FINISH = 1,
  ATS_FINISH = 2,
}

export enum CrossArmyReqType {
  CART_GET_TASK_RANK_INFO = 0,
}

/** The task type of an empty slot. */
export const NO_ARMY_TASK = -1
export const MAX_NOTICE_LENGTH = 32

/** Keys of `words` in the army's table. */
export enum ArmyWord {
  ListTitle = 1,
  SearchPrompt = 2,
  OnlyWithRoom = 3,
  NoApproval = 4,
  NeedsApproval = 5,
  Search = 6,
  NameWithRoom = 7,
  NameFull = 8,
  LedBy = 9,
  Requirement = 10,
  RequirementUnmet = 11,
  Id = 12,
  Leader = 13,
  Members = 14,
  Notice = 15,
  NamePrompt = 16,
  NameHint = 17,
  NameMissing = 18,
  NameTooLong = 19,
  NoShells = 20,
  CreateTitle = 21,
  Limit = 23,
  LimitReached = 24,
  NoContribution = 25,
  GoodsLevel = 26,
  SoldOut = 27,
  MemberCount = 29,
  Percent = 36,
  ChatPrompt = 42,
  Done = 49,
  CreateLevel = 56,
  LowLevel = 57,
  Joined = 58,
  Full = 59,
  NotYourself = 69,
  NoMessage = 70,
  Welcome = 71,
  NoticeTooLong = 72,
  NoticeTitle = 73,
  NoticeChanged = 74,
  TimeSaved = 76,
  NoHelpers = 77,
  NoRequests = 79,
  NoRenameItem = 80,
  RenameTitle = 81,
  Level = 82,
  Helped = 84,
  LevelSetting = 85,
  ApprovalSetting = 86,
  SearchSetting = 87,
  Searchable = 88,
  Hidden = 89,
  RequiresCheck = 90,
  AutoReject = 91,
  AutoAccept = 92,
  HelpMe = 93,
  ApplicationsTitle = 103,
  SeenNow = 106,
  LastLogin = 107,
  YearsAgo = 108,
  MonthsAgo = 109,
  DaysAgo = 110,
  Today = 111,
}

/** Words of the army that come with the client. */
export enum OwnArmyWord {
  Join = -9009,
  Applied,
  OnlyLeader,
  MembersTitle,
  SettingsTitle,
  DayLimit,
  WeekLimit,
  SkillLevel,
}

/** Keys of `army_base_words`: questions and answers about membership. */
export enum ArmyBaseWord {
  LeaderMustStay = 1,
  Dissolve = 2,
  Leave = 3,
  Transfer = 4,
  Kick = 5,
  Kicked = 60,
  LetIn = 61,
  Appointed = 62,
  LeaderNoMore = 63,
  LeaderNow = 64,
}
