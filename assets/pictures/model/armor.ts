/*
 * Draws one sheet of body parts for each outfit. An outfit holds colours and three choices of cut;
 * separate functions turn it into SVG text for torso, arm and leg, and `armor` puts these at their
 * places on a sheet of 256 by 256. Each part is drawn around its own origin and moved afterwards,
 * so its coordinates don't depend on the sheet. Within a part, later shapes cover earlier ones,
 * which makes the order of the joined strings matter.
 */
import { contour, gradient, soft } from '../../kit/draw/defs'
import { box, dot, drawing, group, line, path } from '../../kit/draw/drawing'
import { brass, brassy, deep, gem, lit, pale, skin } from '../../kit/figures/tones'
import type { Pictures } from '../../kit/recipe'

/**
 * Colours left out are filled in by the function that uses them, such as brass for `trim`. Without
 * a scarf the neck shows skin. The cuts `yoke`, `round` and `pleats` have no test of their own:
 * they are what remains when no other case matches, so a newly added value would be drawn like
 * them until it gets its own branch.
 */
export interface Outfit {
  cloth: string
  skirt: string
  scarf?: string
  trim?: string
  sleeve?: string
  leggings?: string
  boots?: string
  gem?: string
  skin?: string
  chest: 'yoke' | 'plate' | 'strap' | 'fur' | 'plain' | 'bib'
  shoulder: 'round' | 'spike' | 'feather' | 'bare'
  hem: 'pleats' | 'strips' | 'robe'
}

/**
 * The waist ends at about y -4 to -12. Hem and belt are drawn to overlap that edge, so moving it
 * means moving them as well.
 */
const body = 'M-33,-90 C-14,-98 14,-98 33,-90 C44,-72 42,-36 40,-12 C20,-4 -20,-4 -40,-12 C-42,-36 -44,-72 -33,-90Z'
/**
 * The radius goes with the size of the shape, from 3 for the torso down to 0.8 for the studs on
 * the hem.
 */
const bevel = (r: number, dark = 0.4, light = 0.5) => soft(r, { dark, light })

/**
 * The field is renamed to `kind` because `hem` is the name of the function itself.
 */
function hem({ hem: kind, skirt, trim = brass }: Outfit): string {
  const shade = deep(skirt, 0.5)
  // The strips fan out: a positive turn swings the lower end to the left, so the one at x -38 with
  // 12 degrees ends about 7 further left, and its mirror image does the same to the right.
  if (kind === 'strips') {
    const strip = (x: number, turn: number) =>
      group(
        `transform="translate(${x} -10) rotate(${turn})"`,
        path('M-11,-4 L11,-4 L12,32 C8,40 -8,40 -12,32Z', lit(skirt), bevel(1.8)),
        dot(0, 25, 4, trim, bevel(0.8)),
      )
    // From the outside in, so that the middle strip lies on top of its neighbours.
    return strip(-38, 12) + strip(38, -12) + strip(-20, 6) + strip(20, -6) + strip(0, 0)
  }
  // A robe reaches down to about 40, pleats to about 31. Both start at y -14, beneath the body.
  const d =
    kind === 'robe'
      ? 'M-40,-14 C-50,6 -54,20 -56,34 C-30,42 30,42 56,34 C54,20 50,6 40,-14Z'
      : 'M-40,-14 C-48,4 -52,14 -54,22 C-30,34 30,34 54,22 C52,12 48,2 40,-14Z'
  // The folds are drawn for both cuts, while the border in the trim colour belongs to the robe and
  // follows its lower edge.
  return (
    path(d, lit(skirt), bevel(2.4, 0.4, 0.4)) +
    line('M-16,-12 L-22,31 M14,-12 L20,31', shade, 2.6, 'opacity=".45"') +
    (kind === 'robe' ? line('M-54,29 C-28,37 28,37 54,29', trim, 5) : '')
  )
}

/**
 * Adds the front of the torso. The colour `gem` is renamed to `stone` because `gem` is also the
 * imported function that draws it; plate, fur and yoke show one.
 */
