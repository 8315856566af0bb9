import { Global } from '../../declarations/Global'
import type { UiNode } from '../../engine'
import { UIResourceManager } from './UIResourceManager'

/** Keeps an atlas loaded while a widget lives, in whatever screen it stands. */
export function HoldAtlas(widget: UiNode, name: string): void {
  const path = `${Global.UIAtlasDirPath}${name}.atlas`
  UIResourceManager.GetInstance().LoadAtlas(path, widget, () => {})
  const { destroy } = widget
  widget.destroy = (...args) => {
    if (!widget.destroyed) UIResourceManager.GetInstance().ClearAtlas(path)
    destroy.apply(widget, args)
  }
}
