/*
 * Draws a fox in a coat as separate parts and hangs them on bones, so that tail, arm, head and
 * scales can turn on their own. Their bones hang from the 'fox' bone, which also carries the body,
 * so a film that moves it moves the whole figure. One film loops while the fox waits. The other
 * two belong together: 'out' ends at the depth HIDDEN and 'come' starts there, so playing them in
 * turn shows no jump in height.
 */
import { contour, dot, drawing, flipped, fluent, gold, gradient, group, line, path, soft } from '../../../kit/draw'
import { effect } from '../../../kit/effects/effect'
import { burst, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { act, cycle, wave } from '../../../kit/rig'
import { TEAL, traderHead } from '../../../trade/art'

/**
 * Shared by the paw at the end of the arm and by the tail, so that a change of colour reaches
 * both.
 */
const FUR = gradient(['#ffa24a', '#e8702a'])
/**
 * Just the left side of the coat. The body uses it a second time through flipped with its own
 * width, 220, so the edge at x 100 comes back at 120.
 */
const lapel = path('M100,8 C60,6 34,30 26,70 L16,190 H84 C92,130 76,60 100,8Z', gradient([...TEAL]), soft(3))
/**
 * Follows the inner edge of the lapel. It is joined on after it, so that it lies on top, and is
 * mirrored with it.
 */
const trim = line('M98,12 C76,60 92,130 84,186', '#ffd257', 7)

/**
 * The two buttons, at y 78 and 108, stand outside the group, so its contour does not run round
 * them.
 */
const body = drawing(
  220,
  196,
  group(
    contour(),
    path('M110,4 C50,4 34,40 28,190 H192 C186,40 170,4 110,4Z', gradient(['#fffaec', '#f3dcb0']), soft(3)),
    lapel + trim,
    flipped(220, lapel, trim),
  ),
  ...[78, 108].map(y => dot(110, y, 6, gradient(gold), soft(1))),
)

/** Raised from the shoulder, which is at the lower right. */
const arm = drawing(
  100,
  120,
  group(
    contour(),
    line('M76,96 C46,96 32,76 30,50', '#fdf0d4', 34),
    line('M30,54 L30,50', '#ffd257', 37),
    dot(29, 30, 20, FUR, soft(2)),
  ),
)

/**
 * The root of the tail is the corner at 14,182. The anchor of the piece, 0.1 of 130 and 0.95 of
 * 190, comes to 13,180.5, so the tail wags about its root. Move the anchor along with the path.
 */
const tail = drawing(
  130,
  190,
  group(
    contour(),
    path('M14,182 C10,120 20,60 92,8 C132,70 126,160 14,182Z', FUR, soft(4)),
    path('M50,46 C62,32 76,20 92,8 C104,28 112,50 112,74 L94,60 L84,76 L70,54Z', '#fffaec', soft(2)),
  ),
)

/** Far enough down for the counter to hide the fez. */
const HIDDEN = 340
/**
 * Length of the film and period of its cycle at once: if they differed, the loop would jump where
 * it starts again.
 */
const IDLE = 3200

/** The fox who keeps the market stall, from the counter up. Between two rounds it dives for new goods. */
export default effect({
  pieces: {
    tail: { drawing: tail, anchorX: 0.1, anchorY: 0.95 },
    body: { drawing: body, anchorY: 0.72 },
    arm: { drawing: arm, anchorX: 0.76, anchorY: 0.8 },
    head: { drawing: traderHead, anchorY: 0.88 },
    scales: { drawing: fluent('balance-scale', { size: 104 }), anchorY: 0.9 },
    ...take('puff', 'star'),
  },
  bones: [
    { name: 'fox', parent: 'all' },
    { name: 'tail', parent: 'fox', x: 30, y: 24 },
    { name: 'arm', parent: 'fox', x: -52, y: -56 },
    { name: 'head', parent: 'fox', y: -104 },
    { name: 'scales', parent: 'fox', x: 52, y: 0 },
  ],
  order: [
    ...['tail', 'arm'].map(name => ({ name, bone: name, piece: name })),
    { name: 'body', bone: 'fox', piece: 'body' },
    ...['head', 'scales'].map(name => ({ name, bone: name, piece: name })),
    'front',
  ],
  films: {
    stat: {
      length: IDLE,
      loop: true,
      move: cycle(IDLE, t => ({
        fox: { tall: 1 + 0.012 * wave(t, 0, 2) },
        head: { turn: 4 * wave(t, 0.1), y: 2 * wave(t, 0.05, 2) },
        arm: { turn: 12 * wave(t, 0, 2) },
        tail: { turn: 7 * wave(t, 0.2) },
        scales: { turn: 3 * wave(t, 0.3) },
      })),
      sprites: [twinkle({ at: 900, x: 80, y: -70 }, 1.2)],
    },
    out: {
      length: 520,
      move: act([
        [160, { fox: { y: -18, tall: 1.05 }, arm: { turn: 24 } }],
        [520, { fox: { y: HIDDEN, tall: 1 }, arm: { turn: 0 } }, 'circIn'],
      ]),
    },
    come: {
      length: 800,
      move: act([
        [0, { fox: { y: HIDDEN, tall: 1.1 }, head: { turn: -10 }, arm: { turn: -30 } }],
        [360, { fox: { y: -22, tall: 1.04 }, head: { turn: 6 }, arm: { turn: 22 } }, 'circOut'],
        [560, { fox: { y: 4, tall: 0.96 } }],
        [800, { fox: { y: 0, tall: 1 }, head: { turn: 0 }, arm: { turn: 0 } }],
      ]),
      sprites: burst({ piece: 'puff', at: 120, y: -10, count: 5, reach: 130, from: -80, to: 80, ms: 460 }),
    },
  },
})
