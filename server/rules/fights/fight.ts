import monsters from '../../../assets/tables/config_monsters'
import { ATTRIBUTE_FIELDS, BASE_ATTRIBUTES } from '../../../src/declarations/attributes'
import { BATTLE_SIDE_COUNT, type FBType, ObjectType } from '../../../src/declarations/battle'
import type { Protocal } from '../../../src/net/Protocal'
import { StructSize } from '../../../src/net/StructSize'
import type { Role } from '../../role'
import { NO_LOOKS, sideOf } from '../hero/company'
import { type Combatant, decide, type Entry, type Fighter, type Report, type Side } from './combat'

const HOLES = StructSize.MAX_HUNTING_RARE_BEAST_FIGHT_HOLE_NUM
const NOBODY = -1

/** A monster of the table, as many times as strong as it stands there. */
export function monster(id: number, strength = 1, more: Partial<Fighter> = {}): Fighter {
  const attributes: number[] = ATTRIBUTE_FIELDS.map(() => 0)
  for (const [type, value] of monsters[id]?.attr_second ?? []) {
    attributes[type] = type < BASE_ATTRIBUTES ? Math.round(value * strength) : value
  }
  return { type: ObjectType.Monster, id, attributes, ...more }
}

export interface FightOptions {
  type: FBType
  /** The kind's own part of the result: its format and values, once the end is known. */
  result: (report: Report) => [format: string, ...values: unknown[]]
  /** The player's side, if it isn't the role with its company. */
  mine?: Side
  /** Numbers from 0 to 1: `seeded(7)` always gives the same fight. */
  random?: () => number
  /** At most, in place of the usual limit. */
  rounds?: number
  /** Every end pays, and the client shows rewards only after a victory. */
  isAlwaysWon?: boolean
}

/**
 * Decides a fight and lets the player watch it. Push what it changes (progress, rewards) after this call; the screens
 * show it when the result closes.
 */
export function fight(role: Role, enemy: Side, options: FightOptions): Report {
  const { type, result, mine, random = Math.random, rounds, isAlwaysWon } = options
  const report = decide(mine ?? sideOf(role), enemy, random, rounds)
  role.push(1301, message => writeStart(message, type, enemy, report.combatants))
  role.push(1302, message => {
    message.WriteFMT('i', [report.rounds.length])
    for (const { begin, main, end } of report.rounds) message.WriteFMT('cch', [begin.length, end.length, main.length])
  })
  role.push(1300, message => {
    const entries = report.rounds.flatMap(({ begin, main, end }) => [...begin, ...main, ...end])
    message.WriteFMT('cch', [report.rounds.length, Number(isAlwaysWon || report.won), entries.length])
    for (const entry of entries) writeEntry(message, entry)
  })
  const [format, ...values] = result(report)
  role.push(1426, message => {
    message.WriteFMT('ii', [type, 0])
    message.WriteFMT(format, values)
  })
  return report
}

function writeStart(message: Protocal, type: FBType, enemy: Side, combatants: readonly Combatant[]): void {
  const me = combatants.find(({ slot }) => slot === 0)!
  const player = combatants.find(({ slot, fighter }) => slot >= BATTLE_SIDE_COUNT && fighter.type === ObjectType.Player)
  const others = combatants.filter(one => one !== me && one !== player)
  const { looks, profession = 0 } = player?.fighter ?? {}
  const { helmet, armor, weapon, shield, mount, mountSkin, wing, hair, totemColor } = { ...NO_LOOKS, ...looks }
  message.WriteFMT('ccH', [type, me.slot, others.length])
  for (let hole = 0; hole < HOLES; hole++) {
    const beast = enemy.beasts?.[hole]
    message.WriteFMT('Hh', [beast?.id ?? 0, beast?.level ?? 0])
  }
  message.WriteFMT('ii', [me.startHp, me.maxHp])
  message.WriteFMT('ii', [player?.startHp ?? 0, player?.maxHp ?? 0])
  message.WriteFMT('hhhh', [helmet, armor, weapon, shield])
  message.WriteFMT('hhhh', [mount, mountSkin, wing, 0])
  message.WriteFMT('cccc', [hair, profession, totemColor, player?.slot ?? NOBODY])
  for (const { slot, fighter, startHp, maxHp } of others) {
    message.WriteFMT('Hcc', [fighter.id ?? 0, slot, fighter.type])
    message.WriteFMT('cch', [fighter.profession ?? 0, 0, 0])
    message.WriteFMT('ii', [startHp, maxHp])
  }
}

function writeEntry(message: Protocal, entry: Entry): void {
  message.WriteFMT('cch', [entry.actor, entry.target, entry.skill])
  message.WriteFMT('cccc', [entry.count, entry.beast, entry.buff, entry.value])
  message.WriteFMT('hcci', [entry.steal, 0, entry.result, entry.change])
}
