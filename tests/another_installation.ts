import './another_herd'
import { Words } from '../assets/kit/recipe'
import army from '../assets/tables/config_army'
import chat from '../assets/tables/config_chat'
import equipmentRows from '../assets/tables/config_equipment'
import gemstone from '../assets/tables/config_gemstone'
import gifts from '../assets/tables/config_gift_package'
import icons from '../assets/tables/config_icons'
import invitation from '../assets/tables/config_invite_friend'
import opening from '../assets/tables/config_kaifu_activity'
import rankRace from '../assets/tables/config_kaifu_rank'
import monsters from '../assets/tables/config_monsters'
import mount from '../assets/tables/config_mount_view'
import runes from '../assets/tables/config_petrunes'
import pets from '../assets/tables/config_pets'
import quiz from '../assets/tables/config_question_activity'
import race from '../assets/tables/config_race_activity'
import shop from '../assets/tables/config_shop'
import skills from '../assets/tables/config_skill'
import tasks from '../assets/tables/config_tasks'
import trade from '../assets/tables/config_trade'
import warOrder from '../assets/tables/config_warorder'
import welfare from '../assets/tables/config_welfare'
import ways from '../assets/tables/minigame/battle/config_be_stronger'
import box from '../assets/tables/minigame/box/config_box'
import adventure from '../assets/tables/minigame/chance/config_chance'
import arena from '../assets/tables/minigame/config_arena'
import attributes from '../assets/tables/minigame/config_attr_common'
import weekend from '../assets/tables/minigame/config_weekend_activity'
import boss from '../assets/tables/minigame/field_boss/config_field_boss'
import pet from '../assets/tables/minigame/fight_pet/config_fight_pet'
import equipment from '../assets/tables/minigame/item/config_mini_equipment'
import manor from '../assets/tables/minigame/manor/config_manor'
import farm from '../assets/tables/minigame/manor/config_role_home'
import hunting from '../assets/tables/minigame/pet/config_pet'
import title from '../assets/tables/minigame/roletitle/config_role_title'
import stars from '../assets/tables/minigame/starstone/config_star_stone'
import totems from '../assets/tables/minigame/totems/config_totems'
import tower from '../assets/tables/minigame/trialtower/config_trial_tower'
import wing from '../assets/tables/minigame/wing/config_wing'
import messages from '../assets/tables/preload/config_sysinfo'
import items from '../generated/items'

// The game's tables as somebody else could keep them: longer lists, other numbers, without what may be missing. To
// import this file changes them for the whole process, so it comes before the server, which reads them when it loads.
// `npm run shot -- KEY --other` shows a screen with them.

const MANY_REWARDS = [2003, 2012, 3001, 3002, 3004, 3008, 3010]
const MANY_ATTRIBUTES = [1, 2, 3, 4, 5, 6, 7, 8]

/** Fills every list of rewards, or of attributes, in a part of a table up to six. */
function giveSix(part: unknown, ids = MANY_REWARDS, names: object = items): void {
  const isPair = (entry: unknown) => Array.isArray(entry) && entry.length === 2 && entry[0] in names
  if (Array.isArray(part) && part.length && part.every(isPair)) {
    const more = ids.filter(id => part.every(([own]) => own !== id)).map(id => [id, 333])
    part.push(...more.slice(0, Math.max(0, 6 - part.length)))
  } else if (part && typeof part === 'object') for (const inner of Object.values(part)) giveSix(inner, ids, names)
}
const giveSixAttributes = (part: unknown) => giveSix(part, MANY_ATTRIBUTES, attributes.attr_name)

/** Leaves out what the client's table may lack. The server reads the same object, and still finds it there. */
function lack<T extends object>(table: T, ...keys: (keyof T)[]): void {
  for (const key of keys) Object.defineProperty(table, key, { enumerable: false })
}

/** The same for rows of lists: the client's table has null there. */
function lackRows(...rows: (object | undefined)[]): void {
  for (const row of rows) Object.defineProperty(row, 'toJSON', { value: () => null })
}

/** Puts null before and behind the rows of the client's lists, for lists in which no row is known by its place. */
function surround(...lists: (readonly unknown[])[]): void {
  for (const list of lists) Object.defineProperty(list, 'toJSON', { value: () => [null, ...list, null] })
}

const SENTENCE = '走遍四方，低价买进，高价卖出，赶在集市收摊之前带着满满的钱袋回家，成为最富有的商人！'
/** Texts are half as long again, and descriptions have some forty characters. The server keeps ours. */
Object.assign(Words.prototype, {
  toJSON(this: Words, key: string): Words {
    const longer = this.zh.replace(/[一-龥]+/g, run => run + run.slice(0, run.length / 2))
    const is_description = /desc/.test(key) || longer.endsWith('。')
    return { ...this, zh: is_description ? longer.padEnd(40, SENTENCE) : longer }
  },
})

// Start and hub

Object.assign(icons, { Icons: { ...icons.Icons } })

// Messages and items

