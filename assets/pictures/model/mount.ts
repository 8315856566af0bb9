/*
 * Draws a mammoth as a sheet of loose body parts and adds portraits made from the same sheet. The
 * function mammoth takes the colours of one coat and sets the parts side by side on a canvas of
 * 512 by 512, each in a place of its own. Then coat cuts the head and the ear out of that sheet,
 * joins them for the portraits and returns the pictures under their paths. The positions of the
 * parts and the cutting windows therefore depend on each other.
 */
import { oval } from '../../kit/draw'
import { contour, gradient } from '../../kit/draw/defs'
import { cut, drawing, group, line, path, place } from '../../kit/draw/drawing'
import { portraits } from '../../kit/figures/limbs'
import { bevel, blush, eye, fur } from '../../kit/figures/tack'
import { brassy, deep, lit, pale } from '../../kit/figures/tones'
import type { Drawing, Pictures } from '../../kit/recipe'

interface Hide {
  hide: string
  /**
   * Also fills the tail, and starts the gradient of the far legs, which ends in a tone deepened by
   * 0.3.
   */
  shade: string
  toes: string
  /**
   * For the tuft on top of the head.
   */
  wool: string
  blanket: string
  seat: string
  /**
   * The inside of the ear; its outside is made of hide and shade.
   */
  ear: string
}

/** Nine regions; each part is drawn from the foot point of the whole animal or, for legs, from its own foot. */
function mammoth({ hide, shade, toes, wool, blanket, seat, ear }: Hide): Drawing {
  // Shared by the near legs, the body and the head with its trunk, so that they join without a
  // change of tone.
  const skin = fur(hide, shade)
  // Here x and y say where the foot point of the part falls on the sheet, so a part can be moved
  // without touching its paths. The contour is set on the group and not on the single shapes.
  const part = (x: number, y: number, ...shapes: string[]) =>
    group(`transform="translate(${x} ${y})"`, group(contour(1, { width: 1, dark: 0.42 }), ...shapes))
  // Legs stand 64 apart on the sheet and measure 57 across, from -29 to 28, which leaves 7 between
  // neighbours for the outlines. Far legs get darker tones for skin and toes, so that they recede
  // behind the near pair.
  const leg = (x: number, far: boolean) =>
    part(
      x,
      264,
      path(
        'M-25,-74 C-27,-40 -29,-22 -29,-8 C-29,2 -20,2 0,2 C20,2 28,2 28,-8 C28,-22 26,-40 25,-74Z',
        far ? gradient([shade, deep(shade, 0.3)]) : skin,
        bevel(3, 0.4, far ? 0.2 : 0.55),
      ),
      ...[-17, 0, 17].map(toe => oval(toe, -5, 7.5, 6.5, far ? deep(toes, 0.3) : toes, bevel(1))),
    )
  // The space between parts is narrow. The head fills x 8 to 188 from about y 190 down. That is
  // below the body, whose fringe ends near 174, and left of the first leg, which begins at 203. A
  // part that is moved or enlarged must keep clear of its neighbours.
  return drawing(
    512,
    512,
    leg(232, true),
    leg(296, true),
    part(
      272,
      246,
      path(
        'M146,-140 C172,-136 182,-112 176,-84 C172,-70 160,-72 162,-86 C164,-104 158,-114 142,-118Z',
        lit(shade),
        bevel(2.4),
      ),
    ),
    leg(360, false),
    leg(424, false),
    part(
      94,
      212,
      path(
        'M-86,-128 C-84,-186 -24,-206 34,-204 C104,-202 156,-170 158,-112 C160,-84 154,-64 148,-52 C138,-40 130,-52 122,-46 C112,-34 102,-48 92,-42 C80,-32 70,-46 58,-42 C46,-32 36,-46 24,-42 C12,-32 0,-46 -12,-42 C-24,-34 -36,-48 -48,-46 C-64,-46 -84,-76 -86,-128Z',
        skin,
        bevel(5),
      ),
      line(
        'M96,-158 C112,-150 124,-136 128,-120 M-56,-150 C-60,-136 -60,-122 -56,-110',
        deep(shade, 0.2),
        4,
        'opacity=".25"',
      ),
    ),
    part(
      308,
      228,
      path(
        'M-30,-199 C-4,-214 56,-214 84,-196 C92,-160 92,-126 84,-96 C74,-88 66,-98 58,-92 C48,-84 40,-98 30,-92 C20,-84 10,-98 0,-92 C-10,-86 -18,-96 -28,-96 C-38,-130 -38,-166 -30,-199Z',
        lit(blanket),
        bevel(3, 0.42, 0.4),
      ),
      path('M-33,-118 C-4,-108 60,-108 88,-118 L85,-100 C58,-90 -2,-90 -29,-100Z', brassy, bevel(1.6)),
      path(
        'M28,-172 L34,-156 L51,-156 L38,-146 L43,-130 L28,-140 L13,-130 L18,-146 L5,-156 L22,-156Z',
        brassy,
        bevel(1.4),
      ),
      path(
        'M-26,-200 C-30,-222 -8,-222 -2,-208 C16,-200 44,-200 62,-212 C72,-228 96,-220 90,-196 C70,-184 -4,-182 -26,-200Z',
        lit(seat),
        bevel(2.6, 0.42, 0.5),
      ),
    ),
    part(
      228,
      438,
      path(
        'M-160,-142 C-170,-120 -176,-96 -174,-70 C-172,-44 -196,-40 -200,-56 C-204,-68 -220,-66 -220,-52 C-218,-22 -176,-14 -154,-34 C-138,-50 -138,-76 -130,-98Z',
        skin,
        bevel(3.4),
      ),
      line(
        'M-173,-84 Q-160,-78 -146,-83 M-172,-68 Q-159,-62 -144,-67 M-171,-52 Q-158,-46 -142,-51',
        deep(shade, 0.2),
        3,
        'opacity=".4"',
      ),
      path(
        'M-168,-150 C-172,-196 -136,-222 -98,-220 C-58,-218 -36,-188 -40,-146 C-44,-108 -74,-90 -108,-90 C-142,-90 -166,-112 -168,-150Z',
        skin,
        bevel(4.4),
      ),
      path(
        'M-140,-208 C-150,-226 -138,-238 -126,-234 C-122,-250 -100,-250 -96,-236 C-82,-246 -64,-234 -70,-220 C-56,-216 -56,-200 -70,-196 C-84,-190 -96,-204 -108,-196 C-120,-188 -136,-194 -140,-208Z',
        lit(wool),
        bevel(2.8, 0.4, 0.5),
      ),
      path(
        'M-118,-104 C-136,-82 -172,-84 -190,-112 C-194,-120 -186,-126 -180,-120 C-164,-104 -146,-108 -138,-122Z',
        gradient(['#fffdf4', '#ffeec0', '#e3b864']),
        bevel(2, 0.4, 0.8),
      ),
      eye(-134, -150),
      blush(-118, -128),
    ),
    part(
      498,
      202,
      path(
        'M-74,-186 C-48,-206 -16,-188 -16,-152 C-16,-124 -36,-104 -56,-112 C-72,-118 -80,-140 -82,-158 C-84,-172 -82,-180 -74,-186Z',
        gradient([pale(hide, 0.2), shade]),
        bevel(3.2),
      ),
      path(
        'M-66,-172 C-50,-184 -30,-172 -30,-150 C-30,-132 -42,-120 -54,-124 C-64,-128 -70,-146 -71,-156 C-72,-164 -70,-169 -66,-172Z',
        gradient([pale(ear, 0.3), ear]),
        'opacity=".7"',
      ),
    ),
  )
}

