/*
 * Plays the steady part of the game, and lends buy, shopAt and the savings limits to the other
 * habits. An opened chest or a won adventure can leave a piece to decide on, and decide settles it
 * by comparing fighting power before play goes on. The current task steers the rest: it can set
 * off the speeding up of the chest level or a purchase. Requests done by hand are given more
 * seconds than those of chests that open by themselves.
 */
import { chapters } from '../../assets/adventure/chapters'
import { offersOf } from '../../assets/mall/all'
import { Shelf } from '../../assets/mall/offer'
import preview from '../../assets/tables/config_new_function_preview'
import table from '../../assets/tables/minigame/box/config_box'
import attributeTable from '../../assets/tables/minigame/config_attr_common'
import { ATTRIBUTE_FIELDS, type Attributes, FightingCapacity } from '../../src/declarations/attributes'
import { MailOpt } from '../../src/declarations/features/mail'
import { IconType } from '../../src/declarations/IconType'
import { MoneyID } from '../../src/declarations/money'
import { ShopType } from '../../src/declarations/shop'
import { MINUTE } from '../calendar'
import type { Role } from '../role'
import { progress } from '../rules/fights/adventure'
import { boxes, mostAtOnce } from '../rules/hero/boxes'
import { type Piece, positionOf, worn } from '../rules/hero/equipment'
import { Deed } from '../rules/progress/deeds'
import { currentTask } from '../rules/progress/tasks'
import { mailsOf } from '../rules/social/mail'
import type { Habit, Robot } from './robot'

/**
 * A shop here, while the same name in the activities is a length of time.
 */
const DAILY = ShopType.ST_LIMIT_BUY
const CHEST = table.box_id
/** Seconds for an opening and for the decision about its piece: by hand, and when chests open by themselves. */
const [BY_HAND, BY_ITSELF] = [2.5, 0.9]
/** Openings between two looks at the task bar. */
const [HANDFUL, RUN] = [3, 20]
/** A thrifty player keeps some shells, and buys so many lots of chests at a visit once there are few. */
export const [SAVINGS, LOTS] = [200, 3]
const FEW = 50

/**
 * The place of a value in base is its attribute type, and so is the place of a field in
 * ATTRIBUTE_FIELDS: a base of 10 and 5 fills the first two fields. Types that the piece lacks
 * count as 0, and so does everything for an empty place.
 */
function powerOf(piece: Piece | null | undefined): number {
  const values = new Map(piece ? [...piece.base.entries(), ...piece.specials] : [])
  const record = Object.fromEntries(ATTRIBUTE_FIELDS.map((field, type) => [field, values.get(type) ?? 0]))
  return FightingCapacity(record as Attributes, attributeTable.fighting_capacity_factor)
}

/** Wears the piece in the chest if it is the better one, and sells the other. */
function decide(robot: Robot, role: Role, seconds = BY_HAND): void {
  const { held } = boxes(role)
  // Needs more power than the worn piece; an equal one isn't put on. Wearing takes the time of a
  // hand even when chests open by themselves.
  if (held && powerOf(held) > powerOf(worn(role).pieces[positionOf(held)])) robot.askWithin(BY_HAND, 1496, 'ii', 0, 0)
  // Read again, because after the change above the chest may hold the piece that was taken off, or
  // nothing to sell.
  if (boxes(role).held) robot.askWithin(seconds, 1497, 'i', 0)
}

export const buy = (robot: Robot, shop: ShopType, item: number): boolean => robot.ask(2850, 'HHhh', item, 1, shop, 0)

/** For a shop with money of its own: chests first, then one of everything. */
export function shopAt(robot: Robot, shop: ShopType): void {
  // Runs until a chest is refused, so the other offers get only the money that is left.
  while (buy(robot, shop, CHEST));
  for (const { goods } of offersOf(shop)) buy(robot, shop, goods.item_id)
}

/** Chests, tasks and the adventure, and what comes by itself. */
export const mainRoad: Habit[] = [
  {
    name: 'tasks',
    icons: [IconType.Notice],
    pause: 0,
    play(robot, role) {
      // The task is looked up for each request, since a claimed one makes room for the next, which
      // may be ready too.
      while (currentTask(role).isReady) robot.askWithin(BY_HAND, 1860, 'i', currentTask(role).task!.id)
    },
  },
  {
    name: 'chests',
    icons: [IconType.Notice, IconType.BoxSetting],
    pause: 0,
    play(robot, role) {
      // Below the unlocking level a visit has 3 openings of 2.5 seconds, from it on 20 of 0.9.
      const [openings, seconds] = role.level < table.auto_open_box_unlock_level ? [HANDFUL, BY_HAND] : [RUN, BY_ITSELF]
      // The limit is one above mostAtOnce: if that gives 4, ten chests are opened five at a time,
      // and three all at once.
      const most = mostAtOnce(role) + 1
      for (let opening = 0; opening < openings && robot.has(CHEST); opening++) {
        robot.askWithin(seconds, 1451, 'i', Math.min(most, robot.has(CHEST)))
        // Has to follow each opening, so that the held piece is settled before the next chest.
        decide(robot, role, seconds)
      }
    },
  },
  {
    name: 'chest level',
    icons: [IconType.Notice],
    pause: 0,
    play(robot, role) {
      robot.repeat(1452)
      const hourglasses = robot.has(table.speed_up_info[0]!)
      // Hourglasses are spent all at once, either for a task about the chest level or when there
      // are more than 20; exactly 20 are kept.
      const isWanted = currentTask(role).task?.goal.deed === Deed.ReachBoxLevel || hourglasses > 20
      if (hourglasses && isWanted) robot.ask(1453, 'hcc', hourglasses, 0, 0)
      robot.look(1453, 'hcc', 0, 0, 1)
      robot.ask(1453, 'hcc', 0, 0, 0)
    },
  },
  {
    name: 'adventure',
    icons: [IconType.Adventure],
    pause: 0,
    play(robot, role) {
      // Rewards and the piece are seen to only when the fight went through and the pass stands at
      // 0.
      if (!robot.dare('adventure', 1457, 'hh', 0, 0) || progress(role).pass) return
      robot.claimAny(chapters.length, 1457, 'hh', 1)
      decide(robot, role)
    },
  },
  {
    name: 'mail and gifts',
    icons: [IconType.Mail, IconType.NewFunctionPreview],
    play(robot, role) {
      robot.claimAny(preview.preview_function.length, 1659, 'i')
      for (const { id, isTaken } of mailsOf(role)) if (!isTaken) robot.ask(2751, 'iil', MailOpt.DRAG, 1, id)
    },
  },
  {
    name: 'shop',
    icons: [IconType.Shop],
    pause: 10 * MINUTE,
    isPastime: true,
    play(robot, role) {
      // Comes before the check of the savings, so a task that wants a purchase may dip into them.
      if (currentTask(role).task?.goal.deed === Deed.BuyInShop) buy(robot, DAILY, table.speed_up_info[0]!)
      const materials = offersOf(DAILY).filter(({ goods }) => goods.kind === Shelf.Materials)
      // With 49 chests three more lots are wanted, with 50 none. They go before the materials and
      // so have first call on the gold.
      const chests = robot.has(CHEST) < FEW ? Array(LOTS).fill(CHEST) : []
      for (const item of [...chests, ...materials.map(({ goods }) => goods.item_id)]) {
        // The gold is counted again before each purchase. At 201 one more is made, even if it
        // leaves less than the savings; at 200 the rest of the list is passed over.
        if (robot.has(MoneyID.Gold) > SAVINGS) buy(robot, DAILY, item)
      }
    },
  },
]
