/** Through whom the players come. The codes are those of the settings, the tables and the backend. */
export enum Channel {
  /** What isn't configured otherwise. */
  Default = '66',
  Internal = 'qgacjifq53',
  Staging = 'rirodezira',
  SecondStaging = 'zevoravo',
  /** A test channel that players know, too. */
  Shared = 'center',
  /** Its backend keeps the scripts under test apart. */
  BackendTest = 'z2edar',
  WXGame = 'zirove',
  QQGame = 'dudove',
  QQGameTest = 'tovasqtest',
  QQStore = 'tovaqq',
  English = 'zadede',
  SecondEnglish = 'daduzivor',
  Traditional = 'rozira',
  TraditionalApple = 'tovatwios',
  TraditionalTest = 'tovatwtest',
}

type Channels = readonly string[]

/** The makers' own: without a host that logs in, with direct connections and with logs that are uploaded. */
export const OWN_CHANNELS: Channels = [Channel.Default, Channel.Internal]
/** Where the developers' tools are. */
export const TEST_CHANNELS: Channels = [...OWN_CHANNELS, Channel.Staging, Channel.SecondStaging, Channel.Shared]
/** The page's `testmode` that brings them on any channel. */
export const TEST_MODE = 2
export const ENGLISH_CHANNELS: Channels = [Channel.English, Channel.SecondEnglish]
/** In traditional Chinese. */
export const TRADITIONAL_CHANNELS: Channels = [Channel.Traditional, Channel.TraditionalApple, Channel.TraditionalTest]
/** Where the law wants the publisher's notice below the login. */
export const PUBLISHED_CHANNELS: Channels = [Channel.WXGame, Channel.QQStore]
