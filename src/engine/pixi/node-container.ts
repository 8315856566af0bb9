import { Container, type ContainerChild, type Matrix, UPDATE_COLOR } from 'pixi.js'

/** Holds a node's own drawing and, above it, the containers of its children; the node alone knows where it stands. */
export class NodeContainer extends Container {
  /** That of the node above, also while this one is hidden and out of the drawing. */
  home: NodeContainer | null = null

  constructor(private readonly place: (matrix: Matrix) => void) {
    super()
  }

  override updateLocalTransform(): void {
    this.place(this.localTransform)
  }

  /** Puts drawing above the other drawing and below the children. */
  override addChild<U extends ContainerChild[]>(...views: U): U[0] {
    for (const view of views) this.addChildAt(view, view.parent === this ? this.drawings - 1 : this.drawings)
    return views[0] as U[0]
  }

  /** Puts a child node's container at its place among the other children. */
  addNode(container: NodeContainer, index: number): void {
    this.addChildAt(container, this.drawings + index)
  }

  /** Begins or ends being a group of its own. */
  setGroup(isGroup: boolean): void {
    if (isGroup === this.isRenderGroup) return
    // Out of the drawing, PixiJS would leave the children tied to the group that it now hands to another branch.
    this.renderGroup?.removeChildren(this.children)
    this.isRenderGroup = isGroup
    // Nor would it pass the alpha from above on to them again.
    this._updateFlags |= UPDATE_COLOR
  }

  private get drawings(): number {
    const first = this.children.findIndex(view => view instanceof NodeContainer)
    return first < 0 ? this.children.length : first
  }
}
