/*
 * Draws the part that the tool tabs share, then hands over to each tab's own ShowTab. The chosen
 * tool is an index from 0 that picks the button, the level row and the picture alike. A choice is
 * stored here, passed to the window for the other tabs, and followed by a redraw. Subclasses put
 * their own drawing in ShowTab and take their attribute rows from GetGrowths.
 */
import type { PetToolsAptitudeViewScene, PetToolsUpgradeViewScene } from '../../../../../generated/scenes'
import { LodgeWord } from '../../../../declarations/features/lodge'
import type { Picture, With } from '../../../../engine'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { UICreater } from '../../../../ui/base/UICreater'
import { WriteWithin } from '../../../../ui/layout/FitText'
import { ShowQualityName } from '../../../../ui/QualityName'
import { SetIcon } from '../../../../ui/resources/Icon'
import { type Growth, WriteInRow } from '../../../../ui/widgets/GrowthRows'
import type { CommonBGView } from '../../../../ui/windows/CommonBGView'
import { ctrl, data } from '../../screen_parts'
import { GetAttrName, GetBasicConfig, GetHuntAttrValueShowStr, GetToolsName } from '../../tables'
import { Say } from '../parts'

const NAME_SIZE = 26

/**
 * May give nothing when the window is not open, so callers use optional chaining.
 */
export const GetToolsWindow = () => UICreater.GetOpenedView<CommonBGView>('pet_tools_tab_view')

/** The head that all three tabs have. */
export interface PetToolsView
  extends Pick<PetToolsUpgradeViewScene, keyof PetToolsUpgradeViewScene & keyof PetToolsAptitudeViewScene> {}

/** A tab of the tools window. The tool that is chosen in one is chosen in all. */
export abstract class PetToolsView extends H5BaseView {
  protected tool = 0

  /**
   * Only stores the tool; what is on screen changes with the next UpdateView. Without an argument
   * the first tool is chosen.
   */
  SetSubData(tool = 0): void {
    this.tool = tool
  }

  override InitUI(): void {
    for (const [tool, button] of this.box_tools.children.entries()) {
      WriteInRow(button, 'name', GetToolsName(tool))
      this.TapAnytime(button, () => this.Select(tool))
    }
    this.UpdateView()
  }

  UpdateView(): void {
    // The first two columns of a level row are stage and level. A tool without a row shows 0 for
    // both.
    const [stage = 0, level = 0] = data().GetToolsLevelConfig(this.tool) ?? []
    for (const [tool, button] of this.box_tools.children.entries()) ShowTool(button, tool)
    ShowTool(this.box_chosen, this.tool)
    ShowQualityName(this.lbl_name, stage, NAME_SIZE, GetToolsName(this.tool))
    WriteWithin(this.lbl_level, Say(LodgeWord.ToolLevel, stage, level))
    this.img_select.moveTo(...(GetBasicConfig('building').select_pos[this.tool] ?? [0, 0]))
    this.ShowTab()
  }

  protected abstract ShowTab(): void

  /** The chosen tool's attributes now and at its next level. */
  protected GetGrowths(): Growth[] {
    const level = data().GetToolsLevel(this.tool)
    // The longer list sets the rows. If level 10 has two attributes and level 11 has three, the
    // third row shows "0" now and its value next. At the last level there is no next row, so the
    // current attributes stay and the right column says Top.
    const [now = [], next = []] = [level, level + 1].map(one => data().GetToolsLevelConfig(this.tool, one)?.[3])
    return (next.length > now.length ? next : now).map(([attr], line) => [
      GetAttrName(attr),
      now[line] ? GetHuntAttrValueShowStr(...now[line]) : '0',
      next[line] ? GetHuntAttrValueShowStr(...next[line]) : Say(LodgeWord.Top),
    ])
  }

  private Select(tool: number): void {
    this.tool = tool
    // One entry for each of the three tabs, all the same, so whichever is opened next starts with
    // this tool.
    GetToolsWindow()?.SetSubData([tool, tool, tool])
    this.UpdateView()
  }
}

function ShowTool(box: With<{ frame: Picture; tool: Picture }>, tool: number): void {
  SetIcon(box.child('frame'), ctrl().GetFrame(data().GetToolsLevelConfig(tool)?.[0] ?? 0))
  // Tools count from 0 and their pictures from 1: tool 0 uses pet/tool1.png.
  SetIcon(box.child('tool'), `pet/tool${tool + 1}.png`)
}
