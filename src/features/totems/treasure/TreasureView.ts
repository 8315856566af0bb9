/*
 * Draws the treasure board and plays each new roll as a walk of the figure over the stones. A tap
 * sends the roll through TreasureCtrl; the answer changes the data and calls UpdateView, which
 * starts the walk, and the end of the walk sends the settling. While the figure moves, updates
 * still refresh stones and counts but leave the figure alone. The comparison of known_roll with
 * the roll in the data relies on TreasureData keeping the same object for as long as a roll is
 * pending.
 */
import type { TreasureViewScene } from '../../../../generated/scenes'
import { SoundManager, UISoundType } from '../../../core/SoundManager'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { Caption } from '../../../declarations/captions'
import { BaseEventType } from '../../../declarations/events'
import { MAX_GRID_SIZE, TREASURE_TYPE, type TreasureCell, TreasureWord } from '../../../declarations/features/treasure'
import { GetItemConfig } from '../../../role/ItemConfig'
import { UICreater } from '../../../ui/base/UICreater'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowDot } from '../../../ui/ShowDot'
import { Toast } from '../../../ui/Toast'
import { UITool } from '../../../ui/UITool'
import { CheckSupply, LackWord, ShowCost } from '../../../ui/widgets/CostLine'
import { CommonInfoDialog } from '../../../ui/widgets/items/CommonInfoDialog'
import { OutdoorView } from '../../../ui/widgets/OutdoorView'
import { XunBaoDrop } from '../drops'
import { MiddleOf } from '../screen_parts'
import type { TreasureCtrl } from './TreasureCtrl'
import { GetCellTitle, GetGridItemConfig, GetWords, type Roll, TreasureTable } from './TreasureData'
import { TreasureWalk } from './TreasureWalk'

interface CellLook {
  /** What follows "t_" and the kind in the name of its picture. */
  variant?: number
  count?: number
  title: string
  desc: string
}

/**
 * Gives undefined for a kind that is not listed, and such a stone then has no picture and no
 * information to open.
 */
function LookOf([kind, param, , rewards]: TreasureCell): CellLook | undefined {
  const title = GetCellTitle(kind)
  switch (kind) {
    case TREASURE_TYPE.ITEM: {
      // A cell without rewards falls back to item 0 and count 0, which leaves its number blank.
      const [item_id, count] = rewards[0] ?? [0, 0]
      const { name = '', desc = '' } = GetItemConfig(item_id) ?? {}
      return { variant: item_id, count, title: name, desc }
    }
    case TREASURE_TYPE.RANDOM_NUM:
      return { variant: param, title, desc: GetWords(param === 2 ? '-1001-1' : '-1001-2') }
    case TREASURE_TYPE.ADD_FREE_COUNT:
      return { title, desc: GetWords('-1002-1') }
    case TREASURE_TYPE.RANDOM_ITEM_COUNT:
      return { title, desc: GetWords('-1003-1') }
    case TREASURE_TYPE.RANDOM_ITEM_COUNT_HALF:
      return { title, desc: GetWords('-1004-1') }
  }
}

type Stone = TreasureViewScene['box_treasure_0']

export interface TreasureView extends TreasureViewScene {}
/** The island: thirty stones with their prizes, and the role that hops over them as the die says. */
export class TreasureView extends OutdoorView {
  private box_grid_list: Stone[] = []
  private walk!: TreasureWalk
  private xunbao_drop_item!: XunBaoDrop
  /** No roll is walked twice, however often the server tells of it. */
  private known_roll: Roll | null = null

  constructor(private readonly ctrl: TreasureCtrl) {
    super('TreasureView', 'ui_haidao', 'res/icon/treasure/bg_side.png')
  }

  override InitUI(): void {
    super.InitUI()
    // The place in this list is the cell's number, which HandleGridItem, the walk and Drop rely
    // on.
    this.box_grid_list = Array.from({ length: MAX_GRID_SIZE }, (_, index) => this.Comp(`box_treasure_${index}`))
    this.walk = new TreasureWalk(this.box_walk, this.box_grid_list, this.img_dice)
    this.xunbao_drop_item = XunBaoDrop.Create(this.drop_box)
    SetButtonTextIcon(this.btn_roll, Caption.Roll, 0, -4)
    SetLabelString(this.lbl_free_count_desc_0, GetWords(TreasureWord.Free))
  }

