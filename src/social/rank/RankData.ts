/*
 * Keeps the rank tables and the player's own places in maps by rank type. Each new answer replaces
 * the whole table of its type; rows are not merged. Plain and cross area ranks have separate maps,
 * so equal type numbers do not overwrite each other.
 */
import type { CROSS_RANK_AREA_TYPE, PersonalRankType } from '../../declarations/ranks'
import type { CrossRankInfo, RankInfo } from './records'

const UNKNOWN = -1

/** The latest table of each rank. Own places count from 1; 0 is outside the table, -1 not known yet. */
export class RankData {
  private readonly rank_data = new Map<PersonalRankType, RankInfo[]>()
  private readonly my_rank_index = new Map<PersonalRankType, number>()
  private readonly cross_area_rank_data = new Map<CROSS_RANK_AREA_TYPE, CrossRankInfo[]>()
  private readonly my_cross_area_rank_index = new Map<CROSS_RANK_AREA_TYPE, number>()
  private readonly cross_rank_data = new Map<number, CrossRankInfo[]>()

  ResetData(): void {
    this.rank_data.clear()
    this.my_rank_index.clear()
    this.cross_area_rank_data.clear()
    this.my_cross_area_rank_index.clear()
    this.cross_rank_data.clear()
  }

  GetPersonaRankInfo(rank_type: PersonalRankType): RankInfo[] {
    // Gives an empty list both for a rank without rows and for one that has not arrived, so the
    // length does not tell them apart. A stored list is returned itself, not as a copy.
    return this.rank_data.get(rank_type) ?? []
  }

  SetPersonalRankInfo(rank_type: PersonalRankType, rank_list: RankInfo[]): void {
    this.rank_data.set(rank_type, rank_list)
  }

  GetOwnRankIndex(rank_type: PersonalRankType): number {
    // Anything below -1 is raised to -1, so callers meet a single value for not known.
    return Math.max(this.my_rank_index.get(rank_type) ?? UNKNOWN, UNKNOWN)
  }

  /** The server counts this place from 0. */
  SetOwnRankInfo(rank_type: PersonalRankType, my_rank_index: number): void {
    // First place arrives as 0 and is stored as 1; -1 becomes 0, outside the table.
    this.my_rank_index.set(rank_type, my_rank_index + 1)
  }

  GetCrossAreaRankInfo(rank_type: CROSS_RANK_AREA_TYPE): CrossRankInfo[] {
    return this.cross_area_rank_data.get(rank_type) ?? []
  }

  SetCrossPersonalRankInfo(rank_type: number, is_area_rank: boolean, rank_item_list: CrossRankInfo[]): void {
    // The flag picks the map, so a plain cross table and an area table of the same type exist side
    // by side.
    const tables = is_area_rank ? this.cross_area_rank_data : this.cross_rank_data
    tables.set(rank_type, rank_item_list)
  }

  GetOwnCrossAreaRankIndex(rank_type: CROSS_RANK_AREA_TYPE): number {
    return Math.max(this.my_cross_area_rank_index.get(rank_type) ?? UNKNOWN, UNKNOWN)
  }

  SetCrossOwnRankInfo(rank_type: CROSS_RANK_AREA_TYPE, is_area_rank: boolean, my_rank_index: number): void {
    // Stored as it comes, without the 1 that SetOwnRankInfo adds. A place that is not for an area
    // rank is ignored.
    if (is_area_rank) this.my_cross_area_rank_index.set(rank_type, my_rank_index)
  }
}
