import { SetLabelStringEx } from '../../core/text/TextMarkup'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, Label, Picture, type UiNode } from '../../engine'
import { FitText } from '../layout/FitText'

const ATLAS = 'role_title_res/'
const NO_LEVEL = -1
const SIZE = 18
const TOP = 8
const LEFT = 25
/** With a level the plate makes room for the crest, which hangs over its corner. */
const LEFT_OF_LEVEL = 30
/** First of the colours in which titles are written, by quality. */
const COLORS = 20000

/** The badge of a role's title: a plate with its name and, if it has one, its level. */
export class RoleTitleObject extends Picture {
  private readonly img_level = new Picture()
  private readonly lab_name = assign(new Label(), { width: 100, height: 33, align: 'center', valign: 'middle' })

  constructor(parent_node: UiNode | null, title_id: number, level = NO_LEVEL, size = SIZE) {
    super()
    if (!parent_node) return
    this.add(this.img_level).add(this.lab_name)
    parent_node.add(this)
    this.ChangeRoleTitleInfo(title_id, level, size)
  }

  /** A title that the tables lack has no badge. */
  ChangeRoleTitleInfo(title_id: number, level = NO_LEVEL, size = SIZE): void {
    const config = PublicClass.RoleTitleCtrl.GetInstance().GetData().GetTitleConfig(title_id)
    this.visible = !!config
    if (!config || !this.parent) return
    const { quality, name, pos_fix: [dx, dy] = [0, 0] } = config
    const has_level = level >= 0
    this.skin = `${ATLAS}quality${quality}.png`
    this.left = (has_level ? LEFT_OF_LEVEL : LEFT) - dx
    this.top = TOP - dy
    this.img_level.visible = has_level
    if (has_level) this.img_level.skin = `${ATLAS}${level}.png`
    this.img_level.moveTo(dx - 30, dy - 8)
    this.lab_name.moveTo(dx + (has_level ? 30 : 26), dy + 1)
    SetLabelStringEx(this.lab_name, `{c${COLORS + quality}}{s${size}}${name}`)
    FitText(this.lab_name)
  }
}

/**
 * Shows a title in a place that holds nothing else, on the badge that stands there already if there is one. Tells
 * whether there is such a title.
 */
export function ShowTitleBadge(place: UiNode, title_id: number, level = NO_LEVEL, size = SIZE): boolean {
  const badge = place.children[0] as RoleTitleObject | undefined
  if (!badge) return new RoleTitleObject(place, title_id, level, size).visible
  badge.ChangeRoleTitleInfo(title_id, level, size)
  return badge.visible
}
