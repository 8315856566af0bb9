import { inks } from '../../declarations/presentation'
import { assign, Label, type UiNode } from '../../engine'
import { ShowPair } from './ShowPair'

type Place = readonly [x: number, y: number]

const WIDTH = 187
const HEIGHT = 22
const SIZE = 20

const AddLabel = (parent: UiNode, [x, y]: Place, props: Partial<Label>): Label => {
  const label = assign(new Label(), { x, y, width: WIDTH, height: HEIGHT, touch: 'none' }, props)
  parent.add(label)
  return label
}

/** A name at the left and its value at the right, made when first shown. Long names make both smaller. */
export class AttributePair {
  private readonly title: Label
  private readonly value: Label

  constructor(parent: UiNode, place: Place) {
    this.title = AddLabel(parent, place, { align: 'left', valign: 'middle', color: inks.onWell })
    this.value = AddLabel(parent, place, { align: 'right', valign: 'middle', color: inks.first })
  }

  Show(title: string, value: string | number): void {
    this.visible = true
    ShowPair(this.title, this.value, [title, value], WIDTH, SIZE)
  }

  set visible(visible: boolean) {
    this.title.visible = this.value.visible = visible
  }
}

/** What a special attribute does, below its name. */
export function AddDescription(parent: UiNode, place: Place): Label {
  const look = { height: 40, wrap: true, leading: 4, size: 18, color: inks.onWell }
  return AddLabel(parent, place, look)
}
