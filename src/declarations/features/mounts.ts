export enum MountReqType {
  MRT_RIDE = 0,
  MRT_UPGRADE = 1,
  MRT_BUY_POS = 2,
  MRT_SELL = 3,
  MRT_EXPLORE = 4,
  MRT_EXPLORE_GET = 5,
  MRT_DRAW = 6,
  MRT_DRAW_BUY = 7,
  MRT_CHANGE_FACADE = 8,
  MRT_ADVANCE = 9,
  ART_SWALLOW = 10,
}

export enum MountDrawType {
  MDT_COIN = 0,
  MDT_GOLD = 1,
  MDT_COUNT = 2,
}

export enum MountListChangeFromType {
  MLCFT_GET_MOUNT = 0,
  MLCFT_ADVANCE = 1,
  MLCFT_SWALLOW_CONSUME = 2,
  MLCFT_SWALLOW_RESULT = 3,
  MKCFT_MAX = 4,
}

export enum MountTab {
  Base = 0,
  Explore = 1,
  Draw = 2,
  Skins = 3,
}

/** The texts of `config_mount_view` that go by number. */
export enum MountWord {
  BuyItemsShort = 1,
  FirstIsFree = 2,
  Bought = 3,
  Collected = 7,
  BuyTitle = 8,
  RedrawTitle = 9,
  RedrawWarning = 10,
  SkinAttrs = 11,
  AllSkinAttrs = 12,
  NoSkin = 13,
  NoSkinAttrs = 14,
  NoSkinsOwned = 15,
  SkinLocked = 16,
  Range = 17,
  AdvanceTitle = 18,
  Before = 19,
  After = 20,
  Changes = 21,
  AdvanceTip = 22,
  AdvanceItemsShort = 23,
  Advance = 24,
  NoAdvance = 25,
  SwallowTitle = 26,
  Swallow = 27,
  Grows = 28,
  IsFed = 29,
  ChooseFed = 30,
  NothingToFeed = 31,
  NoneChosen = 32,
  ScoreTip = 33,
  Advanced = 34,
  Swallowed = 35,
  FullyGrown = 36,

  TopLevel = -9001,
  TooYoung = -9002,
  PlaceLocked = -9003,
  NothingFound = -9004,
  Raises = -9005,
  Ridden = -9006,
  SkinWorn = -9007,
}

/** In an explore slot: no mount. As the worn skin: none. */
export const NONE = -1
/** A card that offers the draw item costs as much as a mount of this color. */
export const RED_DRAW_COLOR = 5
/** The item quality that each mount color is shown in. */
export const MOUNT_QUALITIES = [0, 1, 2, 3, 5, 6]

const cardFrames = (name: string) => MOUNT_QUALITIES.map((_, color) => `res/icon/mount/${name}${color || 1}.png`)
export const MountGridIconFrame = MOUNT_QUALITIES.map(quality => `rsl_frame/quality${quality}.png`)
export const MountDrawIconFrame = cardFrames('quality')
export const MountAdvanceIconFrame = cardFrames('advance_quality')

/** All values of mounts are in ten-thousandths. */
export interface MountAttrInfo {
  attr_type: number
  attr_value: number
}

/** A mount on offer; `index` is its card. */
export interface MountDrawInfo {
  index: number
  mount_id: number
  hp: number
  attack: number
  defense: number
  rand_attr_list: MountAttrInfo[]
}

/** An owned mount; `index` is its slot on the server, by which requests name it. */
export interface MountInfo extends MountDrawInfo {
  swallow_attr_info: MountAttrInfo
}

export interface MountBaseInfo {
  ride_index: number
  mount_level: number
  mount_pos_num: number
  explore_food: number
  food: number
  coin_draw_count: number
  gold_draw_count: number
  coin_next_fresh_time: number
}

/** The three cards of the draw tab. A card with an item offers that in place of a mount. */
export interface MountOffer {
  coin_next_fresh_time: number
  cards: MountDrawInfo[]
  bought: boolean[]
  items: number[]
  is_first_draw: boolean
  score: number
}

export interface MountFacadeInfo {
  mount_facade_index: number
}

/** An owned skin, by its place in `mount_facade_info`. */
export interface MountFacade {
  index: number
  reserved: number
}

export interface MountConfig {
  name: string
  color: number
  res_id: number
  avatar: number
  /** Health, attack and defense of a new mount, and what each level adds. */
  original_attr: number[]
  upgrade_attr: number[]
  /** The talents of which a mount has one. */
  sp_attr: [type: number, base: number, least_growth: number, most_growth: number][]
  /** The type, its first value, the gain from a fed mount of each color, and the cap. */
  swallow_attr?: number[]
}
export const SWALLOW = { type: 0, start: 1, gains: 2, cap: 8 }

export type DrawConfig = [coins: number, gems: number, score: number, limit: number, rates: number[]]
export type AdvanceConfig = [mount_id: number, next_id: number, cost: [item_id: number, count: number]]
export type FacadeConfig = [facade_id: number, item_id: number, attrs: [type: number, value: number][]]

export interface MountLook {
  res_id: number
  avatar: number
}
export interface FacadeModelConfig extends MountLook {
  idle_anim?: string
}
