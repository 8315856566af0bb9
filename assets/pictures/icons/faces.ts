/*
 * Draws faces and small signs: the two heroes' heads, portraits, skill icons, fighting animals,
 * words that fly up in battle, and rows of stars. A fixed map is written first, and the loops
 * below it then add paths made from names or list positions. The two head functions are exported
 * as well, so other modules can reuse them.
 */
import {
  box,
  drawing,
  fitted,
  fluent,
  gradient,
  group,
  medal,
  place,
  raised,
  scaled,
  shout,
  star,
  svgFile,
  worded,
} from '../../kit/draw'
import { skillIcon } from '../../kit/draw/skill-icon'
import { type Pictures, say, type Words } from '../../kit/recipe'
import { PORTRAITS, portraitPath } from '../../portraits'

/** The heads of the two figures. */
export const hero = (woman: boolean) => {
  // A woman's parts carry the suffix `-nv`, so `hair` loads `role-hair-nv`. All parts share one
  // size and centre, which keeps them aligned.
  const part = (name: string) => fitted(svgFile(`role-${name}${woman ? '-nv' : ''}`), 104, 40, 33)
  // Later shapes cover earlier ones: back hair, then face, then front hair.
  return drawing(78, 78, group(raised(1.5, 0.25), part('hair'), part('face'), part('hair-front')))
}
/** For players without a picture of their own. */
export const head = (woman: boolean) =>
  drawing(
    78,
    78,
    box(0, 0, 78, 78, 20, gradient(woman ? ['#ffe0ea', '#f4a9c0'] : ['#ffe9b8', '#f0bd76'])),
    place(hero(woman), 0, 0),
  )

/** Animals that fight beside their players. Tables name them. */
const animals = [
  'tiger',
  'owl',
  'snake',
  't-rex',
  'bison',
  'chipmunk',
  'crab',
  'dragon',
  'duck',
  'eagle',
  'flamingo',
  'gorilla',
  'hedgehog',
  'leopard',
  'octopus',
  'parrot',
  'peacock',
  'penguin',
  'phoenix-bird',
  'rabbit',
  'rooster',
  'sauropod',
  'skunk',
  'turtle',
]

/** Skills by number, each a sign on a coloured ground. */
const skills = [
  ['sword-slice', '#f0664a'],
  ['fire-ring', '#f08a2e'],
  ['ice-bolt', '#4aa6ee'],
  ['lightning-arc', '#f2c52e'],
  ['healing', '#5ab83e'],
  ['shield', '#7a8aa8'],
  ['claw-slashes', '#c84a8a'],
  ['wind-slap', '#3fb8ae'],
  ['earth-spit', '#a8743a'],
  ['poison-cloud', '#8a5ad0'],
  ['angel-wings', '#e8b04a'],
  ['wolf-howl', '#6a7ad0'],
  ['muscle-up', '#e0563a'],
  ['heart-plus', '#e8607e'],
  ['turtle-shell', '#5a9a6a'],
  ['sprint', '#3fa8d8'],
  ['eye-target', '#d8902a'],
  ['spiked-armor', '#8a78b8'],
] as const

/**
 * Passes each language's text through the same `shout` style.
 */
const word = (words: Words) => worded(words, text => shout(text, 'crit', 44))

const pictures: Pictures = {
  'res/icon/head/0.png': head(false),
  'res/icon/head/1.png': head(true),
  'res/icon/battle/head.png': scaled(medal(), 0.9),
  'res/icon/skill_name_fly_word/strike.png': word(say('猛击', '猛擊', 'Strike')),
  'res/icon/skill_name_fly_word/heal.png': word(say('治愈', '治癒', 'Heal')),
  'res/icon/skill_name_fly_word/roar.png': word(say('战吼', '戰吼', 'Roar')),
}
/**
 * Portraits take these grounds in turn.
 */
const grounds = [
  ['#d6f0ff', '#86c4f0'],
  ['#e2f8c8', '#94d46a'],
  ['#fff3c0', '#f5c85a'],
  ['#efe0ff', '#b896ec'],
  ['#d4f8f0', '#72d0c0'],
]
for (const [i, name] of PORTRAITS.entries()) {
  // The remainder wraps round the five grounds, so the sixth portrait (i = 5) gets the first one
  // again.
  const ground = box(0, 0, 78, 78, 20, gradient(grounds[i % grounds.length]!))
  pictures[portraitPath(name)] = drawing(78, 78, ground, fitted(fluent(name), 74, 39, 36))
}
for (let stars = 1; stars <= 5; stars++) {
  // Stars of size 16 stand 13 apart and overlap by 3. The last ends at 13 * stars + 3, which is
  // the picture's width: 16 for one star, 68 for five.
  const row = Array.from({ length: stars }, (_, i) => place(star(true, 16), i * 13, 12))
  // Low in their picture, so that they leave the stone of a cell free.
  pictures[`res/icon/gemstone/star${stars}.png`] = drawing(3 + 13 * stars, 29, ...row)
}
for (const animal of animals) pictures[`res/icon/fight_pet_res/${animal}.png`] = fluent(animal)
// Files count from 1 while the list counts from 0: `sword-slice` is `1.png` and `spiked-armor` is
// `18.png`.
for (const [i, [sign, color]] of skills.entries()) pictures[`res/icon/skill/${i + 1}.png`] = skillIcon(sign, color)
export default pictures
