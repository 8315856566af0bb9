/*
 * Tests what belongs to an account: names, uploaded heads, the page of attributes, gift codes,
 * invitations and cheats. Players act in two ways, by messages through `send` and by web requests
 * through `ask`, which calls the game's handler for a path directly. Several tests mix the two,
 * since a web request prepares what a message then uses. Most compare the answer together with the
 * player's state, so that a refusal that still changed something would fail.
 */
import type { IncomingMessage } from 'node:http'
import { Readable } from 'node:stream'
import sharp from 'sharp'
import { describe, expect, test } from 'vitest'
import { NameRefusal } from '../../../assets/errorcodes/settings'
import { equipId } from '../../../assets/items/equipment'
import rolecreate from '../../../assets/tables/config_rolecreate'
import box from '../../../assets/tables/minigame/box/config_box'
import { AttributeType } from '../../../src/declarations/attributes'
import { ConfigPhp } from '../../../src/declarations/ConfigPhp'
import { MoneyID } from '../../../src/declarations/money'
import { DAY } from '../../calendar'
import { advance } from '../../clock'
import { issueTicket } from '../../rules/account/tickets'
import { countOf } from '../../rules/economy/goods'
import { attributesOf } from '../../rules/hero/attributes'
import { boxes } from '../../rules/hero/boxes'
import { hunter } from '../../rules/hunting/catch'
import { den } from '../../rules/pets/den'
import { game, type Player, play } from '../../test-play'

const CARD = rolecreate.rename_item_id
const shells = ({ role }: Player) => countOf(role, MoneyID.Gold)

/** A web request of a player's own client, unless the parameters say otherwise. */
async function ask({ role }: Player, path: string, params: object, body = new Uint8Array() as Uint8Array) {
  // A valid ticket and the role's own ids are the default. What a test passes in `params` is
  // spread later and wins, which is how a wrong ticket or another's role id gets in.
  const own = { ticket: issueTicket(game, role.account), s_id: role.server, role_id: role.id }
  const query = new URLSearchParams(Object.entries({ ...own, ...params }).map(([name, value]) => [name, `${value}`]))
  // The handler reads the body as a stream, so the bytes are wrapped in one that gives them as a
  // single chunk.
  const answer = await game.paths.get(path)!(query, Readable.from([body]) as IncomingMessage)
  // Some answers carry their JSON behind "state=...&data=". The prefix is cut off where it is
  // found, and a bare JSON answer stays as it is.
  return JSON.parse(String(answer).replace(/^state=.*?&data=/, ''))
}

describe('names', () => {
  // The seven Chinese characters count as 14 where 12 are allowed.
  test.each([
    ['  ', NameRefusal.Empty],
    ['c999#1', NameRefusal.Reserved],
    ['<i2003>', NameRefusal.Reserved],
    ['1|Ann', NameRefusal.Reserved],
    ['一二三四五六七', NameRefusal.TooLong],
    ['Newcomer', NameRefusal.Default],
    ['Admin', NameRefusal.Banned],
    ['GM007', NameRefusal.Banned],
    ['Ann,Bob', NameRefusal.Banned],
    ['call 555123', NameRefusal.Banned],
    ['Rich', NameRefusal.Taken],
  ])('"%s" is refused with its reason', (name, reason) => {
    const ann = play('ann').send(1469, 's64', name)
    expect([ann.refusal, ann.role.name]).toEqual([reason, 'ann'])
  })

  test('the first is free, a later one takes a card, and a repeat takes none', () => {
    // One card is enough to tell the cases apart: it must survive the free change and the repeat,
    // and be gone after the second real change.
    const ann = play('ann', { goods: [[CARD, 1]] })
    const rename = (name: string) => [ann.send(1469, 's64', name).refusal, ann.role.name, countOf(ann.role, CARD)]
    // Exactly at the limit: three Chinese characters count 6, and six letters make it 12.
    expect(rename('一二三abcdef')).toEqual([undefined, '一二三abcdef', 1])
    expect(rename('一二三abcdef')).toEqual([NameRefusal.Same, '一二三abcdef', 1])
    expect(rename('Anna')).toEqual([undefined, 'Anna', 0])
    expect(rename('Annie')).toEqual([NameRefusal.NoCard, 'Anna', 0])
  })
})

