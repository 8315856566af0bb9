/*
 * Turns the hunting messages into calls on the controller and its parts, and sends the player's
 * requests. The constructor ties each push to a handler, which reads the fields in the order they
 * are sent and hands them on without keeping them. Requests share message 3200, an operation with
 * three numbers, and leave through Request. ANSWERS tells the base class what counts as the answer
 * to an operation. Since the messages carry no field names, the order of reads is the format
 * itself.
 */
import { CHARGE_PLAN_TYPE } from '../../declarations/charge'
import {
  HUNTING_CHANGE_TYPE as Change,
  HuntingIntAttrs,
  HuntingTaskStatus,
  HuntingValueChangeType,
  HUNTING_OPT_TYPE as Op,
} from '../../declarations/features/hunting'
import { ALL_ORDERS } from '../../declarations/features/lodge'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt, ReadList, Times } from '../../net/ReadList'
import { StructSize as Size } from '../../net/StructSize'
import { GetOwnedNum } from '../../ui/widgets/CostLine'
import { HuntingBuildingWashAttr, HuntingRareBeastInfo, MiniPetInfo, type OrderTask, PetItemInfo } from './records'
import { GetBasicConfig } from './tables'

/** Not before it is needed: the controller reads words, which are loaded after this class is made. */
const ctrl = () => PublicClass.PetCtrl.GetInstance()
const lodge = () => ctrl().lodge
const data = () => ctrl().GetData()

/**
 * Repeats the letter to build the format: 'i' with a count of 3 reads 'iii' and gives three
 * numbers. The count comes from our constants, not from the message, so a wrong one shifts
 * whatever is read after it.
 */
const ReadMany = (protocal: Protocal, letter: string, count: number): number[] => protocal.ReadFMT(letter.repeat(count))
const ReadWash = (protocal: Protocal) =>
  Times(Size.MAX_HUNTING_BUILDING_WASH_ATTR_NUM, () => new HuntingBuildingWashAttr().ReadFromProtocal(protocal))

/**
 * Shared by the full list and the change of a single order, which hold an order in the same four
 * fields.
 */
function ReadOrder(protocal: Protocal): OrderTask {
  const [task_id, task_star, task_data, task_status] = protocal.ReadFMT('hhhh')
  return { task_id, task_star, task_data, task_status }
}

/**
 * Message 3170 carries a type and three numbers whose sense depends on that type. Mostly the first
 * is an index and the second the new value; numbers that a type does not use are dropped. The
 * Record type makes the compiler ask for an entry when a type is added.
 */
const CHANGES: Record<Change, (first: number, second: number, third: number) => void> = {
  [Change.CT_SELECT_BAIT]: id => ctrl().SCSelectFood(id),
  [Change.CT_HUNT_INDEX]: index => ctrl().grounds.SetCurHuntIndex(index),
  [Change.CT_HUNT_UPGRADE_TASK_DATA]: (slot, value) => ctrl().grounds.SetHuntUpgradeTaskData(slot, value),
  [Change.CT_HUNT_UPGRADE_TASK_STATUS]: (slot, value) => ctrl().grounds.SetHuntUpgradeTaskStatus(slot, value),
  [Change.CT_BUILDING_LEVEL]: (tool, value) => lodge().SetToolsLevelChange(tool, value),
  [Change.CT_BUILDING_BREAK_TASK_DATA]: (tool, value) => lodge().SetToolsTaskChange(tool, value),
  [Change.CT_BUILDING_BREAK_TASK_STATUS]: (tool, value) => lodge().SetToolsTaskStatusChange(tool, value),
  [Change.CT_COIN_SHOP_BUY_COUNT]: (slot, count) => lodge().SetCoinShopItemChange(slot, count),
  // These three differ only in the list they change, named by its key in the data of the timed
  // hunt.
  [Change.CT_TIME_LIMIT_HUNT_TASK_LEVEL]: (task, value) => lodge().SetLimitHuntTaskChange('levels', task, value),
  [Change.CT_TIME_LIMIT_HUNT_TASK_DATA]: (task, value) => lodge().SetLimitHuntTaskChange('task_data', task, value),
  [Change.CT_TIME_LIMIT_HUNT_TASK_STATUS]: (task, value) => lodge().SetLimitHuntTaskChange('task_status', task, value),
  [Change.CT_ILLUSTRA_INFO]: (id, max_size, status) => lodge().SetIllustrateInfo(id, { max_size, status }),
  [Change.CT_ILLUSTRA_ACTIVE]: set => lodge().SetActiveIllustrateInfo(set),
  [Change.CT_RARE_BEAST_FIGHT_HOLE]: (hole, id) => lodge().SetRareBeastHoleChange(hole, id),
}

