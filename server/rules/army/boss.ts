/*
 * Runs the boss that the members of an army wear down together. A player's fight and a bot's
 * computed blow both end in `wound`, which counts the attempt, adds the damage, lets a beaten boss
 * fall and tells the members. The boss's health isn't stored but follows from the damage map, so
 * that map is the one thing to change. `bossOf` creates the boss when it is first asked for.
 */
import { army_boss as table } from '../../../assets/army/bosses'
import { ArmyRefusal } from '../../../assets/errorcodes/army'
import { say } from '../../../assets/kit/recipe'
import { AttributeType } from '../../../src/declarations/attributes'
import { BATTLE_SIDE_COUNT, FBType } from '../../../src/declarations/battle'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import { type Game, perWorld } from '../../game'
import { luck, pick } from '../../random'
import type { Role } from '../../role'
import { give, takeAll } from '../economy/goods'
import { decide, type Report, type Side } from '../fights/combat'
import { fight, monster } from '../fights/fight'
import { sideOf } from '../hero/company'
import { Refusal } from '../notices'
import { Deed, did } from '../progress/deeds'
import { perDay } from '../schedule/days'
import { sendMail } from '../social/mail'
import { idOf, publicName } from '../social/names'
import { type Army, botsIn, findArmy, membersOf } from './armies'
import { listOf } from './messages'
import type { MemberRequest } from './requests'
import { tellSkills } from './skills'

const MOST_LISTED = StructSize.MAX_ARMY_BOSS_DAMAGE_USER_NUM
/** The most that one of the other players takes of a boss's health, so that players always get their turn. */
const BOT_SHARE = 0.04
/** So many of them have been at the boss that a player first meets. */
const FIRST_COMERS = 6

interface Boss {
  stage: number
  /** By role id. What is left of the boss follows from it. */
  damage: Map<number, number>
}

/**
 * By army id. As ids aren't used again, a new army can't inherit an old boss.
 */
const lairs = perWorld('army.bosses', () => ({ bosses: new Map<number, Boss>() }))
const today = perDay('army.boss', () => ({ fought: 0, bought: 0 }))

/**
 * With 3 free attempts, 1 bought and 2 fought, 2 are left.
 */
const attemptsOf = (role: Role) => table.free_count + today(role).bought - today(role).fought
const monsterOf = ({ stage }: Boss) => monster(table.boss_info[stage]![0])
const fullHealthOf = (boss: Boss) => monsterOf(boss).attributes[AttributeType.AT_HP]!
/**
 * A full health of 10000 with blows of 3000 and 2500 leaves 4500.
 */
const healthOf = (boss: Boss) => [...boss.damage.values()].reduce((left, damage) => left - damage, fullHealthOf(boss))
/**
 * Enters the fight with what earlier blows have left, not with full health.
 */
const sideOfBoss = (boss: Boss): Side => ({ fighters: [{ ...monsterOf(boss), hp: healthOf(boss) }] })

/**
 * The boss is alone on the second side, whose slots start at `BATTLE_SIDE_COUNT`. A boss that ends
 * with more health than it began counts as unhurt.
 */
function damageIn({ combatants }: Report): number {
  const { startHp, hp } = combatants.find(({ slot }) => slot === BATTLE_SIDE_COUNT)!
  return Math.max(0, startHp - hp)
}

function blowOf(bot: Role, boss: Boss): number {
  const random = luck('army boss', bot.id, now())
  // Between half of `BOT_SHARE` and all of it: for a health of 100000, a draw of 0 allows 2000 and
  // a draw of 0.5 allows 3000. The simulated fight can only lower this.
  const most = Math.ceil((fullHealthOf(boss) * BOT_SHARE * (1 + random())) / 2)
  return Math.min(most, damageIn(decide(sideOf(bot), sideOfBoss(boss), random, table.max_round)))
}

export function bossOf(game: Game, army: Army): Boss {
  const { bosses } = lairs(game)
  if (!bosses.has(army.id)) {
    const boss: Boss = { stage: 0, damage: new Map() }
    // Each blow is set before the next is computed, so later bots meet a boss already hurt. Six
    // blows of at most 4% leave about three quarters, so it can't fall here.
    for (const bot of botsIn(game, army).slice(0, FIRST_COMERS)) boss.damage.set(bot.id, blowOf(bot, boss))
    bosses.set(army.id, boss)
  }
  return bosses.get(army.id)!
}

export const tellAttempts = (role: Role): void => role.push(2711, 'hh', attemptsOf(role), today(role).bought)

