/*
 * Pairs request ids with set-ups that bring a role to where the request makes sense and return the
 * fields to send. A set-up changes the role's states directly, or the bots, armies and clock
 * around it, and where an earlier act is needed it sends a real request through the player. Ids
 * and keys are read from what was just arranged, so the request has to follow its own set-up
 * before another one runs. Preparations reset what an earlier call used up, since role, world and
 * clock are shared by the entries.
 */
import { STONE } from '../assets/manor/goods'
import { packages } from '../assets/tables/config_chong_zhi'
import quizTable from '../assets/tables/config_question_activity'
import kinds from '../assets/tables/config_starstones'
import tradeTable from '../assets/tables/config_trade'
import homeTable from '../assets/tables/minigame/manor/config_role_home'
import wingTable from '../assets/tables/minigame/wing/config_wing'
import { CHARGE_PLAN_TYPE as Plan } from '../src/declarations/charge'
import { CHAT_KEY_MODULUS } from '../src/declarations/chat'
import { ApplySetType, ApplyStatus, ArmyPost, ArmyReqType, ArmyTaskState } from '../src/declarations/features/army'
import { GemstoneOptType, LockIndexType } from '../src/declarations/features/gemstones'
import { HUNTING_OPT_TYPE as Hunt } from '../src/declarations/features/hunting'
import { RoleInfoFunctionType as Detail } from '../src/declarations/features/inspection'
import { MailOpt } from '../src/declarations/features/mail'
import { BOX_RESOURCE, FarmUnlockStatus, ManorOptType } from '../src/declarations/features/manor'
import { PetChoice, PetReqType } from '../src/declarations/features/pets'
import { PlayMode, OptType as Quiz, Road } from '../src/declarations/features/quiz'
import { OptType as Stars } from '../src/declarations/features/star_stones'
import { ActivityThemeGetRewardType as Theme } from '../src/declarations/features/theme'
import { TIER_REWARD } from '../src/declarations/features/titles'
import { TrainReqType } from '../src/declarations/features/tower'
import { CrossOptType as Deal, OptType as Trade } from '../src/declarations/features/trade'
import { RewardStatus } from '../src/declarations/features/welfare'
import { WingOperateType } from '../src/declarations/features/wings'
import { MoneyID } from '../src/declarations/money'
import { DAY, MINUTE } from './calendar'
import { advance, now } from './clock'
import { festival } from './features/activities/theme'
import { matching as trading } from './features/activities/trade'
import type { Role } from './role'
import { drawOpponents, recallAttacks } from './rules/arena/duels'
import { cross, local } from './rules/arena/leagues'
import { type Army, findArmy } from './rules/army/armies'
import { postRequest } from './rules/army/help'
import { errands } from './rules/army/star-tasks'
import { cards } from './rules/economy/cards'
import { countOf, give, takeAll } from './rules/economy/goods'
import { padded } from './rules/economy/offers'
import { gems } from './rules/gems/gems'
import { mine } from './rules/gems/mine'
import { boxes } from './rules/hero/boxes'
import { handbook } from './rules/hero/titles'
import { wings } from './rules/hero/wings'
import { hunter, trap } from './rules/hunting/catch'
import { lair } from './rules/lodge/beasts'
import { sendWorkers } from './rules/manor/contests'
import { farm } from './rules/manor/farm'
import { household } from './rules/manor/household'
import { fillPool } from './rules/manor/pools'
import { openYard } from './rules/manor/supply'
import { yard } from './rules/manor/yard'
import { den, FIGHTER } from './rules/pets/den'
import { Deed, did } from './rules/progress/deeds'
import { today as quizDay } from './rules/quiz/contestant'
import { endPhase, runOf } from './rules/quiz/test-run'
import { botsOf } from './rules/social/bots'
import { armyChannelOf } from './rules/social/chat'
import { mailsOf, sendMail } from './rules/social/mail'
import { idOf } from './rules/social/names'
import { sky } from './rules/stars/sky'
import type { Player } from './test-player'

/**
 * Values in the order in which the request's format takes them. They are only the first ones, so a
 * format may go on after them.
 */
export type Fields = (number | string)[]