function chest(outfit: Outfit): string {
  const { chest: kind, cloth, trim = brass, gem: stone = '#f56a5c' } = outfit
  const metal = lit(trim)
  // The line in the trim colour runs back along the lower edge of the plate with the same points,
  // so the two have to be changed together.
  if (kind === 'plate') {
    return (
      path(
        'M-36,-84 C-20,-74 -8,-72 0,-74 C10,-72 24,-74 36,-84 C42,-66 40,-52 34,-46 C20,-38 6,-42 -2,-48 C-10,-42 -24,-38 -36,-46 C-42,-54 -42,-68 -36,-84Z',
        lit(pale(cloth, 0.3)),
        bevel(2.2, 0.4, 0.7),
      ) +
      line('M-2,-72 L-2,-30', deep(cloth, 0.3), 3, 'opacity=".5"') +
      line('M-36,-46 C-24,-38 -10,-42 -2,-48 C6,-42 20,-38 34,-46', trim, 4) +
      gem(-2, -60, 8, stone)
    )
  }
  // The leather has a fixed colour and just the buckle takes the trim. The buckle turns around
  // 2,-55, the middle of its own box, and therefore stays in place.
  if (kind === 'strap') {
    return (
      path('M-36,-78 L-24,-88 L40,-34 L39,-18Z', lit('#8a5230'), bevel(1.8)) +
      box(-6, -63, 16, 16, 5, metal, `transform="rotate(40 2 -55)" ${bevel(1.4)}`) +
      line('M-34,-36 C-30,-30 -24,-28 -18,-28', pale(cloth, 0.5), 3, 'opacity=".5"')
    )
  }
  // Here the trim is the colour of the fur itself, not of any metal.
  if (kind === 'fur') {
    return (
      path(
        'M-42,-84 C-46,-70 -40,-62 -34,-64 C-32,-54 -22,-52 -18,-58 C-12,-48 -2,-48 2,-56 C8,-48 20,-50 22,-58 C30,-54 38,-60 37,-66 C46,-70 46,-82 40,-88 C20,-100 -20,-100 -42,-84Z',
        lit(trim),
        bevel(2.2, 0.35, 0.6),
      ) + gem(-6, -60, 7, stone)
    )
  }
  // Takes the colour of the skirt instead of the cloth, so that bib and hem look like one garment.
  // The buttons come last and sit where the braces meet the bib.
  if (kind === 'bib') {
    const denim = lit(outfit.skirt)
    return (
      path('M-34,-88 L-24,-91 L-13,-56 L-22,-52Z M24,-91 L34,-87 L24,-52 L14,-56Z', denim, bevel(1.4)) +
      path('M-25,-62 C-10,-57 12,-57 26,-62 L33,-20 L-33,-20Z', denim, bevel(2)) +
      path('M-12,-48 L14,-48 L12,-32 C4,-27 -4,-27 -10,-32Z', deep(outfit.skirt, 0.2)) +
      [-19, 20].map(x => dot(x, -56, 4.5, brassy, bevel(1))).join('')
    )
  }
  if (kind === 'plain') return line('M-4,-74 L-4,-46 M-10,-66 L2,-60 M-10,-56 L2,-50', deep(cloth, 0.3), 2.6)
  return (
    path(
      'M-32,-88 C-20,-66 4,-66 22,-92 L33,-90 C36,-84 38,-78 39,-72 C14,-46 -24,-46 -41,-70 C-40,-78 -37,-84 -32,-88Z',
      metal,
      bevel(1.8, 0.4, 0.6),
    ) + gem(-7, -55, 9, stone)
  )
}

/**
 * The hem comes first so that the body hides its upper edge. The belt follows after the chest,
 * since it covers the seam between body and hem, and scarf or neck close the top at the end.
 */
const torso = (outfit: Outfit) =>
  hem(outfit) +
  path(body, lit(outfit.cloth), bevel(3)) +
  chest(outfit) +
  path('M-42,-26 C-18,-17 18,-17 42,-26 L42,-8 C18,2 -18,2 -42,-8Z', gradient(['#a8663a', '#74401f']), bevel(1.8)) +
  box(-20, -21, 24, 18, 5, brassy, bevel(1.6, 0.42, 0.6)) +
  box(-14, -16, 12, 8, 2.5, '#7b4420') +
  (outfit.scarf
    ? path(
        'M-36,-82 C-42,-100 28,-104 36,-84 C38,-72 14,-66 -4,-66 C-22,-66 -34,-72 -36,-82Z',
        lit(outfit.scarf),
        bevel(2.2),
      )
    : path('M-20,-90 C-18,-102 18,-102 20,-90 C14,-80 -14,-80 -20,-90Z', outfit.skin ?? skin, bevel(1.6, 0.3)))

