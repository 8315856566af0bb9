/*
 * Sends the arena's requests and hands the server's answers, once decoded, to ArenaCtrl or its
 * data. Both arenas share these methods: a request that concerns one of them sends is_cross as its
 * last number or picks another message number by it, and an answer tells its arena by its number
 * or by a flag inside. The one instance registers its handlers in its constructor, so
 * GetInstance() must have run before answers can be taken. Fields are read one after another, so
 * the order of the reads has to match the layout of the message.
 */
import { TimeUtil } from '../../core/TimeUtil'
import { RankRewardType } from '../../declarations/features/arena'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt, ReadList } from '../../net/ReadList'
import { RoleId } from '../../net/RoleId'
import { StructSize } from '../../net/StructSize'
import { ArenaChallengeRecord, ChallengeRankItem, ToProtectTime } from './records'

/**
 * Looked up at each call and not at import, so loading this module creates no controller, and the
 * handlers reach for it only when a message comes.
 */
const arena = () => PublicClass.ArenaCtrl.GetInstance()
const data = () => arena().GetArenaData()

export class ProtocalArena extends ProtocalBase {
  private static _Instance: ProtocalArena | null = null

  static GetInstance(): ProtocalArena {
    ProtocalArena._Instance ??= new ProtocalArena()
    return ProtocalArena._Instance
  }

  private constructor() {
    super()
    // These four carry no flag, so the number alone tells the arena. Those from 4600 to 4604 have
    // the cross flag as their first field.
    this.RegisterTwins(13500, 15235, this.SCChallengeMyRankInfo)
    this.RegisterTwins(13501, 15236, this.SCChallengeListInfo)
    this.RegisterTwins(13502, 15237, this.SCChallengeProtectInfo)
    this.RegisterTwins(13503, 15238, this.SCChallengeProtectInfoList)
    this.RegisterProtocal(4600, this.SCArenaChallengeInfo)
    this.RegisterProtocal(4601, this.SCArenaScoreInfo)
    this.RegisterProtocal(4602, this.SCArenaFlushInfo)
    this.RegisterProtocal(4603, this.SCArenaChallengeRecordInfo)
    this.RegisterProtocal(4604, this.SCArenaChallengeRecordInfoChange)
    this.RegisterProtocal(4605, protocal => data().SetChallengeBuyInfo(ReadInt(protocal)))
    this.RegisterProtocal(15239, protocal => data().SetCrossChallengeAreaInfo(ReadInt(protocal)))
    this.RegisterProtocal(15240, protocal => data().SetrossChallengeLastDayAreaInfo(ReadInt(protocal)))
    this.RegisterProtocal(15241, protocal => data().SetrossChallengeLastWeekAreaInfo(ReadInt(protocal)))
    this.AnswerTo(4621, 1426)
    this.AnswerTo(4622, 4602)
    // The keys are the values CSChallengeGetRankReward sends as its first number; the functions
    // take the cross flag it sends second. A daily claim with flag 1 thus looks at
    // GetDayRewardState(true).
    this.AnswerTo(4623, {
      [RankRewardType.RRT_DAILY]: cross_flag => data().GetDayRewardState(cross_flag === 1),
      [RankRewardType.RRT_WEEKLY]: cross_flag => data().GetWeekRewardState(cross_flag === 1),
    })
    this.AnswerTo(4624, 1426)
  }

  /**
   * The arena is chosen by the message number here, and nothing else is sent with it.
   */
  CSGetMyChallengeRankInfo(is_cross: boolean): void {
    this.Send(is_cross ? 15220 : 13450)
  }

  CSChallengeGetChallengeList(is_cross: boolean): void {
    this.Send(4620, 'i', Number(is_cross))
  }

  CSChallengeUser(index: number, is_cross: boolean): void {
    this.Send(4621, 'ii', index, Number(is_cross))
  }

  CSFlushChallengeList(is_cross: boolean): void {
    this.Send(4622, 'i', Number(is_cross))
  }

