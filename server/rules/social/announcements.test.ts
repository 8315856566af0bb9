/*
 * Plays events through the real rules and reads what arrives as message 701, the marquee. The
 * first test pins the random draw to decide how rare a chest's find is, then compares three
 * readers. The second runs one action as ann and looks only at the kinds that bob received.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { honors } from '../../../assets/titles/titles'
import { SystemNoticeSettingType as Kind } from '../../../src/declarations/notices'
import type { Role } from '../../role'
import { game, Player, play } from '../../test-play'
import { noteLanguage } from '../account/languages'
import { give } from '../economy/goods'
import { boxes, openBoxes } from '../hero/boxes'
import { setLevel } from '../hero/level'
import { Deed, did } from '../progress/deeds'
import { rename } from './names'
import { closeRank } from './ranks'

// Otherwise the pinned Math.random would go on deciding the draws of later tests.
afterEach(() => vi.restoreAllMocks())

test('a rare find, and no other, is told to the own server in the language of each reader', () => {
  const [ann, bob] = [play('ann'), play('bob')]
  const far = new Player(game.createRole('far', 'Far', 2))
  noteLanguage(game, 'bob', new URLSearchParams({ login_ditch_name: 'zadede' }))
  // The token takes publicName, which is empty until a name has been chosen, so the pattern below
  // needs this.
  rename(ann.role, 'Anna')
  boxes(ann.role).level = 10
  const heardAfter = (luck: number) => {
    vi.spyOn(Math, 'random').mockReturnValue(luck)
    openBoxes(ann.role, 1)
    return [ann, bob, far].map(player => player.last(701, 'Ihhs200')?.[3])
  }
  expect(heardAfter(0.95)).toEqual([undefined, undefined, undefined])
  // Bob's notice is the kind, a bar, then ann's token: name kind 6, platform 1, server 1, her id
  // and name. Far is on server 2, so `announce` passes over that role.
  expect(heardAfter(0.999)).toEqual([
    expect.stringContaining('从宝箱里'),
    expect.stringMatching(/^1\|\{6,1,1,\d+,Anna,0,0\} found \{10,5\} \{2,\d+\}/),
    undefined,
  ])
})

const wonBy = (winner: Role) => ({
  type: 0,
  isCross: false,
  // Undefined leaves everyone else unranked, so the winner is at place 1, the only place that is
  // announced.
  scoreOf: (role: Role) => (role === winner ? 1 : undefined),
})

test.each<[string, (role: Role) => void, Kind | undefined]>([
  ['a round level', role => did(role, Deed.ReachLevel, 50), Kind.SNST_ROLE],
  ['any other level', role => did(role, Deed.ReachLevel, 51), undefined],
  ['a jump over a round level', role => setLevel(role, 26), Kind.SNST_ROLE],
  ['a jump that ends before one', role => setLevel(role, 24), undefined],
  ['a title of honor', role => give(role, [[honors[0]!.item_id, 1]]), Kind.SNST_TITLE],
  [
    'the winner of a ranking',
    role => closeRank(game, wonBy(role), { reward: () => ({ title: 'Cup', text: '' }) }),
    Kind.SNST_RANK,
  ],
])('%s runs through the marquee of others under its own switch, or not at all', (_, act, kind) => {
  const [ann, bob] = [play('ann'), play('bob')]
  act(ann.role)
  // parseInt stops at the bar, which leaves the kind in front of it.
  const kinds = bob.messages(701).map(message => Number.parseInt(message.ReadFMT('Ihhs200')[3], 10))
  expect([...new Set(kinds)]).toEqual(kind === undefined ? [] : [kind])
})
