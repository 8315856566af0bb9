/*
 * Paints the pictures of activity themes from one record of style for each. For a theme,
 * `picturesOf` looks up its style, takes the measures from `pageOf`, and lets `hasWindow` decide
 * between a framed view and scenery that fills the screen. Stage, cards and banners are then built
 * from the same land, colours and mascots, which keeps a theme consistent. `themes` decides which
 * themes are drawn, and the export adds tabs, icons and plates that are shared between them.
 */
import {
  box,
  button,
  confetti,
  drawing,
  flipped,
  fluent,
  glowing,
  gold,
  gradient,
  group,
  ink,
  line,
  medalIcon,
  mix,
  oval,
  type PosterColors,
  path,
  plainIcon,
  plank,
  posterArt,
  posterTitle,
  raised,
  scene,
  soft,
  softScale,
  sparkle,
  sunburst,
} from '../kit/draw'
import { framedLand } from '../kit/draw/framed-land'
import { type Drawing, type Pictures, say, type Words } from '../kit/recipe'
import table from '../tables/config_activity_theme'
import { farmland, type Land, moonlitRing, river, riverside, theater, wings } from '../theme/lands'
import { DAY_CARD, hasWindow, pageOf, pictureOf, type Tab, WIDTH } from '../theme/layout'
import { themes } from '../theme/themes'

/**
 * What tells one theme's pictures from another's. `beside` is used only by themes without a
 * window; if it is left out there, the land itself continues at both sides.
 */
interface Style {
  /**
   * Called with a width, a height and the y of the horizon, so one function serves the stage, the
   * banners and the backdrop.
   */
  land: Land
  /** What is mirrored at its left and right, where it fills the screen. */
  beside?: [left: Land, right: Land]
  /**
   * Light first, then dark; the cards and boards unpack the pair in this order.
   */
  colors: PosterColors
  /** Its cards are tinted with this. */
  tint: string
  /** What stands in its banners: a large thing and a small one. */
  mascots: [string, string]
  /** The top and the side of what the role stands on. */
  dais: [string, string]
}

/**
 * Keyed by `theme_type`. A theme listed in `themes` needs an entry here, or `picturesOf` throws
 * when it unpacks the style. Theme 3 mirrors its wings for the right side, passing the width both
 * to draw them and to flip them, while theme 4 uses one riverside for both sides as it is.
 */
const styles: Record<number, Style> = {
  1: {
    land: farmland,
    colors: ['#9bdc62', '#3f8f24'],
    tint: '#e9b94a',
    mascots: ['tractor', 'sunflower'],
    dais: ['#ffe9a0', '#c98a22'],
  },
  2: {
    land: moonlitRing,
    colors: ['#7cc8ff', '#22388a'],
    tint: '#6aa8f5',
    mascots: ['crystal-ball', 'candle'],
    dais: ['#9fc4ff', '#34478f'],
  },
  3: {
    land: theater,
    beside: [wings, (w, ...size) => flipped(w, wings(w, ...size))],
    colors: ['#ff9db8', '#a81a48'],
    tint: '#f58aa8',
    mascots: ['teddy-bear', 'balloon'],
    dais: ['#ffe2ea', '#c42848'],
  },
  4: {
    land: river,
    beside: [riverside, riverside],
    colors: ['#7fdcb4', '#14705a'],
    tint: '#5fc49a',
    mascots: ['dragon', 'rice-ball'],
    dais: ['#b4e884', '#2f7a34'],
  },
}

/**
 * The first item becomes part of file names, and `kind` must be a key of `table.tab_name`, because
 * `capitalized` unpacks what is found there. The headline is the lettering of a banner, separate
 * from the name on the tab.
 */
const tabs: [tab: Tab, kind: number, icon: string, headline: Words][] = [
  ['task', 13, 'clipboard', say('庆典任务', '慶典任務', 'Festival Tasks')],
  ['gift', 14, 'wrapped-gift', say('庆典礼包', '慶典禮包', 'Festival Packs')],
  ['login', 15, 'spiral-calendar', say('每日签到', '每日簽到', 'Daily Sign-in')],
  ['draw', 16, 'four-leaf-clover', say('幸运抽奖', '幸運抽獎', 'Lucky Draw')],
]

/**
 * `part` is the share of the tint: 0.03 is nearly white paper, and 0.52, at the foot of a row's
 * heading, is about half tint.
 */
const pale = (tint: string, part: number) => mix('#fffdf8', tint, part)

/**
 * The darker box lies 4 lower than the tinted one and shows as a lower edge. With a height of 128
 * the tinted box ends at 124 and the pale face at 122. `parts` come last and are not clipped, so
 * they have to keep within the card themselves.
 */