  CSChallengeGetRankReward(type: RankRewardType, is_cross: boolean): void {
    this.Send(4623, 'ii', type, Number(is_cross))
  }

  CSChallengeRevenge({ platform_id, server_id, role_id }: RoleId, is_cross: boolean): void {
    this.Send(4624, 'hhii', platform_id, server_id, role_id, Number(is_cross))
  }

  CSBuyChallengeItem(count: number): void {
    this.Send(4625, 'i', count)
  }

  /** The same message, with one number in each arena. */
  private RegisterTwins(id: number, cross_id: number, read: (protocal: Protocal, is_cross: boolean) => void): void {
    // The readers come in as bare methods, so they need call() to keep this:
    // SCChallengeProtectInfoList uses it for its entries.
    this.RegisterProtocal(id, protocal => read.call(this, protocal, false))
    this.RegisterProtocal(cross_id, protocal => read.call(this, protocal, true))
  }

  private SCChallengeMyRankInfo(protocal: Protocal, is_cross: boolean): void {
    // Places are counted from 0 in the message and from 1 in the client: a 0 is passed on as 1,
    // and a -1 becomes 0.
    arena().SCChallengeMyRankInfo(ReadInt(protocal) + 1, is_cross)
  }

  private SCChallengeListInfo(protocal: Protocal, is_cross: boolean): void {
    // No count is read first. The message has a fixed number of slots, so the unused ones are read
    // and passed on too.
    arena().SCChallengeListInfo(ReadList(protocal, StructSize.MAX_ARENA_CHALLENGE_NUM, ChallengeRankItem), is_cross)
  }

  /**
   * As a handler it is called without now and takes the current server time; the list below passes
   * one time for all its entries.
   */
  private SCChallengeProtectInfo(protocal: Protocal, is_cross: boolean, now = TimeUtil.ServerTime()): void {
    const user_id = new RoleId().ReadFromProtocal(protocal)
    arena().SCChallengeProtectInfo(user_id, ToProtectTime(ReadInt(protocal), now), is_cross)
  }

  private SCChallengeProtectInfoList(protocal: Protocal, is_cross: boolean): void {
    const now = TimeUtil.ServerTime()
    // The count is read as an argument, so before the first entry. It may be larger than what the
    // message holds, since reading stops at the end of the message. With one shared now, entries
    // with equal seconds get equal end times.
    ReadEach(protocal, ReadInt(protocal), () => this.SCChallengeProtectInfo(protocal, is_cross, now))
  }

  private SCArenaChallengeInfo(protocal: Protocal): void {
    const [cross_flag, day_state, week_state] = protocal.ReadFMT('ihh')
    arena().SCArenaChallengeInfo(day_state, week_state, cross_flag !== 0)
  }

  private SCArenaScoreInfo(protocal: Protocal): void {
    const [cross_flag, score] = protocal.ReadFMT('ii')
    arena().SCArenaScoreInfo(score, cross_flag === 1)
  }

  private SCArenaFlushInfo(protocal: Protocal): void {
    const [cross_flag, seconds] = protocal.ReadFMT('ii')
    arena().SCArenaFlushInfo(seconds, cross_flag !== 0)
  }

  private SCArenaChallengeRecordInfo(protocal: Protocal): void {
    const [cross_flag, count] = protocal.ReadFMT('hh')
    // Records beyond the maximum stay unread, however large the count is.
    const most = Math.min(count, StructSize.MAX_ARENA_CHALLENGE_RECORD_NUM)
    arena().SCArenaChallengeRecordInfo(ReadList(protocal, most, ArenaChallengeRecord), cross_flag === 1)
  }

  private SCArenaChallengeRecordInfoChange(protocal: Protocal): void {
    const [cross_flag, change] = protocal.ReadFMT('hh')
    // Just one record follows the two numbers, in the same layout as in the full list.
    const record = new ArenaChallengeRecord().ReadFromProtocal(protocal)
    arena().SCArenaChallengeRecordInfoChange(change, record, cross_flag === 1)
  }
}
