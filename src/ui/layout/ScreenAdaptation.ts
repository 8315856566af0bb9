import { Global } from '../../declarations/Global'
import { loader, type Point, pageBorders, pageSize, stage, type UiNode } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { PlatformSDK } from '../../platform/platform_sdk'

const DESKTOP_HOSTS = ['windows', 'mac', 'unknow']

/** What the host's own bars cover, in page pixels. */
function ReadBorders(): [top: number, bottom: number] {
  if (PlatformSDK.onMiniGame && !DESKTOP_HOSTS.includes(GameUtil.GetPlatform())) {
    return [PlatformAdapter.GetMiniGameCapsuleHeight(), 0]
  }
  if (PlatformSDK.onNative || PlatformSDK.onWKWebView) {
    return [PlatformAdapter.GetNotchHeight(), PlatformAdapter.GetBottomSafeHeight()]
  }
  return pageBorders()
}

/** How the design canvas of 750 x 1334 sits on the device. Computed once; points are asked for live. */
export const ScreenAdaptation = {
  InitScreenAdaptation(): void {
    ScreenAdaptation.Fit(pageSize(), ...ReadBorders())
  },

  /** Page size and borders in page pixels. The canvas fills the narrower axis of what the borders leave. */
  Fit({ width, height, ratio }: ReturnType<typeof pageSize>, top: number, bottom: number): void {
    Global.pixelRatio = ratio
    Global.CLIENT_TOP_BORDER = top
    Global.SCREEN_TOP_BORDER = top * ratio
    Global.SCREEN_BOTTOM_BORDER = bottom * ratio
    Global.ClientWidth = width
    Global.ClientHeight = height - top - bottom
    Global.ScreenWidth = width * ratio
    Global.ScreenHeight = Global.ClientHeight * ratio
    const { ScreenWidth, ScreenHeight, UIStandardWidth, UIStandardHeight } = Global
    Global.FIT_HEIGHT = ScreenWidth / ScreenHeight > UIStandardWidth / UIStandardHeight
    Global.UI_SCALE = Global.FIT_HEIGHT ? ScreenHeight / UIStandardHeight : ScreenWidth / UIStandardWidth
    loader.scale = Global.UI_SCALE
  },

  /** Shrinks a view as high as the canvas until it fits below the top border. */
  ToBeCenter(view: UiNode | null): void {
    if (!view) return
    const height = Global.UIStandardHeight * Global.UI_SCALE
    const scale = (height - Global.SCREEN_TOP_BORDER) / height
    view.scaleTo(scale)
    view.x += (Global.UIStandardWidth * (1 - scale)) / 2
  },

  /** Makes a picture cover the whole stage. */
  ToBeBackground(bg: UiNode | null): void {
    if (!bg?.parent) return
    const [from, to] = ScreenAdaptation.GetScreenSpecialPoints(bg.parent) as [Point, Point]
    const scale = Math.max((to.x - from.x) / bg.width, (to.y - from.y) / bg.height)
    const [x, y] = [(from.x + to.x) / 2, (from.y + to.y) / 2]
    bg.scaleTo(scale).moveTo(x + (bg.pivotX - bg.width / 2) * scale, y + (bg.pivotY - bg.height / 2) * scale)
  },

  GetClientTopBorder(): number {
    return Global.CLIENT_TOP_BORDER
  },

  GetScreenCenterPoint(base_node: UiNode | null): Point | null {
    return base_node?.toLocal(Math.floor(stage.width / 2), Math.floor(stage.height / 2)) ?? null
  },

  /** Upper left and lower right corner of the usable area, in the node's space. */
  GetScreenDesignPoints(base_node: UiNode | null): Point[] {
    if (!base_node) return []
    const bottom = stage.height - Global.SCREEN_BOTTOM_BORDER
    return [base_node.toLocal(0, Global.SCREEN_TOP_BORDER), base_node.toLocal(stage.width, bottom)]
  },

  /** Upper left and lower right corner of the whole stage, borders included, in the node's space. */
  GetScreenSpecialPoints(base_node: UiNode | null): Point[] {
    return base_node ? [base_node.toLocal(0, 0), base_node.toLocal(stage.width, stage.height)] : []
  },

  /** The room beyond the canvas, in design units. */
  GetUISizeDetal(): [width: number, height: number] {
    const { UI_SCALE, FIT_HEIGHT, ScreenWidth, ScreenHeight, UIStandardWidth, UIStandardHeight } = Global
    if (UI_SCALE <= 0) return [0, 0]
    return FIT_HEIGHT ? [ScreenWidth / UI_SCALE - UIStandardWidth, 0] : [0, ScreenHeight / UI_SCALE - UIStandardHeight]
  },
}
