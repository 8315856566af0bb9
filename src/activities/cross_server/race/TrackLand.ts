import type { RaceActivityMainViewScene } from '../../../../generated/scenes'
import { assign, Picture, type Point, randomInt, type UiNode } from '../../../engine'
import { ScreenAdaptation } from '../../../ui/layout/ScreenAdaptation'
import { Puppet } from '../Puppet'

const TILE = 750
/** How fast the far and the near land pass, against the ground. */
const PARALLAX = { far: 0.25, near: 1.35 }
const AUDIENCE = ['wnkp_zhujue', 'wnkp_monkey', 'wnkp_chefu', 'wnkp_zhujue', 'wnkp_monkey', 'wnkp_chefu']
const IDLES = ['stat', 'stat2', 'stat3']
/** A spectator leaves the window by so much before it comes round again. */
const OFFSTAGE = 70

const Wrap = (value: number, span: number) => ((value % span) + span) % span

/** The garden that passes behind the racers, as wide as the window, and its spectators. */
export class TrackLand {
  /** The window's left edge. */
  readonly left: number
  private readonly width: number
  private readonly layers: [layer: UiNode, pace: number][]
  private readonly audience: Puppet[]

  constructor(private readonly scene: UiNode & RaceActivityMainViewScene) {
    const { box_sky, box_far, box_fence, box_lanes, box_near, box_board, box_audience } = scene
    const [from, to] = ScreenAdaptation.GetScreenSpecialPoints(scene) as [Point, Point]
    this.left = Math.min(0, from.x)
    this.width = TILE - 2 * this.left
    this.layers = [
      [box_far, PARALLAX.far],
      [box_fence, 1],
      [box_lanes, 1],
      [box_near, PARALLAX.near],
    ]
    for (const [layer] of this.layers) this.Repeat(layer, this.width + TILE)
    for (const still of [box_sky, box_board]) assign(still, { x: this.left, width: this.width })
    const above = Math.max(0, box_sky.y - from.y)
    assign(box_sky, { y: box_sky.y - above, height: box_sky.height + above })
    box_board.height = Math.max(box_board.height, to.y - box_board.y)
    this.audience = AUDIENCE.map(name => new Puppet(name))
    for (const figure of this.audience) box_audience.add(figure)
    this.UpdateAudienceStat()
  }

  ScrollTo(scroll: number): void {
    const { left, audience } = this
    for (const [layer, pace] of this.layers) layer.x = left - Wrap(scroll * pace, TILE)
    this.scene.box_lines.x = -scroll
    const span = this.width + 2 * OFFSTAGE
    for (const [place, figure] of audience.entries()) {
      figure.x = left - OFFSTAGE + Wrap((span * (place + 0.8)) / audience.length - scroll, span)
    }
  }

  UpdateAudienceStat(): void {
    for (const figure of this.audience) figure.KeepPlaying(IDLES[randomInt(0, IDLES.length)]!)
  }

  /** The scene has one tile in each layer. A pixel of overlap hides the seams. */
  private Repeat(layer: UiNode, width: number): void {
    const first = layer.children[0] as Picture
    first.width = TILE + 1
    for (let x = TILE; x < width; x += TILE) {
      layer.add(assign(new Picture(), { skin: first.skin, x, width: first.width }))
    }
  }
}