/** A build has reached its level from the start, so that its end changes nothing here. */
function GetRoomStage(): string {
  // At lv 2 and sub_lv 3 this gives '2/3', and '3/0' once a build runs. When the build is over and
  // the data say lv 3, sub_lv 0 and no end time, it is still '3/0'.
  const { lv, sub_lv, upgrade_end_time } = data().home
  return upgrade_end_time > 0 ? `${lv + 1}/0` : `${lv}/${sub_lv}`
}

/** The next order may by chance be the same, so what pays for it counts, too. */
function GetOrder(place: number): unknown {
  const orders = data().order_task_list
  // For the whole board the value is whether all rewards have been taken; it turns from true to
  // false when fresh orders replace a finished set.
  if (place === ALL_ORDERS) return orders.every(({ task_status }) => task_status === HuntingTaskStatus.TS_ALREADY_GET)
  // Paying one slip of 3 for an order that comes out the same still turns '3/4/7' into '2/4/7'.
  const slips = GetOwnedNum(GetBasicConfig('order_task').refresh_single_task_item[0])
  return `${slips}/${orders[place]?.task_star}/${orders[place]?.task_id}`
}

/** What answers the requests that buttons send once. */
const ANSWERS = {
  // A number names the message that is the answer. A function reads a value that the answer
  // changes, and gets the request's first parameter to find it: a hole, a tool, a plan or an id.
  [Op.OT_RARE_BEAST_FIGHT]: (hole: number) => data().GetRareBeastHoleList()[hole],
  [Op.OT_HUNT_UPGRADE]: () => data().grounds.hunt_level,
  [Op.OT_HUNT_CHANGE]: () => data().grounds.cur_hunt_index,
  [Op.OT_CATCH_ANIMAL]: 3172,
  [Op.OT_SELL_ANIMAL]: 3172,
  [Op.OT_ANIMAL_ROOM_UPGRADE]: GetRoomStage,
  [Op.OT_BUILDING_UPGRADE]: (tool: number) => data().GetToolsLevel(tool),
  [Op.OT_BUILDING_WASH_ATTR]: 3188,
  [Op.OT_COIN_SHOP_REFRESH]: () => data().coin_shop.manual_refresh_count,
  [Op.OT_GET_MONTH_CARD_DAILY_REWARD]: () => data().month_card.daily_status,
  // Gift plans are numbered in a row, so the distance from the first is the place in gift_list:
  // the first plan reads entry 0, the third entry 2.
  [Op.OT_DAILY_GIFT_FREE]: (plan: number) => data().gift_list[plan - CHARGE_PLAN_TYPE.CPT_HUNTING_DAILY_GIFT_BENGIN],
  [Op.OT_GET_TIME_LIMIT_HUNT_TASK_REWARD]: (task: number) =>
    `${data().limit_hunt.levels[task]}/${data().limit_hunt.task_status[task]}`,
  [Op.OT_ORDER_TASK_REFRESH]: GetOrder,
  // A place without an order gives undefined instead of failing.
  [Op.OT_ORDER_TASK_GET_REWARD]: (place: number) => data().order_task_list[place]?.task_status,
  [Op.OT_RARE_BEAST_UPGRADE]: (id: number) => data().GetRareBeastByID(id)?.level,
  [Op.OT_RARE_BEAST_UPGRADE_STAR]: (id: number) => data().GetRareBeastByID(id)?.star,
}

/** The hunting messages: one request for all that a player does, and the pushes that tell what came of it. */
export class ProtocalHunting extends ProtocalBase {
  private static _Instance: ProtocalHunting | null = null

  /**
   * The first call registers the handlers, so it has to come before the first hunting message is
   * delivered.
   */
  static GetInstance(): ProtocalHunting {
    ProtocalHunting._Instance ??= new ProtocalHunting()
    return ProtocalHunting._Instance
  }

