import { assign, type EventType } from './base'
import './test-setup'
import { beforeEach, expect, test } from 'vitest'
import { clock } from './clock'
import { ignoreTaps, input, type NodeEvent } from './input'
import { UiNode } from './nodes/node'

const stage = new UiNode()
let log: string[]

function make(name: string, x: number, y: number, size: number, parent = stage): UiNode {
  const node = assign(new UiNode(), { name, x, y, width: size, height: size })
  parent.add(node)
  return node
}

function listen(node: UiNode, ...types: EventType[]): void {
  for (const type of types)
    node.on(type, log, ({ target }: NodeEvent) => log.push(`${node.name}.${type} ${target.name}`))
}

const hitAt = (x: number, y: number) => stage.hit(x, y)?.name

beforeEach(() => {
  for (const child of [...stage.children]) child.destroy()
  assign(stage, { name: 'stage', width: 500, height: 500 })
  stage.off('press').off('release').off('tap')
  input.stage = stage
  log = []
})

test('hits follow depth, touch, clip and hit areas as they are now', () => {
  const low = make('low', 0, 0, 100)
  const high = make('high', 50, 50, 100)
  const outside = make('outside', 200, 0, 20, low)
  expect(hitAt(60, 60)).toBeUndefined()
  low.touch = 'solid'
  outside.touch = 'solid'
  expect(hitAt(60, 60)).toBe('low')
  expect(hitAt(210, 10)).toBe('outside')
  listen(high, 'tap')
  expect(hitAt(60, 60)).toBe('high')
  low.depth = 1
  expect(hitAt(60, 60)).toBe('low')
  low.hitRect = { x: 0, y: 0, width: 0, height: 0 }
  expect(hitAt(60, 60)).toBe('high')
  low.clip = true
  expect(hitAt(210, 10)).toBeUndefined()
  high.off('tap')
  expect(hitAt(60, 60)).toBeUndefined()
})

test('a tap goes to the nearest node that holds both ends; stop keeps it, but no press, from the stage', () => {
  const window = make('window', 0, 0, 200)
  const [left, right] = [make('left', 0, 0, 50, window), make('right', 100, 0, 50, window)]
  for (const node of [left, right]) node.touch = 'solid'
  listen(stage, 'press', 'tap')
  listen(window, 'tap')
  left.on('press', left, ({ stop }: NodeEvent) => stop())
  input.press(1, 10, 10)
  input.release(1, 110, 10)
  expect(log).toEqual(['stage.press left', 'window.tap window', 'stage.tap window'])
  log.length = 0
  window.on('tap', window, ({ stop }: NodeEvent) => stop())
  input.press(1, 10, 10)
  input.release(1, 10, 10)
  expect(log).toEqual(['stage.press left', 'window.tap left'])
})

test('a tap is judged by when the finger came down, also where the page hears of it late', () => {
  const button = make('button', 0, 0, 50)
  listen(button, 'tap')
  ignoreTaps(button, 300)
  clock.step(500)
  for (const lateness of [250, 100]) {
    input.press(1, 10, 10, clock.now - lateness)
    input.release(1, 10, 10)
    expect(log).toEqual(lateness > 200 ? [] : ['button.tap button'])
  }
})

test('each drag ends in one drop, between the release and the tap', () => {
  const icon = make('icon', 10, 10, 50)
  listen(icon, 'release', 'drag', 'drop', 'tap')
  const press = () => {
    log.length = 0
    input.press(1, 20, 20)
    icon.startDrag({ x: 0, y: 0, width: 100, height: 100 })
  }
  icon.startDrag()
  input.move(1, 90, 90)
  expect(icon.x).toBe(10)

  press()
  input.release(1, 20, 20)
  expect(log).toEqual(['icon.release icon', 'icon.drop icon', 'icon.tap icon'])

  press()
  input.move(1, 30, 20)
  icon.stopDrag()
  expect(log).toEqual(['icon.drag icon', 'icon.drop icon'])
  input.release(1, 30, 20)
  expect(log.slice(2)).toEqual(['icon.release icon', 'icon.tap icon'])

  press()
  input.move(1, 900, 20)
  expect([icon.x, icon.y]).toEqual([100, 10])
  input.release(1, 900, 20)
  expect(log).toEqual(['icon.drag icon', 'icon.drop icon'])

  icon.moveTo(10, 10)
  press()
  input.cancel(1)
  expect(log).toEqual(['icon.drop icon'])
})

test('a pointer that was taken over leaves the nodes below and taps nothing', () => {
  const panel = make('panel', 0, 0, 200)
  const button = make('button', 0, 0, 50, panel)
  listen(panel, 'leave', 'tap')
  listen(button, 'leave', 'tap')
  input.press(1, 10, 10)
  expect(input.take(1, panel)).toBe(true)
  expect(input.take(1, stage)).toBe(false)
  input.move(1, 10, 30)
  input.release(1, 10, 30)
  expect(log).toEqual(['button.leave button'])
})
