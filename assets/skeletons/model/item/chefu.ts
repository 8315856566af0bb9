/*
 * A puppet of legs, hips and head runs in place, with one animation per mood and one seen from
 * behind. `run` makes the movement, and `show` picks the pictures that go with it: a face for each
 * mood, or nape and back for `run_b`. That animation also empties the slot `behind` and fills
 * `before`, so the ropes change from leading up behind the figure to leading down in front of it.
 * Head and body hang from the hips and follow their sway.
 */
import { box, contour, dot, drawing, gradient, group, line, oval, path, soft } from '../../../kit/draw'
import type { Rig } from '../../../kit/recipe'
import { cycle, show, together, wave } from '../../../kit/rig'
import { face, MOODS, nape, skin } from '../../../manor/figures'

const ROPE = '#8a5a2c'
/**
 * The right arm mirrors the left about x 28, the middle of the 56 wide drawing; the trunk is
 * centred there too, so front and back fit the same slot.
 */
const arms = (color: string) => line('M15,12 L7,22 M41,12 L49,22', color, 10)
const trunk = (color: string) => box(13, 5, 30, 32, 11, color, soft(1.4, { light: 0.4 }))

/**
 * The order of the parts matters: the trunk covers the shoulders, the ropes run over the trunk,
 * and the hands come last to close over the ropes.
 */
const front = drawing(
  56,
  44,
  group(
    contour(),
    arms('#fff3df'),
    trunk(gradient(['#62bdf5', '#2f72c4'])),
    line('M16,5 L13,24 M40,5 L43,24', ROPE, 3.4),
    dot(13, 23, 5.4, skin),
    dot(43, 23, 5.4, skin),
  ),
)
/**
 * Arms and trunk keep the shape of the front, so swapping the picture does not shift the figure.
 */
const back = drawing(
  56,
  44,
  group(contour(), arms('#fff3df'), trunk(gradient(['#8d7aa8', '#54446e'])), box(13, 27, 30, 5, 2, '#dc4232')),
)
/**
 * Serves both legs, as the slots `left` and `right` show the same piece.
 */
const leg = drawing(
  18,
  26,
  group(contour(), box(4, 2, 10, 15, 4, '#4a5a8a'), path('M3,14 H15 V19 Q9,25 3,19Z', '#7a4720')),
)
/**
 * Draws the strands twice, dark and then light, which leaves a dark rim of 1.1 on either side.
 */
const ropes = (d: string) => drawing(72, 70, line(d, '#5a3414', 4.6), line(d, '#d9b476', 2.4))

/** The more tired, the slower the step, the lower the head and the wider the stagger. */
function run(tired: number) {
  // Tired by 1, a cycle takes 740 instead of 480, the hips sway by 4.6 instead of 3 and the feet
  // lift 5 instead of 6. The hips rise with either half of the wave, while each leg uses only one
  // half, so the feet lift in turn. The head turns against the hips.
  return cycle(480 + 260 * tired, part => ({
    hips: { y: 2 * tired - 2.5 * Math.abs(wave(part)), turn: (3 + 1.6 * tired) * wave(part) },
    head: { y: 2.4 * tired + wave(part, 0.1, 2), turn: 3 * tired - 3 * wave(part, 0.1) },
    left: { y: -(6 - tired) * Math.max(0, wave(part)) },
    right: { y: -(6 - tired) * Math.max(0, -wave(part)) },
  }))
}

/** A worker on the ropes: the owner's comes towards the player, the raider ("run_b") walks away. */
export default {
  bones: [
    { name: 'root' },
    { name: 'left', parent: 'root', x: -7, y: -12 },
    { name: 'right', parent: 'root', x: 7, y: -12 },
    { name: 'hips', parent: 'root', y: -16 },
    { name: 'head', parent: 'hips', y: -28 },
  ],
  slots: [
    { name: 'shadow', bone: 'root', piece: 'shadow' },
    { name: 'behind', bone: 'root', piece: 'ropes_up' },
    { name: 'left', bone: 'left', piece: 'leg' },
    { name: 'right', bone: 'right', piece: 'leg' },
    { name: 'body', bone: 'hips', piece: 'front' },
    { name: 'before', bone: 'root' },
    { name: 'head', bone: 'head', piece: 'face0' },
  ],
  pieces: {
    shadow: { drawing: drawing(52, 16, oval(26, 8, 25, 7, '#3a1a0838')), y: -2 },
    ropes_up: { drawing: ropes('M4,4 L23,66 M68,4 L49,66'), y: -72 },
    ropes_down: { drawing: ropes('M25,4 L4,66 M47,4 L68,66'), y: -10 },
    leg: { drawing: leg },
    front: { drawing: front, y: -13 },
    back: { drawing: back, y: -13 },
    nape: { drawing: nape, y: -18 },
    ...Object.fromEntries(MOODS.map(mood => [`face${mood}`, { drawing: face(mood), y: -18 }])),
  },
  animations: {
    ...Object.fromEntries(MOODS.map(mood => [`run${mood + 1}`, together(run(mood), show('head', [0, `face${mood}`]))])),
    run_b: together(
      run(0),
      show('head', [0, 'nape']),
      show('body', [0, 'back']),
      show('behind', [0, null]),
      show('before', [0, 'ropes_down']),
    ),
  },
} as Rig
