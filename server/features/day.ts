import type { Feature } from '../game'
import { serverDay } from '../rules/days'

/** Clients reckon what is scheduled from the server's day, which they count from 0. */
const day: Feature = game => {
  game.onEnter(role => {
    role.push(4012, 'ii', serverDay(game) - 1, 1)
    role.push(4553, 'I', game.opened)
  })
  game.agenda.eachDay(() => {
    for (const role of game.online()) role.push(4012, 'ii', serverDay(game) - 1, 0)
  })
}
export default day
