/*
 * Gathers the hunting tables: which animals come on each ground, the tasks that upgrade a ground,
 * the animal room's levels and the settings of the hunting screen. Animals are sorted into grounds
 * by index and weighted by quality. Rare beasts get an avatar but no place in the pools, which are
 * filled from species alone.
 */
import { HuntingIntAttrs as Attr, HUNTING_PEARL, type HuntingGoal } from '../../../../src/declarations/features/hunting'
import { MoneyID } from '../../../../src/declarations/money'
import { avatarOf, rigOf, species } from '../../../hunting/animals'
import { STAMINA } from '../../../hunting/baits'
import { grounds } from '../../../hunting/grounds'
import { lodge } from '../../../hunting/lodge'
import { rareBeasts } from '../../../hunting/lodge/beasts'
import { staging } from '../../../hunting/staging'
import { goalTexts, shortTypeNames, typeNames } from '../../../hunting/words'
import { say, type Words } from '../../../kit/recipe'
import colors from '../../preload/config_color'

type RoomLevel = [level: number, stages: number, coins: number, seconds: number, slots: number[]]
type GroundRow = [name: Words, quality: number, picture: string, icon: string, scene: string]

/**
 * The same id that the manor's hourglass cart carries.
 */
const HOURGLASS = 3002
/**
 * Minutes for levels 0 to 12; the length of this list sets the number of room levels.
 */
const ROOM_MINUTES = [2, 10, 30, 60, 120, 180, 240, 360, 480, 600, 720, 960, 0]
/** The level from which each type has its second slot; four levels on it gets the next. */
const SECOND_SLOT = [1, 3, 4, 2]
/** How often an animal comes, by its quality. */
const WEIGHTS = [200, 130, 80, 40, 16, 7, 3]

/**
 * Level 5 gives 4 stages, 950 coins, 10800 seconds and the slots [3, 2, 2, 2]. Stages stop at 6
 * from level 8 on. Rounding down matters below the second slot: at level 0 each difference is
 * negative and gives -1, so every type starts with one slot.
 */
const roomLevel = (minutes: number, level: number): RoomLevel => [
  level,
  Math.min(6, 2 + Math.floor(level / 2)),
  50 + 30 * level * (level + 1),
  minutes * 60,
  SECOND_SLOT.map(from => 2 + Math.floor((level - from) / 4)),
]

/** Without its brackets. */
const bare = ({ zh, tw, en }: Words) => say(zh.slice(1, -1), tw.slice(1, -1), en.slice(1, -1))

/**
 * The names in ItemQualityName need exactly one bracket character at each end, since bare cuts one
 * off on both sides. staging and lodge are spread last, so a key of theirs replaces the same one
 * above.
 */
export default {
  max_hunting_power: 100,
  hunting_power_recover: [180, 1] as [seconds: number, power: number],
  energy_item_id: STAMINA,
  coin_item_id: MoneyID.HuntingCoin,
  rate_item_id: HUNTING_PEARL,
  gold_id: MoneyID.Gold,
  AutoHuntingInterval: 900,
  auto_hunting_quality_desc: [0, 1, 2, 3, 4, 5, 6].map(quality => bare(colors.ItemQualityName[quality]!)),
  sell_second_confirm_quality: 4,
  main_view_show_attr: [
    Attr.ATTR_STRENGTH,
    Attr.ATTR_SPEED,
    Attr.ATTR_BIG_SIZE,
    Attr.ATTR_ANIMAL_ESCAPE_SUB,
    Attr.ATTR_SELL_COIN_ADD,
    Attr.ATTR_UNUSE_BAIT,
  ],
  animal_type: typeNames,
  animal_type2: shortTypeNames,
  advatar_info: Object.fromEntries(
    [...species, ...rareBeasts].map(({ id }) => [avatarOf(id), [rigOf(id), '01']]),
  ) as Record<number, [base: string, variant?: string]>,
  hunting_info: {
    animal_pool: grounds.map((_, ground) =>
      species
        .filter(one => one.ground === ground)
        .map(({ id, quality }): [id: number, weight: number] => [id, WEIGHTS[quality]!]),
    ),
  },
  hunt_info: {
    hunt_name: grounds.map(
      ({ name, quality }, i): GroundRow => [
        name,
        quality,
        `res/icon/pet/hunt_picture${i}.png`,
        `res/icon/pet/hunt_icon${i}.png`,
        `res/icon/pet/hunt_scene${i}.png`,
      ],
    ),
    hunt_upgrade_task: Object.fromEntries(grounds.map(({ tasks }, i) => [i, tasks])) as Record<number, HuntingGoal[]>,
  },
  task_desc: goalTexts,
  animal_room: {
    upgrade_info: ROOM_MINUTES.map(roomLevel),
    upgrade_speed_up_consume: [HOURGLASS, 300] as [item_id: number, seconds: number],
    upgrade_speed_up_free: [20, 1200, 1800] as [gems: number, wait: number, seconds: number],
  },
  ...staging,
  ...lodge,
}
