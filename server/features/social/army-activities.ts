/*
 * Connects the army's skills, star tasks, boss fights and weekly standings to incoming messages
 * and to the game's agenda. The request handlers enter the shared armyRequests map as soon as the
 * module loads, while message handlers and scheduled jobs are attached when the feature is called
 * with a game. The daily job and the settlement both change state first and then tell the roles
 * who are online.
 */
import { army_boss } from '../../../assets/army/bosses'
import { ArmyBossReqType, ArmyReqType } from '../../../src/declarations/features/army'
import { MoneyID } from '../../../src/declarations/money'
import { MINUTE } from '../../calendar'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { type Army, findArmy } from '../../rules/army/armies'
import { buyAttempt, challengeBoss, sendCompanions, tellAttempts, tellBoss, tellDamage } from '../../rules/army/boss'
import { nextSettlement, settleWeek, tellStandings } from '../../rules/army/competition'
import { onArmySync, tellMembers } from '../../rules/army/messages'
import { armyRequests, asMember } from '../../rules/army/requests'
import { raiseSkill, tellSkills } from '../../rules/army/skills'
import { acceptTask, endTaskDay, finishTask, refreshOffers, tellTasks } from '../../rules/army/star-tasks'
import type { Ledger } from '../../rules/economy/ledger'
import { Refusal } from '../../rules/notices'

/** Between two turns of the other players at a boss. */
const PAUSE = 20 * MINUTE

armyRequests.set(ArmyReqType.ART_UPGRADE_SKILL, raiseSkill)
armyRequests.set(ArmyReqType.ART_BUY_BOSS_COUNT, buyAttempt)
armyRequests.set(ArmyReqType.ART_FLUSH_TASK, refreshOffers)
armyRequests.set(ArmyReqType.ART_ACCPET_TASK, acceptTask)
armyRequests.set(ArmyReqType.ART_FINISH_TASK, finishTask)

/**
 * Accepts undefined so that callers can pass the result of findArmy straight in.
 */
function tellAll(role: Role, army: Army | undefined): void {
  if (!army || !role.line) return
  tellSkills(role)
  tellTasks(role)
  tellAttempts(role)
  tellBoss(role, army)
}
onArmySync(tellAll)

/**
 * A returned number is the refusal that asMember reports, and undefined means the request was
 * answered.
 */
function answerAboutBoss(role: Role, army: Army, kind: ArmyBossReqType): number | undefined {
  if (kind === ArmyBossReqType.ABRT_CHALLENGE) return challengeBoss(role, army)
  if (kind !== ArmyBossReqType.ABRT_GET_DAMAGE_INFO) return Refusal.NotNow
  tellDamage(role, army)
  return undefined
}

const armyActivities: Feature = game => {
  game.on(12085, (role, message) => asMember(role, army => answerAboutBoss(role, army, ...message.ReadFMT('i'))))
  // The void keeps whatever tellStandings returns from being taken as a refusal.
  game.on(15205, role => asMember(role, army => void tellStandings(role, army)))

  game.agenda.repeat(
    time => time + PAUSE,
    () => sendCompanions(game),
  )
  game.agenda.eachDay(() => {
    // This covers roles who are offline too, and it finishes before the next loop tells anyone.
    for (const role of game.everyRole()) if (!role.isBot) endTaskDay(role)
    for (const role of game.online()) tellAll(role, findArmy(role))
  })
  game.agenda.repeat(nextSettlement, () => {
    settleWeek(game)
    for (const role of game.online()) {
      const army = findArmy(role)
      if (!army) continue
      tellTasks(role)
      tellMembers(role, army)
      tellStandings(role, army)
    }
  })
}
export default armyActivities

/**
 * Each boss entry's first element is skipped, and its two lists of goods are merged into one flat
 * list.
 */
export const ledger: Ledger = {
  gives: [MoneyID.ArmyContribute, ...army_boss.boss_info.flatMap(([, fought, felled]) => [...fought, ...felled])],
  takes: [MoneyID.ArmyLilian, MoneyID.Gold],
}
