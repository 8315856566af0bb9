import { PersonalRankType } from '../../../src/declarations/ranks'
import type { Protocal } from '../../../src/net/Protocal'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { companyOf } from '../../rules/hero/company'
import { armyOf } from '../../rules/social/membership'
import { publicName } from '../../rules/social/names'
import { addRank, findRank, standings } from '../../rules/social/ranks'
import { AREA, PLATFORM } from '../../world'

const MOST_ROWS = 100

addRank(PersonalRankType.PERSONAL_LEVEL, role => role.level)

const ranks: Feature = game => {
  game.on(13570, (viewer, request) => {
    const [wanted, , type] = request.ReadFMT('ihh')
    const { rows, place } = listFor(viewer, type, false, wanted)
    viewer.push(13575, message => {
      // Here the own place counts from 0.
      message.WriteFMT('ihh', [place - 1, type, rows.length])
      for (const { role, value, second } of rows) {
        const army = armyOf(role)
        message.WriteFMT('hhis64ii', [PLATFORM, role.server, role.id, publicName(role), value, second])
        writeLooks(message, role)
        message.WriteFMT('is64ii', [army?.id ?? 0, army?.name, 0, 0])
      }
    })
  })

  game.on(15147, (viewer, request) => {
    const [type, wanted] = request.ReadFMT('hh')
    const { rows, place } = listFor(viewer, type, true, wanted)
    viewer.push(15133, message => {
      message.WriteFMT('ihhhh', [AREA, type, place, 0, rows.length])
      for (const { role, value } of rows) {
        const army = armyOf(role)
        message.WriteFMT('hhis64s64i', [PLATFORM, role.server, role.id, publicName(role), army?.name, army?.id ?? 0])
        writeLooks(message, role)
        message.WriteFMT('iii', [value, 0, 0])
      }
    })
  })
}
export default ranks

/** The first rows, and the viewer's place among all, from 1. A rank that nobody keeps is empty. */
function listFor(viewer: Role, type: number, isCross: boolean, wanted: number) {
  const rank = findRank(type, isCross)
  const all = rank ? standings(viewer, rank) : []
  const rows = all.slice(0, Math.max(0, Math.min(wanted, MOST_ROWS)))
  return { rows, place: all.findIndex(({ role }) => role === viewer) + 1 }
}

function writeLooks(message: Protocal, role: Role): void {
  const { title, titleLevel } = companyOf(role).looks
  message.WriteFMT('cchcch', [role.profession, role.avatar, role.level, title, titleLevel, 0])
}