const card = (w: number, h: number, tint: string, ...parts: string[]): Drawing =>
  drawing(
    w,
    h,
    box(0, 4, w, h - 4, 18, mix(tint, ink, 0.25)),
    box(0, 0, w, h - 4, 18, tint),
    box(2, 2, w - 4, h - 8, 16, gradient([pale(tint, 0.03), pale(tint, 0.2)])),
    ...parts,
  )

function dayCard({ tint, colors: [light, dark] }: Style): Drawing {
  const { width, height } = DAY_CARD
  // The heading ends in a point: its sides stop at y 116 and its middle reaches 138. The golden
  // line repeats these numbers to trace that edge, so both must change together. The tinted field
  // below starts at 146, 8 under the point.
  const head = `M2,116 V18 Q2,2 18,2 H${width - 18} Q${width - 2},2 ${width - 2},18 V116 L${width / 2},138Z`
  return card(
    width,
    height,
    tint,
    path(head, gradient([light, dark]), soft(2, { light: 0.5, dark: 0.25 })),
    line(`M3,116 L${width / 2},138 L${width - 3},116`, '#ffd97a', 4),
    sparkle(24, 26, 9) + sparkle(width - 22, 92, 7),
    box(22, 146, width - 44, 262, 20, tint, 'opacity=".2"'),
  )
}

/**
 * Returns markup for a round platform whose top lies at about `y`, the height of the feet. Its
 * side is an oval at y + 22 and a box from y - 2 down to that oval's middle, both 360 wide, which
 * together look like a short cylinder. The golden oval must follow to close it at the top, then
 * the coloured top and the shadow under the role.
 */
const dais = ({ dais: [top, side] }: Style, y: number) =>
  [
    group('opacity=".7"', sunburst(WIDTH / 2, y - 170, 330)),
    oval(WIDTH / 2, y + 36, 196, 46, '#1e1206', 'opacity=".28"'),
    oval(WIDTH / 2, y + 22, 180, 46, side),
    box(WIDTH / 2 - 180, y - 2, 360, 24, 0, side),
    oval(WIDTH / 2, y - 2, 180, 46, gradient(gold), soft(2)),
    oval(WIDTH / 2, y - 3, 170, 40, gradient([top, mix(top, side, 0.35)])),
    oval(
      WIDTH / 2,
      y - 3,
      132,
      29,
      'none',
      'stroke="#ffffff" stroke-width="3" stroke-dasharray="3 12" stroke-linecap="round"',
    ),
    oval(WIDTH / 2, y, 104, 17, '#1e1206', 'opacity=".16"'),
  ].join('')

/** The board of a window's title, between two of the theme's things. */
const titleBoard = ({ colors: [light, dark], mascots }: Style): Drawing =>
  drawing(
    520,
    120,
    path(
      'M40,44 H480 L456,76 L480,108 H40 L64,76Z',
      mix(dark, ink, 0.2),
      `stroke="${ink}" stroke-width="3" stroke-linejoin="round"`,
    ),
    group(raised(3), box(100, 22, 320, 80, 30, gradient(gold), soft(2))),
    box(107, 29, 306, 66, 24, gradient([mix(light, dark, 0.3), dark]), soft(2, { light: 0.4 })),
    posterArt(mascots[1], 100, 98, 58, -14),
    posterArt(mascots[1], 100, 422, 58, 14),
  )

/**
 * Collects the pictures of one theme under short names and turns these into full paths only at the
 * end. `name` is lettered only for a theme without a window; the others get a blank title board.
 */
function picturesOf(theme: number, name: Words): Pictures {
  const style = styles[theme]!
  const { land, beside = [land, land], colors, tint, mascots } = style
  const page = pageOf(theme)
  /** A window frames a piece of the land; on the full screen the land lies behind everything. */
  const view = (height: number, horizon: number, ...parts: string[]) =>
    hasWindow(theme)
      ? framedLand({ width: WIDTH, height }, land(WIDTH, height, horizon), ...parts)
      : drawing(WIDTH, height, ...parts)
  // The height of a banner and so the y of its lower edge. Things in it are placed upwards from
  // here, so they keep their distance from the edge if the height changes.
  const foot = page.banner
  // A theme gets either the title board and ornament or the three backdrops and its lettered name,
  // never both sets. The stage has its horizon 130 above the feet, so the platform stands on the
  // ground and not against the sky.
  const own: Pictures = {
    bg2: softScale(view(page.stage, page.feet - 130, dais(style, page.feet))),
    kuang1: card(120, 128, tint),
    row_head: drawing(
      80,
      46,
      path('M0,46 V16 Q0,0 16,0 H64 Q80,0 80,16 V46Z', gradient([pale(tint, 0.3), pale(tint, 0.52)])),
    ),
    list_frame_1: dayCard(style),
    ...(hasWindow(theme)
      ? { title_bg: titleBoard(style), ornament: fluent(mascots[0], { size: 110 }) }
      : {
          backdrop: scene(750, 1668, land(750, 1668, 640)),
          backdrop_left: scene(750, 1668, beside[0](750, 1668, 640)),
          backdrop_right: scene(750, 1668, beside[1](750, 1668, 640)),
          name: posterTitle(name, colors, { width: 520, isCentred: true }),
        }),
  }
  // The gap in the pattern skips `kind`. The `draw` tab gets neither a banner nor its lettering
  // here.
  for (const [tab, , icon, headline] of tabs.filter(([tab]) => tab !== 'draw')) {
    own[`banner_text_${tab}`] = posterTitle(headline, colors)
    // The icon comes after the mascot because they overlap: before tilting, the mascot, 170 wide
    // around 560, begins at 475, while the icon, 104 wide around 452, reaches 504.
    own[`bg_${tab}`] = view(
      foot,
      foot - 70,
      glowing(530, foot - 90, 150),
      posterArt(mascots[0], 170, 560, foot - 94),
      posterArt(icon, 104, 452, foot - 62, -10),
    )
  }
  // `pictureOf` adds the theme to the name, which lets the results for several themes be merged in
  // one table.
  return Object.fromEntries(Object.entries(own).map(([file, picture]) => [pictureOf(theme, file), picture]))
}

