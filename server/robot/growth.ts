/*
 * Turns what a role has collected into strength: each visit compares what is owned with what is in
 * use, then asks for draws, swaps, merges and upgrades. The rules' own state is read for the
 * choice, and read again where an earlier request may have changed it. Small local ask functions
 * fill up the values that a request's format needs. Many loops have no count and run until a
 * request is refused, so they rely on the rules to refuse in the end.
 */
import exploration from '../../assets/pets/exploration'
import gemTable from '../../assets/tables/config_gemstone'
import mountTable from '../../assets/tables/config_mount_view'
import petTable from '../../assets/tables/minigame/fight_pet/config_fight_pet'
import { spirits } from '../../assets/totems/spirits'
import { GemstoneOptType as Gem, LockIndexType } from '../../src/declarations/features/gemstones'
import { MountReqType as Mount, MountDrawType } from '../../src/declarations/features/mounts'
import { PetReqType as Pet, PetChoice } from '../../src/declarations/features/pets'
import { OptType as Star } from '../../src/declarations/features/star_stones'
import { MAX_TASK_NUM, TIER_REWARD } from '../../src/declarations/features/titles'
import { TotemsReqType as Totem } from '../../src/declarations/features/totems'
import { WingOperateType as Wing } from '../../src/declarations/features/wings'
import { IconType } from '../../src/declarations/IconType'
import { StructSize } from '../../src/net/StructSize'
import { now } from '../clock'
import { kindOf as gemOf, gems, OWNERS } from '../rules/gems/gems'
import { wardrobe } from '../rules/hero/wardrobe'
import { wings } from '../rules/hero/wings'
import { breedOf, stable } from '../rules/mounts/stable'
import { den, FIGHTER, fighterOf, kindOf as petOf } from '../rules/pets/den'
import { haulsLeft } from '../rules/pets/exploring'
import { mapOf, schemeOf, sky, stoneAt } from '../rules/stars/sky'
import { alike, best, type Habit } from './robot'

/** The star shop's offers that cost no shells. */
const [FALLEN_STAR, DIM_STONE] = [1, 2]
const SOUL_PLACES = 6

