import { expect, test } from 'vitest'
import { open } from './fixture'

test('the page starts without a fault and reaches the server', async () => {
  const page = await open()
  const answer = await page.evaluate(
    () =>
      new Promise(done => {
        const socket = new WebSocket(location.href.replace('http', 'ws'))
        socket.binaryType = 'arraybuffer'
        socket.onopen = () => socket.send(new Int32Array([1053]))
        socket.onmessage = event => done(new Int32Array(event.data)[0])
      }),
  )
  expect(answer).toBe(1054)
})
