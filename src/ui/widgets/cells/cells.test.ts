import { beforeEach, expect, test, vi } from 'vitest'
import { EventSystem } from '../../../core/EventSystem'
import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { LogUtil } from '../../../core/logs/LogUtil'
import { SoundManager } from '../../../core/SoundManager'
import { BaseEventType } from '../../../declarations/events'
import { ItemType } from '../../../declarations/items'
import { PublicClass } from '../../../declarations/PublicClass'
import { GridStyle } from '../../../declarations/presentation'
import { assign, clock, input, Label, measureWith, multiply, Panel, UiNode } from '../../../engine'
import { registry } from '../../../registry'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { MiniEquipInfo } from '../../../role/MiniEquipInfo'
import type { Openable } from '../../base/Openable'
import { ShowRewards } from '../rewards/RewardCells'
import type { GridObjectBase } from './GridObjectBase'
import { GridPoolManager } from './GridPoolManager'

const tables: Record<string, object> = {
  config_grid: { GridWords: { 2: 'LV.{p0}', 4: 'x{p0}', 5: '{p0}/{p1}' } },
  config_items: {
    3001: { name: 'Bread', type: ItemType.Nologic, quality: 2, icon: 'bread' },
    2209: { name: 'Purse', type: ItemType.Nologic, color: 3, icon: 21, value: 50 },
    4001: { name: 'Wing', type: ItemType.Wing, quality: 4, icon: 1 },
    6001: { name: 'Star', type: ItemType.Nologic, quality: 1, icon: 'star', level: 2 },
    8004: { name: 'Rune', type: ItemType.PetRune, quality: 3, icon: 'rune' },
    40001: { name: 'Gem', type: ItemType.Gemstone, quality: 5, icon: 'gem', star: 3, level: 7 },
  },
  config_equipment: { 50001: { st: 0, qa: 6, lv: 30, icon: 9 } },
}
const FightPetCtrl = { GetInstance: () => ({ GetIconFrameByQuality: (n: number) => `rsl_frame/quality${n + 2}.png` }) }
const Wing = { GetInstance: () => ({ GetUnderIcon: () => '', GetIcon: (id: number) => `wing_${id}` }) }

const GemstoneCtrl = { GetInstance: () => ({ GetGemstoneLevelName: (level: number) => `LV.${level}` }) }
Object.assign(PublicClass, registry, { FightPetCtrl, GemstoneCtrl, Wing })
vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockImplementation((name: string) => tables[name])
vi.spyOn(LogUtil, 'Error').mockReturnValue()
vi.spyOn(SoundManager.GetInstance(), 'PlayUISound').mockReturnValue()

measureWith(text => text.length * 10)
// No picture ever arrives.
vi.stubGlobal('fetch', () => new Promise(() => {}))

const pools = GridPoolManager.GetInstance()
const view = { scene_name: 'Shop', view_key: 'shop' }
const close = (view_key: string) => EventSystem.GetInstance().Fire(BaseEventType.VIEW_CLOSE, view_key, '', false)
let window: UiNode

const textsOf = (grid: GridObjectBase) =>
  grid.GetButton().children.flatMap(child => (child instanceof Label && child.text ? [child.text] : []))
const tap = (grid: GridObjectBase) => grid.GetButton().emit('tap', { stop: () => {} })

beforeEach(() => {
  close('shop')
  window = new UiNode()
})

const item = (id: number, num = 7) => ItemCommonInfo.CreateItemInfo(id, num)
function sword(): MiniEquipInfo {
  const piece = new MiniEquipInfo()
  piece.SetItemAttribute(50_001, 1)
  return piece
}

