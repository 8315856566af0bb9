/*
 * Closes the arena's days and weeks and hands out what the ranks have earned. Closing a period
 * stores a claimable prize with its place in the entrant, and `claim` later pays it from the
 * league's table. An entrant holds one prize for each period, so a prize still waiting at the next
 * closing leaves as a letter.
 */
import { ArenaRefusal } from '../../../assets/errorcodes/arena'
import { say } from '../../../assets/kit/recipe'
import { RankRewardState, RankRewardType } from '../../../src/declarations/features/arena'
import { now } from '../../clock'
import type { Game } from '../../game'
import type { Role } from '../../role'
import { type Good, give, showRewards } from '../economy/goods'
import type { Letter } from '../social/mail'
import { closeRank } from '../social/ranks'
import { firstScore, isWeekday, type League } from './leagues'
import { tellOpponents, tellPrizes, tellScore } from './messages'

/** By the league's flag. */
const TITLES = [
  say('竞技场排名奖励', '競技場排名獎勵', 'Your Arena reward'),
  say('荣耀竞技场排名奖励', '榮耀競技場排名獎勵', 'Your Honor Arena reward'),
]

/**
 * Tiers must rise by their first place, and the first must cover the best: with tiers from 1, 2
 * and 5, place 4 gets the one from 2.
 */
const rewardOf = (league: League, type: RankRewardType, place: number): readonly Good[] =>
  league.periods[type]!.rewards.findLast(([first]) => first <= place)![1]

const unclaimed = (league: League, type: RankRewardType, place: number): Letter => ({
  title: TITLES[league.flag]!,
  text: say(
    `你获得了第${place}名，这是尚未领取的奖励。`,
    `你獲得了第${place}名，這是尚未領取的獎勵。`,
    `You finished at rank ${place} and left this reward unclaimed.`,
  ),
  goods: [...rewardOf(league, type, place)],
})

function closePeriod(game: Game, league: League, type: RankRewardType): void {
  closeRank(game, league.rank, {
    keepAs: league.periods[type]!.closedRank,
    reward(place, role) {
      const entrant = league.entrant(role)
      // A new week pulls scores halfway back to the starting score: 1400 with a start of 1000
      // becomes 1200. Bots take part in this, though they get no prize.
      if (type === RankRewardType.RRT_WEEKLY) {
        entrant.score = Math.round((entrant.score + firstScore(role, league.level)) / 2)
      }
      if (role.isBot) return undefined
      const former = entrant.prizes[type]!
      entrant.prizes[type] = { state: RankRewardState.RRS_CAN_GET, place }
      // `former` was read before the slot was overwritten, so the letter names the old place and
      // pays its reward.
      return former.state === RankRewardState.RRS_CAN_GET ? unclaimed(league, type, former.place) : undefined
    },
  })
}

/** Ends the day, and on its day the week. */
export function closeDay(game: Game, league: League): void {
  // The day goes first because closing the week moves the scores that both rank by.
  closePeriod(game, league, RankRewardType.RRT_DAILY)
  if (isWeekday(now(), league.weeklyDay)) closePeriod(game, league, RankRewardType.RRT_WEEKLY)
  for (const role of game.online()) {
    const { hasJoined, opponents } = league.entrant(role)
    if (!hasJoined) continue
    tellPrizes(role, league)
    tellScore(role, league)
    if (opponents.length) tellOpponents(role, league)
  }
}

export function claim(role: Role, league: League, type: RankRewardType): number | undefined {
  const prize = league.entrant(role).prizes[type]
  // A type without a prize is refused here too, as is a second claim, because the state changes
  // before the goods are given.
  if (prize?.state !== RankRewardState.RRS_CAN_GET) return ArenaRefusal.NothingToClaim
  prize.state = RankRewardState.RRS_HAS_GET
  const goods = rewardOf(league, type, prize.place)
  give(role, goods, 'arena', false)
  showRewards(role, goods)
  tellPrizes(role, league)
  return undefined
}
