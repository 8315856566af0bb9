/*
 * Stands between the server and the windows of the quiz. Incoming messages reach the SC methods,
 * which store them in QuestionActivityData first and then redraw the views that show them; the
 * players' wishes go out through ProtocalQuestionActivity. A run leads from Enter through the
 * matching to a team info, which opens the play view, then through the answers to the clear info,
 * whose stored result the end dialog shows.
 */
import { TimeUtil } from '../../../core/TimeUtil'
import type { TaskStatus } from '../../../declarations/features/cross_tasks'
import { CrossOptType, OptType, PlayMode, QuizTab, QuizWord, TaskType } from '../../../declarations/features/quiz'
import { IconType } from '../../../declarations/IconType'
import { MoneyType } from '../../../declarations/money'
import { PublicClass } from '../../../declarations/PublicClass'
import { ShopType } from '../../../declarations/shop'
import type { Protocal } from '../../../net/Protocal'
import { ShopBGView } from '../../../shop/ShopBGView'
import { H5BaseCtrl } from '../../../ui/base/H5BaseCtrl'
import { Refill } from '../../../ui/base/Refill'
import { UICreater } from '../../../ui/base/UICreater'
import { OneRequest } from '../../../ui/OneRequest'
import { Toast } from '../../../ui/Toast'
import { Claimed } from '../../../ui/widgets/rewards/RewardRow'
import { Redraw } from '../../../ui/windows/CommonBGDialog'
import { CommonBGView } from '../../../ui/windows/CommonBGView'
import { CrossShopView } from '../CrossShopView'
import { CrossTaskView } from '../CrossTaskView'
import { ProtocalQuestionActivity } from './ProtocalQuestionActivity'
import { QuestionActivityData } from './QuestionActivityData'
import { QuestionActivityEndDialog } from './QuestionActivityEndDialog'
import { QuestionActivityEnterView } from './QuestionActivityEnterView'
import type { CrossQuestionRankUserInfo, CrossQuestionTeamInfo, CrossQuestionUserAnswerInfo } from './records'
import { QuestionActivityPlayView } from './run/QuestionActivityPlayView'

/**
 * Views are registered, opened, redrawn and closed under these names. ENTRY and TASKS are tabs of
 * WINDOW, and SHOP is the tab of SHOP_WINDOW.
 */
const WINDOW = 'question_bg_view'
const SHOP_WINDOW = 'question_shop_view'
const ENTRY = 'QuestionActivityEnterView'
const TASKS = 'QuestionActivityTaskView'
const SHOP = 'QuestionActivityShopView'
const RUN = 'QuestionActivityPlayView'
const END = 'QuestionActivityEndDialog'

const TITLE = 'question_activity'
const HELP = 'QT_QUESTION_ACTIVITY'

const protocal = () => ProtocalQuestionActivity.GetInstance()
const OpenedRun = () => UICreater.GetOpenedView<QuestionActivityPlayView>(RUN)
const IsHubUp = () => PublicClass.MainNavigate.GetInstance().IsMainUIOpened()

/** The quiz across servers: twenty runners, two roads, and a boulder on the wrong one. */
export class QuestionActivityCtrl extends H5BaseCtrl {
  private static _Instance: QuestionActivityCtrl | null = null
  private readonly data = new QuestionActivityData()
  /**
   * Joining and cancelling share this one, while claims of the daily reward have their own.
   */
  private readonly matching = new OneRequest()
  private readonly claim = new OneRequest()

  static GetInstance(): QuestionActivityCtrl {
    QuestionActivityCtrl._Instance ??= new QuestionActivityCtrl()
    return QuestionActivityCtrl._Instance
  }

