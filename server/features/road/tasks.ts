/*
 * Restores a role's tasks on entry, sends them with its records of deeds, and hands in a task on
 * request. Everybody online also gets two bare messages each day, the second at DAWN.
 */
import { mainLine } from '../../../assets/tasks/main-line'
import { DAWN } from '../../calendar'
import type { Feature } from '../../game'
import type { Ledger } from '../../rules/economy/ledger'
import { records } from '../../rules/progress/records'
import { handIn, resumeTask, tellTasks } from '../../rules/progress/tasks'

const tasks: Feature = game => {
  game.onEnter(role => {
    resumeTask(role)
    tellTasks(role)
    // Copied into a list because the number of records has to be written before them.
    const counts = [...records(role)]
    role.push(2726, message => {
      message.WriteFMT('i', [counts.length])
      for (const [id, { day, total }] of counts) message.WriteFMT('HHi', [id, day, total])
    })
  })
  game.on(1860, (role, message) => handIn(role, message.ReadFMT('i')[0]))
  // The online roles are looked up when the agenda calls, not when this is set up.
  const tellAll = (id: number) => () => {
    for (const role of game.online()) role.push(id)
  }
  game.agenda.eachDay(tellAll(2730))
  game.agenda.eachDay(tellAll(2731), DAWN)
}
export default tasks

export const ledger: Ledger = { gives: mainLine.map(({ reward }) => reward) }
