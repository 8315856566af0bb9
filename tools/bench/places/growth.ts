/*
 * Puts the screens of pets, stones, gems and totems into their busiest state for the benchmark.
 * Data that a screen should show from the start is written to the controllers before it opens.
 * Motion comes afterwards, from timers bound to the view: at fixed intervals, or checked each
 * frame so that one animation follows the last without a gap. What is set here stays in the game's
 * data when the screen closes.
 */
import { ObjectType } from '../../../src/declarations/features/gemstones'
import { PetInfoChangeType } from '../../../src/declarations/features/pets'
import { DrawRewardType } from '../../../src/declarations/features/totems'
import { assign, clock } from '../../../src/engine'
import { PetBaseInfo, PetInfo } from '../../../src/features/fight_pet/records'
import type { FightPetBaseView } from '../../../src/features/fight_pet/views/FightPetBaseView'
import { MiniPetInfo } from '../../../src/features/hunting/records'
import type { PetMainView } from '../../../src/features/hunting/scene/PetMainView'
import type { StarStoneMainView } from '../../../src/features/star_stone/views/StarStoneMainView'
import type { TotemsMainView } from '../../../src/features/totems/TotemsMainView'
import type { TreasureView } from '../../../src/features/totems/treasure/TreasureView'
import { TreasureWalk } from '../../../src/features/totems/treasure/TreasureWalk'
import { StructSize } from '../../../src/net/StructSize'
import { registry } from '../../../src/registry'
import { open, type Places, sway } from './staging'

const FIRST_ANIMAL = 7001
/** Milliseconds from one to the next. */
const EVERY = { catch: 5000, merge: 1500 }
const MOST_LIGHTS = 5

/**
 * Counts from zero: range(3) gives 0, 1, 2.
 */
const range = (length: number) => [...Array(length).keys()]

export const growth: Places = {
  async 'Hunting ground, one catch after another'() {
    const view = await open<PetMainView>('PetMainView')
    const hunt = () => view.NotifyNewPetBreak(FIRST_ANIMAL)
    // The first catch starts at once; the timer brings the next ones.
    hunt()
    clock.loop(EVERY.catch, view, hunt)
  },

  async 'Paddock, an animal in every slot'() {
    const { MAX_HUNTING_EQUIP_ANIMAL_TYPE_NUM: types, MAX_HUNTING_EQUIP_ANIMAL_HOLE_NUM: holes } = StructSize
    registry.PetCtrl.GetInstance().room.SetPetListData(
      range(types * holes).map(i => {
        // Each pair of type and hole comes up exactly once. With three types, slot 4 would be type
        // 1 in hole 1. The item ids count up as well, so no two slots show the same animal.
        const slot = assign(new MiniPetInfo(), { animal_type: i % types, hole_index: Math.floor(i / types) })
        slot.item_info.item_id = FIRST_ANIMAL + i
        return slot
      }),
    )
    await open('PetHomeView')
  },

  async 'Pets in all nests, one merging'() {
    const ctrl = registry.FightPetCtrl.GetInstance()
    const slots = range(StructSize.MAX_PET_NUM)
    // Empty nests drop out here. This is read before the new list replaces the old one, and at
    // least one pet must be owned, as the ids are dealt out from this list.
    const owned = slots.flatMap(index => ctrl.GetData().GetPetInfoByIndex(index)?.pet_id ?? [])
    ctrl.SCPetInfo(assign(new PetBaseInfo(), { pet_pos_num: slots.length, battle_index: slots.at(-1) }))
    // The owned pets repeat until all nests are full: with two of them, nest 5 gets the second.
    ctrl.SCPetList(slots.map(index => assign(new PetInfo(), { index, pet_id: owned[index % owned.length] })))
    const view = await open<FightPetBaseView>('FightPetBaseView')
    // Only the view is told of a merge; the list of pets stays as it is, so this can be repeated
    // without end.
    clock.loop(EVERY.merge, view, () => view.OnPetListChange(0, PetInfoChangeType.PICT_COMPOSE_SUCC))
  },

  Exploration: () => open('FightPetExploreBaseView'),

  async 'Star map with most holes, all set, a stone in the hand'() {
    const data = registry.StarStoneCtrl.GetInstance().GetData()
    // The spread makes a new array, so sorting leaves the config in its order. The map with most
    // holes comes first.
    const [map] = [...data.GetStarMapConfig().values()].sort((a, b) => b.hole_list.length - a.hole_list.length)
    // Takes the first stone that fits the shape of each hole, so holes of one shape get the same
    // stone. There must be at least one stone for every shape on the map.
    const hole_list = map!.hole_list.map(([shape]) => data.SiftStones(shape)[0]!.item_key)
    assign(data.GetCurSchemeInfo()!, { star_map_id: map!.star_map_id, hole_list })
    const view = await open<StarStoneMainView>('StarStoneMainView')
    // The press picks up the first stone. From then on the dragged picture swings over the whole
    // width of the map at an unchanged height.
    view.box_set_stones.children[0]!.emit('press')
    clock.everyFrames(1, view, () => view.img_dragged.moveTo(view.img_map_bg.width * sway(), view.img_dragged.y))
  },

  async 'Gem board, all holes set'() {
    const data = registry.GemstoneCtrl.GetInstance().GetData()
    // Each gem goes to the place that its own config names, before the screen opens.
    for (const gem of data.GetGemstoneBagList())
      data.SetObjGemstoneChange(ObjectType.OBJ_ROLE, gem.GetGemstoneConfig()!.pos_type, gem.item_info)
    await open('GemstoneBaseView')
  },

  'Gem mine': () => open('GemstoneFbView'),

  async 'Totem ring, five lights running'() {
    const view = await open<TotemsMainView>('TotemsMainView')
    const prize = { reward_type: DrawRewardType.DRT_TOTEMS, return_item_num: 0 }
    const results = range(MOST_LIGHTS).map(i => ({ ...prize, reward_value: i + 1 }))
    // While the lights run the button is disabled and nothing happens; in the first frame after
    // that, the next draw begins.
    clock.everyFrames(1, view, () => view.btn_draw.disabled || view.PlayDrawAni(results))
  },

  async 'Treasure island, one roll after another'() {
    const view = await open<TreasureView>('TreasureView')
    const walk = view.box_walk.children.find(child => child instanceof TreasureWalk)!
    // Each roll starts again from field 0 with six pips, as soon as the last walk is over.
    clock.everyFrames(1, view, () => walk.is_playing || walk.Play({ from: 0, pips: 6, param: 0 }, () => {}))
  },
}
