/*
 * Checks which picture a head ends up with, while requests to the web backend land in `asked` and
 * each test answers them by hand, before or after further draws. The tests share `heads` and the
 * queue, so each draws with role records of its own.
 */
import { expect, test, vi } from 'vitest'
import { PublicClass } from '../../declarations/PublicClass'
import { loader, Picture } from '../../engine'
import { type PhpCallback, PhpNet } from '../../net/PhpNet'
import { RoleId } from '../../net/RoleId'
import { CommonHead } from './CommonHead'

vi.spyOn(loader, 'load').mockImplementation((_what, options) => options?.done?.(true))
/**
 * Addresses are kept by record, not by id: two calls with the same id give two records, and each
 * asks anew.
 */
const role = (id: number) => {
  const role_id = new RoleId()
  role_id.SetRoleData(1, 2, id)
  return role_id
}
const own = role(1)
Object.assign(PublicClass, { MainRoleInfo: { GetInstance: () => ({ GetMainRoleId: () => own }) } })

const asked: { params: unknown; answer: PhpCallback }[] = []
vi.spyOn(PhpNet, 'RequestPhp').mockImplementation((_url, _post, params, _caller, answer) => {
  asked.push({ params, answer: answer! })
})
const heads = CommonHead.GetInstance()
const draw = (role_id: RoleId, avatar: number, img = new Picture()) => {
  heads.UpdateHead(img, role_id, avatar, 1)
  return img
}
const DEFAULT = 'res/icon/head/1.png'

// Number 15 asks for an upload and 2 asks the host, whose address gets a size: '//h/2' becomes
// '//h/2/132'. Without an address an upload falls back to the default head, while the host's
// picture stays empty.
test.each<[string, number, number, Parameters<PhpCallback>, string]>([
  ['approved', 2, 15, [1, '0', { is_check: '1', avatar_url: '//a/15' }], '//a/15'],
  ['not approved yet', 2, 15, [1, '0', { is_check: 0, avatar_url: '//a/15' }], DEFAULT],
  ['own, not approved yet', 1, 15, [1, '0', { is_check: 0, avatar_url: '//a/15' }], '//a/15'],
  ['not to be had', 2, 15, [-1], DEFAULT],
  ['at the host', 2, 2, [1, '{"2":"//h/2"}'], '//h/2/132'],
  ['unknown to the host', 2, 2, [1, '{"3":"//h/3"}'], ''],
  ['at a host that answers nonsense', 2, 2, [1, '<html>'], ''],
])('a picture that is %s', (_name, id, avatar, answer, skin) => {
  const img = draw(role(id), avatar)
  expect(img.skin).toBe('')
  asked.pop()!.answer(...answer)
  expect(img.skin).toBe(skin)
})

test('a record that is drawn again asks once, until its player uploads another picture', () => {
  const record = role(7)
  // Drops what earlier tests queued, so that the counts below start from here.
  asked.length = 0
  const images = [draw(record, 15), draw(record, 15)]
  expect(asked.map(({ params }) => params)).toEqual([{ role_id: 7, plat_id: 1, s_id: 2, avatar_id: 15 }])
  asked[0]!.answer(1, '0', { is_check: 1, avatar_url: '//a/15' })
  expect([...images, draw(record, 15)].map(img => img.skin)).toEqual(['//a/15', '//a/15', '//a/15'])
  draw(record, 16)
  expect(asked.length).toBe(2)
})

test('an answer that comes late leaves an image alone that has gone on to another role', () => {
  const cell = draw(role(8), 15)
  draw(role(9), 1, cell)
  // Avatar 1 needs no request, so the last one queued is still that of role 8.
  asked.pop()!.answer(1, '0', { is_check: 1, avatar_url: '//a/8' })
  expect(cell.skin).toBe(DEFAULT)
  // 5 is neither the default, the host's nor an uploaded number, so the image keeps its skin.
  draw(role(9), 5, cell)
  expect(cell.skin).toBe(DEFAULT)
})
