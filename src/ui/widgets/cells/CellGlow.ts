import { assign, type UiNode } from '../../../engine'
import { EffectHolder } from '../models/EffectHolder'

const NAME = 'grid_effect'
const CELL_MIDDLE = [49, 50] as const

/** Lets an animation of an effect shine on the cell in a holder. Without one, what shone there before goes out. */
export function ShowCellGlow(holder: UiNode, effect_name: string, animation: string | undefined): void {
  let glow = holder.find(NAME) as EffectHolder | null
  if (!animation) {
    glow?.clear()
    return
  }
  if (!glow) {
    glow = assign(new EffectHolder(), { name: NAME, depth: 10 }).moveTo(...CELL_MIDDLE)
    holder.add(glow)
  }
  glow.Play(effect_name, effect => effect.play(animation, true))
}