  private constructor() {
    super()
    const { data } = this
    UICreater.RegisterView(SHOP, CrossShopView, ShopType.ST_CROSS_QUSTION_SHOP, 2)
    // The view keeps the CrossTasks that it gets here. That works because ResetData empties
    // data.tasks in place and doesn't replace it.
    UICreater.RegisterView(TASKS, CrossTaskView, {
      banner: 'res/icon/question_activity/bg2.png',
      tasks: data.tasks,
      GetChains: () => data.GetBasicConfig('main_task_info') ?? [],
      Describe: (type, param, target) => data.GetTaskDescription(type, param, target),
      GetUnreached: () => ({ state: data.GetWords(QuizWord.Unreached) }),
      GetClaimed: () => Claimed(data.GetWords(QuizWord.Claimed)),
      Claim: index => this.OnGetMainTaskRewardReq(index),
      // A hidden task keeps its index, so the claims of those behind it still name the right one.
      IsListed: type => type !== TaskType.TT_ENDLESS_MODE_DISTANCE,
    })
    UICreater.RegisterView(ENTRY, QuestionActivityEnterView, this, data)
    UICreater.RegisterView(END, QuestionActivityEndDialog, this, data)
    // The tab words are read here and now, not when the window opens. The config table has to be
    // loaded before the first GetInstance, or the tabs stay without words.
    UICreater.RegisterView(WINDOW, CommonBGView, [
      [ENTRY, TITLE, data.GetTabBtnWord(QuizTab.Entry), 890, HELP],
      [TASKS, TITLE, data.GetTabBtnWord(QuizTab.Tasks), 870, HELP],
    ])
    UICreater.RegisterView(SHOP_WINDOW, ShopBGView, [[SHOP, data.GetTabBtnWord(QuizTab.Shop), MoneyType.QuestionCoin]])
    UICreater.RegisterView(RUN, QuestionActivityPlayView, this, data)
  }

  /**
   * Left out, back_to_login becomes true in QuestionActivityData.ResetData, so it takes an
   * explicit false to keep the last run's result.
   */
  ResetData(back_to_login?: boolean): void {
    this.data.ResetData(back_to_login)
  }

  /** Leads back into the run that the login has told of. */
  OnMainUIOpened(): void {
    if (this.data.IsBetweenQuestions()) this.OpenQuestionActivityPlayView()
  }

  GetData(): QuestionActivityData {
    return this.data
  }

