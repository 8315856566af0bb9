/*
 * Sends a role its own figures and identity in one large message, on entry and again whenever a
 * change has altered its attributes. A rename goes through the name rules, which answer with a
 * refusal or nothing. If the role is in an army, the army is told of the new name.
 */
import rolecreate from '../../../assets/tables/config_rolecreate'
import { ATTRIBUTE_FIELDS } from '../../../src/declarations/attributes'
import { Global } from '../../../src/declarations/Global'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { findArmy } from '../../rules/army/armies'
import { tellMemberChange } from '../../rules/army/messages'
import type { Ledger } from '../../rules/economy/ledger'
import { attributesOf, baseBonusesOf, capacityOf, noteAttributes, refreshAttributes } from '../../rules/hero/attributes'
import { experienceFor, experienceOf } from '../../rules/hero/level'
import { refuse } from '../../rules/notices'
import { armyOf } from '../../rules/social/membership'
import { identity, rename } from '../../rules/social/names'
import { PLATFORM } from '../../world'

const role: Feature = game => {
  game.onEnter(tellRole)
  game.onChanged(role => {
    // Not every change touches the attributes, and the full message goes out only for one that
    // does.
    if (refreshAttributes(role)) tellRole(role)
  })

  game.on(1469, (role, message) => {
    const refusal = rename(role, message.ReadFMT('s64')[0].trim())
    if (refusal) return refuse(role, refusal)
    const army = findArmy(role)
    if (army) tellMemberChange(army, role)
  })
}
export default role

export const ledger: Ledger = { takes: [rolecreate.rename_item_id] }

function tellRole(role: Role): void {
  const values = 'l'.repeat(ATTRIBUTE_FIELDS.length)
  const { named, created } = identity(role)
  const army = armyOf(role)
  noteAttributes(role)
  role.push(1400, message => {
    // The message has two places each for the attributes and the base bonuses, and both get the
    // same values. The writes below follow its layout, so their order matters.
    for (let i = 0; i < 2; i++) message.WriteFMT(values, attributesOf(role))
    for (let i = 0; i < 2; i++) message.WriteFMT('llll', baseBonusesOf(role))
    message.WriteFMT('Ihhi', [created, PLATFORM, role.server, role.id])
    message.WriteFMT('lli', [experienceOf(role), experienceFor(role.level), role.level])
    message.WriteFMT('ccccl', [0, role.profession, role.avatar, Number(named), capacityOf(role)])
    // A role without an army sends 0 for its id and post.
    message.WriteFMT('s64iis64i', [
      role.name,
      army?.id ?? 0,
      army?.post ?? 0,
      army?.name,
      Global.Protcal_Version_Check_Key,
    ])
  })
}
