import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, type UiNode } from '../../engine'

/** Fits a node of the design size to the screen: scaled with the screens, centred where the device leaves room. */
export function AdaptUIScale(node: UiNode): void {
  const { UI_SCALE, FIT_HEIGHT, ScreenWidth, ScreenHeight, UIStandardWidth, UIStandardHeight } = Global
  node.scaleTo(UI_SCALE)
  if (FIT_HEIGHT) node.x += (ScreenWidth - UIStandardWidth * UI_SCALE) / 2
  else node.y += (ScreenHeight - UIStandardHeight * UI_SCALE) / 2 + Global.SCREEN_TOP_BORDER
}

/** Puts a node that holds things above all screens on the stage. It takes no taps itself. */
export function AddOverlayRoot<T extends UiNode>(node: T, name: string, depth: number): T {
  assign<UiNode>(node, { name, depth, touch: 'through' })
  AdaptUIScale(node)
  PublicClass.GameUIManager.GetInstance().AddToStageRoot(node)
  return node
}
