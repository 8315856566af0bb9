/*
 * Serves a player's mailbox, with the list fetched over HTTP and the reading, taking and deleting
 * done by game message. Fetching the list is also what triggers the welcome mail and the gift for
 * returning on another day. Both channels work on the same mails from mailsOf, so a change made by
 * message shows in the next list.
 */
import { MailRefusal } from '../../../assets/errorcodes/mail'
import { say } from '../../../assets/kit/recipe'
import { coins, shells } from '../../../assets/offers/goods'
import { WELCOME_MAIL } from '../../../assets/tables/config_presentcode'
import boxes from '../../../assets/tables/minigame/box/config_box'
import { ConfigPhp } from '../../../src/declarations/ConfigPhp'
import { MAIL_ID_SLOTS, MAIL_MULT_ITEM_ID, MailOpt } from '../../../src/declarations/features/mail'
import { MoneyID } from '../../../src/declarations/money'
import { ReadEach } from '../../../src/net/ReadList'
import { dayOf, timeText } from '../../calendar'
import { now } from '../../clock'
import { envelope, type Feature } from '../../game'
import { perRole, type Role } from '../../role'
import { textFor } from '../../rules/account/languages'
import { playerOf } from '../../rules/account/tickets'
import { type Good, give, hasRoom } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver } from '../../rules/economy/offers'
import { refuse } from '../../rules/notices'
import { perPeriod } from '../../rules/schedule/days'
import { deleteMail, type Letter, type Mail, mailsOf, sendMail } from '../../rules/social/mail'

const WELCOME: Letter = {
  title: String(WELCOME_MAIL),
  text: say(
    '亲爱的冒险者：\n每个宝箱里都藏着一件装备。穿上更好的，卖掉其余的，很快就没有怪物拦得住你了。\n这点心意请收下。点击右上角菜单中的“兑换”，再点击设置中的“兑换”，输入 WELCOME 和 TREASURE，还有两份礼物等着你。祝你一路好运！',
    '親愛的冒險者：\n每個寶箱裡都藏著一件裝備。穿上更好的，賣掉其餘的，很快就沒有怪物攔得住你了。\n這點心意請收下。點擊右上角選單中的「兌換」，再點擊設定中的「兌換」，輸入 WELCOME 和 TREASURE，還有兩份禮物等著你。祝你一路好運！',
    'Every chest holds an item. Wear what is better, sell the rest, and soon no monster will stand in your way.\nHere is a little something for the road. For two more gifts tap Redeem in the menu at the top right, then Redeem in the settings, and enter WELCOME and TREASURE. Good luck!',
  ),
  goods: [
    [MoneyID.Gold, 50],
    [MoneyID.Coin, 500],
    [boxes.speed_up_info[0]!, 3],
  ],
}

const RETURN_GIFT = [shells(20), coins(500)]

export const ledger: Ledger = { gives: [...WELCOME.goods!, ...RETURN_GIFT] }

/**
 * Stored for each role, so the welcome mail goes out once and not at every login.
 */
const greeting = perRole('mail.welcome', () => ({ isSent: false }))

/** Who comes back on another day first sees a gift. */
const visit = perPeriod(
  'mail.visit',
  () => dayOf(now()),
  () => ({}),
  role => handOver(role, RETURN_GIFT, 'ReturnGift'),
)

/** Each tells whether it was done. What is gone counts as read and deleted, so that the client goes on. */
const operations: Record<number, (role: Role, mail: Mail | undefined) => boolean> = {
  // Marking a mail as read can't fail, so this returns true for a missing one as well.
  [MailOpt.READ]: (_, mail) => {
    if (mail) mail.isRead = true
    return true
  },
  [MailOpt.DRAG]: take,
  [MailOpt.DEL]: (role, mail) => {
    // A mail whose goods haven't been taken can't be deleted; one without goods can go at any
    // time.
    if (mail?.goods.length && !mail.isTaken) return false
    if (mail) deleteMail(role, mail.id)
    return true
  },
}

