/*
 * Plays out army life through the same numbered messages that a client sends, then checks
 * refusals, gains and the resulting army state. Most cases start from foundOwls, which builds an
 * army with one role in each post and one applicant outside. The small helpers send a message and
 * return the acting player, so calls can be nested or chained. Waiting is simulated by advancing
 * the clock, which lets the other players act.
 */
import { describe, expect, test } from 'vitest'
import { ArmyRefusal } from '../../../assets/errorcodes/army'
import { NameRefusal } from '../../../assets/errorcodes/settings'
import { ApplySetType, ArmyPost, ArmyReqType } from '../../../src/declarations/features/army'
import { MoneyID } from '../../../src/declarations/money'
import { ShopType } from '../../../src/declarations/shop'
import { DAY, HOUR, MINUTE } from '../../calendar'
import { advance, now } from '../../clock'
import { armiesOn, findArmy, MOST_MEMBERS } from '../../rules/army/armies'
import { give } from '../../rules/economy/goods'
import { boxes } from '../../rules/hero/boxes'
import { Refusal } from '../../rules/notices'
import { botsOf } from '../../rules/social/bots'
import { idOf } from '../../rules/social/names'
import { game, type Player, play } from '../../test-play'
import { SERVER } from '../../world'

const { AP_LEADER, AP_VICE_LEADER, AP_MEMBER } = ArmyPost
const { Gold, ArmyContribute } = MoneyID
const BANNER = 2118

const newcomer = (account: string, level = 20) => play(account, { level, goods: [[BANNER, 1]] })
/**
 * The assertion only quiets the type checker: an army that is gone still yields undefined, and the
 * founding test relies on that.
 */
const named = (name: string) => armiesOn(game, SERVER).find(army => army.name === name)!
const join = (player: Player, name: string) => player.send(2797, 'ii', named(name).id, 0)
const create = (player: Player, name: string) => player.send(2755, 'is64HH', 0, name, 0, 0)
/**
 * The idOf result fills the first three slots of the format and value the fourth. Handlers that
 * read only three numbers ignore the last.
 */
const on = (actor: Player, id: number, { role }: Player, value = 0) => actor.send(id, 'hhii', ...idOf(role), value)
const askForHelp = (player: Player) => player.send(2798, 'iii', ArmyReqType.ART_BOX_ASSIST, 0, 0)

/** Ann leads, Bob is her vice leader, Cat a member; Dan has applied. */
function foundOwls() {
  // Ann gets the price of founding but no banner, which is why her first rename in the banner test
  // is refused.
  const ann = play('ann', { level: 20, goods: [[Gold, 100]] })
  const [bob, cat, dan] = ['bob', 'cat', 'dan'].map(account => newcomer(account)) as [Player, Player, Player]
  create(ann, 'Owls')
  for (const player of [bob, cat, dan]) join(player, 'Owls')
  // Dan is left out here, so his application stays open for the tests that need one.
  for (const player of [bob, cat]) on(ann, 12051, player, 1)
  on(ann, 12056, bob, AP_VICE_LEADER)
  return { ann, bob, cat, dan, army: named('Owls') }
}

test.each([
  ['a name that stands', 20, 100, 'night owls', ArmyRefusal.NameTaken],
  ['markup for a name', 20, 100, '<b>Owls', NameRefusal.Reserved],
  ['a level too low', 14, 100, 'Owls', Refusal.LowLevel],
])('no army is founded with %s', (_, level, shells, name, refusal) => {
  const ann = play('ann', { level, goods: [[Gold, shells]] })
  expect([ann.gain([Gold], () => create(ann, name)), ann.refusal, findArmy(ann.role)]).toEqual([
    [0],
    refusal,
    undefined,
  ])
})

test('founding is paid once, and only the first army brings a gift', () => {
  const ann = play('ann', { level: 20, goods: [[Gold, 500]] })
  // The inner call founds Owls and the outer one is refused because Ann already has an army. From
  // 500 she therefore pays 100 once, not 200.
  expect(ann.gain([Gold, ArmyContribute], () => create(create(ann, 'Owls'), 'Larks'))).toEqual([-100, 200])
  // Ann is the only member, so her leaving dissolves the army and its name is no longer found.
  ann.send(12054)
  expect([named('Owls'), ann.gain([ArmyContribute], () => join(ann, 'Ember Circle'))]).toEqual([undefined, [0]])
})

test.each([
  ['Ember Circle', true, true],
  ['Night Owls', false, true],
  ['Mammoth Crew', false, false],
  ['Old Bones', false, false],
])('who asks to join %s is in at once: %s, after a minute: %s', (name, ...expected) => {
  // The rest parameter gathers both booleans of a row, so a single comparison checks the state
  // before and after the minute.
  const { role } = join(newcomer('ann'), name)
  const at_once = !!findArmy(role)
  advance(MINUTE)
  expect([at_once, !!findArmy(role)]).toEqual(expected)
})

test('an application is made once and ends when its role joins elsewhere, and none is accepted into a full army', () => {
  const { ann, dan, army } = foundOwls()
  const eve = join(newcomer('eve'), 'Owls')
  expect(join(eve, 'Owls').refusal).toBe(ArmyRefusal.HasApplied)
  // Ember Circle takes Dan at once, and that ends his application to Owls.
  join(dan, 'Ember Circle')
  expect(on(ann, 12051, dan, 1).refusal).toBe(ArmyRefusal.NoApplication)
  // Writes members straight into the map. With three already inside, the slice yields MOST_MEMBERS
  // - 3 further ids, which fills the army exactly.
  for (const { id } of botsOf(game).slice(army.members.size, MOST_MEMBERS))
    army.members.set(id, { post: AP_MEMBER, joined: 0 })
  expect([on(ann, 12051, eve, 1).refusal, findArmy(eve.role)]).toEqual([ArmyRefusal.Full, undefined])
})