test("a head is a small picture from the role's own player", async () => {
  const [ann, bob] = [play('ann'), play('bob')]
  const square = (size: number) => sharp({ create: { width: size, height: size, channels: 3, background: 'red' } })
  const photo = await square(250).jpeg().toBuffer()
  // Sends the picture, then asks to wear head 10. The role's avatar shows whether the upload
  // really took effect: 10 if it did, 1 if not.
  const upload = async (body: Uint8Array, params = {}) => {
    const { msg } = await ask(ann, 'avatar_pic/post_pic.php', { avatar_id: 10, ...params }, body)
    return [msg, ann.send(1468, 'i', 10).role.avatar]
  }
  // Each of these spoils one thing: no ticket, another player's ticket, too many pixels, PNG
  // instead of JPEG, 200,000 bytes too many, and no picture at all.
  const refused = [
    await upload(photo, { ticket: '' }),
    await upload(photo, { ticket: issueTicket(game, bob.role.account) }),
    await upload(await square(2000).jpeg().toBuffer()),
    await upload(await square(250).png().toBuffer()),
    await upload(Buffer.concat([photo, Buffer.alloc(200_000)])),
    await upload(Buffer.from('<script>')),
  ]
  expect(refused).toEqual(refused.map(() => ['refused', 1]))
  // The good photo has to come last. Once it is accepted, head 10 can be worn, and the refusals
  // could no longer be told by an avatar of 1.
  expect(await upload(photo)).toEqual(['success', 10])
})

test('the page of attributes accounts for a number that the screen shows', () => {
  const { role } = play('rich')
  const page = game.paths.get('attributes')!(new URLSearchParams({ account: 'rich' }), null as never)
  // The total must be the one that `attributesOf` gives, followed by its parts. With the flag "m"
  // the line may stand anywhere in the page.
  expect(page).toMatch(
    new RegExp(`^Health: ${attributesOf(role)[AttributeType.AT_HP]} = .*\\d equipment .*\\d% mounts`, 'm'),
  )
})

test('a gift code pays once; asked again at once it succeeds, later it is used', async () => {
  const ann = play('ann')
  const before = shells(ann)
  // Gives the answer's code and the shells gained since the start of the test, so a second payment
  // would show as 200.
  const redeem = async (card: string, more = {}) => [
    (await ask(ann, ConfigPhp.GiftSite, { card, ...more }))?.code,
    shells(ann) - before,
  ]
  expect(await redeem('WELCOME', { ticket: 'guessed' })).toEqual([undefined, 0])
  // Every plain object inherits a "constructor", so a careless lookup by name would find a gift
  // here.
  expect(await redeem('constructor')).toEqual([42, 0])
  // Spaces around the code and small letters make no difference.
  expect(await redeem(' welcome')).toEqual([0, 100])
  // The repeat succeeds without paying, for a client that never got the first answer. A day later
  // the same code gives 44.
  expect(await redeem('WELCOME')).toEqual([0, 100])
  advance(DAY)
  expect(await redeem('WELCOME')).toEqual([44, 100])
})

