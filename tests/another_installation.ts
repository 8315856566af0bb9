import gifts from '../assets/tables/config_gift_package'
import invitation from '../assets/tables/config_invite_friend'
import opening from '../assets/tables/config_kaifu_activity'
import quiz from '../assets/tables/config_question_activity'
import race from '../assets/tables/config_race_activity'
import trade from '../assets/tables/config_trade'
import warOrder from '../assets/tables/config_warorder'
import welfare from '../assets/tables/config_welfare'
import arena from '../assets/tables/minigame/config_arena'
import weekend from '../assets/tables/minigame/config_weekend_activity'
import pet from '../assets/tables/minigame/fight_pet/config_fight_pet'
import manor from '../assets/tables/minigame/manor/config_manor'
import farm from '../assets/tables/minigame/manor/config_role_home'
import hunting from '../assets/tables/minigame/pet/config_pet'
import title from '../assets/tables/minigame/roletitle/config_role_title'
import tower from '../assets/tables/minigame/trialtower/config_trial_tower'
import items from '../generated/items'

// The game's tables as somebody else could keep them: longer lists, other numbers, without what may be missing. To
// import this file changes them for the whole process, so it comes before the server, which reads them when it loads.
// `npm run shot -- KEY --other` shows a screen with them.

const MORE_REWARDS = [2003, 2012, 3001, 3002, 3004, 3008, 3010].map(id => [id, 12_345])

const isReward = (entry: unknown) => Array.isArray(entry) && entry.length === 2 && entry[0] in items

/** Fills every list of rewards in a part of a table up to six. */
function giveSix(part: unknown): void {
  if (Array.isArray(part) && part.length && part.every(isReward)) {
    const more = MORE_REWARDS.filter(([id]) => part.every(([own]) => own !== id))
    part.push(...more.slice(0, Math.max(0, 6 - part.length)))
  } else if (part && typeof part === 'object') Object.values(part).forEach(giveSix)
}

// Start and hub

// Messages and items

// Chest and fights

// Shop, wings, titles, mounts

giveSix(title.title_task.task_reward)

// Hunting

giveSix(hunting.month_card_info)
giveSix(hunting.daily_gift_info)
giveSix(hunting.time_limit_hunt.task_info)

// Pets

giveSix(pet.pet_explore_fb_reward)

// Stones, gems, totems

// Hut and farm

giveSix(manor.manor_boss_info)
giveSix(farm.land_parts_info)

// Chat and mail

// Adventure, bosses, tower, arena

giveSix([tower.layer_info, tower.rank_reward])
giveSix([arena.challenge_reward, arena.daily_rank_reward, arena.weekly_rank_reward])
giveSix([arena.cross_challenge_reward, arena.cross_daily_rank_reward, arena.cross_weekly_rank_reward])

// Tribe

// Welfare, Pass, opening days

giveSix(welfare.charge_gift_info)
giveSix([gifts.level_inverst_reward_info, gifts.box_inverst_reward_info, gifts.daily_gift_info])
giveSix([gifts.time_limit_gift, gifts.continuous_charge_activity])
giveSix(warOrder.activity_info)
giveSix([opening.seven_day_reward_info, opening.box_task_info, opening.gift_info])
giveSix(invitation.share_reward)

// Activities

giveSix(weekend.activity_info)
giveSix([quiz.daily_reward, quiz.main_task_info])
giveSix(race.main_task_info)
giveSix(trade.main_task_info)
