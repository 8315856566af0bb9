/*
 * Stands between the rank messages, the stored tables and the views that show them. A request
 * passes through to the protocol class and returns nothing; the answer comes later through one of
 * the Set methods. These store the table first and then tell the view concerned, which can read it
 * back through the getters. ResetData empties the tables and keeps the same RankData object, so
 * references to it stay valid.
 */
import { PublicClass } from '../../declarations/PublicClass'
import { CROSS_RANK_AREA_TYPE, PersonalRankType, RANK_MAIN_TYPE } from '../../declarations/ranks'
import { ProtocalRank } from './ProtocalRank'
import { RankData } from './RankData'
import type { CrossRankInfo, RankInfo } from './records'

/**
 * The two ends of the opening races. The check below relies on the race types being numbered
 * without foreign types between them.
 */
const { PERSONAL_KAIFU_ADVENTURE: FIRST_RACE, PERSONAL_KAIFU_PET_EXPLORE_FB: LAST_RACE } = PersonalRankType

/** Asks for the ranks of tower, arena and opening races, and tells each when its table has come. */
export class RankCtrl {
  private static _Instance: RankCtrl | null = null
  private readonly rank_data = new RankData()

  static GetInstance(): RankCtrl {
    RankCtrl._Instance ??= new RankCtrl()
    return RankCtrl._Instance
  }

  GetData(): RankData {
    return this.rank_data
  }

  ResetData(): void {
    this.rank_data.ResetData()
  }

  /**
   * Leaving out main_type asks for a personal rank. An undefined rank_type is accepted here and
   * dropped before sending.
   */
  CSRankInfoReq(
    num: number,
    rank_type: PersonalRankType | undefined,
    main_type = RANK_MAIN_TYPE.RANK_MAIN_TYPE_PERSONAL_RANK,
  ): void {
    ProtocalRank.GetInstance().CSRankInfoReq(num, rank_type, main_type)
  }

  /**
   * Takes the count first, while the protocol method takes the rank type first; the swap in the
   * call is needed.
   */
  CSCrossAreaRankInfoReq(get_count: number, rank_type: CROSS_RANK_AREA_TYPE): void {
    ProtocalRank.GetInstance().CSCrossAreaRankInfoReq(rank_type, get_count)
  }

  GetPersonalRankInfo(rank_type: PersonalRankType): RankInfo[] {
    return this.rank_data.GetPersonaRankInfo(rank_type)
  }

  /** From 1; 0 or less: not ranked. */
  GetOwnRankIndex(rank_type: PersonalRankType): number {
    return this.rank_data.GetOwnRankIndex(rank_type)
  }

  GetCrossAreaRankInfo(rank_type: CROSS_RANK_AREA_TYPE): CrossRankInfo[] {
    return this.rank_data.GetCrossAreaRankInfo(rank_type)
  }

  SetPersonalRankInfo(rank_type: PersonalRankType, rank_list: RankInfo[]): void {
    // Stored before any view is told, since a view that redraws at once would otherwise read the
    // previous table.
    this.rank_data.SetPersonalRankInfo(rank_type, rank_list)
    switch (rank_type) {
      case PersonalRankType.PERSONAL_TRAIN_TOWER:
        PublicClass.TrialTowerCtrl.GetInstance().UpdateRankView()
        break
      case PersonalRankType.PERSONAL_CHALLENGE_RANK:
        // The flag tells the arena which table has come: false for this one, true for the cross
        // area table in SetCrossAreaRankInfo.
        PublicClass.ArenaCtrl.GetInstance().UpdateBaseViewRank(false)
        break
      case PersonalRankType.PERSONAL_CHALLENGE_RANK_LAST_DAY:
      case PersonalRankType.PERSONAL_CHALLENGE_RANK_LAST_WEEK:
        // The tables of the last day and the last week refresh the same reward view.
        PublicClass.ArenaCtrl.GetInstance().UpdateRewardViewRank(false)
        break
      default:
        // Both ends count as races. A type outside the range is stored, but no view is told.
        if (rank_type >= FIRST_RACE && rank_type <= LAST_RACE) PublicClass.KaifuRankCtrl.GetInstance().UpdateRankView()
    }
  }

  /**
   * Only stores; a caller that shows this table must refresh its own view.
   */
  SetCrossPersonalRankInfo(rank_type: number, is_area_rank: boolean, rank_item_list: CrossRankInfo[]): void {
    this.rank_data.SetCrossPersonalRankInfo(rank_type, is_area_rank, rank_item_list)
  }

  SetCrossAreaRankInfo(
    _area_key: number,
    rank_type: CROSS_RANK_AREA_TYPE,
    main_role_index: number,
    rank_item_list: CrossRankInfo[],
  ): void {
    // The same store as for a cross personal answer with the area flag set, so the later of the
    // two replaces the earlier for that rank type.
    this.rank_data.SetCrossPersonalRankInfo(rank_type, true, rank_item_list)
    // The own place is also stored before the switch, so that the view finds table and place from
    // the same answer.
    this.rank_data.SetCrossOwnRankInfo(rank_type, true, main_role_index)
    // Other area types are kept in the data without a refresh.
    switch (rank_type) {
      case CROSS_RANK_AREA_TYPE.CRAT_CHALLENGE_RANK:
        PublicClass.ArenaCtrl.GetInstance().UpdateBaseViewRank(true)
        break
      case CROSS_RANK_AREA_TYPE.CRAT_CHALLENGE_RANK_LAST_DAY:
      case CROSS_RANK_AREA_TYPE.CRAT_CHALLENGE_RANK_LAST_WEEK:
        PublicClass.ArenaCtrl.GetInstance().UpdateRewardViewRank(true)
    }
  }
}
