/*
 * A base for windows that leave by themselves. InitUI lays a backdrop under the content, and a tap
 * on it leads to End; CountdownCloseView starts a loop that counts the shared seconds down to the
 * same End. What End does is left to the subclass, which also calls OpenOnStage to get on the
 * stage and ShowItems to fill itself with cells.
 */
import type {
  ArenaResultViewScene,
  BattleResultViewScene,
  FightPetExploreFBResultViewScene,
  GetNewItemViewScene,
  GetTaskItemViewScene,
} from '../../../../generated/scenes'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { Lan } from '../../../core/text/Language'
import { type UIFontStyle, UIFontStyleTemp } from '../../../core/text/UIFontStyle'
import { ConfigGlobalDepth } from '../../../declarations/depths'
import { Global } from '../../../declarations/Global'
import { PublicClass } from '../../../declarations/PublicClass'
import { inks, outlines } from '../../../declarations/presentation'
import { clock, Handler, stage, type UiNode } from '../../../engine'
import type { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../base/H5BaseView'
import { AddBackdrop } from '../../layout/Backdrop'
import type { GridObjectBase } from '../cells/GridObjectBase'
import { EffectHolder } from '../models/EffectHolder'
import { AdaptUIScale } from '../OverlayRoot'

const COUNTDOWN_WORD = 40008
const CLOSE_WORD = 40013

const hint = (): UIFontStyle => UIFontStyleTemp.SetColorSize(inks.onDark, 22).SetStroke(outlines.dark)

type RewardScenes = FightPetExploreFBResultViewScene | GetNewItemViewScene | GetTaskItemViewScene
type Scenes = RewardScenes | ArenaResultViewScene | BattleResultViewScene
export interface RewardPopup extends Pick<Scenes, keyof Scenes>, Pick<RewardScenes, 'lab_down'> {}

/** Shows what came, over everything: it ends with a tap beside its content or when its seconds have run out. */
export abstract class RewardPopup extends H5BaseView {
  protected readonly effect = new EffectHolder()
  private seconds = 0

  constructor(
    scene_name: string,
    private readonly backdrop_alpha = Global.ViewBgAlpha,
  ) {
    super(scene_name)
    this.is_undisturbed = true
    this.depth = ConfigGlobalDepth.GLOBAL_JIESUAN
  }

  /**
   * Reached by a tap or by the countdown. Only the countdown has stopped its loop by then; after a
   * tap the loop is still running on entry.
   */
  protected abstract End(): void

  override InitUI(): void {
    this.moveTo(0, 0)
    const tap = new Handler(this, this.End)
    AddBackdrop(this, { depth: -1, color: Global.ViewBgColor, alpha: this.backdrop_alpha, tap })
    AdaptUIScale(this.base_box)
    // Over a dark sheet without borders the middle is that of the whole screen.
    if (!Global.FIT_HEIGHT) this.base_box.y -= Global.SCREEN_TOP_BORDER / 2
    SetLabelString(this.lab_close, Lan(CLOSE_WORD), hint())
  }

  protected OpenOnStage(): void {
    super.OpenView(stage)
  }

  /**
   * The starting number shows at once and the first tick comes a second later, so 10 ends on the
   * tenth tick.
   */
  protected CountdownCloseView(seconds: number): void {
    this.seconds = seconds
    this.ShowSeconds(seconds)
    clock.loop(1000, this, this.CountDown)
  }

  private CountDown(): void {
    this.seconds--
    // Zero is never shown: the tick that takes 1 to 0 ends the popup instead.
    if (this.seconds > 0) {
      this.ShowSeconds(this.seconds)
      return
    }
    // Cleared before End, because End may start a new countdown on this same popup, and a later
    // clear would stop that one too.
    clock.clear(this, this.CountDown)
    this.End()
  }

  protected ShowSeconds(seconds: number): void {
    SetLabelString(this.lab_down, Lan(COUNTDOWN_WORD, seconds), hint())
  }

  protected ShowItems(parent: UiNode, items: readonly ItemCommonInfo[]): GridObjectBase[] {
    const grids = PublicClass.GridPoolManager.GetInstance().ShowItems(this, parent, items)
    for (const grid of grids) grid.SetDefaultClickEvent()
    return grids
  }
}
