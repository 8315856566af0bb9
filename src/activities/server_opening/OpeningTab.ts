import type {
  KaifuBoxOpenRewardViewScene,
  KaifuDiscountShopViewScene,
  KaifuGiftViewScene,
  KaifuSevenDaySignupViewScene,
} from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import type { Label, RichText } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { ShowCountdown } from '../../ui/widgets/Countdown'
import type { KaifuActivityData } from './KaifuActivityData'

const WORD_TIME = 1
const TIME_FORMAT = 25

/** The time plate of a poster's banner, which goes when the time is over. */
export function ShowTimeLeft(label: Label | RichText, end_time: number, words: string): void {
  const plate = label.parent!
  plate.visible = end_time > TimeUtil.ServerTime()
  ShowCountdown(label, end_time, { format: TIME_FORMAT, words, done: () => ShowTimeLeft(label, 0, words) })
}

type Scenes =
  KaifuBoxOpenRewardViewScene | KaifuDiscountShopViewScene | KaifuGiftViewScene | KaifuSevenDaySignupViewScene
export interface OpeningTab extends Pick<Scenes, keyof Scenes> {}

/** A tab of the opening days, with their countdown. */
export abstract class OpeningTab extends H5BaseView {
  constructor(
    scene_name: string,
    protected readonly data: KaifuActivityData,
  ) {
    super(scene_name)
  }

  abstract UpdateView(): void

  override OnDisplay(): void {
    ShowTimeLeft(this.rlb_activity_time, this.data.GetEndTime(), this.data.GetWords(WORD_TIME))
    this.UpdateView()
  }
}
