/*
 * Builds one captioned medal for each way to grow stronger and exports them as a map from picture
 * path to drawing. Each pair of picture and words passes through `medalIcon`, and the pair's place
 * in the list becomes the file's number.
 */
import { campfire, fluent, medalIcon, svgFile } from '../../kit/draw'
import { type Drawing, type Pictures, say, type Words } from '../../kit/recipe'

const art = (name: string) => fluent(name, { size: 96 })

/** Ways to more strength, by their numbers. */
const ways: [Drawing, Words][] = [
  [art('carousel-horse'), say('坐骑', '坐騎', 'Mounts')],
  [svgFile('role-wing'), say('翅膀', '翅膀', 'Wings')],
  [art('glowing-star'), say('星石', '星石', 'Stars')],
  [art('moai'), say('图腾', '圖騰', 'Totems')],
  [svgFile('chest-closed'), say('宝箱', '寶箱', 'Chests')],
  [art('house-with-garden'), say('家园', '家園', 'Hut')],
  [campfire(96), say('部落', '部落', 'Tribe')],
  [art('ogre'), say('首领', '首領', 'Boss')],
  [art('crossed-swords'), say('竞技', '競技', 'Arena')],
  [art('globe-showing-europe-africa'), say('荣耀', '榮耀', 'Honor')],
  [art('classical-building'), say('试炼塔', '試煉塔', 'Tower')],
  [art('shopping-bags'), say('商店', '商店', 'Shop')],
  [art('bow-and-arrow'), say('狩猎', '狩獵', 'Hunting')],
  [art('castle'), say('冒险', '冒險', 'Adventure')],
  [art('hatching-chick'), say('战宠', '戰寵', 'Pets')],
  [art('world-map'), say('探险', '探險', 'Explore')],
]

/**
 * The index is the file name, so Mounts is `0.png` and Explore is `15.png`. A pair inserted in the
 * middle renumbers those after it.
 */
export default Object.fromEntries(
  ways.map(([picture, words], type) => [`res/icon/be_stronger/${type}.png`, medalIcon(picture, words)]),
) as Pictures
