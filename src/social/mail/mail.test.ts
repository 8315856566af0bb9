/*
 * Runs the mail controller, its data and its views against the game server's own rules in one
 * process. Two queues stand between them: the line holds socket frames, and replies holds mail
 * lists that are written but not delivered. Tests reorder, cut or drop what waits there to provoke
 * late answers and lost connections, and settle lets the rest through. Each test starts with a
 * fresh login, an empty mailbox and an empty bag. What the player would see is read from two
 * mocks, popup for rewards and say for spoken words.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { MailRefusal } from '../../../assets/errorcodes/mail'
import detail_scene from '../../../assets/scenes/social/MailDetailView'
import { DAY, timeText } from '../../../server/calendar'
import { advance, now } from '../../../server/clock'
import type { Role } from '../../../server/role'
import { noteLanguage } from '../../../server/rules/account/languages'
import { issueTicket } from '../../../server/rules/account/tickets'
import { bag, countInBag, emptyBag, putInBag } from '../../../server/rules/economy/bag'
import { countOf, type Good } from '../../../server/rules/economy/goods'
import { mailsOf, sendMail } from '../../../server/rules/social/mail'
import { game, play } from '../../../server/test-play'
import { EventSystem } from '../../core/EventSystem'
import { SoundManager } from '../../core/SoundManager'
import { TimeUtil } from '../../core/TimeUtil'
import { ConfigPhp } from '../../declarations/ConfigPhp'
import { BaseEventType } from '../../declarations/events'
import { MailOpt, MailState } from '../../declarations/features/mail'
import { MoneyID } from '../../declarations/money'
import { PhpNet } from '../../net/PhpNet'
import { UICreater } from '../../ui/base/UICreater'
import { OneRequest } from '../../ui/OneRequest'
import { useScreens } from '../../ui/test-screens'
import { useLine } from '../test-line'
import { GetMailGoods, type MailEntry, ReadMail } from './Mail'
import { MailCtrl } from './MailCtrl'
import type { MailDetailView } from './MailDetailView'
import { GetTimeWords, MailWord } from './mail_words'
import { ProtocalMail } from './ProtocalMail'

/**
 * UNKNOWN is left out of the known items below, so it stands for goods that the tables do not
 * have.
 */
const [FILLER, ORE, HERB, UNKNOWN] = [3001, 3002, 3003, 9]
const { Coin, Gold } = MoneyID

const one = (fake: object) => ({ GetInstance: () => fake })
const popup = vi.fn()
const say = vi.fn()
let role: Role
/** The slots of a bag. */
let capacity: number

const known = Object.fromEntries([FILLER, ORE, HERB, Coin, Gold].map(id => [id, { name: '' }]))
// The mail words answer any index with that index and a placeholder, so word 24 filled with 1
// reads '24:1'. AppendMsg parses the number back from the front of the text, which lets tests
// compare with MailWord instead of real wording.
useScreens({
  scenes: { MailDetailView: detail_scene },
  tables: {
    config_items: known,
    config_mail: { mail_words: new Proxy({}, { get: (_, word) => `${String(word)}:{p0}` }) },
    config_monsters: { 5: { name: 'Boar' } },
    config_presentcode: { 12: 'Prize' },
  },
  classes: {
    FunctionRemindCtrl: one({ CheckRemind() {} }),
    GetNewItemCtrl: one({ OpenView: popup }),
    GridPoolManager: one({ ShowItem() {} }),
    RoleTitleCtrl: one({ GetTitleClickOpenType: () => -1 }),
    SysInfoCtrl: one({ AppendMsg: (_: number, text: string) => say(Number.parseInt(text, 10)) }),
  },
})
const line = useLine()
const ctrl = MailCtrl.GetInstance()
// Creating the instance registers the handlers; without it no answer on the line would reach the
// controller.
ProtocalMail.GetInstance()
vi.spyOn(SoundManager.prototype, 'PlayOtherGuideSound').mockReturnValue()
// The client reads the server's clock, so advance moves both together.
vi.spyOn(TimeUtil, 'ServerTime').mockImplementation(now)

/**
 * Calls the backend's handler directly, with a ticket for the account and the id of a role that
 * may belong to another. The reply is URI encoded, and its JSON starts after the first '&data='.
 */
function listOf(account: string, role_id: number) {
  const query = { ticket: issueTicket(game, account), s_id: '1', role_id: String(role_id), ac: 'get_present_list' }
  const reply = game.paths.get(ConfigPhp.MailList)!(new URLSearchParams(query), null!) as string
  return JSON.parse(decodeURIComponent(reply).replace(/^.*?&data=/, ''))
}

