import { ConfigUIDepth } from '../../../declarations/depths'
import type { RaceWord } from '../../../declarations/features/race'
import type { Label } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { UICreater } from '../../../ui/base/UICreater'
import { WriteWithin } from '../../../ui/layout/FitText'
import { CommonInfoDialog2 } from '../../../ui/windows/CommonInfoDialog2'
import type { RaceActivityData } from './RaceActivityData'
import type { RaceActvityCtrl } from './RaceActvityCtrl'

export const RACE_HELP = 'QT_RACE_ACTIVITY_MAIN_VIEW'

/** A screen of the snail race. */
export class RaceView extends H5BaseView {
  constructor(
    scene_name: string,
    protected readonly ctrl: RaceActvityCtrl,
    protected readonly data: RaceActivityData,
  ) {
    super(scene_name)
    this.depth = ConfigUIDepth.UI_MID
  }

  protected Write(label: Label, word: RaceWord, ...args: unknown[]): void {
    WriteWithin(label, this.data.GetWords(word, ...args))
  }

  protected ShowTicket(): void {
    UICreater.CreateLocalView(CommonInfoDialog2, this.data.GetBasicConfig('ticket_item_id')).OpenView()
  }
}