  override InitEvent(): void {
    const { ctrl } = this
    // Asks at the moment of the tap whether the figure is walking. Only rolling and adding rolls
    // are held back; records, information and closing work during a walk too.
    const at_rest = (run: () => void) => () => (this.walk.is_playing ? Toast(GetWords(TreasureWord.Walking)) : run())
    // A free roll skips the check of the supply. Otherwise nothing is sent unless CheckSupply
    // agrees.
    const roll = () =>
      (ctrl.IsFree() || CheckSupply(...TreasureTable().draw_consume, LackWord.Any)) &&
      this.SendOnce(() => ctrl.ClickRoll())
    this.Tap(this.btn_roll, at_rest(roll))
    this.Tap(
      this.btn_add,
      at_rest(() => ctrl.OpenTreasureFreeView()),
    )
    this.Tap(this.btn_record, () => ctrl.OpenRecordView())
    this.Tap(this.btn_info, () => ctrl.OpenTipsView())
    this.btn_close.on('tap', this, this.CloseView)
    // The line may have died with the request to settle a roll.
    this.Listen(BaseEventType.REFILLED, () => {
      // During a walk there is no need to ask, as its end settles the roll. With no roll pending
      // ClickRoll(true) sends nothing.
      if (!this.walk.is_playing) this.ctrl.ClickRoll(true)
    })
  }

  override OnDisplay(): void {
    // A roll that is already pending when the board appears counts as walked, so the figure is put
    // straight on its landing cell.
    this.known_roll = this.ctrl.GetData().roll
    this.UpdateView()
  }

  /** A roll that is cut short is settled all the same. */
  override RemoveFromStage(): void {
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_COMMON_VIEW)
    // Sends nothing if the data holds no pending roll, so closing an idle board causes no request.
    this.ctrl.ClickRoll(true)
  }

  UpdateView(): void {
    const data = this.ctrl.GetData()
    const is_free = this.ctrl.IsFree()
    const [item_id, price] = TreasureTable().draw_consume
    this.box_free.visible = is_free
    this.box_cost.visible = !is_free
    // A free roll shows a price of 0 instead of the table's.
    ShowCost(this.box_cost, item_id, is_free ? 0 : price, this.btn_roll)
    SetLabelString(this.lbl_free_count_desc_1, GetWords(TreasureWord.FreeRolls, data.free_count))
    ShowDot(this.btn_roll, is_free)
    for (const [index, box] of this.box_grid_list.entries()) this.HandleGridItem(box, index, data.GetFactor(index))
    // Must come before the choice below, since StandOn would pull the figure out of its walk.
    if (this.walk.is_playing) return
    // Compares objects, not values: a repeated message keeps the same roll, while the same number
    // of pips from another cell makes a new one.
    if (data.roll && data.roll !== this.known_roll) {
      this.known_roll = data.roll
      this.walk.Play(data.roll, () => this.ctrl.ClickRoll(true))
    } else this.walk.StandOn(data.GetShowIndex())
  }

  Drop(reward_id: number, reward_num: number): void {
    // Right before and after the settling: cell 28 with 4 pips pending gives 32 % 30 = 2, and so
    // does cell 2 with no roll. A reward of number 0 is not shown.
    const box = this.box_grid_list[this.ctrl.GetData().GetShowIndex()]
    if (box && reward_num) this.xunbao_drop_item.ShowXunBaoDrop(reward_id, reward_num, MiddleOf(box, this.drop_box))
  }

  private HandleGridItem(box: Stone, index: number, factor: number): void {
    const config = GetGridItemConfig(index)
    const look = LookOf(config)
    const prize = box.child('box_item')
    // The variant adds a second part to the picture's name; without one, or with 0, the name ends
    // after the kind.
    prize.skin = look ? `treasure/t_${config[0]}${look.variant ? `_${look.variant}` : ''}.png` : ''
    // Shows the multiplied amount, so 5 pieces with a factor of 2 read as 10. Cells that give no
    // items keep an empty label.
    const count = UITool.FormatNumWord((look?.count ?? 0) * factor)
    SetLabelString(box.child('lbl_num'), look?.count ? GetWords(TreasureWord.Count, count) : '')
    // GetFactor rounds down, so 150 hundredths still count as 1 and bring no mark.
    box.child('img_lucky').visible = factor > 1
    if (look)
      this.Tap(box, () => UICreater.CreateLocalView(CommonInfoDialog, prize, look.title, look.desc).OpenDialog())
  }
}
