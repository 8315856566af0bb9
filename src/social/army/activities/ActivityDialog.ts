/*
 * Gives the army's skill, task and boss windows their common behaviour: a close button, a redraw
 * on display and a way to send a request. A subclass supplies UpdateView and can call Request from
 * its buttons.
 */
import type { ArmyBossViewScene, ArmySkillDialogScene, ArmyTaskDialogScene } from '../../../../generated/scenes'
import { UISoundType } from '../../../core/SoundManager'
import { ConfigDialogDepth } from '../../../declarations/depths'
import type { ArmyReqType } from '../../../declarations/features/army'
import { H5BaseDialog } from '../../../ui/base/H5BaseDialog'
import { ctrl } from '../screen_parts'

type Scenes = ArmyBossViewScene | ArmySkillDialogScene | ArmyTaskDialogScene
export interface ActivityDialog extends Pick<Scenes, keyof Scenes> {}

/** What skills, tasks and boss share: one request at a time, and a whole redraw with each answer. */
export abstract class ActivityDialog extends H5BaseDialog {
  constructor(scene_name: string, depth: number = ConfigDialogDepth.UID_POPUP) {
    super(scene_name)
    this.depth = depth
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, () => this.CloseDialog(), UISoundType.UI_COMMON_VIEW)
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  /**
   * Has to draw from the current data alone, since it also runs on display, before any request was
   * made.
   */
  abstract UpdateView(): void

  /**
   * The request is passed as a function, so SendOnce decides whether it is sent at all.
   */
  protected Request(type: ArmyReqType, param = 0): void {
    this.SendOnce(() => ctrl().CSArmyReq(type, param))
  }
}
