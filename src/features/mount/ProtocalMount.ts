/*
 * Translates between the server's mount messages and MountCtrl. Creating the single instance
 * registers a reader for each message id and declares, for request 3150, what shows that it was
 * answered. A reader takes its fields off the message strictly in wire order, using small struct
 * readers that build on one another, and hands plain objects to the controller. Since each read
 * moves the position on, changing the order of reads shifts everything after it. CSMountReq goes
 * the other way and carries an operation type with two numbers.
 */
import {
  type MountAttrInfo,
  type MountDrawInfo,
  type MountFacade,
  type MountInfo,
  MountReqType as Type,
} from '../../declarations/features/mounts'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt, Times } from '../../net/ReadList'
import { StructSize } from '../../net/StructSize'

/**
 * Looked up at each use; the constructor already needs it, so MountCtrl must be available through
 * PublicClass by then.
 */
const ctrl = () => PublicClass.MountCtrl.GetInstance()

function ReadAttr(protocal: Protocal): MountAttrInfo {
  const [attr_type, attr_value] = protocal.ReadFMT('ii')
  return { attr_type, attr_value }
}

function ReadMountDrawInfo(protocal: Protocal): MountDrawInfo {
  const [index, mount_id, hp, attack, defense] = protocal.ReadFMT('hhiii')
  // Every pair is read, even an unused one, because the next field begins after the last of them.
  // Filtering comes later: the pairs (8, 0), (4, 150), (0, 0) leave just type 4 with 150.
  const pairs = Times(StructSize.MAX_MOUNT_SP_ATTR_NUM, () => ReadAttr(protocal))
  return { index, mount_id, hp, attack, defense, rand_attr_list: pairs.filter(pair => pair.attr_value > 0) }
}

/**
 * The order of the properties is the order of reading: the draw info comes first on the wire, then
 * the swallow pair.
 */
const ReadMountInfo = (protocal: Protocal): MountInfo => ({
  ...ReadMountDrawInfo(protocal),
  swallow_attr_info: ReadAttr(protocal),
})

function ReadFacade(protocal: Protocal): MountFacade {
  // The second number has to be read even if nobody needs it, since in a list the next facade
  // starts right after it.
  const [index, reserved] = protocal.ReadFMT('hh')
  return { index, reserved }
}

/** What the server tells of the mounts, and the one request that does everything with them. */
export class ProtocalMount extends ProtocalBase {
  private static _Instance: ProtocalMount | null = null

  static GetInstance(): ProtocalMount {
    // Created on first use and then kept, so the handlers are registered once.
    ProtocalMount._Instance ??= new ProtocalMount()
    return ProtocalMount._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(3100, this.SCMountInfo)
    this.RegisterProtocal(3101, this.SCMountList)
    this.RegisterProtocal(3102, this.SCMountListChange)
    this.RegisterProtocal(3103, this.SCMountExploreInfo)
    this.RegisterProtocal(3104, this.SCMountDrawInfo)
    this.RegisterProtocal(3105, this.SCMountDrawInfoChange)
    this.RegisterProtocal(3106, this.SCMountExploreFood)
    this.RegisterProtocal(3107, this.SCMountFacadeInfo)
    this.RegisterProtocal(3108, this.SCMountFacadeList)
    this.RegisterProtocal(3109, this.SCMountFacadeListChange)
    const data = ctrl().GetData()
    // Each entry gives a value that changes when the request has taken effect, or a message id
    // that answers it. The functions receive the request's two parameters.
    this.AnswerTo(3150, {
      [Type.MRT_RIDE]: () => data.GetMountRideIndex(),
      [Type.MRT_UPGRADE]: () => data.GetMountLevel(),
      [Type.MRT_BUY_POS]: () => data.GetMountListPostNum(),
      [Type.MRT_EXPLORE]: slot => data.GetExploreList()[slot],
      [Type.MRT_EXPLORE_GET]: () => ctrl().is_req_food,
      // The cards and the score can come out the same. A draw is counted, or puts off the next free one.
      [Type.MRT_DRAW]: type => `${data.GetDrawScore()}/${data.GetDrawsLeft(type)}/${data.GetCoinNextRefreshTime()}`,
      [Type.MRT_CHANGE_FACADE]: 3107,
      // Advancing keeps the index and changes the mount_id, so the id at that index is what to
      // watch.
      [Type.MRT_ADVANCE]: index => data.GetMountInfoByMountIndex(index)?.mount_id,
      // The growing mount is there before and after; the disappearance of the fed one, named by
      // the second parameter, is the sign.
      [Type.ART_SWALLOW]: (_index, fed_index) => !data.GetMountInfoByMountIndex(fed_index),
    })
  }