/**
 * The origin is the shoulder, and the arm hangs down from it to the hand around y 56. A bare
 * shoulder changes more than the top: the sleeve becomes skin, the cuff becomes leather and the
 * pad loses its trimmed edge.
 */
function arm(outfit: Outfit): string {
  // The new name `hand` is needed for the default: `skin = skin` would refer to the variable being
  // declared and throw.
  const { cloth, trim = brass, sleeve = '#fff0d6', skin: hand = skin, shoulder } = outfit
  const pad = 'M-19,0 C-20,-17 18,-20 21,-1 C22,10 16,17 0,17 C-14,17 -19,10 -19,0Z'
  const edge = path('M-18,6 C-8,15 10,15 20,5 L18,12 C10,21 -8,21 -16,12Z', lit(trim), bevel(1.2, 0.35))
  const bare = shoulder === 'bare'
  // Spikes are drawn before the pad, which hides their lower ends; feathers are drawn after it and
  // hang over it.
  return (
    path(
      'M-11,0 C-13,20 -12,34 -9,46 C-3,50 6,50 11,46 C14,34 14,18 12,0Z',
      lit(bare ? hand : sleeve),
      bevel(1.8, 0.3, 0.4),
    ) +
    dot(1, 56, 12.3, gradient([pale(hand, 0.3), hand, deep(hand, 0.16)]), bevel(2, 0.3)) +
    path('M-13,34 C-5,40 8,40 15,33 L14,47 C6,53 -6,53 -12,47Z', lit(bare ? '#9a6238' : trim), bevel(1.6, 0.4, 0.6)) +
    (shoulder === 'spike' ? path('M-9,-11 L-1,-19 L6,-12Z M8,-11 L22,-17 L19,-2Z', lit('#f7ead0'), bevel(1)) : '') +
    (bare
      ? path('M-15,-6 C-14,-18 16,-18 17,-6 C18,8 12,14 0,14 C-12,14 -16,6 -15,-6Z', lit(cloth), bevel(2))
      : path(pad, lit(cloth), bevel(2.2, 0.4, 0.6)) + edge) +
    (shoulder === 'feather'
      ? path(
          'M-18,-4 C-26,8 -20,20 -12,18 C-8,12 -8,4 -8,0Z M-8,0 C-12,14 -4,26 4,24 C10,16 8,6 6,0Z M6,0 C6,14 14,22 22,18 C26,8 24,0 18,-6Z',
          lit(pale(trim, 0.4)),
          bevel(1.6),
        )
      : '')
  )
}

/**
 * The cut of the shoulder also decides about the legs: with `bare` they show skin and `leggings`
 * has no effect.
 */
function leg({ leggings = '#2f4f93', boots = '#8a5230', trim = brass, skin: bare = skin, shoulder }: Outfit): string {
  const legs = shoulder === 'bare' ? bare : leggings
  // Leg, boot and cuff overlap on purpose: the leg ends at 44 but the boot starts at 34, and the
  // cuff from 31 on covers that joint. The toe points to the left.
  return (
    path('M-14,-6 C-15,20 -14,34 -13,44 L14,44 C15,30 15,14 14,-6Z', lit(legs), bevel(1.8, 0.35, 0.3)) +
    path(
      'M-17,34 C-6,40 8,40 17,34 C19,50 18,62 18,70 C18,75 14,76 8,76 L-22,76 C-31,76 -33,68 -27,62 C-20,57 -16,52 -17,34Z',
      lit(boots),
      bevel(2.2),
    ) +
    path('M-19,31 C-8,39 10,39 19,31 L19,42 C10,49 -8,49 -18,42Z', lit(trim), bevel(1.4, 0.35, 0.6))
  )
}

/** Five parts at fixed places: torso, near and far arm, near and far leg. */
export function armor(outfit: Outfit) {
  // Each part gets its own contour, so the outline also runs around the ends that meet other
  // parts.
  const part = (x: number, y: number, body: string) =>
    group(`transform="translate(${x} ${y})" ${contour(1, { width: 1, dark: 0.45 })}`, body)
  // Near and far limbs are the same drawing, placed 64 apart. A shape that grows much wider would
  // run into its neighbour on the sheet.
  return drawing(
    256,
    256,
    part(64, 104, torso(outfit)),
    part(152, 20, arm(outfit)),
    part(216, 20, arm(outfit)),
    part(36, 158, leg(outfit)),
    part(100, 158, leg(outfit)),
  )
}