/** Written by the backend and not arrived yet. */
let replies: (() => void)[]
vi.spyOn(PhpNet, 'RequestPhp').mockImplementation((_url, _is_post, params, _caller, callback) => {
  // The list is fixed when it is requested, while the callback waits in the queue. A reply
  // delivered late therefore shows the mailbox as it was at the request.
  const list = listOf(role.account, Number(params!.role_id))
  replies.push(() => callback!(1, '0', list))
})

function settle(): void {
  // Loops because a delivered frame may cause a list request, and a delivered list may cause new
  // frames. It ends when both queues are empty.
  while (line.frames.length || replies.length) {
    line.deliver()
    replies.shift()?.()
  }
}

function enter(): void {
  ctrl.ResetData()
  line.connect(role)
  ctrl.OnMainUIOpened()
  settle()
}

/** The first stands first in the list. */
function post(...letters: Good[][]): void {
  // Sent in reverse, because the mail sent last stands first in the list.
  for (const goods of letters.toReversed()) sendMail(role, { title: `${goods}`, text: `for ${goods}`, goods })
  settle()
}

const refuse = () => EventSystem.GetInstance().Fire(BaseEventType.REQUEST_REFUSED)
/** What was asked before has no answer then. */
const beatTwice = () => {
  for (let beat = 0; beat < 2; beat++) EventSystem.GetInstance().Fire(BaseEventType.HEARTBEAT_ANSWERED)
}
const shown = () => popup.mock.calls.map(([pairs]) => pairs)

beforeEach(() => {
  replies = []
  role = game.createRole('ann', 'Ann')
  enter()
  // Entering can itself bring mail, such as the welcome. The mailbox is emptied on the server, and
  // the second enter makes the client load the empty list.
  mailsOf(role).length = 0
  // Overfilling the bag stretches its slots to the full number, which is noted as the capacity
  // before the bag is emptied.
  putInBag(role, FILLER, 1e9)
  capacity = bag(role).slots.length
  emptyBag(role)
  enter()
  // Comes last, so that calls made during the setup do not count. The mocks keep their
  // implementations.
  vi.clearAllMocks()
})

// The first case replaces only the first of two equal monster tags. The second decodes the title,
// but keeps a text whose lone percent sign cannot be decoded and a monster that is not in the
// table. The third turns strings into numbers and leaves exp out of the goods. In the fourth the
// numbers stand in threes, starting with id and count: a count of 0, the unknown id and the fifth
// entry are dropped.
test.each<[MailEntry, theme: string, content: string, goods: number[][]]>([
  [
    { reason: '12', message: '[MAIL_TYPE_ID:12] [MONSTER_ID:5] [MONSTER_ID:5]' },
    'Prize',
    'Prize Boar [MONSTER_ID:5]',
    [],
  ],
  [{ reason: '%E4%BD%A0', message: '100% [MONSTER_ID:6]' }, '你', '100% [MONSTER_ID:6]', []],
  [
    { gold: '50', exp: 7, item_id: ORE, item_num: '2' },
    '',
    '',
    [
      [Gold, 50],
      [ORE, 2],
    ],
  ],
  [
    {
      item_id: 30_000,
      ...Object.fromEntries(
        [ORE, 1, 0, ORE, 0, 0, HERB, 3, 0, UNKNOWN, 1, 0, ORE, 5].map((n, i) => [`int32_attr_${i}`, n]),
      ),
    },
    '',
    '',
    [
      [ORE, 1],
      [HERB, 3],
    ],
  ],
])('the entry %j is read', (entry, theme, content, goods) => {
  const mail = ReadMail(entry)
  expect([mail.theme, mail.content, GetMailGoods(mail)]).toEqual([theme, content, goods])
})

// 400 days ago is 1 whole year, word 24. A creation time 5 seconds in the future and a deadline 5
// seconds in the past both become 0 seconds rather than a negative number.
test.each<[ahead: number, 'age' | 'left', string]>([
  [-400 * DAY, 'age', '24:1'],
  [-59, 'age', '33:59'],
  [5, 'age', '33:0'],
  [29 * DAY, 'left', '30:29'],
  [-5, 'left', '35:0'],
])('a time %i seconds ahead has the %s %s', (ahead, kind, words) => {
  expect(GetTimeWords(timeText(now() + ahead), kind)).toBe(words)
})

