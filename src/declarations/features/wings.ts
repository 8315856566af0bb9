/** The energy slots. Each raises the attribute `AT_IGNORE_VAMPIRE` plus its number. */
export enum WingEnableType {
  WET_IGNORE_VAMPIRE = 0,
  WET_IGNORE_ANTI_ATTACK = 1,
  WET_IGNORE_DOUBLE_ATTACK = 2,
  WET_IGNORE_SHUN = 3,
  WET_IGNORE_CRIT = 4,
  WET_IGNORE_XUANYUN = 5,
  WET_COUNT = 6,
}

/** What the one request asks for; its parameter stands behind. */
export enum WingOperateType {
  WOT_UPGRADE = 0,
  WOT_ADVANCE = 1,
  WOT_AVATAR = 2, // the skin to buy
  WOT_CHANGE_AVATAR = 3, // the skin to wear
  WOT_ENABLE = 4, // the energy slot
  WOT_CHANGE_FACADE = 5, // the appearance's index, or NO_FACADE
}

export enum WingEnergyResult {
  None = 0,
  Success = 1,
  Failure = 2,
}

export enum WingTab {
  Upgrade = 0,
  Skins = 1,
  Energy = 2,
  Facades = 3,
}

export const NO_FACADE = -1

/** Keys of `wing_words`. */
export enum WingWord {
  EachStep = '-2',
  StepAndLevel = '-3',
  LevelsLeft = '-4',
  EnergyAction = '-6',
  Chance = '-7',
  Details = '-9',
  ThisStep = '-11',
  NextStep = '-12',
  Experience = '-13',
  Lacking = '-18',
  TopStep = '-19',
  TopEnergy = '-20',
  EnergySuccess = '-21',
  EnergyFailure = '-22',
  EnergyTab = '-23-1',
  FacadeTab = '-24-1',
  SkinTab = '-24-2',
  UpgradeTab = '-25-1',
  StageTitle = '-26-1',
  Worn = '-27',
  Skins = '-28',
  Now = '-29',
  Next = '-30',
  ReadyToStep = '-32',
  ThisLevel = '-33',
  NextLevel = '-34',
  EnergyFull = '-35',
  FullyGrown = '-36',
  UpgradeAction = '-38',
  StepAction = '-39',
  SkinBonus = '-40',
  StepBonus = '-41',
  FacadeAttrs = '50',
  AllFacadeAttrs = '51',
  FacadeLocked = '52',
  FacadeWorn = '53',
  OwnWings = '54',
  NoFacade = '55',
}
