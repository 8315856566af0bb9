/*
 * Draws the pictures of an event with five kinds of week. One table holds what differs between the
 * weeks, and a loop turns each row into a title and a banner, added to the icons that the weeks
 * share. A row's place becomes the number in its file names, so new kinds belong at the end.
 */
import { posterArt as art, banner, drawing, fluent, type PosterColors, posterTitle, svgFile } from '../kit/draw'
import { type Pictures, say, type Words } from '../kit/recipe'
import { WEEK_BADGE } from '../weekly/weeks'

const folder = 'res/icon/activity_week'

/** By the week's type, from 1: its name, its colour, and what stands large, left and right on its banner. */
const looks: [title: Words, colors: PosterColors, large: string, left: string, right: string][] = [
  [say('挑战周', '挑戰週', 'Challenge Week'), ['#ffd27a', '#d8402c'], 'bullseye', 'shield', 'trophy'],
  [say('狩猎周', '狩獵週', 'Hunting Week'), ['#dcf7a0', '#2f9a5a'], 'bow-and-arrow', 'boar', 'rabbit'],
  [say('家园周', '家園週', 'Hut Week'), ['#ffe9a8', '#c9781c'], 'house-with-garden', 'wood', 'sheaf-of-rice'],
  [say('活跃周', '活躍週', 'Busy Week'), ['#ffc2e0', '#c9408f'], 'confetti-ball', 'wrapped-gift', 'balloon'],
  [say('星石周', '星石週', 'Runestone Week'), ['#c4c0ff', '#5238b8'], 'glowing-star', 'moai', 'crystal-ball'],
]

const pictures: Pictures = {
  [`${folder}/gizmo_task.png`]: fluent('scroll', { size: 96 }),
  [`${folder}/gizmo_level.png`]: drawing(96, 96, art(svgFile('chest-open'), 92, 48, 50)),
  [`${folder}/gizmo_shop.png`]: fluent('shopping-bags', { size: 96 }),
  [`${folder}/gift.png`]: fluent('wrapped-gift', { size: 64 }),
  [`res/icon/item/${WEEK_BADGE}.png`]: fluent('rosette'),
  [`res/icon/item_36/${WEEK_BADGE}.png`]: fluent('rosette', { size: 36 }),
}
// Places count from 0 but week types from 1, hence the + 1 below: the hunting week at place 1
// gives title2.png and bg2.png.
for (const [place, [title, colors, large, left, right]] of looks.entries()) {
  pictures[`${folder}/title${place + 1}.png`] = posterTitle(title, colors)
  pictures[`${folder}/bg${place + 1}.png`] = banner(
    { colors },
    art(large, 196, 540, 132, 5),
    art(left, 100, 436, 198, -10),
    art(right, 92, 622, 204, 10),
  )
}
export default pictures
