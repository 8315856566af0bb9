import { MoneyID } from '../../src/declarations/money'

export const FOOD = MoneyID.FightPetFood
export const PET_COIN = MoneyID.FightPetCoid
export const SPECKLED_EGG = 3701
export const GOLDEN_EGG = 3020
/** For rerolls. */
export const STAR_FRUIT = 3702
/** For break-throughs. */
export const FANG = 3703
/** For conversions. */
export const MORPH_POTION = 3704
/** Left by a merge that fails, and exchanged for a pet of one's choice. */
export const PAW_CHARM = 3705
/** By their quality. Each gets its attributes and skills when it is handed out. */
export const RUNES = [8001, 8002, 8003, 8004, 8005] as const
