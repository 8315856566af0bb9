/*
 * Lets the player rename the role, with a chain of checks in front of the request. OnUpdateClick
 * runs the checks that need only the typed text and the bag, then hands the name to the language
 * filter. The filter calls OnChangeName, possibly later, which checks length and default name and
 * sends the request. A check that fails leaves the view open, so the player can correct the name
 * and try again.
 */
import type { UpdateRoleNameViewScene } from '../../../generated/scenes'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Lan } from '../../core/text/Language'
import { GetDefaultName } from '../../core/text/TextMarkup'
import { Caption } from '../../declarations/captions'
import { HasReservedCharacter, MAX_NAME_LENGTH, NameLength } from '../../declarations/names'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'
import { LanguageFilter } from '../../social/chat/LanguageFilter'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { GridTipObject } from '../../ui/GridTipObject'
import { BindKeyBoard, UnBindKeyBoard } from '../../ui/layout/KeyBoard'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { CommonInfoDialog2 } from '../../ui/windows/CommonInfoDialog2'
import { Warn } from '../tell'

const WORD_FIRST_IS_FREE = 40035
const WORD_EMPTY = 40037
const WORD_DEFAULT_NAME = 40040
const WORD_TOO_LONG = 40043

const role = () => PublicClass.MainRoleInfo.GetInstance()
/**
 * Falls back to 0 when the table or its rename_item_id is absent; CardCount then asks the bag for
 * item 0.
 */
const CardId = () => JsonConfigManager.GetInstance().GetJson('config_rolecreate')?.rename_item_id ?? 0
const CardCount = () => PublicClass.BagCtrl.GetInstance().GetBagItemNumById(CardId())

export interface UpdateRoleNameView extends UpdateRoleNameViewScene {}
/** The first name that a player chooses is free; the server takes a card for every later one. */
export class UpdateRoleNameView extends H5BaseView {
  constructor() {
    super('UpdateRoleNameView')
  }

  override InitUI(): void {
    if (role().IsHasResetName()) new GridTipObject(this.box_cost, CardId(), CardCount(), 1)
    else this.lab_tip.text = Lan(WORD_FIRST_IS_FREE)
    SetButtonTextIcon(this.btn_update, Caption.Rename)
    this.input_name.text = role().GetMainRoleNickName()
    // Paired with UnBindKeyBoard in RemoveFromStage, which must name the same view and input.
    BindKeyBoard(this, this.input_name)
  }

  override InitEvent(): void {
    this.btn_update.on('tap', this, this.OnUpdateClick)
    this.input_name.on('submit', this, this.OnUpdateClick)
  }

  override RemoveFromStage(): void {
    UnBindKeyBoard(this, this.input_name)
  }

  private OnUpdateClick(): void {
    const name = String(this.input_name.text)
    // The card comes before any look at the name: a player who needs one and has none gets the
    // item's dialog even for an empty name. Trimming serves only the test for emptiness, so spaces
    // around a name go on to the filter.
    if (role().IsHasResetName() && CardCount() < 1) UICreater.CreateLocalView(CommonInfoDialog2, CardId()).OpenView()
    else if (!name.trim()) Warn(WORD_EMPTY)
    else if (HasReservedCharacter(name)) Warn(OwnWord.NameWithSigns)
    else LanguageFilter.CommonNameInputFilter(name, this, this.OnChangeName)
  }

  /** A host's check of the words may answer after the dialog has gone. */
  private OnChangeName(name: string): void {
    if (!this.is_open) return
    // The length is measured on the name that the filter hands back, not on the typed one.
    if (NameLength(name) > MAX_NAME_LENGTH) Warn(WORD_TOO_LONG)
    else if (name === GetDefaultName()) Warn(WORD_DEFAULT_NAME)
    else {
      // The view closes right after sending, without waiting for the server's answer.
      PublicClass.ProtocalRoleOperate.GetInstance().CSRoleChangeName(name)
      this.CloseView()
    }
  }
}
