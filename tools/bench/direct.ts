import { Container, Matrix, NineSliceSprite, type Rectangle, Sprite } from 'pixi.js'
import { setClip } from '../../src/engine/pixi/clip'
import { PanelView } from '../../src/engine/pixi/panel-view'
import { type Quad, QuadsView } from '../../src/engine/pixi/quads-view'

/** How often each container has been moved or faded so far. */
export type Changes = Map<Container, number>

export function countChanges(node: Container, changes: Changes = new Map()): Changes {
  changes.set(node, node._didContainerChangeTick)
  for (const child of node.children) countChanges(child, changes)
  return changes
}

const matrix = new Matrix()

const clipOf = (node: Container) =>
  (node.effects?.find(({ pipe }) => pipe === 'rectClip') as { rect?: Rectangle } | undefined)?.rect

function pictureOf(node: Container): Container | null {
  if (!(node instanceof PanelView)) return node instanceof Sprite ? new Sprite(node.texture) : null
  const { texture, panelWidth: width, panelHeight: height } = node
  const { top: topHeight, right: rightWidth, bottom: bottomHeight, left: leftWidth } = node.edges
  return new NineSliceSprite({ texture, width, height, topHeight, rightWidth, bottomHeight, leftWidth })
}

/** Puts a sprite where the corners of a quad lie. */
function place(sprite: Sprite, { positions, texture }: Quad, base: Matrix): void {
  const { width, height } = texture
  const [x, y] = [positions[0]!, positions[1]!]
  matrix.set(
    (positions[2]! - x) / width,
    (positions[3]! - y) / width,
    (positions[6]! - x) / height,
    (positions[7]! - y) / height,
    x,
    y,
  )
  sprite.texture = texture
  sprite.setFromMatrix(matrix.prepend(base))
}

/**
 * The pictures on show as plain objects of PixiJS. All that stands still is flattened; only what is clipped, or has
 * moved since `before`, keeps a container. No picture comes or goes and no text changes, so it has the easier task.
 */
export class DirectCopy {
  readonly root = new Container()
  private readonly followers: (() => void)[] = []

  constructor(
    original: Container,
    private readonly before: Changes,
  ) {
    this.copy(original, this.root, new Matrix(), 1)
  }

  /** Moves what moves in the original. */
  follow(): void {
    for (const follow of this.followers) follow()
  }

  private copy(node: Container, into: Container, above: Matrix, alphaAbove: number): void {
    if (!node.visible || !node.renderable) return
    node.updateLocalTransform()
    const clip = clipOf(node)
    const moves = (this.before.get(node) ?? node._didContainerChangeTick) !== node._didContainerChangeTick
    const holder = clip || moves ? into.addChild(new Container()) : into
    const [base, alpha] =
      holder === into ? [node.localTransform.clone().prepend(above), alphaAbove * node.alpha] : [new Matrix(), 1]
    if (holder !== into) {
      let seen = -1
      const follow = () => {
        if (node.destroyed || seen === node._didContainerChangeTick) return
        seen = node._didContainerChangeTick
        node.updateLocalTransform()
        holder.setFromMatrix(matrix.copyFrom(node.localTransform).prepend(above))
        holder.alpha = alphaAbove * node.alpha
      }
      follow()
      if (moves) this.followers.push(follow)
      // The scissor is cheaper than the mask that PixiJS has for this.
      if (clip) setClip(holder, clip)
    }
    const picture = pictureOf(node)
    if (picture) Object.assign(holder.addChild(picture), { alpha }).setFromMatrix(base)
    if (node instanceof QuadsView) this.copyFigure(node, holder, base)
    for (const child of node.children) this.copy(child, holder, base, alpha)
  }

  private copyFigure(figure: QuadsView, into: Container, base: Matrix): void {
    const sprites = new Map(figure.quads.map(quad => [quad, into.addChild(new Sprite(quad.texture))]))
    let seen = -1
    this.followers.push(() => {
      if (figure.destroyed || seen === figure._didViewChangeTick) return
      seen = figure._didViewChangeTick
      figure.refresh()
      for (const [quad, sprite] of sprites) place(sprite, quad, base)
    })
  }
}
