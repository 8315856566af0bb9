/*
 * Sends a role its figures on entry and lets it change its avatar and its name. A change that
 * fails its checks is dropped without an answer; one that passes is stored on the role and sent
 * back as confirmation.
 */
import { ATTRIBUTE_FIELDS } from '../../src/declarations/attributes'
import { Global } from '../../src/declarations/Global'
import { now } from '../clock'
import type { Feature } from '../game'
import { perRole, type Role } from '../role'
import { attributesOf, baseBonusesOf, capacityOf } from '../rules/attributes'
import { experienceFor, experienceOf } from '../rules/level'
import { PLATFORM } from '../world'

/** Bytes of a name as the messages carry it, and its closing zero. */
const NAME_BYTES = 64

const DEFAULT_HEAD = 1
const HOST_HEAD = 2

/**
 * A rich role counts as named from the start; any other does once its first rename succeeds.
 */
const identity = perRole('identity', role => ({ named: role.rich, created: now() }))

const role: Feature = game => {
  game.onEnter(tellRole)

  game.on(1468, (role, message) => {
    const [avatar] = message.ReadFMT('i')
    // Both ends of the range for uploaded pictures count. Outside it, only the two fixed heads are
    // accepted.
    const uploaded = avatar >= Global.CustomAvaterMin && avatar <= Global.CustomAvaterMax
    if (avatar !== DEFAULT_HEAD && avatar !== HOST_HEAD && !uploaded) return
    role.avatar = avatar
    role.push(1412, 'hh', avatar, 0)
  })

  game.on(1469, (role, message) => {
    const name = message.ReadFMT('s64')[0].trim()
    // The role itself is left out, so sending its present name again is no clash.
    const taken = [...game.everyRole()].some(other => other !== role && other.name === name)
    // Bytes count here, not letters: 21 Chinese characters take 63 bytes and pass, while 22 take
    // 66 and fail. Control and other invisible characters of Unicode's class C are turned down
    // too.
    if (!name || taken || Buffer.byteLength(name) >= NAME_BYTES || /\p{C}/u.test(name)) return
    role.name = name
    identity(role).named = true
    role.push(1413, 's64', name)
  })
}
export default role

function tellRole(role: Role): void {
  const values = 'l'.repeat(ATTRIBUTE_FIELDS.length)
  const { named, created } = identity(role)
  role.push(1400, message => {
    for (let i = 0; i < 2; i++) message.WriteFMT(values, attributesOf(role))
    for (let i = 0; i < 2; i++) message.WriteFMT('llll', baseBonusesOf(role))
    message.WriteFMT('Ihhi', [created, PLATFORM, role.server, role.id])
    message.WriteFMT('lli', [experienceOf(role), experienceFor(role.level), role.level])
    message.WriteFMT('ccccl', [0, role.profession, role.avatar, Number(named), capacityOf(role)])
    message.WriteFMT('s64iis64i', [role.name, 0, 0, '', Global.Protcal_Version_Check_Key])
  })
}
