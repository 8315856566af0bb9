/*
 * Starts a whole server, sends it a request of each kind that the platform feature keeps, and
 * compares the kept calls and the server's log with what was sent.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type RunningServer, startServer } from '../../main'
import { platformCalls } from './platform'

const log: string[] = []
let server: RunningServer
beforeAll(async () => {
  server = await startServer({ log: text => log.push(text) })
})
afterAll(() => server.close())

test('ads, pushes, faults and log files of the clients arrive', async () => {
  // With a form as its body, fetch writes the multipart header and boundary that the server needs
  // to split it. The file must come back as its text.
  const form = new FormData()
  form.append('ditch_name', '66')
  form.append('log', new File(['[{"level":"warn"}]'], 'game-core.log'))
  const answers = [
    await fetch(`${server.url}/managertool/api/ad_log.php?ad_from_type=3&is_complete=0`),
    await fetch(`${server.url}/managertool/api/gameapi/msg.php?role_id=345`),
    await fetch(`${server.url}/managertool/api/game_error.php?msg=a%26b`),
    await fetch(`${server.url}/report_tovagame.php`, { method: 'POST', body: form }),
  ]
  expect(answers.map(answer => answer.status)).toEqual([200, 200, 200, 200])
  expect(await answers[1]!.text()).toBe("state='0'&data={}")
  // The requests were awaited one after another, so the order is fixed. The %26 arrives decoded as
  // &.
  expect(platformCalls(server.game)).toEqual([
    { kind: 'ad', fields: { ad_from_type: '3', is_complete: '0' } },
    { kind: 'push', fields: { role_id: '345' } },
    { kind: 'error', fields: { msg: 'a&b' } },
    { kind: 'log', fields: { ditch_name: '66', log: '[{"level":"warn"}]' } },
  ])
  expect(log).toEqual(['A client reports: a&b'])
})