/**
 * A diamond of 32 by 44 drawn around the origin, so that `translate` puts its middle on a corner
 * of the frame.
 */
const JEWEL = 'M0,-22 L16,0 L0,22 L-16,0Z'
/** The second theme's window: night in a silver rim. */
const nightFrame = drawing(
  300,
  300,
  box(0, 0, 300, 300, 48, '#0a1040'),
  box(3, 3, 294, 292, 45, gradient(['#eaf6ff', '#9fc0f0', '#6a86d0']), soft(3, { shade: '#101a56' })),
  box(12, 12, 276, 274, 37, '#22388a'),
  box(19, 19, 262, 260, 31, '#7fe6ff'),
  box(22, 22, 256, 254, 28, '#17246b'),
  ...[24, 276].flatMap(x =>
    [24, 274].map(y =>
      path(
        JEWEL,
        gradient(['#ffffff', '#58c8ff', '#2f68dd']),
        `stroke="#0a1040" stroke-width="3" stroke-linejoin="round" transform="translate(${x} ${y})"`,
      ),
    ),
  ),
)

/**
 * The boxes start 30 above the picture, so their upper corners are cut off and the tab seems to
 * hang from the edge. The picture stays 88 high whatever `height` is: at 88 the tab fills it, at
 * 78 it ends 10 higher.
 */
const hangingTab = (fill: Parameters<typeof gradient>[0], height: number) =>
  drawing(152, 88, box(0, -30, 152, height + 30, 24, ink), box(3, -30, 146, height + 24, 21, gradient(fill), soft(2)))

/** As the tabs of other windows are written. */
const capitalized = ({ en, ...chinese }: Words): Words => ({ ...chinese, en: en.charAt(0).toUpperCase() + en.slice(1) })

/**
 * The order decides on equal names: later themes replace earlier ones, and the entries below
 * replace both. `img_tab` passes the button's `.svg`, since `drawing` takes markup as its parts.
 */
export default {
  ...Object.assign({}, ...themes.map(({ theme_type, name }) => picturesOf(theme_type, name))),
  [pictureOf(2, 'img_bg')]: nightFrame,
  'activity_theme/btn_1.png': hangingTab(gold, 88),
  'activity_theme/btn_2.png': hangingTab(['#fffdf5', '#fbecc9', '#e0bd80'], 78),
  'activity_theme/icon_draw_pool.png': medalIcon(fluent('confetti-ball'), say('奖池', '獎池', 'Prizes')),
  'activity_theme/records.png': fluent('scroll'),
  'activity_theme/icon_draw_record.png': medalIcon(fluent('scroll'), say('记录', '紀錄', 'History')),
  'activity_theme/veil.png': drawing(60, 60, box(0, 0, 60, 60, 18, '#2e1a0c', 'opacity=".22"')),
  'activity_theme_bg/shelf.png': plank(200, 132, 24),
  'activity_theme_bg/img_tab.png': drawing(
    140,
    116,
    button('gold', 140, 116).svg,
    group('opacity=".7"', confetti(130, 70, 6)),
  ),
  'activity_theme_bg/jiugong_63.png': drawing(140, 116, box(0, 0, 140, 116, 26, '#3d2311', 'opacity=".55"')),
  ...Object.fromEntries(
    tabs.map(([tab, kind, icon]) => [
      `activity_theme_bg/btn_${tab}.png`,
      plainIcon(fluent(icon), capitalized(table.tab_name[kind]!), [132, 108], 84, 22),
    ]),
  ),
} satisfies Pictures
