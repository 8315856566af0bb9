/*
 * Lets the player type a new name for one scheme and sends it to the controller. The button and
 * the input's submit event both lead to OnUpdateClick, which passes a non-empty text through the
 * language filter; the filter calls OnChangeName, where the length is checked, the request sent
 * and the view closed.
 */
import type { StarStoneSchemeNameViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { StarWord } from '../../../declarations/features/star_stones'
import { SysInfoType } from '../../../declarations/messages'
import { MAX_NAME_LENGTH, NameLength } from '../../../declarations/names'
import { LanguageFilter } from '../../../social/chat/LanguageFilter'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteLines } from '../../../ui/layout/FitText'
import { BindKeyBoard, UnBindKeyBoard } from '../../../ui/layout/KeyBoard'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { Toast } from '../../../ui/Toast'
import type { StarStoneCtrl } from '../StarStoneCtrl'
import type { StarStoneData } from '../StarStoneData'
import { Word } from '../widgets/screen_parts'

const Warn = (word: StarWord) => Toast(Word(word), SysInfoType.WARNING)

export interface StarStoneSchemeNameView extends StarStoneSchemeNameViewScene {}

/** Renames one scheme. */
export class StarStoneSchemeNameView extends H5BaseView {
  private scheme_index = 0

  constructor(
    private readonly ctrl: StarStoneCtrl,
    private readonly data: StarStoneData,
  ) {
    super('StarStoneSchemeNameView')
  }

  /**
   * Must be called before InitUI, which reads the index once to fill in the current name. Without
   * an argument it picks scheme 0.
   */
  SetSubData(scheme_index = 0): void {
    this.scheme_index = scheme_index
  }

  override InitUI(): void {
    SetButtonTextIcon(this.btn_update, Caption.Rename)
    this.input_name.text = this.data.GetSchemeName(this.scheme_index)
    WriteLines(this.lab_tip, Word(StarWord.TipName))
    BindKeyBoard(this, this.input_name)
  }

  override InitEvent(): void {
    this.Tap(this.btn_update, this.OnUpdateClick)
    this.input_name.on('submit', this, this.OnUpdateClick)
  }

  override RemoveFromStage(): void {
    UnBindKeyBoard(this, this.input_name)
  }

  private OnUpdateClick(): void {
    const name = String(this.input_name.text)
    if (name) LanguageFilter.CommonNameInputFilter(name, this, this.OnChangeName)
    else Warn(StarWord.NameEmpty)
  }

  private OnChangeName(name: string): void {
    // Measures the name that the filter hands back, not the text as typed. A name of exactly
    // MAX_NAME_LENGTH passes; a longer one only warns and leaves the view open for another try.
    if (NameLength(name) > MAX_NAME_LENGTH) {
      Warn(StarWord.NameTooLong)
      return
    }
    this.ctrl.OnResetSchemeNameReq(this.scheme_index, name)
    this.CloseView()
  }
}