export function tellBoss(role: Role, army: Army): void {
  const boss = bossOf(role.game, army)
  role.push(2712, 'i', fullHealthOf(boss))
  role.push(12005, 'ii', boss.stage, healthOf(boss))
}

export function tellDamage(role: Role, army: Army): void {
  const best = [...bossOf(role.game, army).damage].sort(([, a], [, b]) => b - a).slice(0, MOST_LISTED)
  const fieldsOf = ([id, damage]: [number, number]) => {
    const who = role.game.roleById(id)!
    return [...idOf(who), publicName(who), who.level, who.profession, damage]
  }
  role.push(12006, listOf(best, 'hhis64hhi', fieldsOf))
}

/** The last boss comes again and again. */
function fell(game: Game, army: Army, boss: Boss): void {
  // Both the number of the beaten stage, counted from 1, and the index of the next. Beating index
  // 0 is announced as stage 1 and leads to index 1.
  const stage = boss.stage + 1
  const letter = {
    title: say('部落首领已被击败', '部落首領已被擊敗', 'The tribe boss has fallen'),
    text: say(
      `你的部落击败了第${stage}关的首领，这是你的那份奖励。`,
      `你的部落擊敗了第${stage}關的首領，這是你的那份獎勵。`,
      `Your tribe has beaten the boss of stage ${stage}. Here is your share.`,
    ),
    goods: table.boss_info[boss.stage]![2],
  }
  for (const member of membersOf(game, army)) sendMail(member, letter)
  // With five stages, beating index 4 gives 5, which is held at 4. The letter has taken its goods
  // by then, since they belong to the old stage.
  boss.stage = Math.min(stage, table.boss_info.length - 1)
  // An empty map is what gives the next boss its full health.
  boss.damage.clear()
}

/**
 * `damage` must come from a fight with the boss as it stands now. The fall is handled before the
 * telling, so members hear of the next boss and not of an empty one.
 */
function wound(role: Role, army: Army, damage: number): void {
  const boss = bossOf(role.game, army)
  today(role).fought++
  boss.damage.set(role.id, (boss.damage.get(role.id) ?? 0) + damage)
  if (healthOf(boss) <= 0) fell(role.game, army, boss)
  for (const member of membersOf(role.game, army)) if (member.line) tellBoss(member, army)
}

export function challengeBoss(role: Role, army: Army): number | undefined {
  if (attemptsOf(role) <= 0) return Refusal.NoAttempts
  const boss = bossOf(role.game, army)
  const report = fight(role, sideOfBoss(boss), {
    type: FBType.FT_ARMY_BOSS,
    rounds: table.max_round,
    isAlwaysWon: true,
    // The share in ten-thousandths, rounded up so that a slight hit still shows: 250 of 100000 is
    // 25.
    result: end => ['hhi', boss.stage, 1, Math.ceil((damageIn(end) * 10000) / fullHealthOf(boss))],
  })
  // Must come before `wound`, which may move the boss to the next stage and so to another reward.
  give(role, table.boss_info[boss.stage]![1], 'ArmyBoss', false)
  wound(role, army, damageIn(report))
  tellAttempts(role)
  // The whole list lights the red dot of a skill that can be paid now.
  tellSkills(role)
  did(role, Deed.FightArmyBoss)
  return undefined
}

export const buyAttempt: MemberRequest = role => {
  // Prices go by how many were bought today: the first costs entry 0, and past the end of the
  // table nothing more is sold.
  const price = table.buy_info[today(role).bought]
  if (price === undefined) return Refusal.NoAttempts
  if (!takeAll(role, [[MoneyID.Gold, price]], 'ArmyBoss')) return ArmyRefusal.NoShells
  today(role).bought++
  tellAttempts(role)
  return undefined
}

/** In each army that has a player, one of the others takes its turn. */
export function sendCompanions(game: Game): void {
  const players = [...game.everyRole()].filter(role => !role.isBot)
  // The set gives an army one turn however many players it has, and players without an army drop
  // out.
  for (const army of new Set(players.flatMap(role => findArmy(role) ?? []))) {
    // Bots use up daily attempts like players, because `wound` counts them. When none has any
    // left, the army's turn passes.
    const rested = botsIn(game, army).filter(bot => attemptsOf(bot) > 0)
    const bot = pick(rested, luck('turn', army.id, now()))
    if (bot) wound(bot, army, blowOf(bot, bossOf(game, army)))
  }
}
