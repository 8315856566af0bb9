/*
 * Announces the runs of recurring activities and publishes their definitions as JSON. Both draw on
 * `timetables`, keyed by kind: clients are told a run at login, on request and when a new one
 * begins, and then fetch its definition by file name.
 */
import { GetDefinitionFile } from '../../../src/declarations/features/scheduled'
import { DAY } from '../../calendar'
import { now } from '../../clock'
import type { Feature, Game } from '../../game'
import type { Role } from '../../role'
import { serverDay } from '../../rules/schedule/days'
import { timetables } from '../../rules/schedule/timetable'

const DEFINITIONS = /^static\/[^/]+\/\d+\/web\/out\/activity\/(.+)$/

/** Tells clients each kind's present or next run, and serves its definition. */
const scheduled: Feature = game => {
  game.onEnterAndNewDay(role => role.push(4550, 'i', serverDay(game) - 1))
  game.onEnter(role => {
    for (const kind of timetables.keys()) tellRun(role, kind)
  })
  game.agenda.eachDay(() => {
    for (const [kind, timetable] of timetables) {
      // Half a day back lies in the day just ended. If the run was the same then, players know it
      // already.
      if (timetable.run(game).id === timetable.run(game, now() - DAY / 2).id) continue
      for (const role of game.online()) tellRun(role, kind)
    }
  })
  game.on(4500, (role, message) => tellRun(role, message.ReadFMT('i')[0]))
  game.serve(DEFINITIONS, file => definitionIn(game, file))
}
export default scheduled

function tellRun(role: Role, kind: number): void {
  // The kind may come from a client. An unknown one finds no timetable and gets no answer.
  const run = timetables.get(kind)?.run(role.game)
  if (run) role.push(4551, 'iIIhhi', run.id, run.start, run.end, run.variant, kind, 0)
}

/** Only runs that have been announced are published. */
function definitionIn(game: Game, file: string): string | undefined {
  // Reads the leading digits, so a name starting with 5_ gives 5. A name without them gives NaN,
  // which fails both comparisons below.
  const id = Number.parseInt(file, 10)
  for (const [kind, timetable] of timetables) {
    const isAnnounced = id >= 1 && id <= timetable.run(game).id
    // The whole name must match, which also settles the kind. Earlier runs stay available, as only
    // ids above the present one are held back.
    if (isAnnounced && file === GetDefinitionFile(kind, id)) return JSON.stringify(timetable.definition(game, id))
  }
  return undefined
}
