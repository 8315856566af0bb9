import type { Feature, Game } from '../game'
import { RESET_HOUR, records } from '../rules/records'
import { handIn, tellTasks } from '../rules/tasks'

const MIDNIGHT = 0

const tasks: Feature = game => {
  game.onEnter(role => {
    tellTasks(role)
    const counts = [...records(role)]
    role.push(2726, message => {
      message.WriteFMT('i', [counts.length])
      for (const [id, { day, total }] of counts) message.WriteFMT('HHi', [id, day, total])
    })
  })
  game.on(1860, (role, message) => handIn(role, message.ReadFMT('i')[0]))
  tellDaily(game, MIDNIGHT, 2730)
  tellDaily(game, RESET_HOUR, 2731)
}
export default tasks

/** Everybody who plays at this hour hears of it. */
function tellDaily(game: Game, hour: number, id: number): void {
  const next = new Date()
  next.setHours(hour, 0, 0, 0)
  if (next.getTime() <= Date.now()) next.setDate(next.getDate() + 1)
  const timer = setTimeout(() => {
    for (const role of game.everyRole()) role.push(id)
    tellDaily(game, hour, id)
  }, next.getTime() - Date.now())
  timer.unref()
}