  private constructor() {
    super()
    // The handlers are handed over without their object. None of them uses `this`; one that starts
    // to would depend on how the base class calls it.
    this.RegisterProtocal(3170, this.SCHuntingSystemInfoChange)
    this.RegisterProtocal(3171, this.SCHuntingValue)
    this.RegisterProtocal(3172, this.SCHuntingCatchAnimalInfo)
    this.RegisterProtocal(3173, this.SCHuntingHuntLevelInfo)
    this.RegisterProtocal(3174, this.SCHuntingAnimalRoomInfo)
    this.RegisterProtocal(3175, this.SCHuntingEquipAnimalList)
    this.RegisterProtocal(3176, this.SCHuntingEquipAnimalInfoChange)
    this.RegisterProtocal(3177, this.SCHuntingBuildingInfo)
    this.RegisterProtocal(3178, this.SCHuntingCoinShopInfo)
    this.RegisterProtocal(3179, this.SCHuntingDailyGiftInfo)
    this.RegisterProtocal(3180, this.SCHuntingMonthCardInfo)
    this.RegisterProtocal(3181, this.SCHuntingTimeLimitHuntInfo)
    this.RegisterProtocal(3182, this.SCHuntingBaseAttr)
    this.RegisterProtocal(3183, this.SCHuntingSetting)
    this.RegisterProtocal(3184, this.SCHuntingOrderTaskList)
    this.RegisterProtocal(3185, this.SCHuntingOrderTaskInfoChange)
    this.RegisterProtocal(3186, this.SCHuntingIllustrateList)
    this.RegisterProtocal(3187, this.SCHuntingActiveIllustrateList)
    this.RegisterProtocal(3188, this.SCHuntingBuildingWashAttrChange)
    this.RegisterProtocal(3189, this.SCHuntingRareBeastInfo)
    this.RegisterProtocal(3190, this.SCHuntingRareBeastInfoChange)
    // Must be the number that CSHuntingOperateReq sends, as the operations in ANSWERS belong to
    // that request.
    this.AnswerTo(3200, ANSWERS)
  }

  /**
   * The request has a fixed length: parameters that an operation does not need go out as 0.
   */
  CSHuntingOperateReq(opt_type: Op, param1 = 0, param2 = 0, param3 = 0): void {
    this.Send(3200, 'iiii', opt_type, param1, param2, param3)
  }

  private SCHuntingSystemInfoChange(protocal: Protocal): void {
    const [change_type, ...params] = protocal.ReadFMT('iiii')
    // A type without an entry is ignored, so a change unknown to this table does no harm to the
    // rest.
    CHANGES[change_type as Change]?.(...params)
  }

  private SCHuntingValue(protocal: Protocal): void {
    const [change_type, power, coin, pearls, refresh_end_time] = protocal.ReadFMT('iiiiI')
    const value = { power, coin, pearls, refresh_end_time }
    // A plain update is set at once. One that comes from a sale takes its own way, so that the
    // shown coins can wait until they have landed.
    if (change_type === HuntingValueChangeType.HVCT_INVALID) ctrl().SetHuntingValue(value)
    else if (change_type === HuntingValueChangeType.HVCT_SELL_ANIMAL) ctrl().TrySetHuntingValue(value)
  }

  private SCHuntingCatchAnimalInfo(protocal: Protocal): void {
    const [animal_id, is_escape, is_break] = protocal.ReadFMT('hcc')
    const pet_item_info = new PetItemInfo()
    pet_item_info.ReadFromProtocal(protocal)
    // An animal_id of 0 falls back on the id of the item, so ped_id is 0 only when both are.
    ctrl().loop.SetNewPetData({ ped_id: animal_id || pet_item_info.item_id, is_escape, is_break, pet_item_info })
  }

  private SCHuntingHuntLevelInfo(protocal: Protocal): void {
    const [cur_hunt_index, hunt_level] = protocal.ReadFMT('hh')
    // The progress of all tasks comes first and then their states, not in pairs; the same slot in
    // both lists belongs to one task.
    const task_data = ReadMany(protocal, 'i', Size.MAX_HUNTING_UPGRADE_TASK_NUM)
    const task_status = ReadMany(protocal, 'c', Size.MAX_HUNTING_UPGRADE_TASK_NUM)
    ctrl().grounds.SetHuntLevelInfo({ cur_hunt_index, hunt_level, task_data, task_status })
  }

  private SCHuntingAnimalRoomInfo(protocal: Protocal): void {
    const [lv, sub_lv, upgrade_end_time, upgrade_ad_speed_up_end_time] = protocal.ReadFMT('iiII')
    ctrl().room.SetPetHomeData({ lv, sub_lv, upgrade_end_time, upgrade_ad_speed_up_end_time })
  }

  private SCHuntingEquipAnimalList(protocal: Protocal): void {
    // Arguments are evaluated from left to right, so the count is read before the entries that it
    // counts.
    ctrl().room.SetPetListData(ReadList(protocal, ReadInt(protocal), MiniPetInfo))
  }

  private SCHuntingEquipAnimalInfoChange(protocal: Protocal): void {
    // A single slot, laid out like an entry of the full list in message 3175.
    ctrl().room.SetPetDataUpdate(new MiniPetInfo().ReadFromProtocal(protocal))
  }

  private SCHuntingBuildingInfo(protocal: Protocal): void {
    const tools = Size.MAX_HUNTING_BUILDING_NUM
    // The properties are read in the order they are written, which is the order in the message;
    // sorting them differently would mix up the values. The current attributes of all tools come
    // before the new ones of the first.
    lodge().SCToolsinfoList({
      levels: ReadMany(protocal, 'c', tools),
      task_data: ReadMany(protocal, 'i', tools),
      task_status: ReadMany(protocal, 'c', tools),
      wash_attrs: Times(tools, () => ReadWash(protocal)),
      wash_new_attrs: Times(tools, () => ReadWash(protocal)),
    })
  }

