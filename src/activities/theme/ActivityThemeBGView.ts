import type {
  ActivityThemeBGView3ListTabBtnCell,
  ActivityThemeBGViewListTabBtnCell,
  ActivityThemeBGViewScene,
} from '../../../generated/scenes'
import { SoundManager, UISoundType } from '../../core/SoundManager'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { ConfigUIDepth } from '../../declarations/depths'
import { DailyActivityType } from '../../declarations/features/scheduled'
import { ThemeWord } from '../../declarations/features/theme'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { inks, outlines } from '../../declarations/presentation'
import { Handler, type Label } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { GridTipObject } from '../../ui/GridTipObject'
import { ScreenAdaptation } from '../../ui/layout/ScreenAdaptation'
import { AddEnds, AddSides } from '../../ui/layout/Sides'
import { SetIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import { ShowTimeLeft } from '../../ui/widgets/Countdown'
import { QuestionDialog } from '../../ui/windows/QuestionDialog'
import type { ActivityThemeBase } from './ActivityThemeBase'
import type { ActivityThemeCtrl } from './ActivityThemeCtrl'
import { GetThemeTable, GetWord } from './ActivityThemeData'
import { Dress, KeyOf, type Look, SkinIn } from './looks'

export const FRAME = 'ActivityThemeBGView'

const GIFTS = DailyActivityType.DAT_ACTIVITY_THEME_CHARGE_GIFT
const MOST_TABS = 4
const TAB_SIZE = 22

const WINDOW_TABS = { width: 158, chosen: 'activity_theme/btn_1.png', other: 'activity_theme/btn_2.png' }
const TABS = {
  1: WINDOW_TABS,
  2: WINDOW_TABS,
  3: { width: 151, chosen: 'activity_theme_bg/img_tab.png', other: 'activity_theme_bg/jiugong_63.png' },
}

/** In a window a tab bears its name, on the full screen its picture. */
type TabCell = ActivityThemeBGViewListTabBtnCell & Partial<ActivityThemeBGView3ListTabBtnCell>

/** The scenes of all looks have the same members. */
export interface ActivityThemeBGView extends ActivityThemeBGViewScene {}

/** The theme's window in any look: a tab for each activity that ran when it opened, the time left and a counter. */
export class ActivityThemeBGView extends H5BaseView {
  private tabs: ActivityThemeBase[] = []
  private theme = 0
  private current?: ActivityThemeBase
  private hosted_key: string | null = null
  private item_tip_obj?: GridTipObject

  constructor(
    private readonly ctrl: ActivityThemeCtrl,
    private readonly theme_look: Look,
  ) {
    super(KeyOf(FRAME, theme_look))
    this.depth = ConfigUIDepth.UI_MID
    this.is_need_black_bg = this.is_need_close_bg = true
  }

  /** An open window switches to the kind's tab. */
  override OpenView(kind?: DailyActivityType): void {
    if (!this.is_open) this.tabs = this.ctrl.GetOpenActivityList()
    const tab = this.tabs.find(({ activity_type }) => activity_type === kind) ?? this.tabs[0]
    if (tab === this.current && tab) return
    this.current = tab
    if (this.is_open) this.OpenTab()
    else super.OpenView()
  }

  override InitUI(): void {
    const theme = this.ctrl.GetActivityTheme()
    this.theme = theme
    const title = GetThemeTable()?.theme_info[theme]?.title_icon
    if (this.theme_look === 3) this.FillScreen(theme)
    Dress(this, theme)
    SetIcon(this.img_title, title ? `${Global.UIIconDirPath}title_font/${title}.png` : '')
    this.InitTabBtn()
    this.OpenTab()
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.Tap(this.btn_tip, () => UICreater.CreateLocalView(QuestionDialog, this.current!.question_key!).OpenView())
  }

  override RemoveFromStage(): void {
    UICreater.DestroyView(this.hosted_key)
  }

  UpdateView(): void {
    const { ctrl, current } = this
    const theme = ctrl.GetActivityTheme()
    // After a reconnect another theme may run in the same look, or none.
    if (theme ? theme !== this.theme : !ctrl.GetOpenActivityList().length) {
      ctrl.CloseActivityThemeView()
      return
    }
    this.list_tab_btn.refresh()
    // Its definition comes again after a reconnect. Until then all stays as it was.
    if (current?.IsActivityOpen() && !current.GetActivityIndexData()) return
    this.UpdateActivityTime()
    this.UpdateBoxItem()
  }

  /** The land keeps its size, since the pages stand in it. */
  private FillScreen(theme: number): void {
    const { height, skin } = this.img_bg
    this.img_bg.y = ScreenAdaptation.GetScreenCenterPoint(this)!.y - height / 2
    const GetSide = (side: string) => SkinIn(theme, skin.replace('.png', `_${side}.png`))
    AddSides(this.img_bg, GetSide('left'), GetSide('right'))
    AddEnds(this.img_bg, SkinIn(theme, skin))
  }

  /** Fewer tabs keep the row's right end. */
  private InitTabBtn(): void {
    const list = this.list_tab_btn
    const spare = (MOST_TABS - this.tabs.length) * TABS[this.theme_look].width
    list.x += spare
    list.width -= spare
    list.render = new Handler(this, this.UpdateItem)
    list.items = this.tabs
  }

  private OpenTab(): void {
    UICreater.DestroyView(this.hosted_key)
    this.hosted_key = this.current?.view_key ?? null
    if (this.hosted_key) UICreater.OpenView(this.hosted_key, this.box_child, this)
    this.btn_tip.visible = QuestionDialog.CheckQuestionType(this.current?.question_key)
    this.UpdateView()
  }

  private UpdateItem({ btn_tab, img_tip, lab_name, img_tab }: TabCell, index: number): void {
    const tab = this.tabs[index]!
    const kind = tab.activity_type
    const is_chosen = tab === this.current
    btn_tab.skin = TABS[this.theme_look][is_chosen ? 'chosen' : 'other']
    img_tip.visible = this.ctrl.IsActivityOpen(kind) && tab.GetRemind()
    if (img_tab) img_tab.skin = `activity_theme_bg/${GetThemeTable()?.tab_res_name[kind]}.png`
    if (lab_name) WriteTabName(lab_name, GetThemeTable()?.tab_name[kind] ?? '', is_chosen)
    btn_tab.off('tap', this).on('tap', this, () => this.SwitchTab(tab))
  }

  private SwitchTab(tab: ActivityThemeBase): void {
    if (tab === this.current) return
    SoundManager.GetInstance().PlayUISound()
    if (this.ctrl.IsActivityOpen(tab.activity_type)) this.OpenView(tab.activity_type)
    else Toast(GetThemeTable()?.tip_words[1] ?? '')
  }

  private UpdateActivityTime(): void {
    const { lab_time, current } = this
    const left = current?.IsActivityOpen() ? current.GetRemainTimeNum() : 0
    ShowTimeLeft(lab_time, TimeUtil.ServerTime() + left, GetWord(ThemeWord.EndsAfter), GetWord(ThemeWord.Ended))
  }

  private UpdateBoxItem(): void {
    const item_id = this.current?.GetLeftTopBoxItem()
    this.box_item.visible = !!item_id
    if (!item_id) return
    const tip = (this.item_tip_obj ??= new GridTipObject(this.box_item, item_id))
    tip.ChangeGridTipInfo(item_id, PublicClass.BagCtrl.GetInstance().GetBagItemNumById(item_id))
    tip.ShowAddBtn(this.ctrl.IsActivityOpen(GIFTS))
    tip.BindAddBtnClickEvent(() => this.ctrl.OpenActivityThemeView(GIFTS))
  }
}

function WriteTabName(label: Label, name: string, is_chosen: boolean): void {
  const style = UIFontStyleTemp.SetColorSize(is_chosen ? inks.onDark : inks.first, TAB_SIZE)
  const title = name.charAt(0).toUpperCase() + name.slice(1)
  SetLabelString(label, title, is_chosen ? style.SetStroke(outlines.gold) : style)
}
