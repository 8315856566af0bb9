/*
 * Turns the messages of the manor and its farm into calls on the controller, and requests into
 * packed numbers. The constructor ties message numbers to the SC methods, which read the fields in
 * the order they were sent and pass on finished records. The CS methods go the other way. Reading
 * moves through the message, so the order of the reads is part of the format and can't be changed
 * on this side alone.
 */
import { ManorOptType } from '../../declarations/features/manor'
import { PublicClass } from '../../declarations/PublicClass'
import { assign } from '../../engine'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt, Times } from '../../net/ReadList'
import { RoleId } from '../../net/RoleId'
import { StructSize } from '../../net/StructSize'
import { ManorFarmPartsPosInfo, SCManorFarmInfo } from './farm/records'
import { ReadCollectInfo, ReadManorInfo, ReadRoleId, ReadSnatchRecord, ReadUserInfo, ReadUserResource } from './records'

/**
 * Looked up at the time of use, so loading this module doesn't yet ask for a controller.
 */
const ctrl = () => PublicClass.ManorCtrl.GetInstance()
const data = () => ctrl().GetData()
/**
 * The count stands before the entries in the message. It is read as an argument, and therefore
 * before ReadEach starts on the first entry.
 */
const ReadCounted = <T>(protocal: Protocal, read: (protocal: Protocal) => T): T[] =>
  ReadEach(protocal, ReadInt(protocal), () => read(protocal))

/** The messages of the manor and its farm. */
export class ProtocalManor extends ProtocalBase {
  private static _Instance: ProtocalManor | null = null

  static GetInstance(): ProtocalManor {
    ProtocalManor._Instance ??= new ProtocalManor()
    return ProtocalManor._Instance
  }

  /**
   * Private, so that GetInstance is the way in and the numbers are registered once.
   */
  private constructor() {
    super()
    this.RegisterProtocal(4031, this.SCManorSystemInfoChange)
    this.RegisterProtocal(4032, this.SCManorInfo)
    this.RegisterProtocal(4033, this.SCManorNearUserList)
    this.RegisterProtocal(4034, this.SCManorEnemyUserList)
    this.RegisterProtocal(4035, this.SCManorCollectInfoList)
    this.RegisterProtocal(4036, this.SCManorCollectInfoChange)
    this.RegisterProtocal(4041, this.SCManorCollectRewardList)
    this.RegisterProtocal(4044, this.SCManorTreasurePoolInfo)
    this.RegisterProtocal(4045, this.SCManorFarmInfo)
    this.RegisterProtocal(4046, this.SCManorFarmPartsInfoChange)
    this.RegisterProtocal(9538, this.SCManorUserResourceList)
    this.RegisterProtocal(9539, this.SCManorUserResourceInfoChange)
    this.RegisterProtocal(9540, this.SCManorSnatchRecordList)
    this.RegisterProtocal(9542, this.SCManorSnatchRecordChange)
    // An entry is either a function that reads the present state or the number of a message. The
    // functions fetch the data when they are called, so they see what has arrived by then.
    this.AnswerTo(4060, {
      [ManorOptType.OT_MANOR_UPGRADE]: () => data().manor_info.manor_level,
      // The list of carts: the game asks for it when it hears that they have changed.
      [ManorOptType.OT_REFRESH_ALL_RESOURCE]: 9538,
      [ManorOptType.OT_BUY_WORKER]: () => data().manor_info.buy_worker_num,
      [ManorOptType.OT_BUILDING_UPGRADE]: building => data().building_level_list[building!],
      // A lost fight is told by its report alone.
      [ManorOptType.OT_BOSS_CHALLENGE]: 1426,
      [ManorOptType.OT_SEARCH_NEAR_USER]: () => data().manor_info.next_search_near_user_time,
      // Type and status are joined so that a change of either gives another text: '0/1' differs
      // from '1/1' although the status is the same.
      [ManorOptType.OT_TREASURE_POOL_FREE]: () => `${data().pool.type}/${data().pool.status}`,
    })
    // The parameters follow the order in which CSManorCollectResourceReq packs its values; the
    // worker change at the end isn't needed here.
    this.AnswerTo(4061, (platform_id, server_id, role_id, key) => {
      const owner = assign(new RoleId(), { platform_id, server_id, role_id })
      // A resource key alone doesn't settle which cart is meant, so the owner is compared as well.
      // If the player has no part in that cart, the result is undefined.
      const carts = data().collect_list.filter(({ resource_key }) => resource_key === key)
      return carts.find(({ resource_user_id }) => owner.Equal(resource_user_id))?.my_worker_num
    })
  }

