/*
 * Keeps a role's push switches, its group state and the gift codes it has redeemed in one record
 * per role. Entering the game sends the switches and the group, messages change them, and a web
 * request with a valid ticket redeems a code.
 */
import { giftCodes } from '../../../assets/gift-codes'
import { BackState } from '../../../src/declarations/BackState'
import { ConfigPhp } from '../../../src/declarations/ConfigPhp'
import { AddQQGroupState } from '../../../src/declarations/notices'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import { envelope, type Feature } from '../../game'
import { perRole, type Role } from '../../role'
import { playerOf } from '../../rules/account/tickets'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver } from '../../rules/economy/offers'

const SLOTS = StructSize.MAX_NOTICE_PUSH_SETTING_NUM
/** For so many seconds a client asks again when an answer is lost. */
const REPEAT_TIME = 60

const settings = perRole('settings', () => ({
  /** Of the push notices; 1 is on. */
  switches: Array<number>(SLOTS).fill(1),
  group: AddQQGroupState.ADD_QQ_GROUP_STATE_CAN_ADD,
  /** When each gift code was redeemed. */
  redeemed: new Map<string, number>(),
}))

/** The switches that follow a role from device to device, and gift codes. */
const feature: Feature = game => {
  game.onEnter(role => {
    // The format has one 'c' for each slot and must stay as long as the list of switches.
    role.push(9541, 'c'.repeat(SLOTS), ...settings(role).switches)
    tellGroup(role)
  })

  game.on(9585, (role, message) => {
    const [slot, value] = message.ReadFMT('hh')
    // Slot 0 and slots out of range are ignored, so slot 0 stays on. A value other than 1 switches
    // off.
    if (slot > 0 && slot < SLOTS) settings(role).switches[slot] = Number(value === 1)
  })

  game.on(1663, role => {
    settings(role).group = AddQQGroupState.ADD_QQ_GROUP_STATE_ALREAD_AD
    tellGroup(role)
  })

  game.get(ConfigPhp.GiftSite, query => {
    const role = playerOf(game, query)
    return role ? envelope({ code: redeem(role, query.get('card') ?? '') }) : envelope(null, '1')
  })
}
export default feature

export const ledger: Ledger = { gives: Object.values(giftCodes).flat() }

const tellGroup = (role: Role) => role.push(1647, 'i', settings(role).group)

function redeem(role: Role, typed: string): BackState {
  // Typing " abc " finds ABC, and the same form is the key under which the code is remembered.
  const code = typed.trim().toUpperCase()
  const gift = giftCodes[code]
  if (!gift) return BackState.BS_NOT_EXIST
  const { redeemed } = settings(role)
  const time = redeemed.get(code)
  // A code redeemed at 1000 still answers success at 1059 without a second gift, and from 1060 it
  // counts as already used.
  if (time !== undefined) return now() - time < REPEAT_TIME ? BackState.BS_SUCCESS : BackState.BS_ALREADY_GET
  redeemed.set(code, now())
  handOver(role, gift, '')
  return BackState.BS_SUCCESS
}
