import { expect, test, vi } from 'vitest'
import { Emitter } from './base'

const owner = {}

test('a listener bound again takes the new arguments and still runs once', () => {
  const heard: unknown[] = []
  const hear = (...values: unknown[]) => heard.push(values)
  new Emitter().on('tap', owner, hear, 1).on('tap', owner, hear, 2).emit('tap', 'value')
  expect(heard).toEqual([[2, 'value']])
})

test('an event under way spares removed listeners and leaves new ones for the next', () => {
  const emitter = new Emitter()
  const heard: string[] = []
  const last = () => heard.push('last')
  const late = () => heard.push('late')
  emitter.once('tap', owner, () => {
    heard.push('first')
    emitter.off('tap', owner, last).on('tap', owner, late)
  })
  emitter.on('tap', owner, last)
  emitter.emit('tap')
  expect(heard).toEqual(['first'])
  emitter.emit('tap')
  expect(heard).toEqual(['first', 'late'])
})

test('what a listener throws reaches the page, and the next listener still runs', () => {
  const report = vi.fn()
  vi.stubGlobal('queueMicrotask', report)
  const next = vi.fn()
  const fail = () => {
    throw new Error('broken screen')
  }
  new Emitter().on('tap', owner, fail).on('tap', owner, next).emit('tap')
  vi.unstubAllGlobals()
  expect(next).toHaveBeenCalledOnce()
  expect(report.mock.calls[0]![0]).toThrow('broken screen')
})
