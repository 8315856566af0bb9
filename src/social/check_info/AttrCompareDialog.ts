/*
 * Shows two roles' attributes side by side in a list. InitUI writes the headings and names ShowRow
 * as the list's renderer; UpdateView pairs the player's attributes with the subject's through
 * Compare, and the resulting rows reach ShowRow as each cell's item.
 */
import type { AttrCompareDialogScene } from '../../../generated/scenes'
import { Lan } from '../../core/text/Language'
import { PublicClass } from '../../declarations/PublicClass'
import { type Cell, Handler, type Label, type Picture } from '../../engine'
import type { AttributeSecond } from '../../role/AttributeSecond'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { WriteMarked } from '../../ui/layout/FitText'
import type { CheckInfoData } from './CheckInfoData'
import { InspectionDialog } from './InspectionDialog'
import { Compare, type Comparison, SEPARATOR } from './summaries'

/**
 * Numbers of texts, counted on from 1000, so Own is 1001 and HigherValue 1005. A new entry in the
 * middle would shift those after it.
 */
enum Word {
  Title = 1000,
  Own,
  Other,
  Name,
  Value,
  HigherValue,
}

type Row = Cell<Comparison> &
  Record<'line_img' | 'compare_img', Picture> &
  Record<'attr_name_lab' | 'left_attr_lab' | 'right_attr_lab', Label>

/**
 * Merges with the class of the same name, which gets the scene's nodes as typed members without
 * declaring fields.
 */
export interface AttrCompareDialog extends AttrCompareDialogScene {}
/** All attributes of the player's role beside those of another. */
export class AttrCompareDialog extends InspectionDialog<AttributeSecond> {
  constructor(data: CheckInfoData) {
    super('AttrCompareDialog', data)
  }

  override InitUI(): void {
    WriteMarked(this.title_lab, Lan(Word.Title))
    WriteMarked(this.left_lab, Lan(Word.Own))
    WriteMarked(this.right_lab, Lan(Word.Other))
    this.attr_list.render = new Handler(this, ShowRow)
  }

  protected override UpdateView(): void {
    this.attr_list.items = Compare(PublicClass.MainRoleInfo.GetInstance().GetMainRoleAttrSecBase(), this.subject)
  }
}

/**
 * A separator row shows its line and hides the three texts. An own value of 120 against 100 gets
 * arrow 2 and the wording for a higher value; 80 against 100 gets arrow 1 and the plain wording;
 * equal values get no arrow.
 */
function ShowRow(row: Row): void {
  const { attr_id, left_attr, right_attr } = row.item
  const util = CommonAttrUtil.GetInstance()
  const is_higher = left_attr > right_attr
  row.line_img.visible = attr_id === SEPARATOR
  row.attr_name_lab.visible = row.left_attr_lab.visible = row.right_attr_lab.visible = attr_id !== SEPARATOR
  row.compare_img.visible = left_attr !== right_attr
  row.compare_img.skin = `rsl_img/arrow1-${is_higher ? 2 : 1}.png`
  WriteMarked(row.attr_name_lab, Lan(Word.Name, util.GetAttrName(attr_id)))
  WriteMarked(
    row.left_attr_lab,
    Lan(is_higher ? Word.HigherValue : Word.Value, util.GetAttrValueShowStr(attr_id, left_attr)),
  )
  // The other role's value keeps the plain wording even where it is the higher one.
  WriteMarked(row.right_attr_lab, Lan(Word.Value, util.GetAttrValueShowStr(attr_id, right_attr)))
}
