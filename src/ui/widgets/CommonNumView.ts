import { HBox, Picture, type UiNode } from '../../engine'

/** Which point of the number stands at the widget's x. */
export type NumAlign = 'left' | 'center' | 'right'

const ANCHORS = { left: 0, center: 0.5, right: 1 }

/** A number with one picture a digit. */
export class CommonNumView extends HBox {
  /** Made on demand and kept. */
  private readonly pic_num: Picture[] = []

  constructor(
    parent: UiNode,
    cur_num = 0,
    private res_path = 'rsl_num',
    private res_name_prefix = '',
    align_type: NumAlign = 'center',
    interval = 0,
  ) {
    super()
    this.space = interval
    this.anchorX = ANCHORS[align_type]
    parent.add(this)
    this.UpdateNumView(cur_num)
  }

  static CreateNum(
    parent: UiNode,
    cur_num?: number,
    res_path?: string,
    res_name_prefix?: string,
    interval?: number,
    align_type?: NumAlign,
  ): CommonNumView {
    return new CommonNumView(parent, cur_num, res_path, res_name_prefix, align_type, interval)
  }

  /** Shows the whole part; what is below 0 shows as 0. */
  UpdateNumView(set_num: number, set_res_path = this.res_path, set_res_name_prefix = this.res_name_prefix): void {
    this.res_path = set_res_path
    this.res_name_prefix = set_res_name_prefix
    const digits = String(set_num > 0 ? Math.floor(set_num) : 0)
    for (const [i, digit] of [...digits].entries()) {
      const pic = (this.pic_num[i] ??= new Picture())
      pic.skin = `${set_res_path}/${set_res_name_prefix}${digit}.png`
      if (!pic.parent) this.add(pic)
    }
    for (const [i, pic] of this.pic_num.entries()) pic.visible = i < digits.length
  }
}
