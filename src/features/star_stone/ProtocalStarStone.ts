/*
 * Decodes the incoming star stone messages and hands their contents to StarStoneCtrl, which stores
 * them and redraws the views. In the other direction, the controller sends its requests through
 * this singleton: operations as a type with three integers, and a scheme's new name in a message
 * of its own.
 */
import { ChangeType, OptType } from '../../declarations/features/star_stones'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt, ReadList } from '../../net/ReadList'
import { StarStoneItemInfo, StarStoneSchemeInfo } from './records'

const ctrl = () => PublicClass.StarStoneCtrl.GetInstance()

/** What the server tells of stones, star maps and schemes, and the two requests that change them. */
export class ProtocalStarStone extends ProtocalBase {
  private static _Instance: ProtocalStarStone | null = null

  static GetInstance(): ProtocalStarStone {
    ProtocalStarStone._Instance ??= new ProtocalStarStone()
    return ProtocalStarStone._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(5433, this.SCStarStoneSystemInfoChange)
    this.RegisterProtocal(5434, this.SCStarStoneSchemeList)
    this.RegisterProtocal(5435, this.SCStarStoneSchemeInfoChange)
    this.RegisterProtocal(5436, this.SCStarStoneMapList)
    this.RegisterProtocal(5437, this.SCStarStoneItemList)
    this.RegisterProtocal(5438, this.SCStarStoneItemInfoChange)
    // This creates the controller if need be, which itself fetches this instance only when it
    // sends a request. The data object can be kept here because the controller holds the same one
    // for good and `ResetData` empties it in place.
    const data = ctrl().GetData()
    this.AnswerTo(6056, {
      [OptType.OT_STAR_STONE_BUY]: () => data.stones_gained,
      // Counts those of the keys that are still held, so the number falls as stones are used up. A
      // key of 0 is never found and adds nothing.
      [OptType.OT_STAR_STONE_COMPOSE]: (...keys) => keys.filter(key => data.GetStarStoneInfoByKey(key)).length,
      [OptType.OT_STAR_STONE_TRANSFORM]: () => data.stones_gained,
    })
  }

  CSStarStoneOperateReq(req_type: OptType, param1 = 0, param2 = 0, param3 = 0): void {
    this.Send(6056, 'iiii', req_type, param1, param2, param3)
  }

  CSStarStoneResetSchemeNameReq(scheme_index: number, name: string): void {
    this.Send(6062, 'is64', scheme_index, name)
  }

  private SCStarStoneSystemInfoChange(protocal: Protocal): void {
    const [kind, param1, param2, param3] = protocal.ReadFMT('iiii')
    if (kind === ChangeType.CT_CHANGE_SCHEME) ctrl().SetSchemeIdChange(param1)
    else if (kind === ChangeType.CT_HOLE_INFO) ctrl().SetSchemeHoleInfoChange(param1, param2, param3)
    else if (kind === ChangeType.CT_STAR_MAP_BUY_INFO) ctrl().SetStarMapBuyInfo(param1)
  }

  private SCStarStoneSchemeList(protocal: Protocal): void {
    const [count, current] = protocal.ReadFMT('ii')
    // The index goes in before the list, so the redraw that `SetAllSchemeList` sets off sees both
    // new values.
    ctrl().SetSchemeIdChange(current)
    ctrl().SetAllSchemeList(ReadList(protocal, count, StarStoneSchemeInfo))
  }

  private SCStarStoneSchemeInfoChange(protocal: Protocal): void {
    // Arguments are evaluated from left to right, so the index is read before the scheme, as they
    // lie in the message.
    ctrl().SetSchemeChangeInfo(ReadInt(protocal), new StarStoneSchemeInfo().ReadFromProtocal(protocal))
  }

  private SCStarStoneMapList(protocal: Protocal): void {
    ctrl().SetAllMapId(new Set(ReadEach(protocal, ReadInt(protocal), () => ReadInt(protocal))))
  }

  private SCStarStoneItemList(protocal: Protocal): void {
    ctrl().SetStarStoneItemList(ReadList(protocal, ReadInt(protocal), StarStoneItemInfo))
  }

  private SCStarStoneItemInfoChange(protocal: Protocal): void {
    const stone = new StarStoneItemInfo().ReadFromProtocal(protocal)
    // An `item_id` of 0 means that nothing is left under this key, so the stone is deleted instead
    // of stored.
    if (stone.item_info.item_id > 0) ctrl().SetStarStoneItemInfo(stone)
    else ctrl().SetStarStoneItemInfoEmpty(stone.item_key)
  }
}
