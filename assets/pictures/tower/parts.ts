/*
 * Collects the small pictures of the tower: the heart item, relics, boss heads at half size, the
 * barred door, a pointer and labelled buttons. Relics and bosses come from their lists, and the
 * button labels are given per language through say.
 */
import {
  box,
  drawing,
  fitted,
  fluent,
  gradient,
  itemIcons,
  line,
  lock,
  medalIcon,
  path,
  place,
  round,
  scaled,
  soft,
} from '../../kit/draw'
import { type Pictures, say } from '../../kit/recipe'
import { bosses } from '../../tower/bosses'
import { HEART } from '../../tower/floors'
import { headOf } from '../../tower/heads'
import { relics } from '../../tower/relics'

const heart = fluent('heart-on-fire')
/**
 * The direction 0,0 to 1,0 shades from left to right, which makes the upright rods look round. The
 * crossbars keep the default direction.
 */
const iron = gradient(['#8d93a6', '#4b5064'], [0, 0, 1, 0])

/** The grate in the door of a storey that isn't reached yet. */
const bars = drawing(
  124,
  158,
  ...[22, 4, 4, 22].map((top, i) => box(14 + 29.5 * i, top, 7, 157 - top, 3, iron)),
  ...[52, 132].map(y => box(0, y, 124, 8, 3, gradient(['#8d93a6', '#4b5064']), soft(1.2))),
  place(lock(48), 38, 108),
)

/**
 * Heads are keyed by body, not by id, so two bosses with the same body would share one file, the
 * later entry replacing the earlier.
 */
export default {
  ...itemIcons(HEART, heart),
  ...Object.fromEntries(
    Object.entries(relics).map(([id, { icon }]) => [`res/icon/trialtower/relic_${id}.png`, fluent(icon)]),
  ),
  // The bosses are one of each kind.
  ...Object.fromEntries(bosses.map(({ body }) => [`res/icon/trialtower/head_${body}.png`, scaled(headOf(body), 0.5)])),
  'trial_tower/bars.png': bars,
  'trial_tower/look.png': round('blue', 56, fitted(fluent('magnifying-glass-tilted-left'), 40, 0, 0)),
  'trial_tower/pointer.png': drawing(
    32,
    20,
    path('M0,20 L16,2 L32,20Z', '#fffdf5'),
    line('M2,17 L16,2 L30,17', '#e2c592', 2),
  ),
  'trial_tower/shop.png': medalIcon(fluent('shopping-bags'), say('商店', '商店', 'Shop')),
  'trial_tower/rank.png': medalIcon(fluent('trophy'), say('排行', '排行', 'Ranking')),
  'trial_tower/jump.png': medalIcon(fluent('ladder'), say('直达', '直達', 'Jump')),
} as Pictures
