/*
 * Merges the packages of seven features into one table and exports it together with the wording
 * and currency units for payments. The spreads run in order, so if two features used the same key,
 * the later one would win. The default blocks for both kinds of host and shenhefu refer to the
 * same packages object, so a change made to it at run time shows in all three.
 */
import { Caption } from '../../src/declarations/captions'
import { Channel } from '../../src/declarations/channels'
import { MoneyID } from '../../src/declarations/money'
import activities from '../charge/activities'
import hunting from '../charge/hunting'
import manor from '../charge/manor'
import openingDays from '../charge/opening-days'
import { type Packages, RATIO } from '../charge/pack'
import shells from '../charge/shells'
import warOrder from '../charge/war-order'
import welfare from '../charge/welfare'
import { say, type Words } from '../kit/recipe'

/** The same on every host. Each feature keeps its own in a file below assets/charge. */
export const packages: Packages = {
  ...shells,
  ...welfare,
  ...warOrder,
  ...manor,
  ...hunting,
  ...openingDays,
  ...activities,
}

/**
 * The three spans touch, so spaces around the number must come with the arguments, as in 'Use '
 * and ' Vouchers to buy this pack?'.
 */
const question = (before: string, after: string) =>
  `<span style='c108#24'>${before}</span><span style='c115#24'>{p0}</span><span style='c108#24'>${after}</span>`
/**
 * Joined from two strings to keep {p0} a literal placeholder; in a template string, a dollar sign
 * right before the brace would start an interpolation.
 */
const dollars = '$' + '{p0}'

/** Where a block goes by channel, "default" stands for all others. */
export default {
  base_words: {
    60: say(
      question('是否使用', '张代金券购买该礼包？'),
      question('是否使用', '張抵用券購買該禮包？'),
      question('Use ', ' Vouchers to buy this pack?'),
    ),
    61: Caption.TopUp,
  } as Record<number, Words | string>,
  ditch_use_unit: {
    [Channel.Traditional]: dollars,
    [Channel.TraditionalApple]: dollars,
    default: say('{p0}元', '{p0}元', dollars),
  },
  gold_item_id: MoneyID.Gold,
  voucher_open_platform: { [Channel.Default]: 1, [Channel.QQGame]: 1, [Channel.QQGameTest]: 1 } as Record<
    string,
    number
  >,
  recharge_ratio: { default: RATIO },
  chong_zhi_info: { default: packages },
  apple_chong_zhi_info: { default: packages },
  shenhefu: packages,
}
