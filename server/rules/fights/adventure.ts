import { chapters } from '../../../assets/adventure/chapters'
import { powerAt } from '../../../assets/adventure/curve'
import { MIDDLE_SKILL_LEVEL } from '../../../assets/hunting/lodge/beasts'
import { trophies } from '../../../assets/items/trophies'
import table from '../../../assets/tables/minigame/chance/config_chance'
import { FBType, ObjectType } from '../../../src/declarations/battle'
import { perRole, type Role } from '../../role'
import { addStore, give, showRewards } from '../economy/goods'
import { capacityOf } from '../hero/attributes'
import { boxes, tellHeld } from '../hero/boxes'
import { rollPiece } from '../hero/equipment'
import { fightingBeast } from '../lodge/beast-skills'
import { Refusal } from '../notices'
import { Deed, did } from '../progress/deeds'
import type { Fighter, Side } from './combat'
import { fight, monster } from './fight'

const { pass_info, pass_reward_info } = table.adventure_info

/** Each lost fight makes the monster weaker, in percent, until it is beaten. */
const WEAKER = 3
const WEAKEST = 15
/** A pet's part of the strength of its master. */
const PET = { hp: 0.3, attack: 0.35 }

/** The other players have won the passes that ask for up to so many times their power. */
const DARING = 1.4

enum ChapterReward {
  None = 0,
  Waiting = 1,
  Claimed = 2,
}

const places = pass_info.flatMap((passes, chapter) => passes.map((_, pass) => [chapter, pass] as const))

/** The pass to fight next, from 0. The rich account has won two chapters, and has a reward to claim. */
export const progress = perRole(
  'adventure',
  role => {
    const passes = role.isBot ? places.filter(place => powerAt(...place) <= DARING * capacityOf(role)).length : 0
    const [chapter, pass] = role.rich ? [2, 3] : (places[passes] ?? places.at(-1)!)
    const won = (one: number) => (one < chapter - 1 ? ChapterReward.Claimed : ChapterReward.Waiting)
    return {
      chapter,
      pass,
      losses: 0,
      rewards: chapters.map((_, one) => (one < chapter ? won(one) : ChapterReward.None)),
    }
  },
  { regrows: true },
)

/** The furthest pass won: chapter * 1000 + pass, both from 1. */
export function furthestPass(role: Role): number {
  const { chapter, pass } = progress(role)
  return pass || !chapter ? (chapter + 1) * 1000 + pass : chapter * 1000 + pass_info[chapter - 1]!.length
}

export const placeOf = (role: Role): readonly [chapter: number, pass: number] => {
  const { chapter, pass } = progress(role)
  return [chapter, pass]
}
const weaknessOf = (losses: number): number => Math.min(losses * WEAKER, WEAKEST)

export function tellAdventure(role: Role): void {
  const { chapter, pass, losses, rewards } = progress(role)
  // The count is one more than the states that follow.
  role.push(
    1425,
    `hhii${'c'.repeat(rewards.length)}`,
    chapter,
    pass,
    weaknessOf(losses),
    rewards.length + 1,
    ...rewards,
  )
}

/** Who waits on a pass. */
export function foesAt(chapter: number, pass: number, losses = 0): Side {
  const { skill, pets = [], beasts = [] } = chapters[chapter]![pass]!
  const strength = 1 - weaknessOf(losses) / 100
  const master = monster(pass_info[chapter]![pass]![0], strength, { skill })
  const [speed, hp, attack, defense] = master.attributes as [number, number, number, number]
  const attributes = [speed, Math.round(hp * PET.hp), Math.round(attack * PET.attack), defense]
  return {
    fighters: [master, ...pets.map(([id, own]): Fighter => ({ type: ObjectType.Pet, id, skill: own, attributes }))],
    beasts: beasts.map(id => fightingBeast(id, MIDDLE_SKILL_LEVEL)),
  }
}

/** Fights for the next pass. Its rewards come with the victory, and the way goes on. */
export function fightPass(role: Role): Refusal | undefined {
  const state = progress(role)
  const { chapter, pass, losses } = state
  const passes = pass_info[chapter]
  if (!passes) return Refusal.NotNow
  const { won } = fight(role, foesAt(chapter, pass, losses), {
    type: FBType.FT_ADVENTURE,
    result: report => ['hhi', chapter, pass, Number(report.won)],
  })
  if (won) {
    state.losses = 0
    state.pass++
    if (state.pass === passes.length) {
      state.rewards[chapter] = ChapterReward.Waiting
      state.chapter++
      state.pass = 0
    }
  } else state.losses++
  tellAdventure(role)
  did(role, Deed.FightPass)
  if (!won) return undefined
  // The result lists them: a notice during the fight would give its end away.
  give(role, passes[pass]![1], 'OnAdventurePass', false)
  did(role, Deed.WinPass)
  did(role, Deed.ReachPass, furthestPass(role))
  return undefined
}

/** Once, and only for a chapter that is done. A piece of equipment needs an empty box. */
export function claimChapter(role: Role, chapter: number): Refusal | undefined {
  const { rewards } = progress(role)
  const goods = pass_reward_info[chapter]
  if (!goods || rewards[chapter] !== ChapterReward.Waiting) return Refusal.NotNow
  const hasPiece = goods.some(([id]) => trophies.some(trophy => trophy.id === id))
  if (hasPiece && boxes(role).held) return Refusal.NotNow
  rewards[chapter] = ChapterReward.Claimed
  tellAdventure(role)
  give(role, goods, 'OnAdventureChapter', false)
  showRewards(role, goods)
  return undefined
}

for (const { id, position, level, quality } of trophies) {
  addStore(id, {
    count: () => 0,
    take: () => {},
    add: role => {
      boxes(role).held = rollPiece(position, level, quality)
      tellHeld(role)
    },
  })
}
