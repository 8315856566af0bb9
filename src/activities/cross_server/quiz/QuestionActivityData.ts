/*
 * Keeps what the server has told of the quiz and answers the views' questions by joining it with
 * the config table. The SC methods store values as they come, and the getters work out distances,
 * rewards and progress on demand. Apart from the tasks, the state is one object made by NewState,
 * so that a reset can replace it as a whole. Lookups in the table have fallbacks, so a missing
 * table or row leads to values such as 0 or an empty list and not to an error.
 */
import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { Lan } from '../../../core/text/Language'
import { TaskStatus } from '../../../declarations/features/cross_tasks'
import {
  PlayMode,
  QuestionStatus,
  type QuizTab,
  type QuizWord,
  RowAt,
  TaskType,
} from '../../../declarations/features/quiz'
import { assign } from '../../../engine'
import type { ItemPair } from '../../../ui/widgets/items/GetNewItemView'
import { CrossTasks } from '../CrossTasks'
import { type CrossQuestionRankUserInfo, CrossQuestionTeamInfo, type CrossQuestionUserAnswerInfo } from './records'

/**
 * Fetched anew at each call, so nothing here holds on to a table from before it was loaded. The
 * type below shares the name, which TypeScript allows because types and values are kept apart.
 */
const Table = () => JsonConfigManager.GetInstance().GetJson('config_question_activity')
type Table = NonNullable<ReturnType<typeof Table>>

/**
 * A function and not a constant, so that each reset gets its own array and team; a shared team
 * would carry members over.
 */
const NewState = () => ({
  question_coin: 0,
  daily_join_count: 0,
  endless_mode_open: 0,
  endless_mode_question_num_record: 0,
  daily_question_num: 0,
  daily_reward_status: [] as TaskStatus[],
  cross_match_start_time: 0,
  /** The server doesn't say which mode a matching is for. */
  click_enter_mode: PlayMode.PM_CHALLENGE,
  clear_play_mode: PlayMode.PM_CHALLENGE,
  clear_question_num: -1,
  question_team_info: new CrossQuestionTeamInfo(),
  endless_mode_first_user_info: undefined as CrossQuestionRankUserInfo | undefined,
})

export class QuestionActivityData {
  readonly tasks = new CrossTasks()
  private state = NewState()

  /** A reconnect keeps the last run's result, whose dialog may be about to open, and what the player is matched for. */
  ResetData(back_to_login = true): void {
    const { click_enter_mode, clear_play_mode, clear_question_num } = this.state
    const kept = { click_enter_mode, clear_play_mode, clear_question_num }
    // The kept fields are spread last to win over the fresh ones. After a return to login the
    // spread value is false, which adds nothing.
    this.state = { ...NewState(), ...(!back_to_login && kept) }
    this.tasks.Reset()
  }

  GetBasicConfig<Key extends keyof Table>(key: Key): Table[Key] | undefined {
    return Table()?.[key]
  }

  GetWords(index: QuizWord, ...args: unknown[]): string {
    return Lan(this.GetBasicConfig('words')?.[index] ?? '', ...args)
  }

  GetTabBtnWord(index: QuizTab): string {
    return this.GetBasicConfig('tab_btn_words')?.[index] ?? ''
  }

  GetTaskDescription(type: TaskType, param: number, target: number): string {
    // For this type, param is an index into the forms of answers; the other types get no form.
    const form = type === TaskType.TT_QUESTION_TYPE_RIGHT_COUNT ? this.GetBasicConfig('answer_type')?.[param] : ''
    // The target fills the text's first place and the form its second, so the table's texts depend
    // on this order.
    return Lan(this.GetBasicConfig('task_description')?.[type] ?? '', target, form)
  }

  GetMaxQuestionNum(play_mode: PlayMode): number {
    return this.GetBasicConfig('max_question_num')?.[play_mode] ?? 0
  }

  /** In meters. */
  GetDistance(question_num: number): number {
    // With a factor of 5, 12 questions make 60 meters. The -1 that stands for no ended run makes
    // 0.
    return Math.max(0, question_num) * (this.GetBasicConfig('question_distance_factor') ?? 0)
  }

  /** In pixels a second. */
  GetSceneMoveSpeed(question_num: number, question_status: QuestionStatus): number {
    const rows = this.GetBasicConfig('scene_move_speed_info') ?? []
    // The speeds begin at column 1, so status 0 reads column 1 and status 2 reads column 3. If
    // RowAt finds no row for the number, the first row serves.
    return (RowAt(rows, question_num) ?? rows.find(() => true))?.[question_status + 1] ?? 0
  }

  GetRunReward(play_mode: PlayMode, question_num: number): readonly ItemPair[] {
    return RowAt(this.GetBasicConfig('join_reward')?.[play_mode] ?? [], question_num)?.[1] ?? []
  }

