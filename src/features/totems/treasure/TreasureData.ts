import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { ONCE, TREASURE_TYPE, type TreasureCell } from '../../../declarations/features/treasure'
import { PublicClass } from '../../../declarations/PublicClass'
import type { MiniTreasureEventInfo } from './MiniTreasureEventInfo'

export const TreasureTable = () => JsonConfigManager.GetInstance().GetJson('minigame/box/config_treasure')!
type WordKey = keyof ReturnType<typeof TreasureTable>['words']

export function GetWords(key: WordKey, ...args: unknown[]): string {
  return PublicClass.CommonAttrUtil.GetInstance().FormatStringDesc(TreasureTable()?.words[key], args)
}

const CELL_TITLES: Partial<Record<TREASURE_TYPE, WordKey>> = {
  [TREASURE_TYPE.RANDOM_NUM]: '-1001-0',
  [TREASURE_TYPE.ADD_FREE_COUNT]: '-1002-0',
  [TREASURE_TYPE.RANDOM_ITEM_COUNT]: '-1003-0',
  [TREASURE_TYPE.RANDOM_ITEM_COUNT_HALF]: '-1004-0',
}

/** A plain prize has none but its item's. */
export function GetCellTitle(kind: TREASURE_TYPE): string {
  const key = CELL_TITLES[kind]
  return key ? GetWords(key) : ''
}

/** Any number names a cell: the trail is a circle. */
export function WrapIndex(index: number): number {
  const { length } = TreasureTable().draw_info
  return ((index % length) + length) % length
}

export const GetGridItemConfig = (index: number): TreasureCell => TreasureTable().draw_info[WrapIndex(index)]!

export interface MultipliedCell {
  grid_index: number
  /** In hundredths. */
  double_num: number
}

/** A roll that the server has made, and settles when the figure has walked it. */
export interface Roll {
  from: number
  pips: number
  /** What the landing cell does: the cell that it multiplies, or the rolls that it adds. */
  param: number
}

/** One role's board. */
export class TreasureData {
  free_count = 0
  /** Free rolls that can still be had today. */
  buy_free_count = 0
  grid_index = 0
  /** The same object for as long as the roll is pending, however often the server tells of it. */
  roll: Roll | null = null
  record_list: MiniTreasureEventInfo[] = []
  /** In hundredths, by cell. */
  private multipliers = new Map<number, number>()

  SetPosition(cur_grid_index: number, draw_point: number, draw_param: number): void {
    this.grid_index = WrapIndex(cur_grid_index)
    if (draw_point <= 0) this.roll = null
    else if (this.roll?.from !== this.grid_index || this.roll.pips !== draw_point) {
      this.roll = { from: this.grid_index, pips: draw_point, param: draw_param }
      this.CheckChangeSpecial(this.roll)
    }
  }

  SetSpecialInfo(items: readonly MultipliedCell[]): void {
    this.multipliers = new Map(items.map(({ grid_index, double_num }) => [grid_index, double_num]))
  }

  /** Where the figure stands when its walk is over. */
  GetShowIndex(): number {
    return WrapIndex(this.grid_index + (this.roll?.pips ?? 0))
  }

  GetFactor(index: number): number {
    return Math.floor((this.multipliers.get(index) ?? ONCE) / ONCE)
  }

  /** A multiplier counts from the moment that the die shows it. */
  private CheckChangeSpecial({ from, pips, param }: Roll): void {
    const [kind, factor] = GetGridItemConfig(from + pips)
    if (kind === TREASURE_TYPE.RANDOM_NUM) this.multipliers.set(param, (this.multipliers.get(param) ?? ONCE) * factor)
  }
}
