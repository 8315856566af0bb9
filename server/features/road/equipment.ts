/*
 * Handles the souls infused into worn positions and the looks chosen for them. Requests are passed
 * to the soul and wardrobe rules, and the client gets either a refusal or the new state of the
 * position concerned. The agenda watches for the next soul to end; the ended positions are then
 * told, and a role that is not connected finds a mail about it.
 */
import { partItem, suits } from '../../../assets/items/suits'
import { say } from '../../../assets/kit/recipe'
import looks from '../../../assets/tables/minigame/item/config_mini_equipment'
import injection from '../../../assets/tables/minigame/item/config_miniequip_injectsoul'
import { MoneyID } from '../../../src/declarations/money'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { textFor } from '../../rules/account/languages'
import type { Ledger } from '../../rules/economy/ledger'
import { buySoulTime, cancelSoul, convertSouls, endSouls, injectSoul, nextSoulEnd } from '../../rules/hero/souls'
import { wardrobe } from '../../rules/hero/wardrobe'
import { Refusal, refuse } from '../../rules/notices'
import { deleteMail, mailsOf, sendMail } from '../../rules/social/mail'

/** What the client asks for a soul. Each tells why it can't be. */
const requests = [cancelSoul, injectSoul, buySoulTime]
/**
 * Stands for the piece's own look, so it needs no unlocking.
 */
const ITSELF = -1

/**
 * The title also serves to find the earlier mail again, so it has to stay the same for both uses.
 */
const RUN_OUT = {
  title: say('注灵到期', '注靈到期', 'Infusions have run out'),
  text: say(
    '你不在的时候，装备的注灵到期了，战力也跟着降了。注灵等级还在：点开身上的装备再注灵一次，属性就会恢复。',
    '你不在的時候，裝備的注靈到期了，戰力也跟著降了。注靈等級還在：點開身上的裝備再注靈一次，屬性就會恢復。',
    'Infusions of your equipment ran out while you were away, and your power fell with them. They keep their levels: tap an item that you wear and infuse it again to bring its power back.',
  ),
}

/** Souls in worn positions, and how the pieces look. */
const equipment: Feature = game => {
  game.agenda.due(nextSoulEnd, tellEnded)

  game.on(1463, (role, message) => {
    const [position, request] = message.ReadFMT('HH')
    if (!mayUse(role, injection.open_level)) return
    // The number in the message is a place in the list: 0 cancels, 1 infuses and 2 buys time. Any
    // other finds no function and is refused.
    const ask = requests[request]
    const refusal = ask ? ask(role, position) : Refusal.NotNow
    if (refusal) {
      refuse(role, refusal)
      return
    }
    tellSoul(role, position)
  })

  game.on(1464, (role, message) => {
    const [flame, num] = message.ReadFMT('HH')
    const refusal = convertSouls(role, flame, num)
    if (refusal) refuse(role, refusal)
  })

  game.on(1498, (role, message) => {
    const [outfit, position, look] = message.ReadFMT('HHi')
    const { chosen, unlocked } = wardrobe(role)
    // A look is unlocked for one position only. The piece's own look passes with any position,
    // which is why the position is checked separately below.
    const isOwned = look === ITSELF || unlocked[position]?.has(look)
    if (!mayUse(role, looks.equip_change_open_level)) return
    if (!chosen[outfit] || !isOwned || !looks.has_equip_appearance.includes(position)) {
      refuse(role, Refusal.NotNow)
      return
    }
    chosen[outfit][position] = look
    role.push(1424, 'HHi', outfit, position, look)
  })

  game.on(1499, (role, message) => {
    const [outfit] = message.ReadFMT('i')
    const state = wardrobe(role)
    if (!state.chosen[outfit]) {
      refuse(role, Refusal.NotNow)
      return
    }
    state.outfit = outfit
    role.push(1439, 'i', outfit)
  })
}
export default equipment

export const ledger: Ledger = {
  gives: injection.inject_soul_material_trans.map(([flame]) => flame),
  takes: [
    MoneyID.Gold,
    ...injection.inject_soul.flat().flatMap(([, , , price]) => price),
    ...injection.inject_soul_material_trans.flatMap(([, materials]) => materials),
  ],
  uses: suits.flatMap(({ parts }, place) => parts.map(({ position }) => partItem(place, position))),
}

/**
 * Sends the refusal itself, so callers only have to return. Where level 30 is needed, 29 is
 * refused and 30 passes.
 */
function mayUse(role: Role, level: number): boolean {
  if (role.level < level) refuse(role, [Refusal.LowLevel, level])
  return role.level >= level
}

/**
 * The position has to be one that exists, as its soul is read without a check. An end other than 0
 * is sent one later, just as in the full message on entry.
 */
function tellSoul(role: Role, position: number): void {
  const { level, count, end } = wardrobe(role).souls[position]!
  role.push(1438, 'iHHI', position, level, count, end ? end + 1 : 0)
}

function tellEnded(role: Role): void {
  const ended = endSouls(role)
  for (const position of ended) tellSoul(role, position)
  // With a line open the messages above are enough, so the mail is left to roles without one.
  if (ended.length && !role.line) remind(role)
}

/** One mail waits, however many infusions have run out since the last visit. */
function remind(role: Role): void {
  // Both titles are turned into text for this role first, because comparing two objects would not
  // compare their words.
  const earlier = mailsOf(role).find(({ title }) => textFor(role, title) === textFor(role, RUN_OUT.title))
  if (earlier) deleteMail(role, earlier.id)
  sendMail(role, RUN_OUT)
}
