/**
 * Words that come with the client (`assets/defaults/config_words.ts`), whatever the installation's table holds. Own
 * words have numbers below -9000 in every table, because no installation uses those.
 */
export enum OwnWord {
  Go = -9999,
  Claim,
  NothingToClaim,
  Lacking,
  NotYet,
  Claimed,
  Minutes,
  Seconds,
  LeftToday,
  ServiceInApp,
  InviteInApp,
  OrderFailed,
  NoServers,
  NoServerOpen,
  NoAnswer,
  HeadNotUploaded,
  NameWithSigns,
  Reminders,
  Marquee,
  NotLoaded,
  ReachedStage,
  Today,
  NoCount,
  TapAgain,
}