/** Brings the rich role to where it may send the request, however often it is called, and gives the first fields. */
type SetUp = (role: Role, player: Player) => Fields

/**
 * The id alone is no key: 3200, 4060 and 2250 stand in many entries, told apart by their first
 * field. A map by id would lose all but one of them.
 */
export type Honest = [id: number, setUp: SetUp]

/** As at the beginning: the role's states of these names. */
function anew(role: Role, ...names: string[]): Role {
  // Forgetting drops both the state in use and the one from the file, so the next access builds a
  // new object. A reference taken before this call points to the old object and has no effect on
  // the role any more, hence the callers fetch the state from the returned role.
  for (const name of names) role.states.forget(name)
  return role
}

/**
 * The army helpers take the first bot and this takes the last, so with two or more bots they don't
 * disturb each other.
 */
const other = (role: Role) => botsOf(role.game).at(-1)!
/**
 * For a map this is the key that was inserted first. Empty keys give undefined in spite of the
 * type.
 */
const firstOf = <T>(keys: Iterable<T>): T => [...keys][0]!

/**
 * The role must belong to an army already; without one the next step throws.
 */
function led(role: Role): Army {
  const army = findArmy(role)!
  // Only the role's own record changes. The posts of the other members stay as they are.
  army.members.get(role.id)!.post = ArmyPost.AP_LEADER
  return army
}

/** Another player, in the army that the role leads or at its door. */
function comrade(role: Role, isMember = true): Fields {
  const [{ members, applications }, bot] = [led(role), botsOf(role.game)[0]!]
  // An earlier call may have left the bot as a member, perhaps with another post. It has to go
  // before it can stand among the applicants.
  members.delete(bot.id)
  // The record is new, so the bot is an ordinary member again even after a request that raised it
  // to AP_ELITE.
  if (isMember) members.set(bot.id, { post: ArmyPost.AP_MEMBER, joined: now() })
  else applications.set(bot.id, now())
  return [...idOf(bot)]
}

function asking(role: Role): Fields {
  const fields = comrade(role)
  // The bot posts its request in this army, so it must have been made a member first.
  postRequest(botsOf(role.game)[0]!, led(role))
  return fields
}

function taskDone(role: Role): void {
  // Replacing the whole list leaves exactly one task, finished and at place 0, however many an
  // earlier call has accepted or completed.
  errands(role).accepted = [{ stars: 1, kind: 0, progress: 1, state: ArmyTaskState.ATS_CAN_FINISH }]
}

function rested(role: Role, id: number): Role {
  const rival = role.game.roleById(id)!
  // Zero lies before any time of the clock, so protection left over from an earlier fight has run
  // out. The rival's record is changed, not the role's.
  local.entrant(rival).protectedUntil = 0
  return rival
}

function anOpponent(role: Role): number {
  // The draw comes first because the opponent is picked from the list that it fills. An id from
  // elsewhere would not be among the role's opponents.
  drawOpponents(role, local)
  return rested(role, local.entrant(role).opponents[0]!).id
}

function anAttacker(role: Role): Fields {
  // This has to run before the first attack is read below. The attacker found there is rested like
  // a drawn opponent, so that it can be fought again.
  recallAttacks(role, local)
  return [...idOf(rested(role, local.entrant(role).attacks[0]!.attacker))]
}

/** With offers still to come. */
function jumped(role: Role, player: Player): void {
  // Offers from an earlier call are dropped with the state. The real request that follows makes
  // new ones, from which TRT_CHOOSE_EQUIP then picks.
  anew(role, 'tower')
  player.send(1462, 'hhhh', TrainReqType.TRT_ENTRUST, 0, 0, 0)
}

/** One more worker for a cart that none of the role's pulls. */
function aCart(role: Role, owner: Role): Fields {
  // Each job names the yard's owner and the key of the cart. The jobs are copied because calling
  // workers back changes them during the loop.
  for (const [id, key] of [...yard(role).jobs]) {
    // Takes back one worker at a time until the call returns something truthy. The work is done in
    // the condition, so the loop needs no body.
    while (!sendWorkers(role, role.game.roleById(id)!, key, -1));
  }
  // The yard is opened before its carts are searched, since the search expects to find one. Carts
  // loaded with BOX_RESOURCE are passed over, and the final 1 is the one worker to send.
  openYard(owner)
  return [...idOf(owner), yard(owner).carts.find(({ load }) => load !== BOX_RESOURCE)!.key, 1]
}

