/*
 * Checks that a picture's width follows the sheet held under its path, through dropping, holding
 * again, clearing the skin and destroying the node.
 */
import '../test-setup'
import { ImageSource } from 'pixi.js'
import { expect, test } from 'vitest'
import { clock } from '../clock'
import { loader } from '../loader'
import { holdSheet } from '../pixi/pictures'
import { Picture } from './picture'

const hold = (path: string, width: number, height: number): void =>
  holdSheet(path, new ImageSource({ resource: { width, height } as ImageBitmap }))

test('a picture has its size at once, nothing while dropped, and shows again when it is back', () => {
  hold('a.png', 40, 30)
  const picture = new Picture()
  picture.skin = 'a.png'
  expect([picture.width, picture.height]).toEqual([40, 30])
  loader.drop('a.png')
  clock.step(16)
  expect([picture.width, picture.skin]).toEqual([0, 'a.png'])
  // The skin outlived the drop, so holding the same path again is enough: the new width of 50
  // shows without setting it anew.
  hold('a.png', 50, 30)
  expect(picture.width).toBe(50)
  picture.skin = ''
  expect(picture.width).toBe(0)
  picture.destroy()
  hold('a.png', 60, 30)
  expect(picture.width).toBe(0)
})