  /**
   * What the two numbers mean depends on the type. Both are always sent, so an operation that
   * needs fewer passes 0.
   */
  CSMountReq(operator_type: Type, param_1: number, param_2: number): void {
    this.Send(3150, 'iii', operator_type, param_1, param_2)
  }

  private SCMountInfo(protocal: Protocal): void {
    const [ride_index, mount_level, mount_pos_num, explore_food, food] = protocal.ReadFMT('hhhhi')
    // Continues where the first read stopped; both lines together cover one message.
    const [coin_draw_count, gold_draw_count, coin_next_fresh_time] = protocal.ReadFMT('hhI')
    const draws = { coin_draw_count, gold_draw_count, coin_next_fresh_time }
    ctrl().SCMountInfo({ ride_index, mount_level, mount_pos_num, explore_food, food, ...draws })
  }

  private SCMountList(protocal: Protocal): void {
    // The count is an argument and so is read before the first mount.
    ctrl().SCMountList(ReadEach(protocal, ReadInt(protocal), () => ReadMountInfo(protocal)))
  }

  private SCMountListChange(protocal: Protocal): void {
    // Read into a variable because the type precedes the mount on the wire but follows it in the
    // call. Reading both inside the call would take them in the wrong order.
    const change_from_type = ReadInt(protocal)
    ctrl().SCMountListChange(ReadMountInfo(protocal), change_from_type)
  }

  private SCMountExploreInfo(protocal: Protocal): void {
    const mount_explore_num = ReadInt(protocal)
    // The list has a fixed length whatever the number before it says, and empty slots are passed
    // on too.
    const explore_list = Times(StructSize.MAX_EXPLORE_NUM, () => protocal.ReadFMT('h')[0])
    ctrl().SCMountExploreInfo(explore_list, mount_explore_num)
  }

  private SCMountDrawInfo(protocal: Protocal): void {
    const [first_draw, score, coin_next_fresh_time] = protocal.ReadFMT('iiII')
    const cards = Times(StructSize.MAX_MOUNT_DRAW_NUM, () => ReadMountDrawInfo(protocal))
    // The message holds all cards, then all bought flags, then all item ids. Reading flag and item
    // together for each card would mix the two columns.
    const bought = cards.map(() => ReadInt(protocal) === 1)
    const items = cards.map(() => ReadInt(protocal))
    ctrl().SCMountDrawInfo({ coin_next_fresh_time, cards, bought, items, is_first_draw: first_draw === 1, score })
  }

  private SCMountDrawInfoChange(protocal: Protocal): void {
    const card = ReadMountDrawInfo(protocal)
    const [bought, item_id] = protocal.ReadFMT('ii')
    ctrl().SCMountDrawInfoChange(card, bought === 1, item_id)
  }

  private SCMountExploreFood(protocal: Protocal): void {
    ctrl().SCMountExploreFood(ReadInt(protocal))
  }

  private SCMountFacadeInfo(protocal: Protocal): void {
    ctrl().SCMountFacadeInfo({ mount_facade_index: ReadInt(protocal) })
  }

  private SCMountFacadeList(protocal: Protocal): void {
    ctrl().SCMountFacadeList(ReadEach(protocal, ReadInt(protocal), () => ReadFacade(protocal)))
  }

  private SCMountFacadeListChange(protocal: Protocal): void {
    ctrl().SCMountFacadeListChange(ReadFacade(protocal))
  }
}
