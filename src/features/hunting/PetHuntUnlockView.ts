/*
 * Shows the hunting grounds as a list and draws the selected one with its picture, tasks and one
 * button. The selected index is the state it steers by; names, ownership and progress are read
 * again from the tables and the player's data at each UpdateView. Arrows and list cells go through
 * Select, which scrolls the list and redraws. GetAction decides both how the button looks and what
 * it sends, so the two cannot disagree.
 */
import type {
  PetHuntUnlockViewHuntListCell as GroundCell,
  PetHuntUnlockViewScene,
  PetHuntUnlockViewTaskListCell as TaskCell,
} from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { type HuntingGoal, HuntingTaskStatus, HuntWord } from '../../declarations/features/hunting'
import { Handler, multiply } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { ShowQualityName } from '../../ui/QualityName'
import { SetIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { ctrl, data, Write } from './screen_parts'
import { GetBasicConfig, GetTaskDes, GetWords } from './tables'

const [NAME_SIZE, SMALL_NAME_SIZE] = [28, 20]
/**
 * Select counts with this to keep the chosen cell inside the visible part of the list.
 */
const GROUNDS_IN_VIEW = 5
const LOCKED = multiply(0.55, 0.55, 0.55, 1)

const rows = () => GetBasicConfig('hunt_info').hunt_name
const grounds = () => ctrl().grounds
/**
 * Grounds are owned from 0 up without gaps, so one number is enough: at hunt_level 2, grounds 0 to
 * 2 are owned and 3 is next. At -1 none is owned and ground 0 is next.
 */
const IsOwned = (ground: number) => ground <= data().grounds.hunt_level
const NextGround = () => data().grounds.hunt_level + 1

export interface PetHuntUnlockView extends PetHuntUnlockViewScene {}

/** All grounds: where to hunt, and what unlocks the next. */
export class PetHuntUnlockView extends H5BaseView {
  private selected = 0
  private readonly unlock_effect = new EffectHolder()

  constructor() {
    super('PetHuntUnlockView')
  }

  override InitUI(): void {
    // Opens at the next ground when it can be unlocked now, else where the player hunts.
    this.selected = grounds().CanHuntUpgrade() ? NextGround() : data().grounds.cur_hunt_index
    this.box_effect.add(this.unlock_effect)
    this.hunt_list.render = new Handler(this, this.ShowGroundCell)
    this.task_list.render = new Handler(this, this.ShowTask)
    Write(this.unlock_lab, HuntWord.UnlockTasks)
    this.TapAnytime(this.previous_btn, () => this.Select(this.selected - 1))
    this.TapAnytime(this.next_btn, () => this.Select(this.selected + 1))
    // The action is worked out at the tap, so it fits the data of that moment. A locked ground and
    // the current one have no action, and the tap then does nothing.
    this.Tap(this.unlock_btn, () => this.GetAction()[1]?.())
    this.UpdateView()
  }

  UpdateView(is_upgrade = false): void {
    const { selected } = this
    const [name = '', quality = 0, picture] = rows()[selected] ?? []
    const tasks = grounds().GetHuntUpgradeTaskConfig(selected)
    const is_too_far = selected > NextGround()
    this.hunt_list.items = rows()
    this.previous_btn.gray = selected === 0
    this.next_btn.gray = selected === rows().length - 1
    ShowQualityName(this.cur_name_lab, quality, NAME_SIZE, name)
    SetIcon(this.hunt_img, picture)
    this.hunt_img.colors = IsOwned(selected) ? null : LOCKED
    this.lock_img.visible = !IsOwned(selected)
    this.task_list.items = is_too_far ? [] : tasks
    // The tip stands in for an empty task list, which has two causes: the ground lies beyond the
    // next one, or it has no tasks.
    this.unlock_tips_lab.visible = !this.task_list.items.length
    Write(this.unlock_tips_lab, tasks.length ? HuntWord.UnlockEarlierFirst : HuntWord.NoUnlockTasks)
    const [caption] = this.GetAction()
    // The caption is also the file name of the button's picture, so a new caption needs a picture,
    // too.
    SetIcon(this.unlock_img, `pet/${caption}.png`)
    this.unlock_btn.gray = caption === 'hunt_lock'
    ShowDot(this.unlock_btn, caption === 'hunt_unlock')
    // Only a literal true plays the effect, and only while the newly reached ground is the one on
    // display.
    if (is_upgrade === true && selected === data().grounds.hunt_level)
      this.unlock_effect.Play('ui_liechang', effect => effect.play('ui_liechangjiesuo'))
  }

  /** What the button says and does for the selected ground. */
  private GetAction(): [caption: string, run?: () => void] {
    const { selected } = this
    // Must come before the test for ownership: the next ground is not owned yet and would
    // otherwise be shown as locked.
    if (selected === NextGround() && grounds().CanHuntUpgrade())
      return ['hunt_unlock', () => this.SendOnce(() => grounds().OnHuntUnlockReq())]
    if (!IsOwned(selected)) return ['hunt_lock']
    if (selected === data().grounds.cur_hunt_index) return ['cur_hunt']
    return ['goto_hunt', () => this.SendOnce(() => grounds().OnHuntChangeReq(selected))]
  }

  private Select(ground: number): void {
    // The arrows pass indices without checking them. Neither -1 nor the number past the end has a
    // row, so both stop here.
    if (!rows()[ground] || ground === this.selected) return
    this.selected = ground
    const { first } = this.hunt_list
    // Scrolls no further than needed. With cell 0 first, ground 7 gives max(0, 3) = 3, so 3 to 7
    // show; with 4 first, ground 2 scrolls back to 2; with 2 first, ground 4 leaves the list where
    // it is.
    this.hunt_list.scrollTo(Math.min(ground, Math.max(first, ground - GROUNDS_IN_VIEW + 1)))
    this.UpdateView()
  }

  private ShowGroundCell(cell: GroundCell, ground: number): void {
    const [name, quality, , icon] = rows()[ground]!
    const [picture, cover] = [cell.child('hunt_btn'), cell.child('lock_bg')]
    // A ground without unlock tasks counts as not open: it gets other words and no lock icon.
    const can_open = grounds().GetHuntUpgradeTaskConfig(ground).length > 0
    SetIcon(picture, icon)
    ShowQualityName(cell.child('name_lab'), quality, SMALL_NAME_SIZE, name)
    cell.child('select_img').visible = ground === this.selected
    cover.visible = !IsOwned(ground)
    picture.colors = cover.visible ? LOCKED : null
    cover.child('lock_icon').visible = can_open
    WriteInRow(cover, 'lock_lab', GetWords(can_open ? HuntWord.Locked : HuntWord.NotOpen))
    this.TapAnytime(cell, () => this.Select(ground))
  }

  private ShowTask(cell: TaskCell<HuntingGoal>, slot: number): void {
    const goal = cell.item
    const { task_data, task_status } = data().grounds
    // Progress is kept by slot, without a ground, so for an owned ground it is passed over and the
    // tasks count as done.
    const is_done = IsOwned(this.selected) || task_status[slot] === HuntingTaskStatus.TS_FINISH
    const progress = Lan(GetWords(HuntWord.TaskProgress), task_data[slot] ?? 0, goal[2])
    cell.child('bg').visible = slot % 2 === 0
    cell.child('task_status_img').visible = is_done
    // The kind of goal is an offset from the first goal text, so those texts must stay in the
    // order of the kinds.
    SetRichLabelStringEx(cell.child('desc'), GetTaskDes(goal, GetWords(HuntWord.FirstGoal + goal[0])))
    SetLabelString(cell.child('status'), is_done ? GetWords(HuntWord.TaskDone) : progress)
  }
}
