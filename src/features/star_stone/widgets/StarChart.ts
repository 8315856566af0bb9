/*
 * Draws one star map onto nodes of a scene. The hole pictures stay and are filled anew for another
 * map, while the beams between them are destroyed and rebuilt. Show has to come first, as it lays
 * out the map that Highlight reads; it then fades each beam to a brightness given by the stones at
 * its ends. Beams follow the order of the map's lines, and hole pictures and highlights that of
 * its hole list, so one index serves both sides.
 */
import type { StarStoneMainViewScene } from '../../../../generated/scenes'
import type { StarMapConfig } from '../../../declarations/features/star_maps'
import type { Hole } from '../../../declarations/features/star_stones'
import { assign, Picture, tween, type UiNode } from '../../../engine'
import { SetIcon } from '../../../ui/resources/Icon'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { ICONS } from './screen_parts'

const HOLE_MIDDLE = 30
const TWINKLE = 'ui_xingkong'
const HIGHLIGHT = 'ui_fuwenbiankuang'
/** The highlight's animation, by shape. */
const HIGHLIGHTS = ['', 'liubian', 'sibian', 'sanjiao', 'lingxing']
/** How a line shines with no, one and two stones at its ends. */
const BRIGHTNESS = [0, 0.4, 1]
const LIGHTING_MS = 400

const MiddleOf = ([, , { axis_x, axis_y }]: Hole) => ({ x: axis_x + HOLE_MIDDLE, y: axis_y + HOLE_MIDDLE })

function MakeBeam(from: Hole, to: Hole): Picture {
  const [start, end] = [MiddleOf(from), MiddleOf(to)]
  const [dx, dy] = [end.x - start.x, end.y - start.y]
  // From (30, 30) to (30, 130), dx is 0 and dy is 100: a beam 100 long, turned by 90 degrees about
  // its start.
  const course = { ...start, width: Math.hypot(dx, dy), rotation: (Math.atan2(dy, dx) * 180) / Math.PI }
  return assign(new Picture(), { skin: 'star_stone/beam.png', height: 20, anchorY: 0.5, alpha: 0 }, course)
}

/** A star map on a `starChart` of the scenes: its sky, its holes, and the lines that its stones light. */
export class StarChart {
  private map: StarMapConfig | null = null
  private readonly beams: UiNode
  private readonly holes: readonly Picture[]
  private readonly highlights: EffectHolder[]

  constructor(private readonly sky: StarStoneMainViewScene['img_map_bg']) {
    this.beams = sky.child('beams')
    this.holes = sky.child('holes').children
    this.highlights = this.holes.map(hole => {
      const highlight = new EffectHolder().moveTo(HOLE_MIDDLE, HOLE_MIDDLE)
      hole.add(highlight)
      return highlight
    })
    const twinkle = new EffectHolder()
    sky.add(twinkle, 0)
    twinkle.Play(TWINKLE, effect => effect.play(TWINKLE, true))
  }

  /** `levels` has more than 0 for each hole with a stone. */
  Show(map: StarMapConfig, levels: readonly number[] = []): void {
    // Compared by identity: showing the same map again keeps its beams and only changes their
    // brightness.
    if (map !== this.map) this.LayOut(map)
    for (const [index, ends] of map.lines.entries()) {
      // A hole that is missing from `levels` counts as empty. With levels [3, 0], a line between
      // holes 0 and 1 has one stone and gets 0.4.
      const alpha = BRIGHTNESS[ends.filter(hole => levels[hole]).length]!
      tween(this.beams.children[index]!, { alpha }, LIGHTING_MS)
    }
  }

  /** Marks the holes of a shape; without one, none. */
  Highlight(shape = 0): void {
    for (const [index, highlight] of this.highlights.entries()) {
      if (this.map?.hole_list[index]?.[0] !== shape) highlight.clear()
      else highlight.Play(HIGHLIGHT, effect => effect.play(HIGHLIGHTS[shape]!, true))
    }
  }

  private LayOut(map: StarMapConfig): void {
    this.map = map
    SetIcon(this.sky, map.bg_path)
    for (const [index, icon] of this.holes.entries()) {
      const [shape, , place] = map.hole_list[index] ?? []
      // Pictures beyond the map's hole list have no place and are hidden.
      icon.visible = !!place
      if (place) SetIcon(icon.moveTo(place.axis_x, place.axis_y), `${ICONS}/hole_type_${shape}.png`)
    }
    // Walks a copy, since destroying beams changes the live list of children.
    for (const beam of [...this.beams.children]) beam.destroy()
    for (const [from, to] of map.lines) this.beams.add(MakeBeam(map.hole_list[from]!, map.hole_list[to]!))
  }
}
