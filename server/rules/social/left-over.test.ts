/*
 * Lets rewards be earned, moves the calendar on with `goToDay`, and compares the mailbox with the
 * goods in the config tables. The first test walks through the deadlines one after another with
 * the player present. The second jumps over them all while the players are away, then logs them in
 * again.
 */
import { expect, test } from 'vitest'
import packages from '../../../assets/tables/config_gift_package'
import firstDays from '../../../assets/tables/config_kaifu_activity'
import hunting from '../../../assets/tables/minigame/pet/config_pet'
import { CLOVER } from '../../../assets/theme/themes'
import type { Role } from '../../role'
import { game, play } from '../../test-play'
import { sumsOf } from '../economy/goods'
import { reportHunt } from '../hunting/goals'
import { board, goalOf } from '../lodge/orders'
import { Deed, did } from '../progress/deeds'
import { goToDay } from '../schedule/days'
import { mailsOf } from './mail'

const [, ofTopUp] = packages.continuous_charge_activity[0]![2][0]!
const [, , ofChests] = firstDays.box_task_info[0]!

const goodsMailed = (role: Role) => mailsOf(role).map(({ goods }) => goods)

function earn(role: Role): void {
  did(role, Deed.TopUp, 60)
  did(role, Deed.OpenBox, 200)
}

test('what was earned and not claimed comes by mail when its time is over, and only once', () => {
  const { role } = play('ann', { level: 40 })
  const { orders } = board(role)
  // Finished but never claimed, which is the state that should lead to a mail.
  for (const order of orders) order.progress = goalOf(order)[2]
  earn(role)
  reportHunt(role, { coins: 200 })
  // New mails are put in front, so with 3 known and 5 afterwards the first 2 are the new ones.
  // This count holds only while no older mail expires in between; mails last 30 days and the last
  // step is day 30.
  const mailedBy = (day: number) => {
    const known = mailsOf(role).length
    goToDay(game, day)
    return goodsMailed(role).slice(0, mailsOf(role).length - known)
  }
  const ofOrders = orders.flatMap(({ star }) => hunting.order_task.star_info[star]![2])
  const [ofSale] = hunting.time_limit_hunt.task_info[1]![2][0]![1]
  // One single mail, with the goods of all orders added up by id.
  expect(mailedBy(2)).toEqual([[...sumsOf(ofOrders)]])
  const firstWeek = mailedBy(8)
  expect(firstWeek).toContainEqual(ofTopUp)
  expect(firstWeek.flat().map(([id]) => id)).toContain(CLOVER)
  expect(mailedBy(12)).toContainEqual(ofChests)
  expect(mailedBy(29).flat()).toContainEqual(ofSale)
  expect(mailedBy(30)).toEqual([])
})

test('who comes back after weeks gets it too, and who was below the level to claim it gets nothing', () => {
  const roles = [play('ann', { level: 20 }), play('baby')].map(({ role }) => role)
  for (const role of roles) {
    earn(role)
    // Without a line the role counts as away while the days pass.
    role.line = null
  }
  goToDay(game, 40)
  const [ann, baby] = roles.map(({ account }) => goodsMailed(play(account).role))
  expect(ann).toEqual(expect.arrayContaining([ofTopUp, ofChests]))
  // Ann's second login must add nothing to what the first one showed, and baby's mailbox stays
  // empty.
  expect([goodsMailed(play('ann').role), baby]).toEqual([ann, []])
})
