import { DrawWord, RaceWord } from '../../../declarations/features/rank_race'
import { GameUtil } from '../../../platform/GameUtil'
import { UICreater } from '../../../ui/base/UICreater'
import { CommonBGDialog } from '../../../ui/windows/CommonBGDialog'
import { CommonBGView, type SubTab } from '../../../ui/windows/CommonBGView'
import { KaiFuRankDrawRecordView } from './KaiFuRankDrawRecordView'
import { KaiFuRankDrawView } from './KaiFuRankDrawView'
import { KaiFuRankRewardView } from './KaiFuRankRewardView'
import type { KaifuRankData } from './KaifuRankData'
import { KaifuRankGiftView } from './KaifuRankGiftView'
import { KaifuRankRankView } from './KaifuRankRankView'
import { KaifuRankTargetView } from './KaifuRankTargetView'
import { KaifuRankTaskView } from './KaifuRankTaskView'

export enum Screen {
  Window = 'KaifuRankBGView',
  /** For a theme without gifts. */
  ShortWindow = 'KaifuRankBGView_1',
  Targets = 'KaifuRankTargetView',
  Rewards = 'KaiFuRankRewardView',
  Rank = 'KaifuRankRankView',
  Draw = 'KaiFuRankDrawView',
  Gifts = 'KaifuRankGiftView',
  Records = 'KaiFuRankDrawRecordView',
  RecordsDialog = 'KaiFuRankDrawRecordBGView',
  Tasks = 'KaifuRankTaskView',
  TasksDialog = 'KaifuRankTaskBGDialog',
}

export const TABS = [Screen.Targets, Screen.Rewards, Screen.Rank, Screen.Draw, Screen.Gifts]
const HEIGHT = 889
const BOARD = 'kaifu_rank'

export function RegisterScreens(data: KaifuRankData): void {
  const tabs = TABS.map((key, word): SubTab => [key, undefined, data.GetTabWords(word), HEIGHT, 'QT_KAIFU_RANK'])
  const before = (tab: Screen) => tabs.slice(0, TABS.indexOf(tab))
  UICreater.RegisterView(Screen.Targets, KaifuRankTargetView, data)
  UICreater.RegisterView(Screen.Rewards, KaiFuRankRewardView, data)
  UICreater.RegisterView(Screen.Rank, KaifuRankRankView, data)
  UICreater.RegisterView(Screen.Draw, KaiFuRankDrawView, data)
  UICreater.RegisterView(Screen.Gifts, KaifuRankGiftView, data)
  UICreater.RegisterView(Screen.Window, CommonBGView, GameUtil.IsWXSDKShowPay() ? tabs : before(Screen.Gifts), BOARD)
  UICreater.RegisterView(Screen.ShortWindow, CommonBGView, before(Screen.Draw), BOARD)
  UICreater.RegisterView(Screen.Records, KaiFuRankDrawRecordView)
  UICreater.RegisterView(Screen.RecordsDialog, CommonBGDialog, [
    Screen.Records,
    data.GetDrawWords(DrawWord.RecordsTitle),
    464,
    681,
  ])
  UICreater.RegisterView(Screen.Tasks, KaifuRankTaskView, data)
  UICreater.RegisterView(Screen.TasksDialog, CommonBGDialog, [
    Screen.Tasks,
    data.GetWords(RaceWord.TasksTitle),
    593,
    856,
  ])
}
