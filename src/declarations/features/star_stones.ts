/** Kinds of message 5433. */
export enum ChangeType {
  CT_CHANGE_SCHEME = 0,
  CT_HOLE_INFO = 1,
  CT_STAR_MAP_BUY_INFO = 2,
}

/** Kinds of request 6056. */
export enum OptType {
  OT_CHANGE_SCHEME = 0,
  OT_CHANGE_STAR_MAP = 1,
  OT_PUT_ON_STAR_STONE = 2,
  OT_TAKE_OFF_STAR_STONE = 3,
  OT_TAKE_OFF_STAR_STONE_FROM_ALL_SCHEME = 4,
  OT_STAR_MAP_BUY = 5,
  OT_STAR_STONE_BUY = 6,
  OT_STAR_STONE_COMPOSE = 7,
  OT_STAR_STONE_TRANSFORM = 8,
}

export enum ExtraAttrType {
  /** Earned when every hole holds a stone of some level. */
  Threshold = 0,
  /** Grows with every level of every stone. */
  PerLevel = 1,
  None = 2,
}

/** The texts of `config_star_stone`. */
export enum StarWord {
  SchemesTitle = 1,
  MapsTitle = 2,
  FirstTab = 3,
  MapInUse = 8,
  Scheme = 9,
  CannotPay = 10,
  MapOwned = 11,
  StoneInUse = 12,
  LevelOutOfRange = 13,
  NeedThree = 14,
  TopLevel = 16,
  OtherLevel = 17,
  HolesFull = 18,
  TooFewOfLevel = 19,
  NoThreeAlike = 20,
  TakeOffHint = 21,
  AskTakeOff = 23,
  AskScheme = 38,
  AskMap = 39,
  TipPlain = 40,
  TipThreshold = 41,
  TipPerLevel = 42,
  TipSynthesis = 50,
  AllShapes = 53,
  AllLevels = 54,
  BeforeMapName = 55,
  BeforeExtra = 58,
  AfterExtra = 59,
  ExtraUnearned = 60,
  ExtraEarned = 61,
  StatusUnearned = 62,
  StatusEarned = 63,
  SchemeInUse = 64,
  PerLevel = 65,
  StonesSet = 66,
  Level = 68,
  LevelName = 69,
  FirstQuality = 70,
  NameEmpty = 100,
  NameTooLong = 102,
  TipName = 103,
  /** Own words have numbers that no table has. */
  NameTitle = -9001,
  TipTransform = 120,
  ChooseFirst = 124,
  CannotPayTransform = 125,
  TransformTitle = 126,
}

/** Every role owns it, so it is never sold. */
export const FIRST_MAP_ID = 1
export const TOP_STONE_LEVEL = 9
/** Stones that combine into one. */
export const MATERIALS = 3
/** Stands for "no limit" in a map's levels. */
export const NO_LIMIT = 999999

export type Attr = [attr_type: number, value: number]
export type Price = [item_id: number, count: number]
/** The place is that of the hole's upper left corner on the map's picture. */
export type Hole = [shape: number, per_level: Attr, place: { axis_x: number; axis_y: number }]

export interface MapLook<Text = string> {
  name: Text
  icon_path: string
  bg_path: string
  desc: Text
  /** The holes that the figure joins, by their index; without them each is joined with the next. */
  lines?: [from: number, to: number][]
}

export type StarMapRow<Text = string> = [
  star_map_id: number,
  quality: number,
  price: Price,
  levels: [min: number, max: number],
  holes: Hole[],
  threshold_bonus: [level: number, attr_type: number, value: number],
  per_level_bonus: Attr,
  look: MapLook<Text>,
  attr_max_bonus_level: number,
]

export interface OfferLook<Text = string> {
  name: Text
  icon_path: string
  desc: Text
  /** What it brings, in a few letters. */
  note?: Text
  is_ad_free: boolean
}

export type StoneOfferRow<Text = string> = [
  star_stone_buy_id: number,
  quality: number,
  stone_count: number,
  price: Price,
  odds: [level: number, percent: number][],
  look: OfferLook<Text>,
]