describe('posts', () => {
  type Owls = ReturnType<typeof foundOwls>
  // The boolean tells whether a vice leader may make the request; outsiders and plain members are
  // refused in every row.
  const requests: [string, (actor: Player, owls: Owls) => Player, mayVice: boolean][] = [
    ['accept', (actor, { dan }) => on(actor, 12051, dan, 1), true],
    ['change the settings', actor => actor.send(12155, 'iii', ApplySetType.AST_ARMY_AGREE, 1, 0), true],
    ['remove a member', (actor, { bob, cat }) => on(actor, 12055, actor === cat ? bob : cat), true],
    ['remove the leader', (actor, { ann }) => on(actor, 12055, ann), false],
    ['take the lead', actor => on(actor, 12056, actor, AP_LEADER), false],
    ['rename', actor => actor.send(12082, 's64', 'Larks'), false],
    ['write the notice', actor => actor.send(12084, 's512', 'Mine now'), false],
  ]

  test.each(requests)('%s', (_, request, mayVice) => {
    const owls = foundOwls()
    // A deep copy is needed because requests change the army in place. The comparison must come
    // before Bob's request, which may succeed and alter it.
    const before = structuredClone(owls.army)
    expect(request(owls.dan, owls).refusal).toBe(ArmyRefusal.NoArmy)
    expect(request(owls.cat, owls).refusal).toBe(ArmyRefusal.NoPost)
    expect(owls.army).toEqual(before)
    expect(request(owls.bob, owls).refusal).toBe(mayVice ? undefined : ArmyRefusal.NoPost)
  })

  test('a member learns nothing of applicants, and an outsider buys nothing', () => {
    const { cat, dan } = foundOwls()
    // Questions meant for managers are dropped without a refusal, so the proof is that nothing was
    // heard.
    expect(cat.send(12050).heard).toEqual([])
    expect(dan.send(2850, 'HHhh', 3002, 1, ShopType.ST_ARMY_SHOP, 0).refusal).toBe(ArmyRefusal.NoArmy)
  })

  test('a new name costs one banner and reaches every member', () => {
    const { ann, cat } = foundOwls()
    const rename = (name: string) => ann.gain([BANNER], () => ann.send(12082, 's64', name))
    expect([rename('Larks'), ann.refusal]).toEqual([[0], Refusal.NoItems])
    give(ann.role, [[BANNER, 1]])
    // The elements run from left to right: the taken name costs nothing, then the free one costs
    // the banner, and only then is Cat's last message read.
    expect([rename('Night Owls'), rename('Larks'), cat.last(9200, 'is64')?.[1]]).toEqual([[0], [-1], 'Larks'])
  })

  test("the leader's new name reaches every member", () => {
    const { ann, cat } = foundOwls()
    ann.send(1469, 's64', 'Annette')
    for (const player of [ann, cat]) expect(player.last(12117, 'hhis64')?.[3]).toBe('Annette')
  })

  test('the leader can leave only after handing over', () => {
    const { ann, cat, army } = foundOwls()
    expect(ann.send(12054).refusal).toBe(ArmyRefusal.LeaderMustStay)
    // The helper returns Ann, so the chained message is Ann leaving after Cat has taken the lead.
    // Bob and Cat remain, in that order.
    on(ann, 12056, cat, AP_LEADER).send(12054)
    expect([...army.members.values()].map(({ post }) => post)).toEqual([AP_VICE_LEADER, AP_LEADER])
  })
})

test('the other players help, ten minutes each, with one request a day', () => {
  const ann = join(newcomer('ann'), 'Ember Circle')
  expect(askForHelp(ann).refusal).toBe(ArmyRefusal.NoUpgrade)
  // Two days leave the upgrade running to the end of the test. After 100 minutes of help and 25
  // hours of waiting, 21 hours and 20 minutes remain, so the last request still has an upgrade to
  // help with.
  const end = now() + 2 * DAY
  boxes(ann.role).upgradeEnd = end
  askForHelp(ann)
  advance(HOUR)
  // Ten helpers at ten minutes each make the 100 minutes.
  expect([end - boxes(ann.role).upgradeEnd, askForHelp(ann).refusal]).toEqual([100 * MINUTE, Refusal.NoAttempts])
  advance(DAY)
  expect(askForHelp(ann).last(2718, 'i')).toEqual([1])
})

test('a member helps once, and only with the upgrade that was asked for', () => {
  const { ann, bob, cat } = foundOwls()
  const box = boxes(cat.role)
  box.upgradeEnd = now() + 15 * MINUTE
  askForHelp(cat)
  expect([on(cat, 12063, cat).refusal, on(bob, 12063, cat).refusal, on(bob, 12063, cat).refusal]).toEqual([
    Refusal.NotNow,
    undefined,
    ArmyRefusal.HasHelped,
  ])
  // Bob's ten minutes leave five of the fifteen, so this step reaches the end of the first
  // upgrade. The end set next belongs to another upgrade, which Cat never asked help for, and Ann
  // is refused although she hasn't helped before.
  advance(5 * MINUTE)
  box.upgradeEnd = now() + HOUR
  expect([box.level, on(ann, 12063, cat).refusal]).toEqual([1, ArmyRefusal.NoHelpNeeded])
})

test("other players apply to a player's army, and the members hear who goes", () => {
  const { ann, cat, army } = foundOwls()
  ann.send(12064)
  advance(MINUTE)
  game.leave(cat.role)
  // Dan's application is there from the start, so a size of two means that one more has come in.
  expect([army.applications.size, ann.heard]).toEqual([2, expect.arrayContaining([12012, 9603])])
})
