/*
 * Checks the event bus at its edges: bindings that change during a dispatch, events queued during
 * a drain, and a reset inside one. Each test gets a new bus, and the handlers write their name and
 * arguments to a shared list that shows who ran, and in what order.
 */
import { beforeEach, expect, test } from 'vitest'
import { BaseEventType } from '../declarations/events'
import { Handler } from '../engine'
import { EventSystem } from './EventSystem'

const RING = BaseEventType.VIEW_OPENED

let bus: EventSystem
let heard: string[]

const bind = (name: string, act?: () => void) => {
  const note = (_id: string, args: unknown[]) => {
    heard.push([name, ...args].join(' '))
    act?.()
  }
  // The fresh key object for each call keeps the bus from logging a double binding, since it
  // compares keys by identity.
  return bus.Bind(RING, new Handler({}, note), { name })
}

beforeEach(() => {
  bus = new EventSystem()
  heard = []
})

test('handlers run in the order of binding; one unbound meanwhile is skipped, one bound meanwhile waits', () => {
  let late = false
  bind('a', () => {
    // second is still unassigned when this handler is bound; that works because the body runs at
    // Fire, after b is bound.
    bus.UnBind(second)
    if (!late) bind('d')
    late = true
  })
  const second = bind('b')
  bind('c')
  bus.Fire(RING, 'one')
  bus.Fire(RING, 'two')
  expect(heard).toEqual(['a one', 'c one', 'a two', 'c two', 'd two'])
})

test('events of the next frame fire once, in order, those queued meanwhile in the same drain', () => {
  bus.FireNextFrame(RING, 'too early')
  bind('a', () => {
    if (heard.length === 1) bus.FireNextFrame(RING, 'three')
  })
  bus.FireNextFrame(RING, 'one')
  bus.FireNextFrame(RING, 'two')
  expect(heard).toEqual([])
  bus.Update()
  bus.Update()
  expect(heard).toEqual(['a one', 'a two', 'a three'])
})

test('a reset drops what is queued, also in the middle of a drain, and nothing that comes after it', () => {
  bind('a', () => {
    // The name is noted before act runs, so the length is 1 for 'one' and 2 for 'after', which
    // stops a second reset.
    if (heard.length > 1) return
    bus.ResetData()
    bus.FireNextFrame(RING, 'after')
  })
  bus.FireNextFrame(RING, 'one')
  bus.FireNextFrame(RING, 'two')
  bus.Update()
  expect(heard).toEqual(['a one', 'a after'])
})
