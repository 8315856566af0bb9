import { expect, test } from 'vitest'
import { assign, UiNode } from '../../engine'
import { FitHeight } from './FitHeight'

test('a screen is as high as its rows need, and never shrinks under a finger', () => {
  const list = assign(new UiNode(), { height: 600 })
  const screens = [
    Object.assign(new UiNode(), { height: 1000, CenterDialog() {} }),
    Object.assign(new UiNode(), {
      height: 1000,
      parent_view: { UpdateSize: (_: null, height: number) => sizes.push(height) },
    }),
  ]
  const sizes: number[] = []
  const heights = screens.map(screen =>
    [0, 200, 50, 900].map(length => {
      FitHeight(screen, list, length)
      return screen.height
    }),
  )
  expect(heights).toEqual([
    [480, 600, 600, 1000],
    [400, 600, 600, 1000],
  ])
  expect(sizes).toEqual(heights[1])
})