/**
 * The avatar number goes into the name of the sheet and into the name given to portraits, so it
 * has to differ from coat to coat.
 */
function coat(avatar: number, hide: Hide): Pictures {
  const sheet = mammoth(hide)
  // The windows start at (0, 184) for the head and (408, 0) for the ear. The foot points of the
  // two parts lie at (228, 438) and (498, 202) on the sheet, hence at (228, 254) and (90, 202)
  // within the windows. Moving the ear by (138, 52) brings its point to (228, 254) as well, and
  // the two fit. After a change to a window or to the position of either part this offset has to
  // be worked out again.
  const head = drawing(220, 236, place(cut(sheet, [0, 184, 200, 236])), place(cut(sheet, [408, 0, 80, 100]), 138, 52))
  return {
    [`res/spine/model/change/mount/1_${avatar}.png`]: sheet,
    ...portraits(`1_${avatar}`, head),
  }
}

/**
 * The spreads merge into one record, where a repeated number would silently replace the earlier
 * pictures.
 */
export default {
  ...coat(1, {
    hide: '#f7ead6',
    shade: '#d9b48c',
    toes: '#fff6e2',
    wool: '#d9b48c',
    blanket: '#ef5a48',
    seat: '#b9733f',
    ear: '#e98f78',
  }),
  ...coat(2, {
    hide: '#b98a5e',
    shade: '#8a5a38',
    toes: '#f3dcb4',
    wool: '#7a4a2a',
    blanket: '#4f8fe6',
    seat: '#7a4420',
    ear: '#e0987a',
  }),
  ...coat(3, {
    hide: '#cfe0f5',
    shade: '#8fa9d8',
    toes: '#ffffff',
    wool: '#f4f8ff',
    blanket: '#9a63e6',
    seat: '#5a4a9a',
    ear: '#f0a6c4',
  }),
  ...coat(4, {
    hide: '#ffe08a',
    shade: '#e3a23c',
    toes: '#fffbe6',
    wool: '#f08a2c',
    blanket: '#c93a34',
    seat: '#8a3428',
    ear: '#ff9a7a',
  }),
} satisfies Pictures
