import { expect, test, vi } from 'vitest'
import { clock } from '../engine'
import { OneRequest } from './OneRequest'

test.each([
  { is_answered: true, pause: 200, sent: 1 },
  { is_answered: true, pause: 500, sent: 2 },
  { is_answered: false, pause: 2000, sent: 1 },
  { is_answered: false, pause: 3000, sent: 2 },
])('two taps $pause ms apart send $sent (answered: $is_answered)', ({ is_answered, pause, sent }) => {
  const [request, send] = [new OneRequest(), vi.fn()]
  request.Send(send)
  if (is_answered) request.Answered()
  clock.step(pause)
  request.Send(send)
  expect(send).toHaveBeenCalledTimes(sent)
})
