/*
 * Tells clients the server's day, on entry with a closing 1 and at each new day with a 0, and
 * counts a role's first visit of the day as a login.
 */
import type { Feature } from '../../game'
import { Deed, did } from '../../rules/progress/deeds'
import { perDay, serverDay } from '../../rules/schedule/days'

const today = perDay('day.visit', () => ({ hasCome: false }))

/** Clients reckon what is scheduled from the server's day, which they count from 0. */
const day: Feature = game => {
  game.onEnter(role => {
    role.push(4012, 'ii', serverDay(game) - 1, 1)
    role.push(4553, 'I', game.opened)
  })
  game.agenda.eachDay(() => {
    for (const role of game.online()) role.push(4012, 'ii', serverDay(game) - 1, 0)
  })
  game.onEnterAndNewDay(role => {
    // Entering again on the same day must not count twice.
    if (today(role).hasCome) return
    today(role).hasCome = true
    did(role, Deed.LogIn)
  })
}
export default day
