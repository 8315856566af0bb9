import { OperateType, UnitType } from '../../src/declarations/tasks'
import { say, type Words } from '../kit/recipe'
import colors from '../tables/preload/config_color'

/** What a task asks for, and how that reads. */
export interface Goal {
  unit: UnitType
  a: number
  b: number
  name: Words
}

/** How often something is to be done, or how far it is to get. */
const operate =
  (unit: UnitType, operation: OperateType, name: (num: number) => Words) =>
  (num: number): Goal => ({ unit, a: operation, b: num, name: name(num) })

const count = (operation: OperateType, name: (num: number) => Words) =>
  operate(UnitType.UT_OPERATE_COUNT, operation, name)
const reach = (operation: OperateType, name: (num: number) => Words) => operate(UnitType.UT_OPERATE, operation, name)

export const open = count(OperateType.OT_OPEN_BOX, num =>
  say(`开启${num}个宝箱`, `開啟${num}個寶箱`, num === 1 ? 'Open a chest' : `Open ${num} chests`),
)
export const improve = count(OperateType.OT_UPGRADE_BOX_COUNT, num =>
  say(
    `强化宝箱${num}次`,
    `強化寶箱${num}次`,
    num === 1 ? 'Buy a chest upgrade step' : `Buy ${num} chest upgrade steps`,
  ),
)
export const sell = count(OperateType.OT_SELL_EQUIPS_COUNT, num =>
  say(`出售${num}件装备`, `出售${num}件裝備`, `Sell ${num} items`),
)
export const earn = count(OperateType.OT_SELL_EQUIPS_COIN, num =>
  say(`出售装备赚${num}金币`, `出售裝備賺${num}金幣`, `Earn ${num} coins by selling`),
)
export const haul = count(OperateType.OT_MANOR_COLLECT_SELF_COUNT, num =>
  say(
    `在家园拉回${num}辆车`,
    `在家園拉回${num}輛車`,
    num === 1 ? 'Bring a cart home to your hut' : `Bring ${num} carts home`,
  ),
)

export const wear = reach(OperateType.OT_ROLE_EQUIPS_COUNT, num =>
  num === 1
    ? say('穿上第一件装备', '穿上第一件裝備', 'Wear your first item')
    : say(`穿戴${num}件装备`, `穿戴${num}件裝備`, `Wear ${num} items`),
)
export const boxLevel = reach(OperateType.OT_UPGRADE_BOX_LEVEL_X, num =>
  say(`宝箱升到${num}级`, `寶箱升到${num}級`, `Upgrade the chest to level ${num}`),
)
export const level = reach(OperateType.OT_ROLE_LEVEL, num => say(`升到${num}级`, `升到${num}級`, `Reach level ${num}`))
export const power = reach(OperateType.OT_6, num => say(`战力达到${num}`, `戰力達到${num}`, `Reach ${num} power`))

export const win = (chapter: number, pass: number): Goal => ({
  unit: UnitType.UT_PASS_BASE_FB,
  a: chapter,
  b: pass,
  name: say(`通过冒险${chapter}-${pass}`, `通過冒險${chapter}-${pass}`, `Clear stage ${chapter}-${pass}`),
})

/** Pieces of a quality or a better one. */
export function dress(quality: number, num: number): Goal {
  const name = colors.ItemQualityName[quality]!
  const bare = (text: string) => text.slice(1, -1)
  return {
    unit: UnitType.UT_ROLE_EQUIPS_QUALITY,
    a: quality,
    b: num,
    name: say(
      `穿戴${num}件${bare(name.zh)}装备`,
      `穿戴${num}件${bare(name.tw)}裝備`,
      `Wear ${num} ${bare(name.en).toLowerCase()} items`,
    ),
  }
}
