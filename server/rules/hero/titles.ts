/*
 * Keeps a role's progress through the handbook and the titles that it has earned, and turns both
 * into attributes, looks and better sale prices. An honor's item, given like any other good,
 * arrives at its store, which grants the title and announces it. Granting raises the count, tells
 * the player, puts the title on if none is worn, and may bring further titles. Attributes, looks
 * and sale bonus are worked out from the state whenever they are asked for.
 */
import { say } from '../../../assets/kit/recipe'
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/minigame/roletitle/config_role_title'
import { honors, titles } from '../../../assets/titles/titles'
import { NAME_INDEX } from '../../../src/declarations/chat'
import { NO_TITLE, TitleStatus, TitleType } from '../../../src/declarations/features/titles'
import { IconType } from '../../../src/declarations/IconType'
import { SystemNoticeSettingType } from '../../../src/declarations/notices'
import { grown, perRole, type Role } from '../../role'
import { addStore } from '../economy/goods'
import { announce, roleToken, token } from '../social/announcements'
import { addAttributeSource } from './attributes'
import { addCompany } from './company'

const { task_reward, task_info } = table.title_task
/**
 * Handbook and titles both start from this tier, so a role begins with the titles of just those
 * tiers that count as claimed.
 */
const firstTier = (role: Role) => grown(role, levelOf(IconType.HandBook), task_reward.length - 1)

export const handbook = perRole(
  'handbook',
  role => ({
    /** The one in progress: as many have been claimed. */
    tier: firstTier(role),
    /** Its tasks that have been handed in, by their place. */
    finished: new Set<number>(),
  }),
  { regrows: true },
)

export const ownTitles = perRole(
  'titles',
  role => {
    // A role that starts at tier 3 owns the titles of tiers 0 to 2 and wears that of tier 2. At
    // tier 0 the list is empty and nothing is worn.
    const ids = task_reward.slice(0, firstTier(role)).map(([id]) => id)
    /** How often each has been earned, by its id. */
    const counts = new Map(ids.map(id => [id, 1]))
    // Set directly, as `grantTitle` would send messages and read the state that is still being
    // made.
    if (role.rich) counts.set(honors[0]!.won.id, 4).set(honors[0]!.collected[0]!.title.id, 1)
    return { counts, worn: ids.at(-1) ?? NO_TITLE }
  },
  { regrows: true },
)

/** What the handbook adds to the price of sold equipment and of sold animals, in ten-thousandths. */
export function saleBonus(role: Role): { coin: number; hunting: number } {
  // The last claimed tier alone counts, not the sum of all. At tier 0 the index is -1, which finds
  // nothing and leaves both at 0. A coin value of 500 raises the price by 5 percent.
  const [, coin = 0, hunting = 0] = task_reward[handbook(role).tier - 1] ?? []
  return { coin, hunting }
}

function wornPair(role: Role): [type: number, index: number] {
  const { worn } = ownTitles(role)
  // Without a title, both places carry `NO_TITLE`.
  return [worn === NO_TITLE ? NO_TITLE : TitleType.TT_FOREVER, worn]
}

export function tellTitles(role: Role): void {
  const { counts } = ownTitles(role)
  role.push(2728, message => {
    // The size announces how many records follow, so the loop has to write one for each entry.
    message.WriteFMT('hhi', [...wornPair(role), counts.size])
    for (const [id, count] of counts) message.WriteFMT('hhIi', [TitleType.TT_FOREVER, id, 0, count])
  })
}

export function wearTitle(role: Role, id: number): void {
  ownTitles(role).worn = id
  role.push(2729, 'hh', ...wornPair(role))
}

/** With those that it earns by being collected. A role without a title puts it on. */
export function grantTitle(role: Role, id: number, times = 1): void {
  const { counts, worn } = ownTitles(role)
  const count = (counts.get(id) ?? 0) + times
  counts.set(id, count)
  // The message carries the new total, not what was added.
  role.push(2732, 'cchIi', TitleStatus.TS_ACTIVE, TitleType.TT_FOREVER, id, 0, count)
  if (worn === NO_TITLE) wearTitle(role, id)
  for (const [further, [needed, enough]] of table.mult_active_title.flat()) {
    // A further title comes once, as soon as the count reaches what it needs. The count is stored
    // before this loop, so even titles that led to each other could not go round forever.
    if (needed === id && count >= enough && !counts.has(further)) grantTitle(role, further)
  }
}

/**
 * Called by the stores and not by `grantTitle`, so titles that come along by collecting are not
 * announced.
 */
function announceTitle(role: Role, id: number): void {
  const [who, title] = [roleToken(role), token(NAME_INDEX.NI_TITLE, TitleType.TT_FOREVER, id)]
  const news = say(`${who}获得了称号${title}！`, `${who}獲得了稱號${title}！`, `${who} has won the title ${title}!`)
  announce(role, SystemNoticeSettingType.SNST_TITLE, news)
}

for (const { item_id, won } of honors) {
  addStore(item_id, {
    count: role => ownTitles(role).counts.get(won.id) ?? 0,
    add(role, num) {
      grantTitle(role, won.id, num)
      announceTitle(role, won.id)
    },
    // Taking leaves the count as it is: a title cannot be spent.
    take() {},
  })
}

addAttributeSource('titles', role => {
  const { tier, finished } = handbook(role)
  // Claimed tiers count with all their tasks, the current one with those handed in: at tier 2 with
  // places 0 and 3 finished, all of tiers 0 and 1 and two tasks more. Past the last tier there is
  // no list, hence the empty one.
  const tasks = [...task_info.slice(0, tier).flat(), ...(task_info[tier] ?? []).filter((_, i) => finished.has(i))]
  // A title strengthens once, however often it was earned.
  return [...tasks, ...titles.filter(({ id }) => ownTitles(role).counts.has(id))].flatMap(({ attr }) => attr)
})

addCompany((role, { looks }) => {
  ;[looks.titleType, looks.title] = wornPair(role)
  looks.titleLevel = handbook(role).tier
})
