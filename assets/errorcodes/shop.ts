/*
 * Maps shop refusal numbers to messages in three languages, some of which carry a value that is
 * known only when the purchase is refused.
 */
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'

export enum ShopRefusal {
  NotOnSale = 12001,
  NoneToday = 12002,
  NoneThisWeek = 12003,
  /** These two with the items that are left. */
  FewerToday = 12004,
  FewerThisWeek = 12005,
  Owned = 12006,
  /** With the amount that is lacking. */
  TooDear = 12007,
  PackClosed = 12008,
}

/**
 * The mark {p0} stands for that value and has to appear in all three languages. With 3 items left,
 * FewerToday reads Only 3 left today; TooDear uses the same mark for the missing amount.
 */
export default {
  [ShopRefusal.NotOnSale]: refusal(say('该商品当前不在售', '該商品目前未販售', "This isn't on sale right now")),
  [ShopRefusal.NoneToday]: refusal(
    say('今日已售罄，明天再来吧', '今日已售完，明天再來吧', 'Sold out for today. Come back tomorrow'),
  ),
  [ShopRefusal.NoneThisWeek]: refusal(
    say('本周已售罄，周一补货', '本週已售完，週一補貨', 'Sold out for this week. More on Monday'),
  ),
  [ShopRefusal.FewerToday]: refusal(say('今日只剩{p0}件', '今日只剩{p0}件', 'Only {p0} left today')),
  [ShopRefusal.FewerThisWeek]: refusal(say('本周只剩{p0}件', '本週只剩{p0}件', 'Only {p0} left this week')),
  [ShopRefusal.Owned]: refusal(say('你已经拥有它了', '你已經擁有它了', 'You already own this')),
  [ShopRefusal.TooDear]: refusal(
    say('货币不足，还差{p0}', '貨幣不足，還差{p0}', "You can't afford this: you are {p0} short"),
  ),
  [ShopRefusal.PackClosed]: refusal(
    say('该礼包现在无法购买', '該禮包現在無法購買', "This pack can't be bought right now"),
  ),
} satisfies Record<ShopRefusal, ErrorCode>
