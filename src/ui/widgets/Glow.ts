import type { UiNode } from '../../engine'
import { EffectHolder } from './models/EffectHolder'

const GLOW = 'ui_zuoqishengji'
/** Where the light lies, seen from its effect's origin. */
const LIGHT = { x: 100, width: 280, height: 336 }

/** The light that runs over values which have grown. */
export class Glow extends EffectHolder {
  /** From the top of `first` to the foot of `last`, two rows of one box. */
  Over(first: UiNode, last = first): void {
    const box = first.parent!
    const [wide, foot] = [box.width / LIGHT.width, last.y + last.height]
    box.parent!.add(this.moveTo(box.x - LIGHT.x * wide, box.y + foot).scaleTo(wide, (foot - first.y) / LIGHT.height))
    this.Play(GLOW, effect => effect.play(GLOW))
  }

  /** Over all rows that show. */
  OverAll(box: UiNode): void {
    const rows = box.children.filter(row => row.visible)
    if (rows[0]) this.Over(rows[0], rows.at(-1))
  }
}
