import { expect, test, vi } from 'vitest'
import { PublicClass } from '../../../declarations/PublicClass'
import { FlyWordObjType } from '../../../declarations/presentation'
import { clock, Handler, loader, Picture, UiNode } from '../../../engine'
import { GameUIManager } from '../../base/GameUIManager'
import { type FlyStep, FlyWordManager } from './FlyWordManager'

Object.assign(PublicClass, { GameUIManager })
vi.spyOn(loader, 'load').mockImplementation(() => {})
vi.spyOn(Picture.prototype, 'width', 'get').mockReturnValue(10)

const words = FlyWordManager.GetInstance()
const steps: FlyStep[] = [
  { duration: 0, props: { x: 5, mount_x: 100 } },
  { duration: 100, props: { y: -50, mount_y: -7, alpha: 0 } },
]
const root = new UiNode()

test('a word flies from its start, further up for a rider, and is as new for the next flight', () => {
  const done = vi.fn()
  const word = words.GetWordObj(FlyWordObjType.Damage)
  words.StartToFly(word, steps, 1, { x: 10, y: 20 }, true, root, 320, new Handler(done, done))
  clock.step(50)
  expect([word.parent, word.x, word.depth, word.alpha < 1, done.mock.calls.length]).toEqual([root, 115, 320, true, 0])
  clock.step(60)
  expect([word.parent, word.y, word.depth, word.alpha]).toEqual([null, 20 - 57, 0, 1])
  expect(done).toHaveBeenCalledTimes(1)
  words.GiveBackWordObj(word)
  const again = words.GetWordObj(FlyWordObjType.Damage)
  expect([again, words.GetWordObj(FlyWordObjType.Damage) === word]).toEqual([word, false])
  words.StartToFly(again, steps, 1, { x: 0, y: 0 }, false, root)
  clock.step(10)
  expect(again.x).toBe(5)
})

test('without steps a word goes straight back; one destroyed on its way is never told of', () => {
  const done = vi.fn()
  const handler = new Handler(done, done)
  const word = words.GetWordObj(FlyWordObjType.WingExpWord)
  words.StartToFly(word, null, 1, { x: 0, y: 0 }, false, root, 0, handler)
  expect(words.GetWordObj(FlyWordObjType.WingExpWord)).toBe(word)
  words.StartToFly(word, steps, 1, { x: 0, y: 0 }, false, root, 0, handler)
  word.destroy()
  clock.step(200)
  expect(done).not.toHaveBeenCalled()
})

test('a number stands behind its sign, and the word grows about the number', () => {
  const word = words.GetWordObj(FlyWordObjType.Damage)
  word.SetSprite(1234, 'behit', 'behit', 22, 3)
  expect([word.pivotX, word.children.length]).toEqual([22 + 20, 2])
  word.SetSprite(0, 'miss')
  expect([word.pivotX, word.children[1]!.visible]).toEqual([5, false])
  word.SetSprite(56, 'recover', 'recover', 20)
  expect([word.pivotX, word.children[1]!.visible]).toEqual([20 + 10, true])
})
