/** Stands before a bar at the head of every chat text on the wire. */
export enum ChatMsgType {
  None = 0,
  Normal = 1,
  SysNotice = 2,
  Trumpet = 3,
  Count = 4,
}

/** The server's ids of channels. The last three are the first of a range each. */
export enum ChatChannelID {
  World = 0,
  CrossArea = 6,
  System = 7,
  Market = 10,
  Scene = 10_000,
  Team = 500_000,
  Army = 1_000_000,
}

export enum ChatLength {
  /** In bytes. */
  MSG_LENGTH = 512,
}

/** What `ChatKeyModulus` is unless a deployment says otherwise. The local server has it too. */
export const CHAT_KEY_MODULUS = 65_521

/** The kinds of tokens in the server's notices: "{2,3001}" names the item 3001. */
export enum NAME_INDEX {
  NI_NONE = 0,
  NI_MONSTER = 1,
  NI_ITEM = 2,
  NI_SCENE = 3,
  NI_FB_BOSS = 4,
  NI_TITLE = 5,
  NI_ROLE_NAME = 6,
  NI_EQUIP_NAME = 7,
  NI_CROSS_ROLE_NAME = 8,
  NI_CROSS_SERVER_NAME = 9,
  NI_EQUIPMENT_QUALITY = 10,
  NI_DROP_EQUIP = 11,
  NI_ROLE_NAME_LINK = 12,
  NI_MOUNT_NAME = 13,
  NI_PET_NAME = 14,
  NI_DETAIL_ITEM_INFO = 15,
  NI_MANOR_RESOURCE = 16,
  NI_TOTEMS_NAME = 17,
  NI_STARSTONE_NAME = 18,
}

/** The keys of the chat's words. */
export enum ChatWord {
  Prompt = 1,
  NoMessage = 2,
  NoArmy = 3,
  Level = 4,
  Server = 5,
  Cooldown = 103,
  Refused = 104,
  LowLevel = 111,
}
