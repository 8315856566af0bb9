import type {
  ArmyBossInjureRankViewScene,
  ArmyMemberTaskRankViewScene,
  CrossArmyTaskRankViewScene,
} from '../../../../generated/scenes'
import { TimeUtil } from '../../../core/TimeUtil'
import { BaseEventType } from '../../../declarations/events'
import { ArmyWord } from '../../../declarations/features/army'
import { ActivityWord } from '../../../declarations/features/army_activities'
import { PublicClass } from '../../../declarations/PublicClass'
import { inks } from '../../../declarations/presentation'
import { type Cell, Handler, type Label, type List, type Picture } from '../../../engine'
import type { RoleId } from '../../../net/RoleId'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { FitHeight } from '../../../ui/layout/FitHeight'
import { WriteWithin } from '../../../ui/layout/FitText'
import { ShowCountdown } from '../../../ui/widgets/Countdown'
import { ProtocalArmy } from '../ProtocalArmy'
import { data, OpenCard, Word, Write, WritePlain } from '../screen_parts'
import { GetAIArmyName, GetArmyTaskRankRewardList, GetWeekResetTime } from '../tables'
import { ByStars, GetDamagePercent } from './rules'

const MEDALS = 3
const TIME_FORMAT = 23

interface Row {
  name: string
  value: string | number
  is_own: boolean
  prize?: number
  /** A tap on the name opens this role's card. */
  role_id?: RoleId
}

type RowCell = Cell<Row> & Record<'lb_place' | 'lb_name' | 'lb_value', Label> & { img_medal: Picture; lb_prize?: Label }

type Scenes = ArmyBossInjureRankViewScene | ArmyMemberTaskRankViewScene | CrossArmyTaskRankViewScene

/** A table of places in a framed dialog. */
abstract class RankingView extends H5BaseView {
  declare lb_none: Scenes['lb_none']

  override OnDisplay(): void {
    this.UpdateView()
  }

  abstract UpdateView(): void

  protected ShowRows(list: List, rows: Row[]): void {
    list.render = new Handler(this, this.UpdateCell)
    list.items = rows
    this.lb_none.visible = rows.length === 0
    FitHeight(this, list, list.length)
  }

  private UpdateCell(cell: RowCell, index: number): void {
    const { name, value, is_own, prize = 0, role_id } = cell.item
    const has_medal = index < MEDALS
    cell.img_medal.visible = has_medal
    if (has_medal) cell.img_medal.skin = `arena/${index + 1}.png`
    WriteWithin(cell.lb_place, has_medal ? '' : index + 1)
    cell.lb_name.color = is_own ? inks.good : inks.onWell
    WritePlain(cell.lb_name, name)
    WriteWithin(cell.lb_value, value)
    if (cell.lb_prize) WriteWithin(cell.lb_prize, prize)
    if (role_id) this.Tap(cell.lb_name, () => OpenCard(role_id))
  }
}

const RowOfRole = (role_id: RoleId, name: string, value: Row['value']): Row => ({
  role_id,
  name,
  value,
  is_own: data().IsMainrole(role_id),
})

export interface ArmyBossInjureRankView extends ArmyBossInjureRankViewScene {}
/** What each member has done to the present boss. */
export class ArmyBossInjureRankView extends RankingView {
  constructor() {
    super('ArmyBossInjureRankView')
  }

  override InitUI(): void {
    Write(this.lab_rank_title, ActivityWord.DamagePlace)
    Write(this.lab_name_title, ActivityWord.DamagePlayer)
    Write(this.lab_damage_title, ActivityWord.Damage)
  }

  override UpdateView(): void {
    const { activities } = data()
    const [, full] = activities.GetArmyBossHp()
    const rows = activities
      .GetArmyBossDamageInfo()
      .map(({ user_id, user_name, boss_damange }) =>
        RowOfRole(user_id, user_name, Word(ArmyWord.Percent, GetDamagePercent(boss_damange, full))),
      )
    this.ShowRows(this.rank_list, rows)
  }
}

export interface ArmyMemberTaskRankView extends ArmyMemberTaskRankViewScene {}
/** The members by their stars of the week. */
export class ArmyMemberTaskRankView extends RankingView {
  constructor() {
    super('ArmyMemberTaskRankView')
  }

  override InitUI(): void {
    Write(this.lb_rank, ActivityWord.Place)
    Write(this.lb_player, ActivityWord.Player)
    Write(this.lb_star, ActivityWord.Stars)
  }

  override UpdateView(): void {
    const rows = ByStars(data().GetMemberList()).map(one => RowOfRole(one.role_id, one.role_name, one.task_star))
    this.ShowRows(this.list_wid, rows)
  }
}

export interface CrossArmyTaskRankView extends CrossArmyTaskRankViewScene {}
/** The armies that compete this week, with what each place brings. */
export class CrossArmyTaskRankView extends RankingView {
  constructor() {
    super('CrossArmyTaskRankView')
  }

  override InitUI(): void {
    Write(this.lb_rank, ActivityWord.Place)
    Write(this.lb_army, ActivityWord.Army)
    Write(this.lb_star, ActivityWord.Stars)
    Write(this.lb_reward, ActivityWord.Rewards)
    this.StartCountDown()
    // No login tells them, and the next army's news would draw a list without the others.
    this.Listen(BaseEventType.REFILLED, () => ProtocalArmy.GetInstance().CSCrossArmyReq())
  }

  override UpdateView(): void {
    const own_server = PublicClass.MainRoleInfo.GetInstance().GetMainRoleId().server_id
    const rows = ByStars(data().activities.GetCrossArmyTaskRankList()).map((army, place) => ({
      name: army.IsAIArmy() ? GetAIArmyName(army.army_id) : army.army_name,
      value: army.task_star,
      is_own: army.server_id === own_server && army.army_id === data().GetArmyVo().army_id,
      prize: GetArmyTaskRankRewardList()[place],
    }))
    this.ShowRows(this.list_wid, rows)
  }

  private StartCountDown(): void {
    const end_time = TimeUtil.ServerTime() + TimeUtil.NextWeekInterval(...GetWeekResetTime())
    const words = Word(ActivityWord.Settlement)
    ShowCountdown(this.lb_time, end_time, { format: TIME_FORMAT, words, done: () => this.StartCountDown() })
  }
}
