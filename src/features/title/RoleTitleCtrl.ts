/*
 * Connects the title messages, the title data and the screens. What the server sends arrives at
 * the methods with the prefix SC, which store it in the one RoleTitleData and then redraw the
 * screens concerned; where a reminder may have changed, the red dots are checked too. The views
 * get that same data object at registration, so a redraw reads what was just stored. New titles
 * are also kept in a cookie of the role, from which OnLoginComplete restores them. The remaining
 * getters answer other features from the data, without a screen being open.
 */
import { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { SoundManager } from '../../core/SoundManager'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import {
  MultTitleType,
  type RoleTitleItem,
  TitleStatus,
  TitleTab,
  type TitleTaskItem,
  TitleTaskState,
  type TitleType,
  TitleWord,
} from '../../declarations/features/titles'
import { PublicClass } from '../../declarations/PublicClass'
import { assign } from '../../engine'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { UICreater } from '../../ui/base/UICreater'
import { CheckDots } from '../../ui/ShowDot'
import { CommonBGDialog, OpenFramed, Redraw } from '../../ui/windows/CommonBGDialog'
import { CommonBGView } from '../../ui/windows/CommonBGView'
import { RoleHandbookView } from './RoleHandbookView'
import { RoleTitleActiveView } from './RoleTitleActiveView'
import { RoleTitleData } from './RoleTitleData'
import { RoleTitleView } from './RoleTitleView'

const WINDOW = 'role_title_main_page_view'
const COLLECTION_DIALOG = 'role_title_active_view'
const HANDBOOK = 'RoleHandbookView'
const TITLES = 'RoleTitleView'
const COLLECTION = 'RoleTitleActiveView'
const TAB_HEIGHT = 870

const { ROLE_HANDBOOK_BTN, ROLE_HANDBOOK_TAB, ROLE_TITLE_TAB } = FunctionRemindType

const cookies = () => CookieWrapper.GetInstance()

function RedrawWornTitle(): void {
  Redraw(TITLES)
  // The main navigation shows the title too, but is updated only while it is open.
  if (UICreater.IsViewOpen('main_navigate')) PublicClass.MainNavigate.GetInstance().UpdateTitle()
}

function CheckReminds(...tabs: FunctionRemindType[]): void {
  // The button is checked with every call, whichever tabs are given, because GetHandBookRemind
  // combines the reminders of both tabs.
  CheckDots(ROLE_HANDBOOK_BTN, ...tabs)
}

/** Titles and the handbook that earns most of them: their screens, red dots, and what others ask of them. */
export class RoleTitleCtrl extends H5BaseCtrl {
  private static _Instance: RoleTitleCtrl | null = null
  private readonly data = new RoleTitleData()

  static GetInstance(): RoleTitleCtrl {
    RoleTitleCtrl._Instance ??= new RoleTitleCtrl()
    return RoleTitleCtrl._Instance
  }

  private constructor() {
    super()
    const { data } = this
    // Registered on creation, so GetInstance has to run before one of these screens is opened by
    // name.
    UICreater.RegisterView(TITLES, RoleTitleView, data)
    UICreater.RegisterView(HANDBOOK, RoleHandbookView, data)
    UICreater.RegisterView(COLLECTION, RoleTitleActiveView, data)
    // OpenView and SwitchTab choose a tab by its TitleTab value, so the order of these entries has
    // to agree with that enum.
    UICreater.RegisterView(WINDOW, CommonBGView, [
      [HANDBOOK, 'role_title', data.GetWords(TitleWord.HandbookTab), TAB_HEIGHT],
      [TITLES, 'role_title', data.GetWords(TitleWord.TitlesTab), TAB_HEIGHT],
    ])
    const title = data.GetWords(TitleWord.Collection)
    UICreater.RegisterView(COLLECTION_DIALOG, CommonBGDialog, [COLLECTION, title, 616, 466])
  }

  GetData(): RoleTitleData {
    return this.data
  }

  ResetData(): void {
    this.data.ResetData()
  }

  override OnLoginComplete(): void {
    const stored = cookies().GetRoleCookie(CookieKey.FIRST_ACTIVE_TITLE_REMIND)
    // A role without this cookie, or with anything but an array in it, starts with an empty list,
    // so the later push and length checks have an array to work on.
    this.data.remind_title_list = Array.isArray(stored) ? stored : []
    CheckReminds()
  }

  GetCurTitleID(): number {
    return this.data.put_on_index
  }

  GetHandbookLevel(): number {
    return this.data.cur_task_type
  }

  /** In ten-thousandths. */
  GetHuntingCoinFactor(): number {
    // The bonus is a pair: coins first, hunting second.
    return this.data.GetSaleBonus()[1]
  }

  GetTitleName(type: TitleType, index: number): string {
    return this.data.GetTitleConfigByIndex(type, index)?.name ?? ''
  }

  /** The collection that a title's item belongs to; -1 for any other item. */
  GetTitleClickOpenType(item_id: number): MultTitleType | -1 {
    const type = this.data.GetBasicConfig('title_click_open_type')[item_id] ?? -1
    // Accepts 0 up to MTT_COUNT - 1. An item without an entry already has -1 and stays there; a
    // value of MTT_COUNT or more becomes -1 as well.
    return type >= 0 && type < MultTitleType.MTT_COUNT ? type : -1
  }

  GetHandBookRemind(): boolean {
    return this.GetHandBookTabRemind() || this.GetRoleTitleTabRemind()
  }

  GetHandBookTabRemind(): boolean {
    const { data } = this
    const has_ready_task = data.task_list.some(task => task.single_task_state === TitleTaskState.TTS_CAN_FINISH)
    // A task that is ready raises the dot only below the maximum progress, whereas a claimable
    // tier raises it regardless.
    return data.IsTierClaimable() || (has_ready_task && !data.IsMaxTaskProgress())
  }

  GetRoleTitleTabRemind(): boolean {
    return this.data.remind_title_list.length > 0
  }

  OpenRoleTitleView(tab_index = TitleTab.Handbook): void {
    UICreater.CreateView<CommonBGView>(WINDOW)?.OpenView(tab_index)
  }

  SwitchTab(tab_index: TitleTab): void {
    UICreater.GetOpenedView<CommonBGView>(WINDOW)?.SwitchTab(tab_index)
  }

  OpenMultTitleActiveView(type: MultTitleType): void {
    OpenFramed(COLLECTION_DIALOG, type)
  }

  /** The player has seen the title. */
  DeleteTitleRemind(title_id: number): void {
    // Cookie and dots are left alone unless the data answers that a reminder was removed.
    if (this.data.DeleteTitleRemind(title_id)) this.KeepNewTitles()
  }

  SCTitleInfo(type: TitleType, index: number, titles: RoleTitleItem[]): void {
    // The list has to be stored first, because SCRoleTitleChange redraws the titles screen.
    this.data.active_title_list = titles
    this.SCRoleTitleChange(type, index)
  }

  SCRoleTitleChange(put_on_type: TitleType, put_on_index: number): void {
    assign(this.data, { put_on_type, put_on_index })
    RedrawWornTitle()
  }

  SCRoleTitleActivate(status: TitleStatus, title: RoleTitleItem): void {
    this.data.SetRoleTitleActivate(status, title)
    // An invalid status still reaches the data and the screens, but the title is neither logged
    // nor remembered as new.
    if (status !== TitleStatus.TS_INVALID) {
      PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('title', this.GetTitleName(title.type, title.index))
      this.data.remind_title_list.push(title.index)
      // Has to follow the push, as it saves the whole list and then checks the dot that depends on
      // its length.
      this.KeepNewTitles()
    }
    Redraw(TITLES, COLLECTION)
    SoundManager.GetInstance().PlayOtherGuideSound('get_new_title')
  }

  SCTitleTaskInfo(cur_task_type: number, cur_task_state: TitleTaskState): void {
    assign(this.data, { cur_task_type, cur_task_state })
    // Badges are drawn with the handbook's tier as well, as RoleTitleActiveView does with
    // cur_task_type, so a new tier also redraws the titles and the main navigation.
    RedrawWornTitle()
    this.OnHandbookChange()
  }

  SCSingleTitleTaskInfo(tasks: TitleTaskItem[]): void {
    this.data.task_list = tasks
    this.OnHandbookChange()
  }

  SCSingleTitleTaskInfoChange(index: number, task: TitleTaskItem): void {
    // Stored before OnHandbookChange, since both the redraw and the dots read the task list.
    this.data.SetSingleTitleTaskInfoChange(index, task)
    this.OnHandbookChange()
    this.PlayFirstFinishTaskSound(task.single_task_state)
  }

  private OnHandbookChange(): void {
    Redraw(HANDBOOK)
    CheckReminds(ROLE_HANDBOOK_TAB)
  }

  private KeepNewTitles(): void {
    cookies().SaveRoleAlwaysCookie(CookieKey.FIRST_ACTIVE_TITLE_REMIND, this.data.remind_title_list)
    CheckReminds(ROLE_TITLE_TAB)
  }

  private PlayFirstFinishTaskSound(state: TitleTaskState): void {
    // A cookie that was never written reads as null or undefined, and `!= null` covers both.
    const has_played = cookies().GetRoleCookie(CookieKey.FIRST_FINISH_HANDBOOK_TASK) != null
    if (state !== TitleTaskState.TTS_CAN_FINISH || has_played) return
    // From here on the cookie has a value, so the sound plays for a role's first finished task and
    // not for the later ones.
    cookies().SaveRoleAlwaysCookie(CookieKey.FIRST_FINISH_HANDBOOK_TASK, true)
    SoundManager.GetInstance().PlayOtherGuideSound('first_finish_handbook_task')
  }
}
