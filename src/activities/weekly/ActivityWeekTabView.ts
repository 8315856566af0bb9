/*
 * Shows the frame around the weekly tabs, with title pictures, level and countdown, for whichever
 * controller it is given. The tabs are fixed when the window is built, while `UpdateView` rewrites
 * the banner and passes the redraw on to the tab views. All values come from the controller's
 * data, so both weekly features can use the same class.
 */
import type { ActivityWeekTabViewScene } from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { GameUtil } from '../../platform/GameUtil'
import { SetIcon } from '../../ui/resources/Icon'
import { ShowTimeLeft } from '../../ui/widgets/Countdown'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { type PosterTab, PosterWindow } from '../../ui/widgets/poster/PosterWindow'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import type { WeekCtrl } from './WeekCtrl'
import { Word } from './WeekData'

const TABS = ['Task', 'Level', 'Shop'] as const
const PICTURES = 'res/icon/activity_week'
const TIME_FORMAT = 21

export const TabKey = (prefix: string, name: 'Tab' | (typeof TABS)[number]): string => `${prefix}${name}View`

/**
 * The shop is left out where paying is hidden. It is the last name, so the others keep their
 * places and their words: Task reads word 1, Level 2 and Shop 3.
 */
function GetTabs(ctrl: WeekCtrl): PosterTab[] {
  return TABS.filter(name => name !== 'Shop' || GameUtil.IsWXSDKShowPay()).map((name, place) => [
    TabKey(ctrl.prefix, name),
    ctrl.GetData().config?.tab_words[place + 1] ?? '',
    `${PICTURES}/gizmo_${name.toLowerCase()}.png`,
  ])
}

/**
 * Leaves out the names `PosterWindow` already declares, so that the merged types do not clash.
 */
export interface ActivityWeekTabView extends Omit<ActivityWeekTabViewScene, keyof PosterWindow> {}

/** The window of either weekly feature: the week's banner, level and time, above its tasks, steps and packs. */
export class ActivityWeekTabView extends PosterWindow {
  private readonly effect = new EffectHolder()

  constructor(private readonly ctrl: WeekCtrl) {
    super('ActivityWeekTabView', GetTabs(ctrl))
  }

  override InitUI(): void {
    super.InitUI()
    this.box_effect.add(this.effect)
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, this.ctrl.close_sound)
  }

  UpdateView(): void {
    // The definition comes again after a reconnect. Until then all stays as it was.
    if (this.ctrl.GetData().IsAwaited()) return
    this.SetActivityInfo()
    // A redraw asked for the window alone thus reaches its tabs too.
    Redraw(...this.tab_btn_config_list.map(([view_key]) => view_key))
  }

  PlayEffect(): void {
    this.effect.Play('ui_bujizhou', effect => effect.play('ui_dengjitisheng'))
  }

  protected override ShowTab(): void {
    super.ShowTab()
    this.SetActivityInfo()
  }

  private SetActivityInfo(): void {
    const data = this.ctrl.GetData()
    SetLabelString(this.lbl_cur_level, data.GetWords(Word.Level, data.week_level))
    // A type without pictures of its own keeps the scene's.
    if (data.GetCurIconRes()) {
      const { week_type } = data.GetWeek()
      SetIcon(this.img_title, `${PICTURES}/title${week_type}.png`)
      SetIcon(this.bottom_bg, `${PICTURES}/bg${week_type}.png`)
    }
    // The data gives seconds left, the countdown wants an end time. With 0 left, as when no week
    // runs, the end is now and the ended text applies.
    const end_time = TimeUtil.ServerTime() + data.GetRemainTimeNum()
    const [time_left, ended] = [data.GetWords(Word.TimeLeft), data.GetWords(Word.Ended)]
    ShowTimeLeft(this.lbl_activity_time, end_time, time_left, ended, TIME_FORMAT)
  }
}
