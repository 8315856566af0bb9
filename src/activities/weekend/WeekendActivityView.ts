/*
 * Frames the four weekend tabs in one window and keeps the red dots on their buttons. `TABS` ties
 * each server-side type to its view key, word and picture, and both the constructor and
 * `UpdateView` read it.
 */
import { ViewType, WeekendWord } from '../../declarations/features/weekend'
import { PublicClass } from '../../declarations/PublicClass'
import { ShowDot } from '../../ui/ShowDot'
import { type PosterTab, PosterWindow } from '../../ui/widgets/poster/PosterWindow'
import type { WeekendActivityData } from './WeekendActivityData'

export const TABS = [
  { type: ViewType.Sign, view_key: 'WeekendSignView', word: WeekendWord.Sign, gizmo: 'sign' },
  { type: ViewType.Exchange, view_key: 'WeekendExchangeView', word: WeekendWord.Exchange, gizmo: 'exchange' },
  { type: ViewType.Recharge, view_key: 'WeekendRechargeView', word: WeekendWord.Recharge, gizmo: 'recharge' },
  { type: ViewType.Consume, view_key: 'WeekendConsumeView', word: WeekendWord.Consume, gizmo: 'consume' },
]

export class WeekendActivityView extends PosterWindow {
  constructor(data: WeekendActivityData) {
    super(
      'WeekendActivityView',
      TABS.map(
        ({ view_key, word, gizmo }): PosterTab => [
          view_key,
          data.GetWords(word),
          `res/icon/weekend/gizmo_${gizmo}.png`,
        ],
      ),
    )
  }

  /**
   * The dots are set here, not in the constructor, since they need the tab buttons.
   */
  override OnNextFrame(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    for (const { view_key, type } of TABS) {
      // A tab whose button is not found is passed over, and the others still get their dots.
      const button = this.GetTabButtonByView(view_key)
      if (button) ShowDot(button, PublicClass.WeekendActivityCtrl.GetInstance().GetTabRemind(type))
    }
  }
}
