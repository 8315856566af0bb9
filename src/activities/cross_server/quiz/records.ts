import { PlayMode, QuestionStatus } from '../../../declarations/features/quiz'
import type { Protocal } from '../../../net/Protocal'
import { ReadInt, ReadList } from '../../../net/ReadList'
import { RoleId } from '../../../net/RoleId'
import { StructSize } from '../../../net/StructSize'

/** A member of a team and the answer that it stands on. */
export class CrossQuestionUserAnswerInfo {
  user_key = 0
  answer_index = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.user_key, this.answer_index] = protocal.ReadFMT('hh')
    return this
  }
}

export class CrossQuestionTeamInfo {
  /** Above 0 while the player is in a team. */
  team_id = -1
  play_mode = PlayMode.PM_CHALLENGE
  /** The open question, from 1; between two questions, how many lie behind. */
  question_num = -1
  question_status = QuestionStatus.QS_READY
  my_user_key = -1
  question_id = -1
  question_status_end_time = 0
  /** For each button, which of the question's answers it shows. */
  answer_list: number[] = []
  /** Those who are still in the run. */
  user_answer_list: CrossQuestionUserAnswerInfo[] = []

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.team_id, this.play_mode, this.question_num, this.question_status] = protocal.ReadFMT('iccc')
    ;[this.my_user_key, this.question_id, this.question_status_end_time] = protocal.ReadFMT('ciI')
    this.answer_list = protocal.ReadFMT('cccc')
    const count = Math.min(ReadInt(protocal), StructSize.MAX_CROSS_QUESTION_TEAM_USER_NUM)
    this.user_answer_list = ReadList(protocal, count, CrossQuestionUserAnswerInfo)
    return this
  }

  Reset(): void {
    Object.assign(this, new CrossQuestionTeamInfo())
  }

  GetMember(user_key: number): CrossQuestionUserAnswerInfo | undefined {
    return this.user_answer_list.find(member => member.user_key === user_key)
  }
}

/** The best player of the endless mode; with an invalid id, nobody. */
export class CrossQuestionRankUserInfo {
  readonly user_id = new RoleId()
  user_name = ''
  professional = 0
  avatar = 0
  level = 0
  title_id = 0
  title_task = 0
  /** The record, in questions. */
  rank_key = 0
  army_id = 0
  army_name = ''

  ReadFromProtocal(protocal: Protocal): this {
    this.user_id.ReadFromProtocal(protocal)
    ;[this.user_name, this.professional, this.avatar, this.level] = protocal.ReadFMT('s64hhh')
    ;[this.title_id, this.title_task, this.rank_key, this.army_id, this.army_name] = protocal.ReadFMT('cciis64')
    return this
  }
}