  CheckSystemOpen(): boolean {
    return PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.QuestionActivity)
  }

  CheckOpenTime(): boolean {
    // Goes by the server's clock, not the device's. Without a table the quiz counts as closed.
    return !!this.data.GetBasicConfig('open_week_day')?.includes(TimeUtil.GetDate(TimeUtil.ServerTime()).week)
  }

  /** Seconds until the next open day begins; -1 when there is none. */
  GetNextOpenTimeInterval(): number {
    // The nearest day wins: waits of 86400 and 259200 give 86400. The check of the length matters,
    // since Math.min of nothing would be Infinity.
    const waits = this.data.GetBasicConfig('open_week_day')?.map(day => TimeUtil.NextWeekInterval(day, 0, 0, 0))
    return waits?.length ? Math.min(...waits) : -1
  }

  OpenView(): void {
    UICreater.OpenView(WINDOW, 0)
  }

  CloseView(): void {
    UICreater.DestroyView(WINDOW)
  }

  OpenShopView(): void {
    if (this.data.GetActivityMatchStartTime() > 0) this.Say(QuizWord.NoShopWhileMatching)
    else UICreater.OpenView(SHOP_WINDOW)
  }

  UpdateShopView(): void {
    Redraw(SHOP)
  }

  OpenQuestionActivityPlayView(): void {
    this.CloseView()
    UICreater.OpenView(RUN)
  }

  CloseQuestionActivityPlayView(): void {
    UICreater.DestroyView(RUN)
  }

  /** The verdict needs the day's progress, which a reconnect brings anew. */
  OpenQuestionActivityEndDialog(): void {
    Refill.Draw(END, () => UICreater.OpenView(END))
  }

  /** What a mode's button does: back into the run, out of the matching, or into it. */
  Enter(play_mode: PlayMode): void {
    const { data } = this
    const running_mode = data.GetCrossQuestionTeamInfo().play_mode
    // The order of the cases counts. A closed day comes before everything else, and the limit of
    // runs comes last, so a player who has used up the day's runs can still go back into a running
    // team or leave the matching.
    if (!this.CheckOpenTime()) this.Say(QuizWord.Closed)
    else if (data.IsInTeam()) {
      if (running_mode === play_mode) this.OpenQuestionActivityPlayView()
      else this.Say(running_mode === PlayMode.PM_ENDLESS ? QuizWord.InEndless : QuizWord.InChallenge)
    } else if (data.GetActivityMatchStartTime() > 0) {
      // While the matching runs, the button of either mode cancels it, whatever play_mode says.
      this.matching.Send(() => protocal().CSCrossQuestionOptReq(CrossOptType.COT_CANCEL_MATCH))
    } else if (play_mode === PlayMode.PM_CHALLENGE && !data.GetChallengesLeft()) {
      // Without a limit GetChallengesLeft gives Infinity, which counts as true, so this case needs
      // a limit that is used up.
      this.Say(QuizWord.NoRunsLeft)
    } else {
      this.matching.Send(() => {
        // Set inside the callback, so that the remembered mode changes only when a join really
        // goes out.
        data.SetEnterMode(play_mode)
        protocal().CSRoleCrossQuestionOperateReq(OptType.OT_JOIN_ACTIVITY, play_mode)
      })
    }
  }

  OnGetDailyRewardReq(index: number): void {
    this.claim.Send(() => protocal().CSRoleCrossQuestionOperateReq(OptType.OT_GET_DAILY_REWARD, index))
  }

  OnGetMainTaskRewardReq(task_index: number): void {
    protocal().CSRoleCrossQuestionOperateReq(OptType.OT_GET_MAIN_TASK_REWARD, task_index)
  }

  SCRoleCrossQuestionInfo(...info: Parameters<QuestionActivityData['SCRoleCrossQuestionInfo']>): void {
    this.data.SCRoleCrossQuestionInfo(...info)
    Redraw(ENTRY, TASKS, SHOP)
  }

  SCRoleCrossQuestionDailyRewardInfo(question_num: number, statuses: TaskStatus[]): void {
    this.data.SCRoleCrossQuestionDailyRewardInfo(question_num, statuses)
    Redraw(ENTRY)
  }

  SCRoleCrossQuestionTaskInfo(protocal: Protocal): void {
    this.data.tasks.Read(protocal)
    Redraw(TASKS)
  }

  /**
   * The parameters come in the order of the message, progress before level.
   */
  SCRoleCrossQuestionTaskInfoChange(index: number, progress: number, level: number, status: TaskStatus): void {
    this.data.tasks.Change(index, { progress, level, status })
    Redraw(TASKS)
  }

  SCCrossQuestionMatchInfo(match_start_time: number): void {
    this.data.SCCrossQuestionMatchInfo(match_start_time)
    Redraw(ENTRY)
  }

  SCCrossQuestionEndlessModeFirstUserInfo(user_info: CrossQuestionRankUserInfo): void {
    this.data.SCCrossQuestionEndlessModeFirstUserInfo(user_info)
    Redraw(ENTRY)
  }

  /**
   * Who has left the scene of a running team stays out until going back in. After a lost line an open scene starts anew
   * from where the run stands.
   */
  SCCrossQuestionTeamInfo(team_info: CrossQuestionTeamInfo): void {
    // Has to be read before the new info is stored, or it would describe the new team. ResetData
    // empties the team, so after a reconnect this is false even though the run goes on.
    const had_team = this.data.IsInTeam()
    this.data.SCCrossQuestionTeamInfo(team_info)
    const run = OpenedRun()
    // With a team before, or none now, an open scene is just updated. A team that is new here
    // rebuilds an open scene; without one, the scene opens only between two questions and while
    // the main UI is up, so nobody is pulled into the middle of a question.
    if (had_team || !this.data.IsInTeam()) run?.UpdateView()
    else if (run || (this.data.IsBetweenQuestions() && IsHubUp())) {
      // Closing first makes the scene start from nothing instead of carrying on with what it
      // showed before.
      this.CloseQuestionActivityPlayView()
      this.OpenQuestionActivityPlayView()
    }
  }

  SCCrossQuestionAnswerInfoChange(info: CrossQuestionUserAnswerInfo): void {
    this.data.SCCrossQuestionAnswerInfoChange(info)
    // The info tells the scene that a single answer has changed; the other updates come without
    // it.
    OpenedRun()?.UpdateView(info)
  }

  /** The open scene shows the end. A number below 0 tells that no run has ended. */
  SCRoleCrossQuestionClearInfo(play_mode: PlayMode, question_num: number): void {
    // A run that ended with 0 questions is still a run and goes on from here.
    if (question_num < 0) return
    this.data.SCRoleCrossQuestionClearInfo(play_mode, question_num)
    // The result is stored before this call and the team is reset after it, so the scene can still
    // read both while it shows the end.
    OpenedRun()?.UpdateView(undefined, true)
    this.data.GetCrossQuestionTeamInfo().Reset()
    Redraw(ENTRY)
  }

  private Say(word: QuizWord): void {
    Toast(this.data.GetWords(word))
  }
}
