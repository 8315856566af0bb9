import { ConfigGlobalDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { assign, loader, Skeleton, stage, UiNode } from '../../engine'
import { AddBackdrop } from '../layout/Backdrop'
import { ScreenAdaptation } from '../layout/ScreenAdaptation'

const SPINNER = 'res/spine/effect/ui/jiazaizhong/jiazaizhong.sk'

let requests = 0
let root: UiNode | null = null
let spinner: Skeleton | null = null

function Make(): void {
  const node = assign(new UiNode(), { name: 'open_loading', depth: ConfigGlobalDepth.GLOBAL_LOADING_ANIMATION })
  stage.add(node)
  root = node
  AddBackdrop(node, { depth: 0, color: Global.ViewBgColor, alpha: Global.ViewBgAlpha })
  loader.load(SPINNER, {
    patience: Number.POSITIVE_INFINITY,
    done: () => {
      const center = ScreenAdaptation.GetScreenCenterPoint(stage)!
      spinner = new Skeleton(loader.get(SPINNER)).moveTo(center.x, center.y).scaleTo(Global.UI_SCALE)
      node.add(spinner)
      Refresh()
    },
  })
}

function Refresh(): void {
  if (requests > 0 && !root) Make()
  if (root) root.visible = requests > 0
  if (requests === 0) spinner?.stop()
  else if (!spinner?.playing) spinner?.play('stat', true)
}

/** The spinner over everything while the game waits for a screen. Each request must be taken back. */
export const OpenLoading = {
  /** Fetches the spinner ahead of a time without network. */
  Hold(): void {
    loader.load(SPINNER)
  },

  Show(): void {
    requests++
    Refresh()
  },

  Remove(): void {
    requests = Math.max(0, requests - 1)
    Refresh()
  },

  IsShown: (): boolean => requests > 0,

  /** For when those who asked for the spinner have gone without taking it back. */
  Clear(): void {
    requests = 0
    Refresh()
  },
}
