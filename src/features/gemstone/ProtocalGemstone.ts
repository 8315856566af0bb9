/*
 * Turns the server's gem messages into calls on the gem controller and sends the two kinds of
 * request. The single instance registers its handlers while it is built, so GetInstance has to run
 * once before the first message arrives. Handlers read their fields strictly in the order of the
 * message and store nothing themselves. The constructor also states, for each kind of request,
 * what shows that it was answered.
 */
import { NONE, GemstoneOptType as Opt } from '../../declarations/features/gemstones'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt } from '../../net/ReadList'
import { StructSize } from '../../net/StructSize'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { GetOwnedNum } from '../../ui/widgets/CostLine'
import { GemstoneItemInfo } from './records'

const ctrl = () => PublicClass.GemstoneCtrl.GetInstance()

const ReadGem = (protocal: Protocal) => new ItemCommonInfo().ReadFromProtocal(protocal)
/**
 * Arguments are evaluated from left to right, which matches the message: first the key, then the
 * gem. Swapping them would misread both.
 */
const ReadBagGem = (protocal: Protocal) => new GemstoneItemInfo(ReadInt(protocal), ReadGem(protocal))
/**
 * Reads the full number of holes, empty ones included, because the message has no count and
 * whatever follows starts after the last hole.
 */
const ReadHoles = (protocal: Protocal) =>
  Array.from({ length: StructSize.MAX_GEMSTONE_HOLE_NUM }, () => ReadGem(protocal))

/** What the server tells of gems and their mine, and the two requests. */
export class ProtocalGemstone extends ProtocalBase {
  private static _Instance: ProtocalGemstone | null = null

