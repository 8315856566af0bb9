/*
 * Puts a title picture and a row of digit pictures side by side, and leaves the drawing of the
 * digits to a `CommonNumView`.
 */
import { assign, HBox, Picture, type UiNode } from '../../engine'
import { CommonNumView } from './CommonNumView'

const NUM_INTERVAL = 3
const NUM_POS_Y = 3
const DIGIT_INTERVAL = -2
const HEIGHT = 28

/** The fighting capacity behind its title; both are centred on the widget's x. */
export class FightingCapacityNumView extends HBox {
  private readonly num_view: CommonNumView

  constructor(parent: UiNode, cur_num = 0, pos_x = 0, pos_y = 0) {
    super()
    this.space = NUM_INTERVAL
    this.anchorX = 0.5
    this.height = HEIGHT
    this.add(assign(new Picture(), { skin: 'mini_main_ui/fight.png' }))
    // The new view adds itself to this box, so it must be made after the title is added to stand
    // behind it.
    this.num_view = CommonNumView.CreateNum(this, cur_num, 'rsl_num', 'fight_', DIGIT_INTERVAL, 'left')
    this.num_view.top = NUM_POS_Y
    parent.add(this.moveTo(pos_x, pos_y))
  }

  static CreateNum(parent: UiNode, cur_num?: number, pos_x?: number, pos_y?: number): FightingCapacityNumView {
    return new FightingCapacityNumView(parent, cur_num, pos_x, pos_y)
  }

  /**
   * Path and prefix stay as first given; 12.7 shows as 12, and -5 as 0.
   */
  UpdateNumView(set_num: number): void {
    this.num_view.UpdateNumView(set_num)
  }
}
