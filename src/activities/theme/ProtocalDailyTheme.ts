/*
 * Translates between the wire format of the theme messages and calls on the controller. The
 * constructor ties message numbers to handlers, so the instance has to exist before such messages
 * arrive. A handler reads its fields in the order in which they were sent and passes plain values
 * to the controller method of the same name; nothing is kept here. In the other direction, one
 * request serves all reward types.
 */
import { ActivityThemeGetRewardType } from '../../declarations/features/theme'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt } from '../../net/ReadList'
import { StructSize } from '../../net/StructSize'
import type { ActivityThemeTaskData, DrawRecord } from './ActivityThemeData'

/**
 * Functions rather than constants, so the controller is looked up at the time of use and not when
 * the module loads.
 */
const theme = () => PublicClass.ActivityThemeCtrl.GetInstance()
const data = () => theme().GetData()
/**
 * Builds the format by repetition: 'h' with a count of 3 reads 'hhh'.
 */
const ReadAll = (protocal: Protocal, format: 'c' | 'h' | 'i', count: number): number[] =>
  protocal.ReadFMT(format.repeat(count))

/** The theme's tasks, gifts, login rewards and draw. */
export class ProtocalDailyTheme extends ProtocalBase {
  private static _Instance: ProtocalDailyTheme | null = null

  static GetInstance(): ProtocalDailyTheme {
    ProtocalDailyTheme._Instance ??= new ProtocalDailyTheme()
    return ProtocalDailyTheme._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(4804, this.SCActivityThemeTaskAllData)
    this.RegisterProtocal(4805, this.SCActivityThemeTaskDataChange)
    this.RegisterProtocal(4806, this.SCActivityThemeGiftBuyInfo)
    this.RegisterProtocal(4807, this.SCActivityThemeLoginRewardInfo)
    this.RegisterProtocal(4808, this.SCActivityThemeDrawInfo)
    this.RegisterProtocal(4809, this.SCActivityThemeDrawRecordList)
    // For every reward type listed, a getter reads the client's state that belongs to the
    // request's parameter. A draw has no index to look up and reads draws_told instead. The
    // request for draw records has no entry.
    this.AnswerTo(4861, {
      [ActivityThemeGetRewardType.ATGRT_TASK]: index => data().GetTask(index).reward_status,
      [ActivityThemeGetRewardType.ATGRT_LOGIN_REWARD]: index => data().GetActivityThemeLoginRewardInfo(index),
      [ActivityThemeGetRewardType.ATGRT_FREE_GIFT]: gift_id => data().GetActivityThemeGiftBuyCount(gift_id),
      [ActivityThemeGetRewardType.ATGRT_DRAW]: () => data().draws_told,
    })
  }

  /**
   * The meaning of param0 depends on the type: a task's index, a login day counted from 0, a
   * gift's id or the number of draws. The request for records leaves it at 0.
   */
  CSActivityThemeGetRewardReq(reward_type: ActivityThemeGetRewardType, param0 = 0): void {
    this.Send(4861, 'ii', reward_type, param0)
  }

  private SCActivityThemeTaskAllData(protocal: Protocal): void {
    // The count from the message is limited to the size of the structure, so no more tasks than
    // that are read.
    const count = Math.min(ReadInt(protocal), StructSize.MAX_ACTIVITY_THEME_TASK_NUM)
    theme().SCActivityThemeTaskAllData(ReadEach(protocal, count, () => ReadTask(protocal)))
  }

  private SCActivityThemeTaskDataChange(protocal: Protocal): void {
    // Arguments are evaluated from left to right, which is what reads the index before the task.
    // Swapping them would misread both.
    theme().SCActivityThemeTaskDataChange(ReadInt(protocal), ReadTask(protocal))
  }

  private SCActivityThemeGiftBuyInfo(protocal: Protocal): void {
    theme().SCActivityThemeGiftBuyInfo(ReadAll(protocal, 'i', StructSize.MAX_ACTIVITY_THEME_GIFT_LIST_NUM))
  }

  private SCActivityThemeLoginRewardInfo(protocal: Protocal): void {
    const login_day = ReadInt(protocal)
    // This list comes without a count of its own: the message holds a fixed number of states,
    // which must match the sender's constant.
    const states = ReadAll(protocal, 'c', StructSize.MAX_ACTIVITY_THEME_LOGIN_REWARD_NUM)
    theme().SCActivityThemeLoginRewardInfo(login_day, states)
  }

  private SCActivityThemeDrawInfo(protocal: Protocal): void {
    // The three lists lie one after another in the message, and the order of the arguments is the
    // order of reading. A wrong length in one shifts all that follow it.
    theme().SCActivityThemeDrawInfo(
      ReadAll(protocal, 'h', StructSize.MAX_ACTIVITY_THEME_DRAW_NUM),
      ReadAll(protocal, 'h', StructSize.MAX_ACTIVITY_THEME_DRAW_REWARD_NUM),
      ReadAll(protocal, 'h', StructSize.MAX_ACTIVITY_THEME_DRAW_MUST_NUM),
    )
  }

  private SCActivityThemeDrawRecordList(protocal: Protocal): void {
    const count = Math.min(ReadInt(protocal), StructSize.MAX_ACTIVITY_THEME_DRAW_RECORD_NUM)
    theme().SCActivityThemeDrawRecordList(ReadEach(protocal, count, () => ReadRecord(protocal)))
  }
}

function ReadTask(protocal: Protocal): ActivityThemeTaskData {
  const [reward_status, task_data] = protocal.ReadFMT('ii')
  return { reward_status, task_data }
}

function ReadRecord(protocal: Protocal): DrawRecord {
  // The time is read with 'I' where the item's fields take 'i'; format and names must stay in
  // step.
  const [item_id, item_num, record_time] = protocal.ReadFMT('iiI')
  return { item_id, item_num, record_time }
}
