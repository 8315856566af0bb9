/*
 * Shows armies a role can apply to, with search, a filter tick and a button towards founding one.
 * Opening the screen draws whatever list data() already holds, then asks the server for a new one.
 * UpdateView reads the list and the filter flag from data() and hands the armies to box_list,
 * which draws its cells through UpdateRow. A tap on a row's button goes to Join, which refuses
 * with a reason or sends the request.
 */
import type { ArmyListViewBoxListCell, ArmyListViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { ApplySetType, ArmyWord, OwnArmyWord } from '../../../declarations/features/army'
import { Handler, type UiNode } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { UICreater } from '../../../ui/base/UICreater'
import { BindKeyBoard, UnBindKeyBoard } from '../../../ui/layout/KeyBoard'
import { type OneRequest, RequestOf } from '../../../ui/OneRequest'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowReady } from '../../../ui/widgets/ShowReady'
import { Warn } from '../ArmyTextView'
import { ProtocalArmy } from '../ProtocalArmy'
import type { ArmyInfo } from '../records'
import { data, GetRoleLevel, Say, Word, Write, WriteRich } from '../screen_parts'

/** Banners tell armies apart at a glance. */
const BANNERS = 6

/**
 * A type without an entry gives undefined, for which WriteRich writes an empty text.
 */
const POLICIES: Record<number, ArmyWord | undefined> = {
  [ApplySetType.AST_ARMY_AUTHORIZE]: ArmyWord.NeedsApproval,
  [ApplySetType.AST_ARMY_AGREE]: ArmyWord.NoApproval,
}

type Row = ArmyListViewBoxListCell<ArmyInfo>

const server = () => ProtocalArmy.GetInstance()

export interface ArmyListView extends ArmyListViewScene {}
/** The armies that a role could join, and the way to one of its own. */
export class ArmyListView extends H5BaseView {
  /**
   * Keyed by army_id, so that a request to one army is kept apart from a request to another.
   */
  private readonly requests = new Map<number, OneRequest>()

  constructor() {
    super('ArmyListView')
  }

  /** For the guide, once the list is there: an army in sight that takes the role at once, else the way to others. */
  get next_btn(): UiNode | undefined {
    const armies = this.box_list.items as ArmyInfo[]
    // An empty list alone does not tell whether the answer has come. InitUI hides lab_empty until
    // then, and UpdateView shows it for an empty result, so undefined here means that it is too
    // early to point at anything.
    if (!armies.length && !this.lab_empty.visible) return undefined
    const index = armies.findIndex(
      army => army.apply_type === ApplySetType.AST_ARMY_AGREE && !army.IsFull() && army.apply_level <= GetRoleLevel(),
    )
    // The index is -1 when no army fits. Whenever cellAt has no cell to give, the guide gets
    // btn_switch.
    return this.box_list.cellAt(index)?.btn_join ?? this.btn_switch
  }

  override InitUI(): void {
    this.input_search.prompt = Word(ArmyWord.SearchPrompt)
    Write(this.lab_search, ArmyWord.Search)
    Write(this.lab_check, ArmyWord.OnlyWithRoom)
    SetButtonTextIcon(this.btn_create, Caption.CreateTribe)
    SetButtonTextIcon(this.btn_switch, Caption.OtherTribes)
    this.box_list.render = new Handler(this, this.UpdateRow)
    // Has to run before lab_empty is hidden, because it sets that label itself and would show it
    // for a list that is still empty.
    this.UpdateView()
    // Nothing is known to be missing before the answer.
    this.lab_empty.visible = false
    server().CSArmyListReq()
  }

  override InitEvent(): void {
    this.Tap(this.btn_search, this.Search)
    this.input_search.on('submit', this, this.Search)
    this.Tap(this.btn_create, () => UICreater.OpenView('ArmyCreateBGView'))
    this.Tap(this.btn_switch, () => server().CSArmyListReq())
    this.Tap(this.check_bg, () => {
      // The flag is kept in data(), not in this view. UpdateView reads it back for the tick and
      // fetches the list again.
      data().SetOnlyShowNotFullMemberArmy(!data().GetOnlyShowNotFullMemberArmy())
      this.UpdateView()
    })
    BindKeyBoard(this, this.input_search)
  }

  override RemoveFromStage(): void {
    UnBindKeyBoard(this, this.input_search)
  }

  UpdateView(): void {
    this.sp_check.visible = data().GetOnlyShowNotFullMemberArmy()
    this.box_list.items = data().GetArmyList()
    this.lab_empty.visible = this.box_list.items.length === 0
  }

  private UpdateRow(row: Row): void {
    const army = row.item
    // The remainder picks one of the images 0 to 5, the same one for an army each time: id 14
    // gives banner_2. Without Math.abs an id of -14 would give -2, for which the range has no
    // image.
    row.img_banner.skin = `army/banner_${Math.abs(army.army_id) % BANNERS}.png`
    const name = army.IsFull() ? ArmyWord.NameFull : ArmyWord.NameWithRoom
    WriteRich(row.rlb_name, name, army.army_name, army.cur_member_num, army.max_member_num)
    WriteRich(row.rlb_leader, ArmyWord.LedBy, army.leader_name)
    const is_grown = GetRoleLevel() >= army.apply_level
    const requirement = is_grown ? ArmyWord.Requirement : ArmyWord.RequirementUnmet
    WriteRich(row.rlb_level, requirement, army.apply_level)
    WriteRich(row.rlb_policy, POLICIES[army.apply_type])
    Write(row.lab_join, army.has_apply ? OwnArmyWord.Applied : OwnArmyWord.Join)
    row.btn_join.gray = army.has_apply
    ShowReady(row.btn_join, is_grown && !army.IsFull())
    this.Tap(row.btn_join, () => this.Join(army))
  }

  /**
   * The first obstacle found is the one reported, in the order membership, room, level. A level
   * equal to apply_level is enough: with a limit of 30, level 29 is refused and 30 goes on to the
   * request.
   */
  private Join(army: ArmyInfo): void {
    if (data().IsInArmy()) Say(ArmyWord.Joined)
    else if (army.IsFull()) Say(ArmyWord.Full)
    else if (GetRoleLevel() < army.apply_level) Say(ArmyWord.LowLevel)
    else RequestOf(this.requests, army.army_id).Send(() => server().RequestJoinArmy(army.army_id))
  }

  private Search(): void {
    // Trimmed first, so that a text of mere spaces brings the prompt and not a search.
    const text = this.input_search.text.trim()
    if (text) server().CSArmySearch(text)
    else Warn(ArmyWord.NamePrompt)
  }
}