function builtUp(role: Role): void {
  // The level goes back to 1 at each call while all buildings stand at 2, so an upgrade made by an
  // earlier call doesn't use up the next one. The stones below are topped up for the same reason.
  Object.assign(household(role), { level: 1 }).buildings.fill(2)
  give(role, [[STONE, 100]])
}

const filledPool = (role: Role) => fillPool(anew(role, 'manor.pool'))

/**
 * Gives the key in the bag, not the gem: the first one with exactly two attributes. A bag without
 * such a gem makes this throw.
 */
const washable = (role: Role) => [...gems(role).bag].find(([, { attrs }]) => attrs.length === 2)![0]

/** Takes what the same request has offered before. */
const waiting =
  (...fields: number[]): SetUp =>
  (role, player) => {
    anew(role, 'pets')
    // Asking makes the offer, and the returned fields take it. For PRT_RUNE_RECAST, FIGHTER, 0 the
    // request sent here ends in Ask as its fourth value and the returned one in Take. With one
    // field less, the list is filled up to the four values that the format needs.
    player.send(2250, 'iiii', ...padded([...fields, PetChoice.Ask], 4))
    return [...fields, PetChoice.Take]
  }

function beingAsked(role: Role, player: Player): void {
  // A run that is still going on is used again, so repeated calls neither join twice nor move the
  // clock.
  if (runOf(role)) return
  player.send(1662, 'ii', Quiz.OT_JOIN_ACTIVITY, PlayMode.PM_CHALLENGE)
  // The time for matching has to pass after joining and before the phase is ended, because
  // endPhase works on the role's run.
  advance(quizTable.match_time)
  endPhase(role)
}

function chatKey(player: Player): number {
  advance(MINUTE)
  // Sending forgets what was heard before, so the 8006 read here answers this very request. The
  // remainder lies below CHAT_KEY_MODULUS. Each call also moves the clock on by a minute.
  return player.send(8050).last(8006, 'I')![0] % CHAT_KEY_MODULUS
}

function aMail(role: Role): number {
  // Every call sends a new mail, so there is one to name even after MailOpt.DEL has removed
  // others. An entry that calls this twice sends two.
  sendMail(role, { title: 'Gift', text: '', goods: [[MoneyID.Coin, 1]] })
  return mailsOf(role)[0]!.id
}

/** With one of the first goods in stock. */
function dealing(role: Role, player: Player): void {
  // Joining and waiting are needed only once; a later call finds the team and goes straight to the
  // trader.
  if (!trading.teamOf(role)) {
    player.send(1658, 'ii', Trade.OT_JOIN_ACTIVITY, 0)
    advance(tradeTable.match_time)
  }
  const trader = trading.teamOf(role)!.play.traders.find(({ id }) => id === role.id)!
  // Coins, extensions and stock are reset each time, so that repeated purchases run out of neither
  // money nor room.
  Object.assign(trader, { coins: 1e6, extensions: 0, stock: new Map() })
  // A real purchase with the same fields 0 and 1 that the entry for COT_SELL_GOODS sends, so there
  // is something to sell.
  player.send(15280, 'iii', Deal.COT_BUY_GOODS, 0, 1)
}

function beastAt(role: Role, level: number): number {
  // Object.assign returns the beast itself, so the id belongs to the one just changed. Level, star
  // and chips are set anew because upgrades by earlier calls have moved them.
  return Object.assign(lair(role).owned[0]!, { level, star: 0, chips: 100 }).id
}

function restingBeast(role: Role): number {
  // The holes are cleared first, so that none still holds the beast from an earlier call.
  lair(role).holes.fill(0)
  return beastAt(role, 0)
}