/**
 * The keys become file names, so an id must keep its number.
 */
const outfits: Record<number, Outfit> = {
  0: {
    cloth: '#e6cfa0',
    skirt: '#d9bd88',
    trim: '#b98a52',
    boots: '#a9764a',
    chest: 'plain',
    shoulder: 'bare',
    hem: 'pleats',
  },
  1: { cloth: '#4f8fe6', skirt: '#ea5042', scarf: '#f4594a', chest: 'yoke', shoulder: 'round', hem: 'pleats' },
  2: {
    cloth: '#5cb254',
    skirt: '#f2a02c',
    scarf: '#f7b13a',
    leggings: '#3f7a3a',
    boots: '#7d5a2c',
    gem: '#ffe27a',
    chest: 'strap',
    shoulder: 'round',
    hem: 'pleats',
  },
  3: {
    cloth: '#9a63e6',
    skirt: '#2fb3bb',
    scarf: '#35c4c4',
    leggings: '#5a3aa0',
    boots: '#6c4aa8',
    gem: '#8ff0ff',
    chest: 'yoke',
    shoulder: 'feather',
    hem: 'robe',
  },
  4: {
    cloth: '#4a3a68',
    skirt: '#a32a34',
    scarf: '#d8473c',
    leggings: '#3a2d52',
    boots: '#4a3128',
    chest: 'plate',
    shoulder: 'spike',
    hem: 'strips',
  },
  5: {
    cloth: '#f3f0e6',
    skirt: '#4f8fe6',
    scarf: '#5f9ff0',
    leggings: '#8fa4c8',
    boots: '#e3c27a',
    gem: '#5fd0ff',
    chest: 'plate',
    shoulder: 'round',
    hem: 'robe',
  },
  6: {
    cloth: '#b4683c',
    skirt: '#8a4a2a',
    trim: '#f3e2c4',
    leggings: '#7a5034',
    boots: '#6b3f22',
    gem: '#58d08a',
    chest: 'fur',
    shoulder: 'bare',
    hem: 'strips',
  },
  7: {
    cloth: '#f5a9c8',
    skirt: '#f6f0ff',
    scarf: '#ffffff',
    leggings: '#e8b4d4',
    boots: '#d9709f',
    gem: '#ff86b4',
    chest: 'yoke',
    shoulder: 'feather',
    hem: 'robe',
  },
  8: {
    cloth: '#e8a92c',
    skirt: '#b5302c',
    scarf: '#c93a34',
    trim: '#fff0b0',
    leggings: '#8a3428',
    boots: '#c07a22',
    gem: '#ff5a48',
    chest: 'plate',
    shoulder: 'spike',
    hem: 'strips',
  },
  // Wild ones: goblin, mushroom and stone, with hands to match their heads.
  101: {
    cloth: '#8a5a34',
    skirt: '#6f8f3a',
    trim: '#d9c08a',
    skin: '#8cc152',
    boots: '#6b4a2c',
    chest: 'strap',
    shoulder: 'bare',
    hem: 'strips',
  },
  102: {
    cloth: '#f3e2c4',
    skirt: '#e0503f',
    trim: '#fff6e2',
    skin: '#f6e3c8',
    boots: '#c9483a',
    gem: '#e0503f',
    chest: 'fur',
    shoulder: 'bare',
    hem: 'robe',
  },
  103: {
    cloth: '#8e97a8',
    skirt: '#6d7688',
    trim: '#7cb35a',
    skin: '#a7afbd',
    boots: '#6d7688',
    gem: '#5fe0ff',
    chest: 'plate',
    shoulder: 'bare',
    hem: 'strips',
  },
}

/**
 * Every outfit is drawn during the import. `satisfies` checks the result against Pictures without
 * changing its type.
 */
export default Object.fromEntries(
  Object.entries(outfits).map(([id, outfit]) => [`res/spine/model/change/armor/${id}.png`, armor(outfit)]),
) satisfies Pictures
