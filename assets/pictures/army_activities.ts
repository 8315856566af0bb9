/*
 * Paints the night ground for the skills, the boss's lair, two slot frames and a set of icons,
 * keyed by file name. The sizes of both grounds come from shared constants, but LAIR.feet moves
 * only the three ovals of the platform; torches, rocks and cliffs have fixed coordinates and must
 * be moved by hand. Stars and sparks are scattered by multiplying and taking a remainder, so a
 * rebuild gives the same picture: star 5 stands at x 685 % 610 = 75 and y 14 + 265 % 130 = 19.
 * Skill icons follow the order of the skills list and are numbered from one.
 */
import { skills } from '../army/skills'
import { LAIR, SKILL_GROUND } from '../kit/army_activities'
import {
  box,
  campfire,
  cloud,
  dot,
  drawing,
  fitted,
  fluent,
  fluentAt,
  glowing,
  gradient,
  grass,
  group,
  hills,
  oval,
  path,
  pine,
  raised,
  rays,
  rock,
  sky,
  soft,
  sparkle,
} from '../kit/draw'
import { framedLand } from '../kit/draw/framed-land'
import { medalIcon } from '../kit/draw/named-icons'
import { skillIcon } from '../kit/draw/skill-icon'
import type { Pictures } from '../kit/recipe'
import { say } from '../kit/recipe'

/** The elders teach by the fire at night. */
const skillGround = framedLand(
  SKILL_GROUND,
  sky(SKILL_GROUND.width, 260, ['#23265a', '#4a4390', '#c9738a']),
  ...Array.from({ length: 22 }, (_, i) => sparkle((i * 137) % 610, 14 + ((i * 53) % 130), 2 + (i % 3), '#fff3d0')),
  hills('M-40,200 C110,140 220,190 320,184 C440,140 540,160 660,196 V340 H-40Z', ['#45477e', '#2e3560']),
  group('opacity=".5"', pine(24, 232, 1.2), pine(160, 218, 0.7), pine(452, 216, 0.8), pine(590, 234, 1.3)),
  hills('M-40,240 C140,212 470,212 660,240 V360 H-40Z', ['#4f7f52', '#2a5038']),
  glowing(305, 250, 150, '#ffc46a', 0.7),
  oval(305, 290, 110, 20, '#b98a55', 'opacity=".7"'),
  fitted(campfire(), 112, 305, 248),
)

/**
 * Gives the volcano and both side cliffs the same shading, so that they look like one kind of
 * rock. In the lair the volcano is painted first, then the lava, whose outline starts along the
 * same crater edge from (250,236) to (376,236), and the cliffs last, so that they overlap the
 * slopes. Moving the crater means changing both paths.
 */
const crag = (d: string, colors: string[]) => path(d, gradient(colors), soft(4, { light: 0.35 }))

/** A burnt hollow below the volcano. */
const lair = framedLand(
  LAIR,
  sky(LAIR.width, 480, ['#3a2358', '#a2466a', '#ffab5e']),
  group('opacity=".35"', cloud(90, 210, 0.9), cloud(540, 170, 0.8)),
  rays(313, 400, 460, 18, '#ffd9a0'),
  crag('M70,470 L250,236 Q313,252 376,236 L560,470Z', ['#6a3a58', '#4a2a44']),
  path(
    'M250,236 Q313,252 376,236 L398,266 L362,290 L340,268 L312,318 L286,272 L258,292 L230,264Z',
    gradient(['#ffe06a', '#f2572a']),
  ),
  glowing(313, 236, 110, '#ffb45e', 0.6),
  crag('M-30,500 L-30,250 L40,220 L84,320 L128,352 L170,500Z', ['#5c3a4e', '#38232f']),
  crag('M660,500 L660,230 L590,250 L548,340 L500,372 L462,500Z', ['#5c3a4e', '#38232f']),
  hills('M-40,470 C140,430 480,430 670,470 V840 H-40Z', ['#9a6644', '#4e3026'], 6, '#2a140c'),
  glowing(313, 430, 210, '#ffd08a', 0.45),
  oval(313, LAIR.feet + 12, 214, 50, '#4a3028'),
  oval(313, LAIR.feet, 214, 48, gradient(['#b9a08a', '#84695a']), soft(3)),
  oval(313, LAIR.feet - 2, 176, 34, 'none', 'stroke="#ffb45e" stroke-width="4" stroke-dasharray="22 14" opacity=".8"'),
  ...[58, 568].flatMap(x => [
    box(x - 7, 452, 14, 96, 6, gradient(['#a8683a', '#5a3218']), soft(1.5)),
    glowing(x, 432, 66, '#ffc46a', 0.8),
    fluentAt('fire', 62, x, 428),
  ]),
  rock(34, 590, 1.3),
  rock(596, 604, 1.1),
  fluentAt('bone', 46, 120, 612),
  grass(520, 622),
  ...Array.from({ length: 14 }, (_, i) =>
    dot(30 + ((i * 173) % 570), 190 + ((i * 97) % 290), 2 + (i % 2), '#ffcf7a', 'opacity=".8"'),
  ),
)

/**
 * The inner box is inset by 3 on all sides of the outer one, which leaves a dark rim. The selected
 * and unselected frames differ only in their colours, so exchanging one for the other shifts
 * nothing.
 */
const slot = (colors: string[]) =>
  drawing(
    104,
    108,
    group(raised(2), box(2, 2, 100, 100, 28, '#4e2a12')),
    box(5, 5, 94, 94, 25, gradient(colors), soft(2)),
  )

/** The army's skills, star tasks and boss. */
const pictures: Pictures = {
  ...Object.fromEntries(
    skills.map(({ sign, color }, i) => [`res/icon/army/skill_${i + 1}.png`, skillIcon(sign, color)]),
  ),
  'res/icon/army/kuang_select.png': slot(['#fff6c8', '#ffdb66', '#f0a52e']),
  'res/icon/army/kuang_unselect.png': slot(['#b56f38', '#7d4520']),
  'res/icon/army/skill_ground.png': skillGround,
  'res/icon/army/lair.png': lair,
  'army_activity/reel.png': fluent('scroll'),
  'army_activity/members.png': medalIcon(fluent('sports-medal'), say('成员榜', '成員榜', 'Members')),
  'army_activity/combat.png': medalIcon(fluent('trophy'), say('部落赛', '部落賽', 'Tribes')),
  'army_activity/damage.png': medalIcon(fluent('collision'), say('伤害榜', '傷害榜', 'Damage')),
}
export default pictures
