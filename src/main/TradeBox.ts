import { ONE_DAY, TimeUtil } from '../core/TimeUtil'
import { SetLabelString } from '../core/text/LabelStyle'
import { Lan } from '../core/text/Language'
import { UIFontStyleTemp } from '../core/text/UIFontStyle'
import { TRADE_RUNNING } from '../declarations/features/trade'
import { PublicClass } from '../declarations/PublicClass'
import { inks } from '../declarations/presentation'
import type { Label } from '../engine'
import { OnTap } from '../ui/OnTap'
import { HubPart } from './Hub'

const WORD_OPENS_IN = 10014
const WORD_ENDS_IN = 10015
const WORD_SOON = 10016
const WORD_JOIN_IN = 10017
const MINUTES = 16
const HOURS = 24

type Face = 'icon_race_main' | 'icon_question_activity_main' | 'icon_trade_main'
const FACES: Face[] = ['icon_race_main', 'icon_question_activity_main', 'icon_trade_main']

const Countdown = (word: number, seconds: number, format: number) =>
  Lan(word, TimeUtil.GetCountdown(Math.max(seconds, 0), TimeUtil.GetTimeDefaultFormat(format)))

/** The event between servers of the moment: a race that can be joined, else the day's quiz, else the trade. */
export class TradeBox extends HubPart {
  BindTaps(): void {
    const { icon_trade_main, icon_race_main, icon_question_activity_main } = this.view
    OnTap(icon_trade_main, () => {
      const trade = PublicClass.TradeCtrl.GetInstance()
      if (trade.GetData().GetActivityStatusInfo()[0] === TRADE_RUNNING) trade.OpenView()
    })
    OnTap(icon_race_main, () => PublicClass.RaceActvityCtrl.GetInstance().OpenView())
    OnTap(icon_question_activity_main, () => PublicClass.QuestionActivityCtrl.GetInstance().OpenView())
  }

  UpdateTradeBox(): void {
    if (!this.view.is_open) return
    const join_time = GetRaceJoinTime()
    if (join_time > 0) this.ShowRunning('icon_race_main', Countdown(WORD_JOIN_IN, join_time, MINUTES))
    else if (IsQuizDay()) {
      this.ShowRunning('icon_question_activity_main', Countdown(WORD_ENDS_IN, TimeUtil.NextDayInterval(0, 0, 0), HOURS))
    } else this.ShowTrade()
  }

  private ShowTrade(): void {
    const trade = PublicClass.TradeCtrl.GetInstance()
    const [status, open_time, close_time] = trade.CheckSystemOpen() ? trade.GetData().GetActivityStatusInfo() : []
    this.view.box_trade.visible = !!open_time && !!close_time
    if (!open_time || !close_time) return
    const now = TimeUtil.ServerTime()
    if (status === TRADE_RUNNING) {
      this.ShowRunning('icon_trade_main', Countdown(WORD_ENDS_IN, close_time - now, HOURS))
      return
    }
    const wait = open_time - now
    this.Show('icon_trade_main', false)
    const text = wait > ONE_DAY ? Lan(WORD_SOON) : Countdown(WORD_OPENS_IN, wait, HOURS)
    Write(this.view.lbl_trade_open_time, text, inks.onDark, '#414217')
  }

  private ShowRunning(face: Face, text: string): void {
    this.Show(face, true)
    Write(this.view.lbl_trade_end_time, text, '#40E56E', '#154D0F')
  }

  private Show(face: Face, is_running: boolean): void {
    const { box_trade, img_trade_di, lbl_trade_end_time, icon_trade_main } = this.view
    box_trade.visible = true
    for (const other of FACES) this.view[other].visible = other === face
    img_trade_di.visible = !is_running
    lbl_trade_end_time.visible = is_running
    icon_trade_main.width = icon_trade_main.height = is_running ? 96 : 64
  }
}

/** 0 while there is no race. */
function GetRaceJoinTime(): number {
  const race = PublicClass.RaceActvityCtrl.GetInstance()
  const data = race.GetData()
  return race.CheckSystemOpen() && data.IsInActivityTime() ? data.GetJoinTimeLeft() : 0
}

function IsQuizDay(): boolean {
  const quiz = PublicClass.QuestionActivityCtrl.GetInstance()
  return quiz.CheckSystemOpen() && quiz.CheckOpenTime()
}

function Write(label: Label, text: string, color: string, stroke: string): void {
  SetLabelString(label, text, UIFontStyleTemp.SetColorSize(color, 18).SetStroke(stroke))
}
