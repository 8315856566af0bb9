import type { Game } from '../../game'
import { COMING, MAINTENANCE, RUNNING, SERVER, worldOf } from '../../world'

const SMOOTH = 0
const BUSY = 2
const COUNT = 46

const heads = ['Fern', 'Otter', 'Willow', 'Amber', 'Bramble', 'Copper', 'Hazel', 'Misty', 'Silver']
const tails = ['hollow', 'wick', 'ford', 'vale', 'crest']

export interface ServerState {
  id: number
  name: string
  status: number
  maintenance_status: number
  open_tips: string
}

/** The first server is the world of this game, which tests close and open; the last opens tomorrow. */
export function serversOf(game: Game): ServerState[] {
  const { status, maintenance_status, open_tips } = worldOf(game)
  return Array.from({ length: COUNT }, (_, i) => {
    const id = i + 1
    const name = heads[i % heads.length]! + tails[i % tails.length]!
    if (id === SERVER) return { id, name, status, maintenance_status, open_tips }
    if (id === COUNT) return { id, name, status: COMING, maintenance_status: SMOOTH, open_tips: '' }
    const state = id % 9 === 0 ? MAINTENANCE : id % 4 === 0 ? BUSY : SMOOTH
    return { id, name, status: RUNNING, maintenance_status: state, open_tips: '服务器维护中，请稍后再来' }
  })
}