describe('invitations', () => {
  const invite = (player: Player, action: string, more = {}) =>
    ask(player, `managertool/${ConfigPhp.InviteFriend}`, { action, ...more })
  const codeOf = async (player: Player) => (await invite(player, 'get_code')).data.code
  const bind = async (player: Player, inviter: Player) =>
    (await invite(player, 'bind_code', { code: await codeOf(inviter) })).msg

  test('both get their reward once, the inviter when the friend has grown', async () => {
    const [ann, bob] = [play('ann', { level: 20 }), play('bob')]
    const before = shells(bob)
    // Binding again to the same inviter is a success too, but the 60 shells come once.
    expect([await bind(bob, ann), await bind(bob, ann), shells(bob) - before]).toEqual(['success', 'success', 60])

    // Gives the shells gained by the two messages: 0 as long as no gift waits.
    const claim = () => ann.gain([MoneyID.Gold], () => ann.send(1657, 'i', 99).send(1655, 'i', 0))
    expect([claim(), (await invite(ann, 'get_gift', { gift: 0 })).msg]).toEqual([[0], 'refused'])
    bob.role.level = 20
    // The first answer may be lost on its way, so asking again must succeed and still leave a
    // single gift of 100 to claim.
    for (const _ of ['lost', 'repeated']) expect((await invite(ann, 'get_gift', { gift: 0 })).msg).toBe('success')
    expect([claim(), claim()]).toEqual([[100], [0]])
    expect((await invite(ann, 'invite_statis')).data).toEqual({
      invite_count: 1,
      invite_level_info: { over_20: 1 },
      get_gift_info: [0],
    })
  })

  test('nobody is invited twice, by themselves, by their own friend, too late or by a stranger', async () => {
    const [ann, bob, old] = [play('ann'), play('bob'), play('old', { level: 20 })]
    // This bond must exist first: it makes bob already bound, and makes him ann's own friend when
    // she tries his code.
    await bind(bob, ann)
    expect([await bind(bob, old), await bind(ann, ann), await bind(ann, bob), await bind(old, ann)]).toEqual([
      'alread_bind',
      'refused',
      'refused',
      'refused',
    ])
    // Bob's ticket is sent with ann's role id. The code itself is valid, so the refusal is due to
    // the role not being his.
    expect((await invite(bob, 'bind_code', { code: await codeOf(old), role_id: ann.role.id })).msg).toBe('refused')
  })

  test('a share pays once a day', () => {
    const ann = play('ann')
    const share = () => ann.gain([MoneyID.Gold], () => ann.send(1654, 'i', 0))
    expect([share(), share()]).toEqual([[20], [0]])
    advance(DAY)
    // The new day has already reset the count that the client was told, before the next share
    // pays.
    expect([ann.last(1619, 'h'), share()]).toEqual([[0], [20]])
  })
})

describe('cheats', () => {
  // The values must match the format of the trial fight below: 54 + 4 + 12 = 70, for 54 "l" and 16
  // "i". Of the last twelve, the one at index 9 is set.
  const fight = [...Array(54).fill(100), 0, 0, 0, 0, ...Array.from({ length: 12 }, (_, slot) => Number(slot === 9))]
  // `worked` looks for the cheat's effect in the role's state or among the messages heard. Amounts
  // include what the player starts with: one card and two more make 3, while 1882 sets the shells
  // to 7 outright.
  const cheats: [name: string, id: number, format: string, values: number[], worked: (player: Player) => boolean][] = [
    ['level', 1795, 'iiii', [7, 20, 0, 0], ({ role }) => role.level === 20],
    ['a pack of shells', 1795, 'iiii', [8, 0, 60, 0], ({ heard }) => heard.includes(2010)],
    ['the task', 1795, 'iiii', [9, 0, 0, 0], ({ heard }) => heard.includes(1804)],
    ['a pet', 1795, 'iiii', [12, 601, 0, 0], ({ role }) => den(role).pets.get(0)?.id === 601],
    ['an animal', 1795, 'iiii', [13, 7001, 0, 0], ({ role }) => !!hunter(role).pending],
    ['fewer shells', 1882, 'ii', [0, 7], player => shells(player) === 7],
    ['more chests', 1882, 'ii', [3, 900], ({ role }) => countOf(role, box.box_id) === 900],
    ['goods', 1885, 'ii', [CARD, 2], ({ role }) => countOf(role, CARD) === 3],
    ['equipment', 1886, 'i', [equipId(3, 2, 5)], ({ role }) => boxes(role).held?.id === equipId(3, 2, 5)],
    ['an empty bag', 1870, 'i', [0], ({ role }) => countOf(role, CARD) === 0],
    ['a trial fight', 1350, 'l'.repeat(54) + 'i'.repeat(16), fight, ({ heard }) => heard.includes(1300)],
  ]
  test.each(cheats)('%s: for a tester and for nobody else', (_, id, format, values, worked) => {
    // Both players start alike with one card and differ in nothing but their account.
    const cheat = (account: string) => play(account, { goods: [[CARD, 1]] }).send(id, format, ...values)
    const ann = cheat('ann')
    // For ann the cheat changes nothing and brings no message, not even a refusal.
    expect([worked(cheat('tester')), worked(ann), ann.heard]).toEqual([true, false, []])
  })
})
