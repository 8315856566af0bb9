/*
 * Looks up a help text by its key and shows it in a dialog that gets lower when the text is short.
 * OnDisplay writes title and text and trims the height; a press on the text starts a drag that
 * scrolls it until the release. The static methods answer about a key without opening a dialog.
 */
import type { QuestionDialogScene } from '../../../generated/scenes'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { UISoundType } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { ConfigDialogDepth } from '../../declarations/depths'
import { inks } from '../../declarations/presentation'
import { type NodeEvent, stage } from '../../engine'
import { H5BaseDialog } from '../base/H5BaseDialog'
import { SetDialogTitle } from './DialogTitle'

/**
 * An empty key, an absent table and a key the table lacks all give undefined, so callers need one
 * check.
 */
const GetQuestion = (question_type: string | null | undefined) =>
  question_type ? JsonConfigManager.GetInstance().GetJson('minigame/config_question')?.[question_type] : undefined

/** Short texts make the dialog lower, down to this. */
const MIN_HEIGHT = 400

export interface QuestionDialog extends QuestionDialogScene {}

/** Explains the rules of a feature; a long text is dragged. */
export class QuestionDialog extends H5BaseDialog {
  private move_preY = 0

  constructor(private readonly question_type: string) {
    super('QuestionDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = false
  }

  /** Whether a help text of that key exists. */
  static CheckQuestionType(question_type: string | null | undefined): boolean {
    return !!GetQuestion(question_type)
  }

  /** The screen that explains more than a text can. */
  static GetOtherQuestionView(question_type: string | null | undefined): string | undefined {
    return GetQuestion(question_type)?.view_key
  }

  override InitEvent(): void {
    this.Tap(this.close_btn, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.lbl_desc.on('press', this, ({ x, y }: NodeEvent) => {
      this.move_preY = this.lbl_desc.toLocal(x, y).y
      // Listens on the stage, so the drag goes on when the pointer leaves the text.
      stage.on('move', this, this.Drag).on('release', this, this.EndDrag)
    })
  }

  override OnDisplay(): void {
    const question = GetQuestion(this.question_type)
    if (!question) return
    SetDialogTitle(this.lbl_title, this.title_bg, question.title)
    const style = UIFontStyleTemp.SetColorSize(inks.first, 24)
    const text_height = SetLabelString(this.lbl_desc, question.content.join('\n'), style)
    // A text higher than its label leaves 0 to spare: the dialog keeps its height and the text is
    // scrolled.
    const spare = Math.max(this.lbl_desc.height - text_height, 0)
    this.height = Math.max(this.height - spare, MIN_HEIGHT)
    this.CenterDialog()
  }

  override RemoveFromStage(): void {
    // The stage outlives the dialog, so closing in the middle of a drag has to drop its listeners
    // too.
    this.EndDrag()
  }

  private Drag({ x, y }: NodeEvent): void {
    const at = this.lbl_desc.toLocal(x, y).y
    // A pointer going up from 600 to 550 adds 50, so the text follows it.
    this.lbl_desc.scrollY += this.move_preY - at
    this.move_preY = at
  }

  private EndDrag(): void {
    stage.off('move', this).off('release', this)
  }
}