test.each([
  ['a plain item', item(3001), GridStyle.GridStyle1, 'GridObject1', 2, 'icon/item/bread.png', 'x7'],
  ['a single one', item(3001, 1), GridStyle.GridStyle1, 'GridObject1', 2, 'icon/item/bread.png', 'x1'],
  ['none of it', item(3001, 0), GridStyle.GridStyle1, 'GridObject1', 2, 'icon/item/bread.png', undefined],
  ['a purse by its value', item(2209, 3), GridStyle.GridStyle1, 'GridObject1', 3, 'icon/item/21.png', 'x50'],
  ['a thing with a level', item(6001), GridStyle.GridStyle1, 'GridObject1', 1, 'icon/item/star.png', 'LV.2'],
  ['equipment', sword(), GridStyle.GridStyle2, 'GridObject2', 6, 'icon/equip/0/9.png', 'LV.30'],
  ['worn equipment', sword(), GridStyle.GridStyleEquip, 'GridObjectEquip', 6, 'icon/equip/0/9.png', 'LV.30'],
  ['a gemstone whatever is asked', item(40_001), GridStyle.Base, 'GridObjGemstone', 5, 'icon/item/gem.png', 'LV.7'],
  ['a rune with its own frames', item(8004), GridStyle.Base, 'GridObjectBase', 5, 'icon/item/rune.png', undefined],
  ['a wing without frame', item(4001), GridStyle.Base, 'GridObjectBase', null, 'wing_4001', undefined],
  ['an unknown style', item(3001), 99 as GridStyle, 'GridObjectBase', 2, 'icon/item/bread.png', undefined],
])('%s', (_, item_info, style, class_name, quality, icon, text) => {
  const grid = pools.GetGridObject(view, window, item_info, style) as GridObjectBase
  expect(grid.name).toMatch(new RegExp(`^${class_name}_\\d+$`))
  expect(grid.GetButton().skin).toBe(quality === null ? '' : `rsl_frame/quality${quality}.png`)
  expect(grid.GetIcon()[1]).toMatch(new RegExp(`${icon}$`))
  expect(textsOf(grid)).toEqual(text === undefined ? [] : [text])
})

test('an unknown item and none show nothing, and a tap on them opens nothing', () => {
  for (const item_info of [item(9), null]) {
    const grid = pools.GetGridObject(view, window, item_info)!
    grid.SetDefaultClickEvent()
    expect(grid.GetButton().visible).toBe(false)
    expect(() => tap(grid)).not.toThrow()
  }
})

test.each([
  [5, 8, '5/8', '#EF5541'],
  [8, 8, '8/8', '#ffffff'],
  [5, 123_456, '5/123456', '#EF5541'],
  [8, 0, '8', '#ffffff'],
])('a cost: %i held, %i needed', (held, needed, text, color) => {
  const grid = pools.GetGridObject(view, window, item(3001))!
  grid.SetNum(held, needed)
  const label = grid.GetButton().children.find(child => child instanceof Label)!
  expect([label.text, label.color]).toEqual([text, color])
})

test('a screen that closes gives its cells back, and they come out clean', () => {
  const grid = pools.GetGridObject(view, window, sword(), GridStyle.GridStyleEquip)!
  const tapped = vi.fn()
  grid.bindClickEvent(tapped, true)
  tap(grid)
  grid.SetInjectSoulLevel(12)
  grid.SetGray(true)
  grid.SetAlpha(0.5)
  grid.SetPosition(30, 40)
  grid.SetScale(2, 2)
  assign(grid, { right: 5, anchorX: 0.5, touch: 'none', depth: 3 })
  grid.GetButton().colors = multiply(1, 0, 0)
  close('shop')
  expect(grid.parent).toBe(null)

  const again = pools.GetGridObject({ ...view, view_key: 'mail' }, window, sword(), GridStyle.GridStyleEquip)!
  expect(again).toBe(grid)
  const { x, y, scaleX, alpha, right, anchorX, touch, depth } = again
  expect([x, y, scaleX, alpha, right, anchorX, touch, depth]).toEqual([0, 0, 1, 1, null, 0, 'auto', 0])
  expect([again.GetButton().gray, again.GetButton().colors, textsOf(again)]).toEqual([false, null, ['LV.30']])
  clock.step(300)
  tap(again)
  expect(tapped).not.toHaveBeenCalled()
  close('shop')
  expect(again.parent).toBe(window)
  close('mail')
})

