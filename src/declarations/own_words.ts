/**
 * General words that come with the client (`assets/defaults/config_words.ts`), whatever the installation's table holds.
 * Own words have numbers below -9000 in every table, because no installation uses those.
 */
export enum OwnWord {
  Go = -9001,
  Claim = -9002,
  Lacking = -9003,
  NotYet = -9030,
  ServiceInApp = -9004,
  NoServers = -9005,
  NoServerOpen = -9006,
  NoAnswer = -9007,
  CodeUnknown = -9008,
  CodeOfSameKind = -9009,
  CodeUsedUp = -9010,
  CodeTriedTooOften = -9011,
  CodeNotToday = -9012,
  HeadNotUploaded = -9013,
  NameWithSigns = -9014,
  Reminders = -9015,
  Marquee = -9016,
  TapToClose = -9017,
}
