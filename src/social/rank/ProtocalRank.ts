/*
 * Translates between rank messages and the rank controller: requests go out in the server's field
 * order, and each answer is read into records and passed on. The handlers are registered in the
 * constructor, so an instance must exist before an answer comes. Fields are read strictly in
 * order, with the row count last before the rows.
 */
import { PublicClass } from '../../declarations/PublicClass'
import type { CROSS_RANK_AREA_TYPE, PersonalRankType, RANK_MAIN_TYPE } from '../../declarations/ranks'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadList } from '../../net/ReadList'
import { CrossRankInfo, RankInfo } from './records'

const ranks = () => PublicClass.RankCtrl.GetInstance()

export class ProtocalRank extends ProtocalBase {
  private static _Instance: ProtocalRank | null = null

  static GetInstance(): ProtocalRank {
    ProtocalRank._Instance ??= new ProtocalRank()
    return ProtocalRank._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(13575, this.SCPersonalRankInfo)
    this.RegisterProtocal(15131, this.SCCrossPersonalRankInfo)
    this.RegisterProtocal(15133, this.SCCrossAreaRankInfo)
  }

  CSRankInfoReq(num: number, rank_type: PersonalRankType | undefined, main_type: RANK_MAIN_TYPE): void {
    // Without a rank type nothing is sent, so no answer will come either. On the wire the main
    // type goes before the rank type, the reverse of the parameters.
    if (rank_type !== undefined) this.Send(13570, 'ihh', num, main_type, rank_type)
  }

  CSCrossAreaRankInfoReq(rank_type: CROSS_RANK_AREA_TYPE, get_count: number): void {
    this.Send(15147, 'hh', rank_type, get_count)
  }

  private SCPersonalRankInfo(protocal: Protocal): void {
    const [my_rank_index, rank_type, count] = protocal.ReadFMT('ihh')
    // The view that the table refreshes shows the own place too.
    ranks().GetData().SetOwnRankInfo(rank_type, my_rank_index)
    ranks().SetPersonalRankInfo(rank_type, ReadList(protocal, count, RankInfo))
  }

  private SCCrossPersonalRankInfo(protocal: Protocal): void {
    // The third field is not used but stays in the format, since the count and the rows after it
    // would otherwise be read from the wrong place. Any flag other than 0 means an area table.
    const [rank_type, area_flag, , count] = protocal.ReadFMT('hhhh')
    ranks().SetCrossPersonalRankInfo(rank_type, area_flag !== 0, ReadList(protocal, count, CrossRankInfo))
  }

  private SCCrossAreaRankInfo(protocal: Protocal): void {
    // The fourth field is skipped in the same way, to reach the count.
    const [area_key, rank_type, main_role_index, , count] = protocal.ReadFMT('ihhhh')
    ranks().SetCrossAreaRankInfo(area_key, rank_type, main_role_index, ReadList(protocal, count, CrossRankInfo))
  }
}
