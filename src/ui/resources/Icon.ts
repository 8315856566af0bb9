import { Global } from '../../declarations/Global'
import { assign, type Button, ignoreTaps, Picture } from '../../engine'
import { DOUBLE_TAP } from '../DoubleTap'
import { ConfigPreLoad } from './ConfigPreLoad'
import { UIResourceManager } from './UIResourceManager'

type Missing = null | undefined

/** A counted picture that a component uses. `skin` is what `SetIcon` has given it: nothing until the file is there. */
interface Use {
  path: string
  skin: string
}

const taken = new WeakMap<Picture, Use>()
const watched = new WeakSet<Picture>()

export function CheckIsPubIconRes(skin_path: string): boolean {
  return ConfigPreLoad.GetPubIconRes().includes(skin_path)
}

const IsCounted = (path: string): boolean =>
  (path.includes(Global.UIIconDirPath) || path.includes(Global.UIWeapon02DirPath)) && !CheckIsPubIconRes(path)

/** Icons leave memory once no component shows them, so a destroyed component gives its own back first. */
function WatchDestroy(comp: Picture): void {
  if (watched.has(comp)) return
  watched.add(comp)
  const { destroy } = comp
  comp.destroy = (...args) => {
    DisposeIcon(comp)
    destroy.apply(comp, args)
  }
}

/** Shows a picture, at once or when it has arrived; an empty path shows nothing. */
export function SetIcon(comp: Picture | Missing, skin_path: string | Missing): void {
  if (!comp || comp.destroyed || skin_path === null || skin_path === undefined) return
  const held = taken.get(comp)
  if (held ? held.path === skin_path && held.skin === comp.skin : comp.skin === skin_path) return
  DisposeIcon(comp)
  if (!IsCounted(skin_path)) {
    comp.skin = skin_path
    return
  }
  WatchDestroy(comp)
  const use = { path: skin_path, skin: '' }
  taken.set(comp, use)
  UIResourceManager.GetInstance().LoadAtlas(skin_path, comp, () => {
    if (taken.get(comp) === use && comp.skin === use.skin) comp.skin = use.skin = skin_path
  })
}

/** Clears a component's picture and gives it back. */
export function DisposeIcon(comp: Picture | Missing): void {
  if (!comp) return
  const path = taken.get(comp)?.path
  taken.delete(comp)
  if (path) UIResourceManager.GetInstance().ClearAtlas(path)
  if (!comp.destroyed) comp.skin = ''
}

const CAPTION = 'title_icon'

/**
 * Writes a button's caption, which is a picture in the player's language. With a new one the button does something else,
 * so it takes no taps until the player can have seen it.
 */
export function SetButtonTextIcon(
  btn: Button | Missing,
  txt_res_name: string | Missing,
  center_x = 0,
  center_y = 0,
): void {
  if (!btn || btn.destroyed || txt_res_name === null || txt_res_name === undefined) return
  let caption = btn.find(CAPTION) as Picture | null
  if (!caption) {
    if (!txt_res_name) return
    caption = assign(new Picture(), { name: CAPTION, centerX: center_x, centerY: center_y })
    btn.add(caption)
  }
  const before = taken.get(caption)?.path
  const path = txt_res_name && `${Global.UIIconDirPath}title_btn/${txt_res_name}.png`
  if (before && before !== path) ignoreTaps(btn, DOUBLE_TAP)
  SetIcon(caption, path)
}
