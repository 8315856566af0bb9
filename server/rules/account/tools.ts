import { GameTestToolType } from '../../../src/declarations/cheats'
import type { Game, RoleHandler } from '../../game'
import type { Role } from '../../role'
import { setLevel } from '../hero/level'
import { finishTask } from '../progress/tasks'

/** One has everything, the other begins as any player does. */
const TESTERS = ['rich', 'tester']

/** What the developer tool can order by a kind and up to three numbers. A feature adds its own. */
export const tools = new Map<GameTestToolType, (role: Role, ...params: number[]) => void>([
  [GameTestToolType.GTTT_LEVEL, setLevel],
  [GameTestToolType.GTTT_FINISH_CUR_TASK, finishTask],
])

/** Answers a message of the developer tool, for the testers' accounts alone. */
export function onCheat(game: Game, id: number, handler: RoleHandler): void {
  game.on(id, (role, message) => {
    if (TESTERS.includes(role.account)) handler(role, message)
    else game.log(`Message ${id} refused: ${role.account} is no tester`)
  })
}
