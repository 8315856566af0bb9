import { AnimalType, STATE_TYPE } from '../../src/declarations/features/hunting'
import { grounds } from './grounds'

/** The ground is 1668 high. Its models have their origin at `TOOL`, and the trap stands at `TRAP`. */
export const TOOL = { x: 380, y: 1500 }
export const TRAP = { x: 375, y: 745 }

/** Places on the ground, and times in ms. */
const places = {
  FOOD_POS_X: TRAP.x,
  FOOD_POS_Y: TRAP.y + 30,
  FOOD_POS_OFFSET_X: 0,
  FOOD_POS_OFFSET_Y: -30,
  FOOD_AROUND_DIS: 160,
  FIGHT_PET_POS_X_L: TRAP.x - 14,
  FIGHT_PET_POS_X_R: TRAP.x + 14,
  FIGHT_PET_POS_Y: TRAP.y + 6,
  GET_PET_POS_X_R: TRAP.x,
  GET_PET_POS_DOWN_Y: TRAP.y + 6,
  GET_PET_POS_Y: TRAP.y - 122,
  HIDDEN_PET_X_MIN: 60,
  HIDDEN_PET_X_MAX: 690,
  HIDDEN_PET_Y_MIN: 610,
  HIDDEN_PET_Y_MAX: 850,
  GRASS_EFF_AFTER_TOOL_TIME_RATE: 0.1,
  PET_RATE_QUALITY_SHOW_GET_EFFECT: 3,
}
const times = {
  TOOL_EFFECT_IT_TIME: 620,
  PET_FOOD_APPEAR_WAIT_TIME: 350,
  PET_APPEAR_WAIT_TIME: 600,
  PET_DELAY_APPEAR_WAIT_TIME: 350,
  PET_WALK_TO_FOOD_TIME: 950,
  PET_EAT_WAIT_MUSIC_TIME: 1700,
  PET_EAT_WAIT_TIME: 2500,
  PET_RUN_WAIT_TIME: 160,
  PET_RUN_DURATION: 600,
  PET_RUN_RESET_WAIT_TIME: 250,
  PET_RUN_TO_GET_PET_POS_WAIT_TIME: 220,
  GET_PET_POS_FIGHT_WAIT_TIME: 900,
  GET_PET_POS_FIGHT_RUN_WAIT_TIME: 520,
  GET_PET_MOVE_DURATION: 260,
  GET_PET_OPEN_VIEW_WAIT_TIME: 800,
  PET_ESCAPE_DURATION: 450,
  PET_ESCAPE_RESET_WAIT_TIME: 660,
}

/** A tuft in front of each pair of hiding places, and one behind. */
const tufts = (ground: number) =>
  [
    [34, 600, [0]],
    [716, 610, [1]],
    [62, 700, [0, 2]],
    [690, 712, [1, 3]],
    [40, 790, [2, 4]],
    [712, 800, [3, 5]],
    [66, 872, [4]],
    [686, 890, [5]],
  ].map(([x, y, hold_arr]) => ({
    x: x as number,
    y: y as number,
    stat_eff: `stat_${ground}`,
    stat_eff_2: `shake_${ground}`,
    hold_arr: hold_arr as number[],
  }))

const { STAT, WALK, RUN } = STATE_TYPE
const heavy = { hit_R: 'hit_big_R', hit_L: 'hit_big_L' }

/** How the catch and the room are played on the screen. */
export const staging = {
  PetEffTimeParams: {
    ...places,
    ...times,
    CHANGE_WITH_SERVER_PARAMS: Object.fromEntries(Object.keys(times).map(name => [name, 1])) as Record<string, number>,
  },
  /** The better the animal, the longer it struggles. */
  PetFightSeed: [1, 1, 1.15, 1.3, 1.5, 1.7, 1.9, 2, 2],
  PetFightEffName: { [AnimalType.Large]: heavy, [AnimalType.RareBeast]: heavy } as Record<number, typeof heavy>,
  PetAppearAffectGrassDuration: 600,
  PetEscapeAffectGrassDuration: 450,
  PetDOFConfig: [0.86, 0.88, 0.92, 0.95, 0.98, 1],
  RandomPartQuality: 0.35,
  PetAppearRate: [0, 1, 0, 2, 0, 1, 3, 0, 1, 2, 0, 4],
  GrassEffConfig: grounds.map((_, ground) => tufts(ground)),
  GetNewPetShowEffectNeedQuality: 3,
  PetGetNewViewEffX: 375,
  PetGetNewViewEffY: 590,
  PetGetNewViewSkewY: 0,
  hunting_sound_play_interval: 14,
  hunting_animal_sound: ['hunting_bird', 'hunting_frog', 'hunting_cricket', 'hunting_owl'],
  /** Four bands from the far fence to the near one. */
  PetHomeViewModelParams: {
    TYPE_IN_AREA: [AnimalType.Bird, AnimalType.Large, AnimalType.Medium, AnimalType.Small],
    SHADOW_SHOW_WITH_TYPE: {} as Record<number, number>,
    SCALE_IN_AREA: [0.85, 1.05, 1.05, 1.1],
    STAT_DURATION_IN_AREA: [2200, 3600, 2800, 1800],
    WALK_SPEED_IN_AREA: [45, 35, 50, 60],
    RUN_SPEED_IN_AREA: [130, 110, 160, 200],
    STATE_RATE_ARR: [
      [STAT, WALK, STAT, STAT, RUN],
      [STAT, WALK, STAT, WALK, STAT],
      [STAT, WALK, STAT, RUN, STAT, WALK],
      [STAT, RUN, STAT, WALK],
    ],
    CLICK_ROUND_IN_AREA: [
      [-55, -110, 110, 120],
      [-75, -150, 150, 160],
      [-60, -120, 120, 130],
      [-48, -90, 96, 100],
    ] as [x: number, y: number, width: number, height: number][],
    MIN_X: 90,
    MAX_x: 660,
    MIN_Y: 640,
    AREA_Y_0: 800,
    AREA_Y_1: 1010,
    AREA_Y_2: 1180,
    MAX_Y: 1360,
  },
}

/** For rigs whose origin is the tool's and whose picture lies at the trap. */
export const AT_TRAP = { x: TRAP.x - TOOL.x, y: TRAP.y - TOOL.y }
