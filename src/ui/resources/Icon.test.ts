import { afterEach, expect, test, vi } from 'vitest'
import { Global } from '../../declarations/Global'
import { Button, clock, loader, Picture, RichText, takesTaps } from '../../engine'
import { DisposeIcon, SetButtonTextIcon, SetIcon } from './Icon'
import { UIResourceManager } from './UIResourceManager'

const A = 'res/icon/item/1.png'
const B = 'res/icon/item/2.png'
const resources = UIResourceManager.GetInstance()
const uses = () => [A, B].map(path => resources.GetCount(path))

const held = new Set<string>()
const waiting: (() => void)[] = []
/** Files arrive when `arrive` is called. */
vi.spyOn(loader, 'load').mockImplementation((paths, { done } = {}) => {
  const missing = ([paths].flat() as string[]).filter(path => !held.has(path))
  if (missing.length === 0) done?.(true)
  else
    waiting.push(() => {
      for (const path of missing) held.add(path)
      done?.(true)
    })
})
const drop = vi.spyOn(loader, 'drop').mockImplementation(path => void held.delete(path))
const arrive = () => {
  for (const done of waiting.splice(0)) done()
}
const pass = (seconds: number) => {
  Global.CurrentFrameTick += seconds
  resources.Update()
}

afterEach(() => {
  arrive()
  resources.QuickFreeResource()
  drop.mockClear()
})

test('a component holds one use of what it shows, and gives it back', () => {
  const [one, two] = [new Picture(), new Picture()]
  SetIcon(one, A)
  expect([one.skin, ...uses()]).toEqual(['', 1, 0])
  arrive()
  SetIcon(one, A)
  SetIcon(two, A)
  expect([one.skin, two.skin, ...uses()]).toEqual([A, A, 2, 0])
  SetIcon(one, 'rsl_img/btn1-1.png')
  expect(uses()).toEqual([1, 0])
  two.destroy()
  expect(uses()).toEqual([0, 0])
  pass(29)
  expect(drop).not.toHaveBeenCalled()
  pass(2)
  expect(drop).toHaveBeenCalledWith(A)
})

test('a picture within a text outlives the icon that shared it', () => {
  const [icon, text] = [new Picture(), new RichText()]
  SetIcon(icon, A)
  arrive()
  text.markup = `<img src="${A}" width="20" height="20">`
  clock.step(16)
  icon.destroy()
  pass(31)
  expect(drop).not.toHaveBeenCalled()
  text.destroy()
  pass(31)
  expect(drop).toHaveBeenCalledWith(A)
})

test('the last of several pictures asked for is shown, and the others are given back', () => {
  const picture = new Picture()
  SetIcon(picture, A)
  SetIcon(picture, B)
  SetIcon(picture, A)
  SetIcon(picture, B)
  expect(uses()).toEqual([0, 1])
  arrive()
  expect([picture.skin, ...uses()]).toEqual([B, 0, 1])
  const gone = new Picture()
  SetIcon(gone, A)
  gone.destroy()
  arrive()
  expect(uses()).toEqual([0, 1])
  picture.destroy()
})

test('what was set last shows, whether as an icon or as a skin', () => {
  const picture = new Picture()
  SetIcon(picture, A)
  picture.skin = 'rsl_img/lock.png'
  arrive()
  expect(picture.skin).toBe('rsl_img/lock.png')
  SetIcon(picture, A)
  picture.skin = ''
  SetIcon(picture, A)
  expect([picture.skin, ...uses()]).toEqual([A, 1, 0])
  picture.destroy()
})

test('a component gives back no use that it never took', () => {
  const [owner, other] = [new Picture(), new Picture()]
  held.add(A)
  SetIcon(owner, A)
  other.skin = A
  DisposeIcon(other)
  expect([other.skin, ...uses()]).toEqual(['', 1, 0])
  owner.destroy()
})

test('a button keeps one caption picture, and rests when it gets another', () => {
  const button = new Button()
  SetButtonTextIcon(button, 'lbl_1')
  expect(takesTaps(button)).toBe(true)
  SetButtonTextIcon(button, 'lbl_2')
  expect(takesTaps(button)).toBe(false)
  arrive()
  expect(button.children.map(child => (child as Picture).skin)).toEqual(['res/icon/title_btn/lbl_2.png'])
  SetButtonTextIcon(button, '')
  expect((button.children[0] as Picture).skin).toBe('')
})