  /**
   * Parameters that an operation doesn't use travel as 0, since the format has room for four
   * numbers each time.
   */
  CSManorOperateReq(opt_type: ManorOptType, opt_param1 = 0, opt_param2 = 0, opt_param3 = 0): void {
    this.Send(4060, 'iiii', opt_type, opt_param1, opt_param2, opt_param3)
  }

  /** A change below 0 calls workers back. */
  CSManorCollectResourceReq(user_id: RoleId, resource_key: number, change_worker_num: number): void {
    // Five letters for five values. A field added or moved here needs the same change in the
    // format, and in the parameters that the answer to 4061 takes apart.
    this.Send(4061, 'hhiii', user_id.platform_id, user_id.server_id, user_id.role_id, resource_key, change_worker_num)
  }

  CSManorFarmPartsChangeReq(
    parts_index: number,
    facade_index: number,
    land_index: number,
    grid_index: number,
    dir: number,
  ): void {
    this.Send(4062, 'iiiii', parts_index, facade_index, land_index, grid_index, dir)
  }

  CSManorUserResourceListReq({ platform_id, server_id, role_id }: RoleId): void {
    // The list that comes back is handled under 9538, not under the number of this request.
    this.Send(9583, 'hhi', platform_id, server_id, role_id)
  }

  CSManorSnatchRecordListReq(): void {
    this.Send(9584)
  }

  private SCManorSystemInfoChange(protocal: Protocal): void {
    ctrl().SCManorSystemInfoChange(...protocal.ReadFMT('iiii'))
  }

  private SCManorInfo(protocal: Protocal): void {
    const info = ReadManorInfo(protocal)
    const boss_layer = ReadInt(protocal)
    // The levels come without a count. Their number is fixed by StructSize, so a different
    // constant would read too few or too many of them.
    const levels = Times(StructSize.MAX_MANOR_BUILDING_NUM, () => protocal.ReadFMT('c')[0])
    ctrl().SetManorInfo(info, boss_layer, levels)
  }

  private SCManorNearUserList(protocal: Protocal): void {
    ctrl().SetNearUserList(ReadCounted(protocal, ReadUserInfo))
  }

  private SCManorEnemyUserList(protocal: Protocal): void {
    ctrl().SetEnemyUserList(ReadCounted(protocal, ReadUserInfo))
  }

  private SCManorCollectInfoList(protocal: Protocal): void {
    // Written straight into the data, without a setter of the controller, unlike the other lists.
    ctrl().GetData().collect_list = ReadCounted(protocal, ReadCollectInfo)
  }

  private SCManorCollectInfoChange(protocal: Protocal): void {
    // Arguments are evaluated from left to right, so the number is read first and the record after
    // it. Swapping them would misread both.
    ctrl().SetCollectInfoChange(ReadInt(protocal), ReadCollectInfo(protocal))
  }

  private SCManorCollectRewardList(protocal: Protocal): void {
    // Each entry is a bare pair of numbers and needs no reader of its own.
    ctrl().SetCollectRewardList(ReadCounted(protocal, () => protocal.ReadFMT('ii')))
  }

  private SCManorTreasurePoolInfo(protocal: Protocal): void {
    const [type, status, reward] = protocal.ReadFMT('cch')
    ctrl().SCManorTreasurePoolInfo({ type, status, reward })
  }

  private SCManorFarmInfo(protocal: Protocal): void {
    ctrl().SCManorFarmInfo(new SCManorFarmInfo().ReadFromProtocal(protocal))
  }

  private SCManorFarmPartsInfoChange(protocal: Protocal): void {
    ctrl().SCManorFarmPartsInfoChange(ReadInt(protocal), new ManorFarmPartsPosInfo().ReadFromProtocal(protocal))
  }

  private SCManorUserResourceList(protocal: Protocal): void {
    const user_id = ReadRoleId(protocal)
    // Here the count is the last of four fields read together, which is why ReadCounted, with its
    // own ReadInt, doesn't fit.
    const [manor_level, worker_fatigue, newplayer_count, count] = protocal.ReadFMT('CCCC')
    const resource_list = ReadEach(protocal, count, () => ReadUserResource(protocal))
    ctrl().SetUserResourceList(user_id, { manor_level, worker_fatigue, newplayer_count, resource_list })
  }

  private SCManorUserResourceInfoChange(protocal: Protocal): void {
    // The role is read before the number, for the same reason as in the other messages with two
    // parts.
    ctrl().SetUserResourceInfoChange(ReadRoleId(protocal), ReadInt(protocal))
  }

  private SCManorSnatchRecordList(protocal: Protocal): void {
    ctrl().SetSnatchRecordList(ReadCounted(protocal, ReadSnatchRecord))
  }

  private SCManorSnatchRecordChange(protocal: Protocal): void {
    ctrl().SetSnatchRecordChange(ReadInt(protocal))
  }
}
