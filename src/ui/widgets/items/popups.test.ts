/*
 * Drives the item popup through its controller on a hand-stepped clock, with fake tables and fake
 * classes in place of the game's. The tests check how windows queue up in one popup, when their
 * end is told, and what a tap, a sweep or a reset does to those that wait. The controller is a
 * singleton shared by all tests, so each one starts by letting the windows of the one before run
 * out.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import scene from '../../../../assets/scenes/items/GetNewItemView'
import { LogUtil } from '../../../core/logs/LogUtil'
import { ItemType } from '../../../declarations/items'
import { clock, type List, Skeleton, stage } from '../../../engine'
import { UICreater } from '../../base/UICreater'
import { useScreens } from '../../test-screens'
import type { GridObjectBase } from '../cells/GridObjectBase'
import { GetNewItemCtrl } from './GetNewItemCtrl'
import type { GetNewItemView, ItemPair } from './GetNewItemView'

const TITLE = 500
const items = Object.fromEntries(
  [1, 2, 3, 4, 5, 6, TITLE].map(id => [id, { name: `${id}`, type: ItemType.Nologic, quality: 1, icon: id }]),
)
/**
 * Only TITLE gets an open type other than -1, which is how the tests have an item that the popup
 * leaves out of its cells.
 */
const RoleTitleCtrl = { GetInstance: () => ({ GetTitleClickOpenType: (id: number) => (id === TITLE ? 2 : -1) }) }
/**
 * Calls back at once with an empty skeleton, so no test has to wait for an effect.
 */
const EffectMgr = {
  GetInstance: () => ({
    CreateSpineEffect: (_name: string, _type: number, caller: object, done: (effect: Skeleton) => void) =>
      done.call(caller, new Skeleton(null)),
  }),
}

vi.spyOn(LogUtil, 'Error').mockReturnValue()
useScreens({
  scenes: { GetNewItemView: scene },
  tables: { config_items: items },
  classes: { RoleTitleCtrl, EffectMgr },
})

const ctrl = GetNewItemCtrl.GetInstance()
const popup = () => UICreater.GetOpenedView<GetNewItemView>('GetNewItemView')
/** Ids and places of the cells in view. */
const shown = () =>
  popup()?.item_list_box.children.map(grid => [(grid as GridObjectBase).GetItemInfo()?.item_id, grid.x])
const seconds = (count: number) => {
  for (let i = 0; i < count; i++) clock.step(1000)
}
const pairs = (...ids: number[]): ItemPair[] => ids.map(id => [id, 1])

beforeEach(() => {
  // Ten seconds end one window, and the loop goes on until the waiting ones have had their turn as
  // well.
  while (popup()) seconds(10)
})

test('windows follow each other in one popup, and each tells its end once', () => {
  const ended: string[] = []
  // The callback notes the first cell in view at the moment it runs, so "first before 1" proves
  // that the end is told while the old items still show.
  const open = (name: string, ...ids: number[]) =>
    ctrl.OpenView(pairs(...ids), undefined, ended, () => ended.push(`${name} before ${shown()?.[0]?.[0]}`))
  open('first', 1, 2)
  open('second', 3, TITLE)
  const view = popup()
  expect(shown()).toEqual([
    [1, 240],
    [2, 360],
  ])
  seconds(9)
  expect([ended, popup()]).toEqual([[], view])
  seconds(1)
  // The title is left out, so 3 stands alone at 300, the middle between the 240 and 360 of a pair.
  expect([popup(), shown()]).toEqual([view, [[3, 300]]])
  stage.hit(375, 100)!.emit('tap', { stop: () => {} })
  expect([popup(), ended]).toEqual([null, ['first before 1', 'second before 3']])
})

test('titles alone open nothing and keep nobody waiting', () => {
  const ended = vi.fn()
  ctrl.OpenView(pairs(TITLE), undefined, ctrl, ended)
  expect([ended.mock.calls.length, popup()]).toEqual([1, null])
  ctrl.OpenView(pairs(4))
  expect(shown()).toEqual([[4, 300]])
})

test('a tap on the content keeps the popup; more than five items make a list', () => {
  ctrl.OpenView(pairs(1, 2, 3, 4, 5, 6))
  const { item_list_box, item_list_panel } = popup() as { item_list_box: { visible: boolean }; item_list_panel: List }
  clock.step(16)
  expect([item_list_box.visible, item_list_panel.visible, item_list_panel.items.length]).toEqual([false, true, 6])
  stage.hit(20, 600)!.emit('tap', { stop: () => {} })
  expect(popup()).not.toBe(null)
})

test('a window asked for while the popup closes opens next', () => {
  ctrl.OpenView(pairs(1))
  const view = popup()!
  // Stands in for the view's own method, so that the new request arrives in the middle of closing.
  view.RemoveFromStage = () => ctrl.OpenView(pairs(2))
  seconds(10)
  expect(shown()).toEqual([[2, 300]])
})

test('a popup that is swept away ends its window, and the waiting one follows', () => {
  const ended = vi.fn()
  ctrl.OpenView(pairs(1), undefined, ctrl, ended)
  ctrl.OpenView(pairs(2))
  UICreater.CloseOtherView()
  clock.step(16)
  expect([ended.mock.calls.length, shown()]).toEqual([1, [[2, 300]]])
})

test('waiting windows outlast a reconnect, but never reach the next role', () => {
  for (const id of [1, 2]) ctrl.OpenView(pairs(id))
  ctrl.ResetData(false)
  expect(shown()).toEqual([[1, 300]])
  // Drops window 2, which was still waiting; otherwise it would come up ahead of 3.
  ctrl.ResetData(true)
  ctrl.OpenView(pairs(3))
  expect(shown()).toEqual([[3, 300]])
})
