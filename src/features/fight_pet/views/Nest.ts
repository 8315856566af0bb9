import { PetWord } from '../../../declarations/features/pets'
import { type Label, type Picture, type Point, tweenFrom, type UiNode, type With } from '../../../engine'
import { data, ShowPetModel, Word } from './screen_parts'

const POP_MS = 320
/** How much a pet grows while another is held over it, and how large one is in the hand. */
const HOVERED = 1.2
const LIFTED_SCALE = 0.55
const LIFTED_DEPTH = 11

/** A place in the collection where a pet sits: one of the nests, or the fighter's dais. */
export class Nest {
  /** The box wanders with a drag, and comes back here. */
  readonly home: Point
  private readonly model: UiNode
  private readonly scale: number
  private pet_id = 0

  constructor(
    readonly box: With<{ model: UiNode; color?: Picture; level?: Label }>,
    readonly ground: With<{ glow: UiNode }, Picture>,
  ) {
    this.home = { x: box.x, y: box.y }
    this.model = box.child('model')
    this.scale = this.model.scaleX
  }

  /** The point counts in the space of the box's parent; one on an edge is outside. */
  Holds({ x, y }: Point): boolean {
    const { home, box } = this
    return x > home.x && x < home.x + box.width && y > home.y && y < home.y + box.height
  }

  /** Whoever is in that slot now. With `pops` one that is new here jumps out. */
  Show(index: number, pops = false): void {
    const pet = data().GetPetInfoByIndex(index)
    const [badge, level] = [this.box.child('color'), this.box.child('level')]
    const is_other = this.pet_id !== (pet?.pet_id ?? 0)
    this.pet_id = pet?.pet_id ?? 0
    this.box.visible = !!pet
    ShowPetModel(this.model, this.pet_id)
    if (!pet) return
    if (badge) badge.skin = data().GetColorIcon(pet.pet_id)
    if (level) level.text = Word(PetWord.Level, pet.level + 1)
    if (pops && is_other)
      tweenFrom(this.model.children[0]!.scaleTo(1), { scaleX: 0.2, scaleY: 0.2 }, POP_MS, { ease: 'backOut' })
  }

  Lift(): void {
    this.box.depth = LIFTED_DEPTH
    this.model.scaleTo(LIFTED_SCALE)
    for (const part of this.box.children) part.visible = part === this.model
  }

  SetHovered(is_hovered: boolean): void {
    this.model.scaleTo(this.scale * (is_hovered ? HOVERED : 1))
  }

  /** It would take the pet in the hand. */
  SetGlowing(is_glowing: boolean): void {
    this.ground.child('glow').visible = is_glowing
  }

  /** As before any drag. */
  Rest(): void {
    this.box.moveTo(this.home.x, this.home.y).depth = 0
    this.SetHovered(false)
    this.SetGlowing(false)
    for (const part of this.box.children) part.visible = true
  }
}
