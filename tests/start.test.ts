import { expect, test } from 'vitest'
import { open } from './fixture'
import { runIn } from './player'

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

test('letters that the font lacks are fetched in slices when a text first shows them', async () => {
  const page = await open('/?app_id=en&account=rich')
  const slices: string[] = []
  page.on('response', response => slices.push(...(/font\/\w+\/\w+/.exec(response.url()) ?? [])))
  await page.waitForFunction(() => window.screens)
  expect(slices.filter(slice => slice.includes('rare'))).toEqual([])
  await runIn(page, async load => {
    const { assign, Label, stage } = await load('engine/index')
    stage.add(assign(new Label(), { text: '猩龘' }))
  })
  await expect.poll(() => slices).toEqual(expect.arrayContaining(['font/common/7300', 'font/rare/9f00']))
  expect(slices).not.toContain('font/rare/7300')
})