/** The ways to grow stronger. */
export const growth: Habit[] = [
  {
    name: 'mounts',
    icons: [IconType.Mount],
    play(robot, role) {
      const own = stable(role)
      const ask = (type: Mount, first = 0, second = 0) => robot.ask(3150, 'iii', type, first, second)
      // The free draw is left out for a role without mounts, even when its time has come.
      if (own.mounts.size && own.freeDrawAt <= now()) ask(Mount.MRT_DRAW, MountDrawType.MDT_COIN)
      for (let card = 0; card < StructSize.MAX_MOUNT_DRAW_NUM; card++) ask(Mount.MRT_DRAW_BUY, card)
      // Slots only, the highest color first. It is worked out after the draws, so that new mounts
      // take part.
      const herd = [...own.mounts].sort(([, a], [, b]) => breedOf(b).color - breedOf(a).color).map(([slot]) => slot)
      if (herd[0] !== own.ridden) ask(Mount.MRT_RIDE, herd[0])
      // The best mounts take the first places. With two mounts and three places, the third place
      // is sent own.slots in place of a mount's slot.
      for (const place of mountTable.explore_levels.keys()) ask(Mount.MRT_EXPLORE, place, herd[place] ?? own.slots)
      // With five mounts and three places, the last two slots of the herd are sold, which are
      // those of the lowest color. The ridden mount comes first in the herd and so isn't among
      // them.
      for (const spare of herd.slice(mountTable.explore_levels.length)) ask(Mount.MRT_SELL, spare)
      ask(Mount.MRT_EXPLORE_GET)
      ask(Mount.MRT_ADVANCE, own.ridden)
      // The request in the condition is the whole work; the loop ends when it is refused.
      while (ask(Mount.MRT_UPGRADE));
    },
  },
  {
    name: 'souls',
    icons: [IconType.InjectSoul],
    play(robot, role) {
      for (const [position, { end }] of wardrobe(role).souls.slice(0, SOUL_PLACES).entries()) {
        // A soul without an end is the only kind asked for, by its position among the first
        // SOUL_PLACES.
        if (!end) robot.ask(1463, 'HH', position, 1)
      }
    },
  },
  {
    name: 'wings',
    icons: [IconType.Wing],
    play(robot, role) {
      // Upgrades run until one is refused, then an advance is tried. If that goes through,
      // upgrades are tried again; if not, both are done.
      do robot.repeat(1459, 'hh', Wing.WOT_UPGRADE, 0)
      while (robot.ask(1459, 'hh', Wing.WOT_ADVANCE, 0))
      const { energy } = wings(role)
      // The lowest energy is looked for before each request, and the first of equals wins: 3, 1, 1
      // gives index 1.
      while (robot.ask(1459, 'hh', Wing.WOT_ENABLE, energy.indexOf(Math.min(...energy))));
    },
  },
  {
    name: 'pets',
    icons: [IconType.Pet],
    play(robot, role) {
      const { pets, codex } = den(role)
      const ask = (type: Pet, first = 0, second = 0) => robot.ask(2250, 'iiii', type, first, second, 0)
      // A function and not a list, because draws, fights and merges change who sits outside the
      // fighter's slot.
      const nests = () => [...pets].filter(([slot]) => slot !== FIGHTER)
      for (const [egg, [item]] of petTable.draw_consume.entries())
        while (robot.has(item) && ask(Pet.PRT_PET_DRAW, egg));
      // With no pet in the nests the pair is empty, and the undefined pet skips the change of
      // fighter.
      const [slot, pet] = best(nests(), ([, one]) => petOf(one).color) ?? []
      const fighter = fighterOf(role)
      // Only a higher color replaces the fighter; an equal one stays. The old fighter is sent back
      // first to free the slot, and the newcomer's slot, found before that, must still hold it
      // afterwards.
      if (pet && (!fighter || petOf(pet).color > petOf(fighter).color)) {
        if (fighter) ask(Pet.PRT_PET_REVERT, FIGHTER)
        ask(Pet.PRT_PET_FIGHT, slot)
      }
      // Searched after the change of fighter, so that the pet now fighting isn't merged away.
      const [one, other] = alike(nests(), 2, ([, each]) => petOf(each).color) ?? []
      if (one && other) ask(Pet.PRT_PET_COMPOSE, one[0], other[0])
      ask(Pet.PRT_PET_RESET, FIGHTER, PetChoice.Ask)
      // Read after the request above, which can leave a roll to decide on. A fighter of growth
      // color 3 takes a rolled 4 and leaves a rolled 3; without a fighter there is no roll and
      // nothing is taken.
      const { growth_color = 0, rolled } = fighterOf(role) ?? {}
      if (rolled && rolled.growth_color > growth_color) ask(Pet.PRT_PET_RESET, FIGHTER, PetChoice.Take)
      for (const id of codex.keys()) ask(Pet.PRT_ILLUSTRATE_REWARD, id)
      // A break is tried only when an upgrade is refused, and a break that succeeds leads back to
      // upgrades. Both must be refused to end the loop.
      while (ask(Pet.PRT_PET_UPGRADE, FIGHTER) || ask(Pet.PRT_PET_BREAK, FIGHTER));
    },
  },
  {
    name: 'exploration',
    icons: [IconType.Explore],
    play(robot, role) {
      // Fills up with zeros and cuts to three values, so that the four places of the format are
      // always filled: a single 7 becomes 7, 0, 0 after the type.
      const ask = (type: Pet, ...values: number[]) => robot.ask(2250, 'iiii', type, ...[...values, 0, 0, 0].slice(0, 3))
      ask(Pet.PRT_GET_HANG_REWARD)
      if (haulsLeft(role).free) ask(Pet.PRT_FAST_HANG)
      for (let floor = 0; floor < 3 && robot.dare('trail', 2250, 'iiii', Pet.PRT_EXPLORE, 0, 0, 0); floor++);
      for (const [floor] of exploration.pet_explore_fb_reward) ask(Pet.PRT_EXPLORE_REWARD, floor)
      for (const [hole, worn] of fighterOf(role)?.runes.entries() ?? []) {
        // Looked up for each hole, since the rune put on in the hole before may have left the
        // store. An empty hole counts as id 0, and an equal id isn't worth a change.
        const [key, rune] = best(den(role).runes, ([, { id }]) => id) ?? []
        if (key !== undefined && rune!.id > (worn?.id ?? 0)) ask(Pet.PRT_RUNE_PUTON, FIGHTER, hole, key)
      }
      if (ask(Pet.PRT_RUNE_RECAST, FIGHTER, 0, PetChoice.Ask)) ask(Pet.PRT_RUNE_RECAST, FIGHTER, 0, PetChoice.Take)
      const five = alike(den(role).runes, 5, ([, { id }]) => id)
      // The format has six places: the count of five, then the five keys.
      if (five) robot.ask(2251, 'iiiiii', five.length, ...five.map(([key]) => key))
    },
  },
  {
    name: 'handbook',
    icons: [IconType.HandBook],
    play(robot) {
      // A tier reward that is granted can bring new tasks within reach, so the tasks are claimed
      // once more after it.
      do robot.claimAny(MAX_TASK_NUM, 2767, 'i')
      while (robot.ask(2767, 'i', TIER_REWARD))
    },
  },
  {
    name: 'totems',
    icons: [IconType.Totems],
    play(robot) {
      while (robot.askWithin(5, 1467, 'ii', Totem.TRT_DRAW, 0));
      robot.claimAny(spirits.length, 1467, 'ii', Totem.TRT_UPGRADE)
    },
  },
  {
    name: 'runestones',
    icons: [IconType.StarStone],
    play(robot, role) {
      const ask = (type: Star, ...values: number[]) => robot.ask(6056, 'iiii', type, ...[...values, 0, 0].slice(0, 3))
      // A missing stone has level 0, so an empty hole accepts a fitting stone from level 1 on.
      const levelOf = (key: number) => stoneAt(role, key)?.level ?? 0
      // Leaves out the stones of the scheme in use, which keeps them from being merged below. It
      // is called again after each change.
      const spares = () => [...sky(role).stones.keys()].filter(key => !schemeOf(role).holes.includes(key))
      for (const offer of [FALLEN_STAR, DIM_STONE]) while (ask(Star.OT_STAR_STONE_BUY, offer));
      for (const [hole, [shape]] of mapOf(role).hole_list.entries()) {
        const fitting = spares().filter(key => stoneAt(role, key)!.subtype === shape)
        const key = best(fitting, levelOf)
        // Undefined and 0 both count as no stone here. The level must be higher, so equal stones
        // aren't swapped to and fro.
        if (key && levelOf(key) > levelOf(schemeOf(role).holes[hole]!)) ask(Star.OT_PUT_ON_STAR_STONE, hole, key)
      }
      // The next three are searched in the body, after the merge has used up the last ones. It
      // ends when no three are alike or a merge is refused.
      for (let three = alike(spares(), 3, levelOf); three && ask(Star.OT_STAR_STONE_COMPOSE, ...three); ) {
        three = alike(spares(), 3, levelOf)
      }
    },
  },
  {
    name: 'gems',
    icons: [IconType.Gemstone],
    play(robot, role) {
      const ask = (type: Gem, ...values: number[]) => robot.ask(1890, 'iiii', type, ...[...values, 0, 0, 0].slice(0, 3))
      ask(Gem.OT_FB_GET_DAILY_REWARD)
      while (robot.dare('mine', 1890, 'iiii', Gem.OT_FB_CHALLENGE, 0, 0, 0));
      for (const reward of gemTable.fb_info.chapter_reward.keys()) ask(Gem.OT_FB_GET_CHAPTER_REWARD, reward)
      while (ask(Gem.OT_DRAW, 1));
      // A copy of the bag, because putting gems on changes it. A gem that comes off during the
      // walk waits for the next visit.
      for (const [key, gem] of [...gems(role).bag]) {
        const { pos_type, star, level } = gemOf(gem)
        // The first owner whose place is empty or holds less in star plus level: a worn 3 + 2
        // gives way to 4 + 2, but not to 4 + 1. The result is compared with undefined so that an
        // owner numbered 0 would count as found.
        const owner = OWNERS.find(wearer => {
          const worn = gems(role).worn[wearer]![pos_type]
          return !worn || gemOf(worn).star + gemOf(worn).level < star + level
        })
        if (owner !== undefined) ask(Gem.OT_PUT_ON_GEMSTONE, owner, pos_type, key)
      }
      // The first worn gem that has attributes, of the first owner only; empty places are passed
      // over.
      const hole = gems(role).worn[OWNERS[0]!]!.findIndex(gem => gem?.attrs.length)
      ask(Gem.OT_WASH_GEMSTONE, OWNERS[0]!, hole, LockIndexType.LIT_UNLOCK)
    },
  },
]
