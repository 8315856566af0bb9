/*
 * Feeds replies to SetServiceList and compares only the shown numbers of the lists that come out:
 * the recommended, the played and the whole one. Each test works on a fresh SelectServerData, so
 * roles and lists of one case never reach the next.
 */
import { beforeEach, expect, test } from 'vitest'
import { PublicClass } from '../../declarations/PublicClass'
import { registry } from '../../registry'
import { SelectServerData } from './SelectServerData'

Object.assign(PublicClass, registry)

let data: SelectServerData
beforeEach(() => {
  data = new SelectServerData()
})

/** Number, then what differs from an ordinary open server. */
const server = (show_server_id: number | string, more = {}) => {
  // The fields of more come last and win over the defaults. The status is text here, so the
  // parsing of the records is tested too.
  return { show_server_id, server_id: show_server_id, status: '60', maintenance_status: 0, openday: 100, ...more }
}
const numbers = (list?: { show_server_id: number }[] | null) => list?.map(({ show_server_id }) => show_server_id)

test.each([
  [
    'the newest open one beside the designated',
    [server(7, { openday: 200 }), server('5', { first_server: 1 })],
    [5, 7],
  ],
  ['no closed and no coming one', [server(9, { status: 50 }), server(8, { maintenance_status: 1 }), server(3)], [3]],
  ['the newest of all when none is open', [server(2, { status: 50 }), server(4, { maintenance_status: 1 })], [4]],
  ['nothing', [], []],
])('recommends %s', (_, server_list, expected) => {
  data.SetServiceList({ server_list })
  expect(numbers(data.GetRecommendService())).toEqual(expected)
})

test('the server played last comes first, once, and a reply without servers changes nothing', () => {
  const role = (show_server_id: number, role_name: string) => ({ show_server_id, role_name, role_id: 1 })
  const role_list = { 1: role(3, 'Ann'), 2: role(12, 'Bob'), 3: role(5, ''), 4: null, 5: role(99, 'Cid') }
  data.SetServiceList({ server_list: [server(5), server('12'), server(3)], role_list, last_server: '12' })
  // The second round finds 12 already in front and must move it, not add it again.
  for (let time = 0; time < 2; time++) expect(numbers(data.GetLastLoginService())).toEqual([12])
  data.SetServiceList(null)
  data.SetServiceList({})
  // Server 5 is left out for its empty role name, the null entry is skipped, and 99 matches no
  // server.
  expect(numbers(data.GetHistoryLoginList())).toEqual([12, 3])
  expect(data.GetServiceList()!.map(({ role_info }) => role_info?.role_name)).toEqual(['Bob', '', 'Ann'])
  expect(data.is_has_role).toBe(true)
})
