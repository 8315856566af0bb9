import { Picture, type UiNode } from '../../engine'
import { SetIcon } from '../../ui/resources/Icon'
import { GetThemeTable } from './ActivityThemeData'

export const LOOKS = [1, 2, 3] as const
export type Look = (typeof LOOKS)[number]

/** Themes 1 and 2 have a look of their own; all others share the third. */
export const LookOf = (theme = 0): Look => (theme === 1 || theme === 2 ? theme : 3)

/** The key of a view, and the name of its scene, in a look. */
export const KeyOf = (name: string, look: Look): string => (look === 1 ? name : name + look)

const THIRD_FOLDER = 'activity_theme_3/'

/** The scenes of the third look show theme 3. Any later theme puts its own pictures in their place. */
export function SkinIn(theme: number, skin: string): string {
  const has_own = theme > 3 && GetThemeTable()?.theme_info[theme]
  return has_own ? skin.replace(THIRD_FOLDER, `activity_theme_${theme}/`) : skin
}

export function Dress(node: UiNode, theme = 0): void {
  if (node instanceof Picture && SkinIn(theme, node.skin) !== node.skin) SetIcon(node, SkinIn(theme, node.skin))
  for (const child of node.children) Dress(child, theme)
}
