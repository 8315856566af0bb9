import type { Picture } from '../../../engine'
import { ScreenAdaptation } from '../../layout/ScreenAdaptation'
import { AddSides } from '../../layout/Sides'

/** The members of a `posterBackdrop` of the scene kit. */
export interface PosterBackdrop {
  img_backdrop: Picture
  img_bunting: Picture
}

/** Covers the window, with the bunting along its upper edge. */
export function SpreadBackdrop({ img_backdrop, img_bunting }: PosterBackdrop): void {
  ScreenAdaptation.ToBeBackground(img_backdrop)
  img_bunting.y = ScreenAdaptation.GetScreenSpecialPoints(img_bunting.parent)[0]!.y
  AddSides(img_bunting, img_bunting.skin)
}
