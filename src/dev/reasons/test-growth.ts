import { fullSet } from '../../../assets/gems/stones'
import { RUNES } from '../../../assets/pets/goods'
import { levelOf } from '../../../assets/tables/config_icons'
import mountTable from '../../../assets/tables/config_mount_view'
import petTable from '../../../assets/tables/minigame/fight_pet/config_fight_pet'
import wingTable from '../../../assets/tables/minigame/wing/config_wing'
import { honors } from '../../../assets/titles/titles'
import { FEATHER, facades, GOLD_FEATHER } from '../../../assets/wings/kinds'
import { DAY, HOUR, MINUTE } from '../../../server/calendar'
import { alike } from '../../../server/robot/robot'
import { gems, kindOf, OWNERS } from '../../../server/rules/gems/gems'
import { FREE_DRAW_WAIT } from '../../../server/rules/mounts/cards'
import { den } from '../../../server/rules/pets/den'
import { tellTrail, trail } from '../../../server/rules/pets/exploring'
import { Deed } from '../../../server/rules/progress/deeds'
import { GemstoneOptType as Gem } from '../../declarations/features/gemstones'
import { MountReqType as Mount, MountDrawType } from '../../declarations/features/mounts'
import { PetReqType as Pet } from '../../declarations/features/pets'
import { OptType as Star } from '../../declarations/features/star_stones'
import { WingOperateType as Wing } from '../../declarations/features/wings'
import { IconType } from '../../declarations/IconType'
import { MoneyID } from '../../declarations/money'
import { registry } from '../../registry'
import {
  type Act,
  all,
  ask,
  deed,
  gain,
  habit,
  nextDay,
  PLENTY,
  repeat,
  type Story,
  spend,
  times,
  wait,
  watch,
} from './test-acts'

const VIDEOS = { egg: 2, stone: 3 }
const [SKIN, SKIN_ITEM] = mountTable.mount_facade_info[0]!
const EGGS = petTable.draw_consume.map(([item]) => item)
const [PET_SHARD, SHARDS] = petTable.exchange_info[0]![0]
const GROWTH_COST = petTable.upgrade_info[0]![0]
const [, ESSENCE, RUNES_TO_COMPOSE] = petTable.rune_compose_info[0]!
const [TARGET_FLOOR] = petTable.pet_explore_fb_reward[0]!

const mount = (type: Mount, first = 0) => ask(3150, 'iii', type, first, 0)
const pet = (type: Pet, first = 0) => ask(2250, 'iiii', type, first, 0, 0)
const upgradeWings = repeat(1459, 'hh', Wing.WOT_UPGRADE, 0)
const claimCodex: Act = (robot, role) => {
  for (const id of den(role).codex.keys()) pet(Pet.PRT_ILLUSTRATE_REWARD, id)(robot, role)
}
const composeRunes: Act = (robot, role) => {
  const runes = alike(den(role).runes, RUNES_TO_COMPOSE, ([, { id }]) => id)!
  robot.ask(2251, 'iiiiii', runes.length, ...runes.map(([key]) => key))
}
const wearGems: Act = (robot, role) => {
  for (const [key, gem] of gems(role).bag) {
    const hole = kindOf(gem).pos_type
    const owner = OWNERS.find(wearer => !gems(role).worn[wearer]![hole])
    if (owner !== undefined) robot.ask(1890, 'iiii', Gem.OT_PUT_ON_GEMSTONE, owner, hole, key)
  }
}
const stoneItems = () => registry.StarStoneCtrl.GetInstance().GetData().GetBuyItems()
const spendStoneItems: Act = (robot, role) =>
  spend(...stoneItems().flatMap(([item, num]) => (num ? item : [])))(robot, role)