test('the backend lists mail to its owner alone, in the language of the edition, with one welcome', () => {
  const bob = game.createRole('bob', 'Bob')
  noteLanguage(game, 'bob', new URLSearchParams({ login_ditch_name: 'zadede' }))
  // Ann's ticket with Bob's role id gets null, not an empty list.
  expect(listOf('ann', bob.id)).toBe(null)
  // Listed once with the result ignored, so that the next listing shows whether a second welcome
  // is added.
  listOf('bob', bob.id)
  expect(listOf('bob', bob.id).list.map((entry: MailEntry) => ReadMail(entry).content)).toEqual([
    expect.stringContaining('Good luck'),
  ])
})

test('who comes back on another day finds a gift, once, and who stays past midnight is not disturbed', () => {
  // Moves the clock, logs in unless told not to, and tells whether listing the mail raised the
  // gold. The count is taken after the login, so only the listing is measured.
  const look = (away: number, comes = true) => {
    advance(away)
    if (comes) game.enter(role)
    const before = countOf(role, Gold)
    listOf('ann', role.id)
    return countOf(role, Gold) > before
  }
  // In order: same day, no gift; midnight passed without a login, none; login on the new day, a
  // gift; login again, none; a day later, a gift.
  expect([look(0), look(DAY, false), look(0), look(0), look(DAY)]).toEqual([false, false, true, false, true])
})

test('new mail lights the dot before any operation; all is read, taken once and shown once', () => {
  post(
    [
      [Coin, 5],
      [ORE, 1],
    ],
    [],
    [[Coin, 6]],
  )
  expect(ctrl.GetRemind()).toBe(true)
  ctrl.RequestMailList()
  // The list is taken out of the queue before the claims start and delivered after them. It still
  // shows the mails as unclaimed and must not make them claimable again.
  const [older_list] = replies.splice(0)
  ctrl.GetAllMailAppendix()
  // The second call comes while the first run is under way; the single popup below shows that it
  // claims nothing twice.
  ctrl.GetAllMailAppendix()
  settle()
  older_list!()
  ctrl.GetAllMailAppendix()
  settle()
  // The run ends in one popup that adds equal goods together: 5 and 6 coins become 11.
  expect(shown()).toEqual([
    [
      [Coin, 11],
      [ORE, 1],
    ],
  ])
  expect([countInBag(role, ORE), ctrl.GetRemind(), say.mock.lastCall]).toEqual([1, false, [MailWord.NothingToTake]])
})

test('thirty mails, a bag that fills and a line that is cut: nothing is lost and nothing doubled', () => {
  putInBag(role, FILLER, 1e9)
  // One free slot is enough for the ore, which stacks, but leaves no room for the herbs.
  bag(role).slots[capacity - 1] = null
  const coins = countOf(role, Coin)
  post(
    ...Array.from({ length: 30 }, (_, i): Good[] => [
      [Coin, 10],
      [i < 20 ? ORE : HERB, 1],
    ]),
  )
  ctrl.GetAllMailAppendix()
  // Stops part way through the run, and the login that follows drops the client's state. The
  // server has handed out some ore by then, but no popup has come.
  line.deliver(25)
  enter()
  const before = countInBag(role, ORE)
  expect([before > 0 && before < 20, shown()]).toEqual([true, []])

  // If 12 ore had arrived before the cut, this run would show 80 coins and 8 ore. It stops at the
  // herbs, since the bag is full again.
  ctrl.GetAllMailAppendix()
  settle()
  expect(shown()).toEqual([
    [
      [Coin, (20 - before) * 10],
      [ORE, 20 - before],
    ],
  ])
  // A freed slot lets the last ten mails through, with 10 coins and 1 herb each.
  bag(role).slots[0] = null
  ctrl.GetAllMailAppendix()
  settle()
  expect(shown()[1]).toEqual([
    [Coin, 100],
    [HERB, 10],
  ])
  expect([countOf(role, Coin) - coins, countInBag(role, ORE), countInBag(role, HERB)]).toEqual([300, 20, 10])

  line.sent = []
  ctrl.DelAllMailHasRead()
  settle()
  // Thirty deletions take two messages, because one message has fewer slots than that.
  expect([line.sent, mailsOf(role), ctrl.GetData().GetMail()]).toEqual([[2751, 2751], [], []])
})

// Talks to the server without the client, so the client's own checks cannot hide a gap in the
// rules. Deleting the mail that holds ore reports 0 deleted, and naming one id twice yields its 2
// ore once and the refusal Gone.
test('the server hands out no mail twice and deletes none that still holds goods', () => {
  const ann = play('ann')
  sendMail(role, { title: '', text: '', goods: [[ORE, 2]] })
  const { id } = mailsOf(role)[0]!
  expect(ann.send(2751, 'iil', MailOpt.DEL, 1, id).last(2701, 'ii')).toEqual([MailOpt.DEL, 0])
  expect(ann.gain([ORE], () => ann.send(2751, 'iill', MailOpt.DRAG, 2, id, id))).toEqual([2])
  expect(ann.refusal).toBe(MailRefusal.Gone)
})

