import { Goal } from '../../src/declarations/goals'
import { say, type Words } from '../kit/recipe'

/** Pays for one draw, in any theme. */
export const CLOVER = 4451
/** The draw that brings a grand prize at the latest. A week's free clovers reach it. */
export const GUARANTEE = 30
export const GIFT_PRICES = [0, 6, 18, 30, 68, 128, 328, 648]

interface Theme {
  theme_type: number
  name: Words
  /** Its prizes: places among the suits, the mounts' skins and the wings' looks. */
  suit: number
  skin: number
  wings: number
  goals: [goal: Goal, target: number][]
}

/** In the order in which they come round. */
export const themes: Theme[] = [
  {
    theme_type: 1,
    name: say('劳动节', '勞動節', 'Labor Day'),
    suit: 6,
    skin: 2,
    wings: 0,
    goals: [
      [Goal.UpgradeMount, 5],
      [Goal.FightInArena, 10],
    ],
  },
  {
    theme_type: 2,
    name: say('蓝色祭典', '藍色祭典', 'Blue Ritual'),
    suit: 3,
    skin: 1,
    wings: 1,
    goals: [
      [Goal.UpgradeWings, 10],
      [Goal.DrawTotems, 10],
    ],
  },
  {
    theme_type: 3,
    name: say('童心剧场', '童心劇場', "Children's Theater"),
    suit: 5,
    skin: 0,
    wings: 3,
    goals: [
      [Goal.CatchAnimal, 30],
      [Goal.MergePets, 3],
    ],
  },
  {
    theme_type: 4,
    name: say('粽情端午', '粽情端午', 'Dragon Boat Feast'),
    suit: 4,
    skin: 3,
    wings: 2,
    goals: [
      [Goal.WinInArena, 10],
      [Goal.RollForTreasure, 10],
    ],
  },
]