const mail: Feature = game => {
  /** Those whose page hasn't asked yet. It asks again whenever mail comes, and some comes at midnight. */
  const arriving = new WeakSet<Role>()
  // Entering the game marks the role again, so each new entry allows one more visit check.
  game.onEnter(role => arriving.add(role))

  game.get(ConfigPhp.MailList, query => {
    const role = playerOf(game, query)
    if (!role || query.get('ac') !== 'get_present_list') return envelope(null, '1')
    // The page asks as soon as its main screen is up.
    welcome(role)
    // The delete returns true only for the first list after entering. Later requests, such as one
    // caused by mail at midnight, don't count as coming back.
    if (arriving.delete(role)) visit(role)
    const list = mailsOf(role).map(mail => entryOf(role, mail))
    return envelope({ total_num: list.length, list })
  })

  game.on(2751, (role, message) => {
    const [opt, count] = message.ReadFMT('ii')
    const operate = operations[opt]
    if (!operate) return
    // The count comes from the client, so it is capped at the number of slots before any id is
    // read.
    const ids = ReadEach(message, Math.min(count, MAIL_ID_SLOTS), () => message.ReadFMT('l')[0])
    const find = (id: number) => mailsOf(role).find(mail => mail.id === id)
    // Each id is looked up afresh just before its operation. If a deletion names the same id
    // twice, the second lookup finds nothing and still counts as done.
    const done = ids.filter(id => operate(role, find(id)))
    // The reply names only the ids that succeeded; with three of them the format is 'iilll'.
    role.push(2701, `ii${'l'.repeat(done.length)}`, opt, done.length, ...done)
  })
}
export default mail

/** It waits in the first list that a player sees. */
function welcome(role: Role): void {
  // The mail is sent before the caller builds its list, so the first list already contains it.
  if (!greeting(role).isSent) sendMail(role, WELCOME)
  greeting(role).isSent = true
}

/** Hands over all of a mail's goods or none. */
function take(role: Role, mail: Mail | undefined): boolean {
  // A mail without goods can be taken again without a refusal, since only one that had something
  // to give can be used up.
  if (!mail || (mail.isTaken && mail.goods.length)) refuse(role, MailRefusal.Gone)
  else if (!hasRoom(role, mail.goods)) refuse(role, MailRefusal.NoRoom)
  else {
    // Room for the whole list has been confirmed by now, so the mark never has to be undone for
    // lack of space.
    mail.isTaken = true
    give(role, mail.goods, 'mail', false)
    return true
  }
  return false
}

/**
 * Title and text are put into the role's language and then percent-encoded, and the two flags
 * become 0 or 1.
 */
function entryOf(role: Role, mail: Mail) {
  return {
    present_id: mail.id,
    reason: encodeURIComponent(textFor(role, mail.title)),
    message: encodeURIComponent(textFor(role, mail.text)),
    has_read: Number(mail.isRead),
    has_get: Number(mail.isTaken),
    create_time: timeText(mail.sent),
    dead_line: timeText(mail.expires),
    ...attachmentOf(mail.goods),
  }
}

/** Money goes as items too: the list has a picture only for those. */
function attachmentOf(goods: readonly Good[]) {
  // A single good is shown as itself, and an empty mail as item 0 with amount 0.
  if (goods.length <= 1) return { item_id: goods[0]?.[0] ?? 0, item_num: goods[0]?.[1] ?? 0 }
  // Each good takes three numbered attributes: id, amount and 0. In the welcome mail the amounts
  // 50, 500 and 3 land in int32_attr_1, int32_attr_4 and int32_attr_7.
  const attributes = goods.flatMap(good => [...good, 0]).map((value, index) => [`int32_attr_${index}`, value])
  return { item_id: MAIL_MULT_ITEM_ID, item_num: 1, ...Object.fromEntries(attributes) }
}
