/*
 * Lays out the general settings: two cards for sound, a centred row of service buttons and the
 * version at the foot.
 */
import type { Scene } from '../../kit/recipe'
import { card, node, picture, text, tickBox } from '../../kit/scene'

const [width, margin] = [674, 10]
const track = 300

/** The switch and the volume of one kind of sound. */
const volume = (name: string, y: number): Scene =>
  card(
    { x: margin, y, width: width - 2 * margin, height: 96 },
    picture(`setting/${name}.png`, { x: 16, y: 16 }),
    text.name('', { var: `${name}_lab`, x: 92, width: 120, height: 94, align: 'left' }),
    tickBox({ var: `btn_${name}`, x: 220, y: 28 }, { var: `${name}_gou` }),
    node(
      { var: `hslider_${name}`, x: 312, y: 38, width: track, height: 24 },
      picture('rsl_img/track.png', { width: track, height: 24 }, '0,12,0,12'),
      picture('rsl_img/bar-green.png', { name: 'progress', x: 2, y: 2, height: 20 }, '0,10,0,10'),
      picture('setting/knob.png', { name: 'bar', y: 13, anchorX: 0.5, anchorY: 0.5, hitRect: [-14, -14, 74, 74] }),
      text.onWood('', { name: 'num', y: -42, width: 60, height: 30, anchorX: 0.5, visible: false }),
    ),
  )

/**
 * A name gives both the `var` and the picture of its button, so the two must match. The row takes
 * 4 * 110 + 3 * 40 = 560 and is centred by the hbox.
 */
const services = ['gonggao', 'kefu', 'duihuan', 'huiyuan']

/**
 * The names passed to `volume` become pictures and `var` names: "music" gives `music_lab`,
 * `btn_music`, `music_gou` and `hslider_music`. The knob and the green bar get no `x` or width to
 * match a volume here, so a slider shows its true state only once those are set.
 */
export default node(
  { width, height: 404 },
  volume('music', 12),
  volume('sound_effect', 122),
  {
    type: 'hbox',
    centerX: 0,
    y: 238,
    space: 40,
    children: services.map(name => ({
      type: 'button',
      var: `btn_${name}`,
      skin: `setting/${name}.png`,
      width: 110,
      height: 119,
    })),
  },
  text.note('', { var: 'lab_version', y: 364, width, height: 32, size: 20 }),
)