function spareStones(role: Role, level: number): number[] {
  const { stones } = sky(anew(role, 'stars'))
  // The stones map a key to the number of a kind, and the level stands in the table of kinds. The
  // keys inserted last come first: a composition takes the first three of level 1, a
  // transformation the first of level 7.
  return [...stones.keys()].toReversed().filter(key => kinds[stones.get(key)!]!.level === level)
}

/** A set-up whose fields are always the same. */
const after =
  (prepare: (role: Role, player: Player) => unknown, ...fields: Fields): SetUp =>
  (role, player) => {
    // What the preparation returns is ignored, which lets the entries use one-line functions. The
    // same array of fields is given out at each call, so a caller must not change it.
    prepare(role, player)
    return fields
  }
const first = (state: string, ...fields: Fields) => after(role => anew(role, state), ...fields)

/**
 * The vouchers given to the role and the fields of request 2052 both come from this package, so
 * price and payment agree.
 */
const shells = packages[0]!
/**
 * Levels count from zero: a row of five entries ends at level 4.
 */
const LAST_WING_LEVEL = wingTable.wing_upgrade_info[0]!.length - 1
/**
 * Each entry is a list whose first row is tested: the first value of column 4 must not be zero,
 * that of column 8 must be. The last match wins, and its column 0 serves both as an index into the
 * facades and as a field of the request.
 */
const [unbuilt] = homeTable.parts_facade_info.findLast(([row]) => row![4][0] && row![8][0] === 0)![0]!

