import type { NodeEvent } from '../../../engine'
import type { Nest } from './Nest'

/** A finger that taps is never quite still. */
const SLACK = 10

export interface DragRules {
  /** Whether a pet may be let go over it. */
  IsOpen(nest: Nest): boolean
  /** Whether it lights up while that pet is held. */
  IsPartner(held: Nest, other: Nest): boolean
  OnTap(nest: Nest): void
  OnDrop(held: Nest, target: Nest): void
}

/** Taps and drags on the pets. However a drag ends, every box is back in its place; only a release on a nest counts. */
export class PetDrag {
  private held: Nest | null = null
  private is_lifted = false

  constructor(
    private readonly nests: readonly Nest[],
    private readonly rules: DragRules,
  ) {
    for (const nest of nests) {
      nest.box.on('press', this, this.OnPress, nest)
      nest.box.on('drag', this, this.OnDrag, nest)
      nest.box.on('release', this, this.OnRelease, nest)
      nest.box.on('drop', this, this.PutBack)
      nest.box.on('tap', this, () => this.is_lifted || rules.OnTap(nest))
    }
  }

  /** Ends the drag of that pet, or of any. */
  Cancel(nest = this.held): void {
    if (nest === this.held) nest?.box.stopDrag()
  }

  private OnPress(nest: Nest): void {
    if (this.held) return
    this.held = nest
    this.is_lifted = false
    nest.box.startDrag()
  }

  private OnDrag(held: Nest, event: NodeEvent): void {
    const { box, home } = held
    if (!this.is_lifted && Math.hypot(box.x - home.x, box.y - home.y) < SLACK) return
    this.is_lifted = true
    held.Lift()
    const target = this.FindTarget(held, event)
    for (const nest of this.nests) {
      if (nest === held) continue
      nest.SetHovered(nest === target)
      nest.SetGlowing(nest === target || this.rules.IsPartner(held, nest))
    }
  }

  private OnRelease(nest: Nest, event: NodeEvent): void {
    const target = nest === this.held && this.is_lifted && this.FindTarget(nest, event)
    if (!target) return
    nest.box.stopDrag()
    this.rules.OnDrop(nest, target)
  }

  private PutBack(): void {
    this.held = null
    for (const nest of this.nests) nest.Rest()
  }

  private FindTarget(held: Nest, { x, y }: NodeEvent): Nest | undefined {
    const point = held.box.parent!.toLocal(x, y)
    return this.nests.find(nest => nest !== held && nest.Holds(point) && this.rules.IsOpen(nest))
  }
}