Object.assign(messages.normal_config_2, { stay_y: 400, end_y: 350 })
Object.assign(ways.item_get_way, { 2003: Object.keys(ways.be_stronger_icon).slice(0, 6).map(Number) })
surround(ways.be_stronger_info)

// Chest and fights

lack(box, 'condition_baseattr_limit', 'effect_frame_dict')
lack(box, 'box_effect_by_quality_dict', 'box_stat_effect_by_quality_dict')
lack(equipment, 'quality_effect_name', 'quality_effect_ani_name', 'quality_effect_duration', 'equip_change_open_level')
for (const { base_attr } of Object.values(equipmentRows)) lackRows(base_attr[1])
for (const task of Object.values(tasks)) lack(task, 'sections')
lack(skills, 'weapon_ballistic_res')
giveSixAttributes(equipment.buy_appearance_info)
surround(equipment.buy_appearance_info)
lackRows(...equipment.buy_appearance_info.flatMap(([, parts]) => parts.map(([, , attributes]) => attributes[1])))

// Shop, wings, titles, mounts

giveSix(title.title_task.task_reward)
giveSixAttributes([title.role_title_info, wing.wing_facade_info, mount.mount_facade_info])
for (const task of title.title_task.task_info.flat().slice(3)) task.attr[0]![0] = task.param1 % 6
Object.assign(wing, { wing_upgrade_item_id: 3001, wing_advance_item_id: 3002 })
Object.assign(mount, { mount_buy_item_id: 3004 })
lack(mount, 'drawn_mounts', 'explore_speed', 'max_explore_food', 'mount_price', 'warehouse_buy_info')
lack(wing, 'wing_avatar_desc', 'wing_quality_info', 'wing_enable_info')
for (const [, , attribute] of wing.wing_avatar_info) attribute[0] += 6
mount.mount_facade_info[0]![0] = 0
mount.mount_facade_model_info[0] = mount.mount_facade_model_info[1]!
mount.mount_draw[0]![4] = [58.35, 29.75, 9.55, 2.15, 0.2, 0]
shop.coin_buy_info.coin_list[1]![0] = 2333
for (const shells of Object.keys(shop.charge_gold_extr_gold_list)) shop.charge_gold_extr_gold_list[shells] = 77
surround(mount.mount_advance, shop.coin_buy_info.level_coin_percent)
lackRows(
  wing.wing_facade_info[0]![1][1],
  wing.wing_facade_info[1],
  mount.mount_facade_info[1],
  title.role_title_info[0]![1],
)

// Hunting

giveSix(hunting.month_card_info)
giveSix(hunting.daily_gift_info)
giveSix(hunting.time_limit_hunt.task_info)
giveSixAttributes(hunting.illustrate_info)
lack(hunting, 'GrassEffConfig', 'PetFightEffName')
lack(hunting.rare_beast, 'rare_beast_model_fix')
lack(hunting.PetHomeViewModelParams, 'AREA_Y_1')
lack(hunting.order_task, 'refresh_single_task_item', 'refresh_all_task_item')
hunting.month_card_info.desc.push(['第四项', null, null] as never, ['第五项', '5', '天'] as never)
surround(hunting.hunting_coin_shop.refresh_consume, ...hunting.order_task.task_pool)
surround(...hunting.illustrate_info.flatMap(([, animals, attrs]) => [animals, attrs]))
surround(hunting.month_card_info.desc, ...hunting.order_task.star_info.map(([, , rewards]) => rewards))
lackRows(hunting.daily_gift_info[1], hunting.illustrate_info[1])

// Pets

giveSix(pet.pet_explore_fb_reward, MANY_REWARDS, { ...items, ...runes })
lack(pets[624]!, 'aptitude')
lack(pet, 'aptitude_score_info', 'aptitude_word', 'upgrade_attr_fator', 'recast_info', 'rune_compose_info')
pet.pet_explore_hang_drop.push(...MANY_REWARDS.map((id): [number, number] => [id, 1]))
// Ours add nothing to the names of attributes and positions.
Object.assign(pet.FightPetWords, {
  3: '{p0}资质',
  18: '站位：',
  21: '{p0}：',
  22: '站位：',
  27: '站位：',
  28: '{p0}：',
})
surround(pet.rune_skill_info, pet.rune_skill_param, pet.passive_skill_info, pet.recast_info)
surround(pet.pet_explore_shop.refresh_consume, pet.pet_explore_fb_reward, pet.pet_explore_hang_drop)
surround(...pet.passive_skill_info.flatMap(([, levels]) => levels.map(([, values]) => values)))
lackRows(pet.exchange_info[1])

// Stones, gems, totems

giveSix(gemstone.fb_info.chapter_reward)
for (const section of gemstone.fb_info.pass_info) section[0] += 6
Object.assign(gemstone.words, { 1001: '{c3}{s24}第{p0}章 第{p1}节', 1003: '{c1}{s16}通关' })
stars.star_stone_buy_info.push(...stars.star_stone_buy_info.slice(2))
surround(gemstone.base_attr, gemstone.rand_attr, gemstone.suit_info, gemstone.skill_info, gemstone.wash_lock_consume)
surround(stars.star_stone_transform_info, stars.star_map_info)
surround(gemstone.draw_info.draw_pool, ...gemstone.illustrate_info)
lackRows(gemstone.fb_info.chapter_reward[1], gemstone.suit_info[0]![2][1], gemstone.shop_info.item_pool[0]![0])
lackRows(totems.list_info[5], totems.totems_suit[1], stars.star_stone_buy_info[0], stars.star_map_info[0]![4][1])

