import { AttributeType as AT } from '../../src/declarations/attributes'
import { SUIT_QUALITIES } from '../../src/declarations/features/totems'
import { say, type Words } from '../kit/recipe'

export const CANDLE = 3322
export const SHARD = 3017
export const TOP_LEVEL = 10
/** Fragments that one result of a draw brings: the first is enough to wake a totem. */
export const FRAGMENTS = 3

/** While it is worn, a totem raises a base attribute by a share and a special one by points. */
type Spirit = [face: string, name: Words, base: AT, special: AT]

const green: Spirit[] = [
  ['rabbit-face', say('灵兔', '靈兔', 'Hare'), AT.AT_HP, AT.AT_SHUN],
  ['frog', say('雨蛙', '雨蛙', 'Frog'), AT.AT_HP, AT.AT_VAMPIRE],
  ['mouse-face', say('巧鼠', '巧鼠', 'Mouse'), AT.AT_ATTACK, AT.AT_DOUBLE_ATTACK],
  ['pig-face', say('福猪', '福豬', 'Pig'), AT.AT_DEFENSE, AT.AT_IGNORE_CRIT],
  ['chicken', say('晨鸡', '晨雞', 'Rooster'), AT.AT_ATTACK, AT.AT_ANTI_ATTACK],
  ['monkey-face', say('顽猴', '頑猴', 'Monkey'), AT.AT_ATTACK, AT.AT_CRIT],
  ['koala', say('考拉', '無尾熊', 'Koala'), AT.AT_DEFENSE, AT.AT_IGNORE_XUANYUN],
]
const blue: Spirit[] = [
  ['fox', say('赤狐', '赤狐', 'Fox'), AT.AT_ATTACK, AT.AT_SHUN],
  ['wolf', say('苍狼', '蒼狼', 'Wolf'), AT.AT_ATTACK, AT.AT_VAMPIRE],
  ['bear', say('巨熊', '巨熊', 'Bear'), AT.AT_HP, AT.AT_XUANYUN],
  ['cow-face', say('蛮牛', '蠻牛', 'Ox'), AT.AT_DEFENSE, AT.AT_ANTI_ATTACK],
  ['owl', say('夜枭', '夜梟', 'Owl'), AT.AT_ATTACK, AT.AT_IGNORE_SHUN],
  ['raccoon', say('影狸', '影狸', 'Raccoon'), AT.AT_HP, AT.AT_DOUBLE_ATTACK],
  ['horse-face', say('烈马', '烈馬', 'Stallion'), AT.AT_DEFENSE, AT.AT_IGNORE_DOUBLE_ATTACK],
]
const orange: Spirit[] = [
  ['tiger-face', say('猛虎', '猛虎', 'Tiger'), AT.AT_ATTACK, AT.AT_CRIT],
  ['lion', say('狮王', '獅王', 'Lion'), AT.AT_HP, AT.AT_ANTI_ATTACK],
  ['dragon-face', say('神龙', '神龍', 'Dragon'), AT.AT_ATTACK, AT.AT_DAMAGE_ADD],
  ['unicorn', say('独角兽', '獨角獸', 'Unicorn'), AT.AT_HP, AT.AT_SHUN],
  ['gorilla', say('金刚', '金剛', 'Gorilla'), AT.AT_DEFENSE, AT.AT_XUANYUN],
  ['panda', say('熊猫', '熊貓', 'Panda'), AT.AT_DEFENSE, AT.AT_DAMAGE_SUB],
  ['sun-with-face', say('太阳', '太陽', 'Sun'), AT.AT_HP, AT.AT_VAMPIRE],
]

/** By their id. */
export const spirits = [green, blue, orange]
  .flatMap((own, suit) => own.map(([face, name, base, special]) => ({ face, name, base, special, suit })))
  .map((spirit, id) => ({ ...spirit, item_id: 3301 + id, icon: `totem_${id}`, quality: SUIT_QUALITIES[spirit.suit]! }))

/** The two percentages of a worn totem. */
export const effectOf = (suit: number, level: number): [base: number, special: number] => [
  1 + suit + (level * (2 + suit)) / 4,
  (2 + 2 * suit + level * (1 + suit)) / 4,
]

/** What a whole suit raises, by how many percent at first, and by how many more with each step. */
export const suits: { attribute: AT; add_attr: [base: number, step: number] }[] = [
  { attribute: AT.AT_HP, add_attr: [2, 0.5] },
  { attribute: AT.AT_DEFENSE, add_attr: [3, 0.75] },
  { attribute: AT.AT_ATTACK, add_attr: [4, 1] },
]
