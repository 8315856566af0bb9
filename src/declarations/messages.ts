/** What a caller or an error code asks to show on screen. */
export enum SysInfoType {
  NORMAL = 0,
  SYSTEM_NOTICE = 1,
  WORLD_NOTICE = 2,
  WARNING = 3,
  ATTR_NOTICE = 4,
}

/** The four display layers of on-screen messages. */
export enum MsgObjType {
  NORMAL = 0,
  SYSTEM_NOTICE = 1,
  WORLD_NOTICE = 2,
  ATTR_NOTICE = 3,
  COUNT = 4,
}

/** Kind of a text that the server announces. */
export enum SYS_MSG_TYPE {
  SYS_MSG_PUBLIC_NOTICE = 0,
  SYS_MSG_POPUP = 1,
  SYS_MSG_PERSONAL = 2,
  SYS_MSG_CROSS_AREA = 3,
  SYS_MSG_SYSTEM_NOTICE = 4,
}

/** Kinds of chat channel. */
export enum ChatChannelType {
  Invalid = 0,
  World = 1,
  Scene = 2,
  Team = 3,
  Army = 4,
  Camp = 5,
  Private = 6,
  CrossArea = 7,
  System = 8,
  MainView = 9,
  Market = 10,
  Count = 10,
}
