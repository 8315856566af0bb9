/*
 * Lists the hunting grounds in the order in which they open, each with the goals that open it. A
 * goal is a tuple of task type, parameter and amount, put together by the small builders so that
 * the list reads like prose.
 */
import { AnimalType, type HuntingGoal, HuntingTaskType as Task } from '../../src/declarations/features/hunting'
import { say, type Words } from '../kit/recipe'

export interface Ground {
  name: Words
  quality: number
  /** What opens it. */
  tasks: HuntingGoal[]
}

/**
 * The 0 holds the place where other goals name an animal type or an id.
 */
export const catches = (count: number): HuntingGoal => [Task.TT_CATCH_ANIMAL_COUNT, 0, count]
export const ofType = (type: AnimalType, count: number): HuntingGoal => [Task.TT_CATCH_TYPE_ANIMAL, type, count]
export const animal = (id: number, count: number): HuntingGoal => [Task.TT_CATCH_ANIMAL, id, count]
export const earns = (coins: number): HuntingGoal => [Task.TT_SELL_HUNTING_COIN, 0, coins]
const level = (reached: number): HuntingGoal => [Task.TT_ROLE_LEVEL, 0, reached]

/**
 * Written-out ids from the animal table, which must follow when its rows move. Each animal lives
 * one ground earlier than the one it helps to open.
 */
const [COW, CROCODILE, GIRAFFE, SWAN] = [7008, 7019, 7031, 7046]

export const grounds: Ground[] = [
  { name: say('青青草甸', '青青草原', 'Meadow'), quality: 1, tasks: [] },
  {
    name: say('芦苇沼泽', '蘆葦沼澤', 'Marsh'),
    quality: 2,
    tasks: [catches(40), ofType(AnimalType.Bird, 6), animal(COW, 1)],
  },
  {
    name: say('落日沙丘', '落日沙丘', 'Dunes'),
    quality: 3,
    tasks: [catches(150), earns(3000), animal(CROCODILE, 2), level(30)],
  },
  {
    name: say('极光雪原', '極光雪原', 'Snowfield'),
    quality: 4,
    tasks: [ofType(AnimalType.Large, 50), earns(10_000), animal(GIRAFFE, 5), level(40)],
  },
  {
    name: say('萤火夜林', '螢火夜林', 'Night Wood'),
    quality: 5,
    tasks: [catches(600), earns(25_000), animal(SWAN, 4), level(50)],
  },
]
