/** Order of the direct children of the stage. */
export enum ConfigGlobalDepth {
  GLOBAL_UNKNOW = 0,
  GLOBAL_UI = 1000,
  GLOBAL_DIALOG = 1001,
  GLOBAL_LEVELUP = 1002,
  GLOBAL_BATTLE_SCENE = 1003,
  GLOBAL_BATTLE_OBJ = 1004,
  GLOBAL_FLY_WORD = 1005,
  GLOBAL_SYS_INFO = 1006,
  GLOBAL_JIESUAN = 1007,
  GLOBAL_ITEM_POPUP = 1008,
  GLOBAL_LOADING_ANIMATION = 1009,
  GLOBAL_TRANSITION_ANIMATION = 2000,
  GLOBAL_VIDEO_COVER = 2001,
  GLOBAL_OFFLINE = 2003,
  GLOBAL_ADAPTATION = 9999,
  GLOBAL_TEST = 10000,
}

/** Order of views inside the UI root. */
export enum ConfigUIDepth {
  UI_UNKNOW = 0,
  UI_BASE_BOARD = 5,
  UI_DOWN_2 = 10,
  UI_DOWN = 11,
  UI_BOX = 12,
  UI_PET_BG = 13,
  UI_PET = 14,
  UI_MID_BG = 15,
  UI_MID = 16,
  UI_UP = 17,
  UI_UP_2 = 18,
  UI_STORY = 19,
  UI_UP_3 = 20,
  UI_GUIDE = 21,
}

/** Order of dialogs inside the dialog layer. */
export enum ConfigDialogDepth {
  UID_UNKNOW = 0,
  UID_CHAT = 50,
  UID_POPUP = 100,
  UID_MSG_BOX = 101,
  UID_GUIDE = 102,
  UID_LOAD = 103,
  UID_MERGER_SERVER = 104,
  UID_TEST_TOOL = 105,
}

/** Levels of the resource loader, most urgent first. */
export enum ConfigResPriority {
  PRIORITY_MODEL_PLAYER = 0,
  PRIORITY_UI_RES = 1,
  PRIORITY_UI_MODEL = 2,
  PRIORITY_UI_EFFECT_1 = 2,
  PRIORITY_SCENE_RES = 3,
  PRIORITY_MODEL_OTHER_1 = 4,
  PRIORITY_SKILL_EFFECT = 5,
  PRIORITY_UI_EFFECT_2 = 6,
  PRIORITY_SCENE_EFFECT = 7,
  PRIORITY_GATHER_EFFECT = 7,
  PRIORITY_MODEL_OTHER_2 = 7,
}
