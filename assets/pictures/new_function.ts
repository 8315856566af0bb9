/*
 * Draws the cards and icons that present a feature. The four cards share one builder and differ
 * only in a light and a dark colour, while the icons come mostly from ready-made art at one size.
 */
import { stone } from '../gems/art'
import {
  box,
  campfire,
  dot,
  drawing,
  fluent,
  glow,
  gold,
  gradient,
  ink,
  medalIcon,
  parchment,
  rays,
  scaled,
  shade,
  soft,
  svgFile,
} from '../kit/draw'
import { type Drawing, type Pictures, say } from '../kit/recipe'

const [width, height] = [222, 464]
/**
 * The width is the card's 222 less 12 on either side, matching the place where `card` puts the
 * stage.
 */
const stage = { width: 198, height: 164 }

/** The feature stands in its own light, on the upper half of a card. */
function card([light, dark]: [light: string, dark: string]): Drawing {
  const beams = drawing(stage.width, stage.height, rays(stage.width / 2, 84, 190, 14, '#ffffff'))
  // The coloured box is 30 taller than the stage, so the nested `svg` cuts off its lower round
  // corners and leaves a straight edge. The orange line at 174 then covers that edge at 176.
  return drawing(
    width,
    height,
    box(0, 2, width, height - 2, 26, ink),
    box(3, 3, width - 6, height - 9, 23, gradient(gold), soft(2.4)),
    box(9, 9, width - 18, height - 21, 18, ink),
    box(11, 11, width - 22, height - 25, 16, gradient([...parchment])),
    `<svg x="12" y="12" width="${stage.width}" height="${stage.height}">
      ${box(0, 0, stage.width, stage.height + 30, 15, gradient([light, dark]))}
      <g opacity=".28">${beams.svg}</g>
      ${dot(stage.width / 2, 84, 92, glow(['#ffffffb0', '#ffffff00'], [0.5, 0.5, 0.5]))}
    </svg>`,
    box(12, 174, stage.width, 4, 0, '#c8741a'),
  )
}

/**
 * Hue 0 is the default; the soul icon passes 200 to recolour the fire, and the medal version
 * repeats that value to match.
 */
const art = (name: string, hue = 0) => fluent(name, { size: 128, hue })

/**
 * The gemstone is enlarged by 128 / 86, about 1.49, in place of being asked for at a size like the
 * `art` icons.
 */
const pictures: Pictures = {
  'new_function/card_green.png': card(['#c9f08c', '#5cb24a']),
  'new_function/card_blue.png': card(['#bfe9ff', '#4a9fe0']),
  'new_function/card_violet.png': card(['#e6ccff', '#9a63d8']),
  'new_function/card_orange.png': card(['#ffe6a3', '#f09a3c']),
  'new_function/claimed.png': shade(186, 106, 18, 0.72),
  'new_function/adventure.png': art('castle'),
  'new_function/mount.png': art('carousel-horse'),
  'new_function/home.png': art('house-with-garden'),
  'new_function/handbook.png': art('open-book'),
  'new_function/soul.png': art('fire', 200),
  'new_function/icon_soul.png': medalIcon(fluent('fire', { size: 96, hue: 200 }), say('注灵', '注靈', 'Infusion')),
  'new_function/wing.png': svgFile('role-wing'),
  'new_function/pk.png': art('crossed-swords'),
  'new_function/hunting.png': art('bow-and-arrow'),
  'new_function/pet.png': art('hatching-chick'),
  'new_function/gemstone.png': scaled(stone(0), 128 / 86),
  'new_function/army.png': campfire(128),
  'new_function/totems.png': art('moai'),
  'new_function/gem.png': art('glowing-star'),
}
export default pictures
