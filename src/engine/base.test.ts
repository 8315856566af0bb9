import { expect, test, vi } from 'vitest'
import { Emitter } from './base'

const owner = {}

test('a listener bound again takes the new arguments and still runs once', () => {
  const heard: unknown[] = []
  const hear = (...values: unknown[]) => heard.push(values)
  new Emitter().on('hit', owner, hear, 1).on('hit', owner, hear, 2).emit('hit', 'value')
  expect(heard).toEqual([[2, 'value']])
})

test('an event under way spares removed listeners and leaves new ones for the next', () => {
  const emitter = new Emitter()
  const heard: string[] = []
  const last = () => heard.push('last')
  const late = () => heard.push('late')
  emitter.once('hit', owner, () => {
    heard.push('first')
    emitter.off('hit', owner, last).on('hit', owner, late)
  })
  emitter.on('hit', owner, last)
  emitter.emit('hit')
  expect(heard).toEqual(['first'])
  emitter.emit('hit')
  expect(heard).toEqual(['first', 'late'])
})

test('what a listener throws reaches the page, and the next listener still runs', () => {
  const report = vi.fn()
  vi.stubGlobal('queueMicrotask', report)
  const next = vi.fn()
  const fail = () => {
    throw new Error('broken screen')
  }
  new Emitter().on('hit', owner, fail).on('hit', owner, next).emit('hit')
  vi.unstubAllGlobals()
  expect(next).toHaveBeenCalledOnce()
  expect(report.mock.calls[0]![0]).toThrow('broken screen')
})
