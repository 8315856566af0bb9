/*
 * Describes four items that serve hunting tools, hunting orders and rare beasts. Each id is
 * imported from the lodge feature and used twice, as the key in the table and as the icon, so
 * changing an id also changes which picture is asked for.
 */
import { ORDER_BOOK, ORDER_SLIP, TOOL_OIL, WILD_HEART } from '../hunting/lodge/goods'
import { say } from '../kit/recipe'
import { type Items, item } from './item'

/**
 * The satisfies check makes sure that each entry is a complete Item, yet keeps the narrower
 * inferred type for those who import the table.
 */
export default {
  [TOOL_OIL]: item(
    TOOL_OIL,
    3,
    say('保养油', '保養油', 'Tool oil'),
    say(
      '洗练狩猎工具的资质。可从狩猎订单、每日礼包和银币商店获得。',
      '洗練狩獵工具的資質。可從狩獵訂單、每日禮包和銀幣商店獲得。',
      'Rerolls a hunting tool. Comes from orders, daily packs and the silver shop.',
    ),
  ),
  [ORDER_SLIP]: item(
    ORDER_SLIP,
    2,
    say('订单纸', '訂單紙', 'Order slip'),
    say(
      '换掉一份未完成的狩猎订单。可从每日礼包和商店获得。',
      '換掉一份未完成的狩獵訂單。可從每日禮包和商店獲得。',
      'Swaps an open hunting order for another. Comes from daily packs and the shops.',
    ),
  ),
  [ORDER_BOOK]: item(
    ORDER_BOOK,
    4,
    say('订单簿', '訂單簿', 'Order book'),
    say(
      '三份狩猎订单都完成后，再换来三份。商店有售。',
      '三份狩獵訂單都完成後，再換來三份。商店有售。',
      'Brings three new hunting orders once all are done. Sold in the shops.',
    ),
  ),
  [WILD_HEART]: item(
    WILD_HEART,
    5,
    say('荒野之心', '荒野之心', 'Wild heart'),
    say(
      '让珍兽突破升星。可从狩猎订单和银币商店获得。',
      '讓珍獸突破升星。可從狩獵訂單和銀幣商店獲得。',
      'Lets a rare beast break through to its next star. Comes from orders and the silver shop.',
    ),
  ),
} satisfies Items
