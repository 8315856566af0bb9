import { expect, test, vi } from 'vitest'
import { EventSystem } from '../core/EventSystem'
import { BaseEventType } from '../declarations/events'
import { clock } from '../engine'
import { OneRequest } from './OneRequest'

test.each([
  { reply: 'answer', pause: 200, sent: 1 },
  { reply: 'answer', pause: 500, sent: 2 },
  { reply: 'refusal', pause: 200, sent: 1 },
  { reply: 'refusal', pause: 500, sent: 2 },
  { reply: 'none', pause: 2000, sent: 1 },
  { reply: 'none', pause: 3000, sent: 2 },
])('two taps $pause ms apart send $sent (reply: $reply)', ({ reply, pause, sent }) => {
  const [request, send] = [new OneRequest(), vi.fn()]
  request.Send(send)
  if (reply === 'answer') request.Answered()
  if (reply === 'refusal') EventSystem.GetInstance().Fire(BaseEventType.REQUEST_REFUSED, 1)
  clock.step(pause)
  request.Send(send)
  expect(send).toHaveBeenCalledTimes(sent)
})
