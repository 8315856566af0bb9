/*
 * Follows the ranking races of a new server through their whole span: themes of three days each,
 * target and task rewards, prize draws, and the mails at the end. The expected values come from
 * the theme table, so a change there carries over to most checks. The tests advance the clock by
 * days and then compare what was pushed, gained or mailed.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { shells } from '../../../assets/offers/goods'
import { LAUREL_TICKET, SHELLS_A_TICKET } from '../../../assets/opening/goods'
import { themes } from '../../../assets/opening/races'
import table from '../../../assets/tables/config_kaifu_rank'
import { DrawStep, HEADLINE_PRIZES, KaifuRankType, RankListOf } from '../../../src/declarations/features/rank_race'
import { DAY } from '../../calendar'
import { advance } from '../../clock'
import { countOf, sumsOf } from '../../rules/economy/goods'
import { Refusal } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { mailsOf } from '../../rules/social/mail'
import { findRank, placeIn } from '../../rules/social/ranks'
import { type Player, play } from '../../test-play'

const draw = (player: Player) => player.send(6376, 'i', DrawStep.Draw).last(6403, 'i')?.[0]
const collect = (player: Player) => player.send(6376, 'i', DrawStep.Collect)
/**
 * Joins the goods of all mails with this English title. A mail sent twice would therefore show up
 * as doubled goods.
 */
const mailed = ({ role }: Player, title: string) =>
  mailsOf(role).flatMap(mail => (typeof mail.title !== 'string' && mail.title.en === title ? mail.goods : []))

// One test fixes Math.random, and the others must not inherit that.
afterEach(() => void vi.restoreAllMocks())

test('the themes follow the days, each ranks the player and names its tasks, and then the race is over', () => {
  const rich = play('rich')
  for (const [type, , , , , , , slots] of themes) {
    expect(rich.last(6400, 'i')).toEqual([type])
    expect(placeIn(rich.role, findRank(RankListOf(type))!)).toBeGreaterThan(0)
    // Every kind of task used in a theme needs a name in the table. The list holds those without
    // one.
    expect(slots.flat().filter(([[kind]]) => !table.template_task_name[kind])).toEqual([])
    advance(3 * DAY)
  }
  expect([rich.last(6400, 'i'), rich.send(6374, 'i', 0).refusal]).toEqual([[KaifuRankType.KRT_INVALID], Refusal.NotNow])
})

test('at its end a race mails the band of the place, and all that was earned and not claimed, once', () => {
  const rich = play('rich')
  const [, , , bands, targets, , settings, slots] = themes[0]!
  rich.send(6374, 'i', 0)
  // The prize is drawn but deliberately not collected, so it has to arrive with the left-overs.
  const [id, num] = settings![2][draw(rich)!]!
  advance(3 * DAY)
  const logins = slots.at(-4)!.flatMap(([, rewards]) => rewards)
  // Target 0 was claimed by hand and is missing here. Targets 1 to 3 were reached but not claimed,
  // and the waiting prize comes last.
  const left = [...targets.slice(1, 4).flatMap(([, , rewards]) => rewards), ...logins, [id, num] as const]
  // The prize has gone out by mail, so collecting it now must bring nothing more.
  expect(rich.gain([id], () => collect(rich))).toEqual([0])
  expect(new Map(mailed(rich, 'Left over from the race'))).toEqual(sumsOf(left))
  expect(mailed(rich, 'Adventure Race')).toEqual(bands.find(([first]) => first === 21)![1])
})

test('a prize waits until it is collected, every tenth draw is a headline prize, and those run out', () => {
  const rich = play('rich')
  const pool = themes[0]![6]![2]
  // Among equal lots the lighter prize loses: only the guarantee brings a headline.
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
  const [id, num] = pool[draw(rich)!]!
  // While a prize is waiting, another draw costs no ticket.
  expect(rich.gain([LAUREL_TICKET], () => draw(rich))).toEqual([0])
  expect(rich.gain([id], () => collect(collect(rich)))).toEqual([num])
  const prizes = Array.from({ length: 120 }, () => [draw(rich)!, collect(rich)][0] as number)
  // One draw was made before this series and the index starts at 0, so place 8 is the tenth draw:
  // 8 + 2 = 10.
  const headlines = prizes.flatMap((prize, place) => (prize < HEADLINE_PRIZES ? [place + 2] : []))
  // The series goes on to draw 121, but after nine headline prizes there are none left for the
  // guarantee to give.
  expect(headlines).toEqual([10, 20, 30, 40, 50, 60, 70, 80, 90])
})

test('tickets last until the last race is over, and then turn into shells, once', () => {
  const ann = play('ann', { level: 5, goods: [[LAUREL_TICKET, 7]] })
  const left = () => [countOf(ann.role, LAUREL_TICKET), mailed(ann, 'Shells for your laurel tickets')]
  // Ends on the last day of the last race, when the tickets must still be there. Two days later
  // they are gone.
  advance((3 * themes.length - 1) * DAY)
  expect(left()).toEqual([7, []])
  advance(2 * DAY)
  expect(left()).toEqual([0, [shells(7 * SHELLS_A_TICKET)]])
})

test('a task goes on level by level with one count', () => {
  const ann = play('ann', { level: 5 })
  did(ann.role, Deed.FightPass, 12)
  const claim = () => ann.send(6377, 'i', 0).last(6406, 'iihh')
  // The count of 12 is enough for two levels and is not used up by claiming. The third level needs
  // more, so the third claim pushes nothing.
  expect([claim(), claim(), claim()]).toEqual([[0, 12, 1, 1], [0, 12, 2, 0], undefined])
  did(ann.role, Deed.FightPass, 8)
  // 12 + 8 = 20 completes the last level: the level number stays at 2 and the status becomes 2.
  expect([claim(), claim()]).toEqual([[0, 20, 2, 2], undefined])
})
