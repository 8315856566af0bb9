/*
 * Lets the player pick one owned mount to be consumed by another and shows what both give before
 * the request goes out. The growing mount's index is handed in first, because setup draws that
 * mount and asks the data for its candidates. Choose is the one path that redraws, so a tap on a
 * cell, the first showing and the time after a swallow all pass through it. The request leaves
 * from Swallow, while UpdateView handles the result by comparing the freshly drawn lines with
 * those drawn before.
 */
import type { MountSwallowViewMountListCell, MountSwallowViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { BaseEventType } from '../../declarations/events'
import { type MountInfo, MountReqType, MountWord, NONE } from '../../declarations/features/mounts'
import { Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { Glow } from '../../ui/widgets/Glow'
import { ShowReady } from '../../ui/widgets/ShowReady'
import type { MountCtrl } from './MountCtrl'
import type { MountData } from './MountData'
import { type AttrLine, IsMountMaxAttr, MountLines } from './mount_attrs'
import { AttrName, Plinth, Say, ShowAttrLines, ShowStall } from './screen_parts'

const COLUMNS = 5

export interface MountSwallowView extends MountSwallowViewScene {}
/** One mount grows by another, which is gone afterwards. */
export class MountSwallowView extends H5BaseView {
  private mount_index = NONE
  /**
   * An index by which the data finds a mount, not a position in the list; NONE while nothing is
   * chosen.
   */
  private swallow_mount_index = NONE
  /** What the growing mount gave when it was last drawn. */
  private shown_lines: AttrLine[] = []
  private fed_plinth!: Plinth
  private readonly glow = new Glow()

  constructor(
    private readonly ctrl: MountCtrl,
    private readonly data: MountData,
  ) {
    super('MountSwallowView')
  }

  /**
   * Has to run before InitUI, which draws the growing mount's plinth once and passes this index on
   * through Choose.
   */
  SetSubData(mount_index: number): void {
    this.mount_index = mount_index
  }

  override InitUI(): void {
    const { data } = this
    SetLabelString(this.lb_title1, data.GetWords(MountWord.Grows))
    SetLabelString(this.lb_title2, data.GetWords(MountWord.IsFed))
    SetLabelString(this.lb_bag, data.GetWords(MountWord.ChooseFed))
    SetLabelString(this.lb_no_mount, data.GetWords(MountWord.NothingToFeed))
    SetButtonTextIcon(this.btn_swallow, Caption.AbsorbMount)
    new Plinth(this.old_bg).Show(data.GetMountInfoByMountIndex(this.mount_index)?.mount_id)
    this.fed_plinth = new Plinth(this.new_bg)
    this.mount_list.render = new Handler(this, this.UpdateCell)
    // Comes last because Choose draws on fed_plinth and fills mount_list, so the plinth and the
    // cell renderer must exist by then.
    this.Choose(NONE)
  }

  override InitEvent(): void {
    this.Tap(this.btn_swallow, this.Swallow)
    // A refill may show that the chosen mount has gone without UpdateView having run. With NONE
    // still chosen there is nothing to conclude, so that case is ruled out first.
    this.Listen(BaseEventType.REFILLED, () => {
      const is_eaten =
        this.swallow_mount_index !== NONE && !this.data.GetMountInfoByMountIndex(this.swallow_mount_index)
      if (is_eaten) this.UpdateView()
    })
  }

  /** The mount has grown. */
  UpdateView(): void {
    // Kept before Choose, which replaces shown_lines; afterwards there would be nothing left to
    // compare with.
    const before = this.shown_lines
    this.Choose(NONE)
    // Row i is taken to show line i. If the values go from 100, 200, 300, 150 to 100, 200, 300,
    // 180, just row 3 is picked; a line that had no counterpart before also counts as changed.
    const grown = this.old_attr_box.children.filter((_, i) => this.shown_lines[i]?.attr_value !== before[i]?.attr_value)
    if (grown[0]) this.glow.Over(grown[0], grown.at(-1))
    Say(MountWord.Swallowed)
  }

  private GetLines(mount: MountInfo | null): AttrLine[] {
    const config = mount && this.data.GetMountInfoConfig(mount.mount_id)
    return mount && config ? MountLines(mount, config, this.data.GetMountLevel()) : []
  }

  private Choose(swallow_mount_index: number): void {
    const { data } = this
    this.swallow_mount_index = swallow_mount_index
    const fed = data.GetMountInfoByMountIndex(swallow_mount_index)
    this.fed_plinth.Show(fed?.mount_id)
    this.shown_lines = this.GetLines(data.GetMountInfoByMountIndex(this.mount_index))
    ShowAttrLines(this.old_attr_box, this.shown_lines)
    ShowAttrLines(this.new_attr_box, this.GetLines(fed))
    // A range marks a line that swallowing can raise, so lines without one stay out of the hint.
    // The hint gives way once a mount is chosen.
    const raised = this.shown_lines.filter(({ range }) => range).map(({ attr_type }) => AttrName(attr_type))
    SetLabelString(this.lb_raises, fed ? '' : data.GetWords(MountWord.Raises, raised.join('\n')))
    ShowReady(this.btn_swallow, !!fed && !this.IsFullyGrown())
    const mounts = data.GetSwallowList(this.mount_index)
    this.lb_no_mount.visible = mounts.length === 0
    // Fills the last row with null cells: 7 mounts give 5 * ceil(7 / 5) = 10 cells, the last three
    // empty, and no mounts give no cells.
    this.mount_list.items = Array.from(
      { length: COLUMNS * Math.ceil(mounts.length / COLUMNS) },
      (_, i) => mounts[i] ?? null,
    )
  }

  private UpdateCell(cell: MountSwallowViewMountListCell<MountInfo | null>): void {
    const mount = cell.item
    // An empty cell compares undefined with the index, which is never equal, not even to NONE, so
    // it gets no tick.
    const is_chosen = mount?.index === this.swallow_mount_index
    ShowStall(cell, mount, { sp_lock: !mount, sp_tick: is_chosen, sp_select: is_chosen })
    this.Tap(cell, () => mount && this.Choose(mount.index))
  }

  /**
   * A missing mount or config counts as fully grown, which keeps the button unready and the
   * request from being sent.
   */
  private IsFullyGrown(): boolean {
    const { data } = this
    const target = data.GetMountInfoByMountIndex(this.mount_index)
    const config = target && data.GetMountInfoConfig(target.mount_id)
    return !target || !config || IsMountMaxAttr(target, config, data.GetMountLevel())
  }

  private Swallow(): void {
    // Looks the mount up instead of testing for NONE, so a choice that has since left the data is
    // also answered with NoneChosen.
    if (!this.data.GetMountInfoByMountIndex(this.swallow_mount_index)) Say(MountWord.NoneChosen)
    else if (this.IsFullyGrown()) Say(MountWord.FullyGrown)
    else this.SendOnce(() => this.ctrl.CSMountReq(MountReqType.ART_SWALLOW, this.mount_index, this.swallow_mount_index))
  }
}