/** The requests that chance never gets past their refusal: they name an id, a key or a plan, or need a deed before. */
export const honestRequests: Honest[] = [
  // Shop and gifts
  [2052, after(role => give(role, [[MoneyID.Voucher, shells.rmb_num]]), 0, 0, shells.diamond_num, shells.rmb_num)],
  [1652, after(role => cards(anew(role, 'cards.day')).boughtAt.fill(now()))],
  [1653, after(role => cards(anew(role, 'cards.day')).boughtAt.fill(now()))],
  [6059, first('giftPacks.day', Plan.CPT_DAILY_GIFT_BEGIN)],
  [6375, first('rankRace', Plan.CPT_KAIFU_RANK_GIFT)],
  [1892, after(role => did(anew(role, 'topUpStreak', 'topUpStreak.day'), Deed.TopUp, 10_000), 0)],
  [4861, after(role => festival(anew(role, 'theme')).progress.set(0, 1e6), Theme.ATGRT_TASK, 0)],
  ...[MailOpt.READ, MailOpt.DRAG, MailOpt.DEL].map((opt): Honest => [2751, role => [opt, 2, aMail(role), aMail(role)]]),

  // Growth
  [1459, after(role => Object.assign(wings(role), { step: 0, level: LAST_WING_LEVEL }), WingOperateType.WOT_ADVANCE)],
  [2767, after(role => Object.assign(handbook(role), { tier: 0, finished: new Set([0, 1, 2]) }), TIER_REWARD)],
  [3200, role => [Hunt.OT_ILLUSTRATE_ACTIVE, firstOf(hunter(role).records.keys())]],
  [3200, role => [Hunt.OT_RARE_BEAST_FIGHT, 0, restingBeast(role)]],
  [3200, role => [Hunt.OT_RARE_BEAST_UPGRADE, beastAt(role, 0)]],
  [3200, role => [Hunt.OT_RARE_BEAST_UPGRADE_STAR, beastAt(role, 4)]],
  [3200, first('lodge.packs', Hunt.OT_DAILY_GIFT_FREE, Plan.CPT_HUNTING_DAILY_GIFT_BENGIN)],
  [3200, after(role => trap(role, beastAt(role, 0)), Hunt.OT_RARE_BEAST_TAME)],
  [1890, after(role => mine(role).claimed.clear(), GemstoneOptType.OT_FB_GET_CHAPTER_REWARD, 0)],
  [1890, role => [GemstoneOptType.OT_WASH_BAG_GEMSTONE, washable(role), LockIndexType.LIT_0]],
  [6056, role => [Stars.OT_STAR_STONE_COMPOSE, ...spareStones(role, 1).slice(0, 3)]],
  [6056, role => [Stars.OT_STAR_STONE_TRANSFORM, spareStones(role, 7)[0]!]],
  [2250, role => [PetReqType.PRT_ILLUSTRATE_REWARD, firstOf(den(anew(role, 'pets')).codex.keys())]],
  [2250, first('pets', PetReqType.PRT_RUNE_PUTON, FIGHTER, 0, 1)],
  [2250, first('pets', PetReqType.PRT_PET_REVERT, FIGHTER)],
  [2250, waiting(PetReqType.PRT_PET_RESET, FIGHTER)],
  [2250, waiting(PetReqType.PRT_PET_CONVERT, FIGHTER)],
  [2250, waiting(PetReqType.PRT_RUNE_RECAST, FIGHTER, 0)],
  [2251, first('pets', 5, 1, 2, 3, 4, 5)],

  // Hut
  [9583, role => [...idOf(other(role))]],
  [4061, role => aCart(role, role)],
  [4061, role => aCart(role, other(role))],
  [4060, after(builtUp, ManorOptType.OT_MANOR_UPGRADE)],
  [4060, after(filledPool, ManorOptType.OT_TREASURE_POOL_FREE, Plan.CPT_MANOR_TREASURE_POOL1)],
  [4060, after(role => farm(role).rewards.fill(RewardStatus.RS_CAN_GET), ManorOptType.OT_FARM_ALL_UNLOCK_REWARD, 0)],
  [
    4060,
    after(
      role => farm(role).facades[0]!.fill(FarmUnlockStatus.FUS_NEW_UNLOCK),
      ManorOptType.OT_FARM_PARTS_FACADE_CHECK,
      0,
      0,
    ),
  ],
  [
    4060,
    after(
      role => farm(role).facades[unbuilt]!.fill(FarmUnlockStatus.FUS_LOCK),
      ...[ManorOptType.OT_FARM_PARTS_FACADE_UNLOCK, unbuilt, 0],
    ),
  ],

  // Fights
  [4621, role => [anOpponent(role), local.flag]],
  [4624, role => [...anAttacker(role), local.flag]],
  [4625, after(role => takeAll(anew(role, 'arena.day'), [[cross.ticket, countOf(role, cross.ticket)]]), 1)],
  [1462, after(jumped, TrainReqType.TRT_CHOOSE_EQUIP, 0, 0, 0)],

  // Other players
  [8150, (role, player) => [armyChannelOf(role)!, chatKey(player), 0, 0, 0, 0, 0, 0, 0, '1|Hello']],
  [9750, (_, player) => [0, 0, 0, 0, 0, chatKey(player), 0, '1|Hello']],
  ...[Detail.RIFT_INVALID, Detail.RIFT_PET, Detail.RIFT_MANOR_FARM].map(
    (detail): Honest => [9350, role => [...idOf(other(role)), detail]],
  ),
  [12051, role => [...comrade(role, false), ApplyStatus.AS_APPLY]],
  [12055, role => comrade(role)],
  [12056, role => [...comrade(role), ArmyPost.AP_ELITE]],
  [12063, asking],
  [12082, after(role => Object.assign(led(role), { name: 'Otters' }), 'Beavers')],
  [12155, after(led, ApplySetType.AST_ARMY_AGREE, 30, 1)],
  [2798, after(role => give(role, [[MoneyID.ArmyLilian, 1e5]]), ArmyReqType.ART_UPGRADE_SKILL, 0)],
  [
    2798,
    after(
      role => Object.assign(boxes(anew(role, 'army.help')), { upgradeEnd: now() + DAY }),
      ArmyReqType.ART_BOX_ASSIST,
    ),
  ],
  [2798, after(taskDone, ArmyReqType.ART_FINISH_TASK, 0)],

  // Games across servers
  [15280, after(dealing, Deal.COT_BUY_GOODS, 0, 1)],
  [15280, after(dealing, Deal.COT_SELL_GOODS, 0, 1)],
  [15280, after(dealing, Deal.COT_BUY_STORAGE_SPACE)],
  [1662, after(beingAsked, Quiz.OT_QUESTION_ANSWER, Road.Left)],
  [1662, after(role => Object.assign(quizDay(role), { best: 100, claimed: [] }), Quiz.OT_GET_DAILY_REWARD, 0)],
]
