import { NAME_INDEX } from '../../../src/declarations/chat'
import { SYS_MSG_TYPE } from '../../../src/declarations/messages'
import type { SystemNoticeSettingType } from '../../../src/declarations/notices'
import { now } from '../../clock'
import type { Role } from '../../role'
import { PLATFORM } from '../../world'
import { type Text, textFor } from '../account/languages'
import { inLocalNames } from './local-names'
import { publicName } from './names'

/** These would end a token's field or the notice's switch, so a name gets their full-width forms. */
const FULL_WIDTH: Record<string, string> = { ',': '，', '{': '｛', '}': '｝', '|': '｜' }

/** Names a thing for each client to write in its language and colour: `token(NAME_INDEX.NI_ITEM, 3001)`. */
export const token = (kind: NAME_INDEX, ...fields: number[]): string => `{${[kind, ...fields]}}`

export function roleToken(role: Role): string {
  const field = publicName(role).replace(/[,{}|]/g, sign => FULL_WIDTH[sign]!)
  return `{${[NAME_INDEX.NI_ROLE_NAME, PLATFORM, role.server, role.id, field, 0, 0]}}`
}

/** Runs through the marquee of everybody on the role's server who hasn't switched that kind of notice off. */
export function announce(role: Role, kind: SystemNoticeSettingType, text: Text): void {
  for (const reader of role.game.online()) {
    if (reader.server !== role.server) continue
    // A token's name stands between commas.
    const notice = `${kind}|${textFor(reader, text)}`.replace(/[^,]+/g, field => inLocalNames(reader, field))
    const length = Buffer.byteLength(notice)
    reader.push(701, `Ihhs${length}`, now(), SYS_MSG_TYPE.SYS_MSG_SYSTEM_NOTICE, length, notice)
  }
}