test('a cell whose parent is destroyed is lent again', () => {
  const grid = pools.GetGridObject(view, window, item(3001))!
  window.destroy()
  expect([grid.destroyed, grid.parent]).toEqual([false, null])
  expect(pools.GetGridObject(view, new UiNode(), item(3001))).toBe(grid)
})

test('a holder shows just what it is told to, in the cells that it has as far as they fit', () => {
  const show = (...items: ItemCommonInfo[]) => pools.ShowItems(view, window, items)
  const [first, second] = show(item(3001), item(3001, 2))
  expect(show(item(6001), item(40_001))[0]).toBe(first)
  expect(window.children.map(grid => textsOf(grid as GridObjectBase))).toEqual([['LV.2'], ['LV.7']])
  expect(second!.parent).toBe(null)
  expect(pools.ShowItem(view, window, item(3001, 3))).toBe(first)
  expect(window.children).toEqual([first])
  expect([pools.ShowItem(view, window, null), window.children]).toEqual([null, []])
})

test('rewards shrink to the room of their parent, and scroll where they would be too small', () => {
  const room = assign(new UiNode(), { width: 400, height: 100 })
  /** Whether they have their full size, and how far the last one ends beyond the room, scrolled to the end. */
  const show = (count: number) => {
    const grids = ShowRewards(view as Openable, room, Array(count).fill([3001, 1]))
    const last = grids.at(-1)!
    const [panel] = room.children
    const scrolled = panel instanceof Panel ? panel.scrollX.max : 0
    return [last.scaleX === 1, scrolled > 0, Math.max(0, Math.round(last.x + last.displayWidth - scrolled - 400))]
  }
  expect([3, 4, 9, 3].map(show)).toEqual([
    [true, false, 0],
    [false, false, 0],
    [false, true, 0],
    [true, false, 0],
  ])
})

test('a scrolled row within a list takes taps, and keeps its place until it has other rewards', () => {
  const stage = assign(new UiNode(), { width: 500, height: 500 })
  const list = assign(new Panel(), { width: 500, height: 500, direction: 'y' })
  const room = assign(new UiNode(), { width: 400, height: 100 })
  stage.add(list.add(room).add(assign(new UiNode(), { y: 900, width: 1, height: 1 })))
  input.stage = stage
  const show = (num: number) => ShowRewards(view as Openable, room, Array(9).fill([3001, num]))
  const scroll = () => (room.children[0] as Panel).scrollX

  const last = show(1).at(-1)!
  const tapped = vi.fn()
  last.bindClickEvent(tapped)
  const { max } = scroll()
  scroll().value = max
  input.press(1, 380, 50)
  input.release(1, 380, 50)
  expect(tapped).toHaveBeenCalledOnce()

  show(1)
  expect(scroll().value).toBe(max)
  show(2)
  expect(scroll().value).toBe(0)
})

test('single and double taps', () => {
  const [first, second] = [0, 1].map(() => pools.GetGridObject(view, window, item(3001))!) as [
    GridObjectBase,
    GridObjectBase,
  ]
  const taps: unknown[] = []
  for (const grid of [first, second]) {
    grid.bindClickEvent((from, _item, is_double) => taps.push([from === first ? 1 : 2, is_double]), true)
  }
  const play = (...steps: (GridObjectBase | number)[]) => {
    taps.length = 0
    for (const step of steps) typeof step === 'number' ? clock.step(step) : tap(step)
    return [...taps]
  }
  expect(play(first, 100, first, 300)).toEqual([[1, true]])
  expect(play(first, 250, first, 249, 1)).toEqual([
    [1, false],
    [1, false],
  ])
  expect(play(first, 100, second, 300)).toEqual([[2, false]])
})
