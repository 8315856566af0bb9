/** Where a skeleton effect belongs; names its folder. */
export enum EffectType {
  UI = 0,
  Scene = 1,
}

/** Kind of a skeleton model; names its folder. */
export enum ModelType {
  Role = 0,
  Pet = 1,
  Mount = 2,
  Wing = 3,
  Item = 4,
  Prey = 5,
}

/** Headline animation of the items-gained popup. */
export enum EffectAction {
  EA_GET_ITEM = 0,
  EA_CONGRATULATIONS = 1,
}

/** Class of an item cell. */
export enum GridStyle {
  Base = 0,
  GridStyle1 = 1,
  GridStyle2 = 2,
  GridStyle3 = 3,
  GridStyle4 = 4,
  GridStyleEquip = 5,
  GridStyleGemstone = 6,
}

/** Which label word an item cell uses. */
export enum GridKeyWordsType {
  Num = 1,
  Level = 2,
  LevelSmall = 3,
  Consume = 4,
}

/** Kinds of floating words. */
export enum FlyWordObjType {
  Damage = 0,
  SkillNameWord = 1,
  WingExpWord = 2,
  ExpDropWord = 3,
  CoinDropWord = 4,
  HuntingDropWord = 5,
  InjectSoulDropWord = 6,
  Count = 7,
}
/** Slot names of a dressed character; a numbered slot is its prefix and 1 up to the count. */
export const SlotPosition = {
  Helmet: 'helmet',
  Hair: 'hair',
  Weapon: 'weapon',
  WeaponEffect: 'weapon_',
  WeaponEffectCount: 7,
  Shield: 'shield',
  Armor: 'armor_',
  ArmorSlotCount: 5,
  Mount: 'mount_',
  MountSlotCount: 20,
  Wing: 'wing_',
  WingSlotCount: 3,
  HuntingAnimals: 'lw_',
  HuntingAnimalsSlotCount: 20,
} as const

/** The outline of captions lets the button shine through, so it is always a dark shade of the button's own colour. */
export const CAPTION_INK = '#1a080085'

/** What words are written in. Without another ground in its name, an ink is for parchment. */
export const inks = {
  first: '#745246',
  second: '#7d5b3b',
  onWell: '#5f4032',
  good: '#3c8f24',
  goodOnWell: '#2f7a1c',
  bad: '#d93a28',
  accent: '#cc5f08',
  /** Who speaks, or from where. */
  speaker: '#1c5fa8',
  title: '#fce8d5',
  onColor: '#fffbea',
  onDark: '#ffffff',
  goodOnDark: '#8ff06e',
  badOnDark: '#ffab8f',
  accentOnDark: '#ffe76a',
  shortOnDark: '#fb5252',
}

/** Round words and signs: those of buttons and plates by their colour, and those on pictures. */
export const outlines = {
  gold: '#96500f',
  green: '#2c701a',
  blue: '#1d5797',
  red: '#8f231e',
  wood: '#74421d',
  gray: '#5c5349',
  dark: '#323232',
  cell: '#4e3b28',
}
