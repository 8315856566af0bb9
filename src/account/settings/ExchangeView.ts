/*
 * Takes a typed gift code, sends it with the role's name, id and level, and shows one word for the
 * outcome. The button and the field's submit both lead to Redeem, which warns about an empty field
 * and otherwise sends through SendOnce. The keyboard bound to the field in InitUI is unbound in
 * RemoveFromStage.
 */
import type { ExchangeViewScene } from '../../../generated/scenes'
import { BackState } from '../../declarations/BackState'
import { ConfigPhp } from '../../declarations/ConfigPhp'
import { Caption } from '../../declarations/captions'
import { PublicClass } from '../../declarations/PublicClass'
import { PhpNet } from '../../net/PhpNet'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { BindKeyBoard, UnBindKeyBoard } from '../../ui/layout/KeyBoard'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { Warn } from '../tell'

const WORD_EMPTY = 15180
const WORD_NO_ANSWER = 15182
const WORD_REFUSED = 15187
const ANSWER_WORDS: Partial<Record<string, number>> = {
  [BackState.BS_SUCCESS]: 15188,
  [BackState.BS_NOT_EXIST]: 15184,
  [BackState.BS_ALREADY_GET]: 15183,
  [BackState.BS_TYPE_TIME_FULL]: 15186,
  [BackState.BS_TYPE_ROLE_ALREADY_GET]: 15185,
  [BackState.BS_USE_FREQUENTLY]: 15189,
  [BackState.BS_KAIFU_TIME_ERROR]: 15190,
}

export interface ExchangeView extends ExchangeViewScene {}
/** Hands a gift code to the web backend and tells its answer. The gift itself comes through the game server. */
export class ExchangeView extends H5BaseView {
  constructor() {
    super('ExchangeView')
  }

  override InitUI(): void {
    SetButtonTextIcon(this.btn_update, Caption.Redeem)
    this.input_name.capitalized = false
    BindKeyBoard(this, this.input_name)
  }

  override InitEvent(): void {
    this.btn_update.on('tap', this, this.Redeem)
    this.input_name.on('submit', this, this.Redeem)
  }

  override RemoveFromStage(): void {
    UnBindKeyBoard(this, this.input_name)
  }

  private Redeem(): void {
    const card = String(this.input_name.text)
    if (!card) {
      Warn(WORD_EMPTY)
      return
    }
    const role = PublicClass.MainRoleInfo.GetInstance()
    const id = role.GetMainRoleId().Clone()
    const params = { card, role_name: role.GetMainRoleName(), role_id: id.role_id, level: role.GetLevel() }
    const tell = (_code: unknown, _state: unknown, answer: { code: string } | null) => {
      // An answer that comes once another role plays is dropped, since it concerns the role that
      // asked.
      if (!id.Equal(role.GetMainRoleId())) return
      // Null or a bare string counts as no answer. An object is looked up by its code, so
      // BS_NOT_EXIST gives 15184, and a code not listed in ANSWER_WORDS gives WORD_REFUSED.
      Warn(answer && typeof answer === 'object' ? (ANSWER_WORDS[answer.code] ?? WORD_REFUSED) : WORD_NO_ANSWER)
    }
    this.SendOnce(() => PhpNet.RequestPhp(ConfigPhp.GiftSite, false, params, null, tell))
  }
}
