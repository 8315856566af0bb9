/*
 * Translates between the network messages of the race and the controller. The constructor ties
 * 6400 to 6406 to the SC methods, which decode the fields and pass them to KaifuRankCtrl, where
 * state is changed and screens are redrawn. The CS methods send the requests 6374 to 6378. For
 * four of these, AnswerTo registers a getter of the value in the data that the request is about.
 */
import { CHARGE_PLAN_TYPE } from '../../../declarations/charge'
import { DrawStep } from '../../../declarations/features/rank_race'
import { PublicClass } from '../../../declarations/PublicClass'
import type { Protocal } from '../../../net/Protocal'
import { ProtocalBase } from '../../../net/ProtocalBase'
import { ReadInt, ReadList } from '../../../net/ReadList'
import { StructSize } from '../../../net/StructSize'
import { KaifuRankDrawRecord, KaifuRankInfo, SCKaifuRankTaskInfo } from './records'

const { MAX_KAIFU_RANK_GIFT_NUM, MAX_KAIFU_RANK_DRAW_REWARD_NUM, MAX_KAIFU_RANK_DRAW_RECORD_NUM } = StructSize

/**
 * Looked up at each call through PublicClass, because the controller itself imports this class.
 */
const race = () => PublicClass.KaifuRankCtrl.GetInstance()
const data = () => race().GetData()

/** The rank race of a new server. */
export class ProtocalKaifuRank extends ProtocalBase {
  private static _Instance: ProtocalKaifuRank | null = null

  static GetInstance(): ProtocalKaifuRank {
    ProtocalKaifuRank._Instance ??= new ProtocalKaifuRank()
    return ProtocalKaifuRank._Instance
  }

  private constructor() {
    super()
    // The handlers are passed unbound, which works as long as none of them uses its own instance.
    this.RegisterProtocal(6400, this.SCKaifuRankInfo)
    this.RegisterProtocal(6401, this.SCKaifuRankTargetInfoChange)
    this.RegisterProtocal(6402, this.SCKaifuRankGiftInfo)
    this.RegisterProtocal(6403, this.SCKaifuRankDrawInfo)
    this.RegisterProtocal(6404, this.SCKaifuRankDrawRecordList)
    this.RegisterProtocal(6405, this.SCKaifuRankTaskInfo)
    this.RegisterProtocal(6406, this.SCKaifuRankTaskInfoChange)
    this.AnswerTo(6374, index => data().activity_info.target_status[index])
    // Turns a charge plan back into the index of its gift: the first plan plus 2 gives 2.
    this.AnswerTo(6375, plan => data().gift_buy_count_list[plan - CHARGE_PLAN_TYPE.CPT_KAIFU_RANK_GIFT])
    // Getters go by step here, and the Collect step has none.
    this.AnswerTo(6376, { [DrawStep.Draw]: () => data().draw_index })
    // Level and status are joined into one text, so a change in either of them changes it.
    this.AnswerTo(6377, slot => `${data().task_info.task_level[slot]}/${data().task_info.task_status[slot]}`)
  }

  CSKaifuRankGetTargetReward(target_index: number): void {
    this.Send(6374, 'i', target_index)
  }

  CSKaifuRankGiftFreeReward(charge_plan_type: number): void {
    this.Send(6375, 'i', charge_plan_type)
  }

  CSKaifuRankDraw(step: DrawStep): void {
    this.Send(6376, 'i', step)
  }

  CSKaifuRankGetTaskReward(task_index: number): void {
    this.Send(6377, 'i', task_index)
  }

  CSKaifuRankDrawRecord(): void {
    this.Send(6378)
  }

  private SCKaifuRankInfo(protocal: Protocal): void {
    race().SCKaifuRankInfo(new KaifuRankInfo().ReadFromProtocal(protocal))
  }

  private SCKaifuRankTargetInfoChange(protocal: Protocal): void {
    // The fields are spread into the call, so the format must keep to the order of the
    // controller's parameters.
    race().SCKaifuRankTargetInfoChange(...protocal.ReadFMT('ihh'))
  }

  private SCKaifuRankGiftInfo(protocal: Protocal): void {
    // The message has one count for every possible gift, so the list has this fixed length however
    // many gifts the theme has.
    race().SCKaifuRankGiftInfo(protocal.ReadFMT('c'.repeat(MAX_KAIFU_RANK_GIFT_NUM)))
  }

  private SCKaifuRankDrawInfo(protocal: Protocal): void {
    const [draw_index, special_draw_count] = protocal.ReadFMT('ii')
    // Has to be read after the two numbers above, in the order in which the message holds them.
    const counts = protocal.ReadFMT('h'.repeat(MAX_KAIFU_RANK_DRAW_REWARD_NUM))
    race().SCKaifuRankDrawInfo(draw_index, special_draw_count, counts)
  }

  private SCKaifuRankDrawRecordList(protocal: Protocal): void {
    // A count above the maximum is cut, and the records beyond it are not read.
    const count = Math.min(ReadInt(protocal), MAX_KAIFU_RANK_DRAW_RECORD_NUM)
    race().SCKaifuRankDrawRecordList(ReadList(protocal, count, KaifuRankDrawRecord))
  }

  private SCKaifuRankTaskInfo(protocal: Protocal): void {
    race().SCKaifuRankTaskInfo(new SCKaifuRankTaskInfo().ReadFromProtocal(protocal))
  }

  private SCKaifuRankTaskInfoChange(protocal: Protocal): void {
    race().SCKaifuRankTaskInfoChange(...protocal.ReadFMT('iihh'))
  }
}