  private SCHuntingCoinShopInfo(protocal: Protocal): void {
    const [next_auto_refresh_time, manual_refresh_count, goods_num] = protocal.ReadFMT('Ihh')
    // Both lists have a fixed length in the message, whatever goods_num says.
    lodge().SetHuntingCoinShopInfo({
      next_auto_refresh_time,
      manual_refresh_count,
      goods_num,
      goods_list: ReadMany(protocal, 'h', Size.MAX_HUNTING_COIN_SHOP_ITEM_NUM),
      buy_count_list: ReadMany(protocal, 'c', Size.MAX_HUNTING_COIN_SHOP_ITEM_NUM),
    })
  }

  private SCHuntingDailyGiftInfo(protocal: Protocal): void {
    lodge().SetDailyGiftInfo(ReadMany(protocal, 'c', Size.MAX_HUNTING_DAILY_GIFT_NUM))
  }

  private SCHuntingMonthCardInfo(protocal: Protocal): void {
    const [status, discount_end_time, buy_time, daily_status] = protocal.ReadFMT('iIIi')
    lodge().SCMonthCardInfo({ status, discount_end_time, buy_time, daily_status })
  }

  private SCHuntingTimeLimitHuntInfo(protocal: Protocal): void {
    const tasks = Size.MAX_HUNTING_TIME_LIMIT_HUNT_TASK_NUM
    // Here, too, the order of the properties is the order of reading.
    lodge().SCHuntingTimeLimitHuntInfo({
      activity_status: ReadInt(protocal),
      levels: ReadMany(protocal, 'c', tasks),
      task_data: ReadMany(protocal, 'i', tasks),
      task_status: ReadMany(protocal, 'c', tasks),
    })
  }

  private SCHuntingBaseAttr(protocal: Protocal): void {
    // The enum's own count sets how many are read, so a member added there needs a server that
    // sends one more.
    ctrl().SetHuntingBaseAttr(ReadMany(protocal, 'i', HuntingIntAttrs.ATTR_COUNT))
  }

  private SCHuntingSetting(protocal: Protocal): void {
    ctrl().loop.NotifyAutoSettingUpdate(ReadMany(protocal, 'i', Size.MAX_HUNTING_SETTING_NUM))
  }

  private SCHuntingOrderTaskList(protocal: Protocal): void {
    lodge().SetOrderTaskList(Times(Size.MAX_HUNTING_ORDER_TASK_NUM, () => ReadOrder(protocal)))
  }

  private SCHuntingOrderTaskInfoChange(protocal: Protocal): void {
    // The place on the board comes before the order itself.
    lodge().SetOrderTaskInfo(ReadInt(protocal), ReadOrder(protocal))
  }

  private SCHuntingIllustrateList(protocal: Protocal): void {
    const entries = ReadEach(protocal, ReadInt(protocal), () => protocal.ReadFMT('iii'))
    // Keyed by id, so that later changes of one entry can find it; if an id came twice, the last
    // would count.
    lodge().SetIllustrateMap(new Map(entries.map(([id, max_size, status]) => [id, { max_size, status }])))
  }

  private SCHuntingActiveIllustrateList(protocal: Protocal): void {
    lodge().SetActiveIllustrateMap(new Set(ReadEach(protocal, ReadInt(protocal), () => ReadInt(protocal))))
  }

  private SCHuntingBuildingWashAttrChange(protocal: Protocal): void {
    // The tool comes first, then two full sets of attributes; their order must be kept.
    lodge().SCHuntingBuildingWashAttrChange(ReadInt(protocal), ReadWash(protocal), ReadWash(protocal))
  }

  private SCHuntingRareBeastInfo(protocal: Protocal): void {
    // The holes have to be read before the call below, because the number of beasts follows them
    // in the message.
    const holes = ReadMany(protocal, 'i', Size.MAX_HUNTING_RARE_BEAST_FIGHT_HOLE_NUM)
    lodge().SCHuntingRareBeastInfo(holes, ReadList(protocal, ReadInt(protocal), HuntingRareBeastInfo))
  }

  private SCHuntingRareBeastInfoChange(protocal: Protocal): void {
    lodge().SCHuntingRareBeastInfoChange(new HuntingRareBeastInfo().ReadFromProtocal(protocal))
  }
}

/**
 * Lets other modules send without handling the instance. Its parameters are taken from the method,
 * so the two stay in step.
 */
export function Request(...request: Parameters<ProtocalHunting['CSHuntingOperateReq']>): void {
  ProtocalHunting.GetInstance().CSHuntingOperateReq(...request)
}