export const growth: Record<string, Story> = {
  mounts: {
    level: 10,
    icons: ['MOUNT_MAIN_NAVIGATE'],
    reasons: [
      {
        dots: ['MOUNT_BASE_VIEW'],
        first: habit('mounts'),
        come: gain([mountTable.food_item_id, 200]),
        go: repeat(3150, 'iii', Mount.MRT_UPGRADE, 0, 0),
      },
      {
        dots: ['MOUNT_DRAW_VIEW'],
        come: wait(FREE_DRAW_WAIT + 2),
        go: mount(Mount.MRT_DRAW, MountDrawType.MDT_COIN),
      },
      // The food that it brings may raise the herd, which opens another trail.
      { dots: ['MOUNT_EXPLORE_VIEW'], come: wait(3 * DAY), go: times(2, habit('mounts')) },
      {
        dots: ['MOUNT_FACADE'],
        come: gain([SKIN_ITEM, 1]),
        go: () => registry.MountCtrl.GetInstance().MarkFacadeSeen(SKIN),
      },
    ],
  },
  wings: {
    level: 20,
    icons: ['WING_UPGRADE_MAIN_NAVIGATE'],
    reasons: [
      {
        dots: ['WING_UPGRADE_STAGE', 'WING_UPGRADE_TAP_VIEW'],
        first: gain([MoneyID.Coin, PLENTY]),
        come: gain([FEATHER, 5]),
        go: upgradeWings,
      },
      {
        dots: ['WING_UPGRADE', 'WING_UPGRADE_TAP_VIEW'],
        first: all(gain([FEATHER, 500], [GOLD_FEATHER, 10], [MoneyID.Coin, PLENTY]), upgradeWings, spend(MoneyID.Coin)),
        come: gain([MoneyID.Coin, PLENTY]),
        go: spend(MoneyID.Coin),
      },
      {
        dots: ['WING_FACADE_TAP_VIEW'],
        come: gain([facades[0]!.item_id, 1]),
        go: () => registry.Wing.GetInstance().SetFacadeCooke(wingTable.wing_facade_info[0]![0]),
      },
    ],
  },
  'the handbook': {
    level: 30,
    icons: ['ROLE_HANDBOOK_BTN'],
    reasons: [
      { dots: ['ROLE_HANDBOOK_TAB'], come: deed(Deed.OpenBox, PLENTY), go: habit('handbook') },
      {
        dots: ['ROLE_TITLE_TAB'],
        come: gain([honors[0]!.item_id, 1]),
        go: () => {
          const titles = registry.RoleTitleCtrl.GetInstance()
          for (const id of titles.GetData().remind_title_list) titles.DeleteTitleRemind(id)
        },
      },
    ],
  },
  pets: {
    level: 30,
    icons: ['MAIN_NAVIGATE_ICON_PET'],
    reasons: [
      { dots: ['FIGHT_PET_BASE'], come: wait(10 * MINUTE), go: all(watch(VIDEOS.egg), spend(...EGGS)) },
      { dots: ['FIGHT_PET_EXCHANGE'], come: gain([PET_SHARD, SHARDS]), go: spend(PET_SHARD) },
      { dots: ['FIGHT_PET_ILLUSTRATE'], come: all(gain([EGGS[0]!, 1]), pet(Pet.PRT_PET_DRAW)), go: claimCodex },
      {
        dots: ['FIGHT_PET_UPGRADE'],
        first: pet(Pet.PRT_PET_FIGHT),
        come: gain(...GROWTH_COST),
        go: all(habit('pets'), habit('exploration')),
      },
    ],
  },
  exploration: {
    level: 35,
    reasons: [
      { dots: ['FIGHT_PET_COMPOSE'], come: gain([RUNES[0], RUNES_TO_COMPOSE], ESSENCE), go: composeRunes },
      {
        dots: ['MAIN_NAVIGATE_EXPLORE'],
        come: wait(HOUR),
        go: all(repeat(2250, 'iiii', Pet.PRT_FAST_HANG, 0, 0, 0), pet(Pet.PRT_GET_HANG_REWARD)),
      },
      {
        dots: ['FIGHT_PET_FB_REWARD', 'MAIN_NAVIGATE_EXPLORE'],
        come: (_, role) => {
          trail(role).floors = TARGET_FLOOR
          tellTrail(role)
        },
        go: pet(Pet.PRT_EXPLORE_REWARD, TARGET_FLOOR),
      },
    ],
  },
  runestones: {
    level: 45,
    icons: ['MAIN_NAVIGATE_ICON_STONE'],
    reasons: [
      { dots: ['STAR_STONE_BY_STONE_TAB'], come: wait(10 * MINUTE), go: all(watch(VIDEOS.stone), spendStoneItems) },
      {
        dots: ['STAR_STONE_BY_STONE_TAB'],
        come: (robot, role) => gain(...stoneItems())(robot, role),
        go: spendStoneItems,
      },
      {
        dots: ['STAR_STONE_CAN_SET_TAB'],
        come: ask(6056, 'iiii', Star.OT_TAKE_OFF_STAR_STONE, 0, 0, 0),
        go: habit('runestones'),
      },
    ],
  },
  'totems and gems': {
    level: levelOf(IconType.Gemstone),
    reasons: [
      { dots: ['TOTEMS_BTN'], come: nextDay, go: habit('totems') },
      {
        dots: ['GEMSTONE_MAIN_ICON', 'GEMSTONE_MAIN_TAB'],
        come: gain([fullSet({ level: 1, star: 1, suit_id: 1 })[0]!, 1]),
        go: wearGems,
      },
    ],
  },
}
