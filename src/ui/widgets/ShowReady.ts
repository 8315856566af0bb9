import type { Button } from '../../engine'

/** The wooden button of each size of the kit; its skin's name ends in the size. */
const WOOD: Record<string, string> = { '': 'btn-wood', _s: 'btn1-3_s', _xs: 'btn-wood_xs' }

const own_skins = new WeakMap<Button, string>()

/**
 * Shows whether a tap does now what the button says. While something is missing the button is wooden, and a tap has to
 * tell what and how many. Gray is for what is closed.
 */
export function ShowReady(btn: Button, is_ready: boolean): void {
  const own = own_skins.get(btn) ?? btn.skin
  own_skins.set(btn, own)
  btn.skin = is_ready ? own : `rsl_img/${WOOD[/_x?s(?=\.png)/.exec(own)?.[0] ?? '']}.png`
}
