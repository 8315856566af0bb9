/*
 * Connects the gemstone requests of the client to the rules for the board and the mine. One
 * message carries a type and up to three numbers and is answered through a table, and a second one
 * carries a list of stones to take apart. Both go through the same answer, which checks the
 * opening level and refreshes the fighter afterwards. A role that has reached that level also gets
 * a few first stones.
 */
import { dailyReward } from '../../../assets/gems/mine'
import { DUST, fullSet, PICK, TOKEN } from '../../../assets/gems/stones'
import table from '../../../assets/tables/config_gemstone'
import { GemstoneOptType as Type } from '../../../src/declarations/features/gemstones'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { type Good, give } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { decompose, putOn, takeOff, washSpare, washWorn } from '../../rules/gems/board'
import { gems as gemsOf, OPENS_AT, tellGems } from '../../rules/gems/gems'
import {
  buyAttempt,
  buyGem,
  challenge,
  claimChapter,
  claimGift,
  draw,
  tellClaimed,
  tellDraws,
  tellMine,
} from '../../rules/gems/mine'
import { answerRequest, type Request } from '../../rules/notices'
import { refreshFighter } from '../../rules/pets/messages'
import { Deed, onDeed } from '../../rules/progress/deeds'

/**
 * Typed as a full record, so a new request type does not compile until it has its function here.
 */
const requests: Record<Type, Request> = {
  [Type.OT_PUT_ON_GEMSTONE]: putOn,
  [Type.OT_TAKE_OFF_GEMSTONE]: takeOff,
  [Type.OT_WASH_GEMSTONE]: washWorn,
  [Type.OT_WASH_BAG_GEMSTONE]: washSpare,
  [Type.OT_FB_CHALLENGE]: challenge,
  [Type.OT_FB_BUY_DAILY_PASS_COUNT]: buyAttempt,
  [Type.OT_FB_GET_CHAPTER_REWARD]: claimChapter,
  [Type.OT_FB_GET_DAILY_REWARD]: claimGift,
  [Type.OT_SHOP_BUY]: buyGem,
  [Type.OT_DRAW]: draw,
}

/** Enough for a first suit effect; the mine's first sections bring the rest of that suit. */
const WELCOME = fullSet({ suit_id: 1, star: 1, level: 2 })
  .slice(-2)
  .map((id): Good => [id, 1])

/**
 * Runs on each entry and each new level, so it relies on `lastKey`: only while that is still 0 are
 * the stones given.
 */
function welcome(role: Role): void {
  if (role.level >= OPENS_AT && !role.isSeasoned && gemsOf(role).lastKey === 0) give(role, WELCOME)
}

onDeed((role, deed) => {
  if (deed === Deed.ReachLevel) welcome(role)
})

function answer(role: Role, request: Request | undefined, ...params: number[]): void {
  // The fighter is worked out again only when `answerRequest` reports success, as a refused
  // request leaves the stones as they were.
  if (answerRequest(role, OPENS_AT, request, ...params)) refreshFighter(role)
}

const gems: Feature = game => {
  for (const tell of [tellGems, tellClaimed, welcome]) game.onEnter(tell)
  for (const tell of [tellMine, tellDraws]) game.onEnterAndNewDay(tell)
  game.on(1890, (role, message) => {
    const [type, ...params] = message.ReadFMT('iiii')
    // A type without an entry passes undefined on, and `answerRequest` deals with it.
    answer(role, requests[type as Type], ...params)
  })
  game.on(1891, (role, message) => {
    const [count, ...keys]: number[] = message.ReadFMT('i'.repeat(1 + StructSize.MAX_GEMSTONE_DECOMPOSE_ITEM_NUM))
    // The message has a fixed number of keys, of which only the first `count` are meant. A count
    // of -1 has to become 0, because `slice(0, -1)` would keep all keys but the last.
    answer(role, () => decompose(role, keys.slice(0, Math.max(0, count!))))
  })
}
export default gems

export const ledger: Ledger = {
  gives: [...dailyReward(0), ...table.fb_info.chapter_reward.flatMap(([, goods]) => goods)],
  takes: [DUST, PICK, TOKEN, MoneyID.Gold, table.money_id],
}
