/*
 * Gives the tabs of the race their common behaviour. When a tab is displayed, OnDisplay names the
 * window, starts the countdown and then calls the tab's own UpdateView. Tabs with a banner call
 * UpdateBanner from there. Requests and shared actions go through server and ctrl, which look up
 * the instance at each call.
 */
import type {
  KaiFuRankDrawViewScene,
  KaiFuRankRewardViewScene,
  KaifuRankGiftViewScene,
  KaifuRankRankViewScene,
  KaifuRankTargetViewScene,
} from '../../../../generated/scenes'
import { Lan } from '../../../core/text/Language'
import { RaceWord } from '../../../declarations/features/rank_race'
import { PublicClass } from '../../../declarations/PublicClass'
import type { Label, Picture } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetIcon } from '../../../ui/resources/Icon'
import { ShowTimeLeft } from '../OpeningTab'
import type { KaifuRankData } from './KaifuRankData'
import { ProtocalKaifuRank } from './ProtocalKaifuRank'

export const ctrl = () => PublicClass.KaifuRankCtrl.GetInstance()
export const server = () => ProtocalKaifuRank.GetInstance()

/**
 * Keys of a union are those that all its members share. RaceTab can thus use lab_time, while the
 * parts of the banner have to be handed to UpdateBanner.
 */
type Scenes =
  | KaiFuRankDrawViewScene
  | KaiFuRankRewardViewScene
  | KaifuRankGiftViewScene
  | KaifuRankRankViewScene
  | KaifuRankTargetViewScene
export interface RaceTab extends Pick<Scenes, keyof Scenes> {}

/** A tab of the rank race: it names the window after the theme, and counts down to the race's end. */
export abstract class RaceTab extends H5BaseView {
  /**
   * A subclass sets its own word after the base constructor has returned, so it must not be read
   * there.
   */
  protected readonly time_word: RaceWord = RaceWord.Time

  constructor(
    scene_name: string,
    protected readonly data: KaifuRankData,
  ) {
    super(scene_name)
  }

  abstract UpdateView(): void

  /**
   * A tab that overrides this has to call it, or it gets no title, countdown or content.
   */
  override OnDisplay(): void {
    ctrl().LoadTitle()
    ShowTimeLeft(this.lab_time, this.data.GetEndTime(), this.data.GetWords(this.time_word))
    this.UpdateView()
  }

  /** For a tab whose scene has a `raceBanner`. */
  protected UpdateBanner({ img_banner, lab_own_value }: { img_banner: Picture; lab_own_value: Label }): void {
    const { data } = this
    const type = data.GetActivityRankType()
    const title = data.GetTitle(type)
    const own = Lan(data.GetWords(RaceWord.OwnValue), data.GetRankTargetName(type), data.GetValueText())
    // The title is also the name of the picture. Without a title the path stays empty.
    SetIcon(img_banner, title && `res/icon/kaifu_rank/${title}.png`)
    WriteWithin(lab_own_value, own)
  }
}
