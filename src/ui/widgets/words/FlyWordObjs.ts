import { SetLabelString } from '../../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../../core/text/UIFontStyle'
import { Global } from '../../../declarations/Global'
import { FlyWordObjType } from '../../../declarations/presentation'
import { assign, Label, Picture, type Timeline, UiNode } from '../../../engine'
import { SetIcon } from '../../resources/Icon'
import { CommonNumView } from '../CommonNumView'

const ATLAS = 'fight_word'

/** A small picture that flies and goes back to its pool. Its parts are made once. */
export abstract class FlyWordObjBase extends UiNode {
  declare pool_obj_id: number | null
  abstract readonly type: FlyWordObjType
  /** Of the present flight. */
  timeline: Timeline | null = null

  Reset(): void {
    this.timeline?.destroy()
    this.timeline = null
    this.depth = 0
    this.scaleTo(1).alpha = 1
  }

  protected override onDestroy(): void {
    this.timeline?.destroy()
  }
}

/** A sign or word with a number behind it. It grows and shrinks about the middle of its number. */
abstract class NumberWordObj extends FlyWordObjBase {
  private readonly prefix = new Picture()
  private num_view: CommonNumView | null = null

  constructor() {
    super()
    this.add(this.prefix)
  }

  /** Without digits the word stands alone and turns about its own middle. */
  protected SetWord(prefix: string, num: number, digits: string | null, x: number, y: number): void {
    if (this.destroyed) return
    this.prefix.skin = `${ATLAS}/${prefix}.png`
    if (digits) {
      this.num_view ??= CommonNumView.CreateNum(this, num, ATLAS, digits, 0, 'left')
      this.num_view.UpdateNumView(num, ATLAS, digits)
      this.num_view.moveTo(x, y)
    }
    if (this.num_view) this.num_view.visible = !!digits
    const num_width = (digits && this.num_view?.width) || 0
    this.pivotX = digits ? x + num_width / 2 : this.prefix.width / 2
    this.width = this.prefix.width + num_width
  }
}

export class DamageWordObj extends NumberWordObj {
  readonly type = FlyWordObjType.Damage

  SetSprite(num: number, prefix: string, num_prefix?: string | null, num_x_offset = 0, num_y_offset = 0): void {
    this.SetWord(prefix, num, num_prefix ?? null, num_x_offset, num_y_offset)
  }
}

/** What a box or a draw gives: a plus and the amount. */
abstract class DropWordObj extends NumberWordObj {
  protected abstract readonly prefix_name: string
  protected abstract readonly digits: string

  SetSprite(num: number, num_x_offset = 20, num_y_offset = 0): void {
    this.SetWord(this.prefix_name, num, this.digits, num_x_offset, num_y_offset)
  }
}

export class ExpDropWordObj extends DropWordObj {
  readonly type = FlyWordObjType.ExpDropWord
  protected readonly prefix_name = 'recover'
  protected readonly digits = 'recover'
}

export class CoinDropWordObj extends DropWordObj {
  readonly type = FlyWordObjType.CoinDropWord
  protected readonly prefix_name = 'thump+'
  protected readonly digits = 'thump'
}

export class InjectSoulDropWordObj extends DropWordObj {
  readonly type = FlyWordObjType.InjectSoulDropWord
  protected readonly prefix_name = 'injectsoul'
  protected readonly digits = 'injectsoul'
}

export class WingExpWordObj extends FlyWordObjBase {
  readonly type = FlyWordObjType.WingExpWord
  private readonly prefix = assign(new Label(), { bold: true, italic: true })

  constructor() {
    super()
    this.add(this.prefix)
  }

  SetText(num: number): void {
    SetLabelString(this.prefix, `+${num}`, UIFontStyleTemp.SetNormalGreen(32))
  }
}

export class HintingDropWordObj extends FlyWordObjBase {
  readonly type = FlyWordObjType.HuntingDropWord
  private readonly show_icon = new Picture()

  constructor() {
    super()
    this.add(this.show_icon)
  }

  SetSprite(icon_path: string): void {
    SetIcon(this.show_icon, icon_path)
  }
}

export class SkillNameWordObj extends FlyWordObjBase {
  readonly type = FlyWordObjType.SkillNameWord
  private readonly img_text = assign(new Picture(), { anchorX: 0.5, anchorY: 0.5 })

  constructor() {
    super()
    this.add(this.img_text)
  }

  SetSprite(res: string): void {
    SetIcon(this.img_text, `${Global.UIIconDirPath}skill_name_fly_word/${res}.png`)
  }
}
