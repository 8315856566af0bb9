import { expect, test, vi } from 'vitest'
import { Global } from '../../declarations/Global'
import { assign, Picture, stage, type UiNode } from '../../engine'
import { GameUIManager } from '../base/GameUIManager'
import { ScreenAdaptation } from '../layout/ScreenAdaptation'
import { EffectHolder } from './models/EffectHolder'
import { OutdoorView } from './OutdoorView'

const withParts = (node: UiNode): UiNode[] => [node, ...node.children.flatMap(withParts)]

test.each([
  ['a folding phone', 904, 2316, 0],
  ['a phone with a bar of its host', 1125, 2436, 132],
  ['a desktop', 1920, 1080, 0],
])('the land reaches into the corners on %s', (_, width, height, bar) => {
  ScreenAdaptation.Fit({ width, height, ratio: 1 }, bar, 0)
  assign(stage, { width, height })
  GameUIManager.GetInstance().CreateUIRoot()
  vi.spyOn(EffectHolder.prototype, 'Play').mockReturnValue()
  const img_bg = assign(new Picture(), { y: -167, width: 750, height: 1668 })
  const view = assign(new OutdoorView('', '', ''), { img_bg, box_life: new EffectHolder() })
  view.add(img_bg)
  Global.UI_ROOT!.add(view)
  view.InitUI()
  const isCovered = ([x, y]: number[]) =>
    withParts(img_bg).some(part => {
      const place = part.toLocal(x!, y!)
      return place.x >= 0 && place.x <= part.width && place.y >= 0 && place.y <= part.height
    })
  const corners = [1, width - 1].flatMap(x => [1, height - 1].map(y => [x, y]))
  expect(corners.filter(corner => !isCovered(corner))).toEqual([])
})