test.each<[string, () => void]>([
  ['a refusal alone', refuse],
  ['no answer', beatTwice],
])('after %s the other mails can be taken', (_, end) => {
  post([[ORE, 1]], [[HERB, 1]])
  ctrl.GetAllMailAppendix()
  // Throws away what waits on the line, so the first claim never gets its answer. Its ore is
  // missing from the popup, but the herb can still be claimed and nothing is left to remind of.
  line.frames = []
  end()
  settle()
  ctrl.GetAllMailAppendix()
  settle()
  expect([shown(), ctrl.GetRemind()]).toEqual([[[[HERB, 1]]], false])
})

test('an answer that comes late goes on with the mails that are left', () => {
  post([[ORE, 1]], [[HERB, 1]])
  ctrl.GetAllMailAppendix()
  // The wait is given up while the answer is still on the line. When it arrives the run continues,
  // and both rewards come in one popup.
  beatTwice()
  settle()
  expect(shown()).toEqual([
    [
      [ORE, 1],
      [HERB, 1],
    ],
  ])
})

test('what is refused to another button stops no taking', () => {
  post([[ORE, 1]])
  const [mail] = ctrl.GetData().GetMail()
  new OneRequest().Send(() => ProtocalMail.GetInstance().Send(1))
  ctrl.GetMailAppendixbyitem(mail!)
  // The refusal answers the other request, sent first as message 1. The claim is still waiting, so
  // the second attempt sends nothing and 2751 goes out once.
  refuse()
  ctrl.GetMailAppendixbyitem(mail!)
  settle()
  expect([line.sent, shown()]).toEqual([[1, 2751], [[[ORE, 1]]]])
})

test('an open mail stays the same mail in a new list, and closes when it is gone', () => {
  post([[ORE, 1]])
  ctrl.OpenMailDetailView(0)
  const view = UICreater.GetOpenedView<MailDetailView>('MailDetailView')!
  // The new mail takes index 0 and pushes the open one to index 1; the text checked below must
  // still be that of the ore.
  post([[HERB, 1]])
  view.take_btn.emit('tap')
  view.take_btn.emit('tap')
  settle()
  expect([view.lb_mail_content.text, view.take_btn.disabled, shown()]).toEqual([`for ${ORE},1`, true, [[[ORE, 1]]]])
  const close = vi.spyOn(view, 'CloseDialog')
  mailsOf(role).length = 0
  ctrl.RequestMailList()
  settle()
  expect(close).toHaveBeenCalled()
})

test('a new mail that a server numbers like a deleted one can be taken', () => {
  const data = ctrl.GetData()
  // Deleting must also forget that id 5 was claimed, or the new mail with the same id would count
  // as claimed and its coin would be lost.
  data.SetAppendixHasGetById(5)
  data.DeleteMailById(5)
  data.ParseMail({ total_num: 1, list: [{ present_id: 5, has_read: 1, coin: 1 }] })
  expect(ctrl.GetRemind()).toBe(true)
})

test('a list that is older than a reading leaves the mail read', () => {
  const data = ctrl.GetData()
  const list = { total_num: 1, list: [{ present_id: 5, has_read: MailState.UNREAD }] }
  data.ParseMail(list)
  data.SetMailToReadById(5)
  // The same unread list arrives again after the reading and must not turn the mail back to
  // unread.
  data.ParseMail(list)
  expect(data.GetUnReadMail()).toBe(undefined)
})

test('a list that fails while the mailbox opens is told of', () => {
  ctrl.ResetData()
  // Calls back with a failure at once, during the request, and for this one request only. The
  // player must be told exactly once.
  vi.mocked(PhpNet.RequestPhp).mockImplementationOnce((_url, _is_post, _params, _caller, callback) => callback!(-1))
  ctrl.OpenMailMainView()
  expect(say).toHaveBeenCalledOnce()
  UICreater.DestroyView('MailView')
})

test("the last role's list never reaches the next", () => {
  post([[ORE, 1]])
  ctrl.RequestMailList()
  // The reply is still queued when the data is reset, so it arrives after the role has left and
  // must be ignored.
  ctrl.ResetData()
  settle()
  expect(ctrl.GetData().GetMail()).toEqual([])
})
