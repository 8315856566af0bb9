import type { SysInfoType } from '../../src/declarations/messages'
import common from '../errorcodes/common'
import type { Authored } from '../kit/recipe'

interface ErrorCode {
  error_content: string
  /** The layer that shows it. */
  sysinfo_type: SysInfoType
}

/** What the player reads when the server refuses something. Each feature has its codes in a file of its own. */
export default { ...common } as Record<string, Authored<ErrorCode>>
