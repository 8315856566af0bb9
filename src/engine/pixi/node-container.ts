import { Container, type ContainerChild, type Matrix } from 'pixi.js'

/** Holds a node's own drawing and, above it, the containers of its children; the node alone knows where it stands. */
export class NodeContainer extends Container {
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

  private get drawings(): number {
    const first = this.children.findIndex(view => view instanceof NodeContainer)
    return first < 0 ? this.children.length : first
  }
}
