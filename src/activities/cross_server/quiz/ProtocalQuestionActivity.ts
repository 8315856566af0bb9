/*
 * Translates between the quiz's messages and its controller. The constructor registers a reader
 * for each incoming message, which unpacks the fields and passes them to the matching SC method of
 * the controller; the two CS methods pack requests. It is created at the first GetInstance, and
 * the readers aren't registered before that.
 */
import { CrossOptType, OptType } from '../../../declarations/features/quiz'
import { PublicClass } from '../../../declarations/PublicClass'
import { ProtocalBase } from '../../../net/ProtocalBase'
import { CrossQuestionRankUserInfo, CrossQuestionTeamInfo, CrossQuestionUserAnswerInfo } from './records'

/**
 * Looked up at each use through PublicClass, because QuestionActivityCtrl imports this module
 * itself.
 */
const quiz = () => PublicClass.QuestionActivityCtrl.GetInstance()
const data = () => quiz().GetData()

export class ProtocalQuestionActivity extends ProtocalBase {
  private static _Instance: ProtocalQuestionActivity | null = null

  static GetInstance(): ProtocalQuestionActivity {
    ProtocalQuestionActivity._Instance ??= new ProtocalQuestionActivity()
    return ProtocalQuestionActivity._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1643, protocal => {
      // The format has to follow the message field by field. The third value isn't used but must
      // still be read to reach the two behind it.
      const [coin, challenge_joins, _endless_joins, endless_open, record] = protocal.ReadFMT('ihhhh')
      quiz().SCRoleCrossQuestionInfo(coin, challenge_joins, endless_open, record)
    })
    this.RegisterProtocal(1649, protocal => quiz().SCRoleCrossQuestionClearInfo(...protocal.ReadFMT('hh')))
    this.RegisterProtocal(1644, protocal => {
      // The four values after the count become an array whose index is the row of the daily
      // reward.
      const [question_num, ...statuses] = protocal.ReadFMT('icccc')
      quiz().SCRoleCrossQuestionDailyRewardInfo(question_num, statuses)
    })
    this.RegisterProtocal(1645, protocal => quiz().SCRoleCrossQuestionTaskInfo(protocal))
    this.RegisterProtocal(1646, protocal => quiz().SCRoleCrossQuestionTaskInfoChange(...protocal.ReadFMT('iihh')))
    this.RegisterProtocal(15330, protocal => quiz().SCCrossQuestionMatchInfo(...protocal.ReadFMT('I')))
    this.RegisterProtocal(15331, protocal =>
      quiz().SCCrossQuestionEndlessModeFirstUserInfo(new CrossQuestionRankUserInfo().ReadFromProtocal(protocal)),
    )
    this.RegisterProtocal(9543, protocal =>
      quiz().SCCrossQuestionTeamInfo(new CrossQuestionTeamInfo().ReadFromProtocal(protocal)),
    )
    this.RegisterProtocal(9544, protocal =>
      quiz().SCCrossQuestionAnswerInfoChange(new CrossQuestionUserAnswerInfo().ReadFromProtocal(protocal)),
    )
    // A team that is full may begin at once.
    const GetPlace = () => `${data().GetActivityMatchStartTime()}/${data().GetCrossQuestionTeamInfo().team_id}`
    // Each function gives a value that changes once the operation has taken effect. Joining
    // changes the match start time or the team id, and a claim changes the state of its own row or
    // task.
    this.AnswerTo(1662, {
      [OptType.OT_JOIN_ACTIVITY]: GetPlace,
      [OptType.OT_GET_DAILY_REWARD]: row => data().GetDailyRewardStatus(row),
      [OptType.OT_GET_MAIN_TASK_REWARD]: index => data().tasks.GetStage(index),
    })
    this.AnswerTo(15320, { [CrossOptType.COT_CANCEL_MATCH]: GetPlace })
  }

  /**
   * A parameter that an operation doesn't need goes out as -1, so the message keeps its four ints.
   */
  CSRoleCrossQuestionOperateReq(opt_type: OptType, opt_param1 = -1, opt_param2 = -1, opt_param3 = -1): void {
    this.Send(1662, 'iiii', opt_type, opt_param1, opt_param2, opt_param3)
  }

  CSCrossQuestionOptReq(opt_type: CrossOptType, opt_param1 = -1, opt_param2 = -1, opt_param3 = -1): void {
    this.Send(15320, 'iiii', opt_type, opt_param1, opt_param2, opt_param3)
  }
}
