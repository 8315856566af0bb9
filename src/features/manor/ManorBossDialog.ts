/*
 * Shows the manor's bosses as a list in which the boss at manor_boss_layer can be challenged.
 * UpdateView hands the boss table to the list, which draws its rows through UpdateItem, where a
 * row compares its own layer with the current one. A tap sends the challenge through ManorCtrl,
 * which redraws the dialog when the server tells of a new layer.
 */
import type { ManorBossDialogBossListCell, ManorBossDialogScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { ConfigDialogDepth } from '../../declarations/depths'
import { type BossRow, type ManorGood, ManorOptType, ManorWord } from '../../declarations/features/manor'
import { Handler, type UiNode } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { SetIcon } from '../../ui/resources/Icon'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import type { ManorCtrl } from './ManorCtrl'
import type { ManorData } from './ManorData'
import { GetManorTable, GetWord } from './manor_table'

const SHOWN_REWARDS = 3

export interface ManorBossDialog extends ManorBossDialogScene {}
/** The bosses that threaten the manor, to be beaten one after the other. */
export class ManorBossDialog extends H5BaseDialog {
  constructor(
    private readonly ctrl: ManorCtrl,
    private readonly data: ManorData,
  ) {
    super('ManorBossDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  /** For the guide: the boss whose turn it is. */
  get next_btn(): UiNode | undefined {
    // The layer serves as row index, so the rows of manor_boss_info must stand in the order of
    // their layers, from 0.
    return this.boss_list.cellAt(this.data.manor_boss_layer)?.child('challenge_btn')
  }

  override InitUI(): void {
    SetLabelString(this.close_tips_lab, GetWord(ManorWord.CloseHint))
    this.Tap(this.btn_close, () => this.CloseDialog())
    this.boss_list.render = new Handler(this, this.UpdateItem)
    this.UpdateView()
  }

  UpdateView(): void {
    this.boss_list.items = GetManorTable().manor_boss_info
    // Scrolls to one row before the current boss: layer 5 goes to row 4, so the boss beaten last
    // stays in sight, and layer 0 stays at row 0.
    this.boss_list.scrollTo(Math.max(0, this.data.manor_boss_layer - 1))
  }

  private UpdateItem(cell: ManorBossDialogBossListCell<BossRow>): void {
    const [layer, , workers, rewards, quality = 0] = cell.item
    const current = this.data.manor_boss_layer
    for (const name of ['boss_bg', 'head_bg'] as const)
      SetIcon(cell.child(name), `res/icon/manor/${name}${quality}.png`)
    // Layers count from 0 and are shown from 1. The inner brackets matter: without them layer 2
    // would be joined to the text as 21 instead of 3.
    WriteInRow(cell, 'name_lab', Lan(GetWord(ManorWord.BossName + quality), GetWord(ManorWord.BossLayer) + (layer + 1)))
    const hands: ManorGood[] = workers > 0 ? [[GetManorTable().item_worker_id, workers]] : []
    // Workers come last and are cut first: two goods leave them the third place, three goods leave
    // them none.
    const shown = [...rewards.filter(Boolean), ...hands].slice(0, SHOWN_REWARDS)
    ShowRewards(this, cell.child('item_box'), shown, { scale: 0.8, space: 8 })
    const challenge = cell.child('challenge_btn')
    // With the current layer at 2, rows 0 and 1 are cleared, row 2 has the button and the rows
    // from 3 on are locked.
    cell.child('clear_img').visible = layer < current
    cell.child('lock_img').visible = layer > current
    challenge.visible = layer === current
    this.Tap(challenge, () => this.ctrl.OperateOnce(ManorOptType.OT_BOSS_CHALLENGE))
  }
}
