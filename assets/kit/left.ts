import { say, type Words } from './recipe'

type Part = 'p0' | 'p1' | 'p2'

/**
 * How much may still be had, in one form for all offers and tries. Templates for what was bought are filled with that,
 * the most, and what is left: `{p2}`.
 */
export const left = (part: Part): Words => say(`剩余{${part}}次`, `剩餘{${part}}次`, `{${part}} left`)
export const leftToday = (part: Part): Words =>
  say(`今日剩余{${part}}次`, `今日剩餘{${part}}次`, `{${part}} left today`)
export const leftThisWeek = (part: Part): Words =>
  say(`本周剩余{${part}}次`, `本週剩餘{${part}}次`, `{${part}} left this week`)

/** What a tap can't pay: `CheckCost` fills in the item and how many more it takes. */
export const lacking = (item = 'p0', number = 'p1'): Words =>
  say(`{${item}}不足，还差{${number}}`, `{${item}}不足，還差{${number}}`, `{${item}}: you need {${number}} more`)

/** What a reward says of itself in place of its button. */
export const claimed = say('已领取', '已領取', 'Claimed')
export const notYet = say('未达成', '未達成', 'Not yet')
