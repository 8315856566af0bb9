import type { UiNode } from '../engine'

/** What the login keeps of the account: the login-token reply, or the typed account. */
export interface LoginHelp {
  plat_user_name?: string
  input_name?: string
  is_typed?: boolean
  time?: number | string
  ticket?: string
  cm?: number | string
  ext1?: string
  ext2?: string
  ext3?: string
}

/** The channel's word masks. */
export interface LanguageMask {
  Mask?: string[]
}

/** Process-wide settings and shared run-time state. Times are seconds, sizes physical pixels unless said. */
export const Global = {
  is_MervoComsdk: false,
  IS_MERVOCOMSDK_LOGINOUT_OPEN: true,
  IsTestPlatform: false,
  CanUploadLog: false,
  /** 1: first connection attempts go through the relay path; 2: the developer tool, on the test channel that players share. */
  Test_Mode: 0,
  /** While set, no frame work runs. */
  IsOffline: false,
  G_TARGET_PLATFORM: null as string | null,

  UIStandardWidth: 750,
  UIStandardHeight: 1334,
  ScreenWidth: 750,
  /** Without the top and bottom borders. */
  ScreenHeight: 1334,
  /** In page pixels, like ClientHeight and CLIENT_TOP_BORDER; null until the screen fit. */
  ClientWidth: null as number | null,
  ClientHeight: null as number | null,
  pixelRatio: null as number | null,
  UI_SCALE: 1,
  /** The design screen is fitted to the height. */
  FIT_HEIGHT: true,
  CLIENT_TOP_BORDER: 0,
  SCREEN_TOP_BORDER: 0,
  SCREEN_BOTTOM_BORDER: 0,
  UI_ROOT: null as UiNode | null,

  /** The clock's present time. */
  CurrentFrameTick: 0,
  ResVersion: 0,
  Protcal_Version_Check_Key: 202302,

  defaultFontSize: 18,
  defaultFont: 'ResourceHanRoundedCN',
  defaultFontSize_EN: 18,
  defaultFont_EN: 'ResourceHanRoundedEN',
  FontsDirPath: 'font/',
  ResourceDirPath: 'res/',
  SoundDirPath: 'res/sound/',
  UIAtlasDirPath: 'res/atlas/',
  UIIconDirPath: 'res/icon/',
  UIEquipIconDirPath: 'res/icon/equip/',
  UIWeapon02DirPath: 'res/spine/model/change/weapon02/',

  ViewBgColor: '#000000',
  ViewBgAlpha: 0.85,
  DialogBgColor: '#000000',
  DialogBgAlpha: 0.75,
  IsUseShadow: false,
  /** Colour index of an item name in item-change messages = quality + this. */
  QualityColorStartIndex: 1,

  /** How long an atlas or icon that no view holds stays loaded; below 0 nothing is freed. */
  UICacheTime: 30,
  SoundCacheTime: 30,

  LoginHelp: {} as LoginHelp,
  IsRoleLoginComplete: false,
  IsConfigLoadComplete: false,
  GlobalCreateMainRoleFlag: false,
  SkipCrateRole: false,
  LanguageMask: null as LanguageMask | null,
  CustomAvaterMin: 10,
  CustomAvaterMax: 120,

  /** Time-slice number printed in view profiling reports. */
  UIPanelID: 0,
  /** The role that the developer tool acts on. */
  HandleMainRole: null as object | null,
  _GNeed_clean_old_protocal: false,
}

export const GameConfig = { ScenesAsJson: true } as const