  static GetInstance(): ProtocalGemstone {
    ProtocalGemstone._Instance ??= new ProtocalGemstone()
    return ProtocalGemstone._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1837, this.SCGemstoneInfo)
    this.RegisterProtocal(1838, this.SCGemstoneInfoChange)
    this.RegisterProtocal(1839, this.SCGemstoneItemList)
    this.RegisterProtocal(1840, this.SCGemstoneBagInfoChange)
    this.RegisterProtocal(1841, this.SCGemstoneFbInfo)
    this.RegisterProtocal(1842, this.SCGemstoneFbChapterRewardInfo)
    this.RegisterProtocal(1843, this.SCGemstoneFbChapterRewardInfoChange)
    this.RegisterProtocal(1844, this.SCGemstoneDrawInfo)
    this.RegisterProtocal(1845, this.SCGemstoneSuitInfo)
    const data = ctrl().GetData()
    const WashCount = (gem?: ItemCommonInfo) => gem && GemstoneItemInfo.GetGemstoneWashCount(gem)
    // An entry is either the number of the answering message or a function whose value changes
    // once the request took effect. The functions get the request's own parameters.
    this.AnswerTo(1890, {
      // Gives the bag entry itself, not its item id: the replaced gem may come back under the same
      // key and be of the same kind, and only the new object then shows the change.
      [Opt.OT_PUT_ON_GEMSTONE]: (_obj_type, _hole, key) => data.GetBagGemstone(key),
      [Opt.OT_TAKE_OFF_GEMSTONE]: (obj_type, hole) => data.GetObjGemstoneList(obj_type)[hole]?.item_id,
      // A reroll can leave the attributes as they were, but the wash count still rises.
      [Opt.OT_WASH_GEMSTONE]: (obj_type, hole) => WashCount(data.GetObjGemstoneList(obj_type)[hole]),
      [Opt.OT_WASH_BAG_GEMSTONE]: key => WashCount(data.GetBagGemstone(key)?.item_info),
      // Of a lost fight nothing else tells.
      [Opt.OT_FB_CHALLENGE]: 1426,
      [Opt.OT_FB_BUY_DAILY_PASS_COUNT]: () => data.GetGemstoneFbBuyDailyPassCount(),
      [Opt.OT_FB_GET_DAILY_REWARD]: () => data.GetGemstoneFbDailyRewardStatus(),
      [Opt.OT_FB_GET_CHAPTER_REWARD]: index => data.CheckGetChapterRewardByIndex(index),
      [Opt.OT_DRAW]: 1844,
      // Goods that are no gems bring no other answer.
      [Opt.OT_SHOP_BUY]: (suit, goods) => GetOwnedNum(data.GetShopItemPool()[suit]?.[goods]?.[2][0] ?? 0),
    })
    // Counts how many of the named gems are still in the bag, so the first one to go already
    // changes the value.
    this.AnswerTo(1891, (_count, ...keys) => keys.filter(key => data.GetBagGemstone(key)).length)
  }

  CSGemstoneOperateReq(req_type: Opt, param1 = 0, param2 = 0, param3 = 0): void {
    this.Send(1890, 'iiii', req_type, param1, param2, param3)
  }

  /**
   * The message has a fixed length: a count, then as many keys as fit, with NONE in the unused
   * places. Keys beyond that room are left off, while the count goes out as the caller gave it.
   */
  CSGemstoneDecomposeReq(count: number, key_list: readonly number[] = []): void {
    const keys = Array.from({ length: StructSize.MAX_GEMSTONE_DECOMPOSE_ITEM_NUM }, (_, i) => key_list[i] ?? NONE)
    this.Send(1891, 'i'.repeat(1 + keys.length), count, ...keys)
  }

  private SCGemstoneInfo(protocal: Protocal): void {
    // Two full sets of holes follow each other, and the order of the arguments is the order of
    // reading.
    ctrl().SetObjGemstoneItemList(ReadHoles(protocal), ReadHoles(protocal))
  }

  private SCGemstoneInfoChange(protocal: Protocal): void {
    // The spread reads the two leading numbers before the gem's record is read.
    ctrl().SetObjGemstoneChange(...protocal.ReadFMT('hh'), ReadGem(protocal))
  }

  private SCGemstoneItemList(protocal: Protocal): void {
    ctrl().SetGemstoneItemList(ReadEach(protocal, ReadInt(protocal), () => ReadBagGem(protocal)))
  }

  private SCGemstoneBagInfoChange(protocal: Protocal): void {
    const gem = ReadBagGem(protocal)
    // An item id of 0 or less says that nothing is left under the key, so the entry is dropped
    // instead of stored.
    if (gem.item_info.item_id > 0) ctrl().SetGemstoneBagItemInfo(gem)
    else ctrl().SetGemstoneItemInfoEmpty(gem.item_key)
  }

  private SCGemstoneFbInfo(protocal: Protocal): void {
    ctrl().SetGemstoneFbInfo(...protocal.ReadFMT('hcci'))
  }

  private SCGemstoneFbChapterRewardInfo(protocal: Protocal): void {
    const claimed = ReadEach(protocal, ReadInt(protocal), () => protocal.ReadFMT('C')[0])
    ctrl().SetGemstoneFbChapterRewardInfo(new Set(claimed))
  }

  private SCGemstoneFbChapterRewardInfoChange(protocal: Protocal): void {
    ctrl().SetGemstoneFbChapterRewardInfoChange(ReadInt(protocal))
  }

  private SCGemstoneDrawInfo(protocal: Protocal): void {
    ctrl().SetGemstoneDrawInfo(...protocal.ReadFMT('hh'))
  }

  private SCGemstoneSuitInfo(protocal: Protocal): void {
    const obj_type = ReadInt(protocal)
    // Reads the fixed number of entries first and filters afterwards; skipping the unused ones
    // while reading would shift the rest. The message counts stars from 0, so 7, 3, 0 becomes suit
    // 7 at star 4 with suit_index 0.
    const entries = Array.from({ length: StructSize.MAX_GEMSTONE_SUIT_EFFECT_NUM }, () => {
      const [suit_id, star_index, suit_index] = protocal.ReadFMT('iii')
      return { suit_id, star: star_index + 1, suit_index }
    })
    ctrl().SetGemstoneSuitInfo(
      obj_type,
      entries.filter(({ suit_id }) => suit_id > 0),
    )
  }
}
