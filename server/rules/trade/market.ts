import { events } from '../../../assets/trade/events'
import { wares } from '../../../assets/trade/goods'
import { ROUNDS } from '../../../assets/trade/rules'
import { NO_EVENT } from '../../../src/declarations/features/trade'
import { drawSome, pick, type Random } from '../../random'

export interface Round {
  /** By item, in the order of the shelves. */
  prices: Map<number, number>
  /** Places in the list of events. */
  news: number[]
  gossip: number
}

const SHELVES = 6
/** How far a price strays without a reason. */
const NOISE = 0.08
/** The part of all gossip that comes true, and the part that tells of a rise. */
export const TRUE_GOSSIP = 0.8
const HOPEFUL_GOSSIP = 0.75

const itemOf = (event: number) => events[event]!.ware.item_id

function drawEvent(rises: boolean, spared: number[], random: Random): number {
  const items = spared.map(itemOf)
  const open = [...events.keys()].filter(at => events[at]!.factor > 1 === rises && !items.includes(itemOf(at)))
  return pick(open, random)!
}

/** Whatever was, is or may be in the news is on the shelves: who acts on it can buy, and sell a round later. */
function drawPrices(news: number[], talkedOf: number[], random: Random): Round['prices'] {
  const sure = new Set([...news, ...talkedOf].filter(event => event !== NO_EVENT).map(itemOf))
  const others = wares.filter(({ item_id }) => !sure.has(item_id))
  const filling = drawSome(others, SHELVES - sure.size, () => 1, random)
  const shelved = wares.filter(ware => sure.has(ware.item_id) || filling.includes(ware))
  return new Map(
    shelved.map(({ item_id, usual }) => {
      const factor = events[news.find(event => itemOf(event) === item_id) ?? NO_EVENT]?.factor ?? 1
      return [item_id, Math.round(usual * factor * (1 + NOISE * (2 * random() - 1)))]
    }),
  )
}

/** All rounds of a game. In each one price soars and one slumps, and both come back in the next. */
export function drawMarket(random: Random): Round[] {
  const allNews: number[][] = []
  while (allNews.length < ROUNDS) {
    const before = allNews.at(-1) ?? []
    const rise = drawEvent(true, before, random)
    allNews.push([rise, drawEvent(false, [...before, rise], random)])
  }

  const rounds: Round[] = []
  for (const [at, news] of allNews.entries()) {
    const [last, coming] = [rounds.at(-1), allNews[at + 1]]
    const gossip = coming ? drawGossip(news, coming, random) : NO_EVENT
    rounds.push({
      news,
      gossip,
      prices: drawPrices(news, last ? [gossip, ...last.news, last.gossip] : [gossip], random),
    })
  }
  return rounds
}

function drawGossip(news: number[], coming: number[], random: Random): number {
  const rises = random() < HOPEFUL_GOSSIP
  return random() < TRUE_GOSSIP ? coming[rises ? 0 : 1]! : drawEvent(rises, [...news, ...coming], random)
}
