/*
 * Builds the list of servers that a player can choose from, in one language. Only the entry of
 * this game's own world has a live state; the others get theirs from their number, so the list
 * comes out the same at each call.
 */
import { type Language, say } from '../../../assets/kit/recipe'
import type { Game } from '../../game'
import { COMING, MAINTENANCE, RUNNING, SERVER, worldOf } from '../../world'

const SMOOTH = 0
const BUSY = 2
const COUNT = 46
const CLOSED = say(
  '服务器维护中，请稍后再来',
  '伺服器維護中，請稍後再來',
  'This server is under maintenance. Please come back later',
)

const names: Record<Language, [heads: string, tails: string]> = {
  zh: ['青蕨 水獭 垂柳 琥珀 荆棘 赤铜 榛果 迷雾 银月', '幽谷 小镇 渡口 溪谷 山巅'],
  tw: ['青蕨 水獺 垂柳 琥珀 荊棘 赤銅 榛果 迷霧 銀月', '幽谷 小鎮 渡口 溪谷 山巔'],
  en: ['Fern Otter Willow Amber Bramble Copper Hazel Misty Silver', 'hollow wick ford vale crest'],
}

/**
 * Nine heads and five tails share no factor, so the first 45 ids get different pairs. Id 12 takes
 * head 11 % 9 = 2 and tail 11 % 5 = 1: Willowwick.
 */
const nameOf = (id: number, language: Language): string =>
  names[language]
    .map(list => list.split(' '))
    .map(words => words[(id - 1) % words.length])
    .join('')

export interface ServerState {
  id: number
  name: string
  status: number
  maintenance_status: number
  open_tips: string
}

/** The first server is the world of this game, which tests close and open; the last opens tomorrow. */
export function serversOf(game: Game, language: Language = 'zh'): ServerState[] {
  const { status, maintenance_status, open_tips } = worldOf(game)
  return Array.from({ length: COUNT }, (_, i) => {
    const id = i + 1
    const name = nameOf(id, language)
    if (id === SERVER) return { id, name, status, maintenance_status, open_tips }
    if (id === COUNT) return { id, name, status: COMING, maintenance_status: SMOOTH, open_tips: '' }
    // Nine is tested before four, so 36 is under maintenance and not busy.
    const state = id % 9 === 0 ? MAINTENANCE : id % 4 === 0 ? BUSY : SMOOTH
    return { id, name, status: RUNNING, maintenance_status: state, open_tips: CLOSED[language] }
  })
}