  GetDailyRewardStatus(index: number): TaskStatus {
    return this.state.daily_reward_status[index] ?? TaskStatus.TS_UNREACH
  }

  /** The first of the day's rewards that isn't claimed, or else the last. */
  GetNextDailyReward(): { index: number; status: TaskStatus; reward: ItemPair | undefined } {
    const rows = (this.GetBasicConfig('daily_reward') ?? []).map(([, rewards], index) => {
      return { index, status: this.GetDailyRewardStatus(index), reward: rewards.find(() => true) }
    })
    const next = rows.find(({ status }) => status !== TaskStatus.TS_ALREADY_GET) ?? rows.findLast(() => true)
    return next ?? { index: 0, status: TaskStatus.TS_UNREACH, reward: undefined }
  }

  /** From 0 to 1. The bar begins at its first flag. */
  GetDailyProgress(question_num: number): number {
    const targets = (this.GetBasicConfig('daily_reward') ?? []).flatMap(([target]) => target)
    // With targets of 5, 10 and 20, 5 questions give 0, 6 give 0.3, 10 give 0.5 and 25 give 1. A
    // last target that is missing or 0 is replaced by 1 to keep the division possible.
    return question_num > (targets[0] ?? 0) ? Math.min(1, question_num / (targets.at(-1) || 1)) : 0
  }

  GetQuestionCoin(): number {
    return this.state.question_coin
  }

  /** Endless where the table sets no limit. */
  GetChallengesLeft(): number {
    const most = this.GetBasicConfig('max_daily_join_count') ?? 0
    // With a limit of 3, one join leaves 2, and four joins leave 0 rather than -1.
    return most > 0 ? Math.max(0, most - this.state.daily_join_count) : Number.POSITIVE_INFINITY
  }

  GetDailyQuestionNum(): number {
    return this.state.daily_question_num
  }

  IsEndlessModeOpen(): boolean {
    return this.state.endless_mode_open === 1
  }

  /** In questions. */
  GetEndlessHistotyMaxDis(): number {
    return this.state.endless_mode_question_num_record
  }

  GetEndlessModeFirstUserInfo(): CrossQuestionRankUserInfo | undefined {
    return this.state.endless_mode_first_user_info
  }

  /** 0 while the player isn't being matched. */
  GetActivityMatchStartTime(): number {
    return this.state.cross_match_start_time
  }

  GetEnterMode(): PlayMode {
    return this.state.click_enter_mode
  }

  SetEnterMode(play_mode: PlayMode): void {
    this.state.click_enter_mode = play_mode
  }

  GetCrossQuestionTeamInfo(): CrossQuestionTeamInfo {
    // The live object, not a copy: the controller resets it through this getter. The next team
    // info replaces it, so callers should ask again and not hold on to it.
    return this.state.question_team_info
  }

  IsInTeam(): boolean {
    return this.state.question_team_info.team_id > 0
  }

  /** In a team that has no question open. */
  IsBetweenQuestions(): boolean {
    return this.IsInTeam() && this.state.question_team_info.question_status === QuestionStatus.QS_READY
  }

  GetClearInfo(): [play_mode: PlayMode, question_num: number] {
    // The number is -1 until a run has ended; a return to login sets it back to that.
    return [this.state.clear_play_mode, this.state.clear_question_num]
  }

  SCRoleCrossQuestionInfo(
    question_coin: number,
    daily_join_count: number,
    endless_mode_open: number,
    endless_mode_question_num_record: number,
  ): void {
    assign(this.state, { question_coin, daily_join_count, endless_mode_open, endless_mode_question_num_record })
  }

  SCRoleCrossQuestionDailyRewardInfo(daily_question_num: number, daily_reward_status: TaskStatus[]): void {
    assign(this.state, { daily_question_num, daily_reward_status })
  }

  SCCrossQuestionMatchInfo(match_start_time: number): void {
    this.state.cross_match_start_time = match_start_time
  }

  SCCrossQuestionEndlessModeFirstUserInfo(user_info: CrossQuestionRankUserInfo): void {
    this.state.endless_mode_first_user_info = user_info
  }

  SCRoleCrossQuestionClearInfo(clear_play_mode: PlayMode, clear_question_num: number): void {
    assign(this.state, { clear_play_mode, clear_question_num })
  }

  SCCrossQuestionTeamInfo(team_info: CrossQuestionTeamInfo): void {
    this.state.question_team_info = team_info
  }

  SCCrossQuestionAnswerInfoChange({ user_key, answer_index }: CrossQuestionUserAnswerInfo): void {
    // Changes the member in place, so the rest of the team info stays as it was. An answer from
    // someone who isn't in the team is dropped.
    const member = this.state.question_team_info.GetMember(user_key)
    if (member) member.answer_index = answer_index
  }
}