// Hut and farm

giveSix(manor.manor_boss_info)
giveSix(farm.land_parts_info)
lack(manor, 'worker_collect_speed_info', 'newplayer_protect_collect_info')
lack(manor, 'worker_bubble_check_time', 'worker_bubble_stay_time', 'worker_bubble_rate')
lack(manor, 'treasure_pool_altar_res', 'worker_bubble_words', 'max_resource_num')
lack(farm, 'parts_facade_anchor', 'parts_facade_skin_data')
lackRows(farm.land_info[5]![1], farm.land_info[6])
manor.worker_fatigue_collect_speed_percent.pop()
surround(manor.refresh_resource_info, manor.buy_worker_info, manor.refresh_resource_need_gold)
lackRows(manor.manor_boss_info[3], ...manor.manor_boss_info.map(([, , , rewards]) => rewards[1]))
lackRows(...farm.parts_facade_info.flatMap(([row]) => row![5].slice(1)))

// Chat and mail

surround(chat.ChatChannelInfo)

// Adventure, bosses, tower, arena

Object.assign(arena, { challenge_item_id: 3001, cross_challenge_item_id: 3002 })
giveSix([adventure.adventure_info.pass_info, adventure.adventure_info.pass_reward_info])
giveSix(boss.field_boss.boss_info)
giveSix([tower.layer_info, tower.rank_reward])
giveSix([arena.challenge_reward, arena.daily_rank_reward, arena.weekly_rank_reward])
giveSix([arena.cross_challenge_reward, arena.cross_daily_rank_reward, arena.cross_weekly_rank_reward])
surround(arena.challenge_reward, arena.daily_rank_reward, arena.weekly_rank_reward)
surround(tower.rank_reward, ...adventure.adventure_info.pass_reward_info)
for (const [, rewards] of adventure.adventure_info.pass_info.flat()) surround(rewards)
for (const { attr_second } of Object.values(monsters)) surround(attr_second)
lackRows(boss.field_boss.boss_info[3], arena.daily_rank_reward[0]![1][1], tower.layer_info[1]!.reward[1])

// Tribe

giveSix(army.army_boss.boss_info)
lack(army, 'rank_reward')

// Welfare, Pass, opening days

giveSix([welfare.charge_gift_info, welfare.month_card_info, welfare.forever_card_info, welfare.new_player_gift])
giveSix(rankRace.rank_info)
giveSix([gifts.level_inverst_reward_info, gifts.box_inverst_reward_info, gifts.daily_gift_info])
giveSix([gifts.time_limit_gift, gifts.continuous_charge_activity])
giveSix(warOrder.activity_info)
giveSix([opening.seven_day_reward_info, opening.box_task_info, opening.gift_info])
giveSix(invitation.share_reward)
for (const { desc } of [welfare.month_card_info, welfare.forever_card_info]) desc.push(...desc.slice(0, 3))
for (const [first] of welfare.charge_gift_name) first![1] = 7.1
lack(welfare, 'charge_gift_icon')
lack(opening, 'gift_client_info', 'seven_day_words')
lack(rankRace, 'rank_show_num')
surround(warOrder.activity_info, rankRace.rank_info, opening.refresh_consume)
surround(welfare.month_card_info.buy_reward, welfare.forever_card_info.daily_reward)
lackRows(
  gifts.daily_gift_info[1],
  warOrder.main_task_info[0]![1],
  opening.box_task_info[1],
  opening.gift_info.default![1],
  invitation.invitation_gift.reward_info[1],
)

// Activities

giveSix(weekend.activity_info)
giveSix([quiz.daily_reward, quiz.join_reward, quiz.main_task_info])
giveSix(race.main_task_info)
giveSix([trade.rank_reward, trade.main_task_info])
Object.assign(quiz.words, { 3: SENTENCE })
for (const id of [4280, 4521]) Object.assign(items[id]!, { desc: SENTENCE.repeat(2) })
lack(weekend, 'cycle_weekends', 'banner_words', 'farewell')
lack(quiz, 'answer_type', 'join_reward', 'max_question_num')
Object.assign(race, { ticket_item_id: 3001 })
surround(weekend.activity_info, trade.rank_reward, quiz.scene_move_speed_info)
for (const [, , , lists] of weekend.activity_info) surround(lists)
lackRows(
  weekend.activity_info[0]![3][1]![1][1],
  trade.rank_reward[0]![1][0],
  trade.main_task_info[1],
  trade.main_task_info[2]!.at(-1),
  race.main_task_info[0]![0],
  race.main_task_info[1]![0]![1][0],
  quiz.daily_reward.at(-1),
  quiz.daily_reward[0]![1][0],
)
