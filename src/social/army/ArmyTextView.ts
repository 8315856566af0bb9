/*
 * Holds what the army's forms for a name or a notice have in common: take the text, trim it, check
 * it and go on if it passes. The button and the input's submit event both lead to Confirm, which a
 * subclass supplies. From there it can call CheckName for a name, or Filter alone for other text,
 * and hand over what to do on success.
 */
import type { ArmyChangeNoticeViewScene, ArmyCreateViewScene, ArmyRenameViewScene } from '../../../generated/scenes'
import { ArmyWord } from '../../declarations/features/army'
import { SysInfoType } from '../../declarations/messages'
import { MAX_NAME_LENGTH, NameLength } from '../../declarations/names'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { BindKeyBoard, UnBindKeyBoard } from '../../ui/layout/KeyBoard'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { LanguageFilter } from '../chat/LanguageFilter'
import { Say } from './screen_parts'

type Scenes = ArmyChangeNoticeViewScene | ArmyCreateViewScene | ArmyRenameViewScene
/**
 * Merged with the class below, this gives it the scenes' nodes without declaring fields. The keys
 * of a union are those that its members share, so a node used here must exist in all three scenes.
 */
export interface ArmyTextView extends Pick<Scenes, keyof Scenes> {}

/** A form with one text and one button. A refusal leaves it open with its text. */
export abstract class ArmyTextView extends H5BaseView {
  constructor(
    scene_name: string,
    private readonly caption: string,
  ) {
    super(scene_name)
  }

  override InitEvent(): void {
    const confirm = () => this.Confirm(this.txt_input.text.trim())
    SetButtonTextIcon(this.btn_ok, this.caption)
    this.Tap(this.btn_ok, confirm)
    this.txt_input.on('submit', this, confirm)
    BindKeyBoard(this, this.txt_input)
  }

  /**
   * Takes the same pair of arguments as BindKeyBoard in InitEvent, so that the binding ends with
   * the form.
   */
  override RemoveFromStage(): void {
    UnBindKeyBoard(this, this.txt_input)
  }

  protected abstract Confirm(text: string): void

  /** Some hosts answer later, when the form may have closed. */
  protected Filter(text: string, passed: () => void): void {
    LanguageFilter.CommonNameInputFilter(text, this, () => this.is_open && passed())
  }

  /**
   * An empty name is refused before the filter is asked, and the length is measured only after the
   * filter has passed it. A name of exactly MAX_NAME_LENGTH is accepted.
   */
  protected CheckName(name: string, passed: () => void): void {
    const measure = () => (NameLength(name) > MAX_NAME_LENGTH ? Warn(ArmyWord.NameTooLong) : passed())
    if (name) this.Filter(name, measure)
    else Warn(ArmyWord.NameMissing)
  }
}

export const Warn = (word: ArmyWord, ...args: unknown[]): void => Say(word, SysInfoType.WARNING, ...args)
